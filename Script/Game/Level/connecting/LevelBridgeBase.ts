import { type Node, type Point, ProgressBar } from 'engine';
import type { Graphics } from 'engine/drawing';
import { LevelDramaBase } from '../base/LevelDramaBase';
import { penOf } from './penOf';

export { level } from '../base/LevelDramaBase';

export interface BridgeLine {
  /** Its ends. */
  A: Point;
  B: Point;
  /** The layer that it is drawn on. */
  C: Graphics;
  /** It is built. */
  D: boolean;
}

/** The layers are "nodegra1" to "nodegra7". */
const layer = 'nodegra';
const layers = 7;

const isSame = (one: Point, other: Point) => one.x === other.x && one.y === other.y;

/** Draws and judges straight bridges between points. The level keeps the list of them, and hears the finger. */
export default class LevelBridgeBase extends LevelDramaBase {
  /** Before the bridges are drawn. */
  judgeTips(_lines: readonly BridgeLine[], _extra?: unknown) {}

  /** Takes all bars away. */
  initNode(root: Node) {
    for (const child of root.children) if (child.name.startsWith(layer)) child.destroyAllChildren();
  }

  init<T>(count: number, destination: T[], source: readonly T[]) {
    destination.push(...source.slice(0, count));
  }

  /** Whether a point of the node's parent lies in the square around the node. */
  judgeScope(node: Node, reach: number, { x, y }: Point): boolean {
    return Math.abs(x - node.x) <= reach && Math.abs(y - node.y) <= reach;
  }

  /** Whether there is no such bridge yet, in either direction. */
  judgeRep(from: Point, to: Point, lines: readonly BridgeLine[]): boolean {
    return !lines.some(({ A, B }) => (isSame(A, from) && isSame(B, to)) || (isSame(A, to) && isSame(B, from)));
  }

  judgePass(lines: readonly BridgeLine[]): boolean {
    return lines.every(({ D }) => D);
  }

  updateGraphics(asBar: boolean, lines: readonly BridgeLine[], barTemplate?: Node, extra?: unknown) {
    this.judgeTips(lines, extra);
    for (const { A, B, C } of lines) this.drawStraightLine(A, B, C, asBar, barTemplate);
  }

  /** As a stroke, or as a copy of a progress bar laid along it. */
  drawStraightLine(from: Point, to: Point, graphics: Graphics, asBar = false, barTemplate?: Node) {
    graphics.lineWidth = 20;
    graphics.polyline([from, to]).stroke();
    if (!asBar || !barTemplate) return;
    const node = barTemplate.clone();
    graphics.node.addChild(node);
    node.setPosition(from);
    node.angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
    node.active = true;
    const bar = node.getComponent(ProgressBar);
    if (bar) {
      bar.totalLength = Math.hypot(to.x - from.x, to.y - from.y);
      bar.progress = 1;
    }
    graphics.clear();
  }

  clearGraphics() {
    for (let number = 1; number <= layers; number++) penOf(this.nodeOf(layer + number)).clear();
  }
}
