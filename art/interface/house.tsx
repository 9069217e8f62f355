import { colours, fill, ink, inked, shape, stroke, wash } from '../base';

/** The little house that the player works for. It stands on 0, 0 and is 300 units wide. */
export const littleHouse = (
  <>
    {shape('M62 -190V-268H100V-170Z', '#D9705A', 7)}
    <rect x={54} y={-284} width={54} height={22} rx={8} {...inked('#FFE0B0', 7)} />
    {shape('M-112 0L-118 -130H118L112 0Z', wash(['#FFF8E2', '#FFD9A0']), 8)}
    {fill('M-114 -126H114V-104Q0 -84 -113 -104Z', '#E8A27C', 0.75)}
    {shape('M-152 -116L-92 -226Q0 -238 92 -226L152 -116Q0 -98 -152 -116Z', wash(['#FF8A6B', '#E0485A']), 8)}
    {stroke(
      'M-120 -148q20 18 40 3q20 18 40 3q20 18 40 2q20 18 40 0q20 16 40 -3M-98 -184q18 16 36 2M0 -182q20 18 40 0q20 16 38 -4',
      7,
      '#B92A5C',
    )}
    {shape('M24 0V-58a30 30 0 0 1 60 0V0Z', colours.mint, 7)}
    <circle cx={72} cy={-32} r={5} fill={ink} />
    <rect x={-82} y={-82} width={74} height={54} rx={8} {...inked('#FFF19A', 7)} />
    {stroke('M-45 -78V-32M-78 -55H-12', 6)}
    {stroke('M-92 -22H2', 20)}
    {stroke('M-90 -22H0', 9, colours.green)}
  </>
);
