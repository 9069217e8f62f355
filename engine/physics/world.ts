import { type Fixture, World, type Contact as WorldContact } from 'planck';
import { callScript, engineReset, inFrame } from '../clock/frame';
import type { Point } from '../node/geometry';
import type { Contact, ContactListener, RigidBody } from './body';
import type { PhysicsCollider } from './colliders';
import { physics } from './physics';
import { inMetres } from './units';

/** Chains stretch with longer steps or fewer rounds. */
const longestStep = 1 / 120;
const rounds = 16;
const usualGravity = { x: 0, y: -320 };

interface Link {
  /** Makes the library's joint, if that is possible and not done yet. */
  build(): void;
}

class PhysicsWorld {
  /** Units a second, each second. */
  gravity: Point = { ...usualGravity };
  /** @internal */
  readonly bodies = new Set<RigidBody>();
  /** @internal */
  readonly joints = new Set<Link>();
  /** @internal */
  readonly world = new World();
  /** @internal What fingers pull from. */
  readonly ground = this.world.createBody();
  /** Scripts hear of contacts after the step, when they may change whatever they like. */
  private news: (() => void)[] = [];

  constructor() {
    this.world.on('begin-contact', (contact) => this.note('onBeginContact', contact));
    this.world.on('end-contact', (contact) => this.note('onEndContact', contact));
    this.world.on('pre-solve', (contact) => {
      const told = { disabled: false };
      tellBoth('onPreSolve', told, collidersOf(contact));
      if (told.disabled) contact.setEnabled(false);
    });
  }

  /** @internal */
  step(dt: number) {
    if (!physics.enabled || dt <= 0) return;
    this.world.setGravity(inMetres(this.gravity));
    for (const body of this.bodies) body.followNode();
    for (const joint of this.joints) joint.build();
    const steps = Math.ceil(dt / longestStep);
    for (let i = 0; i < steps; i++) this.world.step(dt / steps, rounds, rounds);
    for (const body of this.bodies) body.moveNode();
    for (const tell of this.news.splice(0)) tell();
  }

  /** @internal */
  reset() {
    physics.enabled = false;
    this.gravity = { ...usualGravity };
    this.news = [];
  }

  private note(kind: keyof ContactListener, contact: WorldContact) {
    const colliders = collidersOf(contact);
    this.news.push(() => tellBoth(kind, { disabled: false }, colliders));
  }
}

const colliderOf = (fixture: Fixture) => fixture.getUserData() as PhysicsCollider;
const collidersOf = (contact: WorldContact) => [colliderOf(contact.getFixtureA()), colliderOf(contact.getFixtureB())];

function tellBoth(kind: keyof ContactListener, contact: Contact, [one, other]: PhysicsCollider[]) {
  tell(kind, contact, one, other);
  tell(kind, contact, other, one);
}

function tell(kind: keyof ContactListener, contact: Contact, own: PhysicsCollider, other: PhysicsCollider) {
  const { body } = own;
  if (!body?.enabledContactListener || !own.isValid || !other.isValid) return;
  for (const listener of body.node.components as readonly ContactListener[])
    if (listener[kind]) callScript(() => listener[kind]?.(contact, own, other));
}

export const physicsWorld = new PhysicsWorld();

// After scripts and tweens have had their say about where things are.
inFrame('figures', (dt) => physicsWorld.step(dt));
engineReset.read(() => physicsWorld.reset());
