/** Pictures that take their time, or never come: without a screen all others are there at once. */
import { engine, useTextures } from 'engine';
import { frames } from './game';

interface Line {
  /** Of the game, for each picture: one comes after the other. */
  seconds: number;
  /** By its address. */
  loses?(url: string): boolean;
}

const size = { width: 1, height: 1 };

/** While the work goes on, frames wait for no picture. Afterwards all come. */
export async function onLine<Result>({ seconds, loses = () => false }: Line, work: () => Promise<Result>): Promise<Result> {
  let free = 0;
  const comings = new Set<() => void>();
  const load = (url: string) =>
    new Promise<typeof size>((come) => {
      comings.add(() => come(size));
      if (loses(url)) return;
      free = Math.max(free, engine.now()) + seconds * 1000;
      engine.setTimer(() => come(size), free - engine.now());
    });
  useTextures({ load, free() {}, fetchAhead() {} });
  frames.areHeldUp = false;
  try {
    return await work();
  } finally {
    frames.areHeldUp = true;
    useTextures(undefined);
    for (const come of comings) come();
  }
}
