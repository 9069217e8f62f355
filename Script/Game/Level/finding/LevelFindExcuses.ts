import type { Story } from 'engine';
import { GameData } from '../../Data/GameData';
import { LevelFindFaultBase } from './LevelFindFaultBase';

export { level } from './LevelFindFaultBase';

/** A search under the eyes of a couple: he has an excuse for every find, and she an answer to every excuse. */
export abstract class LevelFindExcuses extends LevelFindFaultBase {
  /** Phrases: the first is for spot "1". */
  abstract excuses: readonly string[];
  /** Their speakers. */
  abstract couple: { him: string; her: string };
  /** Excuses that have not had their answer yet. */
  private unanswered = 0;

  /** What comes of an excuse. */
  abstract fight(): Story;

  override playTargetName(name: string) {
    GameData.pushStepTips(Number(name) - 1);
    this.play(this.clueFn(Number(name)));
  }

  *clueFn(spot: number): Story {
    this.unanswered++;
    yield this.heSays(this.excuses[spot - 1]);
    this.unanswered--;
    yield* this.fight();
  }

  get isAllFound() {
    return this.passAnswers.length === this.answerList.length;
  }

  /** A find lay on a close-up, which is gone: its ring shrinks around the thing itself. */
  moveRing(spot: string, thing: string) {
    const { width, height } = this.nodeOf(spot);
    const { x, y } = this.bg.toLocal(this.nodeOf(thing).toWorld({ x: 0, y: 0 }));
    this.glide(spot, 0.2, { x, y, scaleX: 76 / width, scaleY: 84 / height });
  }

  // They stand cheek by jowl: one bubble would lie on the other.

  heSays(line: string): number {
    this.hush(this.couple.her);
    return this.speak(this.couple.him, line);
  }

  sheSays(line: string): number {
    this.hush(this.couple.him);
    return this.speak(this.couple.her, line);
  }

  /** Her usual answer. It cuts off neither his next excuse nor the ending. */
  retort(line: string): number {
    return this.unanswered || this.isAllFound ? 0 : this.sheSays(line);
  }
}
