import { SysDefine } from 'Script/Core/Data/SysDefine';
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { lifted } from 'Script/Core/Tool/ToolTouch';
import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { InputBlocker, input, type Node, type Point, type Size, type TouchEvent } from 'engine';
import { isShield } from '../../Tool/drawn';
import { ToolDrag } from '../../Tool/ToolDrag';
import { EarlyTouches } from './EarlyTouches';
import { LevelCurtain } from './LevelCurtain';
import { TouchAnswers } from './TouchAnswers';

export type Drag = TouchEvent;

const edge = 100;
/** Units a second. */
const edgeSpeed = 720;

/**
 * What the player drags. A thing called "cat" (or "#cat") calls the level's `catStart`, `catMove` and `catEnd`, where it
 * has them.
 */
export abstract class LevelHands extends LevelCurtain {
  /** Things held at the screen's edge pull the background along. */
  isMoveScreen = false;
  /** Where things lie inside a zone: one that is let go nearer than this to where it was grasped was only tapped. */
  leastCarry = 60;
  _currentTarget: Node | null = null;
  /** 1 at the left edge, 2 at the right. */
  _moveScreen: 0 | 1 | 2 = 0;
  _currMousePoint: Point | null = null;
  protected touchAnswers!: TouchAnswers;
  private early!: EarlyTouches;
  private shield: Node | null = null;
  /** Where on the background each drag began; the start that all its events share tells them apart. */
  private readonly graspedAt = new WeakMap<Point, Point>();

  dragStartEvent(_event: Drag) {}
  dragMoveEvent(_event: Drag) {}
  dragEndEvent(_event: Drag) {}

  protected initAnswers() {
    this.touchAnswers = new TouchAnswers(this.bg);
    const isAnswered = (event: TouchEvent) => this.swiped.has(event.startLocation) || this.early.has(event);
    this.bg.on(lifted, (event: TouchEvent) => isAnswered(event) || this.touchAnswers.toTouch(event), this);
    this.shield = ShieldingLayer.node()?.child('main') ?? null;
    this.answerEarlyTouches();
  }

  private answerEarlyTouches() {
    this.early = new EarlyTouches(this);
    const blockers = [this.mask, this.shield, ...Object.values(this.mainLayerNodeMap)].filter((node) => node?.getComponent(InputBlocker));
    this.waitsFor((at) => !input.takers(at).some(isShield), ...(blockers as Node[]));
  }

  /** Touches on these things come too early until hands are free. */
  protected waitsFor(isFree: (at: Point) => boolean, ...things: Named[]) {
    const take = (event: TouchEvent) => this.early.take(event, () => isFree(event.startLocation));
    for (const thing of things)
      for (const type of ['touchstart', 'touchend', 'touchcancel'] as const) this.nodeOf(thing).on(type, take, this);
  }

  /** It was held out to somebody who is busy until then. */
  protected askToWait({ location }: Drag, isFree: () => boolean) {
    // It is no refusal.
    if (this.early.askToWait(location, isFree)) this.stirred++;
  }

  /** The shield outlives the level. */
  override onDestroy() {
    super.onDestroy();
    this.shield?.offOwner(this);
  }

  protected override fallsShort(area: Node, event: TouchEvent, direction?: MovingDir) {
    if (!this.early.has(event)) this.touchAnswers.toPart(area, event.startLocation, direction);
  }

  protected initDrags() {
    for (const node of Object.values(this.mainLayerNodeMap)) {
      const tool = node.getComponent(ToolDrag);
      if (!tool) continue;
      tool.onDragStart = (event) => this.onDragStartEvent(event);
      tool.onDragMove = (event) => this.onDragMoveEvent(event);
      tool.onDragEnd = (event) => this.onDragEndEvent(event);
    }
  }

  onDragStartEvent(event: Drag) {
    const tool = toolOf(event);
    this.graspedAt.set(event.startLocation, this.bg.toLocal(event.location));
    if (this.isMoveScreen && tool?.movingDir === MovingDir.ALL) this._currentTarget = event.currentTarget;
    this._onDragEvent(event, 'Start');
    this.dragStartEvent(event);
  }

  onDragMoveEvent(event: Drag) {
    const tool = toolOf(event);
    if (tool) this.scaleMove(tool, event.delta);
    this._onDragEvent(event, 'Move');
    this._checkScreenMove(event.location);
    this.dragMoveEvent(event);
  }

  onDragEndEvent(event: Drag) {
    const settle = () => {
      this._onDragEvent(event, 'End');
      this.dragEndEvent(event);
    };
    const tool = toolOf(event);
    if (tool) this.touchAnswers.toDrop({ event, tool, deeds: () => this.stirred, settle });
    else settle();
    this._currentTarget = null;
    this._currMousePoint = null;
    this._moveScreen = 0;
  }

  private _onDragEvent(event: Drag, phase: 'Start' | 'Move' | 'End') {
    const { name } = event.currentTarget;
    const isMarked = (SysDefine.SYS_REMOTE_RES_NODE_PREFIX_LIST as readonly string[]).includes(name[0]);
    const handler = (this as unknown as Record<string, unknown>)[(isMarked ? name.slice(1) : name) + phase];
    if (typeof handler === 'function') handler.call(this, event);
  }

  /** The finger moves on the screen, the thing on a background that may be zoomed; one-way things do not go back. */
  private scaleMove(tool: ToolDrag, delta: Point) {
    const { moving, moved, movingDir } = tool;
    const zoom = this.bg.scale;
    if (movingDir === MovingDir.ALL) {
      return moving.setPosition(moving.x + moved.x / zoom - moved.x, moving.y + moved.y / zoom - moved.y);
    }
    const isLevel = [MovingDir.LEFT, MovingDir.RIGHT, MovingDir.HORIZONTAL].includes(movingDir);
    if (isLevel) tool.xScale = 1 / zoom;
    else tool.yScale = 1 / zoom;
    const isWrongWay = {
      [MovingDir.LEFT]: delta.x > 0,
      [MovingDir.RIGHT]: delta.x < 0,
      [MovingDir.TOP]: delta.y < 0,
      [MovingDir.DOWN]: delta.y > 0,
    };
    if (isWrongWay[movingDir as MovingDir.LEFT]) moving.setPosition(moving.x - moved.x, moving.y - moved.y);
  }

  // ---------------------------------------------------------------- the screen's edges

  _checkScreenMove(location: Point) {
    const frame = this.bg.parent;
    if (!frame) return;
    const { x } = frame.toLocal(location);
    const reach = frame.width / 2 - edge;
    this._moveScreen = x <= -reach ? 1 : x >= reach ? 2 : 0;
    // The thing stays visible beside the finger.
    if (this._moveScreen) this._currMousePoint = { x: location.x + 50, y: location.y - 25 };
  }

  _moveScreenUpdate(dt: number) {
    const held = this._currentTarget;
    if (!held || !this._moveScreen) return;
    this.bg.x += (this._moveScreen === 1 ? edgeSpeed : -edgeSpeed) * dt;
    NodeUtils.checkChildPos(this.bg);
    if (!this._currMousePoint) return;
    const moveNode = held.getComponent(ToolDrag)?.moveNode;
    if (moveNode) return moveNode.setPosition(held.toLocal(this._currMousePoint));
    const { x, y } = this.bg.toLocal(this._currMousePoint);
    held.setPosition(x - held.width / 2, y + held.height / 2);
  }

  // ---------------------------------------------------------------- drops

  /**
   * Whether a point lies in a node's box, which is centred on what is seen of it and grows with the background; the node's
   * own scale, turn and visibility do not matter.
   */
  checkInRect(point: Point, named: Named, extra: Size | Point | null = null): boolean {
    const node = this.nodeOf(named);
    const center = NodeUtils.getWorldMiddle(node);
    const more = extra && ('width' in extra ? { x: extra.width, y: extra.height } : extra);
    const zoom = this.bg.scale / 2;
    const reachX = (node.width + (more?.x ?? 0)) * zoom;
    const reachY = (node.height + (more?.y ?? 0)) * zoom;
    return Math.abs(point.x - center.x) <= reachX && Math.abs(point.y - center.y) <= reachY;
  }

  /** The drop test of nearly every level: the zone is shown, and the finger let go over it. */
  droppedOn(event: Drag, zone: Named, extra?: Size | Point): boolean {
    const { location, startLocation, isInterrupted } = event;
    if (isInterrupted) return false;
    // The background may have moved under the finger.
    const from = this.graspedAt.get(startLocation) ?? this.bg.toLocal(startLocation);
    const to = this.bg.toLocal(location);
    const way = Math.hypot(to.x - from.x, to.y - from.y);
    const least = this.leastCarry * (this.traps.includes(event.currentTarget.name) ? 2 : 1);
    return way >= least && this.nodeOf(zone).active && this.checkInRect(location, zone, extra);
  }
}

const toolOf = (event: Drag) => event.currentTarget.getComponent(ToolDrag);
