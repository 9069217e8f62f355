/** Ten doors, no two from the same shop. A door stands on 0, 0; its lock is drawn around its own middle. */
import { around, both, box, colours, dot, fill, inked, limb, put, shape, solid, stroke, thing } from 'art';
import { times } from 'art/places/brush';
import { heart, lips, peach } from './things';

/**
 * Each outline is only the right half of a door: it runs from the middle line x = 0 out to x =
 * 166, and the scene shows the leaf a second time, mirrored. The straight edge has to stay on x =
 * 0, or the halves no longer meet. Upwards is negative.
 */
const round = 'M0 0V-500Q166 -496 166 -360V0Z';
const square = 'M0 0V-490H150Q166 -490 166 -474V0Z';
const pointed = 'M0 0V-516L166 -430V0Z';
const battlements = 'M0 0V-500H34V-468H76V-500H120V-468H166V0Z';

const planks = (colour: string) => stroke('M42 -520V0M84 -520V0M126 -520V0', 4, colour);
const hinges = [-370, -110].map((y) => shape(`M170 ${y}H92L74 ${y + 14}L92 ${y + 28}H170Z`, '#4A4668', 4)).join('');
/**
 * Eight rivets climb the outer edge, the last of them at 146, -450. The row of three at 26, 66 and
 * 106 leads up to it in the same steps of 40, so the corner gets one rivet and not two.
 */
const rivets = (colour: string) => times(8, (i) => dot(146, -30 - i * 60, 6, colour)) + times(3, (i) => dot(26 + i * 40, -450, 6, colour));
const panels = (colour: string) => stroke(box(26, -420, 112, 200, 14) + box(26, -190, 112, 160, 14), 7, colour);
/**
 * The starts go up to -660, far above the leaf, because the falling lines need the run-up: the one
 * from -660 is at -494 when it reaches x = 166. With fewer, the top outer corner would lack its
 * crossings.
 */
const quilted = (colour: string) =>
  stroke(
    times(11, (i) => `M0 ${-i * 66}l166 -166M0 ${-i * 66}l166 166`),
    4,
    colour,
  );
const stripes = (colour: string) =>
  stroke(
    times(9, (i) => `M-10 ${-i * 76}l190 110`),
    26,
    colour,
  );
/**
 * Two spots to a row, with odd rows pushed 36 outwards. Spot 3, for example, is the second in row
 * 1, at x = 30 + 70 + 36 = 136 and y = -30 - 56 = -86.
 */
const spots = (colour: string) =>
  times(18, (i) => dot(30 + (i % 2) * 70 + (Math.floor(i / 2) % 2) * 36, -30 - Math.floor(i / 2) * 56, 12, colour));
const circuits =
  stroke('M30 0V-120L80 -170V-400M130 -20V-250L110 -270V-340M40 -300V-440', 5, '#5CF0D0') +
  dot(80, -400, 9, '#5CF0D0') +
  dot(110, -340, 9, '#5CF0D0');

const plate = (colour: string, width = 150, height = 180) => solid(box(-width / 2, -height / 2, width, height, 24), colour, '', 6);
const screen = plate('#E8ECF6') + shape(box(-60, -74, 120, 148, 14), '#23305C', 4);
const corners = both(stroke('M46 -36V-58H24M46 36V58H24', 5, '#5CF0D0'));

const padlock = (
  <>
    {limb('M-38 -20V-50C-38 -100 38 -100 38 -50V-20', '#C5CCDC', 22)}
    {solid(box(-68, -34, 136, 116, 22), colours.yellow)}
    {dot(0, 10, 16) + fill('M-8 14H8L13 56H-13Z', '#3B1B20')}
  </>
);
/**
 * The five bars share one foot at y = 74, since each begins 6 higher than the last and is 6
 * taller: 62 + 12 for the first, 38 + 36 for the fifth.
 */
const listening = (
  <>
    {plate('#FFF3DC')}
    {thing('ear', { size: 96, x: 16, y: -22 })}
    {stroke('M-44 -44q-10 20 0 40M-58 -54q-14 30 0 60', 5, colours.blue)}
    {times(5, (i) => shape(box(-52 + i * 22, 62 - i * 6, 16, 12 + i * 6, 3), i < 3 ? colours.green : colours.red, 3))}
  </>
);
const keypad = (
  <>
    {plate('#4A4668', 150, 200)}
    {shape(box(-60, -86, 120, 56, 8), '#CFF5D8', 4)}
    {thing('cake', { size: 40, x: -28, y: -59 })}
    {stroke('M14 -68q2 -10 13 -8t4 14q-7 4 -6 10M25 -42v1', 5)}
    {times(9, (i) => shape(box(-54 + (i % 3) * 38, -18 + Math.floor(i / 3) * 35, 32, 28, 7), '#FFFFFF', 3))}
  </>
);
const catFlap = (
  <>
    {solid('M-74 80V-40L-70 -104L-26 -72Q0 -80 26 -72L70 -104L74 -40V80Z', '#FFF3DC')}
    {shape('M-54 66V-10C-54 -72 54 -72 54 -10V66Z', '#4A3560', 5)}
    {[
      [0, 24, 19],
      [-26, -2, 9],
      [-10, -16, 9],
      [10, -16, 9],
      [26, -2, 9],
    ].map(([x, y, r]) => dot(x, y, r, colours.pink))}
  </>
);
/**
 * The dark square goes over the heart and takes away its top right quarter. That is the cell which
 * is blank in the sliding lock, both at the start and when it is won, so the two have to agree.
 */
const puzzle =
  plate('#FFF3DC', 160, 160) +
  put(heart, { scale: 0.5 }) +
  shape('M0 -64H64V0H0Z', '#4A3560', 4) +
  stroke('M-64 -64H64V64H-64ZM0 -64V64M-64 0H64', 4);
const faceScanner =
  screen +
  corners +
  stroke('M-26 -8C-26 -46 26 -46 26 -8C26 40 -26 40 -26 -8ZM-10 -6v3M10 -6v3M-8 12q8 7 16 0', 4, '#FFFFFF') +
  stroke('M-34 34Q-26 14 -33 -8C-33 -54 33 -54 33 -8Q26 14 34 34', 11, colours.orange);
const phoneScanner =
  screen +
  stroke(box(-26, -30, 52, 88, 9), 5, '#FFFFFF') +
  put(fill('M0 16C-30 -4 -14 -22 0 -8C14 -22 30 -4 0 16Z', colours.pink), { y: 12 }) +
  stroke('M-16 -44q16 -10 32 0M-30 -54q30 -20 60 0', 5, '#5CF0D0');
const eyeScanner = (
  <>
    <circle r="88" {...inked('#E8ECF6')} />
    <circle r="72" {...inked('#23305C', 4)} />
    {shape('M-60 0Q0 -62 60 0Q0 62 -60 0Z', '#FFFFFF', 4) + dot(0, 0, 27, '#B455E0') + dot(0, 0, 13) + dot(-9, -10, 6, '#FFFFFF')}
    {stroke('M-34 -26l-10 -16M0 -34v-18M34 -26l10 -16', 5, '#FFFFFF')}
  </>
);
/**
 * The frill is twelve whole circles around a ring of radius 80. The disc of radius 82 is drawn
 * over them and leaves just their outer rims, which reach out to 100.
 */
const kissLock = (
  <>
    {around(12, <circle cy="-80" r="20" {...inked('#FFFFFF', 4)} />)}
    <circle r="82" {...inked('#FFE0EA', 4)} />
    {put(lips, { scale: 1.05 })}
  </>
);
const bouncyLock = (
  <>
    {plate('#FFF3DC', 190, 170)}
    {both(stroke('M56 0l8 -18l8 36l8 -36l8 18', 5, '#6A6384'))}
    <g opacity="0.55">{put(peach, { scale: 0.8 })}</g>
    {both(stroke('M58 -52l16 -14M58 52l16 14', 6, colours.red))}
  </>
);

/** The right leaf, the lock, and how high that hangs. */
export const doors = (
  [
    [round, '#C9824A', planks('#9A5A30') + hinges, padlock, 250],
    [square, '#E8484F', panels('#B02F44'), listening, 280],
    [square, '#AEB8CE', rivets('#6A7494'), keypad, 250],
    [pointed, '#55B868', planks('#358C52'), catFlap, 110],
    [battlements, '#FF9F3F', stripes('#FFC56B'), puzzle, 260],
    [round, '#FFF6E8', panels('#E0B860'), faceScanner, 300],
    [square, '#33487A', circuits, phoneScanner, 260],
    [pointed, '#9B6BE8', spots('#C7A8FA'), eyeScanner, 290],
    [round, '#F2608A', quilted('#C23A6C'), kissLock, 250],
    [battlements, '#3FC4C0', quilted('#B8F5EA'), bouncyLock, 150],
  ] as const
).map(([outline, colour, pattern, lock, high]) => ({ leaf: solid(outline, colour, pattern), lock, high }));
