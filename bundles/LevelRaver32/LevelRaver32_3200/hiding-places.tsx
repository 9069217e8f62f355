/** What the grinners hide in and among. */
import { around, both, box, colours, dot, fill, inside, limb, type Person, person, puff, put, shape, skins, solid, stroke } from 'art';
import { discs, times } from 'art/places/brush';
import { commuter, newspaper } from './commuters';
import { brass, iron } from './station';

/** A head alone, as large as those in the crowd. */
export const bare: Person = { crop: 'head', stature: 'squat', scale: 0.36, line: 1.8, turn: 0, glasses: undefined, beard: undefined };
/**
 * `own` beats `bare`, and both beat the mood: `sour(20)` is `suspicious` until a gasp passed in
 * `own` replaces eyes, brows and mouth. `i` must stay within 0 to 29.
 */
export const sour = (i: number, own: Person = {}) => person(commuter(i, false, { ...bare, ...own }));
/**
 * Centred on x, y; the two short lines, 4 above and below, divide the block into three fingers.
 * Pass the skin if the owner isn't `fair`.
 */
export const fingers = (x: number, y: number, skin: string = skins.fair) =>
  both(shape(box(x - 8, y - 11, 16, 22, 7), skin, 3.5) + stroke(`M${x - 7} ${y - 4}h7M${x - 7} ${y + 4}h7`, 2));
/**
 * `y` is the top and `long` the length without the shoe: `legs(70, 90, …)` runs from 70 to 160,
 * with the sole at 170.
 */
export const legs = (y: number, long: number, colour: string) =>
  both(limb(`M13 ${y}v${long}`, colour, 19) + shape(`M3 ${y + long + 10}q0-14 14-12t14 12Z`, colours.red, 4));

/**
 * Coat and head are clipped one unit inside the picture, so they can't paint over its outline.
 */
export const portrait = (head: string, coat: string) => (
  <>
    {solid(box(-56, -66, 112, 140, 6), brass, '', 5)}
    {shape(box(-44, -54, 88, 116, 3), '#5F7F70', 4)}
    {inside(box(-43, -53, 86, 114, 3), shape('M-42 66Q-40 34 0 34T42 66Z', coat, 4), head)}
  </>
);

/**
 * `face` comes last and covers the twelve marks, which lie between 34 and 39 from the centre.
 */
export const dial = (face: string) =>
  shape(discs([[0, 0, 52]]), iron, 5) + shape(discs([[0, 0, 43]]), '#FFF0DC', 3) + around(12, stroke('M0-39v5', 3)) + face;
/**
 * Hands are given around the dial's own 0, 0, not around x, y, and the red pin hides their joint.
 */
export const clock = (x: number, y: number, hands: string) => put(dial(stroke(hands, 6) + dot(0, 0, 6, colours.red)), { x, y });

/**
 * Used for the bust and, through `carved`, for the skin, so head and shoulders look cut from one
 * block.
 */
const stone = '#C5C6D6';
export const carved: Person = { skin: stone, hairColour: '#A9AAC2', lips: 'none', marks: [] };
export const statue = (head: string) => (
  <>
    {solid('M-24 90H24L30 150H-30Z', stone, stroke('M-10 96v50M10 96v50', 3, '#9394B0'), 5)}
    {solid('M-48 62Q-46 34 0 32T48 62L26 94H-26Z', stone, stroke('M-40 48Q0 90 34 42M-30 72Q4 96 40 56', 3, '#9394B0'), 5)}
    {head}
  </>
);

/**
 * Starts at x 26 rather than 0, which leaves room for the rolled end or a head at the origin.
 */
export const rug = (colour: string) =>
  solid(
    box(26, -27, 170, 56, 14),
    colour,
    stroke('M54-30v60M168-30v60M70 0l14-16l14 16l14-16l14 16l14-16l14 16l-14 16l-14-16l-14 16l-14-16l-14 16Z', 4, brass),
    5,
  );

/**
 * x, y is the middle of an 84 high balloon. Only the mouth depends on `glad`.
 */
export const balloon = (x: number, y: number, colour: string, glad: boolean) =>
  shape(`M${x} ${y + 42}c-52-22-44-84 0-84s52 62 0 84l6 8h-12Z`, colour, 4) +
  stroke(`M${x - 22} ${y - 18}q4-12 14-14`, 4, '#FFFFFF') +
  dot(x - 11, y - 6, 4) +
  dot(x + 11, y - 6, 4) +
  stroke(glad ? `M${x - 12} ${y + 10}q12 16 24 0` : `M${x - 12} ${y + 18}q12-13 24 0`, 4);
// biome-ignore format: a table
export const bunch = [[-30, -62, '#8FD0F0'], [44, -58, '#FFC9A8'], [-68, 6, '#FFB0A0'], [72, 14, '#F7D98A']] as const;

export const melon = (x: number, y: number) =>
  solid(
    discs([[x, y, 35]]),
    '#7CC46B',
    stroke(`M${x} ${y - 36}v72M${x - 12} ${y - 36}q-22 36 0 72M${x + 12} ${y - 36}q22 36 0 72`, 6, '#3E8F50'),
    5,
  );
export const slice = (x: number, y: number) =>
  put(
    shape('M-30 0a30 28 0 0 1 60 0Z', '#4FA85A', 4) +
      fill('M-23-2a23 20 0 0 1 46 0Z', colours.red) +
      stroke('M-10-8v-2M0-13v-2M10-8v-2', 3),
    { x, y },
  );

/**
 * Stems bend towards each other: a flower at x 56 has its foot at 28, and each foot is at y 130,
 * whatever the flower's height. The stem stays outside the `put`, since its path already contains
 * x and y.
 */
export const sunflower = (x: number, y: number, heart: string) =>
  limb(`M${x} ${y}Q${x} ${y + 70} ${x * 0.5} 130`, '#4FA85A', 12) +
  put(around(13, shape('M-11-30Q-13-50 0-58Q13-50 11-30Z', '#FFC83D', 3)) + heart, { x, y });
/**
 * Fourteen dots on a spiral, from 8 to about 25 from the centre, so they keep inside the disc of
 * 33.
 */
export const seeds =
  shape(discs([[0, 0, 33]]), '#96603F', 4) +
  times(14, (i) => dot(Math.cos(i * 2.4) * (8 + i * 1.3), Math.sin(i * 2.4) * (8 + i * 1.3), 2.5, '#5E3A2E'));

/**
 * The sitter is lowered by 176 to bring his face behind the paper, which is drawn over him with
 * hands in the same skin. The cast checks nothing when the code runs, so pass a colour starting
 * with `#`.
 */
export const reader = (x: number, colour: string, photograph: string, skin: string) =>
  put(
    person({
      age: 'man',
      hair: 'bald',
      skin: skin as `#${string}`,
      pose: { sits: 'chair', arms: [{ to: 'cheek' }, { to: 'cheek' }] },
      top: { kind: 'suit', colour },
      bottom: { kind: 'trousers', colour },
      scale: 0.5,
      y: 176,
    }) + newspaper(photograph, skin),
    { x },
  );
/**
 * Grey skin and hair, with lips and marks removed, to pass for newsprint.
 */
export const inPrint: Person = { skin: '#DAD7E0', hairColour: '#77738A', lips: 'none', marks: [], y: 6 };

/**
 * Has to be drawn before the head, so that it frames the face instead of covering it.
 */
export const bonnet = shape(puff(0, -4, 44, 44, 13), '#FFFFFF', 4);
