import { log } from '../log/log';
import { attempt, MemoryStorage, type Storage } from '../system/storage';

const prefix = 'trick-theatre.';

/** Blocked storage (a private window) throws at the first touch; then nothing is kept beyond the visit. */
function pageStorage() {
  try {
    localStorage.getItem(prefix);
    return localStorage;
  } catch (error) {
    log.warn('The browser keeps nothing:', error);
    return undefined;
  }
}

const page = pageStorage();

class WebStorage implements Storage {
  constructor(private readonly page: globalThis.Storage) {}

  get(key: string) {
    return attempt(`"${key}" can't be read:`, undefined, () => this.page.getItem(prefix + key));
  }

  set(key: string, value: string) {
    return attempt(`"${key}" can't be kept:`, false, () => {
      this.page.setItem(prefix + key, value);
      return true;
    });
  }

  remove(key: string) {
    attempt(`"${key}" can't be removed:`, undefined, () => this.page.removeItem(prefix + key));
  }

  clear() {
    for (const key of this.keys()) this.remove(key);
  }

  keys() {
    const keys = attempt("The storage can't be read:", [], () => Object.keys(this.page));
    return keys.flatMap((key) => (key.startsWith(prefix) ? key.slice(prefix.length) : []));
  }
}

/** Works for the visit, but says that nothing is kept. */
class Forgetful extends MemoryStorage {
  override set(key: string, value: string) {
    super.set(key, value);
    return false;
  }
}

export const webStorage: Storage = page ? new WebStorage(page) : new Forgetful();

export const bareStorage: Pick<Storage, 'get' | 'remove'> = {
  get: (key) => attempt(`"${key}" can't be read:`, undefined, () => page?.getItem(key) ?? null),
  remove: (key) => attempt(`"${key}" can't be removed:`, undefined, () => page?.removeItem(key)),
};
