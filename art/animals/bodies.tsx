/** Bodies of the animals on four legs: poses, tails and patterns. */
import { core, fill, limb, puff, shade, shape, solid, stroke } from '../base';
import { extras, head, type Part } from './heads';
import type { Kind } from './kinds';
import type { Limbs } from './limbs';
import { marks } from './marks';

/** From the hip (x, y) to the foot (x, y). */
type Leg = [number, number, number, number];

interface Stance {
  body: string;
  /** Patch on belly or chest: x, y and half its size. */
  belly?: [number, number, number, number];
  /** Where the legs part. */
  folds?: string;
  far: Leg[];
  near: Leg[];
  /** Where head and tail join the body, and how far they turn. */
  head: [number, number, number];
  tail: [number, number, number];
}

const sideBody = 'M-84 -80C-84 -112 -52 -116 -18 -115C22 -114 50 -110 50 -78C50 -48 26 -40 -16 -40C-58 -40 -84 -50 -84 -80Z';
const frontBody = 'M0 -112C34 -112 44 -84 52 -56C60 -28 40 -16 0 -16C-40 -16 -60 -28 -52 -56C-44 -84 -34 -112 0 -112Z';
export const poses = {
  stand: {
    body: sideBody,
    far: [
      [-40, -60, -38, -18],
      [38, -60, 42, -18],
    ],
    near: [
      [-62, -60, -64, -14],
      [16, -60, 16, -14],
    ],
    head: [38, -136, 0],
    tail: [-78, -92, 0],
  },
  run: {
    body: sideBody,
    far: [
      [-60, -60, -86, -24],
      [34, -62, 54, -24],
    ],
    near: [
      [-56, -62, -104, -48],
      [26, -62, 84, -46],
    ],
    head: [44, -140, -6],
    tail: [-78, -96, -20],
  },
  sit: {
    body: frontBody,
    belly: [0, -84, 20, 26],
    folds: 'M0 -14V-46M-30 -16Q-31 -34 -27 -46M30 -16Q31 -34 27 -46',
    far: [
      [-36, -20, -48, -14],
      [36, -20, 48, -14],
    ],
    near: [
      [-16, -44, -16, -14],
      [16, -44, 16, -14],
    ],
    head: [0, -138, 0],
    tail: [-44, -56, -10],
  },
  upright: {
    body: frontBody,
    belly: [0, -66, 30, 32],
    far: [
      [-40, -82, -68, -54],
      [40, -82, 68, -54],
    ],
    near: [
      [-22, -22, -25, -14],
      [22, -22, 25, -14],
    ],
    head: [0, -142, 0],
    tail: [-44, -40, 0],
  },
  cheer: {
    body: frontBody,
    belly: [0, -66, 30, 32],
    far: [
      [-36, -84, -78, -116],
      [36, -84, 78, -116],
    ],
    near: [
      [-22, -22, -25, -14],
      [22, -22, 25, -14],
    ],
    head: [0, -142, 4],
    tail: [-44, -40, 0],
  },
  lie: {
    body: 'M-90 -36C-90 -72 -56 -80 -18 -80C24 -80 56 -66 56 -34C56 -8 26 -4 -16 -4C-58 -4 -90 -6 -90 -36Z',
    far: [[50, -18, 92, -18]],
    near: [
      [-52, -16, -24, -14],
      [24, -16, 76, -14],
    ],
    head: [44, -66, 6],
    tail: [-82, -40, 0],
  },
  back: {
    body: 'M-84 -42C-84 -76 -52 -80 -18 -80C22 -80 50 -72 50 -40C50 -8 26 -4 -16 -4C-58 -4 -84 -12 -84 -42Z',
    far: [
      [-36, -62, -40, -108],
      [30, -62, 34, -106],
    ],
    near: [
      [-60, -62, -66, -106],
      [8, -62, 8, -108],
    ],
    head: [74, -70, 118],
    tail: [-80, -30, 20],
  },
} satisfies Record<string, Stance>;
export type AnimalPose = keyof typeof poses;

/** Tails start at 0, 0 and lie to the left, below the body. */
export const tails = {
  wag: (k: Kind) => limb('M12 6Q-18 -2 -22 -38', k.colour, 20),
  long: (k: Kind) => limb('M12 6C-40 4 -14 -44 -44 -58', k.colour, 17),
  curl: (k: Kind) => limb('M8 0C-14 2 -26 -14 -14 -20C-4 -24 -2 -6 -16 -4C-24 -4 -30 -10 -30 -18', k.colour, 11),
  tuft: (k: Kind) => (
    <>
      {limb('M12 2C-20 10 -42 -8 -36 -40', k.colour, 14)}
      {shape('M-44 -36Q-58 -56 -38 -78Q-18 -60 -28 -36Z', k.dark)}
    </>
  ),
  puff: (k: Kind) => shape(puff(-6, -4, 14, 13, 7), k.colour),
  thin: (k: Kind) => limb('M12 6C-40 16 -28 -30 -62 -20', k.light, 11),
  hook: (k: Kind) => limb('M12 6C-50 12 -62 -40 -34 -52C-14 -58 -12 -34 -28 -34', k.colour, 14),
  hair: (k: Kind) => solid('M12 -12C-30 -30 -52 10 -40 62C-26 56 -16 44 -10 30C-4 20 6 14 12 10Z', k.dark),
  brush: (k: Kind) =>
    solid(
      'M14 4C-10 22 -60 12 -62 -34C-62 -52 -54 -64 -48 -70C-20 -62 2 -36 14 -14Z',
      k.colour,
      fill('M-70 -30L-52 -44L-44 -34L-32 -48L-22 -44L-30 -90L-80 -80Z', k.light),
    ),
  arrow: (k: Kind) => (
    <>
      {limb('M16 0C-30 14 -20 -40 -54 -34', k.colour, 14)}
      {shape('M-46 -54L-82 -38L-50 -14Q-54 -34 -46 -54Z', k.dark)}
    </>
  ),
  ring: (k: Kind) => limb('M14 4C-26 4 -36 -46 -6 -48C14 -48 16 -24 0 -24', k.colour, 24),
  pompom: (k: Kind) => limb('M12 6Q-16 -6 -22 -40', k.colour, 12) + shape(puff(-24, -52, 17, 17, 7), k.dark),
  none: () => '',
} satisfies Record<string, (k: Kind) => string>;

/** A hoof at the end of a leg, turned with it. */
const hoof = ([x1, y1, x2, y2]: Leg, colour: string) => (
  <path
    d="M-10 -1H10V0A10 10 0 0 1 -10 0Z"
    fill={colour}
    transform={`translate(${x2} ${y2}) rotate(${Math.atan2(y2 - y1, x2 - x1) * 57.3 - 90})`}
  />
);

/** What the legs of a stance are called, so that movements find them. */
const legNames = (pose: AnimalPose): { far: string[]; near: string[] } => {
  if (pose === 'sit') return { far: ['footLeft', 'footRight'], near: ['pawLeft', 'pawRight'] };
  if (pose === 'upright' || pose === 'cheer') return { far: ['armLeft', 'armRight'], near: ['footLeft', 'footRight'] };
  if (pose === 'lie') return { far: ['frontFar'], near: ['hindNear', 'frontNear'] };
  return { far: ['hindFar', 'frontFar'], near: ['hindNear', 'frontNear'] };
};

/** A stance for the body of this kind. The feet stay on the ground; only who stands on four legs has them longer or shorter. */
function fitted({ long = 1, stout = 1, raised = 0 }: Kind, stance: Stance): Stance {
  const upright = stance.body === frontBody;
  const standing = stance.body === sideBody;
  const [wide, up] = [upright ? stout : long, standing ? raised : 0];
  const deep = standing ? stout : 1;
  const moved = (x: number, y: number): [number, number] => [Math.round(x * wide), Math.round(-78 + (y + 78) * deep - up)];
  const leg = ([x1, y1, x2, y2]: Leg): Leg => {
    const shift = upright && Math.abs(x1) < 30 ? 0 : Math.round(x1 * (wide - 1));
    return [x1 + shift, y1 - up, x2 + shift, y2];
  };
  const joint = ([x, y, turn]: Stance['head']): Stance['head'] => [Math.round(x * wide), y - up, turn];
  return {
    ...stance,
    body: stance.body.replace(/(-?\d+) (-?\d+)/g, (_, x, y) => moved(+x, +y).join(' ')),
    far: stance.far.map(leg),
    near: stance.near.map(leg),
    head: joint(stance.head),
    tail: joint(stance.tail),
  };
}

/** An animal on four legs; it stands on 0, 0 and looks to the right. */
export function fourLegs(k: Kind, pose: AnimalPose): Limbs {
  const { body, belly, folds, far, near, head: neck, tail } = fitted(k, poses[pose]);
  const width = 26;
  const upright = poses[pose].body === frontBody;
  const raised = poses[pose].body === sideBody ? (k.raised ?? 0) : 0;
  const colour = k.legs ?? k.colour;
  const path = ([x1, y1, x2, y2]: Leg) => `M${x1} ${y1}L${x2} ${y2}`;
  const wool = puff(upright ? 0 : -18, pose === 'lie' || pose === 'back' ? -44 : -72 - raised, upright ? 46 : 68, 42, 12);
  const patch = belly && k.light !== k.colour && (
    <ellipse cx={belly[0]} cy={belly[1]} rx={belly[2]} ry={belly[3]} fill={k.light} fill-opacity="0.85" />
  );
  const pattern = k.mark ? <g transform={`translate(0 ${-raised})`}>{marks[k.mark].body(k)}</g> : '';
  const names = legNames(pose);
  const legs = (list: Leg[], called: string[], paint: string, hooves?: string): Limbs =>
    Object.fromEntries(
      list.map((l, i) => [
        called[i],
        { on: 'body', joint: [l[0], l[1]], art: limb(path(l), paint, width) + (hooves ? hoof(l, hooves) : '') },
      ]),
    );
  const nearLegs = legs(near, names.near, colour, k.hooves);
  /** Legs of the body's colour grow out of it without a line; others stand before it. */
  const grown: Limbs = Object.fromEntries(
    near.map((l, i) => [
      `${names.near[i]}.skin`,
      {
        on: names.near[i],
        joint: [l[0], l[1]],
        art: core(path(l), k.colour, width) + (k.hooves ? hoof(l, k.hooves) : ''),
      },
    ]),
  );
  const extra: Part = k.extra ? extras[k.extra] : {};
  return {
    body: { on: 'whole', joint: upright ? [0, -60] : [-18, pose === 'stand' || pose === 'run' ? -78 - raised : -40] },
    wings: { on: 'body', at: neck, art: extra.back?.(k) ?? '' },
    tail: { on: 'body', at: tail, art: tails[k.tail](k) },
    ...legs(far, names.far, shade(colour, 0.18), k.hooves && shade(k.hooves, 0.18)),
    ...((!k.legs || !upright) && nearLegs),
    trunk: { on: 'body', art: solid(k.woolly ? wool : body, k.colour, pattern + (patch || '')) },
    ...(!k.legs && grown),
    ...(k.legs && upright && nearLegs),
    folds: { on: 'body', art: folds && !k.legs ? stroke(folds) : '' },
    ...head(k, neck),
  };
}
