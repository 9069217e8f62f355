/*
 * Runs LevelManager against made-up bundles and checks which scene is on stage, whether the cover
 * stands and which error is kept for the player. The setup offers levels that arrive, break or
 * hang, and `enter` chooses one and lets frames pass. A hanging load is released through `arrive`,
 * and a long wait is skipped by replacing `engine.now`, followed by `settle` so that the engine
 * can notice it.
 */
import { SysData } from 'Script/Core/Data/SysData';
import { PrefabManager } from 'Script/Core/Manager/PrefabManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { BasePrefab } from 'Script/Core/UI/Base/BasePrefab';
import { assets, type BundleIndex, component, engine, log, SceneAsset, stage } from 'engine';
import 'Script/Core/UI/ShieldingLayer';
import type { SceneData } from 'jsx';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { PrefabConfig } from '../Config/PrefabConfig';
import { SceneConfig } from '../Config/SceneConfig';
import { GameData, LevelLoadErrorType } from '../Data/GameData';
import { GameUser } from '../Data/GameUser';
import { LevelManager } from './LevelManager';

log.print = undefined;

// The page does nothing by itself, so nothing in it takes the cover away on success as a real
// level would.
component('TransitionPage')(class extends BasePrefab {});

const data = (name: string, ...components: string[]): SceneData => ({
  name,
  nodes: [{ name, components: components.map((type) => ({ type })) }],
  pictures: {},
  rigs: {},
  clips: {},
});
const bundle = (index: Partial<BundleIndex>) => async () => ({ scenes: {}, prefabs: {}, pictures: {}, clips: {}, ...index });
const isCovered = () => PrefabManager.getInstance().isShowingByPrefabInfo(PrefabConfig.TransitionPage);

/**
 * The loaders of 4072 and 6001 replace this when they are called; before that, calling it does
 * nothing.
 */
let arrive = () => {};
/**
 * Looked up at each load, so a test can still replace it after the bundles are registered.
 */
let bringCover: () => Promise<SceneData>;

/**
 * Each round lets pending promises go on before the engine gets its frame. Twenty rounds make a
 * third of a second of engine time, well below the 2 seconds a cover is given.
 */
async function settle() {
  for (let frame = 0; frame < 20; frame++) {
    await new Promise((done) => setTimeout(done));
    engine.advance(1 / 60);
  }
}

beforeEach(async () => {
  bringCover = async () => data('TransitionPage', 'TransitionPage');
  // LevelRaver40 arrives as a bundle, but its scenes differ: 4070 comes, 4071 is rejected, 4072
  // hangs. LevelRaver50 and LevelRaver60 reject or hang one step earlier, at the bundle itself.
  assets.useBundles({
    TransitionPage: bundle({ prefabs: { 'Prefab/TransitionPage': () => bringCover() } }),
    ChapterScene: bundle({ scenes: { ChapterScene: async () => data('ChapterScene', 'Canvas') } }),
    LevelRaver40: bundle({
      scenes: {
        LevelRaver40_4070: async () => data('LevelRaver40_4070', 'Canvas'),
        LevelRaver40_4071: () => Promise.reject(new Error('torn')),
        LevelRaver40_4072: () => new Promise((come) => (arrive = () => come(data('LevelRaver40_4072', 'Canvas')))),
      },
    }),
    LevelRaver50: () => Promise.reject(new Error('no network')),
    LevelRaver60: () =>
      new Promise((come) => {
        arrive = () =>
          come({ scenes: { LevelRaver60_6001: async () => data('LevelRaver60_6001', 'Canvas') }, prefabs: {}, pictures: {}, clips: {} });
      }),
  });
  // Without a ShieldingLayer node `cover` resolves at once and shows no page.
  stage.runScene(new SceneAsset(data('Start', 'Canvas', 'ShieldingLayer')));
  engine.advance(0);
  // Bundle and id together must give the scene's key above: LevelRaver40 and 4070 make
  // LevelRaver40_4070.
  const level = (id: number, name: string) => ({ id, name: '', bundle: name, target: '', winText: '', type: [0] });
  GameData.levels = [
    level(4070, 'LevelRaver40'),
    level(4071, 'LevelRaver40'),
    level(4072, 'LevelRaver40'),
    level(5007, 'LevelRaver50'),
    level(6001, 'LevelRaver60'),
  ];
  // Has to follow the catalogue, because it refills the map in which `getCurLevel` looks.
  LevelManager.getInstance().initLevelData();
  // `levelFailed` sets both of these, and LevelManager doesn't reset them, so a failure would show
  // in the next test.
  SysData.getInstance().loadLevelError = false;
  GameData.levelLoadErrorType = LevelLoadErrorType.NONE;
});
afterEach(() => engine.reset());

const enter = async (id: number) => {
  GameUser.getInstance().curLevelId = id;
  LevelManager.getInstance().loadSceneToLevel();
  await settle();
};

it('enters a level behind a cover, which the level itself takes away', async () => {
  await enter(4070);
  // Still covered after arrival: success merely passes the level on to `watchOver`.
  expect([stage.sceneName, SceneManager.getInstance().getInfo().curSceneName, isCovered()]).toEqual([
    'LevelRaver40_4070',
    'LevelRaver40_4070',
    true,
  ]);
});

it('nothing of a level is seen before its cover stands', async () => {
  let comes = () => {};
  bringCover = () => new Promise((come) => (comes = () => come(data('TransitionPage', 'TransitionPage'))));
  await enter(4070);
  expect([stage.sceneName, isCovered()]).toEqual(['Start', false]);
  comes();
  await settle();
  expect([stage.sceneName, isCovered()]).toEqual(['LevelRaver40_4070', true]);
});

it('a cover that does not come keeps nobody from playing', async () => {
  bringCover = () => new Promise(() => {});
  await enter(4070);
  // One second past `coverPatience`. The time is taken before the clock is replaced, since the new
  // function must not call itself.
  const late = engine.now() + 3000;
  engine.now = () => late;
  await settle();
  expect(stage.sceneName).toBe('LevelRaver40_4070');
});

// Both cases reach `arrived(false)`, one from the bundle and one from the scene inside it.
it.each([
  ['bundle', 5007],
  ['scene', 4071],
])('a level whose %s does not come ends in the chapter list, uncovered, with a word for the player', async (_what, id) => {
  await enter(id);
  expect([stage.sceneName, isCovered()]).toEqual(['ChapterScene', false]);
  expect([SysData.getInstance().loadLevelError, GameData.levelLoadErrorType]).toEqual([true, LevelLoadErrorType.LOAD_FAIL]);
});

it('a level that does not come in time ends in the list as well, and does not pull the player out of it later', async () => {
  await enter(6001);
  expect([stage.sceneName, isCovered()]).toEqual(['Start', true]);
  const late = engine.now() + 30_000;
  engine.now = () => late;
  await settle();
  expect([stage.sceneName, isCovered(), GameData.levelLoadErrorType]).toEqual(['ChapterScene', false, LevelLoadErrorType.TIME_OUT]);
  // `levelFailed` has dropped the wait, so this arrival no longer matches `awaited` and starts no
  // `watchOver`.
  arrive();
  await settle();
  expect(stage.sceneName).toBe('ChapterScene');
});

it.each([
  ['its bundle', 6001],
  ['its scene', 4072],
])('who leaves while a level is being fetched finds no cover, and is not fetched back: %s', async (_what, id) => {
  await enter(id);
  // The scene change has another name than the awaited one, which makes `onSceneChange` stop the
  // wait and uncover.
  SceneManager.getInstance().loadScene(SceneConfig.ChapterScene);
  await settle();
  arrive();
  await settle();
  // Far enough ahead to set off a wait that was left running; `loadLevelError` staying false shows
  // that `levelFailed` never ran.
  const late = engine.now() + 40_000;
  engine.now = () => late;
  await settle();
  expect([stage.sceneName, isCovered(), SysData.getInstance().loadLevelError]).toEqual(['ChapterScene', false, false]);
});

it('a level whose script has broken does not keep the player behind its cover', async () => {
  await enter(4070);
  // The scene has arrived, so this outlasts the second wait, `loadTimeOut` plus 5 seconds of
  // grace. That one reports LOAD_FAIL, not TIME_OUT.
  const late = engine.now() + 36_000;
  engine.now = () => late;
  await settle();
  expect([stage.sceneName, isCovered(), GameData.levelLoadErrorType]).toEqual(['ChapterScene', false, LevelLoadErrorType.LOAD_FAIL]);
});

it('a level that came while the player was away is not late', async () => {
  await enter(6001);
  // The clock jumps and the level arrives while the game is hidden, with no frame run until it is
  // shown again.
  engine.setShown(false);
  const back = engine.now() + 60_000;
  engine.now = () => back;
  arrive();
  engine.setShown(true);
  await settle();
  expect(stage.sceneName).toBe('LevelRaver60_6001');
});

it('who chooses again while he is led back to the list waits behind the next cover', async () => {
  const manager = LevelManager.getInstance();
  // Nothing may settle between this and `enter`: the new wait must exist before the chapter list's
  // callback asks whether to uncover.
  manager.levelFailed(LevelLoadErrorType.TIME_OUT);
  await enter(6001);
  expect([stage.sceneName, isCovered(), manager.isLevelSeen]).toEqual(['Start', true, false]);
});

it('does nothing for a level that is not there', async () => {
  // `getCurLevel` finds no record for 1, so `loadSceneToLevel` returns before it starts a wait or
  // a cover.
  await enter(1);
  expect([stage.sceneName, isCovered()]).toEqual(['Start', false]);
});
