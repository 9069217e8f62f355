import { type Body, RevoluteJoint as Hinge, type Joint, MouseJoint as Pull, WeldJoint as Weld } from 'planck';
import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Point } from '../node/geometry';
import type { TouchEvent } from '../touch/touch-event';
import { RigidBody } from './body';
import { inMetres, onBody, radians } from './units';
import { physicsWorld } from './world';

/** Ties the body of its node, or the nearest above, to another. It holds whenever both are there. */
abstract class PhysicsJoint extends Component {
  private joint: Joint | null = null;

  protected abstract make(own: RigidBody, body: Body): Joint | null;

  override onEnable() {
    physicsWorld.joints.add(this);
  }

  override onDisable() {
    physicsWorld.joints.delete(this);
    this.apply();
  }

  /** Changes hold once this is called. */
  apply() {
    if (this.joint && this.holds) physicsWorld.world.destroyJoint(this.joint);
    this.joint = null;
  }

  /** @internal */
  build() {
    if (this.holds) return;
    const own = RigidBody.of(this.node);
    const joint = own?.body && this.make(own, own.body);
    this.joint = joint ? physicsWorld.world.createJoint(joint) : null;
  }

  /** A body that goes takes its joints along. */
  private get holds() {
    for (let edge = this.joint?.getBodyB().getJointList(); edge; edge = edge.next) if (edge.joint === this.joint) return true;
    return false;
  }
}

interface Ends {
  bodyA: Body;
  bodyB: Body;
  localAnchorA: Point;
  localAnchorB: Point;
}

abstract class AnchoredJoint extends PhysicsJoint {
  @stored connectedBody: RigidBody | null = null;
  /** The two points that it keeps together, each in the space of its node. */
  @stored anchor: Point = { x: 0, y: 0 };
  @stored connectedAnchor: Point = { x: 0, y: 0 };

  protected abstract join(ends: Ends): Joint;

  protected make(own: RigidBody, body: Body) {
    const other = this.connectedBody;
    if (!other?.body) return null;
    const localAnchorA = onBody(this.anchor, this.node, own.node);
    const localAnchorB = onBody(this.connectedAnchor, other.node, other.node);
    return this.join({ bodyA: body, bodyB: other.body, localAnchorA, localAnchorB });
  }
}

/** A hinge. */
@component('RevoluteJoint')
export class RevoluteJoint extends AnchoredJoint {
  @stored enableMotor = false;
  @stored maxMotorTorque = 0;
  /** Degrees a second. */
  @stored motorSpeed = 0;

  protected join(ends: Ends) {
    const { enableMotor, maxMotorTorque, motorSpeed } = this;
    return new Hinge({ ...ends, enableMotor, maxMotorTorque, motorSpeed: motorSpeed * radians, referenceAngle: 0 });
  }
}

/** Keeps both bodies turned alike. */
@component('WeldJoint')
export class WeldJoint extends AnchoredJoint {
  protected join(ends: Ends) {
    return new Weld({ ...ends, referenceAngle: 0 });
  }
}

/** A finger on the node pulls its body along, as on a spring. */
@component('MouseJoint')
export class MouseJoint extends PhysicsJoint {
  /** Swings of the spring in a second: more is stiffer. */
  @stored frequency = 5;
  @stored dampingRatio = 0.7;
  /** For each kilogram of the body. */
  @stored maxForce = 1000;
  private finger: { grasped: Point; at: Point } | null = null;
  private pull: Pull | null = null;

  override onLoad() {
    this.node.on('touchstart', this.grasp, this);
    this.node.on('touchmove', this.follow, this);
    this.node.on('touchend', this.letGo, this);
    this.node.on('touchcancel', this.letGo, this);
  }

  override onDisable() {
    super.onDisable();
    this.finger = null;
  }

  override build() {
    super.build();
    if (this.finger) this.pull?.setTarget(inMetres(this.finger.at));
  }

  protected make(_own: RigidBody, body: Body) {
    if (!this.finger || !body.isDynamic()) return null;
    const spring = { frequencyHz: this.frequency, dampingRatio: this.dampingRatio, maxForce: this.maxForce * body.getMass() };
    this.pull = new Pull(spring, physicsWorld.ground, body, inMetres(this.node.toWorld(this.finger.grasped)));
    return this.pull;
  }

  private grasp({ location }: TouchEvent) {
    this.finger = { grasped: this.node.toLocal(location), at: location };
  }

  private follow({ location }: TouchEvent) {
    if (this.finger) this.finger.at = location;
  }

  private letGo() {
    this.finger = null;
    this.apply();
  }
}
