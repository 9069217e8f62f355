/*
 * Plays level 5013 and checks, by counters, visible nodes and spoken lines, that a gift is refused
 * before its turn and counted once the turn has begun.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver50_5013 } from './LevelRaver50_5013';

let level: LevelRaver50_5013;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(5013)) as LevelRaver50_5013;
}, 60_000);

test('her gifts wait for her turn', async () => {
  await game.drag('kqs', 'girtBox1');
  expect(game.sounds()).toContain('那个别动，我留着有用');
  await game.drag('dt', 'Giftbox2-1');
  expect([level.boyGiftNum, level.girlGiftNum, game.isShown('kqs'), game.isShown('dt')]).toEqual([0, 0, true, true]);
  expect(game.sounds()).toContain('这是我的盒子，先装你的！');
});

test('a gift that is packed while she still announces her turn counts, and he refuses one that is handed to him', async () => {
  // beizi can't be dragged before the pour, and dz1 appears through chuizi, which the slide brings
  // out.
  await game.drag('kettle', 'beiziScope');
  await game.slide('gjxScope', 'up');
  await game.drag('chuizi', 'dzScope');
  for (const gift of ['cosmetics', 'jq', 'sjyx', 'fs', 'hyc', 'beizi', 'dz1']) await game.drag(gift, 'gitfBoxManScope');
  // Her turn starts 4 seconds after the seventh gift, so the next drop falls into her first words
  // and has to open her box itself.
  await game.wait(4.2);
  await game.drag('kqs', 'gitfBoxGirlScope');
  await game.wait(6);
  await game.drag('dt', 'hisCovering');
  expect([game.text('weightLabel'), game.isShown('girlTxt'), game.isShown('dt')]).toEqual(['1', true, true]);
  expect(game.sounds()).toContain('我闭着眼呢，放盒子里！');
});
