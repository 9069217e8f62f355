import type { PictureData } from 'jsx';
import { pictureOf } from '../pictures/draw';
import { type Drawing, pixelsOf } from '../pictures/drawing';
import { sheetsOf } from '../pictures/sheets';
import { kept } from '../pictures/store';
import type { DrawnPicture } from './compile';

const folder = 'pictures/';

/** Decides where the pictures of a scene lie, and tells the phone. */
export interface Gallery {
  hang(pictures: Record<string, DrawnPicture>): Promise<Record<string, PictureData>>;
}

/** For the finished game: few sheets, all drawn now. */
export const packedGallery = (write: (file: string, picture: Buffer) => void): Gallery => ({
  async hang(pictures) {
    const places = new Map<string, Pick<PictureData, 'sheet' | 'region'>>();
    const drawings = Object.values(pictures).map(({ drawing }) => drawing);
    for (const { key, picture, regions } of await sheetsOf(drawings)) {
      const sheet = `${folder}${key}.webp`;
      write(sheet, picture);
      for (const { drawing, region } of regions) places.set(drawing, { sheet, region });
    }
    return mapped(pictures, ({ drawing, ...size }) => ({ ...places.get(drawing.key)!, ...size }));
  },
});

/** While the game is made: each picture by itself, drawn when somebody looks at it. */
export class OpenGallery implements Gallery {
  private readonly drawings = new Map<string, () => Promise<Drawing>>();

  async hang(pictures: Record<string, DrawnPicture>): Promise<Record<string, PictureData>> {
    return mapped(pictures, ({ drawing, ...size }) => {
      const [width, height] = pixelsOf(drawing);
      return { sheet: this.announce(drawing.key, async () => drawing), region: [0, 0, width, height], ...size };
    });
  }

  /** The address of a picture whose drawing is looked for only when it is asked for. */
  announce(key: string, drawing: () => Promise<Drawing>): string {
    this.drawings.set(key, drawing);
    return `${folder}${encodeURIComponent(key)}.webp`;
  }

  async show(address: string): Promise<Buffer | undefined> {
    const key = new RegExp(`^/${folder}([^/?]+)\\.webp`).exec(address)?.[1];
    const drawing = key && (await this.drawings.get(decodeURIComponent(key))?.());
    return drawing ? kept(`${drawing.key}.webp`, () => pictureOf(drawing)) : undefined;
  }
}

/** Stands in for a picture that nobody has drawn yet; the game shows its name on it. */
export const card = (): PictureData => ({ region: [0, 0, 180, 180], width: 120, height: 120, anchorX: 0.5, anchorY: 0.5 });

const mapped = <From, To>(all: Record<string, From>, change: (one: From) => To): Record<string, To> =>
  Object.fromEntries(Object.entries(all).map(([name, one]) => [name, change(one)]));
