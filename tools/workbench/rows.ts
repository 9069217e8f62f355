/** Whether every line fits into two rows, in every language. */
import { layOut } from 'engine/view/text/lay-out';
import { type LanguageCode, type LevelTexts, languages } from 'languages';
import { inLanguage, linesOf } from '../texts/phrases';
import { type Meant, unlessMeant } from './meant';
import type { Script } from './script';
import type { Frame, Watch } from './watch';

const codes = Object.keys(languages) as LanguageCode[];
const most = 2;
const phraseOf = /^level\d{4}\./;

export function checkRows(
  texts: LevelTexts,
  scripts: Pick<Script, 'together'>[],
  { said, frames }: Pick<Watch, 'said' | 'frames'>,
  { longLines = [] }: Meant,
): string[] {
  const together = scripts.flatMap((script) => script.together);
  /** The bubble of whoever the script names beside a line. */
  const bubbleFor = (key: string) => {
    const beside = together.filter((words) => words.some((word) => word.replace(phraseOf, '') === key)).flat();
    return widestOf(beside.flatMap((name) => frames.get(name) ?? []));
  };
  // A line that nobody heard, and that has no speaker beside it, may go into any kind of frame that the level uses.
  const widest = widestOf([...(said.size ? said : frames).values()]);
  return Object.entries(linesOf(texts)).flatMap(([key, line]) => {
    const frame = codes.map((code) => said.get(inLanguage(line, code))).find(Boolean) ?? bubbleFor(key) ?? widest;
    if (!frame || longLines.includes(key)) return [];
    return codes.flatMap((code) => {
      const rows = rowsOf(inLanguage(line, code) ?? '', frame);
      if (rows.length <= most) return [];
      const where = `${rows.length} rows of ${frame.isBubble ? 'its bubble' : 'the subtitle'}`;
      return `${key} in ${languages[code]} takes ${where}: "${rows.join(' | ')}". Shorten it to two. ${unlessMeant('longLines', key)}`;
    });
  });
}

const widestOf = (frames: Frame[]): Frame | undefined => frames.sort((one, other) => other.widest - one.widest)[0];

function rowsOf(text: string, { widest, size, bold }: Frame): string[] {
  const { lines } = layOut({ text, size, bold, lineHeight: 0, font: '', rich: false }, widest);
  return lines.map((line) => line.text);
}
