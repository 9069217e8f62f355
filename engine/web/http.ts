import { engine } from '../clock/clock';
import type { Http } from '../system/http';

let underWay = 0;
/** Questions that nobody has answered yet. */
export const openRequests = () => underWay;

/** The answer comes with the next frame after it has arrived. */
export const webHttp: Http = ({ method, url, headers = [], body, timeout = 3000 }, answer) => {
  const stop = new AbortController();
  let answered = false;
  underWay++;
  const once = (tell: () => void) => {
    if (answered) return;
    answered = true;
    underWay--;
    clearTimeout(limit);
    engine.post(tell);
  };
  const limit = setTimeout(() => {
    once(() => answer.timeout?.());
    stop.abort();
  }, timeout);
  fetch(url, { method, headers: new Headers(headers), body: method === 'POST' ? body : undefined, signal: stop.signal })
    .then(async (response) => {
      const text = await response.text();
      once(() => answer.load(response.status, text));
    })
    .catch(() => once(() => answer.error?.()));
  return () => {
    once(() => answer.abort?.());
    stop.abort();
  };
};
