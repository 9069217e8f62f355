/*
 * Times the busy scene twice and answers with two ratios. First the engine advances it with no
 * screen open, then with a screen that draws, in turns with the PixiJS scene. The order matters:
 * `Screen.open` comes after the first race, so that no drawing counts there.
 */
import { blindCanvas, blindImages, goBlind } from './blind';
import type { Figure } from './figure';

const frame = 1 / 60;
const size = { width: 375, height: 667, ratio: 2 };

/** Milliseconds for each frame, in the best of several rounds that take turns: what else the machine does, it does to all. */
function race<Name extends string>(players: Record<Name, () => void>, rounds = 30, frames = 150): Record<Name, number> {
  const best = {} as Record<Name, number>;
  for (let round = 0; round < rounds; round++) {
    for (const name of Object.keys(players) as Name[]) {
      const start = performance.now();
      for (let i = 0; i < frames; i++) players[name]();
      best[name] = Math.min(best[name] ?? Number.POSITIVE_INFINITY, (performance.now() - start) / frames);
    }
  }
  return best;
}

export default async (): Promise<Figure[]> => {
  // Has to be done before the engine is loaded, hence the imports inside the function.
  await goBlind();
  const [{ engine }, { Screen }, { playBusy, playByHand }] = await Promise.all([
    import('engine'),
    import('engine/pixi/screen'),
    import('./busy'),
  ]);
  playBusy();
  const { alone } = race({ alone: () => engine.advance(frame) });

  const ours = await Screen.open(blindCanvas(), size, blindImages);
  engine.advance(frame);
  ours.draw();
  // The sheet arrives.
  await new Promise((done) => setTimeout(done, 20));

  // `playByHand` is awaited before the race begins, so building its scene is not timed.
  const { own, bare } = race({
    own: () => {
      engine.advance(frame);
      ours.draw();
    },
    bare: await playByHand(blindCanvas()),
  });
  // At 0.05 ms a frame, the second value is 16.67 / 0.05, about 333 times real time.
  return [
    { name: 'script time of a busy frame, against PixiJS by hand', value: own / bare, unit: '×', limit: 1.5 },
    { name: 'a busy scene without a screen, against a player', value: (frame * 1000) / alone, unit: '×', limit: 200, atLeast: true },
  ];
};
