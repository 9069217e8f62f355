/** She, in layers: as the knock finds her, and as each thing leaves her. Her feet stand on 0, 0; what the head wears lies around its middle. */
import {
  around,
  both,
  box,
  clear,
  colours,
  dot,
  effect,
  fill,
  hairs,
  hand,
  limb,
  type Movement,
  type Person,
  puff,
  puppet,
  put,
  rigOf,
  shape,
  skins,
  solid,
  stroke,
  thing,
  wash,
} from 'art';
import { inkLine } from 'art/rig/frame';
import { chintz, curls, curlsBehind, hemp, teal } from './things';

/**
 * Neck, arms and legs are drawn by hand and have to match the face, which asks for `fair` by name.
 */
const skin = skins.fair;
const dark = '#4A3550';

// ---------------------------------------------------------------- her face

const she: Person = { age: 'woman', skin: 'fair', hair: 'bald', hairColour: dark, nose: 'snub', crop: 'head', turn: 0, tint: 'none' };

/** Only the face moves: the hair is not hers to take along. */
const blinking = (face: string): Movement => ({
  duration: 3,
  steps: [{ at: 0, face }, { at: 2.7, face, eyes: 'closed' }, { at: 2.85, face }, { at: 3 }],
});
/**
 * The mouth is open for the first 0.2 seconds and takes the shape `shut` for the next 0.2; the
 * last step only sets the length of the round.
 */
const talking = (face: string, shut: string): Movement => ({
  duration: 0.4,
  steps: [{ at: 0, face, mouth: 'talk' }, { at: 0.2, face, mouth: shut }, { at: 0.4 }],
});
/**
 * Both heads share these names, because the level sends every mood to both at once. A new mood
 * must be added here, not to one head.
 */
const names = { animation: blinking('scared'), glad: blinking('happy'), talk: talking('happy', 'smile'), ouch: talking('dizzy', 'wobble') };

/**
 * Built from the same `she` at the same scale as `liftedHead`, so either one fits under the same
 * hair.
 */
export const sleepyHead = rigOf(
  { ...she, skull: 'chubby', eyeShape: 'droopy', lips: 'none', marks: ['bags', 'doublechin'] },
  { names, scale: 0.96 },
);

const strip = shape('M-26 -11H26L21 -4L27 2L22 11H-26L-21 3L-27 -3Z', '#F6DE8E', 4);
/**
 * One strip is placed at the right temple and mirrored to the left.
 */
const strips = both(put(strip, { x: 82, y: 26, turn: -42, scale: 0.9 }));
/**
 * The strips are fastened to the bone of the head and so follow it when it moves.
 */
export const liftedHead = rigOf(
  { ...she, skull: 'pointed', eyeShape: 'lined', browShape: 'arched', lips: '#E0405E', marks: ['blush'] },
  { names, scale: 0.96, slots: { strips: { bone: 'head', y: -92, svg: strips } } },
);

/**
 * Drawn on one side only, x 4 to 70, without `both`: just one eye is hit.
 */
export const blackEye = (
  <>
    {solid('M4 -8C4 -48 70 -48 70 -8S4 30 4 -8Z', '#8E68C4')}
    {stroke('M16 -6Q38 6 60 -8', 6)}
  </>
);
/**
 * The other side of the face from the black eye. The plaster is two bars of 52 by 18, crossed and
 * then turned by 35.
 */
export const swollenCheek = (
  <>
    {solid('M-62 14C-84 -8 -132 8 -128 46S-72 88 -50 62', '#FF8F8F')}
    {put(shape(box(-26, -9, 52, 18, 5), '#FFE9C0', 4) + shape(box(-9, -26, 18, 52, 5), '#FFE9C0', 4), { x: -92, y: 42, turn: 35 })}
  </>
);

const fly = shape('M0 -4C-22 -26 -26 2 0 -2C26 2 22 -26 0 -4Z', '#DFF3FF', 3) + dot(0, 2, 8);
/**
 * Becomes `root1` of the puppet below and the smell `root2`. The level shows `girlSpine.root1` and
 * `girlSpine.root2` separately, so they must remain two parts.
 */
const pulling = both(shape('M52 34L196 -92L214 -66L70 60Z', '#F6DE8E', 5) + stroke('M76 30L190 -70', 4, '#FFF8DC'));
const stink = both(fill(puff(62, 40, 26, 18, 6), '#9CCB4A', 0.8) + effect('smell', { x: 168, y: -104, scale: 0.7 }));

/** The tape while it pulls, and the smell of the cheese. */
export const ordeals = puppet({
  parts: { root1: { art: pulling }, root2: { art: stink } },
  animations: {
    animation: { duration: 0.5, parts: { root1: { wide: [0.9, 1.08, 0.9], tall: [0.92, 1.08, 0.92] }, root2: { y: [0, -5, 0] } } },
  },
});

// ---------------------------------------------------------------- her hair

export const greasyHair = (
  <>
    {solid(
      'M-112 92L-122 40L-146 48L-124 -6L-156 -24L-118 -52L-140 -98L-92 -98L-88 -146L-46 -124L-18 -166L10 -128L58 -156L70 -114L126 -116L114 -68L154 -44L122 -14L144 44L120 36L114 96L96 30Q94 -30 70 -70L52 -52L40 -82L12 -58L-4 -84L-34 -56L-46 -80L-74 -58Q-96 -20 -96 30Z',
      '#5A4A3C',
      stroke('M-104 -60Q-84 -100 -52 -104M-14 -112L-12 -134M40 -108Q84 -96 104 -52', 9, '#D8C46A'),
    )}
    {put(thing('comb', { size: 66 }), { x: 86, y: -122, turn: 20 })}
    {shape('M-132 62C-146 84 -140 94 -132 94S-118 84 -132 62ZM134 60C122 80 126 90 134 90S146 80 134 60Z', '#F0D45A', 4)}
    {put(fly, { x: -118, y: -140 })}
  </>
);
const bob = hairs.bob('#7A4A38');
/**
 * Front and back both pass through here, so that they get the same shift of 14 upwards and stay
 * joined around the head.
 */
const kitHair = (art = '') => `<g ${inkLine()} transform="translate(0 -14)">${art}</g>`;
export const washedHair = kitHair(bob.front) + put(shape(puff(0, 0, 30, 16, 7), '#FFFFFF', 4), { x: 44, y: -128, turn: 16 });
/**
 * A picture of its own, since it has to lie under the head while the front lies over it.
 */
export const washedHairBehind = kitHair(bob.back);
export const wig = curls;
export const wigBehind = curlsBehind;

// ---------------------------------------------------------------- her body

export const neck = shape('M-24 -460V-416Q-40 -414 -58 -414V-340H58V-414Q40 -414 24 -416V-460Z', skin);
/** Her right one, around its shoulder. */
export const raisedArm =
  limb('M0 0L76 -12L110 -88', skin, 36) +
  fill('M-36 -15H4V26H-36Z', skin) +
  put(hand('open', { skin, size: 1.12, turned: true }), { x: 110, y: -86, turn: 200 });
/**
 * The elbow sticks out to x 136 and the fist returns to the waist; `both` supplies the other arm.
 */
export const armsOnHips = both(limb('M72 -386L136 -332L76 -292', skin, 34) + put(hand('fist', { skin }), { x: 88, y: -298, turn: 60 }));
const tuft = 'M70 -380q-4 20 8 30q10 2 6 -8M82 -382q0 24 16 30q10 0 4 -10M94 -384q6 20 22 20q8 -4 0 -10M106 -386q10 12 22 6';
export const armpitHair = both(fill(puff(88, -374, 22, 12, 7), '#7A5A48') + stroke(tuft, 4, dark));

const vest = '#FFD65A';
/**
 * Top and bottom edge lie at the same heights as those of `waist`, -366 and -212, so one can
 * replace the other. Camisole and skirt reach over these seams: the skirt starts at -232.
 */
export const tummy = solid(
  'M-58 -366C-118 -330 -128 -236 -70 -212H70C128 -236 118 -330 58 -366Z',
  vest,
  stroke('M-62 -322Q0 -306 62 -322M-8 -262Q0 -252 8 -262', 5, '#C9962E') + fill(puff(48, -284, 17, 12, 6), '#D9703A', 0.8),
  12,
);
/**
 * One rope for each height, `half` to either side and sagging a little, with three short strokes
 * for the twist. The callers set the heights 15 apart, which is the thickness of the rope, so the
 * coils lie close together.
 */
const coils = (ys: number[], half: number) =>
  ys
    .map(
      (y) => limb(`M${-half} ${y}Q0 ${y + 12} ${half} ${y}`, hemp, 15) + stroke(`M-22 ${y}l7 9M0 ${y + 1}l7 9M20 ${y}l7 8`, 3, '#A8783C'),
    )
    .join('');
/**
 * The waist is 34 to each side at its narrowest and the coils 36, so the rope stands out a little.
 */
export const waist =
  solid('M-60 -366C-66 -330 -34 -316 -34 -290S-68 -246 -70 -212H70C68 -246 34 -264 34 -290S66 -330 60 -366Z', vest) +
  coils([-312, -297, -282], 36);
export const camisole =
  both(limb('M38 -412V-380', vest, 11)) +
  solid('M-60 -384Q0 -370 60 -384L66 -346Q0 -330 -66 -346Z', vest, stroke('M-60 -374Q0 -360 60 -374', 6, '#FFFFFF'));
export const skirt = solid(
  'M-78 -232Q0 -214 78 -232L96 -168Q0 -146 -96 -168Z',
  '#8FA6D8',
  stroke('M-48 -230L-58 -150M0 -230V-150M48 -230L58 -150M-100 -196Q0 -176 100 -196', 7, '#C9D6F4'),
);

/**
 * Shared by bare leg and stocking at the same width of 46, so the stocking covers the skin
 * exactly.
 */
const leg = 'M36 -190L40 -30';
const slipper = (
  <>
    {shape('M36 -34C20 -76 44 -78 50 -38C58 -80 82 -72 64 -32Z', '#FFE3EC', 5)}
    {solid('M12 0C4 -44 88 -54 92 -8Q90 2 78 2Z', '#FFFFFF')}
    {dot(44, -20, 4) + dot(68, -21, 4) + dot(57, -11, 5, colours.pink)}
  </>
);
export const legs = both(limb(leg, skin, 46));
export const slippers = both(slipper);
/**
 * Three hairs at each of four heights, set off by 8 and 2 so that they do not form rows. Only one
 * leg is drawn, not mirrored.
 */
export const legHair = stroke(
  [-146, -124, -102, -80].map((y) => `M58 ${y}q14 2 16 -12M20 ${y + 8}q-12 0 -14 -11M34 ${y + 2}q10 0 9 -11`).join(''),
  4,
  dark,
);
/**
 * One leg only, like the hair. The last stroke is in the colour of the leg hair and has its curve:
 * a single hair still sticks out.
 */
export const stocking =
  limb(leg, '#FFFFFF', 46) + stroke('M46 -140v10M46 -120v10M47 -100v10M47 -80v10', 4, '#C9B8E8') + stroke('M60 -112q14 2 16 -12', 4, dark);

// ---------------------------------------------------------------- the curtains, worn

const ring = (x: number, y: number) => <circle cx={x} cy={y} r="9" fill="none" stroke={colours.yellow} stroke-width="5" />;
/**
 * The pale underskirt comes first and shows only below the scalloped hem of the curtain. The pairs
 * are the places of the pattern's flowers.
 */
export const gownSkirt = (
  <>
    {solid('M-122 -150H122L150 -118Q0 -78 -150 -118Z', '#FFF3DC', stroke('M-150 -128Q0 -88 150 -128', 4, '#E6CFA4'))}
    {solid(
      'M-36 -296C-110 -280 -150 -210 -160 -140Q-120 -110 -82 -132Q-42 -98 0 -126Q42 -98 82 -132Q120 -110 160 -140C150 -210 110 -280 36 -296Z',
      teal,
      stroke('M-20 -290Q-70 -220 -82 -132M0 -290V-126M20 -290Q70 -220 82 -132', 5, '#17706F') +
        chintz([
          [-112, -176],
          [-44, -168],
          [42, -172],
          [114, -180],
          [-70, -240],
          [72, -242],
          [2, -226],
        ]),
      12,
    )}
  </>
);
/**
 * The curtain rings follow the neckline, which rises to the sides: the middle one sits at y -386,
 * those at 25 about 4 higher and those at 48 about 15 higher.
 */
export const gownTop = (
  <>
    {both(solid(puff(68, -396, 30, 26, 7), teal))}
    {solid(
      'M-62 -404Q0 -372 62 -404C72 -340 40 -320 36 -288H-36C-40 -320 -72 -340 -62 -404Z',
      teal,
      chintz([
        [-28, -346],
        [32, -340],
      ]),
    )}
    {[-48, -25, 0, 25, 48].map((x) => ring(x, -386 - (x * x) / 150))}
    {coils([-302, -287], 38)}
    {limb('M30 -284Q50 -262 46 -236', hemp, 10) + shape('M46 -240L32 -204H60Z', colours.yellow, 4)}
  </>
);

const loop = limb('M-110 0Q0 40 110 0', hemp, 17);
/**
 * The two lists work against each other: whenever the loops get narrower the ends get longer, so
 * the rope seems to be pulled in jerks. The loops finish at half their width after one second, the
 * time `laceUp` gives them.
 */
export const tightening = puppet({
  parts: {
    ends: { art: both(limb('M40 0L210 -12', hemp, 15) + stroke('M150 -40H206M160 22H214', 5, '#FFFFFF')) },
    loops: { art: [-26, -6, 14].map((y) => put(loop, { y })).join('') },
  },
  animations: {
    animation: { duration: 1, parts: { loops: { wide: [1.1, 0.85, 1, 0.7, 0.85, 0.5] }, ends: { wide: [0.8, 1, 0.9, 1.1, 1, 1.2] } } },
  },
});

/**
 * The order makes her hold it: arms, then the present, then the hands over its edges. The sleeves
 * repeat those of `gownTop` at the same place, so that these arms come out from under them as
 * well.
 */
export const giftInHands = (
  <>
    {both(limb('M76 -380L104 -312L58 -268', skin, 34))}
    {both(solid(puff(68, -396, 30, 26, 7), teal))}
    {thing('present', { size: 124, y: -272 })}
    {both(put(hand('mitten', { skin, size: 1.05 }), { x: 72, y: -278, turn: 50 }))}
  </>
);
/**
 * One ray, repeated twelve times around the middle. It is 8 wide at the centre and 88 at a
 * distance of 460, where neighbours are about 240 apart, so gaps remain between them. The colour
 * fades to nothing towards the outside.
 */
export const halo = around(12, fill('M-44 -460H44L4 0H-4Z', wash([clear('#FFF6C8', 0), '#FFF6C8'])));
