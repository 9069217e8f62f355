import { Font } from '../assets/assets';
import { comes } from '../assets/deliver';
import { audio } from '../audio/audio';
import { engine } from '../clock/clock';
import { finest, longestFrame, Screen } from '../pixi/screen';
import { stage } from '../stage/stage';
import { system } from '../system/system';
import { again } from './again';
import { WebSound } from './audio/web-sound';
import { learnFacts } from './facts';
import { bringFont } from './font';
import { listenToHands } from './hands';
import { WebImages } from './images';
import { line } from './line';
import { isTyping, letPlayersType } from './typing';

/** As the page lays the canvas out; a browser's own bars come and go. */
const sizeOf = ({ clientWidth, clientHeight }: HTMLCanvasElement) => ({
  width: clientWidth || innerWidth,
  height: clientHeight || innerHeight,
  ratio: Math.min(finest, devicePixelRatio || 1),
});

declare global {
  /** Only who opened the page can set it, never who wrote a link to it. */
  var hasManualClock: boolean | undefined;
}

/** A test or a tool plays the frames. */
export const isClockManual = () => globalThis.hasManualClock === true && /[?&]clock=manual\b/.test(location.search);

/** Opens the theatre in the page: screen, sound, hands, clock. Then `begin` brings the game up. */
export async function openTheatre(canvas: HTMLCanvasElement, begin = async () => {}): Promise<void> {
  line.comes = comes;
  learnFacts();
  system.window = sizeOf(canvas);
  const screen = await Screen.open(canvas, sizeOf(canvas), new WebImages());
  Font.bring = bringFont;
  audio.device = new WebSound();
  addEventListener('resize', () => {
    const size = sizeOf(canvas);
    // The keyboard only covers a part of the page.
    if (isTyping() && size.width === system.window.width) return;
    system.window = size;
    screen.resize(size);
  });
  listenToHands(canvas);
  letPlayersType(canvas);
  const byHand = isClockManual() && (await again(() => import('./by-hand')));
  const begun = begin();
  if (byHand) {
    hidePicture();
    byHand.playByHand(screen, canvas, begun);
  } else playByItself(screen, canvas);
  await begun;
}

/** The page's own, which it shows until the game has something to show. */
const hidePicture = () => document.getElementById('coming')?.remove();

/** At the screen's own pace. Out of sight the clock and all sound stand still. */
function playByItself(screen: Screen, canvas: HTMLCanvasElement) {
  // As long as nothing is on the stage, one sees the page's own picture.
  canvas.style.visibility = 'hidden';
  let last: number | undefined;
  const next = (now: number) => {
    requestAnimationFrame(next);
    engine.advance(last === undefined ? 0 : Math.min(longestFrame, (now - last) / 1000));
    last = now;
    if (!stage.canvas) return;
    canvas.style.visibility = '';
    hidePicture();
    screen.draw();
  };
  requestAnimationFrame(next);
  const look = () => {
    engine.setShown(!document.hidden);
    last = undefined;
  };
  document.addEventListener('visibilitychange', look);
  look();
}
