/** The old house and its yard under snow, at dusk; and the light of the lanterns on both. */
import { clear, fill, stroke, wash } from 'art';
import { band, dabs, halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { stars } from 'art/places/nature';
import { sweptRoof } from 'art/places/town';

/**
 * The frame is 8 wider than the panes on either side. For 108 and 136 it runs from 100 to 252,
 * with the middle bar at 176. The paper cuts are placed by that window: their corner at 132, 584
 * and their offset of 44, 140 give 176, 444, the centre of the panes. Moving the window means
 * moving them too.
 */
const lattice = (x: number, wide: number) => (
  <>
    {slab(x - 8, 384, wide + 16, 120, '#7A3F34')}
    <rect x={x} y="392" width={wide} height="104" fill={wash(['#FFF6D0', '#FFD98A'])} />
    {stroke(`M${x + wide / 2} 392V496M${x} 406H${x + wide}M${x} 482H${x + wide}`, 5, '#9A5A44')}
  </>
);

/**
 * Painted from far to near, so the order matters: the ground covers the foot of the wall, and the
 * roof its upper edge. The patches on the path grow from 50 to 82 in half width as they come
 * nearer.
 */
export const dusk = painted('day', 'outdoors', () => (
  <>
    {band(-200, 560, wash(['#1E2260', '#3F3F94', '#8A68B0']))}
    {stars(50, 260)}
    {slab(-175, 330, 1100, 240, '#8F93B4', { round: 0 })}
    {times(9, (row) => times(18, (i) => fill(`M${-175 + i * 64 + (row % 2) * 32} ${354 + row * 24}h58v19h-58Z`, '#B4B6D0', 0.4)))}
    {[-150, 818].map((x) => lattice(x, 90))}
    {lattice(108, 136)}
    {slab(300, 366, 156, 204, '#7A3F34', { round: 0 })}
    <rect x="312" y="378" width="132" height="192" fill={wash(['#FFE9A8', '#F2A85A'])} />
    {[-30, 268, 466, 756].map((x) => slab(x, 330, 22, 240, '#B8423A', { round: 0 }))}
    {band(330, 50, wash([clear('#2A1458', 0.5), clear('#2A1458', 0)]))}
    {sweptRoof(375, 334, 1180, 84, '#46587F')}
    {fill(`M-175 246H925V262${times(22, (i) => `q-25 ${14 + (i % 3) * 9} -50 0`)}Z`, '#C9D2F5')}
    {band(566, 970, wash(['#B9C4EC', '#DDE4FA', '#B4BCE8']))}
    {dabs(-150, 580, 1050, 640, ['#FFFFFF', '#98A4DC'], { count: 14, strength: 0.5 })}
    {slab(-175, 562, 1100, 26, '#A9A8C4', { round: 0 })}
    {times(9, (i) => (
      <ellipse cx={378 + (i % 2 ? 26 : -26)} cy={620 + i * 62} rx={50 + i * 5} ry={14 + i} fill="#9AA2CC" fill-opacity="0.45" />
    ))}
    {motes(60, { colour: '#FFFFFF', size: 6, to: 1200 })}
    {vignette()}
  </>
));

/**
 * Kept apart from the dusk, so that it can lie over the yard and be faded in a little with each
 * match.
 */
export const warmth = painted('day', 'outdoors', () => (
  <>
    {halo(375, 380, 620, '#FF7A3D', 0.6, 220)}
    {halo(375, 820, 700, '#FFC45E', 0.85, 520)}
  </>
));

/** Where the twelve lanterns hang; they are lit from the middle outwards. */
export const lanterns = Array.from({ length: 12 }, (_, i) => [375 + (i % 2 ? 1 : -1) * (31 + Math.floor(i / 2) * 61), 336] as const);
