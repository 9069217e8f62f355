import { keyLength, type Movement, type RigTable } from './rig-table';

/** What scripts may change on a bone; the movement comes on top of it. */
export interface BoneState {
  /** Off: what hangs on the bone is not drawn. */
  active: boolean;
  x: number;
  y: number;
  rotation: number;
  scaleX: number;
  scaleY: number;
}

/** Where every bone of a figure is at one moment, in the figure's own space: y counts downwards. */
export class Pose {
  /** Six numbers a bone: a, b, c, d, x, y. */
  readonly places: Float64Array;
  /** 0 for bones that are switched off or have no extent, and for all that hangs on them. */
  readonly shown: Uint8Array;
  /** For each bone the angle it was last turned by, with its cosine and sine: many stand still. */
  private readonly turns: Float64Array;

  constructor(private readonly table: RigTable) {
    const { length } = table.parents;
    this.places = new Float64Array(length * 6);
    this.shown = new Uint8Array(length);
    this.turns = Float64Array.from({ length: length * 3 }, (_, i) => (i % 3 === 1 ? 1 : 0));
  }

  set(bones: readonly BoneState[], movement: Movement | undefined, time: number) {
    const { places, shown, turns } = this;
    const { parents } = this.table;
    for (let i = 0, at = 0; i < bones.length; i++, at += 6) {
      const bone = bones[i];
      let { x, y, rotation, scaleX, scaleY } = bone;
      const keys = movement?.bones[i];
      if (keys) {
        let next = 0;
        while (next < keys.length && keys[next] <= time) next += keyLength;
        const b = Math.min(next, keys.length - keyLength);
        const a = next > 0 ? next - keyLength : b;
        const share = a === b ? 0 : shareBetween(keys, a, b, time);
        x += keys[a + 1] + (keys[b + 1] - keys[a + 1]) * share;
        y += keys[a + 2] + (keys[b + 2] - keys[a + 2]) * share;
        rotation += keys[a + 3] + (keys[b + 3] - keys[a + 3]) * share;
        scaleX *= keys[a + 4] + (keys[b + 4] - keys[a + 4]) * share;
        scaleY *= keys[a + 5] + (keys[b + 5] - keys[a + 5]) * share;
      }
      const turned = i * 3;
      if (rotation !== turns[turned]) {
        turns[turned] = rotation;
        turns[turned + 1] = Math.cos((rotation * Math.PI) / 180);
        turns[turned + 2] = Math.sin((rotation * Math.PI) / 180);
      }
      const cos = turns[turned + 1];
      const sin = turns[turned + 2];
      const parent = parents[i];
      shown[i] = bone.active && scaleX !== 0 && scaleY !== 0 && (parent < 0 || shown[parent]) ? 1 : 0;
      if (parent < 0) {
        places[at] = cos * scaleX;
        places[at + 1] = sin * scaleX;
        places[at + 2] = -sin * scaleY;
        places[at + 3] = cos * scaleY;
        places[at + 4] = x;
        places[at + 5] = y;
        continue;
      }
      const up = parent * 6;
      const a = places[up];
      const b = places[up + 1];
      const c = places[up + 2];
      const d = places[up + 3];
      places[at] = (a * cos + c * sin) * scaleX;
      places[at + 1] = (b * cos + d * sin) * scaleX;
      places[at + 2] = (c * cos - a * sin) * scaleY;
      places[at + 3] = (d * cos - b * sin) * scaleY;
      places[at + 4] = a * x + c * y + places[up + 4];
      places[at + 5] = b * x + d * y + places[up + 5];
    }
  }
}

/** Most bones have their keys at the same times. */
let lastEven = 0;
let lastSwing = 0;

/** Movement starts and ends gently at each key, unless the key asks for an even pace. */
function shareBetween(keys: Float64Array, from: number, to: number, time: number): number {
  const even = (time - keys[from]) / (keys[to] - keys[from]);
  if (keys[to + 6]) return even;
  if (even !== lastEven) {
    lastEven = even;
    lastSwing = (1 - Math.cos(Math.PI * even)) / 2;
  }
  return lastSwing;
}

/** What the movement puts on a slot at that time; undefined when it leaves the slot alone. */
export function wornAt(movement: Movement | undefined, slot: number, time: number): string | null | undefined {
  const keys = movement?.slots[slot];
  if (!keys) return undefined;
  let next = 0;
  while (next < keys.length && keys[next].time <= time) next++;
  return next ? (keys[next - 1].attachment ?? null) : undefined;
}
