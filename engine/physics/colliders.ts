import { type Body, Circle, type Fixture, Polygon, type Shape } from 'planck';
import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import { triangulate } from '../drawing/triangulate';
import type { Point, Size } from '../node/geometry';
import type { Node } from '../node/node';
import { RigidBody } from './body';
import { metre, onBody, worldScale } from './units';

/** A point of the collider, as its body knows it. */
type Placer = (point: Point) => Point;

/** Gives a shape to the body of its node, or to the nearest above. */
export abstract class PhysicsCollider extends Component {
  @stored offset: Point = { x: 0, y: 0 };
  /** Reports contacts, and stops nothing. */
  @stored sensor = false;
  /** Tells scripts what it is. */
  @stored tag = 0;
  @stored density = 1;
  @stored friction = 0.2;
  @stored restitution = 0;
  body: RigidBody | null = null;
  private builtOn: Body | null = null;
  private fixtures: Fixture[] = [];

  protected abstract shapes(place: Placer): Shape[];

  override onEnable() {
    this.body = RigidBody.of(this.node) ?? this.node.addComponent(RigidBody, { kind: 'static' });
    this.body.colliders.add(this);
  }

  override onDisable() {
    this.apply();
    this.body?.colliders.delete(this);
  }

  /** Changes of anything but the tag hold once this is called. */
  apply() {
    if (this.builtOn === this.body?.body) for (const fixture of this.fixtures) this.builtOn?.destroyFixture(fixture);
    this.fixtures = [];
    this.builtOn = null;
  }

  /** @internal */
  build(body: Body, bodyNode: Node) {
    if (body === this.builtOn) return;
    const { offset, density, friction, restitution } = this;
    const shapes = this.shapes(({ x, y }) => onBody({ x: x + offset.x, y: y + offset.y }, this.node, bodyNode));
    this.fixtures = shapes.map((shape) =>
      body.createFixture(shape, { density, friction, restitution, isSensor: this.sensor, userData: this }),
    );
    this.builtOn = body;
  }
}

@component('PhysicsCircleCollider')
export class PhysicsCircleCollider extends PhysicsCollider {
  @stored radius = 10;

  protected shapes(place: Placer) {
    return [new Circle(place({ x: 0, y: 0 }), (this.radius * worldScale(this.node).x) / metre)];
  }
}

@component('PhysicsBoxCollider')
export class PhysicsBoxCollider extends PhysicsCollider {
  /** Without one it has its node's. */
  @stored size: Size | null = null;

  protected shapes(place: Placer) {
    const { width, height } = this.size ?? this.node;
    const corners = [-0.5, 0.5].flatMap((x) => [-0.5, 0.5].map((y) => place({ x: x * width, y: y * height })));
    return [new Polygon(corners)];
  }
}

@component('PhysicsPolygonCollider')
export class PhysicsPolygonCollider extends PhysicsCollider {
  @stored points: Point[] = [];

  /** The library knows no hollows, so it gets triangles. */
  protected shapes(place: Placer) {
    const corners = triangulate(this.points).map((corner) => place(this.points[corner]));
    return Array.from({ length: corners.length / 3 }, (_, i) => new Polygon(corners.slice(3 * i, 3 * i + 3)));
  }
}
