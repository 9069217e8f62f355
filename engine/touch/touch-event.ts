import type { Point } from '../node/geometry';
import type { Node } from '../node/node';

export type NodeListener = (...values: never[]) => void;

/** A finger, or the mouse. All points are in the world. */
export interface Finger {
  readonly id: number;
  readonly location: Point;
  readonly startLocation: Point;
  readonly previousLocation: Point;
  /** Movement since the last event that was delivered to the same node; 0 if this finger has not moved. */
  readonly delta: Point;
}

export interface TouchEvent {
  readonly type: 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel';
  readonly location: Point;
  readonly startLocation: Point;
  readonly previousLocation: Point;
  readonly delta: Point;
  /** The finger this event is about. */
  readonly touch: Finger;
  /** All fingers that went down on this node and are still down, the one now lifted included. */
  readonly touches: readonly Finger[];
  /** A cancel that the finger did not mean: the player was called away, or the touch was given to somebody else. */
  readonly isInterrupted: boolean;
  /** The node that was hit. */
  readonly target: Node;
  /** The node whose listener runs. */
  readonly currentTarget: Node;
  /** Ancestors will not hear of it. */
  stopPropagation(): void;
}

export interface WheelEvent {
  readonly type: 'wheel';
  readonly location: Point;
  readonly scrollX: number;
  readonly scrollY: number;
  readonly target: Node;
  readonly currentTarget: Node;
  stopPropagation(): void;
}

/** A touch ends when the finger lifts inside the node's present rectangle, and is cancelled when outside or interrupted. */
export interface NodeEvents {
  touchstart: TouchEvent;
  touchmove: TouchEvent;
  touchend: TouchEvent;
  touchcancel: TouchEvent;
  wheel: WheelEvent;
}
