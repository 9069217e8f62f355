/** What lies on the table, each thing around its own 0, 0. */
import { box, colours, fill, inked, limb, put, shadow, solid, stroke, thing } from 'art';

/**
 * The stalk comes first so that the bulb covers its lower end, and the loose clove last, in front.
 * The bulb ends at y 48, and the scene sets its shadow at 44 to match.
 */
export const garlic = (
  <>
    {limb('M4 -30Q2 -56 12 -66', '#E3D3A6', 17)}
    {solid(
      'M2 -42C10 -24 54 -18 54 14C54 40 30 48 0 48S-54 40 -54 14C-54 -18 -8 -24 2 -42Z',
      '#FFF8EE',
      stroke('M-2 -30C-30 -6 -34 20 -24 46M4 -30C28 -6 34 20 24 46M1 -30V46', 5, '#C79AD0'),
      7,
    )}
    {solid('M40 40C38 22 60 14 72 28C82 42 70 54 56 54S40 50 40 40Z', '#FFF8EE', stroke('M50 46Q52 32 64 26', 4, '#C79AD0'), 4)}
  </>
);

/**
 * Centres of the flakes, each about 7 high to either side. The label is painted after them and
 * covers y -64 to -20, so of the one at 44, -58 hardly anything is seen.
 */
const flakes = [
  [-36, -78],
  [-8, -84],
  [26, -76],
  [44, -58],
  [-46, -14],
  [38, -12],
  [4, -10],
];
/**
 * Shared with the empty jar among the leftovers, so both keep the same outline. It stands on y 0
 * and ends at -98.
 */
const glass = 'M-44 -98C-60 -88 -62 -70 -60 -16Q-58 0 -40 0H40Q58 0 60 -16C62 -70 60 -88 44 -98Z';
/**
 * Reaches 70 to each side where the glass has about 60, so it is handed to solid as part of the
 * contents and not laid on top.
 */
const label = fill('M-70 -64H70V-20H-70Z', '#FFF3DC') + stroke('M-70 -64H70M-70 -20H70');
/**
 * Centred at y -42, halfway between the label's edges at -64 and -20. Both jars add it after the
 * glass.
 */
const chilliOnLabel = put(thing('chilli', { size: 44 }), { y: -42 });
/**
 * The lid spans y -126 to -96 and the glass ends at -98, so drawing the lid last hides the joint.
 */
export const jar = (
  <>
    {solid(
      glass,
      '#D8312F',
      <>
        {flakes.map(([x, y]) => (
          <path d="M-8 0L2 -7L9 2L0 7Z" fill="#FFC04A" transform={`translate(${x} ${y})`} />
        ))}
        {label}
      </>,
      8,
    )}
    {chilliOnLabel}
    {stroke('M-48 -80Q-52 -70 -50 -68', 7, '#FFFFFF')}
    {solid(box(-46, -126, 92, 30, 9), '#E9B44C')}
  </>
);

/**
 * The cap begins at x 54, where the tube ends. It points to the right, so the turn of 66 in the
 * cup brings it down to the noodles.
 */
export const wasabi = (
  <>
    {solid(
      'M-88 -26C-60 -34 20 -34 52 -20L54 18C20 32 -60 32 -88 24Z',
      '#8ED05A',
      fill('M-56 -50H-12V50H-56Z', '#F6FFE0') + stroke('M-46 4C-46 -18 -22 -18 -24 0C-26 12 -40 8 -36 -2', 6, '#57A83A'),
    )}
    {solid(box(54, -20, 34, 38, 7), '#FFFFFF')}
    {stroke('M-88 -26V24', 8)}
  </>
);

/**
 * One chilli three times, told apart by turn and place; the last lies over the other two.
 */
export const chillies = (
  <>
    {thing('chilli', { size: 92, x: -30, y: 4, turn: -32 })}
    {thing('chilli', { size: 92, x: 30, y: 2, turn: 44 })}
    {thing('chilli', { size: 92, x: 2, y: 14, turn: 6 })}
  </>
);

export const lighter = (
  <>
    {solid(box(-28, -34, 56, 94, 10), '#4C9BE8', fill('M-40 10H40V70H-40Z', '#2F78C8'))}
    {solid('M-26 -36V-58Q-26 -66 -18 -66H20Q26 -66 26 -58V-36Z', '#D5DAE8')}
    <circle cx="-12" cy="-64" r="12" {...inked('#8A92AE', 5)} />
    {limb('M10 -68H24', colours.red, 15)}
  </>
);

/** The panda's side of the bargain. */
export const driedChillies = (
  <>
    {stroke('M0 -86V60', 9)}
    {stroke('M0 -86V60', 3, '#E2B878')}
    {[-58, -30, -2, 26, 54].map(
      (y, i) =>
        thing('chilli', { size: 66, x: -20, y, turn: 30 + i * 4 }) +
        thing('chilli', { size: 66, x: 20, y: y + 12, turn: 30 + i * 4, flip: true }),
    )}
  </>
);

/**
 * Without a shadow, unlike the other spices on the table, which go through lying.
 */
export const tomato = thing('tomato', { size: 70 });

/** On the ground, with the shadow that keeps it there. */
export const lying = (art: string, wide: number, y: number, turn = 0) => shadow(wide, 0, y) + put(art, { turn });

// ---------------------------------------------------------------- what is left of it all

const emptyJar = (
  <>
    {solid(glass, '#F6DCD6', fill('M-62 -4C-30 -22 20 -16 62 -6V10H-62Z', '#D8312F') + label, 8)}
    {chilliOnLabel}
    {solid('M-46 -100Q0 -90 46 -100L44 -110Q0 -120 -44 -110Z', '#FFFFFF')}
  </>
);
/**
 * As long as the full tube but flatter, at most 20 from the middle line, hence the shadow at 14
 * instead of 34.
 */
const squeezed = (
  <>
    {solid(
      'M-88 -20L-52 -6L-20 -16L14 -4L50 -14L52 12L12 14L-18 4L-52 16L-88 14Z',
      '#8ED05A',
      fill('M-52 -40H-14V40H-52Z', '#F6FFE0') + stroke('M-66 -12L-60 14M-4 -8L4 12M28 -10L32 12', 4, '#57A83A'),
    )}
    {solid(box(52, -16, 30, 32, 7), '#FFFFFF')}
  </>
);
const stem = limb('M0 0Q2 -12 12 -18', '#3DAA55', 9) + solid('M-14 2Q0 -12 14 2Q0 14 -14 2Z', '#F2453D');
const peel = solid('M-28 6C-26 -18 22 -20 28 4Q0 16 -28 6Z', '#FFF8EE', stroke('M-10 10Q-8 -6 2 -14M10 10Q12 0 8 -12', 4, '#C79AD0'), 4);
/**
 * The necklace's darker green, without its highlight.
 */
const bead = <circle r="11" {...inked('#8FCB4A', 5)} />;

/** Around the foot of the jar. */
export const leftovers = (
  <>
    {lying(emptyJar, 62, -2)}
    {put(lying(squeezed, 76, 14), { x: 122, y: 38, turn: 6 })}
    {put(peel, { x: -62, y: 40, turn: -10 })}
    {[
      [0, 34],
      [34, 52, 70],
      [-104, 62, -40],
    ].map(([x, y, turn]) => put(stem, { x, y, turn }))}
    {[
      [88, -16],
      [112, -6],
      [146, -20],
    ].map(([x, y]) => put(bead, { x, y }))}
  </>
);
