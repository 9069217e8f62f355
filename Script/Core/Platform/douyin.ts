/** What the Douyin runtime tells of itself. */
export interface DouyinInfo {
  /** Of the app around the game: "Douyin", "Toutiao" … */
  appName: string;
  /** "ios", "android" … */
  platform: string;
  SDKVersion: string;
}

/** Nothing on every other runtime, or where the question fails. */
export function douyinInfo(): DouyinInfo | undefined {
  const { tt } = globalThis as { tt?: { getSystemInfoSync(): DouyinInfo | undefined } };
  try {
    return tt?.getSystemInfoSync();
  } catch {
    return undefined;
  }
}
