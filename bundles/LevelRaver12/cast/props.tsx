/** What turns up in episode after episode. */
import { box, clear, dot, limb, puff, put, shape, solid, star, stroke, swatch } from 'art';
import { dice, times } from 'art/places/brush';
import { Node, type NodeProps } from 'engine/scene';
import type { NodeData } from 'jsx';

/** Fills every screen with one colour, unseen at first: for `cutTo`. It lies on the background or in front. */
export const Cover = ({ tint = '#1B0D12', ...props }: NodeProps & { name: string; tint?: string }): NodeData => (
  <Node size={[1400, 2000]} picture={swatch(tint)} opacity={0} {...props} />
);

const rush = (() => {
  const roll = dice(12);
  const line = (i: number) => (
    <path d={`M0 ${-roll(330, 560)}L${roll(7, 22)} -1100H${-roll(7, 22)}Z`} transform={`rotate(${i * 8 + roll(-3, 3)})`} fill="#FFFFFF" />
  );
  return { name: 'rush', art: times(45, line), density: 0.4, seen: [-550, -867, 1100, 1734] as const };
})();

/** Lines that rush to the middle of the screen, in two pictures that take turns: `flap(names, 0.35)`. */
export const SpeedLines = ({ names, colour }: { names: readonly [string, string]; colour?: string }): NodeData[] =>
  names.map((name, i) => <Node name={name} picture={rush} colour={colour} flip={i > 0} opacity={i ? 0 : 255} />);

/** All that is ever seen of a slap or a kick: about 300 wide. */
export const flourPuff =
  solid(puff(0, 0, 104, 82, 9), '#FFFDF6', stroke('M-52 -6q12 -30 42 -20M18 34q32 4 40 -26', 6, clear('#B9A6C8', 0.8)), 12) +
  solid(puff(-118, 78, 22, 18, 6), '#FFFDF6', '', 4) +
  solid(puff(128, -72, 18, 15, 6), '#FFFDF6', '', 4) +
  times(5, (i) =>
    put(shape(star(5, 22 + (i % 2) * 8), '#FFD34E', 5), {
      x: 142 * Math.cos(i * 1.257 + 0.1),
      y: 116 * Math.sin(i * 1.257 + 0.1),
      turn: i * 25,
    }),
  );

/** About 90 wide. The rival's are frozen: `dumpling('#CDEBFA')`. */
export const dumpling = (colour = '#FFF1D6') =>
  solid(
    'M-44 12Q-50 -4 -36 -10Q-34 -26 -18 -24Q-10 -36 0 -30Q10 -36 18 -24Q34 -26 36 -10Q50 -4 44 12Q0 36 -44 12Z',
    colour,
    stroke('M-34 -9l10 10M-17 -23l6 17M0 -29v20M17 -23l-6 17M34 -9l-10 10', 4, clear('#7A4A3A', 0.45)),
    5,
  );

/** Jingyan's: blue like his hair, with a dumpling and a question mark on it. 80 × 100. */
export const notebook =
  solid(box(-38, -48, 76, 98, 8), '#3F6FD0', '', 6) +
  stroke('M-22 -56v16M0 -56v16M22 -56v16', 6) +
  put(dumpling(), { y: 24, scale: 0.56 }) +
  stroke('M-9 -22q2 -10 11 -8t3 12q-5 3 -5 7', 5, '#FFD34E') +
  dot(0, -3, 3.2, '#FFD34E');

/** Dashou's work hangs down from its needles, which cross at 0, 0. It grows with every episode. */
export const knitting = (length: number) =>
  solid(
    `M-36 0H36L40 ${length}Q0 ${length + 12} -40 ${length}Z`,
    '#E8384F',
    stroke(
      times(Math.ceil(length / 20), (i) => `M-30 ${12 + i * 20}l10 8l10 -8l10 8l10 -8l10 8l10 -8`),
      4,
      '#FF9AA6',
    ),
    6,
  ) + limb('M-70 16L56 -26M70 16L-56 -26', '#F0CE86', 12);
