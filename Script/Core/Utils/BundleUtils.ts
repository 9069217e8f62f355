/*
 * Loads bundles, and assets inside them, and reports through callbacks. The list methods and the
 * lookup by bundle name go through `loadBundle`, which answers from what is already loaded or else
 * hands over to `tryBundle`. That one repeats a failed load before the error travels back up to
 * the caller.
 */
import { type AssetType, type AssetTypes, assets, type Bundle, type Loaded, log, type Progress } from 'engine';

/** Bundles one by one or in lists, without a manager. */
export class BundleUtils {
  static getBundle(name: string): Bundle | null {
    return assets.bundle(name);
  }

  static loadBundle(name: string, done?: Loaded<Bundle>) {
    // An empty name is only logged; `done` is not called.
    if (!name) return log.error('BundleUtils loadBundle nameOrUrl = null');
    const loaded = BundleUtils.getBundle(name);
    // Here `done` runs before `loadBundle` returns, so a caller must have its state ready before
    // the call.
    if (loaded) return done?.(null, loaded);
    log.log(`'BundleUtils loadBundle 开始加载bundle: ${name}`);
    const failed = (error: Error) => log.error('BundleUtils loadBundle 加载bundle失败 ', name, error);
    tryBundle(name, failed, (error, bundle) => {
      if (bundle) log.log(`BundleUtils loadBundle 完成加载bundle: ${name}`);
      done?.(error, bundle);
    });
  }

  /** All at once. When one fails the callback gets its error, so that the caller can say so and try again. */
  static loadBundleList(names: readonly string[] | null = [], done?: (error?: Error) => void) {
    if (!names?.length) return emptyList('loadBundleList', names, done);
    // Counts successes only. If one of three bundles fails, this stops at 1, so `done` cannot
    // report success after the error; `hasFailed` keeps further errors from calling it again. The
    // other loads go on regardless.
    let left = names.length;
    let hasFailed = false;
    for (const name of names) {
      BundleUtils.loadBundle(name, (error) => {
        if (!error) {
          if (--left === 0) done?.();
        } else if (!hasFailed) {
          hasFailed = true;
          failed('loadBundleList', name, error, done);
        }
      });
    }
  }

  /** Each when the one before it is there. */
  static loadBundleListOneByOne(names: readonly string[] | null = [], done?: (error?: Error) => void) {
    if (!names?.length) return emptyList('loadBundleListOneByOne', names, done);
    // The rest is asked for only after the first has loaded, so an error leaves the later names
    // untouched.
    const [first, ...others] = names;
    BundleUtils.loadBundle(first, (error) => {
      if (error) return failed('loadBundleListOneByOne', first, error, done);
      if (others.length) BundleUtils.loadBundleListOneByOne(others, done);
      else done?.();
    });
  }

  static loadBundleInnerRes<T extends AssetType>(bundle: Bundle, path: string, type: T, done?: Loaded<AssetTypes[T]>, progress?: Progress) {
    if (!path) return log.error('BundleUtils loadBundleInnerRes url == null');
    const report: Loaded<AssetTypes[T]> = (error, asset) => {
      if (error) {
        log.error(`[loadBundleInnerRes]加载资源[${path}] 失败，重新加载...`);
        log.error('error =  ', error);
      }
      done?.(error, asset);
    };
    bundle.load(path, type, report, progress);
  }

  static loadBundleInnerResByBundleName<T extends AssetType>(name: string, path: string, type: T, done?: Loaded<AssetTypes[T]>) {
    const loaded = BundleUtils.getBundle(name);
    if (loaded) return BundleUtils.loadBundleInnerRes(loaded, path, type, done);
    BundleUtils.loadBundle(name, (error, bundle) => {
      // Reached when every attempt has failed; `done` gets the last error and no asset.
      if (!bundle) {
        log.error('BundleUtils loadBundleInnerResByBundleName 再次加载bundle失败 ', error);
        return done?.(error, null);
      }
      log.log(`BundleUtils loadBundleInnerResByBundleName 加载包成功: ${name}`);
      BundleUtils.loadBundleInnerRes(bundle, path, type, done);
    });
  }
}

/** Some attempts, one right after the other, before the caller hears of it. */
export function tryBundle(name: string, failed: (error: Error) => void, done: Loaded<Bundle>, attempts = 3) {
  // `attempts` includes the current one: 3, 2, 1. `failed` hears of every failure, the last one
  // too, while `done` is called once, with the bundle or the final error.
  assets.loadBundle(name, (error, bundle) => {
    if (!error) return done(null, bundle);
    failed(error);
    if (attempts > 1) tryBundle(name, failed, done, attempts - 1);
    else done(error, null);
  });
}

/**
 * Nothing to load counts as finished: `done` is called without an error, even for null. A list
 * left out becomes an empty one, so it gets the warning.
 */
function emptyList(operation: string, names: readonly string[] | null, done?: () => void) {
  if (names) log.warn(`BundleUtils ${operation} bundleNameList length == 0 `);
  else log.error(`BundleUtils ${operation} bundleNameList == null `);
  done?.();
}

function failed(operation: string, name: string, error: Error, done?: (error: Error) => void) {
  log.error(`BundleUtils ${operation} 加载bundle 失败 `, name, error);
  done?.(error);
}
