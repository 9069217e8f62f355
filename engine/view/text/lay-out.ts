import { measureText } from './measure';
import { hasNoBlanks, inPhrases } from './phrases';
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
const notFirst = /^[\s、。，．,.!！?？:：;；)）\]］}｝」』】》〉”’…‥～〜~ー–—%％・·ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々]/u;
/** After a blank it begins a word: "Grow! …Is that it?" */
const silence = /^[.…]$/;
/** May not end one. */
const notLast = /[(（[［{｛「『【《〈“‘$￥¥]$/u;
/** Written without blanks, so it breaks between any two letters. */
const ideograph = /[\u1100-\u11ff\u2e80-\u2fdf\u3000-\u9fff\uac00-\ud7af\uf900-\ufaff\ufe30-\ufe4f\uff00-\uffef\u{1f000}-\u{3ffff}]/u;
/** Where a speaker takes breath inside a sentence. */
const pause = /[,.!?;:…]+["')]?\s+(?=.)/gu;
/** Accents, voicing marks, variation selectors, skin tones and the joiner. As ranges: some hosts know no Unicode properties. */
const joins =
  /[\u0300-\u036f]|[\u1ab0-\u1aff]|[\u1dc0-\u1dff]|[\u20d0-\u20ff]|[\u302a-\u302f]|[\u3099\u309a]|[\ufe00-\ufe0f]|[\ufe20-\ufe2f]|[\u{e0100}-\u{e01ef}]|[\u{1f3fb}-\u{1f3ff}]|\u200d/u;

/** The smallest parts that stay together: words with the blanks after them, numbers with what they count, and single ideographs with their marks. */
export function breakable(text: string): string[] {
  const units: string[] = [];
  let last = '';
  let joining = false;
  for (const letter of text) {
    const stays =
      last !== '' &&
      (joining ||
        joins.test(letter) ||
        (notFirst.test(letter) && !(silence.test(letter) && /\s$/.test(last))) ||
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

  add(run: TextRun) {
    const rows = run.text.split(/\r\n|\r|\n/);
    for (const [index, row] of rows.entries()) {
      if (index > 0) this.end(run.size);
      if (this.limit === Number.POSITIVE_INFINITY) this.put(run, row);
      else for (const unit of breakable(row)) this.place(run, unit);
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

  private widthOf(run: TextRun, text: string) {
    return measureText(text, { size: run.size * this.scale, bold: run.bold, font: this.block.font });
  }

  /** Blanks at the end of a full line may stand out over its edge. */
  private place(run: TextRun, unit: string) {
    const needed = this.widthOf(run, unit.trimEnd());
    if (this.width > 0 && this.width + needed > this.limit) {
      this.cutBlanks();
      this.end(run.size);
    }
    if (needed <= this.limit || !this.splitWords) this.put(run, unit);
    else this.split(run, unit);
  }

  /** A word longer than a whole line. */
  private split(run: TextRun, unit: string) {
    for (const letter of unit) {
      if (this.width > 0 && this.width + this.widthOf(run, letter) > this.limit) this.end(run.size);
      this.put(run, letter);
    }
  }

  private put(run: TextRun, text: string) {
    if (text === '') return;
    const size = run.size * this.scale;
    let piece = this.pieces.at(-1);
    if (piece && piece.color === run.color && piece.size === size && piece.bold === run.bold) piece.text += text;
    else this.pieces.push((piece = { ...run, size, text, x: this.width, width: 0 }));
    piece.width = this.widthOf(run, piece.text);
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
export function layOut(block: TextBlock, limit = Number.POSITIVE_INFINITY, scale = 1, splitWords = true): TextLayout {
  const runs = block.rich
    ? parseRichText(block.text, block.size, block.bold)
    : [{ text: block.text, color: null, size: block.size, bold: block.bold }];
  const lines = new Lines(block, limit, scale, splitWords);
  for (const run of runs) lines.add(run);
  lines.end();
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

/** As many lines, parted where they read best. `even` is for centred text; other lines stay about as full as they are. */
export function rebreak(block: TextBlock, layout: TextLayout, limit: number, even: boolean): TextLayout {
  if (layout.lines.length < 2 || block.rich) return layout;
  if (hasNoBlanks(block.text)) return betweenPhrases(block, layout, limit, even);
  return even ? evenOut(block, layout, limit) : layout;
}

function betweenPhrases(block: TextBlock, layout: TextLayout, limit: number, even: boolean): TextLayout {
  const style = { size: block.size * layout.shrunk, bold: block.bold, font: block.font };
  const room = { limit: (limit + 0.005) / style.size, widthOf: (text: string) => measureText(text, style) / style.size, even };
  const text = block.text.replace(/[^\r\n]+/g, (paragraph) => inPhrases(breakable(paragraph), room).join('\n'));
  const parted = layOut({ ...block, text }, limit + 0.01, layout.shrunk);
  return parted.lines.length <= layout.lines.length ? parted : layout;
}

/**
 * As many lines, all about as long, so that no single word stands below a full line. Two lines part where one takes
 * breath, unless that makes one of them much longer.
 */
function evenOut(block: TextBlock, layout: TextLayout, limit: number): TextLayout {
  const count = layout.lines.length;
  if (/[\r\n]/.test(block.text)) return layout;
  const within = (width: number, text = block.text) => {
    const other = layOut({ ...block, text }, width, layout.shrunk, false);
    return other.lines.length <= count && other.width <= width + 0.01 ? other : null;
  };
  let best = layout;
  for (let narrow = layout.width / count; best.width - narrow > block.size / 8; ) {
    const middle = (narrow + best.width) / 2;
    const next = within(middle);
    if (next) best = next;
    else narrow = middle;
  }
  if (count > 2) return best;
  let width = Math.min(limit, best.width * 1.3);
  for (const { 0: mark, index } of block.text.matchAll(pause)) {
    const end = index + mark.length;
    const parted = within(width, `${block.text.slice(0, end).trimEnd()}\n${block.text.slice(end)}`);
    if (!parted) continue;
    best = parted;
    width = parted.width;
  }
  return best;
}
