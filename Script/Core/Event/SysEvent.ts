/** Events of the framework. */
export const SysEvent = {
  // On the event bus.
  EVENT_SYS_POPUP_SHOW: 'sysPopupShow',
  EVENT_SYS_POPUP_CLOSE: 'sysPopupClose',
  EVENT_SYS_SCENE_POPUP_CHANGE: 'sysScenePopupChange',
  EVENT_SYS_SCENE_CHANGE: 'sysSceneChange',
  /** All pictures of a level are there; passes the level's class name. */
  EVENT_SYS_LEVEL_READY: 'sysLevelReady',
  /** The level can be shown: the transition page leaves. */
  EVENT_SYS_LEVEL_TEXTURE_READY: 'sysLevelTextureReady',
  /** A touch anywhere, at most every 0.1 s. */
  EVENT_SYS_PLAYER_CLICK: 'sysPlayerClick',
  /** The player is back from a share; passes whether it counts. */
  EVENT_SYS_GET_TIPS_BY_SHARE: 'sysGetTipsByShare',
  EVENT_SYS_WX_SHOW_GAME_CLUB: 'sysWxShowGameClub',
  EVENT_SYS_WX_HIDE_GAME_CLUB: 'sysWxHideGameClub',
  EVENT_SYS_WX_COLLECTION_AWARD: 'sysWxCollectionAward',
  EVENT_SYS_GAME_SHOW: 'sysGameShow',
  EVENT_SYS_GAME_HIDE: 'sysGameHide',
  EVENT_SYS_AD_OVER: 'sysAdOver',

  // Sent as analytics, never on the bus.
  EVENT_SYS_VORN_APP_OPEN: '_vorn_app_open',
  EVENT_SYS_VORN_APP_DURATION: '_vorn_app_duration',
  EVENT_SYS_VORN_APP_LOGIN: '_vorn_app_login',
  EVENT_SYS_VORN_SHOW_REWARDED: '_vorn_show_rewarded',
  EVENT_SYS_VORN_LEVEL_RESULT: '_vorn_level_result',
  EVENT_SYS_VORN_LEVEL_LOAD_ERROR: '_vorn_level_load_error',
} as const;
