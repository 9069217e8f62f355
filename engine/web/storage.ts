import { log } from '../log/log';
import { attempt, MemoryStorage, type Storage } from '../system/storage';

class WebStorage implements Storage {
  constructor(private readonly page: globalThis.Storage) {}

  get(key: string) {
    return attempt(`"${key}" can't be read:`, undefined, () => this.page.getItem(key));
  }

  set(key: string, value: string) {
    return attempt(`"${key}" can't be kept:`, false, () => {
      this.page.setItem(key, value);
      return true;
    });
  }

  remove(key: string) {
    attempt(`"${key}" can't be removed:`, undefined, () => this.page.removeItem(key));
  }
}

/** Works for the visit, but says that nothing is kept. */
class Forgetful extends MemoryStorage {
  override set(key: string, value: string) {
    super.set(key, value);
    return false;
  }
}

/** Blocked storage (a private window) throws at the first touch; then nothing is kept beyond the visit. */
function openStorage(): Storage {
  try {
    localStorage.getItem('_uuid');
    return new WebStorage(localStorage);
  } catch (error) {
    log.warn('The browser keeps nothing:', error);
    return new Forgetful();
  }
}

export const webStorage = openStorage();
