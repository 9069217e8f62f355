/** A quick game's global object lacks some of what the others have; a browser's own names stand in for those. */
import type { BareCanvas } from '../pixi/bare';
import type { DeviceInfo, HostImage, HostRequest, MiniHost, Task, TouchListener } from './host';

declare const __canvas: BareCanvas;

export function completed(own: Partial<MiniHost> & Pick<MiniHost, 'getSystemInfoSync'>): MiniHost {
  let canvases = 0;
  const spare: Partial<MiniHost> = {
    onTouchStart: hear('touchstart'),
    onTouchMove: hear('touchmove'),
    onTouchEnd: hear('touchend'),
    onTouchCancel: hear('touchcancel'),
    createCanvas: () => (canvases++ === 0 ? __canvas : document.createElement('canvas')),
    createImage: () => new Image() as HostImage,
    getStorageInfoSync: () => ({ keys: Array.from({ length: localStorage.length }, (_, place) => localStorage.key(place) ?? '') }),
    getStorageSync: (key) => localStorage.getItem(key),
    setStorageSync: (key, value) => localStorage.setItem(key, value),
    removeStorageSync: (key) => localStorage.removeItem(key),
    request,
  };
  // The host's own members may be neither listed nor willing to run on a copy.
  const get = (_target: object, name: keyof MiniHost) => {
    if (name === 'getSystemInfoSync') return () => asInWindow(own.getSystemInfoSync());
    const member = own[name] ?? spare[name];
    return typeof member === 'function' ? member.bind(own) : member;
  };
  return new Proxy<object>({}, { get }) as MiniHost;
}

/** What it calls `touches` there are only the changed ones once more. */
const hear = (kind: 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel') => (listener: TouchListener) =>
  window.addEventListener(kind, ({ changedTouches }) => listener({ changedTouches }));

/** Fingers and the canvas count as the window does, and not as the host tells of the phone. */
function asInWindow({ safeArea = {}, ...info }: DeviceInfo): DeviceInfo {
  const { innerWidth: windowWidth, innerHeight: windowHeight, devicePixelRatio: pixelRatio } = window;
  const unit = windowWidth / (info.windowWidth || windowWidth);
  const scaled = Object.fromEntries(Object.entries(safeArea).map(([side, place]) => [side, place * unit]));
  return { ...info, windowWidth, windowHeight, pixelRatio, safeArea: scaled };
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
