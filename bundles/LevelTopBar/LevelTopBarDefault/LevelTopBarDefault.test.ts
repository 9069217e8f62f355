/*
 * Drives the default top bar on a real stage: events are posted as a level would post them,
 * buttons are pressed through a player, and the tests read what is shown, reported or stored. A
 * test usually sets up the user, calls begin for a fresh bar, then posts the events that bring up
 * the buttons it needs. Level manager, user, game data and event manager are shared objects, so
 * the state has to be set before the step that reads it.
 */
import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { PrefabManager } from 'Script/Core/Manager/PrefabManager';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { Web } from 'Script/Core/Platform/Web/Web';
import { PrefabConfig } from 'Script/Game/Config/PrefabConfig';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { Edges, Node, stage, system } from 'engine';
import type { Player } from 'engine/driver/player';
import { isShown, openStage, press, reported } from 'tools/popups/stage';
import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';

const post = (event: string, data?: unknown) => EventManager.getInstance().postEvent(event, data);
const levels = LevelManager.getInstance();
let player: Player;
let user: GameUser;

// The stage is opened anew and the user fetched again for each test. Loading a level is replaced
// by nothing, so leaving or skipping changes the user's data without fetching a scene.
beforeEach(async () => {
  player = await openStage();
  user = GameUser.getInstance();
  vi.spyOn(levels, 'loadSceneToLevel').mockImplementation(() => {});
  vi.spyOn(levels, 'preLoadSceneToLevel').mockImplementation(() => {});
});
afterEach(() => vi.restoreAllMocks());

/**
 * The level id has to be set before the bar is shown. Destroying the previous bar first makes a
 * second call behave like entering a level again, with nothing left from the cut-scenes before it.
 */
const begin = async (levelId = 4098) => {
  user.curLevelId = levelId;
  PrefabManager.getInstance().destroy(PrefabConfig.LevelTopBarDefault);
  PrefabManager.getInstance().show({ prefabInfo: PrefabConfig.LevelTopBarDefault, parent: stage.canvas!.node });
  await player.wait(0.1);
};

it('shows the goal, and each button when the level asks for it', async () => {
  await begin();
  const buttons = ['btnTips', 'btnAddTime', 'btnAddStep', 'btnSkip'];
  const shown = () => buttons.filter((name) => isShown(player, name));
  expect(shown()).toEqual(['btnSkip']);
  post(GameEvent.EVENT_GAME_LEVEL_SET_TARGET, '让爷爷笑出来');
  // The false that comes with this event does not hide the button: the hint button is expected
  // among those shown below.
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON, false);
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TIME_BUTTON);
  expect([player.text('targetText'), shown()]).toEqual(['让爷爷笑出来', ['btnTips', 'btnAddTime', 'btnSkip']]);
});

it('a cut-scene puts away the goal and the way out, each by itself and for its own level only', async () => {
  await begin();
  const shown = () => ['targetText', 'btnBack'].filter((name) => isShown(player, name));
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TARGET, false);
  expect(shown()).toEqual(['btnBack']);
  // Goal and way out are switched in opposite directions here, to prove that neither event touches
  // the other's part.
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TARGET, true);
  post(GameEvent.EVENT_GAME_LEVEL_TITLE_BACKBTN, false);
  expect(shown()).toEqual(['targetText']);
  await begin();
  expect(shown()).toEqual(['targetText', 'btnBack']);
});

it('a hint is neither seen nor sold while a cut-scene has put the goal away', async () => {
  await begin();
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON);
  for (const [isPlay, opacity] of [
    [false, 0],
    [true, 255],
  ] as const) {
    // The button is made transparent and stays in the tree, so it can still be found and pressed.
    // That is why the test also checks that the press opens no popup.
    post(GameEvent.EVENT_GAME_LEVEL_SHOW_TARGET, isPlay);
    await player.wait(0.1);
    await press(player, 'btnTips');
    expect([player.node('btnTips').opacity, isShown(player, 'StepByStepTipsPopup2')]).toEqual([opacity, isPlay]);
  }
});

it('a phone that is turned before the bar has come, or later, leaves the goal above the clock', async () => {
  const { window } = system;
  // The window is assigned by hand and not spied on, so restoring the mocks would not bring it
  // back.
  onTestFinished(() => void (system.window = window));
  const turn = () => void (system.window = { width: 375, height: 812 });
  // Loads a real scene, with the turn handed to the loader, so that the window changes on the way
  // to the bar. Upright, both parts sit 80 lower than across, 88 against 8 and 198 against 118,
  // and the 110 between them stays the same.
  SceneManager.getInstance().loadSceneByBundleName('LevelRaver40', 'LevelRaver40_4098', turn);
  await player.wait(1);
  const tops = () => ['target', 'time'].map((name) => player.node(name).getComponent(Edges)!.top);
  expect(tops()).toEqual([88, 198]);
  system.window = window;
  await player.wait(0.1);
  expect(tops()).toEqual([8, 118]);
});

it('more time is neither seen nor sold while the curtain covers the clock', async () => {
  // The bar is to notice a node of this name on the canvas; it is added before the bar is shown,
  // and only its active flag changes later.
  const curtain = new Node('black');
  stage.canvas!.node.addChild(curtain);
  await begin();
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TIME_BUTTON);
  const added = vi.fn();
  EventManager.getInstance().regisEvent(GameEvent.EVENT_GAME_LEVEL_ADD_TIME, added, curtain);
  for (const [isDown, opacity, sold] of [
    [true, 0, 0],
    [false, 255, 1],
  ] as const) {
    // The first press falls under the curtain and must add nothing; the second, with the curtain
    // up, adds the single call.
    curtain.active = isDown;
    await player.wait(0.1);
    await press(player, 'btnAddTime');
    expect([player.node('btnAddTime').opacity, added.mock.calls.length]).toEqual([opacity, sold]);
  }
});

it('two tokens bring two hints, the third costs a video', async () => {
  user.prompt = 2;
  await begin();
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON);
  // The number on the badge, or false when there is no badge, and whether the video sign is shown.
  // The check comes first because the text is only worth reading while the badge is visible.
  const cost = () => [isShown(player, 'redPoint') && player.text('btnTips/redPoint/promptNum'), isShown(player, 'btnTips/text/video')];
  expect(cost()).toEqual(['2', false]);
  for (const left of [
    ['1', false],
    [false, true],
    [false, true],
  ]) {
    // With two tokens the first press leaves 1, the second leaves none and brings up the video
    // sign, and the third is paid for by a video. So only one video is reported at the end, though
    // three hints were opened.
    await press(player, 'btnTips');
    expect([cost(), GameData.gameStatus]).toEqual([left, GameStatus.PAUSE]);
    await press(player, 'btnCancel');
  }
  expect(reported.map(({ params }) => params.scene).filter(Boolean)).toEqual(['tips_single_game']);
});

// Each row gives what the player does next, whether the hint then opens, and how many tokens are
// left. Staying opens the hint that was paid for; a new bar leaves it closed and keeps it as one
// token.
it.each([
  ['once they are closed', (): unknown => press(player, 'btnContinueGame'), true, 0],
  ['in another level for who leaves', () => begin(), false, 1],
])('a hint that comes while he is asked whether to leave is the player’s %s', async (_, next, isOpen, tokens) => {
  user.prompt = 0;
  await begin();
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON);
  let arrive = () => {};
  // Keeps the callback instead of answering, so that the test can let the video end after the
  // question about leaving has opened.
  vi.spyOn(Web, 'answerVideo').mockImplementation((callback) => (arrive = () => callback(true)));
  await press(player, 'btnTips');
  await press(player, 'btnBack');
  arrive();
  await player.wait(0.5);
  // The reward has arrived, but the hint waits behind the open question.
  expect([isShown(player, 'BackPopup'), isShown(player, 'StepByStepTipsPopup2')]).toEqual([true, false]);
  await next();
  await player.wait(0.5);
  expect([isShown(player, 'StepByStepTipsPopup2'), user.prompt]).toEqual([isOpen, tokens]);
});

it('a level without steps opens its tip and answer', async () => {
  // This level opens the plain tip popup instead of the step-by-step one, and after the press no
  // video sign is left on the button.
  await begin(4096);
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON);
  await press(player, 'btnTips');
  expect([isShown(player, 'TipsPopup'), isShown(player, 'btnTips/text/video')]).toEqual([true, false]);
});

it.each([
  ['btnBack', 'BackPopup'],
  ['btnTips', 'TipsPopup'],
  ['btnSetting', 'SettingPopup'],
])('a double tap on %s opens %s, and touches nothing in it', async (button, popup) => {
  const { window } = system;
  onTestFinished(() => void (system.window = window));
  // Set before the stage is opened again, so that the stage starts upright. Player and user from
  // the shared setup belong to the earlier stage and are fetched anew.
  system.window = { width: 375, height: 812 };
  player = await openStage();
  user = GameUser.getInstance();
  await begin(4096);
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON);
  // The second tap lands on the same point, where the popup may already have something to press.
  // The popup still being open, with the game paused, shows that the tap had no effect.
  await player.doubleTap(player.node(button).worldPosition);
  await player.wait(0.5);
  expect([isShown(player, popup), GameData.gameStatus]).toEqual([true, GameStatus.PAUSE]);
});

it('when every hint is out there is nothing to sell', async () => {
  await begin();
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON);
  // Marks every step of the level as seen by its index. The one added tip is then all that keeps
  // the button alive.
  GameData.stepTipsHasBeenShown = levels.getCurLevel()!.tipsTextList!.map((_, step) => step);
  GameData.addedStepTips = ['one that the level has added'];
  post(GameEvent.EVENT_GAME_LEVEL_UPDATE_STEP_BUTTON);
  expect(isShown(player, 'btnTips')).toBe(true);
  GameData.addedStepTips = [];
  // No update has been posted since the added tip was taken away, so the button is still there.
  // Pressing it must bring only the message and leave the game running; the update after that
  // hides it.
  await press(player, 'btnTips');
  expect([player.text('Toast'), GameData.gameStatus]).toEqual(['没有提示了', GameStatus.GAMING]);
  post(GameEvent.EVENT_GAME_LEVEL_UPDATE_STEP_BUTTON);
  expect(isShown(player, 'btnTips')).toBe(false);
});

it('the level goes on after a video, also after one that was broken off', async () => {
  const given: unknown[] = [];
  EventManager.getInstance().regisEvent(GameEvent.EVENT_GAME_LEVEL_ADD_STEP, (steps) => given.push(steps));
  await begin();
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_STEP_BUTTON);
  // Answers at once, first with false for a video that was broken off. Nothing is given then, but
  // the game must not stay paused. With true the same press gives 5 steps.
  const answer = vi.spyOn(Web, 'answerVideo').mockImplementation((callback) => callback(false));
  await press(player, 'btnAddStep');
  expect([given, GameData.gameStatus]).toEqual([[], GameStatus.GAMING]);
  answer.mockImplementation((callback) => callback(true));
  await press(player, 'btnAddStep');
  expect([given, GameData.gameStatus]).toEqual([[5], GameStatus.GAMING]);
});

it('skipping opens the next level and does not complete this one', async () => {
  await begin();
  // Read before the press, because skipping changes the current level and with it what comes next.
  const next = levels.getNextLevelId();
  await press(player, 'btnSkip');
  expect([user.curLevelId, user.unlockLevel, user.completeLevel]).toEqual([next, [next], []]);
  const params = expect.objectContaining({ scene: 'skip_level', levelId: String(next) });
  expect(reported).toContainEqual({ id: SysEvent.EVENT_SYS_VORN_SHOW_REWARDED, params });
});

it('the last level can’t be skipped', async () => {
  // -1 stands for no next level. Even the event that asks for the skip button must not bring it up
  // then.
  vi.spyOn(levels, 'getNextLevelId').mockReturnValue(-1);
  await begin();
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_SKIP_BUTTON);
  expect(isShown(player, 'btnSkip')).toBe(false);
});

it('nothing is sold once the level is decided', async () => {
  await begin();
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON);
  post(GameEvent.EVENT_GAME_LEVEL_SHOW_TIME_BUTTON);
  post(GameEvent.EVENT_GAME_LEVEL_DECIDED);
  // An update that arrives late must not bring the hint button back. Only the way out remains.
  post(GameEvent.EVENT_GAME_LEVEL_UPDATE_STEP_BUTTON);
  expect(['btnTips', 'btnAddTime', 'btnSkip', 'btnBack'].filter((name) => isShown(player, name))).toEqual(['btnBack']);
});
