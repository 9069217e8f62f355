import { t } from 'Script/Core/I18n/translate';
import { log } from 'engine';
import { asked, enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';

test('whoever is wrong for the third time hears why it is over', { timeout: 60_000 }, async () => {
  log.print = undefined;
  const game = await openGame();
  const player = newPlayer();
  const level = await enter(7003);
  for (const wrong of [2, 6, 11]) await player.choose(`sound${wrong}`);
  await player.until(() => level.gameEnd);
  expect([level.speaker('questioner').isTalking, game.text('questioner')]).toEqual([true, t('level7003.addedMyTurn')]);
  await game.wait(2);
  expect(asked.outcome).toBeUndefined();
  await game.wait(2);
  expect(asked.outcome).toBe('lost');
});
