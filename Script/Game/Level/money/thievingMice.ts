import type { Story } from 'engine';
import type { LevelMoves } from '../base/LevelMoves';

/** The `<Mice>` of a poor home: a look to each side, a dash for the food, and home with it. It never ends. */
export function* thievingMice(level: LevelMoves): Story {
  const [lookout, thief] = [level.nodeOf('mouse1'), level.nodeOf('mouse2')];
  const [standing] = lookout.children;
  const [running, laden] = thief.children;
  const size = Math.abs(thief.scaleX);
  for (;;) {
    lookout.scaleX = size;
    level.swap(laden, standing);
    yield 0.15;
    lookout.scaleX = -size;
    thief.scaleX = size;
    yield 0.15;
    level.swap(standing, running);
    yield level.moveBy(thief, 200, 0, 1);
    level.swap(running, laden);
    thief.scaleX = -size;
    yield level.moveBy(thief, -200, 0, 1);
  }
}
