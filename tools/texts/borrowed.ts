/** What a level borrows is the lender's, and as long as the lender lacks it, that of `languages/borrowed.json`. */

import type { Line, Words } from 'languages';
import { linesOf, phrasesOf } from './phrases';
import { borrowedTexts, lenderOf, levelFiles, readableTexts } from './sources';

/** `line` if it is said aloud. */
export function borrow(key: string): { words?: Words; line?: Line } {
  const [group, name] = key.split('.');
  const lender = readableTexts(levelFiles().get(lenderOf(key)));
  const agreed: Line | undefined = borrowedTexts()[group]?.[name];
  const words: Words | undefined = (lender && phrasesOf(lender)[name]) ?? agreed;
  // A lender may only show what others say.
  return { words, line: (lender && linesOf(lender)[name]) ?? (agreed?.voice ? { ...agreed, ...words } : undefined) };
}
