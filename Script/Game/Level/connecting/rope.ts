import { Component, component, Node, type Point } from 'engine';
import { type Contact, type ContactListener, type PhysicsCollider, RigidBody } from 'engine/physics';

/** What a collider is, to a rope. */
export const Tag = { other: 0, rope: 1, wheel: 3 };

/** Lets its body pass through colliders of these tags. */
@component('RopeContact')
export class RopeContact extends Component implements ContactListener {
  ignoreTags: number[] = [];

  onPreSolve(contact: Contact, _own: PhysicsCollider, other: PhysicsCollider) {
    if (this.ignoreTags.includes(other.tag)) contact.disabled = true;
  }
}

/** Passes on what a hook touches. */
@component('HookContact')
export class HookContact extends Component implements ContactListener {
  onBeginContact: ContactListener['onBeginContact'];
}

/** A weightless piece of a rope, still without a shape. */
export function ropePiece(name: string, parent: Node, at: Point, ignoreTags: number[]): RigidBody {
  const node = new Node(name);
  node.setPosition(at);
  parent.addChild(node);
  node.addComponent(RopeContact, { ignoreTags });
  return node.addComponent(RigidBody, { gravityScale: 0, linearDamping: 1, angularDamping: 1 });
}

/** Points along a path from end to end, no further apart than `most`. */
export function spacedAlong(path: readonly Point[], most: number): Point[] {
  const stretches = path.slice(1).flatMap((to, i) => {
    const from = path[i];
    const steps = Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / most);
    const at = (share: number) => ({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });
    return Array.from({ length: steps }, (_, step) => at((step + 1) / steps));
  });
  return [path[0], ...stretches];
}
