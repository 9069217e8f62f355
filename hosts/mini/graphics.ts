/** Canvases, contexts and images are plain objects with what the hosts document, and nothing else. */
import type { HostImage } from 'engine/mini/host';
import type { BareCanvas } from 'engine/pixi/bare';
import { real } from './bare';
import type { Bytes, Disk } from './disk';
import type { Device } from './profiles';
import type { Time } from './time';

const pen = `font fillStyle strokeStyle lineWidth lineJoin textAlign textBaseline globalAlpha save restore setTransform clearRect fillRect
  drawImage getImageData putImageData measureText fillText strokeText`.split(/\s+/);

/** Without a graphics card drawing is slow, so it happens only while somebody looks. */
const drawing = /^(draw(Arrays|Elements)|clear$)/;

export class Graphics {
  isWatched = false;
  private screen: OffscreenCanvas | undefined;
  private readonly behind = new WeakMap<object, OffscreenCanvas | ImageBitmap>();

  constructor(
    private readonly device: Device,
    private readonly disk: Disk,
    private readonly time: Time,
  ) {}

  /** The first is the screen; only that has WebGL. */
  createCanvas = (): BareCanvas => {
    const canvas = new real.Canvas(this.device.width, this.device.height);
    this.screen ??= canvas;
    const kinds = canvas === this.screen ? ['webgl', this.device.hasWebGL2 && 'webgl2'] : ['2d'];
    const plain = this.showing(canvas, ['width', 'height']) as BareCanvas;
    let context: object | undefined;
    plain.getContext = (kind, wishes) => {
      const own = kinds.includes(kind) && canvas.getContext(kind, { ...wishes, preserveDrawingBuffer: true, willReadFrequently: true });
      return own ? (context ??= this.showing(own, kind === '2d' ? pen : membersOf(own))) : null;
    };
    this.behind.set(plain, canvas);
    return plain;
  };

  createImage = (): HostImage => {
    const load = async (path: string) => {
      const bytes = path.startsWith('data:')
        ? (new Uint8Array(await (await real.fetch(path)).arrayBuffer()) as Bytes)
        : this.disk.read(path);
      if (real.decoder.decode(bytes.subarray(8, 12)) === 'WEBP' && !this.device.readsWebP) throw new Error('unknown format');
      // A bitmap takes no notice of what WebGL is told at the upload.
      const bitmap = await real.createImageBitmap(new real.Blob([bytes]), { premultiplyAlpha: 'premultiply' });
      this.behind.set(Object.assign(image, { width: bitmap.width, height: bitmap.height }), bitmap);
    };
    const set = (path: string) =>
      void this.time.errand(load(path)).then(
        () => image.onload?.(),
        () => image.onerror?.(),
      );
    const image: HostImage = Object.defineProperty({ src: '', width: 0, height: 0, onload: null, onerror: null }, 'src', { set });
    return image;
  };

  loadFont = (file: string): string | null => {
    const bytes = this.disk.files.get(file);
    if (!bytes || new DataView(bytes.buffer).getUint32(0) !== 0x10000) return null;
    real.fonts.add(new real.FontFace('HostFont', bytes));
    return 'HostFont';
  };

  async png(): Promise<number[]> {
    return [...new Uint8Array(await (await this.screen!.convertToBlob()).arrayBuffer())];
  }

  private showing(thing: object, members: string[]): object {
    const own = thing as Record<string, unknown>;
    const plain: Record<string, unknown> = {};
    for (const name of members) {
      const member = own[name];
      const draws = drawing.test(name);
      if (typeof member !== 'function') Object.defineProperty(plain, name, { get: () => own[name], set: (value) => (own[name] = value) });
      else
        plain[name] = (...values: object[]) =>
          draws && !this.isWatched ? undefined : member.call(own, ...values.map((value) => this.behind.get(value) ?? value));
    }
    return plain;
  }
}

const membersOf = (context: object) => Object.keys(Object.getPrototypeOf(context)).filter((name) => name !== 'canvas');
