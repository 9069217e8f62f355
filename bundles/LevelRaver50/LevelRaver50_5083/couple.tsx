/** The two of them, as figures that stand on 0, 0. */
import { between, bold, colours, type Movement, type Person, rigOf, stranger, unlined } from 'art';
import { wig } from './wig';

/**
 * Shared by girl, rid and man so that the couple keep one size when a figure is swapped; flushed
 * sets its own 0.62.
 */
const scale = 0.8;

/**
 * The spread comes first, so what is written below it wins over what stranger picks. Both girl and
 * rid are built from this, and rid changes just the face and the pose.
 */
const she: Person = {
  ...stranger('prosecutor', { age: 'woman' }),
  stature: 'short',
  build: 'normal',
  skin: 'brown',
  hair: 'ponytail',
  hairColour: '#2E2238',
  glasses: undefined,
  marks: ['hoops'],
  top: { kind: 'jacket', colour: '#2FA866' },
  eyes: 'angry',
  brows: 'furious',
  mouth: 'frown',
  turn: -0.6,
  pose: 'hips',
};
/**
 * Moves the first arm and leaves the second on the hip. The satisfies check holds the result to a
 * real pose while keeping its literal types.
 */
const swing = (x: number, y: number) =>
  ({ arms: [{ to: 'aside', x, y }, { to: 'hip' }], hands: ['open', 'fist'] }) satisfies Person['pose'];
/**
 * The arm goes from -20, 70 to 56, -6 while the body tips from 7 to -9. The 0.92 matches the
 * length of beida_2, so the blow and the flinch stay in step when started together.
 */
const da: Movement = between(0.92, { mouth: 'grit', ...swing(-20, 70), body: 7 }, { mouth: 'shout', ...swing(56, -6), body: -9 });
/**
 * The head is at -2 at both ends, so a repeat joins without a jump.
 */
const scolds: Movement = {
  duration: 0.4,
  steps: [
    { at: 0, mouth: 'shout', head: -2 },
    { at: 0.2, mouth: 'grit', head: 2 },
    { at: 0.4, head: -2 },
  ],
};
/**
 * The key ilde is the name that the scene asks for, so the two spellings have to change together.
 * Its value is the stock movement idle.
 */
export const girl = rigOf(she, { scale, names: { ilde: 'idle', da, talk: scolds } });
/** Rid of him. */
export const rid = rigOf(
  { ...she, eyes: 'happy', brows: 'raised', mouth: 'smile', pose: { arms: [{ to: 'aside' }, { to: 'hip' }], hands: ['open', 'fist'] } },
  { scale, names: { idle: 'idle', talk: 'talk' } },
);

/**
 * Exported because the selfie is drawn from him too. The pose is left out here, and man and
 * flushed bring their own.
 */
export const he: Person = {
  ...stranger('bather', { age: 'man' }),
  stature: 'short',
  build: 'big',
  skin: 'light',
  skull: 'chubby',
  hair: 'bald',
  hairColour: '#5A3A34',
  beard: 'handlebar',
  glasses: undefined,
  marks: ['blush'],
  top: { kind: 'robe', colour: '#FFD34E' },
  shoes: colours.blue,
  eyes: 'side',
  brows: 'sad',
  mouth: 'grit',
  extra: 'sweat',
};
/**
 * The head leans to 8, then snaps to -22 within a tenth of a second, and is back at its opening 6
 * by the end.
 */
const beida_2: Movement = {
  duration: 0.92,
  steps: [
    { at: 0, eyes: 'wide', mouth: 'gasp', head: 6 },
    { at: 0.4, head: 8 },
    { at: 0.5, eyes: 'tight', mouth: 'yuck', head: -22, body: -7 },
    { at: 0.92, eyes: 'spirals', head: 6 },
  ],
};
const pleads: Movement = {
  duration: 0.4,
  steps: [
    { at: 0, mouth: 'talk', sway: 5 },
    { at: 0.2, mouth: 'small', head: 3 },
    { at: 0.4, sway: 5 },
  ],
};
export const man = rigOf(
  {
    ...he,
    pose: {
      arms: [
        { to: 'belly', x: 10 },
        { to: 'belly', x: 10, y: 10 },
      ],
    },
  },
  { scale, names: { idle: 'idle', beida_2, talk: pleads } },
);

/** On the toilet, with the hair that he says is his. */
export const flushed = rigOf(
  {
    ...he,
    eyes: undefined,
    brows: undefined,
    mouth: undefined,
    extra: undefined,
    face: 'sobbing',
    pose: {
      sits: 'chair',
      arms: [
        { to: 'knee', y: 12 },
        { to: 'knee', y: 12 },
      ],
    },
  },
  {
    scale: 0.62,
    names: { animation: 'cry' },
    slots: { wig: { bone: 'face', svg: unlined(bold(wig, { scale: 1.6, y: -118, turn: -8 })) } },
  },
);
