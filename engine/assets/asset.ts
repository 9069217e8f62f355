import type { ClipData, PictureData, RigData, SceneData } from 'jsx';
import { audio } from '../audio/audio';
import { fetchSheet, freeSheet, hurrySheet, isSheetClear } from './sheets';

/** Counted by who needs it; at 0 the data behind it is freed and loads again on demand. Loading alone counts nothing. */
export abstract class Asset {
  private count = 0;
  private loaded = false;
  private loading: Promise<void> | undefined;
  /** Released while it was on its way. */
  private unwanted = false;

  constructor(readonly name: string) {}

  get references() {
    return this.count;
  }

  get isLoaded() {
    return this.loaded;
  }

  /** Nobody counts it, and it is neither there nor on its way. */
  get isForgotten() {
    return !this.count && !this.loaded && !this.loading;
  }

  addReference(): this {
    this.count++;
    return this;
  }

  dropReference(): this {
    if (this.count > 0 && --this.count === 0) this.release();
    return this;
  }

  /** Frees the data whatever the count; also what is still on its way. */
  release(): void {
    this.count = 0;
    this.unwanted = true;
    if (!this.loaded) return;
    this.loaded = false;
    this.free();
  }

  /** Fetches the data if it is not there; a promise only when that takes time. */
  load(): Promise<void> | undefined {
    this.unwanted = false;
    if (this.loading) this.hurry();
    if (this.loading || (this.loaded && this.isComplete())) return this.loading;
    const work = this.fetch();
    if (!work) {
      this.loaded = true;
      return;
    }
    this.loading = work
      .then(() => {
        this.loaded = true;
        if (this.unwanted) this.release();
      })
      .finally(() => {
        this.loading = undefined;
      });
    return this.loading;
  }

  protected fetch(): Promise<void> | undefined {
    return undefined;
  }

  /** Somebody wants it now, and it has been on its way for others. */
  protected hurry() {}

  /** Whether all that was fetched is still there. */
  protected isComplete(): boolean {
    return true;
  }

  protected free(): void {}
}

/** A sheet of pictures, or a region of one: what lies behind a frame. */
export class Texture extends Asset {
  constructor(
    name: string,
    /** What is known of the picture; of one loaded by address, once it is there. */
    public data: PictureData,
  ) {
    super(name);
  }

  /** Of the sheet; empty for the card that stands in for a missing picture. */
  get url(): string {
    return this.data.sheet ?? '';
  }

  protected override fetch() {
    return fetchSheet(this);
  }

  protected override hurry() {
    hurrySheet(this);
  }

  protected override free() {
    freeSheet(this);
  }
}

export class SpriteFrame extends Asset {
  /** Borders that do not stretch: left, top, right, bottom. */
  insets: [number, number, number, number];

  constructor(
    name: string,
    readonly texture: Texture,
  ) {
    super(name);
    this.insets = [...(texture.data.insets ?? [0, 0, 0, 0])];
  }

  get data(): PictureData {
    return this.texture.data;
  }

  /** In units. */
  get width() {
    return this.data.width;
  }

  get height() {
    return this.data.height;
  }

  override get isLoaded() {
    return super.isLoaded && this.texture.isLoaded;
  }

  override load() {
    super.load();
    return this.texture.load();
  }

  /** Whether nothing is drawn there: 0, 0 is the upper left corner, 1, 1 the lower right. Undefined without a screen. */
  isClearAt(x: number, y: number): boolean | undefined {
    const [left, top, width, height] = this.data.region;
    return isSheetClear(this.texture, left + x * width, top + y * height);
  }

  /** A new frame over the same texture. */
  static from(texture: Texture): SpriteFrame {
    const frame = new SpriteFrame(texture.name, texture);
    frame.load()?.catch(() => {});
    return frame;
  }
}

/** Its name and duration are known without loading, also with sound off. */
export class AudioClip extends Asset {
  constructor(
    name: string,
    readonly data: ClipData,
  ) {
    super(name);
  }

  get duration() {
    return this.data.seconds;
  }

  /** It can be played at once, and sounds on time if it was asked for a little earlier. */
  protected override fetch() {
    audio.prepare(this);
    return undefined;
  }
}

/** Letters for labels, which name them by their path. */
export class Font extends Asset {
  /** Brings letters to the screen. Without one (in tests) all count as there. */
  static bring?: (path: string, url: string) => Promise<void>;

  constructor(
    path: string,
    private readonly url: string,
  ) {
    super(path);
  }

  protected override fetch() {
    return Font.bring?.(this.name, this.url);
  }
}

export class RigAsset extends Asset {
  constructor(
    name: string,
    readonly data: RigData,
    /** The pictures that its attachments name. */
    private readonly frames: ReadonlyMap<string, SpriteFrame> = new Map(),
  ) {
    super(name);
  }

  frame(picture: string): SpriteFrame | null {
    return this.frames.get(picture) ?? null;
  }

  get textures(): readonly Texture[] {
    const pictures = Object.values(this.data.attachments).map(({ picture }) =>
      picture === undefined ? undefined : this.frames.get(picture),
    );
    return [...new Set(pictures.flatMap((frame) => (frame ? [frame.texture] : [])))];
  }
}

/** A tree of nodes as data, with the pictures, figures and sounds that it names. */
abstract class Scenery extends Asset {
  readonly frames = new Map<string, SpriteFrame>();
  readonly rigs = new Map<string, RigAsset>();
  readonly clips = new Map<string, AudioClip>();

  constructor(readonly data: SceneData) {
    super(data.name);
    for (const [name, picture] of Object.entries(data.pictures)) this.frames.set(name, new SpriteFrame(name, new Texture(name, picture)));
    for (const [name, rig] of Object.entries(data.rigs)) this.rigs.set(name, new RigAsset(name, rig, this.frames));
    for (const [name, clip] of Object.entries(data.clips)) this.clips.set(name, new AudioClip(name, clip));
  }

  /**
   * Fetches the sheets and has the sounds prepared. Pictures that others ask for by path are not waited for: the scene's own script does that, with
   * its own idea of how long. A picture that fails is logged and missing, the rest is there.
   */
  protected override fetch() {
    const parts = [...this.frames.values(), ...this.rigs.values(), ...this.clips.values()];
    const loads = parts.flatMap((part) => part.load()?.catch(() => {}) ?? []);
    return loads.length > 0 && !this.data.shared ? Promise.all(loads).then(() => {}) : undefined;
  }

  protected override hurry() {
    for (const texture of this.textures) if (!texture.isLoaded) texture.load()?.catch(() => {});
  }

  get textures(): Texture[] {
    return [...this.frames.values()].map(({ texture }) => texture);
  }

  /** Its pictures go with it, but for those that others count. */
  protected override free() {
    for (const texture of this.textures) if (texture.references === 0) texture.release();
  }

  /** Others may have counted a picture down to nothing. */
  protected override isComplete() {
    for (const frame of this.frames.values()) if (!frame.isLoaded) return false;
    return true;
  }
}

export class Prefab extends Scenery {}

export class SceneAsset extends Scenery {
  /** Who runs a scene, or is about to, needs its pictures. */
  hold() {
    for (const texture of this.textures) {
      texture.addReference();
      texture.load()?.catch(() => {});
    }
  }

  letGo() {
    for (const texture of this.textures) texture.dropReference();
  }
}
