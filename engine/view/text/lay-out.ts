import { measureText } from './measure';
import { inPhrases } from './phrases';
import { parseRichText, type TextRun } from './rich-text';

/** A part of a line that looks the same, `x` from the line's left end. */
export interface TextPiece extends TextRun {
  x: number;
  width: number;
}

export interface TextLine {
  text: string;
  pieces: TextPiece[];
  width: number;
  height: number;
}

export interface TextLayout {
  lines: TextLine[];
  width: number;
  height: number;
  /** What the letters' size was multiplied by to fit. */
  shrunk: number;
  /** A row ends inside a word. */
  isTorn?: boolean;
}

export interface TextBlock {
  text: string;
  size: number;
  /** 0 is the letters' size times 1.25. */
  lineHeight: number;
  bold: boolean;
  font: string;
  rich: boolean;
}

/** May not begin a line: closing marks, and the small letters and dashes of Japanese. */
const notFirst =
  /^[\s、。，．,.!！?？:：;；)）\]］}｝」』】》〉〕”’…‥～〜~ーｰ–—%％℃・·゛゜ヽヾゝゞ♪ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶㇰ-ㇿ々〻｡､｣･ｧ-ｯ]/u;
/** Between two sentences it may begin the second's line: "Grow! …Is that it?" */
const silence = /^[.…]$/;
const betweenSentences = /[\s!?！？。]$/;
const goesOn = /^[.…]*[^\s.…,，、。!?！？)）」』”’"]/;
/** May not end one. */
const notLast = /[(（[［{｛「『【《〈〔｢“‘$￥¥]$/u;
/** Written without blanks, so it breaks between any two letters. */
const ideograph = /[\u1100-\u11ff\u2e80-\u2fdf\u3000-\u9fff\uac00-\ud7af\uf900-\ufaff\ufe30-\ufe4f\uff00-\uffef\u{1f000}-\u{3ffff}]/u;
/** Accents, voicing marks, variation selectors, skin tones and the joiner. As ranges: some hosts know no Unicode properties. */
const joins =
  /[\u0300-\u036f]|[\u1ab0-\u1aff]|[\u1dc0-\u1dff]|[\u20d0-\u20ff]|[\u302a-\u302f]|[\u3099\u309a]|[\ufe00-\ufe0f]|[\ufe20-\ufe2f]|[\u{e0100}-\u{e01ef}]|[\u{1f3fb}-\u{1f3ff}]|\u200d/u;

/** The smallest parts that stay together: words with the blanks after them, numbers with what they count, and single ideographs with their marks. */
export function breakable(text: string): string[] {
  const units: string[] = [];
  let last = '';
  let joining = false;
  let at = 0;
  for (const letter of text) {
    at += letter.length;
    const stays =
      last !== '' &&
      (joining ||
        joins.test(letter) ||
        (notFirst.test(letter) && !(silence.test(letter) && betweenSentences.test(last) && goesOn.test(text.slice(at)))) ||
        notLast.test(last) ||
        (/\d$/.test(last) && ideograph.test(letter)) ||
        !(ideograph.test(letter) || ideograph.test(last) || /\s$/.test(last)));
    if (stays) last += letter;
    else {
      if (last !== '') units.push(last);
      last = letter;
    }
    joining = letter === '\u200d';
  }
  if (last !== '') units.push(last);
  return units;
}

/** What stays together, in parts of one look each. */
type Unit = TextRun[];

const textOf = (parts: { text: string }[]) => (parts.length === 1 ? parts[0].text : parts.map(({ text }) => text).join(''));

/** The runs of each line that the text itself begins. */
function paragraphsOf({ text, size, bold, rich }: TextBlock): TextRun[][] {
  const paragraphs: TextRun[][] = [[]];
  for (const run of rich ? parseRichText(text, size, bold) : [{ text, color: null, size, bold }]) {
    for (const [index, row] of run.text.split(/\r\n|\r|\n/).entries()) {
      if (index > 0) paragraphs.push([]);
      paragraphs.at(-1)!.push({ ...run, text: row });
    }
  }
  return paragraphs;
}

/** A word may change its look in the middle. */
function unitsOf(runs: TextRun[]): Unit[] {
  let index = 0;
  let from = 0;
  return breakable(textOf(runs)).map((unit) => {
    const parts: Unit = [];
    for (let left = unit.length; left > 0; ) {
      const run = runs[index];
      const text = run.text.slice(from, from + left);
      if (text) parts.push({ ...run, text });
      left -= text.length;
      from += text.length;
      if (from < run.text.length) continue;
      index++;
      from = 0;
    }
    return parts;
  });
}

class Lines {
  readonly done: TextLine[] = [];
  private pieces: TextPiece[] = [];
  private width = 0;

  constructor(
    private readonly block: TextBlock,
    private readonly limit: number,
    private readonly scale: number,
    private readonly splitWords: boolean,
  ) {}

  /** `ends` counts the units of each row but the last; without it, rows are as full as they can be. */
  add(runs: TextRun[], ends: number[] = []) {
    if (this.limit === Number.POSITIVE_INFINITY) for (const run of runs) this.put(run);
    else
      for (const [index, unit] of unitsOf(runs).entries()) {
        if (ends.includes(index)) this.wrap(unit);
        this.place(unit);
      }
  }

  end(size = this.block.size) {
    const biggest = this.pieces.reduce((most, piece) => Math.max(most, piece.size), this.pieces.length > 0 ? 0 : size * this.scale);
    const { lineHeight } = this.block;
    const height =
      lineHeight > 0 ? Math.max(lineHeight * this.scale, biggest > this.block.size * this.scale ? biggest * 1.25 : 0) : biggest * 1.25;
    this.done.push({ text: this.pieces.map((piece) => piece.text).join(''), pieces: this.pieces, width: this.width, height });
    this.pieces = [];
    this.width = 0;
  }

  private widthOf({ text, size, bold }: TextRun) {
    return measureText(text, { size: size * this.scale, bold, font: this.block.font });
  }

  /** Blanks at the end of a full line may stand out over its edge. */
  private place(unit: Unit) {
    const last = unit.length - 1;
    const needed = unit.reduce((sum, part, index) => sum + this.widthOf(index === last ? { ...part, text: part.text.trimEnd() } : part), 0);
    if (this.width > 0 && this.width + needed > this.limit) this.wrap(unit);
    if (needed <= this.limit || !this.splitWords) for (const part of unit) this.put(part);
    else this.split(unit);
  }

  private wrap([{ size }]: Unit) {
    this.cutBlanks();
    this.end(size);
  }

  /** A word longer than a whole line. */
  private split(unit: Unit) {
    for (const part of unit) {
      for (const text of part.text) {
        const letter = { ...part, text };
        if (this.width > 0 && this.width + this.widthOf(letter) > this.limit) this.end(part.size);
        this.put(letter);
      }
    }
  }

  private put(run: TextRun) {
    if (run.text === '') return;
    const size = run.size * this.scale;
    let piece = this.pieces.at(-1);
    if (piece && piece.color === run.color && piece.size === size && piece.bold === run.bold) piece.text += run.text;
    else this.pieces.push((piece = { ...run, size, x: this.width, width: 0 }));
    piece.width = this.widthOf({ ...run, text: piece.text });
    this.width = piece.x + piece.width;
  }

  private cutBlanks() {
    const piece = this.pieces.at(-1);
    if (!piece?.text.endsWith(' ')) return;
    piece.text = piece.text.trimEnd();
    piece.width = measureText(piece.text, { size: piece.size, bold: piece.bold, font: this.block.font });
    this.width = piece.x + piece.width;
  }
}

/** Breaks a text into lines no wider than `limit`. Line breaks and blanks of the text itself are kept. */
export function layOut(
  block: TextBlock,
  limit = Number.POSITIVE_INFINITY,
  scale = 1,
  splitWords = true,
  ends: number[][] = [],
): TextLayout {
  const lines = new Lines(block, limit, scale, splitWords);
  const paragraphs = paragraphsOf(block);
  for (const [index, runs] of paragraphs.entries()) {
    lines.add(runs, ends[index]);
    lines.end(index < paragraphs.length - 1 ? runs.at(-1)?.size : undefined);
  }
  let width = 0;
  let height = 0;
  for (const line of lines.done) {
    width = Math.max(width, line.width);
    height += line.height;
  }
  return { lines: lines.done, width, height, shrunk: scale };
}

/** The largest letters, up to their own size, with which the text fits into the box without cutting a word. */
export function layOutInto(block: TextBlock, width: number, height: number): TextLayout {
  const fits = (layout: TextLayout) => layout.height <= height + 0.01 && layout.width <= width + 0.01;
  const full = layOut(block, width, 1, false);
  if (fits(full) || width <= 0 || height <= 0) return full;
  let small = 0.1;
  let large = 1;
  let best = layOut(block, width, small, false);
  for (let tries = 0; tries < 8; tries++) {
    const middle = (small + large) / 2;
    const layout = layOut(block, width, middle, false);
    if (fits(layout)) {
      small = middle;
      best = layout;
    } else large = middle;
  }
  return best;
}

/** How much smaller letters may become to keep a word whole, once they have to be smaller anyway. */
const spared = [0.95, 0.9, 0.85];

/** As many lines, parted where they read best. `even` is for centred text; other lines stay about as full as they are. */
export function rebreak(block: TextBlock, layout: TextLayout, limit: number, even: boolean): TextLayout {
  if (layout.lines.length < 2) return layout;
  const paragraphs = paragraphsOf(block).map((runs) => unitsOf(runs).map((unit) => measured(unit, block)));
  const at = (scale: number) => {
    const room = { limit: (limit + 0.005) / (block.size * scale), even };
    const partings = paragraphs.map((units) => inPhrases(units, room));
    const ends = partings.map(({ starts }) => starts);
    return { isTorn: partings.some(({ isTorn }) => isTorn), layout: layOut(block, limit + 0.01, scale, true, ends) };
  };
  const parted = at(layout.shrunk);
  if (parted.isTorn && layout.shrunk < 1) {
    for (const share of spared) {
      const smaller = at(layout.shrunk * share);
      if (!smaller.isTorn && smaller.layout.lines.length <= layout.lines.length) return smaller.layout;
    }
  }
  return parted.layout.lines.length <= layout.lines.length ? { ...parted.layout, isTorn: parted.isTorn } : layout;
}

/** In sizes of the block's letters. */
function measured(unit: Unit, { size, font }: TextBlock) {
  const widthOf = (run: TextRun, text = run.text) => measureText(text, { size: run.size, bold: run.bold, font }) / size;
  const text = textOf(unit);
  const last = unit[unit.length - 1];
  const width = unit.reduce((sum, part) => sum + widthOf(part), 0);
  return { text, width, bare: /\s$/.test(text) ? width - widthOf(last) + widthOf(last, last.text.trimEnd()) : width };
}
