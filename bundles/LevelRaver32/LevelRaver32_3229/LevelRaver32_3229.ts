import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';
import { ToolShake } from 'Script/Game/Tool/ToolShake';
import type { Node } from 'engine';
import { onTheBar, rises } from './heights';

/** He with his pile, and the bar from end to end. */
const zones = ['manConnector', 'barConnector'];

/** The hint that is done with, his boast, and where the load turns up. */
const load = (tipIndex: number, ...showNodeArr: string[]): ActionEntry => ({
  tipIndex,
  to: zones,
  sayName: 'manSay',
  soundName: `level3229.sound${tipIndex + 2}`,
  showNodeArr,
});

/** He did say "anything". */
@level('LevelRaver32_3229')
export class LevelRaver32_3229 extends LevelActionTable {
  override actionConfig: Record<string, ActionEntry> = {
    cooler: { ...load(0, '#yinshuiji'), item: 'yinshuijiDrag', still: 'ysj0' },
    durian: { ...load(1, 'leftDurian', 'rightDurian'), item: 'liulianDrag' },
    car: { ...load(2, '#changpengche'), item: 'jsDrag', still: 'js0' },
    dumbbell: { ...load(3, 'leftDumbbell', 'rightDumbbell'), item: 'yalinDrag', still: 'yl0' },
    coach: { ...load(4, '#jiaolian'), item: 'womanDrag', still: 'woman0' },
    squash: { ...load(5, 'leftSquash', 'rightSquash'), item: 'woguaDtag' },
    cat: { ...load(6, '$mao'), item: 'catDrag' },
    ceiling: { ...load(7, '#tianhuaban'), item: 'thbDrag', still: '#zhe' },
    airConditioner: { ...load(8, '#kongtiao'), item: 'kongtiaoDrag' },
    plate: { ...load(9, '#juzhonpian'), item: 'jzpDrag' },
  };
  override actionMax = 10;
  override totalNum = 11; // the ten loads and the medal
  override goesOn = true;
  /** Of the pile over his head. */
  private top = onTheBar;

  override startGame() {
    this.orderDrawing();
    this.bindActions();
    this.busyFor(this.speak('manSay', 'level3229.sound1'));
    this.onceClick('cabinetClickNode', () => this.open({ show: 'cabinetOpen', hide: ['cabinetClose', 'cabinetClickNode'] }));
  }

  /** The medal lies behind the doors of the cabinet: who pulls there means these. */
  protected override isMovable(node: Node) {
    return node.name !== 'jinpai' && super.isMovable(node);
  }

  // ---------------------------------------------------------------- the loads

  /** He takes nothing on while he boasts. */
  private busyFor(seconds: number) {
    this.hide(zones);
    this.after(seconds, () => this.swap('notYet', zones));
  }

  protected override isPlayable(): boolean {
    return this.isShown('manConnector') && super.isPlayable();
  }

  /** Whether he talks or not. */
  private isOnHim({ location }: Drag) {
    return zones.some((zone) => this.checkInRect(location, zone));
  }

  override droppedElsewhere(drag: Drag) {
    const isFree = () => this.isShown('manConnector');
    if (isFree() || !this.isOnHim(drag)) return false;
    this.show('notYet');
    this.askToWait(drag, isFree);
    return false;
  }

  override actionSpoken({ showNodeArr: [picture] = [] }: ActionEntry, seconds: number) {
    this.busyFor(seconds);
    this.playSoundAsync('~thump');
    if (picture in rises) this.pileUp(picture);
    if (this.actionNum + 1 === this.actionMax) this.strain();
  }

  /** The cat keeps the top for herself. */
  private pileUp(picture: string) {
    this.nodeOf(picture).setPosition(0, this.top);
    this.top += rises[picture];
    this.nodeOf('$mao').y = this.top;
  }

  private strain() {
    this.shake.play();
    this.loop('manSp', 'animation2');
  }

  private get shake() {
    return this.nodeOf('lifter').getComponent(ToolShake)!;
  }

  override allActionsDone() {
    if (!this.isDecided) this.says('level3229.sound16');
  }

  /** Without a change of face: he is past boasting. */
  private says(line: string) {
    const lifter = this.skeleton('manSp');
    const { animation } = lifter;
    const seconds = this.speak('manSay', line);
    lifter.setAnimation(animation);
    return seconds;
  }

  // ---------------------------------------------------------------- the medal

  jinpaiEnd(drag: Drag) {
    if (!this.isOnHim(drag)) return;
    if (this.actionNum < this.actionMax) this.speak('manSay', 'level3229.sound15');
    else this.play(this.triumph());
  }

  *triumph() {
    this.decide(true);
    GameData.pushStepTips(10);
    this.addProgressNumNode(++this.oneNum);
    this.swap('jinpai', 'manSp.jinpai');
    this.shake.stop();
    this.loop('manSp', 'animation3');
    yield this.says('level3229.sound14');

    this.showBlackNode('', 1);
    yield 0.5;
    this.hideBlackNode(1);
    this.show(['chenggong', 'podium', 'confetti']);
    this.playSoundAsync('~cheering');
    yield this.says('level3229.sound13');
    this.gameVictory();
  }
}
