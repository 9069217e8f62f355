/** The four in the photo, in parts. Everybody's feet stand on 0, 0. */
import { both, box, clear, dot, fill, inked, limb, type Person, put, shape, skins, solid, star, stroke, unlined } from 'art';
import { inParts } from 'art/people/parts';
import { times } from 'art/places/brush';
import { duck, red, yellow } from './factory';

/**
 * Leaves out the parts whose names begin with leg or foot. It suits only the back row, which
 * stands behind the belt.
 */
const waistUp = { without: /^(leg|foot)/ };

// ---------------------------------------------------------------- the clerk

export const clerk = inParts({
  age: 'man',
  build: 'slim',
  stature: 'middle',
  skull: 'oval',
  skin: 'fair',
  hair: 'messy',
  hairColour: '#8A5230',
  nose: 'pointy',
  marks: ['freckles'],
  mouth: 'smile',
  top: { kind: 'tshirt', colour: '#3FC9A0', second: '#3FC9A0' },
});
/**
 * The right arm can be part of the body's picture, because nothing has to go between them. The
 * left one is separate: pen and pocket are drawn over the shirt and under that arm.
 */
export const clerkBody = clerk.body({}, waistUp) + clerk.arm('Right', [74, -206], { hand: 'fist' });
/**
 * The upper edge is on 0, 0. The scene puts it at 266 and the tip of the pen at 240, so 26 of the
 * pen is inside a pocket that is 32 deep.
 */
export const pocket = shape('M-16 0H16V24L0 32L-16 24Z', '#2FAE88', 4);
export const clerkArm = clerk.arm('Left', [-122, -356], { hand: 'fist', slack: 1.5, elbow: 'low' });
/**
 * The middle of the dial is on 0, 0, the same point as in watchMark, so the watch covers its pale
 * mark exactly when both nodes share a place.
 */
export const watch =
  shape(box(-34, -15, 68, 30, 8), '#F2A81E', 5) +
  <circle r={27} {...inked(yellow, 5)} /> +
  dot(0, 0, 18, '#FFFFFF') +
  stroke('M0 -12V0L9 6', 4) +
  put(fill(star(4, 17, 0.3), '#FFFFFF'), { x: -26, y: -28 });

/**
 * Only the right one is drawn; both adds the left. The clerk's own eyes stay in his head all the
 * time: a patch of 27 by 29 in his skin colour covers them and this hollow of 19 by 23 lies on it.
 * Hiding runawayEyes is therefore enough to give him his eyes back. The patch has to keep the skin
 * named in clerk.
 */
const socket = <ellipse cx={31} cy={-8} rx={19} ry={23} fill="#E8B588" stroke="#A86A48" stroke-width={4} stroke-dasharray="7 8" />;
/**
 * x and y are the middle of the eyeball, measured from his face. The legs are drawn first, so the
 * ball covers where they begin.
 */
const runningEye = (x: number, y: number) =>
  put(
    stroke('M-8 20L-18 38L-34 32M8 20L24 32L20 50H34', 6) +
      <circle r={25} {...inked('#FFFFFF', 5)} /> +
      unlined(dot(11, 0, 11) + dot(8, -4, 4, '#FFFFFF')) +
      stroke('M-36 -10h-14M-36 4h-22', 4, '#FFFFFF'),
    { x, y, turn: 8 },
  );
/** They are off to the girl beside him. */
export const runawayEyes = clerk.on(
  'face',
  both(<ellipse cx={31} cy={-8} rx={27} ry={29} fill={skins.fair} stroke="none" /> + socket) + runningEye(114, -54) + runningEye(136, 36),
);

// ---------------------------------------------------------------- the girl in pink

const auburn = '#E8A23C';
/**
 * The scene draws her head without the part called hair, and fringe or liftedFringe takes its
 * place. Both use the same auburn as the hair that remains, so the colour has to be changed in
 * that one constant.
 */
export const girl = inParts({
  age: 'woman',
  build: 'normal',
  stature: 'middle',
  skull: 'round',
  skin: 'light',
  hair: 'long',
  hairColour: auburn,
  marks: ['blush'],
  mouth: 'smile',
  brows: 'none',
  top: { kind: 'cardigan', colour: '#FF8FC0', second: '#FFFFFF' },
});
/**
 * She has no arms here, because the one with the sign and the one with the raised thumb take turns
 * as nodes of their own.
 */
export const girlBody = girl.body({}, waistUp);
/**
 * Used twice on the sign: the middle of the letter at -38 moves by 76 to 38, so the two stand
 * evenly about the round one at 0.
 */
const sos = 'M-26 -14C-52 -26 -54 -2 -38 0S-24 26 -50 14';
/**
 * 0, 0 is where the fist grips the stick. The board reaches down to -50 and the stick up to -70,
 * so the board hides its end.
 */
const sign =
  limb('M0 20V-70', '#C98A58', 13) +
  put(
    solid(box(-68, -42, 136, 84, 10), '#FFFFFF') +
      stroke(sos, 8, red) +
      put(stroke(sos, 8, red), { x: 76 }) +
      stroke('M0 -18a12 18 0 1 0 .1 0Z', 8, red),
    {
      y: -92,
      turn: 6,
    },
  );
/**
 * left stays through the whole level. sign is shown until the hand repair, right after it.
 */
export const girlArms = {
  left: girl.arm('Left', [-66, -206], { hand: 'fist' }),
  sign: girl.arm('Right', [156, -420], { hand: 'fist', holds: sign, slack: 1.1 }),
  right: girl.arm('Right', [104, -296], { hand: 'thumb', slack: 1.9, elbow: 'low' }),
};
const strands = (d: string) => stroke(d, 4, '#B8741E');
/**
 * The notch in the middle rises to -70 while the scar runs from -86 to -14, so most of the scar
 * shows even with the hair down.
 */
export const fringe = girl.on(
  'face',
  solid(
    'M-84 -24C-100 -140 100 -140 84 -24L58 -36L50 -28L34 -36L4 -70L-30 -36L-50 -28L-58 -36Z',
    auburn,
    strands('M-44 -44Q-44 -76 -26 -94M44 -44Q44 -76 26 -94'),
  ),
);
/**
 * The lower edge curves up to -94 in the middle, which is above the scar's upper end at -86 and
 * lays it bare.
 */
export const liftedFringe = girl.on(
  'face',
  solid(
    'M-78 -66L-96 -132L-58 -118L-48 -160L-18 -130L4 -170L24 -130L54 -158L60 -118L96 -130L78 -66Q0 -122 -78 -66Z',
    auburn,
    strands('M-42 -100L-46 -128M4 -108V-138M46 -100L50 -128'),
  ),
);
/** Its lower end shows between her eyes. */
export const scar = girl.on(
  'face',
  <ellipse cx={0} cy={-56} rx={40} ry={26} fill={clear('#FF8FA8', 0.45)} stroke="none" /> +
    stroke('M-8 -86Q8 -56 0 -14', 7, '#E0708C') +
    stroke('M-18 -72L10 -80M-12 -56L16 -60M-9 -42L15 -42M-8 -27L11 -25', 4.5, '#A8506C'),
);

// ---------------------------------------------------------------- the boss

const scale = 0.92;
/**
 * Spread after the looks, so it adds the pose and leaves everything else about the person as it
 * was.
 */
const seated: Person = { pose: { sits: 'chair' } };
/**
 * Shared by the seated and the standing boss, with the size among them, so that he is the same man
 * after changing places. He is bald because the wig is a node that comes off.
 */
const bossLooks: Person = {
  age: 'man',
  build: 'big',
  stature: 'short',
  skull: 'brick',
  skin: 'tan',
  hair: 'bald',
  hairColour: '#4F3430',
  beard: 'handlebar',
  glasses: 'round',
  nose: 'bulb',
  top: { kind: 'shirt', colour: '#B79CF2' },
  bottom: { kind: 'trousers', colour: '#4A3A86' },
  scale,
};
/**
 * Two sets of parts are needed because the pose changes where they lie: wig and drips sit 54
 * higher on the standing boss.
 */
export const [sittingBoss, standingBoss] = [inParts({ ...bossLooks, ...seated }), inParts(bossLooks)];

/** The sun has left the shape of his watch on his wrist. */
export const watchMark = shape('M0 -20a20 20 0 1 0 .1 0Z', '#FFF6EA', 0) + stroke('M0 -20a20 20 0 1 0 .1 0M0 -11V0L8 6', 3.5, '#B8741E');
/**
 * For the arms only, while the body keeps its shirt. The colour has to be that of the shirt in
 * bossLooks and of the cloth in bulge, or the seams will show.
 */
const shortSleeves: Person = { top: { kind: 'plain', colour: '#B79CF2' } };
/**
 * The standing body comes without arms: bulge and mop have to lie over it and under his hands.
 */
export const bossBodies = {
  sitting: sittingBoss.body() + sittingBoss.arm('Left', [-92, -86], { hand: 'fist' }, shortSleeves),
  standing: standingBoss.body(),
};
/**
 * The scene sets the mark and the watch 10 below the hands: a hand at 126, -176 goes with a mark
 * at 124, 166, and -118, -216 with -116, 206. Move a hand and both have to follow. The mopping
 * fist is at the height where the mop is held, 150.
 */
export const bossArms = {
  sitting: sittingBoss.arm('Right', [126, -176], { hand: 'open', slack: 2, elbow: 'low' }, shortSleeves),
  standing: standingBoss.arm('Left', [-118, -216], { hand: 'open', slack: 2, elbow: 'low' }, shortSleeves),
  mopping: standingBoss.arm('Right', [92, -150], { hand: 'fist', slack: 1.3 }, shortSleeves),
};
/**
 * The ducks come first and the cloth covers all but their heads. The gaps between the buttons are
 * painted in the ducks' own yellow, so they seem to show through.
 */
export const bulge =
  put(duck(), { x: -40, y: -30, scale: 0.7, turn: -14 }) +
  put(duck(), { x: 40, y: -30, scale: 0.7, turn: 14, flip: true }) +
  solid('M-60 -50Q0 -74 60 -50C104 -34 108 10 88 26C84 66 30 70 0 60C-40 72 -88 60 -90 24C-110 4 -100 -36 -60 -50Z', '#B79CF2') +
  [-34, 2, 36].map((y) => shape(`M0 ${y - 17}Q24 ${y} 0 ${y + 17}Q-24 ${y} 0 ${y - 17}Z`, yellow, 4)).join('');

/**
 * Odd strands are a shade darker, so that neighbours can be told apart.
 */
const yarn = (d: string, i: number) => limb(d, i % 2 ? '#DDE3EE' : '#F6F8FC', 19);
const mopCollar = shape(box(-26, -14, 52, 26, 6), red, 5);
/**
 * Five strands on the right, mirrored to the left. They go from the outermost, which ends lowest
 * at 14, to the innermost at -64, and each lies over the one before. The list of ends has to have
 * as many numbers as there are strands. It is fitted to the seated face; the standing boss wears
 * the same picture raised by 54.
 */
export const wig = sittingBoss.on(
  'face',
  both(times(5, (i) => yarn(`M0 -112C${70 - i * 14} -124 ${104 - i * 19} -104 ${100 - i * 21} ${[14, -26, -56, -62, -64][i]}`, i))) +
    put(mopCollar, { y: -128 }),
);
const drop = (x: number, y: number) => put(shape('M0 -14C14 4 11 16 0 16S-14 4 0 -14Z', '#7FD4FF', 4), { x, y });
/**
 * Both drops are to the left of the face, and the node's height is what makes them fall, so the
 * picture itself stays level with 0.
 */
export const drips = drop(-112, 0) + drop(-124, 34);
/** From the middle of where it is held. */
export const mopStick = limb('M0 -250V150', '#E0A45C', 15);
/**
 * The longest strands end at 70. Hung 84 below the grip at a scale of 0.92 they reach about 148,
 * which covers the foot of the stick at 150.
 */
export const mopHead = both(times(3, (i) => yarn(`M0 0Q${40 - i * 16} 4 ${42 - i * 17} ${62 + i * 4}`, i))) + mopCollar;

// ---------------------------------------------------------------- the cleaner

const cleanerLooks: Person = {
  age: 'woman',
  build: 'plump',
  stature: 'short',
  skull: 'round',
  skin: 'olive',
  hair: 'bob',
  hairColour: '#33283A',
  nose: 'snub',
  marks: ['folds'],
  mouth: 'smile',
  top: { kind: 'apron', colour: '#FF7A3C', second: '#FFF3DC' },
  bottom: { kind: 'trousers', colour: '#2F8F7A' },
  shoes: yellow,
  scale,
};
/**
 * As with the boss, one set of looks in two poses keeps her the same person in either place.
 */
export const [sittingCleaner, standingCleaner] = [inParts({ ...cleanerLooks, ...seated }), inParts(cleanerLooks)];
/**
 * Made to be held at 0, 0, and turned to look right. It is part of the seated picture only, so the
 * prize appears when she gets her seat back.
 */
const goldenDuck = solid('M-10 10V-22H10V10H26V28H-26V10Z', '#F2A81E', '', 4) + put(duck('#FFC21E'), { y: -20, scale: 0.9, flip: true });
/**
 * Her arms are in the same picture as her body. In the scene the mop is drawn before her, so her
 * fist at 92, -150 closes over the stick.
 */
export const cleanerBodies = {
  standing:
    standingCleaner.body() +
    standingCleaner.arm('Left', [-70, -142], { hand: 'fist' }) +
    standingCleaner.arm('Right', [92, -150], { hand: 'fist', slack: 1.3 }),
  sitting:
    sittingCleaner.body() +
    sittingCleaner.arm('Right', [68, -92], { hand: 'fist' }) +
    sittingCleaner.arm('Left', [-116, -170], { hand: 'fist', holds: goldenDuck, slack: 1.4, elbow: 'low' }),
};
/**
 * The lower edge is on 0, so the node's height is where it rests on her hair and its tilt turns
 * about that edge.
 */
export const crown =
  solid('M-46 0L-58 -58L-26 -32L0 -70L26 -32L58 -58L46 0Q0 10 -46 0Z', yellow) + dot(0, -18, 9, red) + both(dot(28, -14, 6, '#4C9BE8'));

/** Asleep at her post, behind a mask with eyes on it. Around the middle of her face. */
export const nap = {
  mask:
    solid('M-88 -26Q0 -62 88 -26V10Q50 42 12 16H-12Q-50 42 -88 10Z', '#8C6BE0') +
    both(shape('M14 -12Q42 -40 70 -12Q42 16 14 -12Z', '#FFFFFF', 4) + dot(46, -12, 9) + stroke('M30 -28l-4 -9M44 -30v-10M58 -26l5 -9', 4)),
  snore: <ellipse cy={60} rx={44} ry={23} fill={skins.olive} /> + <ellipse cy={62} rx={17} ry={19} {...inked('#8A2440', 5)} />,
  bubble: <circle cx={-34} cy={0} r={27} {...inked(clear('#C8F2FF', 0.85), 4)} /> + stroke('M-50 -2Q-46 -15 -34 -15', 5, '#FFFFFF'),
  zzz: [12, 6].map((width, i) => stroke('M0 0h20l-20 24h20M24 -44h28l-28 32h28', width, i ? '#FFFFFF' : undefined)).join(''),
};
