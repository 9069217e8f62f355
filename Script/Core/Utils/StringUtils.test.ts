/*
 * Checks version comparison, identifiers and seeded chance. seedRandom makes draws repeatable,
 * which the tests of RandomUtils rely on, while identifiers have to differ even under the same
 * seed.
 */
import { engine, seedRandom } from 'engine';
import { expect, it } from 'vitest';
import { RandomUtils } from './RandomUtils';
import { StringUtils } from './StringUtils';

it.each([
  ['1.10', '1.9', 1],
  ['1.0.0', '1', 0],
  ['2.8', '2.74.0', -1],
  ['2.x', '2', 0],
])('version %s against %s is %d', (a, b, result) => expect(new StringUtils().compareVersions(a, b)).toBe(result));

it('makes an identifier of 32 digits, a new one each time', () => {
  const ids = Array.from({ length: 50 }, () => {
    // Players who start at the same moment play with the same chance.
    seedRandom(1);
    return new StringUtils().uuid();
  });
  // Counted from 0, place 14 holds the 4 and place 19 one of 8, 9, a and b: 14 + 1 + 4 + 1 + 12 =
  // 32.
  for (const id of ids) expect(id).toMatch(/^[0-9a-f]{14}4[0-9a-f]{4}[89ab][0-9a-f]{12}$/);
  for (const id of ids) expect(new Set([id[8], id[13], id[18], id[23]]).size).toBe(1);
  expect(new Set(ids).size).toBe(50);
});

it('draws whole numbers evenly, both ends included', () => {
  seedRandom(1);
  const counts = [0, 0, 0, 0];
  for (let draw = 0; draw < 8000; draw++) counts[RandomUtils.randInt(0, 3)]++;
  // 8000 draws over 4 numbers make about 2000 each; 1800 leaves room for chance.
  for (const count of counts) expect(count).toBeGreaterThan(1800);
  expect(RandomUtils.randInt(5, 5)).toBe(5);
});

it('draws the same again from the same seed, whatever the clock says', () => {
  const draws = [1, 2].map((time) => {
    // The clock differs between the two rounds, so equal draws show that it has no part in them.
    engine.now = () => time;
    seedRandom(7);
    return [RandomUtils.rand(), RandomUtils.randInt(0, 1000), RandomUtils.randFloat(3, 4)];
  });
  expect(draws[0]).toEqual(draws[1]);
});
