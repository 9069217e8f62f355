import { log } from '../log/log';
import { MemoryStorage, type Storage } from '../system/storage';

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
    return this.page.getItem(prefix + key);
  }

  set(key: string, value: string) {
    try {
      this.page.setItem(prefix + key, value);
      return true;
    } catch (error) {
      log.warn(`"${key}" can't be kept:`, error);
      return false;
    }
  }

  remove(key: string) {
    this.page.removeItem(prefix + key);
  }

  clear() {
    for (const key of this.keys()) this.remove(key);
  }

  keys() {
    return Object.keys(this.page).flatMap((key) => (key.startsWith(prefix) ? key.slice(prefix.length) : []));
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
  get: (key) => page?.getItem(key) ?? null,
  remove: (key) => page?.removeItem(key),
};
