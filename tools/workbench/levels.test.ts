import { log } from 'engine';
import { beforeAll, describe, expect, test } from 'vitest';
import { check } from './examine';
import { levels } from './game';
import { rummage } from './rummage';
import { play, solutionOf } from './solve';

beforeAll(() => {
  log.print = undefined;
});

describe.each(levels)('level %i', (id) => {
  test('names only what is there, within reach', async () => {
    expect(await check(id)).toEqual([]);
  });

  test('is won by its solution, and lost as it tells', async () => {
    expect(await play(id, 'default')).toMatchObject({ outcome: 'won', faults: [] });
    if ((await solutionOf(id))?.lose) expect(await play(id, 'lose')).toMatchObject({ outcome: 'lost', faults: [] });
  });

  test('bears two minutes of random touches', async () => {
    expect(await rummage(id, 120)).toEqual([]);
  });
});
