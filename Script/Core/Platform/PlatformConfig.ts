/** Where the game can run; also the key of each host's settings. */
export enum PlatformType {
  TTMiniGame = 0,
  WXMiniGame = 1,
  /** Any browser, on a phone or a desk. */
  WebMobile = 2,
  KSMiniGame = 3,
  Android = 4,
  IOS = 5,
  OPPO = 6,
}
