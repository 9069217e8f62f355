/** What the grinners had on them all along. Drawn around the middle of the face. */
import { around, both, box, colours, dot, limb, type Person, person, puff, put, shape, star, stroke } from 'art';
import { times } from 'art/places/brush';
import { bare } from './hiding-places';

const petals = [colours.pink, colours.yellow, '#FFFFFF', colours.red, colours.mint];
const garland = times(7, (i) => {
  const [x, y] = [(i - 3) * 12.5, 54 - (i - 3) ** 2 * 2];
  return shape(puff(x, y, 7, 7, 5), petals[i % 5], 2.5) + dot(x, y, 2.5, colours.orange);
});
const hibiscus = put(around(5, shape('M0 0C-14-8-9-19 0-19S14-8 0 0Z', '#FF6F91', 2.6)) + dot(0, 0, 4.5, colours.yellow), {
  x: 32,
  y: -30,
});
const snorkel =
  limb('M14 32Q50 40 48 0V-52', colours.orange, 12) +
  shape('M-26-22H26Q36-22 36-10Q36 8 20 8Q8 8 0-2Q-8 8-20 8Q-36 8-36-10Q-36-22-26-22Z', '#9FE6F5', 4) +
  both(stroke('M10-6q8-11 16 0', 3.4));
const earmuffs = stroke('M-36-8C-38-62 38-62 36-8', 6, colours.red) + both(shape(puff(38, 0, 11, 15, 7), '#FFFFFF', 3));
const scarf =
  shape(box(12, 46, 18, 26, 4), colours.red, 3) +
  shape(box(-32, 38, 64, 17, 8), colours.red, 3) +
  stroke('M-16 42v9M0 42v9M16 42v9', 4, '#FFFFFF');
const camera =
  stroke('M-26 32L-16 48M26 32L16 48', 3) +
  shape(box(-22, 42, 44, 28, 6), '#6B6488', 3) +
  dot(0, 56, 11) +
  dot(0, 56, 7.5, '#9FE6F5') +
  dot(15, 49, 3, colours.red);

/** Off to the beach, the reef, the sights, the snow, a party. */
const outfits: [own: Person, gear: string][] = [
  [{ glasses: 'sun', hat: 'straw' }, garland],
  [{}, hibiscus + garland],
  [{}, snorkel],
  [{ glasses: 'sun', hat: 'cap', hatColour: colours.mint }, camera],
  [{ glasses: 'sun' }, earmuffs + scarf],
  [{ hat: 'party' }, garland],
  [{ glasses: 'sun' }, hibiscus + camera],
];

export function onHoliday(who: Person, i: number) {
  const [own, gear] = outfits[i % outfits.length];
  return person({ ...who, ...bare, face: 'laughing', ...own }) + gear;
}

export const sunburst = shape(star(12, 66, 0.76), colours.yellow, 3);
