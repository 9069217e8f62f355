/*
 * Plays the tips popup on a test stage by pressing nodes by name, then checks which nodes are
 * shown, what the user owns and which events were reported. A stage is opened before each test
 * with the tip level as the current one. Anything a test changes about the user, the level or the
 * game's status is set before the popup opens, since the popup reads it while starting.
 */
import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { Label } from 'engine';
import type { Player } from 'engine/driver/player';
import { isShown, openPopup, openStage, press, reported } from 'tools/popups/stage';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

let player: Player;
let user: GameUser;
/** One level with a tip and an answer in words, one with a picture for an answer and no tip. */
const [withTip, without] = [7004, 4096];

beforeEach(async () => {
  player = await openStage();
  user = GameUser.getInstance();
  user.curLevelId = withTip;
});
afterEach(() => vi.restoreAllMocks());

const shown = () =>
  ['btnGetTips', 'tipContent', 'btnGetAnswer', 'answerContent', 'btnGetTipsForShare', 'btnGetAnswerForShare'].filter((name) =>
    isShown(player, name),
  );
/**
 * Scenes of the rewarded videos asked for; a tip paid with a token must not add one.
 */
const scenes = () => reported.filter(({ id }) => id === SysEvent.EVENT_SYS_VORN_SHOW_REWARDED).map(({ params }) => params.scene);

it('sells the tip before the answer, each once', async () => {
  await openPopup(player, 'TipsPopup');
  // The answer's button is visible but disabled until the tip is bought, so this press changes
  // nothing.
  await press(player, 'btnGetAnswer');
  expect(shown()).toEqual(['btnGetTips', 'btnGetAnswer']);
  await press(player, 'btnGetTips');
  expect(shown()).toEqual(['tipContent', 'btnGetAnswer']);
  await press(player, 'btnGetAnswer');
  expect(shown()).toEqual(['answerContent']);
  expect(scenes()).toEqual(['tips_game', 'answer_game']);
  // Lands outside the answer's board and so closes the popup; opening it again must show the
  // answer without a new purchase.
  await player.tap({ x: 375, y: 20 });
  await player.wait(0.5);
  expect(isShown(player, 'TipsPopup')).toBe(false);
  await openPopup(player, 'TipsPopup');
  expect(shown()).toEqual(['answerContent']);
});

it('who owns the answer is not offered the tip', async () => {
  user.unlockAnswer = [withTip];
  await openPopup(player, 'TipsPopup');
  expect(shown()).toEqual(['answerContent']);
});

it.each([
  ['rows', 'one step\n', 9],
  ['steps', '1. one step\nof two rows\n', 8],
])('a long answer is cut between two %s', async (_, step, rows) => {
  // Twelve repeats overflow the window in both cases. It is 520 high with rows of 54, so 9 whole
  // rows fit. In the second case steps begin at rows 0, 2, 4 and so on; row 9 is the middle of a
  // step, and the cut moves up to row 8.
  user.unlockAnswer = [withTip];
  PolyglotManager.getInstance().setTranslation(`level${withTip}.answerText`, step.repeat(12));
  await openPopup(player, 'TipsPopup');
  const { node, lineHeight } = player.node('answerText').getComponent(Label)!;
  expect(node.parent!.parent!.height / lineHeight).toBe(rows);
});

it('a token pays for the tip, never for the answer', async () => {
  user.prompt = 3;
  await openPopup(player, 'TipsPopup');
  expect(player.text('promptNum')).toBe('3');
  await press(player, 'btnGetTips');
  await press(player, 'btnGetAnswer');
  // One of three tokens is spent, and its use is the first event; the answer asks for a video
  // although two tokens remain.
  expect([user.prompt, reported[0].id, scenes()]).toEqual([2, 'tips_use', ['answer_game']]);
});

it('a double tap on the tip does not buy the answer too, whose button comes up under the thumb', async () => {
  user.prompt = 1;
  await openPopup(player, 'TipsPopup');
  const thumb = player.node('btnGetTips').worldPosition;
  // Buying the tip lifts the group of buttons by 106, and the answer's button lies 132 below the
  // tip's, so it ends just 26 below the spot where the thumb is.
  await player.doubleTap(thumb);
  expect([shown(), scenes()]).toEqual([['tipContent', 'btnGetAnswer'], []]);
  await player.wait(0.3);
  // After the pause the same spot reacts again, this time for the answer.
  await player.tap(thumb);
  expect(scenes()).toEqual(['answer_game']);
});

it('a level without a tip offers its answer at once', async () => {
  user.curLevelId = without;
  await openPopup(player, 'TipsPopup');
  expect(shown()).toEqual(['btnGetAnswer']);
  await press(player, 'btnGetAnswer');
  expect(user.unlockAnswer).toEqual([without]);
});

// A running game is paused and resumed on closing, while a lost one keeps its status; that status
// also picks the ending of the scene's name.
it.each([
  [GameStatus.GAMING, GameStatus.PAUSE, GameStatus.GAMING, 'tips_game'],
  [GameStatus.LOSE, GameStatus.LOSE, GameStatus.LOSE, 'tips_fail_window'],
])('opened at status %d the level waits, and goes on as it was', async (before, during, after, scene) => {
  GameData.gameStatus = before;
  await openPopup(player, 'TipsPopup');
  expect(GameData.gameStatus).toBe(during);
  await press(player, 'btnGetTips');
  await press(player, 'btnCancel/hint');
  expect([GameData.gameStatus, scenes()]).toEqual([after, [scene]]);
});

it('on WeChat a share may take the place of a video, once for each level', async () => {
  vi.spyOn(PlatformUtils, 'isWechat').mockReturnValue(true);
  user.rewardedVideoAdCount = 6;
  await openPopup(player, 'TipsPopup');
  // Six videos are enough for the first offer, which then sets the count to the interval, 1 here.
  expect([shown(), user.rewardedVideoAdCount]).toEqual([['btnGetAnswer', 'btnGetTipsForShare'], 1]);
  await press(player, 'btnGetTipsForShare');
  // Plays the return from a share; false must leave both the tips and the share count untouched.
  const back = (ok: boolean) => EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_GET_TIPS_BY_SHARE, ok);
  back(false);
  expect([user.unlockTips, user.shareCount]).toEqual([[], 0]);
  back(true);
  expect([user.unlockTips, user.shareCount, user.rewardedVideoAdCount, user.useTipsByShare]).toEqual([[withTip], 1, 0, `,${withTip}`]);
  // Five is above the interval of 1, so it is not a lack of videos that keeps the answer from
  // being offered for a share.
  user.rewardedVideoAdCount = 5;
  await press(player, 'btnCancel/hint');
  await openPopup(player, 'TipsPopup');
  expect(shown()).toEqual(['tipContent', 'btnGetAnswer']);
});
