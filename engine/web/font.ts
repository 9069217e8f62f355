import { log } from '../log/log';
import { familyOf, lettersChanged } from '../pixi/font';
import { bring } from './line';

/** Milliseconds that anything waits for letters. */
const patience = 1500;

/** Labels are measured and drawn anew when their letters come. Until then, or if they never do, the system's are seen. */
export async function bringFont(path: string, url: string): Promise<void> {
  const load = async () => {
    const letters = await (await bring(url)).arrayBuffer();
    // One file serves all weights; the browser would smear it to make it bold.
    return new FontFace(familyOf(path), letters, { weight: '100 900' }).load();
  };
  const coming = load().then(
    (face) => {
      document.fonts.add(face);
      lettersChanged();
    },
    (error) => log.error(`The font "${path}" can't be loaded:`, error),
  );
  const isSettled = await Promise.race([coming.then(() => true), new Promise((done) => setTimeout(done, patience, false))]);
  if (!isSettled) log.warn(`The font "${path}" is still on its way.`);
}
