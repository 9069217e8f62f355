import { GameConfig, type SubscribeType } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { log, system } from 'engine';
import { t } from '../../I18n/translate';
import { ToastManager } from '../../Manager/ToastManager';
import type { EventParams, HostPlatform, RewardCallback, ShareOptions } from '../HostPlatform';

/** A browser shows no advertisements, and doesn't tell whether one has shared: every reward comes at once. */
export class Web implements HostPlatform {
  /** What videos and shares bring; a test puts other outcomes here. */
  static answerVideo = (callback: RewardCallback) => callback(true);
  static answerShare = ({ success, fail }: ShareOptions) => {
    success?.();
    fail?.();
  };

  constructor() {
    log.log('WebMobile');
  }

  init(): void {
    log.log('WebMobile 初始化');
    GameConfig.hideLevelUI = true;
    GameConfig.isShowSearchBar = true;
    GameConfig.isShowJumpPageBar = true;
  }

  getSafeAreaY(): number {
    return 220;
  }

  rewardVideoAdShow(callback: RewardCallback): void {
    GameData.gamePublisherVideoCount++;
    const { video, share } = GameData.gamePublisherConfig;
    if (GameData.gamePublisherSharePlan && GameData.gamePublisherVideoCount >= video && share > 0) {
      GameData.gamePublisherVideoCount = 0;
      GameData.receiveRewardsByShare = true;
    }
    Web.answerVideo(callback);
  }

  shareAppMessage(options: ShareOptions): void {
    log.log('WebMobile shareAppMessage', options);
    void sharePage(options.title);
    GameData.gamePublisherShareCount++;
    if (GameData.gamePublisherSharePlan && GameData.gamePublisherShareCount >= GameData.gamePublisherConfig.share) {
      GameData.gamePublisherShareCount = 0;
      GameData.receiveRewardsByShare = false;
    }
    Web.answerShare(options);
  }

  shareAppMessageByVideo(callback: (ok: boolean) => void): void {
    callback(true);
    callback(false);
  }

  sendEvent(eventId: string, params?: EventParams | null): void {
    log.log('WebMobile sendEvent', eventId, params ?? '');
  }

  // ---- There is nothing behind the rest.

  checkSession = () => log.log('WebMobile checkSession');
  updateVersion = () => log.log('WebMobile updateVersion');
  interstitialShow = () => log.log('WebMobile interstitialShow');
  bannerCreate = () => log.log('WebMobile bannerCreate');
  bannerDestroy = () => log.log('WebMobile bannerDestroy');
  bannerHide = () => log.log('WebMobile bannerHide');
  bannerRefreshAD = () => log.log('WebMobile bannerRefreshAD');
  bannerShow = () => log.log('WebMobile bannerShow');
  bannerTempHide = () => log.log('WebMobile bannerTempHide');
  bannerTempShow = () => log.log('WebMobile bannerTempShow');
  recorderStart = () => log.log('WebMobile recorderStart');
  recorderStop = () => log.log('WebMobile recorderStop');
  recorderPause = () => log.log('WebMobile recorderPause');
  recorderResume = () => log.log('WebMobile recorderResume');
  getStorageSync = () => log.log('WebMobile getStorageSync');
  setStorageSync = () => log.log('WebMobile setStorageSync');
  getCloudStorageSync = () => log.log('WebMobile getCloudStorageSync');
  setCloudStorageSync = (fields: string[]) => log.log('WebMobile setCloudStorageSync', fields);
  requestSubscribeMessages = (types: SubscribeType[]) => log.log('WebMobile requestSubscribeMessages', types);
  showFavoriteGuide = () => log.log('WebMobile showFavoriteGuide');
  onFavoriteStateChange = () => log.log('WebMobile onFavoriteStateChange');
  addShortcut = () => log.log('WebMobile addShortcut');
}

async function sharePage(text?: string) {
  const outcome = await system.sharePage?.(text);
  if (outcome === 'copied') ToastManager.getInstance().show(t('added.address_copied'));
  if (outcome === 'refused') ToastManager.getInstance().show(t('added.not_shared'));
}
