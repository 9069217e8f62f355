/*
 * Plays the times-table level through its handwriting board, then calls its answer handler
 * directly to test quick answers. After each answer the visible rows are compared with the
 * questions that should come next, so a scrolling mistake shows up at the question where it
 * happens.
 */
import { Label, seedRandom } from 'engine';
import { begin, onStage } from 'tools/samples/sample';
import { writeDigit } from 'tools/samples/scribe';
import { sums } from 'tools/samples/sums';
import { expect, test } from 'vitest';
import { LevelCalculation } from './LevelCalculation';

/** From the top: how high each row lies, and what it asks. */
const column = (level: LevelCalculation) =>
  level
    .nodeOf('subjectAll')
    .children.toSorted((one, other) => other.y - one.y)
    .map((row) => `${Math.round(row.y)}: ${row.child('subjectLabel')?.getComponent(Label)?.text}`);

const expected = ({ subjectConfig, subjectIndex }: LevelCalculation) =>
  subjectConfig.slice(subjectIndex, subjectIndex + 4).map(({ x, y }, i) => `${-150 * i}: ${x} X ${y} =`);

test('fifty handwritten answers win; what is wrong stays until it is rubbed out', async () => {
  // One first question in fifty has the answer 7.
  seedRandom(4);
  const { level, player, popups } = await begin(LevelCalculation, sums);
  async function write(digits: string) {
    for (const digit of digits) {
      await writeDigit(player, Number(digit), onStage(0, -280));
      await player.wait(1.1);
    }
  }
  expect(level.subjectConfig.filter(({ z }, i, all) => z === all[i + 1]?.z)).toEqual([]);
  // With 77 in front there are at least three digits, and more than two are refused even where
  // they end in the right answer.
  await write(`77${level.subjectConfig[0].z}`);
  expect(level.subjectIndex).toBe(0);
  // Ten tries to spare, so that a misread digit can be rubbed out and written again.
  for (let tries = 0; tries < 60 && !level.gameEnd; tries++) {
    await player.tap('rubberBtn');
    await write(level.subjectConfig[level.subjectIndex].z);
    // The rows start to rise 0.5 seconds after a right answer, and take 0.1.
    await player.wait(0.7);
    expect(column(level)).toEqual(expected(level));
  }
  await player.wait(3);
  expect([player.text('score'), popups]).toEqual(['100', ['GameWinPopup']]);
});

test('answers in quick succession skip no question', async () => {
  const { level, player } = await begin(LevelCalculation, sums);
  // The answers fall at 0, 0.3 and 0.35 seconds, all before the first scroll at 0.5. The last
  // scroll starts at 0.85, well within the final pause.
  for (const pause of [0.3, 0.05, 1]) {
    level.recognizedFinish([...level.subjectConfig[level.subjectIndex].z]);
    await player.wait(pause);
  }
  expect([level.subjectIndex, column(level)]).toEqual([3, expected(level)]);
});
