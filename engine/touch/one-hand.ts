/** While one finger holds a thing or presses a button, another takes no second thing and presses no second button. */
import type { Node } from '../node/node';
import type { Held } from './held';
import { touchKinds } from './touch-kinds';

/**
 * Whoever listens to touches may let fingers rest on his node: it is a stage, or does nothing now. They keep no other finger
 * from its work, and may zoom the stage together.
 */
export interface Ground {
  readonly letsRest: boolean;
}

const isGround = (owner: unknown) => (owner as Partial<Ground> | null | undefined)?.letsRest === true;

const letsRest = ({ emitter }: Node) =>
  touchKinds.every((kind) => emitter.listeners(kind).every(({ silent, owner }) => silent || isGround(owner)));

export const holds = ({ takers }: Held) =>
  takers.some(
    ({ reached, claimedBy }) => claimedBy?.activeInHierarchy || reached.some(({ node }) => node.activeInHierarchy && !letsRest(node)),
  );

/** What another finger may use together with the one that holds something. */
export const shares = (holder: Held, node: Node) =>
  letsRest(node) && holder.takers.some(({ reached }) => reached.some((other) => other.node === node));
