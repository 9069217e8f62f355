/*
 * Connects the game with its Android app: calls go out as static Java methods through `call`, and
 * answers come back through the handlers given to `listen` and `awaitReward`. The attribution,
 * once it has come, is kept in a static field and in the user's data, from which `recordOf` fills
 * in every statistics event. `sendEvent` posts each event to the admin server and passes
 * milestones on to the app as well. Calls to the app return nothing, so whatever depends on an
 * answer must have its handler in place beforehand.
 */
import { GameConfig } from 'Script/Game/Config/GameConfig';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { setting } from 'Script/Game/Config/settings';
import { GameUser } from 'Script/Game/Data/GameUser';
import GameAdStatistics from 'Script/Game/Manager/GameAdStatistics';
import { log, system } from 'engine';
import { SysData } from '../../Data/SysData';
import { SysEvent } from '../../Event/SysEvent';
import { PopupManager } from '../../Manager/PopupManager';
import { type AnalyticsEvent, eventTime, postEvent } from '../common/admin';
import { BareHost } from '../common/BareHost';
import type { EventParams, RewardCallback, ShareOptions } from '../HostPlatform';
import { PlatformType } from '../PlatformConfig';
import { type Attribution, awaitReward, listen } from './messages';

/** Events that begin so are milestones, which the app passes on to advertisers. */
const eventStartArr = ['level_pass', 'ad_video', 'ad_rev', 'Total_Ads_Revenue'];

/** A static method of one of the app's classes; it takes texts and gives nothing back. */
function call(role: 'ACTIVITY' | 'ADS' | 'ATTRIBUTION', method: string, ...texts: string[]) {
  // The class comes from the settings, for instance `ANDROID_ADS_CLASS`. Without one the call is
  // dropped with a warning, so the game also runs where no app class is set.
  const classPath = setting(`ANDROID_${role}_CLASS`);
  if (!classPath) return log.warn(`Android: "${method}" needs the setting VITE_ANDROID_${role}_CLASS.`);
  // The JNI signature has one String for each text and V for void: two texts give
  // `(Ljava/lang/String;Ljava/lang/String;)V`. The Java method must take exactly that many
  // strings, or it isn't found.
  system.callHost?.(classPath, method, `(${'Ljava/lang/String;'.repeat(texts.length)})V`, ...texts);
}

/** Our own Android app. */
export class Android extends BareHost {
  /** Empty until the app has answered. */
  static androidEventProps: Attribution = {};
  private readonly platformConfig = GameConfig.platformConfig[PlatformType.Android];

  override init(): void {
    // Registered before `getClickId` is called, since that call is what asks for the attribution.
    listen({ attributed: (message) => this.onAttributed(message), paid: (...payment) => this.onPaid(...payment) });
    call('ATTRIBUTION', 'getClickId');
  }

  getSafeAreaY(): number {
    return system.safeArea?.y ?? 0;
  }

  hideSplash(): void {
    call('ACTIVITY', 'hideSplash');
  }

  /** Only a video that has earned its reward answers. */
  override rewardVideoAdShow(callback: RewardCallback): void {
    void PopupManager.getInstance().showAtOnce({ info: PopupConfig.AdLoadingPopup });
    // Waits for the reward before the video is requested, so an early answer isn't missed. The
    // loading popup is not awaited.
    awaitReward(callback);
    call('ADS', 'rewardVideoAdShow');
  }

  override interstitialShow(): void {
    call('ADS', 'interstitialAdShow');
  }

  override shareAppMessage({ title = '', desc = '' }: ShareOptions): void {
    call('ACTIVITY', 'share', title, desc);
  }

  // ---------------------------------------------------------------- statistics

  private onAttributed(message: Attribution) {
    const user = GameUser.getInstance();
    user.clickId = message.clickId ?? '';
    // An answer without a uuid keeps the one the user already has, while a missing click id is set
    // to an empty text.
    if (message.uuid) user.uuid = message.uuid;
    // Has to come before the event is sent, because `recordOf` reads the attribution from here.
    Android.androidEventProps = message;
    this.sendEvent(SysEvent.EVENT_SYS_VORN_APP_OPEN);
  }

  private onPaid(revenue: number, adFormat: unknown, adNetwork: unknown) {
    // Drops NaN and the infinities, which would otherwise spoil the sum that the next call adds
    // to.
    if (!Number.isFinite(revenue)) return log.warn('Android: a revenue that is no number was dropped.');
    GameAdStatistics.calulateAdRevenue(revenue);
    this.sendEvent('Ad_Impression_Revenue', { value: String(revenue), currency: 'USD', adNetwork, adFormat });
  }

  override sendEvent(eventId: string, params: EventParams | null = null): void {
    // Compares beginnings, case included: `level_pass_3` goes to the app too, but
    // `Ad_Impression_Revenue` matches none of them and is only posted. Null params reach the app
    // as the text `null`.
    if (eventStartArr.some((start) => eventId.startsWith(start))) call('ACTIVITY', 'send', eventId, JSON.stringify(params));
    postEvent(GameConfig.adminUrlBase, this.recordOf(eventId, params), () => (SysData.getInstance().startBackupAdmin = true));
  }

  /** An event doesn't wait for the attribution, which may never come: what is not known yet is null. */
  private recordOf(eventId: string, params: EventParams | null): AnalyticsEvent {
    const user = GameUser.getInstance();
    const told = Android.androidEventProps;
    // `??` replaces only null and undefined, so a 0 or an empty text from the app is passed on as
    // it is. Version, device model and brand are read from inside `network_type`, hence the `?.`
    // there.
    return {
      appkey: this.platformConfig.appKey,
      uuid: user.uuid,
      android_id: told.android_id ?? null,
      idfa: null,
      idfv: null,
      gaid: told.gaid ?? null,
      ad_network: told.ad_network ?? null,
      campaign_id: told.campaign_id ?? null,
      campaign_name: told.campaign_name ?? null,
      site_id: told.campaign_name ?? null,
      referrer: null,
      version: told.network_type?.version ?? null,
      network_type: told.network_type ?? null,
      os_version: told.os_version ?? null,
      device_model: told.network_type?.device_model ?? null,
      brand: told.network_type?.brand ?? null,
      orientation: told.orientation ?? null,
      resolution_width: told.resolution_width ?? null,
      resolution_height: told.resolution_height ?? null,
      ua: '',
      event_id: eventId,
      event_param: params,
      os_type: 'android',
      install_time: user.installTime,
      event_time: eventTime(),
    };
  }
}
