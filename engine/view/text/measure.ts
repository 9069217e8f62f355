export interface TextStyle {
  size: number;
  bold: boolean;
  /** Empty is the game's own. */
  font: string;
}

export type TextMeasurer = (text: string, style: TextStyle) => number;

const narrow = /[iljtfrI.,:;'!|`()[\]{}·]/;
const wide = /[mwMW@%&—…]/;
/** From the first Hangul letters on, letters are as wide as they are high. */
const isFull = (code: number) =>
  (code >= 0x1100 && code < 0x1200) ||
  (code >= 0x2e80 && code < 0xa4d0) ||
  (code >= 0xac00 && code < 0xfb00 && code < 0xd800) ||
  code >= 0xf900;

/** Shares of the letters' size, near enough to the game's own for places where no font can be asked. */
function share(letter: string): number {
  const code = letter.codePointAt(0)!;
  if (isFull(code)) return code >= 0xfe00 && code < 0xfe10 ? 0 : 1;
  if (letter === ' ') return 0.3;
  const [plain] = code < 128 ? letter : letter.normalize('NFD');
  if (narrow.test(plain)) return 0.34;
  if (wide.test(plain)) return 0.92;
  if (plain >= 'A' && plain <= 'Z') return 0.72;
  return code >= 0x300 && code < 0x370 ? 0 : 0.59;
}

export const estimateText: TextMeasurer = (text, { size }) => {
  let width = 0;
  for (const letter of text) width += share(letter);
  return width * size;
};

let measurer = estimateText;
let changes = 0;

/** The width of one line. */
export const measureText: TextMeasurer = (text, style) => measurer(text, style);

/** A screen that draws text brings its true widths; without one they are estimated. Call it again when a font has arrived. */
export function setTextMeasurer(measure: TextMeasurer | null) {
  measurer = measure ?? estimateText;
  changes++;
}

/** Grows whenever widths may have changed. */
export const measurerVersion = () => changes;
