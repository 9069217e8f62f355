/*
 * Tests `HttpUtils` against a fake `system.http` that records the request and answers at once,
 * without a network. Each test may replace `outcome` to choose the answer, then checks what was
 * sent, what the callback got and what was logged.
 */
import { type HttpAnswer, type HttpRequest, log, system } from 'engine';
import { beforeEach, expect, it, vi } from 'vitest';
import { HttpUtils } from './HttpUtils';

log.print = undefined;

let sent: HttpRequest;
let outcome: (answer: HttpAnswer) => void;

beforeEach(() => {
  log.lines.length = 0;
  outcome = (answer) => answer.load(200, '{"code":200}');
  // Reads `outcome` when a request is made, so a test can change it after this hook has run.
  system.http = (request, answer) => {
    sent = request;
    outcome(answer);
    return () => {};
  };
});

it('asks with the query as it is, and posts records as JSON', () => {
  const callback = vi.fn();
  HttpUtils.doGet('http://admin/api', null, { appkey: 'k&y', version: '1.4.48' }, true, callback);
  expect(sent).toMatchObject({ method: 'GET', url: 'http://admin/api?appkey=k&y&version=1.4.48', body: undefined, timeout: 3000 });
  expect(callback.mock.calls).toEqual([[true, { code: 200 }]]);
  HttpUtils.doPost('http://admin/api', { 'X-Game': 'yes' }, { code: 1 }, true, callback);
  expect(sent.body).toBe('{"code":1}');
  // The caller's headers stand between two JSON content types; without any, just the last two
  // entries are sent.
  expect(sent.headers?.map(([name]) => name)).toEqual(['Content-Type', 'X-Game', 'Content-Type', 'content-type']);
  HttpUtils.doPost('http://admin/api', null, 'text', true, callback);
  expect(sent.body).toBeUndefined();
});

it.each<[string, (answer: HttpAnswer) => void, string]>([
  ['no answer in time', (answer) => answer.timeout?.(), 'request onTimeout'],
  ['no network', (answer) => answer.error?.(), 'request onError '],
  ['an abort', (answer) => answer.abort?.(), 'request onAbort'],
  ['another status', (answer) => answer.load(500, '{}'), 'request failed with status 500'],
  ['broken JSON', (answer) => answer.load(200, '{"code'), 'request brought no JSON'],
])('reports %s once, and keeps the key out of the log', (_name, happens, message) => {
  outcome = happens;
  const callback = vi.fn();
  HttpUtils.doGet('http://admin/api', null, { appkey: 'secret' }, true, callback);
  // Comparing the whole list of calls also proves that the callback ran once. The message arrives
  // untrimmed, hence the space at the end of 'request onError '.
  expect(callback.mock.calls).toEqual([[false, message]]);
  expect(log.lines.filter(({ text }) => text.includes('secret'))).toEqual([]);
});
