import type { Node } from 'engine';
import type { PopupInfo } from './infos';

/** What happens to a popup's node after it has closed. */
export enum PopupShowType {
  /** It is destroyed, and its prefab forgotten. */
  Once = 1,
  /** It is destroyed, the prefab stays at hand. */
  Normal = 2,
  /** It is kept for the next time. */
  Frequent = 3,
}

export enum PopupShowResult {
  /** Refused: it is open or waits already. */
  Showing = 0,
  /** It has closed. */
  Done = 1,
  Fail = 2,
  Wait = 3,
  /** The prefab has no popup component and was merely shown. */
  Dirty = 4,
}

export interface PopupParams {
  info: PopupInfo;
  /** The canvas when left out. */
  container?: Node;
  mode?: PopupShowType;
  /** In the queue: goes first. */
  priority?: boolean;
  /** In the queue: not twice. */
  isOnly?: boolean;
  /** Seconds that opening takes. */
  animTime?: number;
  /** Asked when it has loaded. */
  isStillWanted?(): boolean;
  /** In ms; set by the manager. */
  askedAt?: number;
}
