import { audio } from '../audio/audio';
import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import { hit, takesTouches, takesWheel, wayUp } from '../touch/hit';
import { input } from '../touch/input';
import { Label } from '../view/label';
import { Frames } from './frames';
import { scrollTowards } from './lists';
import { middleOf, named, nameOf, nearestOnScreen, nodeOf, onScreen, pathOf, type Spot, say } from './spots';

export type { Spot };

/**
 * Plays through the player's hands, without a screen: real touches through the real hit test, frames of uneven length. It
 * fails when the spot lies off the screen or another node takes the touch, but scrolls lists to it. Before each move it lets running loads end,
 * at no game time.
 */
export interface Player {
  tap(spot: Spot): Promise<void>;
  doubleTap(spot: Spot): Promise<void>;
  hold(spot: Spot, seconds?: number): Promise<void>;
  /** From one spot to another; `at` grasps beside the middle of the thing. */
  drag(thing: Spot, to: Spot, options?: { seconds?: number; at?: Point }): Promise<void>;
  /** Along a path. */
  rub(thing: Spot, path: Spot[], options?: { seconds?: number; times?: number }): Promise<void>;
  slide(spot: Spot, direction: 'left' | 'right' | 'up' | 'down', length?: number): Promise<void>;
  /** Two fingers, from one distance to another. */
  pinch(spot: Spot, from: number, to: number): Promise<void>;
  wheel(spot: Spot, scrollY: number): Promise<void>;
  wait(seconds: number): Promise<void>;
  /** The first node of that name or path, hidden ones included; fails when there is none. */
  node(name: string): Node;
  /** What a label says. */
  text(name: string): string;
  /** Names of the sounds that play now. */
  sounds(): string[];
}

const frame = 1 / 60;
/** Seconds that a finger takes for a tap, and frames to come to rest before it lifts. */
const tapping = 4 * frame;
const restFrames = 2;

const directions = { left: [-1, 0], right: [1, 0], up: [0, 1], down: [0, -1] } as const;

class Hands implements Player {
  constructor(private readonly frames: Frames) {}

  async tap(spot: Spot) {
    await this.touch(spot, tapping);
  }

  async doubleTap(spot: Spot) {
    await this.touch(spot, tapping);
    await this.frames.pass(tapping);
    await this.touch(spot, tapping);
  }

  async hold(spot: Spot, seconds = 1) {
    await this.touch(spot, seconds);
  }

  async drag(thing: Spot, to: Spot, { seconds = 0.4, at }: { seconds?: number; at?: Point } = {}) {
    const start = await this.aim(thing, at);
    await this.along(start, [to], seconds);
  }

  async rub(thing: Spot, path: Spot[], { seconds = 0.2 * path.length, times = 1 }: { seconds?: number; times?: number } = {}) {
    const start = await this.aim(thing);
    await this.along(start, Array<Spot[]>(times).fill(path).flat(), seconds * times);
  }

  /** Near the screen's edge it begins further in. */
  async slide(spot: Spot, direction: 'left' | 'right' | 'up' | 'down', length = 200) {
    const [x, y] = directions[direction].map((side) => side * length);
    const middle = await this.aim(spot);
    const end = nearestOnScreen({ x: middle.x + x, y: middle.y + y });
    const start = await this.aim(spot, { x: end.x - x - middle.x, y: end.y - y - middle.y });
    await this.along(start, [end], 0.15, 0);
  }

  async pinch(spot: Spot, from: number, to: number) {
    const { x, y } = await this.aim(spot);
    const steps = 15;
    const both = (act: (finger: number, at: Point) => void, apart: number) => {
      for (const [finger, side] of [-0.5, 0.5].entries()) act(finger, onScreen({ x: x + side * apart, y }, nameOf(spot)));
    };
    both((finger, at) => input.press(finger, at), from);
    await this.frames.next();
    for (let step = 1; step <= steps; step++) {
      both((finger, at) => input.move(finger, at), from + ((to - from) * step) / steps);
      await this.frames.next();
    }
    both((finger, at) => input.lift(finger, at), to);
    await this.frames.next();
  }

  async wheel(spot: Spot, scrollY: number) {
    const at = await this.aim(spot, undefined, takesWheel);
    input.wheel(at, scrollY);
    await this.frames.next();
  }

  async wait(seconds: number) {
    await this.frames.loadsEnd();
    await this.frames.pass(seconds);
  }

  node(name: string): Node {
    const [found] = named(name);
    if (!found) throw new Error(`There is no node "${name}".`);
    return found;
  }

  text(name: string): string {
    const label = this.node(name).getComponentInChildren(Label);
    if (!label) throw new Error(`The node "${name}" has no text.`);
    return String(label.text);
  }

  sounds(): string[] {
    return audio.playing().map((sound) => sound.name);
  }

  private async touch(spot: Spot, seconds: number) {
    const at = await this.aim(spot);
    input.press(0, at);
    await this.frames.pass(seconds);
    input.lift(0, at);
    await this.frames.next();
  }

  /** A finger goes from spot to spot, even when they move, rests and lifts; a swipe does not rest. */
  private async along(start: Point, path: Spot[], seconds: number, rest = restFrames) {
    input.press(0, start);
    await this.frames.next();
    let from = start;
    const steps = Math.max(1, Math.round(seconds / frame / this.frames.slowness / path.length));
    for (const spot of path) {
      let to = from;
      for (let step = 1; step <= steps; step++) {
        to = onScreen(middleOf(spot), nameOf(spot));
        input.move(0, { x: from.x + ((to.x - from.x) * step) / steps, y: from.y + ((to.y - from.y) * step) / steps });
        await this.frames.next();
      }
      from = to;
    }
    await this.frames.next(rest);
    input.lift(0, from);
    await this.frames.next();
  }

  /** Where to touch a spot; fails when the player could not. */
  private async aim(spot: Spot, beside: Point = { x: 0, y: 0 }, wants = takesTouches): Promise<Point> {
    await this.frames.loadsEnd();
    const node = nodeOf(spot);
    if (node && scrollTowards(node)) await this.frames.pass(0.25);
    const middle = middleOf(spot);
    const at = onScreen({ x: middle.x + beside.x, y: middle.y + beside.y }, nameOf(spot));
    if (!node) return at;
    if (!node.activeInHierarchy) throw new Error(`"${node.name}" is hidden.`);
    const takers = hit(at, wants);
    const reaches = takers.some((taker) => taker === node || node.isDescendantOf(taker) || wayUp(taker).includes(node));
    if (takers.length > 0 && !reaches) {
      throw new Error(`"${node.name}" can't be touched at ${say(at)}: "${pathOf(takers[takers.length - 1])}" takes the touch.`);
    }
    return at;
  }
}

/** A player for whatever runs on the stage. Device time goes along with the frames from now on. */
export const createPlayer = (frames = new Frames()): Player => new Hands(frames);
