import { EventManager } from 'Script/Core/Event/EventManager';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { GameEvent } from '../Event/GameEvent';
import { GameUser } from './GameUser';
import type { LevelRecord } from './LevelRecord';

/** The countdown runs only while it is `GAMING`. */
export enum GameStatus {
  NONE = 0,
  GAMING = 1,
  LOSE = 2,
  WIN = 3,
  PAUSE = 4,
}

export enum LevelLoadErrorType {
  NONE = 'none',
  TIME_OUT = 'timeout',
  LOAD_FAIL = 'loadFail',
}

/** Places in the list in which the admin service sends the rules for shares. */
export enum ShareConfig {
  Total = 0,
  AdPremise = 1,
  AdInterval = 2,
}

/** The state of this run; nothing here is stored. */
export class GameData {
  /** The catalogue; empty until the bundle "LevelsData" has loaded. */
  static levels: LevelRecord[] = [];
  /** Levels outside it. The level manager knows one only while it is played. */
  static unlistedLevels: LevelRecord[] = [];
  /** The scene of a level that no list offers, to begin with: `?level=LevelRaver12_1201`. */
  static sceneAskedFor: string | undefined;
  static gameStatus = GameStatus.NONE;
  /** Open popups, and a video on the screen: under them the countdown stands, whatever the status says. */
  static readonly covers = new Set<unknown>();
  static levelLoadErrorType = LevelLoadErrorType.NONE;
  /** Set by the hall, cleared by the chapter list. */
  static loadChapterSceneByHall = false;

  // ---- Help in the running level; cleared when a level starts.
  /** Places of the hints revealed so far, in the order in which they were. */
  static stepTipsHasBeenShown: number[] = [];
  /** Hints that the level has added in this run, behind its own; in the player's language. */
  static addedStepTips: string[] = [];
  /** In place of the level's own tip. */
  static tipsText: string | null = null;
  static stepTipsNewAnswer = '';
  /** The player made the wrong move that the last hint is about. */
  static stepTipsError = false;
  /** Only the ending is left to play: no help is of use any more. */
  static isLevelDecided = false;

  // ---- Shares in place of videos.
  /** So many shares a day, from so many videos on, and at least so many videos between two. */
  static shareConfig = { total: 3, adPremise: 6, adInterval: 1 };
  /** Under the share plan: after so many videos come so many shares. */
  static gamePublisherConfig = { day: -1, video: 1, share: 0, refresh: 1 };
  static gamePublisherSharePlan = false;
  static gamePublisherShareCount = 0;
  static gamePublisherVideoCount = 0;
  /** The next reward is for a share. */
  static receiveRewardsByShare = false;
  static cancelShareCount = 0;

  // ---- How the host launched the game, and what it offers.
  static issuerComeIn = false;
  static showWXCollectionReward = false;
  static showTTPushCardSign = false;
  static showTTPushCardRecall = false;
  static isTTSidebarCardScene = false;
  static isLaunchFromTTSidebarCard = false;
  static limitedTimeBenefitsDeadline = '2023-12-28 23:59:59';
  /** A desktop shortcut has been asked for. */
  static addDeskTop = false;

  /** The player has got to the step that this hint is about. */
  static pushStepTips(index: number): void {
    if (index < 0 || GameData.stepTipsHasBeenShown.includes(index)) return;
    GameData.stepTipsHasBeenShown.push(index);
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_UPDATE_STEP_BUTTON);
  }

  /** On the first start of a day its counts begin anew. */
  static resetTodayDate(): void {
    const user = GameUser.getInstance();
    const today = TimeUtils.formatDate(new Date(TimeUtils.getTime()), 'yyyyMMdd');
    if (today === user.todayDate) return;
    user.todayDate = today;
    user.rewardedVideoAdCount = 0;
    user.shareCount = 0;
    user.isShowShare = false;
    user.shareScreenRecordingLevel = [];
    user.passLevelByDailyTasks = [];
    user.shareScreenRecordingRewardStatus = false;
    user.passLevelByDailyTasksRewardStatus = false;
  }
}
