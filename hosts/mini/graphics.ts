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
    const { webGL2 } = this.device;
    const kinds = canvas === this.screen ? ['webgl', webGL2 !== 'nothing' && 'webgl2'] : ['2d'];
    const plain = this.showing(canvas, ['width', 'height']) as BareCanvas;
    let context: object | undefined;
    plain.getContext = (kind, wishes) => {
      if (kind === 'webgl2' && webGL2 === 'an error') throw new Error('WebGL 2 is not for every game.');
      const own = kinds.includes(kind) && canvas.getContext(kind, { ...wishes, preserveDrawingBuffer: true, willReadFrequently: true });
      if (!own) return null;
      return (context ??=
        kind === '2d' ? this.showing(own, pen) : this.showingWebGL(own, kind === 'webgl2' && webGL2 === 'a blank screen'));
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

  private showingWebGL(context: object, isBlank: boolean) {
    const members = Object.keys(Object.getPrototypeOf(context)).filter((name) => name !== 'canvas');
    const plain = this.showing(context, members, isBlank) as WebGLRenderingContext;
    const { getExtension } = plain;
    // Without this one a picture of more than 65,535 corners is not drawn.
    const lacks = this.device.platform === 'ios' ? 'OES_element_index_uint' : '';
    return Object.assign(plain, { getExtension: (name: string) => (name === lacks ? null : getExtension(name)) });
  }

  private showing(thing: object, members: string[], isBlank = false): object {
    const own = thing as Record<string, unknown>;
    const plain: Record<string, unknown> = {};
    for (const name of members) {
      const member = own[name];
      const draws = drawing.test(name);
      if (typeof member !== 'function') Object.defineProperty(plain, name, { get: () => own[name], set: (value) => (own[name] = value) });
      else
        plain[name] = (...values: object[]) =>
          draws && (isBlank || !this.isWatched) ? undefined : member.call(own, ...values.map((value) => this.behind.get(value) ?? value));
    }
    return plain;
  }
}
