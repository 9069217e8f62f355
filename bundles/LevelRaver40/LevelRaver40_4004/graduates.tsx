/** The three graduates, in parts. Everybody's feet stand on 0, 0. */
import { both, box, core, dot, fill, hats, limb, type Person, put, shape, skins, solid, stroke } from 'art';
import { inParts } from 'art/people/parts';
import { inkLine } from 'art/rig/frame';

/** Each faculty has its colour, so one can tell whose arm is whose. */
export const [plum, navy, green] = ['#8E3F86', '#3D4C9C', '#22806E'];
/**
 * No shoes are drawn with the body, because shoes are nodes of their own that change owners during
 * the game.
 */
const gown = (colour: string, stole: string): Person => ({
  top: { kind: 'gown', colour, second: stole },
  bottom: { kind: 'none' },
  shoes: 'bare',
});
/**
 * Drops the parts whose names begin with foot. It serves the two who start out in shoes; the
 * friend keeps his feet, as he stands barefoot until the trainers are drawn over them.
 */
const barefoot = { without: /^foot/ };

/** Around the middle of the head that it sits on. */
export const cap = (colour: string) => (
  <g transform="translate(0 -12) scale(.88 .94)">
    {`<g ${inkLine()}>${shape('M-82 -126H82L86 -80H-86Z', colour)}${hats.graduate(colour).front}</g>`}
  </g>
);

/** Upright, around 0, 0. */
export const diploma = (
  <>
    {solid('M-17 -62H17V60Q0 70 -17 60Z', '#FFF8E4', '', 6)}
    {shape('M-17 -62a17 8 0 1 0 34 0a17 8 0 1 0 -34 0Z', '#EBD7AE', 4)}
    {shape('M-18 -36H18V-24H-18ZM2 -28L26 -46V-18ZM2 -30L24 -4L10 0Z', '#F2545B', 4)}
  </>
);

/** The left half of a heart, its tip at 0, 0; the wrist is at -66, 6. */
const halfHeart = (skin: string) => {
  const fingers = 'M-62 -26C-80 -70 -54 -104 -28 -98Q-12 -94 -9 -78';
  const thumb = 'M-56 -22Q-30 -22 -8 -2';
  const palm = 'M-68 8L-62 -34';
  // The cores of fingers and thumb are painted after the three limbs, so the strokes run into one
  // hand without an outline where they join.
  return (
    limb(fingers, skin, 27) +
    limb(thumb, skin, 21) +
    limb(palm, skin, 36) +
    core(fingers, skin, 27) +
    core(thumb, skin, 21) +
    stroke('M-62 -62Q-52 -98 -20 -94', 3)
  );
};
export const love = fill('M0 -8C-70 -40 -52 -112 0 -72C52 -112 70 -40 0 -8Z', '#FF5F8F');
/** How high above the ground the heart's tip is, and how far from the two who make it. */
export const heart = { high: 640, far: 232 };
/**
 * Where the arm has to end to meet the hand: [164, -630] from her feet. halfHeart stands at 232,
 * -640 with its wrist at -66, 6, which makes 166, -634, so the two overlap. His arm uses the same
 * point with the sign of x turned.
 */
const wrist = [heart.far - 68, 10 - heart.high] as const;

// ---------------------------------------------------------------- she

export const woman = inParts({ who: 'mira', scale: 1.12, ...gown(plum, '#FFC0D4') });
export const womanBody = woman.body({}, barefoot);
export const capStraight = woman.on('face', cap(plum));
/**
 * The same cap on the same anchor as the straight one, slipped 40 down and turned by 30 degrees.
 */
export const capCrooked = woman.on('face', put(cap(plum), { x: 14, y: 40, turn: -30 }));
/**
 * Shared by the empty fist and the one with the diploma, so the arm stays where it is when the
 * diploma is put in.
 */
const fist = [-62, -226] as const;
/**
 * Right arms first, then left ones; at any time one of each side should show. reaching and grip
 * aim at the same point with the same slack, one without a hand and one with it, so together they
 * look like a single arm.
 */
export const womanArms = {
  heart:
    put(halfHeart(skins.brown), { x: heart.far, y: -heart.high }) + woman.arm('Right', wrist, { hand: 'none', slack: 1.02, elbow: 'low' }),
  down: woman.arm('Right', [74, -222], { slack: 1.06 }),
  reaching: woman.arm('Left', [96, -250], { hand: 'none', slack: 1.12 }),
  grip: woman.arm('Left', [96, -250], { hand: 'open', slack: 1.12 }),
  fist: woman.arm('Left', fist, { hand: 'fist', slack: 1.15 }),
  diploma: woman.arm('Left', fist, { hand: 'fist', slack: 1.15, holds: put(diploma, { y: 0, turn: 34, scale: 1.15 }) }),
};

// ---------------------------------------------------------------- the one in the middle

export const man = inParts({ who: 'gus', build: 'plump', stature: 'short', scale: 1.08, ...gown(navy, '#FFD34E') });
/**
 * His left arm is part of the body since no fix changes it; the right one has three pictures and
 * is kept apart.
 */
export const manBody = man.body({}, barefoot) + man.arm('Left', [-92, -178], { slack: 1.05 });
export const manCap = man.on('face', cap(navy));
/**
 * hug reaches 244 to the side, just past the friend's place at 232, which is how the two come to
 * be entangled.
 */
export const manArms = {
  hug: man.arm('Right', [244, -190], { hand: 'open', slack: 1.05, elbow: 'low' }),
  telescope: man.arm('Right', [116, -366], { hand: 'fist', elbow: 'low', slack: 1.5, holds: put(diploma, { x: -12, y: -14, turn: 84 }) }),
  diploma: man.arm('Right', [84, -184], { hand: 'fist', slack: 1.08, holds: put(diploma, { y: 0, turn: -34, scale: 1.15 }) }),
};

// ---------------------------------------------------------------- his friend, half way to the beach

export const friend = inParts({
  who: 'finn',
  age: 'man',
  stature: 'middle',
  hair: 'side',
  hairColour: '#EDC25A',
  scale: 1.12,
  hat: undefined,
  ...gown(green, '#C8F5E4'),
});
export const friendBody = friend.body();
export const friendCap = friend.on('face', cap(green));
/**
 * Mirrors her half: with x negated and the hand flipped, both tips meet in the middle between
 * them.
 */
export const friendArms = {
  heart:
    put(halfHeart(skins.light), { x: -heart.far, y: -heart.high, flip: true }) +
    friend.arm('Left', [-wrist[0], wrist[1]], { hand: 'none', slack: 1.02, elbow: 'low' }),
  down: friend.arm('Left', [-72, -206], { slack: 1.06 }),
  wiping: friend.arm('Right', [-150, -246], { hand: 'open', slack: 1.08 }),
  diploma: friend.arm('Right', [60, -216], { hand: 'fist', slack: 1.15, holds: put(diploma, { y: 0, turn: -34, scale: 1.15 }) }),
};
/**
 * Five petals, 72 degrees apart, and the yellow middle last, so that it covers where they meet.
 */
const bloom = (x: number, y: number) =>
  [0, 72, 144, 216, 288].map((turn) => put(dot(0, -6, 4.5, '#FFF8E4'), { x, y, turn })).join('') + dot(x, y, 3, '#FFD34E');
/**
 * One patch of bare skin, then a flowered lapel and its mirror image. It is drawn around 0 and
 * lifted by 358 to the neck. The skin must stay the tone of his heart hand.
 */
export const openCollar = put(
  shape('M-26 -16L0 58L26 -16Z', skins.light, 5) +
    both(solid('M22 -26L84 -34L62 14L44 10L0 62Z', '#FF6B4A', bloom(52, -12) + bloom(28, 14), 3)),
  { y: -358 },
);

// ---------------------------------------------------------------- shoes, around the ankle, the toes to the left

const pair = (shoe: string) => both(put(shoe, { x: -38 }));
/**
 * Drawn for the foot at -38; pair adds its mirror image at 38.
 */
export const heels = pair(
  shape('M12 4H26L22 30H16Z', '#D6367A', 4) +
    solid('M24 -22Q32 -4 22 8Q2 8 -14 28H-52Q-54 14 -26 2Q0 4 24 -22Z', '#FF5FA8', '', 4) +
    dot(-26, 6, 7, '#FFD34E'),
);
export const boots = pair(
  solid('M28 -34V18H-58C-66 -10 -42 -14 -26 -14V-34Z', '#B9773C', stroke('M-28 -24h18M-32 -12h18', 4, '#FFF3DC'), 6) +
    shape(box(-62, 14, 94, 16, 6), '#5A4A44', 5),
);
/**
 * A single shoe, unlike the others, because the two trainers are found and put on one by one. The
 * scene sets them at -38 and 38 and flips the second.
 */
export const trainer =
  solid(
    'M24 -18L28 18H-54C-60 -4 -38 -4 -24 -20Q0 -10 24 -18Z',
    '#F2545B',
    stroke('M-28 -10l12 8M-38 -4l10 8', 4, '#FFFFFF') + dot(10, 2, 7, '#FFFFFF'),
    5,
  ) + shape(box(-57, 14, 88, 14, 6), '#FFFFFF', 5);
/**
 * Four wavy lines from -24 up to -72, two on either side, which leave the middle free for the
 * feet.
 */
export const heat =
  [-96, -70, 70, 96].map((x) => stroke(`M${x} -24q-10 -12 0 -24t0 -24`, 6, '#FF5A3C')).join('') +
  both(fill('M8 -2H80Q78 -14 60 -16Q30 -10 8 -14Z', '#FF5A3C', 0.6));
