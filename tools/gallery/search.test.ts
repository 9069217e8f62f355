/*
 * Checks which texts a search finds: each word or its like must occur, "or" opens another way, and
 * similar spelling is not enough.
 */
import { expect, test } from 'vitest';
import { search } from './search';

test.each([
  ['', "thing('sofa')", true],
  ['red hat', "person({ hat: 'red' })", true],
  ['red hat', "person({ hat: 'blue' })", false],
  ['stone', "thing('rock')", true],
  ['tiger or couch', "piece('sofa')", true],
  ['cat or dog sad', "animal('dog')", false],
  ['doctor', "thing('door')", false],
])('"%s" asks for %s: %s', (asked, text, isFound) => expect(search(asked).finds(text)).toBe(isFound));
