/** The tiled front of the house, what stands about at its door, and who lives behind it. */
import {
  around,
  bold,
  both,
  box,
  clear,
  dot,
  effect,
  fill,
  inside,
  limb,
  type Person,
  person,
  piece,
  puff,
  puppet,
  put,
  rigOf,
  shadow,
  shape,
  solid,
  stroke,
  thing,
  wash,
} from 'art';
import { band, halo, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { leaves } from 'art/places/plants';
import { digits } from 'art/things/digits';

const pavement = 1060;
const mustard = '#FFC94A';
const pink = '#FF8FB8';

const fishScales = times(27, (row) => times(20, (i) => `M${-200 + i * 60 + (row % 2) * 30} ${-200 + row * 42}a30 36 0 0 0 60 0`));
const flags = times(
  60,
  (i) => `M${-200 + (i % 10) * 130 + (Math.floor(i / 10) % 2) * 65} ${pavement + 6 + Math.floor(i / 10) * 80}h122v72h-122Z`,
);

export const front = painted('day', 'indoors', () => (
  <>
    {band(-200, 1262, wash(['#0F6F80', '#23A6A6', '#178C96']))}
    {stroke(fishScales, 4, clear('#BFF7E8', 0.3))}
    {halo(340, 760, 360, '#D9FFE9', 0.5)}
    {slab(-175, 940, 1100, 122, '#F6E7CC', { round: 0 })}
    {times(19, (i) => fill(`M${-160 + i * 60} 1000l22 -30l22 30l-22 30Z`, i % 2 ? '#F08A8A' : '#23A6A6', 0.7))}
    {band(pavement, 480, '#B85F48')}
    {fill(flags, wash(['#EDA277', '#CF7355']))}
    {[
      [740, 250, 220],
      [640, 190, 200],
      [790, 400, 170],
      [-50, 210, 190],
    ].map(([x, y, size], seed) => leaves(x, y, size, size * 0.7, '#E8489A', { seed }))}
    {slab(470, 1048, 270, 34, '#F6E7CC')}
    {vignette(0.2)}
  </>
));

/** She has put up a gauge, as at a fairground ride. It stands on his ground. */
export const gauge = (
  <>
    {solid(
      box(-44, -632, 70, 590, 12),
      '#FFF8EC',
      stroke(
        times(16, (i) => `M26 ${-590 + i * 35}h-14`),
        3,
      ),
      4,
    )}
    {[120, 150].map((cm) => digits(cm, { x: -14, y: -380 - (cm - 120) * 3.5, scale: 0.42 }))}
    {limb('M20 -590H190', '#F2545B', 12)}
    {solid(box(-58, -620, 98, 58, 16), '#F2545B') + digits(180, { x: -9, y: -591, scale: 0.72, colour: '#FFFFFF' })}
  </>
);

// ---------------------------------------------------------------- the door, around its middle

export const doorway = (
  <>
    {solid(box(-124, -282, 248, 560, 8), mustard)}
    {shape('M-104 -260H104V274H-104Z', wash(['#3A2560', '#7A4A8C']))}
    {shape(box(33, -228, 26, 22, 4), '#D9D6E4', 4) + solid('M30 -258H62L90 -222H2Z', '#7FD06A', '', 4)}
    {solid(box(-138, -304, 276, 28, 8), pink)}
  </>
);
const bell =
  stroke('M0 -34V-22', 5) +
  shape(oval(0, 21, 7), '#E8862A', 3) +
  solid('M-25 18Q-16 6 -16 -8C-16 -30 16 -30 16 -8Q16 6 25 18Z', '#FFE566', '', 3);
export const door = (
  <>
    {solid('M-104 -260H104V274H-104Z', pink, stroke(box(-76, 176, 152, 72, 8), 5, '#D9608F'))}
    {solid(oval(0, -120, 92), mustard) + shape(oval(0, -120, 78), '#4A2F70', 5)}
    {put(bell, { x: 70, y: -224, turn: -12 })}
    {solid(oval(-78, 20, 15), mustard, '', 4)}
    {shape(box(-50, 66, 124, 66, 8), '#4A2F70', 5)}
  </>
);
export const letterbox = solid(box(-58, 112, 140, 48, 8), mustard, stroke('M-6 126l18 14l18 -14M-6 126h36v24h-36Z', 3));

const wife: Person = {
  age: 'woman',
  skin: 'fair',
  stature: 'short',
  build: 'plump',
  skull: 'heart',
  hair: 'chignon',
  hairColour: '#7A2E4A',
  eyeShape: 'lined',
  lips: '#C92F4B',
  marks: ['folds', 'pearls'],
};
const atTheHatch: Person = { ...wife, crop: 'head', turn: -0.5 };
export const sternWife = rigOf({ ...atTheHatch, face: 'suspicious' }, { scale: 0.7, names: { idle: 'idle', talk: 'talk' } });
export const startledWife = person({ ...atTheHatch, face: 'shocked', scale: 0.7 });
const bulb =
  solid(
    'M-16 -24C-18 -44 -42 -52 -42 -82C-42 -134 42 -134 42 -82C42 -52 18 -44 16 -24Z',
    '#FFFBD0',
    stroke('M-6 -24L-14 -76l9 8l5 -10l5 10l9 -8L6 -24', 4, '#FF9F3F'),
  ) + solid(box(-17, -26, 34, 34, 6), '#C9CFE6');
export const smittenWife = person({
  ...wife,
  face: 'love',
  extra: 'none',
  turn: -0.4,
  scale: 0.74,
  top: { kind: 'dress', colour: '#E8489A' },
  pose: { arms: [{ to: 'belly', y: -36 }, { to: 'cheek' }], hands: ['fist', 'mitten'] },
  holds: { left: bulb, over: 'arm' },
});
export const hearts = effect('hearts');

// ---------------------------------------------------------------- the windows, around their middles

const opening = box(-100, -76, 200, 152, 60);
export const skyWindow = (
  <>
    {solid(box(-116, -92, 232, 184, 72), mustard)}
    {shape(opening, wash(['#5DB8F5', '#CDEFFF']), 5)}
    {inside(
      opening,
      put(
        around(12, shape('M-9 -44L0 -66L9 -44Z', '#FF9F3F', 3)) +
          shape(oval(0, 0, 41), '#FFE566', 4) +
          dot(-14, -10, 5) +
          dot(14, -10, 5) +
          stroke('M-16 8Q0 26 16 8', 4),
        { x: -40, y: -8 },
      ),
    )}
  </>
);
export const cloud = solid(puff(0, 22, 84, 36, 9), '#C9CFE6', stroke('M-34 18q10 10 20 0M14 18q10 10 20 0M-6 40h12', 4));
export const sunbeam = fill('M-40 0L50 -20L370 640L120 700Z', wash([clear('#FFF6B0', 0.95), clear('#FFE566', 0.35)]));

export const windowFrame = solid(box(-96, -92, 192, 176, 10), mustard) + shape(box(-80, -78, 160, 150, 4), '#4A2F70', 5);
const slats = (left: number, width: number) =>
  solid(
    box(left, -78, width, 150, 4),
    pink,
    stroke(
      times(6, (i) => `M${left + 8} ${-58 + i * 22}h${width - 16}`),
      4,
      '#D9608F',
    ),
    4,
  );
export const shut =
  both(slats(0, 80) + shape(oval(12, 4, 7), mustard, 3)) + stroke('M96 -66h16l-16 18h16M118 -92h20l-20 22h20', 5, '#FFFFFF');
export const opened = both(slats(82, 36));
export const sill = solid(box(-108, 72, 216, 22, 8), '#FFF8EC');
export const neighbour = person({
  age: 'grandpa',
  skin: 'tan',
  hair: 'wild',
  beard: 'walrus',
  nose: 'bulb',
  face: 'angry',
  top: { kind: 'pyjamas' },
  crop: 'bust',
  scale: 0.5,
  y: 84,
});
export const whizz = both(stroke('M34 -56V-92M58 -38V-66', 5, '#FFF8EC'));
export const pumpkin = (
  <>
    {limb('M0 -40Q14 -60 0 -84', '#4DA84C', 9)}
    {solid(oval(0, 0, 62, 46), '#FF8A2E', stroke('M0 -46Q-36 0 0 46Q36 0 0 -46M-22 -44Q-66 0 -22 44M22 -44Q66 0 22 44', 4, '#C95A1E'))}
  </>
);

// ---------------------------------------------------------------- what stands about

export const rings = limb('M-84 0H84', '#F6E7CC', 16) + both(limb('M58 0V74', '#F2545B', 9) + limb(oval(58, 104, 30), '#E0A45C', 12));
export const milkShelf = solid(box(-54, 0, 108, 16, 6), mustard) + stroke('M-34 18l14 22M34 18l-14 22', 6);
export const milk = (
  <>
    {solid(
      'M-17 -56H17V-36Q36 -22 36 0V50Q36 60 26 60H-26Q-36 60 -36 50V0Q-36 -22 -17 -36Z',
      '#FFFFFF',
      fill(`${oval(-24, 6, 16, 12)}${oval(24, 32, 18, 14)}${oval(-12, 54, 12, 9)}${oval(22, -12, 9)}`, '#33283A'),
    )}
    {solid(box(-22, -68, 44, 16, 5), '#4C9BE8', '', 3)}
  </>
);
export const book = put(
  solid(box(-42, -50, 88, 104, 6), '#FFF8EC', '', 3) +
    solid(
      box(-48, -56, 86, 104, 6),
      '#4C6BE0',
      stroke('M-34 -60V50', 4) +
        stroke('M-22 -12l7 14l9 -34H26', 5, '#FFFFFF') +
        digits(2, { x: 12, y: -10, scale: 0.45, colour: '#FFFFFF' }),
    ),
  { turn: 8 },
);
export const basketball = thing('basketball', { size: 104 });

export const platform = (x: number) =>
  put(
    solid('M-30 -4H44L40 34H-26Z', '#FFF8EC', stroke('M-40 8H50', 7, '#8C6BE0') + stroke('M-40 22H50', 7, '#FFC94A'), 3) +
      solid('M-30 -4V-36H4Q10 -22 30 -20Q44 -18 44 -4Z', '#F2545B', '', 4),
    { x },
  );
export const platforms = platform(-42) + platform(36);
export const mat = fill('M-104 -20H104L124 34H-124Z', '#7A4A3C') + stroke('M-96 -12H96L110 26H-110Z', 3, '#E0A45C');

export const can = (
  <>
    {limb('M-36 -26Q-86 -30 -70 14Q-62 30 -40 30', '#7FD06A', 12)}
    {limb('M30 26L76 -22', '#7FD06A', 16)}
    {put(solid('M-8 8L-22 -14H22L8 8Z', mustard, '', 3), { x: 80, y: -26, turn: 44 })}
    {solid('M-40 -40H36L44 48H-48Z', '#7FD06A', around(6, dot(0, -13, 7, '#FFFFFF')) + dot(0, 0, 7, mustard))}
  </>
);
export const water = stroke('M-10 0Q-14 30 -30 70M0 0V76M10 0Q14 30 30 70', 8, '#9BE0FF');
export const flowers = [
  [0, 0, 150, 'sunflower'],
  [-52, 16, 100, 'tulip'],
]
  .map(([x, y, size, name]) =>
    put(
      thing(name as 'tulip', { size: +size, y: -44 - +size * 0.42 }) +
        solid('M-32 -50H32L24 0H-24Z', '#FFF8EC', stroke('M-40 -30H40', 8, '#23A6A6')),
      { x: +x, y: +y },
    ),
  )
  .join('');

const barrel = solid(box(-17, -30, 34, 96, 6), '#F2545B') + solid(box(-42, 60, 84, 14, 6), '#4A4466', '', 3);
const plunger = limb('M0 -64V10', '#DDE4F2', 9) + limb('M-36 -66H36', '#4A4466', 15);
export const pump = limb('M14 52Q62 60 50 10T44 -24', '#4A4466', 8) + plunger + barrel;
export const pumping = puppet({
  parts: { hose: { art: limb('M-14 52Q-50 84 -62 40T-100 20', '#4A4466', 8) }, plunger: { art: plunger }, barrel: { art: barrel } },
  animations: { animation: { duration: 0.4, parts: { plunger: { y: [-26, 24, -26] }, barrel: { wide: [1, 1.1, 1] } } } },
});

export const bicycle = shadow(150) + bold(piece('bicycle', { colour: mustard }), 0.8);
export const basket = solid('M-66 0H66L54 62H-54Z', '#D9A05B', stroke('M-70 20H70M-70 42H70M-34 0V64M0 0V64M34 0V64', 3, '#9A6240'));
export const roll = solid(
  oval(0, 0, 50, 40),
  '#F0B860',
  fill(oval(-3, -4, 35, 26), '#D98A38') + times(12, (i) => fill(oval(-28 + ((i * 23) % 54), -20 + ((i * 13) % 34), 4, 2), '#FFF8EC')),
);
export const cloth = (
  <>
    {stroke('M-24 -58q-12 -14 0 -26t0 -26M24 -58q-12 -14 0 -26t0 -26', 6, clear('#FFFFFF', 0.8))}
    {solid(
      'M-74 22Q-66 -54 0 -54T74 22L40 12L0 36L-40 12Z',
      '#FFFFFF',
      stroke('M-48 -60V40M-16 -60V40M16 -60V40M48 -60V40M-80 -30H80M-80 2H80', 14, clear('#F2545B', 0.55)),
    )}
  </>
);
