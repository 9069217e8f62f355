import { log } from 'engine';
import { expect, test } from 'vitest';
import { checkCurtain } from './curtain';
import { asked, choose, enter } from './game';
import { onLine } from './line';

log.print = undefined;

test('however slowly its pictures come, a level begins with all of them', async () => {
  expect(await checkCurtain(3208)).toEqual([]);
});

test('a level that lacks a picture does not begin, and leads back', async () => {
  await choose(3224);
  let left = 3;
  const loses = () => --left === 0;
  await expect(onLine({ seconds: 0.01, loses }, () => enter(3224))).rejects.toThrow('does not begin');
  expect(asked.hasFailed).toBe(true);
});
