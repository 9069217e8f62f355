/**
 * The kit's words without a browser: `npx tsx tools/gallery/list.ts` names all there is, and with a few words behind it
 * ("hat", "dog sit") tells what one writes to get those.
 */
import { type Entry, sections } from './catalogue';
import { compose } from './compose';

const asked = process.argv.slice(2).flatMap((words) => words.toLowerCase().split(/\s+/));

const fits = (title: string, { name, words, also = '' }: Entry) =>
  asked.every((word) => `${title} ${name} ${words} ${also}`.toLowerCase().includes(word));

const composed = compose(asked);
if (composed) console.log(`${composed.words}\n`);
for (const { title, entries } of sections) {
  const found = entries.filter((entry) => fits(title, entry));
  if (!found.length) continue;
  if (asked.length) console.log(`${title}\n${found.map(({ words }) => `  ${words}`).join('\n')}\n`);
  else console.log(`${title}, as in ${found[0].words}\n  ${found.map(({ name }) => name).join(' · ')}\n`);
}
