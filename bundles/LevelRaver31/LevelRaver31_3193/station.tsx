/** The carriage at the platform, with its doors open. */
import { both, box, clear, dot, fill, inside, shape, solid, stroke, wash } from 'art';
import { halo, slab, times } from 'art/places/brush';
import { painted } from 'art/places/light';

const lime = '#9BD93C';
/** Wider than any screen, for the end picture steps far back. */
const band = (y: number, height: number, paint: string) => fill(box(-480, y, 1710, height, 0), paint);
const doorway = box(24, 322, 702, 790, 26);

/** What the back row stands on. */
const luggage = times(18, (i) => {
  const [x, y] = [24 + (i % 6) * 118 - (Math.floor(i / 6) % 2) * 20, 800 + Math.floor(i / 6) * 92];
  const colour = ['#8A6FB8', '#5F7FB8', '#A8708F', '#5F93A0'][(i * 3 + Math.floor(i / 6)) % 4];
  return (
    slab(x, y, 116, 90, colour, { round: 14 }) +
    stroke(`M${x + 22} ${y + 4}v82M${x + 94} ${y + 4}v82`, 9, '#E9C48A') +
    stroke(`M${x + 42} ${y + 40}v-14h32v14`, 7, '#3F3856')
  );
});
const straps = times(7, (i) => stroke(`M${70 + i * 102} 352v34m0 0l-17 32h34Z`, 7, '#F2A33B'));

/** The rest of the carriage is no emptier. */
function packedWindow(left: number) {
  const glass = box(left, 400, 360, 400, 26);
  const crowd = times(12, (i) => {
    const row = Math.floor(i / 4);
    const [x, y] = [left + 30 + (i % 4) * 96 + (row % 2) * 30, 500 + row * 104 + ((i * 17) % 30)];
    const shade = ['#D2C4E0', '#A9A0D8', '#7F84C8'][row];
    return (
      fill(box(x - 58, y + 34, 116, 260, 44), shade) + dot(x, y, 42, shade) + dot(x - 14, y, 7, '#FFF6CE') + dot(x + 14, y, 7, '#FFF6CE')
    );
  });
  return inside(glass, fill(glass, '#FFE9A8'), crowd) + stroke(glass, 12, '#4A5278');
}

export const station = painted('day', 'indoors', () => (
  <>
    {band(-200, 460, wash(['#1D2442', '#39466E']))}
    {times(5, (i) => halo(-60 + i * 220, -50, 150, '#DFF6FF', 0.5, 60) + slab(-130 + i * 220, -60, 140, 16, '#FFFFFF'))}
    {stroke('M-175 60H925M-175 84H925', 9, '#56648F')}
    {band(170, 70, wash(['#F4F8FF', '#AEBBD6']))}
    {band(240, 880, wash(['#DDE6F5', '#A9B6D4']))}
    {band(246, 44, lime)}
    {stroke('M-480 268H1230', 6, '#FFFFFF')}
    {times(18, (i) => dot(-390 + i * 90, 268, 13, '#FFFFFF') + dot(-390 + i * 90, 268, 7, i === 6 ? '#F2453F' : '#4A8F2A'))}
    {band(1030, 60, lime)}
    {[-400, 790].map(packedWindow)}
    {fill(doorway, wash(['#FFF6CE', '#F2C884']))}
    {stroke('M30 352H720', 12, '#C9D2E6')}
    {straps}
    {inside(doorway, luggage)}
    {fill(box(24, 1070, 702, 44, 0), '#6C6C94')}
    {stroke(doorway, 12, '#4A5278')}
    {band(1112, 22, '#1D1838')}
    {band(1134, 400, wash(['#9AA6C8', '#6C78A4']))}
    {band(1142, 44, '#FFD34E')}
    {times(66, (i) => dot(-477 + i * 26, 1154, 5, '#E0A526') + dot(-464 + i * 26, 1173, 5, '#E0A526'))}
    {stroke(`M-480 1256H1230M-480 1360H1230${times(9, (i) => `M${-165 + i * 135} 1188l${(i - 4) * 40} 346`)}`, 3, clear('#39466E', 0.4))}
  </>
));

const pane = box(-160, -384, 324, 680, 30);
/** The left one, around its middle. Nearly all glass: nobody gets lost behind it. */
export const door = (
  <>
    {fill(pane, '#BFEFFF', 0.06)}
    {fill('M-160 -60L60 -384H130L-160 50ZM-150 296L164 -170V-130L-120 296Z', '#FFFFFF', 0.13)}
    <path d={box(-176, -398, 352, 794, 10) + pane} fill={wash(['#EEF3FC', '#B4C0DC'])} fill-rule="evenodd" />
    {fill(box(-176, 313, 352, 60, 0), lime)}
    {stroke(pane, 5) + stroke(box(-176, -398, 352, 794, 10), 6)}
  </>
);
const lamp = (colour: string) =>
  halo(0, 0, 90, colour, 0.7, 44) + solid(box(-46, -15, 92, 30, 15), colour, stroke('M-28 -5H8', 5, '#FFFFFFAA'), 4);
export const redLamp = lamp('#FF4A4A');
export const greenLamp = lamp('#3FE07A');
/** The rubber seal of the closed doors. */
export const seal = both(shape(box(0, -398, 7, 794, 3), '#3F3856', 3));
