/*
 * Unfolds a compact table of handwriting into templates for the recogniser. Each row's strokes are
 * traced as smooth curves on a rough grid, then stretched together into the row's box; two rows
 * use literal points instead. The matcher scales and centres what it gets, so a box matters for
 * its proportions, not for its place.
 */
import type { Point } from 'engine';
import { pointsOf } from './digits';
import type { GesturePoint } from './ToolNumberGesture';

export interface Handwriting {
  name: string;
  type?: 'number';
  /**
   * One flat list for the whole symbol; where points carry an `ID`, it tells the strokes apart.
   */
  strokes: GesturePoint[];
}

/**
 * Both horizontal bounds come first, and y grows upwards: the first row's 203, 205, 197, 274 is 2
 * wide and 77 high.
 */
type Box = [left: number, right: number, bottom: number, top: number];
/** So many points on a smooth line through these, which lie on a grid of about 10 × 10. One that is named twice is a corner. */
type Stroke = [points: number, through: string];

/** The ways people write. Short strokes are those of a hasty finger. */
const hands: [name: string, box: Box, ...strokes: Stroke[]][] = [
  ['1', [203, 205, 197, 274], [14, '0,10 1,5 0.5,0']],
  ['2', [148, 232, 186, 283], [50, '1,7.5 2.5,9.5 5.5,10 7.3,8 5.5,4.5 0,0 0,0 5,0.3 10,0']],
  ['3', [180, 242, 192, 303], [56, '0.5,8.7 4.5,10 8.7,8.5 7.5,6.3 3.5,5.3 3.5,5.3 8,4.5 10,2.4 5.5,0 0,1.2']],
  ['4', [131, 253, 177, 294], [29, '4.5,10 0,2 0,2 10,2'], [15, '6.5,4 6.4,0']],
  ['5', [173, 237, 205, 298], [39, '2,10 1,5.7 1,5.7 5,6.4 8.5,4.8 8.5,1.8 4.5,0 0,1'], [9, '2.2,9.8 10,10']],
  ['6', [154, 216, 147, 314], [31, '8,10 3,7.8 0,3.7 1.3,0.8 5.5,0 10,2 8.5,4.4 4.5,4.6 0.5,2.8']],
  ['7', [154, 221, 187, 285], [25, '0,9.8 10,10 10,10 6.5,5 4,0']],
  ['8', [159, 248, 167, 314], [45, '8.5,8.7 5,10 1.3,8.3 3,6 7.7,3.7 8.5,1.3 4.5,0 0.5,1.5 2.3,4.2 7,6.5 8.5,8.5']],
  ['9', [183, 274, 141, 316], [41, '9.5,8.8 5.5,10 0.8,8.7 0.5,6.3 4.5,5.5 9.5,8.3 9.5,8.3 8.8,4 7.3,0']],
  ['9', [181, 263, 188, 323], [39, '9.5,7.3 5,5 0.5,6.3 1,9 5.5,10 9.5,8 9.5,4 6.5,0.6 1.3,0.5']],
  ['0', [155, 241, 192, 296], [30, '5,10 1.4,8.5 0,5 1.4,1.5 5,0 8.6,1.5 10,5 8.6,8.5 5,10']],
  ['2', [149, 221, 202, 290], [19, '2.5,8 5.5,10 9,9 7.7,5.7 0,0 0,0 9,0.4']],
  ['5', [182, 238, 176, 313], [22, '3,10 1.5,5.8 1.5,5.8 6,6 8.7,3.7 6,0.7 0,0.2'], [3, '3.5,9.5 10,9.8']],
  ['9', [186, 262, 162, 308], [22, '9.5,9.2 6,10 1,8.5 0.3,6.2 4.3,5.8 9.7,8.7 9.7,8.7 3.5,0']],
  ['x', [159, 245, 179, 268], [11, '0,10 10,0'], [16, '9.5,10 0.5,0']],
  ['1', [180, 211, 175, 298]],
  ['0', [150, 260, 169, 318], [13, '7,10 2.8,8.3 0.2,4.3 0.7,1 3.7,0 7.5,2 10,6 9.5,9 6.5,10']],
  ['2', [144, 202, 182, 302], [7, '0.5,8 4.5,10 9,8 5.5,4 0,0 5,0 10,0.2']],
  ['3', [157, 196, 198, 320], [7, '0.5,9.5 9,9 8,6.5 3,5.3 10,3.3 7,0.6 0,0']],
  ['4', [147, 241, 206, 277]],
  ['5', [177, 224, 179, 316], [7, '2,10 1,6 6.5,6 10,4 9,1.5 4.5,0 0,0.7'], [1, '8,9.8']],
  ['5', [170, 207, 175, 299], [2, '10,10 2,9.8'], [7, '2,9.8 1,5.8 6.5,6 10,4 9,1.3 4.5,0 0,0.8']],
  ['0', [173, 257, 171, 295], [10, '4.5,10 1,8 0,4.5 1.8,0.9 5.5,0 9,2 10,5.7 8.2,9.1 4.8,10']],
  ['0', [178, 277, 177, 316], [12, '3.5,10 0.3,8.5 0.3,5 3,1.3 6.8,0 9.7,1.7 9.7,5.3 7,8.8 3.5,10']],
  ['6', [175, 216, 82, 316], [6, '9,10 0,3.5 2,0 10,1 9,3.3 1,2.5']],
  ['3', [-6, 30, -77, 90], [25, '0.5,9.2 5,10 9,8.5 7,6.3 3,5.3 3,5.3 8,4.4 10,2.3 5.5,0.2 0,0.5']],
  ['5', [-25, 52, -72.75, 97], [21, '10,10 2.3,9.8 2.3,9.8 1,5.7 1,5.7 5.5,6.2 9.2,4.3 8.5,1.5 4.3,0 0,1']],
  ['5', [-59, 45, -109.75, 127], [17, '10,10 4,9.8 4,9.8 2,5.8 2,5.8 6,6 7.7,3.5 5,0.6 0,0.3']],
  ['3', [-50, 112, -68.75, 124], [15, '3,9 7,10 9.8,8.3 7.7,6.1 4.3,5.3 7.5,4.3 8.2,2 4.3,0 0,1.2']],
  ['6', [-93, 42, -80.75, 126], [24, '10,10 4.7,8.5 0.8,4.8 0.3,1.6 3.7,0 7.8,1.6 8,4.3 4.6,5.1 0.8,3.4']],
  ['9', [-69, -19, -69.75, 94.25], [17, '9.5,9 5,10 0.3,8.5 1,6.3 5.5,6 9.7,8.3 9.7,8.3 9.3,4 8.7,0']],
];

/** Two are kept point for point, by their place in the list. */
const verbatim: Record<number, string[]> = {
  15: ['211,298 200,249 185,194 180,175'],
  19: ['157,277 147,227 174,206 241,223', '218,232'],
};

/**
 * Rows are told apart by their index, here and in `verbatim`, so a new row belongs at the end: one
 * put in earlier would shift the literal points and both limits below.
 */
export const handwriting = (): Handwriting[] =>
  hands.map(([name, box, ...strokes], i) => {
    const points = verbatim[i] ? pointsOf(...verbatim[i]) : fitted(strokes.flatMap(traced), box);
    // Points from row 25 on carry no `ID`. That works only because each of these rows is a single
    // stroke.
    return { name, ...(i < 27 && { type: 'number' }), strokes: i < 25 ? points : points.map(({ x, y }) => ({ x, y })) };
  });

/**
 * `flatMap` passes the stroke's index as the second argument, which becomes its `ID`.
 */
function traced([count, through]: Stroke, ID: number): GesturePoint[] {
  const knots = pointsOf(through);
  if (knots.length === count) return knots.map((knot) => ({ ...knot, ID }));
  const knot = (i: number) => knots[Math.max(0, Math.min(knots.length - 1, i))];
  // Each index stands for the stretch that ends at that knot. A knot named twice would give a
  // stretch without length, so that one is dropped, but its neighbours still see the double and
  // don't round the corner.
  const stretches = [...knots.keys()].slice(1).filter((i) => knot(i).x !== knot(i - 1).x || knot(i).y !== knot(i - 1).y);
  // Every knot is one of the points, so that corners stay sharp; the others are shared out among the stretches.
  const pointsUpTo = (stretch: number) => Math.round(((count - 1) * stretch) / stretches.length);
  // For 14 points through three knots, `pointsUpTo` gives 0, 7 and 13: seven steps, then six, and
  // the first knot makes 14.
  const rest = stretches.flatMap((i, stretch) => {
    const steps = pointsUpTo(stretch + 1) - pointsUpTo(stretch);
    // The fraction runs from 1 / steps up to 1, so a stretch includes its end but not its start,
    // which the one before has already given.
    return Array.from({ length: steps }, (_, step) => between([knot(i - 2), knot(i - 1), knot(i), knot(i + 1)], (step + 1) / steps));
  });
  return [knots[0], ...rest].map(({ x, y }) => ({ x, y, ID }));
}

/** On a Catmull-Rom curve, between the middle two of four points. */
function between(knots: Point[], t: number): Point {
  // Gives b at t = 0 and c at t = 1. For 0, 0, 10, 10 the halfway value is 5.
  const along = ([a, b, c, d]: number[]) => b + (t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)))) / 2;
  return { x: along(knots.map(({ x }) => x)), y: along(knots.map(({ y }) => y)) };
}

/**
 * All strokes of a symbol are stretched together, which keeps their places relative to each other.
 * The points must differ in both x and y, or 0 / 0 makes them NaN. In the "x" row, 0 to 10 becomes
 * 159 to 245, so 5 lands on 202.
 */
function fitted(points: GesturePoint[], [left, right, bottom, top]: Box): GesturePoint[] {
  const stretch = (values: number[], from: number, to: number) => {
    const [least, most] = [Math.min(...values), Math.max(...values)];
    return values.map((value) => from + ((value - least) / (most - least)) * (to - from));
  };
  const xs = stretch(
    points.map(({ x }) => x),
    left,
    right,
  );
  const ys = stretch(
    points.map(({ y }) => y),
    bottom,
    top,
  );
  return points.map(({ ID }, i) => ({ x: xs[i], y: ys[i], ID }));
}
