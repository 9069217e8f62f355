/*
 * Plays the level in an opened game, by dragging things to zones and looking at what is shown,
 * said and counted. Each test starts afresh with both cabinets open. `give` brings things where
 * they are meant to go and lets time pass, while a plain `game.drag` is used where the zone is
 * wrong or the moment matters.
 */
import { t } from 'Script/Core/I18n/translate';
import { AudioName } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver41_4107 } from './LevelRaver41_4107';

let level: LevelRaver41_4107;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4107)) as LevelRaver41_4107;
  await game.wait(0.2);
  // Molt and tape are only shown once their cabinets are open, so no test could drag them before
  // this.
  await game.tap('cabinetNode_1');
  await game.tap('cabinetNode_2');
});

/** Her face lies in the zone of all but these. */
const zones: Record<string, string> = { rope: 'girlConnector_1', molt: 'girlConnector_3', needle: 'girlConnector_6' };
/**
 * Litter goes to the bin, three things have a zone of their own, and the rest is held to her face.
 * The pause outlasts the second that rope or tape needs at work.
 */
const give = async (...things: string[]) => {
  for (const thing of things) {
    await game.drag(thing, thing.startsWith('litter') ? 'trashcanConnector' : (zones[thing] ?? 'girlConnector_7'));
    await game.wait(3);
  }
};

test('wig, curtains and gift wait for what comes before them', async () => {
  // Only the rope is taken: the wig wants index 2, the curtains want 1 and 3, and the gift nearly
  // everything.
  await give('wig', 'rope', 'curtains', 'giftbox');
  expect([level.finishIndexArr, game.text('oneNum')]).toEqual([[1], '1']);
});

test('she says no aloud to what is held out to her, not to what is tapped or dropped beside her', async () => {
  const play = vi.spyOn(level, 'playEffect');
  await game.tap('shampoo');
  // Both are refused, but in silence, since neither ends over her or over the bin.
  await game.drag('shampoo', 'quantao');
  expect(play).not.toHaveBeenCalledWith(AudioName.refuse);
  await game.drag('wig', 'girlConnector_9');
  expect(play).toHaveBeenCalledWith(AudioName.refuse);
});

test.each([
  ['cheese', 'trashcanConnector', 'addedCheese'],
  ['tape', 'girlConnector_6', 'addedTape'],
  ['giftbox', 'girlConnector_9', 'addedGift'],
  ['giftbox', 'outside', 'addedGift'],
  ['quantao', 'outside', 'addedGloves'],
])('she says why the %s is not for %s, also while another line stands', async (thing, zone, line) => {
  // Its line is still running when the next thing comes, so the refusal has to cut in.
  await game.drag('shampoo', 'girlConnector_2');
  const speak = vi.spyOn(level, 'speak');
  await game.drag(thing, zone);
  // A refused thing stays in the room and can be tried again.
  expect([speak.mock.lastCall, level.isShown(thing)]).toEqual([['girlSay', `level4107.${line}`], true]);
});

test('who only taps the gift hears whom it is for', async () => {
  const speak = vi.spyOn(level, 'speak');
  await game.tap('giftbox');
  expect([speak.mock.lastCall, level.isShown('giftbox')]).toEqual([['girlSay', 'level4107.addedForThem'], true]);
});

test('the gift is taken while her legs are still being sewn, and wins', async () => {
  await give('shampoo', 'wig', 'rope', 'molt', 'curtains', 'tape', 'litter_0', 'litter_1', 'litter_2', 'litter_3');
  // The needle's index is entered when it is dropped, not when the sewing is over, so the gift's
  // condition is already met in the next line.
  await game.drag('needle', 'girlConnector_6');
  await game.drag('giftbox', 'outside');
  // The gift is in her hands at once, though the door has to wait for the needle.
  expect([level.isShown('giftbox'), level.isShown('#lihe')]).toEqual([false, true]);
  await game.wait(9);
  expect([level.isShown('#473-r-f-m-Whitestockings-1'), level.isShown('manWinAll')]).toEqual([true, true]);
});

test('each bad idea adds its warning and counts nothing, and the gloves leave no face for the tape', async () => {
  // The gloves use up `girlConnector_7`, the only zone for the tape, so index 7 never gets into
  // the list. Bad ideas enter their index but leave `num` at 0.
  await give('quantao', 'cheese', 'tape');
  expect(GameData.addedStepTips).toEqual([t('level4107.err1'), t('level4107.err2')]);
  expect([GameData.stepTipsHasBeenShown, level.finishIndexArr, level.num]).toEqual([[9, 10], [10, 11], 0]);
});

test.each(['quantao', 'cheese'])('whoever has used the %s can begin again at once', async (thing) => {
  expect(game.isShown('again')).toBe(false);
  await give(thing);
  await game.tap('again');
  await game.wait(2);
  // The old level is gone, which shows that a new one was begun.
  expect(level.isValid).toBe(false);
});

test('the cheese spoils an otherwise perfect evening', async () => {
  // All nine indexes for winning will be there, but the cheese makes them ten, and that is what
  // loses.
  await give('cheese', 'shampoo', 'wig', 'needle', 'rope', 'molt', 'curtains', 'tape', 'litter_0', 'litter_1', 'litter_2', 'litter_3');
  await game.drag('giftbox', 'girlConnector_9');
  // The door opens only after her line about the gift has run its full length.
  await game.wait(level.getDuration('level4107.sound9') + 0.5);
  expect([level.isShown('failNode'), level.speaker('renSay').sayFrame?.active, level.isShown('manWinAll')]).toEqual([true, true, false]);
});
