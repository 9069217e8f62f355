/** What doctor and courtier take his replies for: what suits the one lies on the left, what suits the other on the right. */
import { box, dot, effect, fill, put, shadow, shape, solid, stroke, thing } from 'art';

const red = '#E8303F';
const gold = '#FFD23F';

const size = 118;
const elixir = thing('vase', { size }) + effect('sparkles', { scale: 0.4, y: -10 });
const pillow = solid(
  'M-58 -28Q0 -44 58 -28Q70 0 58 28Q0 44 -58 28Q-70 0 -58 -28Z',
  '#FFFFFF',
  fill('M-58 12Q0 30 58 12V44H-58Z', '#C9E6F4'),
);
const armies = [-40, 0, 40]
  .map((x, i) =>
    put(stroke('M0 54V-58', 8, '#8A5A33') + shape('M4 -56L50 -38L4 -20Z', [red, gold, '#3F6AC8'][i], 4), { x: x - 12, y: i % 2 ? -6 : 6 }),
  )
  .join('');
const roof = (y: number, wide: number) =>
  shape(
    `M${-wide} ${y}Q${-wide * 0.5} ${y - 8} ${-wide * 0.34} ${y - 30}H${wide * 0.34}Q${wide * 0.5} ${y - 8} ${wide} ${y}Z`,
    '#2FA08C',
    4,
  );
const palace =
  shape(box(-46, -2, 92, 56, 2), red, 4) +
  fill(box(-12, 18, 24, 36, 4), gold) +
  roof(2, 70) +
  shape(box(-28, -52, 56, 26, 2), red, 4) +
  roof(-48, 48) +
  dot(0, -84, 8, gold);

/** In the order of the questions. */
export const proofs: readonly (readonly [patient: string, emperor: string])[] = [
  [thing('lotion', { size }), elixir],
  [pillow, thing('fan', { size })],
  [thing('laptop', { size }), thing('scroll', { size })],
  [thing('abacus', { size }), armies],
  [thing('key', { size }), palace],
  [thing('clipboard', { size }), thing('goldMedal', { size })],
].map(([one, other]) => [shadow(52, 0, 56) + one, shadow(52, 0, 56) + other]);
