/** She, straight from the cold store and a fight with a squid, layer by layer. Every layer stands on her feet's 0, 0. */
import {
  bold,
  both,
  box,
  dot,
  fill,
  glint,
  inked,
  inside,
  limb,
  type Person,
  person,
  puff,
  put,
  rigOf,
  shape,
  solid,
  star,
  stroke,
  thing,
} from 'art';
import { inParts } from 'art/people/parts';

/**
 * Unpacked by position, so the order of names and colours must stay in step. The gown colour
 * serves both the dress and the winner's undershirt, and gold also the belt, tiara and fish.
 */
export const [gown, gold, wool, squidInk] = ['#D8246E', '#FFD34E', '#FF7A45', '#4A3FC4'];

/**
 * The base look that the body parts, the selfie and the winner all start from; each spreads it
 * first and overrides what differs, so a change here shows in all three.
 */
const looks: Person = {
  age: 'woman',
  build: 'big',
  stature: 'middle',
  skull: 'chubby',
  skin: 'fair',
  nose: 'snub',
  eyeShape: 'droopy',
  browShape: 'fine',
  hair: 'pixie',
  hairColour: '#7D4E33',
  marks: ['folds', 'hoops'],
  lips: '#D9606E',
  top: { kind: 'undershirt', colour: '#FFFFFF' },
  bottom: { kind: 'trousers', colour: '#3F5FA0' },
  shoes: '#FFD34E',
};
/**
 * Scaled by 1.22, the same factor the winner's rig uses. Points read from it have y growing
 * downwards from her feet, so everything above the ground is negative.
 */
export const parts = inParts({ ...looks, scale: 1.22 });
/**
 * The minus turns the face's negative y into a positive distance, which the scene adds to a screen
 * y to find where her feet go.
 */
export const faceHeight = -parts.at('face')[1];
/**
 * Only the y is kept, as the height of the left arm's upper end; the fists reach from it and the
 * clothes hang from it.
 */
const [, shoulders] = parts.at('armLeft1');
const [, hips] = parts.at('hips');

/** Drawn around the middle of her face, or of her hips. */
const onFace = (svg: string) => parts.on('face', svg);
/**
 * Moves a drawing made around 0, 0 to her hips. Clothes, stains and belt go through it, so their y
 * is negative above the hips and positive below.
 */
const onHips = (svg: string) => put(svg, { y: hips });
/** How high her shoulders lie above her hips. */
const top = shoulders - hips - 22;

/**
 * One splash with a drip and a loose drop, all sized by r: for r 24 the drip runs 36 down and the
 * drop sits 33.6 to the left and 16.8 up.
 */
const blot = (x: number, y: number, r: number) =>
  put(
    fill(puff(0, 0, r, r * 0.8, 7, x), squidInk) +
      stroke(`M${r * 0.3} 0v${r * 1.5}`, r * 0.34, squidInk) +
      dot(-r * 1.4, -r * 0.7, r * 0.2, squidInk),
    { x, y },
  );

// ---------------------------------------------------------------- bodies

export const light = parts.body({}, { without: /^hairBack$/ });
/**
 * Stains are separate pictures from the body they lie on, so that the scene can give them a node
 * of their own.
 */
export const lightStains = onHips(blot(-34, top + 70, 24) + blot(40, top + 104, 18) + blot(-44, 74, 20) + blot(46, 96, 15));

/**
 * A garment with half width wide, between the heights from and to around the hips. With 134, -40
 * and 92 the neck spans -80.4 to 80.4, the sides are at full width by y 72, and the hem sags a
 * little below 92 in the middle.
 */
const layer = (wide: number, from: number, to: number, colour: string, pattern = '') =>
  solid(
    `M${-wide * 0.6} ${from}H${wide * 0.6}Q${wide} ${from + 10} ${wide} ${to - 20}Q${wide} ${to} ${wide - 24} ${to + 4}Q0 ${to + 18} ${24 - wide} ${to + 4}Q${-wide} ${to} ${-wide} ${to - 20}Q${-wide} ${from + 10} ${-wide * 0.6} ${from}Z`,
    colour,
    pattern,
    12,
  );
/**
 * Thirteen upright strokes 22 apart, from x -132 to 132, which covers the widths of 134 and 140
 * they are used on. They start 20 above the garment's lower edge and run past it.
 */
const ribs = (y: number) => Array.from({ length: 13 }, (_, i) => stroke(`M${-132 + i * 22} ${y}v40`, 4, '#00000030')).join('');
/**
 * Painted from the longest garment to the shortest: the lower edges at 92, 56 and 4 leave a strip
 * of green, then orange, showing beneath the blue. Reversing the order would bury the shorter
 * ones.
 */
export const bundled =
  light +
  onHips(
    <>
      {layer(134, -40, 92, '#5CC46B', ribs(72))}
      {layer(140, -90, 56, '#F2A33B', ribs(36))}
      {layer(134, top, 4, '#8FD0F0', stroke(`M-140 ${top + 86}${'l14 -16l14 16'.repeat(10)}`, 7, '#FFFFFF'))}
    </>,
  );
/**
 * The loose end comes first, so that the loop round her neck covers where it begins.
 */
export const scarf = onHips(
  limb(`M50 ${top + 30}l10 66`, '#F2545B', 36) + limb(`M-80 ${top + 16}Q0 ${top + 40} 80 ${top + 16}`, '#F2545B', 52),
);
/**
 * Placed for the wide, bundled figure; the light body has its own set because its outline is
 * narrower.
 */
export const bundledStains = onHips(blot(-50, top + 82, 28) + blot(70, 44, 24) + blot(-70, 62, 18) + blot(-40, 128, 14));

/** The front of the lifebelt that she is stuck in. */
const belt = (wide: number) => {
  // Here wide is half the belt's width. The upper edge dips in the middle as the lower one does,
  // which leaves a curved front band rather than a ring.
  const path = `M${-wide + 40} -64Q${-wide} -60 ${-wide} -20C${-wide} 56 ${wide} 56 ${wide} -20Q${wide} -60 ${wide - 40} -64C${wide - 40} -14 ${40 - wide} -14 ${-wide + 40} -64Z`;
  // Three stripes at the middle and at 0.78 of the half width. The outer ones lean outwards: for
  // 140 they go from x 98.3 at the top to 109.2 at the bottom.
  const bands = [-0.78, 0, 0.78].map((x) => stroke(`M${x * wide * 0.9} -60L${x * wide} 60`, 46, '#F2453D')).join('');
  // Only the right half is drawn; both adds its mirror image, and the halves meet at x 0.
  const rope = both(limb(`M0 22Q${wide * 0.42} 74 ${wide * 0.78} 6`, '#F2D6A2', 13));
  return onHips(solid(path, '#FFFFFF', bands) + rope);
};
/**
 * Wide enough to go round the layers of clothing, whose half widths reach 140.
 */
export const wideBelt = belt(170);
export const lifebelt = belt(140);

/**
 * Drawn around 0, 0 at its natural size, so that the same picture can hang on a hook or be
 * stretched over her. The laces are two zigzags that cross at the middle.
 */
const corset = solid(
  'M-58 -50Q-28 -62 0 -48Q28 -62 58 -50Q42 0 60 44Q0 62 -60 44Q-42 0 -58 -50Z',
  '#8C6BE0',
  both(stroke('M34 -56Q22 0 36 52', 4, '#5F45B0')) +
    stroke('M-12 -36L12 -20L-12 -4L12 12L-12 28L12 42M12 -36L-12 -20L12 -4L-12 12L12 28L-12 42', 4, '#FFFFFF'),
);
/**
 * The JSX is joined to strings with +, so it has to yield plain SVG text here.
 */
export const corsetOnHook = stroke('M-40 -54L0 -80L40 -54', 4) + <circle cy="-80" r="6" {...inked(gold, 4)} /> + corset;
/**
 * Stretched sideways by 1.86, the half width of 60 becomes 111.6, which matches the dress of 112
 * that she wears next.
 */
export const laced = onHips(<g transform="translate(0 -38) scale(1.86 .9)">{corset}</g>);

// ---------------------------------------------------------------- the dress

const sequins = Array.from({ length: 70 }, (_, i) =>
  stroke(`M${-162 + (i % 10) * 36 + (Math.floor(i / 10) % 2) * 18} ${-10 + Math.floor(i / 10) * 26}q12 16 24 0`, 4, '#FF8FC0'),
).join('');
/**
 * The opening part of the dress outline, from the left strap across the neckline to the right hip.
 * It is left unclosed, as dressOf carries on from its last point and comes back up the left side.
 */
const bodice = (wide: number) =>
  `M${-wide * 0.62} ${top + 14}H${-wide * 0.36}Q0 ${top + 56} ${wide * 0.36} ${top + 14}H${wide * 0.62}Q${wide} ${top + 70} ${wide * 0.92} -30`;
/**
 * Measured from the hips, the ground lies at -hips, so the dress ends about 4 above it.
 */
const hem = -hips - 4;
/**
 * Takes half the width at the chest: 100 on the hanger, 112 on her light body, 140 over the
 * layers. The skirt flares by another 54 on each side, so 112 becomes 166 near the hem.
 */
const dressOf = (wide: number) => (
  <>
    {solid(
      `${bodice(wide)}Q${wide + 34} 60 ${wide + 54} ${hem - 10}Q${wide} ${hem + 16} ${wide * 0.6} ${hem}Q0 ${hem + 22} ${-wide * 0.6} ${hem}Q${-wide} ${hem + 16} ${-wide - 54} ${hem - 10}Q${-wide - 34} 60 ${-wide * 0.92} -30Q${-wide} ${top + 70} ${-wide * 0.62} ${top + 14}Z`,
      gown,
      sequins,
      14,
    )}
    {limb(`M${-wide * 0.88} -34Q0 -14 ${wide * 0.88} -34`, gold, 18)}
    {put(shape(star(5, 28, 0.5), '#FFF3DC', 5), { y: -26 })}
  </>
);
/**
 * A jagged hole about 126 tall, centred on 0, 0 so that rip can turn and scale it in place.
 */
const slit = 'M4 -62L-14 -36L-6 -28L-30 -6L-18 2L-28 26L-10 28L-4 64L12 36L6 26L28 12L16 0L26 -26L10 -30Z';
/**
 * The hole is filled with the colour of what would show through it. Size 50 is natural size, and
 * the tilt grows with the distance from the middle: x -44 gives a turn of about -14.7.
 */
const rip = (x: number, y: number, r: number, under: string) =>
  bold(shape(slit, under, 5) + stroke('M-20 -12L18 -18M-18 14L16 6', 3, '#FF8FC0'), { x, y, turn: x / 3, scale: r / 50 });
export const dress = onHips(dressOf(112));
export const dressStains = onHips(blot(-50, 60, 22) + blot(44, top + 90, 16));
/**
 * The two lower rips show the blue of her trousers, the upper one the white of her undershirt;
 * these must follow the colours in looks.
 */
export const rips = onHips(rip(-44, 60, 58, '#3F5FA0') + rip(62, 96, 44, '#3F5FA0') + rip(30, top + 88, 34, '#FFFFFF'));
/**
 * Each rip shows the garment visible at its height: blue at the chest, orange at y 50, green at y
 * 90. If the layers change colour or length, these have to change too.
 */
export const burstDress = onHips(
  dressOf(140) + rip(-50, top + 96, 56, '#8FD0F0') + rip(40, 50, 76, '#F2A33B') + rip(-100, 90, 44, '#5CC46B'),
);
/**
 * Hook and dress are shrunk together, so the hanger's bar stays at the height of the straps.
 */
export const onHanger = put(
  stroke(`M-70 ${top + 18}L0 ${top - 20}L70 ${top + 18}ZM0 ${top - 20}v-20a14 14 0 1 0 -14 -14`, 10) + dressOf(100),
  { scale: 0.62 },
);

// ---------------------------------------------------------------- arms

export const glove =
  solid(
    'M-22 22C-48 10 -46 -48 0 -48C40 -48 44 -6 34 8Q46 4 46 18Q40 30 22 26Z',
    '#F2453D',
    stroke('M-24 -20Q-18 -34 -4 -36', 6, '#FFFFFFAA'),
  ) + shape(box(-24, 20, 48, 22, 7), '#FFFFFF', 5);
/**
 * The arm is drawn without a hand and ends at the point where the glove goes. Raising the glove by
 * 26 puts its cuff around that point, from about -4 to 20, so it turns at the wrist and stays on
 * the arm.
 */
const punching = (side: 'Left' | 'Right', x: number, y: number, turn: number) =>
  parts.arm(side, [x, shoulders + y], { hand: 'none' }) + put(put(glove, { y: -26, scale: 1.1 }), { x, y: shoulders + y, turn });
/**
 * The keys become node names in the scene. In the second pair both gloves point to the left, the
 * right arm reaching across her body to x -110.
 */
export const fists = {
  quantouLeft1_1: punching('Left', -128, 40, -10),
  quantouRight1_1: punching('Right', 122, 44, 6),
  quantouLeft1_2: punching('Left', -190, 6, -84),
  quantouRight1_2: punching('Right', -110, 56, -84),
};
/** Around its shoulder, so that it can swing. */
export const arm = (side: 'Left' | 'Right') => {
  // The side also picks the slot, as in armLeft1, and the sign of x sends the hand outwards on
  // that same side, 96 below the shoulder.
  const [x, y] = parts.at(`arm${side}1`);
  // The picture is shifted so that the shoulder lands on 0, 0, and the node is placed at the
  // shoulder with y negated, because node positions grow upwards. Without the shift the arm would
  // swing around her feet.
  return { at: [x, -y] as const, picture: put(parts.arm(side, [Math.sign(x) * 172, y + 96], { slack: 1.05 }), { x: -x, y: -y }) };
};

// ---------------------------------------------------------------- faces and hair

export const plain: Person = { eyes: 'sad', brows: 'sad', mouth: 'wobble' };
export const madeUp: Person = { eyeShape: 'lined', browShape: 'arched', lips: '#D42F4B', marks: ['blush', 'drops', 'mole'], face: 'happy' };
export const cheered: Person = { face: 'happy' };
export const spoilt: Person = { face: 'shocked' };
/**
 * Leaves the hair out of the heads and picks just the hair for shortHair, so that a new hairdo can
 * replace the old one without touching the face.
 */
export const hairSlots = /^hair/;
export const faceStains = onFace(blot(60, 56, 13) + blot(-58, 62, 9));
export const paint = onFace(
  <>
    {stroke('M-80 -50L-14 -40M16 -48L84 -60', 22, '#2FB85A')}
    {stroke('M-62 60Q0 100 66 54', 22, '#FFD21E')}
    {both(dot(72, 24, 20, '#2F8FE8'))}
  </>,
);
/**
 * Runs start on the brow and mouth strokes of the paint and use the same green and yellow, so the
 * two pictures have to move together.
 */
export const drips = onFace(stroke('M-50 -44v34M52 -52v26', 8, '#2FB85A') + stroke('M-20 80v34M30 74v48', 8, '#FFD21E'));
export const glow = onFace(glint(-92, 52, 20) + glint(98, 34, 15));
/**
 * Just the face, with no hair or body, so it fits beneath whichever hairdo is on show.
 */
export const filtered = parts.only(/^(skull|mouth|nose|eyes|brows)$/, { ...madeUp, eyes: 'begging' }) + glow;

/**
 * The side puff is painted before the hair and the fish after it, so one peeks out from behind and
 * the other lies on top.
 */
export const shortHair =
  onFace(solid(puff(108, -52, 34, 38, 6), '#7D4E33') + limb('M92 -82Q104 -70 102 -44', gold, 12)) +
  parts.only(hairSlots) +
  onFace(put(shape('M-44 0Q-20 -26 18 -4L40 -18V16L18 4Q-20 24 -44 0Z', '#A9DDF7', 5) + dot(-26, -3, 4), { x: 30, y: -124, turn: -14 }));
/**
 * V-shaped stitches in a column centred on x, 22 apart: from -40 with a count of 7, the last
 * starts at y 92.
 */
const stitches = (x: number, from: number, count: number) =>
  Array.from({ length: count }, (_, i) => stroke(`M${x - 9} ${from + i * 22}l9 12l9 -12`, 4, '#C9502A')).join('');
const woollenHair = (
  <>
    {both(
      solid(
        'M0 -130C80 -134 124 -90 126 -10L132 130H96Q100 40 88 -34C80 -72 30 -74 0 -96Z',
        wool,
        stitches(110, -40, 7) + stitches(66, -106, 1) + stitches(30, -118, 1),
      ),
    )}
    {both([102, 114, 126].map((x) => limb(`M${x} 130v22`, wool, 10)).join(''))}
  </>
);
export const knitted = onFace(woollenHair);
/**
 * Every measure hangs on r: for r 30 the inner spiral starts 15 left of the centre, with arcs of
 * radius 15 and then 7.5.
 */
const curl = ([x, y, r]: number[]) =>
  put(
    solid(puff(0, 0, r, r, 7), wool) +
      stroke(`M${-r / 2} 4a${r / 2} ${r / 2} 0 1 1 ${r / 2} ${r / 2.4}a${r / 4} ${r / 4} 0 0 1 0 ${-r / 2}`, 4, '#FFD0A8'),
    { x, y },
  );
/**
 * One side's seven curls, mirrored by both. They run from the lowest to the highest, so each
 * covers the top of the one before.
 */
const ringlets = both(
  [
    [116, 152, 30],
    [134, 104, 34],
    [138, 50, 34],
    [132, -8, 36],
    [114, -66, 38],
    [76, -110, 38],
    [28, -126, 36],
  ]
    .map(curl)
    .join(''),
);
export const curls = onFace(ringlets);

/** From her feet, y downwards. */
export const whiffs = [
  [-176, -226],
  [206, -96],
  [-160, 110],
  [150, 130],
].map(([x, y]) => [x, y + hips] as const);
/**
 * Clouds stand exactly on the whiffs points, which the scene also uses for its zones; move a point
 * there and both follow.
 */
export const smell = whiffs
  .map(([x, y]) =>
    put(
      fill(puff(0, 0, 40, 28, 7), '#B5DB62', 0.85) +
        stroke('M-16 -38q10 -12 0 -24t0 -24M14 -38q10 -12 0 -24t0 -24', 6, '#B5DB62') +
        stroke('M-14 0H20M-4 -9v18M6 -8v16M20 0l8 -8M20 0l8 8', 4, '#3F6B2A') +
        fill('M-12 -11L-30 0L-12 11Z', '#3F6B2A'),
      { x, y },
    ),
  )
  .join('');

// ---------------------------------------------------------------- on the phone, and at the gala

export const selfie = (
  <>
    {solid(box(-160, -270, 320, 540, 40), '#3B3560')}
    {inside(
      box(-142, -244, 284, 488, 22),
      fill(box(-142, -244, 284, 488, 22), '#FFC4E0'),
      person({ ...looks, ...madeUp, eyes: 'begging', hair: 'bald', hat: 'towel', crop: 'bust', y: 96, scale: 1.05 }),
      fill('M-150 90H150V250H-150Z', '#FFFFFF'),
      glint(-108, -190, 26),
      glint(110, -150, 20),
    )}
    {stroke('M-104 116H104', 10, '#FF5E8E')}
    <circle cx="104" cy="116" r="13" {...inked('#FFFFFF', 4)} />
  </>
);
export const magicButton = <circle r="46" {...inked('#FF5E8E')} /> + thing('wand', { size: 62 });

/**
 * Raised by 140 to rest on the crown of the woollen hair, whose top is at -130.
 */
const tiara = put(
  solid('M-44 0L-54 -40L-24 -22L0 -54L24 -22L54 -40L44 0Q0 -12 -44 0Z', gold) + <circle cy="-20" r="8" {...inked('#FFFFFF', 3)} />,
  { y: -140 },
);
const goldenFish =
  limb('M0 20V-30', gold, 16) +
  shape(box(-30, 18, 60, 22, 6), '#9A6240', 5) +
  solid(
    'M-56 -62Q-20 -112 30 -70L58 -92Q50 -62 58 -34L30 -54Q-20 -12 -56 -62Z',
    gold,
    dot(-32, -68, 5) + stroke('M-12 -84Q-2 -62 -12 -42', 4, '#D9962F'),
  );
/**
 * She is bald in the rig since the wool, curls and tiara come in as a slot of their own. The dress
 * is divided by 1.22 because it was drawn for the already enlarged body, and the rig would enlarge
 * it a second time.
 */
export const winner = rigOf(
  {
    ...looks,
    ...madeUp,
    face: 'laughing',
    hair: 'bald',
    top: { kind: 'undershirt', colour: gown },
    holds: { right: goldenFish },
    pose: {
      arms: [
        { to: 'aside', x: 20, y: -30 },
        { to: 'high', x: 30 },
      ],
      hands: ['open', 'fist'],
      turn: 0,
      busy: true,
    },
  },
  {
    scale: 1.22,
    names: { animation: 'idle' },
    slots: {
      dress: { bone: 'hips', svg: put(dressOf(112), { scale: 1 / 1.22 }), under: 'skull' },
      curls: { bone: 'head', y: -92, svg: woollenHair + ringlets + tiara, under: 'brows' },
    },
  },
);
