/** A level whose popups can't be fetched. */
import { BundleManager } from 'Script/Core/Manager/BundleManager';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { stage } from 'engine';
import type { Player } from 'engine/driver/player';
import { isShown, openStage, press } from 'tools/popups/stage';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

let player: Player;
let user: GameUser;
let level: LevelBase;
let isOnline: boolean;

beforeEach(async () => {
  player = await openStage();
  user = GameUser.getInstance();
  user.prompt = 1;
  vi.spyOn(LevelManager.getInstance(), 'preLoadSceneToLevel').mockImplementation(() => {});
  LevelManager.getInstance().loadSceneToLevel();
  await player.wait(3);
  level = stage.canvas!.node.getComponent('LevelRaver40_4098') as LevelBase;
  const bundles = BundleManager.getInstance();
  const load = bundles.loadBundleInnerResByBundleName.bind(bundles);
  isOnline = false;
  vi.spyOn(bundles, 'loadBundleInnerResByBundleName').mockImplementation((name, path, type, done) =>
    isOnline || !name.includes('Popup') ? load(name, path, type, done) : done?.(new Error('offline'), null),
  );
});
afterEach(() => vi.restoreAllMocks());

it('is won all the same, and its popup comes with the network', async () => {
  level.gameVictory();
  await player.wait(3.5);
  expect([user.completeLevel, user.curPlotId, player.text('Toast')]).toEqual([[4098], 1, '资源加载失败']);
  await player.wait(5);
  expect(isShown(player, 'Toast')).toBe(false);
  isOnline = true;
  await player.wait(3);
  expect([isShown(player, 'GameWinPopup'), user.completeLevel, user.curPlotId]).toEqual([true, [4098], 1]);
});

it('says so when the home does not come, and the way there stays open', async () => {
  isOnline = true;
  level.gameVictory();
  await player.wait(5);
  vi.spyOn(BundleManager.getInstance(), 'loadBundleScene').mockImplementationOnce((_name, _scene, done) =>
    done?.(new Error('offline'), null),
  );
  await press(player, 'plotProgress/home');
  expect(isShown(player, 'Toast') && player.text('Toast')).toBe('资源加载失败');
  await press(player, 'plotProgress/home');
  expect(stage.sceneName).toBe('StartScene');
});

it.each([
  ['btnTips', 'StepByStepTipsPopup2', 0],
  ['btnBack', 'BackPopup', 1],
])('%s says so, costs nothing and can be tried again', async (button, popup, tokens) => {
  await press(player, button);
  expect([player.text('Toast'), user.prompt, GameData.gameStatus]).toEqual(['资源加载失败', 1, GameStatus.GAMING]);
  isOnline = true;
  await press(player, button);
  expect([isShown(player, popup), user.prompt]).toEqual([true, tokens]);
});
