import type { Rect } from '../node/geometry';
import { stage } from '../stage/stage';
import { system } from '../system/system';
import { webHttp } from './http';
import { bareStorage, webStorage } from './storage';

const systems: [string, RegExp][] = [
  // Tablets of Apple call themselves computers, but have fingers.
  ['iOS', /iPhone|iPad|iPod/],
  ['Android', /Android/],
  ['Windows', /Windows/],
  ['OS X', /Mac OS X/],
  ['Linux', /Linux/],
];

const browsers: [string, RegExp][] = [
  ['wechat', /MicroMessenger/],
  ['edge', /Edg/],
  ['firefox', /Firefox|FxiOS/],
  ['chrome', /Chrome|CriOS/],
  ['safari', /Safari/],
];

const named = (names: [string, RegExp][], agent: string) => names.find(([, mark]) => mark.test(agent))?.[0] ?? 'unknown';

/** Tells the game where it runs. */
export function learnFacts() {
  const { userAgent, language, maxTouchPoints } = navigator;
  const os = named(systems, userAgent);
  system.os = os === 'OS X' && maxTouchPoints > 1 ? 'iOS' : os;
  system.isMobile = ['iOS', 'Android'].includes(system.os) || /Mobile/.test(userAgent);
  system.browser = named(browsers, userAgent);
  system.language = language;
  system.storage = webStorage;
  system.bareStorage = bareStorage;
  system.http = webHttp;
  Object.defineProperty(system, 'safeArea', { get: safeArea, configurable: true });
}

let probe: HTMLElement | undefined;

/** What notches and round corners leave free, in units of the world. */
function safeArea(): Rect {
  if (!probe) {
    probe = document.createElement('div');
    probe.style.cssText =
      'position:fixed;visibility:hidden;padding:env(safe-area-inset-top) env(safe-area-inset-right) env(safe-area-inset-bottom) env(safe-area-inset-left)';
    document.body.append(probe);
  }
  const { paddingTop, paddingRight, paddingBottom, paddingLeft } = getComputedStyle(probe);
  const { width, height } = stage.visibleSize;
  const [top, right, bottom, left] = [paddingTop, paddingRight, paddingBottom, paddingLeft].map(
    (inset) => (Number.parseFloat(inset) || 0) * (width / system.window.width),
  );
  return { x: left, y: bottom, width: width - left - right, height: height - top - bottom };
}
