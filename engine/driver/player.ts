import { assets } from '../assets/assets';
import { audio } from '../audio/audio';
import { engine } from '../clock/clock';
import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import { stage } from '../stage/stage';
import { hit, takesTouches, takesWheel, wayUp } from '../touch/hit';
import { input } from '../touch/input';
import { Label } from '../view/label';
import { listOf } from './lists';
import { turn } from './turn';

/** A node's name ("girlConnector"), a path, the node itself, or a place in the world. */
export type Spot = string | Node | Point;

/**
 * Plays through the player's hands, without a screen: real touches through the real hit test, frames of 1/60 s. It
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
/** What a finger takes for a tap, and to come to rest before it lifts. */
const tapFrames = 4;
const restFrames = 2;
/** Real seconds after which a load is taken to hang. */
const patience = 120;

const directions = { left: [-1, 0], right: [1, 0], up: [0, 1], down: [0, -1] } as const;

class Hands implements Player {
  private time = engine.now();

  constructor() {
    engine.now = () => this.time;
  }

  async tap(spot: Spot) {
    await this.touch(spot, tapFrames);
  }

  async doubleTap(spot: Spot) {
    await this.touch(spot, tapFrames);
    await this.frames(tapFrames);
    await this.touch(spot, tapFrames);
  }

  async hold(spot: Spot, seconds = 1) {
    await this.touch(spot, Math.round(seconds / frame));
  }

  async drag(thing: Spot, to: Spot, { seconds = 0.4, at }: { seconds?: number; at?: Point } = {}) {
    const start = await this.aim(thing, at);
    await this.along(start, [to], seconds);
  }

  async rub(thing: Spot, path: Spot[], { seconds = 0.2 * path.length, times = 1 }: { seconds?: number; times?: number } = {}) {
    const start = await this.aim(thing);
    await this.along(start, Array<Spot[]>(times).fill(path).flat(), seconds * times);
  }

  async slide(spot: Spot, direction: 'left' | 'right' | 'up' | 'down', length = 200) {
    const start = await this.aim(spot);
    const [x, y] = directions[direction];
    await this.along(start, [{ x: start.x + x * length, y: start.y + y * length }], 0.15, 0);
  }

  async pinch(spot: Spot, from: number, to: number) {
    const { x, y } = await this.aim(spot);
    const steps = 15;
    const both = (act: (finger: number, at: Point) => void, apart: number) => {
      for (const [finger, side] of [-0.5, 0.5].entries()) act(finger, onScreen({ x: x + side * apart, y }, nameOf(spot)));
    };
    both((finger, at) => input.press(finger, at), from);
    await this.frames(1);
    for (let step = 1; step <= steps; step++) {
      both((finger, at) => input.move(finger, at), from + ((to - from) * step) / steps);
      await this.frames(1);
    }
    both((finger, at) => input.lift(finger, at), to);
    await this.frames(1);
  }

  async wheel(spot: Spot, scrollY: number) {
    const at = await this.aim(spot, undefined, takesWheel);
    input.wheel(at, scrollY);
    await this.frames(1);
  }

  async wait(seconds: number) {
    await this.loadsEnd();
    await this.frames(Math.round(seconds / frame));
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

  private async touch(spot: Spot, frames: number) {
    const at = await this.aim(spot);
    input.press(0, at);
    await this.frames(frames);
    input.lift(0, at);
    await this.frames(1);
  }

  /** A finger goes from spot to spot, even when they move, rests and lifts; a swipe does not rest. */
  private async along(start: Point, path: Spot[], seconds: number, rest = restFrames) {
    input.press(0, start);
    await this.frames(1);
    let from = start;
    const steps = Math.max(1, Math.round(seconds / frame / path.length));
    for (const spot of path) {
      let to = from;
      for (let step = 1; step <= steps; step++) {
        to = onScreen(middleOf(spot), nameOf(spot));
        input.move(0, { x: from.x + ((to.x - from.x) * step) / steps, y: from.y + ((to.y - from.y) * step) / steps });
        await this.frames(1);
      }
      from = to;
    }
    await this.frames(rest);
    input.lift(0, from);
    await this.frames(1);
  }

  /** Where to touch a spot; fails when the player could not. */
  private async aim(spot: Spot, beside: Point = { x: 0, y: 0 }, wants = takesTouches): Promise<Point> {
    await this.loadsEnd();
    await this.scrollTo(spot);
    const middle = middleOf(spot);
    const at = onScreen({ x: middle.x + beside.x, y: middle.y + beside.y }, nameOf(spot));
    const node = nodeOf(spot);
    if (!node) return at;
    if (!node.activeInHierarchy) throw new Error(`"${node.name}" is hidden.`);
    const takers = hit(at, wants);
    const reaches = takers.some((taker) => taker === node || node.isDescendantOf(taker) || wayUp(taker).includes(node));
    if (takers.length > 0 && !reaches) {
      throw new Error(`"${node.name}" can't be touched at ${say(at)}: "${pathOf(takers[takers.length - 1])}" takes the touch.`);
    }
    return at;
  }

  /** What lies further along a list is looked for first. */
  private async scrollTo(spot: Spot) {
    const node = nodeOf(spot);
    const list = node && listOf(node);
    const window = list?.content?.parent;
    const middle = middleOf(spot);
    if (!list?.enabled || !window || window.contains(middle)) return;
    const [from, to] = [middle, middleOf(window)].map((place) => window.toLocal(place));
    const { x, y } = list.scrollOffset;
    list.scrollTo({ x: x + to.x - from.x, y: y + to.y - from.y }, 0.2);
    await this.frames(15);
  }

  private async frames(count: number) {
    for (let i = 0; i < count; i++) {
      this.time += frame * 1000;
      engine.advance(frame);
      await turn();
      if (assets.isLoading) await this.loadsEnd();
    }
  }

  private async loadsEnd() {
    const asked = performance.now();
    await turn();
    while (assets.isLoading) {
      if (performance.now() - asked > patience * 1000) throw new Error('Something has been loading for too long.');
      engine.advance(0);
      await turn();
    }
  }
}

const nameOf = (spot: Spot) => (typeof spot === 'string' ? spot : 'name' in spot ? spot.name : 'the spot');
const say = ({ x, y }: Point) => `${Math.round(x)}, ${Math.round(y)}`;

function onScreen(at: Point, name: string): Point {
  const { width, height } = stage.visibleSize;
  if (at.x >= 0 && at.y >= 0 && at.x <= width && at.y <= height) return at;
  throw new Error(`"${name}" lies off the screen, at ${say(at)}.`);
}

/** All of that name or path, in the order of the tree. */
function named(name: string): Node[] {
  const found: Node[] = [];
  stage.root.walk((node) => {
    if (node.name === name) found.push(node);
    else if (name.includes('/')) {
      const below = node.find(name);
      if (below) found.push(below);
    }
  });
  return found;
}

/** Of several with one name the player sees the first that is shown. */
function nodeOf(spot: Spot): Node | null {
  if (typeof spot !== 'string') return 'name' in spot ? spot : null;
  const all = named(spot);
  if (all.length === 0) throw new Error(`There is no node "${spot}".`);
  return all.find((node) => node.activeInHierarchy) ?? all[0];
}

function middleOf(spot: Spot): Point {
  const node = nodeOf(spot);
  if (!node) return spot as Point;
  const [corner, , opposite] = node.corners();
  return { x: (corner.x + opposite.x) / 2, y: (corner.y + opposite.y) / 2 };
}

function pathOf(node: Node): string {
  const names: string[] = [];
  for (let at: Node | null = node; at?.parent?.parent; at = at.parent) names.unshift(at.name);
  return names.join('/');
}

/** A player for whatever runs on the stage. Device time goes along with the frames from now on. */
export const createPlayer = (): Player => new Hands();
