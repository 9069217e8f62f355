/** The two, on their camping chairs. Their feet stand on 0, 0. */
import { bold, both, figure, limb, type Movement, type Person, type Pose, put, rigOf, shadow, shape, solid, stroke, unlined } from 'art';
import { times } from 'art/places/brush';
import * as gifts from './gifts';

/**
 * Shared by the rigs in seated and the still figures in overjoyed, so a person keeps the same size
 * when one kind is swapped for the other in the scene.
 */
const scale = 1.08;
/**
 * Each picture below spreads this person and then overrides a few fields. The turn of 0.35 here
 * and -0.35 on the woman makes a mirrored pair; the covering and present pictures set turn to 0
 * instead.
 */
const man: Person = {
  age: 'man',
  build: 'normal',
  stature: 'middle',
  skull: 'round',
  skin: 'olive',
  hair: 'curly',
  hairColour: '#4F3430',
  nose: 'big',
  top: { kind: 'hoodie', colour: '#FFC83A' },
  bottom: { kind: 'shorts', colour: '#5E7A4A' },
  shoes: 'bare',
  turn: 0.35,
};
const woman: Person = {
  age: 'woman',
  build: 'normal',
  stature: 'middle',
  skull: 'round',
  skin: 'fair',
  hair: 'wavy',
  hairColour: '#B8502A',
  nose: 'button',
  marks: ['freckles'],
  top: { kind: 'striped', colour: '#2FB8B0' },
  bottom: { kind: 'trousers', colour: '#3F5FA8' },
  turn: -0.35,
};

/**
 * The four stripes lie at x -78, -26, 26 and 78. They start above the cloth and end below it, so
 * no gap shows at its curved upper edge. The second pair of limbs comes last and lies over the
 * cloth's sides.
 */
export const chair = (colour: string) =>
  shadow(130) +
  both(limb('M-96 -4L100 -150V-200', '#C9D6EE', 12)) +
  solid(
    'M-108 -350Q0 -334 108 -350L100 -110H-100Z',
    colour,
    stroke(
      times(4, (i) => `M${-78 + i * 52} -360V-100`),
      22,
      '#FFF6E6',
    ),
  ) +
  both(limb('M108 -358L100 -110', '#C9D6EE', 12));

/** From one pose to the other and back, with the mouth going or with a blink. */
const between = (one: Pose, other: Pose, duration: number, talks: boolean): Movement => ({
  duration,
  steps: [
    { at: 0, ...one, eyes: '', mouth: talks ? 'talk' : '' },
    { at: duration * 0.25, mouth: '' },
    { at: duration * 0.5, ...other, mouth: talks ? 'talk' : '' },
    { at: duration * 0.75, mouth: '' },
    { at: duration * 0.9, eyes: talks ? '' : 'closed' },
    { at: duration, ...one },
  ],
});
/**
 * Both movements swing between the same two poses, idle in 1.6 seconds and talk in 0.8. In idle
 * the eyes close at 1.44 and stay closed to the end; the step at 0 is what opens them again. The
 * figure itself starts in the first pose, so the movement sets in without a jump.
 */
const seated = (who: Person, one: Pose, other: Pose, talking: 'happy' | 'smug' | 'laughing' = 'laughing') =>
  rigOf(
    { ...who, pose: { sits: 'chair', ...one } },
    { scale, names: { idle: between(one, other, 1.6, false), talk: { move: between(one, other, 0.8, true), face: talking } } },
  );

/**
 * y moves the hands in opposite directions. At 0 both are at -44; at 16 one is at -28 and the
 * other at -60, so swinging between the two looks like a seesaw.
 */
const atALoss = (y: number, head: number): Pose => ({
  arms: [
    { to: 'cheek', x: 44, y: y - 44, elbow: 'low' },
    { to: 'cheek', x: 24, y: -44 - y, elbow: 'low' },
  ],
  hands: ['open', 'open'],
  head,
});
/**
 * Only the pointing arm depends on y, going from -30 at 0 to -10 at 20. The hand on the hip stays
 * put.
 */
const expecting = (y: number, head: number): Pose => ({
  arms: [{ to: 'hip' }, { to: 'cheek', x: 52, y: y - 30, elbow: 'low' }],
  hands: ['fist', 'point'],
  head,
});
/** Whoever is not packing must not look. */
const notLooking = (body: number): Pose => ({
  arms: [
    { to: 'eye', x: 30, y: 6 },
    { to: 'eye', x: 30, y: 6 },
  ],
  hands: ['open', 'open'],
  body,
});

/**
 * The last argument is the face worn while talking. Left out, as for the covering pair, it is
 * 'laughing'.
 */
export const hisThinking = seated({ ...man, face: 'scared', tint: 'none' }, atALoss(0, -6), atALoss(16, 2), 'happy');
export const herWaiting = seated({ ...woman, face: 'smug' }, expecting(0, 6), expecting(20, 0), 'smug');
/**
 * His body goes from -3 to 3 while hers goes from 3 to -3, so the two sway as mirror images.
 */
export const hisCovering = seated({ ...man, face: 'laughing', turn: 0 }, notLooking(-3), notLooking(3));
export const herCovering = seated({ ...woman, face: 'laughing', turn: 0 }, notLooking(3), notLooking(-3));

// ---------------------------------------------------------------- with their presents

const tears = both(
  shape('M50 8C62 30 70 50 66 78Q54 92 44 78C46 50 40 30 34 12Z', '#9BE0FF', 4) + stroke('M50 30Q56 50 55 70', 4, '#FFFFFF'),
);
/**
 * A still figure, not a rig. The tears hang on the face bone together with the worn present, so
 * both follow the tilt of the head, and the present is painted over the tears. The caller's pose
 * is spread last and can replace the fists.
 */
const overjoyed = (who: Person, pose: Pose, worn: string) =>
  figure(
    { ...who, face: 'laughing', turn: 0, scale, pose: { sits: 'chair', hands: ['fist', 'fist'], ...pose } },
    { worn: [{ name: 'presents', bone: 'face', svg: unlined(tears + worn) }] },
  );
/**
 * He raises the first arm and hugs with the second, she the other way round, with body and head
 * leaning by opposite signs.
 */
const raised = { to: 'cheek', x: 44, y: 0, elbow: 'low' } as const;
const hugging = { to: 'chest', x: -10, y: -10 } as const;

export const hisHaul = overjoyed(
  { ...man, holds: { left: put(gifts.torch, { turn: -90, y: -30 }), right: put(gifts.stone, { x: -30, y: -16 }) } },
  { arms: [raised, hugging], body: 9, head: 10 },
  put(gifts.slippers, { y: -128 }),
);
/**
 * The lips repeat the neon of the lipstick in gifts by value, so a change of that colour has to be
 * made in both places.
 */
export const herHaul = overjoyed(
  {
    ...woman,
    lips: '#FF3FC8',
    holds: {
      left: put(gifts.cup + gifts.hotWater + gifts.steam(0), { x: 30, y: -6, scale: 0.8, flip: true }),
      right: put(gifts.cauliflower, { y: -52, turn: 6 }) + bold(gifts.bracelet, { y: 40, scale: 0.6 }),
    },
  },
  { arms: [hugging, raised], body: -9, head: -10 },
  put(gifts.fan, { x: 40, y: -130, scale: 0.8, turn: 20 }),
);
