/** Ten years later. One of them came back with a stethoscope, the other one with a diploma, or what the goat left of it. */
import { animalRig, bold, colours, fill, inked, type Person, piece, put, rigOf, shadow, solid, stroke } from 'art';
import { halo, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { air, ground, hill, sky } from 'art/places/nature';
import { bush, grass, tree, woods } from 'art/places/plants';
import { fence, house, lane, skyline } from 'art/places/town';
import * as city from './city';
import * as gifts from './gifts';
import { granny, villageBoy } from './village';

/**
 * Builds the closing scene: a morning village painted back to front, and the figures and props
 * that go before it. People and animals become animated rigs, while things like the mansion, the
 * nest and the bears are still drawings. Much is borrowed: the doctor and the bears come from
 * city.tsx, the presents from gifts.tsx, and granny and a hair colour from village, so a change
 * there shows here too. One torn sheet, drawn by half, is shared between the graduate's hand and
 * the goat's head.
 */
export const village = painted('morning', 'outdoors', () => (
  <>
    {sky({ horizon: 780, seed: 3 })}
    {skyline(770, 300, { far: 0.72, seed: 4, to: 420 })}
    {hill(700, 90, '#8CC79A', { far: 0.5, seed: 6 })}
    {woods(800, 110, '#5AAE74', { far: 0.4, seed: 3 })}
    {ground(806, '#8FD06A')}
    {house(-70, 850, 250, 250, { wall: '#FFE9C8', roof: '#8C7BD8', floors: 2 })}
    {house(560, 850, 260, 230, { wall: '#F5B79A', roof: '#EDBB55', floors: 2 })}
    {tree(330, 826, 190, { seed: 4, far: 0.2 })}
    {bush(200, 866, 110, { seed: 4 })}
    {bush(540, 862, 100, { seed: 6 })}
    {lane(380, 812, { near: 900 })}
    {fence(920, '#FFF6E4', { height: 66, to: 70 })}
    {fence(920, '#FFF6E4', { height: 66, from: 690 })}
    {grass(900, '#62B552', { flowers: ['#FFE27A', '#FF9DB5', '#FFFFFF'] })}
    {halo(370, 800, 520, '#FFF3C0', 0.55, 400)}
    {air()}
    {vignette(0.2)}
  </>
));

/**
 * The scale is read from the same person the rig is built from, so the two can't drift apart.
 */
export const doctor = rigOf(city.doctor, { names: { animation: 'idle' }, scale: city.doctor.scale });

/** Torn in two: the right half and the left one. */
const half = (side: number) => (
  <g transform={side < 0 ? 'scale(-1 1)' : undefined}>
    {solid('M56 -17V17L6 17L-2 10L6 2L-4 -6L4 -17Z', '#FFF6DE', fill('M20 -20H34V20H20Z', '#F2545B'), 5)}
    <ellipse cx="56" rx="6" ry="17" {...inked('#F0DDB4', 5)} />
  </g>
);

/**
 * The cord is stroked twice along one path, 9 wide and then 4 wide in yellow, which leaves a 2.5
 * rim on both sides. The tassel comes last and hides the cord's end.
 */
const gownHat = (
  <>
    {fill('M-78 -66C-80 -98 80 -98 78 -66L80 -46Q0 -74 -80 -46Z', '#3F3A78')}
    {fill('M0 -154L132 -112L0 -74L-132 -112Z', '#544E9A')}
    <path d="M0 -113Q70 -108 104 -96V-48" fill="none" stroke-width="9" />
    <path d="M0 -113Q70 -108 104 -96V-48" fill="none" stroke="#FFD34E" stroke-width="4" />
    <path d="M95 -50H113L118 -14H90Z" fill="#FFD34E" stroke-width="5" />
  </>
);
const scholar: Person = {
  age: 'teenboy',
  skin: 'tan',
  hair: 'messy',
  hairColour: villageBoy.hairColour,
  face: 'laughing',
  scale: 1.02,
  nose: 'button',
  top: { kind: 'robe', colour: '#544E9A', second: colours.yellow },
  holds: put(half(1), { y: -66, turn: 100, scale: 1.2 }),
  pose: {
    arms: [
      [50, 24],
      [34, 120],
    ],
    hands: ['mitten', 'fist'],
    legs: [
      [5, 0],
      [5, 0],
    ],
    turn: -0.4,
    head: -3,
  },
};
/**
 * The hat hangs on the head bone, so it follows the head in the idle animation. Its place under
 * the brows keeps the cap's edge from covering them.
 */
export const graduate = rigOf(scholar, {
  names: { animation: 'idle' },
  slots: {
    gownHat: { bone: 'head', y: -104, under: 'brows', svg: gownHat },
  },
  scale: scholar.scale,
});

/**
 * Granny is spread first, so the fields after her win. The pose is a named one here, not a set of
 * angles, and replaces hers whole.
 */
const inArmchair: Person = {
  ...granny,
  face: 'laughing',
  eyes: 'happy',
  scale: 0.9,
  top: { kind: 'cardigan', colour: '#E0608A', second: '#FFF3DC' },
  bottom: { kind: 'skirt', colour: '#8F7BC8' },
  shoes: '#F2545B',
  pose: 'chair',
  turn: 0,
};
/** Her feet don't reach the ground. */
export const dame = rigOf(inArmchair, { names: { animation: 'idle' }, scale: inArmchair.scale });
export const armchair = shadow(150) + bold(piece('armchair', { colour: '#5FBF8A' }), 0.94);

/** It sits on what it has earned. */
export const nest = [-44, -16, 14, 42]
  .map((x, i) => put(piece('bankNote', { colour: '#8EDB8A', y: 46 }), { x, y: (i % 2) * 6, turn: i * 24 - 36, scale: 0.44 }))
  .join('');
export const hen = animalRig('chicken', { face: 'smug', names: { animation: 'idle' }, scale: 0.62 });
export const chick = animalRig('chick', { names: { animation: 'idle' }, scale: 0.9 });
/**
 * The mirrored half is tied to the head bone, so the paper moves with the head while the goat
 * eats.
 */
export const goat = animalRig('goat', {
  face: 'smug',
  names: { animation: 'eat' },
  slots: { diploma: { bone: 'head', svg: put(half(-1), { x: 58, y: 26, turn: 14, scale: 0.9 }) } },
});
export const itsShadow = shadow(80);

/** A mansion, as promised. */
const rows = [0, 1, 2, 3, 4]
  .map((row) => `M-56 ${-18 - row * 20}H56${[-40, 0, 40].map((x) => `M${x + (row % 2) * 20} ${-18 - row * 20}v20`).join('')}`)
  .join('');
/**
 * In rows the courses lie 20 apart, from y -18 up to -98, and odd ones shift their upright joints
 * by 20: -40, 0, 40 becomes -20, 20, 60. The roof is drawn after the wall because its lower edge
 * at -98 has to cover the wall's top at -104.
 */
export const mansion = (
  <>
    {shadow(74)}
    {solid('M-54 0V-104H54V0Z', '#E0775A', stroke(rows, 3, '#F6D9C0'))}
    {solid(
      'M-76 -98L0 -164L76 -98Z',
      '#F0C574',
      stroke('M-48 -108L-40 -122M-16 -108L-12 -136M18 -108L14 -138M48 -108L40 -122', 4, '#C98F4A'),
    )}
    {solid('M-24 0V-34C-24 -66 24 -66 24 -34V0Z', '#6B3F3A')}
  </>
);

/** The teddies have found other work. */
export const bears = (
  <>
    {shadow(100, 116, 1270)}
    {put(gifts.books, { x: 82, y: 1262, scale: 0.8 })}
    {put(city.fatherBear, { x: 82, y: 1226, scale: 0.56 })}
    {put(city.motherBear, { x: 168, y: 1268, scale: 0.62 })}
    {put(gifts.videoCamera, { x: 122, y: 1196, scale: 0.5 })}
  </>
);
export const picnic = put(gifts.meal, { scale: 0.7 });
/**
 * This turn adds to the 18 degrees already inside the drawing.
 */
export const sickle = put(gifts.sickle, { scale: 0.7, turn: 50 });
