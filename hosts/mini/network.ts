import type { HostRequest, MiniHost } from 'engine/mini/host';
import type { MiniRuntime } from '../runtimes';
import { real } from './bare';
import type { Disk } from './disk';
import type { Time } from './time';

/** Reaches only the domains that are registered with the host, and for so many files at a time. */
export function network(domains: Record<string, string>, most: number, runtime: MiniRuntime, disk: Disk, time: Time) {
  let downloads = 0;
  let running = 0;

  async function reach(url: string, wishes?: RequestInit) {
    const domain = Object.keys(domains).find((known) => url.startsWith(known));
    if (!domain) throw { errMsg: 'url not in domain list' };
    const response = await real.fetch(url.replace(domain, domains[domain]), wishes);
    return { statusCode: response.status, bytes: new Uint8Array(await response.arrayBuffer()) };
  }

  const request = async ({ url, method, header, data }: HostRequest) => {
    const { statusCode, bytes } = await reach(url, { method, headers: header, body: data });
    return { statusCode, data: real.decoder.decode(bytes) };
  };

  const download = async ({ url }: { url: string }) => {
    if (running >= most) throw { errMsg: 'exceed max task count' };
    running++;
    const { statusCode, bytes } = await reach(url).finally(() => running--);
    const tempFilePath = `file://tmp/${++downloads}`;
    disk.files.set(tempFilePath, bytes);
    return { statusCode, tempFilePath };
  };

  const slowly = <Options>(name: string, work: (options: Options) => Promise<unknown>) =>
    runtime.answering(name, (options: Options) => time.errand(work(options)));

  return { request: slowly('request', request), downloadFile: slowly('downloadFile', download) } as unknown as Pick<
    MiniHost,
    'request' | 'downloadFile'
  >;
}

/** The same requests under a browser's name. */
export const requestClass = (request: MiniHost['request']) =>
  class {
    status = 0;
    responseText = '';
    onload?: () => void;
    onerror?: () => void;
    private readonly asked = { url: '', method: '', header: {} as Record<string, string> };

    open = (method: string, url: string) => void Object.assign(this.asked, { method, url });
    setRequestHeader = (name: string, value: string) => void (this.asked.header[name] = value);
    abort() {}
    send(data?: string) {
      request({
        ...this.asked,
        data,
        dataType: 'string',
        success: ({ statusCode, data }) => Object.assign(this, { status: statusCode, responseText: data }).onload?.(),
        fail: () => this.onerror?.(),
      });
    }
  };
