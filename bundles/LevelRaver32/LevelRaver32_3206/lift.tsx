/** A hotel's glass lift, all brass and emerald, and the town that sinks behind it. */
import { around, both, box, clear, dot, fill, inked, inside, limb, puppet, put, shape, solid, stroke, wash } from 'art';
import { band, dice, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud } from 'art/places/nature';
import { degreesAFloor, sinkAFloor, topFloor } from './measures';

const brass = '#EDBB52';
const roll = dice(4);

const tower = (x: number, top: number, width: number, colour: string) =>
  fill(`M${x} 960V${top + 30}h12v-30h${width - 24}v30h12V960Z`, colour) +
  times(Math.floor((930 - top) / 46), (row) =>
    times(3, (i) => (
      <rect
        x={x + 14 + (i * (width - 22)) / 3}
        y={top + 44 + row * 46}
        width={width / 6}
        height={24}
        fill={clear('#FFFFFF', roll(0.2, 0.7))}
      />
    )),
  );
const top = 400 - sinkAFloor * topFloor;
/** Seen from the ground floor; higher up there are clouds, and at last the sun. */
export const view = painted('day', 'outdoors', () =>
  inside(
    box(120, top, 510, 960 - top, 0),
    <rect x={120} y={top} width={510} height={960 - top} fill={wash(['#FFE9B0', '#8FD2F5', '#BFE8F7', '#FFE0D2'])} />,
    halo(380, top + 170, 240, '#FFFFFF', 0.9) + dot(380, top + 170, 56, '#FFF6C8'),
    cloud(220, 150, 260, { seed: 2 }) + cloud(540, 20, 240, { seed: 5 }) + cloud(400, 330, 220, { seed: 7 }),
    tower(130, 330, 100, '#B9BCE8') + tower(330, 470, 100, '#C7C4EE') + tower(520, 250, 110, '#B9BCE8'),
    tower(220, 560, 120, '#F2B5B0') + tower(420, 620, 130, '#F5CDA8'),
  ),
);

/** Between two floors, outside. */
export const girder =
  fill(box(-250, -34, 500, 68, 0), '#5B5F8C') +
  times(8, (i) => stroke(`M${-240 + i * 60} 24L${-210 + i * 60} -24L${-180 + i * 60} 24`, 7, '#8C90BE')) +
  stroke('M-250 -30H250M-250 30H250', 9, '#B9BCE8');

const glass = 'M136 930V520Q136 420 250 420H500Q614 420 614 520V930Z';
const fanlight = (x: number, y: number) =>
  put(
    times(7, (i) => put(stroke('M0 0V-74', 4, clear(brass, 0.7)), { turn: (i - 3) * 24 })) +
      stroke('M-76 0A76 76 0 0 1 76 0Z', 4, clear(brass, 0.7)),
    { x, y },
  );
const sideWall =
  fill('M270 -200H550V1300L270 1050Z', wash(['#0C5A4C', '#08382F'], 'right')) +
  stroke('M270 -200V1050L550 1300M292 440L400 400V900L292 890ZM430 390L540 350V920L430 904Z', 6, clear(brass, 0.8));

export const cabin = painted('day', 'indoors', () => (
  <>
    <path d={`M-175 -200H925V1060H-175Z${glass}`} fill-rule="evenodd" fill={wash(['#0B4A42', '#17866C', '#0F6654'])} />
    {fill('M136 700L400 420H470L136 780ZM300 930L614 590V630L340 930Z', '#FFFFFF', 0.18)}
    {stroke(glass, 18, '#B9862E') + put(stroke(glass, 8, '#FBDC84'), { x: -2, y: -2 })}
    {times(3, (i) => fanlight(205 + i * 170, 1036))}
    {band(1050, 490, wash(['#8E2F48', '#5A1E3C']))}
    {put(
      fill('M0 -110L330 0L0 150L-330 0Z', '#F6E2BC', 0.85) +
        fill('M0 -84L250 0L0 114L-250 0Z', '#A83A54') +
        fill('M0 -40L120 0L0 54L-120 0Z', brass, 0.8),
      { x: 375, y: 1186 },
    )}
    {put(both(sideWall), { x: 375 })}
    {stroke('M105 1050H645', 8, brass)}
    {times(9, (i) =>
      stroke(
        `M375 330L${375 + Math.cos((i + 1) * 0.314 + Math.PI) * 420} ${330 + Math.sin((i + 1) * 0.314 + Math.PI) * 420}`,
        5,
        clear(brass, 0.35),
      ),
    )}
    {halo(375, 280, 300, '#FFE9A0', 0.45)}
    {stroke('M-175 960L105 880H645L925 960', 16, '#B9862E') + stroke('M-175 956L105 876H645L925 956', 7, '#FBDC84')}
    {slab(20, 500, 84, 330, brass, { round: 18 })}
    {slab(34, 516, 56, 60, '#2A1420')}
    {times(topFloor + 1, (floor) => dot(...button(floor), 14, '#9A6C24') + dot(...button(floor), 11, '#FFF3DC'))}
    {vignette(0.3)}
  </>
));

/** Where a floor's button is. */
export function button(floor: number): [x: number, y: number] {
  return [45 + (floor % 2) * 34, 796 - Math.floor(floor / 2) * 46];
}
export const litButton = halo(0, 0, 26, '#FF5A4A', 0.9) + dot(0, 0, 12, '#F2303B');

const firstMark = (-degreesAFloor * topFloor) / 2;
export const dial = (
  <>
    {solid('M-112 8V0A112 112 0 0 1 112 0V8H44V60Q0 78 -44 60V8Z', brass)}
    {shape('M-96 -4A96 96 0 0 1 96 -4Z', '#FFF3DC', 4)}
    {times(topFloor + 1, (i) =>
      put(i < topFloor ? stroke('M0 -86V-72', 5) : fill('M0 -68C-24 -84 -8 -98 0 -86C8 -98 24 -84 0 -68Z', '#F2545B'), {
        turn: firstMark + i * degreesAFloor,
      }),
    )}
    {shape(box(-30, 12, 60, 48, 8), '#2A1420', 4)}
  </>
);
export const needle = put(shape('M-7 0L0 -72L7 0Z', '#F2303B', 4), { turn: firstMark }) + <circle r={9} {...inked(brass, 4)} />;

export const monitor =
  solid(box(-104, -84, 208, 168, 16), '#3A3F52') + limb('M0 -88V-520', '#3A3F52', 14) + fill(box(-90, -70, 180, 140, 0), '#9DB8B4');
/** Lines, corners and the red dot of a recording. */
export const recording = (
  <>
    {fill(box(-90, -70, 180, 140, 0), '#7FD0C8', 0.28)}
    {times(14, (i) => stroke(`M-89 ${-65 + i * 10}H89`, 2, '#10302C33'))}
    {both(stroke('M66 -62H82V-46M66 62H82V46', 3, '#FFFFFF'))}
    {dot(-68, -50, 7, '#F2303B')}
  </>
);

export const fan = puppet({
  parts: {
    mount: { art: limb('M0 0L84 40', '#B9862E', 16) + <circle r={76} {...inked('#0A332E')} /> },
    blades: { art: around(4, solid('M0 0Q-38 -30 -14 -64Q22 -72 24 -44Q20 -18 0 0Z', '#FBDC84', '', 4)) },
    cage: {
      art:
        around(12, stroke('M0 -16V-74', 2, '#FFFFFF88')) +
        limb('M-76 0A76 76 0 1 1 76 0A76 76 0 1 1 -76 0', brass, 9) +
        <circle r={17} {...inked('#F2545B', 5)} /> +
        stroke('M30 74V112', 4, '#FFF3DC') +
        <circle cx={30} cy={118} r={9} {...inked('#F2545B', 4)} />,
    },
  },
  animations: { animation: { duration: 0.4, even: true, parts: { blades: { turn: [0, 90, 180, 270, 360] } } } },
});
export const gust = stroke('M-70 60Q-130 90 -190 170M-40 90Q-80 140 -110 220M-90 20Q-170 40 -240 100', 7, '#FFFFFFCC');
