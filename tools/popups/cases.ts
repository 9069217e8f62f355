import type { PopupConfig } from 'Script/Game/Config/PopupConfig';

/** A popup, and the state of the game in which it opens. */
export interface Case {
  popup: keyof typeof PopupConfig;
  options?: Record<string, unknown>;
  /** Fields of the player's record. */
  user?: Record<string, unknown>;
  /** Fields of the running state. */
  data?: Record<string, unknown>;
  /** Seconds until it can be looked at. */
  wait?: number;
  /** What is tapped then. */
  tap?: string;
}

const many = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

export const cases: Record<string, Case> = {
  SettingPopup: { popup: 'SettingPopup', user: { bgm: false } },
  BackPopup: { popup: 'BackPopup' },
  AddTimePopup: { popup: 'AddTimePopup' },
  AddStepPopup: { popup: 'AddStepPopup' },
  TerrorPopup: { popup: 'TerrorPopup' },
  UpdateTipsPopup: { popup: 'UpdateTipsPopup', options: { plotItem: { id: 3, upgradeConditions: 7 } }, user: { completeLevel: many(4) } },
  SignInPopup: { popup: 'SignInPopup', user: { signInNum: 2, todayDate: '20260102', lastSignInDate: '20260101' } },
  SignedIn: { popup: 'SignInPopup', user: { signInNum: 4, lastSignInDate: '20260101', todayDate: '20260101' } },
  PreUnlockOnePopup: { popup: 'PreUnlockOnePopup', options: { levelId: 4096 }, user: { unlockKey: 2 } },
  UnlockByVideo: {
    popup: 'PreUnlockOnePopup',
    options: { levelId: 4096 },
    user: { unlockKey: 0, unlockLevelAll: { 99: { time: -1, count: 1 } } },
  },
  PreUnlockPopup: { popup: 'PreUnlockPopup', options: { levelId: 4096 } },
  UnlockedAll: { popup: 'PreUnlockPopup', options: { levelId: 4096 }, user: { unlockLevelAll: { 99: { time: Date.now(), count: 3 } } } },
  TipsPopup: { popup: 'TipsPopup', user: { curLevelId: 7004 } },
  Tip: { popup: 'TipsPopup', user: { curLevelId: 7004, unlockTips: [7004], prompt: 3 } },
  Answer: { popup: 'TipsPopup', user: { curLevelId: 7004, unlockAnswer: [7004] } },
  AnswerPicture: { popup: 'TipsPopup', user: { curLevelId: 4096, unlockAnswer: [4096] } },
  StepByStepTipsPopup2: { popup: 'StepByStepTipsPopup2', data: { stepTipsHasBeenShown: [0, 1] } },
  LostWithTips: { popup: 'GameOverPopup', user: { curLevelId: 7004 }, wait: 2 },
  GameOverPopup: { popup: 'GameOverPopup', wait: 2 },
  GameWinPopup: { popup: 'GameWinPopup', user: { completeLevel: many(8) }, wait: 3 },
  FirstWin: { popup: 'GameWinPopup', user: { completeLevel: [] }, wait: 3 },
  Shift: { popup: 'GameWinPopup', user: { completeLevel: many(6) }, wait: 4 },
  WinAll: { popup: 'GameWinPopup', user: { completeLevel: many(150) }, wait: 3 },
  /** The top bar by itself. */
  TopBar: { popup: 'ClickPopup', user: { prompt: 2 } },
  AdLoadingPopup: { popup: 'AdLoadingPopup' },
  // What nothing opens at present.
  UpgradePopup: { popup: 'UpgradePopup' },
  StepByStepTipsPopup: { popup: 'StepByStepTipsPopup' },
  FeedbackPopup: { popup: 'FeedbackPopup', tap: 'toggle2' },
  // What only some hosts offer.
  TTDailyTasksPopup: { popup: 'TTDailyTasksPopup', user: { passLevelByDailyTasks: many(3) } },
  TasksDone: { popup: 'TTDailyTasksPopup', user: { passLevelByDailyTasks: many(7), receiveDesktopEntryRewardTime: 1 } },
  TTSidebarRewardsPopup: { popup: 'TTSidebarRewardsPopup' },
  TTLimitedTimeRecallRewardsPopup: { popup: 'TTLimitedTimeRecallRewardsPopup' },
  TTLimitedTimeSignInRewardsPopup: { popup: 'TTLimitedTimeSignInRewardsPopup' },
  TTShareMomentsPopup: { popup: 'TTShareMomentsPopup' },
  MomentShared: { popup: 'TTShareMomentsPopup', tap: 'btnShare' },
  AddToDesktopPopup: { popup: 'AddToDesktopPopup' },
  AddToDesktopIOSPopup: { popup: 'AddToDesktopIOSPopup', user: { isDesktopEnter: true } },
  WXCollectionPopup: { popup: 'WXCollectionPopup' },
  WXLimitedTimeBenefitsPopup: { popup: 'WXLimitedTimeBenefitsPopup' },
  WXSubscribePopup: { popup: 'WXSubscribePopup' },
  /** Nothing is left to win, as a toast says. */
  LastLevel: { popup: 'GameWinPopup', user: { curLevelTypeId: 4 }, wait: 3, tap: 'btnPlotNext' },
};
