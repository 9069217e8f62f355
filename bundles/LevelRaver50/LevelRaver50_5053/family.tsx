/** The poorest family in town, and the boy who has his doubts. */
import { both, box, colours, limb, type Moves, type Person, puff, put, rigOf, shape, solid, stroke } from 'art';
import { bundle, bundles, fan, gold, note } from './money';

/**
 * The stitches run from 11 to 19 on either side and so cross the patch's edge at 15. The colour
 * falls back to yellow.
 */
const patch = (x: number, y: number, colour = '#FFD34E') =>
  put(shape(box(-15, -14, 30, 28, 3), colour, 4) + stroke('M-19 -5h8M-19 6h8M11 -5h8M11 6h8', 3), { x, y, turn: 12 });
/**
 * Bound to the face bone. The level shows it by this slot name when the last money is found, so
 * all five grown-ups carry it under the same key.
 */
const shades = {
  bone: 'face',
  svg:
    both(shape('M8 -28H70Q72 20 40 20Q8 20 8 -28Z', '#2E2A55') + stroke('M26 -12l16 -2', 5, '#FFFFFF')) + stroke('M-86 -26H86', 10, gold),
};
/**
 * First and last step are equal, with head -5 and no sway, so the loop closes without a jump; the
 * middle one at 0.45 swings to 5 and 10.
 */
const rich: Moves = {
  duration: 0.9,
  steps: [0, 0.45, 0.9].map((at, i) => ({ at, face: 'laughing', head: i % 2 ? 5 : -5, sway: i % 2 ? 10 : 0, stretch: i % 2 ? 1.03 : 1 })),
};
/** Everybody whistles once they are found out. */
const names: Record<string, Moves> = {
  animation: 'idle',
  caught: { duration: 1.6, steps: [0, 0.8, 1.6].map((at, i) => ({ at, face: 'happy', eyes: 'up', mouth: 'kiss', head: i % 2 ? 4 : -4 })) },
  rich,
};
/**
 * For the three grandparents, who have excuses to speak. His parents use names alone and have no
 * talk.
 */
const talking = { ...names, talk: { move: 'talk', face: 'smug' } } as const;

// ---------------------------------------------------------------- the boy

const boy: Person = {
  age: 'boy',
  skin: 'tan',
  hair: 'bowl',
  hairColour: '#3A2A34',
  glasses: 'round',
  marks: ['freckles'],
  hat: 'party',
  top: { kind: 'striped', colour: '#FF8A3D' },
  bottom: { kind: 'shorts', colour: '#3F5FA8' },
};
/**
 * Later fields win over the shared boy, so a change needs to hold just what differs. The common
 * scale of 0.86 keeps him the same size from one of these pictures to the next.
 */
const son = (change: Person, talk: Moves = 'talk') => rigOf({ ...boy, ...change }, { names: { animation: 'idle', talk }, scale: 0.86 });
export const doubting = son({ face: 'suspicious', pose: 'hips' });
export const reasoning = son({ face: 'smug', pose: 'scold' });
export const astonished = son({ face: 'shocked', pose: { arms: [{ to: 'aside' }, { to: 'aside' }], hands: ['open', 'open'] } });
/**
 * Built without son because he laughs in both animations and is drawn smaller, at 0.78.
 */
export const heir = rigOf(
  { ...boy, hat: 'crown', face: 'laughing', pose: 'cheer' },
  { names: { animation: rich, talk: rich }, scale: 0.78 },
);

// ---------------------------------------------------------------- his parents

export const dad = rigOf(
  {
    age: 'man',
    build: 'slim',
    skin: 'tan',
    skull: 'long',
    nose: 'big',
    hair: 'messy',
    hairColour: '#3A2A34',
    beard: 'pencil',
    face: 'begging',
    top: { kind: 'undershirt' },
    bottom: { kind: 'trousers', colour: '#7A6A58' },
    pose: { arms: [[34, 6], { to: 'chest' }], hands: ['fist', 'mitten'], busy: true },
  },
  { names, slots: { patch: { bone: 'torso', svg: patch(-14, -34, '#8FB8E8'), under: 'skull' }, shades }, scale: 0.68 },
);
export const mum = rigOf(
  {
    age: 'woman',
    build: 'plump',
    skin: 'fair',
    skull: 'heart',
    hair: 'flick',
    hairColour: '#6A3A2C',
    marks: ['pearls', 'blush'],
    face: 'begging',
    top: { kind: 'dress', colour: '#B98AC8' },
    pose: { arms: [{ to: 'chest' }, [30, 10]], hands: ['mitten', 'fist'], busy: true },
  },
  { names, slots: { patch: { bone: 'torso', svg: patch(18, 10), under: 'skull' }, shades }, scale: 0.68 },
);

const burlap = '#D2AE72';
const weave = stroke('M-60 10H60M-60 44H60M-24 -40V70M22 -40V70', 3, '#B08A52');
export const sack = (
  <>
    {note(-40, 26, -30) + shape('M-12 -40L-26 -66L0 -58L24 -68L12 -40Z', burlap, 5)}
    {solid('M-12 -42C-56 -14 -62 60 -34 62H34C62 60 56 -14 12 -42Z', burlap, weave + patch(12, 22, '#F2788A')) +
      limb('M-14 -42H14', '#8A5A38', 7)}
  </>
);
/**
 * Money first, cloth after it: the front of the sack hides the lower part of the fan and bundles.
 * The light rim comes last and covers the cut edge at 0.
 */
export const openSack =
  put(fan, { y: -4 }) +
  bundle(-18, -14, -14) +
  bundle(22, -12, 16) +
  solid('M-50 0C-60 30 -56 60 -34 62H34C56 60 60 30 50 0Z', burlap, weave) +
  limb('M-50 2Q0 12 50 2', '#E6C88E', 14);

/**
 * Starts at -10, below the pouch's top at -14, so the pouch has to be painted later to hide its
 * root. Closed and open bag both do so.
 */
const leek = limb('M22 -10L40 -48', '#F4F8E0', 11) + limb('M40 -48L42 -74M40 -48L58 -66', '#5CC46B', 9);
const pouch = solid(
  'M-38 -14H38L48 46Q0 56 -48 46Z',
  '#D8404E',
  stroke('M-50 0L10 60M-14 -20L50 44M50 0L-10 60M14 -20L-50 44', 3, '#A82A44'),
);
export const handbag =
  leek +
  limb('M-26 -14C-30 -62 14 -62 18 -14', '#8A2A3A', 7) +
  note(-30, -14, 50) +
  pouch +
  shape('M-40 -16H40Q34 18 0 20Q-34 18 -40 -16Z', '#F2606A', 5) +
  shape(box(-8, 10, 16, 20, 5), gold, 4);
/**
 * Leek and pouch stay where they were in the closed bag, with the money slipped in between, so
 * that the bag seems to open in place.
 */
export const openHandbag = leek + put(fan, { y: -6 }) + pouch + limb('M-38 -14H38', gold, 7);

// ---------------------------------------------------------------- his grandparents

const flowered = '#C8508A';
/**
 * Her slots are read back below to find the names that begin with legRight or footRight, so ownLeg
 * depends on how the rig names them. The trousers share their colour with the loose legs, which
 * have to pass for her own.
 */
export const dama = rigOf(
  {
    age: 'grandma',
    build: 'normal',
    stature: 'tall',
    skin: 'fair',
    skull: 'pear',
    hair: 'perm',
    hairColour: '#A8524A',
    face: 'neutral',
    eyes: 'side',
    shoes: '#5A4478',
    top: { kind: 'cardigan', colour: '#3FA5A0' },
    bottom: { kind: 'trousers', colour: flowered },
    pose: {
      arms: [{ to: 'hip' }, { to: 'belly', y: 14 }],
      legs: [
        [9, 0],
        [12, 0],
      ],
      turn: 0.5,
    },
  },
  { names: talking, slots: { shades }, scale: 0.76 },
);
const slipper = solid('M-30 70C-34 44 30 42 42 62Q46 74 30 74H-22Q-30 74 -30 70Z', '#5A4478', '', 4);
/** The leg that she is drawn with gives way to the two below. */
export const ownLeg = dama.slots.map(({ name }) => name).filter((name) => /^(leg|foot)Right/.test(name));
/** Her one leg is twice the other, and has corners. */
export const fatLeg =
  slipper +
  note(44, 44, 40) +
  solid(
    'M-30 -70H14L24 -40L58 -44L62 -14L50 -10L68 2L58 30L30 32L24 44H-22L-26 24L-38 20L-36 -14L-28 -18Z',
    flowered,
    stroke('M-10 -34L24 -40M-8 -8L50 -10M-4 22L30 32', 4, '#963468'),
  ) +
  solid(box(-27, 38, 56, 15, 7), '#F2A0C4', '', 3);
/**
 * Has the same top edge as fatLeg, from -30 to 14 at -70, so that the hip stays put when one
 * follows the other. The cuff comes last and covers the raw end of the trousers at -22.
 */
export const bareLeg =
  limb('M-6 -40L-2 52', '#FBD5AA', 28) +
  stroke('M-8 4q6 6 12 0', 3) +
  slipper +
  solid('M-30 -70H14L18 -22H-28Z', flowered) +
  solid(box(-33, -28, 56, 20, 9), '#F2A0C4', '', 3);
export const legMoney = put(fan, { y: 34 }) + bundle(0, 28);
export const garter = put(both(shape('M0 0L24 -12V12Z', colours.red, 4)) + shape(box(-6, -7, 12, 14, 4), colours.red, 4), { y: 28 });

/**
 * Drawn bald because the wig is a separate picture that can be flicked away.
 */
export const daye = rigOf(
  {
    age: 'grandpa',
    build: 'slim',
    skin: 'tan',
    skull: 'oval',
    nose: 'bulb',
    hair: 'bald',
    beard: 'walrus',
    face: 'neutral',
    eyes: 'up',
    top: { kind: 'jacket', colour: '#5A6FA8' },
    bottom: { kind: 'trousers', colour: '#4A4660' },
    pose: {
      sits: 'chair',
      arms: [
        { to: 'knee', y: 12 },
        { to: 'knee', y: 12 },
      ],
      turn: -0.4,
    },
  },
  { names: talking, slots: { shades }, scale: 0.72 },
);
/** Far too black, far too high, and not quite straight. */
export const wig = put(
  note(58, 30, 30) +
    solid(puff(0, -4, 66, 48, 10), '#33283A', stroke('M-44 -10Q-30 -36 -4 -34M4 -12Q20 -28 40 -16M-24 16Q-8 0 12 12', 5, '#6E628A')),
  { turn: -7 },
);

/**
 * Cropped to the bust, as the quilt covers the rest; her legs are a drawing of their own below.
 */
export const nainai = rigOf(
  {
    age: 'grandma',
    build: 'slim',
    skin: 'tan',
    skull: 'round',
    hair: 'bun',
    glasses: 'reading',
    face: 'sleepy',
    top: { kind: 'pyjamas', colour: '#FFC9D6' },
    crop: 'bust',
    turn: 0.4,
  },
  { names: talking, slots: { shades }, scale: 0.56 },
);
export const mattress = bundles(3, 3, 2);
/** What the quilt hid of her. */
export const legs =
  limb('M-80 -24L-16 -48L40 -22', '#FF9CB4', 30) +
  limb('M-80 -20H40', '#FFC9D6', 30) +
  [-12, 12]
    .map((turn) =>
      put(solid('M-16 12V-42Q2 -60 16 -40L18 8Q4 20 -16 12Z', colours.yellow, stroke('M-20 -32H20', 7, colours.red), 4), {
        x: 50 + turn,
        y: -20,
        turn,
      }),
    )
    .join('');
