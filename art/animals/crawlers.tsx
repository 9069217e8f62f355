/** Frogs and reptiles. A new one is an entry here. */
import { both, dot, fill, inked, inside, limb, line, shade, shape, solid, stroke } from '../base';
import type { Creature } from './creature';
import { type AnimalFace, eyes, gapes, looks, mouth, shine, throat, tinted, tongue } from './faces';

export const crawlers = {
  frog: {
    colour: '#6CC551',
    moves: 'stands',
    tall: 150,
    size: 0.8,
    parts: (c, pose) => {
      const arm = { on: 'body', joint: [26, -36] as const, art: limb('M26 -32V-12H36', c, 20) };
      const raised = { on: 'body', joint: [60, -68] as const, art: limb('M62 -70L100 -112', c, 20) };
      const leg = {
        on: 'whole',
        joint: [52, -18] as const,
        art: shape('M34 -20C60 -70 96 -50 88 -14Z', shade(c, 0.12)) + limb('M62 -12H98', shade(c, 0.12), 20),
      };
      return {
        body: { on: 'whole', joint: [0, -10] },
        ...(pose === 'cheer' && { armLeft: { ...raised, flip: true }, armRight: raised }),
        footLeft: { ...leg, flip: true },
        footRight: leg,
        trunk: {
          on: 'body',
          art: (
            <>
              {both(<circle cx="36" cy="-122" r="29" {...inked(c)} />)}
              {solid(
                'M0 -124C56 -124 84 -96 80 -68C74 -46 62 -40 58 -24C52 -8 24 -8 0 -8C-24 -8 -52 -8 -58 -24C-62 -40 -74 -46 -80 -68' +
                  'C-84 -96 -56 -124 0 -124Z',
                c,
                <>
                  <ellipse cy="-12" rx="44" ry="30" fill="#E4F5A8" />
                  {shine(-54, -104)}
                </>,
              )}
              {both(dot(36, -122, 26, c))}
            </>
          ),
        },
        ...(pose !== 'cheer' && { armLeft: { ...arm, flip: true }, armRight: arm }),
        eyes: { on: 'body', art: (face) => eyes(face, { y: -124, gap: 36, r: 20, lid: c }) },
        mouth: { on: 'body', art: (face) => mouth(face, 0, -86, 1.5) },
      };
    },
  },
  snake: {
    colour: '#7CC24B',
    moves: 'crawls',
    tall: 216,
    size: 0.9,
    face: 'smug',
    parts: (c) => ({
      tail: { on: 'whole', joint: [-60, -20], art: limb('M-60 -20Q-104 -8 -112 -42', c, 20) },
      coil: {
        on: 'whole',
        joint: [0, -28],
        art: solid(
          'M-84 -28C-84 -56 84 -56 84 -28C84 2 -84 2 -84 -28Z',
          c,
          fill('M-60 -60L-44 -30L-28 -60ZM-12 -60L4 -26L20 -60ZM36 -60L52 -30L68 -60Z', '#3F8F4E'),
        ),
      },
      body: { on: 'whole', joint: [0, -56], art: limb('M0 -56C-44 -96 34 -112 12 -146', c, 36) },
      coilTop: {
        on: 'whole',
        joint: [0, -62],
        art: solid(
          'M-58 -62C-58 -88 58 -88 58 -62C58 -34 -58 -34 -58 -62Z',
          c,
          fill('M-40 -90L-26 -62L-12 -90ZM4 -90L18 -60L32 -90Z', '#3F8F4E'),
        ),
      },
      head: {
        on: 'body',
        joint: [14, -140],
        art: (face) =>
          solid(
            'M14 -216C54 -216 78 -186 78 -160C78 -134 48 -122 14 -122C-20 -122 -50 -134 -50 -160C-50 -186 -26 -216 14 -216Z',
            tinted(c, face),
            shine(-18, -194),
          ),
      },
      eyes: { on: 'head', art: (face) => eyes(face, { x: 16, y: -168, gap: 20, r: 19, lid: tinted(c, face) }) },
      tongue: { on: 'head', joint: [26, -138], art: limb('M26 -138Q50 -136 62 -116L58 -104M62 -116L74 -110', '#FF5D6E', 9) },
      mouth: { on: 'head', art: (face) => mouth(face, 16, -144, 0.8) },
    }),
  },
  crocodile: {
    colour: '#5FAE57',
    moves: 'crawls',
    tall: 144,
    parts: (c) => {
      const open = (face: AnimalFace) => gapes(face);
      const lifted = (face: AnimalFace, art: string) => <g transform={open(face) ? 'rotate(-15 30 -70)' : undefined}>{art}</g>;
      const leg = (x: number, d: string, colour = c) => ({ on: 'whole', joint: [x, -36] as const, art: limb(d, colour, 24) });
      return {
        hindFar: leg(-44, 'M-44 -30L-38 -14H-28', shade(c, 0.18)),
        frontFar: leg(44, 'M44 -30L50 -14H60', shade(c, 0.18)),
        body: { on: 'whole', joint: [-20, -30] },
        trunk: {
          on: 'body',
          art: (
            <>
              {shape('M-60 -74L-50 -96L-38 -78L-26 -98L-14 -78L-2 -98L10 -78L22 -98L34 -74Z', shade(c, 0.3))}
              {solid(
                'M-104 -56C-104 -78 -84 -81 -64 -82C-20 -86 60 -90 66 -52C66 -18 20 -18 -30 -18C-70 -17 -104 -20 -104 -56Z',
                c,
                fill('M-150 -30Q-40 -40 70 -30V0H-150Z', '#E6F0A4'),
              )}
            </>
          ),
        },
        // It grows out of the body, so its line stays open there.
        tail: {
          on: 'body',
          joint: [-96, -50],
          art: (
            <>
              {inside(
                'M-206 -74C-168 -52 -138 -78 -76 -83V-18C-130 -17 -186 -22 -206 -74Z',
                fill('M-220 -100H-60V0H-220Z', c),
                fill('M-220 -26Q-140 -32 -60 -31V0H-220Z', '#E6F0A4'),
              )}
              {stroke('M-76 -83C-138 -78 -168 -52 -206 -74C-186 -22 -130 -17 -76 -18', line)}
            </>
          ),
        },
        hindNear: leg(-54, 'M-54 -34L-58 -14H-48'),
        frontNear: leg(28, 'M28 -34L24 -14H34'),
        jaw: {
          on: 'body',
          joint: [40, -66],
          art: (face) => (
            <>
              {open(face) && shape('M42 -84L168 -126Q176 -96 154 -66L60 -46Z', throat)}
              {shape('M40 -76Q110 -66 158 -72Q160 -42 130 -40Q60 -34 40 -54Z', shade(c, 0.12))}
              {shape('M66 -70Q120 -62 154 -72L146 -52L136 -66L126 -50L116 -64L106 -50L96 -64L86 -52Z', '#FFF', 4)}
            </>
          ),
        },
        head: {
          on: 'body',
          joint: [34, -74],
          art: (face) =>
            lifted(
              face,
              <>
                {looks[face].mouth === 'tongue' && shape('M112 -70Q112 -36 124 -35Q136 -36 134 -72Z', tongue, 5)}
                {open(face) && shape('M70 -68L82 -50L92 -69L104 -52L114 -71L126 -54L136 -72Z', '#FFF', 4)}
                {[38, 74].map((x) => (
                  <circle cx={x} cy={-126} r={18} {...inked(tinted(c, face))} />
                ))}
                {solid(
                  'M22 -92C24 -128 60 -134 80 -112C110 -106 156 -122 170 -96C176 -76 160 -68 140 -70C100 -72 70 -60 44 -60C28 -62 20 -74 22 -92Z',
                  tinted(c, face),
                  shine(90, -102),
                )}
                {dot(156, -102, 4)}
              </>,
            ),
        },
        eyes: { on: 'head', art: (face) => lifted(face, eyes(face, { x: 56, y: -126, gap: 18, r: 18, lid: tinted(c, face) })) },
      };
    },
  },
  turtle: {
    colour: '#8CCB5E',
    moves: 'crawls',
    tall: 156,
    size: 0.8,
    parts: (c) => {
      const leg = (x: number, d: string, colour = c) => ({ on: 'whole', joint: [x, -32] as const, art: limb(d, colour, 28) });
      return {
        hindFar: leg(-36, 'M-36 -30L-36 -16', shade(c, 0.18)),
        frontFar: leg(10, 'M10 -30L14 -16', shade(c, 0.18)),
        hindNear: leg(-60, 'M-60 -30L-64 -16'),
        frontNear: leg(30, 'M30 -30L34 -16'),
        body: { on: 'whole', joint: [-14, -30] },
        neck: { on: 'body', joint: [40, -44], art: limb('M40 -44C70 -40 76 -60 78 -80', c, 34) },
        tail: { on: 'body', joint: [-74, -28], art: shape('M-74 -34L-104 -22L-76 -20Z', c) },
        shell: {
          on: 'body',
          art: (
            <>
              {solid(
                'M-88 -30C-90 -130 62 -132 62 -30Q-12 -18 -88 -30Z',
                '#B9744A',
                <>
                  {shape(
                    'M-36 -96H10L26 -66L10 -38H-36L-52 -66ZM-100 -66H-52M26 -66H70M-36 -96L-50 -130M10 -96L24 -130M-36 -38V-10M10 -38V-10',
                    '#D99A5E',
                    5,
                  )}
                  {shine(-46, -96)}
                </>,
              )}
              {limb('M-84 -30Q-12 -18 58 -30', '#F2D08A', 18)}
            </>
          ),
        },
        head: {
          on: 'neck',
          joint: [80, -84],
          art: (face) =>
            solid(
              'M84 -156C116 -156 130 -132 130 -112C130 -86 110 -76 84 -76C58 -76 36 -86 36 -112C36 -132 52 -156 84 -156Z',
              tinted(c, face),
              shine(56, -140),
            ),
        },
        eyes: { on: 'head', art: (face) => eyes(face, { x: 86, y: -126, gap: 18, r: 17, lid: tinted(c, face) }) },
        mouth: { on: 'head', art: (face) => mouth(face, 86, -103, 0.8) },
      };
    },
  },
} satisfies Record<string, Creature>;
