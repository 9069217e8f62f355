/** Instruments and furniture, drawn so that a real one and a player who poses as one look alike. */
import { around, both, box, dot, fill, limb, puff, put, shadow, shape, solid, stroke } from 'art';
import { oval, times } from 'art/places/brush';
import { brass, ebony, ivory, spruce } from './hall';

export const tin = '#D5DAEC';
const copper = '#E07F52';
export const shoes = (x: number, y: number, colour = ebony) => put(both(shape('M4 0q0-17 15-15t19 15Z', colour, 4)), { x, y });
/**
 * `y` is the floor and `long` the height at which the legs begin. `colour` applies to the legs
 * alone, as the shoes are given a fixed red. They come second and cover the legs' lower ends.
 */
export const legs = (x: number, y: number, long: number, colour = ebony) =>
  put(both(limb(`M15 ${-long}V-12`, colour, 20)) + shoes(0, 0, '#F2545B'), { x, y });
/**
 * Two lines at -4 and 4 divide a height of 24 into three fingers of 8 each.
 */
export const fingers = (x: number, y: number, skin: string) =>
  shape(box(x - 9, y - 12, 18, 24, 8), skin, 3.5) + stroke(`M${x - 8} ${y - 4}h8M${x - 8} ${y + 4}h8`, 2);

/** It stands on its point; two slits and a mouth make it look as if it sang. */
export const pipe = (x: number, tall: number, voiced = true) =>
  put(
    solid(
      `M-25 ${-tall}H25V-70L7 0H-7L-25-70Z`,
      tin,
      stroke(`M-14 ${-tall}V-72`, 5, '#FFFFFF') + stroke(`M-25 ${14 - tall}H25M-25-70H25`, 6, brass),
      6,
    ) + (voiced ? shape('M-11-98v-12a11 13 0 0 1 22 0v12Z', '#54384A', 3) + both(stroke('M5-146q6 6 12 0', 3, '#7F84A8')) : ''),
    { x },
  );

/**
 * The stem stands on the right of the head when it goes up and on the left when it goes down, as
 * in written music.
 */
export const crotchet = (x: number, y: number, up = true) =>
  fill(oval(x, y, 27, 24), '#2E2436') + stroke(up ? `M${x + 25} ${y}v-84` : `M${x - 25} ${y}v78`, 6, '#2E2436');

/**
 * A crotchet with a smaller pale oval on top. The middle is painted, not cut out, so it hides
 * whatever lies behind the note.
 */
export const minim = (x: number, y: number, up = true) => crotchet(x, y, up) + fill(oval(x, y + 1, 19, 17), '#FFF6E8');

/**
 * The cords always end at -246, however low or large the gong is, so `y - r` has to stay below
 * that height. An empty `face` is falsy and gives the plain boss, 0.3 of the radius.
 */
export const gong = (x: number, y: number, r: number, face = '') =>
  stroke(`M${x - r / 2} ${y - r + 6}L${x - r / 2} -246M${x + r / 2} ${y - r + 6}L${x + r / 2} -246`, 4, '#B8324E') +
  solid(oval(x, y, r), brass, stroke(oval(x, y, r * 0.8), 3, '#C98A2E'), 5) +
  (face || shape(oval(x, y, r * 0.3), '#FFD978', 3));

/** Around the middle of its skin. */
export const banjo = (skin: string) =>
  shape(box(-8, -130, 16, 100, 2), '#8A4A34', 4) +
  stroke('M-18-152h36M-18-138h36', 5) +
  shape(box(-12, -162, 24, 36, 6), spruce, 4) +
  around(14, dot(0, -45, 4)) +
  shape(oval(0, 0, 42), tin, 4) +
  skin +
  stroke('M-3-128V-36M3-128V-36', 1.6, ivory);
/**
 * The plain filling for the banjo. Its radius of 34 leaves a tin ring of 8 visible, and its two
 * strings carry on those of the neck at -3 and 3, down to the bridge.
 */
export const banjoSkin = shape(oval(0, 0, 34), ivory, 3) + stroke('M-3-34V18M3-34V18', 1.6) + stroke('M-12 18h24', 5);

/**
 * `skin` goes between bowl and rim, so the hoop at the front crosses whatever is drawn there. The
 * legs stand on y 0, and their spread follows `r`.
 */
export const kettle = (x: number, r: number, skin: string) =>
  put(
    shadow(r) +
      limb(`M${-r * 0.6} -50L${-r * 0.8} -4M${r * 0.6} -50L${r * 0.8} -4`, tin, 9) +
      solid(`M${-r} -100C${-r} 0 ${r} 0 ${r} -100Z`, copper, stroke(`M${-r / 2} -96v70M${r / 2} -96v70M0-96v76`, 3, '#FFD2A8'), 7) +
      skin +
      limb(`M${-r} -100Q0-84 ${r} -100`, tin, 10),
    { x },
  );
/**
 * Takes the same `r` as its kettle; otherwise the skin would not reach from rim to rim.
 */
export const kettleSkin = (r: number) => shape(oval(0, -104, r, 16), ivory, 4);

/**
 * Symmetrical around x 0 with both sides written out, so a point changed on one side, such as 52,
 * -146, needs its twin at -52, -146 changed too.
 */
const belly =
  'M0-204C46-204 58-176 52-146C38-138 38-114 58-104C78-60 62-18 0-18C-62-18-78-60-58-104C-38-114-38-138-52-146C-58-176-46-204 0-204Z';
/**
 * Not part of the bass itself. It is centred at -280 with a radius of 16, so it just overlaps the
 * neck's end at -266.
 */
export const scroll = shape(oval(0, -280, 14, 16), spruce, 4) + stroke('M0-280a4 4 0 1 1 6 4M-18-262h36', 3);
/**
 * The neck lies behind the body, the fingerboard and strings in front, and `top` over everything
 * else.
 */
export const doubleBass = (top: string) =>
  limb('M0-200V-266', '#A85F34', 15) +
  solid(belly, spruce, both(stroke('M20-128q12-4 10 14t10 26', 4)), 7) +
  fill('M-7-262H7L11-124H-11ZM-11-76H11L4-30H-4Z', ebony) +
  stroke('M-4-260L-6-76M4-260L6-76', 1.6, ivory) +
  stroke('M-15-98h30', 5, ivory) +
  top;

/**
 * `inBell` comes last and so covers the dark mouth, whose middle is at -8, -224; an empty string
 * leaves the bell open.
 */
export const tuba = (inBell: string) =>
  limb('M-38-140V-78a40 40 0 0 0 80 0V-130a22 22 0 0 0-44 0V-84', brass, 24) +
  solid('M-76-218Q-30-190-52-110H-10Q-4-180 60-218Z', brass, stroke('M-50-196q14 24 10 70', 5, '#FFF0B8'), 6) +
  times(3, (i) => limb(`M${i * 15 + 8} -140v52`, tin, 10)) +
  limb('M44-130q22-4 26-26', tin, 9) +
  shape(oval(-8, -226, 72, 52), '#FFD978', 6) +
  shape(oval(-8, -224, 47, 36), '#C98A2E', 3) +
  inBell;

/** Around the middle of its bellows. */
export const accordion = (pleats: string) =>
  solid(
    'M-44-40l11-8l11 8l11-8l11 8l11-8l11 8l11-8l11 8V40l-11 8l-11-8l-11 8l-11-8l-11 8l-11-8l-11 8l-11-8Z',
    '#FFFFFF',
    stroke(
      times(4, (i) => `M${i * 22 - 33}-50v100`),
      10,
      pleats,
    ),
    4,
  ) +
  solid(box(-72, -48, 30, 96, 8), pleats, fill('M-72-36h17v72h-17Z', ivory) + stroke('M-72-22h11M-72-8h11M-72 8h11M-72 22h11', 4), 3) +
  solid(
    box(42, -48, 28, 96, 8),
    pleats,
    times(5, (i) => dot(56, i * 15 - 30, 3.6, ivory)),
    3,
  );

/**
 * `x, y` is the middle of the rim line and `turn` pivots there, so 180 turns the dome downwards
 * without moving the cymbal.
 */
export const cymbal = (x: number, y: number, turn = 0) => put(shape('M-38 0Q-14-8-9-15H9Q14-8 38 0Q0 10-38 0Z', brass, 4), { x, y, turn });

/**
 * Buttons and tassels are spaced evenly around the middle: four from -39 to 39, nine from -52 to
 * 52. Change a count and its offset must change too.
 */
export const cushion =
  solid(
    box(-58, -16, 116, 30, 13),
    '#C8476B',
    times(4, (i) => dot(i * 26 - 39, -2, 3, '#7A2A48')),
    5,
  ) + times(9, (i) => stroke(`M${i * 13 - 52} 16v9`, 5, brass));

const icing = '#FFC2D4';
/**
 * `y` is the foot of the tier and `half` half its width. It is 58 tall, so a tier standing on
 * `tier(0, 90)` needs y -58. The cream comes last and hangs 8 over on each side.
 */
export const tier = (y: number, half: number) =>
  solid(
    box(-half, y - 58, half * 2, 58, 9),
    icing,
    fill(puff(0, y - 58, half + 8, 17, 14), '#FFFFFF') + stroke(`M${-half} ${y - 12}H${half}`, 5, '#F2789C'),
    6,
  );
/**
 * `y` is the surface the candles stand on, such as -58 on a tier whose foot is at 0. They stand at
 * -22, 0 and 22, one for each of the three colours.
 */
export const candles = (y: number) =>
  times(
    3,
    (i) =>
      limb(`M${i * 22 - 22} ${y}v-24`, ['#6FD9C0', '#FFD34E', '#8FD0F0'][i], 9) +
      shape(`M${i * 22 - 22} ${y - 50}q14 20 0 20t0-20Z`, '#FF9F3F', 3),
  );
