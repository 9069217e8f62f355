/*
 * Runs a level in which dropped things pile up under a man until he reaches the woman on her
 * balcony. The table in actionConfig says which item becomes which piece, and the hooks named
 * after an item with Given or Missed add what that drop causes. Two flags steer the rest:
 * isBingChair keeps the chair back until the cloud is parted, and useYyx decides whether the
 * eighth step makes her faint. Ten steps lead to the kiss, yet the box can still be dropped during
 * it and bring him down, so the ending checks for the box as it goes.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { type ActionEntry, type Drag, LevelStackClimb, level, type PieceEntry } from 'Script/Game/Level';
import { ToolShake } from 'Script/Game/Tool/ToolShake';
import { tween } from 'engine';

/** She holds out for so many steps without her medicine. */
const patience = 8;

/** She has slipped on her balcony. He has a rose, no ladder, and neighbours who leave things lying about. */
@level('LevelRaver31_3162')
export class LevelRaver31_3162 extends LevelStackClimb {
  stack = { pile: 'dui', climber: 'man', along: ['mansay'] };
  /**
   * The ten entries with a tipIndex are the steps to be made, and totalNum has to agree with them.
   * The box stands apart: it has no tipIndex, and it loses.
   */
  override actionConfig: Record<string, PieceEntry> = {
    airConditioner: { item: 'kongtiao', piece: 'kongtiao2', tipIndex: 0 },
    dustbin: { item: 'lajitong', piece: 'lajitong2', tipIndex: 1 },
    melon: { item: 'xigua', piece: 'xigua0', tipIndex: 2 },
    medicine: { item: 'yyx', to: 'womanConnector', tipIndex: 3 },
    cement: { item: 'shuinitong', piece: 'shuinitong2', tipIndex: 4 },
    chair: { item: 'bingChair', piece: 'bingChair2', tipIndex: 5 },
    table: { item: 'table', piece: 'table2', tipIndex: 6 },
    cabinet: { item: 'chuangtougui', piece: 'chuangtougui2', tipIndex: 7 },
    ball: { item: 'ball', piece: 'ball0', tipIndex: 8 },
    fridge: { item: 'bingxiang', still: 'bingxiang0', piece: 'bingxiang2', tipIndex: 9 },
    box: { item: 'zhixiang', still: 'zhixiang0', piece: 'zhixiang2', loses: true, warns: true },
  };
  override totalNum = 10;
  override isScale = true;
  override isMove = true;
  isBingChair = true;
  useYyx = false;
  private hasThoughtOfFilling = false;

  override startGame() {
    this.orderDrawing();
    this.play(this.opening());
    this.onSlide('curtainTouchNode', MovingDir.RIGHT, () => this.drawCurtain());
    // At the screen's edge there is little room to the left.
    this.onSlide('caocongTouchNode', MovingDir.ALL, () => this.partBush());
    this.yieldsToTaps('caocongTouchNode', '#caocong', -14, 0);
    this.onSlide('yunTouchNode', MovingDir.RIGHT, () => this.play(this.thaw()));
    this.onceClick('doorClickNode', () =>
      this.open({ hide: ['#guanmen', 'doorClickNode'], show: ['#kaimen', 'zhixiang', 'zhixiang0', 'bingxiang'] }),
    );
    this.giveItemsTo('manConnector');
  }

  *opening() {
    yield this.speak('womansay', 'level3162.sound2');
    // The state is read again after her line, because the player may have given the medicine or
    // ended the level while she was speaking.
    if (!this.useYyx && !this.isDecided) this.speak('mansay', 'level3162.sound1');
  }

  override isOpen(action: string) {
    // Just the chair can be refused, and just while it is frozen; other actions are open from the
    // start.
    return action !== 'chair' || !this.isBingChair;
  }

  /** Even the kiss can be spoilt by the box. */
  override takesActions() {
    // Being decided is deliberately not a bar here. If it were, the box could no longer be dropped
    // once the ten steps are done.
    return !this.gameEnd && !this.isDone('box');
  }

  /** So it is won only with the kiss. */
  protected override isWinning() {
    return false;
  }

  /** Up there or down here: whoever has zoomed in sees how it ends, too. */
  override decide(isWon = false) {
    // The view steps back on the first decision only, which is why the flag is tested before
    // super.decide runs.
    if (!this.isDecided) this.stepBack();
    super.decide(isWon);
  }

  // ---------------------------------------------------------------- what is hidden

  drawCurtain() {
    this.playSoundAsync('~curtain');
    this.swap(['#chuanglian1', 'curtainTouchNode'], ['ball', 'drawnCurtain']);
  }

  partBush() {
    this.playSoundAsync('~rustle');
    this.swap(['#caocong', 'caocongTouchNode'], ['xigua', 'vine']);
  }

  *thaw() {
    // Cleared before the clouds move, so the chair can be used without waiting for the half-second
    // animation.
    this.isBingChair = false;
    this.playSoundAsync('~sparkle');
    this.swap(['#yun', 'yunTouchNode', 'snowfall'], ['#a8', '#a8-1']);
    this.moveBy('#a8', 100, 0, 0.5);
    this.moveBy('#a8-1', -100, 0, 0.5);
    for (const gone of ['#a8', '#a8-1', 'snow']) this.fadeTo(gone, 0, 0.5);
    // The waiting happens here: the peeping sun and the ice give way only when the big sun has
    // faded in.
    yield this.fadeTo('#taiyang', 255, 0.5);
    this.fadeTo('#a3-1', 0, 0.5);
    this.swap('peepingSun', 'meltwater');
    this.loop('penguin', 'hot');
  }

  // ---------------------------------------------------------------- the neighbours

  chuangtouguiGiven = () => this.swap('sleeper', 'woken');
  tableGiven = () => this.loop('dog', 'woken');
  ballGiven = () => this.swap('yogi', 'robbedYogi');
  lajitongGiven = () => this.show('litter');

  // ---------------------------------------------------------------- the medicine

  yyxGiven() {
    // Once this is set, countAction no longer starts the faint, however many steps follow.
    this.useYyx = true;
    this.swap(['womanSp.n_0', 'womanSp.n_4', 'womanSp.swelling'], ['womanSp.n_2', 'womanSp.n_3']);
    this.play(this.feelBetter());
  }

  *feelBetter() {
    this.hush('mansay');
    const seconds = this.speak('womansay', 'level3162.sound3');
    this.loop('womanSp', 'thanks');
    yield seconds;
    this.loop('womanSp', 'smitten');
  }

  yyxMissed(drag: Drag) {
    // Reacts only when the medicine was let go over him instead of her, and not after the outcome
    // is settled.
    if (this.isDecided || !this.droppedOn(drag, 'manConnector')) return;
    this.showSlots('womanSp', ['n_0', 'n_4']);
    this.speak('womansay', 'level3162.sound4');
  }

  /** Filled with cement, the box would hold him, if he had the time. */
  shuinitongMissed(drag: Drag) {
    // The remark comes once, and only for cement dropped on the box.
    if (this.isDecided || this.hasThoughtOfFilling || !this.droppedOn(drag, 'zhixiang')) return;
    this.hasThoughtOfFilling = true;
    this.speak('mansay', 'level3162.addedCement');
  }

  override countAction(entry: ActionEntry) {
    super.countAction(entry);
    // The step is counted first and compared afterwards: with seven behind her, the next makes
    // speedNum 8, and 8 >= 8 starts the faint.
    if (!this.useYyx && this.speedNum >= patience) this.play(this.faint());
  }

  *faint() {
    this.decide();
    // Input is held off for as long as the subtitle runs, since takesActions would still accept
    // drops after decide. The returned function lifts the shield again.
    const letTouch = ShieldingLayer.show();
    this.hush('womansay');
    this.swap('womanSp', 'womanXingAnim');
    this.loop('balancing', 'aghast');
    yield this.subtitle('level3162.sound6');
    letTouch();
    this.gameFail();
  }

  // ---------------------------------------------------------------- up, and down

  override climbed() {
    // Only the first piece sets the pile shaking and changes his pose; with later ones he is
    // already balancing.
    if (this.tiId > 1) return;
    for (const wobbly of ['dui', 'dui2']) this.nodeOf(wobbly).getComponent(ToolShake)?.play();
    this.swap('himself', 'balancing');
  }

  override allActionsDone() {
    this.play(this.manEndAnim());
  }

  *manEndAnim() {
    if (this.isDone('box')) return;
    // Counted from the start of the ending, so the length of the subtitle does not delay it.
    this.after(4.5, () => this.gameVictory());
    this.hush('womansay');
    this.nodeOf('dui').getComponent(ToolShake)?.stop();
    this.swap(['man', 'woman'], ['twoPeopleSp', 'romance']);
    yield this.subtitle('level3162.sound5');
    // The box may have landed during the subtitle. Without this second check the kiss would play
    // on after his fall.
    if (this.isDone('box')) return;
    this.playSoundAsync('~kiss');
    this.loop('twoPeopleSp', 'animation2');
  }

  override actionLost() {
    this.play(this.manDownAnim());
  }

  *manDownAnim() {
    this.hush('mansay');
    // Covers both moments at which the box can come: while he is still climbing, and when the
    // couple has already replaced him and her.
    this.swap(['man', 'twoPeopleSp', 'romance'], ['manDown', 'woman']);
    this.allDiao();
    // The lowest piece stays, and he would sit on what he trusted.
    if (this.tiId === 1) this.moveTo('zhixiang2', 200, 0, 0.5);
    this.playSoundAsync('~fall');
    this.loop('womanSp', 'idle');
    this.speak('womansay', 'level3162.addedBox');
    const falling = this.nodeOf('dazed');
    // He starts at the height the pile had reached and drops to the ground at 0. The easing begins
    // slowly and speeds up, as a fall does.
    falling.y = this.nextY;
    tween(falling).to(0.5, { y: 0 }, 'quartIn').start();
    // Matches the length of the tween, so that thump and dust come on landing. The failure follows
    // another half second later.
    yield 0.5;
    this.playSoundAsync('~thump');
    this.show('dust');
    yield 0.5;
    this.gameFail();
  }
}
