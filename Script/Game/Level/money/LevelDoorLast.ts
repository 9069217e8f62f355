import { AudioManager } from 'Script/Core/Audio/AudioManager';
import type { Story } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { LevelUseMoney } from './LevelUseMoney';

/** Somebody waits at the door. Paying for it lets them in, and they judge: it has to take the last piece. */
export abstract class LevelDoorLast extends LevelUseMoney {
  override goesOn = true;

  /** A spent stack wins nothing by itself. */
  override gamePass() {}

  /** From the door's own method: nothing more can be spent, and the visit begins. */
  letIn(visit: Story) {
    this.drag('moneyOneTouchNode').isDrag = false;
    this.decide();
    this.play(visit);
    this.after(0, () => this.isAllSpent && this.welcome());
  }

  private welcome() {
    this.secureWin();
    AudioManager.getInstance().playSound(AudioName.yes);
  }

  /** The door's piece is spent after its method: ask later than the visit's first `yield`. */
  get isAllSpent(): boolean {
    return !this.moneyAll.active;
  }
}
