import type { Body } from 'planck';
import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import type { PhysicsCollider } from './colliders';
import { inMetres, inUnits, radians, worldAngle } from './units';
import { physicsWorld } from './world';

export interface Contact {
  /** Set in `onPreSolve`, it lets the two pass through each other. */
  disabled: boolean;
}

type OnContact = (contact: Contact, own: PhysicsCollider, other: PhysicsCollider) => void;

/** Any component on a body's node may have these, the body too. */
export interface ContactListener {
  onBeginContact?: OnContact;
  onEndContact?: OnContact;
  /** Called in the middle of a step: nothing but the contact may be changed. */
  onPreSolve?: OnContact;
}

const hair = 1e-3;

/** Moves its node. Whoever else moves the node, a script or a tween, sets the body down there, at rest. */
@component('RigidBody')
export class RigidBody extends Component implements ContactListener {
  /** Scenes say `kind`, since `type` names the component there. */
  @stored kind: 'static' | 'kinematic' | 'dynamic' = 'dynamic';
  @stored gravityScale = 1;
  @stored linearDamping = 0;
  @stored angularDamping = 0;
  @stored fixedRotation = false;
  @stored allowSleep = true;
  @stored enabledContactListener = true;
  onBeginContact?: OnContact;
  onEndContact?: OnContact;
  /** @internal Those on its node and below it. */
  readonly colliders = new Set<PhysicsCollider>();
  /** @internal None while the node is hidden. */
  body: Body | null = null;
  /** Where the node was left, in the world. */
  private left = { x: Number.NaN, y: Number.NaN, angle: Number.NaN };

  /** The body that a node belongs to: its own, or the nearest above. */
  static of(node: Node | null): RigidBody | null {
    return node && (node.getComponent(RigidBody) ?? RigidBody.of(node.parent));
  }

  /** Units a second. */
  get linearVelocity(): Point {
    return inUnits(this.body?.getLinearVelocity() ?? { x: 0, y: 0 });
  }

  set linearVelocity(velocity: Point) {
    this.followNode();
    this.body?.setLinearVelocity(inMetres(velocity));
  }

  /** Degrees a second, counter-clockwise. */
  get angularVelocity(): number {
    return (this.body?.getAngularVelocity() ?? 0) / radians;
  }

  set angularVelocity(degrees: number) {
    this.followNode();
    this.body?.setAngularVelocity(degrees * radians);
  }

  override onEnable() {
    this.body = physicsWorld.world.createBody();
    this.left.x = Number.NaN;
    physicsWorld.bodies.add(this);
  }

  override onDisable() {
    physicsWorld.bodies.delete(this);
    if (this.body) physicsWorld.world.destroyBody(this.body);
    this.body = null;
  }

  /** @internal */
  followNode() {
    const { body, node, left } = this;
    if (!body) return;
    body.setType(this.kind);
    body.setGravityScale(this.gravityScale);
    body.setLinearDamping(this.linearDamping);
    body.setAngularDamping(this.angularDamping);
    body.setFixedRotation(this.fixedRotation);
    body.setSleepingAllowed(this.allowSleep);
    const at = node.worldPosition;
    const angle = worldAngle(node);
    const hasStayed = Math.hypot(at.x - left.x, at.y - left.y, angle - left.angle) < hair;
    if (!hasStayed) {
      this.left = { ...at, angle };
      body.setTransform(inMetres(at), angle * radians);
      body.setLinearVelocity({ x: 0, y: 0 });
      body.setAwake(true);
    }
    for (const collider of this.colliders) collider.build(body, node);
  }

  /** @internal */
  moveNode() {
    const { body, node } = this;
    if (!body || body.isStatic() || !node.parent) return;
    const at = inUnits(body.getPosition());
    const angle = body.getAngle() / radians;
    node.setPosition(node.parent.toLocal(at));
    node.angle = angle - worldAngle(node.parent);
    this.left = { ...at, angle };
  }
}
