/** Sixteen tokens of love, each around 0, 0. What was dear glitters. */
import { around, both, box, colours, dot, fill, glint, inked, limb, put, shape, solid, star, stroke, thing } from 'art';
import { digits } from 'art/things/digits';

/**
 * Shared by the gifts, the ribbon of the heart box and the second colour of his suit; a change
 * here shows in all of them.
 */
export const gold = '#FFCB3D';
/**
 * The heart box draws this twice, as base and as lid. The 78 on either side belongs to control
 * points; the heart itself is narrower.
 */
export const heart = 'M0 44C-78 -6 -44 -62 0 -26C44 -62 78 -6 0 44Z';
/**
 * Drawn first in both garments, so that the cloth covers its foot at -62 and only the hook shows.
 */
const hanger = stroke('M0 -62V-76Q12 -80 8 -90Q0 -96 -7 -88', 5);
/**
 * Leaf, petals and centre, in that order, or the petals would cover the yellow. The jacket uses it
 * at 0.85 and the figure of him at the end at 1.3, so the flowers match.
 */
export const peony = (x: number, y: number, scale = 1) =>
  put(dot(13, 11, 7, '#2FA85B') + around(5, dot(0, -8, 7, '#FFB3CE')) + dot(0, 0, 5, colours.yellow), { x, y, scale });

// ---------------------------------------------------------------- from him

export const bouquet = (
  <>
    {thing('carrot', { size: 70, x: 28, y: -34, turn: -20 })}
    {thing('corn', { size: 64, x: -30, y: -34, turn: -50 })}
    {thing('broccoli', { size: 70, y: -22, turn: -30 })}
    {solid(
      'M-50 -14L0 6L50 -14L12 48L22 68H-22L-12 48Z',
      '#EDE7DA',
      stroke('M-34 4L-8 14M-26 16L-8 24M8 14L34 4M8 24L26 16', 4, '#9D99AB'),
    )}
    {both(shape('M0 46L24 34V58Z', colours.red, 5))}
  </>
);

/**
 * The red field is 9 narrower on each side than the gold one beneath, which leaves a border. Both
 * start at -62, where the pole covers the upper edge.
 */
export const banner = (
  <>
    {stroke('M-36 -66L0 -94L36 -66', 4)}
    {shape('M-42 -62H42V56L0 86L-42 56Z', gold)}
    {shape('M-33 -62H33V48L0 72L-33 48Z', '#D2323F', 3)}
    {limb('M-48 -64H48', '#B9784A', 10)}
    {put(fill(star(5, 22), gold), { y: -28 })}
    {fill('M-20 14H-11V40H-20ZM-8 14L0 -2Q10 -2 6 12H20Q24 26 17 40H-8Z', gold)}
  </>
);

/** A large nut, with a spot of rust. */
export const looseBracelet = (
  <>
    <path d="M-42 0L-21 -37H21L42 0L21 37H-21ZM-24 0A24 24 0 1 0 24 0A24 24 0 1 0 -24 0Z" fill-rule="evenodd" {...inked('#B4BBCC')} />
    {dot(-14, 29, 4, '#B8683A')}
    {stroke('M-33 -4L-19 -28', 4, '#FFFFFF')}
  </>
);
/** The same round her wrist, which hides a piece of its far side. */
export const bracelet = (
  <>
    {shape('M-18 -32H-30L-56 -2L-28 28H28L56 -2L30 -32H18V-19Q36 -14 36 -3Q34 14 0 14T-36 -3Q-36 -14 -18 -19Z', '#C9CFDE', 5)}
    {shape('M-56 -2L-28 28H28L56 -2V14L28 44H-28L-56 14Z', '#8F96A8', 5)}
    {stroke('M-28 28V44M28 28V44', 4)}
    {dot(12, 36, 4, '#B8683A')}
  </>
);

/**
 * The straps come first and start inside the cloth, which hides their ends. The checks run to 50
 * on each side where the cloth reaches 42 at most, so they meet its edge everywhere.
 */
export const apron = (
  <>
    {stroke('M-20 -40Q0 -96 20 -40M-36 -2Q-56 6 -50 34M36 -2Q56 6 50 34', 6)}
    {solid(
      'M-22 -44H22Q22 -10 38 -6L42 62Q0 72 -42 62L-38 -6Q-22 -10 -22 -44Z',
      '#FFE07A',
      stroke('M-50 -22H50M-50 4H50M-50 52H50M-14 -50V70M14 -50V70', 8, '#F7A94A'),
    )}
    {shape('M-20 14H20V30Q0 50 -20 30Z', '#FFFFFF', 4)}
  </>
);

/**
 * The foil is drawn over the bar, with its torn edge between 8 and 16. The turn is applied to the
 * whole, so bar and foil tilt together.
 */
export const chocolate = put(
  <>
    {solid('M-28 -40H-8Q-8 -24 6 -26Q8 -10 20 -14Q22 -6 28 -6V44H-28Z', '#7A4630', stroke('M0 -26V20M-28 -16H8M-28 4H28', 4, '#4F2A22'))}
    {shape('M-31 14L-16 8L-4 16L12 8L31 14V46H-31Z', '#D9DEEA', 5)}
  </>,
  { turn: -12 },
);

/**
 * The seams come after the flowers and run across them, as on printed cloth; the collar lies over
 * everything.
 */
export const jacket = (
  <>
    {hanger}
    {solid(
      'M-16 -64H16L42 -50L56 24L38 28L36 50H-36L-38 28L-56 24L-42 -50Z',
      '#E63946',
      [
        [-22, -32],
        [22, -20],
        [-20, 8],
        [18, 26],
        [-48, 4],
        [46, -8],
      ]
        .map(([x, y]) => peony(x, y, 0.85))
        .join(''),
    )}
    {stroke('M0 -56V50M-36 -14L-38 28M36 -14L38 28', 4)}
    {shape('M-18 -68H18L14 -52H-14Z', '#2FA85B', 5)}
  </>
);

/** Worn down to a stub, in a tube that is held together by a plaster. */
export const lipstick = (
  <>
    {shape('M-13 -8V-30L-4 -24L3 -36L13 -28V-8Z', '#E0364F', 5)}
    {shape(box(-17, -10, 34, 18, 3), '#D9DEEA', 5)}
    {solid(box(-21, 6, 42, 42, 5), '#8CC46B')}
    {put(shape(box(-26, -7, 52, 15, 6), '#F3CFA0', 3), { y: 27, turn: -16 })}
  </>
);
/** Its cap pretends to be a fine new lipstick. */
export const cap = (
  <>
    {solid('M-15 -8V-34Q-15 -42 -6 -47L9 -55Q15 -57 15 -48V-8Z', '#F0304C', stroke('M-6 -34V-16', 5, '#FFB3C0'), 4)}
    {shape(box(-19, -12, 38, 22, 3), '#FFF3B8', 5)}
    {solid(box(-24, 8, 48, 42, 5), gold, stroke('M-13 18V40', 6, '#FFF3B8'), 4)}
  </>
);

/**
 * The 0 on the star is the price this gift has on his bill. It has to stay within reach of
 * `sticker`, which covers it in the scene: the star spans -17 to 37, the sticker -20 to 42.
 */
export const flask = (
  <>
    {limb('M26 -16Q54 -16 52 8T26 32', '#8F96A8', 8)}
    {shape(box(-22, -58, 44, 26, 8), '#C3C9D6')}
    {solid(box(-30, -36, 60, 92, 12), '#4FB6C8')}
    {put(shape(star(10, 27, 0.78), '#FFF3DC', 3), { y: 10 })}
    {digits(0, { y: 10, scale: 0.65, colour: '#D2323F' })}
  </>
);
/**
 * Lies at the same spot as the flask and is slid off downwards, as its arrow shows. The white
 * corner is the peeling edge.
 */
export const sticker = (
  <>
    {shape('M-29 -20H10L29 0V42H-29Z', gold, 4)}
    {thing('gem', { size: 28, x: -8, y: 2 })}
    {stroke('M-10 23L0 33L10 23', 5)}
    {shape('M10 -20L29 0Q14 6 4 2Q4 -10 10 -20Z', '#FFFFFF', 4)}
  </>
);

// ---------------------------------------------------------------- from her

export const deed = (
  <>
    {solid(box(-38, -48, 76, 96, 6), '#B8243A', stroke(box(-29, -39, 58, 78, 3), 3, gold))}
    {fill('M0 -28L24 -4H17V16H5V2H-5V16H-17V-4H-24Z', gold)}
    {stroke('M-16 27H16', 4, gold)}
    {glint(36, -42, 15)}
  </>
);

/**
 * Skirt before bodice before bow: each hides the upper end of the one below. It hangs from the
 * same hook as the jacket, so both fit the wardrobe's rail.
 */
export const dress = (
  <>
    {hanger}
    {both(<circle cx="26" cy="-52" r="14" {...inked('#FFC4DC', 5)} />)}
    {solid(
      'M-15 -12Q-58 20 -56 84Q-38 98 -20 88Q0 100 20 88Q38 98 56 84Q58 20 15 -12Z',
      '#FF9CC4',
      stroke('M-56 34Q-28 60 0 34Q28 60 56 34M-58 62Q-28 86 0 62Q28 86 58 62', 6, '#FFFFFF'),
    )}
    {solid('M-22 -62Q0 -48 22 -62L15 -10H-15Z', '#FF9CC4')}
    {both(shape('M0 -10L18 -19V0Z', gold, 4))}
    {glint(-42, 10, 15)}
    {glint(40, 70, 12)}
  </>
);

/**
 * Also the colour of his trousers and jacket in couple.tsx. The suit is dragged off him, so what
 * he wears and what is carried away must match.
 */
export const suitBlue = '#3556B8';
export const suit = (
  <>
    {solid('M-22 -62H22L60 -48L80 48L56 54L52 66H-52L-56 54L-80 48L-60 -48Z', suitBlue)}
    {shape('M-22 -62H22L0 8Z', '#FFFFFF', 5)}
    {shape('M0 -56L8 -44L0 2L-8 -44Z', gold, 4)}
    {stroke('M0 8V66M-50 -14L-56 54M50 -14L56 54M-22 -62L-32 -30L0 8L32 -30L22 -62', 5)}
    {glint(58, -46, 15)}
  </>
);

/**
 * The label is wider than the bottle on both sides, so it leaves no strip of glass at the edge.
 * Label, crown and glint all tilt with the bottle.
 */
export const wine = put(
  <>
    {solid(
      'M-8 -52H8V-26Q21 -18 21 -2V46Q0 52 -21 46V-2Q-21 -18 -8 -26Z',
      '#8E2345',
      fill('M-24 2H24V34H-24Z', '#FFF3DC') + fill('M-12 -56H12V-32H-12Z', gold),
    )}
    {fill('M-12 26L-14 10L-6 17L0 7L6 17L14 10L12 26Z', '#E0A020')}
    {glint(24, -22, 13)}
  </>,
  { turn: 24 },
);

/**
 * The wall starts at -8 and 54 to each side, exactly where the upper ellipse is widest, so the two
 * join. The brushes come first and stick out from under it.
 */
export const robot = (
  <>
    {stroke('M-40 22L-62 26M-40 22L-56 36M-40 22L-40 38M40 22L62 26M40 22L56 36M40 22L40 38', 4)}
    {solid('M-54 -8V10C-54 40 54 40 54 10V-8Z', '#55508F')}
    <ellipse cy="-8" rx="54" ry="24" {...inked('#F7F7FF')} />
    <ellipse cy="-13" rx="15" ry="8" {...inked('#6FD9C0', 4)} />
    {both(stroke('M8 24Q13 17 18 23', 4, '#8FF5DC'))}
    {glint(44, -28, 15)}
  </>
);

const trainer = (
  <>
    {solid('M-40 -34L-14 -28L-6 -36Q6 -10 36 -4Q50 0 48 14H-42Z', '#FF7A3D', fill('M20 -10H60V16H14Z', '#FFFFFF') + dot(-24, -6, 9, gold))}
    {stroke('M-8 -18L2 -24M0 -9L10 -15', 5, '#FFFFFF')}
    {shape(box(-45, 10, 96, 15, 7), '#FFFFFF', 5)}
  </>
);
/**
 * One shoe drawn twice, 16 across and 32 down apart; the second stands in front. The glint comes
 * last so that neither shoe covers it.
 */
export const trainers = put(trainer, { x: 8, y: -16 }) + put(trainer, { x: -8, y: 16 }) + glint(46, -34, 15);

/**
 * The body goes over ring and blade and hides both joints: the ring reaches down to -22 where the
 * body starts at -24, and the blade starts at 28 where the body ends at 32.
 */
export const carKey = (
  <>
    <circle cy="-36" r="14" {...inked('none', 5)} />
    {shape('M-7 28V58L0 64L8 56V50H3V44H8V28Z', '#D9DEEA', 4)}
    {solid(box(-25, -24, 50, 56, 16), '#33304F')}
    {fill('M-18 10V2L-11 0L-6 -9H7L12 0L18 2V10Z', gold)}
    {both(dot(10, 11, 5, '#FFFFFF'))}
    {glint(28, -20, 13)}
  </>
);

/**
 * The screen's reflection is as wide as the screen itself, 17 to each side, so its slanted ends
 * stop at the frame.
 */
export const phone = (
  <>
    {shape(box(-23, -42, 46, 84, 9), gold, 5)}
    {fill(box(-17, -35, 34, 68, 5), '#5FC8F5')}
    {fill('M-17 10L17 -26V-8L-17 28Z', '#FFFFFF', 0.5)}
    {stroke('M-5 -32H5', 4)}
    {glint(22, -38, 12)}
  </>
);

// ---------------------------------------------------------------- on the bills

/** A line of a bill: the gift in small, and its price. */
const entry = (gift: string, size: number, price: number) => ({
  density: 2,
  art: (
    <>
      {put(gift, { x: -88, scale: 30 / size })}
      {digits(price, { x: 100 - String(price).length * 8.7, scale: 0.54, colour: price < 1000 ? '#2F4FA8' : '#C92F4B' })}
    </>
  ),
});

/**
 * The keys become the names of the rows, in this order. Two gifts cost 88, so the second needs
 * `_2`, or it would replace the first. `size` is the gift's rough extent: the bouquet's 125 gives
 * a scale of 0.24. A price moves left by 8.7 per digit, so 20 stands at 82.6 and 100 at 73.9.
 * Altogether his come to 361.
 */
export const hisEntries = {
  '#j20': entry(bouquet, 125, 20),
  '#j5': entry(banner, 150, 5),
  '#j50': entry(looseBracelet, 90, 50),
  '#j10': entry(apron, 125, 10),
  '#j88': entry(chocolate, 90, 88),
  '#j88_2': entry(jacket, 125, 88),
  '#j100': entry(lipstick, 85, 100),
  '#j0': entry(flask, 110, 0),
};
/**
 * From 1000 upwards a price turns red, which here is all of them, while his stay blue. The seven
 * digits of the deed put its price at 39.1. The wine has the `_2` although it stands above the
 * phone, so the names do not follow the order of the rows. Altogether hers come to 5531000.
 */
export const herEntries = {
  '#j5000000': entry(deed, 100, 5000000),
  '#j3000': entry(dress, 160, 3000),
  '#j5000': entry(suit, 135, 5000),
  '#j10000_2': entry(wine, 95, 10000),
  '#j2000': entry(robot, 95, 2000),
  '#j1000': entry(trainers, 100, 1000),
  '#j500000': entry(carKey, 100, 500000),
  '#j10000': entry(phone, 88, 10000),
};
