import type { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { sortByAnchor, sortByNew, sortByNewLevelRecommend } from './levelOrders';
import { type PlatformSettings, platformConfig } from './platformConfig';
import { setting } from './settings';

/** Sounds under "Audio/" in the bundle "resources". */
export enum AudioName {
  bgm = 'bgm',
  bgmHorror = 'bgmHorror',
  click = 'click',
  closeCabinet = 'closeCabinet',
  closeDoor = 'closeDoor',
  countDown = 'countDown',
  cutCloth = 'cutCloth',
  gameOver = 'gameOver',
  gameSuccess = 'gameSuccess',
  knockOnDoor = 'knockOnDoor',
  openCabinet = 'openCabinet',
  openCurtain = 'openCurtain',
  openDoor = 'openDoor',
  pushBed = 'pushBed',
  rub = 'rub',
  smashPorcelain = 'smashPorcelain',
  smashWall = 'smashWall',
  smashWood = 'smashWood',
  turnPage = 'turnPage',
  yes = 'yes',
  wipe = 'wipe',
  scissorCut = 'scissorCut',
  throwOut = 'throwOut',
  openClothes = 'openClothes',
  error = 'error',
  keyDown = 'keyDown',
  nudge = 'nudge',
  refuse = 'refuse',
}

/** The lists a level can stand in. */
export enum GameType {
  NEW_LEVEL = 0,
  POPULAR_RECOMMENDATION = 1,
  THINK_CAREFULLY_AND_FEAR = 2,
  FIND_FAULT_FOR_PICTURE = 3,
  STORAGE_PAIRING = 4,
  FIND_FAULT_FOR_DRAMA = 5,
  ANCHOR_RECOMMEND = 6,
  FUN_JOKES = 7,
  NOSTALGIA_COLLECTION = 8,
  WEAR_MATCHING = 9,
  DIALOGUE_EXPERT = 10,
  NEW_LEVEL_RECOMMEND = 11,
  CHARGING_PROBLEM = 12,
}

/** Messages a player can subscribe to. */
export enum SubscribeType {
  GAME_UPDATE = 0,
}

/** A play type that the hall offers. */
export interface SubGameEntry {
  id: GameType;
  /** Phrase key; analytics carry it too. */
  name: string;
  iconImg: string;
  isHot?: boolean;
}

export const SubGameList: readonly SubGameEntry[] = [
  { id: GameType.NEW_LEVEL, name: 'game_type.new_level', iconImg: 'img_rm', isHot: true },
  { id: GameType.FUN_JOKES, name: 'game_type.fun_jokes', iconImg: 'img_nd', isHot: true },
  { id: GameType.FIND_FAULT_FOR_PICTURE, name: 'game_type.find_fault_for_picture', iconImg: 'img_zc' },
];

/** Settings compiled into the game. Hosts and the admin service change a few of them at start. */
export class GameConfig {
  static readonly version = '1.4.48';
  /** Seconds that a level may take to get its pictures. */
  static loadTimeOut = 30;

  // ---- Switches.
  /** Offers a button that hides the top bar's other buttons. */
  static hideLevelUI = false;
  static isShowTime = true;
  /** Without advertisements every reward comes at once. */
  static isShowAD = true;
  static isShowSearchBar = false;
  static isShowJumpPageBar = false;
  static isShowDailyTasks = false;
  /** Buttons beside the chapter list for WeChat's news, favourites and gift, and for Douyin's favourites. */
  static isShowHostOffers = false;
  static isShowHallByWx = true;
  static canCreateCloud = false;

  // ---- Addresses.
  /** Ends in "api/"; empty when there is no admin service. */
  static adminUrlBase = setting('ADMIN_URL');
  static backupAdminUrlBase = setting('BACKUP_ADMIN_URL') || GameConfig.adminUrlBase;
  /** Level pictures are named by addresses below it; shared cards are fetched from there. */
  static resUrlBase = `${setting('PICTURE_URL')}/tarnwickTT/levels/`;
  static bigCoverUrlBase = `${setting('PICTURE_URL')}/tarnwickTT/cover/`;

  // ---- Lists of levels; ids are texts, as the admin service sends them.
  static defaultSortByNew = sortByNew;
  static defaultSortByNewWx = GameConfig.defaultSortByNew;
  static defaultSortByAnchor = sortByAnchor;
  static defaultSortByNewLevelRecommend = sortByNewLevelRecommend;
  /** Won without a share button. */
  static defaultB = ['4092'];
  /** The admin service's lists are added to these two. */
  static defaultHotLevel = ['3013', '2035', '3035', '3021', '2117', '2113', '4046'];
  static defaultBanList = ['4092'];
  /** Players who came through an advertisement share the ban list. */
  static isBan2 = true;

  static videoTopics = ['Velmora', '汉字找茬', '文字解密', '脑洞游戏'];
  static platformConfig: Record<PlatformType, PlatformSettings> = platformConfig;
}
