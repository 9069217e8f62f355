/** She, before and after; her ex; and his new girlfriend, who has come along to film it. */
import { between, box, figure, fill, type Movement, type Person, type Pose, put, rigOf, shape, solid, stroke } from 'art';

// ---------------------------------------------------------------- she

const she: Person = {
  age: 'woman',
  stature: 'middle',
  skin: 'olive',
  skull: 'heart',
  nose: 'snub',
  eyeShape: 'lined',
  browShape: 'arched',
  hairColour: '#2E2233',
  marks: ['mole'],
  scale: 0.85,
};

/** Only arms and eyes move, so that the open mouth stays in its place. */
const gesture = (one: Pose['arms'], other: Pose['arms']): Movement => ({
  duration: 2.8,
  steps: [
    { at: 0, arms: one, eyes: '' },
    { at: 0.7, arms: other },
    { at: 1.4, arms: one },
    { at: 2.1, arms: other },
    { at: 2.5, eyes: 'closed', arms: one },
    { at: 2.65, eyes: '', arms: one },
    { at: 2.8, arms: one },
  ],
});
/**
 * One hand rests on the hip and y sets the height of the other alone. The still pose and the first
 * step of the gesture both use -40, so the movement starts from the drawn figure without a jump.
 */
const raising = (y: number): Pose['arms'] => [{ to: 'hip' }, { to: 'aside', x: -6, y, elbow: 'low' }];
const posed = (hand: 'point' | 'fist'): Pose => ({ arms: raising(-40), hands: ['fist', hand], turn: -0.5, chin: 0 });
/**
 * Draws the whole person again but keeps just the mouth and nose, so that the scene can lay a
 * laughing mouth over the rig while she speaks. It fits only as long as pose and scale match;
 * hence both rigs take she.scale, which figure gets through the person.
 */
const mouthOf = (who: Person) => figure({ ...who, mouth: 'laugh' }, { only: (slot) => slot === 'mouth' || slot === 'nose' });

const patch = (x: number, y: number, turn: number, colour: string) =>
  put(shape(box(-15, -14, 30, 28, 3), colour, 4) + stroke('M-6 -19V-9M7 -19V-9M-6 9V19M7 9V19', 3), { x, y, turn });
const curler = (x: number, y: number, turn: number) =>
  put(shape(box(-26, -14, 52, 28, 12), '#FF8FB1', 5) + stroke('M-10 -12V12M10 -12V12', 4, '#C9507E'), { x, y, turn });

const inRags: Person = {
  ...she,
  hair: 'bangs',
  lips: 'none',
  face: 'suspicious',
  top: { kind: 'plain', colour: '#E9DDB8' },
  bottom: { kind: 'trousers', colour: '#7C86A0' },
  shoes: 'bare',
  pose: posed('point'),
};
/**
 * The patches go under the left arm so that the arm passes over them when it moves. Each slot
 * hangs on a bone and is drawn in that bone's own measures, so it follows the body.
 */
export const poor = rigOf(inRags, {
  scale: she.scale,
  names: { animation: gesture(raising(-40), raising(-14)) },
  slots: {
    patches: { bone: 'torso', svg: patch(-14, -56, -12, '#E58A5C') + patch(20, -98, 14, '#7FB8A0'), under: 'armLeft1' },
    knee: { bone: 'legRight2', svg: patch(0, 6, 8, '#D9B35C') },
    curlers: { bone: 'head', svg: curler(-62, -176, -34) + curler(0, -200, 0) + curler(62, -176, 34) },
  },
});
export const poorMouth = mouthOf(inRags);

const fanOfFeathers = (
  <>
    {[-44, -22, 0, 22, 44].map((turn) =>
      put(
        shape('M0 0C-26 -50 -22 -96 0 -104C22 -96 26 -50 0 0Z', '#2FB8B0', 5) +
        <circle cy={-78} r={9} fill="#3F4FB0" stroke="#FFD34E" stroke-width={6} />,
        { turn },
      ),
    )}
  </>
);
const tiara = (
  <>
    {solid('M-56 -176L-66 -222L-32 -202L0 -246L32 -202L66 -222L56 -176Q0 -196 -56 -176Z', '#FFD34E', '', 5)}
    {shape('M0 -222L11 -207L0 -193L-11 -207Z', '#F2386B', 4)}
  </>
);
/**
 * The beads hang in a curve: y is -128 - 4i², so -128 in the middle, -132 beside it and -144 at
 * the ends. An i of 0 picks the larger blue stone.
 */
const necklace = [-2, -1, 0, 1, 2].map((i) => (
  <circle cx={i * 12} cy={-128 - i * i * 4} r={i ? 7 : 11} fill={i ? '#FFFFFF' : '#7FE3FF'} stroke-width={3} />
));
/**
 * Values after the spread replace those of she, and marks is replaced as a whole list. That is why
 * the mole is named again beside the hoops.
 */
const inSilk: Person = {
  ...she,
  hair: 'wavy',
  lips: '#D9244F',
  marks: ['mole', 'hoops'],
  face: 'smug',
  top: { kind: 'wedding', colour: '#E8315F', second: '#FFD34E' },
  shoes: '#FFD34E',
  holds: { right: fanOfFeathers },
  pose: posed('fist'),
};
/**
 * A slot takes one string, so the five beads are joined with nothing between them. The necklace
 * lies under the skull, which lets the chin cover it.
 */
export const rich = rigOf(inSilk, {
  scale: she.scale,
  names: { animation: gesture(raising(-40), raising(-18)) },
  slots: { necklace: { bone: 'torso', svg: necklace.join(''), under: 'skull' }, tiara: { bone: 'head', svg: tiara } },
});
export const richMouth = mouthOf(inSilk);

// ---------------------------------------------------------------- he

const ex: Person = {
  age: 'man',
  stature: 'short',
  skin: 'fair',
  skull: 'chiselled',
  nose: 'long',
  eyeShape: 'close',
  browShape: 'thick',
  hair: 'curtains',
  hairColour: '#6B3A26',
  beard: 'pencil',
  top: { kind: 'jacket', colour: '#8C4FD8', second: '#FFE066' },
  bottom: { kind: 'trousers', colour: '#FFFFFF' },
  shoes: '#C9503C',
};
/**
 * Hangs in the dartboard of both ruin and palace. Made from ex, it changes along with the man at
 * the door.
 */
export const portrait = figure({ ...ex, face: 'smug', crop: 'head', scale: 0.36 });

/** Seconds from one blow to the next, which falls at the end of the round. */
export const ramEvery = 2.4;
/**
 * The moment of the blow: leaning in with the body slightly squashed.
 */
const against: Pose = {
  x: 16,
  whole: 5,
  arms: [[50, -60], { to: 'aside', x: -30 }],
  legs: [
    [26, -10],
    [4, 0],
  ],
  stretch: 0.95,
};
const back: Pose = {
  x: -14,
  whole: -7,
  arms: [[30, -70], { to: 'high', x: -16 }],
  legs: [
    [4, 0],
    [30, -40],
  ],
};
/**
 * The round opens and closes on the same stance, so it repeats without a jump. At 0.9 he stands
 * upright; the overrides must stay after the spread of back or they would be lost. By 2.1 he has
 * drawn back, and the rush takes the last 0.3 seconds. Keep the steps in order of time and below
 * ramEvery.
 */
const ram: Movement = {
  duration: ramEvery,
  steps: [
    { at: 0, ...against, mouth: 'shout' },
    { at: 0.3, ...against, x: 8 },
    {
      at: 0.9,
      ...back,
      whole: 0,
      x: 0,
      legs: [
        [4, 0],
        [4, 0],
      ],
      mouth: 'evil',
    },
    { at: 2.1, ...back, mouth: 'grit' },
    { at: ramEvery, ...against },
  ],
};
/**
 * One size for his three rigs, so that he does not grow or shrink when the scene swaps one for
 * another.
 */
const size = 0.7;
export const ramming = rigOf(
  { ...ex, face: 'evil', pose: { turn: 1, hands: ['fist', 'fist'] } },
  { scale: size, names: { animation: 'dizzy', animation2: ram } },
);

/**
 * Only the head's angle varies; body and arms are given anew in each step and so stay still while
 * he sniffs.
 */
const nosing = (head: number): Pose => ({
  body: 12,
  head,
  arms: [
    [40, -20],
    [24, -60],
  ],
});
const sniff: Movement = {
  duration: 0.3,
  steps: [
    { at: 0, ...nosing(-12), eyes: 'closed', mouth: 'kiss' },
    { at: 0.15, ...nosing(-18) },
    { at: 0.3, ...nosing(-12) },
  ],
};
const pointing = (body: number): Pose => ({ body, arms: [{ to: 'belly' }, [88, 6]], hands: ['mitten', 'point'] });
/**
 * Goes between two leans of the same pointing pose, -9 and -3, the second a little squashed.
 */
const mock: Movement = between(0.36, pointing(-9), { ...pointing(-3), stretch: 0.96 }, 'laughing');
export const sniffing = rigOf({ ...ex, turn: 1 }, { scale: size, names: { animation: sniff, mock } });
export const begging = rigOf({ ...ex, face: 'sobbing', pose: 'beg', turn: 0.8 }, { scale: size, names: { animation: 'cry' } });
export const scent = ['M0 0q20 -18 40 0t40 0', 'M8 26q20 -18 40 0t40 0', 'M4 -26q20 -18 40 0t40 0']
  .map((d) => stroke(d, 7, '#FFE27A'))
  .join('');

// ---------------------------------------------------------------- the new one

const phone = solid(box(-22, -70, 44, 76, 9), '#FF8FB1', fill('M-14 -62h16v16h-16Z', '#3B1B20'), 4);
/**
 * Base for both of her rigs, which also share the scale 0.52, so she stays the same person when
 * one replaces the other.
 */
const newOne: Person = {
  age: 'woman',
  stature: 'short',
  build: 'slim',
  skin: 'light',
  skull: 'long',
  nose: 'pointy',
  eyeShape: 'sultry',
  hair: 'flick',
  hairColour: '#D9602F',
  hat: 'straw',
  lips: '#D0486E',
  top: { kind: 'dress', colour: '#5CC8F0' },
  turn: 1,
};
const filming = (y: number): Pose => ({ arms: [{ to: 'hip' }, { to: 'aside', y }] });
/**
 * Moves the filming hand between -30 and -6 and returns to the height of her still pose, which
 * closes the loop.
 */
const giggle: Movement = {
  duration: 1.6,
  steps: [
    { at: 0, ...filming(-30), eyes: '', mouth: '' },
    { at: 0.8, ...filming(-6), head: -7, stretch: 1.03, eyes: 'happy', mouth: 'laugh' },
    { at: 1.6, ...filming(-30) },
  ],
};
export const gloating = rigOf({ ...newOne, face: 'smug', holds: phone, pose: filming(-30) }, { scale: 0.52, names: { animation: giggle } });
/**
 * The second name, smitten, keeps the idle movement but changes the face; the closing photo in
 * scene.tsx asks for it by that name.
 */
export const stunned = rigOf(
  { ...newOne, face: 'shocked', pose: 'shock' },
  { scale: 0.52, names: { animation: 'idle', smitten: { move: 'idle', face: 'love' } } },
);
