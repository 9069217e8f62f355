/**
 * A download that hangs would hold up everybody who wants that file later. So while it lasts, the file is asked for again
 * every so many milliseconds, and whichever request comes through first counts. `anew` should cancel the one before it:
 * a browser keeps only a few lines to a server.
 */
export function unstick<T>(first: Promise<T>, anew: () => Promise<T>, patience: number): Promise<T> {
  let timer: ReturnType<typeof setInterval>;
  return new Promise<T>((arrive, fail) => {
    first.then(arrive, fail);
    timer = setInterval(() => anew().then(arrive, () => {}), patience);
  }).finally(() => clearInterval(timer));
}

let tries = 0;

/** Browsers join requests for one address, and some remember until the page is loaded anew that it could not be had. */
export const anotherAddress = (url: string) => (/^(data|blob):/.test(url) ? url : `${url}${url.includes('?') ? '&' : '?'}again=${++tries}`);
