import { type Asset, AudioClip, Font, Prefab, type RigAsset, SceneAsset, SpriteFrame, Texture } from './asset';
import type { BundleIndex } from './bundle-index';
import { deliver } from './deliver';
import { fetchAhead } from './sheets';

export interface AssetTypes {
  prefab: Prefab;
  scene: SceneAsset;
  frame: SpriteFrame;
  texture: Texture;
  clip: AudioClip;
  font: Font;
  rig: RigAsset;
}
export type AssetType = keyof AssetTypes;
/** Called later, also when the asset was there already. */
export type Loaded<T> = (error: Error | null, result: T | null) => void;
export type Progress = (finished: number, total: number, item: string) => void;

const emptyIndex: BundleIndex = { scenes: {}, prefabs: {}, pictures: {}, clips: {} };

/** Pictures of scenes that other code finds by path, for each bundle; also for one that has not loaded yet. */
const sharedFrames = new Map<string, Map<string, SpriteFrame>>();

export const forgetScenes = () => sharedFrames.clear();

export function share({ data, frames }: SceneAsset | Prefab) {
  if (!data.shared) return;
  const { bundle, folder } = data.shared;
  let shelf = sharedFrames.get(bundle);
  if (!shelf) sharedFrames.set(bundle, (shelf = new Map()));
  for (const [name, frame] of frames) shelf.set(`${folder}/${name}`, frame);
}

export class Bundle {
  private readonly frames = new Map<string, SpriteFrame>();
  private readonly clips = new Map<string, AudioClip>();
  private readonly fonts = new Map<string, Font>();
  private readonly trees = { prefab: new Map<string, Prefab>(), scene: new Map<string, SceneAsset>() };
  private learning: Promise<void> | undefined;

  /** With `open` the index is fetched when it is first needed; until then the bundle knows of nothing. */
  constructor(
    readonly name: string,
    private index: BundleIndex = emptyIndex,
    private open?: () => Promise<BundleIndex>,
  ) {}

  /** Whether it knows what it holds. */
  get isOpen() {
    return !this.open;
  }

  load<T extends AssetType>(path: string, type: T, done?: Loaded<AssetTypes[T]>, progress?: Progress): void {
    deliver(
      this.called(path, type),
      () => this.fetch(path, type),
      (error, asset) => {
        if (asset) progress?.(1, 1, path);
        done?.(error, asset);
      },
    );
  }

  loadFolder<T extends AssetType>(folder: string, type: T, done?: Loaded<AssetTypes[T][]>, progress?: Progress): void {
    const all = async () => {
      await this.ready();
      if (this.index.morePictures) await this.learnPictures(this.index.morePictures);
      const paths = this.paths(type).filter((path) => path.startsWith(`${folder}/`) || folder === '');
      let finished = 0;
      const load = async (path: string) => {
        const asset = await this.fetch(path, type);
        deliver(
          path,
          () => ++finished,
          (_error, count) => progress?.(count ?? 0, paths.length, path),
        );
        return asset;
      };
      return Promise.all(paths.map(load));
    };
    deliver(this.called(`${folder}/`, type), all, (error, found) => done?.(error, found));
  }

  /** Fetches without making anything of it. */
  preload(path: string, type: AssetType, done?: Loaded<string[]>): void {
    this.load(path, type, (error) => done?.(error, error ? null : [path]));
  }

  loadScene(name: string, done?: Loaded<SceneAsset>): void {
    this.load(name, 'scene', done);
  }

  /** It then opens at once, but takes up hardly any memory before: it may never run, and another one is running. */
  preloadScene(name: string, done?: (error: Error | null) => void): void {
    this.fetchAhead(name, 'scene', done);
  }

  /** Brings a picture, or a tree with its pictures, over the line, without unpacking them. */
  fetchAhead(path: string, type: 'prefab' | 'scene' | 'frame', done?: (error: Error | null) => void): void {
    const prepare = async () => {
      await this.ready();
      if (type !== 'frame') return fetchAhead((this.trees[type].get(path) ?? (await this.fetchTree(path, type))).textures);
      if (!this.frame(path) && this.index.morePictures) await this.learnPictures(this.index.morePictures);
      const frame = this.frame(path);
      if (frame) fetchAhead([frame.texture]);
    };
    deliver(this.called(path, type), prepare, (error) => done?.(error));
  }

  /** What has loaded, without loading. */
  get<T extends AssetType>(path: string, type: T): AssetTypes[T] | null {
    const found = this.known(path, type);
    return found?.isLoaded ? found : null;
  }

  /** Whether the bundle holds it, loaded or not. */
  has(path: string, type: AssetType): boolean {
    return (
      this.known(path, type) !== null ||
      (type === 'prefab' && path in this.index.prefabs) ||
      (type === 'scene' && path in this.index.scenes)
    );
  }

  /**
   * @internal Scenes that share their pictures are many and large: their data is fetched again when they are next wanted.
   * Answers with those that have gone. What is left of freed pictures goes, too.
   */
  forgetScenesBut(running: SceneAsset): SceneAsset[] {
    for (const [path, frame] of this.frames) if (frame.texture.isForgotten) this.frames.delete(path);
    const gone = [...this.trees.scene.values()].filter((scene) => scene !== running && scene.data.shared);
    for (const scene of gone) {
      this.trees.scene.delete(scene.name);
      scene.release();
    }
    return gone;
  }

  /** @internal All that has been asked for here, by itself or with a tree. */
  get sounds(): AudioClip[] {
    const trees = [...this.trees.prefab.values(), ...this.trees.scene.values()];
    return [...this.clips.values(), ...trees.flatMap(({ clips }) => [...clips.values()])];
  }

  /** A promise while the index is on its way. One that failed is tried again when something else is wanted. */
  private ready(): Promise<void> | undefined {
    return this.open?.().then((index) => {
      this.index = index;
      this.open = undefined;
    });
  }

  private fetch<T extends AssetType>(path: string, type: T): AssetTypes[T] | Promise<AssetTypes[T]> {
    const opening = this.ready();
    if (opening) return opening.then(() => this.fetch(path, type));
    const known = this.known(path, type);
    if (known) return loaded<Asset>(known) as AssetTypes[T] | Promise<AssetTypes[T]>;
    if (type === 'prefab' || type === 'scene') return this.fetchTree(path, type).then(loaded<Asset>) as Promise<AssetTypes[T]>;
    const { morePictures } = this.index;
    if ((type === 'frame' || type === 'texture') && morePictures)
      return this.learnPictures(morePictures).then(() => this.fetch(path, type));
    throw new Error(`Bundle "${this.name}" has no ${type} "${path}".`);
  }

  /** One request for all who wait: on a bad line each would try again by itself, and together they would fill it. */
  private learnPictures(list: NonNullable<BundleIndex['morePictures']>): Promise<void> {
    this.learning ??= list()
      .then((more) => {
        this.index = { ...this.index, pictures: { ...this.index.pictures, ...more }, morePictures: undefined };
      })
      .finally(() => {
        this.learning = undefined;
      });
    return this.learning;
  }

  private async fetchTree<T extends 'prefab' | 'scene'>(path: string, type: T): Promise<AssetTypes[T]> {
    const source = type === 'prefab' ? this.index.prefabs[path] : this.index.scenes[path];
    if (!source) throw new Error(`Bundle "${this.name}" has no ${type} "${path}".`);
    const data = await source(path);
    // Another request may have been faster.
    const known = this.known(path, type);
    if (known) return known;
    const made = type === 'prefab' ? new Prefab(data) : new SceneAsset(data);
    (this.trees[type] as Map<string, Prefab | SceneAsset>).set(path, made);
    share(made);
    return made as AssetTypes[T];
  }

  private known<T extends AssetType>(path: string, type: T): AssetTypes[T] | null;
  private known(path: string, type: AssetType): Asset | null {
    switch (type) {
      case 'prefab':
      case 'scene':
        return this.trees[type].get(path) ?? null;
      case 'frame':
        return this.frame(path);
      case 'texture':
        return this.frame(path)?.texture ?? null;
      case 'clip':
        return this.clip(path);
      case 'font':
        return this.font(path);
      default:
        return null;
    }
  }

  private frame(path: string): SpriteFrame | null {
    const known = this.frames.get(path) ?? sharedFrames.get(this.name)?.get(path);
    if (known) return known;
    const picture = this.index.pictures[path];
    if (!picture) return null;
    const name = path.slice(path.lastIndexOf('/') + 1);
    const frame = new SpriteFrame(name, new Texture(name, picture));
    this.frames.set(path, frame);
    return frame;
  }

  private clip(path: string): AudioClip | null {
    const known = this.clips.get(path);
    if (known) return known;
    const data = this.index.clips[path];
    if (!data) return null;
    const clip = new AudioClip(path.slice(path.lastIndexOf('/') + 1), data);
    this.clips.set(path, clip);
    return clip;
  }

  private font(path: string): Font | null {
    const known = this.fonts.get(path);
    const url = this.index.fonts?.[path];
    if (known || !url) return known ?? null;
    const font = new Font(path, url);
    this.fonts.set(path, font);
    return font;
  }

  private paths(type: AssetType): string[] {
    const { scenes, prefabs, pictures, clips, fonts = {} } = this.index;
    if (type === 'frame' || type === 'texture') return [...Object.keys(pictures), ...(sharedFrames.get(this.name)?.keys() ?? [])];
    const shelves: Partial<Record<AssetType, object>> = { clip: clips, prefab: prefabs, scene: scenes, font: fonts };
    return Object.keys(shelves[type] ?? {});
  }

  private called(path: string, type: AssetType) {
    return `The ${type} "${path}" of bundle "${this.name}"`;
  }
}

const loaded = <T extends Asset>(asset: T): T | Promise<T> => asset.load()?.then(() => asset) ?? asset;
