/** The fixed rules of play, and the names that levels and screens agree on. */
export const Constant = {
  // ---- Nodes of a level's scene.
  /** What lies below it forms the level's node map. */
  LEVEL_MAIN_LAYER: 'mainLayer',
  LEVEL_TIME_LABEL: 'timeLabel',
  LEVEL_TIME_PROGRESS_BAR: 'timeProgressBar',
  LEVEL_PRICE_LABEL: 'priceLabel',
  LEVEL_STEP_LABEL: 'stepLabel',
  LEVEL_SUBTITLE: 'subtitle',
  /** How the names of a drama's sub-scenes begin. */
  LEVEL_SCENE_PREFIX: 'scene',

  // ---- Appended to the address of a level's pictures.
  LEVEL_TIPS_ANSWER_SUFFIX: '/answer.png',
  LEVEL_COVER_SUFFIX: '/cover.png',
  LEVEL_BIG_COVER_SUFFIX: '/bigCover.png',
  /** Without the slash. */
  LEVEL_END_SUFFIX: 'end.png',

  // ---- Unlocking.
  /** Stands for every play type. */
  UNLOCK_ALL_ID: 99,
  /** Hours. */
  UNLOCK_ALL_FREE_TIME: 24,
  /** Videos to watch. */
  UNLOCK_ALL_TIMES: 3,
  /** Seconds of the online-time counter. */
  UNLOCK_LATEST_LINE_TIMES: 300,
  /** For how long it then opens the new levels, in ms. */
  UNLOCK_LATEST_TIMES: 86_400_000,

  // ---- Time in seconds, and steps, unless the level sets others.
  LEVEL_TIME: 180,
  LEVEL_STEP: 20,
  ADD_TIMES: 180,
  ADD_STEP: 5,

  // ---- Douyin.
  TT_PUSH_CARD_SIGN: '531',
  TT_PUSH_CARD_RECALL: '452',
  TT_DAILY_TASKS_SHARE_COUNT: 3,
  TT_DAILY_TASKS_PASS_GAME_COUNT: 5,
  TT_DAILY_TASKS_PASS_GAME_COUNT_ADD_DESKTOP: 2,
} as const;
