/** Fish. A new one is an entry here. */
import { fill, shade, shape, solid, stroke } from '../base';
import type { Creature } from './creature';
import { eyes, gapes, looks, mouth, shine, throat, tinted, tongue } from './faces';

/** The mouth of the shark. */
const jaws =
  shape('M28 -56Q80 -48 110 -62Q96 -14 62 -16Q32 -20 28 -56Z', throat, 5) +
  fill(
    'M32 -54L42 -38L52 -52L62 -36L72 -52L82 -38L92 -56L100 -44L106 -60Q70 -50 32 -54ZM40 -30L48 -38L56 -18ZM66 -17L74 -30L82 -20Z',
    '#FFF',
  );
const shut = {
  smirk: shape('M78 -42L84 -28L92 -47Z', '#FFF', 4) + stroke('M30 -50Q70 -30 104 -58M100 -66Q108 -62 108 -54'),
  frown: shape('M48 -42L54 -28L62 -46Z', '#FFF', 4) + stroke('M32 -32Q62 -58 100 -46'),
};

export const swimmers = {
  fish: {
    colour: '#FF9F3F',
    moves: 'swims',
    tall: 132,
    size: 0.7,
    parts: (c) => ({
      body: { on: 'whole', joint: [0, -64] },
      tail: { on: 'body', joint: [-66, -64], art: shape('M-52 -64L-112 -112Q-96 -64 -112 -16Z', shade(c, 0.15)) },
      crest: { on: 'body', joint: [0, -110], art: shape('M-36 -104Q-10 -146 40 -132L34 -108Z', shade(c, 0.15)) },
      trunk: {
        on: 'body',
        art: (face) =>
          solid(
            'M-74 -64C-50 -112 40 -134 84 -70C88 -64 88 -58 84 -52C44 8 -50 -12 -74 -64Z',
            tinted(c, face),
            <>
              {fill('M-46 -130Q-20 -64 -46 10H-24Q4 -64 -24 -130Z', '#FFF6E4')}
              {shine(10, -104)}
            </>,
          ),
      },
      fin: { on: 'body', joint: [-4, -40], art: shape('M-8 -46Q-40 -44 -42 -16Q-14 -14 4 -32Z', shade(c, 0.15)) },
      eyes: { on: 'body', art: (face) => eyes(face, { x: 36, y: -78, gap: 19, r: 19, lid: tinted(c, face) }) },
      mouth: { on: 'body', art: (face) => mouth(face, 44, -51, 0.8) },
    }),
  },
  shark: {
    colour: '#6F93B8',
    moves: 'swims',
    tall: 184,
    size: 1.1,
    face: 'angry',
    parts: (c) => ({
      body: { on: 'whole', joint: [0, -74] },
      tail: { on: 'body', joint: [-110, -70], art: shape('M-100 -70L-164 -132Q-146 -74 -160 -22Z', c) },
      crest: { on: 'body', art: shape('M-40 -120Q-30 -176 14 -184Q10 -150 34 -118Z', c) },
      trunk: {
        on: 'body',
        art: solid(
          'M-122 -70C-70 -130 60 -152 116 -86C122 -76 120 -66 110 -58C60 8 -70 0 -122 -70Z',
          c,
          <>
            {fill('M-130 -60Q0 -40 130 -66V20H-130Z', '#F3F7FB')}
            {shine(30, -120)}
          </>,
        ),
      },
      mouth: {
        on: 'body',
        art: (face) => (
          <>
            {gapes(face) || face === 'happy' ? jaws : shut[looks[face].mouth === 'smirk' ? 'smirk' : 'frown']}
            {looks[face].mouth === 'tongue' && shape('M52 -46Q50 -16 62 -14Q75 -16 72 -48Z', tongue, 5)}
          </>
        ),
      },
      gills: { on: 'body', art: stroke('M-6 -84Q-16 -70 -8 -56M-22 -82Q-32 -70 -24 -56', 4.5) },
      fin: { on: 'body', joint: [4, -32], art: shape('M-14 -38Q-40 -34 -54 2Q-20 0 14 -26Z', c) },
      eyes: { on: 'body', art: (face) => eyes(face, { x: 62, y: -88, gap: 19, r: 18, lid: c }) },
    }),
  },
} satisfies Record<string, Creature>;
