import { Douyin, Kuaishou, type MiniRuntime, Oppo, WeChat } from '../runtimes';

/** How one host differs from the others, as its makers tell. Kept apart from the build's own table, which it checks. */
export interface Profile {
  Runtime: new () => MiniRuntime;
  script: string;
  manifest: string;
  subpackagesKey: string;
  /** What scripts call the global object. */
  globalName: string;
  /** What its language lacks. */
  lacks?: string[];
  /** Asking for the time is an error. */
  hasNoTime?: boolean;
  /** Downloads at a time. */
  downloads: number;
  /** Others keep it for games that they have admitted to it. */
  hasWebGL2?: boolean;
  /** Where a finger is, in a touch. */
  place: 'client' | 'screen';
  /** Refused but while it tells that a finger has lifted. */
  wantsTap?: string[];
  /** The call that tells where its menu lies. */
  tellsMenu?: string;
  /** Touches, canvas, images, requests and storage go by a browser's names, and `require` hands nothing back. */
  isQuickGame?: boolean;
}

const usual = { script: 'game.js', manifest: 'game.json', subpackagesKey: 'subpackages', globalName: 'GameGlobal' };
const free = { downloads: 10, place: 'client' } as const;

export const profiles = {
  wx: {
    ...usual,
    ...free,
    Runtime: WeChat,
    hasWebGL2: true,
    wantsTap: ['requestSubscribeSystemMessage', 'operateGameRecorderVideo'],
    tellsMenu: 'getMenuButtonBoundingClientRect',
  },
  tt: {
    ...usual,
    Runtime: Douyin,
    subpackagesKey: 'subPackages',
    lacks: ['Proxy'],
    downloads: 5,
    place: 'screen',
    wantsTap: ['addShortcut', 'requestSubscribeMessage'],
    tellsMenu: 'getMenuButtonLayout',
  },
  ks: { ...usual, ...free, Runtime: Kuaishou, globalName: 'KSGameGlobal', hasNoTime: true },
  oppo: { ...usual, ...free, Runtime: Oppo, script: 'main.js', manifest: 'manifest.json', globalName: 'window', isQuickGame: true },
} satisfies Record<string, Profile>;

export type HostName = keyof typeof profiles;

/** A phone, in points. */
export interface Device {
  width: number;
  height: number;
  /** What the notch takes from the top. */
  notch: number;
  readsWebP: boolean;
  /** What comes of asking for it. */
  webGL2: 'nothing' | 'an error' | 'a blank screen' | 'pictures';
  platform: 'android' | 'ios';
}

export const oldPhone: Device = { width: 375, height: 667, notch: 0, readsWebP: false, webGL2: 'nothing', platform: 'android' };
export const newPhone: Device = { width: 393, height: 852, notch: 59, readsWebP: true, webGL2: 'pictures', platform: 'android' };
export const iPhone: Device = { ...newPhone, webGL2: 'a blank screen', platform: 'ios' };

export const menuOn = ({ width, notch }: Device) => ({ left: width - 97, top: notch + 8, right: width - 10, bottom: notch + 40 });
