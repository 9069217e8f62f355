/** Ladies' fashion after closing time, and its fittings. */
import { around, bold, both, box, dot, effect, fill, limb, puff, puppet, shape, solid, star, stroke, thing, wash } from 'art';
import { band, halo, oval, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

/**
 * One path is stroked three times, widest first, so that the narrower strokes stay visible on top.
 * The glow gets the alpha digits `30` (48 of 255, about 19%) appended to its colour, so `colour`
 * must be a plain six-digit hex value.
 */
const neon = (d: string, colour: string) => stroke(d, 26, `${colour}30`) + stroke(d, 11, colour) + stroke(d, 4, '#FFFFFF');
/**
 * `x` is the middle, not the left edge: the neck is at x, 690, just under the rail at 684, and the
 * hem runs from x - 36 to x + 36 at 840. Dresses 60 apart therefore overlap a little at the hem.
 */
const dress = (x: number, colour: string) => fill(`M${x} 690l-20 14l6 40l-22 96h72l-22 -96l6 -40Z`, colour);

/**
 * Later layers cover earlier ones, so the order matters: the string comes before its pennants, and
 * the dark strip at 876 comes after wall, door and tiles to hide the seam where they meet.
 */
export const fashionFloor = painted('day', 'indoors', () => (
  <>
    {band(-200, 1090, wash(['#111444', '#232A78', '#39328F']))}
    {times(23, (i) => fill(box(-175 + i * 50, -200, 22, 1090, 0), '#FFFFFF', 0.035))}
    {halo(345, 620, 330, '#FF4FB8', 0.45, 380)}
    {fill('M205 890V560A140 140 0 0 1 485 560V890Z', wash(['#8A2F9E', '#E0559F']))}
    {neon('M205 880V560A140 140 0 0 1 485 560V880', '#FF5FC8')}
    {neon('M590 300q0 -26 18 -26t16 22q-2 12 -16 20v10l74 48H534l74 -48', '#4FE8F0')}
    {stroke('M-175 196Q100 270 375 206Q650 270 925 196', 4, '#8F92E0')}
    {times(15, (i) => {
      const x = -150 + i * 75;
      // Follows the sagging string closely enough without solving its curve. At x = 375 the sine
      // is 0 and y is 202, near the string's middle at 206; around x = 100 it peaks and y is about
      // 236, where the string also hangs lowest. Change the string and this formula together.
      const y = 202 + 34 * Math.abs(Math.sin(((x - 375) / 550) * Math.PI));
      return fill(`M${x - 22} ${y}h44l-22 48Z`, ['#B84AA8', '#3A9CC0', '#B89A58'][i % 3]);
    })}
    {stroke('M500 684H900M-175 684H10', 8, '#6F72C8')}
    {[530, 590, 650, 710, 770, 830, -130, -70, -10].map((x, i) => dress(x, ['#4A56B5', '#6A49B0', '#3870AE'][i % 3]))}
    {fill(box(30, 420, 140, 470, 8), '#0E1038')}
    {band(884, 660, wash(['#3A4A9E', '#232A6E']))}
    {times(7 * 10, (i) => {
      // Turns the running number into a row and a column: i = 23 is row 2, column 3, so its tile
      // starts at 200, 1082. The steps of 130 and 96 equal a tile's width and height, which makes
      // the corners touch.
      const row = Math.floor(i / 10);
      return fill(`M${-190 + (i % 10) * 130} ${890 + row * 96}l65 48l-65 48l-65 -48Z`, '#8FA0FF', 0.16);
    })}
    {band(876, 14, '#171A52')}
    {halo(345, 1080, 330, '#FF7FD0', 0.35, 90)}
    {halo(375, 1230, 420, '#9FC8FF', 0.3, 130)}
    {[
      [92, 1262, 52],
      [220, 1294, 66],
      [342, 1226, 68],
      [520, 1290, 100],
      [668, 1190, 54],
      [255, 1078, 220],
    ].map(([x, y, wide]) => fill(oval(x, y, wide, wide / 5), '#12154A', 0.45))}
    {vignette(0.4)}
  </>
));

/**
 * The origin is off centre: the top reaches 290 to the left and 110 to the right of it. The pale
 * top is drawn second, over the upper edge of the front.
 */
export const plinth =
  solid('M-290 0V40Q-100 70 110 40V0Z', '#D8CCF5') + solid('M-290 0Q-290 -24 -90 -24T110 0Q110 22 -90 22T-290 0Z', '#FFF6FF', '', 3);
/**
 * The two branches start at -4, -8 and 26, 8, which are corners of the main line. Move a corner
 * and its branch has to move too.
 */
export const crack = stroke('M-70 -8L-30 4L-4 -8L26 8L70 -4M-4 -8L-14 18L6 32L-8 52M26 8L44 30L36 46', 6);

export const curtainRail = limb('M-80 0H80', '#FFD34E', 8);
/**
 * The right edge stays at 70 and `left` sets how far the cloth spreads. Folds and rings are spaced
 * by the remaining width: with -70 the rings sit 43 apart, with 40 they sit 6 apart, and the last
 * ring is at 64 either way.
 */
const cloth = (left: number) =>
  solid(
    `M${left} 0H70L74 420Q${(left + 70) / 2} 434 ${left - 4} 420Z`,
    '#19B5B0',
    times(4, (i) => stroke(`M${left + ((i + 0.6) * (70 - left)) / 4.2} 8V424`, 5, '#0E8088')),
  ) + times(4, (i) => shape(oval(left + 6 + (i * (58 - left)) / 3, 0, 6, 11), '#FFF3DC', 4));
/** The fan's cable runs behind it. */
export const curtain = cloth(-70);
/**
 * Bunched into 30 units at the right end of the rail, which uncovers what lies between -70 and 40.
 */
export const drawnCurtain = cloth(40);
export const cable = stroke('M0 0V130', 7, '#FFD34E');
/**
 * Both states share the same box, so exchanging them moves nothing but the cap, which shrinks from
 * radius 26 to 20 and so looks pushed in.
 */
const switchBox = (colour: string, radius: number) =>
  solid(box(-38, -42, 76, 84, 12), '#FFE9A8') + solid(oval(0, 0, radius), colour, '', 5);
export const button = switchBox('#F2303F', 26);
export const pressedButton = switchBox('#5CC46B', 20);

const housing = solid(box(-58, -58, 116, 116, 16), '#C4CCE8') + shape(oval(0, 0, 46), '#1B1C48', 5);
/**
 * Drawn from 0, 0 outwards to 42, so the blade pivots on its root and stays inside the housing's
 * opening of radius 46.
 */
const blade = shape('M0 0C-26 -14 -20 -42 0 -42S20 -20 0 0Z', '#FFFFFF', 4);
const blades = around(4, blade) + shape(oval(0, 0, 8), '#F2545B', 4);
export const fan = housing + blades;
/**
 * The blades are a part of their own so that they can turn while the housing stands still.
 * `running` makes a full turn in 0.3 seconds at even speed and ends at 360, which looks the same
 * as 0. `animation` shows the broken blades and the fumes from its first moment; the fumes are
 * hidden until then by the empty `shows`.
 */
export const runningFan = puppet({
  parts: {
    housing: { art: housing },
    blades: {
      art: { whole: blades, broken: stroke('M0 0l14 8l-20 10l24 8l-20 10l12 10', 5, '#FFD34E') + bold(blade, { y: 44, turn: 170 }) },
    },
    fumes: { art: { green: effect('smell', { scale: 0.5 }) }, shows: '', at: [30, -26] },
  },
  animations: {
    running: { duration: 0.3, even: true, parts: { blades: { turn: [0, 120, 240, 360] } } },
    animation: {
      duration: 1.2,
      parts: { blades: { turn: [-20, 20, -20] }, housing: { turn: [9, 9] }, fumes: { y: [0, -10, 0] } },
      show: { blades: { 0: 'broken' }, fumes: { 0: 'green' } },
    },
  },
});
/**
 * The trail climbs 72 per puff, drifts left and sways by the sine while it shrinks: puff 0 is 40
 * by 30 at the origin, puff 6 is 22 by 18 at about -62, -432.
 */
export const draught = times(7, (i) => solid(puff(-i * 14 + Math.sin(i * 1.3) * 22, -i * 72, 40 - i * 3, 30 - i * 2, 6), '#BCD95A', '', 4));

/**
 * Shared by the whole and the broken pane, so that exchanging them changes nothing but the glass.
 */
const cabinet =
  solid(box(-44, -64, 88, 128, 10), '#F2303F') + shape(box(-33, -53, 66, 106, 5), '#FFE3D6', 4) + thing('extinguisher', { size: 88 });
/**
 * The pane has exactly the box of the cabinet's opening and an opacity of 0.4, which keeps the
 * extinguisher visible behind it.
 */
export const glass = cabinet + fill(box(-33, -53, 66, 106, 5), '#9BE0FF', 0.4) + stroke('M-24 -10L8 -44M-20 14L24 -32', 6, '#FFFFFFC0');
export const brokenGlass = cabinet + both(shape('M33 -53H4L22 -34L16 -16L33 -8ZM33 53H0L18 36L14 20L33 12Z', '#C8F0FF', 3));
export const siren = solid('M-22 0Q-24 -40 0 -40T22 0Z', '#C42840') + solid(box(-30, -4, 60, 14, 5), '#C4CCE8', '', 3);
/**
 * The tip is at 0, 0, so turning the art sweeps the beam around its lamp. The gradient ends in the
 * same red with alpha 00, which fades it out towards the right.
 */
export const sirenBeam = fill('M0 0L300 -110V110Z', wash(['#FF5050E0', '#FF505000'], 'right')) + dot(0, 0, 18, '#FFF0A8');
export const redLight = <rect x={-550} y={-867} width={1100} height={1734} fill="#FF2030" fill-opacity={0.16} />;
/**
 * Same rectangle as `redLight`, centred on 0, 0, but opaque: whatever is to be seen in the dark
 * must be layered above it.
 */
export const darkness = <rect x={-550} y={-867} width={1100} height={1734} fill="#0B0820" />;
export const notice = shape(box(-190, -34, 380, 68, 30), '#FFF3DC');

/** Under her feet, 0, 0: all that she had left. */
export const blast = (
  <>
    {solid(puff(0, 10, 300, 84, 15), '#A8CC48')}
    {solid('M-44 -330H44Q60 -90 150 -20H-150Q-60 -90 -44 -330Z', '#C8E468', stroke('M-16 -260L-44 -60M18 -250L52 -70', 8, '#F2FFB8'))}
    {solid(puff(0, -20, 190, 62, 11), '#C8E468')}
    {both(bold(fill(star(4, 24, 0.3), '#FFF6B0'), { x: 150, y: -190 }))}
  </>
);
