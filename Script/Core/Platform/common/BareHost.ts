import type { SubscribeType } from 'Script/Game/Config/GameConfig';
import type { EventParams, HostPlatform, MultiRewardOptions, RewardCallback, ShareOptions } from '../HostPlatform';

/** A host that offers nothing and answers nobody. Each adapter overrides what its host has. */
export abstract class BareHost implements HostPlatform {
  abstract getSafeAreaY(): number;

  init(): void {}
  checkSession(_callback: (ok: boolean) => void): void {}
  updateVersion(): void {}
  sendEvent(_eventId: string, _params?: EventParams | null, _duration?: number): void {}

  rewardVideoAdShow(_callback: RewardCallback, _index?: number, _multiReward?: MultiRewardOptions): void {}
  interstitialShow(_index?: number): void {}
  bannerCreate(_index?: number, _style?: unknown): void {}
  bannerDestroy(_index?: number): void {}
  bannerHide(_index?: number): void {}
  bannerRefreshAD(_index?: number, _style?: unknown): void {}
  bannerShow(_index?: number, _style?: unknown): void {}
  bannerTempHide(): void {}
  bannerTempShow(): void {}

  shareAppMessage(_options: ShareOptions): void {}
  shareAppMessageByVideo(_callback: (ok: boolean) => void): void {}
  recorderStart(_seconds?: number): void {}
  recorderStop(): void {}
  recorderPause(): void {}
  recorderResume(): void {}

  getStorageSync(_key: string): unknown {
    return undefined;
  }
  setStorageSync(_key: string, _value: unknown): void {}
  getCloudStorageSync(_key: string): void {}
  setCloudStorageSync(_fields: string[]): void {}

  requestSubscribeMessages(_types: SubscribeType[]): void {}
  showFavoriteGuide(_options: unknown): void {}
  onFavoriteStateChange(_callback: (state: unknown) => void): void {}
  addShortcut(): void {}
}
