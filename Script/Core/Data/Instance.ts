const instances = new Map<unknown, unknown>();

/** Holds the one instance of each manager, made on first use and kept to the end. */
export class Instance {
  /** Later calls answer with the first instance, whatever they pass. */
  static get<T, A extends unknown[]>(type: new (...args: A) => T, ...args: A): T {
    if (!instances.has(type)) instances.set(type, new type(...args));
    return instances.get(type) as T;
  }
}
