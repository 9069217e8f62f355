/** The general, before and after; and the emperor, who has missed her. Bodies stand on 0, 0, what is on her head lies around her face. */
import {
  animal,
  around,
  both,
  dot,
  fill,
  limb,
  type Person,
  person,
  puff,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  stranger,
  stroke,
  unlined,
} from 'art';
import { inParts } from 'art/people/parts';
import { oval } from 'art/places/brush';

const black = '#33283E';
const gold = '#FFC62E';
/**
 * Exported, like silk, so that the garments lying in the tent have the colours of those she wears.
 */
export const towelling = '#A8E4F0';
export const silk = '#1FA890';

/**
 * What is named here overrides the spread stranger; glasses are set to undefined so that none come
 * through from it.
 */
const she: Person = {
  ...stranger('frontier', { age: 'woman' }),
  skin: 'fair',
  stature: 'short',
  build: 'big',
  skull: 'chubby',
  nose: 'button',
  eyeShape: 'lined',
  hair: 'slick',
  hairColour: black,
  glasses: undefined,
  marks: ['drops'],
  top: { kind: 'robe', colour: towelling, second: '#FFFFFF' },
  shoes: 'bare',
  scale: 1.16,
};
export const puffy = inParts(she);
export const chiselled = inParts({ ...she, skull: 'pointed' });
/**
 * Art counts y downward from the feet, so the face lies at a negative y. The minus turns it into a
 * height that nodes, counting upward, can use as it is.
 */
export const faceHeight = -puffy.at('face')[1];

/** However she is dressed, she shows her muscles. */
function flexing(change: Person, reach: number, { behind = '', before = '' } = {}) {
  const parts = inParts({ ...she, ...change });
  // Each fist is aimed 30 below the middle of the face, at x to the side, and the arm swings about
  // its first joint.
  const arm = (side: 'Left' | 'Right', x: number) => ({
    art: parts.arm(side, [x, 30 - faceHeight], { hand: 'fist', elbow: 'low', slack: 1.35 }),
    joint: parts.at(`arm${side}1`),
  });
  // Art is stacked in the order it is joined: what lies behind her, the body, what lies before.
  // The arms turn 7 degrees in opposite directions and end where they began, so the idle repeats
  // without a jump.
  return puppet({
    parts: { trunk: { art: behind + parts.body() + before }, left: arm('Left', -reach), right: arm('Right', reach) },
    animations: { idle: { duration: 1.5, parts: { left: { turn: [0, -7, 0] }, right: { turn: [0, 7, 0] } } } },
  });
}
/**
 * 240 below the face: were the face 400 above the feet, this would be -160. Belly, skirt and
 * streamers hang on it and move along when her proportions change.
 */
const waist = 240 - faceHeight;
const belly = solid(
  oval(0, waist, 138, 116),
  towelling,
  stroke(`M-30 ${waist - 116}Q40 ${waist - 50} 30 ${waist + 116}`, 5) +
    limb(`M-140 ${waist + 14}Q0 ${waist + 60} 140 ${waist + 14}`, '#FFFFFF', 26),
  12,
);
/**
 * Seven outer petals, five inner ones and a gold heart lie around 0, 0, so it can be placed and
 * scaled anywhere: here on the belt and in her hair, in the tent on the dress and the flower.
 */
export const peony =
  around(7, shape(oval(0, -26, 21), '#FF6F9C', 4)) + around(5, shape(oval(0, -13, 14), '#FFB0C8', 3)) + shape(oval(0, 0, 10), gold, 3);
const skirt =
  solid(
    `M-62 ${waist - 30}H62Q96 -110 150 -14Q0 22 -150 -14Q-96 -110 -62 ${waist - 30}Z`,
    '#FF8FB0',
    stroke(`M-30 ${waist}L-66 0M30 ${waist}L66 0M0 ${waist}V6`, 4, '#DE5A86') + stroke('M-150 -30Q0 6 150 -30', 16, gold),
  ) +
  limb(`M-60 ${waist - 30}H60`, gold, 32) +
  both(limb(`M6 ${waist - 24}Q34 ${waist + 30} 20 ${waist + 90}`, silk, 22)) +
  put(peony, { y: waist - 30, scale: 0.5 });
const streamer = both(limb(`M70 ${waist - 90}C200 ${waist - 70} 90 ${waist + 60} 176 ${waist + 110}`, '#FFE9A0', 30));

export const bloated = flexing({}, 186, { before: belly });
export const inRobe = flexing({ build: 'normal' }, 172);
export const inDress = flexing({ build: 'normal', top: { kind: 'robe', colour: silk, second: gold } }, 172, {
  behind: streamer,
  before: skirt,
});
/** It has come through the seams. */
export const tuft =
  shape('M-14 -14L26 -16L44 8L26 6L36 34L14 22L10 48L-4 22L-22 32Z', black, 4) + stroke('M4 0L22 16M-2 6L6 26', 3, '#6A5A80');

// ---------------------------------------------------------------- her head

/** It lies around its own middle, where the razor is sent. */
export const beard =
  solid(
    'M-104 -86Q-80 -34 -50 -30Q-30 10 0 10T50 -30Q80 -34 104 -86Q124 -30 96 0Q96 40 56 46Q40 84 0 72Q-40 84 -56 46Q-96 40 -96 0Q-124 -30 -104 -86Z',
    black,
    stroke('M-70 0q6 22 22 26M70 0q-6 22 -22 26M0 30v24', 4, '#6A5A80'),
  ) + shape('M0 70l-24 -14v30ZM0 70l24 -14v30Z', '#EE3B48', 4);
/**
 * One side only, mirrored in the thatch. The four beads step by 3 and 30, from 114, -16 to 123,
 * 74, and the ribbon follows at 92.
 */
const plait =
  [0, 1, 2, 3].map((i) => solid(oval(114 + i * 3, -16 + i * 30, 17, 20), black)).join('') +
  shape('M124 92l-20 -12v26ZM124 92l20 -12v26Z', '#EE3B48', 4);
const nest =
  shape('M-24 -156Q26 -140 78 -156Q72 -118 26 -118T-24 -156Z', '#E8BC5A', 5) +
  stroke('M-32 -148L10 -134M4 -142L48 -128M20 -128L86 -148M44 -142L66 -134M-6 -128L22 -138', 3, '#9A6428');
/**
 * Drawn from back to front: the nest comes last, so the bird sits in it. The feathers are turned
 * by -24 because the shaft leans 30 across in 66 down, about 24 degrees.
 */
export const thatch =
  both(plait) +
  solid(
    'M-92 -30L-138 -44L-112 -68L-146 -100L-104 -106L-112 -148L-66 -132L-46 -168L-14 -140L40 -164L64 -134L116 -150L106 -108L148 -98L114 -68L136 -40L92 -30L78 -66L52 -58L36 -80L4 -66L-22 -82L-48 -60L-76 -70Z',
    black,
  ) +
  limb('M-86 -170L-56 -104', '#C9924E', 14) +
  put(shape('M0 12L-15 -4V-34L0 -22L15 -34V-4Z', '#EE3B48', 4), { x: -84, y: -164, turn: -24 }) +
  animal('bird', { x: 26, y: -136, scale: 0.58 }) +
  nest;
/** Her hands on the rim. */
export const soaking = both([152, 168, 184].map((x) => limb(`M${x} 104v24`, '#FBD5AA', 23)).join(''));
/**
 * The nest is drawn where it lies on her head; -26 and 140 bring its middle near 0, 0.
 */
export const bird = animal('bird', { face: 'angry', scale: 0.58 }) + put(nest, { x: -26, y: 140 });
export const coiffure =
  both(limb('M20 -120C30 -216 124 -196 92 -140Q70 -112 30 -112', black, 40)) +
  solid(oval(0, -128, 52, 34), black, stroke('M-30 -136Q0 -156 30 -136', 4, '#6A5A80')) +
  shape('M0 -112l-24 -14v30ZM0 -112l24 -14v30Z', '#EE3B48', 4);
export const ornament =
  limb('M-70 -96L-140 -124', gold, 14) +
  stroke('M-138 -122V-70', 3) +
  [-104, -86, -68].map((y) => shape(oval(-138, y, 7), '#FFFDF5', 3)).join('') +
  put(peony, { x: 92, y: -80, scale: 0.9 });

/**
 * The paint goes under the eyes, so that it does not cover them.
 */
const onFace = (name: string, svg: string) => [{ name, bone: 'face', svg: unlined(svg), under: 'eyes' }];
const stings = [
  [-74, 22],
  [78, 14],
  [-30, -62],
]
  .map(([x, y]) => shape(oval(x, y, 15), '#FF8F7A', 3) + dot(x, y, 3, '#B42E2A'))
  .join('');
const grime =
  fill(puff(-52, 26, 20, 10, 6), '#66705E', 0.55) +
  fill(puff(44, -56, 26, 9, 6), '#66705E', 0.55) +
  fill(puff(58, 28, 14, 9, 5), '#66705E', 0.55);
const rouge = both(dot(62, 26, 18, '#FF9FB0')) + put(around(3, fill(oval(0, -7, 5, 8), '#EE3B48')), { y: -58 });
const powdered: Person = { skin: '#FFE2CC', lips: '#E0284A', face: 'happy' };
/**
 * Two changes cross here: powder trades the dirt for rouge, and the slim head has no stings. That
 * is why the scene needs four faces for the rug, besides the one in the pot and the one in love.
 */
export const faces = {
  worried: { look: { face: 'begging', mouth: 'frown' }, worn: onFace('dirt', grime + stings) },
  puffy: { look: { face: 'neutral' }, worn: onFace('dirt', grime + stings) },
  puffyPowdered: { look: powdered, worn: onFace('paint', rouge + stings) },
  weathered: { look: { face: 'smug' }, worn: onFace('dirt', grime) },
  radiant: { look: powdered, worn: onFace('paint', rouge) },
  inLove: { look: { ...powdered, face: 'love' }, worn: onFace('paint', rouge) },
} satisfies Record<string, { look: Person; worn: unknown }>;

// ---------------------------------------------------------------- the emperor

const beadedCrown =
  solid('M-50 -92V-150H50V-92Z', '#B42E2A', stroke('M-50 -104H50', 8, gold)) +
  solid('M-118 -146L-100 -172H100L118 -146Z', black) +
  both([78, 108].map((x) => stroke(`M${x} -146V-84`, 3) + [-128, -108, -88].map((y) => shape(oval(x, y, 7), silk, 3)).join('')).join(''));
const he: Person = {
  ...stranger('sonOfHeaven', { age: 'man' }),
  skin: 'fair',
  stature: 'squat',
  build: 'plump',
  skull: 'round',
  hair: 'slick',
  hairColour: black,
  beard: 'pencil',
  glasses: undefined,
  marks: ['folds', 'blush'],
  face: 'love',
  top: { kind: 'robe', colour: gold, second: '#EE3B48' },
  pose: { arms: [{ to: 'chest', x: 30 }, { to: 'chest' }], hands: ['fist', 'fist'], turn: -0.6 },
  scale: 0.78,
};
/** He has brought a comb for it. */
const comb = shape('M-12 10V-110H40V-96H6V-88H40V-76H6V-68H40V-56H6V-48H40V-36H8V10Z', '#7ED2B0', 5);
/**
 * The crown hangs on the face bone and so follows his head. At rest he has the loving face from
 * above; talking changes it to begging.
 */
export const emperor = rigOf(
  { ...he, holds: { left: put(comb, { flip: true, turn: -24 }), over: 'arm' } },
  {
    names: { idle: 'idle', talk: { move: 'talk', face: 'begging' } },
    slots: { crown: { bone: 'face', svg: beadedCrown } },
    scale: he.scale,
  },
);
/**
 * The face is looked up at the same 0.56 as the body, or the crown would sit at the height of a
 * larger figure.
 */
const outline =
  person({ ...he, scale: 0.56, extra: 'none' }) + put(beadedCrown, { y: inParts({ ...he, scale: 0.56 }).at('face')[1], scale: 0.56 });
/**
 * Turns the painted fills and strokes into one brown: fill="#FFC62E" becomes fill="#B9824E". A
 * none stays, since otherwise open outlines would be filled in.
 */
export const hisShadow = outline.replace(/(fill|stroke)="(?!none)[^"]*"/g, '$1="#B9824E"');
