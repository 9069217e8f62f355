/** A parcel, what comes out of it, and who comes with the last thing. */
import {
  both,
  box,
  colours,
  effect,
  fill,
  ink,
  inked,
  inside,
  limb,
  type Person,
  piece,
  put,
  rigOf,
  shadow,
  solid,
  stroke,
  thing,
} from 'art';
import { photo as family } from './city';

/**
 * Draws a parcel in two layers, the presents, and a rigged man with a camera. The back of the
 * parcel and its front are separate, so a present drawn between them seems to rise out of the box.
 * The presents sit around their own origins and are placed by whoever uses them; afterwards.tsx
 * shows some of them again at a smaller size. The framed family comes from city.tsx, and the
 * camera in the man's hands is the same drawing as the exported one.
 */
const flap = (side: number) => `M${side * 98} -74L${side * 136} -100L${side * 106} -116L${side * 72} -76Z`;
/**
 * The opening's lower edge runs from -98 to 98 at y -74, just like the top of parcelFront. Move
 * one and the other has to follow, or a gap shows.
 */
export const parcel = (
  <>
    {shadow(104, 0, 2, 0.36)}
    {solid('M-98 -74L-78 -100H78L98 -74Z', '#9A6238')}
    {solid(flap(-1), '#F6C27E')}
    {solid(flap(1), '#F6C27E')}
  </>
);
/** Whatever comes out still stands behind it. */
export const parcelFront = solid('M-98 -74H98L86 0H-86Z', '#E9A860', fill('M-17 -80H17V10H-17Z', '#F2545B'));

/**
 * The upright note comes last, so it lies on top of the two that lean outwards.
 */
const notes = [
  { x: -34, y: 10, turn: -24 },
  { x: 34, y: 8, turn: 22 },
  { x: 0, y: 2, turn: 0 },
];
const banknotes = notes.map((where) => put(piece('bankNote', { colour: '#8EDB8A', y: 46 }), { ...where, scale: 0.78 })).join('');
export const money = (
  <>
    {banknotes}
    {effect('sparkles', { x: 70, y: -40, scale: 0.5 })}
    {effect('sparkles', { x: -76, y: -30, scale: 0.4, flip: true })}
  </>
);

/**
 * The frame is 14 wide on all four sides. The opening's line is drawn after the clipped picture,
 * so the clip can't shave off its inner half.
 */
export const photo = (
  <>
    {solid(box(-64, -52, 128, 104, 8), '#E9B44C')}
    {inside(box(-50, -38, 100, 76, 3), fill('M-52 -40H52V40H-52Z', '#BFE6F5') + family)}
    {stroke(box(-50, -38, 100, 76, 3), 5)}
  </>
);

/** A bowl with more on it than in it. */
export const meal = (
  <>
    {thing('drumstick', { x: -34, y: -40, size: 92, turn: -14 })}
    {thing('corn', { x: 36, y: -38, size: 84, turn: 20 })}
    {solid('M-40 -8C-46 -34 -26 -46 -8 -40C8 -52 38 -38 40 -8Z', '#FFFFFF')}
    {solid('M-62 -10H62Q58 44 24 46H-24Q-58 44 -62 -10Z', '#F2545B', stroke('M-50 12Q0 26 50 12', 5, '#FFD7A8'))}
  </>
);

const brick = solid(box(-32, -16, 64, 32, 5), '#E0775A', stroke('M-18 -4H-4M6 6H18', 4, '#B9543F'));
/**
 * Entries are x, y and turn, from the bottom up. Bricks are 64 by 32 and the lower pair sits 68
 * apart, which leaves a gap of 4.
 */
const pile = [
  [-34, 26, 0],
  [34, 26, 0],
  [-34, -8, 0],
  [32, -8, 0],
  [2, -42, -4],
];
export const bricks = pile.map(([x, y, turn]) => put(brick, { x, y, turn })).join('');

export const phone = thing('phone', { size: 124, turn: 10 });
export const books = thing('books', { size: 128 });

export const sickle = (
  <g transform="rotate(18)">
    {solid('M-8 -16C-18 -84 40 -122 84 -78C44 -92 8 -70 12 -18Z', '#DCE3F0', stroke('M2 -30C2 -70 34 -92 66 -86', 5, '#FFFFFF'))}
    {limb('M2 -18L0 48', '#B9784A', 21)}
    {limb('M-3 -14H8', colours.yellow, 15)}
  </g>
);

export const videoCamera = (
  <>
    {solid(box(-46, -34, 92, 62, 10), '#5B5480')}
    {solid('M46 -18L78 -34V30L46 14Z', '#6E669A')}
    <ellipse cx="78" cy="-2" rx="11" ry="33" {...inked('#BFE6F5')} />
    {both(<circle cx="24" cy="-54" r="23" {...inked('#7A72A8')} />)}
    {both(<circle cx="24" cy="-54" r="7" fill={ink} />)}
    <circle cx="-28" cy="-16" r="7" fill={colours.red} />
    {stroke('M-30 10H20', 5, '#8E86C8')}
    {limb('M-10 30V44', '#5B5480', 18)}
  </>
);

/** There is a programme in everything. */
const crew: Person = {
  age: 'man',
  build: 'big',
  hat: 'cap',
  hatColour: colours.green,
  beard: 'goatee',
  hairColour: '#6B4630',
  face: 'laughing',
  eyes: 'open',
  scale: 0.62,
  top: { kind: 'builder', colour: '#6E7FC8', second: '#FFE9C0' },
  bottom: { kind: 'trousers', colour: '#4D4A78' },
  holds: put(videoCamera, { x: 8, y: -34, scale: 1.15 }),
  pose: {
    arms: [
      [26, 120],
      [64, 74],
    ],
    hands: ['open', 'fist'],
    legs: [
      [6, 0],
      [6, 0],
    ],
    turn: 0.8,
  },
};
/**
 * The rig offers two animations under fixed names: talking as the first, idling as the second.
 */
export const cameraMan = rigOf(crew, { names: { animation: 'talk', animation2: 'idle' }, scale: crew.scale });
export const hisShadow = shadow(96);
