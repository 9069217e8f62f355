import { EventManager } from 'Script/Core/Event/EventManager';
import { douyinInfo } from 'Script/Core/Platform/douyin';
import type { MultiRewardOptions } from 'Script/Core/Platform/HostPlatform';
import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { StringUtils } from 'Script/Core/Utils/StringUtils';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { type Node, Sprite } from 'engine';
import { GameConfig } from '../Config/GameConfig';
import { Constant } from '../Data/Constant';
import { GameUser } from '../Data/GameUser';
import type { LevelRecord } from '../Data/LevelRecord';
import { GameEvent } from '../Event/GameEvent';
import { LevelManager } from '../Level/LevelManager';
import { Rewards } from '../Reward/Rewards';
import { countVideos, secondsOpen, videosWatched } from '../Reward/unlockWindow';
import { GamePopup } from './GamePopup';

/** Three videos open every level for a day, and each brings a key. What the popups for locked levels share. */
export abstract class UnlockAll extends GamePopup<{ levelId: number }> {
  _levelId = 0;
  _level: LevelRecord | undefined;
  protected rewards!: Rewards;
  protected btnUnlockAll!: Node;
  /** Seconds until the time left is written anew. */
  private untilTick = 0;

  override loadAfter() {
    this.rewards = new Rewards(this);
    this.btnUnlockAll = this.at('content/btnUnlockAll');
    this.initUI();
  }

  override show(options: { levelId: number }, animTime?: number) {
    this._levelId = options.levelId;
    this._level = LevelManager.getInstance().getLevelById(options.levelId);
    return super.show(options, animTime);
  }

  override updateUI(dt: number) {
    this.untilTick -= dt;
    if (this.untilTick > 0) return;
    this.untilTick = 1;
    this.updateBtnUnlockAllText();
  }

  /** How "so many of three" is written. */
  protected abstract progressText(watched: number): string;
  /** After the videos were counted. */
  protected abstract earned(count: number): void;

  protected initUI() {
    this.press('content/panel', () => {});
    this.closeBeside();
    this.showCost(this.btnUnlockAll);
    this.press('content/btnUnlockAll', () => this.unlockAll());
    this.updateBtnUnlockAllText();
  }

  protected showCost(button: Node) {
    if (Rewards.isByShare) Rewards.showCost(button.children[0]?.getComponent(Sprite));
  }

  /** While every level is open the button tells for how long, and takes no videos. */
  private updateBtnUnlockAllText() {
    const left = secondsOpen();
    for (const sprite of this.btnUnlockAll.getComponentsInChildren(Sprite)) sprite.gray = left > 0;
    this.write('content/btnUnlockAll/times', left > 0 ? TimeUtils.GetTimeShowLab(left) : this.progressText(videosWatched()));
  }

  private unlockAll() {
    if (secondsOpen() > 0) return;
    this.rewards.take({ scene: 'unlock_all_level', grant: (count) => this.getRewardsByUnlockAll(count), video: severalAtOnce });
  }

  private getRewardsByUnlockAll(count: number) {
    const isOpen = countVideos(count);
    GameUser.getInstance().unlockKey += count;
    PlatformManager.getInstance().setCloudStorageSync(['unlockKey', 'unlockLevelAll']);
    if (isOpen) EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_UNLOCK_ALL_BY_TYPE);
    this.earned(count);
    if (isOpen) this.close();
    else if (this.isValid) this.updateBtnUnlockAllText();
  }

  unlock() {
    GameUser.getInstance().setUnlockLevel(this._levelId);
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_UNLOCK, this._levelId);
    PlatformManager.getInstance().setCloudStorageSync(['unlockLevel']);
    this.close();
  }
}

/** The Douyin app on Android has videos that bring all that is missing in one go; they have an advertisement unit of their own. */
function severalAtOnce(): [unit: number, several?: MultiRewardOptions] {
  const host = douyinInfo();
  const missing = Constant.UNLOCK_ALL_TIMES - videosWatched();
  const units = GameConfig.platformConfig[PlatformType.TTMiniGame].adConfig.video;
  const can =
    host?.platform === 'android' && host.appName === 'Douyin' && StringUtils.getInstance().compareVersions(host.SDKVersion, '2.74.0') >= 0;
  if (!can || units.length < 2 || missing <= 1) return [0];
  return [1, { multitonRewardMsg: ['解锁所有关卡'], multitonRewardTimes: missing - 1, progressTip: true }];
}
