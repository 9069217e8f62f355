/** The identikit, around the middle of the face; it ends at y 250. The first four of each kind are the culprits', in their order. */
import { around, both, colours, dot, fill, inked, limb, put, shape, solid, stroke } from 'art';

/**
 * Also used by the clothes that leave shoulders, arms or neck bare, so that body and face keep one
 * colour.
 */
const skin = '#FBD5AA';
/**
 * The head reaches from y -116 to 122 and about 96 to either side. Hair, eyes and mouths are drawn
 * to these measures, so a new outline means going through the options as well.
 */
const outline = 'M-96 -20C-98 -86 -58 -116 0 -116S98 -86 96 -20C98 64 66 122 0 122S-98 64 -96 -20Z';
/**
 * The neck comes first, because the chin has to cover its upper end, and the ears lie under the
 * face, which hides their inner halves. Hair, eyes and clothes are left out, since each comes from
 * a strip.
 */
export const blankFace = (
  <>
    {shape('M-36 90V190H36V90Z', '#E8B890')}
    {both(<ellipse cx="97" cy="10" rx="16" ry="22" {...inked(skin)} />)}
    {solid(outline, skin)}
    {stroke('M-4 8Q-20 34 -8 38H10', 5)}
  </>
);

/**
 * The last two digits of the colour are its opacity: hexadecimal 66 is 102 of 255, or 40 percent,
 * so the hair's own colour shows through.
 */
const shine = (d: string) => stroke(d, 7, '#FFFFFF66');
/**
 * Drawn around 0, 0, so it can be turned about its knot when it is put into the hair. The knot
 * comes last and covers the points where the loops meet.
 */
const bow = both(shape('M0 0L28 -18V18Z', colours.pink, 5)) + <circle r="8" {...inked(colours.red, 4)} />;
/**
 * The place in the list is the option's number, which the scene hands on as `pairIndex`. A new
 * option must therefore go to the end; anywhere else it would give a culprit somebody else's hair.
 * The fifth belongs to nobody.
 */
const hair = [
  solid(
    'M0 -140C90 -146 134 -80 128 -10C126 40 166 70 146 120C136 150 156 170 150 200L80 180C66 140 104 90 92 30C88 -30 60 -60 24 -92C-10 -60 -88 -66 -92 30C-104 90 -66 140 -80 180L-150 200C-156 170 -136 150 -146 120C-166 70 -126 40 -128 -10C-134 -80 -90 -146 0 -140Z',
    '#FFD94E',
    both(stroke('M110 -10Q108 50 126 86T116 170', 4, '#D9A02E')) + shine('M-84 -84Q-56 -120 -16 -122'),
  ) + put(limb('M0 0Q16 20 0 40T4 84', '#4FB877', 12), { x: -76, y: -116, turn: 24 }),
  both(solid('M0 -128C50 -160 134 -110 116 4L98 -2C84 -50 20 -46 0 -104Z', '#E8672E', shine('M26 -118Q76 -116 92 -60'))),
  both(solid('M84 -100C90 -170 160 -170 172 -112C156 -122 152 -84 100 -76Z', '#A8603A')) +
    solid(
      'M-100 -6C-120 -100 -60 -132 0 -132S120 -100 100 -6L86 -62L56 -70L44 -60L20 -72L0 -60L-20 -72L-44 -60L-56 -70L-86 -62Z',
      '#A8603A',
      shine('M-64 -96Q-40 -116 -10 -116'),
    ) +
    both(put(bow, { x: 86, y: -100, turn: 50 })),
  solid(
    'M-98 4C-116 -50 -104 -100 -76 -116C-70 -180 50 -196 126 -168C112 -160 120 -130 96 -106C112 -70 108 -30 98 4L86 0L80 -66C30 -62 -30 -96 -72 -72L-86 0Z',
    '#6B4030',
    stroke('M-56 -100Q-20 -160 80 -158M-10 -98Q30 -132 90 -130', 4, '#43261E') + shine('M-56 -134Q-30 -160 10 -166'),
  ),
  solid('M-30 -88L-56 -170L-22 -146L-8 -198L12 -150L44 -184L36 -136L64 -146L30 -88Q0 -76 -30 -88Z', '#5CD68A'),
];

/**
 * What stands inside `both` appears on either side, and what is added after it appears once. That
 * is how the fourth has a single spot at 64, 22, and how the pupils of the last look different
 * ways: one sits 14 right and 8 below the middle of its eye, the other 10 right and 14 above.
 */
const eyes = [
  both(put(<ellipse rx="10" ry="13" {...inked('#6DBE45', 4)} /> + stroke('M-2 -5v6', 3, '#FFFFFF'), { x: 52, y: -8, turn: 14 })),
  both(
    shape('M16 -6L72 -20C76 22 20 24 16 -6Z', '#FFF6C0', 5) +
      <ellipse cx="44" cy="-3" rx="5" ry="9" fill="#3B1B20" /> +
      fill('M6 -12L76 -48L80 -28Z', '#3B1B20'),
  ),
  both(
    <circle cx="30" cy="-6" r="9" {...inked('#FFFFFF', 4)} /> +
      dot(30, -6, 4) +
      stroke('M24 -15Q20 -30 26 -38M32 -15Q36 -32 46 -36M38 -11Q50 -22 60 -20', 4),
  ),
  both(
    shape('M18 -10Q44 -26 72 -10Q46 16 18 -10Z', '#FFFFFF', 4) +
      dot(45, -8, 10, '#3F6FC8') +
      dot(45, -8, 5) +
      stroke('M16 -12Q44 -26 74 -12', 7) +
      stroke('M18 -38Q48 -52 74 -40', 10, '#43261E'),
  ) + dot(64, 22, 8),
  both(<circle cx="40" cy="-10" r="33" {...inked('#FFFFFF', 5)} />) + dot(-26, -2, 10) + dot(50, -24, 10),
];

const jaws = 'M-66 48Q0 66 66 48Q52 106 0 106T-66 48Z';
/**
 * Some options cover more than the lips. The second reaches y 128, past the chin at 122, and spans
 * 98 to each side, so it hides the whole lower edge of the face.
 */
const mouths = [
  shape(jaws, '#7A1F33') +
    shape(
      'M-62 50L-46 76L-36 55L-24 80L-12 57L0 82L12 57L24 80L36 55L46 76L62 50Q0 66 -62 50ZM-36 96L-30 84L-20 102L-11 88L0 105L11 88L20 102L30 84L36 96Q0 114 -36 96Z',
      '#FFFFFF',
      3,
    ),
  solid(
    'M-98 22Q-40 34 0 14Q40 34 98 22C92 84 60 126 0 128S-92 84 -98 22Z',
    '#34304A',
    stroke('M-56 62Q0 78 56 62M-40 90Q0 104 40 90', 4, '#5A5680'),
  ),
  fill('M-90 44Q-50 62 -30 46H30Q50 62 90 44C78 92 50 119 0 119S-78 92 -90 44Z', '#6A7398', 0.5) +
    both(stroke('M12 50v6M30 52l2 6M56 66l4 5M72 62l4 4M50 88l4 6M64 80l4 4M32 100l2 7M12 106v7', 4)) +
    shape('M-22 78Q-12 62 0 70Q12 62 22 78Q0 100 -22 78Z', '#F2608A', 4) +
    stroke('M-20 78H20', 3),
  stroke('M-34 74Q6 84 40 66', 10, '#E08A80') + stroke('M-36 73Q6 84 42 65M40 58q8 4 6 12', 4),
  shape('M-6 68V94C-4 116 34 116 34 92V62Z', '#F4728A', 4) + stroke('M14 72V94', 3) + stroke('M-46 58Q0 80 46 58', 6),
];

/**
 * `half` sets the width at the bottom only; the neckline stays at 38 to either side, just wider
 * than the neck of 36, so each width fits. With 128 the body runs from -128 to 128 at y 250, and
 * the collar dips from 140 to 156 in the middle.
 */
const shoulders = (half: number) => `M${-half} 250C${-half} 170 -90 150 -38 140Q0 172 38 140C90 150 ${half} 170 ${half} 250Z`;
const shell = solid('M0 24L-36 -2C-42 -40 42 -40 36 -2Z', '#FFB0C8', stroke('M0 22L-22 -24M0 22V-30M0 22L22 -24', 3, '#D9608A'), 4);
/**
 * Ten arcs of 26 make a row 260 wide, and the middle row is shifted by 13, half an arc. Where it
 * is used the row is narrowed to 0.72, so the left end at -130 comes to -93.6, just inside the
 * band that starts at -96.
 */
const scales = [200, 220, 240].map((y, row) => stroke(`M${-130 + (row % 2) * 13} ${y}${'q13 18 26 0'.repeat(10)}`, 3, '#1F8F86')).join('');
const feather = shape('M0 22C-20 0 -8 -20 6 -28C16 -10 14 10 0 22Z', '#FFFFFF', 3) + stroke('M-2 30L4 -12', 3);
/**
 * Five petals turned around 0, 0, with the yellow dot last so that it covers their inner ends.
 */
const flower = around(5, dot(0, -10, 8, '#FFFFFF')) + dot(0, 0, 5, colours.yellow);
/**
 * All of them run down to y 250, where the window of the scene cuts the picture; a shorter one
 * would end in mid-air. The beads of the first hang in a curve: the middle one at y 166, the outer
 * ones, 36 away, at 149.8.
 */
const clothes = [
  solid(shoulders(128), skin, shape('M-96 260V190Q0 176 96 190V260Z', '#4FD0BC', 5) + <g transform="scale(.72 1)">{scales}</g>) +
    both(put(shell, { x: 44, y: 212, turn: 10 })) +
    [-36, -19, 0, 19, 36].map((x) => <circle cx={x} cy={166 - (x * x) / 80} r="8" {...inked('#FFFFFF', 3)} />).join(''),
  solid(shoulders(138), '#34304A', stroke('M0 176V250', 4, '#5A5680')) +
    solid('M-44 122Q-96 130 -78 158Q0 210 78 158Q96 130 44 122Q0 170 -44 122Z', '#454060') +
    put(feather, { x: -84, y: 200, turn: -30 }) +
    put(feather, { x: 76, y: 196, turn: 50 }),
  both(solid('M100 250V170C120 130 176 150 170 200C186 216 184 240 180 250Z', skin, stroke('M170 200Q150 196 138 210', 4))) +
    solid(
      'M-116 250L-108 146L-60 130Q0 200 60 130L108 146L116 250Z',
      '#FF9FC4',
      stroke('M-84 222Q-40 246 0 218Q40 246 84 222M0 190V218', 5, '#C9507F'),
    ) +
    shape('M-60 130L-36 122Q0 150 36 122L60 130Q0 200 -60 130Z', skin, 5) +
    stroke('M-14 152q8 -8 8 4M6 154q8 -10 10 0', 3),
  solid(
    shoulders(146),
    '#3F5AA8',
    shape('M-40 138L0 256L40 138Z', '#FFFFFF', 4) +
      both(stroke('M62 146L72 190L50 196L20 250', 4)) +
      shape('M84 226L96 204L110 226Z', '#FFFFFF', 3),
  ) + shape('M-11 160H11L6 176L13 216L0 246L-13 216L-6 176Z', colours.red, 4),
  solid(
    shoulders(140),
    colours.orange,
    [
      [-96, 214],
      [-42, 226],
      [46, 222],
      [100, 206],
    ]
      .map(([x, y]) => put(flower, { x, y }))
      .join('') + stroke('M0 160V250', 4),
  ) + both(shape('M38 136L0 164L36 190L62 150Z', '#FFC27A', 5)),
];

/**
 * The order counts twice. It numbers the strips for the nodes and arrows of the scene, and it is
 * the order of painting in `faceOf`, where the clothes go last and cover the neck and the ends of
 * long hair.
 */
export const strips = [hair, eyes, mouths, clothes];
/**
 * Takes one option number per strip, in the order of `strips`. A missing number leaves that
 * feature out, since `join` writes nothing for undefined: `faceOf(0, 1)` has hair and eyes, but no
 * mouth and no clothes.
 */
export const faceOf = (...picks: number[]) => blankFace + strips.map((options, strip) => options[picks[strip]]).join('');
/**
 * Culprit 2 is option 2 in each strip. The level expects the same when it compares a portrait with
 * `tureIndexArr`, so the two have to change together.
 */
export const culprits = [0, 1, 2, 3].map((culprit) => faceOf(culprit, culprit, culprit, culprit));
/**
 * Head and shoulders share one path and one colour with the neck, so no seams show in the
 * silhouette. The question mark ends in a line of length 1, which at a width of 20 looks like its
 * dot.
 */
export const somebody =
  fill(outline + shoulders(140), '#8A93B8') +
  fill('M-36 90V190H36V90Z', '#8A93B8') +
  stroke('M-32 -30C-32 -76 40 -76 36 -28C34 -4 2 -4 2 26M2 64v1', 20, '#FFFFFF');
