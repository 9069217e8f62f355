/**
 * Scripts over a bad line. A browser neither ends an import that hangs nor repeats one that failed, and what a module
 * imports can't be had under another address. So all of it is brought within the browser's reach before it is asked for.
 */
import { bring } from './line';

/** Milliseconds for what the browser has already: some servers want to be asked whether it is still good. */
const patience = 4000;

/** By its address, what a module within reach imports. */
const within = new Map<string, Promise<string[]>>([[import.meta.url, Promise.resolve([])]]);

/** Answers when nothing of the module, nor of what it imports, has to come over the line any more. */
export async function reach(url: string, seen = new Set<string>()): Promise<void> {
  if (seen.has(url)) return;
  seen.add(url);
  let needs = within.get(url);
  if (!needs) {
    needs = importsOf(url);
    within.set(url, needs);
    needs.catch(() => within.delete(url));
  }
  await Promise.all((await needs).map((file) => reach(file, seen)));
}

async function importsOf(url: string): Promise<string[]> {
  const text = await (await bring(url)).text();
  // Between the pieces stand the names. Browsers that are too old for the game come as far as this, and lack `matchAll`.
  const names = text.split(/\b(?:import|from)\s*["'](\.[^"']+)["']/).filter((_, place) => place % 2);
  const files = names.map((file) => new URL(file, url).href);
  await hold(url, 'anonymous');
  return files;
}

/** Has the browser keep it for the script that asks next. */
export async function hold(url: string, crossOrigin: string | null = null): Promise<void> {
  const link = document.createElement('link');
  if (!link.relList.supports('preload')) return;
  Object.assign(link, { rel: 'preload', as: 'script', crossOrigin, href: url });
  for (let attempt = 0; attempt < 4; attempt++) {
    const came = new Promise<boolean>((settle) => {
      link.onload = () => settle(true);
      link.onerror = () => settle(false);
      setTimeout(settle, patience, false);
    });
    document.head.append(link);
    const isHere = await came;
    // Taken out, one that hangs is ended.
    link.remove();
    if (isHere) return;
  }
  throw new Error(`"${url}" does not come.`);
}
