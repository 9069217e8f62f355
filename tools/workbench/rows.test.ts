/*
 * Checks how `checkRows` finds the bubble for a line that was never heard. Each case writes a
 * small level script into a temporary folder, reads it back with `scriptsIn` and passes an empty
 * `said`, so the speaker named beside the line has to decide.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { LevelTexts } from 'languages';
import { expect, test } from 'vitest';
import { checkRows } from './rows';
import { scriptsIn } from './script';

const frame = (widest: number) => ({ widest, size: 36, bold: true, isBubble: true });
const frames = new Map([
  ['manSay', frame(250)],
  ['girlSay', frame(640)],
]);
const words = { zh_cn: '短', en: 'Two rows for her, but three of them for him', ja: '短', vi: 'ngắn' };
const texts = { lines: { sound1: words } } as unknown as LevelTexts;

/**
 * Without a speaker `checkRows` would fall back to the widest frame, 640, where the line fits. A
 * fault therefore proves that `manSay` with its 250 was found.
 */
const faultsOf = (body: string) => {
  const folder = mkdtempSync(join(tmpdir(), 'level-'));
  writeFileSync(join(folder, 'Level.ts'), `export class Level {\n${body}\n}`);
  return checkRows(texts, scriptsIn(folder), { said: new Map(), frames }, {});
};

test.each([
  ['a call', `catEnd() { this.speak('manSay', this.isLate ? 'level4098.sound2' : 'level4098.sound1'); }`],
  ['a row', `table = { Cat: { item: 'cat', sayName: 'manSay', soundName: 'level4098.sound1' } };`],
  ['a pair', `*catEnd() { yield* this.talk(['girlSay', 'level4098.sound2'], ['manSay', 'level4098.sound1']); }`],
])('a line that nobody heard is measured in the bubble of its speaker, named in %s', (_, body) => {
  // Exactly one fault is expected: the other languages are short, and `sound2` has no text to
  // measure.
  expect(faultsOf(body)).toEqual([expect.stringMatching(/^sound1 in en takes \d rows of its bubble/)]);
  expect(faultsOf(body.replaceAll('manSay', 'girlSay'))).toEqual([]);
});
