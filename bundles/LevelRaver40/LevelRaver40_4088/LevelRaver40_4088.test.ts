import { t } from 'Script/Core/I18n/translate';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver40_4088 } from './LevelRaver40_4088';

let level: LevelRaver40_4088;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4088)) as LevelRaver40_4088;
  await game.wait(0.2);
  await game.tap('medicineBox');
  await game.wait(1.2);
});

const use = async (thing: number, seconds = 0.2) => {
  await game.drag(`answer1_${thing}`, `1_${thing}Connector`, { atOnce: true });
  await game.wait(seconds);
  return game.text('subtitle');
};

test('he says what has to come first', async () => {
  expect(await use(7)).toBe(t('level4088.sound15'));
  await use(5, 2);
  expect(await use(7)).toBe(t('level4088.sound16'));
  await game.slide('touchNode', 'down');
  await game.wait(3);
  expect([await use(7), await use(1)]).toEqual([t('level4088.sound17'), t('level4088.addedUnwashed')]);
  await use(3, 6);
  expect(await use(4)).toBe(t('level4088.addedWet'));
  await use(8, 6);
  expect(await use(1)).toBe(t('level4088.sound18'));
});

test('the wine is harmless once the snake is gone, the alcohol never', async () => {
  await use(5, 2);
  await use(10, 6);
  expect([level.isDecided, level.isShown('item_10')]).toEqual([false, true]);
  await use(6, 6);
  expect([level.isDecided, Boolean(asked.outcome)]).toEqual([true, true]);
});

test('he wants the bandage himself, and no lock picked on his wound', async () => {
  const misuse = async (thing: number, place: string) => {
    await game.drag(`answer1_${thing}`, place, { atOnce: true });
    await game.wait(0.2);
    return game.text('subtitle');
  };
  expect(await misuse(1, '1_5Connector')).toBe(t('level4088.added2'));
  for (const remedy of [5, 10]) expect(await misuse(remedy, 'manTouch')).toBe(t('level4088.sound15'));
  await use(5, 2);
  // As if their turn would come.
  for (const spirit of [6, 10]) expect(await misuse(spirit, 'manTouch')).not.toBe(t('level4088.sound16'));
  await game.slide('touchNode', 'down');
  await game.wait(3);
  expect(await misuse(7, '1_3Connector')).toBe(t('level4088.sound17'));
});

test('who taps the stage as the two buttons come up has not refused to flee', async () => {
  level.allActionsDone();
  const button = level.nodeOf('noGoBtn');
  while (!button.active) await game.wait(0.05);
  const thumb = button.worldPosition;
  await game.doubleTap(thumb);
  expect(level.isDecided).toBe(false);
  await game.wait(0.3);
  await game.tap(thumb);
  expect(level.isDecided).toBe(true);
});

test('whoever wants to do something while the guards shout is asked to wait', async () => {
  level.allActionsDone();
  await game.wait(1);
  await game.drag(level.nodeOf('mouse').worldPosition, level.nodeOf('cellmate').worldPosition);
  expect(game.isShown('waitSign')).toBe(true);
});
