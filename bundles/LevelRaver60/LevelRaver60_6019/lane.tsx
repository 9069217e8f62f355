/** A stair lane in a hill town, with a shop on every landing. */
import { box, clear, dot, fill, mix, wash } from 'art';
import { band, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud } from 'art/places/nature';
import { foliage } from 'art/places/plants';

/** The floors of the houses on both sides, from the roof down. */
export const landings = [444, 649, 854, 1059, 1268] as const;

const rule = (d: string, width: number, colour: string) => (
  <path d={d} fill="none" stroke={colour} stroke-width={width} stroke-linecap="round" />
);

const farHouse = (x: number, y: number, colour: string) => (
  <>
    {fill(box(x, y, 74, 200, 2), mix(colour, '#DDF3F0', 0.45))}
    {fill(`M${x - 10} ${y + 4}l22 -24h50l22 24Z`, '#8FA6BE')}
    {times(4, (i) => fill(box(x + 13 + (i % 2) * 30, y + 20 + (i >> 1) * 40, 18, 24, 3), '#FFF8E0', 0.85))}
  </>
);

const stairs = times(22, (i) => {
  const y = 640 + i * 14 + i * i * 0.62;
  return (
    <>
      {band(y, 60, mix('#E6E6F0', '#C9C6DE', i / 22))}
      {band(y + 6 + i * 0.5, 60, mix('#BFC4DC', '#8E8CB4', i / 22))}
    </>
  );
});

const awning = (x: number, y: number, colour: string) =>
  times(12, (i) => fill(`M${x + i * 33} ${y}h33v26a16.5 14 0 0 1 -33 0Z`, i % 2 ? '#FFF6E4' : colour));

/** One storey, from its floor up; its house ends at x = 205 or begins at 545. */
const storey = (x: number, y: number, wall: string, stripe: string) => (
  <>
    {slab(x, y - 205, 380, 205, wall, { round: 0 })}
    {fill(box(x, y - 190, 380, 50, 0), '#3A1B5A', 0.16)}
    {awning(x - 8, y - 190, stripe)}
  </>
);

const deck = (x: number, y: number) => (
  <>
    {slab(x - 10, y - 6, 400, 22, '#7A4A3A', { round: 5 })}
    {times(12, (i) => dot(x + 10 + i * 33, y + 6, 4, '#A9735A'))}
  </>
);

const left = [
  ['#F6C453', '#E8577A'],
  ['#56779B', '#F6C453'],
  ['#F2E3C6', '#2FA39A'],
  ['#E9774B', '#56779B'],
];
const right = [
  ['#56779B', '#F28A3C'],
  ['#E9774B', '#2FA39A'],
  ['#F6C453', '#56779B'],
  ['#3F9A96', '#E8577A'],
];

const shops = (
  <>
    {/* The toy shop's window */}
    {slab(18, 506, 170, 138, '#FFF6E4', { round: 14 })}
    <path d={box(28, 516, 150, 124, 10)} fill={wash(['#FFD9EC', '#F7A8CC'])} />
    {halo(104, 580, 70, '#FFFFFF', 0.8)}
    {/* The bank's hatch */}
    {fill('M24 830V760a80 52 0 0 1 160 0V830Z', '#2C3F62')}
    {rule(
      times(6, (i) => `M${42 + i * 25} ${i % 5 ? 716 : 732}V830`),
      5,
      '#E3B85A',
    )}
    {slab(10, 820, 190, 30, '#C79A5A', { round: 6 })}
    {/* A socket for scooters */}
    {slab(24, 920, 46, 54, '#2FA39A')}
    {fill('M52 926L36 950H46L42 968L58 943H48Z', '#FFE27A')}
    {/* The backboard */}
    {slab(584, 500, 124, 80, '#FFFFFF', { round: 10 })}
    {rule('M620 570V532H672V570', 6, '#F2545B')}
    {/* The tea house */}
    {dot(690, 748, 46, '#8A3F30')}
    {dot(690, 748, 38, '#FFE3A8')}
    {rule('M676 714V782M704 714V782M656 734H724M656 762H724', 4, '#8A3F30')}
    {slab(628, 822, 14, 30, '#7A4A3A')}
    {slab(572, 812, 126, 14, '#FFF6E4')}
    {/* Removals */}
    {[
      [684, 990, 84],
      [696, 934, 62],
    ].map(([x, y, side]) => slab(x, y, side, side * 0.8, '#C98A58', { round: 3 }) + fill(box(x + side * 0.4, y, 12, 24, 0), '#F2E3C6'))}
    {/* A cellar door, and the toy stall */}
    {fill('M20 1262V1180a70 56 0 0 1 140 0V1262Z', '#8A3F30')}
    {fill('M32 1262V1182a58 46 0 0 1 116 0V1262Z', '#4A2638')}
    {dot(706, 1168, 42, '#DDF6F4')}
    {times(7, (i) => dot(682 + (i % 4) * 16 + (i >> 2) * 8, 1190 - (i >> 2) * 20, 11, ['#F2545B', '#F6C453', '#8C6BE0'][i % 3]))}
    {slab(670, 1202, 72, 62, '#E8577A')}
    {dot(706, 1230, 13, '#FFF6E4')}
    {slab(574, 1232, 90, 34, '#C98A58', { round: 4 })}
  </>
);

const roofs = (
  <>
    {rule(`${times(12, (i) => `M${196 - i * 33} 440V384`)}M-175 384H200`, 7, '#A9735A')}
    {fill('M70 404h68l-10 38h-48Z', '#D9653F')}
    {foliage([[8, 372, 46]], '#4DA86C', { seed: 3 })}
    {rule('M560 440V262M742 440V262M536 266H925', 10, '#C9A45A')}
    {foliage(
      [
        [566, 262, 30],
        [626, 252, 28],
        [700, 258, 34],
        [756, 310, 40],
        [830, 262, 50],
      ],
      '#4DA86C',
    )}
  </>
);

export const lane = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1000, wash(['#59C4CE', '#BDEBE4', '#FFF3D0']))}
    {cloud(120, 280, 260, { seed: 2 })}
    {cloud(560, 120, 300, { seed: 5 })}
    {fill('M120 700C220 420 290 360 370 400S500 340 640 700Z', '#9ED3C2')}
    {rule('M-175 400L925 190', 3, '#56779B')}
    {rule('M390 292v22', 5, '#56779B')}
    {slab(356, 312, 68, 52, '#F2545B', { round: 12, far: 0.15 })}
    {times(3, (i) => fill(box(364 + i * 18, 322, 14, 18, 3), '#FFF8E0'))}
    {[
      [270, 480, '#F6C453'],
      [420, 462, '#E9774B'],
      [340, 520, '#FFFFFF'],
      [200, 540, '#E9774B'],
      [474, 544, '#56779B'],
    ].map(([x, y, colour]) => farHouse(+x, +y, `${colour}`))}
    {stairs}
    {band(1236, 300, wash(['#D9CFD8', '#A79CBE']))}
    {rule(
      times(24, (i) => `M${-150 + (i % 8) * 140 + (i >> 3) * 50} ${1290 + (i >> 3) * 70}h96`),
      5,
      clear('#6A5A94', 0.25),
    )}
    {halo(375, 900, 240, '#FFF3D0', 0.5, 420)}
    {left.map(([wall, stripe], i) => storey(-175, landings[i + 1], wall, stripe))}
    {right.map(([wall, stripe], i) => storey(545, landings[i + 1], wall, stripe))}
    {shops}
    {roofs}
    {landings.slice(0, 4).map((y) => deck(-175, y) + deck(545, y))}
    {vignette(0.2)}
  </>
));
