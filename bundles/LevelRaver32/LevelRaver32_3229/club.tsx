/** The garage that the club trains in, and the arena that it dreams of. */
import { both, box, clear, colours, dot, fill, inked, puff, puppet, put, shape, solid, star, stroke, thing, wash } from 'art';
import { band, dice, halo, motes, slab, spotlight, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';
import { digits } from 'art/things/digits';

const horizon = 640;
const lime = '#B5D845';

/** Squares, and the hole that the loose one leaves. */
const ceiling = (
  <>
    {band(-200, 520, wash(['#A9A8C4', '#E8E6F0']))}
    {stroke(`M-175 232H925M-175 110H925${times(8, (i) => `M${375 + (i - 3.5) * 210} 320L${375 + (i - 3.5) * 500} -200`)}`, 4, '#9492B4')}
    {slab(-175, 316, 1100, 14, '#8C8AAC', { round: 0 })}
    <path d="M246 234H504L480 314H270Z" fill={wash(['#3F9BEA', '#A8DCFF'])} />
    {fill(puff(410, 278, 44, 14, 7), '#FFFFFF')}
    {stroke('M312 270q10 -10 16 2q8 -12 18 -2', 4, '#34406E')}
  </>
);
const street = (
  <>
    {slab(-175, 424, 434, 220, '#5C5A7C', { round: 0 })}
    <rect x="-175" y="440" width="420" height="204" fill={wash(['#6FBDF5', '#E4F6FF'])} />
    {fill(puff(30, 560, 90, 50, 9), '#6DBB6A') + fill(puff(170, 574, 54, 36, 7), '#8FD07A')}
    {fill('M-175 590H245V644H-175Z', '#A8A2BC')}
    {times(3, (i) => slab(-175, 440 + i * 17, 420, 17, '#F2A03F', { round: 0 }))}
    {fill('M-175 646H245L330 820H-175Z', '#FFF3C8', 0.22)}
  </>
);
const pennants = times(5, (i) =>
  fill(`M${282 + i * 46} ${350 + (2 - Math.abs(i - 2)) * 6}h40l-20 44Z`, ['#F2545B', '#FFF3DC', '#4C9BE8'][i % 3]),
);
const wallBars =
  times(8, (i) => slab(300, 428 + i * 25, 190, 9, '#D9A066', { round: 4 })) +
  slab(292, 414, 14, 226, '#B9784A') +
  slab(484, 414, 14, 226, '#B9784A');
const platform = (
  <>
    {fill('M70 700H680L900 1400H-150Z', '#4FA88A', 0.55)}
    {stroke('M84 712H666L880 1388H-130Z', 6, clear('#FFFFFF', 0.7))}
    {fill('M190 900H560L660 1266H90Z', '#3F3D5C')}
    {fill('M250 900H500L566 1266H184Z', '#E8BC7C')}
    {stroke('M312 900L280 1266M375 900V1266M438 900L470 1266', 3, '#C8965A')}
    {fill('M90 1266H660V1282H90Z', '#2A2844')}
    {halo(375, 1190, 150, '#FFFFFF', 0.5, 40)}
  </>
);
export const garage = painted('day', 'indoors', () => (
  <>
    {room({ wall: lime, pattern: 'bricks', horizon, floor: 'stone', floorColour: '#A9A6BC', skirting: '#6F8A3A' })}
    {ceiling + street + pennants + wallBars + platform}
    {/* Where the air conditioner hangs. */}
    {slab(44, 346, 150, 52, '#D2EA84', { round: 4 }) + dot(70, 372, 4, '#4A5A2C') + dot(168, 372, 4, '#4A5A2C')}
    {vignette()}
  </>
));

const roll = dice(3);
const fans = times(6, (row) =>
  times(19, (i) => {
    const [x, y] = [i * 60 - 170 + (row % 2) * 30, 690 + row * 62 + roll(-6, 6)];
    const shirt = ['#F2545B', '#4C9BE8', '#FFC04A', '#5CC46B', '#B283D8'][Math.floor(roll(0, 5))];
    const skin = ['#FFD9BC', '#D9A271', '#96603F'][Math.floor(roll(0, 3))];
    const arms = (i + row) % 2 ? stroke(`M${x - 18} ${y + 26}l-10 -40M${x + 18} ${y + 26}l10 -40`, 8, skin) : '';
    const face = dot(x - 6, y - 1, 2.4) + dot(x + 6, y - 1, 2.4) + dot(x, y + 9, 4.5, '#7A1F33');
    return arms + fill(box(x - 23, y + 16, 46, 60, 16), shirt) + dot(x, y - 5, 18, '#4F3430') + dot(x, y + 2, 16, skin) + face;
  }),
);
export const arena = painted('day', 'indoors', () => (
  <>
    {band(-200, 1734, wash(['#161A54', '#4A38A0', '#2A2470']))}
    {fans}
    {band(640, 440, wash([clear('#3A2E90', 0.8), clear('#3A2E90', 0.4)]))}
    {slab(-175, 1050, 1100, 90, '#D8384F', { round: 0 })}
    {times(9, (i) => put(fill(star(5, 22), '#FFE9A0'), { x: i * 130 - 145, y: 1096 }))}
    {band(1140, 400, wash(['#4C69BE', '#27306E']))}
    {spotlight(20, 100, 375, 1250, 300) + spotlight(730, 100, 375, 1250, 300)}
    {halo(375, 620, 420, '#FFE9A0', 0.5)}
    {motes(30, { colour: '#FFFFFF', size: 10, from: 200, to: 1000 })}
  </>
));
/** He stands on its 0, 0, and it is not up to it. */
export const podium = (
  <>
    {solid(box(-310, 56, 170, 90, 6), '#D8DEEC') + digits(2, { x: -226, y: 100 })}
    {solid(box(140, 76, 170, 70, 6), '#E8A06C') + digits(3, { x: 226, y: 112 })}
    {solid(
      'M-146 -14Q0 6 146 -14Q160 66 146 146H-146Q-160 66 -146 -14Z',
      colours.yellow,
      stroke('M-70 -6l-16 34l18 14l-14 32M84 -8l12 28l-14 16', 5),
    )}
    {digits(1, { y: 72, scale: 1.7 })}
  </>
);

const scraps = Array.from({ length: 14 }, (_, i) => i);
const scrap = (i: number) => put(fill(box(-9, -5, 18, 10, 2), ['#FFD34E', '#FF8FB1', '#6FD9C0', '#FFFFFF'][i % 4]), { scale: 1.3 });
export const confetti = puppet({
  parts: Object.fromEntries(
    scraps.map((i) => [`scrap${i}`, { art: scrap(i), at: [(i % 2 ? 1 : -1) * roll(170, 350), roll(-420, 0)] as const }]),
  ),
  animations: {
    animation: {
      duration: 6,
      even: true,
      times: 1,
      parts: Object.fromEntries(scraps.map((i) => [`scrap${i}`, { y: [0, roll(200, 380)], turn: [0, roll(-900, 900)] }])),
    },
  },
});

// ---------------------------------------------------------------- the trophy cabinet; it stands on 0, 0

const carcass = solid(box(-84, -196, 168, 196, 8), '#D8483F');
export const cabinet = (
  <>
    {carcass}
    {shape('M-10 -30H12L20 14L6 6L-4 18Z', colours.blue, 4)}
    {both(solid(box(3, -184, 70, 168, 5), '#F2695A', stroke('M20 -56H56M20 -42H56', 4, '#A82E34'), 4))}
    {both(stroke('M14 -100v22', 7, colours.cream))}
    {thing('trophy', { y: -142, size: 60 })}
  </>
);
export const openCabinet = (
  <>
    {carcass}
    <path d={box(-72, -184, 144, 170, 4)} {...inked(wash(['#8A5A9C', '#3A2450'], 'out'), 5)} />
    {dot(0, -164, 5, colours.cream)}
    {both(solid('M72 -184L98 -198V0L72 -14Z', '#F2695A', '', 3))}
  </>
);
export const notice = <rect x={-200} y={-32} width={400} height={64} rx={30} fill="#2B1247" fill-opacity={0.88} />;
