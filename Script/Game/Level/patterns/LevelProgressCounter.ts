import { write } from '../../Tool/write';
import type { ActionEntry } from './ActionEntry';
import { LevelActionTable } from './LevelActionTable';

/**
 * An action table that counts up to `totalNum`: one for each action, or its `value`. The scene's counter, bar and
 * "weightLabel" show it, whichever it has. Deeds that are in no table count by `addSpeedNum`.
 */
export abstract class LevelProgressCounter extends LevelActionTable {
  speedNum = 0;
  override endDelay = 1;

  override initGame() {
    this.progressNumAll ||= this.totalNum;
    super.initGame();
  }

  /** Praises, counts and marks a deed, and says its line; `then` follows the line. */
  addSpeedNum(points = 1, tipIndex = -1, soundName?: string, sayName?: string, then?: () => void) {
    const seconds = this.playSaySound(soundName, sayName);
    if (then) this.after(seconds, then);
    this.actionFinish({ value: points, tipIndex }, seconds);
  }

  override countAction(entry: ActionEntry) {
    this.speedNum += pointsOf([entry]);
    write(this.mainLayerNodeMap.weightLabel, String(this.speedNum));
    this.addProgress(this.speedNum);
    this.addProgressNumNode(this.speedNum);
  }

  override reachesGoal(more: readonly ActionEntry[]): boolean {
    return this.speedNum + pointsOf(more) >= this.progressNumAll;
  }
}

const pointsOf = (entries: readonly ActionEntry[]) => entries.reduce((sum, { value = 1 }) => sum + value, 0);
