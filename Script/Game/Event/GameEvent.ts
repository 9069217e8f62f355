/** Events of the game. They share the bus with those of the framework. */
export const GameEvent = {
  // ---- On the event bus.
  /** Passes the level's id. */
  EVENT_GAME_LEVEL_UNLOCK: 'gameLevelUnlock',
  EVENT_GAME_LEVEL_UNLOCK_ALL_BY_TYPE: 'gameLevelUnlockAllByType',
  EVENT_GAME_LEVEL_UNLOCK_UPDATE: 'gameLevelUnlockUpdate',
  EVENT_GAME_UPDATE_BUTTON_UPDATE_ALL: 'gameUnlockAll',
  EVENT_GAME_LEVEL_ENTER_GAME: 'gameLevelEnterGame',
  EVENT_GAME_LEVEL_LOSE: 'gameLevelLose',
  /** Only the ending is left to play. */
  EVENT_GAME_LEVEL_DECIDED: 'gameLevelDecided',
  EVENT_GAME_LEVEL_CLOSE_TRANSITION_PAGE: 'gameLevelCloseTransitionPage',
  /** Passes the seconds to add. */
  EVENT_GAME_LEVEL_ADD_TIME: 'gameLevelAddTime',
  /** Passes the steps to add. */
  EVENT_GAME_LEVEL_ADD_STEP: 'gameLevelAddStep',
  EVENT_GAME_LEVEL_SHOW_TIME_BUTTON: 'gameLevelShowTimeButton',
  EVENT_GAME_LEVEL_SHOW_STEP_BUTTON: 'gameLevelShowStepButton',
  EVENT_GAME_LEVEL_UPDATE_STEP_BUTTON: 'gameLevelUpdateStepButton',
  EVENT_GAME_MIDWAY_BACK: 'gameMidwayBack',
  EVENT_GAME_LEVEL_SHOW_RULE_BUTTON: 'gameLevelShowRuleButton',
  EVENT_GAME_LEVEL_SHOW_SKIP_BUTTON: 'gameLevelShowSkipButton',
  EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON: 'gameLevelShowTipsButton',
  /** Passes the goal line. */
  EVENT_GAME_LEVEL_SET_TARGET: 'gameLevelSetTarget',
  EVENT_GAME_LEVEL_SHOW_TIPS_POPUP: 'gameLevelShowTipsPopup',
  EVENT_GAME_REFRESH_TASK_COMMET: 'gameRefreshTaskCommet',
  /** Passes whether the shortcut counts as added. */
  EVENT_GAME_ADD_DESK_TOP: 'gameAddDeskTop',
  EVENT_GAME_UPDATE_UNLOCK_KEY: 'gameUpdateUnlockKey',
  EVENT_GAME_UPDATE_BTN_DAILY_TASKS: 'gameUpdateBtnDailyTasks',
  EVENT_GAME_UPDATE_BTN_LIMITED_TIME_BENEFITS: 'gameUpdateBtnLimitedTimeBenefits',
  EVENT_GAME_HIDE_DAILY_TASKS_POPUP: 'gameHideDailyTasksPopup',
  /** Passes `{ pos, plotItem }`: where the button was, and the stage. */
  EVENT_GAME_PLOT_BUILDING: 'gamePlotBuilding',
  EVENT_GAME_SIGNED_IN: 'gameSignedIn',
  /** The serial story shows or hides the goal line and the back button; passes which. */
  EVENT_GAME_LEVEL_SHOW_TARGET: 'gameLevelShowTarget',
  EVENT_GAME_LEVEL_TITLE_BACKBTN: 'gameLevelTitleBackBtn',
  EVENT_GAME_LEVEL_RESURGENCE: 'gameLevelResurgence',

  // ---- Sent as analytics, never on the bus.
  EVENT_GAME_SHARE: 'shareGame',
  EVENT_TT_PUSH_CARD: 'feed_card',
  EVENT_TT_SIDEBAR_GIFT: 'sidebar_gift',
  EVENT_TIPS_USE: 'tips_use',
  EVENT_KEY_USE: 'key_use',
  EVENT_CLICK_NEW_HOUSE: 'clicknewhouse',
  EVENT_COMPLETE_UPGRADE: 'completeupgrade',
} as const;
