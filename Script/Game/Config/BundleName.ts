const namedAsThemselves = [
  'UpgradePopup',
  'AddToDesktopPopup',
  'AddToDesktopIOSPopup',
  'ClickPopup',
  'PreUnlockPopup',
  'PreUnlockOnePopup',
  'SettingPopup',
  'TerrorPopup',
  'AddTimePopup',
  'AddStepPopup',
  'FeedbackPopup',
  'LevelsData',
  'LevelScript',
  'LevelTopBar',
  'GameOverPopup',
  'GameWinPopup',
  'TipsPopup',
  'StepByStepTipsPopup',
  'StepByStepTipsPopup2',
  'BackPopup',
  'TTLimitedTimeSignInRewardsPopup',
  'TTLimitedTimeRecallRewardsPopup',
  'TTSidebarRewardsPopup',
  'TTDailyTasksPopup',
  'TTShareMomentsPopup',
  'WXLimitedTimeBenefitsPopup',
  'WXCollectionPopup',
  'WXSubscribePopup',
  'UpdateTipsPopup',
  'SignInPopup',
  'AdLoadingPopup',
] as const;
type NamedAsItself = (typeof namedAsThemselves)[number];

/** Bundles that code asks for by name. Scenes, overlays and levels name their own. */
export const BundleName = {
  /** Always there. */
  Resources: 'resources',
  /** Common pictures, those of the levels included. */
  Res: 'res',
  ...(Object.fromEntries(namedAsThemselves.map((name) => [name, name])) as { [Name in NamedAsItself]: Name }),
} as const;
