import { GameConfig } from 'Script/Game/Config/GameConfig';
import type { PlatformSettings } from 'Script/Game/Config/platformConfig';
import { GameUser } from 'Script/Game/Data/GameUser';
import { log } from 'engine';
import { SysData } from '../../Data/SysData';
import { SysEvent } from '../../Event/SysEvent';
import { TimeUtils } from '../../Utils/TimeUtils';
import type { EventParams, MultiRewardOptions, RewardCallback } from '../HostPlatform';
import { type AnalyticsEvent, eventTime, postEvent, postLogin } from './admin';
import type { LaunchOptions, LoginAnswer, MiniGameApi, SystemInfo } from './api';
import { BareHost } from './BareHost';
import type { Recorder } from './Recorder';
import type { RewardVideo } from './RewardVideo';
import { toast } from './tell';

/** The words in which a host and the admin service differ from the others. */
export interface Dialect {
  channel: string;
  loginPath: string;
  /** In the login's reply. */
  ids: { openid: string; unionId: string };
  /** In the launch query. */
  attribution: Record<'clickId' | 'projectId' | 'promotionId', string>;
}

type SharingRecorder = Pick<Recorder, 'initGameRecorderManager' | 'start' | 'stop' | 'pause' | 'resume'> & {
  shareAppMessage(callback: (ok: boolean) => void): void;
};

/** What Douyin, WeChat and Kuaishou do alike: where the player came from, who he is, how long he stays. */
export abstract class MiniGame<Api extends MiniGameApi> extends BareHost {
  protected abstract readonly api: Api;
  protected abstract readonly platformConfig: PlatformSettings;
  protected abstract readonly dialect: Dialect;
  protected abstract readonly videos: RewardVideo;
  protected abstract readonly recorder: SharingRecorder;

  protected launchOptions: LaunchOptions | undefined;
  protected systemInfo: Partial<SystemInfo> = {};
  private networkType: string | null = null;
  /** When the game last came to the front. */
  private startTime = 0;

  /** The host's own share of the start; the login follows. */
  protected abstract prepare(): void;
  /** Whether or not the login has worked. */
  protected afterLogin(): void {}

  override init(): void {
    this.recorder.initGameRecorderManager();
    this.launchOptions = this.api.getLaunchOptionsSync();
    this.systemInfo = this.api.getSystemInfoSync() ?? {};
    log.log(this.dialect.channel, 'init', this.launchOptions?.scene, this.systemInfo);
    this.api.getNetworkType({
      success: ({ networkType }) => (this.networkType = networkType),
      fail: (reason) => log.log('getNetworkType', reason),
    });
    this._initLaunchOptions();
    this.api.onShow((from) => this.onShow(from));
    this.api.onHide(() => this.onHide());
    this.prepare();
    this.checkSession(() => {
      this.sendEvent(SysEvent.EVENT_SYS_VORN_APP_OPEN);
      this.afterLogin();
    });
  }

  // ---------------------------------------------------------------- coming and going

  protected launchQuery(): NonNullable<LaunchOptions['query']> {
    return this.launchOptions?.query ?? {};
  }

  /** Each field keeps what the first launch that knew it has brought. */
  private _initLaunchOptions() {
    const user = GameUser.getInstance();
    const query = this.launchQuery();
    const keep = (field: keyof Dialect['attribution'] | 'sceneId', value: string | number | undefined) => {
      if (user[field] === '' && (value ?? '') !== '') Object.assign(user, { [field]: value });
    };
    for (const field of ['clickId', 'projectId', 'promotionId'] as const) keep(field, query[this.dialect.attribution[field]]);
    keep('sceneId', this.launchOptions?.scene);
  }

  protected onShow(_from?: Record<string, unknown>): void {
    const flags = SysData.getInstance();
    if (!flags.playRewardVideoAd) this.startTime = TimeUtils.getTime();
    flags.playRewardVideoAd = false;
  }

  protected onHide(): void {
    if (SysData.getInstance().playRewardVideoAd || this.startTime <= 0) return;
    this.sendEvent(SysEvent.EVENT_SYS_VORN_APP_DURATION, null, Math.floor((TimeUtils.getTime() - this.startTime) / 1000));
  }

  // ---------------------------------------------------------------- login

  /** Whether a session that is still valid spares the login. */
  protected isSessionEnough(): boolean {
    return GameUser.getInstance().openid !== '';
  }

  protected loginBody({ code, anonymousCode }: LoginAnswer): object {
    return { code, anonymous_code: anonymousCode };
  }

  override checkSession(callback: (ok: boolean) => void): void {
    this.api.checkSession({
      success: () => {
        log.log('session 未过期');
        if (this.isSessionEnough()) callback(true);
        else this._login(callback);
      },
      fail: () => {
        log.log('session 已过期，需要重新登录');
        this._login(callback);
      },
    });
  }

  private _login(callback: (ok: boolean) => void) {
    this.api.login({
      success: (answer) => {
        log.log('登录成功');
        const { openid, sendLoginEvent } = GameUser.getInstance();
        if (openid !== '' && sendLoginEvent) callback(true);
        else this.askWhoItIs(answer, callback);
      },
      fail: () => {
        log.log('登录失败');
        callback(false);
      },
    });
  }

  private askWhoItIs(answer: LoginAnswer, callback: (ok: boolean) => void) {
    const { loginPath, ids } = this.dialect;
    postLogin(loginPath, { appkey: this.platformConfig.appKey, ...this.loginBody(answer) }, (data) => {
      const user = GameUser.getInstance();
      const openid = data?.[ids.openid];
      user.sendLoginEvent = true;
      if (openid) Object.assign(user, { openid: String(openid), unionId: String(data[ids.unionId] ?? '') });
      this.sendEvent(SysEvent.EVENT_SYS_VORN_APP_LOGIN);
      callback(!!openid);
    });
  }

  // ---------------------------------------------------------------- statistics

  protected appVersion(): string | undefined {
    return undefined;
  }

  protected upload(event: AnalyticsEvent): void {
    postEvent(GameConfig.adminUrlBase, event);
  }

  /** What is undefined is left out of the request; null stays. */
  override sendEvent(eventId: string, params?: EventParams | null, duration?: number): void {
    const user = GameUser.getInstance();
    const { appName, SDKVersion, system, brand, model, platform } = this.systemInfo;
    this.upload({
      appkey: this.platformConfig.appKey,
      uuid: user.uuid,
      app_channel: this.dialect.channel,
      app_init_channel: this.dialect.channel,
      host_app_name: appName,
      sdk_version: SDKVersion,
      app_version: this.appVersion(),
      os_version: system,
      brand,
      device_model: model,
      network_type: this.networkType,
      os_type: platform,
      event_time: eventTime(),
      install_time: user.installTime,
      event_id: eventId,
      event_param: params,
      duration: params?.time || duration,
      openid: user.openid,
      unionid: user.unionId,
      clickid: user.clickId,
      projectid: user.projectId,
      promotionid: user.promotionId,
      scene_id: user.sceneId,
      scene_id_2: this.launchOptions?.scene,
    });
  }

  // ---------------------------------------------------------------- handed on

  override rewardVideoAdShow(callback: RewardCallback, index = 0, multiReward?: MultiRewardOptions): void {
    this.videos.playVideo(this.platformConfig.adConfig.video[index], callback, multiReward);
  }

  override recorderStart(seconds?: number): void {
    this.recorder.start(seconds);
  }

  override recorderStop(): void {
    this.recorder.stop();
  }

  override recorderPause(): void {
    this.recorder.pause();
  }

  override recorderResume(): void {
    this.recorder.resume();
  }

  override shareAppMessageByVideo(callback: (ok: boolean) => void): void {
    this.recorder.shareAppMessage(callback);
  }

  protected onShortcutAdded(): void {}

  override addShortcut(): void {
    this.api.addShortcut({
      success: () => {
        toast('hosts.desktop.added');
        this.onShortcutAdded();
      },
      fail: () => toast('hosts.desktop.failed'),
    });
  }

  override getStorageSync(key: string): unknown {
    try {
      return this.api.getStorageSync(key);
    } catch {
      log.warn('getStorageSync调用失败');
      return null;
    }
  }

  override setStorageSync(key: string, value: unknown): void {
    try {
      this.api.setStorageSync(key, value);
    } catch {
      log.warn('setStorageSync调用失败');
    }
  }
}
