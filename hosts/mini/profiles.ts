import { Douyin, Kuaishou, type MiniRuntime, Oppo, WeChat } from '../runtimes';

/** How one host differs from the others, as far as we know. Kept apart from the build's own table, which it checks. */
export interface Profile {
  Runtime: new () => MiniRuntime;
  script: string;
  manifest: string;
  subpackagesKey: string;
  /** The call that tells where its menu lies. */
  tellsMenu?: string;
  /** Canvas, images, requests and storage go by a browser's names, and `require` hands nothing back. */
  isQuickGame?: boolean;
}

const usual = { script: 'game.js', manifest: 'game.json', subpackagesKey: 'subpackages' };

export const profiles = {
  wx: { ...usual, Runtime: WeChat, tellsMenu: 'getMenuButtonBoundingClientRect' },
  tt: { ...usual, Runtime: Douyin, tellsMenu: 'getMenuButtonLayout', subpackagesKey: 'subPackages' },
  ks: { ...usual, Runtime: Kuaishou },
  oppo: { ...usual, Runtime: Oppo, script: 'main.js', manifest: 'manifest.json', isQuickGame: true },
} satisfies Record<string, Profile>;

export type HostName = keyof typeof profiles;

/** A phone, in points. */
export interface Device {
  width: number;
  height: number;
  /** What the notch takes from the top. */
  notch: number;
  hasWebGL2: boolean;
  readsWebP: boolean;
}

export const oldPhone: Device = { width: 375, height: 667, notch: 0, hasWebGL2: false, readsWebP: false };
export const newPhone: Device = { width: 393, height: 852, notch: 59, hasWebGL2: true, readsWebP: true };

export const menuOn = ({ width, notch }: Device) => ({ left: width - 97, top: notch + 8, right: width - 10, bottom: notch + 40 });
