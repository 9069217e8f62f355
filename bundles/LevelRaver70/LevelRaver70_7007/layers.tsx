/** What each thing becomes in the burger: a slice seen from the side, its underside at 0, 0. */
import { box, dot, fill, limb, put, shape, solid, stroke } from 'art';
import { oval, times } from 'art/places/brush';

/** The burger's node is enlarged by this, so that a step of 12 shows enough of every layer. */
export const burgerScale = 1.6;
/**
 * Shrinks the art by as much as the node enlarges it, so a layer appears at the size it was drawn
 * (0.625 x 1.6 = 1) while a step of 12 inside the node shows as 19.2. Art put into the burger
 * without this would come out 1.6 times too big.
 */
export const inBurger = (art: string) => ({ art: put(art, { scale: 1 / burgerScale }), density: 2.6 });

/**
 * Spreads the drawings evenly from -reach to reach, both ends included: five at the usual reach
 * stand at -76, -38, 0, 38 and 76. The count must be at least 2, since a single one would divide 0
 * by 0 and give NaN.
 */
const row = (count: number, draw: (x: number, i: number) => string, reach = 76) =>
  times(count, (i) => draw(Math.round(-reach + (2 * reach * i) / (count - 1)), i));
/**
 * The body runs from y -30 to 4, so it dips a little into the layer below and leaves no gap.
 */
const patty = (colour: string, marks: string, half = 108) => solid(box(-half, -30, half * 2, 34, 16), colour, marks, 5);
/**
 * The reach is 114 - rx, which keeps the outer edges at -114 and 114 however wide a slice is. Four
 * slices with rx 32 are centred on -82, -27, 27 and 82; being 64 wide and about 55 apart, they
 * overlap.
 */
const slices = (count: number, rind: string, flesh: string, rx: number) =>
  row(count, (x) => shape(oval(x, -12, rx, 17), rind, 5) + fill(oval(x, -13, rx - 9, 9), flesh), 114 - rx);
/**
 * Eight curves of 28 run from -112 to 112, and each t mirrors the one before, so they dip and rise
 * in turn. The lettuce goes on drawing from the right-hand end to close its outline, so a change
 * of length here would bend its edge.
 */
const wave = (y: number) => `M-112 ${y}q14 14 28 0t28 0t28 0t28 0t28 0t28 0t28 0t28 0`;
const grill = (colour: string) => row(6, (x) => stroke(`M${x + 5} -20l-10 18`, 5, colour));

/**
 * Drawn once for two uses: the scene also sets it on the captain's head.
 */
export const topBun = solid(
  'M-112 -10C-116 -110 116 -110 112 -10Q112 2 96 2H-96Q-112 2 -112 -10Z',
  '#F2A544',
  row(5, (x) => fill(oval(x, -32, 7, 4), '#FFF4D6')) + row(4, (x) => fill(oval(x, -56, 7, 4), '#FFF4D6'), 52),
);
export const bottomBun = solid(
  'M-110 -26Q0 -40 110 -26Q114 18 80 18H-80Q-114 18 -110 -26Z',
  '#F2A544',
  fill(oval(0, -27, 104, 12), '#FFE9B8'),
);

/**
 * The keys are the names of nodes in the scene, and their order is the order of the pile from the
 * bottom up, since an object keeps its string keys as they were written. The top bun must
 * therefore stay last. A new entry also adds a slot and makes the closing burger taller. Bones,
 * claws and drips may reach past the patty's edge, but each layer keeps its underside near 0.
 */
export const layers = {
  '#540-g-f-bl':
    patty(
      '#FFE04A',
      row(9, (x) => stroke(`M${x} -14V2`, 4, '#E8A92C'), 88),
    ) + shape('M104 -16l26 -20l-6 18l16 0l-14 10l10 10Z', '#4FB558', 4),
  '#540-g-f-xl':
    patty(
      '#F4553F',
      row(5, (x) => dot(x, -5, 4, '#FFC9B0')),
      100,
    ) +
    [-1, 1]
      .map((side) =>
        shape(
          `M${side * 96} -8q${side * 10} -40 ${side * 38} -34l${side * -14} 18l${side * 22} 0q${side * -8} 30 ${side * -46} 16Z`,
          '#F4553F',
          5,
        ),
      )
      .join(''),
  '#540-g-f-jp': patty(
    '#E9A23B',
    row(12, (x, i) => dot(x, -4 - (i % 2) * 8, 3, '#A85F1E'), 92),
    114,
  ),
  '#540-g-f-slj': shape('M-104 -24H104Q114 -4 92 -2Q90 26 76 2H30Q20 38 8 2H-50Q-62 28 -72 0Q-114 0 -104 -24Z', '#FFF6DC', 5),
  '#540-g-f-sc':
    shape(`${wave(0)}q20 -16 -8 -28H-104q-28 12 -8 28Z`, '#7ED24E', 5) + row(5, (x) => stroke(`M${x} -16l-6 12`, 4, '#C9F29A')),
  '#540-g-f-np': patty('#7E4028', grill('#4A2018'), 116),
  '#540-g-f-td': row(7, (x, i) => limb(`M${x - 24} ${-4 - (i % 2) * 4}l50 -12`, '#FFD865', 21), 90),
  '#540-g-f-hg': slices(4, '#3F9E4A', '#D6F2A8', 32),
  '#540-g-f-zsp':
    shape('M-116 -24H116L122 6L84 -2L20 0L-20 24L-60 0L-124 4Z', '#FFC62E', 5) + dot(-20, 6, 6, '#E89A1C') + dot(56, -10, 5, '#E89A1C'),
  '#540-g-f-pg': limb(wave(-12), '#C9433F', 30) + stroke(wave(-10), 5, '#FFD9C4'),
  '#540-g-f-jd': patty('#FFFFFF', '', 118) + shape('M10 -18H70Q72 6 52 6Q46 26 36 6Q8 6 10 -18Z', '#FFB321', 4),
  '#540-g-f-fq': slices(3, '#EE3B34', '#FF9A72', 44),
  '#540-g-f-htc': patty('#FF9FAE', stroke(wave(-8), 4, '#FFE0E4'), 112),
  '#540-g-f-yc': slices(4, '#A65BC4', '#F6E6FF', 34),
  '#540-g-f-zp': limb('M-96 -12L-132 -20', '#FFF4E0', 20) + patty('#D08552', grill('#8A4A28'), 104),
  '#540-g-f-mg': row(
    5,
    (x) => shape(box(x - 9, -12, 18, 18, 5), '#FFF0D6', 4) + shape(`M${x - 24} -6C${x - 24} -38 ${x + 24} -38 ${x + 24} -6Z`, '#A9744E', 5),
    90,
  ),
  '#540-g-f-ky': limb('M90 -14L128 -32', '#FFF4E0', 18) + patty('#B5501F', stroke('M-84 -8H-30M-10 -8H10', 5, '#F2A25A'), 106),
  '#540-g-f-hbp': topBun,
};

/**
 * Three wisps start 40 to 48 above the origin and climb another 68.
 */
export const aroma = stroke('M-46 -40q-16 -18 0 -36t0 -32M2 -48q-16 -18 0 -36t0 -32M50 -40q-16 -18 0 -36t0 -32', 8, '#FFFFFFB0');
/**
 * The foot of the pole is at 0, 0, so the node's position is where the flag is stuck in.
 */
export const flag =
  limb('M0 0V-110', '#F6DFB0', 16) +
  solid('M4 -110L96 -86L4 -56Z', '#EE3B34', '', 4) +
  stroke('M32 -96V-76M22 -82Q32 -68 42 -82M26 -91H38', 4, '#FFFFFF');
