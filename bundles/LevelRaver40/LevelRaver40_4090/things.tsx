/** What the bully buys, and what the boy has at home. */
import {
  animal,
  around,
  both,
  box,
  colours,
  dot,
  fill,
  inside,
  limb,
  piece,
  puff,
  puppet,
  put,
  shadow,
  shape,
  solid,
  star,
  stroke,
  thicken,
  thing,
  wash,
} from 'art';
import { portraits } from './people';

export const note = put(thicken(piece('bankNote', { scale: 0.86 }), 0.6), { y: 40 });
/** Only a moth is left in it. */
export const emptyWallet = (
  <>
    {shape('M-62 -14Q0 -62 62 -14Z', '#6B3420')}
    {solid('M-62 -18Q0 6 62 -18V52H-62Z', '#F2883B', stroke('M-52 0V42H52V0', 3, '#FFD9A0'))}
    {shape('M66 12H32Q18 25 32 38H66Z', '#C9622A', 5) + dot(40, 25, 5, colours.yellow)}
    <path d="M0 -24Q-4 -76 -50 -64" fill="none" stroke="#FFFFFF" stroke-width={4} stroke-dasharray="7 9" />
    {thing('butterfly', { size: 52, x: -72, y: -72, turn: -40 })}
  </>
);

// ---------------------------------------------------------------- the computer

const glass = box(-122, -82, 244, 164, 8);
export const monitor = (
  <>
    {limb('M0 90V136M-44 138H44', '#5A5578', 20)}
    {solid(box(-136, -96, 272, 192, 16), '#5A5578')}
    {shape(glass, '#2A3466', 4)}
    {thing('gamepad', { size: 120, y: -4 }) + thing('lock', { size: 60, x: 62, y: 36 })}
  </>
);
export const game = inside(
  glass,
  fill(glass, wash(['#6CC3F5', '#D6F4FF'])),
  fill('M-130 50Q-40 20 130 54V90H-130Z', '#5CC46B'),
  animal('alien', { x: 56, y: 62, scale: 0.5, flip: true, face: 'angry' }),
  thing('rocket', { size: 84, x: -60, y: -6, turn: 30 }),
  ...[-98, -70, -42].map((x) => thing('heart', { size: 22, x, y: -64 })),
);
const keys = (colour: (i: number) => string) =>
  Array.from({ length: 16 }, (_, i) => fill(box(-84 + (i % 8) * 21, -20 + Math.floor(i / 8) * 19, 16, 14, 3), colour(i))).join('');
export const oldGear = (
  <>
    {put(
      solid(
        'M-92 -30H92L102 26H-102Z',
        '#D9CFAE',
        keys((i) => (i % 5 === 2 ? '#5A4A3A' : '#FFF8E0')),
      ) + put(shape(box(-30, -9, 60, 18, 4), '#FFE0B0', 3), { x: 50, turn: 60 }),
      { x: -26, turn: -4 },
    )}
    {stroke('M112 -14Q130 -50 90 -56', 4) + solid(box(96, -16, 40, 44, 18), '#D9CFAE')}
  </>
);
const neon = ['#FF5C8A', '#FFB23E', '#FFF05C', '#5CF08A', '#5CD9FF', '#B08CFF'];
export const newGear = (
  <>
    {both(
      solid(
        box(112, -122, 52, 108, 10),
        '#25204A',
        [-94, -48].map((y, i) => dot(138, y, 18, neon[i * 4]) + dot(138, y, 8, '#25204A')).join(''),
      ),
    )}
    {stroke('M-122 -30H70L80 26H-132Z', 24, '#5CD9FF77')}
    {put(
      solid(
        'M-96 -30H96L106 26H-106Z',
        '#25204A',
        keys((i) => neon[i % 6]),
      ),
      { x: -26 },
    )}
    {solid(box(96, -12, 42, 46, 18), '#25204A', stroke('M117 -8V14', 6, neon[0]))}
  </>
);

export const scammer = (
  <>
    {fill(glass, '#25204A')}
    {thing('moneyBag', { size: 90, x: 66, y: 22, turn: 12 })}
    {animal('fox', { crop: 'head', face: 'laugh', x: -40, y: 10, scale: 0.86 })}
  </>
);
const page = box(-160, -130, 320, 260, 18);
export const popup = puppet({
  parts: {
    page: {
      art: solid(
        page,
        '#FFE066',
        fill(star(14, 230, 0.45), '#FFB23E') +
          fill('M-160 -130H160V-98H-160Z', colours.red) +
          stroke('M128 -122l16 16m0 -16l-16 16', 5, '#FFFFFF'),
      ),
    },
    dragon: { art: animal('dragon', { face: 'happy', y: 56, scale: 0.72 }) },
    button: { art: solid(box(-90, -30, 180, 60, 28), colours.green) + put(note, { scale: 0.5 }), at: [0, 88] },
    xiao: { art: put(scammer, { scale: 1.2 }), at: [0, 16] },
  },
  animations: {
    idle: { duration: 0.7, parts: { button: { wide: [1, 1.12, 1], tall: [1, 1.12, 1] }, dragon: { y: [0, -8, 0] } } },
    animation: { duration: 1, times: 1, parts: { button: { tall: [1, 0.6, 1, 0.6, 1, 0.6, 1] }, dragon: { turn: [0, -8, 8, -8, 0] } } },
    animation3: { duration: 1, times: 1, parts: { xiao: { turn: [0, -4, 4, -4, 4, 0] } } },
  },
});

// ---------------------------------------------------------------- the boy's room

export const poster = put(
  solid(
    box(-62, -80, 124, 160, 6),
    '#FFFDF5',
    fill('M-62 44H62V80H-62Z', colours.red) + [-36, -18, 0, 18, 36].map((x) => dot(x, 61, 6, '#FFFFFF')).join(''),
  ) +
    thing('telephone', { size: 92, y: -6 }) +
    thing('heart', { size: 36, x: 34, y: -54 }) +
    dot(0, -74, 7, colours.blue),
  { turn: -4 },
);
export const nameCard = put(
  solid(
    box(-68, -46, 136, 92, 8),
    '#FFFFFF',
    fill('M-68 32H68V46H-68Z', colours.violet) + put(portraits(0.3)[2], { x: -30, y: 2 }) + stroke('M12 4H54M12 18H42', 5, '#9AA3C0'),
    3,
  ) + thing('graduationCap', { size: 40, x: 32, y: -22 }),
  { turn: 5 },
);
/** Somebody is behind the frosted glass. */
export const door = (
  <>
    {solid(box(-80, -380, 160, 380, 4), '#F2B36B', stroke('M-52 -150H52V-36H-52Z', 4, '#C98445'))}
    {solid(
      box(-54, -352, 108, 160, 8),
      '#D6F0FF',
      put(portraits(0.5)[1], { y: -262 }) +
        fill(box(-54, -352, 108, 160, 8), '#D6F0FF', 0.6) +
        stroke('M-40 -300L-6 -338M-40 -276L14 -336', 6, '#FFFFFF'),
      0,
    )}
    {shape(box(-72, -182, 22, 22, 10), colours.yellow, 5)}
  </>
);
export const bag =
  shadow(70) +
  limb('M-20 -124Q0 -156 20 -124', '#2F6FB8', 12) +
  solid(box(-62, -126, 124, 126, 26), colours.blue, fill(box(-50, -118, 100, 34, 16), '#22305C')) +
  solid(box(-40, -54, 80, 40, 10), '#7FBFF5');
/** The zip runs upwards. */
export const flap =
  solid(
    'M-62 -100Q-62 -128 -30 -128H30Q62 -128 62 -100V-56Q0 -26 -62 -56Z',
    colours.yellow,
    stroke('M0 -128V-44', 10, '#8A6A2A') + stroke('M-26 -84L0 -106L26 -84', 7, '#FFFFFF'),
  ) + limb('M0 -48V-26', '#E9EEF8', 16);
export const phone = put(
  solid(box(-30, -52, 60, 104, 12), '#33385C') + fill(box(-22, -40, 44, 76, 4), '#9BE0FF') + put(portraits(0.17)[0], {}),
  { turn: 10 },
);
export const call = (
  <>
    {solid(box(-108, -160, 216, 320, 28), '#33385C')}
    {fill(box(-94, -140, 188, 280, 14), wash(['#BFF0E0', '#7FD0F0']))}
    {put(portraits(0.66)[0], { y: -26 })}
    {dot(0, 98, 30, colours.green) + thing('receiver', { size: 36, y: 98 })}
  </>
);

// ---------------------------------------------------------------- shields

const tinctures = ['#6FD9C0', '#6FB0F5', '#FFD34E', '#FF8FB1'];
const outline = 'M0 -150Q64 -112 128 -122C138 10 100 110 0 160C-100 110 -138 10 -128 -122Q-64 -112 0 -150Z';
export const shields = portraits(0.31).map(
  (face, i) => put(shape(outline, '#FFFDF5', 14) + put(fill(outline, tinctures[i]), { scale: 0.86 }), { scale: 0.42 }) + face,
);
export const quarters = portraits(0.36).map((face, i) => {
  const [x, y] = [i % 2 ? 1 : -1, i < 2 ? -1 : 1];
  const quarter = `M0 0H${x * 150}V${y * 170}H0Z`;
  return (
    inside(quarter, fill(outline, tinctures[i]), limb(outline, '#FFF3B0', 14), stroke('M0 -150V160M-128 0H128', 8, '#FFF3B0')) +
    put(face, { x: x * (y < 0 ? 62 : 50), y: y * 56 })
  );
});
export const track = shape(box(-104, -18, 208, 36, 18), '#57407F', 5) + thing('shield', { size: 60, x: -112 });
export const bar = fill(box(0, -11, 180, 22, 8), colours.yellow);
export const arrow = shape('M-44 -16H4V-38L50 0L4 38V16H-44Z', colours.yellow);

/** Nobody is seen in it. */
export const scuffle = puppet({
  parts: {
    bits: {
      art:
        around(5, put(shape(star(5, 30, 0.5), colours.yellow), { y: -270 })) +
        thing('trainer', { x: 210, y: -150 }) +
        thing('glasses', { x: -220, y: 130 }) +
        thing('book', { x: -170, y: -200, size: 90 }),
    },
    dust: {
      art: solid(
        puff(0, 0, 220, 180, 11),
        '#F2E6D6',
        stroke('M-130 -40q40 -70 100 -30M30 60q70 30 110 -40M-110 70q20 40 70 30M50 -100q50 0 70 40', 7, '#B8A48E'),
        20,
      ),
    },
  },
  animations: {
    animation: { duration: 0.4, parts: { bits: { turn: [-14, 14, -14] }, dust: { turn: [4, -4, 4], wide: [1, 1.08, 0.96, 1] } } },
  },
});
export const spilt = thing('openBook', { size: 96, turn: 14 }) + thing('pencil', { size: 56, x: -62, y: 24, turn: 50 });
export const twinkle = shape(star(4, 44, 0.25), '#FFFFFF', 4);
