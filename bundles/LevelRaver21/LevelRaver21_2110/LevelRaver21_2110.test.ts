/*
 * Plays the level in a real game session and checks how it is lost, which drops are refused and
 * when the way back appears. Each test begins with a fresh game from begin, which also spies on
 * gameFail, then drags notes and lets game time pass. The two stacks are the constants the level
 * itself uses, so renaming a node there carries over to here.
 */
import { t } from 'Script/Core/I18n/translate';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import { future, past } from './connectors';
import type { LevelRaver21_2110 } from './LevelRaver21_2110';

async function begin() {
  log.print = undefined;
  const player = await openGame();
  const flat = (await enter(2110)) as LevelRaver21_2110;
  return { player, flat, fail: vi.spyOn(flat, 'gameFail') };
}

// The seconds add up the waits in the level: the dance of the mice takes 4.3 + 3.6 = 7.9, the
// breaking bed 1.5 + 0.5 + 2 = 4.
test.each([
  [future, 'connector1', 7.9],
  [past, 'connector2', 5],
  [future, 'connector3', 2],
  [future, 'connector4', 2],
  [future, 'footOfBed', 4],
])(
  '%s on %s stops the clock and loses after %d seconds',
  async (stack, zone, seconds) => {
    const { player, flat, fail } = await begin();
    await player.drag(stack, zone);
    expect(flat.isDecided).toBe(true);
    await player.wait(seconds - 0.5);
    // Checked half a second early and 0.2 seconds late, so a delay changed by more than that
    // breaks the test.
    expect(fail).not.toHaveBeenCalled();
    await player.wait(0.7);
    expect(fail).toHaveBeenCalled();
  },
  60_000,
);

test.each([
  [future, 'connector1', 'addedMice'],
  [past, 'connector2', 'sound16'],
  [future, 'connector3', 'addedGranny'],
  [future, 'connector6', 'addedDaughter'],
])('%s on %s: somebody says why it is lost, and no further note is taken', async (stack, zone, line) => {
  const { player, flat, fail } = await begin();
  await player.drag(stack, zone);
  expect(player.text('subtitle')).toBe(t(`level2110.${line}`));
  // This drop comes after the decision, so the buckets must stay as they were.
  await player.drag(future, 'connector9', { atOnce: true });
  expect([flat.isShown('connector9'), flat.isShown('#xshoc')]).toEqual([true, false]);
  // Longer than the slowest loss of 7.9 seconds.
  await player.wait(9);
  expect(fail).toHaveBeenCalled();
});

test('a harmless mistake is only judged when all is spent', async () => {
  const { player, flat, fail } = await begin();
  const told = vi.spyOn(flat, 'subtitle');
  // The wall has to go first, because it uncovers connector11, the view. The future spoils that
  // view, which is the first mistake.
  for (const zone of [2, 7, 8, 9, 10, 11]) await player.drag(future, `connector${zone}`);
  for (const zone of [1, 3, 4, 5, 6]) await player.drag(past, `connector${zone}`);
  expect(flat.isDecided).toBe(false);
  await player.wait(6);
  expect(told.mock.calls.filter(([line]) => line === 'level2110.addedSpoilt')).toHaveLength(1);
  await player.drag(past, 'footOfBed');
  await player.wait(10);
  // Ten right notes and two wrong ones: 10 + 100 - 20 = 90. This last note empties both stacks,
  // and only then is the level lost.
  expect(flat.meter.value).toBe(90);
  expect(fail).toHaveBeenCalled();
  expect(flat.isShown('moneyDrag')).toBe(false);
});

test('a second note for Grandpa is refused, and does not tear down the wall behind him', async () => {
  const { player, flat } = await begin();
  await player.drag(past, 'connector4');
  await player.drag(past, 'connector4', { atOnce: true });
  // The start of 10 and a single gain of 10; the refused note adds nothing.
  expect(flat.meter.value).toBe(20);
  expect(flat.isShown('connector2')).toBe(true);
  expect(flat.isDecided).toBe(false);
});

test('whoever can no longer reach 130 finds the way back on the clock', async () => {
  const { player } = await begin();
  // Replaced by an empty function, so the tap is counted without loading a level in the middle of
  // the test.
  const restart = vi.spyOn(LevelManager.getInstance(), 'loadSceneToLevel').mockImplementation(() => {});
  expect(player.isShown('again')).toBe(false);
  await player.drag(past, 'connector8');
  await player.until('again');
  await player.wait(1);
  await player.tap('again');
  expect(restart).toHaveBeenCalledOnce();
});
