/** What a magician needs, and what he leaves behind. */
import { box, colours, fill, put, shade, shadow, solid, stroke, thing } from 'art';
import { type Suit, suit } from './theatre';

/** A tie with stars, as only a magician wears it; its knot sits at 0, 0. */
const littleStar = (x: number, y: number) => (
  <path d="M0 -9L3 -3L9 -2L4 2L6 9L0 5L-6 9L-4 2L-9 -2L-3 -3Z" fill="#FFE27A" transform={`translate(${x} ${y})`} />
);
export const tie = (
  <>
    {solid(
      'M-11 12H11L27 104L0 132L-27 104Z',
      '#7B3FD0',
      littleStar(-6, 40) + littleStar(9, 62) + littleStar(-10, 84) + littleStar(6, 106),
      5,
    )}
    {solid('M-18 -10H18L13 16H-13Z', '#9A5CF0', '', 3)}
  </>
);

// ---------------------------------------------------------------- the pocket square

export const pocketSquare = solid(
  'M-24 18L-40 -26L-18 -16L-6 -54L14 -18L38 -34L26 18Z',
  colours.yellow,
  stroke('M-17 -14L-8 24M13 -16L8 24', 5, shade(colours.yellow, 0.35)),
  4,
);
export const pocket = solid('M-28 6L27 1V30Q0 40 -28 32Z', '#5B4FB8', stroke('M-40 17L40 9', 5, '#8C7CE8'), 3);

/** Whoever pulls at it gets them all. */
const silk =
  'M0 -34C22 -26 40 -30 46 -16C34 -4 44 14 30 26C14 22 6 34 0 40C-6 34 -14 22 -30 26C-44 14 -34 -4 -46 -16C-40 -30 -22 -26 0 -34Z';
const silks: [x: number, y: number, turn: number, colour: string][] = [
  [10, 170, 12, '#8C6BE0'],
  [-8, 116, -10, '#4FB8E0'],
  [8, 60, 8, '#FF6F91'],
  [0, 0, 0, colours.yellow],
];
export const silkChain = silks
  .map(([x, y, turn, colour]) =>
    put(solid(silk, colour, stroke('M-22 -12Q-8 0 -12 16M22 -12Q10 0 14 14', 5, shade(colour, 0.3)), 5), { x, y, turn }),
  )
  .join('');

// ---------------------------------------------------------------- cards

const back = (
  <>
    {solid(box(-34, -46, 68, 92, 9), '#FFFFFF', '', 0)}
    {solid(
      box(-25, -37, 50, 74, 5),
      colours.red,
      <path d="M-40 -50L40 50M-40 -20L20 55M-20 -55L40 20M40 -50L-40 50M40 -20L-20 55M20 -55L-40 20" stroke="#FFC7C0" stroke-width="5" />,
      0,
    )}
  </>
);
export const deck = (
  <g transform="rotate(7)">
    {solid(
      'M-36 -50H32L48 -36V56H-20L-36 42Z',
      '#FFFFFF',
      [0, 5, 10].map((i) => stroke(`M${36 + i} ${-46 + i}V${46 + i}H${-34 + i}`, 2.5, '#B9A9C8')).join(''),
      0,
    )}
    {put(back, { x: -2, y: -4 })}
  </g>
);
const card = (of: Suit) => (
  <>
    {solid(box(-34, -46, 68, 92, 9), '#FFFFFF', '', 4)}
    {suit(of)}
    {[1, -1].map((side) => (
      <g transform={`translate(${-22 * side} ${-32 * side}) scale(${side})`}>{suit(of, 0.26)}</g>
    ))}
  </>
);
export const heartCard = { art: card('heart'), name: 'heartCard' };
export const spadeCard = { art: card('spade'), name: 'spadeCard' };

export const milk = { art: thing('milk', { size: 96 }), name: 'milk' };

// ---------------------------------------------------------------- litter

/** Four kinds of paper, all of them in the way. */
const scraps = [
  solid(
    'M-36 8C-44 -8 -32 -18 -28 -28C-16 -40 -4 -30 8 -36C24 -40 28 -24 36 -16C46 0 34 8 34 20C24 36 10 28 0 34C-14 40 -24 28 -32 24Z',
    '#FFFFFF',
    stroke('M-24 -16L-8 -6L-14 10M6 -26L2 -12L18 -4L30 -10M-6 18L10 20L20 10', 5, '#B9A9D0'),
  ),
  solid(
    'M-40 -22L-18 -30L4 -24L30 -32L40 20L24 12L14 26L-2 16L-14 30L-26 18L-34 26Z',
    '#FFF3C8',
    stroke('M-26 -12L24 -16M-24 2L14 -2', 5, '#D9B860'),
  ),
  <>
    {solid('M-44 4L42 -30L10 30L-4 12Z', '#E4F3FF')}
    {solid('M-44 4L42 -30L-4 12L-10 32L-18 8Z', '#C4E2FA', '', 0)}
  </>,
  solid('M-36 -26L-10 -30L0 -18L14 -32L36 -22L32 24L10 30L2 18L-12 30L-34 22Z', '#FFD3DF', suit('heart', 0.56)),
];
export const scrap = (i: number) => ({ art: put(scraps[i % 4], { scale: 1.12 }), name: `scrap${i % 4}` });
export const scrapShadow = { art: shadow(38), name: 'scrapShadow' };

const arrow = stroke('M-15 -8A17 17 0 0 1 9 -14', 6, '#FFFFFF') + fill('M5 -25L21 -7L-1 -4Z', '#FFFFFF');
/** Below the tablecloth only its lower half is seen, and must tell what it is. */
export const bin = {
  art: (
    <>
      {solid('M-52 -48H52L40 58Q0 66 -40 58Z', '#3FA35B', stroke('M-28 -34V-12M0 -34V-12M28 -34V-12', 7, '#2C7A43'))}
      {solid(box(-58, -60, 116, 18, 8), '#58B87A', '', 3)}
      {[0, 120, 240].map((turn) => put(arrow, { y: 29, turn }))}
    </>
  ),
  name: 'bin',
};
