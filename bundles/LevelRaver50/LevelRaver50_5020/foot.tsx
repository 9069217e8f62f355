/** The foot, drawn in its place on the stage. Its toes are five customers, and their nails are their hairdos. */
import {
  both,
  clear,
  colours,
  dot,
  effect,
  fill,
  inside,
  limb,
  type Part,
  puff,
  puppet,
  put,
  shape,
  solid,
  star,
  stroke,
  thing,
} from 'art';

const skin = '#FBCFA6';
/** The middle of each nail, and the toe's size. */
export const toes = [
  { x: 130, y: 600, scale: 1.5, turn: -5 },
  { x: 210, y: 610, scale: 1, turn: 2 },
  { x: 267, y: 638, scale: 0.96, turn: 6 },
  { x: 322, y: 670, scale: 0.92, turn: 10 },
  { x: 370, y: 706, scale: 0.84, turn: 16 },
];
export const blisters = [
  { x: 150, y: 800 },
  { x: 275, y: 890, scale: 0.9 },
  { x: 326, y: 850, scale: 0.7 },
];
export const thorn = { x: 330, y: 985 };

const outline =
  'M92 690C58 750 70 830 104 880C128 920 96 960 100 1010C104 1080 190 1100 270 1082C340 1066 400 1050 480 1014L440 872' +
  'C404 880 374 850 376 776L300 720L180 670Z';
const onSkin = (art: string) => inside(outline, art);
const onToes = (draw: (i: number) => string) => toes.map((toe, i) => put(draw(i), toe)).join('');
const toe = 'M-27 92C-30 60 -33 30 -31 0C-29 -40 29 -40 31 0C33 30 30 60 27 92';

const trouserLeg = (
  <>
    {solid(
      'M410 880C440 810 490 770 552 752C600 748 612 790 604 822C590 890 550 960 490 1016Z',
      '#B9A45E',
      stroke('M500 806Q540 820 556 860M476 846Q510 862 526 900', 5, '#8C7A3C'),
      14,
    )}
    {solid('M396 874Q410 848 440 848Q500 910 518 1002Q500 1034 468 1036Q452 940 396 874Z', '#E3D496')}
  </>
);
const bare = (skin: string, shade: string) => (
  <>
    {solid(outline, skin, stroke('M372 930Q396 950 384 984M112 868Q140 900 138 940', 5, '#D99C78'), 16)}
    {toes
      .toReversed()
      .map((where) =>
        put(
          fill(`${toe}Z`, skin) +
            stroke('M22 -4Q25 40 21 74', 8, shade) +
            stroke(toe.replace('M-27 92', 'M-28 80').replace('27 92', '28 80'), 6 / where.scale),
          where,
        ),
      )}
  </>
);

// ---------------------------------------------------------------- the toes' faces and nails

const eyes = both(<circle cx="11" cy="34" r="8" fill="#fff" stroke="#3B1B20" stroke-width="2.5" /> + dot(10, 35, 3.6));
const cheeks = both(dot(20, 47, 6, '#FF9C9C'));
const faces = {
  faint: onToes(
    () =>
      both(stroke('M6 29L17 39M17 29L6 39', 3.5)) + shape('M0 52V61Q5 68 10 61V52', colours.pink, 2.5) + stroke('M-12 53Q0 48 13 53', 3.5),
  ),
  awake: onToes((i) => eyes + stroke(i % 2 ? 'M-7 54H7' : 'M-8 52Q0 59 8 52', 3.5)),
  cross: onToes(() => eyes + both(stroke('M3 29L20 22', 4.5)) + stroke('M-9 57Q0 48 9 57', 3.5)),
  glad: onToes(() => cheeks + both(stroke('M5 37Q11 27 18 37', 3.5)) + shape('M-11 47H11Q10 63 0 63T-11 47Z', '#C23A4E', 3)),
};

const root = 'M-20 2Q-20 18 0 18T20 2';
const nail = `${root}V-14Q20 -32 0 -32T-20 -14Z`;
const claws = [
  'L22 -50Q26 -72 6 -80L2 -66L-10 -76Q-26 -50 -20 2Z',
  'C26 -40 10 -70 30 -104C-10 -100 -28 -50 -20 2Z',
  'C16 -40 20 -70 40 -66C56 -62 50 -44 42 -46C66 -30 76 -88 34 -94C-10 -96 -24 -40 -20 2Z',
  'L24 -44L40 -70L18 -62L10 -78L-4 -58L-16 -66Z',
  'C24 -30 34 -46 56 -56C10 -80 -24 -44 -20 2Z',
];
const longNail = (i: number) => shape(root + claws[i], '#E2C75A', 4.5) + stroke('M-6 8V-34M7 8V-28', 3, '#B3963A');
const grime = shape(puff(0, -16, 19, 11, 7), '#54402C', 3) + dot(-7, -18, 3, '#7FB344') + dot(8, -14, 2.5, '#7FB344');
const cutNail = shape(`${root}V-34L10 -24L3 -40L-6 -24L-19 -38Z`, '#F3E3AE', 4.5);
const filedNail = shape(nail, '#FFE9E4', 4.5) + stroke('M-11 -18Q0 -27 11 -18', 5, '#fff');
const varnishes = [
  [colours.red, stroke('M0 -20V18', 3) + both(dot(10, -8, 4) + dot(9, 7, 3.4)) + fill('M-20 -34H20V-19H-20Z', '#3B1B20')],
  [colours.orange, put(fill(star(5, 14), '#fff'), { y: -6 })],
  [colours.green, stroke('M-22 -14H22M-22 2H22', 6, '#E9FFD0')],
  [colours.blue, dot(-7, -16, 5, '#fff') + dot(8, -4, 5, '#fff') + dot(-6, 8, 4, '#fff')],
  [colours.violet, fill('M0 8C-24 -8 -10 -24 0 -12C10 -24 24 -8 0 8Z', '#fff')],
];
const paintedNail = (i: number) => fill(nail, varnishes[i][0]) + inside(nail, varnishes[i][1]) + stroke(nail, 4.5);

// ---------------------------------------------------------------- three months of jungle

const mud = (
  <>
    {bare('#AEB77C', '#8F9A62')}
    {onSkin(
      [
        [120, 770, 60, 26],
        [250, 800, 66, 34],
        [200, 930, 84, 40],
        [390, 900, 44, 50],
        [290, 1066, 110, 28],
      ]
        .map(([x, y, wide, tall]) => fill(puff(x, y, wide, tall, 8), '#6E4A2A', 0.88))
        .join(''),
    )}
    {thing('mushroom', { x: 74, y: 850, size: 74, turn: -62 })}
    {thing('seedling', { x: 408, y: 822, size: 66, turn: 30 })}
    {thing('snail', { x: 206, y: 920, size: 70 })}
  </>
);
const callus = solid(
  'M94 968Q140 956 176 996T232 1092C150 1104 84 1070 94 968Z',
  '#D9BC72',
  stroke('M96 1004L128 1010L140 1036L120 1056M128 1010L150 990M140 1036L176 1046L186 1086M176 1046L200 1030', 4, '#7A5A2C'),
);
const cracks = [
  [170, 748],
  [250, 756],
  [330, 800],
  [150, 868],
  [250, 990],
  [400, 990],
  [200, 1030],
];
const dryness = onSkin(
  fill(outline, '#8C8478', 0.1) +
    cracks.map(([x, y]) => stroke(`M${x - 18} ${y}l14 6l8 -10l16 8M${x - 4} ${y + 6}l-2 14`, 3, '#B5866A')).join(''),
);
const rash = [
  [0, 0],
  [20, -12],
  [24, 12],
  [-16, 16],
  [4, 24],
  [42, 0],
]
  .map(([x, y]) => dot(212 + x, 836 + y, 6.5, '#F0707A'))
  .join('');
const blister =
  dot(0, 0, 37, '#F79A96') +
  shape('M-28 0A28 28 0 0 1 28 0A28 28 0 0 1 -28 0Z', '#FFF3C4', 4.5) +
  stroke('M-16 -4Q-14 -15 -3 -17', 6, '#fff');
const flatBlister = dot(0, 0, 27, '#F7A9A0') + stroke('M-13 -5Q0 4 13 -5M-9 8Q0 13 9 8', 3.5, '#C9706C');
const germ = (colour: string) =>
  shape(star(9, 25, 0.72), colour, 4) + both(dot(7, -4, 6, '#fff') + dot(6, -3, 3)) + stroke('M-7 8Q0 14 7 8', 3);
export const cactus = (
  <>
    {limb('M0 0V-62M0 -22H-22V-42M0 -32H22V-52', '#4FB05E', 20)}
    {stroke('M-6 -76L-10 -86M6 -76L10 -86M-34 -42L-43 -46M34 -50L43 -54M12 -12H21', 3)}
  </>
);

// ---------------------------------------------------------------- the figure

const on = (art: string): Part => ({ art, on: 'leg' });
/** One part a toe, numbered from `first`. */
const each = (first: number, draw: (i: number) => string) =>
  Object.fromEntries(toes.map((where, i) => [`mnxj_${first + i}`, on(put(draw(i), where))]));

export const foot = puppet({
  parts: {
    leg: { art: bare(skin, '#E9B394'), joint: [570, 790] },
    mnxj_31: on(dryness),
    mnxj_29: on(rash),
    mnxj_26: on(mud),
    mnxj_30: on(callus),
    mnxj_33: on(put(flatBlister, blisters[0])),
    mnxj_35: on(put(flatBlister, blisters[1])),
    mnxj_37: on(put(flatBlister, blisters[2])),
    mnxj_32: on(put(germ('#A6D94E'), blisters[0])),
    mnxj_34: on(put(blister, blisters[0])),
    mnxj_36: on(put(blister, blisters[1])),
    mnxj_38: on(put(blister, blisters[2])),
    mnxj_28: on(put(germ('#C58CF0'), thorn)),
    mnxj_27: on(dot(thorn.x, thorn.y + 20, 20, clear('#F0707A', 0.7)) + put(cactus, { x: thorn.x, y: thorn.y + 18, turn: 14 })),
    trousers: on(trouserLeg),
    faint: on(faces.faint),
    awake: on(faces.awake),
    ...each(21, longNail),
    ...each(1, () => grime),
    ...each(16, () => cutNail),
    ...each(11, () => filedNail),
    ...each(6, paintedNail),
    mnxj_40: on(faces.cross),
    mnxj_41: on(faces.glad + effect('sparkles', { x: 250, y: 900, scale: 0.9 })),
  },
  animations: {
    animation: { duration: 2.4, parts: { leg: { turn: [0, 0.9, 0] } } },
    animation2: {
      duration: 1,
      times: 1,
      parts: { leg: { turn: [0, 14, 4, 2, 0], wide: [1, 0.8, 1.5, 1.3, 1], tall: [1, 0.8, 1.7, 1.4, 1] } },
    },
  },
});

/** What is not there until it has been worked on. */
export const later = [
  'awake',
  ...[32, 33, 35, 37, 28, 40, 41, ...Array.from({ length: 15 }, (_, i) => 6 + i)].map((part) => `mnxj_${part}`),
];

export const anklet = [-60, 30, 72, -16]
  .map((y, i) => thing(i % 2 ? 'hibiscus' : 'blossom', { x: y * 0.4 - 4, y, size: 70, turn: i * 40 }))
  .join('');

/** Her review, on the inside of the screen. */
const sole =
  'M-150 -170C-60 -250 150 -190 170 -70C184 30 110 110 100 220C90 350 -100 350 -100 220C-100 130 -30 90 -70 30C-110 -20 -200 -80 -150 -170Z';
export const footprint = (
  <>
    {stroke(
      'M-120 -60L-260 -130L-350 -110M-60 120L-240 200L-330 330M100 160L250 250L350 240M140 -40L270 -20L360 -110M40 -200L90 -420',
      7,
      '#fff',
    )}
    {solid(sole, '#7A5432', stroke('M-110 -120Q10 -170 120 -70M-50 230Q0 260 50 230', 10, '#5E3E24'), 14)}
    {[
      [-130, -290, 62],
      [-16, -290, 40],
      [66, -262, 36],
      [136, -218, 32],
      [190, -160, 27],
    ].map(([x, y, r]) => solid(puff(x, y, r * 0.9, r * 1.1, 12), '#7A5432'))}
  </>
);
