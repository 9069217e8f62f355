/*
 * Wraps the engine's callback loaders in promises that give the asset, or null after logging the
 * error, and adds small helpers for nodes and tweens. Loads of a resource or a folder report by
 * default to one shared progress record, which a listener can follow. Callers of `loadRes` for one
 * path are joined in a map until that load ends, then all hear the same result. The node helpers
 * take world positions from `NodeUtils` and convert them with the engine's own methods.
 */
import {
  type Asset,
  type AssetType,
  type AssetTypes,
  assets,
  type Bundle,
  type Component,
  log,
  type Node,
  type Point,
  stopTweens,
  stopTweensByTag,
} from 'engine';
import { NodeUtils } from './NodeUtils';

export interface LoadProgress {
  completedCount: number;
  totalCount: number;
  item: string;
  cb?: (completed: number, total: number, item: string) => void;
}

/**
 * One record for all loads that use the default progress function. When several run at once, it
 * holds the numbers of whichever reported last.
 */
export const loadProgress: LoadProgress = { completedCount: 0, totalCount: 0, item: '' };

type OnProgress = NonNullable<LoadProgress['cb']>;
type Waiting = (asset: Asset | null) => void;

/** Loading from the resources with promises that never reject, and the geometry that levels test touches with. */
export class CCUtils {
  /**
   * Callbacks waiting for a load, by path. A path has an entry just while its load is under way.
   */
  private static readonly _loadingMap = new Map<string, Waiting[]>();

  // ---------------------------------------------------------------- loading

  static loadResSync<T extends AssetType>(
    path: string,
    type: T,
    onProgress: OnProgress = CCUtils._onProgress,
  ): Promise<AssetTypes[T] | null> {
    return new Promise((settle) => resources().load(path, type, (error, asset) => settle(reported(path, error, asset)), onProgress));
  }

  static loadResDirSync<T extends AssetType>(
    folder: string,
    type: T,
    onProgress: OnProgress = CCUtils._onProgress,
  ): Promise<AssetTypes[T][] | null> {
    return new Promise((settle) => resources().loadFolder(folder, type, (error, all) => settle(reported(folder, error, all)), onProgress));
  }

  static loadAndGetRes<T extends AssetType>(path: string, type: T) {
    return CCUtils.loadResSync(path, type);
  }

  /** Whoever asks while a load is under way waits for the same one. */
  static loadRes<T extends AssetType>(path: string, type: T, done: (asset: AssetTypes[T] | null) => void) {
    const waiting = CCUtils._loadingMap.get(path);
    if (waiting) return void waiting.push(done as Waiting);
    // The entry must exist before the load starts, since it is what makes the next caller wait
    // instead of loading again.
    CCUtils._loadingMap.set(path, [done as Waiting]);
    void CCUtils.loadResSync(path, type).then((asset) => {
      const all = CCUtils._loadingMap.get(path) ?? [];
      // Removed before the callbacks run, so one that asks for the same path again starts a new
      // load, and one that throws can't leave the path blocked.
      CCUtils._loadingMap.delete(path);
      for (const callback of all) callback(asset);
    });
  }

  static _onProgress(completed: number, total: number, item: string) {
    // Assigning into the record, not replacing it, keeps `cb` and every imported reference to it.
    // The fields are set first, so `cb` can read them.
    Object.assign(loadProgress, { completedCount: completed, totalCount: total, item });
    loadProgress.cb?.(completed, total, item);
  }

  static loadResThrowErrorSync() {
    return undefined;
  }

  static loadBundleSync(name: string, { maxRetryCount = 0 } = {}): Promise<Bundle | null> {
    return new Promise((settle) =>
      assets.loadBundle(name, (error, bundle) => {
        // Settling with another promise makes this one follow it. With `maxRetryCount` 2 there are
        // up to three attempts, and an error is logged just for the last.
        if (error && maxRetryCount > 0) return settle(CCUtils.loadBundleSync(name, { maxRetryCount: maxRetryCount - 1 }));
        if (error) log.error(`加载bundle失败, url: ${name}, err:${error}`);
        settle(error ? null : bundle);
      }),
    );
  }

  /**
   * A bundle that isn't found gives a plain null, not a promise. `await` takes both, but chaining
   * `then` needs a check first.
   */
  static loadAssetFromBundleSync<T extends AssetType>(name: string, path: string, type: T): Promise<AssetTypes[T] | null> | null {
    const bundle = assets.bundle(name);
    if (!bundle) {
      log.error(`加载bundle中的资源失败, 未找到bundle, bundleUrl:${name}`);
      return null;
    }
    return new Promise((settle) =>
      bundle.load(path, type, (error, asset) => {
        if (error) log.error(`加载bundle中的资源失败, 未找到asset, url:${path}, err:${error}`);
        settle(error ? null : asset);
      }),
    );
  }

  /** Counts one reference, which `releaseAsset` gives back. */
  static loadAssetSync<T extends AssetType>(path: string, type: T): Promise<AssetTypes[T] | null> {
    return new Promise((settle) =>
      resources().load(path, type, (error, asset) => {
        if (error) log.error(`加载asset失败, url:${path}, err: ${error}`);
        else asset?.addReference();
        settle(error ? null : asset);
      }),
    );
  }

  static releaseAsset(asset: Asset) {
    asset.dropReference();
  }

  // ---------------------------------------------------------------- nodes

  static findChildInNode(name: string, root: Node) {
    return NodeUtils.seekC(root, name);
  }

  /**
   * A name such as "hero<Label>" gives "Label"; one that doesn't end in ">" is returned whole.
   */
  static getComponentName({ name }: Component) {
    return name.endsWith('>') ? name.slice(name.indexOf('<') + 1, -1) : name;
  }

  /** The node's true corners in the world, or in another node's space. */
  static getPolygon(node: Node, space?: Node): Point[] {
    const corners = node.corners();
    return space ? corners.map((corner) => space.toLocal(corner)) : corners;
  }

  /** Where the node stands, seen from another node. */
  static convertNodePos(node: Node, target: Node): Point {
    return target.toLocal(NodeUtils.getWorldPos(node));
  }

  static stopTween(target: object) {
    stopTweens(target);
  }

  static stopTweenByTag(tag: number) {
    stopTweensByTag(tag);
  }
}

/**
 * A function, so the bundle is looked up at each load and not while this module is being
 * evaluated.
 */
const resources = () => assets.bundle('resources') as Bundle;

function reported<T>(path: string, error: Error | null, result: T | null): T | null {
  if (error) log.error(`${path} [资源加载] 错误 ${error}`);
  return error ? null : result;
}
