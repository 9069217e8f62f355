import './ground';
import { audio } from '../audio/audio';
import { engine } from '../clock/clock';
import { log } from '../log/log';
import { openBareScreen } from '../pixi/bare';
import { longestFrame, type Screen, type ScreenSize } from '../pixi/screen';
import { attempt } from '../system/storage';
import { system } from '../system/system';
import { learnFacts } from './facts';
import { files } from './files';
import { useFonts } from './font';
import { letPlayersType, listenToHands } from './hands';
import type { MiniHost } from './host';
import { miniHttp } from './http';
import { MiniImages } from './images';
import { MiniSound } from './sound';
import { MiniStorage } from './storage';

/**
 * Opens the theatre inside a mini-game host: screen, sound, hands, clock. `server` is the resource server's address. Where the host
 * doesn't even tell how large the screen is, `askPlayer` ends when he wants to try again.
 */
export async function openTheatre(host: MiniHost, server: string, askPlayer: () => Promise<unknown>): Promise<void> {
  const size = await learnPatiently(host, askPlayer);
  files.open(host, server);
  system.storage = new MiniStorage(host);
  system.http = miniHttp(host);
  system.clearDownloads = () => files.clearDownloads();
  audio.device = new MiniSound(host);
  const screen = await openBareScreen(host.createCanvas(), () => host.createCanvas(), size, new MiniImages(host));
  const fit = () => attempt('The host tells no size any more:', undefined, () => screen.resize(learnFacts(host)));
  host.onWindowResize?.(fit);
  // Some phones tell a wrong size at first, and say nothing when they know better.
  for (const seconds of [0.5, 1, 2, 5]) setTimeout(fit, seconds * 1000);
  useFonts(host);
  listenToHands(host);
  letPlayersType(host);
  play(host, screen);
}

/** A host that stumbles at first often answers the next moment. */
async function learnPatiently(host: MiniHost, askPlayer: () => Promise<unknown>): Promise<ScreenSize> {
  for (const pause of [100, 1000, 0]) {
    try {
      return learnFacts(host);
    } catch (error) {
      log.warn('The host tells nothing of the phone:', error);
      await new Promise((done) => setTimeout(done, pause));
    }
  }
  await askPlayer();
  return learnPatiently(host, askPlayer);
}

/** Out of sight the clock and all sound stand still. */
function play(host: MiniHost, screen: Screen) {
  // Hosts differ in what they hand to a frame's callback.
  let last = Date.now();
  const next = () => {
    requestAnimationFrame(next);
    const now = Date.now();
    engine.advance(Math.min(longestFrame, (now - last) / 1000));
    last = now;
    screen.draw();
  };
  requestAnimationFrame(next);
  host.onHide(() => engine.setShown(false));
  host.onShow(() => {
    last = Date.now();
    engine.setShown(true);
  });
}
