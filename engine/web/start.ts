import { assets } from '../assets/assets';
import { audio } from '../audio/audio';
import { engine } from '../clock/clock';
import type { Point } from '../node/geometry';
import { Screen } from '../pixi/screen';
import { stage } from '../stage/stage';
import { system } from '../system/system';
import { WebSound } from './audio/web-sound';
import { learnFacts } from './facts';
import { listenToHands, pagePoint } from './hands';
import { isTyping, letPlayersType } from './typing';

/** What a test may do with a page that was opened with `?clock=manual`. */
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

/** A hidden tab or a slow moment never makes the game jump further than this. */
const longestFrame = 0.1;
/** More pixels than this for a point nobody sees. */
const finest = 3;
const frame = 1 / 60;

const pageSize = () => ({ width: innerWidth, height: innerHeight, ratio: Math.min(finest, devicePixelRatio || 1) });

/** Opens the theatre in the page: screen, sound, hands, clock. The first scene is the caller's business. */
export async function openTheatre(canvas: HTMLCanvasElement): Promise<void> {
  learnFacts();
  system.window = pageSize();
  const screen = await Screen.open(canvas, pageSize());
  audio.device = new WebSound();
  addEventListener('resize', () => {
    // The keyboard only covers a part of the page.
    if (isTyping() && innerWidth === system.window.width) return;
    system.window = pageSize();
    screen.resize(pageSize());
  });
  listenToHands(canvas);
  letPlayersType(canvas);
  if (new URLSearchParams(location.search).get('clock') === 'manual') playByHand(screen, canvas);
  else playByItself(screen);
}

/** At the screen's own pace. Out of sight the clock and all sound stand still. */
function playByItself(screen: Screen) {
  let last: number | undefined;
  const next = (now: number) => {
    requestAnimationFrame(next);
    engine.advance(last === undefined ? 0 : Math.min(longestFrame, (now - last) / 1000));
    last = now;
    screen.draw();
  };
  requestAnimationFrame(next);
  document.addEventListener('visibilitychange', () => {
    engine.setShown(!document.hidden);
    last = undefined;
  });
}

/** Device time goes along with the frames, and a hand takes a moment to press. */
function playByHand(screen: Screen, canvas: HTMLCanvasElement) {
  const opened = Date.now();
  let pressing = 0;
  engine.now = () => opened + engine.time * 1000 + pressing;
  for (const type of ['pointerdown', 'pointerup'])
    canvas.addEventListener(
      type,
      () => {
        pressing += 10;
      },
      { capture: true },
    );
  const loadsEnd = async () => {
    while (assets.isLoading) {
      await new Promise((done) => setTimeout(done));
      engine.advance(0);
    }
  };
  window.theatre = {
    async advance(seconds) {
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
