import { LocalStorageUtils } from 'Script/Core/Utils/LocalStorageUtils';
import { engine, log, MemoryStorage, system } from 'engine';
import { beforeEach, describe, expect, it } from 'vitest';
import { GameData } from './GameData';
import { GameUser } from './GameUser';
import { playableLevels } from './LevelRecord';

log.print = undefined;

/** Starts the game again on what is stored. */
const restart = () => {
  GameUser._instance = undefined;
  return GameUser.getInstance();
};

const start = new Date(2026, 2, 7, 9, 5, 2).getTime();
let writes: string[];
let storage: MemoryStorage;

beforeEach(() => {
  engine.now = () => start;
  storage = new MemoryStorage();
  system.storage = storage;
  Object.assign(LocalStorageUtils.getInstance(), new LocalStorageUtils());
  playableLevels.clear();
  const set = system.storage.set.bind(system.storage);
  system.storage.set = (key, value) => {
    writes.push(key);
    return set(key, value);
  };
  writes = [];
});

describe('a new player', () => {
  it('gets an identity, and every lasting field is stored', () => {
    const user = restart();
    expect(user.uuid).toMatch(/^[0-9a-f]{32}$/);
    expect(user.installTime).toBe('2026-03-07 09:05:02');
    expect(storage.keys()).toHaveLength(57);
    expect(system.storage.get('_unlockLatestLineTime')).toBe('300');
    const { uuid } = user;
    expect(restart().uuid).toBe(uuid);
  });
});

describe('what a player did', () => {
  it('is found again after a restart, in the same form', () => {
    const before = restart();
    before.audio = false;
    before.prompt += 2;
    before.revenue = 0.0523;
    before.setCompleteLevel(4098);
    before.setUnlockLevelAll(99, { time: start, count: 3, duration: 6 });
    before.setCurTypeLevelId(7, 4098);
    before.isDesktopEnter = true;
    const after = restart();
    expect(after.audio).toBe(false);
    expect(after.prompt).toBe(2);
    expect(after.revenue).toBe(0.0523);
    expect(after.completeLevel).toEqual([4098]);
    expect(after.unlockLevelAll).toEqual({ 99: { time: start, count: 3, duration: 6 } });
    expect([after.getCurTypeLevelId(7), after.getCurTypeLevelId(3)]).toEqual([4098, 999999]);
    expect(after.isDesktopEnter).toBe(false);
  });

  it.each([
    ['prompt', 'abc', 0],
    ['audio', 'yes', false],
    ['bgm', '', true],
    ['uuid', 'undefined', expect.stringMatching(/^[0-9a-f]{32}$/)],
    ['completeLevel', '[4098,', []],
    ['completeLevel', '{"0":4098}', []],
    ['unlockLevel', 'null', []],
    ['unlockLevelAll', '17', {}],
    ['unlockLatestLineTime', 'NaN', 300],
  ] as const)('%s survives the damaged text %j', (field, text, expected) => {
    system.storage.set(`_${field}`, text);
    expect(restart()[field]).toEqual(expected);
    const stored = storage.keys().map((key) => storage.get(key));
    expect(stored.filter((value) => value === 'undefined' || value === 'NaN' || value === 'null')).toEqual([]);
  });

  it('is stored only as often as needed', () => {
    const user = restart();
    writes = [];
    user.setUnlockLevel(3152);
    user.setUnlockLevel(3152);
    user.unlockLatestLineTime = 295;
    user.unlockLatestLineTime = 290;
    user.curTypeLevelId = { 0: 4070 };
    expect(writes).toEqual(['_unlockLevel', '_unlockLatestLineTime']);
    user.setCurTypeLevelId(3, 4096);
    expect(restart().curTypeLevelId).toEqual({ 0: 4070, 3: 4096 });
  });

  it('is not lost to a second tab', () => {
    const [one, other] = [restart(), restart()];
    one.setCompleteLevel(4096);
    other.setCompleteLevel(4098);
    one.setCompleteLevel(7004);
    expect(restart().completeLevel).toEqual([4096, 4098, 7004]);
  });

  it('goes on in memory when nothing can be stored', () => {
    system.storage.set = () => false;
    const user = restart();
    user.prompt = 5;
    user.setCompleteLevel(4098);
    expect([user.prompt, user.completeLevel]).toEqual([5, [4098]]);
  });
});

describe('a storage that fails for a while', () => {
  const won = {
    completeLevel: [4096, 4098],
    unlockLevel: [4096, 4098, 7004],
    prompt: 5,
    bgm: false,
    unlockLevelAll: { 99: { time: start, count: 3 } },
  };

  /** The next reads of one key, or of all, fail or give nothing. */
  function refuse(times: number, key?: string, answer?: '') {
    const get = system.storage.get.bind(system.storage);
    system.storage.get = (asked) => ((key ?? asked) === asked && times-- > 0 ? answer : get(asked));
    return () => void (system.storage.get = get);
  }

  function begin() {
    const { uuid, installTime } = Object.assign(restart(), won);
    engine.now = () => start + 3_600_000;
    return { uuid, installTime };
  }

  it.each([
    ['the won levels', 1, '_completeLevel'],
    ['the tips', 1, '_prompt'],
    ['the player', 1, '_uuid'],
    ['the unlocked levels for long', 20, '_unlockLevel'],
    ['the windows for long', 20, '_unlockLevelAll'],
    ['a switch for long', 20, '_bgm'],
    ['anything, once', 1, undefined],
    ['anything, for long', 40, undefined],
    ['but nothing in the won levels, for long', 20, '_completeLevel', ''],
    ['but nothing in the tips, for long', 20, '_prompt', ''],
    ['but nothing in anything, for long', 40, undefined, ''],
  ] as const)('loses nothing when it can not read %s', (_what, times, key, answer?: '') => {
    const identity = begin();
    refuse(times, key, answer);
    restart();
    for (let page = 0; page < 50; page++) GameUser.getInstance().saveShowTimesCount();
    expect(GameUser.getInstance()).toMatchObject({ ...identity, ...won });
    expect(restart()).toMatchObject({ ...identity, ...won });
  });

  it('adds what is won meanwhile to what was there', () => {
    const identity = begin();
    const mend = refuse(Number.POSITIVE_INFINITY);
    const user = restart();
    user.setCompleteLevel(7004);
    user.prompt += 2;
    user.setUnlockLevelAll(99, { time: -1, count: 1 });
    expect(user.isRead('completeLevel')).toBe(false);
    mend();
    user.audio = false;
    const now = { ...identity, ...won, completeLevel: [4096, 4098, 7004], prompt: 7, audio: false };
    expect(user).toMatchObject(now);
    expect(restart()).toMatchObject(now);
  });

  it('keeps a win that was refused once, with whatever is kept next', () => {
    const user = restart();
    const { set } = system.storage;
    system.storage.set = () => false;
    user.setCompleteLevel(4098);
    system.storage.set = set;
    user.curLevelId = 4096;
    expect(restart().completeLevel).toEqual([4098]);
  });

  it.each(['game_uuid', 'gamecomplete', '_completeLevel'])('carries over a save of the first layout whole, though %s fails', (key) => {
    system.storage.set('game_uuid', 'abc');
    system.storage.set('gamecomplete', '{"UILevelNostalgiaMoon":1}');
    refuse(5, key);
    restart();
    for (let page = 0; page < 5; page++) GameUser.getInstance().saveShowTimesCount();
    expect(restart()).toMatchObject({ uuid: 'abc', completeLevel: [2030] });
  });
});

describe('a level is open', () => {
  it.each([
    ['when nothing was done for it', () => {}, false],
    ['when it was unlocked', (user: GameUser) => user.setUnlockLevel(4070), true],
    ['after two videos for its type', (user: GameUser) => user.setUnlockLevelAll(7, { time: 0, count: 2 }), false],
    ['after three videos for its type', (user: GameUser) => user.setUnlockLevelAll(7, { time: 0, count: 3 }), true],
    ['after three videos for another type', (user: GameUser) => user.setUnlockLevelAll(0, { time: 0, count: 3 }), false],
    ['after three videos for all', (user: GameUser) => user.setUnlockLevelAll(99, { time: 0, count: 3 }), true],
    ['with the card', (user: GameUser) => void (user.unLevelAllForCard = true), true],
    ['while new levels are free', (user: GameUser) => void (user.unlockLatestTime = start + 1), true],
    ['when new levels were free', (user: GameUser) => void (user.unlockLatestTime = start), false],
  ])('%s: %#', (_when, done, isOpen) => {
    const user = restart();
    playableLevels.set(4070, { id: 4070, name: '', bundle: '', target: '', winText: '', type: [0, 7], isNew: true });
    user.curLevelTypeId = 7;
    done(user);
    expect(user.checkLevelUnlockStatus(4070, 0)).toBe(isOpen);
  });
});

describe('a new day', () => {
  it('starts its counts anew, once', () => {
    const user = restart();
    GameData.resetTodayDate();
    user.rewardedVideoAdCount = 4;
    user.passLevelByDailyTasks = [4070];
    user.desktopRewardTipNum = 2;
    GameData.resetTodayDate();
    expect([user.rewardedVideoAdCount, user.desktopRewardTipNum]).toEqual([4, 0]);
    user.desktopRewardTipNum = 2;
    expect(user.desktopRewardTipNum).toBe(2);
    engine.now = () => start + 86_400_000;
    GameData.resetTodayDate();
    expect([user.todayDate, user.rewardedVideoAdCount, user.passLevelByDailyTasks, user.desktopRewardTipNum]).toEqual([
      '20260308',
      0,
      [],
      0,
    ]);
  });
});

describe('a save of the first layout', () => {
  const old = {
    game_uuid: 'abc',
    game_audio: 'false',
    game_prompt: '3',
    gamecomplete: '{"UILevelNostalgiaMoon":1,"UILevelForgotten":1,"UILevelFindPanda":1}',
    gameunlockTip: '{"UILevelNostalgiaMoon"',
    gameunlockAns: '["UILevelNostalgiaMoon"]',
  };

  it('is carried over and goes, and nothing else with it', () => {
    for (const [key, text] of Object.entries({ ...old, other_page: 'stays', _prompt: '99' })) storage.set(key, text);
    const user = restart();
    expect(user).toMatchObject({
      uuid: 'abc',
      audio: false,
      bgm: true,
      prompt: 3,
      completeLevel: [2030, 1064],
      unlockTips: [],
      unlockAnswer: [],
    });
    expect(storage.keys().filter((key) => !key.startsWith('_'))).toEqual(['other_page']);
    expect(storage.keys()).toHaveLength(1 + 17);
    user.prompt += 2;
    expect(restart()).toMatchObject({ uuid: 'abc', prompt: 5, completeLevel: [2030, 1064] });
  });

  it('stays where the new one cannot be kept', () => {
    for (const [key, text] of Object.entries(old)) system.storage.set(key, text);
    system.storage.set = () => false;
    expect(restart().uuid).toBe('abc');
    expect(system.storage.get('game_uuid')).toBe('abc');
  });

  it('never takes the place of a current one', () => {
    const before = restart();
    before.setCompleteLevel(4098);
    system.storage.set('game_uuid', 'of another page');
    expect(restart()).toMatchObject({ uuid: before.uuid, completeLevel: [4098] });
  });

  it.each(['_uuid', '_completeLevel', '_prompt'])('is not carried over again after %s was refused once', (refused) => {
    for (const [key, text] of Object.entries(old)) system.storage.set(key, text);
    const { set } = system.storage;
    system.storage.set = (key, value) => key !== refused && set(key, value);
    const user = restart();
    system.storage.set = set;
    user.setCompleteLevel(4098);
    expect(restart().completeLevel).toEqual([2030, 1064, 4098]);
  });

  it('without a player is left alone', () => {
    system.storage.set('game_uuid', '');
    system.storage.set('game_prompt', '3');
    expect(restart().prompt).toBe(0);
    expect(system.storage.get('game_prompt')).toBe('3');
  });
});
