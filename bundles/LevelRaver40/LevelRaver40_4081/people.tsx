/** The sleeper, and who looks in on her. All are students, but for the warden. */
import { between, figure, type Movement, type Person, type Pose, person, piece, poses, rigOf, stranger } from 'art';

export const quiltColour = '#FFB84D';
const scale = 0.8;
const she: Person = {
  who: 'hana',
  hair: 'wavy',
  top: { kind: 'pyjamas', colour: '#7FD8C4' },
  bottom: { kind: 'pyjamas', colour: '#7FD8C4' },
};
const speaks = { idle: 'idle', talk: 'talk' } as const;

export const sleepingHead = rigOf({ ...she, crop: 'head', face: 'asleep', extra: 'none' }, { names: speaks, scale });
export const quilt = piece('blanket', { colour: quiltColour, scale: 0.96 });

/** She talks for as long as she is awake. */
const exclaims = (face: NonNullable<Person['face']>, pose: Pose): Movement =>
  between(0.5, { ...pose, face }, { ...pose, mouth: 'talk', head: (pose.head ?? 0) + 4, stretch: 1.02 });
const hugging: Pose = { arms: poses.crossed.arms };
const shakingFist: Pose = { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'fist'] };
const handsUp: Pose = { arms: poses.cheer.arms, hands: ['open', 'open'] };

export const sittingUp = rigOf(
  { ...she, pose: 'ground' },
  {
    scale,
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
export const atComputer = rigOf(
  { ...she, face: 'sobbing', pose: { ...poses.shock, legs: undefined, sits: 'chair' } },
  { names: speaks, scale: 0.74 },
);
export const inClass = rigOf({ ...she, face: 'sleepy', mouth: 'smile', pose: 'wave' }, { names: speaks, scale: 1.05 });

const roommate: Person = { who: 'gina', pose: 'scold', face: 'suspicious' };
export const leaving = rigOf(roommate, { names: speaks, scale: 0.76 });
export const back = rigOf({ ...roommate, pose: 'shrug', face: 'smug' }, { names: speaks, scale: 0.8 });
export const classmates = [
  person({ ...roommate, pose: 'shock', face: 'shocked', scale: 0.8, x: -250 }),
  person({ ...stranger('lecturer', { age: 'grandpa' }), pose: 'think', face: 'suspicious', scale: 0.8, x: 250, flip: true }),
].join('');

export const warden = rigOf(
  { who: 'bea', top: { kind: 'cardigan', colour: '#B0507A' }, face: 'angry', pose: 'hips' },
  { names: speaks, scale: 0.74 },
);

const crush: Person = { who: 'dante', face: 'smug' };
export const visitor = rigOf({ ...crush, pose: 'wave' }, { names: speaks, scale: 0.7 });
export const caller = figure({ ...crush, crop: 'bust', face: 'happy' });
export const idol = figure({
  who: 'ben',
  hair: 'curtains',
  crop: 'bust',
  face: 'smug',
  top: { kind: 'suit', colour: '#4C9BE8' },
  scale: 0.44,
});
