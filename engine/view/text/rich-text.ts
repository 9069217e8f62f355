/** Letters that look the same. */
export interface TextRun {
  text: string;
  /** "#rrggbb"; none is the node's own colour. */
  color: string | null;
  size: number;
  bold: boolean;
}

const mark = /<(\/?)([a-z]+)(?:\s*=\s*["']?([^<>"'\s/]*))?[^<>]*>/gi;

/**
 * `<color=#rrggbb>`, `<size=n>`, `<b>` and their ends (`</c>` closes a colour too), `<br/>`. Marks may end in any order
 * or never; unknown ones are dropped.
 */
export function parseRichText(text: string, size: number, bold: boolean): TextRun[] {
  const colors: string[] = [];
  const sizes: number[] = [];
  let heavy = 0;
  const runs: TextRun[] = [];
  const add = (words: string) => {
    if (words !== '') runs.push({ text: words, color: colors.at(-1) ?? null, size: sizes.at(-1) ?? size, bold: bold || heavy > 0 });
  };
  let from = 0;
  for (const found of text.matchAll(mark)) {
    const [whole, slash, name, value = ''] = found;
    add(text.slice(from, found.index));
    from = found.index + whole.length;
    const ends = slash !== '';
    switch (name.toLowerCase()) {
      case 'c':
      case 'color':
        if (ends) colors.pop();
        else colors.push(value);
        break;
      case 'size':
        if (ends) sizes.pop();
        else sizes.push(Number.parseFloat(value) || size);
        break;
      case 'b':
        heavy = Math.max(0, heavy + (ends ? -1 : 1));
        break;
      case 'br':
        add('\n');
    }
  }
  add(text.slice(from));
  return runs;
}
