import type { Component, ComponentClass } from './component';

const classes = new Map<string, ComponentClass>();
const names = new WeakMap<object, string>();

/** Registers a component class under the name that scenes and saved data use; it survives any build. */
export const component =
  (name: string) =>
  <T extends ComponentClass>(type: T): void => {
    classes.set(name, type);
    names.set(type, name);
  };

/** Runs a script. What it answers with forgets the classes that the script has registered. */
export function registerForNow(script: () => void): () => void {
  const before = classes.size;
  script();
  const added = [...classes.keys()].slice(before);
  return () => {
    for (const name of added) classes.delete(name);
  };
}

/** Marks a field that a scene stores and a clone copies. */
export const stored = (owner: object, field: string): void => {
  const fields = Object.hasOwn(owner, storedFields) ? (owner as Stored)[storedFields] : undefined;
  if (fields) fields.push(field);
  else Object.defineProperty(owner, storedFields, { value: [...((owner as Stored)[storedFields] ?? []), field], enumerable: false });
};

const storedFields = Symbol('stored fields');
type Stored = { [storedFields]?: string[] };

export const storedFieldsOf = (owner: Component | ComponentClass): readonly string[] =>
  ((typeof owner === 'function' ? owner.prototype : owner) as Stored)[storedFields] ?? [];

export const classByName = (name: string): ComponentClass | undefined => classes.get(name);

/** The registered name of a component or class; readable inside the constructor. A class without one answers for its nearest base. */
export function registeredName(of: Component | ComponentClass): string {
  let type: unknown = typeof of === 'function' ? of : of.constructor;
  while (typeof type === 'function' && type !== Function.prototype) {
    const name = names.get(type);
    if (name) return name;
    type = Object.getPrototypeOf(type);
  }
  return '';
}
