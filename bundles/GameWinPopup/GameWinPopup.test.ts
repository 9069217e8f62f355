import { SysEvent } from 'Script/Core/Event/SysEvent';
import { SceneManager } from 'Script/Core/Manager/SceneManager';
import { SceneConfig } from 'Script/Game/Config/SceneConfig';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { Button, ProgressBar } from 'engine';
import type { Player } from 'engine/driver/player';
import { isShown, openPopup, openStage, press, reported } from 'tools/popups/stage';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

let player: Player;
let user: GameUser;
let entered: number[];
const levels = LevelManager.getInstance();

beforeEach(async () => {
  player = await openStage();
  user = GameUser.getInstance();
  entered = [];
  vi.spyOn(levels, 'loadSceneToLevel').mockImplementation(() => void entered.push(levels.getCurLevelId()));
  vi.spyOn(levels, 'preLoadSceneToLevel').mockImplementation(() => {});
});
afterEach(() => vi.restoreAllMocks());

/** The player has completed so many levels when this one is won. */
const win = async (before: number) => {
  user.completeLevel = Array.from({ length: before }, (_, i) => i + 1);
  await openPopup(player, 'GameWinPopup');
};
/** ✓ got, ! next, "-" to come, in the places that can be seen. */
const gifts = () =>
  [1, 2, 3, 4, 5]
    .map((number) => player.node(`plotItem${number}`))
    .filter(({ x, opacity }) => opacity === 255 && Math.abs(x) <= 210)
    .map((item) => (item.child('isGet')!.active ? '✓' : item.child('light')!.active ? '!' : '-') + player.text(`${item.name}/itemLevel`))
    .join(' ');
const home = () => player.node('home').getComponent(Button)!.interactable;
const progress = () => player.node('plotProgress').getComponent(ProgressBar)!.progress;

it('a win is kept before the player does anything, and opens the next level', async () => {
  await win(0);
  const next = levels.getNextLevelId();
  expect(user).toMatchObject({ completeLevel: [4098], unlockLevel: [4098, next], passLevelByDailyTasks: [4098], curPlotId: 1 });
  expect(GameData.gameStatus).toBe(GameStatus.WIN);
  const params = expect.objectContaining({ result: 'success', levelId: 4098 });
  expect(reported.filter(({ id }) => id === SysEvent.EVENT_SYS_VORN_LEVEL_RESULT)).toEqual([
    { id: SysEvent.EVENT_SYS_VORN_LEVEL_RESULT, params },
  ]);
  await press(player, 'btnPlotNext');
  expect([entered, user.getCurTypeLevelId(0)]).toEqual([[next], next]);
});

it.each([
  ['the first win', 0, 0.15, '✓1 关 !4 关 -7 关', true, 1],
  ['on the way', 8, 0.325, '✓7 关 !11 关 -15 关', false, 3],
  ['the next window moves in', 6, 0.15, '✓7 关 !11 关 -15 关', true, 3],
  ['the last stage', 149, 1, '✓118 关 ✓130 关 ✓150 关', true, 17],
])('%s', async (_what, before, share, shown, isHomeOpen, stage) => {
  user.curPlotId = stage - (isHomeOpen ? 1 : 0);
  await win(before);
  await player.wait(2);
  expect([progress(), gifts(), home(), user.curPlotId]).toEqual([expect.closeTo(share, 3), shown, isHomeOpen, stage]);
});

it.each([
  ['who taps on is heard after a pause', 0, [0, 0.7], [0, 1]],
  ['who taps on and on is heard in the end', 0, [0, 0.3, 0.3, 0.3, 0.3], [0, 0, 0, 0, 1]],
  ['who has rested is heard at once', 2, [0, 0.7], [1, 2]],
])('%s', async (_who, rest, pauses, heard) => {
  await player.tap({ x: 375, y: 270 });
  await player.wait(rest);
  await win(3);
  const next = player.node('btnPlotNext').worldPosition;
  const presses = [];
  for (const pause of pauses) {
    await player.wait(pause);
    await player.tap(next);
    presses.push(entered.length);
  }
  expect(presses).toEqual(heard);
});

it.each([0, 6])('the words by the house stand beside it at once, and lead home from end to end, after %i levels', async (before) => {
  const load = vi.spyOn(SceneManager.getInstance(), 'loadScene').mockImplementation(() => {});
  await win(before);
  const text = player.node('home/text');
  while (!text.active) await player.wait(1 / 60);
  const place = text.x;
  await player.wait(1);
  expect(text.x).toBe(place);
  const { x, y } = text.worldPosition;
  await player.tap({ x: x + 90, y: y - 20 });
  expect(load).toHaveBeenCalledWith(SceneConfig.StartScene);
});

it('when the home is done, only the win is shown', async () => {
  await win(150);
  expect([isShown(player, 'plotWinPanel'), isShown(player, 'content/panel')]).toEqual([false, true]);
});

it('a level outside the catalogue is won, and changes no list and no count', async () => {
  levels.admitScene('LevelRaver12_1201');
  await win(3);
  expect(user).toMatchObject({ curLevelId: 1201, completeLevel: [1, 2, 3], unlockLevel: [], passLevelByDailyTasks: [], curPlotId: 0 });
  expect([GameData.gameStatus, isShown(player, 'plotWinPanel'), isShown(player, 'content/panel')]).toEqual([GameStatus.WIN, false, true]);
});

it('after the last level there is nowhere to go', async () => {
  vi.spyOn(levels, 'getNextLevelId').mockReturnValue(-1);
  await win(3);
  await press(player, 'btnPlotNext');
  expect([entered, user.unlockLevel, isShown(player, 'GameWinPopup')]).toEqual([[], [4098], true]);
  expect(player.text('Toast')).toBe('已经是最后一关了');
});
