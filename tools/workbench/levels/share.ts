import bundles from 'virtual:bundles';
import { log } from 'engine';
import { beforeAll, describe, expect, test } from 'vitest';
import { check } from '../examine';
import { levels } from '../game';
import { rummage } from '../rummage';
import { play, solutionOf } from '../solve';

/** All levels are too many for one file after the other: each of several tests its share, side by side. */
export function testLevels(share: number, shares: number) {
  const own = levels.filter((_, i) => i % shares === share - 1);

  beforeAll(() => {
    log.print = undefined;
    draw(own);
  });

  describe.each(own)('level %i', (id) => {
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
}

/** While the first level is played, the others are drawn. What is wrong with one is told by its own test. */
function draw(levels: number[]) {
  for (const bundle of Object.values(bundles)) {
    void bundle().then(({ scenes }) => {
      for (const [name, scene] of Object.entries(scenes)) if (levels.includes(Number(name.split('_')[1]))) scene().catch(() => {});
    });
  }
}
