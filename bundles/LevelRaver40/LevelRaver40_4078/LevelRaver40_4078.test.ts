/*
 * Plays the level through its choices and checks the way to a loss and the two ways of picking a
 * prop. The lost games show that play goes on to the fifth round after a wrong pick.
 */
import { t } from 'Script/Core/I18n/translate';
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import { asked, enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver40_4078 } from './LevelRaver40_4078';

// In the first row rounds two and four are wrong, yet only err2 is added. The hoop sets figure 1,
// so outfit 0 is clothesConfig[1][0], "animation8".
test.each([
  { props: [1, 1, 1, 1, 0], hint: 'err2', outfit: 'animation8' },
  { props: [0, 0, 2, 0, 2], hint: 'err1', outfit: 'animation4' },
])('$props ends in $outfit without the rose; only $hint is added', { timeout: 60_000 }, async ({ props, hint, outfit }) => {
  log.print = undefined;
  await openGame();
  const level = (await enter(4078)) as LevelRaver40_4078;
  const player = newPlayer();
  for (const prop of props) await player.tap(`answers_${prop}`);
  await player.until(() => asked.outcome);
  expect([asked.outcome, level.skeleton('girlSpine').animation, level.drag('#hua').isDrag]).toEqual(['lost', outfit, false]);
  expect(GameData.addedStepTips).toEqual([t(`level4078.${hint}`)]);
});

test('a prop can be taken to her, and one that is let go of over another is not picked', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4078)) as LevelRaver40_4078;
  const player = newPlayer();
  await player.until('answers_1');
  await game.wait(1);
  // A drop on another choice must leave `answerIndex` at 0; the drop on her then raises it exactly
  // once.
  await game.drag('answers_0', 'answers_2');
  expect(level.answerIndex).toBe(0);
  await game.drag('answers_1', 'answerer');
  expect(level.answerIndex).toBe(1);
});
