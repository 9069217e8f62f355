/** The giraffe, looking to the right: its body stands on 0, 0; neck and head begin at their own 0, 0. */
import { bold, dot, fill, limb, puff, puppet, shadow, shape, solid, stroke } from 'art';
import { oval } from 'art/places/brush';
import { joint } from './joint';

const coat = '#FFC93F';
const patch = '#D9742B';
const mane = '#8A4526';
const muzzle = '#FFE9C2';

/**
 * Turns rows of x, y and size into coat patches. Each is turned 47 further than the one before, so
 * a single outline looks different every time: the third stands at 94. Reordering a list therefore
 * changes how its patches lie.
 */
const patches = (spots: number[][]) =>
  spots
    .map(([x, y, size], i) => bold(fill('M-18 -12L2 -20L20 -8L16 14L-8 19L-21 5Z', patch), { x, y, scale: size, turn: i * 47 }))
    .join('');
/**
 * x is the middle of the leg, which runs from the hip at -130 down to a hoof standing on 0. The
 * hoof reaches 17 to the left and 21 to the right, so the toes point the way the giraffe looks.
 */
const leg = (x: number, colour: string) => (
  <>
    {limb(`M${x} -130L${x + 4} -70L${x} -16`, colour, 25)}
    {dot(x + 4, -72, 7, patch)}
    {solid(`M${x - 17} 0L${x - 14} -24H${x + 14}L${x + 21} 0Z`, mane, '', 4)}
  </>
);

/**
 * Painting order is depth here: tail and darker far legs first, then the near legs, then the
 * trunk, which reaches down to -100 and so covers the hips at -130. The scene roots the neck at
 * 62, 228, just below the trunk's highest point at 60, -246; if that hump moves, the column must
 * follow.
 */
export const body = (
  <>
    {shadow(135)}
    {limb('M-100 -190Q-140 -170 -134 -110', coat, 9)}
    {solid('M-134 -122Q-112 -92 -138 -66Q-158 -96 -134 -122Z', mane, '', 3)}
    {leg(-44, '#E8A936') + leg(84, '#E8A936') + leg(-82, coat) + leg(46, coat)}
    {solid(
      'M-112 -160C-116 -214 -60 -216 -20 -220C10 -224 24 -246 60 -246C104 -246 118 -200 112 -156C106 -108 60 -100 0 -100S-108 -106 -112 -160Z',
      coat,
      patches([
        [-76, -180, 1.1],
        [-24, -190, 1],
        [-46, -134, 1.1],
        [14, -142, 1.2],
        [32, -198, 0.9],
        [76, -150, 1],
        [-100, -128, 0.7],
      ]),
      12,
    )}
  </>
);

/** A collar with nothing above it, and a bow tie that had hoped for more. */
export const bowTie = (
  <>
    {solid('M-46 -6Q0 10 46 -6L48 14Q0 32 -48 14Z', '#FFFFFF', '', 3)}
    {solid('M18 20L-14 2V42ZM18 20L52 2V42Z', '#1FA7A0', '', 3)}
    {shape(oval(18, 21, 9), '#1FA7A0', 5)}
  </>
);

/**
 * lean shifts the tip against the root, so the two horns spread: -24 ends at -32, and 20 ends at
 * 26.
 */
const horn = (x: number, lean: number) => limb(`M${x} -112L${x + lean} -152`, coat, 12) + solid(oval(x + lean, -158, 14), mane, '', 3);
const skull = (
  <>
    {horn(-24, -8) + horn(20, 6)}
    {solid(
      'M-48 -90C-70 -126 -104 -122 -112 -112C-104 -82 -76 -70 -50 -72Z',
      coat,
      fill('M-58 -84C-72 -108 -88 -110 -98 -106C-90 -88 -74 -82 -58 -84Z', '#FF9FA8'),
    )}
    {solid(
      'M-60 -60C-64 -108 -34 -126 2 -126C44 -126 62 -102 68 -70L70 -6C30 10 -56 14 -60 -60Z',
      coat,
      patches([
        [-42, -40, 0.7],
        [-14, -14, 0.5],
      ]),
    )}
    {solid(puff(-2, -124, 20, 11, 6), mane, '', 3)}
    {solid('M10 -34C10 -62 50 -68 84 -66C116 -64 126 -44 122 -24C118 0 90 6 60 6S10 -6 10 -34Z', muzzle)}
    {dot(84, -50, 5) + dot(106, -48, 5)}
  </>
);
/**
 * Open and shut eyes both go through here, which keeps them at -6 and 38 when a blink swaps one
 * for the other.
 */
const pair = (eye: (x: number) => string) => eye(-6) + eye(38);
/**
 * The pupils sit 5 right of and 8 above the middle of the white, so the gaze goes up to the apple.
 */
const gazing = pair((x) => shape(oval(x, -86, 20, 23), '#FFFFFF', 5) + dot(x + 5, -94, 11) + dot(x + 1, -98, 4, '#FFFFFF'));
const tear = shape('M-24 -68C-10 -48 -14 -38 -24 -38S-38 -48 -24 -68Z', '#9BE0FF', 4);
const tongue = limb('M0 0Q34 4 36 -34', '#9B6BE0', 14);

/**
 * Skull, eyes, mouth and tongue are separate, so a movement can swap a face while the skull turns.
 * The scene starts 'longing', act loops 'hopeful' and bite loops 'chew', all by name. Every list
 * of turns and lengths ends on the value it began with; otherwise the head would jerk at each new
 * round. The tongue is drawn from its own root and set at 104, -16, by the corner of the mouth.
 */
export const head = puppet({
  parts: {
    skull: { art: skull },
    eyes: {
      on: 'skull',
      art: {
        sad: gazing + stroke('M-28 -104L4 -118M32 -118L60 -106', 6) + tear,
        open: gazing,
        shut: pair((x) => stroke(`M${x - 15} -80Q${x} -104 ${x + 15} -80`, 7)),
      },
    },
    tongue: { on: 'skull', art: { out: tongue }, at: [104, -16] },
    mouth: {
      on: 'skull',
      art: {
        sad: stroke('M40 -12Q66 -32 106 -18', 6),
        glad: stroke('M34 -34Q60 -6 106 -18', 6),
        full:
          shape('M34 -36Q74 -24 114 -30Q104 4 72 2T34 -36Z', '#7A1F33', 5) +
          solid(oval(84, -14, 25, 21), '#F2403F', fill(puff(102, -24, 16, 14, 5), '#FFF6D8'), 4),
      },
    },
  },
  animations: {
    longing: {
      duration: 2,
      parts: { skull: { turn: [-4, -13, -13, -4] }, tongue: { tall: [0.4, 1.3, 1.1, 1.3, 0.4], turn: [0, -12, 8, -12, 0] } },
    },
    hopeful: {
      duration: 2.4,
      parts: { skull: { turn: [-2, -8, -2] }, tongue: { tall: [0.7, 1.1, 0.7, 1.1, 0.7] } },
      show: { eyes: { 0: 'open', 2.1: 'shut', 2.25: 'open' }, mouth: { 0: 'glad' } },
    },
    chew: {
      duration: 0.4,
      parts: { skull: { turn: [-5, 0, -5], tall: [1, 0.94, 1] } },
      show: { eyes: { 0: 'shut' }, mouth: { 0: 'full' }, tongue: { 0: '' } },
    },
  },
});

/** What holds one thing to the next. */
export const sinew = solid(`M-24 ${-joint / 2 - 6}H24V${joint / 2 + 4}H-24Z`, coat, '', 6);

/**
 * Ten joints make 520, the height at which act leaves the head after the last thing. The further
 * 20 run up behind the skull, so no gap shows beneath it.
 */
const tall = joint * 10 + 20;
/** It has all grown together, and what it was made of will be its spots. */
export const wholeNeck = (
  <>
    {Array.from({ length: 13 }, (_, i) => solid(oval(-54 + i * 0.9, -30 - i * 39, 22, 25), mane, '', 4))}
    {solid(`M-52 6L-42 ${-tall}H44L54 6Q0 22 -52 6Z`, coat, '', 12)}
  </>
);
/** The first bite, setting out. */
export const lump = shape('M0 -30C38 -28 38 28 0 30', coat) + fill('M-5 -27H4V27H-5Z', coat);
