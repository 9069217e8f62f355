/** The moped and all that makes it faster. What is fixed to it is drawn where it stands on the stage; what moves lies around 0, 0. */
import {
  around,
  box,
  dot,
  effect,
  fill,
  inked,
  limb,
  person,
  puff,
  puppet,
  put,
  shadow,
  shape,
  solid,
  star,
  stranger,
  stroke,
  swatch,
  thing,
} from 'art';
import { oval, times } from 'art/places/brush';

const green = '#2FA88A';
const cream = '#FFF3DC';
const chrome = '#DDE3F2';

const rim =
  shape(oval(0, 0, 52), chrome, 5) +
  around(5, stroke('M0 -12V-48', 7, '#8C96BC')) +
  dot(30, -30, 6, '#F2545B') +
  shape(oval(0, 0, 13), cream, 4);
export const baldTyre = shape(oval(0, 0, 82), '#4A4458') + rim;
export const groovedTyre =
  shape(oval(0, 0, 82), '#4A4458') +
  around(14, shape('M-11 -74V-92H11V-74', '#4A4458', 5) + stroke('M-8 -58L0 -74L8 -58', 4, '#FFD34E')) +
  rim;

export const shade = shadow(290, 420, 1244);
export const body = (
  <>
    {limb('M600 1160L552 960L528 920H486', chrome, 18)}
    {limb('M240 1160L340 1140', '#8C96BC', 24)}
    {limb('M126 1006H260M170 1006L200 1050', chrome, 13)}
    {solid(
      'M140 1112Q146 1040 236 1036H372Q398 1040 398 1080L410 1130H510L530 1040L548 1046L540 1150Q536 1170 510 1170H350Q322 1104 240 1098Q180 1096 140 1112Z',
      green,
      stroke('M190 1070H360', 9, cream),
    )}
    {solid('M510 1140Q524 1040 522 960Q552 944 574 966Q590 1040 548 1150Z', cream)}
    {solid('M532 1116Q556 1052 626 1062Q668 1070 688 1104Q610 1072 532 1116Z', green, '', 4)}
    {solid(box(244, 1010, 150, 36, 18), '#8A4A30', '', 4)}
    {stroke('M540 930L566 880', 7)}
    {limb('M574 986H596', chrome, 14)}
  </>
);

export const headlamp = (
  <>
    {solid('M14 -40Q-46 -40 -46 0T14 40Z', chrome)}
    {solid('M14 -42Q46 -36 46 0T14 42Q4 0 14 -42Z', '#FFE95E', '', 3)}
    {stroke('M58 -28l16 -10M62 0h20M58 28l16 10', 6, '#FFE95E')}
  </>
);
/** On the speed plate: a flame there would be dragged to the rocket. */
export const dial =
  shape(oval(0, 0, 32), cream, 5) +
  stroke('M-20 10A22 22 0 0 1 -11 -19M-3 -22A22 22 0 0 1 11 -19', 5, green) +
  stroke('M17 -14A22 22 0 0 1 20 10', 5, '#F2545B') +
  stroke('M0 4L12 -10', 5) +
  dot(0, 4, 5);
export const phone = solid(
  box(-33, -50, 66, 100, 10),
  '#8C96BC',
  fill(box(-25, -40, 50, 76, 4), '#EAF6FF') + thing('hook', { size: 38, y: -8 }) + fill(box(-18, 18, 36, 11, 5), '#5CC46B'),
  2,
);
export const oil = (
  <>
    {stroke('M12 -42Q44 -44 30 -8', 7)}
    {solid(
      'M-12 -48H12V-36Q34 -26 34 -6V44Q34 52 26 52H-26Q-34 52 -34 44V-6Q-34 -26 -12 -36Z',
      '#FFC531',
      fill('M-40 -2H40V36H-40Z', '#FFFFFF'),
    )}
    {shape('M0 3Q20 30 0 30T0 3Z', '#FFB020', 3)}
    {shape(box(-15, -62, 30, 16, 4), '#F2545B', 5)}
  </>
);
export const pouring = stroke('M0 0Q20 30 22 90', 11, '#FFC531') + put(oil, { x: -50, y: -22, turn: 110 });
export const knife = put(
  solid('M-12 10V-70Q22 -44 18 10Z', chrome, '', 3) +
    solid(box(-14, 6, 30, 56, 12), '#F2545B', dot(1, 22, 4, cream) + dot(1, 44, 4, cream), 3),
  { turn: 24 },
);
export const burger = thing('burger', { size: 104 });
export const sun =
  shape(star(12, 76, 0.72), '#FF9F3F') +
  solid(oval(0, 0, 48), '#FFDD4A') +
  thing('sunglasses', { size: 66, y: -8 }) +
  stroke('M-14 22Q0 34 14 22', 5);
export const cloud =
  shape('M-4 20H26L12 50H30L-12 92L-2 62H-20Z', '#FFDD4A', 5) +
  solid(puff(0, 0, 80, 38, 8), '#77739A') +
  stroke('M-34 -12l20 8M34 -12l-20 8M-12 22Q0 12 12 22', 5) +
  dot(-22, 6, 5) +
  dot(22, 6, 5);

// ---------------------------------------------------------------- the box on the rack, which stands on its 0, 0

const tub = solid(box(-68, -78, 136, 78, 12), '#F2545B', stroke('M-70 -20H70', 8, cream));
const lid = solid('M-72 0V-14Q-72 -36 -46 -36H46Q72 -36 72 -14V0Z', '#FF7A7A', '', 4);
export const shutBox = tub + put(lid, { y: -76 }) + shape('M0 -92l20 24h-10v22h-20v-22h-10Z', '#FFD34E', 4);
export const openBox = put(put(lid, { x: 72 }), { x: -68, y: -76, turn: -98 }) + tub;
export const throwAway = shape('M0 -24l20 -24h-10v-22h-20v22h-10Z', '#FFD34E', 4);
export const rocket = (
  <>
    {limb('M-40 14H-104', '#E8B070', 10)}
    {solid(
      box(-58, -26, 104, 52, 6),
      '#8C6BE0',
      times(3, (i) => stroke(`M${-44 + i * 34} 30l16 -60`, 10, cream)),
    )}
    {solid('M42 -36L96 0L42 36Z', '#FFD34E', '', 4)}
  </>
);

// ---------------------------------------------------------------- what burns, blows and sparks

const tongue = (outer: string, inner: string) =>
  shape('M0 -26Q-50 -46 -100 -30L-80 -18L-170 0L-80 18L-100 30Q-50 46 0 26Z', outer, 5) + fill('M0 -14Q-50 -24 -104 0Q-50 24 0 14Z', inner);
const flicker = { duration: 0.16, parts: { flame: { wide: [1, 1.25, 1], tall: [1, 0.86, 1] } } };

export const jet = puppet({
  parts: { flame: { art: tongue('#6FE0FF', '#FFFFFF'), at: [-30, 0] }, lamp: { art: put(headlamp, { flip: true }) } },
  animations: { animation: { duration: 0.4, parts: { flame: { wide: [0, 1.6, 1], tall: [0.3, 1.4, 1] } } }, animation2: flicker },
});
export const burningRocket = puppet({
  parts: { flame: { art: tongue('#FF8A2B', '#FFE95E'), at: [-56, 0] }, rocket: { art: rocket + limb('M-4 -28V28', '#C98A58', 12) } },
  animations: { animation: flicker },
});
export const fireWheel = puppet({
  parts: {
    ring: {
      art: around(
        9,
        shape('M-30 -76Q-50 -112 -70 -112Q-16 -134 30 -76Q0 -66 -30 -76Z', '#FF8A2B', 4) +
          fill('M-18 -78L-32 -104Q-2 -104 16 -78Z', '#FFE95E'),
      ),
    },
  },
  animations: { animation: { duration: 0.5, even: true, parts: { ring: { turn: [0, 120, 240, 360] } } } },
});
/** With a swirl, or it would pass for a bush at the roadside. */
const gas = (r: number) =>
  solid(
    puff(0, 0, r, r * 0.74, 7),
    '#E4E87A',
    put(stroke('M-60 10q30 10 52 -6q20 -24 -4 -36q-26 -4 -26 16q6 18 30 14M10 34q24 4 40 -12', 9, '#A9B03A'), { scale: r / 72 }),
  );
export const wind = puppet({
  parts: { far: { art: gas(58), at: [-214, -92] }, middle: { art: gas(48), at: [-120, -52] }, near: { art: gas(32), at: [-40, -14] } },
  animations: {
    animation: {
      duration: 0.3,
      parts: { far: { x: [0, -20, 0] }, middle: { wide: [1, 1.2, 1], tall: [1, 1.2, 1] }, near: { x: [0, -14, 0] } },
    },
  },
});
export const lightning = puppet({
  parts: {
    bolt: {
      art:
        shape('M-10 0H44L10 120H56L4 250H36L-30 380L-14 280H-46L-6 160H-48Z', '#FFF06A') + effect('impact', { x: -24, y: 370, scale: 0.7 }),
    },
    cloud: { art: put(cloud, { scale: 1.2 }) },
  },
  animations: { animation: { duration: 0.2, parts: { bolt: { wide: [1, -1, 1] } } } },
});
export const spark = effect('lightning', { scale: 0.4 });
const drop = (x: number, y: number) =>
  put(shape('M30 -8Q6 -12 -8 -11A11 11 0 0 0 -8 11Q8 10 30 -8Z', '#FFC531', 4) + dot(-9, -4, 3, '#FFFFFF'), { x, y });
export const drops = puppet({
  parts: { drops: { art: drop(0, 0) + drop(-40, -24) + drop(-64, 8) } },
  animations: { animation: { duration: 0.25, even: true, parts: { drops: { x: [0, -44], y: [0, -10] } } } },
});

// ---------------------------------------------------------------- the tow

const pilot = person({ ...stranger('tow pilot', { age: 'grandma' }), face: 'laughing', glasses: 'sun', crop: 'head', scale: 0.27 });
export const plane = (
  <>
    {solid('M-96 -56H-72L-44 -14H-90Z', '#F2545B', '', 3)}
    {put(pilot, { x: 20, y: -44 })}
    {solid('M-96 -20L40 -30Q88 -28 88 0T40 30Q-30 28 -96 -4Z', '#FFD34E', stroke('M-100 -8H90', 8, '#F2545B'))}
    {solid('M-6 6H46L10 56H-18Z', '#F2545B', '', 3)}
    <ellipse cx="96" rx="8" ry="48" {...inked('#FFFFFF', 4)} />
  </>
);
const link = box(-19, -9, 38, 18, 9);
/** From the front fork, its 0, 0, up to the plane. */
export const chain = times(21, (i) => put(stroke(link, 11) + stroke(link, 5, chrome), { x: i * 5, y: -i * 29, turn: -80 }));
export const dusk = swatch('#2B1247', 0.55);
export const app = (
  <>
    {solid(box(-200, -320, 400, 640, 44), '#8C96BC')}
    {shape(box(-178, -288, 356, 576, 22), '#EAF6FF', 4)}
    {fill(box(-160, -270, 320, 330, 16), '#BFE8C8')}
    {stroke('M-160 -60H160M-40 -270V60M80 -270V60', 18, '#FFFFFF')}
    {stroke('M-110 0Q-90 -110 0 -150', 8, '#4C9BE8')}
    {put(plane, { x: 50, y: -180, turn: -14, scale: 0.9 }) +
      put(put(baldTyre, { x: 240, y: 1160 }) + put(baldTyre, { x: 600, y: 1160 }) + body, { x: -186, y: -231, scale: 0.22 })}
    {times(5, (i) => thing('star', { size: 40, x: -104 + i * 52, y: 104 }))}
  </>
);
