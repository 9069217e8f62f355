/*
 * Starts loads ahead of time through BundleUtils; the two prefab methods narrow the general one to
 * prefabs, log the end of the load and then call back.
 */
import { type AssetType, type AssetTypes, type Loaded, log } from 'engine';
import { Instance } from '../Data/Instance';
import { BundleUtils } from '../Utils/BundleUtils';

/** Loads what will be needed soon, so that it is there within a frame. */
export class PrefabPreloaderManager {
  static getInstance() {
    return Instance.get(PrefabPreloaderManager);
  }

  preloadAssetsAtBundle<T extends AssetType>(bundleName: string, path: string, type: T, done?: Loaded<AssetTypes[T]>) {
    BundleUtils.loadBundleInnerResByBundleName(bundleName, path, type, done);
  }

  /**
   * `done` gets no arguments: it tells that the load has ended, not whether it brought a prefab.
   */
  preloadAtBundle(bundleName: string, path: string, done?: () => void) {
    this.preloadAssetsAtBundle(bundleName, path, 'prefab', () => {
      log.log(`PrefabPreloaderManager preloadPrefabAtResources finish:${path}`);
      done?.();
    });
  }

  preloadAtResources(path: string, done?: () => void) {
    this.preloadAssetsAtBundle('resources', path, 'prefab', () => {
      log.log(`PrefabPreloader preloadPrefabAtResources finish:${path}`);
      done?.();
    });
  }
}
