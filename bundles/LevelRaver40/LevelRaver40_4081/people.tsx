/** The sleeper, and who looks in on her. All are students, but for the warden. */
import { between, both, figure, fill, type Movement, type Person, type Pose, poses, rigOf, shape, stranger, unlined } from 'art';
import { oval } from 'art/places/brush';

/**
 * The base of all her rigs. Each spreads it first and then sets its own face and pose, since the
 * later key wins; a change of hair or clothes here reaches all of them.
 */
const she: Person = {
  who: 'hana',
  hair: 'wavy',
  top: { kind: 'pyjamas', colour: '#7FD8C4' },
  bottom: { kind: 'pyjamas', colour: '#7FD8C4' },
};
/**
 * The slot in sleepingHead that holds this is also called makeUp, and the scene leaves it out by
 * that name at the start, so the two names must stay the same.
 */
const makeUp =
  unlined(both(fill(oval(52, 24, 20, 14), '#FF6B9A', 0.75))) + shape('M-24 44Q-12 32 2 40Q16 32 28 44Q18 66 2 66T-24 44Z', '#E5343F', 4);
const speaks = { idle: 'idle', talk: 'talk' } as const;

/** What should have woken her makes her ever more comfortable: a hat, sunglasses, and the make-up for the video call. */
export const sleepingHead = rigOf(
  { ...she, crop: 'head', face: 'asleep', extra: 'none', hat: 'beanie', glasses: 'sun' },
  { names: speaks, slots: { makeUp: { bone: 'face', svg: makeUp, under: 'glasses' } } },
);

/** She talks for as long as she is awake. */
const exclaims = (face: NonNullable<Person['face']>, pose: Pose): Movement =>
  between(0.5, { ...pose, face }, { ...pose, mouth: 'talk', head: (pose.head ?? 0) + 4, stretch: 1.02 });
/**
 * Only the arms are taken from the ready-made pose, so nothing else in it can get in the way of
 * the face that exclaims adds.
 */
const hugging: Pose = { arms: poses.crossed.arms };
const shakingFist: Pose = { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'fist'] };
const handsUp: Pose = { arms: poses.cheer.arms, hands: ['open', 'open'] };

/**
 * These names are asked for by the scene, which starts her on animation9, so they can't be renamed
 * here alone. Each movement swings between a pose and the same pose talking, with the head 4
 * further round: for animation11 from -10 to -6.
 */
export const sittingUp = rigOf(
  { ...she, pose: 'ground' },
  {
    scale: 0.95,
    names: {
      animation: exclaims('shocked', poses.shock),
      animation2: exclaims('furious', shakingFist),
      animation3: exclaims('angry', poses.shock),
      animation4: exclaims('scared', hugging),
      animation5: exclaims('relieved', hugging),
      animation6: exclaims('love', poses.shock),
      animation7: exclaims('begging', poses.eat),
      animation8: exclaims('sick', poses.think),
      animation9: exclaims('scared', handsUp),
      animation11: exclaims('dizzy', { head: -10 }),
      animation12: exclaims('angry', poses.hide),
    },
  },
);
/**
 * The undefined legs come after the spread and so wipe out those of the shock pose, leaving it to
 * sits how she is placed. inClass does the same on the ground.
 */
export const atComputer = rigOf(
  { ...she, face: 'sobbing', pose: { ...poses.shock, legs: undefined, sits: 'chair' } },
  { names: speaks, scale: 0.74 },
);

const roommate: Person = { who: 'gina', pose: 'scold', face: 'suspicious' };
export const leaving = rigOf(roommate, { names: speaks, scale: 0.76 });
export const back = rigOf({ ...roommate, pose: 'shrug', face: 'smug' }, { names: speaks, scale: 0.8 });

const warden: Person = { who: 'bea', top: { kind: 'cardigan', colour: '#B0507A' } };
export const inspecting = rigOf({ ...warden, face: 'angry', pose: 'hips' }, { names: speaks, scale: 0.74 });

const crush: Person = { who: 'dante', face: 'smug' };
export const visitor = rigOf({ ...crush, pose: 'wave' }, { names: speaks, scale: 0.7 });
/**
 * The room imports this picture and the idol. Importing the room here in turn would make a circle,
 * in which constants could be read before they are set, so fed gets its cooker as a parameter.
 */
export const caller = figure({ ...crush, crop: 'bust', face: 'happy' });
export const idol = figure({
  who: 'ben',
  hair: 'curtains',
  crop: 'bust',
  face: 'smug',
  top: { kind: 'suit', colour: '#4C9BE8' },
  scale: 0.44,
});

// ---------------------------------------------------------------- in class

export const inClass = rigOf(
  { ...she, hat: 'beanie', face: 'laughing', pose: { ...poses.wave, legs: undefined, sits: 'ground' } },
  { names: speaks, scale: 0.95 },
);
export const asleepToo = figure({ ...roommate, crop: 'head', face: 'asleep', extra: 'none' });
export const lecturer = figure({ ...stranger('lecturer', { age: 'grandpa' }), pose: 'shock', face: 'shocked' });
/** She has confiscated the breakfast as well. */
export const fed = (cooker: string, sandwich: string) =>
  figure({
    ...warden,
    face: 'eating',
    pose: { arms: [{ to: 'belly' }, { to: 'mouth' }], hands: ['fist', 'fist'] },
    holds: { left: cooker, right: sandwich },
  });
export const spent = (rose: string) =>
  figure({ ...crush, face: 'dizzy', pose: { arms: [{ to: 'aside' }, { to: 'chest' }], hands: ['open', 'fist'] }, holds: rose });
