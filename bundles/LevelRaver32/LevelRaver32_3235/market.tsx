/** The night market: the stall, the low table, and the winter that comes over them. */
import { box, fill, limb, puppet, shadow, shape, solid, stroke, thing, wash } from 'art';
import { band, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { stars } from 'art/places/nature';
import { lantern, skyline } from 'art/places/town';

const garland = (x: number) =>
  [...Array(6).keys()]
    .map((i) => thing('chilli', { x: x + (i % 2 ? 12 : -12), y: 430 + i * 28, size: 50, turn: i % 2 ? -70 : 0 }))
    .join('');

const stall = (
  <>
    <path d="M318 380H900V860H318Z" fill={wash(['#B8542E', '#FFC368'])} />
    {halo(560, 520, 300, '#FFF0B0', 0.8)}
    <g opacity="0.6">{garland(722) + garland(800)}</g>
    {slab(306, 370, 22, 490, '#8A4A3A')}
    <path d="M312 640H900V868H312Z" fill={wash(['#1F7F80', '#175560'])} />
    {times(9, (i) => fill(`M${350 + i * 64} 650h5V868h-5Z`, '#123F52', 0.5))}
    {slab(296, 626, 620, 26, '#F2C184')}
    {times(11, (i) => {
      const [top, low] = [330 + i * 54, 280 + i * 60];
      return (
        <path d={`M${top} 286h54L${low + 60} 376q-30 50-60 0Z`} fill={wash(i % 2 ? ['#D9C2B8', '#FFF3DC'] : ['#1B7F7C', '#35C2A6'])} />
      );
    })}
  </>
);

export const nightMarket = painted('night', 'outdoors', () => (
  <>
    {band(-200, 1070, wash(['#141A52', '#2C2F86', '#7A4AA6']))}
    {stars(70, 560)}
    {skyline(820, 330, { far: 0.25, seed: 4 })}
    {band(820, 720, wash(['#6A5AA8', '#3B3478', '#2A2460']))}
    {times(7, (row) =>
      times(10, (i) =>
        fill(
          box(-200 + i * (112 + row * 14) - (row % 2) * 70, 836 + row * (62 + row * 7), 102 + row * 14, 50 + row * 13, 20),
          '#9C8AD8',
          0.13,
        ),
      ),
    )}
    {halo(470, 1060, 460, '#FFB070', 0.5, 280)}
    {stroke('M-175 400Q80 500 310 400', 4, '#1B1440')}
    {[-110, 130, 240].map((x, i) => lantern(x, [472, 490, 470][i], 27)).join('')}
    {stall}
    {vignette()}
  </>
));

export const winter = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1740, wash(['#7FD0FF22', '#BFEBFF77']))}
    <path d="M-175 900Q60 830 300 880T925 860V1534H-175Z" fill={wash(['#F4FBFF', '#A9CDF5'])} />
    {fill('M322 290Q330 258 380 266T520 262T700 266T925 262V310Q860 330 800 308T660 312T500 310T312 318Z', '#F4FBFF')}
    {times(11, (i) => fill(`M${296 + i * 60} 394h28l-14 ${44 + ((i * 17) % 40)}Z`, '#DDF4FF', 0.95))}
  </>
));

const flake = stroke('M0 -15V15M-13 -8L13 8M13 -8L-13 8', 5, '#FFFFFF');
const flakes = [
  [70, 380],
  [250, 300],
  [420, 480],
  [690, 350],
  [40, 760],
  [380, 830],
  [715, 700],
  [150, 1130],
  [690, 1180],
  [400, 1230],
];
export const snow = puppet({
  parts: Object.fromEntries(flakes.map(([x, y], i) => [`flake${i}`, { art: flake, at: [x, y] as const }])),
  animations: {
    animation: {
      duration: 3,
      parts: Object.fromEntries(flakes.map((_, i) => [`flake${i}`, { y: i % 2 ? [0, 40, 0] : [40, 0, 40], turn: [0, 120, 0] }])),
    },
  },
});

export const melon = thing('melon', { size: 140, turn: -20 });
export const moonlight = painted('night', 'outdoors', () => halo(0, 0, 150, '#FFE6C8', 0.7));

export const thermometer = (
  <>
    {solid(box(-27, -174, 54, 206, 26), '#FFF3DC')}
    {shape(box(-13, -156, 26, 146, 13), '#CDEBFA', 4)}
    {thing('chilli', { y: 4, size: 52 })}
  </>
);
export const mercury = fill(box(-9, -128, 18, 128, 8), '#F0382E');

export const table = (
  <>
    {shadow(210, 0, 196)}
    {limb('M-130 50L130 190M130 50L-130 190', '#9AA3C0', 16)}
    {solid('M-212 0V20A212 92 0 0 0 212 20V0Z', '#C9803E')}
    {solid('M-212 0A212 92 0 0 1 212 0A212 92 0 0 1 -212 0Z', '#FFD98A', stroke('M-220 -40H220M-220 10H220M-220 56H220', 3, '#E8B560'))}
  </>
);

export const stool = (height: number) =>
  solid(`M-84 ${-height}H84L108 0H76L58 ${-height * 0.55}H-58L-76 0H-108Z`, '#F0473E') +
  solid(box(-96, -height - 14, 192, 30, 12), '#FF6A58');

export const crate = (
  <>
    {shadow(84)}
    {solid(box(-72, -74, 144, 74, 8), '#3FB56B', [-46, -12, 22].map((x) => shape(box(x, -52, 24, 32, 6), '#1F6B48', 4)).join(''))}
  </>
);

export const tub = (
  <>
    {shadow(70)}
    {solid('M-66 -62H66L52 0H-52Z', '#AEB9D6', stroke('M-62 -22H62', 4, '#7C88B0'))}
    {solid(box(-72, -72, 144, 18, 9), '#D5DDF0')}
  </>
);
