import { isSlip } from 'Script/Core/UI/Base/tap';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import type { Story } from 'engine';
import { jobs, saidOutside, subtitleSpeakers } from './tables';

/**
 * There is rat poison in the rice, and Gran won't hear of it. Whichever button is pressed, the girl stays within her reach:
 * only the flyer on the wall leads far enough away.
 */
@level('LevelRaver31_3182')
export class LevelRaver31_3182 extends LevelUseMoney {
  /** Gran's wishes. They are paid one wage at a time; the stack stays out of it. */
  override connectors: LevelUseMoneyConnectors[] = [
    { name: 'tableConnector', changeNodes: ['table1', 'table2', '#r31', '#r4'], soundName: 'level3182.sound1' },
    { name: 'bgConnector', changeNodes: ['', 'land2', '', 'wall2'], soundName: 'level3182.sound2' },
    { name: 'potConnector', changeNodes: ['pot1', 'pot2'], soundName: 'level3182.sound3' },
    { name: 'leftWomanConnector', changeNodes: ['dog', 'leftWoman'], soundName: 'level3182.sound4' },
    { name: 'oldWomanConnector', changeNodes: ['qiangqian1', 'qiangqian2'], soundName: 'level3182.sound5' },
  ];
  override subtitleSpeakers = subtitleSpeakers;
  useMoneyIndex = 0;
  choiceThree = false;
  leftOver = false;
  rightOver = false;
  /** How many patients are on Gran's back. */
  beiNum = 0;

  override startGame() {
    this.orderDrawing();
    this.subtitle('level3182.added1');
    this.onClick('jarClickNode', () => this.subtitle('level3182.added1'));
    this.onClick('manClickNode', () => this.subtitle('level3182.text15'));
    this.onClick('womanClickNode', () => this.subtitle('level3182.text14'));
    this.onClick('leftBtn', () => this.play(this.leftChoiceScene()));
    this.onClick('rightBtn', () => this.play(this.rightChoiceScene()));
    this.yieldsToTaps('firstcdDrag', 'flyer', -18, -10);
  }

  /** A line stands over the half in which it is said. */
  override subtitle(key: string, text?: string) {
    const isOutside = this.isShown('rightSceen1') && saidOutside.includes(key);
    this.nodeOf('subtitle').y = this.nodeOf(isOutside ? 'lowerCaption' : 'upperCaption').y;
    return super.subtitle(key, text);
  }

  /** Subtitles in turn, and no finger gets through meanwhile. */
  private *heardOut(...lines: string[]): Story {
    const letTouch = ShieldingLayer.show();
    for (const line of lines) yield this.subtitle(line);
    letTouch();
  }

  // ---------------------------------------------------------------- the three openings

  private chooseWrongly() {
    this.hide(['allBtn', 'jarClickNode']);
    this.drag('firstcdDrag').isDrag = false;
    this.addErrorTip('level3182.text30');
    this.swap('granny', 'nainaishengqiSp');
  }

  private *cutToHalves(): Story {
    yield this.showBlackNode();
    this.hideBlackNode();
    this.swap('opening', ['xian', 'leftSceen1', 'rightSceen1']);
    // The two can still be asked what they want, where they are now.
    this.adjustPos('brotherAtHome', 'manClickNode');
    this.adjustPos('womanConnector', 'womanClickNode');
  }

  *leftChoiceScene() {
    this.chooseWrongly();
    this.playSoundAsync('~whoosh');
    this.glide('riceJar', 0.7, { y: 330, angle: 200, scale: 0.2, opacity: 0 });
    this.swap(['oldWomanBeiConnector', 'oldWomanSp', 'kitchenJar', 'dami'], 'oldWomanLeftSp');
    yield this.subtitle('level3182.text1');
    const letTouch = ShieldingLayer.show();
    yield* this.cutToHalves();
    this.hide(['clothDrag', 'cloth0']);
    yield this.subtitle('level3182.text4');
    yield* this.openDrag();
    letTouch();
  }

  *rightChoiceScene() {
    this.chooseWrongly();
    yield this.subtitle('level3182.text2');
    yield* this.cutToHalves();
    this.show('damiDrag');
    this.showDoor(false);
    yield* this.heardOut('level3182.text16', 'level3182.text15', 'level3182.text14');
  }

  firstcdDragEnd(drag: Drag) {
    if (!this.isShown('allBtn')) return;
    if (this.droppedOn(drag, 'womanFirstConnector')) this.play(this.thirdChoice());
    else this.subtitle('level3182.added5');
  }

  *thirdChoice() {
    this.choiceThree = true;
    GameData.pushStepTips(0);
    this.swap(['firstcdDrag', 'allBtn', 'jarClickNode'], 'jingyaSp.chuandan');
    this.loop('jingyaSp', 'off');
    this.moveBy('jingyaSp', 500, 100, 1);
    this.fadeTo('jingyaSp', 0, 1);
    yield this.subtitle('level3182.text25');

    yield* this.cutToHalves();
    this.show(['rightFly', 'overseas']);
    this.nodeOf('#feiji').x -= 400;
    yield 1;
    this.playSoundAsync('~plane');
    yield this.moveBy('#feiji', 800, 0, 2);
    this.showDoor(false);
    this.fadeTo('#feiji', 0, 0.5);
    yield this.glide('#bj7', 0.5, { color: '#000000' });
    yield this.fadeTo('#bj7', 0, 0.5);
    this.hide('rightFly');
    yield this.subtitle('level3182.text15');
    yield this.subtitle('level3182.text14');
    this.show('damiDrag');
  }

  // ---------------------------------------------------------------- five jobs, and five wages for Gran

  /** The foreman brings the next job. */
  private *openDrag(): Story {
    const { item, still } = jobs[this.useMoneyIndex];
    if (item === 'waimaiDrag') this.show('oldWomanConnector');
    this.show(['baogongtou', still, item]);
    this.nodeOf('baogongtou').opacity = 0;
    this.fadeTo('baogongtou', 255, 0.5);
    // Whoever grabs his kit at once is welcome.
    yield this.subtitle('level3182.text3');
  }

  override dragStartEvent(drag: Drag) {
    // What is carried over the line stays in sight.
    for (const half of [this.nodeOf('leftSceen1'), this.nodeOf('rightSceen1')]) half.zIndex = half === drag.currentTarget.parent ? 4 : 3;
    const job = jobs.find(({ item }) => item === drag.currentTarget.name);
    if (job) this.liftOff(job.item, job.still);
  }

  override dragEndEvent(drag: Drag) {
    const job = jobs.find(({ item }) => item === drag.currentTarget.name);
    if (!job) return;
    if (!this.isPutOn(drag)) return this.putBack(job.item, job.still);
    this.swap([job.item, 'woman0'], 'woman1');
    this.play(this.gooutAnim(job.worn));
  }

  /** Told to grab her kit, many just tap it. */
  private isPutOn(drag: Drag): boolean {
    return (isSlip(drag) && !drag.isInterrupted) || this.droppedOn(drag, 'womanConnector');
  }

  *gooutAnim(worn: readonly string[]) {
    const { x, y } = this.nodeOf('womanAll');
    this.show(worn);
    this.fadeTo('baogongtou', 0, 0.5);
    yield this.goOut() + 1;
    this.hide(worn);
    this.loop('woman1', this.useMoneyIndex > 1 ? 'spent' : 'idle');
    yield this.glide('womanAll', 1, { x, y, opacity: 255, scale: 1 });
    this.playSoundAsync('~right');
    yield* this.oneFlyAnim('qianDrag');
  }

  private goOut() {
    const { x, y } = this.nodeOf('outPos');
    return this.glide('womanAll', 1, { x, y, opacity: 0, scale: 0.5 });
  }

  /** What she has brought home flies from her to its place. Who reaches for it meanwhile gets it there. */
  private *oneFlyAnim(thing: string): Story {
    const letTouch = ShieldingLayer.show();
    this.show(thing);
    const { initPos, node } = this.drag(thing);
    const { x, y } = initPos;
    node.setPosition(this.nodeOf('womanAll').position);
    yield this.moveTo(thing, x, y, 0.5);
    letTouch();
  }

  /** It is gone as soon as it is touched. */
  qianDragStart() {
    this.swap('qianDrag', 'leftMoney1');
    this.playSoundAsync('~whoosh');
    this.loop('woman1', 'spent');
    this.play(this.heardOut(...jobs[this.useMoneyIndex].snatched));
    const gran = this.skeleton('qiangqian1');
    gran.setAnimation('zhangshou').onComplete = () => gran.setAnimation('gougou');
    this.play(this.tossWage());
  }

  *tossWage() {
    this.drag('leftMoney1').isDrag = false;
    yield this.moveBy('leftMoney1', 0, 200, 0.25);
    yield this.moveBy('leftMoney1', 0, -200, 0.25);
    this.drag('leftMoney1').isDrag = true;
  }

  leftMoney1End(drag: Drag) {
    const wish = this.rowUnder(this.connectors, drag);
    if (wish) this.play(this.grant(wish));
    else if (this.droppedOn(drag, 'womanConnector')) this.subtitle('level3182.text4');
  }

  *grant(wish: LevelUseMoneyConnectors) {
    this.changNodeByName(wish.changeNodes);
    this.hide(['leftMoney1', wish.name]);
    this.playSoundAsync('~right');
    const isLast = ++this.useMoneyIndex === jobs.length;
    if (isLast) this.decide();
    yield this.sayLine(wish, false);
    yield* isLast ? this.gameEnd1() : this.openDrag();
  }

  *gameEnd1() {
    this.loop('woman1', 'cry');
    yield this.subtitle('level3182.text13');
    this.gameFail();
  }

  // ---------------------------------------------------------------- her half: work, study, a career

  clothDragStart = () => this.liftOff('clothDrag', 'cloth0');

  clothDragEnd(drag: Drag) {
    if (!this.isPutOn(drag)) return this.putBack('clothDrag', 'cloth0');
    GameData.pushStepTips(6);
    this.swap(['clothDrag', 'woman0', 'womanClickNode'], 'woman1');
    this.play(this.goout2Anim('qian2Drag', 'level3182.text5', () => this.show('floors1')));
  }

  qian2DragEnd(drag: Drag) {
    if (this.takes(drag, 7)) this.play(this.goout2Anim('acceptDrag', 'level3182.text17', () => this.swap('woman1', ['woman3', 'floors2'])));
  }

  acceptDragEnd(drag: Drag) {
    if (this.takes(drag, 8)) this.play(this.goout2Anim('offerDrag', 'level3182.text18', () => this.swap('woman3', ['woman4', 'floors3'])));
  }

  offerDragEnd(drag: Drag) {
    if (this.takes(drag, 9)) this.play(this.becomeArchitect());
  }

  private takes(drag: Drag, tip: number, zone = 'womanConnector'): boolean {
    if (!this.droppedOn(drag, zone)) return false;
    this.hide(drag.currentTarget);
    GameData.pushStepTips(tip);
    return true;
  }

  *goout2Anim(brought: string, line: string, meanwhile: () => void) {
    const { x, y } = this.nodeOf('womanAll');
    const letTouch = ShieldingLayer.show();
    this.playSoundAsync('~right');
    this.openOrCloseDoor();
    yield this.goOut();
    this.openOrCloseDoor(false);
    yield 1;
    this.openOrCloseDoor();
    meanwhile();
    yield this.glide('womanAll', 1, { x, y, opacity: 255, scale: 1 });
    this.openOrCloseDoor(false);
    this.play(this.oneFlyAnim(brought));
    yield* this.heardOut(line);
    letTouch();
  }

  private openOrCloseDoor(isOpen = true) {
    this.showDoor(isOpen);
    this.playSoundAsync('~doorOpen', false, 0.3);
  }

  private showDoor(isOpen: boolean) {
    this.nodeOf('doorOpen').opacity = isOpen ? 255 : 0;
    this.nodeOf('doorClose').opacity = isOpen ? 0 : 255;
  }

  *becomeArchitect() {
    this.rightOver = true;
    if (this.beiNum === 2) this.decide(this.choiceThree);
    this.playSoundAsync('~right');
    this.swap(['woman4', 'crane'], ['woman5', '#r5-5-2']);
    yield* this.heardOut('level3182.text19');
    yield* this.gameEnd2();
  }

  // ---------------------------------------------------------------- Gran's half: the rice

  damiDragEnd(drag: Drag) {
    if (this.takes(drag, 1, 'inPotConnector')) this.play(this.fry());
  }

  *fry() {
    const gran = this.skeleton('chaocai');
    const frying = gran.setAnimation('chaofan');
    this.swap('dami', 'frying');
    this.playSoundAsync('~sizzle');
    yield* this.heardOut('level3182.text20');
    this.swap('frying', 'inPot');
    frying.onComplete = () => gran.setAnimation('gougou');
  }

  inPotEnd(drag: Drag) {
    if (!this.takes(drag, 2, 'riceConnector')) return;
    this.swap(['manBreath', 'manClickNode'], ['rice', 'liukoushuiSp']);
    this.play(this.heardOut('level3182.text21'));
  }

  riceEnd(drag: Drag) {
    if (!this.takes(drag, 3, 'dogConnector')) {
      if (this.droppedOn(drag, 'oldWomanBeiConnector')) this.subtitle('level3182.added4');
      return;
    }
    this.swap('dog', ['dogDie', 'liukoushuiDrag', 'chaocai.jingya']);
    this.loop('chaocai', 'aghast');
    this.play(this.heardOut('level3182.added2', 'level3182.text22'));
  }

  liukoushuiDragStart = () => this.liftOff('liukoushuiDrag', 'man');

  liukoushuiDragEnd(drag: Drag) {
    if (!this.takes(drag, 4, 'oldWomanBeiConnector')) return this.putBack('liukoushuiDrag', 'man');
    this.loop('chaocai', 'didi');
    this.beiNumAddOne('chaocai.didi');
  }

  dogDieEnd(drag: Drag) {
    if (this.takes(drag, 5, 'oldWomanBeiConnector')) this.beiNumAddOne('chaocai.gou');
  }

  private beiNumAddOne(patient: string) {
    this.swap('chaocai.jingya', patient);
    if (++this.beiNum === 2) this.play(this.oldWomanGoOut());
    else this.subtitle('level3182.added3');
  }

  *oldWomanGoOut() {
    if (this.rightOver) this.decide(this.choiceThree);
    const letTouch = ShieldingLayer.show();
    this.hush('subtitle');
    this.swap('chaocai', 'chaocaiEnd');
    const { x } = this.nodeOf('chaocaiEnd');
    yield this.glide('chaocaiEnd', 0.5, { x: x + 200, opacity: 0 }) + 1;
    this.show('neighbour');
    yield this.glide('chaocaiEnd', 0.5, { x, opacity: 255 });
    yield* this.heardOut('level3182.text24', 'level3182.text23');
    letTouch();
    this.leftOver = true;
    yield* this.gameEnd2();
  }

  // ---------------------------------------------------------------- how far away she has got

  *gameEnd2() {
    if (!this.leftOver || !this.rightOver) return;
    yield this.showBlackNode();
    this.hideBlackNode();
    this.swap(['xian', 'leftSceen1', 'rightSceen1', 'manClickNode', 'womanClickNode'], this.choiceThree ? 'toSceenEnd' : 'endSceenFail');
    if (!this.choiceThree) {
      yield this.subtitle('level3182.text27');
      return this.gameFail();
    }
    this.hide('oldWomanEndSp.gou');
    yield this.subtitle('level3182.text29');
    yield this.subtitle('level3182.text28');
    this.gameVictory();
  }
}
