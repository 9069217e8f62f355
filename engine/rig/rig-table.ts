import type { RigAnimation, RigData, RigKey } from 'jsx';

/** A figure's data with numbers in place of names, made once for each figure. */
export interface RigTable {
  readonly data: RigData;
  /** For each bone the place of its parent in the list, -1 for none. */
  readonly parents: readonly number[];
  readonly slots: readonly { readonly name: string; readonly bone: number }[];
  /** The bone's place in the list, -1 for none. */
  boneAt(name: string): number;
  movement(animation: string): Movement | undefined;
}

/** Numbers a key of a bone: time, x, y, rotation, scaleX, scaleY, and 1 for an even pace. */
export const keyLength = 7;

/** An animation's keys by the places of bones and slots. */
export interface Movement {
  readonly duration: number;
  readonly playTimes: number;
  /** For each bone its keys, one after the other. */
  readonly bones: readonly (Float64Array | undefined)[];
  readonly slots: readonly (RigAnimation['slots'][string] | undefined)[];
}

const tables = new WeakMap<RigData, RigTable>();

export function tableOf(data: RigData): RigTable {
  const known = tables.get(data);
  if (known) return known;
  const boneAt = new Map(data.bones.map(({ name }, i) => [name, i]));
  const movements = new Map<string, Movement>();
  const table: RigTable = {
    data,
    parents: data.bones.map(({ parent }) => boneAt.get(parent ?? '') ?? -1),
    slots: data.slots.map(({ name, bone }) => ({ name, bone: boneAt.get(bone) ?? -1 })),
    boneAt: (name) => boneAt.get(name) ?? -1,
    movement(name) {
      const animation = Object.hasOwn(data.animations, name) ? data.animations[name] : undefined;
      if (animation && !movements.has(name)) movements.set(name, compile(data, animation));
      return movements.get(name);
    },
  };
  tables.set(data, table);
  return table;
}

const compile = (data: RigData, { duration, playTimes, bones, slots }: RigAnimation): Movement => ({
  duration,
  playTimes,
  bones: data.bones.map(({ name }) => (bones[name]?.length ? Float64Array.from(bones[name].flatMap(numbersOf)) : undefined)),
  slots: data.slots.map(({ name }) => (slots[name]?.length ? slots[name] : undefined)),
});

const numbersOf = ({ time, x, y, rotation, scaleX, scaleY, linear }: RigKey) => [time, x, y, rotation, scaleX, scaleY, linear ? 1 : 0];
