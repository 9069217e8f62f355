/** Whether every line fits into two rows, in every language. */
import { layOut } from 'engine/view/text/lay-out';
import { type LanguageCode, type LevelTexts, languages } from 'languages';
import { inLanguage, linesOf } from '../texts/phrases';
import { type Meant, unlessMeant } from './meant';
import type { Frame, Watch } from './watch';

const codes = Object.keys(languages) as LanguageCode[];
const most = 2;

export function checkRows(texts: LevelTexts, { said, frames }: Pick<Watch, 'said' | 'frames'>, { longLines = [] }: Meant): string[] {
  // A line that nobody heard may go into any kind of frame that the level uses.
  const [widest] = [...(said.size ? said.values() : frames)].sort((one, other) => other.widest - one.widest);
  return Object.entries(linesOf(texts)).flatMap(([key, line]) => {
    const frame = codes.map((code) => said.get(inLanguage(line, code))).find(Boolean) ?? widest;
    if (!frame || longLines.includes(key)) return [];
    return codes.flatMap((code) => {
      const rows = rowsOf(inLanguage(line, code) ?? '', frame);
      if (rows.length <= most) return [];
      const where = `${rows.length} rows of ${frame.isBubble ? 'its bubble' : 'the subtitle'}`;
      return `${key} in ${languages[code]} takes ${where}: "${rows.join(' | ')}". Shorten it to two. ${unlessMeant('longLines', key)}`;
    });
  });
}

function rowsOf(text: string, { widest, size, bold }: Frame): string[] {
  const { lines } = layOut({ text, size, bold, lineHeight: 0, font: '', rich: false }, widest);
  return lines.map((line) => line.text);
}
