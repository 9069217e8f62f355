import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver50_5006 } from './LevelRaver50_5006';
import { dealOut, sayings } from './sayings';
import texts from './texts.json';

const lines = Object.values(texts.lines).slice(0, sayings.length);

test('the keys spell what Mum says, and no character comes twice', () => {
  const spelled = sayings.map(({ text }) => text);
  expect(lines.map((line) => line.zh_cn)).toEqual(spelled);
  expect(new Set(spelled.join('')).size).toBe(90);
});

test.each(['en', 'vi'] as const)('in %s every key has one word', (language) => {
  for (const [i, { keys }] of sayings.entries()) expect(lines[i][language].split(' ')).toHaveLength(keys.length);
});

test('in Japanese no key is blank', () => {
  for (const [i, { keys }] of sayings.entries()) expect(dealOut(lines[i].ja, keys.length)).not.toContain('');
});

test('whichever saying is found first, its thing ends at the foot of the heap', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(5006)) as LevelRaver50_5006;
  const foot = level.nodeOf('topic1').position;
  const [first, ...rest] = sayings[13].keys;
  await game.rub(first, rest);
  await game.wait(2);
  expect(level.nodeOf('topic14').position).toEqual(foot);
});

test.each([
  { part: 'beginning', from: 0, to: 6, line: 'added1' },
  { part: 'end', from: 6, to: 9, line: 'added2' },
  { part: 'whole and a key more', from: 0, to: 9, more: ['key_5_5'], line: 'added3' },
])('who swipes the $part of a saying is told so', async ({ from, to, more = [], line }) => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(5006)) as LevelRaver50_5006;
  const subtitle = vi.spyOn(level, 'subtitle');
  const [first, ...rest] = [...sayings[0].keys.slice(from, to), ...more];
  await game.rub(first, rest);
  expect(subtitle).toHaveBeenLastCalledWith(`level5006.${line}`);
});
