/** Movements as keys on the bones of one body. */

import type { RigAnimation } from 'jsx';
import { still, swing } from '../rig/frame';
import type { Measures } from './body';
import type { Movement, Step } from './movements';
import type { Angles, Pose } from './poses';
import { armLengths, skeleton } from './skeleton';

/** What a movement asks about a figure: the pictures of its face, as { eyes: 'eyes.open', … }, how low the chin hangs, and its hands. */
export type Faces = {
  slots: (step: Step) => Record<string, string | undefined>;
  chin: (face: string) => number | undefined;
  hands: (pose: Pose) => Record<string, string>;
  /** The head rests on the trunk. */
  neckless: boolean;
};

/** Who sits or kneels stays there; who carries something does not let go. */
function settle(pose: Pose, change: Pose): Pose {
  const settled = { ...change };
  if (pose.busy) {
    delete settled.arms;
    delete settled.hands;
  }
  if (pose.sits || pose.seated) for (const name of ['legs', 'knees', 'toes', 'lift', 'sits'] as const) delete settled[name];
  return settled;
}

export function keysOf({ duration, steps, once, even, travel }: Movement, m: Measures, pose: Pose, faces: Faces): RigAnimation {
  const animation: RigAnimation = { duration, playTimes: once ? 1 : 0, ...(travel && { travel }), bones: {}, slots: {} };
  const arms = armLengths(m, pose);
  const own = skeleton(m, pose, arms);
  let { chin, hands } = pose;
  const worn = faces.hands(pose);
  steps.forEach((step, i) => {
    const { at, face, eyes, mouth, ...moves } = step;
    const change = settle(pose, moves);
    if (face && pose.view !== 'back') chin = faces.chin(face);
    // Without a neck, a mouth that shuts would leave the head in the air.
    if (mouth && faces.neckless) chin = 0;
    const now: Pose = { ...pose, chin, ...change, head: (pose.head ?? 0) + (change.head ?? 0) };

    const before = i ? settle(pose, steps[i - 1]) : {};
    const bending = before.legs && change.legs;
    if (bending) {
      const hips = hipKeys(m, before, now, arms, even);
      const past = steps[i - 1].at;
      for (const [share, y] of hips)
        (animation.bones.hips ??= []).push({
          ...still,
          time: past + (at - past) * share,
          y: y - own[1].y,
          linear: true,
        });
    }
    skeleton(m, now, arms).forEach((bone, b) => {
      if (bone.name === 'hips' && bending) return;
      (animation.bones[bone.name] ??= []).push({
        time: at,
        x: bone.x - own[b].x,
        y: bone.y - own[b].y,
        rotation: bone.rotation - own[b].rotation,
        scaleX: bone.scaleX / own[b].scaleX,
        scaleY: bone.scaleY / own[b].scaleY,
        ...(even && { linear: true }),
      });
    });

    hands = change.hands ?? hands;
    for (const [slot, attachment] of Object.entries(faces.hands({ ...now, hands }))) {
      if (attachment === worn[slot] && !change.hands) continue;
      // A hand turns over on the way, where the eye does not follow it.
      const time = i && !change.hands ? (steps[i - 1].at + at) / 2 : at;
      (animation.slots[slot] ??= []).push({ time, attachment });
      worn[slot] = attachment;
    }
    for (const [slot, attachment] of Object.entries(faces.slots(step))) (animation.slots[slot] ??= []).push({ time: at, attachment });
  });
  // Every round begins with the hands that the first one began with.
  for (const [slot, attachment] of Object.entries(faces.hands(pose)))
    if (animation.slots[slot]?.[0].time) animation.slots[slot].unshift({ time: 0, attachment });
  for (const [bone, keys] of Object.entries(animation.bones)) {
    const short = keys.map((key) => ({
      ...key,
      time: +key.time.toFixed(3),
      x: +key.x.toFixed(1),
      y: +key.y.toFixed(1),
      rotation: +key.rotation.toFixed(1),
      scaleX: +key.scaleX.toFixed(3),
      scaleY: +key.scaleY.toFixed(3),
    }));
    if (short.every(({ x, y, rotation, scaleX, scaleY }) => !x && !y && !rotation && scaleX === 1 && scaleY === 1))
      delete animation.bones[bone];
    else animation.bones[bone] = short;
  }
  return animation;
}

/** Between two steps the hips follow the bending legs, so that the feet neither sink nor float. */
function hipKeys(m: Measures, before: Pose, now: Pose, arms: number[], even = false): [share: number, y: number][] {
  return [0.25, 0.5, 0.75, 1].map((share) => {
    const done = even ? share : swing(share);
    const between = (a = 0, b = 0) => a + (b - a) * done;
    const pair = (name: 'toes' | 'knees') => [0, 1].map((leg) => between(before[name]?.[leg], now[name]?.[leg])) as [number, number];
    const legs = now.legs!.map((leg, side) => leg.map((angle, j) => between(before.legs![side][j], angle))) as [Angles, Angles];
    return [share, skeleton(m, { ...now, legs, toes: pair('toes'), knees: pair('knees') }, arms)[1].y];
  });
}
