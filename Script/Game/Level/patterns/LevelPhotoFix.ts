import type { Drop } from './ActionEntry';
import { LevelProgressCounter } from './LevelProgressCounter';

/**
 * A group photo in which everything is slightly wrong. Each row of the table is one fault with the tap, swipe or drop that
 * mends it, and the excuse of whoever it concerns; nothing is a mistake.
 */
export abstract class LevelPhotoFix extends LevelProgressCounter {
  endDelay = 0;

  startGame() {
    this.bindActions();
  }

  /** Two people wear each other's things: either one, brought to the other's place, mends both. */
  exchange(action: string, one: Drop, other: Drop) {
    const entry = this.actionConfig[action];
    // The one that was not dropped may be in another hand.
    const gone = [one, other].flatMap(({ item, still = [] }) => [item, still].flat());
    entry.hideNodeArr = [...(entry.hideNodeArr ?? []), ...gone];
    this.bindDrop(action, one);
    this.bindDrop(action, other);
  }
}
