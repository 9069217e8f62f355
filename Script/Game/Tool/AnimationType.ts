/** How a line is presented. */
export enum AnimationType {
  /** As a subtitle. */
  NONE = 0,
  /** In a bubble, with a blinking mouth. */
  ANIMATION = 1,
  DRAGON_BONES = 2,
  SPINE = 3,
}
