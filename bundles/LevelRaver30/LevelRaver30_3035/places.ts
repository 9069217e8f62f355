export type Place = readonly [x: number, y: number];

/** The pile from its top down: the middle of each granny. */
export const pile: readonly Place[] = [
  [-64, 472],
  [48, 472],
  [-120, 314],
  [-8, 314],
  [104, 314],
  [-176, 156],
  [-64, 156],
  [48, 156],
  [160, 156],
];

/** The stools before the stall, in the order in which they are taken. */
export const stools: readonly Place[] = [
  [64, -706],
  [-56, -706],
  [-176, -706],
  [-296, -706],
  [-416, -706],
  [4, -866],
  [-116, -866],
  [-236, -866],
  [-356, -866],
];

/** What a granny brings along from her crossing lies on her head. */
export const onHerHead = ([x, y]: Place): Place => [x, y + 226];
