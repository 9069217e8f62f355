/** All that can be painted, around the middle of her face. Of every three the first is what he dreamt. */
import { bold, both, box, colours, dot, fill, hand, inked, inside, limb, puff, put, shape, solid, stroke, thing } from 'art';

const skin = '#FFE0C8';
const crease = '#B9705C';
const lipstick = '#E2405F';

const neck = solid('M-32 100V166L-46 174L0 224L46 174L32 166V100Z', skin, fill('M-32 100H32V166Q0 170 -32 146Z', '#EDBBA6'));
const head = (outline: string, ear: number) =>
  both(<ellipse cx={ear} cy="10" rx="16" ry="24" {...inked(skin)} />) +
  solid(outline, skin, both(<ellipse cx="66" cy="48" rx="22" ry="13" fill="#FFB8B0" />), 9);
const skulls = [
  head('M-106 -20C-108 -100 -60 -134 0 -134S108 -100 106 -20C104 64 54 136 0 136S-104 64 -106 -20Z', 106),
  head('M-110 -40C-110 -104 -70 -134 0 -134S110 -104 110 -40L124 112Q126 138 100 138H-100Q-126 138 -124 112Z', 114),
  head('M-92 -40C-94 -110 -54 -138 0 -138S94 -110 92 -40V90C90 210 -90 210 -92 90Z', 94),
];
export const faces = skulls.map((skull) => neck + skull);

const almond = 'M18 2Q32 -42 84 -20Q68 20 18 2Z';
export const eyes = [
  both(
    shape(almond, '#FFFFFF', 4) +
      inside(almond, dot(48, -9, 16, '#7A4230'), dot(48, -9, 9), dot(53, -14, 5, '#FFFFFF')) +
      stroke('M18 1Q32 -42 84 -20L96 -30M70 -26l8 -10M56 -28l5 -10', 6) +
      stroke('M22 -54Q54 -72 86 -54', 5, '#5A3038'),
  ),
  both(<circle cx="45" cy="-10" r="35" {...inked('#FFFFFF', 5)} /> + dot(38, -8, 8) + stroke('M24 -58Q46 -72 68 -58', 6, '#5A3038')),
  both(shape('M18 8L38 -30L82 10Z', '#FFFFFF', 5) + dot(42, -4, 8) + stroke('M18 -38L38 -56L82 -28', 8, '#5A3038')),
];

export const noses = [
  stroke('M4 16Q2 30 14 34Q16 45 0 46', 5, crease) + dot(4, 37, 4, '#FFFFFF'),
  both(<circle cx="28" cy="44" r="13" {...inked('#FFA898', 5)} />) +
    <circle cy="33" r="28" {...inked('#FFA898', 5)} /> +
    dot(-10, 22, 6, '#FFFFFF') +
    dot(8, 38, 2, crease) +
    dot(15, 28, 2, crease),
  <ellipse cy="36" rx="29" ry="21" {...inked('#FFC4B4', 5)} /> +
    both(<ellipse cx="11" cy="36" rx="6" ry="10" fill="#5A3038" />) +
    stroke('M-14 6q14 -7 28 0', 4, crease),
];

const shine = (d: string) => stroke(d, 7, '#FFFFFF55');
const [chestnut, black, copper] = ['#7A3F35', '#3A3358', '#E8823A'];
export const hair = [
  both(
    solid(
      'M104 -84C170 -130 204 -50 186 30C176 80 192 116 170 160C120 130 126 70 134 20C138 -14 130 -36 112 -44Z',
      chestnut,
      shine('M158 -70Q178 -30 164 30'),
    ) + limb('M110 -90L122 -50', colours.pink, 20),
  ) +
    solid(
      'M-112 4C-140 -110 -70 -156 0 -156S140 -110 112 4C106 -50 70 -66 22 -104C-10 -72 -100 -70 -112 4Z',
      chestnut,
      shine('M-86 -96Q-60 -132 -16 -136'),
    ),
  solid(
    'M-134 104C-160 -60 -120 -158 0 -158S160 -60 134 104Q112 116 96 100V-76H-96V100Q-112 116 -134 104Z',
    black,
    shine('M-100 -96Q-70 -136 -16 -138'),
  ),
  solid(
    'M-110 30C-170 -20 -130 -70 -122 -100C-110 -170 -20 -176 10 -152C70 -180 130 -130 128 -80C164 -40 140 10 110 30C116 -40 70 -60 50 -106C10 -50 -110 -90 -110 30Z',
    copper,
    shine('M-94 -104Q-66 -144 -20 -138'),
  ),
];
export const hairBehind = [
  '',
  solid(box(-126, -60, 252, 180, 24), '#2A2444'),
  solid(puff(0, 40, 168, 160, 13), '#C9632A', both(stroke('M140 -20q24 30 0 56t0 56q14 20 -10 44', 5, '#96421E'))),
];

const grin = 'M-46 72Q0 82 46 72Q36 110 0 110T-46 72Z';
export const smiles = [
  stroke(grin, 14, lipstick) +
    shape(grin, '#FFFFFF', 3.5) +
    inside(grin, stroke('M-44 84Q0 100 44 84M-20 74V110M0 74V110M20 74V110', 2.5, '#B9A8C0')),
  fill('M-70 70Q0 48 70 70Q60 128 0 130T-70 70Z', '#8A93B8', 0.45) +
    both(stroke('M14 66v6M32 66l2 6M56 80l5 4M48 102l4 6M30 112l2 7M10 116v7', 4)) +
    stroke('M-38 84Q4 112 42 80', 6),
  fill('M-28 84Q-12 80 -6 77L0 80L6 77Q12 80 28 84Q16 102 0 102T-28 84Z', lipstick) + stroke('M-32 82Q0 96 32 82', 4),
];

export const moles = [
  dot(66, 22, 6),
  dot(54, 94, 6),
  <circle cx="-62" cy="66" r="16" {...inked('#5A3038', 4)} /> + stroke('M-68 70q-24 0 -28 22q0 10 10 6M-70 60q-20 -8 -30 2', 4),
];

const shoulders = 'M-164 282C-166 206 -110 184 -40 172L0 214L40 172C110 184 166 206 164 282Z';
const collar = (colour: string) => both(shape('M38 164L0 214L44 232L68 180Z', colour, 5));
const heart = 'M0 16C-30 -4 -14 -24 0 -9C14 -24 30 -4 0 16Z';
const clothes = [
  solid(shoulders, '#FFC9DA', dot(0, 244, 5, '#FFFFFF') + dot(0, 268, 5, '#FFFFFF')) +
    collar('#FFFFFF') +
    put(thing('stethoscope', { size: 70 }), { x: -98, y: 240 }),
  solid(
    shoulders,
    '#52C27A',
    stroke('M-170 256H170', 14, '#F4FFF0') + stroke('M0 214V290', 5) + both(stroke('M104 180V290', 20, '#3B3550')),
  ) + collar('#2F9A5A'),
  solid(shoulders, '#FFFFFF', both(shape('M56 170L0 290H124V180Z', '#5A2F6B', 5))) +
    both(shape('M0 212L38 192V232Z', colours.red, 5)) +
    thing('cocktail', { size: 96, x: 142, y: 222 }),
];
const hats = [
  solid('M-66 -128L-84 -184Q0 -214 84 -184L66 -128Q0 -150 -66 -128Z', '#FFFFFF') + put(fill(heart, colours.red), { y: -170 }),
  solid('M-128 -84C-134 -220 134 -220 128 -84Q0 -112 -128 -84Z', '#52C27A') + thing('noodles', { size: 64, y: -146 }),
  '',
];
export const jobs = clothes.map((worn, i) => worn + hats[i]);

/** Once she is right, she is a little too true to life. */
export const wink =
  fill('M12 12Q20 -40 70 -42L100 -38V-16Q70 24 12 12Z', skin) + stroke('M20 -2Q50 -24 86 -8M74 -12l10 -12M58 -15l5 -13', 6);
export const syringe = (
  <>
    {limb('M0 0V60M-24 62H24', '#DDE6F6', 14) + limb('M0 -150V-232', '#FFFFFF', 9)}
    {shape(box(-11, -164, 22, 20, 4), '#DDE6F6', 5)}
    {solid(box(-27, -148, 54, 156, 10), '#F2FBFF', fill('M-27 -150H27V-50H-27Z', '#7FE0D0') + stroke('M6 -122H27M6 -98H27M6 -74H27', 4))}
    {shape('M-14 -262C-26 -244 -22 -236 -14 -236S-2 -244 -14 -262Z', '#7FE0D0', 3)}
    {limb('M-84 44L-44 -4', '#FFC9DA', 44)}
    {put(hand('fist', { skin, size: 1.3 }), { x: -40, y: -12, turn: -100 })}
  </>
);

// ---------------------------------------------------------------- the same in small, to choose from

const patch = (art: string, y: number, scale: number) =>
  <rect x="-88" y="-72" width="176" height="144" rx="40" fill={skin} /> + put(art, { y: -y * scale, scale });
const onFace = (art: string, scale: number, y = 0, behind = '') => bold(behind + skulls[0] + art, { scale, y });
const plainFace = both(stroke('M24 -6Q48 -26 74 -8', 5)) + stroke('M-30 82Q0 102 30 82', 5);
export const samples = [
  skulls.map((skull, i) => bold(skull, { scale: 0.48, y: i === 2 ? -8 : 0 })),
  eyes.map((art) => patch(art, -22, 0.84)),
  noses.map((art) => patch(art, 30, 1.6)),
  hair.map((art, i) => onFace(art, 0.43, 0, hairBehind[i])),
  smiles.map((art) => patch(art, 90, 1.15)),
  moles.map((art) => bold(skulls[0], 0.57) + put(plainFace + art, { scale: 0.57 })),
  jobs.map((art) => onFace(plainFace + art, 0.33, -12, neck)),
];
