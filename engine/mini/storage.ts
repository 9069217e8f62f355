import { attempt, type Storage } from '../system/storage';
import type { MiniHost } from './host';

const probe = '_probe';

export class MiniStorage implements Storage {
  constructor(private readonly host: MiniHost) {}

  get(key: string) {
    return attempt<string | null | undefined>(`"${key}" can't be read:`, undefined, () => {
      // Hosts answer the same for an empty text, for none, and at times for what they hold. Then the next read brings it.
      const value = (this.host.getStorageSync(key) || this.host.getStorageSync(key)) ?? '';
      if (value === '') return this.holds(key) ? '' : null;
      return typeof value === 'string' ? value : JSON.stringify(value);
    });
  }

  /** Where a host can't list its keys: if it gives back what it was just given, nothing lies under one that reads empty. */
  private holds(key: string): boolean {
    try {
      return this.host.getStorageInfoSync().keys.includes(key);
    } catch (error) {
      this.host.setStorageSync(probe, probe);
      if (this.host.getStorageSync(probe) !== probe || this.host.getStorageSync(key)) throw error;
      return false;
    }
  }

  set(key: string, value: string) {
    return attempt(`"${key}" can't be kept:`, false, () => {
      this.host.setStorageSync(key, value);
      return true;
    });
  }

  remove(key: string) {
    attempt(`"${key}" can't be removed:`, undefined, () => this.host.removeStorageSync(key));
  }
}
