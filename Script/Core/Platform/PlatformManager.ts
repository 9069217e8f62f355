import type { SubscribeType } from 'Script/Game/Config/GameConfig';
import { GameConfig } from 'Script/Game/Config/GameConfig';
import { setting } from 'Script/Game/Config/settings';
import { GameUser } from 'Script/Game/Data/GameUser';
import GameAdStatistics from 'Script/Game/Manager/GameAdStatistics';
import { log } from 'engine';
import { Instance } from '../Data/Instance';
import { SysData } from '../Data/SysData';
import { PlatformUtils } from '../Utils/PlatformUtils';
import { TimeUtils } from '../Utils/TimeUtils';
import {
  type EventParams,
  type HostPlatform,
  isWatched,
  type MultiRewardOptions,
  type NewsSubscription,
  type RewardCallback,
  type ShareOptions,
} from './HostPlatform';
import { PlatformType } from './PlatformConfig';
import { Web } from './Web/Web';

/** Asked in this order; the first that answers yes is the one. */
const runtimes: [type: PlatformType, isHere: () => boolean][] = [
  [PlatformType.TTMiniGame, PlatformUtils.isTT],
  [PlatformType.WXMiniGame, PlatformUtils.isWechat],
  [PlatformType.WebMobile, PlatformUtils.isWebMobile],
  [PlatformType.KSMiniGame, PlatformUtils.isKS],
  [PlatformType.Android, PlatformUtils.isAndroid],
  [PlatformType.IOS, PlatformUtils.isIOS],
  [PlatformType.OPPO, PlatformUtils.isOppo],
];

const shareText = '脑洞这么大！这游戏有点意思...';

/** Finds out where the game runs, and hands on what the game asks of that place. */
export class PlatformManager {
  static getInstance() {
    return Instance.get(PlatformManager);
  }

  /** A host's build adds its class here before the game starts, so that no other build carries it. */
  static readonly platforms = new Map<PlatformType, new () => HostPlatform>([[PlatformType.WebMobile, Web]]);

  private _isInit = false;
  platform: HostPlatform | undefined;
  platformType = PlatformType.TTMiniGame;

  init() {
    if (this._isInit) return;
    this._isInit = true;
    const [type] = runtimes.find(([, isHere]) => isHere()) ?? [];
    if (type === undefined) return;
    this.platformType = type;
    const Platform = PlatformManager.platforms.get(type);
    // Never the browser's class in its place: there every reward is free.
    if (!Platform) return log.warn(`This build is not made for ${PlatformType[type]}.`);
    this.platform = new Platform();
    this.platform.init();
  }

  private get ads() {
    return GameConfig.isShowAD ? this.platform : undefined;
  }

  // ---- Rewards.

  rewardVideoAdShow(callback: RewardCallback, index = 0, multiReward?: MultiRewardOptions): void {
    if (!GameConfig.isShowAD) {
      this.countVideo();
      callback(true);
      return;
    }
    this.platform?.rewardVideoAdShow(
      (result, count) => {
        if (isWatched(result)) this.countVideo();
        GameAdStatistics.calulateCompleteAd();
        callback(result, count);
      },
      index,
      multiReward,
    );
  }

  private countVideo() {
    const user = GameUser.getInstance();
    user.rewardedVideoAdCount++;
    user.rewardedVideoAdResidentCount++;
  }

  /** For a reward that a share earns. Hosts that don't tell how it went judge by how long the player was away. */
  shareAppMessageByReward(callback: () => void): void {
    SysData.getInstance().sharing = true;
    SysData.getInstance().shareTime = TimeUtils.getTime();
    this.shareAppMessage({ title: shareText, desc: shareText, imageUrl: setting('SHARE_PICTURE'), success: () => callback() });
  }

  // ---- Handed on as they are.

  addComment = () => this.platform?.addComment?.();
  addShortcut = () => this.platform?.addShortcut();
  checkShortcut = () => this.platform?.checkShortcut?.();
  hideSplash = () => this.platform?.hideSplash?.();
  navigateToSidebar = () => this.platform?.navigateToSidebar?.() ?? false;
  getSafeAreaY = () => this.platform?.getSafeAreaY() ?? 0;
  sendEvent = (eventId: string, params?: EventParams, duration?: number) => this.platform?.sendEvent(eventId, params, duration);

  interstitialShow = (index?: number) => this.ads?.interstitialShow(index);
  bannerCreate = (index = 0, style?: unknown) => this.ads?.bannerCreate(index, style);
  bannerDestroy = (index = 0) => this.ads?.bannerDestroy(index);
  bannerHide = (index = 0) => this.ads?.bannerHide(index);
  bannerRefreshAD = (index = 0, style?: unknown) => this.ads?.bannerRefreshAD(index, style);
  bannerShow = (index = 0, style?: unknown) => this.ads?.bannerShow(index, style);
  bannerTempHide = () => this.ads?.bannerTempHide();
  bannerTempShow = () => this.ads?.bannerTempShow();

  shareAppMessage = (options: ShareOptions) => this.platform?.shareAppMessage(options);
  shareAppMessageByVideo = (callback: (ok: boolean) => void) => this.platform?.shareAppMessageByVideo(callback);
  recorderStart = (seconds?: number) => this.platform?.recorderStart(seconds);
  recorderStop = () => this.platform?.recorderStop();
  recorderPause = () => this.platform?.recorderPause();
  recorderResume = () => this.platform?.recorderResume();

  getStorageSync = (key: string): unknown => this.platform?.getStorageSync(key);
  setStorageSync = (key: string, value: unknown) => this.platform?.setStorageSync(key, value);
  getCloudStorageSync = (key: string) => this.platform?.getCloudStorageSync(key);
  setCloudStorageSync = (fields: string[]) => this.platform?.setCloudStorageSync(fields);

  requestSubscribeMessages = (types: SubscribeType[] = []) => this.platform?.requestSubscribeMessages(types);
  getNewsSubscription = (callback: (state: NewsSubscription) => void) => this.platform?.getNewsSubscription?.(callback);
  subscribeToNews = (callback?: (isAccepted: boolean) => void) => this.platform?.subscribeToNews?.(callback);
  showFavoriteGuide = (options: unknown) => this.platform?.showFavoriteGuide(options);
  onFavoriteStateChange = (callback: (state: unknown) => void) => this.platform?.onFavoriteStateChange(callback);
}
