/** Her bedroom, and before it the landing, cut open. All counts from the stage's corner. */
import { box, clear, dot, effect, fill, limb, put, shape, solid, stroke, swatch, wash } from 'art';
import { dice, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room, sunfall } from 'art/places/rooms';
import { gold, happiness, red } from './things';

export const bedroom = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#FFE694', pattern: 'plain', horizon: 664, floor: 'carpet', floorColour: '#7CC8F0' })}
    {times(60, (i) =>
      put(times(5, (k) => dot(11 * Math.sin(k * 1.257), 11 * Math.cos(k * 1.257), 7, clear('#FFFFFF', 0.6))) + dot(0, 0, 5, '#FFB84A'), {
        x: -150 + (i % 10) * 112 + (Math.floor(i / 10) % 2) * 56,
        y: -70 + Math.floor(i / 10) * 128,
      }),
    )}
    {sunfall(480, 350, { width: 150, patch: 1000, strength: 0.6 })}
    {halo(150, 770, 190, '#2C1A5C', 0.4, 30) + halo(470, 758, 230, '#2C1A5C', 0.4, 34)}
    {fill('M-175 880H300V1180H-175Z', wash(['#8A6AC8', '#5E4A9E']))}
    {times(4, (i) => slab(-160 + i * 116, 930, 92, 200, '#9A7CD6'))}
    {fill('M-175 1180H300L392 1320V1534H-175Z', wash(['#B8845E', '#E0B080']))}
    {fill('M-175 1206H316L372 1296H-175Z', '#E8404F') + stroke('M-175 1214H318M-175 1288H364', 4, gold)}
    {fill('M292 880L392 920V1330L292 1182Z', '#6E56B0')}
    {vignette(0.2)}
    {limb('M-200 880H292L394 920V1560', '#FFF3DC', 18)}
  </>
));

const leaf = 'M302 1194V926L380 960V1308Z';
export const door =
  solid(
    leaf,
    '#5FD0B0',
    shape('M316 1130L366 1178V1250L316 1188Z', '#8FE8CC', 4) + shape('M316 960L366 984V1100L316 1066Z', '#8FE8CC', 4),
  ) + shape(box(358, 1124, 20, 24, 10), gold, 4);
export const doorHappiness = <g transform="skewY(22) scale(0.62 1)">{happiness(1)}</g>;
export const openDoor =
  shape(leaf, '#A8E0FA') + solid('M302 926L420 912V1176L302 1194Z', '#5FD0B0', shape('M324 956L400 946V1056L324 1066Z', '#8FE8CC', 4));

/** A confetti cannon, which stands on the landing. */
export const popper =
  solid(
    box(-17, 0, 34, 330, 6),
    gold,
    times(8, (i) => stroke(`M-20 ${30 + i * 40}l40 -20`, 12, red)),
    5,
  ) +
  shape('M-17 8L-36 -34H36L17 8Z', red, 5) +
  put(effect('confetti'), { y: -110, scale: 0.9 });
export const redGlow =
  <rect x={-175} y={-200} width={1100} height={1734} fill="#FF3A4A" fill-opacity={0.2} /> + halo(500, 980, 460, '#FFF0A8', 0.85);
const roll = dice(3);
export const petals = times(34, (i) =>
  put(shape('M0 -12Q16 -2 0 14Q-14 0 0 -12Z', [red, gold, '#FF9CB8'][i % 3], 3), {
    x: roll(20, 730),
    y: roll(260, 780),
    turn: roll(0, 180),
  }),
);
export const gloom = <rect x={-175} y={-200} width={1100} height={1734} fill="#2E3460" fill-opacity={0.5} />;
export const dusk = swatch('#2B1247', 0.55);
