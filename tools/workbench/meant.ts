import type { Looks } from './player';

/** What looks like a fault and is meant, as `export const meant` of a level's solution.ts. Say why, in a comment. */
export interface Meant {
  /** True when the level is stuck on purpose: `({ isShown }) => isShown('stump') && isShown('balloons')`. */
  deadEnd?(looks: Looks): boolean;
  /** Texts and methods of the script that name nothing in the scene. */
  names?: readonly string[];
  /** Nodes that are smaller than a finger. */
  small?: readonly string[];
  /** Things and zones that never come onto the screen. */
  outOfReach?: readonly string[];
  /** Things that show nothing while they are dragged. */
  unseen?: readonly string[];
  /** Things that are drawn, and show nothing under a finger. */
  silent?: readonly string[];
  /** Lines that may take more than two rows: "sound3". */
  longLines?: readonly string[];
  /** The counter need not stand at its total when the level is won. */
  counter?: true;
  /** The level is decided at another moment than with the solution's last touch. */
  clock?: true;
  /** The win is the player's only during the ending. */
  win?: true;
  /** The node of another place that the story goes to, for which it may weigh more. The same place by night or rebuilt is none. */
  secondPlace?: string;
  /** The node that the script pans or zooms, as a camera would: seen from near it may weigh more, too. */
  camera?: string;
}

/** The end of a fault's message. */
export const unlessMeant = (entry: keyof Meant, name?: string) =>
  `(If it is meant: \`meant.${entry}\`${name ? ` with '${name}'` : ''} in solution.ts.)`;
