import type { MiniHost } from 'engine/mini/host';
import type { MiniRuntime } from '../runtimes';
import type { Graphics } from './graphics';
import { requestClass } from './network';
import type { Device } from './profiles';

/** What a quick game finds in its window, and others in the host's object. */
export function browserNames(runtime: MiniRuntime, { createCanvas, createImage }: Graphics, request: MiniHost['request'], device: Device) {
  const { storage } = runtime;
  return {
    innerWidth: device.width,
    innerHeight: device.height,
    devicePixelRatio: 1,
    addEventListener: (kind: string, listener: () => void) => runtime.listening(kind)(listener),
    __canvas: createCanvas(),
    document: { createElement: createCanvas },
    Image: new Proxy(Object, { construct: createImage }),
    XMLHttpRequest: requestClass(request),
    localStorage: {
      get length() {
        return storage.size;
      },
      key: (place: number) => [...storage.keys()][place],
      getItem: (key: string) => runtime.atOnce('getStorageSync', () => storage.get(key) ?? null),
      setItem: (key: string, value: string) => void storage.set(key, value),
      removeItem: (key: string) => void storage.delete(key),
    },
  };
}
