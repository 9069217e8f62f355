import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import { transformWithOxc } from 'vite';
import { expect, test } from 'vitest';

const { code } = await transformWithOxc(readFileSync('engine/system/fill-ins.ts', 'utf8'), 'fill-ins.ts');
const oldPhone = `
  delete Object.hasOwn;
  delete Object.getPrototypeOf(Float32Array.prototype).at;
  for (const name of ['at', 'replaceAll']) delete String.prototype[name];
  for (const name of ['at', 'findLast', 'findLastIndex', 'toSorted', 'toReversed', 'toSpliced', 'with']) delete Array.prototype[name];`;

test.each([
  '[Object.hasOwn({ a: undefined }, "a"), Object.hasOwn({}, "constructor"), Object.hasOwn(Object.create(null), "a")]',
  '[list.at(-1), list.at(0), list.at(-4), "猫狗".at(-1), new Float32Array([1, 2]).at(-1)]',
  '[list.findLast((n) => n > 2), list.findLast((n) => n > 9), list.findLastIndex((n) => n > 2), list.findLastIndex((n) => n > 9)]',
  '[list.toSorted((a, b) => a - b), list.toReversed(), list.toSpliced(1, 1, 7, 8), list.toSpliced(1), list.with(-1, 0), list]',
  '["a.b.c".replaceAll(".", "-"), "{0}{0}".replaceAll("{0}", () => "$&"), "a1b2".replaceAll(/[0-9]/g, "#")]',
  'Object.keys(Array.prototype)',
])('an old phone answers like a new one: %s', (question) => {
  const asked = `const list = [3, 9, 1]; JSON.stringify(${question})`;
  expect(runInNewContext(`${oldPhone}\n${code.replace('export {};', '')}\n${asked}`)).toBe(runInNewContext(asked));
});
