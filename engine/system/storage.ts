/** Text by key, at once. Failures are logged, never thrown. */
export interface Storage {
  get(key: string): string | null;
  /** False when nothing could be kept: full, blocked or absent. */
  set(key: string, value: string): boolean;
  remove(key: string): void;
  /** Only what this game stored. */
  clear(): void;
  keys(): string[];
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

  clear() {
    this.values.clear();
  }

  keys() {
    return [...this.values.keys()];
  }
}
