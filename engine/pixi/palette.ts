import { BufferImageSource, Color, Texture } from 'pixi.js';

const most = 512;

/**
 * One small texture with all colours that lines are drawn in, a row each. A row runs from clear to full, so the edge of
 * a line is as soft as one makes the way between the two.
 */
export class Palette {
  static readonly clear = 0.25;
  static readonly full = 0.75;

  readonly texture: Texture;
  private readonly pixels = new Uint8Array(2 * most * 4);
  private readonly rows = new Map<string, number>();

  constructor() {
    const source = new BufferImageSource({
      resource: this.pixels,
      width: 2,
      height: most,
      format: 'rgba8unorm',
      autoGarbageCollect: false,
    });
    this.texture = new Texture({ source });
  }

  /** Where the colour's row lies, from 0 to 1. */
  rowOf(colour: string): number {
    let row = this.rows.get(colour);
    if (row === undefined) {
      // Many more colours than a scene has; what is still in use asks again with the next frame.
      if (this.rows.size === most) this.rows.clear();
      row = this.rows.size;
      this.rows.set(colour, row);
      this.pixels.set(new Color(colour).toUint8RgbArray(), (row * 2 + 1) * 4);
      this.pixels[(row * 2 + 1) * 4 + 3] = 255;
      this.texture.source.update();
    }
    return (row + 0.5) / most;
  }
}
