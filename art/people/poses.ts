/** Poses: where arms and legs go. A pose is a name from the table or an object of the same kind. */
import type { Measures } from './body';
import type { Hand } from './hands';

/** From the side the figure looks to the right; `flip` turns it round. */
export type View = 'front' | 'side' | 'back';
/**
 * out: degrees away from the body (0 hangs down); bend: how far the rest turns on.
 * From the side both limbs count forwards; a knee bends by less than 0, an elbow by more.
 */
export type Angles = [out: number, bend: number];
/**
 * A place for the wrist, moved outwards by x and up by y.
 * With `slack` the arm is so many times as long as its way there: it stretches, or comes towards us and looks shorter.
 */
export type Place = { to: keyof typeof places; x?: number; y?: number; elbow?: 'low' | 'out'; slack?: number };

/** Pairs are the left and the right limb as the viewer sees them; from the side the far and the near one. */
export type Pose = {
  view?: View;
  arms?: [left: Angles | Place, right: Angles | Place];
  legs?: [left: Angles, right: Angles];
  hands?: [left: Hand, right: Hand];
  /** How far the toes point up, in degrees. */
  toes?: [left: number, right: number];
  /** A knee that comes up towards the viewer: the leg looks shorter by this share. */
  knees?: [left: number, right: number];
  /** Degrees, clockwise. `whole` turns the figure about its feet. */
  body?: number;
  head?: number;
  whole?: number;
  /** The face looks to the side: -1 left, 0 at the viewer, 1 right. */
  turn?: number;
  /** Seen from the front: on a chair, on the ground with the soles to the viewer, on the knees. */
  sits?: 'chair' | 'ground' | 'knees';
  /** On a chair whose side we see, though we see the body from the front. */
  seated?: boolean;
  /** Height above the ground, and a shift to the right. */
  lift?: number;
  x?: number;
  /** Height of the body as a factor: breathing, squashing. */
  stretch?: number;
  /** Added to both arms: a small swing. */
  sway?: number;
  /** The arms have to stay where they are, whatever else the figure does: it carries something. */
  busy?: boolean;
  /** Arms that are hidden by the body. */
  behind?: ('Left' | 'Right')[];
  /** How far an open mouth pushes the head up. */
  chin?: number;
};

/**
 * Where hands can go: x outwards from the middle, y up from the hips.
 * What lies above the head makes the arms longer.
 */
export const places = {
  knee: (m: Measures) => [Math.max(m.hip * 1.15 + 18, m.belly * 0.82, m.shoulder * 0.9) + m.armWidth * 0.6, m.legWidth + m.armWidth * 1.3],
  hip: (m: Measures) => [m.belly + 22, m.torso * 0.34],
  belly: (m: Measures) => [m.belly * 0.3, m.torso * 0.36],
  chest: (m: Measures) => [m.shoulder * 0.35, m.torso * 0.55],
  elbow: (m: Measures) => [-m.shoulder * 0.55, m.torso * 0.5],
  chin: (m: Measures) => [36 * m.head, m.torso + (m.neck ?? 0) + 6 * m.head],
  mouth: (m: Measures) => [m.shoulder * 0.2, m.torso + (m.neck ?? 0) + 30 * m.head - m.armWidth * 2.3],
  cheek: (m: Measures) => [80 * m.head, m.torso + (m.neck ?? 0) + 40 * m.head],
  eye: (m: Measures) => [44 * m.head, m.torso + (m.neck ?? 0) + 70 * m.head],
  /** Clear of the head: beside the ear, and as high as an arm gets. */
  aside: (m: Measures) => [Math.max(142 * m.head, m.shoulder + 84), m.torso + 44 * m.head],
  high: (m: Measures) => [Math.max(152 * m.head, m.shoulder + 90), m.torso + 96 * m.head],
  above: (m: Measures) => [84 * m.head, m.torso + (m.neck ?? 0) + 236 * m.head],
  /** Where a rope hangs down to the head. */
  rope: (m: Measures) => [4, m.torso + (m.neck ?? 0) + 262 * m.head],
};

/** Seen from the side, how far ahead of the middle these places are. */
export const placesAhead: Partial<Record<Place['to'], (m: Measures) => number>> = {
  knee: (m) => m.belly * 0.9,
  hip: () => 0,
  belly: (m) => m.belly * 0.6,
  chest: (m) => m.belly * 0.8,
  elbow: (m) => m.belly * 0.6,
  chin: (m) => 76 * m.head,
  mouth: (m) => 76 * m.head,
};

const straight: [Angles, Angles] = [
    [4, 0],
    [4, 0],
  ],
  apart: [Angles, Angles] = [
    [5, 0],
    [5, 0],
  ];
const fists: Pose['hands'] = ['fist', 'fist'];
/** The same with both arms. */
const pair = (arm: Angles | Place): Pose['arms'] => [arm, arm];
/** Palm against palm before the chest. */
export const praying = (y = 0) => pair({ to: 'mouth', x: 14, y: y - 36 });

// biome-ignore format: one pose a line
export const poses = {
  stand: { arms: [[18, -14], [22, -22]], legs: straight },
  wave: { arms: [[14, -8], { to: 'aside' }], hands: ['mitten', 'open'], head: 4 },
  point: { arms: [{ to: 'hip' }, [84, 4]], legs: apart, hands: ['fist', 'point'], body: 2 },
  scold: { arms: [{ to: 'hip' }, { to: 'aside', y: -24 }], legs: apart, hands: ['fist', 'point'], body: 4, head: 3 },
  hips: { arms: [{ to: 'hip' }, { to: 'hip' }], legs: [[7, 0], [7, 0]], hands: fists },
  crossed: { arms: [{ to: 'elbow', x: 10, y: 2, slack: 1.36 }, { to: 'elbow', x: 10, y: -8, slack: 1.36 }], hands: ['grip', 'mitten'] },
  cheer: { arms: pair({ to: 'high' }), legs: [[14, -6], [14, -6]], hands: ['open', 'open'] },
  jump: { arms: pair({ to: 'high' }), legs: [[48, -40], [48, -40]], hands: fists, lift: 56, body: -3 },
  give: { arms: [[14, -8], [48, 36]], body: 3 },
  hide: { arms: pair({ to: 'eye', x: 14, y: -16, slack: 1.3 }), legs: [[0, 0], [0, 0]], hands: ['open', 'open'], head: 3 },
  shock: { arms: pair({ to: 'cheek', x: 20, y: -22, slack: 1.36 }), legs: straight, hands: ['mitten', 'mitten'] },
  think: { arms: [{ to: 'belly', y: -8 }, { to: 'mouth', x: 14, y: -12 }], hands: fists, head: 4 },
  eat: { arms: [{ to: 'belly' }, { to: 'mouth' }], hands: fists },
  dance: { arms: [{ to: 'aside' }, [70, -80]], legs: [[6, 4], [44, -70]], hands: ['open', 'fist'], body: -7, head: 8 },
  secret: { arms: [[26, -70], [26, -70]], behind: ['Left', 'Right'], head: 5 },
  shrug: { arms: [[24, 92], [24, 92]], hands: ['open', 'open'], head: 6 },

  // Sitting, kneeling, lying. `sit` shows the legs from the side, `chair` and `ground` from the front.
  sit: { arms: [{ to: 'belly', x: 8, y: 2, slack: 1.1 }, { to: 'knee', x: 14, y: 12 }], legs: [[-84, 84], [84, -84]], seated: true },
  chair: { arms: pair({ to: 'knee', y: 12 }), sits: 'chair' },
  ground: { arms: pair({ to: 'knee', x: 54, y: -6 }), sits: 'ground' },
  floor: { arms: pair({ to: 'belly', x: 14, y: -4, slack: 1.22 }), legs: [[74, 14], [74, 14]] },
  beg: { arms: praying(), sits: 'knees', head: -5 },
  kneel: { arms: pair({ to: 'knee', y: -14 }), sits: 'knees' },
  /** With `view: 'side'` the figure lies on its back and looks up. */
  lie: { arms: [[16, -8], [16, -8]], whole: -90, x: 240 },

  // With something on the shoulder, above the head, or on a rope.
  carry: { arms: [[14, -8], { to: 'aside' }], legs: apart, body: -4, busy: true },
  lift: { arms: [{ to: 'above' }, { to: 'above' }], legs: [[8, 0], [8, 0]], hands: fists, busy: true },
  hang: { arms: [{ to: 'rope' }, { to: 'rope', y: -44 }], legs: [[14, -18], [4, 20]], hands: fists, toes: [-40, -40], lift: 16 },

  // On the way to the right.
  walk: { view: 'side', arms: [[34, 22], [-30, 16]], legs: [[-20, -18], [30, -12]], toes: [-34, 14], body: 4 },
  run: {
    view: 'side', arms: [[52, 96], [-52, 84]], legs: [[-34, -74], [64, -52]], toes: [-20, 10],
    hands: fists, body: 12, lift: 14,
  },
} satisfies Record<string, Pose>;

export type PoseName = keyof typeof poses;

/** Legs from the side; both point to the right. */
const fromTheSide: Record<'chair' | 'ground' | 'knees', Pose> = {
  chair: {
    legs: [
      [80, -80],
      [86, -86],
    ],
    seated: true,
  },
  ground: {
    legs: [
      [80, 4],
      [86, 2],
    ],
  },
  knees: {
    legs: [
      [6, -94],
      [0, -90],
    ],
    toes: [-165, -165],
  },
};

/** From the side elbows bend forwards. */
const atEase: Pose['arms'] = [
  [12, 16],
  [-6, 16],
];

/** Most poses suit every view; who sits or kneels needs other legs from the side. */
export function seenFrom(view: View, pose: Pose): Pose {
  if (view === 'side' && pose === poses.stand) return { ...pose, view, arms: atEase };
  const sits = pose.sits ?? (pose.seated ? 'chair' : undefined);
  return view === 'side' && sits ? { ...pose, view, sits: undefined, ...fromTheSide[sits] } : { ...pose, view };
}

/** How far the face looks aside when the pose does not say. */
export const turnOf = ({ turn, view }: Pose) => turn ?? (view === 'side' ? 1.2 : 0.4);
