import { log } from '../log/log';

/** Text by key, at once. Failures are logged, never thrown. */
export interface Storage {
  /** Null where nothing is stored; nothing where it can't be read now, which is no sign that it is empty. */
  get(key: string): string | null | undefined;
  /** False when nothing could be kept: full, blocked or absent. */
  set(key: string, value: string): boolean;
  remove(key: string): void;
}

export class MemoryStorage implements Storage {
  private readonly values = new Map<string, string>();

  get(key: string) {
    return this.values.get(key) ?? null;
  }

  set(key: string, value: string) {
    this.values.set(key, value);
    return true;
  }

  remove(key: string) {
    this.values.delete(key);
  }

  keys() {
    return [...this.values.keys()];
  }
}

export function attempt<Result>(complaint: string, otherwise: Result, work: () => Result): Result {
  try {
    return work();
  } catch (error) {
    log.warn(complaint, error);
    return otherwise;
  }
}
