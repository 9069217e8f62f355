import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver31_3176 } from './LevelRaver31_3176';

test('every loose balloon pops, the pile as often as one likes, and none of them counts', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3176)) as LevelRaver31_3176;
  const balloons = Array.from({ length: 9 }, (_, i) => `#q${i + 1}`);
  for (const target of [...balloons, 'qiqiuClickNode', 'qiqiuClickNode']) {
    await game.tap(target);
    await game.wait(0.03);
    expect(game.sounds()).toContain('~pop');
    await game.wait(0.5);
  }

  expect(balloons.filter((balloon) => level.isShown(balloon))).toEqual([]);
  expect([level.speedNum, game.node('zhalie').opacity]).toEqual([0, 0]);
});

test('what she says of scissors on the balloons is not cut off by whoever was found just before', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3176)) as LevelRaver31_3176;
  await game.tap('kongtiaoClickNode');
  await game.wait(0.5);
  await game.drag('jiandao', 'qiqiuduiConnector');
  await game.wait(level.getDuration('level3176.added2') - 0.2);
  expect(level.speaker('womanSay').sayFrame?.active).toBe(true);
});
