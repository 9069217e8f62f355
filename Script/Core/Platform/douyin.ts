import { offered } from './offered';

/** What the Douyin runtime tells of itself. */
export interface DouyinInfo {
  /** Of the app around the game: "Douyin", "Toutiao" … */
  appName: string;
  /** "ios", "android" … */
  platform: string;
  SDKVersion: string;
}

/** Nothing on every other runtime. */
export function douyinInfo(): DouyinInfo | undefined {
  const { tt } = globalThis as { tt?: { getSystemInfoSync(): DouyinInfo | undefined } };
  return tt && offered(tt).getSystemInfoSync();
}
