import type { GameType } from '../Config/GameConfig';
import { Constant } from './Constant';

/** A time in which all levels of a play type are open. */
export interface UnlockAllEntry {
  /** When it began, in ms; -1 for none. */
  time: number;
  /** Videos watched for it; it opens with the third. */
  count: number;
  /** Hours; 24 when left out. */
  duration?: number;
}

/** All that the game remembers of a player, as it stands for a new one. Read and stored in this order. */
export class PlayerFields {
  // Sound switches.
  audio = true;
  bgm = true;

  // Who it is, and where from. Days are "yyyyMMdd" throughout.
  /** 32 hexadecimal characters. */
  uuid = '';
  /** Local time of the first run, "yyyy-MM-dd hh:mm:ss". */
  installTime = '';
  sendLoginEvent = false;
  /** The host's cloud record has been read once. */
  cloudStorage = false;
  backedUpData = false;
  curLevelId = 0;
  curLevelTypeId: GameType = 0;
  openid = '';
  unionId = '';
  /** Of the advertisement that brought the player; the ones who have it get lists of their own. */
  clickId: string | number = '';
  projectId = '';
  promotionId = '';
  sceneId: string | number = '';

  // Progress: ids of levels.
  completeLevel: number[] = [];
  unlockTips: number[] = [];
  unlockAnswer: number[] = [];
  unlockLevel: number[] = [];
  /** By play type; 99 opens all. */
  unlockLevelAll: Record<number, UnlockAllEntry> = {};
  unLevelAllForCard = false;
  /** Tips that can be opened without a video. */
  prompt = 0;

  // Rewards and daily counts.
  sidebarCardRewardDate = '';
  /** Day on which the daily counts began. */
  todayDate = '';
  shareCount = 0;
  isShowShare = false;
  rewardedVideoAdCount = 0;
  /** Ids, each after a comma. */
  useTipsByShare = '';
  lastVersion = '';
  liveRoomComeIn = false;
  /** Each opens one level. */
  unlockKey = 0;
  wxCollectionRewardStatus = false;
  shareScreenRecordingLevel: number[] = [];
  passLevelByDailyTasks: number[] = [];
  shareScreenRecordingRewardStatus = false;
  passLevelByDailyTasksRewardStatus = false;
  dailyTasksGuideStatus = false;
  wxLimitedTimeBenefitsReceiveStatus = false;
  wxGameUpdateSubscribeStatus = false;
  subscribeMessageTmplIds: string[] = [];

  /** The level last chosen in each play type. */
  curTypeLevelId: Record<number, number> = {};
  autoSkipLevels = false;
  isOPenPrivacyPolicy = false;
  isDesktopEnter = false;
  isFirstChapterEnter = true;
  desktopRewardTipNum = 0;
  desktopRewardTipTime = 0;
  receiveDesktopEntryRewardTime = 0;
  receiveDailyTasksLevelRewardTime = 0;

  /** Seconds left until the online time opens the new levels … */
  unlockLatestLineTime: number = Constant.UNLOCK_LATEST_LINE_TIMES;
  /** … and until when they stay open, in ms. */
  unlockLatestTime = 0;

  // The house, and the sign-in.
  upgradeBefore = [0, 0, 0, 0, 0, 0, 0, 0, 0, 0];
  completePlot: number[] = [];
  curPlotId = 0;
  lastSignInDate = '';
  /** Days of the running week, 0 to 6. */
  signInNum = 0;

  // Advertisements.
  /** By page: how often it was entered, and how often it showed an interstitial. */
  showTimesCount: Record<string, [entries: number, shows: number]> = {};
  alreadySentEvent: string[] = [];
  /** US dollars. */
  revenue = 0;
  rewardedVideoAdResidentCount = 0;
}
