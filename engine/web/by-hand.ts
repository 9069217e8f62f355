import { assets } from '../assets/assets';
import { engine } from '../clock/clock';
import type { Point } from '../node/geometry';
import type { Screen } from '../pixi/screen';
import { pagePoint } from '../stage/points';
import { stage } from '../stage/stage';
import { openRequests } from './http';

/** What a test may do with a page that it opened with `?clock=manual` and `hasManualClock`. */
export interface Theatre {
  /** Plays frames of 1/60 s without drawing. Loads take no game time. */
  advance(seconds: number): Promise<void>;
  /** Draws the stage as it is now. */
  draw(): void;
  /** Where on the page a point of the world lies, or the middle of the first node of that name or path. */
  pointOf(spot: string | Point): Point | null;
}

declare global {
  interface Window {
    theatre?: Theatre;
  }
}

const frame = 1 / 60;

/** Device time goes along with the frames, and a hand takes a moment to press. Nothing is played before the game has begun. */
export function playByHand(screen: Screen, canvas: HTMLCanvasElement, begun: Promise<void>) {
  const opened = Date.now();
  let pressing = 0;
  engine.now = () => opened + engine.time * 1000 + pressing;
  const press = () => {
    pressing += 10;
  };
  for (const type of ['pointerdown', 'pointerup']) canvas.addEventListener(type, press, { capture: true });
  const loadsEnd = async () => {
    while (assets.isLoading || openRequests()) {
      await new Promise((done) => setTimeout(done));
      engine.advance(0);
    }
  };
  window.theatre = {
    async advance(seconds) {
      await begun;
      for (let played = 0; played < Math.round(seconds / frame); played++) {
        await loadsEnd();
        engine.advance(frame);
      }
      await loadsEnd();
    },
    draw: () => screen.draw(),
    pointOf(spot) {
      const middle = typeof spot === 'string' ? middleOf(spot) : spot;
      return middle && pagePoint(middle);
    },
  };
}

function middleOf(name: string): Point | null {
  let node = stage.root.find(name);
  stage.root.walk((other) => {
    if (other.name === name) node ??= other;
  });
  if (!node) return null;
  const [one, , opposite] = node.corners();
  return { x: (one.x + opposite.x) / 2, y: (one.y + opposite.y) / 2 };
}
