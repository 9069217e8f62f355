import { expect, test } from 'vitest';
import { asFunction } from './as-function';

test('a module becomes a function of what it imports, and begins anew with every call', () => {
  const code = 'import{a as say,b}from"./game.js";import"./physics.js";import{c}from"./play.js";let runs=0;say(b+c+ ++runs);';
  const [files, run] = new Function('self', `return ${asFunction(code)}`)({});
  const said: string[] = [];
  for (const c of ['c', 'C']) run([{ a: (text: string) => said.push(text), b: 'b' }, {}, { c }]);
  expect(files).toEqual(['./game.js', './physics.js', './play.js']);
  expect(said).toEqual(['bc1', 'bC1']);
});

test.each(['export const a=1;', 'import*as all from"./game.js";', 'console.log(import.meta.url);'])('"%s" fails the build', (code) =>
  expect(() => asFunction(code)).toThrow(),
);
