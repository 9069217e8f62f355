/** Insects and spiders. A new one is an entry here. */
import { both, dot, fill, glow, ink, inked, shade, shape, solid, stroke } from '../base';
import type { Creature } from './creature';
import { eyes, looks, mouth, shine } from './faces';
import type { Limb, Limbs } from './limbs';

/** Two clear wings that beat about x, y. */
const wings = (x: number, y: number): Limbs => {
  const wing = (d: string, colour: string): Limb => ({
    on: 'body',
    joint: [x, y],
    art: <g fill-opacity="0.75">{shape(`M${x} ${y}${d}`, colour, 5)}</g>,
  });
  return {
    wingFar: wing('c-50 -10 -70 -50 -50 -66c26 -12 52 24 50 66Z', '#DDF3FF'),
    wingNear: wing('c-14 -46 8 -80 32 -74c22 14 0 56 -32 74Z', '#EEFAFF'),
  };
};

/** Thin legs, each turning where it begins: leg1 is the hindmost. */
const legs = (width: number, ...list: [x: number, y: number, rest: string][]): Limbs =>
  Object.fromEntries(
    list.map(([x, y, rest], i) => [`leg${i + 1}`, { on: 'body', joint: [x, y], art: stroke(`M${x} ${y}${rest}`, width) }]),
  );

export const insects = {
  bee: {
    colour: '#FFCB3D',
    moves: 'crawls',
    tall: 160,
    size: 0.6,
    parts: (c) => ({
      body: { on: 'whole', joint: [0, -56] },
      ...wings(-10, -94),
      sting: { on: 'body', art: shape('M-70 -60L-98 -56L-72 -42Z', ink) },
      trunk: {
        on: 'body',
        art: solid(
          'M0 -112C50 -112 80 -84 80 -56C80 -24 50 -4 0 -4C-50 -4 -80 -24 -80 -56C-80 -84 -50 -112 0 -112Z',
          c,
          <>
            {fill('M-56 -130Q-38 -56 -56 10H-34Q-16 -56 -34 -130ZM-14 -130Q2 -56 -14 10H6Q22 -56 6 -130Z', ink)}
            {shine(30, -98)}
          </>,
        ),
      },
      feelers: {
        on: 'body',
        joint: [44, -104],
        art: stroke('M34 -106Q34 -134 50 -138M54 -98Q62 -124 78 -122') + dot(51, -138, 6) + dot(79, -122, 6),
      },
      eyes: { on: 'body', art: (face) => eyes(face, { x: 42, y: -70, gap: 20, r: 19, lid: c }) },
      mouth: { on: 'body', art: (face) => mouth(face, 44, -44, 0.8) },
    }),
  },
  fly: {
    colour: '#5D6280',
    moves: 'crawls',
    tall: 160,
    size: 0.5,
    face: 'silly',
    parts: (c) => ({
      body: { on: 'whole', joint: [0, -50] },
      ...legs(7, [-40, -20, 'L-52 -2'], [-10, -12, 'L-14 0'], [24, -14, 'L32 0']),
      ...wings(-20, -86),
      trunk: {
        on: 'body',
        art: solid(
          'M-14 -96C30 -96 54 -76 54 -50C54 -22 30 -10 -14 -10C-60 -10 -84 -30 -84 -52C-84 -78 -60 -96 -14 -96Z',
          c,
          fill('M-60 -110Q-44 -52 -60 0H-46Q-30 -52 -46 -110ZM-30 -110Q-14 -52 -30 0H-16Q0 -52 -16 -110Z', shade(c, 0.5)),
        ),
      },
      head: {
        on: 'body',
        joint: [34, -56],
        art: solid('M46 -104C76 -104 92 -82 92 -60C92 -34 72 -20 46 -20C20 -20 2 -34 2 -60C2 -82 16 -104 46 -104Z', c),
      },
      eyes: { on: 'head', art: (face) => eyes(face, { x: 48, y: -78, gap: 25, r: 25, lid: c, white: '#FF8E7E' }) },
      mouth: { on: 'head', art: (face) => mouth(face, 48, -48, 0.8) },
    }),
  },
  mosquito: {
    colour: '#8B7BA8',
    moves: 'crawls',
    tall: 148,
    size: 0.6,
    face: 'smug',
    parts: (c) => ({
      body: { on: 'whole', joint: [10, -70] },
      ...legs(6, [-10, -60, 'L-44 -84L-60 -4'], [6, -56, 'L-8 -30L-24 0'], [20, -56, 'L38 -34L34 0']),
      ...wings(-4, -82),
      trunk: {
        on: 'body',
        art: solid(
          'M10 -88C34 -88 34 -54 8 -48C-30 -34 -74 -20 -104 -24C-92 -52 -30 -86 10 -88Z',
          c,
          fill('M-80 -80L-60 0H-46L-60 -80ZM-46 -90L-26 0H-12L-28 -90Z', '#F2545B'),
        ),
      },
      sting: { on: 'head', joint: [56, -60], art: shape('M56 -68L138 -16L62 -44Z', '#E9DDF2', 5) },
      head: {
        on: 'body',
        joint: [30, -70],
        art:
          solid('M44 -116C72 -116 88 -98 88 -78C88 -54 68 -44 44 -44C20 -44 2 -54 2 -78C2 -98 18 -116 44 -116Z', c, shine(20, -102)) +
          stroke('M34 -112Q30 -136 14 -142M52 -114Q58 -136 74 -140'),
      },
      eyes: { on: 'head', art: (face) => eyes(face, { x: 46, y: -88, gap: 20, r: 19, lid: c }) },
    }),
  },
  spider: {
    colour: '#5A4A78',
    moves: 'stands',
    tall: 130,
    size: 0.65,
    parts: (c) => {
      const right = legs(
        9,
        [36, -44, 'L66 -26L74 0'],
        [40, -56, 'L90 -54L108 0'],
        [40, -70, 'L98 -90L128 -22'],
        [38, -84, 'L84 -126L112 -70'],
      );
      const left = Object.fromEntries(Object.entries(right).map(([name, leg]) => [`${name}Left`, { ...leg, flip: true }]));
      return {
        body: { on: 'whole', joint: [0, -70] },
        ...left,
        ...right,
        trunk: {
          on: 'body',
          art: (
            <>
              {solid(
                'M0 -130C48 -130 68 -98 68 -70C68 -34 44 -14 0 -14C-44 -14 -68 -34 -68 -70C-68 -98 -48 -130 0 -130Z',
                c,
                <>
                  {fill('M-30 -140L0 -108L30 -140Z', '#F2545B')}
                  {shine(-40, -108)}
                </>,
              )}
              {both(<circle cx="46" cy="-98" r="9" {...inked('#FFF', 4)} />)}
              {both(dot(46, -98, 3.5))}
            </>
          ),
        },
        eyes: { on: 'body', art: (face) => eyes(face, { y: -76, gap: 21, r: 20, lid: c }) },
        mouth: {
          on: 'body',
          art: (face) =>
            mouth(face, 0, -48) + (['smile', 'smirk'].includes(looks[face].mouth) ? both(fill('M6 -45L10 -32L15 -46Z', '#FFF')) : ''),
        },
      };
    },
  },
  cockroach: {
    colour: '#A4583A',
    moves: 'crawls',
    tall: 150,
    size: 0.6,
    face: 'silly',
    parts: (c) => ({
      body: { on: 'whole', joint: [-20, -50] },
      ...legs(8, [-60, -30, 'L-84 -16L-92 0'], [-20, -26, 'L-30 -12L-28 0'], [20, -26, 'L30 -10L42 0']),
      trunk: {
        on: 'body',
        art: solid(
          'M-120 -36C-110 -82 -40 -96 16 -90C52 -84 60 -24 20 -18C-30 -10 -112 -12 -120 -36Z',
          c,
          <>
            {stroke('M-124 -40Q-40 -58 40 -52')}
            {stroke('M-20 -110Q4 -56 -20 0')}
            {shine(-40, -78)}
          </>,
        ),
      },
      feelers: {
        on: 'head',
        joint: [72, -96],
        art: stroke('M62 -100C60 -150 90 -160 120 -146M84 -96C96 -132 124 -132 140 -112'),
      },
      head: {
        on: 'body',
        joint: [40, -60],
        art: solid('M62 -110C92 -110 106 -90 106 -70C106 -46 88 -34 62 -34C36 -34 18 -46 18 -70C18 -90 34 -110 62 -110Z', glow(c, 0.18)),
      },
      eyes: { on: 'head', art: (face) => eyes(face, { x: 64, y: -82, gap: 19, r: 18, lid: c }) },
      mouth: { on: 'head', art: (face) => mouth(face, 64, -56, 0.8) },
    }),
  },
} satisfies Record<string, Creature>;
