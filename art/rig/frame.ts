/** One moment of a figure that moves: where its bones are, and how it looks as SVG. */
import type { RigAnimation, RigAttachment, RigBone, RigData, RigKey, RigSlot, RigTube } from 'jsx';
import { ink, line } from '../base';

/** All pictures of a figure inherit the ink line; what has none says stroke="none". */
export const inkLine = (width = line) => `stroke="${ink}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`;

// ---------------------------------------------------------------- where a bone is

export type Matrix = [number, number, number, number, number, number];
const rad = Math.PI / 180;
export const still: RigKey = { time: 0, x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };

const times = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];
const apply = ([a, b, c, d, e, f]: Matrix, x: number, y: number) => [a * x + c * y + e, b * x + d * y + f];

function local(bone: RigBone, key: RigKey): Matrix {
  const turn = (bone.rotation + key.rotation) * rad;
  const x = bone.scaleX * key.scaleX;
  const y = bone.scaleY * key.scaleY;
  return [Math.cos(turn) * x, Math.sin(turn) * x, -Math.sin(turn) * y, Math.cos(turn) * y, bone.x + key.x, bone.y + key.y];
}

/** Starts and ends gently. */
export const swing = (share: number) => (1 - Math.cos(Math.PI * share)) / 2;

function keyAt(keys: RigKey[] | undefined, time: number): RigKey {
  if (!keys?.length) return still;
  const next = keys.findIndex((key) => key.time > time);
  if (next < 1) return next === 0 ? keys[0] : keys[keys.length - 1];
  const a = keys[next - 1];
  const b = keys[next];
  const even = (time - a.time) / (b.time - a.time);
  const share = b.linear ? even : swing(even);
  const between = (name: 'x' | 'y' | 'rotation' | 'scaleX' | 'scaleY') => a[name] + (b[name] - a[name]) * share;
  return {
    time,
    x: between('x'),
    y: between('y'),
    rotation: between('rotation'),
    scaleX: between('scaleX'),
    scaleY: between('scaleY'),
  };
}

/** Every bone's place in the picture; without an animation the figure stands in its own pose. */
export function placesOf(rig: RigData, animation?: string, time = 0): Record<string, Matrix> {
  const moves = animation ? rig.animations[animation] : undefined;
  const world: Record<string, Matrix> = {};
  for (const bone of rig.bones) {
    const own = local(bone, keyAt(moves?.bones[bone.name], moves ? timeIn(moves, time) : 0));
    world[bone.name] = bone.parent ? times(world[bone.parent], own) : own;
  }
  return world;
}
const timeIn = ({ playTimes, duration }: RigAnimation, time: number) =>
  playTimes && time >= duration * playTimes ? duration : time % duration;

// ---------------------------------------------------------------- drawing

const short = (x: number, y: number) => `${+x.toFixed(1)} ${+y.toFixed(1)}`;

/** The line of a limb: the joints are its guides, so it bends like a hose. */
export function tubePath({ bones, shift, start, end }: RigTube, world: Record<string, Matrix>): string {
  const points = bones.map((bone, i) => apply(world[bone], shift, i ? 0 : start));
  points.push(apply(world[bones[bones.length - 1]], shift, end));
  const bends = points.slice(1, -1).map(([x, y], i) => `Q${short(x, y)} ${short((x + points[i + 2][0]) / 2, (y + points[i + 2][1]) / 2)}`);
  const last = points[points.length - 1];
  return `M${short(points[0][0], points[0][1])}${bends.join('')}L${short(last[0], last[1])}`;
}

export const tubePen = ({ colour, width, cap, dash }: RigTube) =>
  `fill="none" stroke="${colour}" stroke-width="${+width.toFixed(1)}" stroke-linecap="${cap}"${dash ? ` stroke-dasharray="${dash}"` : ''}`;

/** What a slot wears at a moment of an animation. */
export function wornAt(rig: RigData, slot: RigSlot, animation?: string, time = 0): RigAttachment | undefined {
  const moves = animation ? rig.animations[animation] : undefined;
  const now = moves ? timeIn(moves, time) : 0;
  const swap = moves?.slots[slot.name]?.filter((key) => key.time <= now).pop();
  return rig.attachments[(swap ? swap.attachment : slot.attachment) ?? ''];
}

/** Where a picture lies that hangs on a bone. */
export const matrixOf = (world: Record<string, Matrix>, bone: string, { x, y }: RigAttachment) =>
  times(world[bone], [1, 0, 0, 1, x, y])
    .map((n, i) => +n.toFixed(i < 4 ? 3 : 1))
    .join(' ');

/** One frame as SVG. */
export function drawRig(rig: RigData, animation?: string, time = 0): string {
  const world = placesOf(rig, animation, time);
  const drawn = rig.slots.map((slot) => {
    const worn = wornAt(rig, slot, animation, time);
    if (!worn || worn.tube === 'part') return '';
    if (worn.tube) return `<path d="${tubePath(worn.tube, world)}" ${tubePen(worn.tube)}/>`;
    if (!worn.picture) return '';
    const matrix = matrixOf(world, slot.bone, worn);
    return matrix === '1 0 0 1 0 0' ? worn.picture : `<g transform="matrix(${matrix})">${worn.picture}</g>`;
  });
  return drawn.join('');
}
