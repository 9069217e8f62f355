import { availableParallelism } from 'node:os';
import bundles from 'virtual:bundles';
import { catalogue } from 'bundles/LevelsData/catalogue';
import { unlisted } from 'bundles/LevelsData/unlisted';
import { expect, test } from 'vitest';
import { levelFiles } from '../../texts/sources';
import { examine } from '../examine';

/** Whatever a list names must be there, and whatever is there must be named: else it can't be entered. */
const levels = [...new Set([...catalogue.map(({ id }) => id), ...unlisted, ...[...levelFiles().keys()].map(Number)])].sort();

/** One for each worker of the test run, as far as there are files beside this one. */
const shares = Math.max(1, Math.min(8, availableParallelism() - 1));

/** So many levels are drawn while one is played. More would make the other shares wait for levels that nobody needs yet. */
const ahead = 2;

/** All levels are too many for one file after the other: each of several tests its share, side by side. */
export function testLevels(share: number) {
  const own = levels.filter((_, i) => i % shares === share - 1);
  if (!own.length) test.skip('the other shares hold all levels');

  for (const [place, id] of own.entries()) {
    test(`level ${id} is whole, is won by its solution and bears any other play`, async () => {
      void draw(own.slice(place, place + 1 + ahead));
      expect(await examine(id)).toEqual([]);
    });
  }
}

/** One after the other. What is wrong with a level is told by its own test. */
async function draw(ids: number[]) {
  const packs = Object.entries(bundles).flatMap(([name, bundle]) => (name.startsWith('LevelRaver') ? bundle() : []));
  const scenes = (await Promise.allSettled(packs)).flatMap((pack) =>
    pack.status === 'fulfilled' ? Object.entries(pack.value.scenes) : [],
  );
  for (const id of ids) {
    const [name, load] = scenes.find(([name]) => name.endsWith(`_${id}`)) ?? [];
    if (name && load) await load(name).catch(() => {});
  }
}
