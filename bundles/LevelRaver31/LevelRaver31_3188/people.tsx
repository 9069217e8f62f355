/** The class and its teacher, in parts; each stands on 0, 0. An oath is sworn with the fist that we see on the right. */
import { type Person, put, shape, solid, stroke } from 'art';
import { inParts, type Parts } from 'art/people/parts';
import { oval } from 'art/places/brush';
import { bottle, headband, microphone, uniform } from './things';

/** How much larger they are than their gestures were measured for. */
const large = 1.12;
const blazer: Person = { top: { kind: 'suit', colour: uniform, second: '#F2545B' } };
/**
 * 0.8 times 1.12 gives a scale of 0.896; hand positions below are multiplied by `large` to match.
 */
const pupil: Person = { ...blazer, bottom: { kind: 'trousers', colour: '#3A3F66' }, scale: 0.8 * large };

type Side = 'Left' | 'Right';
/**
 * Sides are those that we see: left is negative x.
 */
const out = (side: Side, by: number) => (side === 'Left' ? -by : by);
/**
 * Drawings count y downwards from the feet, so a face has a negative y; the sign is turned to get
 * a height.
 */
export const faceHeight = (who: Parts) => -who.at('face')[1];

/**
 * The fist ends 116.48 out and 17.92 below the middle of the face, whatever the height of the
 * person.
 */
const raised = (who: Parts, side: Side, change?: Person) =>
  who.arm(side, [out(side, 104 * large), 16 * large - faceHeight(who)], { hand: 'fist', elbow: 'low' }, change);
/**
 * The hand hangs at the height of the hips, read from the figure itself.
 */
const lowered = (who: Parts, side: Side, change?: Person) =>
  who.arm(side, [out(side, 58 * large), who.at('hips')[1]], { slack: 1.04 }, change);
export const shouting = (who: Parts) => who.only(/^mouth$/, { mouth: 'laugh' });

// ---------------------------------------------------------------- the boy who leads the oath

export const leader = inParts({ who: 'finn', ...pupil, stature: 'short' });
/**
 * Still a drawing's y, so negative: 107.52 below the face.
 */
const chin = 96 * large - faceHeight(leader);
/**
 * One arm for bottle and microphone, so that trading them leaves the hand where it was.
 */
const speakingInto = (art: string) =>
  leader.arm('Left', [-74 * large, chin + 16], { hand: 'fist', holds: put(art, { turn: 16 }), elbow: 'low' });
export const leaderArms = {
  bottle: speakingInto(bottle),
  microphone: speakingInto(microphone),
  phone: leader.arm('Right', [104 * large, chin + 20], { hand: 'open', elbow: 'low' }),
  fist: raised(leader, 'Right'),
};
/**
 * Here the second number is a height above the feet, unlike `chin`. The phone comes out 42 above
 * the open hand, which is at `chin` + 20.
 */
export const phoneAt = [118 * large, 22 - chin] as const;
export const wornCord = leader.on('face', put(headband, { y: -62 }));

// ---------------------------------------------------------------- the girl who came straight from bed

const pyjamas: Person = { top: { kind: 'pyjamas', colour: '#FF9EC0' } };
const she: Person = { who: 'zoe', ...pupil, bottom: { kind: 'pyjamas', colour: '#FF9EC0' } };
export const girl = inParts(she);
const onEar = { to: 'cheek', x: 22, y: -4, slack: 1.4 } as const;
/**
 * The same girl with both hands at her cheeks; body, arms and hands are taken from her separately.
 */
const deaf = inParts({ ...she, pose: { arms: [onEar, onEar], hands: ['open', 'open'] } });

/**
 * Brings the school trousers as well, or the pyjama ones would stay under the blazer.
 */
const dressed: Person = { ...blazer, bottom: pupil.bottom };
/**
 * The hands are left out, because they must lie over the head and the head over this.
 */
const notListening = (top: Person) => deaf.body(top) + deaf.only(/^arm/, top);
const swearing = (top: Person) => girl.body(top) + lowered(girl, 'Left', top) + raised(girl, 'Right', top);
/**
 * Two tops by two poses, so that clothes and ears can be mended in either order.
 */
export const girlIn = {
  pyjamas: { deaf: notListening(pyjamas), swearing: swearing(pyjamas) },
  blazer: { deaf: notListening(dressed), swearing: swearing(dressed) },
};
/**
 * Drawn after the head in the scene; they serve both tops.
 */
export const handsOnEars = deaf.only(/^hand/);

// ---------------------------------------------------------------- the boy with the sign

const he: Person = { who: 'ravi', ...pupil };
export const boy = inParts(he);
/**
 * Parts of their own, because his face is lower when he sits; the scene works with the difference.
 */
export const sittingBoy = inParts({ ...he, pose: 'ground' });
/**
 * The board's place from his feet, and the height of its pole; the raised hand takes its x from
 * here.
 */
export const signAt = [128, 430] as const;
/**
 * Named for his own right and left, while `Side` is ours: his right arm is therefore made with
 * 'Left'.
 */
export const boyArms = {
  rightUp: raised(boy, 'Left'),
  rightDown: boy.arm('Left', [-54 * large, boy.at('hips')[1] - 34 * large], { hand: 'fist', slack: 1.4 }),
  leftDown: boy.arm('Right', [104 * large, boy.at('hips')[1] - 50 * large], { hand: 'fist', elbow: 'low', slack: 1.1 }),
  /** Around the pole of his sign. */
  leftUp: boy.arm('Right', [signAt[0], 16 * large - faceHeight(boy)], { hand: 'fist', elbow: 'low' }),
};
export const giggling: Person = { eyes: 'happy', brows: 'raised', mouth: 'laugh' };

// ---------------------------------------------------------------- the teacher

export const teacher = inParts({ who: 'mira', top: { kind: 'cardigan', colour: '#B583E0' }, scale: 0.72 * large });
/**
 * Her arms are part of the body, as they don't change during play.
 */
export const teacherBody = teacher.body() + lowered(teacher, 'Left') + raised(teacher, 'Right');

/**
 * Rind, flesh, then three strokes that cross at the middle; `x` shifts them all.
 */
const cucumber = (x: number) =>
  solid(oval(x, 0, 31), '#4FAE62') +
  shape(oval(x, 0, 22), '#E4F7C0', 0) +
  stroke(`M${x - 9} -9l18 18m0 -18l-18 18M${x} -13v26`, 3, '#9CC870');
export const facePack = { skin: '#B5E6A0', lips: 'none', mouth: 'small' } as const;
/**
 * Both slices are one piece, 33 to each side of the middle of the face.
 */
export const cucumbers = [{ name: 'cucumbers', bone: 'face', svg: cucumber(-33) + cucumber(33) }];
