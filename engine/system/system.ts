import type { Rect, Size } from '../node/geometry';
import { type Http, offline } from './http';
import { MemoryStorage, type Storage } from './storage';

/** What the game can know of the device, and what it can ask of it. The shell fills it in; without one it is a quiet phone. */
export interface System {
  /** As the device names it: "zh-CN", "en" … */
  language: string;
  os: string;
  isNative: boolean;
  isMobile: boolean;
  browser: string;
  window: Size;
  /** In units of the world. */
  safeArea: Rect | null;
  /** Where the host draws buttons of its own over the game; in units of the world. */
  hostMenu: Rect | null;
  storage: Storage;
  http: Http;
  /** In a browser: "told" where its own sheet has opened, whatever the player did with it; else the address is "copied", if it may be. */
  sharePage?(text?: string): Promise<'told' | 'copied' | 'refused'>;
  /** Drops what the runtime keeps of downloaded files, where it keeps any. */
  clearDownloads?(): void;
  /** Calls the host application; nothing happens where there is none. */
  callHost?(classPath: string, method: string, signature: string, ...texts: string[]): void;
}

export const system: System = {
  language: 'zh-CN',
  os: 'unknown',
  isNative: false,
  isMobile: true,
  browser: '',
  window: { width: 375, height: 667 },
  safeArea: null,
  hostMenu: null,
  storage: new MemoryStorage(),
  http: offline,
};
