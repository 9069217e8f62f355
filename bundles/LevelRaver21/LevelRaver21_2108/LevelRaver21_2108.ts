/*
 * Runs a level in which dropped bank notes replace the cold, broken things of a room with warm
 * ones. startGame sets the idle motion, the wind and the guide going. A drop reaches
 * moneyOneTouchNodeEnd, which turns away notes for zones that are not open yet and hands the rest
 * to the base class. The connector End handlers open what depends on a purchase: coat and bed open
 * the quilt, the quilt opens the girl's zone, and door and window together end the wind. They read
 * their state from which nodes are shown.
 */
import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import { thievingMice } from 'Script/Game/Level/money/thievingMice';
import { ToolBreathe } from 'Script/Game/Tool/ToolBreathe';
import { tween } from 'engine';

const wind = '~wind';
const sounds = (...numbers: number[]) => numbers.map((number) => `level2108.sound${number}`);

/** Granny insists that she isn't cold. Fourteen bank notes later even the house wears a jumper. */
@level('LevelRaver21_2108')
export class LevelRaver21_2108 extends LevelUseMoney {
  /**
   * The first node of a row is the one seen at the start and the second its replacement, so
   * connector7 names '#2-7' first. connector13 has no older picture and puts its own zone there.
   * Sounds count by row, not by zone: connector5 comes fourth and has sound4.
   */
  override connectors: LevelUseMoneyConnectors[] = [
    { name: 'connector1', changeNodes: ['#1-1', '#2-1', 'gloom'], soundName: 'level2108.sound1', answerIndex: 0 },
    { name: 'connector2', changeNodes: ['#1-2-1', '#2-2-1'], soundName: 'level2108.sound2', answerIndex: 1 },
    { name: 'connector3', changeNodes: ['#1-3', '#2-3'], soundName: 'level2108.sound3', answerIndex: 2 },
    { name: 'connector5', changeNodes: ['#1-5', '#2-5'], soundName: 'level2108.sound4', answerIndex: 5 },
    { name: 'connector4', changeNodes: ['#1-4', '#2-4'], soundName: 'level2108.sound5', answerIndex: 3 },
    { name: 'connector9', changeNodes: ['door', '#2-9'], soundName: 'level2108.sound6', answerIndex: 8 },
    { name: 'connector8', changeNodes: ['#1-8', '#2-8'], soundName: 'level2108.sound7', answerIndex: 7 },
    { name: 'connector10', changeNodes: ['#1-10', '#2-10'], soundName: 'level2108.sound8', answerIndex: 9 },
    { name: 'connector11', changeNodes: ['#1-11', '#2-11'], soundName: 'level2108.sound9', answerIndex: 10 },
    { name: 'connector13', changeNodes: ['connector13', '#2-13'], soundName: 'level2108.sound10', answerIndex: 12 },
    { name: 'connector12', changeNodes: ['#1-12', '#2-12'], soundName: 'level2108.sound11', answerIndex: 13 },
    { name: 'connector14', changeNodes: ['#1-14', '#2-14'], soundName: 'level2108.sound12', answerIndex: 11 },
    { name: 'connector7', changeNodes: ['#2-7', '#1-7'], soundName: 'level2108.sound13', answerIndex: 6 },
    { name: 'connector6', changeNodes: ['#1-6', '#2-6'], soundName: 'level2108.sound14', answerIndex: 4 },
  ];
  override subtitleSpeakers = [
    { figures: ['coldGranny', 'warmGranny'], lines: [...sounds(3, 4, 5, 9, 10, 14), 'level2108.added1', 'level2108.added2'] },
    // She beams while she talks, so her worry about Granny is not among these.
    { figures: ['coldGirl', 'woollyGirl'], lines: sounds(1, 2, 6, 7, 8, 11, 12, 13) },
  ];
  guideIsOpen = true;
  /** The money lies on the floor, which takes money. */
  override leastCarry = 100;

  override startGame() {
    this.orderDrawing();
    this.initAnimation();
    this.playSound(wind, true);
    this.guideAnim();
    this.subtitle('level2108.added1');
  }

  initAnimation() {
    this.shiver('#1-5', -5, 0.1);
    this.shiver('#2-5', -5, 0.1);
    this.shiver('#1-12', 5, 0.1);
    // The second step undoes the first, so the door rattles without wandering off.
    this.forever('doorImg', tween().by(0.1, { x: -2, y: 8 }).by(0.1, { x: 2, y: -8 }));
    this.swing('#1-1', 10, 0.2);
    this.blowIn();
    this.stealAnimation();
  }

  /** Gust after gust through the window. */
  private blowIn() {
    const gust = this.nodeOf('#f3');
    const twist = { scaleX: -0.1, scaleY: 0.1, angle: -10 };
    // The by steps add up to x -110, y -30 and opacity 225, so each lap needs the set to begin
    // again from the same place.
    const once = tween()
      .set({ x: gust.x, y: gust.y, opacity: 255, scaleX: 1, scaleY: 1, angle: 0 })
      .by(0.38, { x: -100, y: -60, opacity: -10, ...twist })
      .by(0.38, { x: -10, y: 30, opacity: -20, ...twist });
    this.forever(gust, once);
  }

  stealAnimation() {
    this.play(thievingMice(this));
  }

  /** A hand shows how a note gets to the buns. */
  guideAnim() {
    const hand = this.nodeOf('guideAll');
    // The jump back to the start happens at opacity 0, where nobody sees it.
    const once = tween()
      .set({ x: hand.x, y: hand.y, opacity: 0 })
      .to(0.5, { opacity: 255 })
      .to(1, { x: 243, y: -355 })
      .to(0.5, { opacity: 0 });
    this.forever(hand, once);
  }

  /**
   * Wall and floor zones lie behind the girl and Granny, so a note for a hidden zone stops here,
   * or super could spend it on those. Zone 5 spans y 551 to 861 and zone 4 spans 809 to 959: a
   * note at y 830 is on both and must still be able to buy the bed.
   */
  override moneyOneTouchNodeEnd(drag: Drag) {
    const isShut = (zone: string) => !this.isShown(zone) && this.checkInRect(drag.location, zone);
    if (isShut('connector12')) {
      if (!this.isShown('#2-13')) this.subtitle('level2108.sound16');
    } else if (isShut('connector5') && !this.isShown('#2-4') && !this.droppedOn(drag, 'connector4')) {
      this.subtitle('level2108.added2');
    } else super.moneyOneTouchNodeEnd(drag);
  }

  override addAndCheck(row: LevelUseMoneyConnectors) {
    super.addAndCheck(row);
    if (this.guideIsOpen) this.hide('guideAll');
    this.guideIsOpen = false;
  }

  override allSpent() {
    this.show('snug');
    this.loop(['warmGranny', 'woollyGirl'], 'party');
  }

  // ---------------------------------------------------------------- bed and coat, then the quilt

  connector4End = () => this.activeConnector13();
  connector5End = () => this.activeConnector13();

  /**
   * Coat and bed may come in either order; the first call finds one node still hidden and does
   * nothing.
   */
  activeConnector13() {
    if (this.isShown('#2-4') && this.isShown('#2-5')) this.show('connector13');
  }

  connector13End() {
    this.swap('chill', ['connector12', 'quiltBack']);
    // The shiver ends before the breathing starts, as both work on '#2-5'.
    this.calm('#2-5');
    this.nodeOf('#2-5').addComponent(ToolBreathe);
    this.loop('warmGranny', 'snug');
  }

  // ---------------------------------------------------------------- window and door

  connector8End = () => this.stopWindAudio();
  connector9End = () => this.stopWindAudio();

  stopWindAudio() {
    // The gust needs only the window, the sound needs the door too: with 8 bought first, the gust
    // goes and the howling stays until 9.
    if (this.isShown('#2-8')) this.hide('#f3');
    if (this.isShown('#2-9') && this.isShown('#2-8')) this.stopAudio(wind);
  }
}
