/** How a finger gets to what is not under it yet: it scrolls the list, pans the stage, brings the magnifier. */
import type { LevelBase } from 'Script/Game/Level/base/LevelBase';
import { input, type Node, type Point, stage } from 'engine';
import type { Frames } from 'engine/driver/frames';
import { scrollTowards } from 'engine/driver/lists';
import { middleOf } from 'engine/driver/spots';
import { hit, takesTouches } from 'engine/touch/hit';
import { above, apart, bar, clip, gripOn, isOnScreen, minus, placesOn, shownIn, viewOf } from './sight';

const magnifier = 'perspectiveMirror';
/** Beyond this from the screen's sides a thing in the hand pulls the stage along. */
const pullingEdge = 100;
/** A thing that lies on its zone already is moved all the same, or it would only have been tapped. */
const shortestWay = 70;

export class Approach {
  constructor(
    private readonly level: LevelBase,
    private readonly frames: Frames,
  ) {}

  /** Does what helps to get a finger on the node. */
  async bring(node: Node) {
    if (scrollTowards(node)) await this.frames.pass(0.3);
    if (above(node).some(({ name }) => name === magnifier)) return this.magnify(node);
    if (!gripOn(node)) await this.pushMagnifierOff(node);
    if (!gripOn(node)) await this.panTo([node]);
  }

  /** Shows the zone together with the thing, where the view can do that. */
  async bringBoth(thing: Node, zone: Node) {
    const { zooms, followsThings } = viewOf(this.level);
    const areSeen = () => isInSight(middleOf(zone)) && gripOn(thing);
    if (areSeen() || (followsThings && !isOnScreen(middleOf(zone)))) return;
    await this.panTo([thing, zone]);
    for (let pinches = 0; zooms && pinches < 4 && !areSeen(); pinches++) {
      await this.zoomOut();
      await this.panTo([thing, zone]);
    }
  }

  /** Drags the magnifier until its glass lies over the node. */
  async magnify(node: Node) {
    const [glass] = [...above(node), ...shownIn(this.level.mainLayer, () => true)].filter(({ name }) => name === magnifier);
    if (!glass) throw new Error(`No magnifier ("${magnifier}") is shown.`);
    for (let strokes = 0; strokes < 4; strokes++) {
      const way = () => minus(middleOf(node), glass.toWorld({ x: 0, y: 0 }));
      if (apart(way(), { x: 0, y: 0 }) < 10) return;
      if (!gripOn(glass)) await this.panTo([glass]);
      const from = gripOn(glass);
      if (!from) return;
      await this.stroke(from, plus(from, way()));
      if (!isInSight(middleOf(node))) await this.panTo([glass]);
    }
  }

  /** With the thing in the hand, to a zone that may move, or lie beyond the edge at which things pull the stage. */
  async carry(from: Point, zone: Node | Point, seconds = 0.4) {
    const aim = () => {
      const places = 'name' in zone ? placesOn(zone) : [];
      return places.find((at) => apart(at, from) > shortestWay) ?? places[0] ?? middleOf(zone);
    };
    const isBeyond = () => Math.abs(middleOf(zone).x - stage.visibleSize.width / 2) > stage.visibleSize.width / 2 - pullingEdge;
    input.press(0, from);
    await this.frames.next();
    await this.glide(0, from, () => clip(aim()), seconds);
    for (let before = Number.NaN; this.level.isMoveScreen && isBeyond() && this.level.bg.x !== before; ) {
      before = this.level.bg.x;
      input.move(0, clip(aim()));
      await this.frames.next(2);
    }
    input.move(0, clip(aim()));
    await this.frames.next(2);
    const end = aim();
    input.lift(0, clip(end));
    await this.frames.next();
    return isOnScreen(end);
  }

  async glide(finger: number, from: Point, to: () => Point, seconds: number) {
    const steps = Math.max(2, Math.round((seconds * 60) / this.frames.slowness));
    for (let step = 1; step <= steps; step++) {
      const way = minus(to(), from);
      input.move(finger, { x: from.x + (way.x * step) / steps, y: from.y + (way.y * step) / steps });
      await this.frames.next();
    }
  }

  /** Too slow to be taken for a tap. */
  private async stroke(from: Point, to: Point) {
    input.press(0, from);
    await this.frames.next();
    await this.glide(0, from, () => clip(to), 0.3);
    await this.frames.pass(0.1);
    input.lift(0, clip(to));
    await this.frames.next();
  }

  private async pushMagnifierOff(node: Node) {
    const middle = middleOf(node);
    const glass = hit(middle, takesTouches).find(({ name }) => name === magnifier);
    const { x, y } = centre();
    if (glass) await this.stroke(middle, { x, y: middle.y + (middle.y < y ? 1 : -1) * glass.height });
  }

  /** Pulls what lies between the nodes to the middle of the screen, as far as the stage goes. */
  private async panTo(nodes: Node[]) {
    const { bg } = this.level;
    const carried = nodes.filter((node) => node.isDescendantOf(bg));
    if (!viewOf(this.level).pans || !carried.length) return;
    for (let strokes = 0; strokes < 8; strokes++) {
      const [first, last] = [middleOf(carried[0]), middleOf(carried[carried.length - 1])];
      const way = minus(centre(), { x: (first.x + last.x) / 2, y: (first.y + last.y) / 2 });
      const from = this.freePlace(minus(centre(), way));
      if (!from || apart(way, { x: 0, y: 0 }) < 20) return;
      const before = bg.position;
      await this.stroke(from, plus(from, way));
      if (apart(before, bg.position) < 5) return;
    }
  }

  private async zoomOut() {
    const places = this.freePlaces();
    const [one, other] = [places[0], places[places.length - 1]];
    if (places.length < 2) return;
    const between = { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 };
    const steps = 8;
    for (let step = 0; step < steps; step++) {
      for (const [finger, from] of [one, other].entries()) {
        const way = minus(between, from);
        if (step) input.move(finger, { x: from.x + (way.x * step) / steps, y: from.y + (way.y * step) / steps });
        else input.press(finger, from);
      }
      await this.frames.next();
    }
    for (const finger of [0, 1]) input.lift(finger);
    await this.frames.next();
  }

  private freePlace(near: Point): Point | undefined {
    return this.freePlaces().sort((one, other) => apart(one, near) - apart(other, near))[0];
  }

  /** Where a finger takes nothing but the stage. */
  private freePlaces(): Point[] {
    const { bg, mainLayer } = this.level;
    const { width, height } = stage.visibleSize;
    const shares = [0.15, 0.27, 0.39, 0.5, 0.61, 0.73, 0.85];
    return shares
      .flatMap((x) => shares.map((y) => ({ x: x * width, y: y * (height - bar) })))
      .filter((at) => {
        const takers = hit(at, takesTouches);
        return takers.includes(bg) && !takers.some((taker) => taker !== bg && taker.isDescendantOf(mainLayer));
      });
  }
}

const plus = (one: Point, other: Point): Point => ({ x: one.x + other.x, y: one.y + other.y });
const centre = (): Point => ({ x: stage.visibleSize.width / 2, y: (stage.visibleSize.height - bar) / 2 + 60 });
const isInSight = (at: Point) => isOnScreen(at) && at.y < stage.visibleSize.height - bar;
