/*
 * Runs ServerManager against a fake HTTP function and looks at the level lists, share rules and
 * advertisement chance that result. A test sets `outcome`, directly or through `reply`, and then
 * calls `load`; the answer arrives within that call, so results can be read right after it.
 */
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { type HttpAnswer, log, system } from 'engine';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { GameConfig, type GameType } from '../Config/GameConfig';
import { GameData } from '../Data/GameData';
import { GameUser } from '../Data/GameUser';
import { LevelManager } from '../Level/LevelManager';
import { GameAdManager } from './GameAdManager';
import { ServerManager } from './ServerManager';

log.print = undefined;

const server = ServerManager.getInstance();
const idsOf = (type: GameType) => LevelManager.getInstance().levelIdsMapByType.get(type);
const level = (id: number) => ({ id, name: '', bundle: 'LevelRaver40', target: '', winText: '', type: [0, 7] });

let requested: string[];
let outcome: (answer: HttpAnswer) => void;
const reply = (config: unknown) => {
  outcome = (answer) => answer.load(200, JSON.stringify({ code: 200, data: { config } }));
};

beforeEach(() => {
  log.lines.length = 0;
  requested = [];
  system.http = ({ url }, answer) => {
    requested.push(url);
    outcome(answer);
    return () => {};
  };
  PlatformManager.getInstance().init();
  GameConfig.adminUrlBase = 'http://admin/api/';
  // Merging a reply adds to these arrays in place, so each test needs new ones.
  GameConfig.defaultBanList = ['4092'];
  GameConfig.defaultHotLevel = ['4070'];
  GameData.levels = [4070, 4092, 4093, 4094].map(level);
  GameUser.getInstance().clickId = '';
});

const load = () => {
  const ready = vi.fn();
  server.loadConfig(ready);
  // Holds for good and bad answers alike: the game waits for this call, and it must come exactly
  // once.
  expect(ready).toHaveBeenCalledTimes(1);
};

it('calls nobody and goes on at once when no admin service is set', () => {
  GameConfig.adminUrlBase = '';
  load();
  // 4092 is on the ban list and drops out, and the hot level 4070 comes last.
  expect([requested, idsOf(0)]).toEqual([[], [4093, 4094, 4070]]);
});

it('merges lists and rules into the built-in ones', () => {
  reply({
    p1: { banList: ['4092', '4093', '1'], hotList: [], newList: ['4094'], sortList: { 7: ['4070'] } },
    cfg: { s: [5, 4, 2] },
    ttCfg: [[[0, 1]], 1.5],
  });
  load();
  expect(requested).toEqual(['http://admin/api/v1/dovede/configV3?appkey=&version=1.4.48']);
  expect(GameConfig.defaultBanList).toEqual(['4092', '4093', '1']);
  // 4092 and 4093 are banned by now, and the sort list for type 7 puts 4070 first.
  expect(idsOf(7)).toEqual([4070, 4094]);
  // The reply's empty hot list takes nothing away, so 4070 stays hot.
  expect(GameData.levels.map(({ isHot, isNew }) => [!!isHot, !!isNew])).toEqual([
    [true, false],
    [false, false],
    [false, false],
    [false, true],
  ]);
  expect(GameData.shareConfig).toEqual({ total: 5, adPremise: 4, adInterval: 2 });
  // The 1.5 sent is cut to 1.
  expect(GameAdManager.getInstance().interstitialShowProbabilities).toBe(1);
});

it('bans for players from an advertisement only what the reply says for them', () => {
  GameUser.getInstance().clickId = 'click';
  reply({ p1: { banList: ['4093'], hotList: [] } });
  load();
  // The first reply has no p2, so its ban of 4093 does not reach this player and all four levels
  // remain.
  expect(idsOf(0)).toHaveLength(4);
  reply({ p2: { banList: ['4094'], hotList: [] } });
  load();
  // The first reply has already added 4093 to the built-in list beside 4092. With 4094 from p2,
  // only 4070 is left.
  expect(idsOf(0)).toEqual([4070]);
});

// With isBan2 off, the missing ban list counts as empty. Merging therefore goes on to cfg, which
// the total of 7 proves.
it('players from an advertisement need no ban list where theirs stands alone', () => {
  GameConfig.isBan2 = false;
  reply({ p2: { hotList: [] }, cfg: { s: [7, 4, 2] } });
  load();
  GameConfig.isBan2 = true;
  expect(GameData.shareConfig.total).toBe(7);
});

// The first five cases fail before merging and leave a warning; the last two stop inside it and
// leave an error. Each may write just one such line, so both kinds are counted together.
describe('without a usable reply the built-in configuration holds', () => {
  it.each<[string, (answer: HttpAnswer) => void]>([
    ['nothing in time', (answer) => answer.timeout?.()],
    ['a wrong status', (answer) => answer.load(500, '{"data":{"config":{"p1":{"banList":["4070"],"hotList":[]}}}}')],
    ['broken JSON', (answer) => answer.load(200, '<html>')],
    ['no configuration', (answer) => answer.load(200, '{"code":404,"data":null}')],
    ['a list in its place', (answer) => answer.load(200, '[1]')],
    ['a list of levels that is none', (answer) => answer.load(200, '{"data":{"config":{"p1":{"banList":"4070"}}}}')],
    ['new levels that are none', (answer) => answer.load(200, '{"data":{"config":{"p1":{"banList":[],"hotList":[],"newList":0}}}}')],
  ])('%s', (_name, happens) => {
    outcome = happens;
    load();
    expect(idsOf(0)).toEqual([4093, 4094, 4070]);
    expect([...log.texts('warn'), ...log.texts('error')].filter((line) => line.startsWith('ServerConfig'))).toHaveLength(1);
  });

  it('rules for shares that can not be read', () => {
    // Without `s` the share rules return to 3, 6 and 1, whatever an earlier test installed.
    reply({ cfg: {} });
    load();
    expect(GameData.shareConfig).toEqual({ total: 3, adPremise: 6, adInterval: 1 });
  });
});
