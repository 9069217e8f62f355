import { engine } from '../clock/clock';
import { log } from '../log/log';
import { system } from '../system/system';

declare global {
  interface Window {
    /** Put there by the app around the page. */
    TheatreHost?: { call(classPath: string, method: string, signature: string, argumentsAsJson: string): void };
  }
}

/** The page is shown by an app of our own, not by a browser. */
export function liveInApp(os: 'Android' | 'iOS') {
  Object.assign(system, { os, isNative: true, isMobile: true, browser: '' });
  system.callHost = (classPath, method, signature, ...texts) => {
    try {
      window.TheatreHost!.call(classPath, method, signature, JSON.stringify(texts));
    } catch (error) {
      log.error(`The app does not take "${method}":`, error);
    }
  };
}

/** The app may call this global at any moment, even before the game has put a listener there: it is heard with a frame. */
export function hearApp(name: string) {
  let listener: ((text: string) => void) | undefined;
  const early: string[] = [];
  const hear = (text: string) => void (listener ? engine.post(() => listener?.(text)) : early.push(text));
  Object.defineProperty(window, name, {
    get: () => hear,
    set(next) {
      listener = next;
      early.splice(0).forEach(hear);
    },
  });
}
