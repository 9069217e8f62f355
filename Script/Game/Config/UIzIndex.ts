/** Layers under the canvas. */
export enum UIzIndex {
  CommonPage = 20,
  MidPage = 21,
  HeightPage = 22,
  ConfirmPage = 23,
  TransitionPage = 50,
  /** Popups. */
  CommentPage = 51,
  /** The burst under the finger, above all else. */
  ClickPage = 60,
}
