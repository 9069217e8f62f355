/** The island, its dishes, and who they are called after. */
import { type AnimalName, animal, both, box, dot, fill, inked, person, puff, put, shape, stroke, type ThingName, thing, wash } from 'art';
import { band, times } from 'art/places/brush';
import { painted } from 'art/places/light';

const plate = <ellipse cy={26} rx={58} ry={20} {...inked('#FFFFFF', 5)} />;
const served = (name: ThingName, turn = 0) => plate + thing(name, { size: 80, y: -4, turn });
const heap = (one: string) => plate + put(one, { y: -12 }) + put(one, { x: -22, y: 14 }) + put(one, { x: 22, y: 14 });

const meatball = <circle r={22} {...inked('#B5602F', 5)} /> + dot(-7, -8, 5, '#E8A060');
const bun =
  both(shape('M3 -12Q2 -36 13 -32Q20 -24 14 -10Z', '#FFD0DC', 4)) +
  <ellipse rx={22} ry={17} {...inked('#FFF8EC', 4)} /> +
  both(dot(8, -1, 3, '#F2545B'));
const tofu =
  shape(box(-20, -15, 40, 30, 6), '#F5C060', 4) + dot(0, 4, 6, '#B5602F') + [-9, 0, 9].map((x) => dot(x, -6, 3, '#B5602F')).join('');
const mushroom = shape(box(-7, 0, 14, 20, 5), '#FFF8EC', 4) + shape('M-23 4C-22 -28 22 -28 23 4Z', '#C98A4B', 4);
const ear = shape('M-20 14Q-14 -12 0 -22Q14 -12 20 14Q0 22 -20 14Z', '#F5D9A0', 4) + fill('M-9 10L0 -10L9 10Z', '#D9965B');

/** Around 0, 0, some 84 units large. */
const beast = (name: AnimalName, scale = 0.4) => animal(name, { scale, y: 42, face: 'happy' });
const small = (name: ThingName) => thing(name, { size: 78 });

export const dishes = [
  { dish: heap(meatball), guest: beast('lion', 0.33), cell: [1, 2] },
  { dish: served('spaghetti'), guest: small('ant'), cell: [0, 1] },
  { dish: plate + animal('fish', { scale: 0.66, y: 32, face: 'sleepy' }), guest: small('squirrel'), cell: [2, 2] },
  { dish: heap(thing('pepper', { size: 50 })), guest: beast('tiger', 0.33), cell: [0, 3] },
  { dish: served('noodles'), guest: beast('dragon', 0.28), cell: [1, 0] },
  { dish: heap(ear), guest: beast('cat'), cell: [0, 0] },
  { dish: served('pretzel'), guest: small('butterfly'), cell: [2, 1] },
  { dish: heap(mushroom), guest: beast('monkey', 0.35), cell: [2, 0] },
  { dish: heap(bun), guest: beast('rabbit', 0.33), cell: [1, 1] },
  { dish: served('stew'), guest: small('snail'), cell: [0, 4] },
  { dish: served('pudding'), guest: beast('turtle', 0.42), cell: [1, 4] },
  { dish: heap(tofu), guest: beast('bear', 0.33), cell: [1, 3] },
  { dish: served('waffle'), guest: beast('bee', 0.5), cell: [2, 3] },
  { dish: served('bacon', 40), guest: '', cell: [0, 2] },
].map(({ cell: [column, row], ...rest }) => ({ ...rest, x: 138 + column * 237, y: 318 + row * 170 + (column === 1 ? 16 : 0) }));

export const couple = (face: 'begging' | 'laughing', scale: number) =>
  person({ who: 'otto', crop: 'bust', face, scale, x: -80 * scale }) + person({ who: 'gina', crop: 'bust', face, scale, x: 80 * scale });

export const boat = shape('M-104 -12H104Q90 34 56 36H-56Q-90 34 -104 -12Z', '#C98450') + stroke('M-88 10H88', 4, '#96602F');

const fields = ['#BFE39A', '#F5DC8C', '#A8DDB8', '#F7C9A0', '#D6E88F'];
const coast = (grown: number) => dishes.map(({ x, y }) => puff(x, y + 6, 128 + grown, 92 + grown, 9, x + y));

export const island = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1734, wash(['#7FD4F0', '#4FB0E0']))}
    {times(60, (i) => stroke(`M${-170 + ((i * 397) % 1060)} ${-180 + i * 29}q14 -12 28 0t28 0`, 4, '#C4EEFA'))}
    {coast(30).map((outline) => fill(outline, '#B4EAF5'))}
    {coast(14).map((outline) => fill(outline, '#FFF0C4'))}
    {coast(0).map((outline, i) => fill(outline, fields[i % 5]) + stroke(outline, 3, '#FFF8E0'))}
  </>
));
