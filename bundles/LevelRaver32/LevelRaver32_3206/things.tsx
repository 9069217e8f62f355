/** What there is to hide behind, and what has to be hidden. */
import { animalRig, both, box, dot, effect, fill, inked, limb, puff, puppet, put, shape, solid, stroke, thing } from 'art';

const green = '#D3E060';
const curl = 'M0 0a8 8 0 0 1 16 0a16 16 0 0 1 -32 0a25 25 0 0 1 50 -4';
/** See-through and full of curls, or it would pass for a bush. */
export const cloud = (x: number, y: number, size: number, colour = green) => (
  <g>
    <path d={puff(x, y, size, size * 0.72, 8)} fill={colour} fill-opacity={0.8} stroke="#F6FAC0" stroke-width={5} stroke-linejoin="round" />
    {put(stroke(curl, 5, '#7E8A2A'), { x: x - size * 0.25, y: y - size * 0.15, scale: size / 90 })}
    {put(stroke(curl, 7, '#F6FAC0'), { x: x + size * 0.45, y: y + size * 0.1, scale: size / 150, turn: 160 })}
  </g>
);

const wisp = (colour: string) => limb('M0 0q-20 -20 0 -40t0 -40', colour, 14);
const wisps = {
  0: [-40, 0],
  7: [14, -14],
  2: [-60, 0],
  9: [60, 10],
  4: [-50, -50],
  5: [0, -70],
  11: [44, -40],
  12: [-80, 20],
  13: [20, 90],
  14: [-40, 70],
} as const;
const slots = Object.keys(wisps).map((number) => `qw_${number}`);
const colours: Record<string, string> = { qw_0: '#E0C25A', qw_7: '#E0C25A', qw_2: '#FF8FD0', qw_9: '#FF8FD0' };
/** All three smells in one figure: each of its nodes goes without the others' wisps. */
export const smells = puppet({
  parts: Object.fromEntries(Object.values(wisps).map((at, i) => [slots[i], { art: wisp(colours[slots[i]] ?? green), at }])),
  animations: {
    animation: {
      duration: 1,
      parts: Object.fromEntries(slots.map((slot, i) => [slot, { y: i % 2 ? [0, -16, 0] : [-16, 0, -16], wide: [1, 0.7, 1] }])),
    },
  },
});
const feet = ['qw_0', 'qw_7'];
const roses = ['qw_2', 'qw_9'];
const allBut = (kept: string[]) => slots.filter((slot) => !kept.includes(slot));
export const without = { foot: allBut(feet), perfume: allBut(roses), wind: [...feet, ...roses] };

export const fart = cloud(70, 10, 26) + cloud(-20, 0, 70);
export const greenFan = put(cloud(0, 0, 30), { x: -50, y: 52 }) + put(cloud(0, 0, 20), { x: 54, y: -50 });
export const mist =
  cloud(-70, 20, 56, '#FFB8E0') + cloud(70, 40, 62) + cloud(0, 70, 60, '#D9A8C8') + thing('wiltedRose', { size: 80, y: 50 });
export const fog =
  cloud(-440, 40, 170) +
  cloud(440, 20, 180) +
  cloud(250, 40, 150) +
  cloud(-250, 70, 150) +
  cloud(0, 110, 170) +
  [-420, -130, 60, 170, 310, 440].map((x, i) => put(wisp(green), { x, y: -50 - (i % 2) * 30 })).join('');

// ---------------------------------------------------------------- balloons

const sack = '#5F6C8C';
const ties = limb('M0 0L-24 -24M0 0L22 -26', '#FFD34E', 8);
export const binBag = (
  <>
    {solid('M-16 -50L-36 -84L-6 -74L8 -90L18 -72L38 -80L16 -50Z', sack, '', 3)}
    {solid(
      'M-14 -52C-60 -34 -80 20 -68 52Q0 76 68 52C82 14 56 -34 14 -52Z',
      sack,
      stroke('M-12 -40Q-40 -10 -40 20M10 -38Q26 -16 28 6', 5, '#8F9CBC'),
    )}
    {limb('M-16 -52H16', '#FFD34E', 9)}
    {put(stroke('M-16 0H20M-8 -10V10M2 -10V10M12 -8V8', 4, '#E8ECF6') + fill('M-16 0L-28 -10V10ZM18 -10Q40 0 18 10Z', '#E8ECF6'), {
      y: 34,
    })}
  </>
);
/** Its neck is at 0, 0. */
export const fullBag =
  put(ties, { turn: 180 }) +
  solid('M-10 0C-100 -30 -90 -150 0 -150S100 -30 10 0Z', sack, stroke('M-46 -84Q-42 -120 -10 -128', 8, '#B4C0DC')) +
  cloud(6, -72, 34);
export const fullStocking =
  solid(
    'M-8 0C-70 -30 -62 -96 -34 -130C-44 -176 -10 -190 20 -184L70 -176C96 -166 88 -134 62 -132L34 -126C66 -84 60 -26 8 0Z',
    '#4A3A56',
    fill('M56 -190H100V-120H52Z', '#2B2236') + stroke('M-60 -30H60', 10, '#F2545B') + stroke('M-30 -70Q-30 -104 -16 -124', 7, '#8E7CA0'),
  ) + limb('M-10 4H10', '#F2545B', 8);
export const afloat = (balloon: string) => put(balloon, { y: 72, scale: 0.86 });

// ---------------------------------------------------------------- hers

const cup = (x: number, y: number) => solid(box(x - 17, y - 28, 34, 56, 16), '#4C9BE8', '', 4);
/** Around a face. */
export const headphones = limb('M-92 -20C-100 -150 100 -150 92 -20', '#FFFFFF', 12) + both(put(cup(0, 0), { x: 94, y: 2, scale: 1.25 }));
export const note = shape('M4 14V-26L28 -16V-4L12 -10V16A13 11 0 1 1 4 6Z', '#FF8FB1', 4);
export const phone =
  solid(box(-24, -42, 48, 84, 10), '#3A3050', '', 3) + fill(box(-17, -32, 34, 60, 4), '#8FE3F5') + put(note, { x: -4, y: -2, scale: 0.6 });
export const perfume = (
  <>
    {limb('M4 -42H22', '#FFD34E', 6)}
    <ellipse cx={34} cy={-42} rx={16} ry={12} {...inked('#B06CE0', 4)} />
    {shape(box(-11, -52, 22, 26, 4), '#FFD34E', 4)}
    {solid(
      'M-16 -28H16L36 -6L22 34H-22L-36 -6Z',
      '#FFB8E0',
      fill('M-40 0H40V40H-40Z', '#FF6FB5') + stroke('M-20 -8L-12 -20', 5, '#FFFFFF'),
      4,
    )}
  </>
);

const leather = '#FF9F3F';
const bagBody = solid('M-62 -84H62L74 -10Q74 0 62 0H-62Q-74 0 -74 -10Z', leather);
export const handbag = (
  <>
    {limb('M-34 -84C-34 -140 34 -140 34 -84', '#B9602E', 9)}
    {put(thing('bone', { size: 84 }), { x: 56, y: -92 })}
    {bagBody}
    {solid('M-64 -88H64L66 -46Q0 -14 -66 -46Z', '#FFC06A', '', 4)}
    {shape('M0 -62L17 -42V-20Q0 -12 -17 -20V-42Z', '#FBDC84', 4) + stroke('M-7 -38L0 -46L7 -38M-7 -26L0 -34L7 -26', 3)}
  </>
);
export const openHandbag =
  both(limb('M58 -80C104 -100 108 -44 66 -52', '#B9602E', 9)) +
  solid('M-62 -86L-64 -128Q0 -160 64 -128L62 -86Z', '#C9763A') +
  bagBody +
  <ellipse cy={-84} rx={60} ry={12} {...inked('#4A2030', 5)} />;
export const bone = thing('bone', { size: 104 });

// ---------------------------------------------------------------- his

const tweed = '#8C5BD0';
/** By its collar. */
export const jacket = (
  <>
    {both(solid('M30 14L56 30L66 136L42 140Z', tweed, '', 4))}
    {solid('M-14 0H14L44 20L46 156H-46L-44 20Z', tweed, fill('M-16 0H16L0 70Z', '#E9D8FF'))}
    {both(shape('M14 2L30 34L0 76Z', '#A97BE8', 4)) + stroke('M0 76V154', 4) + dot(10, 98, 5, '#FFD34E') + dot(10, 124, 5, '#FFD34E')}
  </>
);
/** Over a face. */
export const hood = (
  <>
    {both(limb('M92 -30Q132 30 126 130', tweed, 44))}
    {solid(
      'M-112 130C-124 -40 -116 -176 0 -176S124 -40 112 130Q56 150 0 132Q-56 150 -112 130Z',
      tweed,
      stroke('M0 -60V134M-80 70H-36M36 70H80', 5),
    )}
    {both(shape('M0 -50L26 -172L66 -120L44 -110L52 -90Z', '#A97BE8', 5)) + dot(18, 10, 9, '#FFD34E') + dot(18, 66, 9, '#FFD34E')}
  </>
);
/** A fine head of hair, with a toe. */
export const hair = (
  <>
    {solid(
      'M62 -112C116 -128 132 -92 126 -56L150 -40C162 -22 146 -8 130 -14L104 -30C94 -50 100 -74 78 -76Z',
      '#4A3A56',
      fill('M138 -56L170 -30L150 0L126 -10Z', '#F2545B'),
      4,
    )}
    {solid(
      'M-88 -34C-108 -90 -100 -150 -40 -160C20 -176 104 -140 88 -34L74 -66Q10 -70 -20 -92Q-44 -70 -74 -68Z',
      '#4A3A56',
      stroke('M-60 -126Q-10 -156 44 -124M-40 -108Q4 -128 52 -98', 6, '#8E7CA0'),
    )}
  </>
);
export const gleam = stroke('M-50 -76Q-34 -98 -6 -100', 8, '#FFFFFF') + effect('sparkles', { x: 46, y: -110, scale: 0.55 });
export const sock =
  solid('M16 -44V-6Q16 4 4 4H-44Q-62 0 -56 -16Q-46 -28 -18 -28V-44Z', '#E9E2A8', stroke('M-20 -36H20', 6, '#F2545B'), 4) +
  <circle cx={-52} cy={-16} r={11} {...inked('#D9A271', 4)} />;
const fly = both(<ellipse cx={7} cy={-8} rx={6} ry={8} {...inked('#FFFFFF', 2)} />) + dot(0, 0, 7);
/** It knows about his foot already. */
export const scout = put(fly, { x: -30, y: -40, turn: -20 });
export const flies = put(fly, { x: -8, y: -76, turn: 20 }) + put(fly, { x: -62, y: -70, turn: -10 });

export const dog = animalRig('bulldog', { pose: 'sit', face: 'sleepy', names: { animation: 'idle' }, scale: 1.1 });
export const barkingDog = animalRig('bulldog', { face: 'laugh', names: { animation: 'dance' }, scale: 1.1 });
export const gassedDog = animalRig('bulldog', { face: 'dizzy', names: { animation: 'dizzy' }, scale: 1.2 });
