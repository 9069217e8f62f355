/*
 * Hands the preloading of a scene to `assets.whenQuiet`, which decides when it starts; without a
 * scene an error is logged and nothing is queued.
 */
import { assets, log } from 'engine';
import { Instance } from '../Data/Instance';
import type { SceneInfo } from '../UI/infos';
import { BundleManager } from './BundleManager';

export class PreloadManager {
  static getInstance() {
    return Instance.get(PreloadManager);
  }

  preloadScene(scene: SceneInfo | null | undefined) {
    if (scene) assets.whenQuiet(() => BundleManager.getInstance().preloadBundleScene(scene.bundle, scene.name));
    else log.error('PreloadManager sceneParams == null');
  }
}
