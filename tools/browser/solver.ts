/** Runs in the page of the whole game: a level's solution knows where to touch, and the browser's own glass is touched. */
import { engine, type Point } from 'engine';
import { Frames } from 'engine/driver/frames';
import { createPlayer } from 'engine/driver/player';
import { pagePoint } from 'engine/stage/points';
import { input } from 'engine/touch/input';
import { levelPlayer } from '../workbench/player';
import { solutionOf } from '../workbench/solutions';
import { isOver } from './inside';

type Finger = Point & { id: number };

export interface Contact {
  type: 'touchStart' | 'touchMove' | 'touchEnd';
  /** The fingers on the glass, in the page's points; at an end the one that lifts. */
  touchPoints: Finger[];
}

declare global {
  interface Window {
    /** Put there by whoever drives the browser. */
    touchGlass(contact: Contact): Promise<void>;
  }
}

const contactOf = { press: 'touchStart', move: 'touchMove', lift: 'touchEnd' } as const;
const deeds = Object.keys(contactOf) as (keyof typeof contactOf)[];
/** Milliseconds. Of a finger that has hardly moved the browser may say nothing at all. */
const longestWay = { touchStart: 10_000, touchMove: 50, touchEnd: 10_000 };

/** What the hands do never goes straight to the engine: before the next frame it takes the way through the browser. */
class GlassFrames extends Frames {
  private readonly fingers = new Map<number, Finger>();
  private readonly contacts: Contact[] = [];
  private arrived?: (type: Contact['type']) => void;

  intercept() {
    for (const deed of deeds) {
      const report = input[deed].bind(input);
      input[deed] = (id: number, at?: Point) => {
        if (!(window.event instanceof PointerEvent)) return this.hold(contactOf[deed], id, at);
        report(id, at as Point);
        this.arrived?.(contactOf[deed]);
      };
    }
  }

  release() {
    for (const deed of deeds) Reflect.deleteProperty(input, deed);
  }

  override async next(count?: number) {
    await this.deliver();
    await super.next(count);
  }

  override async pass(seconds: number, slowness?: number) {
    await this.deliver();
    await super.pass(seconds, slowness);
  }

  private hold(type: Contact['type'], id: number, at?: Point) {
    if (at) this.fingers.set(id, { id, ...pagePoint(at) });
    const touchPoints = [...this.fingers.values()].filter((finger) => type !== 'touchEnd' || finger.id === id);
    this.contacts.push({ type, touchPoints });
    if (type === 'touchEnd') this.fingers.delete(id);
  }

  private async deliver() {
    for (const contact of this.contacts.splice(0)) {
      const arrival = new Promise<void>((done) => {
        this.arrived = (type) => type === contact.type && done();
        setTimeout(done, longestWay[contact.type]);
      });
      await Promise.all([window.touchGlass(contact), arrival]);
    }
  }
}

export async function solve(id: number) {
  const solution = await solutionOf(id);
  if (!solution) throw new Error(`The level ${id} has no solution.ts.`);
  // The page keeps its own device time, which goes on after the level.
  const { now } = engine;
  const frames = new GlassFrames();
  engine.now = now;
  frames.intercept();
  try {
    await solution.default(levelPlayer(createPlayer(frames), frames, { isOver }));
  } finally {
    frames.release();
  }
}
