import { input, log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver20_2035 } from './LevelRaver20_2035';

test('the shut latrine takes no gold; opened, it takes it before the shed does', async () => {
  log.print = undefined;
  const player = await openGame();
  const yard = (await enter(2035)) as LevelRaver20_2035;
  // The outhouse comes to the middle of the screen, where nothing scrolls.
  yard.bg.x = -170;
  const payInside = async () => {
    await player.drag('moneyOneTouchNode', 'c4Connector', { atOnce: true });
    await player.wait(0.2);
  };
  await payInside();
  expect(yard.moneyIndex).toBe(11);

  await player.slide('#doorClose', 'left');
  await payInside();
  expect([yard.isShown('#4_2'), yard.isShown('#3_2')]).toEqual([true, false]);
  await payInside();
  expect(yard.isShown('#3_2')).toBe(true);
});

test('gold that was carried by the yard itself, and not by the finger, counts as carried', async () => {
  log.print = undefined;
  const player = await openGame();
  const yard = (await enter(2035)) as LevelRaver20_2035;
  const { x, y } = yard.nodeOf('moneyOneTouchNode').worldPosition;
  input.press(0, { x, y });
  await player.wait(0.05);
  const zone = yard.nodeOf('c7Connector');
  const { x: across, y: up } = zone.worldPosition;
  yard.bg.setPosition(yard.bg.x + x - across, yard.bg.y + y - up);
  input.move(0, { x: x + 20, y });
  await player.wait(0.05);
  input.lift(0, { x: x + 20, y });
  await player.wait(0.1);
  expect(yard.moneyIndex).toBe(10);
});

test('the last ingot, dropped in vain, hears what the garden lacks', async () => {
  log.print = undefined;
  const player = await openGame();
  const yard = (await enter(2035)) as LevelRaver20_2035;
  const said: string[] = [];
  yard.subtitle = (line) => said.push(line);
  yard.show('c6Connector');
  const payTheBird = () => player.drag('moneyOneTouchNode', 'fireworks', { atOnce: true });
  await payTheBird();
  expect(said).toEqual([]);
  while (yard.moneyIndex) yard.addAndCheck({ name: '', changeNodes: [] });
  await payTheBird();
  expect(said).toEqual(['level2035.sound7']);
});
