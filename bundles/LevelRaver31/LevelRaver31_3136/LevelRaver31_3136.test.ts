/*
 * Plays level 3136 in the opened game and checks what each bank note does. Every test begins a
 * game of its own and pays by dragging the money onto a named zone. The money index tells the
 * notes left, less one: 11 at the start, 0 with one note in hand, -1 when all are spent.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver31_3136 } from './LevelRaver31_3136';

async function begin() {
  log.print = undefined;
  const player = await openGame();
  const home = (await enter(3136)) as LevelRaver31_3136;
  return { player, home, pay: (zone: string) => player.drag('moneyOneTouchNode', zone) };
}

// Both children refuse, so the index is still 11. With the baby alone Granny wears skin 1, and
// with clothes as well 1 + 1, so 2.
test('children in danger take no money; the baby can be saved before there is a roof', async () => {
  const { player, home, pay } = await begin();
  await pay('boyClothConnector');
  await player.wait(0.2);
  await pay('baobaoConnector');
  expect(home.moneyIndex).toBe(11);

  await player.wait(0.2);
  await pay('matsaiConnector');
  await player.wait(0.4);
  await player.drag('matongsai2', 'mtsConnector');
  await pay('baobaoConnector');
  expect(home.skeleton('nainai1').skin).toBe('1');
  await pay('grandmaConnector');
  expect(home.skeleton('nainai1').skin).toBe('2');
});

// Dropping on the pit itself has to count for the floor's zone, which the roof has opened.
test('money on the pit buys the floor while the baby rides above it', async () => {
  const { home, pay } = await begin();
  await pay('yupengConnector');
  await pay('#keng');
  expect(home.isShown('#dib2')).toBe(true);
});

// The twelfth note goes to the boy. One second later the money is gone but his line must not be
// cut off, so the game ends only after that.
test('the boy roars to the end, also as the last of all', async () => {
  const { player, home, pay } = await begin();
  for (const zone of ['grandmaConnector', 'yupengConnector', 'shuiguanConnector', 'kuaidiConnector', 'matsaiConnector']) await pay(zone);
  await player.drag('matongsai2', 'mtsConnector');
  for (const zone of ['baobaoConnector', '#keng', 'dongliConnector', 'chuangConnector', 'bareWall']) await pay(zone);
  await player.tap('windowClickNode');
  await pay('windowConnector');
  await pay('boyClothConnector');
  await player.wait(1);
  expect([home.moneyIndex, home.gameEnd]).toEqual([-1, false]);
  await player.wait(5);
  expect(home.gameEnd).toBe(true);
});

// Ten notes leave two, which is too early for the hint; the wall makes it one. Three drops then
// bring two lines, since the zone hides itself after the second.
test('whoever has only the weather left to pay for is told so, and then sent to the window, once each', async () => {
  const { player, home, pay } = await begin();
  for (const zone of ['grandmaConnector', 'yupengConnector', 'shuiguanConnector', 'kuaidiConnector', 'matsaiConnector']) await pay(zone);
  await player.drag('matongsai2', 'mtsConnector');
  for (const zone of ['baobaoConnector', '#keng', 'dongliConnector', 'chuangConnector', 'boyClothConnector']) await pay(zone);
  expect(home.isShown('elsewhere')).toBe(false);
  await pay('bareWall');
  const told = vi.spyOn(home, 'subtitle');
  for (const _ of [1, 2, 3]) await player.drag('moneyOneTouchNode', { x: 360, y: 160 });
  expect(told.mock.calls).toEqual([['level3136.added4'], ['level3136.added5']]);
  expect(home.moneyIndex).toBe(0);
});
