import { tween } from 'engine';
import type { ActionEntry, Drop } from './ActionEntry';
import { LevelProgressCounter } from './LevelProgressCounter';

/**
 * A group photo in which everything is slightly wrong. Each row of the table is one fault with the tap, swipe or drop that
 * mends it, and the excuse of whoever it concerns; nothing is a mistake.
 */
export abstract class LevelPhotoFix extends LevelProgressCounter {
  override endDelay = 0;
  /** Figures that play "cheer" once nothing is wrong any more. */
  smilers: readonly string[] = [];
  /** Otherwise the bar takes half a second. */
  fillsAtOnce = true;
  private lastSpeaker: string | undefined;

  override startGame() {
    this.orderDrawing();
    this.bindActions();
  }

  /** Two people wear each other's things: either one, brought to the other's place, mends both. */
  exchange(action: string, one: Drop, other: Drop) {
    const entry = this.actionConfig[action];
    // The one that was not dropped has changed its place as well.
    const gone = [one, other].flatMap(({ item, still = [] }) => [item, still].flat());
    entry.hideNodeArr = [...(entry.hideNodeArr ?? []), ...gone];
    this.bindDrop(action, one);
    this.bindDrop(action, other);
  }

  /** They stand shoulder to shoulder: a new bubble would lie on the one before. */
  override playSaySound(soundName?: string, sayName?: string): number {
    if (!soundName) return 0;
    if (this.lastSpeaker && this.lastSpeaker !== sayName) this.hush(this.lastSpeaker);
    this.lastSpeaker = sayName && this.mainLayerNodeMap[sayName] ? sayName : undefined;
    return super.playSaySound(soundName, sayName);
  }

  override addProgress(value: number) {
    if (this.fillsAtOnce) this.fillProgress(value / this.progressNumAll);
    else super.addProgress(value);
  }

  override countAction(entry: ActionEntry) {
    super.countAction(entry);
    if (this.reachesGoal([])) this.sayCheese();
  }

  /** With the last fix, while its line is still heard: everybody beams, and the scene's "finale" appears. */
  sayCheese() {
    for (const figure of this.smilers) this.skeleton(figure).setAnimation('cheer');
    if (this.mainLayerNodeMap.finale) this.show('finale');
  }

  /** The scene's `<Flash>` goes off twice, and leaves its "print" behind. */
  snap(shutter: string, volume = 1) {
    this.playSoundAsync(shutter, false, volume);
    this.show(this.mainLayerNodeMap.print ? ['light', 'print'] : 'light');
    const once = tween().set({ opacity: 255 }).delay(0.1).set({ opacity: 0 }).delay(0.1);
    tween(this.nodeOf('light')).repeat(2, once).start();
  }
}
