/** The ten dangers, in the order of the answers, each around its own middle: as it lurks, and once she has dealt with it. */
import { both, box, colours, dot, effect, fill, hand, inside, limb, puff, put, shadow, shape, solid, stroke, thing } from 'art';
import { times } from 'art/places/brush';
import { digits } from 'art/things/digits';
import { brass, foam, glass, oval, pane } from './bathroom';
import { cooks, headOf } from './people';

export interface Danger {
  at: readonly [x: number, y: number];
  size: readonly [wide: number, tall: number];
  /**
   * Drawn around 0, 0, so a drawing stays as it is when `at` changes.
   */
  lurking: string;
  caught: string;
  /** For the strip, where neither of the two will do. */
  likeness?: string;
  hidden?: boolean;
}

/**
 * Every radius follows r, but the outline stays 4 wide. With r at 20 the blue ring has radius
 * 12.4, the pupil 6, and the white glint 3.6, sitting 6 to the left and 6 up.
 */
const lens = (x: number, y: number, r: number) =>
  shape(oval(r, r, x, y), '#4A4A60', 4) +
  dot(x, y, r * 0.62, '#2A78C8') +
  dot(x, y, r * 0.3) +
  dot(x - r * 0.3, y - r * 0.3, r * 0.18, '#FFFFFF');
const plaster = (turn: number) => put(shape(box(-28, -9, 56, 18, 8), '#F6C89A', 4) + fill(box(-8, -6, 16, 12, 2), '#FFE9CC'), { turn });
/**
 * Both strips share one middle and lean 40 degrees to either side, so x, y is the point where they
 * cross.
 */
const plasters = (x: number, y: number) => put(plaster(40) + plaster(-40), { x, y });
/**
 * `gap` is half the distance between the eyes. The pupils shift left in both instead of being
 * mirrored, so the pair looks one way: eyes(16, 13) puts the whites at -16 and 16 and the pupils
 * at -21.2 and 10.8.
 */
const eyes = (gap: number, r: number) =>
  [-gap, gap].map((x) => shape(oval(r, r * 1.1, x), '#FFFFFF', 3) + dot(x - r * 0.4, 2, r * 0.45)).join('');

const pen = put(
  solid(box(-15, -30, 30, 78, 9), '#C4CAD8', '', 5) +
    solid(box(-13, -50, 26, 24, 11), '#4A4A60', stroke('M-12-42h24M-12-35h24', 2, '#9AA0B4')) +
    fill(box(-10, -20, 20, 22, 2), '#9BF0B0') +
    stroke('M-6-6v-6M0-3v-12M6-7v-4', 2.5) +
    dot(0, 18, 7, colours.red),
  { turn: 12 },
);
const sock = shape('M-14-52H20L22-12Q22 4 6 0L-30-8Q-42-22-26-28L-14-28Z', '#8FD06A', 5) + stroke('M-13-42H20', 6, '#FFFFFF');
/**
 * The sock is drawn after the pen and therefore over it; the pen itself is the same in both
 * states.
 */
const recorder: Danger = {
  at: [408, 528],
  size: [96, 116],
  hidden: true,
  lurking: pen,
  caught: pen + put(sock, { x: 8, y: -8, scale: 0.9 }),
};

/**
 * Position and scale are fixed here so that the head stays put between the two states and nothing
 * but the face changes.
 */
const atTheWindow = (face: 'shocked' | 'dizzy') => headOf(cooks.window, { face, extra: 'none', y: 34, scale: 0.48 });
const prowler: Danger = {
  at: [122, 358],
  size: [150, 180],
  hidden: true,
  lurking: inside(pane, fill(oval(66, 40, 0, 108), '#FFFFFF'), atTheWindow('shocked')),
  caught: inside(pane, fill(oval(66, 40, 0, 108), '#FFFFFF'), atTheWindow('dizzy'), effect('stars', { y: -40, scale: 0.5 })),
  likeness: headOf(cooks.window, { face: 'shocked', y: 22 }),
};
/**
 * In neither of the prowler's drawings, so whoever shows him has to add the hands separately.
 */
export const handsOnThePane = both(put(hand('open', { skin: '#FBD5AA', size: 0.85 }), { x: 58, y: 92, turn: 186 }));

const duck = (
  <>
    {stroke('M34-4L44-44', 3)}
    {dot(44, -46, 5, colours.red)}
    {solid('M-30 4Q0-4 22 4L46-8Q52 40 2 40Q-44 40-30 4Z', colours.yellow, stroke('M-4 16Q10 30 26 14', 4, '#D99A2C'))}
    {shape('M-36-22Q-60-20-56-10Q-46-4-32-8Z', colours.orange, 4)}
    {solid(oval(26, 25, -14, -18), colours.yellow)}
    {lens(-16, -22, 14)}
  </>
);
/**
 * The patch has to land on the lens. That one reaches from -30 to -2 across, around y -22; the
 * patch, before its slight turn, reaches from -44 to 14 around the same height. Move the lens and
 * the patch must follow.
 */
const duckCamera: Danger = {
  at: [682, 1052],
  size: [112, 104],
  lurking: duck,
  caught:
    duck + put(shape(box(-30, -13, 58, 26, 12), '#8C6BE0', 4) + both(stroke('M5-2q8 9 16 0', 3, '#FFFFFF')), { x: -14, y: -22, turn: -8 }),
};

const hole = shape(box(-40, -20, 80, 40, 5), '#1E1626', 4) + stroke('M40-14l16-10l6-14M-40 12l-14 10', 3);
/**
 * Wider than the hole on every side, -68 to 66 across against -40 to 40, so the old opening
 * vanishes in it. leftBehind draws the same outline again at the peephole's `at`, which keeps the
 * two in line.
 */
const breach = shape('M-58-62L-20-78L14-68L52-74L64-26L56 20L66 56L14 66L-22 58L-62 64L-54 10L-68-24Z', '#1E1626', 5);
const peephole: Danger = {
  at: [590, 525],
  size: [124, 120],
  hidden: true,
  lurking: hole + eyes(16, 13),
  caught: breach + headOf(cooks.wall, { face: 'sobbing', y: 14 }),
  likeness: fill(box(-60, -46, 120, 92, 12), '#E9B63E') + put(hole + eyes(16, 13), { scale: 1.2 }),
};

/** Good money for recipes, no questions asked. */
const slip = (
  <>
    {shape('M-40-50H40V52H24V28H8V52H-40Z', '#FFF8E8', 4)}
    {thing('noodles', { size: 36, x: -18, y: -26 })}
    {thing('moneyBag', { size: 32, x: 20, y: -26 })}
    {thing('receiver', { size: 20, x: -25, y: 11 })}
    {digits(888, { scale: 0.44, x: 11, y: 11, colour: colours.red })}
    {stroke('M-40 28H8M-24 28V52M-8 28V52', 2.5)}
  </>
);
/**
 * The cross is joined to the slip before the turn, so it tilts along with the paper.
 */
const smallAd: Danger = {
  at: [272, 548],
  size: [96, 112],
  lurking: put(slip, { turn: -6 }),
  caught: put(slip + stroke('M-34-40L34 36M34-40L-34 36', 9, '#E0304A'), { turn: 10 }),
};

const drain = shape(oval(46, 14, 0, 42), '#8E8A9C', 4) + fill(oval(32, 8, 0, 42), '#1E1626');
/**
 * `tall` is the y of the eyepiece, and y grows downwards, so a smaller number means a longer pipe:
 * scope(4) looks out at y 4, scope(-22) 26 higher. The foot stays at 38, inside the drain.
 */
const scope = (tall: number) =>
  limb(`M0 38V${tall + 16}Q0 ${tall} 20 ${tall}`, brass, 24) + put(shape(oval(14, 17), '#FFFFFF', 4) + dot(3, -3, 7), { x: 26, y: tall });
const lid = put(shape(oval(30, 7), '#B4B0C0', 4) + stroke('M-14-2v4M0-3v6M14-2v4', 3), { x: 6, y: -16, turn: -10 });
/**
 * The lid belongs to the low pipe and is left out once the pipe is up. The glove comes last so
 * that it lies over the eyepiece.
 */
const periscope: Danger = {
  at: [84, 1090],
  size: [110, 120],
  lurking: drain + scope(4) + lid,
  caught: drain + scope(-22) + limb('M50-22L96-30', '#C98A58', 13) + solid('M26-48Q58-46 58-22T26 4Z', colours.red),
  likeness: put(drain + scope(-22), { y: -6, scale: 1.15 }),
};

/**
 * One path drawn twice, white and then dashed in red; both copies must change together or the
 * stripes leave the straw.
 */
const straw =
  limb('M0 40V-20L-22-42', '#FFFFFF', 14) +
  <path d="M0 40V-20L-22-42" fill="none" stroke={colours.red} stroke-width="8" stroke-dasharray="9 9" />;
/**
 * x, y and radius of two bubbles above the straw's mouth at -22, -42. The lower one ends at -49,
 * just clear of it.
 */
const breath = [
  [-34, -56, 7],
  [-22, -72, 5],
]
  .map(([x, y, r]) => shape(oval(r, r, x, y), '#D8F2FF', 2.5))
  .join('');
/**
 * Foam comes last where it is used, so that it lies in front of the head and the straw.
 */
const diver: Danger = {
  at: [560, 826],
  size: [116, 120],
  lurking: put(straw + breath, { y: 4 }),
  caught:
    headOf(cooks.tub, { face: 'shocked', y: -2 }) +
    thing('divingMask', { size: 62, x: 4, y: -40 }) +
    put(straw, { x: -44, y: 20, scale: 0.7 }) +
    foam(0, 50, 56, 14),
  likeness: straw + foam(0, 40, 46, 16),
};

/**
 * Rows at y -34 to 46, 20 apart, and columns at x -55 to 55, 22 apart. The rows run to 70 on both
 * sides, past the basket's 60, so that they reach its slanting edges.
 */
const weave =
  times(5, (i) => stroke(`M-70 ${i * 20 - 34}H70`, 3, '#A8743C')) + times(6, (i) => stroke(`M${i * 22 - 55} -50V60`, 3, '#A8743C'));
const shoes = both(limb('M20 44V62', '#55506A', 20) + solid('M8 74Q6 56 24 58Q52 60 52 74Z', '#3A3040'));
/**
 * The legs start at 44 but the basket, drawn over them, ends at 50, so they seem to come out from
 * underneath.
 */
const basket = shadow(64, 0, 74) + shoes + solid('M-60-44H60L50 50H-50Z', '#E2B070', weave) + solid(box(-66, -54, 132, 16, 8), '#C98F50');
const washing = solid(puff(-6, -66, 36, 17, 7), '#FFFFFF') + shape('M22-56Q44-70 52-52L54-14L36-12Z', '#FF8FB1', 4);
/**
 * Repeats the body and rim of `basket` without shadow and shoes, so a change there is needed here
 * too. The 24 downwards brings the bottom from 50 to 74, where the soles stood.
 */
export const emptyBasket = put(solid('M-60-44H60L50 50H-50Z', '#E2B070', weave) + solid(box(-66, -54, 132, 16, 8), '#C98F50'), { y: 24 });
/**
 * Washing or head comes before the basket, whose rim then hides the lower edge of either.
 */
const walkingBasket: Danger = {
  at: [548, 1080],
  size: [130, 150],
  lurking: washing + basket,
  caught: headOf(cooks.basket, { face: 'scared', y: -76, scale: 0.4 }) + basket,
  likeness: put(washing + basket, { scale: 0.78, y: 4 }),
};

const notes = put(shape(box(-20, -26, 40, 52, 4), '#FFF8E8', 4) + stroke('M-11-14h22M-11-3h22M-11 8h12', 3), { x: -42, y: 60, turn: -12 });
/**
 * Everything is cut to the glass, and the notes come last, in front of his coat.
 */
const inTheMirror = (face: 'smug' | 'scared') =>
  inside(glass, shape(oval(62, 60, -14, 108), '#FFFFFF', 5), headOf(cooks.mirror, { face, x: -16, y: 10, scale: 0.48 }), notes);
/**
 * The two states bring neither glass nor frame; the likeness has to add both, with the frame last
 * to cover the cut edge.
 */
const twoWayMirror: Danger = {
  at: [122, 640],
  size: [160, 200],
  hidden: true,
  lurking: inTheMirror('smug'),
  caught: inTheMirror('scared'),
  likeness: put(fill(glass, '#8FA8C4') + inTheMirror('smug') + limb(glass, brass, 18), { scale: 0.56 }),
};

/**
 * Lens and light turn with the body, while the bracket stays outside the turn and keeps upright.
 */
const camera =
  limb('M10-4V26H30', '#8E8A9C', 12) +
  put(solid(box(-36, -24, 76, 42, 9), '#E6E8F0') + lens(-20, -2, 19) + dot(24, -10, 5, colours.red), { turn: -10 });
/**
 * The plasters go where the turned lens ends up: -20, -2 turned by -10 degrees comes to about -20,
 * 1.5.
 */
const hiddenCamera: Danger = {
  at: [312, 400],
  size: [112, 92],
  hidden: true,
  lurking: camera,
  caught: camera + plasters(-20, 2),
  likeness: put(camera, { scale: 1.35 }),
};

export const dangers = [recorder, prowler, duckCamera, peephole, smallAd, periscope, diver, walkingBasket, twoWayMirror, hiddenCamera];
/** What stays of their hide-outs when the cooks have left them. */
export const leftBehind = put(breach, { x: peephole.at[0], y: peephole.at[1] });
