import { log, system } from 'engine';
import { Instance } from '../Data/Instance';
import { TypeUtils } from './TypeUtils';

/** Keeps values as text and reads them back in the form of their default. */
export class LocalStorageUtils {
  static getInstance() {
    return Instance.get(LocalStorageUtils);
  }

  /** False once something could not be kept. */
  isKeeping = true;
  private readonly tellFailure: (() => void)[] = [];
  /** What was refused is offered again with whatever is kept next. */
  private readonly refused = new Map<string, string>();

  setItem(key: string, value: unknown): void {
    const text = String(value ?? '');
    this.refused.delete(key);
    if (!system.storage.set(key, text)) {
      this.refused.set(key, text);
      this.tellNothingIsKept();
      return;
    }
    for (const [other, waiting] of this.refused) if (system.storage.set(other, waiting)) this.refused.delete(other);
  }

  tellNothingIsKept(): void {
    if (!this.isKeeping) return;
    this.isKeeping = false;
    log.warn('LocalStorageUtils nothing can be kept: storage is full, blocked or absent');
    for (const tell of this.tellFailure.splice(0)) tell();
  }

  /** Calls back once when progress can't be kept; at once when that is known already. */
  onceNothingIsKept(tell: () => void): void {
    if (this.isKeeping) this.tellFailure.push(tell);
    else tell();
  }

  /** A missing, unreadable or damaged entry reads as the default; a damaged switch as undefined, which counts as off. */
  getItem<T>(key: string, defaultValue: T): T | undefined {
    return this.parse(this.getText(key), defaultValue);
  }

  /** Nothing where it can't be read now. */
  getText(key: string): string | null | undefined {
    return system.storage.get(key);
  }

  removeItem(key: string): void {
    this.refused.delete(key);
    system.storage.remove(key);
  }

  /** What a stored text means to a reader who expects something like the default. */
  parse<T>(text: string | null | undefined, defaultValue: T): T | undefined {
    if (!text || text === 'null' || text === 'undefined') return defaultValue;
    if (TypeUtils.isString(defaultValue)) return text as T;
    if (TypeUtils.isBool(defaultValue)) return ({ true: true, false: false }[text] as T) ?? undefined;
    if (TypeUtils.isNumber(defaultValue)) {
      const number = Number(text);
      return Number.isFinite(number) ? (number as T) : defaultValue;
    }
    try {
      return TypeUtils.isMap(defaultValue) ? (TypeUtils.obj2Map(text) as T) : likeDefault(JSON.parse(text), defaultValue);
    } catch {
      return defaultValue;
    }
  }
}

function likeDefault<T>(value: unknown, defaultValue: T): T {
  if (typeof value !== 'object' || value === null) return defaultValue;
  return (TypeUtils.isObj(defaultValue) ? TypeUtils.arr2Obj(value) : value) as T;
}
