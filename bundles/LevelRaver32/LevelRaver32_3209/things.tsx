/** What she owns, each thing followed by what a sticker makes of it. */
import { animal, bold, both, box, dot, effect, fading, fill, inside, limb, puff, shape, solid, stroke, thing } from 'art';
import { times } from 'art/places/brush';
import { poison } from './wagon';

const glow = (radius: number, y = 0, colour = poison) => <circle cy={y} r={radius} fill={fading(colour, 0.8)} />;
const bone = '#F4F1DC';

export const sticker = (
  <>
    {shape('M62 22A66 66 0 1 0 22 62Z', '#FFFFFF', 3)}
    {fill('M52 20A55 55 0 1 0 20 52Z', '#7A4AD8')}
    {bold(animal('ghost'), { y: 40, x: -3, scale: 0.4 })}
    {shape('M62 22Q24 18 22 62Z', '#E4E0F0', 3)}
  </>
);

// ---------------------------------------------------------------- on the wall

export const lamp = (
  <>
    {glow(96, 130, '#FFF3B0')}
    {stroke('M0 0V70')}
    {shape(box(-17, 122, 34, 38, 17), '#FFF6B0', 5)}
    {solid(
      'M-28 66H28L62 130q-12 18 -25 0q-12 18 -25 0q-12 18 -24 0q-13 18 -25 0q-13 18 -25 0Z',
      '#FFD34E',
      dot(-20, 104, 7, '#FFF') + dot(8, 86, 7, '#FFF') + dot(26, 112, 7, '#FFF'),
    )}
  </>
);
export const lantern = (
  <>
    {glow(110, 116)}
    {stroke('M0 0V60')}
    {shape(box(-24, 52, 48, 124, 5), '#33304E', 5)}
    {solid(
      box(-56, 62, 112, 102, 48),
      '#D8FFD8',
      times(4, (i) => stroke(`M-60 ${78 + i * 22}q60 14 120 0`, 3, '#8FD8A8')),
    )}
    {shape('M-34 100Q0 66 34 100Q0 128 -34 100Z', '#FFFFFF', 4) + dot(6, 99, 12) + dot(2, 95, 4, '#FFF')}
    {shape('M-12 138H16V172Q2 196 -12 172Z', '#FF7A9A', 4) + stroke('M-28 132Q0 146 30 132')}
  </>
);

export const bunk = both(limb('M110 8L76 46M110 8V46H76', '#C98A58', 9)) + solid(box(-158, -6, 316, 20, 6), '#C98A58', '', 4);
export const bed = (
  <>
    {solid(box(-150, -104, 22, 100, 11), '#FFFFFF') + solid(box(126, -140, 22, 136, 11), '#FFFFFF')}
    {solid(box(-130, -44, 258, 38, 10), '#FFF3DC')}
    {solid('M50 -44Q40 -92 84 -88T126 -44Z', '#FFF6A8')}
    {thing('teddy', { size: 88, x: 36, y: -92, turn: 10 })}
    {solid(
      'M-128 -10V-50Q-120 -76 -60 -72T58 -62V-10Z',
      '#5CC8F0',
      times(8, (i) => dot(-108 + i * 21, -52 + (i % 2) * 24, 7, '#FFFFFF')),
    )}
  </>
);
export const coffin = (
  <>
    {solid('M-140 -78L-134 -118L70 -156L140 -128L146 -78Z', '#4A2C5A')}
    {shape('M-122 -78L-118 -106L68 -140L126 -118L130 -78Z', '#D8486E', 4) + times(6, (i) => dot(-90 + i * 38, -96 - i * 3, 4, '#8E2448'))}
    {bold(animal('skeleton'), { x: 50, y: -22, scale: 0.7, turn: 8 })}
    {solid('M-150 -70L76 -84L150 -72L138 -6H-138Z', '#5E3A78', stroke('M-150 -56L76 -68L150 -58', 4, '#3E2454'))}
    {[-90, 0, 90].map((x) => limb(`M${x - 16} -42q16 26 32 0`, '#FFD34E', 7))}
  </>
);

const glass = 'M-66 70V-20A66 66 0 0 1 66 -20V70Z';
const framed = (colour: string, view: string) => inside(glass, view) + limb(glass, colour, 12);
export const window = (
  <>
    {framed(
      '#FFFFFF',
      fill(glass, '#2A4A8E') +
        thing('star', { size: 30, x: 18, y: -40 }) +
        dot(-20, 24, 3, '#FFF') +
        dot(24, 34, 3, '#FFF') +
        stroke('M0 -86V70M-66 0H66', 7, '#FFFFFF'),
    )}
    {both(
      solid('M6 -94H82V64H52Q60 30 62 10Q20 -20 6 -94Z', '#FF7AA8', stroke('M40 -90Q46 -30 68 6', 4, '#D8548A')) +
        limb('M60 12H82', '#FFD34E', 9),
    )}
    {limb('M-88 -94H88', '#FFD34E', 9)}
  </>
);
export const hauntedWindow = (
  <>
    {glow(124)}
    {framed(
      '#33304E',
      fill(glass, '#5CE89A') +
        bold(animal('ghost', { face: 'laugh' }), { x: 26, y: 40, scale: 0.52, turn: 16 }) +
        bold(animal('ghost'), { x: -18, y: 104, scale: 0.6, turn: -10 }),
    )}
    {both(shape('M40 -94H84V70L72 30L62 54L58 -10L48 10Z', '#7A6AA8', 5))}
    {limb('M-88 -88L88 -100', bone, 9)}
  </>
);

// ---------------------------------------------------------------- on the floor

export const broom = (
  <>
    {limb('M0 -80V-280', '#FF9F3F', 13)}
    {solid('M-16 -92H16Q42 -50 42 0H-42Q-42 -50 -16 -92Z', '#FFE07A', stroke('M-22 0L-14 -46M0 0V-50M22 0L14 -46', 4, '#D9A040'))}
    {limb('M-20 -78H20', '#E85C9A', 13)}
  </>
);
export const scythe = (
  <>
    {limb('M0 0Q-14 -150 4 -296', bone, 14)}
    {solid('M10 -296Q-70 -336 -126 -244Q-60 -282 8 -258Z', '#CFE6F2', stroke('M-110 -262Q-60 -304 0 -284', 5, '#FFFFFF'), 5)}
    {thing('skull', { size: 50, x: 6, y: -282 })}
  </>
);

export const table =
  both(limb('M40 -84L54 -4', '#FFFFFF', 12)) +
  solid(
    'M-78 -102H78L84 -62q-14 18 -28 0q-14 18 -28 0q-14 18 -28 0q-14 18 -28 0q-14 18 -28 0q-14 18 -28 0Z',
    '#FF8FB1',
    stroke('M-80 -84H80', 6, '#FFFFFF'),
  );
export const altar = (
  <>
    {solid(box(-58, -84, 116, 84, 4), '#7C80A8', stroke('M30 -84L18 -60L36 -44', 4, '#4A4C78'))}
    {thing('skull', { size: 52, y: -40 })}
    {solid(box(-84, -104, 168, 26, 6), '#A4A8C8')}
  </>
);
const covers = 'M-66 0V-66H66V0Q0 10 -66 0Z';
const page = 'M0 -4Q28 -16 58 -8V-76Q28 -86 0 -70Z';
export const book =
  shape(covers, '#4C9BE8') + both(shape(page, '#FFFFFF', 5) + stroke('M14 -56l32 -6M14 -40l32 -6M14 -24l22 -4', 4, '#9AB4DC'));
export const doomBook = (
  <>
    {glow(96, -44)}
    {shape(covers, '#2E2233') + both(shape(page, '#E8D8A0', 5))}
    {both(dot(28, -52, 14) + dot(28, -52, 10, poison) + dot(25, -51, 4) + shape('M10 -26L18 -4L26 -28L36 -8L46 -30Z', '#FFFFFF', 3))}
    {shape('M-8 -16H8Q18 10 8 30L0 22L-8 32Q0 6 -8 -16Z', '#F2545B', 4)}
  </>
);

export const stove = (
  <>
    {limb('M46 -160V-196Q46 -210 62 -210H130', '#6A6384', 28)}
    {both(limb('M48 -24L58 -4', '#4A4466', 14))}
    {solid(box(-74, -152, 148, 134, 20), '#FFF0C8')}
    {solid(box(-82, -166, 164, 20, 8), '#6A6384', '', 4)}
    {thing('teapot', { size: 72, x: -26, y: -194 })}
    {shape(box(-46, -124, 92, 82, 10), '#2E1A2E', 5)}
    {limb('M-118 -130H54M-118 -36H54', '#A9A6C4', 7)}
  </>
);
export const hatch = (
  <>
    {solid(box(-48, -44, 96, 88, 8), '#5A5478', '', 5)}
    {[-26, -6].map((x) => stroke(`M${x + 8} -20L${x - 6} 0L${x + 8} 20`, 8, '#FFB040'))}
    {limb('M28 -20V20', '#FFD34E', 10)}
    {both(shape(puff(30, -46, 6, 6, 6), '#FFD34E', 4))}
  </>
);
export const fire = bold(effect('flame'), { scale: 0.42, y: -34 });
const wisp = (
  <>
    {shape('M0 0C-50 0 -50 -50 -28 -78Q-26 -58 -14 -58Q-22 -96 8 -122Q6 -90 30 -70C52 -44 46 0 0 0Z', '#5CE8E0', 5)}
    {fill('M0 -6C-32 -6 -30 -50 0 -64C30 -50 32 -6 0 -6Z', '#E0FFF8')}
    {both(dot(12, -38, 5)) + stroke('M-9 -24Q0 -15 9 -24', 4)}
  </>
);
export const ghostFire = glow(110, -50, '#5CE8E0') + wisp + bold(wisp, { x: 62, y: -70, scale: 0.42, turn: 14 });

export const spooks = [
  bold(animal('ghost', { face: 'laugh' }), { scale: 0.6, turn: -16 }),
  bold(animal('ghost'), { scale: 0.5, turn: 14 }),
];
