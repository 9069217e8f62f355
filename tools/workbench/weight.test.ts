/*
 * Checks what pictures cost in memory and which limit a level gets. Small SVG drawings of a known
 * painted share go through `weigh` with a made-up scene, and `overweight` turns the result into
 * faults.
 */
import type { NodeData } from 'jsx';
import { expect, test } from 'vitest';
import { drawingOf } from '../pictures/drawing';
import { overweight, weigh } from './weight';

const stage = { x: 0, y: 0, width: 1000, height: 1500 };
const place = (colour: string) => drawingOf(`<rect width="1000" height="1500" fill="${colour}"/>`, stage);
/** Six megabytes for a line. */
const empty = (width: number) => drawingOf(`<rect width="${width}" height="1500"/>`, stage);
/**
 * `more` is spread last, so a case can override the size that otherwise counts as neither panning
 * nor zooming.
 */
const background = (more: NodeData = {}): NodeData[] => [
  { name: 'Canvas', children: [{ name: 'bg', width: 1100, height: 1734, ...more }] },
];

test('the emptiest pictures are named first, and one that is used twice weighs once', async () => {
  const weight = await weigh({ room: place('red'), half: empty(500), line: empty(10), again: empty(500) }, background());
  // Three distinct drawings of 6 MB each; `again` repeats `half` and adds nothing.
  expect(weight.mb).toBeCloseTo(18);
  // Sorted by unpainted memory: 5.94, 3 and 0 MB.
  expect(weight.wasteful.map(({ painted }) => painted)).toEqual([0.01, 0.5, 1]);
  expect(weight.wasteful[0]).toMatchObject({ name: 'line', mb: 6 });
});

test.each([
  ['stays where it is', empty(20), {}, {}, 1],
  ['shows its place by night', place('blue'), {}, {}, 1],
  ['changes its place', place('blue'), { children: [{ name: 'jetty' }] }, { secondPlace: 'jetty' }, 0],
  ['is seen from near', empty(20), { children: [{ name: 'set' }] }, { camera: 'set' }, 0],
  ['pans', empty(20), { width: 1500 }, {}, 0],
  ['starts zoomed', empty(20), { scaleX: 0.8 }, {}, 0],
])('54 MB in a level that %s', async (_what, second, view, meant, faults) => {
  // Differing widths keep the drawings distinct: nine times 6 MB is 54, above the usual 45 but
  // below the roomy 64.
  const seven = Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((width) => [`line${width}`, empty(width)]));
  expect(overweight(await weigh({ room: place('red'), second, ...seven }, background(view), meant))).toHaveLength(faults);
});

test('a second place has to be in the scene', () =>
  expect(weigh({ room: place('red') }, background(), { secondPlace: 'jetty' })).rejects.toThrow('no node is called "jetty"'));
