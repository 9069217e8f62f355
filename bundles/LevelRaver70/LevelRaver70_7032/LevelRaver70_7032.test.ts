/*
 * Plays the level in the workbench and reads the counter and the nodes after chosen waits. Each
 * test opens its own game and has to give the bathrobe before anything else counts. The fixed
 * waits are there to look at the level in the middle of an animation.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver70_7032 } from './LevelRaver70_7032';

test('the dress waits for the radish, and the emperor for the punches and line of a book that comes last', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(7032)) as LevelRaver70_7032;
  const give = async (...things: string[]) => {
    for (const thing of things) {
      await game.until('ladyConnector2');
      await game.drag(`${thing}Drag`, 'ladyConnector2');
    }
  };
  await game.drag('bookDrag', 'ladyConnector1');
  await game.drag('bathrobeDrag', 'ladyConnector1');
  await give('clothes');
  expect(game.text('oneNum')).toBe('1');

  await give('shaver', 'hair', 'pearlPowder', 'flower', 'radish', 'clothes', 'book');
  // The five punches take 2 seconds, so at 2.5 the slim head is out but the emperor still waits
  // for her line.
  await game.wait(2.5);
  expect([game.text('oneNum'), level.isShown('slimHead'), level.isShown('manNode')]).toEqual(['8', true, false]);
  await game.until('manNode');
});

test('what is held out to her while the razor is at work has to wait', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(7032)) as LevelRaver70_7032;
  await game.drag('bathrobeDrag', 'ladyConnector1');
  await game.drag('shaverDrag', 'ladyConnector2');
  // The shave runs about 3.5 seconds, so after 2 the zone is still hidden.
  await game.wait(2);
  await game.drag('pearlPowderDrag', 'ladyConnector2', { atOnce: true });
  expect([game.text('oneNum'), level.isShown('pearlPowderDrag'), game.isShown('waitSign')]).toEqual(['2', true, true]);
  await game.until('ladyConnector2');
  await game.wait(0.4);
  expect(game.isShown('waitSign')).toBe(false);
});
