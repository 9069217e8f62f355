/** A quick game's global object lacks some of what the others have; a browser's own names stand in for those. */
import type { BareCanvas } from '../pixi/bare';
import type { DeviceInfo, HostImage, HostRequest, MiniHost, Task } from './host';

declare const __canvas: BareCanvas;

type QuickInfo = Partial<DeviceInfo> & { screenWidth?: number; screenHeight?: number };

export function completed(own: Partial<Omit<MiniHost, 'getSystemInfoSync'>> & { getSystemInfoSync(): QuickInfo }): MiniHost {
  let canvases = 0;
  const spare: Partial<MiniHost> = {
    createCanvas: () => (canvases++ === 0 ? __canvas : document.createElement('canvas')),
    createImage: () => new Image() as HostImage,
    getStorageInfoSync: () => ({ keys: Array.from({ length: localStorage.length }, (_, place) => localStorage.key(place) ?? '') }),
    getStorageSync: (key) => localStorage.getItem(key),
    setStorageSync: (key, value) => localStorage.setItem(key, value),
    removeStorageSync: (key) => localStorage.removeItem(key),
    request,
  };
  const getSystemInfoSync = (): QuickInfo => {
    const info = own.getSystemInfoSync();
    // Without a window in points, everything counts in the screen's pixels.
    return info.windowWidth ? info : { ...info, windowWidth: info.screenWidth, windowHeight: info.screenHeight, pixelRatio: 1 };
  };
  // The host's own members may be neither listed nor willing to run on a copy.
  const get = (_target: object, name: keyof MiniHost) => {
    if (name === 'getSystemInfoSync') return getSystemInfoSync;
    const member = own[name] ?? spare[name];
    return typeof member === 'function' ? member.bind(own) : member;
  };
  return new Proxy<object>({}, { get }) as MiniHost;
}

function request({ url, method, header, data, success, fail }: HostRequest): Task {
  const line = new XMLHttpRequest();
  line.open(method, url);
  for (const [name, value] of Object.entries(header)) line.setRequestHeader(name, value);
  line.onload = () => success({ statusCode: line.status, data: line.responseText });
  line.onerror = () => fail({});
  line.send(data);
  return { abort: () => line.abort() };
}
