/** The couple, and the guests who have not gone home. */
import {
  animal,
  both,
  box,
  figure,
  fill,
  inked,
  limb,
  type Movement,
  type Person,
  person,
  puff,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  star,
  stranger,
  stroke,
  thing,
} from 'art';
import { hand } from 'art/people/hands';
import { inParts } from 'art/people/parts';

const [red, gold] = ['#E8323F', '#FFD34E'];
export const envelope = solid(
  box(-30, -42, 60, 84, 7),
  red,
  stroke('M-30 -24Q0 2 30 -24', 4, gold) + <circle cy="-8" r="10" {...inked(gold, 4)} />,
  5,
);
const fan = (count: number) =>
  Array.from({ length: count }, (_, i) => put(put(envelope, { y: -54 }), { turn: (i - (count - 1) / 2) * 24 })).join('');

// ---------------------------------------------------------------- the couple

const bride: Person = {
  who: 'hana',
  hair: 'bun',
  skull: 'heart',
  browShape: 'arched',
  lips: '#D42F4B',
  marks: ['drops', 'blush'],
  top: { kind: 'robe', colour: red, second: gold },
};
const tassel =
  stroke('M104 -74V-16', 4, gold) +
  [-46, -28, -10].map((y) => <circle cx="104" cy={y} r="8" {...inked(y === -10 ? red : gold, 4)} />).join('');
const coronet =
  both(limb('M50 -100L108 -78', gold, 10) + tassel) +
  solid('M-66 -90L-78 -134L-40 -120L-30 -150L0 -128L30 -150L40 -120L78 -134L66 -90Q0 -116 -66 -90Z', gold) +
  <circle cy="-116" r="11" {...inked(red, 4)} />;
const crowned = { coronet: { bone: 'head', y: -92, svg: coronet } };

const peering: Movement = {
  duration: 4,
  steps: [
    { at: 0, turn: -0.7, eyes: '' },
    { at: 1.5, turn: -0.7 },
    { at: 1.9, turn: 0.7, eyes: 'closed' },
    { at: 2.05, turn: 0.7, eyes: '' },
    { at: 3.6, turn: 0.7 },
    { at: 4, turn: -0.7 },
  ],
};
export const waryBride = rigOf(
  { ...bride, face: 'suspicious', pose: 'crossed' },
  { scale: 1, slots: crowned, names: { animation: peering, talk: 'talk' } },
);
export const richBride = rigOf(
  {
    ...bride,
    face: 'laughing',
    holds: { left: fan(5) },
    pose: { arms: [{ to: 'aside', y: -20, x: 10 }, { to: 'hip' }], hands: ['fist', 'fist'], busy: true },
  },
  { scale: 1, slots: crowned, names: { animation: 'idle', talk: 'talk' } },
);

const groom: Person = {
  who: 'ben',
  hair: 'slick',
  glasses: 'round',
  marks: ['blush'],
  top: { kind: 'suit', colour: '#3B3560', second: red },
  bottom: { kind: 'trousers', colour: '#3B3560' },
};
/** No man is that shape. */
const stuffing = (
  <>
    {put(envelope, { x: -62, y: -112, turn: -40, scale: 0.6 })}
    {put(envelope, { x: 86, y: -44, turn: 70, scale: 0.6 })}
    {solid(
      'M-40 -132L0 -92L40 -132L74 -116L80 -88L102 -62L92 -30L100 4L70 30H-70L-100 0L-90 -28L-100 -66L-78 -88L-72 -116Z',
      '#4B4478',
      fill('M0 -92Q26 -66 0 -48Q30 -22 0 0Q-30 -22 0 -48Q-26 -66 0 -92Z', red),
    )}
    {stroke('M0 -92V30', 5, '#FFFFFF').replace('<path', '<path stroke-dasharray="9 13"')}
    {put(thing('rosette', { size: 52 }), { x: 50, y: -88 })}
  </>
);
export const stuffedGroom = rigOf(
  {
    ...groom,
    eyes: 'side',
    brows: 'sad',
    mouth: 'kiss',
    extra: 'sweat',
    pose: {
      arms: [
        [38, -20],
        [38, -20],
      ],
    },
  },
  { scale: 0.96, names: { animation: 'idle' }, slots: { stuffing: { bone: 'torso', svg: stuffing, under: 'skull' } } },
);
const belt = [-40, 40].map((x) => put(envelope, { x, y: -36, turn: x / 4, scale: 0.7 })).join('') + limb('M-62 -22H62', '#9A6240', 13);
export const caughtGroom = rigOf(
  {
    ...groom,
    top: { kind: 'striped', colour: '#FFFFFF', second: '#8FD0F0' },
    face: 'scared',
    tint: 'none',
    pose: {
      arms: [
        { to: 'aside', x: -14 },
        { to: 'aside', x: -14 },
      ],
      hands: ['open', 'open'],
    },
  },
  { scale: 0.96, names: { animation: 'idle', glad: { move: 'idle', face: 'laughing' } }, slots: { belt: { bone: 'torso', svg: belt } } },
);
/** From the face down to the feet. */
export const heights = { bride: -inParts(bride).at('face')[1], groom: -inParts({ ...groom, scale: 0.96 }).at('face')[1] };

export const sitters =
  person({ ...groom, face: 'happy', crop: 'bust', scale: 0.4, x: 46, y: 70 }) +
  figure({ ...bride, face: 'happy', crop: 'bust', scale: 0.4, x: -46, y: 70 }, { worn: [{ name: 'coronet', ...crowned.coronet }] });

// ---------------------------------------------------------------- the guests

const guests = {
  uncle: { who: 'otto' },
  aunt: { who: 'bea' },
  mother: { who: 'pearl', skin: 'fair', hair: 'perm' },
  boss: { who: 'arthur' },
  neighbour: { who: 'carl', hat: 'beanie' },
  cousin: { who: 'gus' },
  host: { who: 'felix' },
  friend: { who: 'jade' },
  grandpa: { who: 'ernie', top: { kind: 'pyjamas' } },
  classmate: { who: 'ivan' },
  bestMan: { ...stranger('best man', { age: 'man' }), top: { kind: 'suit', colour: '#4C9BE8' } },
  bridesmaid: { ...stranger('bridesmaid', { age: 'woman' }), top: { kind: 'dress', colour: '#FF8FB1' } },
} satisfies Record<string, Person>;

const waving = (who: Person, holds: string, scale: number, face: Person['face'] = 'shocked') =>
  person({
    ...who,
    face,
    scale,
    holds: { left: holds },
    pose: {
      arms: [
        { to: 'chest', x: 50 },
        { to: 'aside', x: -20 },
      ],
      hands: ['fist', 'open'],
    },
  });
const bust = (who: Person, scale: number, more: Person = {}) => person({ ...who, crop: 'bust', face: 'shocked', scale, ...more });

export const uncle = waving(guests.uncle, thing('trumpet', { size: 150, flip: true }), 0.56);
export const aunt = person({
  ...guests.aunt,
  face: 'shocked',
  scale: 0.6,
  holds: { left: thing('stethoscope', { size: 130, y: 10 }) },
  pose: {
    arms: [
      { to: 'chest', x: 50 },
      { to: 'cheek', x: 24 },
    ],
    hands: ['fist', 'open'],
    body: -6,
  },
});
export const mother = bust(guests.mother, 0.6, { face: 'cheeky', y: 74 });
export const boss = waving(guests.boss, thing('popcorn', { size: 120, y: -20 }), 0.54);
export const neighbour =
  bust(guests.neighbour, 0.46, { face: 'scared', y: 56 }) + both(put(hand('open', { skin: '#CFE0FF', size: 0.5 }), { x: 62, y: 30 }));
export const cousin = bust(guests.cousin, 0.46, { face: 'dizzy' }) + animal('mouse', { x: 72, scale: 0.5, face: 'angry', flip: true });
export const host = waving(guests.host, thing('megaphone', { size: 140, flip: true }), 0.6, 'dizzy');
export const grandpa = bust(guests.grandpa, 0.62, { face: 'sleepy', hat: 'beanie', hatColour: '#8FD0F0' });
/** By one hand, from 0, 0. */
export const classmate = person({
  ...guests.classmate,
  face: 'scared',
  scale: 0.44,
  y: 150,
  pose: {
    arms: [{ to: 'above' }, { to: 'above' }],
    hands: ['fist', 'fist'],
    legs: [
      [30, -30],
      [14, 10],
    ],
  },
});

const plait = [0, 1, 2, 3]
  .map((i) => put(solid('M-20 0Q-10 -20 8 -16Q24 -8 20 4Q8 22 -8 16Z', '#E0742F', '', 4), { x: -56 - i * 24, y: 14 + (i % 2) * 5 }))
  .toReversed()
  .join('');
/** Flat on the floor; her head is at 0, 0. */
export const friend = (
  <>
    {limb('M30 20H130', '#A9CF7A', 52)}
    {solid('M-140 20L-176 2L-168 20L-178 36Z', '#E0742F')}
    {plait}
    {thing('ribbon', { size: 42, x: -142, y: 18, turn: 90 })}
    {put(person({ ...guests.friend, hair: 'bowl', face: 'shocked', crop: 'head', scale: 0.48 }), { turn: -24 })}
  </>
);

// ---------------------------------------------------------------- the scuffle

const face = (who: Person, mood: Person['face'], scale = 0.42) => person({ ...who, face: mood, crop: 'head', scale, extra: 'none' });
const grabbing = (sleeve: string) =>
  limb('M0 0V-64', sleeve, 22) + put(hand('open', { skin: '#FBD5AA', size: 0.55 }), { y: -62, turn: 180 });
const kicking = limb('M0 0V-62', '#3F5FA0', 24) + solid('M-14 -60V-80H22Q36 -74 32 -60Z', '#4A3A55');
const jerk = (by: number) => ({ turn: [0, by, -by, 0], y: [0, -8, 4, 0] });
export const scuffle = puppet({
  parts: {
    arm: { art: grabbing('#4C9BE8'), at: [-60, -6, -42] },
    otherArm: { art: grabbing('#FF8FB1'), at: [56, -6, 40] },
    leg: { art: kicking, at: [60, 26, 100] },
    prize: { art: put(envelope, { scale: 0.5 }), at: [0, -84, 12] },
    dust: { art: solid(puff(0, 16, 100, 50, 11), '#F4EEF8', '', 12) },
    man: { art: face(guests.bestMan, 'angry'), at: [-44, -16, -12] },
    woman: { art: face(guests.bridesmaid, 'cheeky'), at: [42, -12, 12] },
    nearDust: { art: solid(puff(-2, 50, 74, 22, 9), '#FFFFFF') + put(shape(star(5, 16), gold, 4), { x: -80, y: 30 }) },
  },
  animations: {
    animation: {
      duration: 0.6,
      parts: {
        arm: jerk(18),
        otherArm: jerk(-18),
        leg: jerk(22),
        prize: jerk(30),
        man: jerk(8),
        woman: jerk(-8),
        dust: { wide: [1, 1.06, 0.97, 1] },
      },
    },
  },
});
export const paidOff = [guests.bestMan, guests.bridesmaid]
  .map((who, i) =>
    person({
      ...who,
      face: 'laughing',
      scale: 0.44,
      x: i * 124 - 62,
      holds: envelope,
      pose: { arms: [{ to: 'hip' }, { to: 'high' }], hands: ['fist', 'fist'] },
    }),
  )
  .join('');

// ---------------------------------------------------------------- put out, but not gone

/** Noses against the window, from the top row down; by the guest's node. */
export const outside = Object.entries({
  '#D2': guests.classmate,
  '#r7': guests.neighbour,
  '#r5': guests.grandpa,
  '#r4': guests.friend,
  '#r6': guests.host,
  '#r2': guests.cousin,
  qianghongbao2: guests.bridesmaid,
  '#r1': guests.boss,
  '#quanjiafu-2': guests.mother,
  '#r3': guests.aunt,
  '#r': guests.uncle,
}).map(([guest, who], i) => ({
  guest,
  at: [i % 2 ? 33 : -33, 268 - i * 24] as const,
  art: face(who, i % 3 ? 'begging' : 'cheeky', 0.29),
}));
