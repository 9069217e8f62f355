/** What no button of the game opens at present. */
import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { stage } from 'engine';
import type { Player } from 'engine/driver/player';
import { isShown, openPopup, openStage, press } from 'tools/popups/stage';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

let player: Player;

// Each test gets a stage of its own, for they change the user, the level and the game's status.
beforeEach(async () => {
  player = await openStage();
});
afterEach(() => vi.restoreAllMocks());

it.each([
  [0, true],
  [1, false],
])('UpgradePopup leads home; after %d upgrades its guide shows: %s', async (before, isGuided) => {
  // Leaving is only recorded, so the popup's own stage stays and can still be asked about its
  // guide.
  const load = vi.spyOn(SceneManager.getInstance(), 'loadScene').mockImplementation(() => {});
  GameUser.getInstance().upgradeBefore = [before];
  await openPopup(player, 'UpgradePopup');
  await player.wait(0.5);
  expect([isShown(player, 'guide'), GameData.gameStatus]).toEqual([isGuided, GameStatus.PAUSE]);
  await press(player, 'btnGoNow');
  // The calls are a list of argument lists: exactly one call, with the start scene as its only
  // argument.
  expect([load.mock.calls, isShown(player, 'guide')]).toEqual([[[SceneConfig.StartScene]], false]);
});

// Without a limit, the first hint not yet seen is shown: after steps 0 and 2 that is number 1,
// "two". When all three are seen, the last one stays. With the limit 2, one seen step still leads
// to the next hint, but two seen steps bring the whole answer, its lines joined.
it.each<[number[], number | undefined, string, string]>([
  [[0, 2], undefined, 'tipsText', 'two'],
  [[0, 1, 2], undefined, 'tipsText', 'three'],
  [[0], 2, 'tipsText', 'two'],
  [[0, 2], 2, 'answerText', 'one\ntwo\nthree'],
])('StepByStepTipsPopup after steps %j with the limit %s', async (done, stepTipsMax, label, text) => {
  Object.assign(LevelManager.getInstance().getCurLevel()!, { tipsTextList: ['', '', ''], stepTipsMax });
  // The phrase holds its hints in one string, parted by "#"; the fourth is expected in no case,
  // not even in the whole answer.
  PolyglotManager.getInstance().setTranslation('level4098.tipsTextList', 'one#two#three#more');
  GameData.stepTipsHasBeenShown = done;
  await openPopup(player, 'StepByStepTipsPopup');
  expect(['tipsText', 'answerText'].filter((name) => isShown(player, name))).toEqual([label]);
  expect([player.text(label), GameData.gameStatus]).toEqual([text, GameStatus.PAUSE]);
  await press(player, 'btnCancel');
  expect(GameData.gameStatus).toBe(GameStatus.GAMING);
});

// A second tap on the same toggle takes the choice back, so submitting is refused and the popup
// stays. Another toggle after the first still leaves a choice, and submitting closes the popup.
it.each([
  [[], '您必须选择一个问题才能提交', true],
  [['toggle2', 'toggle2'], '您必须选择一个问题才能提交', true],
  [['toggle2', 'toggle1'], '提交成功', false],
])('FeedbackPopup after %j says %s', async (taps, text, stays) => {
  const toast = vi.spyOn(ToastManager.getInstance(), 'show').mockImplementation(() => {});
  await openPopup(player, 'FeedbackPopup');
  // The taps run one after the other, as the outcome depends on their order, and submitting comes
  // last.
  for (const name of [...taps, 'bgSubmit']) await press(player, name);
  expect([toast.mock.calls, isShown(player, 'bgSubmit')]).toEqual([[[text, 1]], stays]);
});

// Calls the manager's method directly on a scene made invisible beforehand; 0.2 later the scene
// must be fully opaque, with the transition page inside its Canvas at zIndex 50.
it('an unseen scene shows again once its own transition page covers it', async () => {
  const scene = stage.scene!;
  scene.opacity = 0;
  LevelManager.getInstance()._loadSceneTranslationShelter(scene);
  await player.wait(0.2);
  expect([scene.opacity, scene.find('Canvas/TransitionPage')?.zIndex]).toEqual([255, 50]);
});
