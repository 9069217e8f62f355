import { type Drag, LevelMate6, level } from 'Script/Game/Level/matching/LevelMate6';
import { mateOf } from 'Script/Game/Level/matching/LevelMateBase';
import type { ToolMate } from 'Script/Game/Tool/ToolMate';
import { markers } from './markers';

/** Fourteen famous dishes, and none contains what it is called after. The namesakes come to dinner. */
@level('LevelRaver40_4080')
export class LevelRaver40_4080 extends LevelMate6 {
  override isScale = true;
  override isMove = true;
  actionNum = 0;
  actionMax = 14;
  override totalNum = 14;
  /** The strip may be empty while the couple still waits. */
  override goesOn = true;

  override gamePass() {}

  override doMatch({ pairIndex }: ToolMate) {
    this.hide(markers[pairIndex - 1]);
    this.actionFinish();
  }

  override dragEndEvent(drag: Drag) {
    const seated = this.actionNum;
    super.dragEndEvent(drag);
    if (mateOf(drag) && this.actionNum === seated) this.turnAway(drag);
  }

  /** A table where somebody else is expected. */
  private turnAway(drag: Drag) {
    const table = markers.findIndex((_, i) => this.droppedOn(drag, `1_${i + 1}Connector`)) + 1;
    if (!table) return;
    this.play(this.jiggle(`province${table}`, 10, 0, 2));
    this.subtitle('level4080.addedWrong');
  }

  qinglvEnd(drag: Drag) {
    if (!this.droppedOn(drag, '1_14Connector')) return this.turnAway(drag);
    this.playSoundAsync('~right');
    this.swap(['qinglv', '#m12'], '#12');
    this.actionFinish();
  }

  actionFinish() {
    this.addProgressNumNode(++this.actionNum);
    if (this.actionNum === this.actionMax) this.play(this.supper());
  }

  /** What the cook eats himself after fourteen famous dishes. */
  private *supper() {
    this.decide(true);
    // Whoever has zoomed in sees it too.
    yield this.glide(this.bg, 0.2, { x: 0, y: 0, scale: 1 });
    this.playSoundAsync('~chew');
    for (let dish = 1; dish <= this.actionMax; dish++) this.after(dish * 0.03, () => this.swap(`dish${dish}`, `empty${dish}`));
    this.fadeAway('dragScrollView', 0.2);
    this.show('courier');
    this.moveBy('courier', 715, 0, 0.7);
    this.swap('lidUp', 'lidDown');
    yield this.moveBy('lid', 0, -132, 0.2);
    this.playSoundAsync('~clang');
    yield 0.4;
    this.swap(['lid', 'lidDown', 'grin', 'cleaver'], ['supper', 'bite', 'burger']);
    this.playSoundAsync('~yay');
    yield 1;
    this.gameVictory();
  }
}
