/** The hiding places, before and after. All stand on their 0, 0. */
import {
  animal,
  animalRig,
  bold,
  both,
  box,
  dot,
  effect,
  fill,
  inked,
  inside,
  limb,
  put,
  shape,
  solid,
  stroke,
  thing,
  type Where,
} from 'art';
import { times } from 'art/places/brush';
import { phone } from './phones';

const hidden = (where: Where, mood?: 'asleep' | 'thirsty') => put(phone(mood), { scale: 0.8, ...where });

// ---------------------------------------------------------------- downstairs

const petals = (colour: string, reach: number, size: number) =>
  times(8, (i) => put(<ellipse cy={-reach} rx={size * 0.7} ry={size} {...inked(colour, 4)} />, { turn: i * 45 }));
const bloom = (x: number, y: number) =>
  limb(`M0 -90Q${x} -110 ${x} ${y}`, '#5CC46B', 9) + put(petals('#FFFFFF', 17, 11) + <circle r={10} {...inked('#FFD34E', 4)} />, { x, y });
const pot = (crack = '') =>
  solid(
    'M-26 -104H26L18 -84C56 -64 50 -16 26 0H-26C-50 -16 -56 -64 -18 -84Z',
    '#4C7BE0',
    stroke('M-50 -46q12 -14 25 0t25 0t25 0t25 0', 7, '#FFFFFF') + crack,
  );
export const vase = bloom(-34, -140) + bloom(32, -146) + pot();
export const vaseWithPhone =
  bloom(-52, -104) +
  put(petals('#FF8FB1', 40, 20), { y: -146, x: 4 }) +
  hidden({ x: 4, y: -140, scale: 0.68 }) +
  pot(stroke('M6 -104L-8 -76L10 -60L-4 -30', 4));

const covers = shape('M-82 0V-88L0 -80L82 -88V0L0 4Z', '#8C4BE0');
const pages = both(
  solid(
    'M0 -4Q36 -18 72 -8V-98Q36 -108 0 -88Z',
    '#FFFBEA',
    times(4, (i) => stroke(`M14 ${-74 + i * 16}Q36 ${-86 + i * 16} 60 ${-80 + i * 16}`, 3, '#B8A8A0')),
    3,
  ),
);
export const book = covers + pages;
export const bookWithPhone =
  hidden({ y: -88, turn: 8, scale: 0.72 }) +
  put(both(<circle cx={11} r={10} {...inked('none', 3)} />), { x: 0, y: -86, turn: 8 }) +
  solid(box(-62, -68, 124, 68, 6), '#8C4BE0', stroke('M-44 -70V0', 5) + stroke('M-20 -44H40M-10 -26H30', 6, '#FFD34E'));

export const kennel = (
  <>
    {solid('M-80 0V-104L0 -160L80 -104V0Z', '#E8C088', stroke('M-90 -36H90M-90 -72H90M-90 -108H90', 3, '#B98A58'))}
    {shape('M-50 0V-62C-50 -124 50 -124 50 -62V0Z', '#3A2030')}
    {limb('M-94 -96L0 -164L94 -96', '#2FA7A8', 20)}
  </>
);
export const boredDog = animalRig('shiba', { crop: 'head', face: 'sad', names: { animation: 'idle' }, scale: 0.8 });
export const gamingDog = animalRig('shiba', { crop: 'head', face: 'laugh', names: { animation: 'idle' }, scale: 0.8 });
export const paws = both(<ellipse cx={30} cy={-8} rx={17} ry={12} {...inked('#FFF3DC', 5)} />);
export const dogsPhone =
  hidden({ turn: 90, y: -8, scale: 0.72 }) + both(<ellipse cx={48} cy={-12} rx={13} ry={17} {...inked('#FFF3DC', 5)} />);

const fringe = times(6, (i) => stroke(`M${-104 - i * 5} ${-38 + i * 15}h-16M${84 + i * 8} ${-38 + i * 15}h16`, 5, '#FFE9C0'));
const weave = stroke('M-88 -28H72L100 28H-108Z', 6, '#FFD34E');
export const rug =
  fringe + solid('M-102 -44H82L126 44H90L-132 44Z', '#DC2F44', weave, 4) + shape('M126 44L74 44Q86 22 82 2Q108 14 126 44Z', '#FF9A9A', 5);
export const rugWithPhone = fringe + solid('M-102 -44H82L126 44H-132Z', '#DC2F44', weave, 4);
export const lump =
  hidden({ turn: 90, y: 4, scale: 0.84 }) +
  solid(
    'M-84 22Q-62 10 -58 -26Q-56 -38 -42 -38H42Q56 -38 58 -26Q62 10 84 22Q56 22 46 -4Q0 -24 -46 -4Q-56 22 -84 22Z',
    '#F0485A',
    stroke('M-42 -27H42', 6, '#FFD34E'),
    5,
  );

const hole = 'M-38 0V-40C-38 -92 38 -92 38 -40V0Z';
export const mouseHole = shape(hole, '#2A1420') + inside(hole, animal('mouse', { crop: 'head', face: 'sad', scale: 0.52, y: -26 }));
export const mouseDoor =
  hidden({ y: -50, scale: 0.86 }) +
  <circle cx={26} cy={-44} r={7} {...inked('#FFD34E', 3)} /> +
  shape('M-38 4H38L46 20H-46Z', '#C9A060', 4);
export const proudMouse = animalRig('mouse', { pose: 'upright', face: 'laugh', names: { animation: 'dance' }, scale: 0.52 });

// ---------------------------------------------------------------- the bedroom

const trunk =
  solid(box(-74, -50, 148, 50, 10), '#4C9BE8', stroke('M-44 -50V0M44 -50V0', 12, '#B9703A')) +
  both(shape(box(36, -36, 16, 16, 3), '#FFD34E', 3)) +
  limb('M-18 -36V-20H18V-36', '#B9703A', 7);
export const suitcase =
  solid(
    box(-74, -112, 148, 68, 10),
    '#4C9BE8',
    fill(box(-62, -101, 124, 60, 6), '#FFD9E4') + stroke('M-44 -112V-96M44 -112V-96', 9, '#B9703A'),
  ) +
  solid('M-60 -44Q-60 -76 -36 -74L-24 -64L-12 -74Q12 -76 12 -44Z', '#FF9F3F', dot(-44, -58, 5, '#FFFFFF') + dot(-4, -58, 5, '#FFFFFF'), 3) +
  thing('socks', { size: 56, x: 30, y: -60 }) +
  trunk;
export const suitcaseWithPhone =
  hidden({ y: -66, turn: -10, x: -8, scale: 0.72 }) +
  thing('sunglasses', { size: 46, x: -8, y: -68, turn: -10 }) +
  thing('socks', { size: 50, x: 46, y: -60, turn: 20 }) +
  trunk;

const teak = '#B9703A';
const carcass = limb('M-64 -10V-4M64 -10V-4', '#7A4630', 16) + solid(box(-86, -290, 172, 278, 10), teak);
export const wardrobe =
  carcass + both(shape(box(4, -276, 70, 248, 6), '#D48C4E', 4) + <circle cx={18} cy={-150} r={8} {...inked('#FFD34E', 4)} />);
export const openWardrobe =
  shape(box(-76, -278, 152, 252, 4), '#4A2A30', 4) +
  stroke('M-74 -250H74', 6, '#D9C8B0') +
  both(solid('M76 -278L104 -292V-12L76 -26Z', '#D48C4E', '', 3)) +
  thing('boot', { size: 56, x: -36, y: -56 }) +
  thing('parcel', { size: 56, x: 34, y: -56 });
const hanger = stroke('M0 -236V-254q8 -8 10 2M-44 -212L0 -236L44 -212Z', 5, '#FFE9C0');
const shirt =
  solid('M-18 0L0 16L18 0L52 12L66 52L44 58L40 42V92H-40V42L-44 58L-66 52L-52 12Z', '#FFFFFF', '', 5) +
  shape('M0 16L9 60L0 72L-9 60Z', '#F2545B', 4);
export const emptyShirt = hanger + put(shirt, { y: -222 });
export const dressedPhone = hanger + hidden({ y: -204 }) + put(shirt, { y: -174 });

export const bed = (
  <>
    {solid(box(104, -150, 24, 150, 10), teak) + solid(box(-128, -96, 22, 96, 10), teak)}
    {solid(box(-110, -66, 218, 46, 8), '#FFFFFF')}
    {solid('M34 -64Q26 -104 54 -108L100 -118Q112 -90 102 -64Z', '#FFFFFF', '', 5)}
  </>
);
const spots = times(10, (i) => dot(-92 + (i % 5) * 30 + (i > 4 ? 14 : 0), i > 4 ? -36 : -68, 7, '#FFE9C0'));
export const quilt =
  solid('M-108 -16V-74Q-90 -100 -50 -88Q-10 -104 34 -86L44 -16Z', '#2FA7A8', spots) + shape('M34 -86L-6 -92L20 -48Z', '#FFE9C0', 5);
export const quiltWithPhone =
  put(
    phone('asleep') + solid('M-42 -52Q-20 -110 46 -100L42 -52Z', '#F2545B', stroke('M-50 -58H50', 12, '#FFFFFF'), 4) +
    <circle cx={52} cy={-100} r={11} {...inked('#FFFFFF', 4)} />,
    { x: 44, y: -112, turn: 34, scale: 0.8 },
  ) +
  solid('M-108 -16V-74Q-70 -96 -10 -104L50 -66L52 -16Z', '#2FA7A8', spots) +
  effect('sleep', { x: -30, y: -140, scale: 0.5 });

const unit =
  solid(box(-104, -76, 208, 76, 16), '#FFFFFF', stroke('M-84 -56H30', 4, '#C5CCDC')) +
  dot(80, -56, 6, '#5CC46B') +
  shape(box(-86, -34, 172, 24, 6), '#3A3050', 4);
export const airConditioner =
  unit + shape('M-86 -12H86L94 8H-94Z', '#E8EEF6', 4) + times(3, (i) => stroke(`M${-50 + i * 50} 18q-8 9 0 18`, 5, '#CFF2FF'));
export const frozenPhone =
  unit +
  inside('M-80 -30H80V90H-80Z', hidden({ y: 6, turn: -6 }, 'thirsty')) +
  limb('M-30 38Q2 50 36 32M28 38L44 66', '#F2545B', 13) +
  times(6, (i) => shape(`M${[-94, -74, -54, 44, 62, 80][i]} -4l8 ${22 + ((i * 11) % 20)}l8 ${-22 - ((i * 11) % 20)}Z`, '#CFF2FF', 3));

// ---------------------------------------------------------------- the bathroom

const cistern =
  solid(box(-52, -190, 104, 84, 10), '#FFFFFF') +
  shape(box(-58, -200, 116, 18, 6), '#FFFFFF', 5) +
  stroke('M-38 -166h18', 7, '#8894A8') +
  <ellipse cy={-90} rx={62} ry={20} {...inked('#6CC3F5')} />;
const bowl = solid('M-64 -90Q0 -56 64 -90Q62 -44 28 -32L38 0H-38L-28 -32Q-62 -44 -64 -90Z', '#FFFFFF');
export const toilet = cistern + bowl;
export const divingPhone =
  cistern +
  hidden({ y: -124, turn: -6 }) +
  limb('M4 -106Q44 -100 42 -130V-178', '#FF9F3F', 10) +
  <rect x={-22} y={-132} width={44} height={19} rx={9} {...inked('#FFFFFF55', 4)} /> +
  bowl +
  thing('bubbles', { size: 44, x: -58, y: -136 });

export const cabinet = solid(box(-50, -136, 110, 136, 8), '#FFFFFF') + shape(box(-40, -126, 90, 116, 4), '#4A7890', 4);
export const toothMug =
  limb('M0 -50L-10 -92', '#FF8FB1', 9) +
  shape(box(-24, -108, 16, 22, 4), '#FFFFFF', 3) +
  solid('M-16 -56H24L20 -12H-12Z', '#FFD34E', '', 4);
export const mirrorDoor = solid('M-50 -136L-88 -148V12L-50 0Z', '#DFF6FF', stroke('M-84 -70L-56 -110M-82 -44L-56 -80', 5, '#FFFFFF'), 3);
export const brushingPhone =
  hidden({ x: 4, y: -66 }) +
  bold(thing('toothbrush', { size: 60 }), { x: 40, y: -40, turn: -30 }) +
  dot(-6, -50, 8, '#FFFFFF') +
  dot(6, -46, 7, '#FFFFFF') +
  dot(-14, -44, 5, '#FFFFFF');
