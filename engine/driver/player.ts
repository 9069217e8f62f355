import type { Point } from '../node/geometry';
import type { Node } from '../node/node';

/** A node's name ("girlConnector"), a path, the node itself, or a place in the world. */
export type Spot = string | Node | Point;

/**
 * Plays through the player's hands, without a screen: real touches through the real hit test, frames of 1/60 s. It
 * fails when the spot lies off the screen or another node takes the touch. Before each move it lets running loads end,
 * at no game time.
 */
export interface Player {
  tap(spot: Spot): Promise<void>;
  doubleTap(spot: Spot): Promise<void>;
  hold(spot: Spot, seconds?: number): Promise<void>;
  /** From one spot to another; `at` grasps beside the middle of the thing. */
  drag(thing: Spot, to: Spot, options?: { seconds?: number; at?: Point }): Promise<void>;
  /** Along a path. */
  rub(thing: Spot, path: Spot[], options?: { seconds?: number; times?: number }): Promise<void>;
  slide(spot: Spot, direction: 'left' | 'right' | 'up' | 'down', length?: number): Promise<void>;
  /** Two fingers, from one distance to another. */
  pinch(spot: Spot, from: number, to: number): Promise<void>;
  wheel(spot: Spot, scrollY: number): Promise<void>;
  wait(seconds: number): Promise<void>;
  /** The first node of that name or path, hidden ones included; fails when there is none. */
  node(name: string): Node;
  /** What a label says. */
  text(name: string): string;
  /** Names of the sounds that play now. */
  sounds(): string[];
}

/** A player for whatever runs on the stage. */
export const createPlayer = (): Player => {
  throw new Error('not built yet');
};
