import { Notice } from '../clock/notice';
import type { Tween } from '../tween/tween';
import type { Node } from './node';

/**
 * Tweens and listeners of this node end: it was destroyed, or taken out of the tree with cleaning up. Sent for each node
 * of the subtree. Whether a node is shown is read from `node.activeInHierarchy`; that costs nothing.
 */
export const nodeCleaned = new Notice<[node: Node]>();

/** What nodes offer and other modules of the engine do; those fill it in when they load. */
export const nodeServices = {
  runTween: (_node: Node, chain: Tween): Tween => chain,
  stopTweens: (_target: object) => {},
  pauseTweens: (_target: object) => {},
  resumeTweens: (_target: object) => {},
  pauseInput: (_node: Node) => {},
  resumeInput: (_node: Node) => {},
};
