import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type Drag, LevelStackClimb, level, type PieceEntry } from 'Script/Game/Level';

const filling = (item: string, line: string, piece: string, still?: string): PieceEntry => ({
  item,
  piece,
  still,
  soundName: `level5018.${line}`,
});
const plainFillings = ['mushroom', 'yumi', 'pig', 'ham'];

/** Granny finds the child too thin, and wraps one rice dumpling. With the whole kitchen in it. */
@level('LevelRaver50_5018')
export class LevelRaver50_5018 extends LevelStackClimb {
  override traps = ['ball'];
  stack = { pile: 'zongziNode', slots: 'slots', climber: 'aroma', drops: true };
  override actionConfig: Record<string, PieceEntry> = {
    mushrooms: filling('mushroom', 'addedMushrooms', '#544-g-f-mg'),
    corn: filling('yumi', 'addedCorn', '#544-g-f-ym'),
    pig: filling('pig', 'addedPig', '#544-g-f-zr'),
    kelp: filling('hair', 'addedKelp', '#544-g-f-hds', 'granny.perm'),
    ham: filling('ham', 'addedHam', '#544-g-f-ht'),
    egg: filling('egg', 'addedEgg', '#544-g-f-dh'),
    prawn: filling('xia', 'addedPrawn', '#544-g-f-x'),
    mungBeans: filling('ludou', 'addedMungBeans', '#544-g-f-ld'),
    redBeans: filling('hongdou', 'addedRedBeans', '#544-g-f-hd'),
    chestnuts: filling('banli', 'addedChestnuts', '#544-g-f-bl'),
    rice: filling('nuomi', 'addedRice', '#544-g-f-nm'),
    crab: filling('xie', 'addedCrab', '#544-g-f-xie'),
    sausages: filling('lachang', 'addedSausages', '#544-g-f-lr'),
    peanuts: filling('peanut', 'addedPeanuts', '#544-g-f-hs'),
  };
  override totalNum = 15; // the fillings and the yarn

  override startGame() {
    this.orderDrawing();
    this.giveItemsTo('zongziScope', 'nainai');
    this.play(this.startAnime());
    // While the two are talking, things only rattle.
    this.yieldsToTaps('duck', '#544-r-a-duck', 0, 12);
    this.yieldsToTaps('refrigerator', '#544-g-jd-bx-1', 0, 6);
    this.yieldsToTaps('gui', 'leftDoor', 0, 6);
    this.yieldsToTaps('gui2', 'rightDoor', 0, 6);
    this.yieldsToTaps('chuang', '#544-g-cl-1', 8, 0);
    this.hintAtSwipes();
    this.after(5, () => this.initTouchNode());
  }

  *startAnime() {
    const held = [...plainFillings, 'hammer'];
    for (const thing of held) this.pin(thing);
    this.waitsFor(() => this.drag('hammer').isDrag, ...held);
    yield this.speak('nainai', 'level5018.sound1');
    for (const thing of held) this.unpin(thing);
    this.speak('girl', 'level5018.addedOrder');
  }

  override isPlayable(): boolean {
    return this.drag('hammer').isDrag && super.isPlayable();
  }

  // ---------------------------------------------------------------- the search

  initTouchNode() {
    this.onceClick('duck', () => this.startleDuck());
    this.onceClick('refrigerator', () => this.open({ hide: '#544-g-jd-bx-1', show: ['#544-g-jd-bx-2', 'xia'] }));
    this.onceClick('gui', () => this.open({ hide: 'leftDoor', show: ['#544-g-jj-men-2', 'ludou'] }));
    this.onceClick('gui2', () => this.open({ hide: 'rightDoor', show: ['#544-g-jj-men-3', 'hongdou'] }));
    this.onceClick('chuang', () => this.drawCurtain());
    this.onSlide('guo', MovingDir.TOP, () => this.swap('#544-g-jj-pen-1', 'banli'));
    this.onSlide('door', MovingDir.LEFT, () => this.openLarder());
    this.onSlide('cabinet', MovingDir.LEFT, () => this.openCabinet());
    this.hintAtSwipes();
    this.unpin('hair');
  }

  private hintAtSwipes() {
    this.yieldsToTaps('guo', '#544-g-jj-pen-1', 0, 20);
    this.yieldsToTaps('door', 'larderDoor', -16, 0);
    this.yieldsToTaps('cabinet', 'cabinetDoor', -16, 0);
  }

  startleDuck() {
    this.playSoundAsync('~duck');
    this.swap('#544-r-a-duck', ['#544-f-a-duck-1', 'egg']);
    this.moveBy('#544-f-a-duck-1', 0, 104, 0.2);
  }

  eggGiven = () => this.swap('#544-f-a-duck-1', 'robbedDuck');

  drawCurtain() {
    this.playSoundAsync('~curtain');
    this.swap('#544-g-cl-1', ['#544-g-cl-2', 'lachang']);
  }

  openLarder() {
    this.playSoundAsync('level3196.sound2', false, 2);
    this.open({ show: ['#544-g-jj-men-4', 'xie', '#544-g-f-xie-1', 'nuomi', 'xiedi'] });
    this.swap('larderDoor', 'openLarderDoor');
    this.moveBy('openLarderDoor', -146, 0, 0.25);
    this.flap(['#485-r-m-m', '#485-r-m-m1']);
    this.keeps('iceCream');
  }

  openCabinet() {
    this.playSoundAsync('~cabinetOpen');
    this.swap('cabinetDoor', ['#544-g-jj-men-1', '#544-g-t-sz', 'ball']);
  }

  /** Grandpa has ice cream, and sweets behind the rice, which look like fillings. */
  private keeps(treat: string) {
    this.show(treat);
    this.onTapOrPull(treat, () => this.speak('nainai', 'level5018.addedSweets'));
  }

  nuomiGiven = () => this.keeps('sweets');
  nuomiStart = () => this.liftOff('nuomi', 'xiedi', '#485-r-m-m-1');
  xieStart = () => this.swap('#544-g-f-xie-1', '#544-g-f-xie-2');
  ballStart = () => this.swap('#544-g-t-sz', '#544-g-t-sz-1');
  peanutStart = () => this.liftOff('peanut', '#544-g-f-hs-2');

  hammerEnd(drag: Drag) {
    if (!this.isDecided && this.droppedOn(drag, 'fissure')) this.play(this.breakFloor());
  }

  *breakFloor() {
    this.swap('hammer', 'hammer2');
    for (let blow = 0; blow < 3; blow++) {
      yield this.turnTo('hammer2', 40, 0.2);
      yield this.turnTo('hammer2', -20, 0.2);
      this.playSoundAsync('~hammer');
    }
    this.swap(['hammer2', '#5018lief'], ['peanut', '#544-s-lk', '#544-g-f-hs-2']);
  }

  // ---------------------------------------------------------------- the heap, and the yarn

  override climbed() {
    if (this.isDecided) return;
    this.show('aroma');
    if (this.tiId === 7) this.loop('child', 'agog');
  }

  /** Granny would go on for ever. */
  override actionSpoken(_filling: PieceEntry, seconds: number) {
    if (this.tiId === this.totalNum - 1) this.after(seconds, () => this.isDecided || this.speak('girl', 'level5018.addedTie'));
  }

  ballEnd(drag: Drag) {
    if (this.isDecided || !this.droppedOn(drag, 'zongziScope')) return;
    this.decide(this.speedNum + 1 >= this.totalNum);
    this.swap(['ball', '#544-g-t-sz-1', 'zongziNode', 'leaves', 'aroma'], '#544-g-f-zz-2');
    this.nodeOf('#544-g-f-zz-2').scale = 0.5;
    this.addProgressNumNode(++this.speedNum);
    this.playSoundAsync('~right');
    this.play(this.speedNum < this.totalNum ? this.tiddler() : this.feast());
  }

  *feast() {
    this.gameVictory(4);
    this.hush('nainai');
    this.playSoundAsync('~wow');
    this.hush('girl');
    this.swap(['granny', '#485-r-m-m', '#485-r-m-m1'], ['bursting', 'gladGrandpa']);
    this.loop('child', 'thrilled');
    yield this.scaleTo('#544-g-f-zz-2', 1.1, 0.35);
    yield this.scaleTo('#544-g-f-zz-2', 1, 0.15);
    yield 0.5;
    this.speak('girl', 'level5018.sound2');
  }

  /** Tied too soon, it shrinks to next to nothing. */
  *tiddler() {
    this.showMask();
    this.gameFail(4);
    this.speak('nainai', 'level3169.sound3');
    this.swap('child', ['#544-r-f-c-angry', '#544-r-f-c-angry-2']);
    this.moveBy('#544-g-f-zz-2', -12, 26, 0.5);
    this.scaleTo('#544-g-f-zz-2', 0.24, 0.5);
    yield 1;
    this.hush('nainai');
    this.loop('granny', 'sorry');
    this.speak('girl', 'level5018.sound3');
  }
}
