/*
 * Measures how long the closing scene stays up between victory and the first popup. Each case
 * starts something on the stage, declares victory and compares the engine time that passes with an
 * expected length. The rest checks what a tap does during that time and after the outcome is
 * decided.
 */
import { engine } from 'engine';
import { item, rehearse, speaker, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test } from 'vitest';
import { LevelDramaBase, level } from './LevelDramaBase';

@level('LevelRaver12_1234')
class Party extends LevelDramaBase {
  /**
   * Takes 2 + 2 + 1 = 5 seconds, which on top of the plain 2.5 makes the 7.5 expected below.
   */
  *guestsCome() {
    for (const guest of ['cat', 'dog']) {
      yield 2;
      this.show(guest);
    }
    yield 1;
    this.hide('cat');
  }
}

afterEach(() => engine.reset());

/**
 * Gives the seconds from victory to popup. Without a popup the loop stops at about 20, which fails
 * every case here.
 */
async function win(ending: (level: Party) => void, tapAt?: number): Promise<number> {
  const guests = ['cat', 'dog'].map((name) => thing(name, 0, 0, { active: false }));
  const { level, player, popups } = await rehearse<Party>('LevelRaver12_1234', [item('cake', 100), speaker('hostSay'), ...guests], {
    lines: { toast: 4 },
  });
  ending(level);
  level.gameVictory(0);
  const from = engine.time;
  while (!popups.length && engine.time - from < 20) {
    if (tapAt !== undefined && engine.time - from >= tapAt) {
      // Cleared first, so that only one tap is made.
      tapAt = undefined;
      await player.tap('cake');
    }
    await player.wait(0.05);
  }
  return engine.time - from;
}

// The movement of 300 seconds shows that waiting has a limit, here about 8.
test.each<[string, (level: Party) => void, number]>([
  ['stands for a moment', () => {}, 2.5],
  ['is waited for until all have come and gone', (level) => level.play(level.guestsCome()), 7.5],
  ['moves to its end first', (level) => level.moveTo('cake', 900, 0, 3), 5.5],
  ['goes on dancing', (level) => level.toAndFro('cake', { x: 150 }, { x: -150 }, 0.5), 3.5],
  ['is seen without the last line', (level) => level.speak('hostSay', 'level1234.toast'), 6.8],
  ['comes to an end even where ever new things happen', (level) => level.moveBy('cake', 90000, 0, 300), 8],
])('the last picture %s', async (_, ending, seconds) => {
  const waited = await win(ending);
  expect(waited).toBeGreaterThan(seconds - 0.1);
  // The margin is wider above, as time is read in steps of 0.05 and the popup may lag a little.
  expect(waited).toBeLessThan(seconds + 0.7);
});

test.each([
  ['ends the applause', 1.3, 1.5],
  ['that was meant for the stage does not', 0.5, 2.5],
])('a tap %s', async (_, tapAt, seconds) => {
  // A margin of 0.4 keeps 1.5 and 2.5 apart.
  expect(Math.abs((await win(() => {}, tapAt)) - seconds)).toBeLessThan(0.4);
});

test('whoever has an answer for every tap keeps quiet once all is decided', async () => {
  const { level, player } = await rehearse<Party>('LevelRaver12_1234', [thing('cake')]);
  let answers = 0;
  level.onTapOrPull('cake', () => answers++);
  await player.tap('cake');
  level.decide(true);
  await player.tap('cake');
  expect(answers).toBe(1);
});
