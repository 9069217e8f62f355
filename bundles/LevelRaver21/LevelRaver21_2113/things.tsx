/** The remedies, and what the doctor keeps on his desk. */
import { around, bold, box, colours, dot, fill, hand, inked, limb, put, shape, solid, star, stroke, thing, unlined } from 'art';

const glint = (d: string) => stroke(d, 7, '#FFFFFF');

const flake = around(3, stroke('M0 -15V15', 4, '#3F8FD8'));

export const ice = (
  <>
    {shape('M-58 -30L-24 -58H62L32 -30Z', '#EAFBFF')}
    {shape('M32 -30L62 -58V22L32 54Z', '#7CC8EE')}
    {shape('M-58 -30H32V54H-58Z', '#B5E9FF')}
    {glint('M-44 8L-22 -16M-42 32L-2 -14')}
    {put(flake, { x: 8, y: 30 })}
  </>
);

export const tea = (size: number) => thing('bubbleTea', { size });

const sums = stroke('M-34 -26l8 -4l10 22l12 -38h40M6 -32l20 22M26 -32l-20 22M-28 14h40M-18 14v26M2 14v22q2 6 10 2', 6, '#FFF3DC');
export const mathsBook = (
  <>
    {shape(box(-52, -52, 112, 134, 10), '#FFF8E8')}
    {stroke('M-40 72H50', 3, '#C9B8A0')}
    {solid(box(-58, -70, 112, 134, 10), '#3F6FD8', fill('M-58 -70h14V64h-14Z', '#2B4AA0') + put(sums, { x: 4 }))}
  </>
);

export const plaster = (
  <>
    {solid(box(-80, -29, 160, 58, 26), '#F5B97F', fill('M-26 -29H26V29H-26Z', '#FFF3DC'), 5)}
    <g stroke="none">{[-60, -44, 44, 60].flatMap((x) => [-9, 9].map((y) => dot(x, y, 3.5, '#B9773F')))}</g>
    {stroke('M-12 0H12M0 -12V12', 8, colours.green)}
  </>
);

export const lamp = (
  <>
    <circle r="33" {...inked('#4A4668')} />
    <circle r="23" {...inked('#FFF07A', 4)} />
    {glint('M-11 -4Q-9 -11 -2 -12')}
  </>
);
export const headTorch = (
  <>
    {limb('M-42 4C-62 -46 62 -46 42 4Q0 26 -42 4Z', colours.orange, 13)}
    {stroke('M-38 34l-9 9M0 50v6M38 34l9 9', 5, colours.yellow)}
    {put(lamp, { y: 10, scale: 0.92 })}
  </>
);

/** A tuft that stands on its 0, 0. */
export const grass = (
  <>
    {solid(
      'M-34 0L-52 -44L-28 -26L-32 -66L-12 -36L0 -76L12 -36L32 -66L28 -26L52 -44L34 0Q0 -12 -34 0Z',
      '#62C94F',
      stroke('M-14 -6L-18 -26M0 -8V-40M14 -6L18 -26', 3, '#3B9440'),
      4,
    )}
  </>
);
export const potOfGrass = (
  <>
    {put(grass, { y: 14, scale: 0.95 })}
    {solid('M-32 22H32L25 60H-25Z', '#DD7A48', '', 5)}
    {shape(box(-39, 8, 78, 19, 5), '#EE9560')}
  </>
);

export const hardHat = (
  <>
    {solid('M-84 0C-84 -96 84 -96 84 0Z', colours.yellow, stroke('M-16 -74V-20M16 -74V-20', 5, '#D9A020'))}
    {shape(box(-102, -8, 204, 22, 11), '#FFC226')}
  </>
);
export const brick = (x: number, y: number) => shape(box(x - 19, y - 10, 38, 20, 3), '#DD6244', 4);
export const ache = shape(star(8, 36, 0.5, 0.25), colours.red, 5) + fill(star(8, 17, 0.5), colours.yellow);

// ---------------------------------------------------------------- telephones

export const trolley = stroke('M-28 -22h10l9 32h28l8 -23h-41', 6, '#FFFFFF') + dot(-6, 22, 5, '#FFFFFF') + dot(16, 22, 5, '#FFFFFF');
export const phone = (colour: string, screen: string) => (
  <>
    {shape(box(-38, -62, 76, 124, 14), '#3B3550')}
    {unlined(fill(box(-30, -51, 60, 100, 7), colour) + screen)}
  </>
);

const app = (x: number, y: number, colour: string, art: string) => put(shape(box(-36, -36, 72, 72, 18), colour, 4) + art, { x, y });
/** One app has grown fat. */
export const homeScreen = (
  <>
    {shape(box(-165, -270, 330, 540, 44), '#3B3550')}
    {fill(box(-148, -244, 296, 488, 28), '#CDE6FF')}
    {fill(box(-40, -252, 80, 24, 12), '#3B3550')}
    {(['camera', 'sun', 'note', 'receiver', 'letter', 'map'] as const).map((name, i) =>
      app(((i % 3) - 1) * 94, i < 3 ? -168 : 180, '#FFFFFF', thing(name, { size: 44 })),
    )}
    {solid(box(-88, -80, 176, 176, 40), '#B455E0')}
    {put(trolley, { y: 8, scale: 2.1 })}
    <circle cx="80" cy="-72" r="28" {...inked(colours.red, 5)} />
    {stroke('M80 -86V-70M80 -58v1', 8, '#FFFFFF')}
  </>
);
export const deleteIt = (
  <>
    {fill(box(-148, -244, 296, 488, 28), '#2B1247', 0.6)}
    {shape(box(-128, -150, 256, 320, 26), '#FFFFFF')}
    {put(solid(box(-56, -56, 112, 112, 26), '#B455E0') + put(trolley, { scale: 1.3 }), { y: -62, turn: -12 })}
    {stroke('M70 -104q4 -18 20 -14t8 20q-10 8 -9 16M89 -66v1', 8)}
    {solid(box(-104, 40, 208, 104, 30), colours.red)}
    {stroke('M-30 72H30M-10 62H10M-22 74L-18 122H18L22 74M-7 86V110M7 86V110', 7, '#FFFFFF')}
  </>
);

// ---------------------------------------------------------------- the doctor's side of the desk

/** The middle of a patient's box on the list, y downwards. */
export const cell = (i: number) => [((i % 4) - 1.5) * 62, (Math.floor(i / 4) - 1) * 58 + 8] as const;
export const list = (
  <>
    {solid('M-150 -122H150L166 150H-166Z', '#C98A58')}
    {shape('M-134 -106H134L146 134H-146Z', '#FFFDF4', 4)}
    {Array.from({ length: 12 }, (_, i) => (
      <circle cx={cell(i)[0]} cy={cell(i)[1]} r="23" fill="none" stroke="#B9C4D8" stroke-width="3" stroke-dasharray="7 6" />
    ))}
    {shape(box(-48, -136, 96, 38, 10), '#C5CCDC')}
  </>
);
/** With what did the trick. */
export const stamps = [
  bold(ice, 0.3),
  tea(36),
  thing('muscle', { size: 34 }),
  bold(mathsBook, 0.26),
  bold(hardHat, { scale: 0.22, y: 7 }),
  bold(lamp, 0.5),
  bold(potOfGrass, 0.32),
  bold(plaster, { scale: 0.28, turn: -30 }),
  thing('rocket', { size: 32 }),
  thing('scales', { size: 34 }),
  put(dot(0, 0, 36, '#B455E0') + trolley, { scale: 0.55 }),
  thing('phone', { size: 34 }),
].map((art) => <circle r="27" fill="#C9F5C0" stroke="#3FA84F" stroke-width="4" /> + art);

/** From the lower edge of the screen; the wrist is at 0, 0. */
const doctorsArm = (kind: 'mitten' | 'fist' | 'open', holds = '') => (
  <>
    {holds}
    {put(hand(kind, { size: 1.9, skin: '#F0B88E' }), { turn: 180 })}
    {solid('M-42 0H42L60 290H-60Z', '#FFFFFF', stroke('M-46 36H46', 4, '#B9B4D0'), 14)}
  </>
);
export const leftArm = put(doctorsArm('mitten'), { turn: 22, flip: true });
export const turningArm =
  shape('M10 -40Q-10 -170 90 -214L220 -170Q130 -130 150 10Z', '#FFFDF4', 4) +
  put(doctorsArm('open'), { turn: 34, flip: true, x: 20, y: -20 });
export const rightArm = put(
  doctorsArm('fist', limb('M-52 -104L40 10', '#2F6FB8', 14) + shape('M-60 -100L-70 -126L-46 -111Z', colours.yellow, 4)),
  { turn: -22 },
);

export const kidneyDish =
  solid('M-84 0C-84 -34 -30 -22 0 -22S84 -34 84 0C84 40 -84 40 -84 0Z', '#E6ECF6', '', 5) +
  shape('M-68 -2C-66 -20 -30 -10 0 -10S66 -20 68 -2C62 22 -62 22 -68 -2Z', '#9FD4F0', 3) +
  stroke('M-44 2Q-30 8 -14 8', 4, '#FFFFFF');
