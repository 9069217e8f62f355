/** She has come straight from the station; he has had no time to dress. Both stand on 0, 0. */
import { bold, box, colours, effect, fill, type Person, person, put, rigOf, stranger, stroke, thing } from 'art';
import { inParts } from 'art/people/parts';
import { bloomers, heel, smallPhone, stocking } from './clues';

/**
 * Shared so that the two keep their sizes to each other. gleeful sets 1 on the person and hands
 * this to rigOf instead, or it would count twice.
 */
const scale = 0.76;

const she: Person = {
  ...stranger('sleuth', { age: 'woman' }),
  stature: 'middle',
  hair: 'bob',
  top: { kind: 'coat', colour: '#4C7BE8' },
  bottom: { kind: 'trousers', colour: '#3A3560' },
  eyes: 'angry',
  brows: 'furious',
  mouth: 'frown',
  scale,
};
export const girl = inParts(she);
/**
 * Only the left arm on her hip belongs to the standing picture. The other two are both her right
 * arm, so one of them has to be hidden while the other shows.
 */
export const herArms = {
  onHip: girl.arm('Left', [-50, -140], { hand: 'fist', slack: 1.5 }),
  raised: girl.arm('Right', [78, -232], { hand: 'point', elbow: 'low', slack: 1.7 }),
  striking: girl.arm('Right', [126, -262], { hand: 'open', slack: 1.04 }) + effect('impact', { x: 176, y: -330, scale: 0.5 }),
};
/** She has his card. */
export const gleeful = rigOf(
  {
    ...she,
    scale: 1,
    eyes: 'happy',
    brows: 'raised',
    mouth: 'laugh',
    pose: { arms: [{ to: 'high' }, { to: 'hip' }], hands: ['fist', 'fist'] },
    holds: { left: thing('creditCard', { y: -46, size: 120, turn: -14 }) },
  },
  { names: { idle: 'idle', talk: 'talk' }, scale },
);

/**
 * Everything after the spread overrides stranger(), and the two undefined entries are there for
 * that: they take away any beard or glasses it may have picked.
 */
const he: Person = {
  ...stranger('travelling salesman', { age: 'man' }),
  stature: 'short',
  build: 'normal',
  skin: 'fair',
  skull: 'oval',
  hair: 'quiff',
  hairColour: '#E8B84A',
  beard: undefined,
  glasses: undefined,
  marks: ['cleft'],
  top: { kind: 'robe', colour: '#FFFFFF' },
  shoes: colours.pink,
  eyes: 'side',
  brows: 'sad',
  mouth: 'wobble',
  extra: 'sweat',
  scale,
};
export const man = inParts(he);
/**
 * behind and forward are the same right arm in two states. In behind the phone is painted before
 * the arm, so the fist closes over it, and scene.tsx lays the whole piece under his robe.
 */
export const hisArms = {
  innocent: man.arm('Left', [-8, -172], { hand: 'open', slack: 1.5 }),
  /** The phone glows behind his back. */
  behind: put(smallPhone('#BFF3FF'), { x: 62, y: -104, turn: 50 }) + man.arm('Right', [36, -122], { hand: 'fist', slack: 1.9 }),
  forward: man.arm('Right', [76, -128], { hand: 'fist', slack: 1.2 }),
};
/**
 * A second head for the moment of a slap, to be shown in place of the usual one.
 */
const slapped = (x: number, turn: number, look: Person) => {
  // Only the height of the joint is kept, so the head is taken to sit over x 0.
  const [, y] = man.at('head');
  // The pattern is anchored at both ends, so a part is taken only when its whole name is listed. A
  // look may still replace the sad brows.
  const head = man.only(/^(skull|hair|hairSide|mouth|nose|eyes|brows)$/, { brows: 'sad', ...look });
  // The inner put brings the joint to 0, 0 and the outer one turns the head there before lifting
  // it back. Without the first step the turn would swing the head around his feet.
  return put(put(head, { y: -y }), { x, y, turn });
};
export const struck = slapped(8, 18, { eyes: 'tight', mouth: 'yuck', turn: 1 });
/**
 * Tilts and looks the opposite way to struck.
 */
export const reeling = slapped(-2, -10, { eyes: 'spirals', mouth: 'gasp', turn: -1 });

/**
 * The opacity sits on the group, so palm and fingers fade as one. Set on each shape, it would show
 * darker patches where they overlap.
 */
const print = `<g stroke="none" opacity="0.75">${fill(box(-13, -4, 26, 24, 10), '#F2545B')}${stroke('M-11 0l-4-17M-4-2l-1-21M4-2l2-20M11 0l5-15M-10 12l-13-7', 6.5, '#F2545B')}</g>`;
/**
 * The keys become the names of hidden nodes on his head in scene.tsx, so renaming one renames its
 * node.
 */
export const marks = {
  handprint1: man.on('face', put(print, { x: -56, y: 40, turn: -14, scale: 0.9 })),
  handprint2: man.on('face', put(print, { x: 56, y: 42, turn: 14, scale: 0.9, flip: true })),
  plaster: man.on('face', thing('plaster', { x: 2, y: 22, size: 48, turn: 40 })),
};

/** Since he says that it is all his, he may wear it. */
export const leftBehind =
  person({
    ...he,
    eyes: undefined,
    brows: undefined,
    mouth: undefined,
    extra: undefined,
    face: 'sobbing',
    shoes: 'bare',
    y: -22,
    pose: {
      arms: [
        { to: 'belly', x: 30 },
        { to: 'chest', x: 70 },
      ],
    },
    holds: thing('wiltedRose', { y: -50, size: 140 }),
  }) +
  bold(heel, { x: 40, y: -24, scale: 0.9 }) +
  bold(heel, { x: -40, y: -24, scale: 0.9, flip: true }) +
  put(stocking('M-36 4Q0 28 36 4') + stocking('M-16 18Q-26 50-22 84l-18 6'), { y: man.at('head')[1] - 22 }) +
  put(bold(bloomers, { scale: 1.12, turn: 186 }), { x: 10, y: man.at('face')[1] - 154 });
