import type { Images } from '../pixi/pictures';
import { files } from './files';
import type { HostImage, MiniHost } from './host';

/** Two by two pixels, half clear: without loss, and with. */
const samples = [
  'UklGRhwAAABXRUJQVlA4TA8AAAAvAUAAEAcQ/Y8CBiKi/wEA',
  'UklGRlwAAABXRUJQVlA4WAoAAAAQAAAAAQAAAQAAQUxQSAUAAAAAgICAgABWUDggMAAAANABAJ0BKgIAAgABQCYloAJ0ugH4AAOwAP7y63/82BXNc+/3/9Lg/S4P0uD/0pAAAA==',
];

/** Milliseconds. A host that can't read an image may never say so. */
const patience = { sample: 1500, sheet: 20_000 };

export class MiniImages implements Images {
  private readonly readsWebP: Promise<boolean>;

  constructor(private readonly host: MiniHost) {
    this.readsWebP = Promise.all(samples.map((sample) => this.read(`data:image/webp;base64,${sample}`, patience.sample))).then(
      (images) => images.every(({ width }) => width === 2),
      () => false,
    );
  }

  async load(url: string) {
    if (/^https?:/.test(url)) return this.read(url);
    return files.use(await this.lightest(url), (path) => this.read(path));
  }

  fetchAhead(urls: string[]) {
    for (const url of urls) void this.lightest(url).then((address) => files.fetchAhead(address));
  }

  /** The server has every sheet as WebP, too. */
  private async lightest(address: string) {
    return address.startsWith('server/') && (await this.readsWebP) ? address.replace(/\.\w+$/, '.webp') : address;
  }

  private read(path: string, milliseconds = patience.sheet): Promise<HostImage> {
    let limit: ReturnType<typeof setTimeout>;
    return new Promise<HostImage>((arrive, fail) => {
      const image = this.host.createImage();
      const failed = () => fail(new Error(`"${path}" can't be read.`));
      limit = setTimeout(failed, milliseconds);
      image.onload = () => arrive(image);
      image.onerror = failed;
      image.src = path;
    }).finally(() => clearTimeout(limit));
  }
}
