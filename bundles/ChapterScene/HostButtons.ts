import { PrefabPreloaderManager } from 'Script/Core/Manager/PrefabPreloaderManager';
import { douyinInfo } from 'Script/Core/Platform/douyin';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { GameConfig } from 'Script/Game/Config/GameConfig';
import { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { Constant } from 'Script/Game/Data/Constant';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { tween } from 'engine';
import type { ChapterScene } from './ChapterScene';

const isToday = (time: number) => TimeUtils.isSameDay(time, TimeUtils.getTime());

/** What only some hosts offer around the chapter list: a shortcut on the desktop, daily tasks, gifts for coming back. */
export class HostButtons {
  private readonly user = GameUser.getInstance();
  private readonly showsGuide = GameConfig.isShowDailyTasks && PlatformUtils.isTT() && !this.user.dailyTasksGuideStatus;

  constructor(private readonly scene: ChapterScene) {
    if (this.showsGuide) ShieldingLayer.show();
  }

  openRewards() {
    if (GameData.showTTPushCardRecall) this.scene.open(PopupConfig.TTLimitedTimeRecallRewardsPopup);
    if (GameData.showTTPushCardSign) this.scene.open(PopupConfig.TTLimitedTimeSignInRewardsPopup);
  }

  start() {
    this.initDesktop();
    this.initDailyTasks();
    const guide = this.scene.at('dailyTasksGuide');
    guide.active = this.showsGuide;
    if (this.showsGuide) ShieldingLayer.hide();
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
      this.scene.at('dailyTasksGuide/step1').active = false;
      this.scene.at('dailyTasksGuide/step2').active = true;
      this.scene.open(PopupConfig.TTDailyTasksPopup);
    });
  }
}
