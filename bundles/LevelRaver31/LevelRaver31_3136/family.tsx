/** Granny, her grandson and the baby. */
import {
  around,
  between,
  both,
  box,
  dot,
  limb,
  type Movement,
  type Person,
  type Pose,
  person,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import type { RigData } from 'jsx';

// ---------------------------------------------------------------- the baby

const sister: Person = {
  age: 'baby',
  skin: 'tan',
  hair: 'tuft',
  hairColour: '#33283A',
  top: { kind: 'pyjamas', colour: '#FFB0D0' },
  turn: 0,
};

/**
 * Measured upwards from 0, 0: the brim lies at y -52, and its stroke is laid last so that it
 * covers the bowl's upper edge.
 */
export const basin =
  solid('M-72 -52H72Q66 0 40 0H-40Q-66 0 -72 -52Z', '#FFF6E4', thing('blossom', { size: 34, y: -22 })) + limb('M-74 -52H74', '#F2545B', 14);
/**
 * The basin is joined on after the person, so it paints over her and she seems to sit inside.
 * Scale and y come last in the object: a caller can change her face or pose, but not how she fits
 * the basin.
 */
const inBasin = (more: Person) => person({ ...sister, ...more, scale: 0.56, y: -12 }) + basin;
/** She is the only one who enjoys the weather. */
export const babyOnFountain = inBasin({ face: 'laughing', pose: 'cheer' });
export const babyAground = inBasin({ face: 'begging', pose: 'shrug' });
/**
 * Set at x 8, where the pouch of the sling has its middle, so the two fit when they share an
 * origin. The wok rig joins them in one slot; the scene hangs them as two nodes, which lets each
 * be shown by itself.
 */
export const babyHead = person({ ...sister, face: 'laughing', crop: 'head', scale: 0.44, x: 8, y: -62 });
export const sling =
  limb('M-34 -10L-52 -70M48 -10L58 -70', '#FFD34E', 12) +
  solid('M-44 -30Q8 -14 58 -30Q60 40 8 40T-44 -30Z', '#FFD34E', thing('heart', { size: 30, x: 8, y: 10 })) +
  both(limb('M20 36v12', '#FFB0D0', 20));

// ---------------------------------------------------------------- Granny

const size = 0.9;
const granny: Person = {
  age: 'grandma',
  build: 'plump',
  stature: 'middle',
  skin: 'tan',
  skull: 'broad',
  nose: 'round',
  eyeShape: 'small',
  hair: 'chignon',
  hairColour: '#EFEDF5',
  marks: ['crowsfeet', 'blush'],
  lips: 'none',
  turn: 0,
  top: { kind: 'cardigan', colour: '#7C8494', second: '#B8B0A0' },
  bottom: { kind: 'trousers', colour: '#5C5468' },
};
/**
 * Reaches her in two ways: the wok rig takes it as a skin, while smartGranny spreads it over the
 * base person. A new colour here changes both.
 */
const sundayBest: Person = { top: { kind: 'coat', colour: '#E8408C', second: '#FFD34E' }, bottom: { kind: 'trousers', colour: '#2FA77C' } };

const flower = (x: number, y: number) => put(unlined(around(5, dot(0, -9, 7, '#FFF6E4')) + dot(0, 0, 5, '#FFC83D')), { x, y });
/**
 * Visible as it stands, which is how smartGranny uses it. The wok rig spreads in hidden: true and
 * leaves it to the coat skins to turn the flowers on.
 */
const flowers = {
  bone: 'torso',
  svg: flower(-38, -84) + flower(36, -70) + flower(-44, -22) + flower(46, -8) + flower(-26, 20),
  under: 'forearms',
};
const patches = {
  bone: 'torso',
  svg:
    put(shape(box(-16, -14, 32, 28, 2), '#D9A441', 4), { x: -44, y: -40, turn: -10 }) +
    put(shape(box(-14, -12, 28, 24, 2), '#B8645C', 4), { x: 30, y: 50, turn: 8 }),
  under: 'forearms',
};

const wok =
  both(limb('M150 22q40 -6 34 16q-14 10 -36 -4', '#4A4458', 11)) +
  solid('M-156 30Q-120 -56 -24 -56l14 12l16 -12Q120 -56 156 30Z', '#5C5870', stroke('M-110 4Q-84 -34 -44 -38', 8, '#9490A8')) +
  limb('M-156 30H156', '#78748C', 14);

/**
 * The last step falls on the duration and, like the first, sets no stretch. The squeeze to 0.96
 * and the rebound to 1.01 therefore end where they began, and a repeat shows no jump.
 */
const bracing: Movement = {
  duration: 0.7,
  steps: [{ at: 0 }, { at: 0.24, stretch: 0.96, eyes: 'tight' }, { at: 0.45, stretch: 1.01, eyes: '' }, { at: 0.7 }],
};

/** Skins 1 and 2 carry the baby, 2 and 4 wear the new coat. */
function withSkins(rig: RigData): RigData {
  // Starts from the slots that rigOf made out of sundayBest, then puts the flowers in view and
  // empties the patches slot, since the patches belong to the old cardigan.
  const coat = { ...rig.skins?.best, flowers: 'flowers', patches: null };
  const baby = { baby: 'baby' };
  // Replaces the whole skins table, so the name best is gone afterwards. Skin 3 is empty and
  // leaves her in her old clothes without the baby.
  return { ...rig, skins: { 1: baby, 2: { ...coat, ...baby }, 3: {}, 4: coat } };
}
/**
 * The slot names flowers, patches and baby must match those in withSkins. The rig is drawn at 0.9
 * and the baby's picture at 1 / 0.9, which cancels out: she comes out as big as in the scene's
 * separate head and sling nodes.
 */
export const underTheWok = withSkins(
  rigOf(
    {
      ...granny,
      face: 'angry',
      extra: 'sweat',
      pose: {
        arms: [
          { to: 'above', x: 44, y: -16 },
          { to: 'above', x: 44, y: -16 },
        ],
        legs: [
          [16, -16],
          [16, -16],
        ],
        hands: ['fist', 'fist'],
        busy: true,
      },
      holds: { both: wok },
    },
    {
      names: { animation: bracing },
      skins: { best: sundayBest },
      slots: {
        patches,
        flowers: { ...flowers, hidden: true },
        baby: { bone: 'torso', svg: put(babyHead + sling, { scale: 1 / size }), y: -14, hidden: true },
      },
      keep: ['flowers', 'baby'],
      scale: size,
    },
  ),
);

/**
 * One number drives both arms and the head: handsUp(24) sets the arms at 24 and -24 and the head
 * at 6, and handsUp(-24) turns all three signs round.
 */
const handsUp = (left: number): Pose => ({
  arms: [
    { to: 'aside', y: left },
    { to: 'aside', y: -left },
  ],
  hands: ['open', 'open'],
  head: left / 4,
});

const party = between(0.8, handsUp(24), handsUp(-24), 'laughing');

export const restingGranny = rigOf(
  { ...granny, face: 'happy', brows: 'sad', pose: 'hips' },
  { names: { idle: 'idle', party }, slots: { patches }, scale: size },
);
/**
 * The order of the spreads matters: sundayBest comes after granny, so its coat and trousers win.
 * The marks list replaces the base one and does not add to it, hence crowsfeet and blush stand
 * here again beside the pearls.
 */
export const smartGranny = rigOf(
  { ...granny, ...sundayBest, face: 'happy', lips: '#C92F4B', marks: ['crowsfeet', 'blush', 'pearls'], pose: 'hips' },
  {
    names: { idle: 'idle', party },
    slots: { flowers, blossom: { bone: 'head', svg: thing('hibiscus', { size: 76 }), x: 74, y: -166 } },
    scale: size,
  },
);

// ---------------------------------------------------------------- the boy

const brother: Person = {
  age: 'boy',
  skin: 'tan',
  hair: 'bowl',
  hairColour: '#33283A',
  eyeShape: 'apart',
  marks: ['plaster'],
  top: { kind: 'striped', colour: '#D9A441' },
  bottom: { kind: 'shorts', colour: '#6B7A9A' },
  shoes: 'bare',
};
/**
 * Drawn upside down with its rim on y 0, so the y given in helmet is the height of the rim on his
 * head. The handle is drawn on the right, and flip carries it to the left.
 */
const saucepan = put(
  limb('M90 -40H170', '#4A4458', 20) +
    solid('M-96 0V-74Q-96 -92 -76 -92H76Q96 -92 96 -74V0Z', '#B8C0D0', stroke('M-70 -70V-20', 9, '#FFFFFF')) +
    limb('M-102 0H102', '#D8DEE8', 16),
  { turn: 8, flip: true },
);
const helmet = { pan: { bone: 'head', svg: saucepan, y: -150 } };

export const runningBoy = rigOf(
  { ...brother, face: 'sobbing' },
  { names: { animation: { move: 'run', face: 'sobbing' } }, slots: helmet, scale: 0.72 },
);
export const wetBoy = rigOf({ ...brother, face: 'begging' }, { names: { animation: 'beg' }, slots: helmet, scale: 0.72 });

const green = '#5CC46B';
/**
 * Painted from back to front: crest, side spikes, eyes and teeth come first, and the green cap
 * goes on last and overlaps them. It shares its green with the tail and the clothes, so the
 * costume reads as one piece.
 */
const hood =
  shape('M-26 -208L-16 -252L0 -226L16 -262L28 -208Z', '#FFD34E', 4) +
  both(shape('M78 -194l48 -16l-22 38l40 8l-34 30Z', '#FFD34E', 4)) +
  both(solid('M24 -218a27 27 0 1 1 50 14Z', green, dot(50, -224, 21, '#FFFFFF') + dot(50, -224, 4), 4)) +
  shape('M-84 -142l14 28l16 -32l16 26l18 -30l20 26l20 -26l18 30l16 -26l16 32l14 -28Z', '#FFFFFF', 4) +
  solid('M-114 -96Q-124 -216 0 -216T114 -96Q104 -140 70 -146Q0 -160 -70 -146Q-104 -140 -114 -96Z', green, both(dot(18, -180, 5)));
const tail =
  shape('M-50 -26l-6 -28l-22 16l-14 -26l-16 14l-14 -24l-4 44Z', '#FFD34E', 4) + solid('M0 -40Q-70 -10 -134 -56Q-110 36 0 26Z', green);
export const dinosaur = rigOf(
  {
    ...brother,
    face: 'laughing',
    top: { kind: 'hoodie', colour: green, second: '#FFF0A8' },
    bottom: { kind: 'trousers', colour: green },
    shoes: '#3C9A50',
    pose: {
      arms: [
        [50, 100],
        [50, 100],
      ],
      hands: ['open', 'open'],
    },
  },
  {
    names: { idle: 'idle', party: 'cheer' },
    slots: { tail: { bone: 'hips', svg: tail, under: 'hatBack' }, hood: { bone: 'head', svg: hood } },
    scale: 0.72,
  },
);
