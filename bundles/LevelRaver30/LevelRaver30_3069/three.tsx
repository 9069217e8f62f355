/** The couple and her best friend, in parts. They sit, and their feet stand on 0, 0. */
import { both, box, dot, fill, limb, type Person, put, shape, skins, solid, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import { cup, milkTea, taro } from './shop';

/**
 * The couple's tops are yellow with a red heart; her shoes and hair band take the same yellow.
 */
const [yellow, red] = ['#FFD83E', '#EE3048'];
/**
 * Spread into each of the three people. The plain white top stays on the bodies, because the tank
 * tops are pictures of their own that can be swapped over it.
 */
const seated: Person = { pose: { sits: 'chair' }, top: { kind: 'plain', colour: '#FFFFFF' } };

// ---------------------------------------------------------------- tank tops, around their middles

const cutOf = (half: number, tall: number) => {
  // For half a width of 56 and a height of 126 the top edge is at -63 and the straps' outer edges
  // are 42.56 from the middle.
  const [top, strap] = [-tall / 2, half * 0.76];
  // Straps are 18 wide and the armholes end 54 below the top edge, whatever the size, so the
  // height has to stay well above 54 for the sides to have any length.
  return `M${-strap} ${top}h18Q0 ${top + 54} ${strap - 18} ${top}h18Q${strap} ${top + 44} ${half} ${top + 54}V${-top}Q0 ${12 - top} ${-half} ${-top}V${top + 54}Q${-strap} ${top + 44} ${-strap} ${top}Z`;
};
/** There are two of these, for the two who belong together. */
export const couplesTop = (half: number, tall: number) =>
  solid(cutOf(half, tall), yellow, '', 6) + shape('M0 48C-62 8 -30 -32 0 -6C30 -32 62 8 0 48Z', red, 5);
/**
 * The frill is 8 wider than the top on either side and made of six waves: with half a width of 70
 * each is 26 wide, 156 together. It is drawn first, so the hem covers its upper edge. The bow sits
 * 30 below the top edge, close to the neckline's lowest point.
 */
export const frillyTop = (half: number, tall: number) =>
  shape(`M${-half} ${tall / 2 - 6}l-8 20${`q${(half + 8) / 6} 18 ${(half + 8) / 3} 0`.repeat(6)}l-8 -20Z`, '#FFC4DC', 4) +
  solid(
    cutOf(half, tall),
    red,
    [
      [-36, 14],
      [0, 30],
      [36, 14],
      [-20, 54],
      [22, 54],
    ]
      .map(([x, y]) => dot(x, y, 6, '#FFFFFF'))
      .join(''),
    6,
  ) +
  put(both(shape('M0 0L24 -13V13Z', '#FFC4DC', 4)), { y: 30 - tall / 2 });

// ---------------------------------------------------------------- the friend

export const friend = inParts({
  ...seated,
  age: 'woman',
  stature: 'middle',
  skull: 'heart',
  skin: 'fair',
  hair: 'flick',
  hairColour: '#F2C14E',
  eyeShape: 'lined',
  nose: 'pointy',
  marks: ['mole', 'hoops'],
  bottom: { kind: 'trousers', colour: '#8C6BE0' },
  shoes: 'bare',
  scale: 1.12,
});
/**
 * The right leg and both feet are left out, since that leg is swapped as a separate picture and
 * the feet are drawn by hand below.
 */
export const friendBody = friend.body({}, { without: /^(legRight|foot)/ });
/** Around its ankle, the toes to the right. */
const highHeel = solid(
  'M-26 -30Q-4 -22 14 2Q44 2 58 24Q58 30 50 30H12Q0 14 -14 4L-16 30H-26Q-36 -6 -26 -30Z',
  red,
  stroke('M26 12l14 6', 5, '#FFFFFF'),
  4,
);
export const spareHeel = put(highHeel, { scale: 1.35 });
/**
 * Skin for above the shoe; it has to be drawn before the heel, which covers its toes.
 */
const instep = shape('M-20 -34H18Q20 -6 36 8L8 16L-24 -20Z', skins.fair, 5);
/**
 * Mirrored, so the toes point to the left. The scene lays it under the body, whose trouser leg
 * then hides the ankle.
 */
export const leftFoot = put(instep + highHeel, { x: -54, y: -14, flip: true });
const bareFoot = solid(
  'M-22 -34H18Q20 -8 48 4Q70 10 64 24Q60 30 50 30H-12Q-30 28 -24 4Z',
  skins.fair,
  stroke('M52 12l-2 16M40 10l-2 18', 3.5),
  4,
);
/**
 * Takes from the figure just the leg that the body leaves out. The shoe is drawn at 1.08 over a
 * foot at 0.86, so that no bare skin sticks out of it, and is kept apart because it may be fetched
 * before or after the leg is drawn in.
 */
export const legDrawnIn = {
  leg: put(bareFoot, { x: 54, y: -14, scale: 0.86 }) + friend.only(/^legRight/),
  shoe: put(highHeel, { x: 56, y: -12, scale: 1.08 }),
};
/**
 * Middle and radius of each, from the big toe on the left to the little one.
 */
const toes = [
  [-24, -66, 15],
  [0, -68, 10],
  [16, -61, 9],
  [29, -51, 8],
  [37, -38, 7],
];
/**
 * Each toe is 8 longer than it is wide, and the sole is drawn afterwards, so the extra length
 * vanishes under the ball of the foot. The big toe, for instance, reaches from -81 to -43.
 */
const sole =
  toes.map(([x, y, r]) => shape(box(x - r, y - r, 2 * r, 2 * r + 8, r), skins.fair, 4)).join('') +
  solid(
    'M-34 -40Q-30 -58 0 -54Q40 -46 36 -16Q30 6 28 22Q24 44 2 44Q-22 42 -20 18Q-16 0 -28 -14Q-36 -26 -34 -40Z',
    skins.fair,
    dot(0, -28, 17, '#FFB0A0') + dot(3, 24, 11, '#FFB0A0'),
    4,
  );
/** From her hip, about which it rocks. */
export const legStretched = {
  leg:
    limb('M-20 -4Q90 0 196 34', '#8C6BE0', 56) +
    stroke('M86 -8q10 10 4 22', 4, '#5E44B0') +
    put(shape(box(-13, -32, 26, 64, 8), '#B9A0F5', 5), { x: 212, y: 39, turn: 16 }),
  bare: put(sole, { x: 244, y: 36, turn: 18 }),
  shoe: put(instep + highHeel, { x: 260, y: 50, turn: -70, scale: 1.25 }),
};
/**
 * The points are measured from her feet, with up as minus: the raised hand is near -520, and the
 * zone that is tapped lies around 546 in the scene, where up is plus. The first two are hidden
 * together and replaced by the last two.
 */
export const friendArms = {
  raised: friend.arm('Left', [-92, -520], { hand: 'open', elbow: 'low', slack: 1.04 }),
  onHip: friend.arm('Right', [80, -196], { hand: 'fist', slack: 1.7 }),
  left: friend.arm('Left', [-60, -158], { slack: 1.2 }),
  right: friend.arm('Right', [104, -232], { hand: 'thumb', elbow: 'low', slack: 1.6 }),
};

// ---------------------------------------------------------------- the boyfriend

const jeans = '#4C9BE8';
export const boyfriend = inParts({
  ...seated,
  age: 'man',
  stature: 'tall',
  skull: 'oval',
  skin: 'tan',
  hair: 'curtains',
  hairColour: '#3A2A30',
  glasses: 'wire',
  nose: 'long',
  bottom: { kind: 'trousers', colour: jeans },
  shoes: '#FFFFFF',
  scale: 1.14,
});
export const trousersDown = boyfriend.body();
/**
 * The same body with other clothes below the waist, so swapping it for the one above leaves the
 * rest of him unmoved. The pale cuffs are laid over the hems.
 */
export const trousersUp =
  boyfriend.body({ bottom: { kind: 'shorts', colour: jeans }, stockings: { kind: 'stripes', colour: '#FFFFFF', second: '#5CC46B' } }) +
  both(solid(box(22, -124, 76, 30, 13), '#A8D4FF', stroke('M30 -108H90', 3), 4));
/**
 * The cup belongs to the raised arm and goes with it, which is why the scene has a second cup of
 * the same size to show once it is put down. The rose is in no arm: the scene places it just
 * before the fist, which then closes over its stem.
 */
export const hisArms = {
  onHerHead: boyfriend.arm('Left', [-176, -282], { hand: 'open', elbow: 'out', slack: 1.2 }),
  withRose: boyfriend.arm('Left', [10, -172], { hand: 'fist', slack: 1.25 }),
  teaUp: boyfriend.arm('Right', [132, -500], { hand: 'fist', holds: put(cup(taro, 1.1), { y: -48 }), elbow: 'low', slack: 1.06 }),
  teaDown: boyfriend.arm('Right', [124, -190], { slack: 1.08 }),
};
export const rose = thing('rose', { size: 140, turn: 24 });

// ---------------------------------------------------------------- the girlfriend

const auburn = '#8E3B32';
export const girlfriend = inParts({
  ...seated,
  age: 'woman',
  build: 'plump',
  stature: 'middle',
  skull: 'round',
  skin: 'light',
  hair: 'long',
  hairColour: auburn,
  eyeShape: 'round',
  nose: 'snub',
  marks: ['blush'],
  bottom: { kind: 'skirt', colour: '#2FB8B0' },
  shoes: yellow,
  scale: 1.14,
});
/**
 * Top and left arm are fixed to the body, as nothing in this level changes them. The arm comes
 * last and lies over the top.
 */
export const girlfriendBody =
  girlfriend.body() + put(couplesTop(70, 128), { y: -216 }) + girlfriend.arm('Left', [-84, -166], { slack: 1.1 });
/**
 * The cup is drawn before the arm, so her hand lies in front of it.
 */
export const herHand = {
  withTea: put(cup(milkTea, 1.5), { x: 74, y: -132 }) + girlfriend.arm('Right', [104, -170], { slack: 1.3 }),
  free: girlfriend.arm('Right', [84, -166], { slack: 1.1 }),
};
const strands = stroke('M-48 -70Q-58 -30 -54 8M-14 -80V10M22 -80Q28 -30 24 8M54 -68Q64 -30 58 6', 4, '#5E2428');
/**
 * Kept off the head and placed by the face, so that one fringe fits both her heads. The scene
 * lists it after them, and it stays in place whichever of the two is showing.
 */
export const fringe = girlfriend.on(
  'face',
  solid(
    'M-90 -30C-96 -130 96 -130 90 -30L92 22L64 14L46 26L24 14L2 26L-20 14L-42 26L-64 14L-92 22Z',
    auburn,
    strands + fill('M-60 -70Q-40 -96 -8 -98L-14 -86Q-38 -84 -50 -64Z', '#FFFFFF', 0.3),
  ),
);
/** Out of the way, it stands up like a fountain. */
export const tuft = girlfriend.on(
  'face',
  solid('M-10 -108C-30 -130 -56 -128 -58 -146Q-34 -166 -16 -146Q0 -186 16 -146Q36 -166 58 -146C56 -128 30 -130 10 -108Z', auburn, '', 4) +
    shape(box(-20, -120, 40, 18, 9), yellow, 5),
);
