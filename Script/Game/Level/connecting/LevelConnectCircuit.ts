/*
 * Runs a level of plugs, cables and outlets, where touches and physics contacts move the plugs and
 * power is worked out afresh after a change. Each outlet has one slot object, shared by
 * connectorMap and by the device or "power" group it belongs to, so what plug and pullOut write
 * there is what updateConnect reads. A plug that is let go slides into an outlet or to the place
 * that headBack picks. Once enough phones have power, the plugs are pinned and the win follows
 * shortly.
 */
import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { type Node, type Point, physics, Sprite, tween } from 'engine';
import { Graphics } from 'engine/drawing';
import { type Contact, type PhysicsCollider, physicsWorld, RigidBody } from 'engine/physics';
import { ToolDrag } from '../../Tool/ToolDrag';
import { type Drag, LevelDramaBase } from '../base/LevelDramaBase';
import { CircuitLine, tipOf } from './CircuitLine';

export { level } from '../base/LevelDramaBase';

/** An outlet. */
export interface ConnectorSlot {
  /** What is plugged into it. */
  head: CircuitDevice | null;
  /** Taken, or covered by a wide plug beside it. */
  isClose: boolean;
}

/** What hangs on one plug. */
export interface CircuitDevice {
  connectors: ConnectorSlot[];
  phone: Node | null;
  socket: Node | null;
  isDrag: boolean;
  /** Where its plug sits while it is plugged in. */
  backPos: Point | null;
}

/**
 * Plugs ("head") are dragged into outlets ("connector") until enough phones have power. It flows from the outlets of "power"
 * through every strip that is plugged in. A device is a group in "container"; its plug may be moved within "mask".
 */
export class LevelConnectCircuit extends LevelDramaBase {
  /** 0 is all of them. */
  needChargeNum = 0;
  lines: CircuitLine[] = [];
  /** The outlet that a plug sits in; for a marker in its "place", the outlet that it covers. */
  plugMap = new Map<Node, Node>();
  headMap = new Map<Node, CircuitDevice>();
  connectorMap = new Map<Node, ConnectorSlot>();
  powerHead: { connectors: ConnectorSlot[] } = { connectors: [] };
  /** The phones. */
  deviceArr: Node[] = [];
  sockets: Node[] = [];
  initPos = new Map<Node, Point>();

  override onLoad() {
    super.onLoad();
    physics.enabled = true;
    physicsWorld.gravity = { x: 0, y: 0 };
    for (const { node } of this.node.getComponentsInChildren(RigidBody)) this.initPos.set(node, node.position);
  }

  /** No clock runs here. */
  override update() {
    for (const line of this.lines) line.drawLine();
  }

  // ---------------------------------------------------------------- wiring up

  override startGame() {
    this.resetRigidPos();
    this.initLine();
    this.initHead();
    this.initPowerHead();
    // Must be set before updateConnect: with 0 still in place, 0 powered phones would be enough to
    // win at once.
    this.needChargeNum ||= this.deviceArr.length;
    this.updateConnect();
    // The plugs leave their groups last, since initLine and initHead find them by their place
    // there. Home is read afterwards, in the space of the new parent, where the plug is moved.
    for (const head of this.headMap.keys()) {
      NodeUtils.setParent(head, this.nodeOf('heads'));
      this.drag(head).initPos = head.position;
    }
  }

  /** Bodies may have pushed each other while the level loaded. */
  resetRigidPos() {
    for (const [node, position] of this.initPos) node.setPosition(position);
  }

  initLine() {
    for (const pen of this.node.getComponentsInChildren(Graphics)) {
      const head = pen.node.parent?.child('head');
      if (!head) continue;
      pen.lineWidth = 16;
      this.lines.push(new CircuitLine(pen, head));
    }
  }

  initHead() {
    NodeUtils.foreachNode(this.nodeOf('container'), (node) => {
      if (node.name === 'phone') this.deviceArr.push(node);
      else if (node.name === 'socket') this.sockets.push(node);
      else if (node.name === 'head' && node.parent) this.addDevice(node, node.parent);
    });
  }

  private addDevice(head: Node, group: Node) {
    const [phone, socket] = [group.child('phone'), group.child('socket')];
    this.headMap.set(head, { connectors: this.addOutlets(group), phone, socket, isDrag: false, backPos: null });
    if (phone) this.phoneAnimation(phone);
    (head.getComponent(ToolDrag) ?? head.addComponent(ToolDrag)).isBack = false;
    const body = head.getComponent(RigidBody) ?? head.addComponent(RigidBody);
    body.allowSleep = false;
    body.onBeginContact = (...contact) => this.onHeadBeginContact(...contact);
    body.onEndContact = (...contact) => this.onHeadEndContact(...contact);
    head.on('touchstart', this.onHeadStart, this);
    head.on('touchmove', this.onHeadMove, this);
    head.on('touchend', this.onHeadEnd, this);
    // A cancelled touch ends the drag too; otherwise isDrag would stay true and the plug would not
    // be sent home.
    head.on('touchcancel', this.onHeadEnd, this);
  }

  initPowerHead() {
    this.powerHead.connectors = this.addOutlets(this.nodeOf('power'));
  }

  private addOutlets(group: Node): ConnectorSlot[] {
    return outletsOf(group).map((connector) => {
      const slot = { head: null, isClose: false };
      // The same object goes into the map and to the group, so it must be changed in place, not
      // replaced.
      this.connectorMap.set(connector, slot);
      return slot;
    });
  }

  phoneAnimation(phone: Node) {
    const bar = phone.children[0]?.children[0]?.getComponent(Sprite);
    if (bar)
      tween(bar)
        .repeatForever(tween().set({ fillRange: 0 }).to(1, { fillRange: 1 }))
        .start();
  }

  private deviceOf = (head: Node) => this.headMap.get(head) as CircuitDevice;
  private outletOf = (connector: Node) => this.connectorMap.get(connector) as ConnectorSlot;

  // ---------------------------------------------------------------- dragging

  onHeadStart({ currentTarget: head }: Drag) {
    // From here isResting is false, so a contact does not plug the head in again or send it home
    // under the finger.
    this.deviceOf(head).isDrag = true;
    this.headSwitch(head, false);
    reportContacts(head, true);
    this.pullOut(head);
  }

  onHeadMove({ currentTarget: head, location }: Drag) {
    if (!this.drag(head).isDrag || !head.parent) return;
    // A short glide; the next move stops it in send and starts from where the plug is.
    if (this.checkInRect(location, 'mask')) this.send(head, head.parent.toLocal(location), 0.1);
    else this.headBack(head);
  }

  onHeadEnd({ currentTarget: head }: Drag) {
    this.deviceOf(head).isDrag = false;
    const tip = head.toWorld(tipOf(head));
    // The tip decides, not the middle of the plug. For a wide plug whose neighbouring outlet is
    // taken, plug answers false and the search goes on.
    for (const [connector, { isClose }] of this.connectorMap) if (!isClose && connector.contains(tip) && this.plug(head, connector)) return;
    this.headBack(head);
  }

  /** Into its outlet, or else home. */
  headBack(head: Node, seconds = 0.3) {
    this.send(head, this.deviceOf(head).backPos ?? this.drag(head).initPos, seconds);
  }

  private send(head: Node, { x, y }: Point, seconds: number) {
    head.stopTweens();
    this.moveTo(head, x, y, seconds);
  }

  onHeadBeginContact(_contact: Contact, { node: head }: PhysicsCollider, { node: other }: PhysicsCollider) {
    if (this.isResting(other)) this.headBack(other, 0.1);
    // A released plug on its way home that touches an open outlet goes in. A node that is no
    // outlet gives undefined, which is not false.
    if (this.isResting(head) && !this.plugMap.has(head) && this.connectorMap.get(other)?.isClose === false) this.plug(head, other);
  }

  onHeadEndContact(_contact: Contact, _own: PhysicsCollider, { node: other }: PhysicsCollider) {
    if (this.isResting(other)) this.headBack(other);
  }

  private isResting(node: Node) {
    return this.headMap.get(node)?.isDrag === false;
  }

  // ---------------------------------------------------------------- plugging

  plug(head: Node, connector: Node): boolean {
    // The room check comes last because it already takes the outlet beside; after a true answer
    // the plug must go in.
    if (!head.parent || !this.checkPlaceInConnector(head, connector)) return false;
    const device = this.deviceOf(head);
    reportContacts(head, false);
    this.plugMap.set(head, connector);
    Object.assign(this.outletOf(connector), { head: device, isClose: true });
    const height = this.headSwitch(head, true)?.height ?? 0;
    // With a tip at x 10 and a look 80 high, the plug's origin goes to (-10, 40) in the outlet's
    // space, which puts the tip's x on the outlet's middle. The look must be switched first, as
    // its height is used here.
    device.backPos = head.parent.toLocal(connector.toWorld({ x: -tipOf(head).x, y: height / 2 }));
    this.headBack(head, 0.1);
    this.updateConnect();
    return true;
  }

  /** Whether a wide plug has room. If so, it takes the outlet beside it too. */
  checkPlaceInConnector(head: Node, connector: Node): boolean {
    const marker = head.child('place')?.children[0];
    if (!marker || !connector.parent) return true;
    // Distance towards the marker's side. With outlets at -100, 0 and 100, a plug at -100 and the
    // marker to its right, they are 0, 100 and 200: its own is left out and the middle one is
    // nearest.
    const distanceOf = ({ x }: Node) => (x - connector.x) * (marker.x > 0 ? 1 : -1);
    const beside = outletsOf(connector.parent).filter((other) => distanceOf(other) > 0);
    const [neighbour] = beside.sort((one, other) => distanceOf(one) - distanceOf(other));
    // At the end of the row the plug may hang over, with nothing to cover.
    if (!neighbour) return true;
    if (this.outletOf(neighbour).isClose) return false;
    // Closed with its head left null: no plug is let in there and no power passes.
    this.outletOf(neighbour).isClose = true;
    this.plugMap.set(marker, neighbour);
    return true;
  }

  pullOut(head: Node) {
    if (!this.plugMap.has(head)) return;
    this.deviceOf(head).backPos = null;
    // The markers are freed along with the plug, or the covered outlet would stay closed.
    for (const part of [head, ...(head.child('place')?.children ?? [])]) {
      const connector = this.plugMap.get(part);
      if (connector) Object.assign(this.outletOf(connector), { head: null, isClose: false });
      this.plugMap.delete(part);
    }
    this.updateConnect();
  }

  /** Plugged in it shows "close", otherwise all else. Answers with the last that is shown. */
  headSwitch(head: Node, isPlugged: boolean): Node | undefined {
    const looks = head.children.filter(({ name }) => name !== 'place');
    for (const look of looks) look.active = (look.name === 'close') === isPlugged;
    return looks.filter(({ active }) => active).at(-1);
  }

  // ---------------------------------------------------------------- power

  updateConnect() {
    // A phone's plug in a strip in "power" gives the strip's socket, then the phone, with nulls
    // around them that match no node. A device sits in one outlet at a time, so a strip in its own
    // outlet is out of reach from "power" and the recursion ends.
    const fedBy = (slots: ConnectorSlot[]): (Node | null)[] =>
      slots.flatMap(({ head }) => (head ? [head.phone, head.socket, ...fedBy(head.connectors)] : []));
    const powered = fedBy(this.powerHead.connectors);
    for (const node of [...this.deviceArr, ...this.sockets]) this.swichDevice(node, powered.includes(node));
    if (this.deviceArr.filter((phone) => powered.includes(phone)).length >= this.needChargeNum) this.gamePass();
  }

  swichDevice(node: Node, isOn = false) {
    for (const look of node.children) look.active = (look.name === 'open') === isOn;
  }

  gamePass() {
    this.lastDeed();
    for (const head of this.headMap.keys()) {
      this.pin(head);
      // Takes off the touch listeners of addDevice, which were added with this level as owner.
      head.offOwner(this);
    }
    // Longer than the 0.1 seconds that the last plug takes to slide in.
    this.after(0.2, () => this.gameVictory());
  }
}

const outletsOf = (group: Node) => group.children.filter(({ name }) => name === 'connector');

function reportContacts(head: Node, isOn: boolean) {
  const body = head.getComponent(RigidBody);
  if (body) body.enabledContactListener = isOn;
}
