import type { Rect } from '../node/geometry';
import { worldRect } from '../stage/points';
import { system } from '../system/system';
import { webHttp } from './http';
import { sharePage } from './share';
import { webStorage } from './storage';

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
  // Some browsers name none.
  system.language = language ?? '';
  system.storage = webStorage;
  system.http = webHttp;
  system.sharePage = sharePage;
  Object.defineProperty(system, 'safeArea', { get: safeArea, configurable: true });
}

/** What notches and round corners take from each side, in the page's points, for the window as it was then. */
let insets = { of: null as object | null, top: 0, right: 0, bottom: 0, left: 0 };

function measureInsets() {
  const probe = document.createElement('div');
  probe.style.cssText =
    'position:fixed;visibility:hidden;padding:env(safe-area-inset-top) env(safe-area-inset-right) env(safe-area-inset-bottom) env(safe-area-inset-left)';
  document.body.append(probe);
  const { paddingTop, paddingRight, paddingBottom, paddingLeft } = getComputedStyle(probe);
  const [top, right, bottom, left] = [paddingTop, paddingRight, paddingBottom, paddingLeft].map((side) => Number.parseFloat(side) || 0);
  probe.remove();
  return { of: system.window, top, right, bottom, left };
}

/** What is left free, in units of the world. */
function safeArea(): Rect {
  if (insets.of !== system.window) insets = measureInsets();
  const { width, height } = system.window;
  return worldRect({ left: insets.left, top: insets.top, right: width - insets.right, bottom: height - insets.bottom });
}
