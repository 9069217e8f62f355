/**
 * The kit's words without a browser: `npx tsx tools/gallery/list.ts` names all there is to see and to hear, and with a few
 * words behind it ("hat", "dog sit", "snore or burp") tells what one writes to get those.
 */
import { tuneNames } from 'sound';
import { recipes } from 'sound/effects';
import { type Entry, sections } from './catalogue';
import { compose } from './compose';
import { search } from './search';

const noises = [...Object.keys(recipes), ...tuneNames].map((name): Entry => ({ name, words: `this.playSoundAsync('~${name}')` }));
const all = [...sections, { title: 'Sounds', entries: noises }];

const asked = process.argv.slice(2).join(' ');
const { ways, finds } = search(asked);

for (const words of ways) {
  const composed = compose(words);
  if (composed) console.log(`${composed.words}\n`);
}
for (const { title, entries } of all) {
  const found = entries.filter(({ name, words, also = '' }) => finds(`${title} ${name} ${words} ${also}`));
  if (!found.length) continue;
  if (asked) console.log(`${title}\n${found.map(({ words }) => `  ${words}`).join('\n')}\n`);
  else console.log(`${title}, as in ${found[0].words}\n  ${found.map(({ name }) => name).join(' · ')}\n`);
}
