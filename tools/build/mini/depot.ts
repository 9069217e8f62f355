import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { ClipData, PictureData } from 'jsx';
import sharp from 'sharp';
import { decompress } from 'wawoff2';
import { hashOf } from '../../pictures/drawing';
import { kept } from '../../pictures/store';
import { inTurn } from '../../pictures/turns';
import { packedGallery } from '../../scenes/galleries';
import { Library } from '../../scenes/library';

/** The subpackages with the screens' pictures and sounds. */
export const screenPackages = ['ui', 'home', 'offers'] as const;

/** One of those, the main package, or the resource server. */
export type Place = (typeof screenPackages)[number] | 'core' | 'server';

const recorder = fileURLToPath(new URL('./recording.ts', import.meta.url));

/** Turns pictures, sounds and fonts into files that every host reads, and gives them addresses. */
export class Depot {
  readonly library: Library;
  /** By address. */
  readonly files = new Map<string, Buffer>();
  private readonly sheets = new Map<string, Buffer>();
  private readonly made = new Map<string, Promise<Buffer>>();

  constructor(has: (level: number) => boolean) {
    const gallery = packedGallery((file, sheet) => this.sheets.set(file, sheet));
    this.library = new Library(process.cwd(), gallery, false, has);
  }

  /** Named by its content, so that neither a phone nor the server ever holds an old one under the name. */
  put(folder: string, suffix: string, content: Buffer): string {
    const address = `${folder}/${hashOf(content)}.${suffix}`;
    this.files.set(address, content);
    return address;
  }

  pictures(pictures: Record<string, PictureData>, place: Place) {
    return mapped(pictures, async (picture) => {
      const webp = this.sheets.get(picture.sheet ?? '')!;
      const plain = await this.once(`${picture.sheet}.plain`, () => kept(`${hashOf(webp)}.plain`, () => inTurn(() => plainOf(webp))));
      const name = `${place}/${picture.sheet!.replace(/\.webp$/, '')}`;
      const sheet = `${name}.${plain.toString('latin1', 1, 4) === 'PNG' ? 'png' : 'jpg'}`;
      this.files.set(sheet, plain);
      if (place === 'server') this.files.set(`${name}.webp`, webp);
      return { ...picture, sheet };
    });
  }

  /** A picture that has a sheet of its own, for the host's shared cards. */
  async card(address: string, { sheet = '' }: PictureData) {
    const webp = this.sheets.get(sheet)!;
    this.files.set(address, await kept(`${hashOf(webp)}.png`, () => inTurn(() => sharp(webp).png({ palette: true }).toBuffer())));
  }

  clips(clips: Record<string, ClipData>, place: Place) {
    const { studios, sources } = this.library;
    const stamp = sources.stampOf([recorder]);
    return mapped(clips, async (clip): Promise<ClipData> => {
      const json = JSON.stringify(clip);
      const record = async () => Buffer.from((await studios.make('data', recorder, ['record', json])) as string, 'base64');
      // A recording may change under its name.
      const mp3 = await this.once(json, () => (clip.file ? record() : kept(`${hashOf(stamp, json)}.mp3`, record)));
      const stands = clip.line === undefined ? clip.stands : 'in front';
      return { seconds: clip.seconds, volume: clip.volume, stands, file: this.put(`${place}/sounds`, 'mp3', mp3) };
    });
  }

  fonts(fonts: Record<string, string>) {
    return mapped(fonts, async (file) => this.put('core/fonts', 'ttf', Buffer.from(await decompress(readFileSync(file)))));
  }

  private once(key: string, make: () => Promise<Buffer>) {
    if (!this.made.has(key)) this.made.set(key, make());
    return this.made.get(key)!;
  }
}

/** JPEG for a painting that nothing shows through; what was packed without loss stays so. */
async function plainOf(webp: Buffer): Promise<Buffer> {
  const isPainting = webp.includes('VP8 ');
  if (isPainting && (await sharp(webp).stats()).isOpaque) return sharp(webp).jpeg({ quality: 85, optimiseCoding: true }).toBuffer();
  return sharp(webp).png({ compressionLevel: 9, palette: isPainting }).toBuffer();
}

const mapped = async <From, To>(all: Record<string, From>, change: (one: From) => Promise<To>): Promise<Record<string, To>> =>
  Object.fromEntries(await Promise.all(Object.entries(all).map(async ([name, one]) => [name, await change(one)])));
