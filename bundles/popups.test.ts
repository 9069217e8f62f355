/** What popups over a running level do to it: it waits, goes on, ends. */
import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { Web } from 'Script/Core/Platform/Web/Web';
import type { PopupConfig } from 'Script/Game/Config/PopupConfig';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { input } from 'engine';
import type { Player } from 'engine/driver/player';
import { isShown, openPopup, openStage, press, reported } from 'tools/popups/stage';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

const { NONE, GAMING, LOSE, PAUSE } = GameStatus;
let player: Player;
let went: string[];

beforeEach(async () => {
  player = await openStage();
  went = [];
  vi.spyOn(LevelManager.getInstance(), 'loadSceneToLevel').mockImplementation(() => void went.push('level'));
  vi.spyOn(SceneManager.getInstance(), 'loadScene').mockImplementation((scene) => void went.push(scene!.name));
});
afterEach(() => vi.restoreAllMocks());

type Popup = keyof typeof PopupConfig;
const results = () => reported.filter(({ id }) => id === SysEvent.EVENT_SYS_VORN_LEVEL_RESULT).map(({ params }) => params.result);

it.each<[Popup, string, GameStatus, GameStatus, GameStatus, string[], string[]]>([
  ['BackPopup', 'btnContinueGame', PAUSE, PAUSE, GAMING, [], []],
  ['BackPopup', 'btnRefresh', PAUSE, PAUSE, PAUSE, ['level'], []],
  ['BackPopup', 'btnBack', PAUSE, PAUSE, NONE, ['ChapterScene'], ['exit']],
  ['GameOverPopup', 'btnTryAgain', GAMING, LOSE, LOSE, ['level'], ['fail']],
  ['GameOverPopup', 'btnBack', GAMING, LOSE, NONE, ['ChapterScene'], ['fail']],
  ['SettingPopup', 'btnClose/hint', GAMING, PAUSE, GAMING, [], []],
  ['SettingPopup', 'btnCross', NONE, NONE, NONE, [], []],
  ['TerrorPopup', 'btnCancel', NONE, NONE, NONE, [], []],
])('%s: %s (from %d over %d to %d)', async (popup, button, before, during, after, ways, told) => {
  GameData.gameStatus = before;
  await openPopup(player, popup);
  expect(GameData.gameStatus).toBe(during);
  await press(player, button);
  expect([GameData.gameStatus, went, results()]).toEqual([after, ways, told]);
});

it.each<[Popup, string, string, number, string]>([
  ['AddTimePopup', 'btnAddTime', GameEvent.EVENT_GAME_LEVEL_ADD_TIME, 180, '增 加 180 秒 时 间'],
  ['AddStepPopup', 'btnAddStep', GameEvent.EVENT_GAME_LEVEL_ADD_STEP, 5, '增 加 5 步 数'],
])('%s: a video gives more, a refusal ends the level, unless the thumb was still at work', async (popup, button, event, amount, text) => {
  const given: unknown[] = [];
  EventManager.getInstance().regisEvent(event, (value) => given.push(value));
  EventManager.getInstance().regisEvent(GameEvent.EVENT_GAME_LEVEL_UPDATE_STEP_BUTTON, () => given.push('button'));
  const answer = vi.spyOn(Web, 'answerVideo').mockImplementation((callback) => callback(0));
  await openPopup(player, popup);
  await player.wait(1);
  expect([player.text('tips2'), GameData.gameStatus]).toEqual([text, PAUSE]);
  await press(player, button);
  expect([given, isShown(player, popup)]).toEqual([[], true]);
  answer.mockImplementation((callback) => callback(1));
  await press(player, button);
  expect([given, isShown(player, popup)]).toEqual([[amount, 'button'], false]);

  EventManager.getInstance().regisEvent(GameEvent.EVENT_GAME_LEVEL_LOSE, () => given.push('lost'));
  input.press(1, { x: 375, y: 40 });
  await player.wait(1.5);
  await openPopup(player, popup);
  input.lift(1);
  await player.tap(player.node('btnCancel').worldPosition);
  await player.wait(0.5);
  expect(given.at(-1)).toBe('button');
  await press(player, 'btnCancel');
  await player.wait(0.5);
  expect([given.at(-1), isShown(player, 'GameOverPopup'), GameData.gameStatus, results()]).toEqual(['lost', true, LOSE, ['fail']]);
});

it('more time is not offered over a level that was decided as it ran out', async () => {
  await openPopup(player, 'AddTimePopup');
  EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_DECIDED);
  await player.wait(0.5);
  expect([isShown(player, 'AddTimePopup'), GameData.gameStatus]).toEqual([false, GAMING]);

  GameData.isLevelDecided = true;
  await openPopup(player, 'AddTimePopup');
  await player.wait(0.5);
  GameData.isLevelDecided = false;
  expect([isShown(player, 'AddTimePopup'), GameData.gameStatus]).toEqual([false, GAMING]);
});

it('switches for sound and music are kept', async () => {
  await openPopup(player, 'SettingPopup');
  await press(player, 'btnSound');
  await press(player, 'btnMusic');
  const user = GameUser.getInstance();
  expect([user.audio, user.bgm, isShown(player, 'btnSound/icon/off'), isShown(player, 'btnSound/icon/on')]).toEqual([
    false,
    false,
    true,
    false,
  ]);
});

it('whoever is brave enough enters the frightening level', async () => {
  let entered = 0;
  EventManager.getInstance().regisEvent(GameEvent.EVENT_GAME_LEVEL_ENTER_GAME, () => entered++);
  await openPopup(player, 'TerrorPopup');
  await press(player, 'btnEnterGame');
  expect([entered, isShown(player, 'TerrorPopup')]).toEqual([1, false]);
});

it('the cover of a video goes with its end, even when that came first, and after ten seconds at the latest', async () => {
  const over = () => EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_AD_OVER);
  await openPopup(player, 'AdLoadingPopup');
  expect(isShown(player, 'AdLoadingPopup')).toBe(true);
  over();
  await player.wait(0.5);
  expect(isShown(player, 'AdLoadingPopup')).toBe(false);

  const opening = openPopup(player, 'AdLoadingPopup');
  over();
  await opening;
  expect(isShown(player, 'AdLoadingPopup')).toBe(false);

  await openPopup(player, 'AdLoadingPopup');
  await player.wait(10);
  expect([isShown(player, 'AdLoadingPopup'), player.text('Toast')]).toEqual([false, '获取广告失败！']);
});

it('a part of the home tells how many levels are missing, and shows the way', async () => {
  const user = GameUser.getInstance();
  Object.assign(user, { completeLevel: Array(20).fill(1), curLevelTypeId: 7 });
  await openPopup(player, 'UpdateTipsPopup', { plotItem: { id: 7, upgradeConditions: 26 } });
  expect(player.text('content/panel/tips')).toContain('通过6 关');
  await press(player, 'btnGo');
  expect([user.curLevelTypeId, went]).toEqual([0, ['ChapterScene']]);
});
