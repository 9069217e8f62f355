import { type HttpRequest, log, system } from 'engine';

export enum HttpCode {
  kSuccess = 0,
  kTimeout = 10000,
  kUnknown = 10001,
  kSessionTimeout = -8,
  kIAmInBlocklist = -3013,
  kUserIsInMyBlocklist = -3014,
}

/** Called once for each request: with the parsed reply, or with what went wrong. */
export type HttpCallback = (ok: boolean, data: unknown) => void;
type Fields = Record<string, string | number>;

/** For the log: a query can hold keys. */
const withoutQuery = (url: string) => url.split('?')[0];

/** JSON requests. The flag of both operations means nothing; callers pass true. */
export class HttpUtils {
  static doGet(url: string, headers: Record<string, string> | null, query: Fields | null, _flag: boolean, callback: HttpCallback): void {
    const pairs = Object.entries(query ?? {}).map(([key, value]) => `${key}=${value}`);
    const mark = url.includes('?') ? '' : '?';
    HttpUtils.doHttp('GET', query ? url + mark + pairs.join('&') : url, headers, undefined, callback);
  }

  /** Only a record or a list is sent as the body. */
  static doPost(url: string, headers: Record<string, string> | null, body: unknown, _flag: boolean, callback: HttpCallback): void {
    const text = typeof body === 'object' && body !== null ? JSON.stringify(body) : undefined;
    HttpUtils.doHttp('POST', url, headers, text, callback);
  }

  /** Does nothing: files come through the engine's `assets`. */
  static doDownload(): void {}

  private static doHttp(
    method: HttpRequest['method'],
    url: string,
    headers: Record<string, string> | null,
    body: string | undefined,
    callback: HttpCallback,
  ) {
    const fail = (what: string) => {
      log.warn(`${withoutQuery(url)}, ${what.trim()}`);
      callback(false, what);
    };
    system.http(
      {
        method,
        url,
        headers: [
          ...(headers ? [['Content-Type', 'application/json'] as [string, string], ...Object.entries(headers)] : []),
          ['Content-Type', 'application/json'],
          ['content-type', 'raw'],
        ],
        body,
        timeout: 3000,
      },
      {
        load(status, text) {
          if (status < 200 || status > 299) return callback(false, `request failed with status ${status}`);
          let reply: unknown;
          try {
            reply = JSON.parse(text);
          } catch {
            return callback(false, 'request brought no JSON');
          }
          callback(true, reply);
        },
        timeout: () => fail('request onTimeout'),
        error: () => fail('request onError '),
        abort: () => fail('request onAbort'),
      },
    );
  }
}
