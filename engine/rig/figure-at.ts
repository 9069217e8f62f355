/*
 * Finds whether a point lies on something a figure draws, by posing it and trying its slots until
 * one is hit. Pictures are tested by taking the point back through the bone's matrix, limbs by its
 * distance from the line through their guiding points.
 */
import type { RigTube } from 'jsx';
import type { SpriteFrame } from '../assets/assets';
import type { Point } from '../node/geometry';
import type { Figure } from './figure';
import { guide } from './limb';
import type { Skeleton } from './skeleton';

/** Whether any part of a figure, as it stands now, is drawn at this point of its node's own space. */
export function isFigureAt({ figure, rig }: Skeleton, point: Point): boolean {
  if (!figure) return false;
  const { places, shown } = figure.pose();
  const at = { x: point.x, y: -point.y };
  return figure.slots.some((slot, i) => {
    const { bone } = figure.table.slots[i];
    // A shown bone has no zero scale up to its root, so the division by the area below is sound.
    if (bone < 0 || !shown[bone] || slot.alpha <= 0) return false;
    const worn = slot.attachment === null ? undefined : figure.data.attachments[slot.attachment];
    if (worn?.tube && !slot.frame) return worn.tube !== 'part' && isLimbAt(figure, places, worn.tube, at);
    const frame = slot.frame ?? (worn?.picture === undefined ? null : rig?.frame(worn.picture));
    return !!frame && isPictureAt(frame, { x: worn?.x ?? 0, y: worn?.y ?? 0 }, places.subarray(bone * 6), at);
  });
}

function isPictureAt(frame: SpriteFrame, from: Point, [a, b, c, d, left, top]: Float64Array, at: Point): boolean {
  const { width, height, data } = frame;
  const [x, y] = [at.x - left, at.y - top];
  const area = a * d - b * c;
  const across = ((d * x - c * y) / area - from.x) / width + data.anchorX;
  // The anchor counts from the bottom, down from the top: 20 below an anchor of 1 in a picture 40
  // high gives 0.5.
  const down = ((a * y - b * x) / area - from.y) / height + 1 - data.anchorY;
  return across >= 0 && across < 1 && down >= 0 && down < 1 && frame.isClearAt(across, down) !== true;
}

function isLimbAt({ table }: Figure, places: Float64Array, tube: RigTube, { x, y }: Point): boolean {
  const joints: number[] = [];
  const bones = tube.bones.map((bone) => table.boneAt(bone) * 6);
  const count = guide(joints, places, bones, tube);
  for (let i = 2; i < count * 2; i += 2) {
    const [fromX, fromY] = [joints[i - 2], joints[i - 1]];
    const [wayX, wayY] = [joints[i] - fromX, joints[i + 1] - fromY];
    // Two joints in one place give 0 / 1 instead of NaN, and the distance to that joint decides.
    const share = ((x - fromX) * wayX + (y - fromY) * wayY) / (wayX ** 2 + wayY ** 2 || 1);
    const on = Math.max(0, Math.min(1, share));
    if (Math.hypot(fromX + wayX * on - x, fromY + wayY * on - y) <= tube.width / 2) return true;
  }
  return false;
}
