/**
 * Bodies that fall, push and hang on each other, while `physics.enabled` is on. The library behind them is heavy, so the
 * engine's index leaves them out.
 */
export { type Contact, type ContactListener, RigidBody } from './body';
export { PhysicsBoxCollider, PhysicsCircleCollider, PhysicsCollider, PhysicsPolygonCollider } from './colliders';
export { MouseJoint, RevoluteJoint, WeldJoint } from './joints';
export { physicsWorld } from './world';
