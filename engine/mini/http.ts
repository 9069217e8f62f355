import { engine } from '../clock/clock';
import type { Http } from '../system/http';
import type { MiniHost } from './host';

/** The answer comes with the next frame after it has arrived. */
export const miniHttp =
  (host: MiniHost): Http =>
  ({ method, url, headers = [], body, timeout = 3000 }, answer) => {
    let answered = false;
    const once = (tell: () => void) => {
      if (answered) return;
      answered = true;
      clearTimeout(limit);
      engine.post(tell);
    };
    const giveUp = (tell: () => void) => {
      once(tell);
      task?.abort?.();
    };
    const limit = setTimeout(() => giveUp(() => answer.timeout?.()), timeout);
    const header: Record<string, string> = {};
    // As a browser sends them: one of each name, however it is spelt.
    for (const [spelt, value] of headers) {
      const name = spelt.toLowerCase();
      header[name] = name in header ? `${header[name]}, ${value}` : value;
    }
    const task = host.request({
      url,
      method,
      header,
      data: method === 'POST' ? body : undefined,
      dataType: 'string',
      // Some hosts read JSON although nobody asked them to.
      success: ({ statusCode, data }) => once(() => answer.load(statusCode, typeof data === 'string' ? data : JSON.stringify(data))),
      fail: () => once(() => answer.error?.()),
    });
    return () => giveUp(() => answer.abort?.());
  };
