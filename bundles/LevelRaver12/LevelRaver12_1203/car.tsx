/** Her jade roadster, and what has been done to it. */
import type { Find } from 'Script/Game/Level/scene/search';
import { bold, both, box, clear, dot, figure, fill, limb, puppet, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { oval, times } from 'art/places/brush';
import { aotian, qingcheng } from '../cast';
import { dumpling } from '../cast/props';

/**
 * The side view, the front view and the likeness of the third find share this paint, so they
 * change together.
 */
const jade = '#1FA58A';
const chrome = '#E4E6F2';
const leather = '#C8283F';

/**
 * Drawn about its own 0, 0 with a radius of 70. roadster puts it and the steamer at y -62 and
 * scale 0.88, which makes a radius of 61.6, so both stand on the ground at about y 0.
 */
const wheel = solid(oval(0, 0, 70), '#3A3350') + shape(oval(0, 0, 46), '#FFF6E4', 5) + solid(oval(0, 0, 26), '#FFC93C', '', 5);
/** On its edge, lid outwards; one has slipped out. */
const steamer =
  solid(oval(12, 0, 70), '#C9975A') +
  solid(
    oval(-4, 0, 70),
    '#F0CE86',
    stroke(
      times(7, (i) => `M${i * 24 - 130} -60l120 120M${i * 24 - 20} -60l-120 120`),
      4,
      '#B9873F',
    ),
  ) +
  stroke(oval(-4, 0, 60), 14, '#E2B262') +
  stroke(oval(-4, 0, 52), 4) +
  limb('M-22 4Q-4 -26 14 4', '#E2B262', 13) +
  put(dumpling(), { x: 62, y: 56, scale: 0.7, turn: 14 });
/**
 * Placed by its lower end: the first strand climbs from y 0 to -72, the third stops at -34.
 */
export const steam = stroke('M-26 0q-16 -18 0 -36t0 -36M6 -8q-16 -18 0 -36t0 -36M36 2q-16 -18 0 -36', 10, clear('#FFFFFF', 0.8));

const paw =
  fill(oval(0, 8, 16, 15), '#2A2238') + stroke('M-12 -2l-6 -18M-4 -6l-2 -22M5 -6l3 -21M12 0l9 -15M-14 14l-14 -6M2 22v12', 8, '#2A2238');
/**
 * Two prints, the second mirrored and turned the other way. They are both on the car and in the
 * likeness of the third find, so the clue and its picture match.
 */
const paws = put(paw, { x: -28, y: 2, turn: -16 }) + put(paw, { x: 30, y: -4, turn: 14, flip: true });
/**
 * The two ends stop short of each other, at x -26 and 14, with the drop in the gap. It lies under
 * the parked car and is also the likeness of the first find.
 */
const cutHose =
  fill(oval(-4, 44, 62, 13), '#FFB92E', 0.9) +
  limb('M-58 -40Q-56 0 -26 2', '#E8384F', 16) +
  limb('M40 -40Q44 -12 14 -6', '#E8384F', 16) +
  shape('M-16 10q12 18 0 20q-12 -2 0 -20Z', '#FFD34E', 3) +
  thing('scissors', { size: 74, x: 48, y: 30, turn: 104 });

/** From the side, nose to the right, on its 0, 0. */
export const roadster = (
  <>
    {solid('M-150 -160Q-166 -232 -128 -234Q-98 -232 -92 -160Z', leather)}
    {limb('M30 -160L8 -206M-6 -186L22 -220', '#3A3350', 13)}
    {shape('M96 -168L50 -252L38 -168Z', clear('#CDEFFB', 0.7), 4)}
    {limb('M100 -168L50 -254', chrome, 14)}
    {put(dumpling('#FFC93C'), { x: 262, y: -180, scale: 0.55 })}
    {solid(
      'M-316 -84L-326 -206Q-250 -176 -160 -172Q-30 -156 90 -176Q240 -180 300 -150Q326 -130 318 -84Q316 -60 290 -60H-292Q-314 -60 -316 -84Z',
      jade,
      fill('M-330 -92H330V-56H-330Z', '#FFF6E4') +
        stroke('M-104 -170Q-110 -96 -84 -92M84 -176V-92', 5) +
        stroke('M110 -158Q220 -162 270 -146', 7, clear('#FFFFFF', 0.5)),
      12,
    )}
    {limb('M-80 -140H-50M-336 -70H-290M284 -70H332', chrome, 18)}
    {shape(oval(304, -128, 14, 21), '#FFF3A6', 5) + shape('M-326 -200l-14 16l17 20Z', leather, 5)}
    {put(paws, { x: -236, y: -144, scale: 0.9 })}
    {put(wheel, { x: -170, y: -62, scale: 0.88 }) + put(steamer, { x: 190, y: -62, scale: 0.88 })}
  </>
);
/**
 * Painted from back to front, so the car covers the hose wherever they meet.
 */
export const parkedRoadster = shadow(340, 0, 0, 0.35) + put(cutHose, { y: -18 }) + roadster;

/**
 * Posed as a whole head, of which the hair slot alone is kept.
 */
const quiff = figure({ ...aotian.lurking, crop: 'head', flip: true, scale: 0.4 }, { only: (slot) => slot === 'hair' });
/**
 * The order goes with clues '1' to '4' in the level: findLines is indexed by clue, and
 * playTargetName makes aotianNode tremble for '4', the quiff here. Moving an entry means moving
 * its line too.
 */
export const finds: Find[] = [
  { spot: [390, 1090, 170, 110], likeness: bold(cutHose, 0.85), hidden: true },
  { spot: [576, 1036, 150, 150], likeness: bold(steamer, 0.75), hidden: true },
  { spot: [144, 956, 140, 110], likeness: shape(box(-60, -50, 120, 100, 20), jade) + put(paws, { scale: 0.9 }), hidden: true },
  { spot: [640, 640, 130, 190], likeness: put(quiff, { x: 18, y: 42 }), hidden: true },
];

// ---------------------------------------------------------------- coming at us

const atTheWheel = { ...qingcheng.driver, crop: 'bust', turn: 0, scale: 0.74, y: -170 } as const;
/**
 * The wheel from x -206 to -136 is mirrored to 136 to 206, and the steamer's box, 132 to 210, is
 * painted over that copy and hides it. In oncoming this sits on springs with the seat and the
 * driver, so they rock together while whole grows.
 */
const front = (
  <>
    {both(solid(box(-206, -70, 70, 74, 18), '#3A3350'))}
    {solid(box(132, -74, 78, 78, 12), '#F0CE86', stroke('M152 -80V10M190 -80V10', 5, '#B9873F'))}
    {stroke('M-58 -186a58 44 0 0 1 116 0', 22) + stroke('M-58 -186a58 44 0 0 1 116 0', 10, '#FFF6E4')}
    {both(shape(oval(-48, -212, 17), '#FFD9BC', 5) + limb('M-190 -186L-168 -296', chrome, 14))}
    {solid('M-226 -70Q-240 -170 -180 -190Q0 -212 180 -190Q240 -170 226 -70Q224 -44 196 -44H-196Q-224 -44 -226 -70Z', jade, '', 14)}
    {solid(box(-92, -134, 184, 70, 28), '#3A3350', stroke('M-60 -140v80M-30 -140v80M0 -140v80M30 -140v80M60 -140v80', 8, chrome))}
    {put(dumpling('#FFC93C'), { y: -160, scale: 0.6 }) + limb('M-232 -52H232', chrome, 26)}
    {both(shape(oval(-162, -126, 40), '#FFF8C8') + dot(-172, -136, 13, '#FFFFFF'))}
  </>
);
/**
 * The colour stays the same and the opacity runs from 0.6 to 0, so the beam fades out without a
 * visible edge.
 */
const headlights = both(fill('M-200 -126H-124L60 330H-400Z', wash([clear('#FFF3A6', 0.6), clear('#FFF3A6', 0)])));

/** It grows as it comes, and she notices the cat rather late. */
export const oncoming = puppet({
  parts: {
    whole: { art: shadow(260, 0, 0, 0.4) },
    springs: { on: 'whole', art: solid(box(-150, -270, 300, 110, 40), leather) },
    driver: { on: 'springs', art: figure({ ...atTheWheel, face: 'relieved' }) },
    'mqc-kaiche-jing': { on: 'springs', art: figure({ ...atTheWheel, face: 'scared', mouth: 'wail' }) },
    front: { on: 'springs', art: front },
    headlights: { on: 'springs', art: put(headlights, { scale: 0.25 }), size: [4, 4] },
  },
  animations: {
    animation: {
      duration: 1.25,
      times: 1,
      even: true,
      parts: {
        whole: { wide: [0.5, 0.72, 1, 1.3, 1.4], tall: [0.5, 0.72, 1, 1.3, 1.4] },
        springs: { turn: [0, 2, -2, 2, -2, 2, -2, 5, -7, 7, -5] },
      },
    },
  },
});
