/** Places in the rule list of the admin service. */
export enum AdType {
  /** Pairs of `AdConfigIndex` for each slot of `InterstitialAd`. */
  interstitial = 0,
  interstitialShowProbabilities = 1,
  interstitialShowForLevel = 2,
  interstitialShowForOpen = 3,
  interstitialShowForRewardVideo = 4,
  interstitialShowForNotTouch = 5,
  interstitialShowForAfterLoadLevel = 6,
  rewardVideoInClosePage = 7,
}

export enum AdConfigIndex {
  limit = 0,
  adInterval = 1,
}

export enum InterstitialAd {
  win = 0,
  fail = 1,
  signInClick = 2,
  backTips = 3,
  returnAfterExit = 4,
  levelChooseClose = 5,
  unlockClose = 6,
}

export interface InterstitialSlotConfig {
  /** At most so many on the page; -1 for any number, 0 for none. */
  limit: number;
  /** Entries to let pass between two; a negative number switches the slot off. */
  adInterval: number;
  /** Waits until the player has passed some levels. */
  isGameEndPopup?: boolean;
  /** Shows with the first touch on this node of the page, not with the page. */
  triggerNode?: string;
}

/** Pages that can show an interstitial, by class name; "ExitReturn" is the return to the game. */
export const interstitialAdConfigs: Record<string, InterstitialAd[] | undefined> = {
  GameWinPopup: [InterstitialAd.win],
  GameOverPopup: [InterstitialAd.fail],
  SignInPopup: [InterstitialAd.signInClick],
  BackPopup: [InterstitialAd.backTips],
  ExitReturn: [InterstitialAd.returnAfterExit],
  ChapterScene: [InterstitialAd.levelChooseClose],
  PreUnlockPopup: [InterstitialAd.unlockClose],
};

export const defaultSlots = (): Record<InterstitialAd, InterstitialSlotConfig> => ({
  [InterstitialAd.win]: { limit: -1, adInterval: 2, isGameEndPopup: true },
  [InterstitialAd.fail]: { limit: -1, adInterval: 3, isGameEndPopup: true },
  [InterstitialAd.signInClick]: { limit: -1, adInterval: 0, triggerNode: 'content/layout_btn/btnGet' },
  [InterstitialAd.backTips]: { limit: -1, adInterval: 3 },
  [InterstitialAd.returnAfterExit]: { limit: -1, adInterval: 3 },
  [InterstitialAd.levelChooseClose]: { limit: -1, adInterval: 1, triggerNode: 'btnBack' },
  [InterstitialAd.unlockClose]: { limit: -1, adInterval: 1, triggerNode: 'content/btnClose' },
});
