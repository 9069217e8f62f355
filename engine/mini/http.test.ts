import { expect, it, vi } from 'vitest';
import type { HostRequest, MiniHost } from './host';
import { miniHttp } from './http';

it('sends each header once, however it is spelt', () => {
  const request = vi.fn<(options: HostRequest) => undefined>();
  const headers: [string, string][] = [
    ['Content-Type', 'application/json'],
    ['X-Game', 'yes'],
    ['content-type', 'raw'],
  ];
  miniHttp({ request } as unknown as MiniHost)({ method: 'GET', url: 'https://admin.test', headers }, { load() {} });
  const asBrowsersDo = Object.fromEntries(new Headers(headers));
  expect(request.mock.calls[0][0].header).toEqual(asBrowsersDo);
});
