/*
 * Decides what a dropped spanner does and how the level ends. What is shown serves as the state:
 * while ufo is visible Granny is outside, and once #win-1 is visible the window is sealed, so
 * hiding or showing these nodes changes what later drops mean. A drop goes first to
 * moneyOneTouchNodeEnd, which either hands it on to the base class or answers with a line. Methods
 * named after a connector add what is special to that place, and the level is lost when the last
 * spanner is gone with her still outside.
 */
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import type { Node } from 'engine';

const gurgling = '~bubbles';
const sounds = (...numbers: number[]) => numbers.map((number) => `level2122.sound${number}`);

/** Thirteen spanners make a rocket of the family's tin home on the moon. Better count the grannies before sealing it. */
@level('LevelRaver21_2122')
export class LevelRaver21_2122 extends LevelUseMoney {
  /**
   * The position in this list is not the answerIndex: connector5 comes fourth but has 2, and
   * connector2 comes last but has 1. Reorder the rows for what lies in front, and leave the
   * indices alone.
   */
  override connectors: LevelUseMoneyConnectors[] = [
    { name: 'connector1', changeNodes: [], soundName: 'level2122.sound1', answerIndex: 0 },
    { name: 'connector3', changeNodes: ['gun', 'naxiedi'], soundName: 'level2122.sound2', answerIndex: 3 },
    { name: 'connector4', changeNodes: ['#Food-1', '#Food-2', '#table-2', '#table'], soundName: 'level2122.sound3', answerIndex: 4 },
    { name: 'connector5', changeNodes: ['#yeye', 'jiqiren'], soundName: 'level2122.sound4', answerIndex: 2 },
    { name: 'connector6', changeNodes: ['#guanggao', 'TV'], answerIndex: 5 },
    { name: 'connector7', changeNodes: ['#shu-1', 'shushu'], answerIndex: 6 },
    { name: 'connector8', changeNodes: ['#chair-2', '#chair'], soundName: 'level2122.sound5', answerIndex: 7 },
    { name: 'connector9', changeNodes: ['fan', '#G1-2'], answerIndex: 8 },
    { name: 'connector10', changeNodes: ['#matong-1', '#matong-2'], answerIndex: 9 },
    { name: 'connector11', changeNodes: ['#connector11', 'light'], answerIndex: 10 },
    { name: 'connector12', changeNodes: ['#f2', '#f1'], answerIndex: 11 },
    { name: 'connector13', changeNodes: ['#win', '#win-1'], soundName: 'level2122.sound6', answerIndex: 12 },
    // The wall lies behind all the others.
    { name: 'connector2', changeNodes: ['#w1', '#wall2', '#door', '#door-2'], answerIndex: 1 },
  ];
  override closingLine = { soundName: 'level2122.added3' };
  /**
   * The figures in one entry are the same speaker in different states. The line for sealing her
   * out belongs to Granny, although the row of connector13 starts with one of the captain's.
   */
  override subtitleSpeakers = [
    {
      figures: ['cold', 'coldCaptain', 'warm', 'captain'],
      lines: [...sounds(1, 3, 5, 6), 'level2122.added1', 'level2122.added3', 'level2122.addedNoKey'],
    },
    { figures: ['adrift', 'tumbling', 'stitching'], lines: [...sounds(2, 7, 11), 'level2122.added2', 'level2122.addedLocked'] },
    { figures: ['robotHead'], lines: sounds(4) },
  ];

  override startGame() {
    this.orderDrawing();
    this.initAnimation();
    this.initClickEvent();
    this.subtitle('level2122.added1');
    bindTryAgain(this);
  }

  initAnimation() {
    for (const girl of ['#nv1', '#nv1-2']) this.shiver(girl, -5, 0.1);
    this.shiver('#shu-1', 5, 0.1);
    this.bob('#yeye', 6, 0.1);
    this.keepTurning('#yeye', 1);
    this.keepTurning('gun', 2.4);
    this.keepTurning('wheel', 0.8);
    for (const [i, lamp] of this.nodeOf('light').children.entries()) this.repeatAngleByOffset(lamp, i % 2 ? -30 : 30, 0.5);
    this.repeatAngleByOffset(this.nodeOf('#feidie'), -8, 0.8);
  }

  /**
   * The swing is measured from the angle at the moment of the call, so a node should be at rest by
   * then. The lamps go 30 one way or the other from their start and back to it, not to both sides.
   */
  repeatAngleByOffset(node: Node, angle: number, seconds = 0.1) {
    this.toAndFro(node, { angle: node.angle + angle }, { angle: node.angle }, seconds);
  }

  // ---------------------------------------------------------------- Granny

  ufoEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'inDoorConnector')) return;
    if (!this.isShown('#win-1')) return this.letHerIn();
    this.subtitle('level2122.addedNoKey');
    this.playSoundAsync('~knock');
  }

  /**
   * Hiding ufo is what counts as being inside. It also brings out connector3, which can't take a
   * spanner before she is in.
   */
  private letHerIn() {
    this.swap('ufo', ['gun', 'connector3', 'parked']);
    this.subtitle('level2122.sound11');
  }

  connector13End() {
    // With her inside, sealing the window is just another repair. Otherwise the game can't be won
    // any more: the flag gives way to again, and the row gets her line before the line is read
    // from it.
    if (!this.isShown('ufo')) return;
    this.stepTipsError();
    this.loop('adrift', 'furious');
    this.swap('flag', 'again');
    // She has more to say to this than those inside.
    this.connectors.find(({ name }) => name === 'connector13')!.soundName = 'level2122.addedLocked';
  }

  override moneyOneTouchNodeEnd(drag: Drag) {
    const isOutside = this.isShown('ufo');
    // Her zone counts only while she is outside, and then it goes before any connector lying under
    // the same spot.
    const isForHer = isOutside && this.droppedOn(drag, 'outside');
    if (!isForHer && this.rowUnder(this.connectors, drag)) super.moneyOneTouchNodeEnd(drag);
    else if (this.isShown('#win-1') && (isForHer || this.droppedOn(drag, '#win-1'))) this.subtitle('level2122.addedNoKey');
    else if (isForHer) this.subtitle('level2122.added2');
    else if (this.droppedOn(drag, 'doorClickNode')) this.subtitle('level2122.addedKnock');
    // This comes after the drop is dealt with, since that may have used up the last spanner.
    if (isOutside && this.moneyIndex === 0) this.play(this.leaveHerBehind());
  }

  /**
   * The outcome is settled before she speaks, so a tap on the window meanwhile adds no line of its
   * own; the failure follows when hers is done.
   */
  *leaveHerBehind() {
    this.decide();
    yield this.subtitle('level2122.sound7');
    this.gameFail();
  }

  // ---------------------------------------------------------------- the girl is warm or cold, on this chair or that

  connector1End() {
    this.swap(['#nv1', '#nv1-2'], this.isShown('#chair') ? '#nv2-1' : '#nv2');
  }

  /**
   * Warmth and chair can be mended in either order and have to end with #nv2-1. Warmth first goes
   * from #nv1 to #nv2 and then there; the chair first goes by way of #nv1-2.
   */
  connector8End() {
    this.swap(['#nv1', '#nv2'], this.isShown('#nv2') ? '#nv2-1' : '#nv1-2');
  }

  // ---------------------------------------------------------------- downstairs

  initClickEvent() {
    // Opening the door uncovers the places for connector5 and connector10 and starts the gurgling
    // in a loop. Only the repair at connector10 stops it, by the same name.
    this.onceClick('doorClickNode', () => {
      this.playSoundAsync(gurgling, true, 0.35);
      this.open({ hide: ['door', 'doorClickNode'], show: ['connector5', 'connector10'] });
    });
    this.onceClick('#win-1', () => this.isDecided || this.subtitle('level2122.addedNoKey'));
  }

  connector7End = () => this.playSoundAsync('~washingMachine');
  connector10End = () => this.stopAudioAsync(gurgling);

  // ---------------------------------------------------------------- home

  override addAndCheck(row: LevelUseMoneyConnectors) {
    super.addAndCheck(row);
    this.playSoundAsync('~clang');
  }

  /**
   * The ship itself rises by just 70. The flight comes from what happens around it within the same
   * second: the moon sinks by 130, the earth grows to its full size, and the streaks keep falling.
   */
  override allSpent() {
    this.playSoundAsync('~plane');
    this.show(['blast', 'streaks']);
    this.keepFalling('streaks', 967, 367, 0.4);
    this.glide('ship', 1, { scaleX: 0.82, scaleY: 0.82, y: 70, angle: -7 });
    this.moveBy('moon', 0, -130, 1);
    this.scaleTo('earth', 1, 1);
    this.loop(['captain', 'stitching', 'robotHead'], 'hooray');
  }

  override gamePass() {
    GameData.pushStepTips(12);
    this.after(0.5, () => this.gameVictory());
  }
}
