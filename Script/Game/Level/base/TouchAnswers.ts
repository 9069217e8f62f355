import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { audio, engine, type Node, type Point, type TouchEvent } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { isAlive, isPainted, isSeen, thingAt } from '../../Tool/drawn';
import { giveWay, shake, wobble } from '../../Tool/sways';
import type { ToolDrag } from '../../Tool/ToolDrag';

/** Seconds within which further touches on a thing belong to the one that it has answered. */
const burst = 0.45;
/** Units that a thing gives way. */
const give = 14;

const ways: Record<MovingDir, Point> = {
  [MovingDir.ALL]: { x: 0, y: give },
  [MovingDir.LEFT]: { x: -give, y: 0 },
  [MovingDir.RIGHT]: { x: give, y: 0 },
  [MovingDir.TOP]: { x: 0, y: give },
  [MovingDir.DOWN]: { x: 0, y: -give },
  [MovingDir.VERTICAL]: { x: 0, y: give },
  [MovingDir.HORIZONTAL]: { x: give, y: 0 },
};

interface Drop {
  event: TouchEvent;
  tool: ToolDrag;
  /** Answers with a number that grows with all that the level tells and begins. */
  deeds(): number;
  /** Lets the level do with the thing what it does. */
  settle(): void;
}

/**
 * Whatever is touched on a stage answers, also where it leads to nothing: it is no move, and nothing of the level changes. What
 * wants another gesture shows which. Decoration and clues answer alike.
 */
export class TouchAnswers {
  /** By the area that takes the touches: what gives way for it, and how far. */
  private readonly parts = new Map<Node, Map<Node, Point>>();
  private readonly touched = new WeakMap<Node, number>();
  private answeredAt = -1;
  private isPutBack = false;

  constructor(private readonly stage: Node) {}

  /** A finger has left the stage, and nothing has been moved by it. */
  toTouch({ startLocation }: TouchEvent) {
    if (this.answeredAt === engine.time) return;
    const thing = thingAt(this.stage, startLocation);
    if (thing) this.nod(thing);
  }

  addPart(area: Node, thing: Node, by: Point) {
    const parts = this.parts.get(area) ?? new Map<Node, Point>();
    this.parts.set(area, parts.set(thing, by));
  }

  /** The area wants another touch. What gives way for it does, or what is drawn there, in the direction in which it opens. */
  toPart(area: Node, at: Point, direction?: MovingDir) {
    const parts = new Map([...(this.parts.get(area) ?? [])].filter(([part]) => isSeen(part)));
    const thing = isPainted(area) ? area : thingAt(this.stage, at);
    if (!parts.size && thing && direction !== undefined) parts.set(thing, ways[direction]);
    if (parts.size) this.answer([...parts.keys()], (part) => giveWay(part, parts.get(part)!), AudioName.nudge);
    else if (thing) this.nod(thing);
  }

  // ---------------------------------------------------------------- drops

  /** The level's own answer goes first; where it has none, the thing answers by itself. */
  toDrop({ event, tool, deeds, settle }: Drop) {
    const before = { deeds: deeds(), sight: this.sight(tool) };
    this.isPutBack = false;
    settle();
    if (event.isInterrupted) return;
    const { moving, movingDir } = tool;
    const thing = !this.isPutBack && isPainted(moving) ? moving : thingAt(this.stage, event.startLocation);
    const isOneWay = movingDir !== MovingDir.ALL;
    if (isSlip(event) && !isOneWay) return thing && this.nod(thing);
    if (deeds() !== before.deeds || hasSounded()) return;
    if (!this.isPutBack && (!tool.isBack || !isSeen(moving) || this.sight(tool) !== before.sight)) return;
    if (isOneWay) this.toPart(moving, event.startLocation, movingDir);
    else if (thing) this.refuse(thing, event.location);
  }

  /** What was worn, and let go nowhere, is back in its place. */
  putBack() {
    this.isPutBack = true;
  }

  /** So does whoever it was offered to; a thing, or a still picture of somebody, nods. */
  private refuse(thing: Node, at: Point) {
    const other = thingAt(this.stage, at, thing);
    const move = (node: Node) => (node === thing || isAlive(node) ? shake(node) : wobble(node));
    this.answer(other ? [thing, other] : [thing], move, AudioName.refuse);
  }

  /** Changes with all that can be seen, the thing in the hand apart. */
  private sight({ node, moving }: ToolDrag): number {
    let sum = 0;
    const visit = (parent: Node) => {
      for (const child of parent.children) {
        if (child === node || child === moving) continue;
        sum += child.version;
        visit(child);
      }
    };
    visit(this.stage);
    return sum;
  }

  // ---------------------------------------------------------------- all answers

  nod(thing: Node) {
    this.answer([thing], wobble, AudioName.nudge);
  }

  private answer(things: readonly Node[], move: (thing: Node) => void, sound: AudioName) {
    this.answeredAt = engine.time;
    const isNew = things.some((thing) => engine.time - (this.touched.get(thing) ?? -burst) >= burst);
    for (const thing of things) this.touched.set(thing, engine.time);
    if (!isNew) return;
    for (const thing of things) move(thing);
    if (!hasSounded()) AudioManager.getInstance().playSound(sound);
  }
}

/** Something else is heard from this very moment on. */
const hasSounded = () => audio.playing().some(({ id, music }) => !music && audio.currentTime(id) === 0);
