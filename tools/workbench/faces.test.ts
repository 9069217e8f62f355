import { animal, person, thing } from 'art';
import { expect, test } from 'vitest';
import { facesIn } from './faces';

test.each([
  ['a man', person({ age: 'man' }), 1],
  ['a woman with painted lips', person({ age: 'woman', lips: '#D2304A', x: 300, scale: 0.5 }), 1],
  ['two with a cat', person({ age: 'boy' }) + person({ age: 'girl', x: 200 }) + animal('cat'), 3],
  ['somebody from behind', person({ age: 'man', view: 'back' }), 0],
  ['a sofa cushion', thing('teddy'), 0],
])('%s', (_, svg, count) => {
  const places = new Set(facesIn(svg).map(([{ x, y }]) => `${Math.round(x / 20)} ${Math.round(y / 20)}`));
  expect(places.size).toBe(count);
});

test('a face lies where the head is, whatever has moved and shrunk it', () => {
  const [[middle, edge]] = facesIn(person({ age: 'man', x: 300, y: 50, scale: 0.5 }));
  const [[large]] = facesIn(person({ age: 'man' }));
  expect(middle.x).toBeCloseTo(300 + large.x / 2, 0);
  expect(middle.y).toBeCloseTo(50 + large.y / 2, 0);
  expect(large.y).toBeLessThan(-200);
  expect(Math.hypot(edge.x - middle.x, edge.y - middle.y)).toBeGreaterThan(15);
});
