import { GameConfig, type SubscribeType } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { log } from 'engine';
import { SysData } from '../../Data/SysData';
import { SysEvent } from '../../Event/SysEvent';
import { type AnalyticsEvent, postEvent } from '../common/admin';
import { CloudCopy, cloudCollection } from '../common/CloudCopy';
import { FullMiniGame, withoutEmpty } from '../common/FullMiniGame';
import { post } from '../common/tell';
import type { ShareOptions } from '../HostPlatform';
import { PlatformType } from '../PlatformConfig';
import { hasCall, type TTApi, tt } from './api';
import { heedLaunch } from './launch';
import { TTBanner } from './TTBanner';
import { TTInterstitial } from './TTInterstitial';
import { TTRecorder } from './TTRecorder';
import { TTRewardVideo } from './TTRewardVideo';

/** Douyin and Toutiao. */
export class TT extends FullMiniGame<TTApi> {
  protected readonly api = tt();
  protected readonly platformConfig = GameConfig.platformConfig[PlatformType.TTMiniGame];
  protected readonly dialect = {
    channel: 'douyin',
    loginPath: 'login',
    ids: { openid: 'openid', unionId: 'unionid' },
    attribution: { clickId: 'clickid', projectId: 'projectid', promotionId: 'promotionid' },
  };
  protected readonly videos = TTRewardVideo.getInstance();
  protected readonly interstitials = TTInterstitial.getInstance();
  protected readonly banners = TTBanner.getInstance();
  protected readonly recorder = TTRecorder.getInstance();

  protected prepare(): void {
    heedLaunch(this.launchOptions);
    this.api.checkScene({
      scene: 'sidebar',
      success: ({ isExist }) => (GameData.isTTSidebarCardScene = isExist),
      fail: (reason) => log.log('checkScene', reason),
    });
    this.updateVersion();
  }

  getSafeAreaY(): number {
    return 80;
  }

  protected override onShow(from?: Record<string, unknown>): void {
    GameData.isLaunchFromTTSidebarCard = from?.launch_from === 'homepage' && from.location === 'sidebar_card';
    super.onShow();
    post(SysEvent.EVENT_SYS_GAME_SHOW);
  }

  protected override onHide(): void {
    super.onHide();
    post(SysEvent.EVENT_SYS_GAME_HIDE);
  }

  // ---------------------------------------------------------------- statistics

  protected override appVersion() {
    return this.launchOptions?.extra?.mpVersion;
  }

  /** After one failure the rest of the run reports to the backup address. */
  protected override upload(event: AnalyticsEvent): void {
    const flags = SysData.getInstance();
    postEvent(
      flags.startBackupAdmin ? GameConfig.backupAdminUrlBase : GameConfig.adminUrlBase,
      event,
      () => (flags.startBackupAdmin = true),
    );
  }

  // ---------------------------------------------------------------- the cloud

  /** The cloud wants a fresh login. */
  protected override afterLogin(): void {
    if (!this.api.canIUse('createCloud') || !this.api.canIUse('createCloud.return.database')) return;
    this.api.login({
      success: () => this.openCloud().catch(() => log.warn('The cloud could not be opened.')),
      fail: () => log.log('登录失败'),
    });
  }

  private async openCloud() {
    const database = await this.api.createCloud({ envID: this.platformConfig.cloudEnvID }).database();
    const collection = database.collection(cloudCollection);
    const { openid, cloudStorage } = GameUser.getInstance();
    if (!openid) return;
    const own = collection.doc(openid);
    this.cloud = new CloudCopy(openid, {
      read: async () => (await own.get()).data[0],
      update: (fields) => own.update(fields),
      add: (record) => collection.add(record),
    });
    if (!cloudStorage) this.cloud.restore();
  }

  override setCloudStorageSync(fields: string[]): void {
    this.cloud?.write(fields);
  }

  // ---------------------------------------------------------------- ways back into the game

  override shareAppMessage({ channel, query, title, desc, imageUrl, success, fail }: ShareOptions): void {
    this.api.shareAppMessage({
      ...withoutEmpty({ channel, query, title, desc, imageUrl }),
      success: () => {
        log.log('分享成功');
        success?.();
      },
      fail: () => {
        log.log('分享失败');
        fail?.();
      },
    });
  }

  protected override onShortcutAdded(): void {
    post(GameEvent.EVENT_GAME_ADD_DESK_TOP, true);
  }

  navigateToSidebar(): boolean {
    const heard = (answer: unknown) => log.log('navigateToScene', answer);
    this.api.navigateToScene({ scene: 'sidebar', success: heard, fail: heard });
    return hasCall('navigateToScene');
  }

  /** Each template is asked for once, whatever the player chooses. */
  override requestSubscribeMessages(types: SubscribeType[] = []): void {
    const user = GameUser.getInstance();
    const tmplIds = types
      .map((type) => this.platformConfig.subscribeMessageTmplIdsConfig[type])
      .filter((id) => id && !user.subscribeMessageTmplIds.includes(id));
    if (!tmplIds.length || this.api.getSystemInfoSync()?.appName !== 'Douyin') return;
    this.api.requestSubscribeMessage({
      tmplIds,
      success: () => {
        for (const id of tmplIds) user.setSubscribeMessageTmplIds(id);
        this.sendEvent('reqSubMsg', { tmplIds, result: 'success' });
      },
      fail: () => this.sendEvent('reqSubMsg', { tmplIds, result: 'fail' }),
    });
  }
}
