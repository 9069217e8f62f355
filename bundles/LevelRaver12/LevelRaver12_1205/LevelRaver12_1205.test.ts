/*
 * Plays the ball level through the workbench player and checks the paths beside the winning one: a
 * spoken reply to the seventh lady, a glass that misses, a question asked again and a revive. Each
 * test starts from a freshly opened game.
 */
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver12_1205 } from './LevelRaver12_1205';
import { retorts } from './solution';

let level: LevelRaver12_1205;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(1205)) as LevelRaver12_1205;
});

/**
 * The glass's drag area is shown only once the seventh lady has arrived, so waiting for it proves
 * that the six before her are dealt with.
 */
async function meetRuyan() {
  for (const retort of retorts) await game.choose(retort);
  await game.until('jbArea');
}

test.each(['sound44', 'sound46', 'sound48'])('%s is no answer to Ruyan, and too late for the glass', async (reply) => {
  await meetRuyan();
  await game.choose(reply);
  expect(game.isShown('jbArea')).toBe(false);
  await game.until(() => asked.outcome);
  expect(asked.outcome).toBe('lost');
});

test('a glass that misses is back in her hand, and a hint for it is left', async () => {
  await meetRuyan();
  await game.drag('jbArea', { x: 200, y: 900 });
  // The miss has put the glass back and settled nothing, so it can be tried again.
  expect([level.isShown('mqcSpine.jb'), level.isShown('#jb'), level.isDecided]).toEqual([true, false, false]);
  // Six right replies recorded steps 0 to 5; the one added tip is the glass hint from the start of
  // the level.
  expect([GameData.stepTipsHasBeenShown, GameData.addedStepTips.length]).toEqual([[0, 1, 2, 3, 4, 5], 1]);
});

test('a tap on the lady repeats her question, which can be read until it is answered', async () => {
  const isAsking = () => level.speaker('questioner').sayFrame?.active;
  const face = () => level.skeleton('spine1').animation;
  await game.until('answers');
  // Long enough for the sneer to end: her face is idle, yet the words are still up.
  await game.wait(9);
  expect([isAsking(), face()]).toEqual([true, 'idle']);
  await game.tap('person1');
  expect([isAsking(), face()]).toEqual([true, 'talk']);
  await game.choose('sound2');
  await game.tap('person1');
  expect(isAsking()).toBe(false);
});

test('a revive puts her back on her feet before the same lady', async () => {
  // This is a wrong reply to the first sneer, so the fall follows and the index must return to 0.
  await game.choose('sound4');
  await game.until('floored');
  await game.wait(0.5);
  level.gameLevelResurgence();
  await game.until('answers');
  expect([level.answerIndex, level.isShown('mqcSpine'), level.nodeOf('bgRoot').x]).toEqual([0, true, 0]);
});
