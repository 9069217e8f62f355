/** What she owns, before and after. All stand on 0, 0, but for the clothes, which hang from it. */
import {
  animal,
  both,
  box,
  dot,
  effect,
  fill,
  limb,
  piece,
  puff,
  puppet,
  put,
  shadow,
  shape,
  solid,
  star,
  stroke,
  thicken,
  thing,
} from 'art';
import { times } from 'art/places/brush';
import { gold } from './shack';

/**
 * The scene piles up twelve of these, so any detail added here is drawn twelve times. The notes in
 * her hand in `people.tsx` are made separately and do not follow.
 */
export const bankNote = thicken(piece('bankNote', { y: 44, scale: 0.95 }), 0.6);
/**
 * The scene wraps this with a name before handing it to its nodes.
 */
export const sparkles = effect('sparkles', { scale: 0.8 });

// ---------------------------------------------------------------- the bath

export const rustyTub = (
  <>
    {shadow(140)}
    {solid(box(-100, -26, 52, 26, 3), '#C0603F')}
    {thing('books', { size: 52, x: 76, y: -20 })}
    {limb('M-108 -120V-170Q-108 -190 -84 -184L-76 -168', '#9A8F8A', 15)}
    {thing('cactus', { size: 84, x: 56, y: -146 })}
    {solid(
      'M-136 -116H136C138 -50 106 -24 80 -24H-80C-106 -24 -138 -50 -136 -116Z',
      '#C9CDBE',
      fill(puff(-88, -56, 40, 26, 7) + puff(100, -92, 30, 22, 6), '#B9683C') +
        stroke('M44 -112L30 -88L48 -72L34 -48', 5) +
        shape('M-34 -82l16 -10l14 8l10 18l-20 14l-20 -8Z', '#43293A', 4),
    )}
    {limb('M-136 -118H22M52 -118H136', '#DDDFD2', 20)}
    {thing('plaster', { size: 54, x: 42, y: -62 })}
  </>
);
export const foamBath = (
  <>
    {shadow(140)}
    {thing('flamingo', { size: 130, x: -66, y: -170, flip: true })}
    {shape(puff(0, -122, 122, 30, 13), '#FFFFFF')}
    {piece('bathtub', { colour: '#FF9FC0', scale: 0.58 })}
    {thing('bubbles', { size: 60, x: 30, y: -184 })}
  </>
);

// ---------------------------------------------------------------- the toilet; the frog has not been down for weeks

export const crackedToilet =
  shadow(62) + piece('toilet', { colour: '#CFC9A8', scale: 0.6 }) + stroke('M30 -172L18 -152L34 -138M-20 -62l12 14l-8 16', 4);
/**
 * The joint of the jet is at its foot, y -88, so stretching lifts only the top: 148 of height
 * becomes about 163, some 15 more, while the frog rises 18 in the same beat and seems to be tossed
 * by the water. Move the foot and the joint has to move too. Both parts end as they began, so the
 * loop runs on smoothly.
 */
export const fountain = puppet({
  parts: {
    jet: {
      art:
        solid('M-16 -88Q-8 -170 -22 -236H22Q8 -170 16 -88Z', '#8FD8FA', stroke('M-2 -104V-220', 5, '#FFFFFF'), 4) +
        shape(puff(0, -240, 40, 14, 8), '#DDF4FF', 5) +
        both(shape('M50 -226q14 16 6 24q-12 2 -6 -24ZM58 -184q12 16 4 22q-12 0 -4 -22Z', '#8FD8FA', 3)),
      joint: [0, -88],
    },
    frog: { art: animal('frog', { face: 'scared', scale: 0.6, y: -240 }), joint: [0, -250] },
  },
  animations: { animation: { duration: 0.6, parts: { jet: { tall: [1, 1.1, 1] }, frog: { y: [0, -18, 0], turn: [-8, 8, -8] } } } },
});
/**
 * The back comes first, then the bowl in the same size as the cracked one, then the cushion, and
 * the frog last so that it sits on top. It is the frog of the fountain at the same scale, moved
 * down from -240 to -86.
 */
export const throne = (
  <>
    {shadow(66)}
    {solid('M-56 -90V-206L-62 -250L-30 -226L0 -264L30 -226L62 -250L56 -206V-90Z', gold)}
    {piece('toilet', { colour: gold, scale: 0.6 })}
    {solid(box(-36, -170, 72, 60, 16), '#D8385A')}
    {dot(0, -222, 9, '#D8385A')}
    {animal('frog', { face: 'smug', scale: 0.6, y: -86 })}
  </>
);

// ---------------------------------------------------------------- her other dress

const hanger = stroke('M0 26V12Q14 6 8 -4Q0 -10 -6 -2M0 24L-46 46H46Z', 5);
/**
 * Hangs down from the hook at 0, 0, with y growing downwards. The shoulders reach 46 to either
 * side, as far as the hanger, so a change to one means a change to the other. The patch and the
 * star are passed as the detail of the dress itself.
 */
export const rags = (
  <>
    {hanger}
    {solid(
      'M-18 34Q0 50 18 34L46 44L62 84L50 78L44 92L34 74L46 172L28 154L16 182L2 152L-16 176L-26 150L-46 166L-34 74L-56 84L-46 44Z',
      '#B9B4CE',
      shape(box(-30, 110, 28, 26, 2), '#E8A04A', 4) + put(shape(star(5, 17, 0.6, 0.3), '#6A4238', 4), { x: 12, y: 84 }),
    )}
  </>
);
/**
 * The skirt begins at y 92 and the bodice, painted over it, ends at 98; the ribbon on that line
 * covers the seam. Sleeves are drawn once, on the right, and mirrored.
 */
export const ballGown = (
  <>
    {hanger}
    {solid(
      'M-20 92Q-62 130 -66 196Q0 216 66 196Q62 130 20 92Z',
      '#FFB0D0',
      stroke('M-60 150q20 20 40 4q20 18 40 0q20 16 40 -4M-66 180q22 20 44 4q22 18 44 0q22 16 44 -4', 6, '#FFFFFF'),
    )}
    {both(solid(puff(38, 50, 15, 14, 6), '#FFFFFF', '', 3))}
    {solid('M-30 38Q0 62 30 38L20 98H-20Z', '#FF7FB0')}
    {thing('ribbon', { size: 40, y: 98 })}
  </>
);

// ---------------------------------------------------------------- supper

export const bun = (
  <>
    {shadow(80)}
    {solid(box(-70, -84, 140, 84, 4), '#B98A58', stroke('M-70 -56H70M-70 -28H70', 4, '#7A5038') + stroke('M-52 -84V0M52 -84V0', 4))}
    {solid('M-62 -100H62Q50 -82 30 -82H-30Q-50 -82 -62 -100Z', '#BBD4E8', '', 4)}
    {solid(
      'M-42 -100C-52 -140 -22 -158 0 -164Q8 -158 16 -156Q14 -138 28 -138Q28 -124 44 -124Q46 -110 42 -100Z',
      '#FFF6E4',
      stroke('M0 -160Q-16 -150 -22 -136M0 -160Q-2 -146 0 -136', 4, '#C9AE8C') + dot(-24, -114, 6, '#9DB878') + dot(-10, -108, 4, '#9DB878'),
    )}
  </>
);
/**
 * Deliberately off its own origin, at 40, -60: the scene rocks the node, and the distance of about
 * 72 turns the rocking into a flight to and fro. Centred on 0, 0 it would merely twist on the
 * spot.
 */
export const fly = animal('fly', { scale: 0.3, x: 40, y: -60 });
/**
 * `y` is the bottom of the basket, which is 30 tall with its seam halfway up; `half` is half its
 * width.
 */
const steamer = (y: number, half: number) =>
  solid(box(-half, y - 30, half * 2, 30, 8), '#EBC47E', stroke(`M${-half} ${y - 15}H${half}`, 4, '#B98A48'), 5);
/**
 * The first basket stands on the table at y -88 and the second at -116. That step of 28 is less
 * than their height of 30, so no gap opens between them. Two dumplings lie side by side on top,
 * and the third is painted last, above and between them.
 */
export const banquet = (
  <>
    {shadow(100)}
    {solid(
      'M-98 -88H98L106 -6Q80 6 54 -4Q26 8 0 -4Q-26 8 -54 -4Q-80 6 -106 -6Z',
      '#FFFFFF',
      stroke('M-104 -66Q-52 -26 0 -66Q52 -26 104 -66', 9, gold),
    )}
    {times(2, (i) => steamer(-88 - i * 28, 48))}
    {times(3, (i) => thing('dumpling', { size: 52, x: [-22, 22, 0][i], y: [-156, -156, -182][i] }))}
    {thing('drumstick', { size: 70, x: -72, y: -112 })}
    {thing('cupcake', { size: 70, x: 74, y: -118 })}
  </>
);

/**
 * The white bandage covers y -212 to -186 and so hides the kink in the handle between -190 and
 * -206. The red band comes last, over the place where handle and bristles meet.
 */
export const broom = put(
  <>
    {limb('M0 -80V-190L10 -206L4 -290', '#C99A62', 14)}
    {shape(box(-10, -212, 28, 26, 3), '#FFFFFF', 4)}
    {solid('M-14 -96H14L46 -8L28 -26L22 0L6 -30L-6 -2L-16 -34L-44 -6Z', '#F0CB62', stroke('M-6 -80L-18 -40M8 -80L18 -40', 4, '#B98A38'))}
    {limb('M-16 -84H16', '#D8385A', 12)}
  </>,
  { turn: 5 },
);

// ---------------------------------------------------------------- the neighbour from below

export const mole = (
  <>
    {solid('M-36 0C-44 -92 44 -92 36 0Z', '#7C6C88')}
    {both(dot(14, -46, 4) + shape(puff(34, 0, 14, 8, 6), '#FFB8B8', 4))}
    {shape(box(-7, -26, 14, 14, 2), '#FFFFFF', 3)}
    {shape('M-12 -33a12 9 0 1 0 24 0a12 9 0 1 0 -24 0Z', '#FF8FA0', 4)}
  </>
);
/**
 * Built on `mole`, so changes to him carry over. The gold disc has to come first to lie behind him
 * as the rim of his hole, and the monocle is centred on his right-hand eye at 14, -46; if the eyes
 * move, it must be moved by hand.
 */
export const moleInTopHat =
  shape('M-56 0a56 17 0 1 0 112 0a56 17 0 1 0 -112 0Z', gold) +
  mole +
  thing('topHat', { size: 62, y: -86, x: 6, turn: 10 }) +
  <circle cx="14" cy="-46" r="10" fill="#FFFFFF50" stroke={gold} stroke-width="4" />;
