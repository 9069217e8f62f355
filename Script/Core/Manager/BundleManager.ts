/*
 * Finds and loads bundles, and the assets, folders and scenes inside them, reporting through
 * callbacks. A load by bundle name first obtains the bundle, through inBundle or loadBundle, and
 * then goes on to the method that takes a Bundle or straight to the engine. Failed loads of assets
 * and folders are logged by reporting and still reach done, while the asset preloads tell done of
 * success alone. The list of loading names stands apart: the load methods neither fill nor read
 * it.
 */
import { type AssetType, type AssetTypes, assets, type Bundle, type Loaded, log, type Progress, type SceneAsset } from 'engine';
import { Instance } from '../Data/Instance';
import { tryBundle } from '../Utils/BundleUtils';

const resources = 'resources';

type Maybe<T> = T | null | undefined;

/** Everything the game loads, by bundle and path. Errors reach the callback and are never thrown. */
export class BundleManager {
  static getInstance() {
    return Instance.get(BundleManager);
  }

  private readonly _loadingList: string[] = [];

  // ---------------------------------------------------------------- bundles

  getBundle(name: string): Bundle | null {
    return assets.bundle(name);
  }

  isBundleHadLoad(name: string) {
    return !!this.getBundle(name);
  }

  /** Calls back inside the call when the bundle is there already. */
  loadBundle(name: string, done?: Loaded<Bundle>) {
    // An empty name ends here with a log entry and without a call to done, so callers need a real
    // name.
    if (!name) return log.error('BundleManager Load in package nameOrUrl = null');
    const failed = (error: Error) => log.error('BundleManager Load in package load - on _bundle_ fail = ', name, error);
    tryBundle(name, failed, (error, bundle) => done?.(error, bundle));
  }

  /**
   * A failed load resolves too, with the error in its field, so callers look at the result instead
   * of catching. It settles only when loadBundle calls back, which takes a non-empty name.
   */
  loadBundleByPromise(name: string): Promise<{ error: Error | null; bundle: Bundle | null }> {
    return new Promise((settle) => this.loadBundle(name, (error, bundle) => settle({ error, bundle })));
  }

  isBundleLoading(name: string) {
    return this._loadingList.includes(name);
  }

  addLoadingBundleName(name: string) {
    this._loadingList.push(name);
  }

  /**
   * Adding does not check for duplicates, so this takes out every entry of the name: ['a', 'b',
   * 'a'] without 'a' becomes ['b']. The array is refilled in place because the field is readonly.
   */
  removeLoadingBundleName(name: string) {
    const others = this._loadingList.filter((other) => other !== name);
    this._loadingList.splice(0, this._loadingList.length, ...others);
  }

  // ---------------------------------------------------------------- assets

  load<T extends AssetType>(path: string, type: T, done?: Loaded<AssetTypes[T]>) {
    this.loadBundleInnerResByBundleName(resources, path, type, done);
  }

  loadBundleInnerRes<T extends AssetType>(bundle: Bundle, path: string, type: T, done?: Loaded<AssetTypes[T]>, progress?: Progress) {
    // The bundle's name changes only the wording of the log; the load itself is the same for all
    // bundles.
    const where = bundle.name === resources ? '-res-load-on_resources' : ' load resources';
    bundle.load(path, type, reporting(`[loadBundleInnerRes]${where}[${path}] fail，Reload...`, done), progress);
  }

  loadBundleInnerResByBundleName<T extends AssetType>(name: string, path: string, type: T, done?: Loaded<AssetTypes[T]>) {
    this.inBundle(name, 'loadBundleInnerResByBundleName', (bundle, error) => {
      // Without a bundle nothing is left to load, so done gets the bundle's error in place of an
      // asset error.
      if (bundle) this.loadBundleInnerRes(bundle, path, type, done);
      else done?.(error, null);
    });
  }

  loadBundleInnerDir<T extends AssetType>(bundle: Bundle, folder: string, type: T, done?: Loaded<AssetTypes[T][]>, progress?: Progress) {
    const what = bundle.name === resources ? `-res load resources[${folder}]fail` : ` load resources[${folder}] fail`;
    bundle.loadFolder(folder, type, reporting(`[loadBundleInnerDir]${what}，Reload...`, done), progress);
  }

  loadBundleInnerDirByName<T extends AssetType>(
    name: string,
    folder: string,
    type: T,
    done?: Loaded<AssetTypes[T][]>,
    progress?: Progress,
  ) {
    this.inBundle(name, 'loadBundleInnerDirByName', (bundle, error) => {
      // Progress is passed on for the resources bundle alone; for any other name the callback
      // given here stays silent.
      if (bundle) this.loadBundleInnerDir(bundle, folder, type, done, name === resources ? progress : undefined);
      else done?.(error, null);
    });
  }

  preloadBundleInnerRes(bundle: Bundle, path: Maybe<string>, type: AssetType, done?: Loaded<string[]>) {
    if (!path) return log.error('Load in package url == null');
    bundle.preload(path, type, (error, items) => {
      // A failure ends in the log and done is not called, nor is it for an empty path. Whoever
      // waits for done hears of success only.
      if (error) return log.error('Load in package 预load-on 包内 resources fail', path, bundle.name, error);
      log.log('Load in package 预load - on 保内 resources success', path);
      done?.(null, items);
    });
  }

  preloadBundleInnerResByBundleName(name: string, path: string, type: AssetType, done?: Loaded<string[]>) {
    this.inBundle(name, 'preloadBundleInnerResByBundleName', (bundle) => {
      if (bundle) this.preloadBundleInnerRes(bundle, path, type, done);
    });
  }

  /** Loads the bundle first where it is missing. */
  private inBundle(name: string, caller: string, then: (bundle: Bundle | null, error: Error | null) => void) {
    // A bundle that is there already is used inside the call, without a log entry. Callers must
    // therefore be ready for their callback to run before inBundle returns.
    const loaded = this.getBundle(name);
    if (loaded) return then(loaded, null);
    this.loadBundle(name, (error, bundle) => {
      if (bundle) log.log(`Load in package ${caller} load - on 包 success: ${name}`);
      else log.error(`Load in package ${caller} 再次load-on bundle fail `, error);
      // Runs after failure as well, with a null bundle, so each caller has to test the bundle
      // before using it. The caller's name serves the log only.
      then(bundle, error);
    });
  }

  // ---------------------------------------------------------------- scenes

  loadBundleScene(name: string, scene: string, done?: Loaded<SceneAsset>) {
    this.loadBundle(name, (bundleError, bundle) => {
      if (!bundle) {
        log.error(`BundleManager Failed to load package: ${name}`);
        return done?.(bundleError, null);
      }
      log.log('BundleManager begin to load scene name:', scene, ',bundleName:', name);
      bundle.loadScene(scene, (error, asset) => {
        if (error) log.error('BundleManager Failed to load scenario: ', scene, error);
        done?.(error, asset);
      });
    });
  }

  /** Calls back as soon as the loading has begun. */
  preloadBundleScene(name: string, scene: string, done?: (error: Error | null) => void) {
    this.loadBundle(name, (error, bundle) => {
      if (!bundle) {
        log.error(`BundleManager Failed to load package:${name}`);
        return done?.(error);
      }
      log.log('BundleManager begin to load scene name: ', scene, ', bundleName: ', name);
      // No callback is given to the engine here, so done(null) says that the bundle was there and
      // the preload was started. A scene that fails later is not reported;
      // preloadBundleInnerSceneByName waits for the end instead.
      bundle.preloadScene(scene);
      done?.(null);
    });
  }

  preloadBundleInnerSceneByName(name: string, scene: string, done?: (error: Error | null) => void) {
    // The resources bundle is turned away, and done is not called. The same holds below when the
    // bundle can't be loaded; done hears only how the scene's own preload ended.
    if (name === resources) return log.error("'BundleManager 未兼容");
    this.loadBundle(name, (bundleError, bundle) => {
      if (!bundle) return log.error('Load in package preloadBundleInnerSceneByName load - on bundle fail, ', bundleError);
      bundle.preloadScene(scene, (error) => {
        if (error) log.error('Load in package 预load - on scene fail: ', error);
        else log.log('Load in package 预load - on scene success: ', scene);
        done?.(error);
      });
    });
  }
}

/**
 * Wraps a callback so that an error is logged before it is passed on. Result and error go through
 * unchanged, and done may be missing. As a const below the class it is ready in time, because the
 * methods use it only when they run.
 */
const reporting =
  <T>(message: string, done?: Loaded<T>): Loaded<T> =>
  (error, result) => {
    if (error) {
      log.error(message);
      log.error('error = ', error);
    }
    done?.(error, result);
  };
