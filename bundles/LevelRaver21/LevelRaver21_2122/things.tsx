/** The furniture, before and after. All stand on 0, 0. */
import { around, both, box, dot, fill, limb, put, shape, solid, stroke, thicken, thing } from 'art';
import { discs, halo, oval, times } from 'art/places/brush';
import { cyan, red, steel, tape, yellow } from './ship';

/**
 * Draws the spanner and, in a worn and a better form, the chair, table, meal, toilet and the
 * mouse's wheel. Each piece is SVG text with later parts in front, and the scene puts both forms
 * of a piece on one spot, so their heights have to agree with the seats, plates and figures placed
 * on them there.
 */
const wood = '#D0A468';

export const spanner = thicken(
  put(
    solid(
      'M-44 -11H40Q46 -30 70 -28Q82 -26 88 -14H64V14H88Q82 26 70 28Q46 30 40 11H-44Q-52 26 -68 24Q-88 20 -88 0T-68 -24Q-52 -26 -44 -11Z',
      '#FFC840',
      stroke('M-34 0H30', 5, '#D08C20'),
      5,
    ) + shape(oval(-66, 0, 9), '#74709C', 4),
    { turn: -10 },
  ),
  0.5,
);

/**
 * The right leg stops at y -40; the tin under it, 36 high and centred on the same x of 78, fills
 * the gap to the floor.
 */
export const oldChair =
  limb('M-78 -4V-190M78 -40V-150l-8 -14M-78 -172H-30M-78 -128H78M-78 -40H78', wood, 15) +
  solid(box(-92, -92, 184, 22, 5), wood) +
  tape(-78, -60) +
  solid(box(56, -36, 44, 36, 4), steel, fill('M56 -26H100V-10H56Z', red), 3);
/**
 * The armrests are given for one side and doubled by both. They come last, in front of the seat.
 */
export const captainsChair =
  solid('M-60 0L-22 -30V-70H22V-30L60 0Z', steel) +
  solid(box(-78, -270, 156, 200, 44), red, stroke('M-40 -260V-80M40 -260V-80', 4, '#B83040')) +
  solid(box(-92, -104, 184, 46, 20), red) +
  both(
    stroke('M92 -116l6 -26', 7) +
      shape(oval(99, -148, 11), yellow, 4) +
      solid(box(72, -120, 42, 50, 12), '#FFFFFF', dot(93, -98, 7, cyan), 4),
  );

export const crateTable =
  solid(box(-66, -76, 132, 76, 3), '#B88850', stroke('M-66 -50H66M-66 -24H66M-60 -72L60 -4', 4, '#805830')) +
  solid(box(-84, -88, 168, 16, 3), wood, '', 3);
/**
 * The top is at -90, 2 higher than the crate's, so the same plate spot serves both tables.
 */
export const hoverTable =
  halo(0, -8, 70, cyan, 0.9, 22) +
  solid('M-30 -70H30L10 -20H-10Z', steel) +
  solid(box(-86, -90, 172, 24, 12), '#FFFFFF', stroke('M-86 -72H86', 6, red));
/** Moon rock, with a fork bent on it. */
export const moonRock =
  solid(
    'M-44 -8L-50 -36L-24 -62L16 -64L44 -40L42 -8Z',
    '#C0BCD8',
    fill(
      discs([
        [-20, -38, 9],
        [16, -28, 11],
        [8, -52, 5],
      ]),
      '#8884B4',
    ),
  ) +
  limb('M34 -84l8 -16l26 -6M14 -64L20 -86L46 -76L38 -52M32 -80L26 -58', '#E8ECF4', 8) +
  thing('tooth', { size: 30, x: -58, y: -24, turn: -20 }) +
  shape('M-68 -12H68Q54 2 34 2H-34Q-54 2 -68 -12Z', '#FFFFFF', 4);
export const dinner =
  thing('noodles', { size: 84, x: -36, y: -38 }) +
  thing('burger', { size: 66, x: 44, y: -30 }) +
  thing('dumpling', { size: 44, x: 20, y: -88, turn: 20 });

/**
 * Cistern and pan for both toilets; the extra drawing goes on the cistern only.
 */
const bowl = (colour: string, more: string) =>
  solid(box(-48, -118, 40, 70, 8), colour, more, 4) + solid('M-48 -58H48Q46 -24 18 -20L26 0H-36L-30 -26Q-48 -34 -48 -58Z', colour, '', 5);
/**
 * The water comes first, so that the bowl and the seat cover its foot at y -58.
 */
export const oldToilet =
  shape('M0 -58Q-6 -100 8 -116Q-14 -130 6 -138Q20 -156 34 -138Q56 -130 34 -116Q42 -96 36 -58Z', '#8CD8FF', 4) +
  bowl('#E0DCC8', stroke('M-24 -118l-8 20l10 12', 3)) +
  limb('M-12 -60H48', '#A07850', 10);
export const newToilet =
  bowl('#FFFFFF', dot(-28, -100, 5, red) + dot(-28, -84, 5, cyan)) + limb('M-12 -62H48', yellow, 13) + thing('star', { size: 28, y: -38 });

/**
 * The legs meet at 0, -62, and the scene hangs the wheel's centre there. A change of height needs
 * the same change in the wheel's position.
 */
export const wheelStand =
  limb('M-40 -2L0 -62L40 -2', steel, 10) +
  halo(0, -62, 84, yellow, 0.7) +
  stroke('M40 -4H64V-104', 4) +
  thing('bulb', { size: 40, x: 64, y: -120 });
/**
 * Drawn around its axle, with spokes as long as the rim's radius of 54. Eight equal spokes look
 * alike after each eighth of a turn; the white dots at top and bottom tell the positions apart.
 */
export const wheel =
  around(8, stroke('M0 0V-54', 3, '#8884B4')) + limb(oval(0, 0, 54), '#48D070', 10) + times(2, (i) => dot(0, i ? 54 : -54, 4, '#FFFFFF'));
