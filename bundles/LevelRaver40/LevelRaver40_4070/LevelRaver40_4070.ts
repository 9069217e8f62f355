/*
 * Runs the level in which the band is dressed and posed for its old record cover. Fixes made by a
 * plain slide, tap or drop are described as data in actionConfig, while curtains, loudspeakers and
 * shoes need code, which ends in actionFinish or goes through exchange. Raising a man shifts his
 * nodes, so the loose items lying over him are realigned at once.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelPhotoFix, level } from 'Script/Game/Level';
import { ToolBreathe } from 'Script/Game/Tool/ToolBreathe';

const { DOWN, LEFT, RIGHT } = MovingDir;

/** What a fix is worth, who comments on it with which line, and the hint that is done with. */
const fix = (value: number, man: number, line: number, tipIndex: number): ActionEntry => ({
  value,
  sayName: `manAll${man}`,
  soundName: `level4070.sound${line}`,
  tipIndex,
});
/**
 * Swaps a wrong node for the right one. It shares no key with fix, so the two can be spread
 * together in either order.
 */
const turns = (wrong: string, right: string): ActionEntry => ({ hideNodeArr: [wrong], showNodeArr: [right] });

/** A boy band, thirty years on, wants the cover of its only record once more. */
@level('LevelRaver40_4070')
export class LevelRaver40_4070 extends LevelPhotoFix {
  /**
   * The values add up to totalNum, 100: four fixes at 5 and eight at 10. Entries without a slide,
   * tap or item are finished from the handlers below, which use these keys as strings.
   */
  override actionConfig: Record<string, ActionEntry> = {
    窗帘1: { ...fix(5, 1, 1, -1), showNodeArr: ['#r1-2-2', '#r1-2-3'] },
    窗帘2: { ...fix(5, 1, 2, 0), ...turns('#r1-2-1', 'cape') },
    握拳: { ...fix(10, 2, 3, 1), slide: ['manArmTouch2', DOWN], ...turns('#r2-1', '#r2-2') },
    拍掌: { ...fix(10, 3, 4, 2), item: 'mike', to: 'manAll3', ...turns('manSpine', 'body3_2') },
    哭泣脸: { ...fix(10, 3, 5, 3), tap: 'manHeadTouch3', ...turns('#r3-1', '#r3-2') },
    中间眼神: { ...fix(10, 2, 6, 4), slide: ['manHeadTouch2', RIGHT], ...turns('#r2-3', '#r2-4') },
    音箱1: { ...fix(5, 2, 7, 5), showNodeArr: ['footstep1'] },
    音箱2: { ...fix(5, 3, 8, 6), showNodeArr: ['footstep2'] },
    飞机头: { ...fix(10, 1, 9, 7), slide: ['manHeadTouch1', DOWN], ...turns('#r1-3-2', '#r1-3-3') },
    左边眼神: { ...fix(10, 1, 10, 8), slide: ['manHeadTouch1_2', LEFT], ...turns('profile', '#r1-3-1') },
    左边抬手: { ...fix(10, 1, 11, 9), slide: ['manHandTouch1', DOWN], ...turns('#r1-1', '#r1-1-1') },
    鞋子: { ...fix(10, 2, 12, 10), showNodeArr: ['shoeMan2_1', 'shoeMan3_1'] },
  };
  override totalNum = 100;
  /** The singer goes on crying. */
  override smilers = ['r1-3-1Face', 'r2-4Face'];
  /**
   * Curtains handed over so far, which decides the entry to finish.
   */
  curtainNum = 0;
  /** The loudspeakers reach into the zones under the men's feet. */
  override leastCarry = 30;

  override startGame() {
    super.startGame();
    // Each man's shoes go to the other's feet.
    this.exchange(
      '鞋子',
      { item: 'shoeMove2', still: 'shoeMan2_2', to: 'manShoeConnector3' },
      { item: 'shoeMove3', still: 'shoeMan3_2', to: 'manShoeConnector2' },
    );
    this.toAndFro('#r2-1', { angle: 5 }, { angle: 0 }, 0.5);
    this.playSaySound('level4070.added1', 'manAll3');
  }

  // ---------------------------------------------------------------- a suit of curtains

  curtain1End = (drag: Drag) => this.curtainAllEnd(drag);
  curtain2End = (drag: Drag) => this.curtainAllEnd(drag);

  /** Whichever comes first makes the trousers. */
  curtainAllEnd(drag: Drag) {
    // A miss leaves the curtain and the count as they were.
    if (!this.droppedOn(drag, 'manAll1')) return;
    this.hide(drag.currentTarget);
    // The old count is tested before it goes up: 0 gives 窗帘1, 1 gives 窗帘2.
    this.actionFinish(this.curtainNum++ ? '窗帘2' : '窗帘1');
  }

  // ---------------------------------------------------------------- the singer

  mikeStart = () => this.liftOff('mike', 'mikeMan2');
  mikeGiven = () => this.nodeOf('manNode3').getComponent(ToolBreathe)?.play();

  // ---------------------------------------------------------------- their official height

  soundNode1End = (drag: Drag) => this.soundAllEnd(drag);
  soundNode2End = (drag: Drag) => this.soundAllEnd(drag);

  /**
   * Either loudspeaker fits either step; the step alone decides who rises.
   */
  soundAllEnd(drag: Drag) {
    const step = this.zoneUnder(drag, ['footstepConnector2', 'footstepConnector3']);
    if (!step) return;
    // Hiding the step also takes it out of the search, so a second loudspeaker dropped there finds
    // nothing and stays.
    this.hide([step, drag.currentTarget]);
    if (step === 'footstepConnector2') {
      this.raise(2, 68);
      // The microphone to be dragged is not part of the man, so it is set on the worn one again,
      // after the rise.
      this.adjustPos('mikeMan2', 'mike');
      this.actionFinish('音箱1');
    } else {
      this.raise(3, 101);
      this.actionFinish('音箱2');
    }
  }

  /**
   * Lifts the man, his inner node and the zone at his feet together. The amounts equal the heights
   * of the loudspeakers on the record, 68 and 101. The loose shoes are aligned last, because they
   * copy the place the worn ones have reached.
   */
  private raise(man: number, by: number) {
    for (const name of ['manAll', 'manNode', 'manShoeConnector']) this.nodeOf(name + man).y += by;
    this.adjustPos(`shoeMan${man}_2`, `shoeMove${man}`);
  }

  // ---------------------------------------------------------------- the comeback

  override sayCheese() {
    super.sayCheese();
    this.swap('dozingFan', 'lights');
    this.playSoundAsync('~cheering');
  }

  override allActionsDone() {
    this.snap('~cameraShutter');
    this.gameVictory();
  }
}
