/** Movements written as a few values for each part, from which the keys of an animation are made. */
import type { RigAnimation, RigKey } from 'jsx';
import { still, swing } from './frame';

/**
 * What a part does, as values spread evenly over the time: `turn: [0, 30, 0]` swings out and back.
 * Degrees turn clockwise, x and y add to its place (y downwards), wide and tall multiply its size.
 */
export interface Play {
  turn?: number[];
  x?: number[];
  y?: number[];
  wide?: number[];
  tall?: number[];
}

export interface Motion {
  /** Seconds. */
  duration: number;
  /** How often it plays; for ever unless told otherwise. */
  times?: number;
  /** No easing between the values. */
  even?: boolean;
  /** How far the ground passes under a walker in one loop. */
  travel?: number;
  parts: Record<string, Play | undefined>;
  /** Which drawing of a part shows from which second on: `{ eyes: { 2.5: 'shut', 2.7: 'open' } }`; '' hides it. */
  show?: Record<string, Record<number, string>>;
}

/** The value at a share of the time. */
function valueAt(values: number[], share: number, even?: boolean): number {
  const at = share * (values.length - 1);
  const before = Math.min(Math.floor(at + 1e-9), values.length - 1);
  const after = Math.min(before + 1, values.length - 1);
  const part = Math.max(0, at - before);
  return values[before] + (values[after] - values[before]) * (even ? part : swing(part));
}

/** One list of keys for all that a part does; its own lists may differ in length. */
function keysOf({ turn, x, y, wide, tall }: Play, { duration, even }: Motion): RigKey[] {
  const lists = [turn, x, y, wide, tall].filter((list) => list !== undefined);
  const shares = new Set(lists.flatMap((list) => list.map((_, i) => +(i / Math.max(1, list.length - 1)).toFixed(4))));
  const value = (list: number[] | undefined, share: number, none: number) => (list ? +valueAt(list, share, even).toFixed(3) : none);
  return [...shares]
    .sort((a, b) => a - b)
    .map((share) => ({
      ...still,
      time: +(share * duration).toFixed(4),
      rotation: value(turn, share, 0),
      x: value(x, share, 0),
      y: value(y, share, 0),
      scaleX: value(wide, share, 1),
      scaleY: value(tall, share, 1),
      ...(even && { linear: true }),
    }));
}

/** The animation for a figure with these bones; `pictureOf` names the attachment that stands for a drawing of a part. */
export function animationOf(motion: Motion, bones: Set<string>, pictureOf: (part: string, drawing: string) => string | undefined) {
  const { duration, times = 0, travel, parts, show = {} } = motion;
  const animation: RigAnimation = { duration, playTimes: times, ...(travel && { travel: +travel.toFixed(1) }), bones: {}, slots: {} };
  for (const [part, play] of Object.entries(parts)) if (play && bones.has(part)) animation.bones[part] = keysOf(play, motion);
  for (const [part, changes] of Object.entries(show))
    if (bones.has(part))
      animation.slots[part] = Object.entries(changes)
        .map(([time, drawing]) => ({ time: +time, attachment: drawing ? pictureOf(part, drawing) : undefined }))
        .sort((a, b) => a.time - b.time);
  return animation;
}
