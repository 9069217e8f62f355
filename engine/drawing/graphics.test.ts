/*
 * Checks which marks a pen leaves and where a mask drawn with it lets points through.
 */
import { expect, it } from 'vitest';
import { Node } from '../node/node';
import { DrawnMask, Graphics } from '.';

it('a line goes on after a stroke, and what was stroked stays as it was', () => {
  const pen = new Graphics().moveTo(0, 0).lineTo(10, 0).stroke();
  pen.strokeColor = '#ff0000';
  pen.lineTo(10, 10).stroke();
  const seen = pen.marks.map(({ color, outlines }) => [
    color,
    outlines.map(({ points }) => points.map(({ x, y }) => `${x},${y}`).join(' ')),
  ]);
  expect(seen).toEqual([
    ['#000000', ['0,0 10,0']],
    ['#ff0000', ['10,0 10,10']],
  ]);
  // Clearing also forgets the pen's position, so `lineTo` only sets a start, and one point is too
  // few to stroke.
  expect(pen.clear().lineTo(5, 5).stroke().marks).toEqual([]);
});

it.each([false, true])('a drawn mask lets touches through where it shows (inverted: %s)', (inverted) => {
  const mask = new Node('mask').addComponent(DrawnMask, { inverted });
  mask.graphics.circle(50, 0, 20).fill();
  // Both points lie in the circle's bounding box, about 14 and 25 from its centre.
  expect([mask.lets({ x: 60, y: 10 }), mask.lets({ x: 68, y: 18 })]).toEqual([!inverted, inverted]);
});
