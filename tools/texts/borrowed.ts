import type { Line, Words } from 'languages';
import { linesOf, phrasesOf } from './phrases';
import { lenderOf, textsOf } from './sources';

/** A text of another level, by its whole key; `line` if it is said aloud. */
export function borrow(key: string): { words?: Words; line?: Line } {
  const [, name] = key.split('.');
  const lender = textsOf(lenderOf(key));
  return { words: phrasesOf(lender)[name], line: linesOf(lender)[name] };
}
