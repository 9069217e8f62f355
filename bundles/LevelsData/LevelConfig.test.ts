import { GameConfig, GameType } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import type { LevelRecord } from 'Script/Game/Data/LevelRecord';
import { builtInConfig, installConfig } from 'Script/Game/Data/RemoteConfig';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { log } from 'engine';
import { beforeEach, describe, expect, it } from 'vitest';
import './LevelConfig';
import { unlisted } from './unlisted';

log.print = undefined;

const lists = LevelManager.getInstance();
const user = GameUser.getInstance();
const types = Array.from({ length: 13 }, (_, type) => type as GameType);
const idsOf = (type: GameType) => lists.getLevelsMapByType(type).map(({ id }) => id);

/** The levels that the game began with, whose table must hold. Those made since stand behind them. */
const first = GameData.levels.slice(0, 134);
const firstIdsOf = (type: GameType) => idsOf(type).filter((id) => first.some((level) => level.id === id));

describe('the catalogue', () => {
  it('holds every level once, each with a way to be helped', () => {
    const { levels } = GameData;
    expect(new Set([...levels.map(({ id }) => id), ...unlisted]).size).toBe(levels.length + unlisted.length);
    const kindOf = ({ tipsTextList, tipsText, answerText, isShowAnswerImg }: LevelRecord) => {
      if (tipsTextList) return 'steps';
      return [tipsText !== undefined && 'tip', answerText !== undefined && 'text', isShowAnswerImg && 'picture'].filter(Boolean).join(' ');
    };
    const kinds: Record<string, number> = {};
    for (const level of first) kinds[kindOf(level)] = (kinds[kindOf(level)] ?? 0) + 1;
    expect(kinds).toEqual({ steps: 100, 'tip text': 20, 'tip text picture': 1, 'tip picture': 2, 'text picture': 7, picture: 4 });
    expect([...levels, ...GameData.unlistedLevels].filter((level) => !kindOf(level))).toEqual([]);
    expect(first.reduce((hints, { tipsTextList = [] }) => hints + tipsTextList.length, 0)).toBe(1065);
    expect(first.filter(({ isTerror }) => isTerror).map(({ id }) => id)).toEqual([3202, 5055, 7047, 1066, 3240, 5073]);
  });

  it('finds the pack of each level', () => {
    const packs: Record<string, number> = {};
    for (const { bundle } of first) packs[bundle] = (packs[bundle] ?? 0) + 1;
    expect(packs).toEqual({
      LevelRaver: 2,
      LevelRaver20: 2,
      LevelRaver21: 7,
      LevelRaver30: 8,
      LevelRaver31: 22,
      LevelRaver32: 24,
      LevelRaver33: 2,
      LevelRaver40: 24,
      LevelRaver41: 3,
      LevelRaver50: 19,
      LevelRaver60: 7,
      LevelRaver70: 14,
    });
  });
});

describe('the lists', () => {
  beforeEach(() => {
    installConfig(builtInConfig());
    lists.initSubGameMap();
    user.clickId = '';
    user.curLevelTypeId = GameType.NEW_LEVEL;
  });

  it('have their lengths and orders', () => {
    lists.initLevelData();
    expect(types.map((type) => firstIdsOf(type).length)).toEqual([133, 5, 7, 13, 0, 0, 101, 101, 2, 1, 1, 120, 0]);
    expect(idsOf(GameType.NEW_LEVEL).slice(0, 12)).toEqual([4096, 4098, 3192, 3174, 7004, 4051, 4076, 4071, 3222, 2101, 6007, 5007]);
    expect(idsOf(GameType.ANCHOR_RECOMMEND).slice(0, 6)).toEqual([3087, 2101, 2122, 2124, 4021, 4051]);
    expect(idsOf(GameType.NEW_LEVEL_RECOMMEND).slice(0, 6)).toEqual([2035, 3021, 7004, 3222, 3211, 3210]);
    expect(firstIdsOf(GameType.NEW_LEVEL).slice(-2)).toEqual([5095, 5096]);
    expect(GameData.levels.some(({ isHot, isNew }) => isHot || isNew)).toBe(false);
  });

  it('are longer for players whom an advertisement brought', () => {
    user.clickId = 'from an advertisement';
    lists.initLevelData();
    expect(types.map((type) => firstIdsOf(type).length)).toEqual([134, 5, 7, 13, 0, 0, 102, 102, 2, 1, 1, 120, 0]);
    expect(idsOf(GameType.NEW_LEVEL).slice(0, 6)).toEqual([4096, 4098, 3192, 3174, 7004, 4092]);
  });

  it('follow the orders that the admin service sends for the three types of the hall', () => {
    const config = builtInConfig();
    config.config.p1.sortList = { 0: ['5096', '9999', '5096', '4096'], 7: ['4070'], 6: ['4070'], 3: 'broken' as never };
    installConfig(config);
    lists.initLevelData();
    expect(idsOf(GameType.NEW_LEVEL).slice(0, 3)).toEqual([5096, 4096, 4098]);
    expect(idsOf(GameType.FUN_JOKES)[0]).toBe(4070);
    expect(idsOf(GameType.ANCHOR_RECOMMEND)[0]).toBe(3087);
    expect(firstIdsOf(GameType.FIND_FAULT_FOR_PICTURE)).toHaveLength(13);
  });

  it('leave out banned levels, in the lists, on the way to the next and when asked', () => {
    const config = builtInConfig();
    config.config.p1.banList = GameData.levels.flatMap(({ id }) => ([4096, 7004, 4070].includes(id) ? [] : String(id)));
    installConfig(config);
    lists.initLevelData();
    expect(idsOf(GameType.NEW_LEVEL)).toEqual([4096, 7004, 4070]);
    expect(lists.getNextLevelId(4096)).toBe(7004);
    expect(lists.getNextLevelId(4070)).toBe(-1);
    expect(lists.getNextLevelId(4098)).toBe(-1);
    expect(lists.getLevelById(4098)).toBeUndefined();
  });

  it('never take in a level from outside the catalogue, which is known only while its scene runs', () => {
    for (const { id, bundle } of GameData.unlistedLevels) {
      expect(lists.getLevelById(id)).toBeUndefined();
      lists.admitScene(`${bundle}_${id}`);
      lists.initLevelData();
      expect([lists.getCurLevel()?.id, lists.getNextLevelId(), types.flatMap(idsOf).includes(id)]).toEqual([id, -1, false]);
    }
    lists.admitScene('ChapterScene');
    expect(lists.getCurLevel()).toBeUndefined();
  });

  it('name the play types of the hall', () => {
    const names = [undefined, 7, 3, 11].map((type) => lists.getSubGameNameById(type));
    expect(names).toEqual(['game_type.new_level', 'game_type.fun_jokes', 'game_type.find_fault_for_picture', '']);
  });

  it('are sorted by catalogue levels only', () => {
    const known = new Set(GameData.levels.map(({ id }) => String(id)));
    const orders = [GameConfig.defaultSortByNew, GameConfig.defaultSortByAnchor, GameConfig.defaultSortByNewLevelRecommend];
    expect(orders.map((order) => new Set(order).size)).toEqual([85, 13, 68]);
    expect(orders.flat().filter((id) => !known.has(id))).toEqual([]);
  });
});
