/** What lies about, and what she cleans with. */
import { bold, both, box, colours, dot, fill, inked, limb, puff, put, shape, solid, stroke, thing } from 'art';
import { dice, times } from 'art/places/brush';
import { chintz } from './loo';

export const rubbish = (
  <>
    {solid(
      'M-10 -34L-24 -58L0 -48L20 -60L12 -34Q56 -18 52 26Q48 48 0 48T-52 26Q-54 -18 -10 -34Z',
      '#4A4A66',
      stroke('M-10 -26Q-28 -6 -28 14M10 -26Q22 -10 24 4', 4, '#77789A'),
    )}
    {limb('M-12 -34H14', colours.yellow, 8)}
    {thing('banana', { size: 46, x: 34, y: 26 })}
  </>
);
/**
 * The lid comes first so that it leans behind the bin, and the dark opening last, over the body:
 * both are 46 to either side at y -96. The bin stands on 0, 0.
 */
export const bin = (
  <>
    {put(solid('M-46 0Q0 -26 46 0Z', '#F2547F', '', 3), { x: 16, y: -126, turn: 32 })}
    {solid('M-46 -96H46L38 0Q0 8 -38 0Z', '#F2547F', stroke('M-20 -76V-16M0 -76V-14M20 -76V-16', 5, '#C43A66'))}
    <ellipse cy={-96} rx={46} ry={12} {...inked('#4A2E3A')} />
  </>
);
/**
 * Drawn in the bin's own coordinates, to lie over it at the same place. Its foot runs from -36 to
 * 36 at y -94, within the opening's 46, so the rim still shows around it.
 */
export const binned = shape('M-36 -94Q-30 -118 -8 -120L-18 -140L2 -132L18 -142L10 -120Q32 -118 36 -94Q0 -82 -36 -94Z', '#4A4A66', 5);

/** Held at 0, 0, the cup below. */
export const plunger = limb('M0 -16V76', '#D9A860', 13) + solid('M-12 70H12Q36 80 36 108H-36Q-36 80 -12 70Z', colours.red, '', 5);

/**
 * The cap goes down to y -26 and the bottle begins at -30, so the bottle, drawn later, hides the
 * cap's lower edge.
 */
export const shampoo =
  shape(box(-11, -44, 22, 18, 4), '#FFFFFF', 5) + solid(box(-23, -30, 46, 72, 14), '#8C6BE0', '', 5) + thing('bubbles', { size: 32, y: 6 });
export const toothMug = (
  <>
    {limb('M2 0L12 -44', colours.blue, 9)}
    {shape(box(-4, -50, 14, 20, 3), '#FFFFFF', 4)}
    {solid('M-25 -10H25L20 42H-20Z', colours.orange, stroke('M-30 14H30', 9, '#FFFFFF'), 5)}
  </>
);
export const soap =
  limb('M0 -16V-38H-20', '#FFFFFF', 9) + solid(box(-25, -18, 50, 60, 18), colours.pink, '', 5) + thing('drop', { size: 28, y: 12 });

/** For guests; it hangs from 0, 0. */
export const towel = (colour: string) => solid('M0 0Q26 14 32 84H-32Q-26 14 0 0Z', colour, stroke('M-40 58H40M-40 70H40', 5, '#FFFFFF'), 4);

/**
 * Its 0, 0 is the upper end of the tube, so it has to be put exactly where the hose ends. In the
 * vacuum below that is -22, -62, the last point of the hose's path.
 */
const nozzle = limb('M0 0L-34 112', '#C9CEDF', 11) + solid(box(-68, 106, 66, 22, 8), '#4A4466', '', 3);
const drum = (
  <>
    {solid('M-36 30Q-42 -30 6 -30T50 30Z', colours.red, stroke('M-18 -8Q-8 -20 8 -18', 6, '#FFB0B0'))}
    <circle cx={20} cy={24} r={18} {...inked('#FFFFFF')} />
    {dot(20, 24, 5)}
  </>
);
export const vacuum =
  limb('M14 6Q20 -76 -22 -62', '#77789A', 13) + put(nozzle, { x: -22, y: -62, turn: -12 }) + put(drum, { x: 22, y: 32 });
/**
 * Here 0, 0 is where hose and tube meet, and the drum hangs down to the right of it at the hose's
 * other end.
 */
export const vacuumInHand = limb('M0 0Q70 10 60 100', '#77789A', 13) + put(nozzle, { turn: 14 }) + put(drum, { x: 56, y: 106 });

const roll = dice(6);
const husk = shape('M-17 0Q4 -16 14 -5Q17 0 14 5Q4 16 -17 0Z', '#55506E', 3) + stroke('M-6 -1L10 -4M-6 1L10 4', 2, '#E8DCC0');
/**
 * Two rows of seven husks, 30 apart, each shifted by up to 8 across and 7 down: number 9 starts
 * from x -30 in the lower row. The dice are rolled once, as the module loads, so the scatter stays
 * the same wherever it is shown.
 */
export const shells =
  fill(puff(0, 0, 104, 36, 9), '#4F4A2C', 0.7) +
  times(14, (i) => put(husk, { x: -90 + (i % 7) * 30 + roll(-8, 8), y: (i < 7 ? -14 : 14) + roll(-7, 7), turn: roll(0, 360) }));

/**
 * The chintz is the one from the loo, turned on its side. The hem has four scallops, and the rings
 * sit at y -32 with a radius of 8, just far enough down to catch the upper edge at -26.
 */
export const newCurtain = (
  <>
    {solid(
      'M-70 -26H70L76 34Q56 46 38 34Q20 46 0 34Q-20 46 -38 34Q-56 46 -76 34Z',
      '#F2547F',
      put(chintz, { x: -110, y: 30, turn: -90 }) + stroke('M-36 -20L-38 34M0 -20V34M36 -20L38 34', 3, '#B83462'),
    )}
    {[-54, -18, 18, 54].map((x) => (
      <circle cx={x} cy={-32} r={8} fill="none" stroke="#F2C14E" stroke-width={5} />
    ))}
  </>
);
/**
 * The stripe is wider than the cloth so that it reaches both edges. The sign is added after the
 * cloth and therefore lies on top of it.
 */
const cloth = (colour: string, sign = '') =>
  solid('M-38 -34Q0 -42 38 -34Q32 0 40 34Q0 42 -40 34Q-32 0 -38 -34Z', colour, stroke('M-44 26H44', 4, '#FFFFFF'), 4) + sign;
/** Each is embroidered with what it is for. */
export const mirrorCloth = cloth('#6FB8F5', shape('M-14 16V-10a14 14 0 0 1 28 0V16Z', '#FFFFFF', 4) + stroke('M-5 4L6 -10', 3, '#6FB8F5'));
export const toiletCloth = cloth(colours.yellow, shape('M-20 -24H-6V-4H20Q20 8 6 10L8 18H-14V8Q-20 4 -20 -4Z', '#FFFFFF', 4));

export const spanner = thing('wrench', { size: 84 });
export const bulb = thing('bulb', { size: 84 });

/**
 * Handle and spout start inside the body, which is drawn after them and hides their ends. The
 * opening is centred on 1 because the upper edge runs from -26 to 28.
 */
export const can = (
  <>
    {limb('M26 -16Q62 -20 54 8Q50 24 28 24', '#4C9BE8', 10)}
    {limb('M-22 22L-54 -16', '#4C9BE8', 13)}
    {put(shape('M-14 -8H14L6 8H-6Z', '#F2C14E', 5), { x: -58, y: -22, turn: -40 })}
    {solid('M-26 -26H28L34 38H-32Z', '#4C9BE8', stroke('M-40 18H40', 6, '#BFE3FF'), 6)}
    <ellipse cx={1} cy={-26} rx={27} ry={8} {...inked('#2E2A55', 5)} />
  </>
);
/**
 * Made to lie over the can at the same place: the water starts from the ends of its rim, -26 and
 * 28, and the single drop falls just below the rose.
 */
export const brimming =
  shape('M-26 -26Q0 -46 28 -26Q26 -18 16 -18V-4a6 6 0 0 1 -12 0V-18Q-24 -16 -26 -26Z', '#9FE6FF', 4) +
  thing('drop', { size: 30, x: -66, y: 4 });

/**
 * It stands on 0, 0. Both plants root at y -60, behind the rim, so the pot must be drawn after
 * their stalks; as they share it, one plant can take the other's place without a jump.
 */
const pot = solid('M-38 -56H38L28 0H-28Z', '#E07A4A') + solid(box(-44, -66, 88, 20, 6), '#E07A4A', '', 3);
export const wilted =
  limb('M0 -60Q-6 -140 30 -128Q46 -120 44 -100', '#8A7A3A', 9) +
  shape('M-2 -86Q-36 -104 -42 -62Q-18 -66 -2 -86Z', '#B59A4A', 5) +
  solid('M44 -106Q18 -90 28 -68L38 -78L46 -64L54 -78L64 -70Q68 -94 44 -106Z', '#A8784A', '', 3) +
  pot;
export const blooming = (
  <>
    {limb('M0 -60V-140M0 -64Q-30 -80 -34 -116M0 -64Q30 -80 36 -112', '#4DA86C', 9)}
    {both(shape('M4 -66Q30 -104 60 -76Q36 -58 4 -66Z', colours.green, 5))}
    {thing('hibiscus', { size: 62, x: -36, y: -122 })}
    {thing('blossom', { size: 58, x: 40, y: -118 })}
    {thing('hibiscus', { size: 70, y: -156, flip: true })}
    {pot}
  </>
);

/**
 * Five rungs, from x -72 to 72 in steps of 36. The rails come second and cover the rungs' ends.
 */
export const foldedLadder =
  limb(
    times(5, (i) => `M${-72 + i * 36} -22V22`),
    '#C9CEDF',
    10,
  ) + limb('M-98 -24H98M-98 24H98', colours.orange, 12);
/** It stands on 0, 0; its top is 400 high. */
export const ladder = (
  <>
    {limb(
      times(6, (i) => `M${-108 + i * 12} ${-44 - i * 58}H${108 - i * 12}`),
      '#C9CEDF',
      13,
    )}
    {both(limb('M118 0L38 -394', colours.orange, 15))}
    {solid(box(-54, -406, 108, 20, 7), colours.orange, '', 3)}
  </>
);

export const perfume = (
  <>
    {limb('M0 -30Q24 -42 30 -28', '#F2C14E', 7)}
    <ellipse cx={38} cy={-18} rx={13} ry={17} {...inked('#F2547F', 5)} />
    {shape(box(-10, -38, 20, 22, 4), '#F2C14E', 5)}
    {solid('M-14 -18H14L32 6L18 38H-18L-32 6Z', '#D9B8FF', stroke('M-16 6L-8 -8', 5, '#FFFFFF'), 5)}
  </>
);
/**
 * Elements and helpers both give markup as text, which is why they can be joined with a plus. The
 * ring comes first and so lies beneath the key.
 */
export const key =
  <circle cy={-30} r={11} fill="none" stroke="#C9CEDF" stroke-width={5} /> + bold(thing('key', { size: 76 }), { y: 4, turn: -40 });
