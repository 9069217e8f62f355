/** What gets the blame, each around its middle, and the scenes that it makes. */
import { around, bold, box, clear, dot, effect, fill, limb, puff, puppet, put, shape, solid, star, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';
import { dumpling } from '../cast/props';
import { cream, gas } from './funfair';

/**
 * The offset is from the middle of whatever it is added to, so each smelly thing can place its own
 * fumes.
 */
export const stink = (scale: number, x = 0, y = 0) => effect('smell', { scale, x, y });

/**
 * The knot ends at y 76 and `string` begins at 74, so the two join when both are drawn around the
 * same point, as they are in the scene.
 */
export const balloon =
  solid('M0 62C-84 20 -66 -68 0 -68S84 20 0 62Z', '#FF5C7A', stroke('M-36 -18Q-32 -44 -10 -48', 9, clear('#FFFFFF', 0.7))) +
  shape('M0 60l12 16h-24Z', '#FF5C7A', 4);
export const string = stroke('M0 74Q-22 140 0 200T8 346', 4);
/** With hardly any air left, and its string caught in his hair at 0, 0. */
export const limpBalloon =
  stroke('M0 0Q6 -34 30 -34T58 -16', 3) +
  put(
    shape('M0 4l10 -12h-20Z', '#FF5C7A', 3) +
      solid('M0 0C-4 22 -26 30 -22 52Q-16 72 4 68Q26 62 20 42C16 26 4 20 0 0Z', '#FF5C7A', stroke('M-10 44q-2 10 4 14', 4, '#FFFFFF'), 3),
    { x: 60, y: -12, turn: -16 },
  );

/**
 * `x` is the middle of the stripes and `y` the height of the first one. With `y` = -40 they fall
 * at -40, -18, 4 and 26.
 */
export const stripes = (x: number, y: number) =>
  stroke(
    times(4, (i) => `M${x - 40} ${y + i * 22}h80`),
    9,
    '#8C4BD0',
  );
const sock = solid('M-20 -50H20V14Q20 44 -10 46H-40Q-60 34 -44 18L-20 10Z', '#C6E04A', stripes(0, -40), 4);
/**
 * One drawing used twice, with opposite turns so that the pair hangs unevenly. The second is
 * painted over the first.
 */
export const socks = put(sock, { x: -18, turn: 8 }) + put(sock, { x: 30, y: 6, turn: -8 });

/**
 * Kept apart from its smell, because the jogger wears this one on her foot and needs the fumes
 * turned another way there.
 */
export const trainer =
  solid('M-52 -30Q-34 -18 -16 -34L14 -10Q56 -6 56 18H-54Z', '#FF9F3F', stroke('M-8 -14l10 -10M6 -4l10 -10', 5, '#FFFFFF')) +
  solid(box(-58, 14, 118, 16, 8), '#FFFFFF', '', 3);
export const shoe = trainer + stink(0.4, -30, -66);
export const chilli = thing('chilli', { size: 104, turn: 40 });

const clasp = (y: number) => bold(dumpling('#FFC93C'), { y, scale: 0.4 });
/**
 * The same curve twice: the narrow yellow line on top of the wide one leaves a dark rim on both
 * sides, which makes it look like a tube.
 */
const handle = stroke('M-24 -18Q0 -84 24 -18', 13) + stroke('M-24 -18Q0 -84 24 -18', 5, '#FFC93C');
export const handbag = handle + solid('M-38 -24H38L50 38H-50Z', '#E8384F') + clasp(0);
/**
 * Handle and clasp move up by 26 and 22 to fit the rounder body. It keeps the same origin as
 * `handbag`, so `swellingBag` can swap one for the other without a jump.
 */
export const fullBag =
  put(handle, { y: -26 }) + solid(oval(0, 8, 66, 58), '#E8384F', stroke('M-44 -4q4 -24 24 -32', 7, clear('#FFFFFF', 0.6))) + clasp(-22);

export const rubbish =
  solid(
    'M-10 -38L-28 -62L0 -54L26 -64L12 -38Q62 -14 56 30Q50 54 0 54T-56 30Q-60 -14 -10 -38Z',
    '#4A4468',
    stroke('M-30 -6q-10 20 -4 36M22 -14q14 16 12 34', 4, '#7A74A0'),
  ) +
  stroke('M-14 -38h28', 8, '#FFD34E') +
  thing('banana', { size: 52, x: 30, y: 22 });

export const lighter =
  solid(box(-18, -14, 36, 60, 8), '#FFC93C', '', 5) +
  shape(box(-16, -30, 32, 18, 3), '#C9CFE8', 4) +
  effect('flame', { scale: 0.26, y: -50 });
/**
 * The stick is painted first, so the body covers its upper end. The tip is at y -106, which
 * matters for what the scene may place above it.
 */
export const rocket =
  limb('M0 30V100', '#C98450', 10) +
  stroke('M-14 40q-30 6 -26 30t-24 14', 6) +
  solid(box(-26, -50, 52, 92, 5), cream, stroke('M-40 -10l80 -30M-40 24l80 -30M-40 58l80 -30', 14, '#E8384F')) +
  solid('M-38 -48L0 -106L38 -48Z', '#8C6BE0');

/**
 * The open rim is at y 0 and the point at y 66. Both ice creams build on this, so their tops must
 * start close to y 0 to sit on it.
 */
const cone = solid('M-28 0H28L0 66Z', '#F0B864', stroke('M-30 4l40 40M-6 0l26 24M30 4l-40 40M6 0l-26 24', 3, '#B57A34'), 4);
export const iceCream = put(
  cone +
    solid(
      'M-32 2Q-46 -18 -26 -24Q-32 -44 -12 -46Q-4 -56 2 -70Q26 -56 18 -44Q36 -40 28 -24Q46 -16 32 2Z',
      '#FFB3CC',
      stroke('M-26 -24Q0 -14 28 -24M-12 -46Q4 -38 18 -44', 4, '#D9709A'),
      5,
    ),
  {},
);
/** Twisted to a point, and hard as steel. */
export const hardIceCream = put(
  cone +
    solid(
      'M-34 2L0 -92L34 2Z',
      '#CDEBFA',
      stroke(
        times(4, (i) => `M-40 ${-i * 22}l80 -20`),
        5,
        '#5A7FD0',
      ),
      5,
    ),
  { turn: 180, y: -10 },
);

/**
 * Skin and flesh meet along one jagged bite. The second outline runs through the same points
 * backwards, from 32 26 to 24 -8, so a change to one edge must be made in the other or a gap
 * opens.
 */
export const potato = put(
  solid('M-62 4Q-40 -34 10 -30L30 -26L24 -8L36 2L26 14L32 26Q-30 42 -62 4Z', '#A8486A', stroke('M-30 -8l10 -2M-12 14l12 0', 4, '#6E2A48')) +
    solid('M30 -26Q70 -18 62 4Q58 24 32 26L26 14L36 2L24 -8Z', '#FFC23C', '', 4),
  { turn: -10 },
);
/**
 * Separate from the potato, so that the scene can rock the steam while the potato keeps still.
 */
export const steam = stroke('M-14 -40q-12 -14 0 -28t0 -26M22 -44q-12 -14 0 -28t0 -26', 7, clear('#FFFFFF', 0.9));

/**
 * The bit is drawn upright, then given a quarter turn and moved to y -18, the height of the shaft,
 * so that it lies in line with it.
 */
export const drill =
  solid('M-20 0H20L12 70H-26Z', '#3B3550') +
  solid(box(-36, 62, 62, 24, 7), '#FFC93C') +
  limb('M-40 -18H-96', '#C9CFE8', 15) +
  stroke('M-66 -25l-8 14M-80 -25l-8 14', 3) +
  solid('M-56 -32L-40 -44H38Q56 -20 38 8H-40L-56 -4Z', '#FFC93C', stroke('M12 -32v26M26 -32v26', 4)) +
  put(
    solid('M-30 -8L-18 -24H18L30 -8L0 28Z', '#BFF0FF', stroke('M-30 -8H30M-10 -8L0 28L10 -8M-10 -8L-6 -24M10 -8L6 -24', 3, '#4C9BE8'), 3),
    { x: -116, y: -18, turn: -90 },
  );

const fur = '#33283A';
/**
 * Exported by itself as well, because the skater shows just the tail behind her.
 */
export const skunkTail = solid(
  'M10 40C84 44 60 -14 84 -36C116 -70 60 -116 22 -84C-8 -56 34 -20 4 10Z',
  fur,
  stroke('M30 30C66 10 34 -30 52 -58Q62 -72 78 -62', 16, '#FFFFFF'),
);
/**
 * Painted from back to front: tail, legs and body before the head, so that the head covers the
 * joins. The pupils sit 3 to the right of the middle of the eyes, which gives the sideways look.
 */
export const skunk =
  skunkTail +
  limb('M-30 36V52M10 36V52', fur, 18) +
  solid(oval(-6, 20, 42, 28), fur) +
  [-68, -18].map((x) => shape(oval(x, -44, 12), '#FF9FC0', 5)).join('') +
  solid(
    'M-80 -12Q-80 -48 -44 -48T-6 -14Q-8 16 -46 18Q-80 16 -80 -12Z',
    '#4A4060',
    fill('M-54 -50h20L-44 -4Z', '#FFFFFF') + fill(oval(-46, 10, 22, 13), '#FFFFFF'),
  ) +
  [-61, -28].map((x) => dot(x, -16, 11, '#FFFFFF') + dot(x + 3, -15, 5)).join('') +
  dot(-46, 1, 6, '#FF7FA0') +
  stroke('M-53 11h14', 3);

/** The view into her stomach: a brass band. */
const bean = (x: number, y: number, turn: number, colour: string) =>
  put(
    solid('M-4 -30C28 -34 30 34 -2 32C-28 30 -14 10 -18 0C-24 -12 -24 -28 -4 -30Z', colour, '', 4) +
      [-6, 9].map((e) => dot(e, -12, 6, '#FFFFFF') + dot(e + 1, -11, 3)).join('') +
      dot(3, 8, 7),
    { x, y, turn },
  );
/**
 * The disc is the backdrop and must stay first, or it would cover the players.
 */
export const beans =
  solid(oval(0, 0, 88), '#FFD0C4') +
  bean(-44, 14, -16, '#C4503C') +
  bean(-6, -40, 4, '#8FC44A') +
  bean(6, 40, 10, '#F0C050') +
  thing('trumpet', { size: 76, x: 44, y: -12, turn: 10 });

// ---------------------------------------------------------------- their scenes

const once = (duration: number, parts: NonNullable<Parameters<typeof puppet>[0]['animations']>[string]['parts']) => ({
  animation: { duration, times: 1, parts },
});

/** It leaves her at 0, 0. */
export const cloud =
  solid(puff(-104, -10, 68, 52, 6), gas, stroke('M-104 -8q12 -2 8 -14q-10 -16 -28 -2q-12 24 14 34q34 6 44 -24', 5, '#9AAE3A'), 9) +
  stroke('M-2 -8Q-20 -14 -34 -34M0 4H-34M-2 16Q-20 20 -34 38', 6) +
  solid(puff(-70, 62, 15, 12, 5), gas, '', 4) +
  stink(0.5, -110, -98);
/**
 * Like the other rigs below, it keeps its one movement under the name `animation`. Width and
 * height both end at 0, so nothing of the cloud is left when it finishes.
 */
export const gust = puppet({
  parts: { cloud: { art: cloud } },
  animations: once(1.1, { cloud: { wide: [0.1, 1.1, 1, 1.15, 1.2, 0], tall: [0.1, 1, 1.15, 1, 1.2, 0], x: [0, 0, -8, -16, -24, -120] } }),
});

/** From her hand round the sky, onto his hair. */
export const balloonFlight = puppet({
  parts: { balloon: { art: balloon } },
  animations: once(1.5, {
    balloon: {
      x: [0, -70, 180, 470, 260, 60, 310],
      y: [0, -300, -460, -380, -250, -420, -240],
      turn: [0, -30, 80, 160, 280, 380, 520],
      wide: [1.2, 0.4],
      tall: [1.2, 0.6],
    },
  }),
});
/**
 * The joint is at the top edge of the socks, so they swing from there as if held. Turning starts
 * and ends at 0, and the fumes are a part of their own so that they rise without swinging.
 */
export const dangledSocks = puppet({
  parts: { fumes: { art: stink(0.7, 10, -100) }, socks: { art: socks, joint: [0, -50] } },
  animations: once(1.5, { socks: { turn: [0, 24, -24, 24, -24, 24, 0] }, fumes: { y: [20, -30], wide: [0.8, 1.2, 0.8, 1.2] } }),
});
/**
 * `once` has no place for a change of picture, so its result is spread out and `show` is added.
 * The last values, 70 across, -610 up and a scale of 0.8, matter to the scene: from 180, 910 they
 * lead to 250, 300, where `airborneBag` waits at the same scale.
 */
export const swellingBag = puppet({
  parts: { bag: { art: { empty: handbag, full: fullBag } } },
  animations: {
    animation: {
      ...once(1.5, {
        bag: { wide: [1, 1.4, 1.2, 1.3, 1, 0.8], tall: [1, 1.2, 1.4, 1.2, 1, 0.8], y: [0, 0, 0, -60, -330, -610], x: [0, 0, 0, 0, 20, 70] },
      }).animation,
      show: { bag: { 0: 'empty', 0.3: 'full' } },
    },
  },
});
const fly = shape(oval(-7, -9, 7, 9), '#FFFFFF', 3) + shape(oval(7, -9, 7, 9), '#FFFFFF', 3) + dot(0, 0, 8);
/**
 * Three copies, each 78 from the middle, so turning the whole picture sends them round in a ring.
 */
export const flies = around(3, put(fly, { y: -78 }));
/**
 * Height and width change against each other, tall with narrow and low with wide, which makes the
 * bag seem to flap and talk. The flies are a separate part, or they would be squashed with it.
 */
export const rudeRubbish = puppet({
  parts: { bag: { art: rubbish + stink(0.5, 0, -96) }, flies: { art: flies } },
  animations: once(1.5, { bag: { tall: [1, 1.4, 0.9, 1.4, 0.9, 1.3, 1], wide: [1.2, 1, 1.4, 1, 1.4, 1, 1.2] }, flies: { turn: [0, 500] } }),
});
/**
 * `once` isn't used here, so no number of plays is set. `hardIceCream` is already upside down with
 * its point at y 82; lifting it by 70 leaves the point at 12, just inside the crack that the scene
 * places at the origin.
 */
export const digging = puppet({
  parts: { xg22: { art: effect('dust', { scale: 0.9 }) }, cone: { art: put(hardIceCream, { y: -70 }) } },
  animations: { animation: { duration: 0.16, parts: { cone: { wide: [1, 0.6, 1], y: [0, 12, 0] }, xg22: { wide: [1, 1.2, 1] } } } },
});
export const spark = shape(star(8, 30, 0.45), '#FFD34E', 4);

/** Her answer. */
export const heartCloud = solid(
  'M0 130C-90 90 -130 60 -160 30Q-216 0 -190 -50Q-196 -110 -130 -116Q-90 -150 -44 -118Q-14 -112 0 -88Q14 -112 44 -118Q90 -150 130 -116Q196 -110 190 -50Q216 0 160 30C130 60 90 90 0 130Z',
  '#DDF08E',
  stroke('M-166 -44q0 -44 44 -50', 9, '#FFFFFF'),
  12,
);
/**
 * The right half, drawn against x 0. `peg` mirrors it for the left half, and the round pin covers
 * the place where they meet.
 */
const pegHalf = shape('M1 -20L8 -54H16L11 -16L13 12H5L7 0Z', '#2FD0B0', 3);
export const peg = pegHalf + put(pegHalf, { flip: true }) + shape(oval(0, -20, 7), '#C9CFE8', 3);
