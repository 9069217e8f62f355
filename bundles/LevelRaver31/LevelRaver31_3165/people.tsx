/** The bride in all that she might wear, her friend, and the groom. */
import { bold, both, dot, effect, fill, inked, limb, type Person, put, rigOf, shape, solid, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import * as wardrobe from './wardrobe';

// ---------------------------------------------------------------- the bride

const scale = 1.24;
const skin = '#F0B88E';
/**
 * She is bald and has no lip colour because hair, hats and make-up are laid on separately, so each
 * piece can be swapped. Her scale of 1.24 is the one onBody uses, which keeps the clothes in step
 * with her figure.
 */
export const bride = inParts({
  age: 'woman',
  stature: 'middle',
  skull: 'oval',
  skin,
  nose: 'snub',
  eyeShape: 'apart',
  browShape: 'fine',
  hair: 'bald',
  hairColour: wardrobe.auburn,
  lips: 'none',
  marks: [],
  top: { kind: 'pyjamas', colour: '#8FC8F0' },
  shoes: '#FFB3CE',
  scale,
});

/**
 * Headgear is drawn around the middle of the skull, so it is lifted 92 from the head bone to sit
 * there.
 */
export const onHead = (art: string) => bride.on('head', put(art, { y: -92 }));
export const onBody = (art: string) => bold(art, scale);
/**
 * A bouquet is drawn around 0, 0. Moving it to y -268 brings it to the lowered hands, which arm
 * places at y -250.
 */
export const inHands = (art: string) => bold(art, { y: -268, scale: 1.15 });
/**
 * Of her own figure just the neck is kept. The skin patch runs from y -326 to -290 and must come
 * before the dress: the neckline dips to about -309 in the middle, so skin shows above it and the
 * rest is covered.
 */
export const dressedIn = (dress: string) => bride.only(/^neck$/) + onBody(fill('M-40 -326H40V-290H-40Z', skin) + dress);

const madeUp: Person = { browShape: 'arched', lips: '#E0405E', marks: ['blush'] };
/**
 * Each entry is spread straight into a Head in scene.tsx, so its keys must be props that Head
 * takes. Mud and paint go under the mouth, which keeps her expression visible; the red nose has no
 * such setting.
 */
export const faces = {
  masked: { worn: [{ name: 'mud', bone: 'face', svg: wardrobe.mud, under: 'mouth' }] },
  lovely: { look: madeUp },
  blissful: { look: { ...madeUp, eyes: 'happy' } as Person },
  clown: {
    look: { skin: '#FFFFFF' } as Person,
    worn: [
      { name: 'paint', bone: 'face', svg: wardrobe.clownPaint, under: 'mouth' },
      { name: 'redNose', bone: 'face', svg: wardrobe.clownNose },
    ],
  },
};

/** Her sleeves: pyjamas, gown, loo roll; and the rubber glove that reaches up to the shoulder. */
export const sleeves = {
  Cloth0: {},
  Cloth1: { top: { kind: 'plain', colour: '#FFFFFF' } },
  Cloth2: { top: { kind: 'bandages' } },
  Glove: { top: { kind: 'wedding' }, skin: '#FFD34E' },
} satisfies Record<string, Person>;

/**
 * The target is mirrored by out: -1 for the left arm, 1 for the right. Raised hands go to x -178
 * or 178 at y -520, lowered ones to x -44 or 44 at y -250, close enough together to hold a
 * bouquet.
 */
export function arm(side: 'left' | 'right', way: 'Up' | 'Down', sleeve: Person) {
  const [which, out] = side === 'left' ? (['Left', -1] as const) : (['Right', 1] as const);
  if (way === 'Up') return bride.arm(which, [out * 178, -520], { hand: 'open', slack: 1.1 }, sleeve);
  return bride.arm(which, [out * 44, -250], { slack: 1.3, elbow: 'out' }, sleeve);
}
export const folded = (sleeve: Person) => arm('left', 'Down', sleeve) + arm('right', 'Down', sleeve);
export const embarrassment = effect('gloom', { x: 0, y: -590, scale: 0.8 }) + effect('sweat', { x: 130, y: -560, scale: 0.8 });

// ---------------------------------------------------------------- what is on show, each around 0, 0

const wigStand = limb('M0 80V130', '#B9784A', 22) + solid('M-92 -16C-92 -140 92 -140 92 -16C92 60 50 100 0 100S-92 60 -92 -16Z', '#F3E6F5');
const onWigStand = (art: string) => bold(wigStand + art, { y: 26, scale: 0.64 });
const onDummy = (art: string) => bold(limb('M0 -344V-300', '#B9784A', 24) + art, { y: 94, scale: 0.56 });
/**
 * Capes hang high on the figure, from about y -336. At 0.9 and moved down 254 the top lands near
 * -48, just where the hook's stem begins at -50.
 */
const onHanger = (art: string) => stroke('M0 -50V-70Q14 -76 10 -88Q0 -96 -9 -86', 5) + bold(art, { y: 254, scale: 0.9 });

/**
 * One pair for each round, left alcove first; scene.tsx numbers the rounds from 1. The proper
 * bridal piece stands left, right, right, left, right, left, left, the same order as the winning
 * taps in solution.ts, so swapping a pair means changing both.
 */
export const offers = [
  [onWigStand(wardrobe.updo), onWigStand(wardrobe.nestWithEggs)],
  [onDummy(wardrobe.looRollGown), onDummy(wardrobe.gown)],
  [onWigStand(wardrobe.lampshade), onWigStand(put(wardrobe.tiara, { scale: 1.3, y: 50 }))],
  [onHanger(wardrobe.laceCape), both(put(wardrobe.rubberGlove, { x: 44, y: 74, turn: 170 })) + onHanger(wardrobe.showerCurtain)],
  [bold(wardrobe.clownMakeUp, 1.1), bold(wardrobe.softMakeUp, 1.1)],
  [bold(wardrobe.heels, 1.35), bold(wardrobe.flippers, 1.2)],
  [bold(wardrobe.roses, { scale: 1.4, y: 8 }), bold(wardrobe.cactus, { scale: 1.3, y: 14 })],
];

// ---------------------------------------------------------------- her friend

const herFriend: Person = {
  age: 'woman',
  build: 'plump',
  stature: 'short',
  skin: 'brown',
  skull: 'heart',
  nose: 'snub',
  eyeShape: 'lined',
  hair: 'puffs',
  hairColour: '#33283A',
  glasses: 'winged',
  lips: '#B8354F',
  top: { kind: 'dress', colour: '#2FB8B0' },
};
export const friend = inParts({ ...herFriend, scale: 0.9 });
const onHip = friend.arm('Left', [-78, -160], { hand: 'fist', elbow: 'out' });
/**
 * The calm and pleased poses share the arm on the hip and differ in the right arm. The appalled
 * pose replaces both, so a pose has to be shown whole and never added to another.
 */
export const friendsArms = {
  calm: onHip + friend.arm('Right', [96, -200], { hand: 'fist', holds: thing('clipboard', { size: 84, y: -26, turn: 10 }) }),
  pleased: onHip + friend.arm('Right', [132, -196], { hand: 'thumb', elbow: 'low' }),
  appalled: friend.arm('Left', [-78, -290], { hand: 'open' }) + friend.arm('Right', [78, -290], { hand: 'open' }),
};

// ---------------------------------------------------------------- at the wedding

const guest = (who: Person, glad: 'cheer' | 'cry') =>
  rigOf(who, { scale: 0.8, names: { glad, aghast: { move: 'shock', face: 'scared' } } });
/**
 * Built from the same description as the friend in the shop, so a change to her looks carries over
 * to the wedding. Both guests answer to the names glad and aghast, though her glad is a cheer and
 * the father's is crying.
 */
export const bridesmaid = guest(herFriend, 'cheer');
export const father = guest(
  { who: 'walt', skin, top: { kind: 'suit', colour: '#7A6AA8' }, bottom: { kind: 'trousers', colour: '#7A6AA8' } },
  'cry',
);

export const groom = inParts({
  age: 'man',
  build: 'slim',
  stature: 'tall',
  skin: 'fair',
  skull: 'oval',
  nose: 'round',
  eyeShape: 'oval',
  hair: 'curly',
  hairColour: '#33283A',
  marks: ['blush'],
  top: { kind: 'suit', colour: '#33385C', second: '#FF8FB1' },
  bottom: { kind: 'trousers', colour: '#33385C' },
  scale: 1.04,
});
/**
 * The ring is stroked twice, 11 wide in ink and then 5 wide in gold, which leaves a dark edge of 3
 * on either side. The box front comes last and hides the foot of the ring, so it seems stuck in
 * the cushion.
 */
const ringBox = (
  <>
    {shape('M-26 -36V-72Q0 -92 26 -72V-36Z', '#FFE3EC', 5)}
    <circle cy="-46" r="12" {...inked('none', 11)} />
    <circle cy="-46" r="12" fill="none" stroke="#FFCB3D" stroke-width="5" />
    {shape('M0 -56L-10 -66L-5 -73H5L10 -66Z', '#7FD8F5', 3)}
    {shape('M-28 -38H28V-10H-28Z', '#F0304C', 5)}
  </>
);
export const groomsBody =
  groom.body() +
  groom.arm('Left', [-24, -330], { hand: 'open', elbow: 'out' }) +
  groom.arm('Right', [124, -290], { hand: 'fist', elbow: 'low', holds: ringBox });
/** Hangs from its upper lip. */
export const droppedJaw = <ellipse cy="15" rx="20" ry="16" {...inked('#7A2238', 5)} /> + dot(0, 23, 6, '#FF8FA0');
