import { SysEvent } from 'Script/Core/Event/SysEvent';
import { t } from 'Script/Core/I18n/translate';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { PrefabPreloaderManager } from 'Script/Core/Manager/PrefabPreloaderManager';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { douyinInfo } from 'Script/Core/Platform/douyin';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import type { PopupInfo } from 'Script/Core/UI/infos';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { GameConfig } from 'Script/Game/Config/GameConfig';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { Constant } from 'Script/Game/Data/Constant';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { timeOf } from 'Script/Game/Reward/hostGifts';
import { tween } from 'engine';
import type { ChapterScene } from './ChapterScene';

const isToday = (time: number) => TimeUtils.isSameDay(time, TimeUtils.getTime());

/** What only some hosts offer around the chapter list: a shortcut on the desktop, daily tasks, gifts for coming back. */
export class HostButtons {
  private readonly user = GameUser.getInstance();
  private readonly showsGuide = GameConfig.isShowDailyTasks && PlatformUtils.isTT() && !this.user.dailyTasksGuideStatus;
  private readonly letTouch = this.showsGuide ? ShieldingLayer.show() : undefined;

  constructor(private readonly scene: ChapterScene) {}

  openRewards() {
    const offer = (info: PopupInfo) => void PopupManager.getInstance().offer(info);
    if (GameData.showTTPushCardRecall) offer(PopupConfig.TTLimitedTimeRecallRewardsPopup);
    if (GameData.showTTPushCardSign) offer(PopupConfig.TTLimitedTimeSignInRewardsPopup);
  }

  start() {
    this.initDesktop();
    this.initDailyTasks();
    if (GameConfig.isShowHostOffers) this.initOffers();
    const guide = this.scene.at('dailyTasksGuide');
    guide.active = this.showsGuide;
    this.letTouch?.();
    this.scene.regisEvent(GameEvent.EVENT_GAME_HIDE_DAILY_TASKS_POPUP, () => (guide.active = false));
  }

  private initDesktop() {
    const button = this.scene.at('btnAddToDesktop');
    const host = douyinInfo();
    button.active = !!host && host.appName !== 'Toutiao';
    this.scene.onClick(button, () => {
      if (host?.platform === 'ios') this.scene.open(PopupConfig.AddToDesktopPopup);
      else PlatformManager.getInstance().addShortcut();
    });
  }

  private initDailyTasks() {
    const button = this.scene.at('btnTTDailyTasks');
    button.active = GameConfig.isShowDailyTasks && (PlatformUtils.isTT() || PlatformUtils.isKS());
    if (!button.active) return;
    const { bundleName, path } = PopupConfig.TTDailyTasksPopup;
    PrefabPreloaderManager.getInstance().preloadAtBundle(bundleName, path);
    const swing = tween(button).to(0.1, { angle: -10 }).to(0.1, { angle: 0 }).union().repeat(2).delay(1).union().repeatForever().start();
    const refresh = () => {
      const { passLevelByDailyTasks, receiveDailyTasksLevelRewardTime, isDesktopEnter, receiveDesktopEntryRewardTime } = this.user;
      const isPlayed = passLevelByDailyTasks.length >= Constant.TT_DAILY_TASKS_PASS_GAME_COUNT;
      const hasPlayReward = isPlayed && !isToday(receiveDailyTasksLevelRewardTime);
      const hasEntryReward = isDesktopEnter && !isToday(receiveDesktopEntryRewardTime);
      this.scene.at('btnTTDailyTasks/redPoint').active = hasPlayReward || hasEntryReward;
      if (isToday(receiveDailyTasksLevelRewardTime) && isToday(receiveDesktopEntryRewardTime)) swing.stop();
    };
    refresh();
    this.scene.regisEvent(GameEvent.EVENT_GAME_UPDATE_BTN_DAILY_TASKS, refresh);
    this.scene.onClick(button, () => {
      this.user.dailyTasksGuideStatus = true;
      this.scene.at('dailyTasksGuide/step1').active = false;
      this.scene.at('dailyTasksGuide/step2').active = true;
      this.scene.open(PopupConfig.TTDailyTasksPopup);
    });
    // The guide's last word stays until the player does something else.
    this.scene.regisEvent(SysEvent.EVENT_SYS_PLAYER_CLICK, () => {
      if (!this.scene.node.child(PopupConfig.TTDailyTasksPopup.name)) this.scene.at('dailyTasksGuide/step2').active = false;
    });
  }

  private initOffers() {
    this.initBtnCollection();
    if (!PlatformUtils.isWechat()) return;
    this.offer('btnBackSubscribe', () => this.scene.open(PopupConfig.WXSubscribePopup));
    this.offer('btnWxCollection', () => this.scene.open(PopupConfig.WXCollectionPopup));
    this.initBtnWXLimitedTimeBenefits();
  }

  private offer(name: string, tapped: () => void) {
    const button = this.scene.at(name);
    button.active = true;
    this.scene.onClick(button, tapped);
    return button;
  }

  /** The sidebar's gift goes first. */
  private initBtnCollection() {
    const host = douyinInfo();
    const offersGift = host?.appName === 'Douyin' && GameData.isTTSidebarCardScene && this.user.sidebarCardRewardDate === '';
    if (!host || host.appName === 'Toutiao' || offersGift) return;
    const success = (answer?: { isFavorited?: boolean }) =>
      answer?.isFavorited && ToastManager.getInstance().show(t('hosts.favourites.added'));
    this.offer('btnCollection', () => PlatformManager.getInstance().showFavoriteGuide({ type: 'customize', success }));
  }

  private initBtnWXLimitedTimeBenefits() {
    const button = this.offer('btnWXLimitedTimeBenefits', () => this.scene.open(PopupConfig.WXLimitedTimeBenefitsPopup));
    const refresh = () => {
      const isInTime = TimeUtils.getTime() < timeOf(GameData.limitedTimeBenefitsDeadline);
      button.active = isInTime && !this.user.wxLimitedTimeBenefitsReceiveStatus;
    };
    refresh();
    this.scene.regisEvent(GameEvent.EVENT_GAME_UPDATE_BTN_LIMITED_TIME_BENEFITS, refresh);
  }
}
