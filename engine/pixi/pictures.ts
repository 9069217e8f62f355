import { type CanvasSource, ImageSource, Rectangle, Texture, type TextureSource } from 'pixi.js';
import type { SpriteFrame, TextureBackend } from '../assets/assets';
import type { Size } from '../node/geometry';
import { alphaAt, drawCard, drawGray } from './stand-in';

/** A region of a sheet, both as a texture of its own and as places in the whole sheet. */
export interface Picture {
  readonly texture: Texture;
  readonly sheet: Texture;
  readonly u0: number;
  readonly v0: number;
  readonly u1: number;
  readonly v1: number;
  gray?: Picture;
}

interface Sheet {
  readonly texture: Texture;
  /** By the data of their frames. */
  readonly pictures: Map<object, Picture>;
}

/** Sheets have up to 1.5 pixels a unit. Screens with fewer than this show them so much smaller that thin lines would flicker. */
const coarse = 0.9;

/** Of 255: a thinner veil than this is not seen as a thing. */
const faint = 25;

/** An image of the shell's own kind, ready to be drawn. */
export type LoadedImage = Size;

/** How a shell comes by images. */
export interface Images {
  load(url: string): Promise<LoadedImage>;
  /** Brings files over the line, and keeps them as small as they came. */
  fetchAhead(urls: string[]): void;
  /** What was asked for until now has time. */
  giveWay?(): void;
  /** But this is wanted at once. */
  hurry?(url: string): void;
}

/** The sheets that are there, and what lies on them. */
export class Pictures implements TextureBackend {
  private readonly sheets = new Map<string, Sheet>();
  private readonly known = new WeakMap<object, Picture>();
  private readonly asked = new Set<string>();

  constructor(
    private readonly images: Images,
    private readonly upload: (source: TextureSource) => void,
    /** Pixels of the screen for a unit of the world. */
    private readonly pixels: () => number,
  ) {}

  async load(url: string): Promise<Size> {
    const image = await this.images.load(url);
    // Smaller copies help coarse screens; on a phone they would only take a third more of its scarce memory.
    const source = new ImageSource({ resource: image as HTMLImageElement, autoGenerateMipmaps: this.pixels() < coarse });
    this.upload(source);
    this.free(url);
    this.sheets.set(url, { texture: new Texture({ source }), pictures: new Map() });
    return { width: image.width, height: image.height };
  }

  fetchAhead(urls: string[]) {
    this.images.fetchAhead(urls);
  }

  giveWay() {
    this.images.giveWay?.();
  }

  hurry(url: string) {
    this.images.hurry?.(url);
  }

  isClear(url: string, x: number, y: number): boolean | undefined {
    const source = this.sheets.get(url)?.texture.source;
    // Any other image would be unpacked once more for it, and everything would stand still meanwhile.
    if (!(source?.resource as Partial<ImageBitmap> | undefined)?.close) return undefined;
    return alphaAt(source!, x, y) < faint;
  }

  free(url: string) {
    this.asked.delete(url);
    const sheet = this.sheets.get(url);
    if (!sheet) return;
    this.sheets.delete(url);
    for (const [data, { texture, gray }] of sheet.pictures) {
      this.known.delete(data);
      texture.destroy();
      gray?.texture.destroy(true);
    }
    const { resource } = sheet.texture.source;
    sheet.texture.destroy(true);
    // Its pixels would stay until the browser happens to look for what nobody needs any more.
    (resource as Partial<ImageBitmap>).close?.();
  }

  /** Copies without colour are made again where they are still shown. */
  forgetGray() {
    for (const { pictures } of this.sheets.values())
      for (const picture of pictures.values()) {
        picture.gray?.texture.destroy(true);
        picture.gray = undefined;
      }
  }

  /** None while its sheet is on its way; one that was freed is fetched again. */
  find(frame: SpriteFrame, gray = false): Picture | null {
    const picture = frame.texture.url ? this.regionOf(frame) : this.cardOf(frame);
    if (!picture || !gray) return picture;
    picture.gray ??= wholeOf(drawGray(picture.texture));
    return picture.gray;
  }

  private regionOf({ texture, data }: SpriteFrame): Picture | null {
    const known = this.known.get(data);
    if (known && !known.texture.destroyed) return known;
    const sheet = this.sheets.get(texture.url);
    if (!sheet) {
      if (!this.asked.has(texture.url)) {
        this.asked.add(texture.url);
        texture.load()?.catch(() => {});
      }
      return null;
    }
    const { source } = sheet.texture;
    const [x, y, width, height] = data.region;
    const picture = {
      texture: new Texture({ source, frame: new Rectangle(x, y, width, height) }),
      sheet: sheet.texture,
      u0: x / source.width,
      v0: y / source.height,
      u1: (x + width) / source.width,
      v1: (y + height) / source.height,
    };
    sheet.pictures.set(data, picture);
    this.known.set(data, picture);
    return picture;
  }

  private cardOf({ data, name }: SpriteFrame): Picture {
    let card = this.known.get(data);
    if (!card) this.known.set(data, (card = wholeOf(drawCard(name, data))));
    return card;
  }
}

function wholeOf(source: CanvasSource): Picture {
  const texture = new Texture({ source });
  return { texture, sheet: texture, u0: 0, v0: 0, u1: 1, v1: 1 };
}
