import type { MovingDir } from 'Script/Core/Tool/MovingDir';

/** One name, or several. */
type Some = string | readonly string[];

/** A thing that is brought somewhere. */
export interface Drop {
  item: string;
  /** Its zone, where that is not the level's usual one; of several any will do. */
  to?: Some;
  /** What stands for the thing until it is grasped: a picture, or a slot of a figure ("crowd.umbrella"). */
  still?: Some;
  /** What is seen instead while it is off. */
  without?: Some;
}

/** How an action is done, and what it does. What a row leaves out does not happen. */
export interface ActionEntry extends Partial<Drop> {
  tap?: string;
  doubleTap?: string;
  slide?: readonly [node: string, direction: MovingDir];
  /** What has to be done first: one action, or all of several. */
  needs?: Some;

  /** Who says the line; without one it is a subtitle. */
  sayName?: string;
  soundName?: string;
  showNodeArr?: readonly string[];
  hideNodeArr?: readonly string[];
  /** The hint that is done with, counted from 0. */
  tipIndex?: number;
  /** Points towards the level's score, or what its meter moves by. */
  value?: number;
  /** What it takes off the level's meter. */
  reduceNum?: number;

  /** A trap: not praised, not counted, and the level is lost after its line. */
  loses?: boolean;
  /** Neither praised nor shown by the counter: it gives the player the last hint, which warns of it. */
  warns?: boolean;
}
