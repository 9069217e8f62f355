import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, newPlayer, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver31_3191 } from './LevelRaver31_3191';
import { allItems, dressUp } from './solution';

let level: LevelRaver31_3191;
let player: Player;

beforeEach(async () => {
  log.print = undefined;
  await openGame();
  level = (await enter(3191)) as LevelRaver31_3191;
  player = newPlayer();
});

test.each([
  { what: 'a piece left over', swapped: [] },
  { what: 'a piece on the wrong agent', swapped: ['2_5Connector'] },
])('$what exposes them', { timeout: 60_000 }, async ({ swapped }) => {
  const said = vi.spyOn(level, 'subtitle');
  await dressUp(
    player,
    allItems.filter((item) => item !== 5),
  );
  for (const zone of swapped) await player.drag('answer1_5', zone);
  expect([said.mock.calls.flat().includes('level3191.addedMixup'), level.isShown('again')]).toEqual([!!swapped.length, !!swapped.length]);
  await player.tap('btn');
  await player.until(() => !!asked.outcome);
  expect([asked.outcome, level.isShown('failEnd')]).toEqual(['lost', true]);
});

test.each([
  { bombOn: '1_16Connector', explodes: true },
  { bombOn: '2_16Connector', explodes: false },
])('with the dress on the left, the bomb on $bombOn explodes: $explodes', { timeout: 60_000 }, async ({ bombOn, explodes }) => {
  await player.drag('answer1_7', '2_7Connector');
  expect(['leftCloth1', '3_2Connector', '1_12Connector', 'answer1_16'].filter(player.isShown)).toEqual([]);
  await dressUp(player, [10]);
  await player.drag('answer1_16', bombOn);
  await player.wait(3);
  expect([asked.outcome === 'lost', level.isShown('btn'), level.isShown('$r1-11')]).toEqual([explodes, !explodes, !explodes]);
});

test('the hammer on an agent is refused with a word, and is there for the piggy bank', async () => {
  const said = vi.spyOn(level, 'subtitle');
  await player.drag('answer1_10', '1_7Connector');
  expect([said.mock.lastCall?.[0], level.useNum]).toEqual(['level3191.addedKnockout', 0]);
  await player.drag('answer1_10', '1_10Connector');
  expect(level.useNum).toBe(1);
});

test('who finds the bomb before the dress is worn hears that it must not be seen', { timeout: 60_000 }, async () => {
  const said = vi.spyOn(level, 'subtitle');
  await dressUp(player, [10]);
  await player.wait(2);
  expect(said.mock.lastCall?.[0]).toBe('level3191.addedFuse');
});

test('a double tap opens a card, and another that puts it away does not begin the operation', async () => {
  await player.doubleTap('pai2ClickNode');
  expect(level.isShown('ka2')).toBe(true);
  await player.wait(0.4);
  await player.doubleTap(player.node('btn').worldPosition);
  expect([level.isShown('btn'), level.isDecided]).toEqual([true, false]);
});

test('who taps everything twice can read each card and put it away', async () => {
  for (const [badge, card] of [
    ['pai1ClickNode', 'ka1'],
    ['pai2ClickNode', 'ka2'],
    ['pai3ClickNode', 'ka3'],
  ]) {
    const thumb = player.node(badge).worldPosition;
    for (const isOpen of [true, false]) {
      await player.doubleTap(thumb);
      expect([card, level.isShown(card)]).toEqual([card, isOpen]);
      await player.wait(0.5);
    }
  }
});
