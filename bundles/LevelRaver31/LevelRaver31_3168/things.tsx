/** What stands in the two houses, before and after the money. */
import {
  animal,
  bold,
  both,
  box,
  colours,
  dot,
  effect,
  fill,
  inked,
  limb,
  piece,
  puff,
  put,
  shadow,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import { times } from 'art/places/brush';

/**
 * Ties the money to what it buys: the envelopes, the suitcase clasps and the mother's new sofa and
 * table share it.
 */
const gold = '#FFC93E';
/**
 * Shared by the ball of yarn and the knitting, so that one visibly becomes the other.
 */
export const wool = '#FF7A45';

// ---------------------------------------------------------------- money

export const envelope =
  solid(box(-58, -34, 116, 68, 7), '#F0384A', stroke('M22 -34L44 0L22 34', 4, gold), 5) +
  <circle cx="-10" r="19" {...inked(gold, 4)} /> +
  shape(box(-16, -6, 12, 12, 1), '#F0384A', 3);
/**
 * Each envelope is first pushed 44 to the right and then turned about the origin, so the three
 * spread from one common point like cards in a hand. They are 28 degrees apart, and the middle
 * one, at -98, points almost straight up.
 */
export const fanOfEnvelopes = [-126, -98, -70].map((turn) => put(put(envelope, { x: 44 }), { turn, scale: 0.9 })).join('');
export const note = piece('bankNote', { scale: 0.62, y: 30 });

// ---------------------------------------------------------------- the quay

export const suitcase = (
  <>
    {limb('M-28 -52V-76H28V-52', '#6B4630', 14)}
    {solid(box(-88, -56, 176, 120, 16), '#C9793F', stroke('M-52 -60V70M52 -60V70', 14, '#7A4A30'))}
    {both(shape(box(41, -10, 22, 24, 4), gold, 4))}
    {thing('ribbon', { size: 64, y: 2 })}
  </>
);
/**
 * The instrument is placed relative to the duck and joined to it before both are moved, so one x
 * shifts the whole player. All are drawn before the hull, which then hides their feet.
 */
const bandsman = (x: number, instrument: string) =>
  put(animal('duck', { scale: 0.8, face: 'laugh', flip: true }) + instrument, { x, y: -36 });
/** The groom has sent what he has: a punt, and a band. */
export const weddingBoat = (
  <>
    {bandsman(-86, thing('trumpet', { size: 84, x: -52, y: -70, flip: true }))}
    {bandsman(20, thing('topHat', { size: 60, x: -10, y: -146 }))}
    {bandsman(124, thing('drum', { size: 70, x: -14, y: -36 }))}
    {solid(
      'M-170 -66Q0 -24 200 -62Q180 14 110 14H-70Q-140 10 -170 -66Z',
      '#B9743C',
      stroke('M-160 -40q42 52 84 10q44 44 88 0q44 44 88 0q44 36 88 -12', 13, '#E0384A'),
    )}
    {thing('ribbon', { size: 66, x: 12, y: -24 })}
    {stroke('M-130 16q24 14 48 0t48 0t48 0t48 0t48 0t48 0', 7, '#E4FBFF')}
    {effect('notes', { x: -140, y: -190, scale: 0.5 })}
  </>
);
const dish = solid('M-44 -24H44Q38 4 0 4T-44 -24Z', '#F4FAFF', stroke('M-44 -14H44', 5, colours.blue), 4);
/**
 * Looks untidy but is the same each time. The sideways shift goes -6, 8, 1 and then repeats, the
 * tilt alternates between -5 and 5, and each dish sits 19 above the one before.
 */
const dishes = (count: number) => times(count, (i) => put(dish, { x: ((i * 5) % 3) * 7 - 6, y: -i * 19, turn: (i % 2) * 10 - 5 }));
/**
 * Takes half the width of the rim. The base is 16 narrower on each side, so half has to be well
 * above that. The number of foam bubbles grows with the width: 72 gives 10 and 170 gives 24.
 */
const tub = (half: number) =>
  shape(puff(0, -60, half - 12, 16, Math.round(half / 7)), '#FFFFFF', 4) +
  solid(
    `M${-half} -58H${half}L${half - 16} 0H${16 - half}Z`,
    '#C98A58',
    stroke(`M${-half} -38H${half}M${-half} -16H${half}`, 5, '#7A4A30'),
  );
/**
 * The pile comes before the tub, so the rim at -58 covers the foot of the lowest dish, which
 * stands at -52. The eleventh dish ends up at -242.
 */
export const washingUp = shadow(80) + put(dishes(11), { y: -52 }) + tub(72);
/**
 * Elements are strings of markup here, which is why they can be joined with + like the results of
 * shape and put.
 */
export const plate = <circle r="46" {...inked('#F4FAFF')} /> + <circle r="28" fill="none" stroke={colours.blue} stroke-width="5" />;
/** Somebody has to do the dishes now. */
export const behindBars = (
  <>
    {put(dishes(7), { y: -66, scale: 0.85 })}
    {put(tub(170), { y: -4 })}
    {limb('M-176 -424V-6M0 -424V-190M176 -424V-6M-88 -424V-376M88 -424V-376M-178 -420H178M-178 -378H178', '#6A7090', 15)}
    {thing('lock', { size: 70, y: -356 })}
  </>
);

// ---------------------------------------------------------------- Mother's parlour

export const oldSofa =
  piece('sofa', { scale: 0.48, colour: '#A89A80' }) + put(shape(box(-18, -14, 36, 28, 3), '#D9A441', 4), { x: 40, y: -92, turn: 12 });
/**
 * The gold back comes first, so that the seat covers its lower edge, and the studs come last to
 * stay on top.
 */
export const loudSofa =
  solid('M-90 -116Q-70 -170 -30 -146Q0 -200 30 -146Q70 -170 90 -116Z', gold) +
  piece('sofa', { scale: 0.52, colour: '#F0508F' }) +
  [-70, -30, 30, 70].map((x) => dot(x, -102, 5, gold)).join('');
export const oldTable = piece('table', { scale: 0.34, colour: '#8A6A50' }) + thing('thermos', { size: 66, x: -34, y: -96 });
export const loudTable =
  piece('table', { scale: 0.36, colour: gold }) +
  thing('champagne', { size: 70, x: -40, y: -104 }) +
  thing('gem', { size: 50, x: 30, y: -92 });

/** Two strips of paper, crossed, with the red stamp. */
export const seal =
  [-34, 34]
    .map((turn) => put(shape(box(-62, -12, 124, 24, 2), '#FFFDF2', 4) + stroke('M-50 0h24M26 0h24', 5, '#5A4A70'), { turn }))
    .join('') + <circle r="15" fill="none" stroke="#E0384A" stroke-width="6" />;
/**
 * Made from the loud sofa and not the old one, since the seal comes after the spending. Any change
 * to that sofa shows up here too.
 */
export const sealedSofa = bold(loudSofa, 0.6) + bold(seal, { scale: 0.7, y: -56 });
export const sealedFur = thing('coat', { size: 130 }) + shape(puff(0, -44, 40, 14, 9), '#FFF4FA', 4) + bold(seal, { scale: 0.8, y: 14 });
/**
 * Drawn upside down: the block lies above the origin and the handle runs down from it.
 */
export const stamp = limb('M0 16V-30', '#7A4A30', 20) + solid(box(-40, -66, 80, 36, 6), '#E0384A');
/**
 * Centred on its origin, unlike the furniture: the curved bottom reaches 32 below it and the lid
 * 34 above.
 */
export const tin =
  solid('M-24 -26V26Q0 38 24 26V-26Z', '#C3CADB', fill('M-24 -14H24V22H-24Z', '#6CC3F5') + fill(puff(0, 5, 13, 6, 6), '#FFFFFF'), 3) +
  <ellipse cy="-26" rx="24" ry="8" {...inked('#EAEFF8', 5)} />;
export const sealedBox = piece('crate', { scale: 0.6 }) + bold(seal, { scale: 0.7, y: -46 });
/**
 * Three, two and one. Taking 32 from each y sets the round bottoms on the line, so the lowest row
 * stands on 0. Rows are 58 apart but a tin is 66 high, so each upper tin overlaps the lids below
 * by 8. The list has to run from the bottom up for that.
 */
export const tins = [
  [-52, 0],
  [0, 0],
  [52, 0],
  [-26, -58],
  [26, -58],
  [0, -116],
]
  .map(([x, y]) => put(tin, { x, y: y - 32 }))
  .join('');

// ---------------------------------------------------------------- the duck farm

export const broom =
  limb('M0 -110V40', '#B9784A', 15) +
  solid(
    'M-16 34H16L44 112Q0 126 -44 112Z',
    '#F2C65A',
    stroke('M-12 60L-22 120M0 60V124M12 60L22 120', 3, '#B98A30') + stroke('M-24 50H24', 8, colours.red),
  );
export const spatula =
  limb('M0 -20V18', '#C3CADB', 8) +
  limb('M0 -54V-18', colours.red, 17) +
  dot(0, -52, 4) +
  solid(box(-28, 12, 56, 58, 12), '#E2E8F4', stroke('M-13 28V54M0 28V54M13 28V54', 6, '#5A4A48'), 4);
/**
 * The origin is in the handle and the pan reaches out to 134, so turning it swings the pan about
 * the grip.
 */
export const pan =
  limb('M-10 0H40', '#6B4630', 14) +
  solid('M34 -14H134Q126 20 84 20T34 -14Z', '#5E5878') +
  thing('egg', { size: 40, x: 70, y: -44, turn: -20 }) +
  thing('egg', { size: 40, x: 106, y: -62, turn: 30 });
/**
 * Needles and loose end come first and the ball covers them, which makes them look stuck in it.
 */
export const yarn =
  stroke('M-44 -44L20 10M44 -48L-16 12', 7) +
  stroke('M26 26q30 18 36 -4', 6, wool) +
  solid(
    'M-38 0a38 38 0 1 0 76 0a38 38 0 1 0 -76 0Z',
    wool,
    stroke('M-36 -14Q0 -20 30 24M-38 4Q-6 0 14 36M-20 -34Q20 -26 38 6', 4, '#C4502A'),
  );
export const knitting =
  stroke('M-70 -110L30 -60M70 -110L-30 -60', 7) +
  solid(box(-44, -74, 88, 110, 8), wool, stroke('M-50 -46H50M-50 -14H50M-50 18H50', 12, '#FFD34E'));
export const rubbish =
  effect('dust', { scale: 0.8, colour: '#9A8470' }) +
  thing('feather', { size: 56, x: -40, y: -40 }) +
  thing('boot', { size: 60, x: 30, y: -34, turn: 30 }) +
  effect('smell', { scale: 0.36, y: -84 });

export const duckling = animal('chick', { scale: 0.6, face: 'angry', flip: true });

export const straw = (
  <>
    {solid(
      'M-112 0L-120 -30L-100 -28L-108 -58L-80 -48L-70 -72L-44 -56L-10 -70L20 -56L56 -70L72 -50L104 -58L98 -30L120 -26L108 0Z',
      '#EBC560',
      stroke('M-80 -30l24 -10M-30 -20l30 -14M30 -34l30 8M60 -14l26 -10', 4, '#B98A30'),
    )}
    {solid(box(-104, -84, 62, 34, 14), '#E8DCC8')}
    {solid('M-26 -70H86L94 -14L60 -24L34 -10L4 -24L-30 -14Z', '#8E9CB4', shape(box(10, -58, 30, 24, 2), '#C9694A', 3))}
  </>
);
const nest = solid(
  'M-46 -22L-30 -14L-22 -24L-6 -14L8 -24L20 -14L34 -24L46 -20Q44 12 0 12T-46 -22Z',
  '#EBC560',
  stroke('M-30 -4l22 6M4 0l26 -8', 3, '#B98A30'),
  4,
);
/**
 * With the bed at 176 in the scene, -84 puts the nest at 92, exactly below the duck.
 */
export const bed =
  piece('bed', { scale: 0.42, colour: '#F2545B' }) + thing('teddy', { size: 60, x: 10, y: -100 }) + put(nest, { x: -84, y: -66 });
/**
 * Only the table is tilted, the bricks stay level. They span 44 to 90 across and up to 34 above
 * the floor, which is what the scene's bricks zone at [66, 16] is centred on. Move both together.
 */
export const wonkyTable =
  put(piece('table', { scale: 0.42, colour: '#D8C4A4' }), { turn: 3 }) +
  solid(box(44, -16, 46, 20, 3), '#C9694A') +
  solid(box(48, -34, 42, 19, 3), '#C9694A');
/**
 * The last two digits of the stripe colour make it half transparent, so the white cloth shines
 * through.
 */
export const table =
  piece('table', { scale: 0.44 }) +
  solid(
    'M-92 -88H92L96 -46Q0 -28 -96 -46Z',
    '#FFFFFF',
    stroke('M-60 -90V-30M-20 -90V-30M20 -90V-30M60 -90V-30M-100 -66H100', 12, '#F2545B88'),
    3,
  );
export const splat =
  shape(
    'M-40 -4Q-44 -26 -16 -24Q6 -40 26 -22Q52 -20 42 4Q44 34 32 34Q24 34 22 16Q4 20 -6 16Q-8 44 -20 42Q-28 40 -26 14Q-40 10 -40 -4Z',
    '#FFFFFF',
    4,
  ) + <circle cy="-6" r="14" {...inked('#FFB52E', 4)} />;
/**
 * The third egg sits at -35, halfway between the two it rests on. The noodles come last and
 * overlap the plate.
 */
export const meal =
  <ellipse cx="-34" cy="-4" rx="46" ry="11" {...inked('#F4FAFF', 5)} /> +
  [
    [-54, -22],
    [-16, -22],
    [-35, -46],
  ]
    .map(([x, y]) => thing('egg', { size: 40, x, y }))
    .join('') +
  thing('noodles', { size: 72, x: 46, y: -30 });
