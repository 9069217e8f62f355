/** Birds: one egg, parts from tables. A new one is an entry in `birds`. */
import { both, colours, dot, fill, put, shape, solid, stroke } from '../base';
import type { AnimalPose } from './bodies';
import { type AnimalFace, eyes, looks, shine, throat, tinted, tongue } from './faces';
import type { Limb, Limbs } from './limbs';

interface Bird {
  colour: string;
  wing: string;
  beak: keyof typeof beaks;
  /** Comb, crest or ears, and the tail; both lie behind the body. */
  top?: (b: Bird) => string;
  tail?: (b: Bird) => string;
  /** Drawn on the body and cut off at its edge. */
  mark?: string;
  size: number;
  face?: AnimalFace;
}

const comb = () => shape('M-24 -158C-40 -186 -14 -194 -8 -178C-8 -206 20 -206 18 -180C30 -198 50 -180 30 -156Z', colours.red);
const plumes = (upper: string, lower: string) =>
  shape('M-40 -40C-90 -30 -112 -70 -102 -104C-84 -104 -66 -86 -50 -60Z', upper) +
  shape('M-44 -36C-92 -14 -118 -34 -122 -62C-100 -68 -72 -62 -46 -50Z', lower);

export const birds = {
  chicken: {
    colour: '#FFF8EC',
    wing: '#F1DDCF',
    beak: 'peak',
    top: comb,
    tail: (b) => plumes(b.wing, b.colour),
    size: 0.95,
    face: 'silly',
  },
  rooster: {
    colour: '#E9803F',
    wing: '#B34A33',
    beak: 'peak',
    top: comb,
    tail: () => plumes('#2F8F83', '#3F6FB5'),
    size: 1.05,
    face: 'angry',
    mark: fill('M-80 -92L-54 -74L-36 -92L-18 -74L0 -92L18 -74L36 -92L54 -74L80 -92V-190H-80Z', '#FFC35C'),
  },
  chick: {
    colour: '#FFD84F',
    wing: '#FFBE3D',
    beak: 'peak',
    size: 0.55,
    top: (b) => shape('M-4 -160Q-22 -180 -14 -190Q-4 -186 2 -176Q4 -196 16 -194Q20 -176 8 -160Z', b.colour),
  },
  duck: {
    colour: '#DDB68C',
    wing: '#A97B5B',
    beak: 'bill',
    size: 0.9,
    tail: (b) => shape('M-50 -30C-90 -26 -104 -50 -104 -72Q-74 -70 -50 -54Z', b.wing),
    mark: fill('M-80 -84Q0 -66 80 -84V-190H-80Z', '#FFF') + fill('M-80 -94Q0 -76 80 -94V-190H-80Z', '#3FA872'),
  },
  bird: {
    colour: '#5BB4EE',
    wing: '#3C86CF',
    beak: 'peak',
    size: 0.55,
    top: (b) => shape('M-8 -160Q-34 -176 -30 -194Q-10 -190 -2 -178Q-2 -196 14 -200Q20 -176 10 -160Z', b.wing),
    tail: (b) => shape('M-50 -30L-112 -34Q-112 -58 -100 -66L-50 -58Z', b.wing),
    mark: <ellipse cx="8" cy="-30" rx="46" ry="42" fill="#EAF7FF" />,
  },
  owl: {
    colour: '#A9744F',
    wing: '#7E4F3D',
    beak: 'peak',
    size: 0.85,
    top: (b) => both(shape('M14 -152Q40 -160 54 -192Q64 -160 52 -128Z', b.wing)),
    mark: (
      <>
        <ellipse cy="-34" rx="44" ry="46" fill="#F2D3A4" />
        {both(dot(20, -122, 31, '#F2D3A4'))}
        {stroke('M-22 -54Q-14 -44 -6 -54M6 -54Q14 -44 22 -54M-8 -36Q0 -26 8 -36', 4)}
      </>
    ),
  },
  penguin: {
    colour: '#3E4675',
    wing: '#2E3460',
    beak: 'peak',
    size: 0.95,
    mark: <ellipse cy="-44" rx="48" ry="56" fill="#FFF" /> + both(<ellipse cx="20" cy="-118" rx="28" ry="33" fill="#FFF" />),
  },
} satisfies Record<string, Bird>;

/** The upper half of a beak, which hides the mouth's upper edge, and the lower half with the throat. */
const beaks = {
  peak: {
    upper: shape('M-19 4Q-4 -16 4 -16Q12 -14 23 4Q12 12 2 15Q-8 12 -19 4Z', colours.orange, 5),
    lower: shape('M-13 4Q-10 30 3 32Q16 28 17 4Z', throat, 5) + fill('M-5 18Q3 10 10 18Q8 27 3 27Q-3 26 -5 18Z', tongue),
  },
  bill: {
    upper: shape('M-34 8C-36 -2 -14 -4 -10 -12Q2 -20 14 -12C18 -4 40 -2 38 8Q30 18 2 16Q-26 18 -34 8Z', colours.orange, 5),
    lower: shape('M-24 8Q-20 32 2 33Q26 32 28 8Z', '#E07B2C', 5),
  },
};

/** A beak below the eyes, as the mouth of the others would be. */
function beak(kind: keyof typeof beaks, face: AnimalFace): string {
  const { upper, lower } = beaks[kind];
  const mood = looks[face].mouth;
  const side = kind === 'bill' ? 14 : 0;
  const out = shape('M-2 8Q-2 36 8 37Q19 36 15 6Z', tongue, 5);
  return (
    <>
      {mood === 'laugh' && put(lower, { scale: 1.25 })}
      {['smile', 'teeth', 'wobble', 'wail', 'yawn', 'lick'].includes(mood) && lower}
      {['lick', 'tongue'].includes(mood) && out}
      {upper}
      {mood === 'frown' && stroke(`M${-28 - side} 15Q${-27 - side} 7 ${-20 - side} 6M${24 + side} 6Q${31 + side} 7 ${32 + side} 15`, 4)}
      {mood === 'smirk' && stroke(`M${24 + side} 3Q${32 + side} 0 ${32 + side} -8`, 4)}
    </>
  );
}

const egg =
  'M2 -170C42 -170 54 -140 56 -110C60 -84 74 -68 72 -46C70 -18 40 -14 0 -14C-40 -14 -72 -18 -72 -46C-74 -68 -60 -84 -52 -110C-50 -140 -38 -170 2 -170Z';
const foot = 'M20 -16V-4M20 -6L8 -3M20 -6L34 -3';
const claw = (d: string) => stroke(d, 14) + stroke(d, 5, colours.orange);

/** How far the wings are raised, what the feet do (as drawn, and how far they turn), and how the whole bird lies or leans. */
interface Stance {
  wings: number;
  feet?: [left: number, right: number];
  whole?: Pick<Limb, 'at' | 'size'>;
}

const stances: Record<AnimalPose, Stance> = {
  stand: { wings: 0, feet: [0, 0] },
  run: { wings: -52, feet: [64, -46], whole: { at: [0, -4, 9] } },
  sit: { wings: 0, whole: { at: [0, 12] } },
  upright: { wings: -24, feet: [0, 0] },
  cheer: { wings: -118, feet: [0, 0] },
  lie: { wings: -44, whole: { at: [0, 8], size: [1.08, 0.8] } },
  back: { wings: -8, feet: [0, 0], whole: { at: [-80, -84, 97] } },
};

/** A bird; it stands on 0, 0. */
export function bird(b: Bird, pose: AnimalPose): Limbs {
  const { wings, feet, whole }: Stance = stances[pose];
  const skin = (face: AnimalFace) => tinted(b.colour, face);
  const sole = 'M30 -26C14 -26 12 -6 30 -4C48 -6 46 -26 30 -26Z';
  const wing = shape('M56 -88C80 -80 92 -50 84 -26C64 -24 50 -44 48 -68Z', b.wing);
  const leg = (turn: number, flip: boolean): Limb => ({ on: 'whole', joint: [20, -22], at: [0, 0, turn], flip, art: claw(foot) });
  return {
    whole: { ...whole },
    body: { on: 'whole', joint: [0, -20] },
    tail: { on: 'body', joint: [-46, -44], art: b.tail?.(b) ?? '' },
    ...(feet && { footLeft: leg(feet[0], true), footRight: leg(feet[1], false) }),
    top: { on: 'body', joint: [0, -160], art: b.top?.(b) ?? '' },
    trunk: { on: 'body', art: (face) => solid(egg, skin(face), (b.mark ?? '') + shine(-26, -150)) },
    wingLeft: { on: 'body', joint: [56, -80], at: [0, 0, -wings], flip: true, art: wing },
    wingRight: { on: 'body', joint: [56, -80], at: [0, 0, wings], art: wing },
    soles: { on: 'body', art: pose === 'sit' ? both(shape(sole, colours.orange, 5) + stroke('M24 -24V-16M30 -25V-16M36 -24V-16', 3)) : '' },
    head: { on: 'body', at: [4, -122] },
    eyes: { on: 'head', art: (face) => eyes(face, { y: 0, gap: 20, r: 19, lid: skin(face) }) },
    mouth: { on: 'head', at: [0, 26], art: (face) => beak(b.beak, face) },
  };
}
