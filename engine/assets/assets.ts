import type { ClipData, PictureData, RigData, SceneData } from 'jsx';
import type { Node } from '../node/node';
import type { BundleTable } from './bundle-index';

const later = (): never => {
  throw new Error('not built yet');
};

/** Counted by who needs it; at 0 the data behind it is freed and loads again on demand. Loading alone counts nothing. */
export abstract class Asset {
  constructor(readonly name: string) {}
  declare readonly references: number;
  declare readonly isLoaded: boolean;
  addReference(): this {
    return later();
  }
  dropReference(): this {
    return later();
  }
  /** Frees the data whatever the count. */
  release(): void {
    later();
  }
}

/** A sheet of pictures, or a region of one: what lies behind a frame. */
export class Texture extends Asset {
  declare readonly url: string;
}

export class SpriteFrame extends Asset {
  declare readonly texture: Texture;
  declare readonly data: PictureData;
  /** In units. */
  declare readonly width: number;
  declare readonly height: number;
  /** Borders that do not stretch: left, top, right, bottom. */
  declare insets: [number, number, number, number];
  /** A new frame over the same texture. */
  static from(_texture: Texture): SpriteFrame {
    return later();
  }
}

/** Its name and duration are known without loading, also with sound off. */
export class AudioClip extends Asset {
  declare readonly duration: number;
  declare readonly data: ClipData;
}

export class RigAsset extends Asset {
  declare readonly data: RigData;
  declare readonly textures: readonly Texture[];
}

export class Prefab extends Asset {
  declare readonly data: SceneData;
}

export class SceneAsset extends Asset {
  declare readonly data: SceneData;
}

export interface AssetTypes {
  prefab: Prefab;
  scene: SceneAsset;
  frame: SpriteFrame;
  texture: Texture;
  clip: AudioClip;
  rig: RigAsset;
}
export type AssetType = keyof AssetTypes;
/** Called later, also when the asset was there already. */
export type Loaded<T> = (error: Error | null, result: T | null) => void;
export type Progress = (finished: number, total: number, item: string) => void;

export class Bundle {
  declare readonly name: string;
  load<T extends AssetType>(_path: string, _type: T, _done?: Loaded<AssetTypes[T]>, _progress?: Progress): void {
    later();
  }
  loadFolder<T extends AssetType>(_folder: string, _type: T, _done?: Loaded<AssetTypes[T][]>, _progress?: Progress): void {
    later();
  }
  /** Fetches without making anything of it. */
  preload(_path: string, _type: AssetType, _done?: Loaded<string[]>): void {
    later();
  }
  loadScene(_name: string, _done?: Loaded<SceneAsset>): void {
    later();
  }
  preloadScene(_name: string, _done?: (error: Error | null) => void): void {
    later();
  }
  /** What has loaded, without loading. */
  get<T extends AssetType>(_path: string, _type: T): AssetTypes[T] | null {
    return later();
  }
  has(_path: string, _type: AssetType): boolean {
    return later();
  }
}

export class Assets {
  /** Where bundles come from; set once at start. */
  useBundles(_table: BundleTable): void {
    later();
  }
  /** Loaded once and kept. Runs its scripts. Calls back inside the call when it is there already. */
  loadBundle(_name: string, _done?: Loaded<Bundle>): void {
    later();
  }
  /** "resources" is always there. */
  bundle(_name: string): Bundle | null {
    return later();
  }
  /** The loaded bundle that holds a scene of that name. */
  bundleOfScene(_name: string): Bundle | null {
    return later();
  }
  loadUrl(_url: string, _done: Loaded<Texture>): void {
    later();
  }
  cachedUrl(_url: string): Texture | null {
    return later();
  }
  forgetUrl(_url: string): void {
    later();
  }
  /** True while something is on its way. */
  declare readonly isLoading: boolean;
}

export const assets = new Assets();

/** A fresh tree; nothing in it loads until it is attached. */
export const instantiate = (_from: Prefab | Node): Node => later();
