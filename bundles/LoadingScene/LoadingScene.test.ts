/*
 * Runs the loading scene on a simulated stage and checks when it leaves and where it goes. The
 * cases start from start(), which opens the scene, and most then call seconds(), which moves the
 * simulated time on until another scene runs. Conditions are set beforehand through GameData, a
 * replaced table of bundles or a spy, so the scene has to meet them while it starts up.
 */
import { LocalStorageUtils } from 'Script/Core/Utils/LocalStorageUtils';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { ServerManager } from 'Script/Game/Manager/ServerManager';
import bundles from 'virtual:bundles';
import { assets, engine, stage, system } from 'engine';
import type { Player } from 'engine/driver/player';
import { isShown, openStage } from 'tools/popups/stage';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

let player: Player;
beforeEach(async () => {
  player = await openStage();
});
afterEach(() => {
  // Both fields are static and outlive a test; left set, they would send the next start to another
  // screen.
  GameData.issuerComeIn = false;
  GameData.sceneAskedFor = undefined;
  vi.restoreAllMocks();
});

async function start() {
  assets.loadBundle('LoadingScene', () => stage.loadScene('LoadingScene'));
  await player.wait(0.05);
}

/** Seconds until another scene runs. */
async function seconds(most = 10) {
  // Counts simulated seconds in steps of 0.05. A result of at least `most` means that the scene
  // was never left, which is what the tests with a limit of 3 rely on.
  let waited = 0;
  for (; waited < most && stage.sceneName === 'LoadingScene'; waited += 0.05) await player.wait(0.05);
  return waited;
}

// With a precision of 0, toBeCloseTo accepts anything less than half a second from 1.5.
it('opens the hall after a second and a half', async () => {
  await start();
  expect(await seconds()).toBeCloseTo(1.5, 0);
  expect(stage.sceneName).toBe('HallScene');
  expect(GameUser.getInstance().lastVersion).not.toBe('');
});

it('waits for the configuration', async () => {
  // Keeps the callback back until the test calls answer(), so the configuration stays open for as
  // long as the test wants.
  let answer = () => {};
  vi.spyOn(ServerManager.getInstance(), 'loadConfig').mockImplementation((done) => {
    answer = () => done?.();
  });
  await start();
  expect(await seconds(3)).toBeGreaterThanOrEqual(3);
  answer();
  expect(await seconds()).toBeLessThan(0.2);
});

it('is covered by no other sign while the first screen does not come', async () => {
  await start();
  assets.useBundles({ ...bundles, HallScene: () => new Promise(() => {}) });
  // The clock and the frames are moved by hand and together: 80 frames of 50 ms make 4 seconds.
  // The setTimeout in each round lets pending promises settle between frames.
  let now = engine.now();
  engine.now = () => now;
  for (let frame = 0; frame < 80; frame++) {
    now += 50;
    engine.advance(0.05);
    await new Promise((done) => setTimeout(done));
  }
  expect([stage.sceneName, isShown(player, 'Waiting')]).toEqual(['LoadingScene', false]);
});

it('goes to the newest levels for who comes from an issuer', async () => {
  GameData.issuerComeIn = true;
  await start();
  await seconds();
  expect([stage.sceneName, GameUser.getInstance().curLevelTypeId]).toEqual(['ChapterScene', 11]);
});

it.each([
  ['a level outside the catalogue', 'LevelRaver70_7003', 'LevelRaver70_7003'],
  ['a level that is held back', 'LevelRaver40_4092', 'LevelRaver40_4092'],
  ['a level that the lists keep locked', 'LevelRaver40_4098', 'HallScene'],
  ['no level at all', 'LevelRaver99_9999', 'HallScene'],
])('is asked for %s, %s, and opens %s', async (_what, asked, opened) => {
  GameData.sceneAskedFor = asked;
  await start();
  await seconds();
  expect(stage.sceneName).toBe(opened);
});

it('says so when the game can not load, and tries again on a tap', async () => {
  const broken = { ...bundles, res: () => Promise.reject(new Error('no way through')) };
  assets.useBundles(broken);
  await start();
  expect(await seconds(3)).toBeGreaterThanOrEqual(3);
  expect(isShown(player, 'retry')).toBe(true);
  // The table given to useBundles is changed in place, so the second attempt finds the working
  // entry without a new call.
  broken.res = bundles.res as never;
  await player.tap('again');
  await seconds();
  expect(stage.sceneName).toBe('HallScene');
});

it('offers a level that it was asked for again when it did not come', async () => {
  const broken = { ...bundles, LevelRaver70: () => Promise.reject(new Error('no way through')) };
  assets.useBundles(broken);
  GameData.sceneAskedFor = 'LevelRaver70_7003';
  await start();
  // Waits in whole seconds and for up to a minute, because the notice comes only once the loading
  // of the level has been given up.
  for (let waited = 0; waited < 60 && !isShown(player, 'retry'); waited++) await player.wait(1);
  expect([stage.sceneName, isShown(player, 'retry'), isShown(player, 'TransitionPage')]).toEqual(['LoadingScene', true, false]);
  broken.LevelRaver70 = bundles.LevelRaver70 as never;
  await player.tap('again');
  await seconds();
  expect(stage.sceneName).toBe('LevelRaver70_7003');
});

it('tells a player whose progress can not be kept, on a screen that stays', async () => {
  system.storage.set = () => false;
  await start();
  await seconds();
  await player.wait(0.5);
  expect([stage.sceneName, player.text('Toast')]).toEqual(['HallScene', expect.stringContaining('进度')]);
  // Put back by hand: restoreAllMocks undoes spies, not a flag on a shared instance.
  LocalStorageUtils.getInstance().isKeeping = true;
});
