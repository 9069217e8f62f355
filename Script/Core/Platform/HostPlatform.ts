import type { SubscribeType } from 'Script/Game/Config/GameConfig';

/** True or 1: watched to the end. False or 0: closed early. Any other number: the host's error code. */
export type RewardResult = boolean | number;
export type RewardCallback = (result: RewardResult, count?: number) => void;

/** Only this earns the reward. */
export const isWatched = (result: RewardResult) => Number(result) === 1;

/** A video that can earn several rewards in a row. */
export interface MultiRewardOptions {
  multitonRewardMsg: string[];
  multitonRewardTimes: number;
  progressTip: boolean;
}

export interface ShareOptions {
  title?: string;
  desc?: string;
  imageUrl?: string;
  query?: string;
  channel?: string;
  templateId?: string;
  success?(): void;
  fail?(): void;
}

export type EventParams = Record<string, unknown>;

/** Whether the player gets the host's own message about a new version. */
export interface NewsSubscription {
  /** Off, the game may not even ask. */
  mainSwitch: boolean;
  isAccepted: boolean;
}

/** What the game asks of the place it runs in; one class for each. */
export interface HostPlatform {
  init(): void;
  /** How far from the top edge buttons must stay. */
  getSafeAreaY(): number;
  checkSession(callback: (ok: boolean) => void): void;
  updateVersion(): void;
  /** `duration` is in whole seconds. */
  sendEvent(eventId: string, params?: EventParams | null, duration?: number): void;

  /** `index` picks the advertisement unit. Nothing calls back when the host refuses. */
  rewardVideoAdShow(callback: RewardCallback, index?: number, multiReward?: MultiRewardOptions): void;
  interstitialShow(index?: number): void;
  bannerCreate(index?: number, style?: unknown): void;
  bannerDestroy(index?: number): void;
  bannerHide(index?: number): void;
  bannerRefreshAD(index?: number, style?: unknown): void;
  bannerShow(index?: number, style?: unknown): void;
  bannerTempHide(): void;
  bannerTempShow(): void;

  shareAppMessage(options: ShareOptions): void;
  /** Shares the last recording. */
  shareAppMessageByVideo(callback: (ok: boolean) => void): void;
  recorderStart(seconds?: number): void;
  recorderStop(): void;
  recorderPause(): void;
  recorderResume(): void;

  getStorageSync(key: string): unknown;
  setStorageSync(key: string, value: unknown): void;
  getCloudStorageSync(key: string): void;
  /** Copies these fields of the player's record to the host's cloud. */
  setCloudStorageSync(fields: string[]): void;

  requestSubscribeMessages(types: SubscribeType[]): void;
  showFavoriteGuide(options: unknown): void;
  onFavoriteStateChange(callback: (state: unknown) => void): void;
  addShortcut(): void;
  checkShortcut?(): void;
  /** Marks the game as one in common use. */
  addComment?(): void;
  /** False when the app has no way there. */
  navigateToSidebar?(): boolean;
  getNewsSubscription?(callback: (state: NewsSubscription) => void): void;
  /** Calls back when the player has chosen. */
  subscribeToNews?(callback?: (isAccepted: boolean) => void): void;
  /** Takes away the picture that an app shows until the game has begun. */
  hideSplash?(): void;
}
