/**
 * Numbers directions, with 0 for ALL and the two axes last.
 */
export enum MovingDir {
  ALL = 0,
  LEFT = 1,
  RIGHT = 2,
  TOP = 3,
  DOWN = 4,
  VERTICAL = 5,
  HORIZONTAL = 6,
}
