import { log } from 'engine';

/** Of all that hosts hand out, these answer with a promise. */
const promising: PropertyKey[] = ['show', 'load'];

/** A host's object. A call that it lacks, or that throws, counts as refused, whatever the host's documentation says. */
export function offered<Api extends object>(host: Api): Api {
  const member = (name: PropertyKey): unknown => Reflect.get(host, name);
  const call =
    (name: PropertyKey) =>
    (...values: unknown[]) => {
      try {
        return (member(name) as (...values: unknown[]) => unknown).apply(host, values);
      } catch (error) {
        return refuse(name, error, values[0] as Wishes | undefined);
      }
    };
  const get = (_: object, name: PropertyKey) => (['function', 'undefined'].includes(typeof member(name)) ? call(name) : member(name));
  // The host's own members may be fixed, which a proxy around them would have to respect.
  return new Proxy<object>(
    {},
    { get, has: (_, name) => member(name) !== undefined, set: (_, name, value) => Reflect.set(host, name, value) },
  ) as Api;
}

interface Wishes {
  fail?(refusal: { errMsg: string }): void;
}

function refuse(name: PropertyKey, error: unknown, wishes?: Wishes) {
  log.warn(`The host has no "${String(name)}":`, error);
  wishes?.fail?.({ errMsg: `${String(name)}:fail ${error}` });
  return promising.includes(name) ? Promise.reject(error) : undefined;
}
