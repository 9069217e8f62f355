/** What walks at midnight. A new one is an entry here. */
import { both, dot, fill, ink, limb, solid } from '../base';
import type { Creature } from './creature';
import { eyes, mouth, shine } from './faces';
import type { Limb, Limbs } from './limbs';

/** The same limb on both sides. */
const pair = (name: string, right: Limb): Limbs => ({ [`${name}Left`]: { ...right, flip: true }, [`${name}Right`]: right });

export const spooks = {
  ghost: {
    colour: '#EAF4FF',
    moves: 'stands',
    tall: 200,
    face: 'silly',
    parts: (c, pose) => ({
      body: { on: 'whole', joint: [0, -90] },
      ...pair('arm', { on: 'body', joint: [54, -108], art: limb(pose === 'cheer' ? 'M50 -104L86 -160' : 'M50 -104L92 -124', c, 28) }),
      trunk: {
        on: 'body',
        art: (
          <>
            {solid(
              'M0 -200C52 -200 72 -150 70 -100C70 -60 84 -30 78 -10C66 0 56 -14 44 -20C30 -6 16 0 2 -18C-14 0 -28 -4 -42 -20C-54 -8 -68 0 -78 -12' +
                'C-82 -34 -70 -60 -70 -100C-72 -150 -52 -200 0 -200Z',
              c,
              shine(-38, -174),
            )}
            {both(fill('M48 -119L62 -125L66 -101L48 -92Z', c))}
            {both(<ellipse cx="44" cy="-110" rx="10" ry="7" fill="#FF6F7D" opacity="0.35" />)}
          </>
        ),
      },
      eyes: { on: 'body', art: (face) => eyes(face, { y: -142, gap: 21, r: 20, lid: c }) },
      mouth: { on: 'body', art: (face) => mouth(face, 0, -112, 1.2) },
    }),
  },
  skeleton: {
    colour: '#FFF6E2',
    moves: 'stands',
    tall: 206,
    parts: (c, pose) => ({
      body: { on: 'whole', joint: [0, -36] },
      ...pair('arm', {
        on: 'body',
        joint: [20, -88],
        art: limb(pose === 'cheer' ? 'M20 -88L58 -96L74 -138' : 'M20 -88L52 -70L60 -40', c, 15),
      }),
      ...pair('foot', { on: 'whole', joint: [12, -34], art: limb('M12 -34L20 -8H30', c, 15) }),
      trunk: {
        on: 'body',
        art:
          limb('M0 -96V-36', c, 15) +
          limb('M-24 -84Q0 -76 24 -84M-22 -66Q0 -58 22 -66M-16 -50Q0 -43 16 -50', c, 13) +
          limb('M-16 -34H16', c, 18),
      },
      head: {
        on: 'body',
        joint: [0, -104],
        art: (
          <>
            {solid(
              'M0 -206C44 -206 66 -182 64 -150C62 -132 50 -130 42 -124L40 -104Q0 -92 -40 -104L-42 -124C-50 -130 -62 -132 -64 -150' +
                'C-66 -182 -44 -206 0 -206Z',
              c,
              shine(-36, -184),
            )}
            {both(dot(24, -154, 24))}
            {fill('M-5 -126L0 -136L5 -126Z', ink)}
          </>
        ),
      },
      eyes: { on: 'head', art: (face) => eyes(face, { y: -154, gap: 24, r: 15, lid: ink, pen: c }) },
      mouth: { on: 'head', art: (face) => mouth(face, 0, -121, 0.75) },
    }),
  },
} satisfies Record<string, Creature>;
