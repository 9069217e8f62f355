import { audio } from '../audio/audio';
import { soundOf } from '../audio/device';
import { engineReset } from '../clock/frame';
import type { Node } from '../node/node';
import { whenQuiet } from './ahead';
import { Prefab, type SceneAsset, Texture } from './asset';
import { buildPrefab } from './build';
import { Bundle, forgetScenes, type Loaded, share } from './bundle';
import type { BundleIndex, BundleTable } from './bundle-index';
import { deliver, loads } from './deliver';
import { giveWay, wholeSheet } from './sheets';

export { Asset, AudioClip, Font, Prefab, RigAsset, SceneAsset, SpriteFrame, Texture } from './asset';
export { type AssetType, type AssetTypes, Bundle, type Loaded, type Progress } from './bundle';
export { type TextureBackend, useTextures } from './sheets';

export class Assets {
  private table!: BundleTable;
  private readonly bundles = new Map<string, Bundle>();
  private readonly opening = new Map<string, Promise<BundleIndex>>();
  private readonly byUrl = new Map<string, Texture>();

  constructor() {
    this.useBundles({});
  }

  /** Where bundles come from; set once at start. */
  useBundles(table: BundleTable): void {
    this.table = table;
    this.bundles.clear();
    this.opening.clear();
    const open = 'resources' in table ? () => this.open('resources') : undefined;
    this.bundles.set('resources', new Bundle('resources', undefined, open));
  }

  /** Loaded once and kept. Runs its scripts. Calls back inside the call when it is there already. */
  loadBundle(name: string, done?: Loaded<Bundle>): void {
    const known = this.bundle(name);
    if (known) {
      done?.(null, known);
      return;
    }
    const open = async () => {
      const index = await this.open(name);
      const bundle = this.bundles.get(name) ?? new Bundle(name, index);
      this.bundles.set(name, bundle);
      return bundle;
    };
    deliver(`The bundle "${name}"`, open, (error, bundle) => done?.(error, bundle));
  }

  /** "resources" is always there. */
  bundle(name: string): Bundle | null {
    return this.bundles.get(name) ?? null;
  }

  /** The loaded bundle that holds a scene of that name; "resources" gets the benefit of the doubt until its index is there. */
  bundleOfScene(name: string): Bundle | null {
    for (const bundle of this.bundles.values()) if (bundle.has(name, 'scene')) return bundle;
    const main = this.bundle('resources');
    return main?.isOpen ? null : main;
  }

  loadUrl(url: string, done: Loaded<Texture>): void {
    const fetch = async () => {
      const texture = this.byUrl.get(url) ?? new Texture(url, wholeSheet(url, { width: 0, height: 0 }));
      await texture.load();
      this.byUrl.set(url, texture);
      return texture;
    };
    deliver(`The picture "${url}"`, fetch, done);
  }

  cachedUrl(url: string): Texture | null {
    return this.byUrl.get(url) ?? null;
  }

  /** True while something is on its way. */
  get isLoading(): boolean {
    return loads.running > 0;
  }

  /** The player has chosen where to go: what comes for that goes first, and the rest of all else later. */
  giveWay() {
    giveWay();
  }

  /** For what may be needed soon: it begins when nobody waits for anything else, one after the other. */
  whenQuiet(work: () => void) {
    whenQuiet(work);
  }

  /** When something last came over the line, by `engine.present`. */
  get lastSign(): number {
    return loads.lastSign;
  }

  /** @internal What is left of other levels goes, whether they have run or were only expected. */
  keepOnly(running: SceneAsset) {
    const bundles = [...this.bundles.values()];
    const gone = bundles.flatMap((bundle) => bundle.forgetScenesBut(running));
    const stillHeard = new Set(bundles.flatMap(({ sounds }) => sounds.map(({ data }) => soundOf(data))));
    for (const { clips } of gone) for (const clip of clips.values()) if (!stillHeard.has(soundOf(clip.data))) audio.forget(clip);
    forgetScenes();
    share(running);
  }

  /** @internal */
  clear() {
    this.useBundles(this.table);
    this.byUrl.clear();
    forgetScenes();
  }

  /** One request for all who wait: on a bad line each would hold up the others. */
  private open(name: string): Promise<BundleIndex> {
    let opening = this.opening.get(name);
    if (!opening) {
      opening = this.fetchIndex(name).finally(() => this.opening.delete(name));
      this.opening.set(name, opening);
    }
    return opening;
  }

  private async fetchIndex(name: string): Promise<BundleIndex> {
    const source = this.table[name];
    if (!source) throw new Error(`There is no bundle "${name}".`);
    const index = await source();
    await index.scripts?.();
    return index;
  }
}

export const assets = new Assets();

engineReset.read(() => assets.clear());

/** A fresh tree; nothing in it loads until it is attached. */
export const instantiate = (from: Prefab | Node): Node => (from instanceof Prefab ? buildPrefab(from) : from.clone());
