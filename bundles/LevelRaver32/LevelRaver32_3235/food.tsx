/** The hot pot, and all that helps against it. */
import { animal, both, box, dot, fill, limb, puppet, put, shape, solid, stroke, thing } from 'art';
import { digits } from 'art/things/digits';

const oval = (rx: number, ry: number, y = 0) => `M${-rx} ${y}A${rx} ${ry} 0 0 1 ${rx} ${y}A${rx} ${ry} 0 0 1 ${-rx} ${y}Z`;
const spots = (places: number[][], draw: (x: number, y: number, more: number) => string) =>
  places.map(([x, y, more]) => draw(x, y, more)).join('');

// ---------------------------------------------------------------- the pot; its rim lies around 0, 0

export const pot = (
  <>
    {solid(box(-84, 66, 168, 40, 10), '#4A4468', dot(0, 94, 7, '#FFD34E'))}
    {both(limb('M112 22q42 -4 30 24q-6 12 -34 10', '#C9803E', 10))}
    {solid('M-128 0C-128 60 -84 84 0 84S128 60 128 0Z', '#E89A45', stroke('M-120 38Q0 92 120 38', 5, '#FFD98A'))}
    {shape(oval(132, 46), '#FFCB7A')}
    {shape(oval(116, 36), '#FFF0C8', 4)}
  </>
);
const bubbles = (colour: string) =>
  spots(
    [
      [-70, 4, 9],
      [-20, 18, 7],
      [46, -12, 8],
      [80, 8, 10],
      [6, -8, 6],
    ],
    (x, y, r) => dot(x, y, r, colour),
  );
export const redSoup = shape(oval(116, 36), '#D9231F', 4) + bubbles('#FF8A3D');
export const clearSoup =
  shape(oval(116, 36), '#FFF0C8', 4) +
  bubbles('#FFD98A') +
  spots(
    [
      [-88, -4],
      [-44, 20],
      [20, 22],
      [92, -6],
      [60, 18],
    ],
    (x, y) => dot(x, y, 5, '#58B552'),
  );
export const chilliHeap = spots(
  [
    [-70, -14, 20],
    [64, -16, 150],
    [-24, -30, 80],
    [26, -34, -40],
    [0, -58, 30],
    [-44, 2, 120],
    [40, 2, 60],
    [-2, -4, -10],
  ],
  (x, y, turn) => thing('chilli', { x, y, size: 62, turn }),
);

const wisp = stroke('M0 0q-20 -22 0 -44t0 -44', 13, '#FFFFFF66');
export const steam = puppet({
  parts: { one: { art: wisp, at: [-84, 0] }, two: { art: wisp, at: [76, -6] } },
  animations: {
    animation: { duration: 1.6, parts: { one: { y: [0, -22, 0], wide: [1, -1, 1] }, two: { y: [-22, 0, -22], wide: [-1, 1, -1] } } },
  },
});

const cube = (x: number, y: number, turn: number) =>
  put(solid(box(-25, -25, 50, 50, 10), '#BDEBFF', stroke('M-14 4V-13H2', 6, '#FFFFFF'), 6), { x, y, turn });
export const ice = cube(-30, 18, -12) + cube(28, 18, 14) + cube(0, -22, 24);
export const floes = cube(-66, -10, -18) + cube(70, -8, 16) + cube(6, 4, 6);
export const penguin = animal('penguin', { face: 'laugh', scale: 0.62 });

// ---------------------------------------------------------------- the skimmer, its bowl at the left

export const skimmer = (
  <>
    {limb('M-20 0H78', '#C9D2E8', 9)}
    {limb('M34 0H84', '#B5562F', 17)}
    {solid(
      'M-96 0A42 34 0 0 1 -12 0A42 34 0 0 1 -96 0Z',
      '#DDE4F5',
      spots(
        [
          [-74, -8],
          [-54, -16],
          [-34, -8],
          [-54, 1],
          [-72, 12],
          [-36, 12],
          [-54, 19],
        ],
        (x, y) => dot(x, y, 4.5, '#5B5580'),
      ),
    )}
  </>
);
export const fullSkimmer = skimmer + put(chilliHeap, { x: -54, y: 2, scale: 0.62 });

// ---------------------------------------------------------------- drinks

const bottlePath = 'M-13 -62H13V-40Q32 -26 32 -6V54Q32 66 20 66H-20Q-32 66 -32 54V-6Q-32 -26 -13 -40Z';
const pod = solid(
  'M-22 30Q-24 8 -6 8Q2 -6 20 -4Q26 16 8 20Q0 36 -22 30Z',
  '#6CC24A',
  dot(-11, 20, 5, '#E4F7A8') + dot(10, 7, 5, '#E4F7A8'),
  3,
);
const bottle = (colour: string) =>
  limb('M2 -56V-84L22 -94', '#F2545B', 7) + solid(bottlePath, colour, fill('M-40 -10H40V44H-40Z', '#FFD34E')) + pod;
export const soyMilk = bottle('#FFFBEA');
export const emptyBottle = bottle('#B5D5E8');

const glassPath = 'M-36 -52H36L28 46Q27 52 20 52H-20Q-27 52 -28 46Z';
export const emptyGlass = fill(glassPath, '#DDF4FF', 0.3) + stroke(glassPath, 5) + stroke('M-22 -36L-17 34', 6, '#FFFFFF');
export const water = solid(
  glassPath,
  '#E9F6FF',
  fill('M-40 -28Q-20 -38 0 -28T40 -28V60H-40Z', '#5CC2F5') +
    stroke('M-22 -36L-17 34', 6, '#FFFFFF') +
    dot(10, 6, 5, '#DDF4FF') +
    dot(2, 26, 4, '#DDF4FF'),
  5,
);

export const broth = (
  <>
    {solid('M-24 36H24V50H-24Z', '#5B93DD')}
    {solid('M-66 -14C-66 26 -36 42 0 42S66 26 66 -14Z', '#FFFFFF', stroke('M-62 10Q0 40 62 10', 8, '#5B93DD'))}
    {shape(oval(66, 20, -14), '#FFF0C8')}
    {spots(
      [
        [-38, -14],
        [-14, -6],
        [40, -12],
      ],
      (x, y) => dot(x, y, 5, '#58B552'),
    )}
    {shape('M6 -14V-28H20V-14Z', '#FFFFFF', 4) + shape('M-8 -26Q12 -58 34 -26Z', '#A9703F', 4)}
  </>
);
export const pouring = puppet({
  parts: {
    stream: { art: limb('M0 0Q-26 30 -24 104', '#FFF0C8', 20) },
    bowl: { art: broth, at: [44, -30, -48] },
  },
  animations: { animation: { duration: 0.4, parts: { stream: { wide: [1, 1.2, 1] }, bowl: { turn: [0, -5, 0] } } } },
});

export const rind = solid(
  'M-74 -18Q0 34 74 -18C66 58 -66 58 -74 -18Z',
  '#3FA35B',
  stroke('M-74 -14Q0 38 74 -14', 16, '#F4FBD8') + stroke('M-74 -20Q0 30 74 -20', 9, '#F2545B'),
);

// ---------------------------------------------------------------- the bill

const slip = (width: number, height: number) => box(-width / 2, -height / 2, width, height, width / 7);
export const phone = put(
  solid(slip(62, 104), '#3A356A') +
    fill(box(-24, -41, 48, 74, 4), '#7FD4FF') +
    dot(0, 42, 4, '#C9D2E8') +
    thing('flyingMoney', { y: -2, size: 44 }) +
    shape('M12 -46a16 16 0 1 0 32 0a16 16 0 1 0 -32 0Z', '#F2545B', 4) +
    stroke('M28 -55V-46', 5, '#FFFFFF') +
    dot(28, -38, 3, '#FFFFFF'),
  { turn: -14 },
);
export const bill = (
  <>
    {solid(slip(430, 760), '#3A356A')}
    {fill(slip(386, 700), '#FFFBF0')}
    {fill(box(-60, -338, 120, 20, 10), '#3A356A')}
    {(['stew', 'shrimp', 'chilli'] as const)
      .map(
        (name, i) =>
          thing(name, { x: -120, y: -240 + i * 104, size: 84 }) +
          stroke(`M-60 ${-222 + i * 104}H0`, 4, '#C9C2D8') +
          put(digits([88, 12, 9899][i], { scale: 0.8 }), { x: [122, 122, 84][i], y: -240 + i * 104 }),
      )
      .join('')}
    {stroke('M-160 40H160', 6)}
    {put(digits(9999, { scale: 1.7, colour: '#F0382E' }), { y: 126 })}
    {thing('flyingMoney', { y: 266, size: 130 })}
  </>
);
