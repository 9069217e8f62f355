/*
 * Builds hinged chains of physics bodies between draggable handles and their anchors, and wins
 * once the stone has been wound up. Loading records where the bodies stand; one deferred step puts
 * them back and then sets up hooks, balls and ropes from those places. After that, contact
 * handlers mark hooks and wheels in two sets, change the joints and call `checkIsLift`, which
 * frees the stone when both sets are full. Each frame `update` redraws the ropes, turns the wheels
 * at the shared `angularVelocity` and watches the stone's height.
 */
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { type Component, type ComponentClass, type Node, type Point, physics } from 'engine';
import type { Graphics } from 'engine/drawing';
import {
  type Contact,
  MouseJoint,
  PhysicsBoxCollider,
  PhysicsCircleCollider,
  type PhysicsCollider,
  physicsWorld,
  RevoluteJoint,
  RigidBody,
  WeldJoint,
} from 'engine/physics';
import { LevelDramaBase } from '../base/LevelDramaBase';
import { penOf } from './penOf';
import { HookContact, ropePiece, spacedAlong, Tag } from './rope';

export { level } from '../base/LevelDramaBase';

/** How far the stone has to rise. */
const lift = 50;
/** A light rope would stretch under the stone. */
const density = 10;

/**
 * A rescue with ropes. Rope i runs from child i of "touchRoot", which the player drags, along the points of child i of
 * "pointRoot" to child i of "thornRoot". When all hooks hold each other and every wheel has its ball, the first anchor comes
 * loose, and the wheels wind until the "stone" has risen.
 */
export class LevelConnectRope extends LevelDramaBase {
  ropeRoot!: Node;
  touchRoot!: Node;
  thornRoot!: Node;
  wheelRoot!: Node;
  graphicsRoot!: Node;
  hookRoot: Node | null = null;
  touchFrequency = 0.9;
  lineWidth = 20;
  /** The length of a link. */
  ropeHeight = 35;
  /** Of the wheels, in degrees a second. */
  angularVelocity = 100;
  /** For each rope: its path at the start, its pieces from head to tail, and its pen. */
  pathArr_Arr: Point[][] = [];
  allNodeArr_Arr: Node[][] = [];
  graphics_arr: Graphics[] = [];
  /** The ends that were made last. */
  head!: Node;
  tail!: Node;
  hookArr: Node[] = [];
  lockedHooks = new Set<Node>();
  fittedWheels = new Set<Node>();
  /**
   * Holds just the bodies that the scene brings; rope pieces are made later and are not put back.
   */
  rigidBodyPos = new Map<Node, Point>();
  stoneStartY: number | undefined;
  wheelPos: Point | undefined;
  isLift = false;

  override onLoad() {
    super.onLoad();
    physics.enabled = true;
    for (const { node } of this.bg.getComponentsInChildren(RigidBody)) this.rigidBodyPos.set(node, node.position);
  }

  override start() {
    super.start();
    this.initData();
    this.resetRigidPos();
    this.initWukong();
  }

  /** No clock runs here. */
  override update() {
    for (const rope of this.allNodeArr_Arr.keys()) this.draw(rope);
    // `isLift` is set first and lets this run once. A stone that starts at -360 has to get above
    // -310; while the start height is undefined the check stays off.
    if (!this.isLift && this.stoneStartY !== undefined && this.nodeOf('stone').y > this.stoneStartY + lift) {
      this.isLift = true;
      this.angularVelocity = 30;
      this.gameVictory();
    }
    if (!this.wheelPos) return;
    // Done each frame, so that the pull of a rope can't carry a wheel off, and a new
    // `angularVelocity` takes effect at the next frame.
    for (const wheel of this.wheelRoot.children) {
      wheel.setPosition(this.wheelPos);
      partOf(wheel, RigidBody).angularVelocity = this.angularVelocity;
    }
  }

  /**
   * The outcome is settled at once but shown in steps: after 1 second the captive changes its
   * look, moves to the end of its siblings to be drawn over them, and the wheels almost stop;
   * after 4 the base class finishes.
   */
  override gameVictory() {
    this.decide();
    this.after(1, () => {
      const captive = this.nodeOf('wukong');
      for (const look of captive.children) look.active = look.name === 'save';
      captive.siblingIndex = this.bg.children.length - 1;
      this.angularVelocity = 1;
    });
    this.after(4, () => super.gameVictory());
  }

  // ---------------------------------------------------------------- setting up

  initData() {
    this.ropeRoot = this.nodeOf('ropeRoot');
    this.touchRoot = this.nodeOf('touchRoot');
    this.thornRoot = this.nodeOf('thornRoot');
    this.wheelRoot = this.nodeOf('wheelRoot');
    this.graphicsRoot = this.nodeOf('graphicsRoot');
    this.hookRoot = this.bg.child('hookRoot');
  }

  /** Bodies have begun to fall while the level loaded. */
  resetRigidPos() {
    // The order counts: ropes are laid from the places of handles and anchors, so these must be
    // back before `initRoot` reads them.
    this.after(0, () => {
      for (const [node, position] of this.rigidBodyPos) {
        node.setPosition(position);
        if (node.name === 'stone') this.stoneStartY = position.y;
        if (node.name === 'wheel') this.wheelPos = position;
      }
      this.initRoot();
    });
  }

  initWukong() {
    const figure = this.nodeOf('wukong').child('fall');
    for (const name of ['st', 'bone', 'bone8']) {
      const bone = figure && SpineUtils.getBone(figure, name);
      if (bone) bone.active = false;
    }
  }

  /**
   * Children are matched by index alone, pens included, so moving one in the scene ties a rope to
   * the wrong partner.
   */
  initRoot() {
    physicsWorld.gravity = { x: 0, y: -640 };
    for (const wheel of this.wheelRoot.children) this.initWheelRoot(wheel);
    for (const anchor of this.thornRoot.children) if (anchor.name === 'hook') this.initHook(anchor);
    for (const [i, handle] of this.touchRoot.children.entries()) {
      if (handle.name === 'hook') this.initHook(handle);
      if (handle.name === 'ball') this.initBall(handle);
      this.initTouchNode(handle);
      partOf(handle, MouseJoint).frequency = this.touchFrequency;
      this.graphics_arr[i] = penOf(this.graphicsRoot.children[i]);
      const points = this.nodeOf('pointRoot').children[i].children;
      this.hide(points);
      this.pathArr_Arr[i] = points.map((point) => this.placeOf(point));
      this.createRopes(i);
    }
  }

  initWheelRoot(wheel: Node) {
    partOf(wheel.children[0], PhysicsCircleCollider).tag = Tag.wheel;
  }

  initHook(hook: Node) {
    hook.name = 'hook';
    hook.addComponent(HookContact).onBeginContact = (...contact) => this.onBeginContact_hook(...contact);
    partOf(hook, RigidBody).gravityScale = 0;
    this.hookArr.push(hook);
  }

  initBall(ball: Node) {
    partOf(ball, RigidBody).onBeginContact = (...contact) => this.onBeginContact_ball(...contact);
  }

  /** What is let go soon comes to rest. */
  initTouchNode(handle: Node) {
    const body = partOf(handle, RigidBody);
    const letGo = () => Object.assign(body, { linearDamping: 7, angularDamping: 5 });
    handle.on('touchstart', () => (body.linearDamping = 1), this);
    handle.on('touchend', letGo, this);
    handle.on('touchcancel', letGo, this);
  }

  // ---------------------------------------------------------------- ropes

  private placeOf(node: Node): Point {
    return CCUtils.convertNodePos(node, this.ropeRoot);
  }

  /** A chain of links, each hinged to the one before. They wind around wheels and pass through all else. */
  createRopes(rope: number) {
    this.createHead(rope);
    this.createTail(rope);
    const { head, tail } = this;
    // Hinges are spread first, and each link is put midway between two of them. With the head at
    // (0, 0), the tail at (0, -70) and no path points, the hinges lie at y 0, -35 and -70 and the
    // links at -17.5 and -52.5. The second link is then held 17.5 above its own centre and 17.5
    // below that of the first.
    const hinges = spacedAlong([head.position, ...this.pathArr_Arr[rope], tail.position], this.ropeHeight);
    const pieces = [head];
    const hang = (piece: Node, { x, y }: Point) => {
      const before = pieces[pieces.length - 1];
      const from = (node: Node) => ({ x: x - node.x, y: y - node.y });
      const joint = piece.getComponent(RevoluteJoint) ?? piece.addComponent(RevoluteJoint);
      Object.assign(joint, { connectedBody: partOf(before, RigidBody), anchor: from(piece), connectedAnchor: from(before) });
      pieces.push(piece);
    };
    for (const [i, to] of hinges.slice(1).entries()) {
      const from = hinges[i];
      const { node } = ropePiece('link', this.ropeRoot, { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 }, [Tag.other, Tag.rope]);
      // Half of `lineWidth`, so the rope lies on a wheel just as thick as it is drawn.
      node.addComponent(PhysicsCircleCollider, { radius: this.lineWidth / 2, tag: Tag.rope, density });
      hang(node, from);
    }
    hang(tail, tail.position);
    this.allNodeArr_Arr[rope] = pieces;
  }

  createHead(rope: number) {
    this.head = this.createEnd('head', this.touchRoot.children[rope]);
  }

  createTail(rope: number) {
    this.tail = this.createEnd('tail', this.thornRoot.children[rope]);
    this.tail.anchorY = 0;
    this.tail.addComponent(RevoluteJoint);
  }

  /**
   * Puts the end right on its holder and joins the two through the RevoluteJoint that the holder
   * must already have; without one `partOf` throws. As a sensor the end pushes nothing away.
   */
  private createEnd(name: string, holder: Node): Node {
    const body = ropePiece(name, this.ropeRoot, this.placeOf(holder), [Tag.rope]);
    body.node.addComponent(PhysicsBoxCollider, { size: { width: 10, height: 10 }, sensor: true, tag: Tag.rope, density: 3 * density });
    const joint = partOf(holder, RevoluteJoint);
    joint.connectedBody = body;
    joint.apply();
    return body.node;
  }

  draw(rope: number) {
    // The pieces and the pen have different parents, so the points go through world space.
    const path = this.allNodeArr_Arr[rope].map((piece) => piece.worldPosition);
    this.drawByPath({ graphics: this.graphics_arr[rope], path, clear: true, isWorld: true });
  }

  drawByPath({ graphics, path, clear = false, lastTwo = false, isWorld = false }: PathToDraw) {
    if (clear) graphics.clear();
    const points = path.slice(lastTwo ? -2 : 0).map((point) => (isWorld ? graphics.node.toLocal(point) : point));
    graphics.lineWidth = this.lineWidth;
    graphics.lineCap = 'round';
    graphics.polyline(points).stroke();
  }

  // ---------------------------------------------------------------- hooks and wheels

  /** Both hooks report it; the first turns round and hangs in the other. */
  onBeginContact_hook(_contact: Contact, { node: own }: PhysicsCollider, { node: other }: PhysicsCollider) {
    // Anything that isn't a hook is passed over, and so is a hook already caught, so one hook
    // can't join two pairs.
    if (![own, other].every((hook) => this.hookArr.includes(hook) && !this.lockedHooks.has(hook))) return;
    // Marked before the joints are touched: when the partner reports the same contact, it finds
    // both locked and goes no further.
    this.lockedHooks.add(own).add(other);
    this.after(0, () => {
      const hinge = partOf(own, RevoluteJoint);
      hinge.anchor = { x: hinge.anchor.x, y: -30 };
      hinge.apply();
      own.scale = -1;
      this.swap(own.child('g2') ?? [], other.child('anotherHook') ?? []);
      // Welded, not hinged, so the pair moves as one and a pull on one rope reaches the other.
      own.addComponent(WeldJoint, { connectedBody: partOf(other, RigidBody), connectedAnchor: { x: 4, y: -70 } });
      this.checkIsLift();
    });
  }

  /** The ball goes, and its rope is tied to the wheel. */
  onBeginContact_ball(_contact: Contact, { node: ball }: PhysicsCollider, { node: rim, tag }: PhysicsCollider) {
    const wheel = rim.parent;
    if (tag !== Tag.wheel || !wheel || this.fittedWheels.has(wheel)) return;
    this.fittedWheels.add(wheel);
    this.after(0, () => {
      const end = partOf(ball, RevoluteJoint).connectedBody;
      const peg = rim.child('pos');
      this.swap(ball, rim.children[0]);
      if (end && peg) {
        // The end is set on the peg first, so that the new joint doesn't begin stretched. It is a
        // child of `ropeRoot`, which is the space `placeOf` answers in.
        end.node.setPosition(this.placeOf(peg));
        peg.addComponent(RevoluteJoint, { connectedBody: end, maxMotorTorque: 600, motorSpeed: -600 });
      }
      // Half the speed of an empty wheel; `update` passes it on, and lowers it to 30 once the
      // stone is up.
      this.angularVelocity = 50;
      this.checkIsLift();
    });
  }

  checkHookLock(): boolean {
    return this.hookArr.every((hook) => this.lockedHooks.has(hook));
  }

  checkWheelFit(): boolean {
    return this.wheelRoot.children.every((wheel) => this.fittedWheels.has(wheel));
  }

  /**
   * Both contact handlers call this when their joints are done, so whichever comes second frees
   * the stone. Till then it is static and no rope can lift it.
   */
  checkIsLift() {
    if (this.checkWheelFit() && this.checkHookLock()) partOf(this.thornRoot.children[0], RigidBody).kind = 'dynamic';
  }
}

interface PathToDraw {
  graphics: Graphics;
  path: readonly Point[];
  clear?: boolean;
  /** Only the last stretch. */
  lastTwo?: boolean;
  /** The points lie in the world, not in the pen's space. */
  isWorld?: boolean;
}

function partOf<T extends Component>(node: Node, type: ComponentClass<T>): T {
  const part = node.getComponent(type);
  if (!part) throw new Error(`"${node.name}" has no ${type.name}`);
  return part;
}
