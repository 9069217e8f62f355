import { BufferImageSource, Color, Texture } from 'pixi.js';

const rows = 512;
/** Strokes of about so many pixels; each row holds one after the other. */
const widths = [8, 16, 32, 64];
const across = 128;

/**
 * One texture with all colours that lines are drawn in, a row each. A row holds strokes of several widths, full inside
 * and clear at both ends, so that the edge of a line is soft over about one pixel, whatever its width.
 */
export class Palette {
  readonly texture: Texture;
  /** Where across a row its colour is full: in the middle of the widest stroke. */
  readonly solid = strokeFor(Number.POSITIVE_INFINITY).reduce((from, to) => (from + to) / 2);
  /** Grows when the rows are given to other colours. */
  version = 0;
  private readonly source: BufferImageSource;
  private readonly pixels = new Uint8Array(across * rows * 4);
  private readonly known = new Map<string, number>();

  constructor() {
    this.source = new BufferImageSource({ resource: this.pixels, width: across, height: rows, format: 'rgba8unorm' });
    this.texture = new Texture({ source: this.source });
  }

  /** Where the colour's row lies, from 0 to 1. */
  rowOf(colour: string): number {
    let row = this.known.get(colour);
    if (row === undefined) {
      // Many more colours than a scene has; what is still in use asks again with the next frame.
      if (this.known.size === rows) this.forget();
      row = this.known.size;
      this.known.set(colour, row);
      this.paint(row, colour);
    }
    return (row + 0.5) / rows;
  }

  /** Whoever still needs a colour gets another row for it. */
  forget() {
    this.known.clear();
    this.version++;
  }

  private paint(row: number, colour: string) {
    const [red, green, blue] = new Color(colour).toUint8RgbArray();
    let at = row * across;
    for (const width of widths) {
      for (let i = 1; i < width - 1; i++) this.pixels.set([red, green, blue, 255], (at + i) * 4);
      at += width;
    }
    this.source.update(row * across, (row + 1) * across);
  }
}

/** The ends of the stroke that suits a line so many pixels wide, from the middle of one clear pixel to that of the other. */
export function strokeFor(pixels: number): readonly [from: number, to: number] {
  let i = 0;
  while (i < widths.length - 1 && pixels > widths[i] * 1.4) i++;
  return strokes[i];
}

const strokes = widths.map((width, i) => {
  const start = widths.slice(0, i).reduce((sum, one) => sum + one, 0);
  return [(start + 0.5) / across, (start + width - 0.5) / across] as const;
});
