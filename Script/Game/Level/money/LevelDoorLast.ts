import type { Story } from 'engine';
import { LevelUseMoney } from './LevelUseMoney';

/** Somebody waits at the door. Paying for it lets them in, and they judge: it has to take the last piece. */
export abstract class LevelDoorLast extends LevelUseMoney {
  override goesOn = true;

  /** A spent stack wins nothing by itself. */
  override gamePass() {}

  /** From the door's own method: nothing more can be spent, and the visit begins. */
  letIn(visit: Story) {
    this.drag('moneyOneTouchNode').isDrag = false;
    this.decide(this.isDoorLeft);
    this.play(visit);
  }

  /** All else is done: the piece for the door is the last. */
  get isDoorLeft(): boolean {
    return this.moneyIndex === 0;
  }
}
