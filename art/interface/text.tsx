/** Letters. Every text fits the room that it gets: it breaks or shrinks, so longer languages need no other pictures. */
import { ink } from '../base';

const font = "'Noto Sans CJK SC', 'Noto Sans SC', 'PingFang SC', 'Microsoft YaHei', sans-serif";
const quote = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

// ---------------------------------------------------------------- measuring and breaking

/** Chinese, Japanese and full-width signs are as wide as they are high. */
const square = /[\u2E80-\uFFEF…“”‘’·]/;
/** How wide the letters of the bold font are, in hundredths of their size. */
// biome-ignore format: a table
const widths: Record<number, string> = {
  23: ' ', 30: 'i|', 32: "jl',.:;", 34: 'I', 38: '!-f()[]{}/\\', 43: 'tr', 50: 's*?z', 54: 'cx', 57: '"J_yFLYev', 60: 'gkEZ',
  63: 'STVXo`', 65: 'AbdhnpquC', 68: 'PBRK', 72: 'DG&', 76: 'NUHOQ', 86: 'Mw', 91: 'W—', 97: '%m@',
};
const widthOfLetter = new Map(Object.entries(widths).flatMap(([width, letters]) => [...letters].map((letter) => [letter, +width / 100])));
/** Accents change nothing. */
const widthOf = (char: string) => (square.test(char) ? 1 : (widthOfLetter.get(char.normalize('NFD')[0]) ?? 0.6));

/** Width of a text in a bold font. */
export const measure = (text: string, size: number) => [...text].reduce((sum, char) => sum + widthOf(char), 0) * size;

const words = new Intl.Segmenter('zh', { granularity: 'word' });
/** What must not begin a line, and what must not end one. */
const closing = /^[\s,.!?:;%)\]}…、。」』】！％），：；？ーぁぃっゃゅょッャュョ]/;
const opening = /[([{「『【（]$/;

/** Pieces that stay whole: a word with its marks, also in Chinese and Japanese, where no space shows it. */
function pieces(text: string): string[] {
  const list: string[] = [];
  for (const { segment } of words.segment(text)) {
    const before = list[list.length - 1];
    const together =
      before !== undefined && (closing.test(segment) || opening.test(before) || !(/\s$/.test(before) || square.test(before + segment)));
    if (together) list[list.length - 1] += segment;
    else list.push(segment);
  }
  return list;
}

/** Fills lines up to a width; a line break in the text stays. */
const fill = (text: string, size: number, width: number): string[] =>
  text.split('\n').flatMap((part) => {
    const rows = [''];
    for (const piece of pieces(part)) {
      const longer = rows[rows.length - 1] + piece;
      if (rows[rows.length - 1] && measure(longer.trimEnd(), size) > width) rows.push(piece);
      else rows[rows.length - 1] = longer;
    }
    return rows;
  });

const widest = (rows: string[]) => Math.max(0.1, ...rows.map((row) => measure(row.trimEnd(), 1)));

/** The largest letters for a short text: on one line or, where that makes them clearly larger, on two. */
export function fitted(text: string, size: number, width: number, rows = 2): { rows: string[]; size: number } {
  const long = widest([text]);
  const one = { rows: [text], size: Math.min(size, width / long) };
  if (rows < 2 || one.size > size * 0.78) return one;
  let share = 0.5;
  while (share < 1 && fill(text, 1, long * share).length > 2) share += 0.02;
  const broken = fill(text, 1, long * share).map((row) => row.trim());
  const two = { rows: broken, size: Math.min(size * 0.76, width / widest(broken)) };
  return two.size > one.size * 1.1 ? two : one;
}

// ---------------------------------------------------------------- drawing

interface Lettering {
  x?: number;
  y?: number;
  size?: number;
  colour?: string;
  outline?: string | false;
  /** The room it has; with `rows` 2 a long text may take two lines. */
  width?: number;
  rows?: 1 | 2;
  anchor?: 'start' | 'middle' | 'end';
}

/** Plump lettering for names, titles and buttons; y is its middle. */
export function label(
  text: string,
  { x = 0, y = 0, size = 40, colour = '#fff', outline = ink, width = Infinity, rows = 1, anchor = 'middle' }: Lettering = {},
) {
  if (!text) return '';
  const fit = fitted(text, size, width, rows);
  const draw = (row: string, i: number) => {
    const base = y + fit.size * (0.37 + 1.08 * (i - (fit.rows.length - 1) / 2));
    return (
      <>
        {outline && (
          <text x={x} y={base + fit.size * 0.04} stroke={outline} fill={outline} stroke-width={fit.size * 0.24 + 2}>
            {quote(row)}
          </text>
        )}
        <text x={x} y={base} fill={colour} stroke={colour} stroke-width={fit.size * 0.035}>
          {quote(row)}
        </text>
      </>
    );
  };
  return (
    <g font-family={font} font-weight={900} font-size={fit.size} text-anchor={anchor} stroke-linejoin="round">
      {fit.rows.map(draw)}
    </g>
  );
}
