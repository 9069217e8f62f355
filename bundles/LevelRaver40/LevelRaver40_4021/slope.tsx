/** The mountain: what stands still, what races past, the sun and what it does, and who has right of way at the bottom. */
import {
  animal,
  animalRig,
  around,
  both,
  clear,
  colours,
  dot,
  effect,
  fill,
  inked,
  limb,
  put,
  shape,
  solid,
  stroke,
  thing,
  wash,
} from 'art';
import { band, brushwork, dice, halo, times, touch, vignette } from 'art/places/brush';
import { painted, wrap } from 'art/places/light';
import { cloud, mountains, sky } from 'art/places/nature';
import { tree } from 'art/places/plants';

/** Degrees, downhill to the right. */
export const gradient = 9;

const gondola = (x: number, y: number, colour: string) => (
  <g transform={`translate(${x} ${y})`}>
    {stroke('M0 0V22', 4, '#6C78B4')}
    <rect x={-22} y={20} width={44} height={44} rx={12} fill={colour} />
    <rect x={-16} y={27} width={32} height={16} rx={4} fill="#E4F6FF" />
  </g>
);

export const peaks = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 720, clouds: 0, seed: 4 })}
    {cloud(110, 300, 260, { seed: 3 })}
    {cloud(820, 240, 300, { seed: 6 })}
    {mountains(700, 360, '#7F92E0', { far: 0.4, seed: 7, snow: true })}
    {stroke('M-175 250L925 560', 3, '#6C78B4')}
    {gondola(60, 316, '#F58C8C')}
    {gondola(850, 539, '#F7C55E')}
    {band(690, 850, '#CFDDFA')}
    {vignette(0.16)}
  </>
));

const flag = (x: number, y: number, colour: string) =>
  stroke(`M${x} ${y}v-84`, 5, '#7F8AC4') + fill(`M${x} ${y - 86}l-50 18l50 20Z`, colour);

export const piste = painted(
  'day',
  'outdoors',
  () => (
    <>
      {wrap(
        times(12, (i) =>
          tree(50 + i * 125 + ((i * 5) % 3) * 18, 584, 96 + ((i * 7) % 4) * 22, { kind: 'pine', colour: '#4F9AA4', far: 0.25, snow: true }),
        ),
      )}
      {band(572, 970, wash(['#FFFFFF', ['#E6F0FF', 0.3], ['#C9D9FB', 0.75], '#B4C2F2']))}
      {brushwork(0, 610, 1500, 900, ['#FFFFFF', '#9FB2EE', '#FFFFFF'], { count: 26, length: 420, thick: 13, strength: 0.42 })}
      {wrap(times(4, (i) => flag(160 + i * 375, 640, i % 2 ? '#6FA2F0' : '#F58C8C')))}
    </>
  ),
  { scroll: 1500 },
);

const roll = dice(5);
export const speedLines = (
  <path d={times(20, (i) => touch(roll(-20, 770), 560 + i * 38, roll(160, 320), 5, 0.157))} fill="#FFFFFF" fill-opacity={0.9} />
);

const clods = (spots: number[][]) =>
  spots.map(([x, y, r]) => <circle cx={x} cy={y} r={r} fill="#FFFFFF" stroke="#93A9E6" stroke-width="4" />).join('');
/** Snow that flies back from 0, 0, in two pictures. */
export const spray = [
  clods([
    [-96, -44, 8],
    [-66, -22, 15],
    [-38, -14, 20],
    [-10, -4, 15],
    [-54, -58, 7],
  ]),
  clods([
    [-112, -20, 9],
    [-78, -36, 12],
    [-44, -8, 17],
    [-16, -10, 19],
    [-30, -48, 6],
  ]),
];
/** The same all along his belly. */
export const bowWave = (frame: number) => times(4, (i) => put(spray[(i + frame) % 2], { x: 200 - i * 112, y: 92, scale: 0.8 }));

// ---------------------------------------------------------------- the sun

export const sun = around(12, shape('M-11 -44L0 -68L11 -44Z', colours.orange, 4)) + <circle r={47} {...inked('#FFD955', 4.5)} />;

export const drowsySun = (
  <>
    {both(stroke('M9 -2Q18 7 28 -2', 4.5) + dot(29, 14, 8, '#FFB08A'))}
    <ellipse cy={22} rx={6} ry={8} fill="#7A1F33" />
    {solid('M-46 -18C-44 -62 30 -76 66 -34L44 -30L46 -18Q0 -34 -46 -18Z', '#8FA8F5', stroke('M-50 -22Q0 -40 50 -22', 12, '#FFFFFF'), 3)}
    <circle cx={68} cy={-28} r={11} {...inked('#FFFFFF', 4.5)} />
    {effect('sleep', { x: -70, y: -44, scale: 0.4 })}
  </>
);
export const blazingSun = (
  <>
    {halo(0, 6, 44, '#FF8A3C', 0.6)}
    {both(shape('M3 -16H36C37 8 6 10 3 -10Z', '#3B2A55', 3) + stroke('M12 -10L10 -4', 2.5, '#FFFFFF'))}
    {stroke('M-46 -15H46', 3.5)}
    {shape('M-22 14Q0 19 22 14C18 38 -18 38 -22 14Z', '#FFFFFF', 3)}
  </>
);

const daisy = (x: number, y: number, colour: string) =>
  stroke(`M${x} ${y}v-26`, 5, '#3F9A55') + put(around(5, dot(0, -10, 8, colour)) + dot(0, 0, 6, colours.yellow), { x, y: y - 30 });

/** Spring, all around him. */
export const thaw = (
  <>
    {fill('M-560 -70C-380 -130 -200 -96 0 -110S380 -110 420 -10C450 70 330 130 140 128S-200 170 -380 120S-620 40 -560 -70Z', '#8FD66E')}
    {fill('M-520 -30C-340 -80 -160 -50 20 -62S330 -60 350 4C360 60 240 82 100 78S-220 110 -380 70S-560 20 -520 -30Z', '#6CC8F2')}
    {stroke('M-330 30h110M-120 58h130M120 52h110M250 14h60', 7, clear('#FFFFFF', 0.7))}
    {[daisy(-270, 136, '#FFFFFF'), daisy(-190, 146, colours.pink), daisy(190, 124, '#FFFFFF'), daisy(290, 104, colours.pink)]}
  </>
);

// ---------------------------------------------------------------- the crossing

export const zebra = (
  <>
    {fill('M700 1030L1000 1076V1540H-260Z', '#7A7FB8')}
    {times(7, (i) => {
      const [x, y, wide] = [700 - i * 122, 1048 + i * 66, 300 + i * 110];
      return fill(`M${x} ${y}l${wide} ${wide * 0.15}l-56 34l${-wide} ${-wide * 0.15}Z`, '#FFFFFF', 0.92);
    })}
  </>
);

export const warden = (
  <>
    {limb('M-66 -60L-100 -170', '#FFFFFF', 9)}
    {thing('noEntry', { size: 96, x: -104, y: -186 })}
    {animal('penguin', { face: 'angry', scale: 1, flip: true })}
  </>
);
export const chick = animalRig('penguin', { colour: '#8E93BC', face: 'happy', names: { animation: 'walk' }, scale: 0.62 });

export const rainbow = (
  <g fill="none" stroke-width="20" stroke-opacity="0.62">
    {['#FF7A8A', '#FFC45E', '#FFF08A', '#7FE08A', '#7FB8FF'].map((colour, i) => (
      <path d={`M${-330 + i * 20} 0a${330 - i * 20} ${300 - i * 20} 0 0 1 ${660 - i * 40} 0`} stroke={colour} transform="rotate(9)" />
    ))}
  </g>
);
export const glitter = effect('sparkles');
