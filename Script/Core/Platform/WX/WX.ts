import { GameConfig } from 'Script/Game/Config/GameConfig';
import { setting } from 'Script/Game/Config/settings';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { log } from 'engine';
import { SysData } from '../../Data/SysData';
import { SysEvent } from '../../Event/SysEvent';
import { CloudCopy, cloudCollection } from '../common/CloudCopy';
import { progressFields } from '../common/CloudUserRecord';
import { FullMiniGame, withoutEmpty } from '../common/FullMiniGame';
import { endShare, post } from '../common/tell';
import type { NewsSubscription, ShareOptions } from '../HostPlatform';
import { PlatformType } from '../PlatformConfig';
import { type WXApi, wx } from './api';
import { WXBanner } from './WXBanner';
import { WXInterstitial } from './WXInterstitial';
import { WXRecorder } from './WXRecorder';
import { WXRewardVideo } from './WXRewardVideo';

/** Launch scenes that mean: an advertisement brought the player. */
const _adScene: unknown[] = [1045, 1046, 1067, 1068, 1084, 1095, 1200, 1201, 1205, 1228, 1230, 1232, 1238];
/** WeChat's own message about a new version. */
const news = 'SYS_MSG_TYPE_WHATS_NEW';

/** WeChat. */
export class WX extends FullMiniGame<WXApi> {
  protected readonly api = wx();
  protected readonly platformConfig = GameConfig.platformConfig[PlatformType.WXMiniGame];
  protected readonly dialect = {
    channel: 'weixin',
    loginPath: 'wxLogin',
    ids: { openid: 'openid', unionId: 'unionid' },
    attribution: { clickId: 'clickid', projectId: 'projectid', promotionId: 'promotionid' },
  };
  protected readonly videos = WXRewardVideo.getInstance();
  protected readonly interstitials = WXInterstitial.getInstance();
  protected readonly banners = WXBanner.getInstance();
  protected readonly recorder = WXRecorder.getInstance();

  override init(): void {
    GameConfig.adminUrlBase = setting('WX_ADMIN_URL') || GameConfig.adminUrlBase;
    super.init();
  }

  protected prepare(): void {
    this.videos.create(this.platformConfig.adConfig.video[0]);
    this._onShareAppMessage();
    this._onAddToFavorites();
  }

  getSafeAreaY(): number {
    return this.systemInfo.safeArea?.top ?? 0;
  }

  protected override launchQuery() {
    const scene = this.launchOptions?.scene;
    return { ...super.launchQuery(), ...(_adScene.includes(scene) && { clickid: scene }) };
  }

  protected override onShow(): void {
    if (SysData.getInstance().sharing) GameData.gameStatus = GameStatus.GAMING;
    endShare();
    super.onShow();
  }

  /** The cloud is written only here, whatever the game asks for meanwhile. */
  protected override onHide(): void {
    super.onHide();
    if (!SysData.getInstance().playRewardVideoAd) this.cloud?.write(progressFields);
  }

  // ---------------------------------------------------------------- the cloud

  protected override afterLogin(): void {
    if (!this.platformConfig.cloudEnvID) return;
    try {
      this._initCloudDatabase();
    } catch {
      log.warn('The cloud could not be opened.');
    }
  }

  private _initCloudDatabase() {
    this.api.cloud.init({ env: this.platformConfig.cloudEnvID });
    const collection = this.api.cloud.database().collection(cloudCollection);
    const { openid } = GameUser.getInstance();
    if (!openid) return;
    const own = collection.doc(openid);
    this.cloud = new CloudCopy(openid, {
      read: () => new Promise((done) => own.get({ success: ({ data }) => done(data), fail: () => done(undefined) })),
      update: (data) => new Promise((success, fail) => own.update({ data, success, fail })),
      add: (data) => new Promise((success, fail) => collection.add({ data, success, fail })),
    });
    this.cloud.restore();
  }

  // ---------------------------------------------------------------- ways back into the game

  private _onShareAppMessage() {
    const { title, templateId, imageUrl } = this.platformConfig.shareConfig[0];
    const card = () => ({ title, imageUrlId: templateId, imageUrl });
    this.api.onShareAppMessage(card);
    this.api.onShareTimeline(card);
    this.api.showShareMenu({ withShareTicket: true, menus: ['shareAppMessage', 'shareTimeline'] });
  }

  private _onAddToFavorites() {
    this.api.onAddToFavorites(() => {
      GameData.showWXCollectionReward = true;
      post(SysEvent.EVENT_SYS_WX_COLLECTION_AWARD);
      return { title: '收藏标题', imageUrl: '' };
    });
  }

  /** WeChat doesn't tell how it went; the time away does. */
  override shareAppMessage({ templateId, query, title, imageUrl }: ShareOptions): void {
    this.api.shareAppMessage(withoutEmpty({ imageUrlId: templateId, query, title, imageUrl }));
  }

  getNewsSubscription(callback: (state: NewsSubscription) => void): void {
    this.api.getSetting({
      withSubscriptions: true,
      success: ({ subscriptionsSetting: chosen }) =>
        callback({ mainSwitch: !!chosen?.mainSwitch, isAccepted: chosen?.itemSettings?.[news] === 'accept' }),
      fail: (reason) => log.log('getSetting', reason),
    });
  }

  subscribeToNews(callback?: (isAccepted: boolean) => void): void {
    this.api.requestSubscribeSystemMessage({
      msgTypeList: [news],
      success: (choices) => choices[news] && callback?.(choices[news] === 'accept'),
      fail: (reason) => log.log('requestSubscribeSystemMessage', reason),
    });
  }
}
