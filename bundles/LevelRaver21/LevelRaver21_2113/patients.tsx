/** The twelve, each with what ails them and what the cure leaves on them. Drawings on a face count from between the eyes. */
import {
  bold,
  both,
  box,
  clear,
  colours,
  dot,
  effect,
  fill,
  hand,
  inked,
  limb,
  type Movement,
  type Person,
  type Pose,
  puff,
  put,
  rigOf,
  shape,
  skins,
  solid,
  stranger,
  stroke,
  thing,
  unlined,
  wash,
} from 'art';
import { inParts } from 'art/people/parts';
import { keysFor } from 'art/people/rig';
import { trim } from 'art/rig/tailor';
import * as things from './things';

type Face = NonNullable<Person['face']>;
type Worn = Record<string, { bone: string; svg: string; under?: string }>;

interface Case {
  who: Person;
  ill: readonly [Face, Pose];
  cured: readonly [Face, Pose];
  /** What is seen until the cure, and what after it. */
  symptoms?: Worn;
  remedies?: Worn;
  /** The arms are pictures of their own. */
  armless?: boolean;
}

const somebody = (word: string, own: Person): Person => ({
  ...stranger(word, { age: own.age, stature: 'middle', build: own.build ?? 'normal' }),
  beard: undefined,
  glasses: undefined,
  hat: undefined,
  ...own,
  turn: 0,
});
const onFace = (svg: string) => ({ bone: 'face', svg: unlined(svg) });
const inHand = (svg: string) => ({ bone: 'heldRight', svg: unlined(svg), under: 'handRight' });

const limp: Pose = {
  arms: [
    [14, -8],
    [14, -8],
  ],
};
const cheeks: Pose = {
  arms: [
    { to: 'cheek', x: 20, y: -22, slack: 1.36 },
    { to: 'cheek', x: 20, y: -22, slack: 1.36 },
  ],
};
const showing: Pose = { arms: [{ to: 'hip' }, { to: 'chest', x: 24, y: -10 }], hands: ['fist', 'fist'] };
const hooray: Pose = { arms: [{ to: 'aside' }, { to: 'aside' }], hands: ['open', 'open'] };
const proud: Pose = { arms: [{ to: 'hip' }, { to: 'hip' }], hands: ['fist', 'fist'] };

const friedEgg =
  shape('M-62 -74C-70 -104 -30 -108 0 -106S72 -104 62 -74C52 -58 36 -74 22 -64S-14 -72 -30 -64S-56 -60 -62 -74Z', '#FFFFFF', 5) +
  shape('M-24 -92C-24 -126 26 -126 26 -92Q0 -82 -24 -92Z', '#FFB820', 5);
const heat = stroke('M-96 -70q-14 -16 0 -30t0 -30M96 -70q14 -16 0 -30t0 -30', 7, '#FF7A45');
const iceBlock = (
  <>
    <path d={box(-118, -136, 236, 250, 26)} {...inked(clear('#5CCBFF', 0.42))} />
    {stroke('M-98 -66L-56 -116M-98 -30L-76 -56M72 90L98 58', 9, '#FFFFFF')}
    {shape('M-84 114l12 34l12 -34ZM40 114l10 26l10 -26ZM68 114l12 42l12 -42Z', '#CFF2FF', 4)}
  </>
);
const glassOfWater = shape('M-28 -64H28L21 14H-21Z', '#EAFBFF', 5) + fill('M-23 -42H23L18 10H-18Z', '#7CC8EE');
const ringsUnderEyes = both(stroke('M14 28Q38 50 62 26', 11, clear('#6A4FA0', 0.6)));
const sheep = (x: number, y: number, turn: number) =>
  put(
    shape('M-22 10q-16 -8 -4 -20q2 -16 18 -10q14 -10 22 4q16 6 6 20q-4 12 -20 8q-12 8 -22 -2Z', '#FFFFFF', 4) +
      shape('M14 -20l-10 -4l6 12ZM16 -14C16 -30 42 -28 44 -8C44 6 18 6 16 -14Z', '#E8B8A0', 3) +
      dot(31, -13, 3) +
      stroke('M-16 16l-6 12M-6 18l-2 12M8 17l4 12M16 14l8 10', 4),
    { x, y, turn, scale: 1.15 },
  );
const sleepBubble = <circle cx="34" cy="36" r="24" {...inked(clear('#BDEBFF', 0.8), 4)} />;
const emptyWallet =
  shape('M-56 -54L0 -40L56 -54V2L0 16L-56 2Z', '#D9C8B4', 5) +
  stroke('M0 -40V16M-44 -28L-12 -20M44 -28L12 -20', 4) +
  thing('butterfly', { size: 44, x: 74, y: -84, turn: 20 });
const darkness =
  shape(puff(0, -110, 96, 34), '#8A8FB4') + stroke('M-104 -66l-8 22M104 -66l-8 22M-126 -96l-8 22M130 -96l-8 22', 6, '#6FB6F2');
const litUp = (
  <>
    {limb('M-88 -52Q0 -80 88 -52', colours.orange, 20)}
    <circle cy="-72" r="64" fill={wash([['#FFF9B0', 0.3], clear('#FFF07A', 0)], 'out')} />
    {put(things.lamp, { y: -72 })}
    {stroke('M-46 -106l-22 -18M0 -122v-26M46 -106l22 -18', 7, colours.yellow)}
  </>
);
const lastHair = stroke('M0 -92q-14 -22 4 -30t-2 -24', 4) + effect('sparkles', { x: 56, y: -84, scale: 0.36 });
const lawn = (
  <>
    {[-1, 1, 0].map((side) => put(things.grass, { x: side * 50, y: side ? -50 : -64, turn: side * 34, scale: 1.15 }))}
    {thing('blossom', { size: 46, x: 44, y: -122 })}
  </>
);
const chatter = [
  [-132, -50, -14],
  [134, -30, 12],
  [-138, 30, 8],
]
  .map(([x, y, turn]) =>
    put(shape(box(-34, -21, 68, 42, 20), '#FFFFFF', 4) + dot(-15, 0, 5) + dot(0, 0, 5) + dot(15, 0, 5), { x, y, turn }),
  )
  .join('');
const web =
  'M-84 20L-128 160M-84 20L-96 146M-84 20L-50 116M-98 64Q-92 60 -88 66Q-78 54 -70 58M-110 102Q-100 96 -92 104Q-78 84 -60 88M-122 140Q-108 130 -95 136Q-76 108 -52 110';
const spider =
  both(stroke('M6 -4l14 -12l8 8M8 2l18 -2l6 10M6 8l12 6v12', 3)) + dot(0, 0, 14) + both(dot(5, -3, 5, '#FFFFFF') + dot(5, -2, 2));
const cobweb =
  stroke(web, 6, '#6A6394') + stroke(web, 3, '#FFFFFF') + stroke('M-70 -66Q-116 -70 -120 10', 2) + put(spider, { x: -120, y: 20 });
const parcel = (x: number, y: number, turn: number) =>
  put(solid(box(-44, -22, 88, 44, 4), '#DDA568', fill('M-8 -22H8V22H-8Z', '#FFF3DC'), 4), { x, y, turn });

const cases: Case[] = [
  {
    who: somebody('fever', {
      age: 'man',
      build: 'plump',
      skin: 'light',
      hair: 'bald',
      beard: 'stubble',
      top: { kind: 'pyjamas', colour: '#8C6BE0' },
    }),
    ill: ['sick', cheeks],
    cured: ['relieved', proud],
    symptoms: {
      heat: onFace(heat),
      flush: {
        ...onFace(<ellipse rx="92" ry="84" cy="-8" fill={wash([[clear('#FF3B2F', 0.7), 0.55], clear('#FF3B2F', 0)], 'out')} />),
        under: 'mouth',
      },
      egg: onFace(friedEgg),
    },
    remedies: { '#1_2': onFace(friedEgg + iceBlock) },
  },
  {
    who: somebody('parched', {
      age: 'woman',
      skin: 'tan',
      hair: 'puffs',
      hairColour: '#F0709F',
      top: { kind: 'striped', colour: '#FFFFFF', second: '#2FA7A8' },
    }),
    ill: ['disgusted', { ...showing, head: -10 }],
    cured: ['love', showing],
    symptoms: { water: inHand(put(glassOfWater, { x: -6, y: -10, scale: 1.2 })) },
    remedies: { '#to': inHand(put(things.tea(130), { x: -14, y: -22 })) },
  },
  {
    who: somebody('sore arm', {
      age: 'man',
      build: 'strong',
      skin: 'brown',
      hair: 'flattop',
      hairColour: '#33283A',
      top: { kind: 'undershirt', colour: '#FF9F3F' },
    }),
    ill: ['sobbing', limp],
    cured: ['laughing', limp],
    armless: true,
  },
  {
    who: somebody('sleepless', {
      age: 'woman',
      build: 'slim',
      skin: 'fair',
      hair: 'messy',
      hairColour: '#33283A',
      top: { kind: 'pyjamas', colour: '#FF8FB1' },
    }),
    ill: ['shocked', limp],
    cured: ['asleep', { ...showing, head: 14 }],
    symptoms: { '#4_1': onFace(ringsUnderEyes + sheep(-146, 6, -30) + sheep(-128, -84, -20) + sheep(116, -84, 24)) },
    remedies: { '#4_2': onFace(sleepBubble), '#4s': inHand(bold(things.mathsBook, { scale: 0.85, x: -30, y: 0, turn: -8 })) },
  },
  {
    who: somebody('broke', {
      age: 'man',
      build: 'slim',
      skin: 'olive',
      hair: 'curtains',
      hairColour: '#A4532F',
      top: { kind: 'hoodie', colour: '#5CC46B' },
    }),
    ill: ['begging', showing],
    cured: ['laughing', showing],
    symptoms: { wallet: inHand(emptyWallet) },
    remedies: { hardHat: onFace(put(things.hardHat, { y: -58 })), wages: inHand(thing('money', { size: 110, y: -30, turn: -14 })) },
  },
  {
    who: somebody('gloomy', {
      age: 'woman',
      skin: 'fair',
      hair: 'ringlets',
      hairColour: '#4F3430',
      top: { kind: 'suit', colour: '#8A93A8' },
    }),
    ill: ['crying', limp],
    cured: ['laughing', hooray],
    symptoms: { darkness: onFace(darkness) },
    remedies: { torch: onFace(litUp) },
  },
  {
    who: somebody('last hair', {
      age: 'grandpa',
      skin: 'tan',
      hair: 'bald',
      beard: 'walrus',
      top: { kind: 'cardigan', colour: '#D9A441' },
    }),
    ill: ['begging', { arms: [{ to: 'hip' }, { to: 'high', x: -20 }], hands: ['fist', 'point'] }],
    cured: ['laughing', proud],
    symptoms: { '#7': onFace(lastHair) },
    remedies: { '#7_2': onFace(lawn) },
  },
  {
    who: somebody('chatterbox', {
      age: 'grandma',
      build: 'plump',
      skin: 'light',
      hair: 'perm',
      hairColour: '#E0742F',
      top: { kind: 'dress', colour: '#F2545B' },
    }),
    ill: ['laughing', { arms: [{ to: 'hip' }, [24, 92]], hands: ['fist', 'open'] }],
    cured: ['suspicious', proud],
    symptoms: { '#8': onFace(chatter) },
    remedies: { '#8_2': onFace(put(things.plaster, { y: 60, turn: -5, scale: 1.05 })) },
  },
  {
    who: somebody('idler', {
      age: 'man',
      skin: 'fair',
      hair: 'bowl',
      hairColour: '#7D4E33',
      beard: 'stubble',
      top: { kind: 'plain', colour: '#4C9BE8' },
    }),
    ill: ['sleepy', { ...limp, head: -8 }],
    cured: ['dizzy', hooray],
    symptoms: { cobweb: onFace(cobweb) },
    remedies: { leaves: onFace(thing('herb', { size: 70, x: 50, y: -96 })) },
  },
  {
    who: somebody('lightweight', {
      age: 'man',
      build: 'big',
      skin: 'olive',
      hair: 'side',
      hairColour: '#33283A',
      glasses: 'round',
      top: { kind: 'apron', colour: '#FF8FB1' },
    }),
    ill: ['begging', { arms: [{ to: 'chest' }, { to: 'chest' }], hands: ['point', 'point'] }],
    cured: ['smug', proud],
    remedies: { medal: { bone: 'torso', svg: thing('medal', { size: 80, y: -104 }) } },
  },
  {
    who: somebody('shopper', {
      age: 'woman',
      skin: 'dark',
      hair: 'long',
      hairColour: '#33283A',
      top: { kind: 'cardigan', colour: '#2FA7A8' },
    }),
    ill: ['scared', showing],
    cured: ['relieved', hooray],
    symptoms: {
      parcels: onFace(parcel(-6, -112, -5) + parcel(14, -152, 8)),
      phone: inHand(put(things.phone('#B455E0', put(things.trolley, { scale: 0.85 })), { x: -14, y: -36 })),
    },
  },
  {
    who: somebody('scroller', {
      age: 'man',
      build: 'slim',
      skin: 'tan',
      hair: 'spiky',
      hairColour: '#2FA7A8',
      top: { kind: 'jacket', colour: '#F2C14B' },
    }),
    ill: ['sleepy', { ...limp, head: 20, turn: 0.6 }],
    cured: ['furious', { ...limp, head: -6 }],
    armless: true,
  },
];

const blinking = (pose: Pose, every: number): Movement => ({
  duration: every,
  steps: [
    { at: 0, ...pose, eyes: '', mouth: '' },
    { at: every / 2, ...pose, head: (pose.head ?? 0) + 3, sway: 3 },
    { at: every - 0.3, ...pose, eyes: 'closed' },
    { at: every - 0.15, ...pose, eyes: '' },
    { at: every, ...pose },
  ],
});
const talking = (pose: Pose, mouth: 'talk' | 'small' | 'frown'): Movement => ({
  duration: 0.4,
  steps: [
    { at: 0, ...pose, mouth },
    { at: 0.2, ...pose, head: (pose.head ?? 0) + 2, mouth: '' },
    { at: 0.4, ...pose },
  ],
});

/** The usual talking mouth grins. These faces take turns with another than the small round one. */
const complaining: Partial<Record<Face, 'talk' | 'frown'>> = { laughing: 'talk', begging: 'frown', sleepy: 'frown' };

/** Twelve whole people are heavy: they are drawn a little smaller than they are shown. */
export const drawnAt = 0.84;

export const patients = cases.map(({ who, ill, cured, symptoms = {}, remedies = {}, armless }, i) => {
  const every = 2.6 + ((i * 5) % 12) / 8;
  const rig = rigOf(
    { ...who, face: ill[0], pose: { turn: 0, ...ill[1] }, line: 1, tint: 'none', extra: i ? undefined : 'sweat' },
    {
      names: {
        idle: { move: blinking(ill[1], every), face: ill[0] },
        talk: { move: talking(ill[1], complaining[ill[0]] ?? 'small'), face: ill[0] },
        cured: { move: blinking(cured[1], every), face: cured[0] },
        answer: { move: talking(cured[1], 'talk'), face: cured[0] },
      },
      slots: { ...symptoms, ...remedies },
      scale: drawnAt,
    },
  );
  const slots = rig.slots.filter(({ name }) => !armless || !/^(arm|hand)/.test(name));
  const animations = Object.fromEntries(Object.entries(rig.animations).map(([name, one]) => [name, keysFor({ ...rig, slots }, one)]));
  return { rig: trim({ ...rig, slots, animations }), symptoms: Object.keys(symptoms), remedies: Object.keys(remedies) };
});

const sore = inParts(cases[2].who);
export const soreArms = {
  raised: sore.arm('Left', [-170, -420], { hand: 'open', slack: 1.06 }),
  lowered: sore.arm('Left', [-112, -150]),
  pointing: sore.arm('Right', [10, -220], { hand: 'point' }),
  resting: sore.arm('Right', [112, -150]),
};

const scroller = inParts(cases[11].who);
const hisPhone = things.phone('#CDE6FF', fill('M-12 -20L20 0L-12 20Z', colours.red));
export const scrollersArms = {
  idle: scroller.arm('Left', [-66, -170], { hand: 'fist' }),
  low:
    scroller.arm('Right', [112, -176], { hand: 'none', slack: 1.05 }) +
    put(hisPhone + put(hand('fist', { skin: skins.tan, size: 1.05 }), { x: -44, y: 36, turn: -90 }), { x: 140, y: -216, turn: 10 }),
  high: scroller.arm('Right', [150, -400], { hand: 'fist', holds: put(hisPhone, { y: -44 }), slack: 1.08 }),
};
