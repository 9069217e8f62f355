import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import type { Node } from 'engine';
import type { Drag } from '../base/LevelHands';
import type { Line } from '../base/LevelMoves';
import type { ActionEntry } from './ActionEntry';
import { LevelProgressCounter } from './LevelProgressCounter';

export interface SortEntry extends ActionEntry {
  item: string;
  /** The side that it belongs to. */
  to: string;
  /** On the other side it loses the level, with this line and picture. Without it that drop is a miss. */
  wrong?: ActionEntry;
  /** Shown when its line has been spoken: the next thing to sort. */
  next?: string;
}

/** Every thing belongs to one of two sides. Each is heard out before the next can be touched. */
export abstract class LevelTwoSideSort extends LevelProgressCounter {
  abstract sides: readonly [string, string];
  override actionConfig: Record<string, SortEntry> = {};
  /** Heard out before anything can be touched. */
  opening: readonly Line[] = [];
  override endDelay = 0;

  override startGame() {
    this.bindActions();
    if (this.opening.length) this.play(this.begin());
  }

  private *begin() {
    const letTouch = ShieldingLayer.show();
    yield* this.talk(...this.opening);
    letTouch();
  }

  /** A thing has just reached its side; its line begins. */
  placed(_entry: SortEntry) {}

  /** The same on the side where it loses. */
  misplaced(_entry: SortEntry) {}

  /** A thing is on its side, and its line spoken. */
  sorted({ next }: SortEntry) {
    if (next) this.show(next);
  }

  override isTrap(thing: Node): boolean {
    return super.isTrap(thing) || Object.values(this.actionConfig).some(({ item, wrong }) => item === thing.name && wrong);
  }

  override droppedElsewhere(drag: Drag, action: string): boolean {
    const { item, wrong } = this.actionConfig[action];
    if (!wrong || !this.zoneUnder(drag, this.sides)) return false;
    this.hide(item);
    this.actionFinish({ ...wrong, loses: true });
    this.misplaced(this.actionConfig[action]);
    return true;
  }

  override actionSpoken(entry: ActionEntry, seconds: number) {
    const row = Object.values(this.actionConfig).find((other) => other === entry);
    if (row) this.placed(row);
    const letTouch = ShieldingLayer.show();
    this.after(seconds, () => {
      letTouch();
      if (row) this.sorted(row);
    });
  }
}
