/** Fish. A new one is an entry here. */
import { fill, shade, shape, solid } from '../base';
import type { Creature } from './creature';
import { eyes, mouth, shine, tinted } from './faces';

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
} satisfies Record<string, Creature>;
