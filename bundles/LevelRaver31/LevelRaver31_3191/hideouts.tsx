/** What they thought would do, drawn around the middle of a head. */
import { animal, both, fill, hairs, limb, put, shape, solid, stroke, unlined } from 'art';
import { oval } from 'art/places/brush';

const black = '#33283A';
export const falseNose =
  both(limb('M14 -24Q44 -44 74 -26', black, 14)) +
  both(stroke('M70 2L92 -6', 8) + stroke(oval(42, 4, 32), 9) + unlined(fill(oval(42, 4, 30), '#BFEFFF', 0.3))) +
  solid('M0 -4C22 10 30 30 22 44Q0 58 -22 44C-30 30 -22 10 0 -4Z', '#FF9F8A') +
  solid('M0 44Q24 34 58 62Q40 82 0 70Q-40 82 -58 62Q-24 34 0 44Z', black);

const leaf = (x: number, y: number, turn: number) =>
  put(solid('M0 0Q-26 -30 0 -62Q26 -30 0 0Z', '#8FD06A', stroke('M0 0V-40', 4, '#3F8F4F'), 5), { x, y, turn });
const berry = (x: number, y: number) => shape(oval(x, y, 10), '#F2545B', 4);
export const bush =
  leaf(-80, -70, -40) +
  leaf(84, -70, 44) +
  leaf(-36, -112, -14) +
  leaf(46, -112, 24) +
  hairs.curly('#58B45C').front +
  [leaf(-100, -10, -70), leaf(104, -10, 72), leaf(-62, -64, -24), leaf(28, -84, 16), leaf(78, -50, 40)].join('') +
  [berry(-34, -72), berry(0, -100), berry(56, -78)].join('');
/** It has moved in. */
export const bird = animal('chick', { scale: 0.62 });

const glass = 'M-84 -118C-156 -64 -142 66 -72 102H72C142 66 156 -64 84 -118';
export const bowl =
  unlined(fill(glass, '#7FDCF2', 0.34) + fill('M-108 -50Q-122 0 -100 44L-88 38Q-106 -6 -94 -46Z', '#FFFFFF', 0.9)) +
  stroke(glass, 7) +
  limb('M-88 -120H88', '#DFF8FF', 12);
export const fish = animal('fish', { scale: 0.72 });
