import type { RigTube } from 'jsx';

/**
 * Puts the points that guide a limb into `joints`, x and y in turn, and answers with how many they are. `bones` tells where
 * each of its bones begins in the pose's `places`.
 */
export function guide(joints: number[], places: Float64Array, bones: readonly number[], { shift, start, end }: RigTube): number {
  for (let at = 0; at < bones.length; at++) joint(joints, at * 2, places, bones[at], shift, at ? 0 : start);
  joint(joints, bones.length * 2, places, bones[bones.length - 1], shift, end);
  return bones.length + 1;
}

function joint(joints: number[], at: number, places: Float64Array, bone: number, x: number, y: number) {
  joints[at] = places[bone] * x + places[bone + 2] * y + places[bone + 4];
  joints[at + 1] = places[bone + 1] * x + places[bone + 3] * y + places[bone + 5];
}
