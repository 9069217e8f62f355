/**
 * Somebody whose head and arms are exchanged one by one. All parts stand on the same 0, 0, at the feet, and fit in any mix:
 * `const bride = inParts({ who: 'hana' })`, then `bride.body()`, `bride.arm('Left', [-90, -200])`, `bride.head({ face: 'angry' })`.
 */
import type { RigData } from 'jsx';
import { put } from '../base';
import { placesOf } from '../rig/frame';
import { trim } from '../rig/tailor';
import { figure, type Worn } from '../scenes/stage';
import type { Hand } from './hands';
import type { Movement } from './movements';
import { type Person, sketch } from './person';
import { type Place, type Pose, places, poses } from './poses';
import { keysFor, rigOf } from './rig';

type Side = 'Left' | 'Right';
/** From the feet as the person is drawn, y downwards. */
type Point = readonly [x: number, y: number];

interface Gesture extends Pick<Place, 'elbow' | 'slack'> {
  hand?: Hand | 'none';
  /** A thing in the hand, its grip at 0, 0. */
  holds?: string;
}

export interface HeadOptions {
  worn?: Worn[];
  /** Slots that are pieces of their own: /^hair$/. */
  without?: RegExp;
  /** Seconds. */
  blinksEvery?: number;
}

export type Parts = ReturnType<typeof inParts>;

const isArm = (slot: string) => /^(arm|hand|held)/.test(slot);
const isHead = (slot: string) => /^(skull|tint|beard|hair|hairSide|wrinkles|mouth|moustache|nose|eyes|glasses|hat|brows|extra)$/.test(slot);

/** Only eyes and mouth move, so that what lies on the head stays in place. */
const looks = (blinksEvery: number): Record<string, Movement> => ({
  idle: {
    duration: blinksEvery,
    steps: [
      { at: 0, eyes: '', mouth: '' },
      { at: blinksEvery - 0.3, eyes: 'closed' },
      { at: blinksEvery - 0.15, eyes: '' },
    ],
  },
  talk: {
    duration: 0.36,
    steps: [
      { at: 0, eyes: '', mouth: 'talk' },
      { at: 0.18, mouth: '' },
    ],
  },
  cheer: { duration: 1, steps: [{ at: 0, eyes: 'happy', mouth: 'laugh' }] },
});

export function inParts(who: Person) {
  const { scale = 1, pose: named = {} } = who;
  const own: Pose = typeof named === 'string' ? poses[named] : named;
  const posed = (change: Person = {}, pose: Pose = {}): Person => ({
    ...who,
    ...change,
    pose: { ...own, ...pose, turn: change.turn ?? 0, chin: 0 },
  });
  const { figure: drawn, rig } = sketch(posed());
  const bones = placesOf(rig);
  const at = (bone: string): Point => [bones[bone][4] * scale, bones[bone][5] * scale];

  return {
    /** Where a bone is: "face", "hips", "footLeft", "armRight1" (the shoulder). */
    at,

    /** Trunk, legs and the hair behind; `without` leaves off further slots, such as /^foot/. */
    body: (change?: Person, { worn = [] as Worn[], without = /^$/ } = {}) =>
      figure(posed(change), { worn, only: (slot) => !isArm(slot) && !isHead(slot) && !without.test(slot) }),

    /** Just these slots. */
    only: (slots: RegExp, change?: Person) => figure(posed(change), { only: (slot) => slots.test(slot) }),

    /** A drawing of one's own, in the place and size of a bone. */
    on: (bone: string, svg: string) => figure(posed(), { worn: [{ name: 'own', bone, svg }], only: (slot) => slot === 'own' }),

    /** An arm whose wrist is at this point; it stretches to get there. */
    arm(side: Side, [x, y]: Point, { hand = 'mitten', holds, elbow, slack = 1.2 }: Gesture = {}, change?: Person) {
      const [out, up] = places.chest(drawn.m);
      const outwards = side === 'Left' ? -x : x;
      const wrist: Place = { to: 'chest', x: outwards / scale - out, y: (at('hips')[1] - y) / scale - up, elbow, slack };
      const kind = hand === 'none' ? 'fist' : hand;
      const thing = holds && put(holds, { scale: 1 / scale });
      const held = side === 'Left' ? { left: thing } : { right: thing };
      const person = posed({ ...change, holds: held }, { arms: [wrist, wrist], hands: [kind, kind] });
      const isPart = (slot: string) => isArm(slot) && (slot.includes(side) || slot === 'held');
      return figure(person, { only: (slot) => isPart(slot) && !(hand === 'none' && slot.startsWith('hand')) });
    },

    /** For a `<Figure>`, with "idle", "talk" and "cheer". `flip` makes it look to the left. */
    head(change: Person = {}, { worn = [], without = /^$/, blinksEvery = 3.4 }: HeadOptions = {}): RigData {
      const slots = Object.fromEntries(worn.map(({ name, ...extra }) => [name, extra]));
      const whole = rigOf(posed(change), { names: looks(blinksEvery), slots, scale });
      const kept = whole.slots.filter(({ name }) => (isHead(name) || name in slots) && !without.test(name));
      const bones = whole.bones.map((bone) => (change.flip && !bone.parent ? { ...bone, scaleX: -1 } : bone));
      const head = { ...whole, bones, slots: kept };
      const animations = Object.fromEntries(Object.entries(head.animations).map(([name, one]) => [name, keysFor(head, one)]));
      return trim({ ...head, animations });
    },
  };
}
