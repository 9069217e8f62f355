import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import { type Playing, type Point, PolygonCollider, pointInPolygon, type Story, type TouchEvent } from 'engine';
import { actionConfig, type Step } from './steps';

const woodpecker = '~woodpecker';
/** She and the leopard start close to us, and are smaller on the bridge. */
const farOff = 0.72;
/** Her box leaves room for a run, and doesn't shrink with her. */
const ofHerBox = { width: -110, height: -120 };
/** What she thinks of each axe for the dead tree. */
const choppingWith: Record<string, string | undefined> = {
  CopperAxe: 'level4075.added1',
  GoldAxe: 'level4075.added2',
  SilverAxe: 'level4075.added2',
};

/** A leopard is after her cough syrup, and the bridge has no planks. Anything will do for one, or anybody. */
@level('LevelRaver40_4075')
export class LevelRaver40_4075 extends LevelActionTable {
  override actionConfig = actionConfig();
  /** What is still awaited; the bridge is judged when nothing is. */
  articleExistArr = new Set(Object.keys(this.actionConfig));
  articleNum = 0;
  articleMax = 12;
  override totalNum = 13; // the steps and the syrup
  /** Where the newest step lies, and half its height. */
  currentX = -110;
  currentY = -180;
  addPrevNum = 0;
  disScaleY = 0.42;
  disScaleX = 0.65;
  isCrocodile = false;
  isPipeline = false;
  /** The crocodile's snout reaches under the ropes: a tap on it is no drop. */
  override leastCarry = 50;
  override traps = ['leopardAll', 'crocodileAll1', 'birdNode', 'copperAxe', 'shovel'];
  private walk: Playing | undefined;

  override startGame() {
    this.orderDrawing();
    this.speak('girlSay', 'level4075.sound14');
    this.giveItemsTo('bridgeAll', 'girlSay');
    this.onceClick('#c2', () => this.open({ hide: '#c2', show: ['#c1', 'noodle'] }));
    this.onceClick('leopardAll', () => {
      if (!this.isDecided && this.articleNum < this.articleMax) this.play(this.gameWaitFail(this.pounce(), 'addedPoked'));
    });
    this.onTapOrPull('roofSign', () => this.playSaySound('level4075.addedSign', 'girlSay'));
    this.listenToMan();
    bindTryAgain(this);

    this.toAndFro('#1', { opacity: 255 }, { opacity: 0 }, 1);
    this.toAndFro('#2', { opacity: 0 }, { opacity: 255 }, 1);
    this.pulse('#xuanwo', 1.2, 1);
    this.bob('#chuang1', 2, 0.5);
    for (const light of ['light1', 'light2']) this.keepTurning(light, 0.5);
  }

  // ---------------------------------------------------------------- the bridge

  override droppedOn(drag: Drag, zone: string) {
    return super.droppedOn(drag, zone) && (zone !== 'bridgeAll' || this.getIsClickBridge(drag));
  }

  getIsClickBridge({ currentTarget: thing, location }: Drag) {
    if (this.isDecided) return false;
    // Nobody has laid down for good what has only been pushed to the edge.
    if (this.isTrap(thing)) return [-70, 70].every((by) => this.isBetweenRopes({ x: location.x + by, y: location.y }));
    // Where she stands, the next step is wanted. In the end that is beyond the ropes.
    return (this.articleNum > 0 && this.checkInRect(location, 'girlSpine', ofHerBox)) || this.isBetweenRopes(location);
  }

  /** Prepared, it can do no harm any more. */
  private disarm(thing: string) {
    this.traps = this.traps.filter((trap) => trap !== thing);
  }

  private isBetweenRopes(location: Point) {
    const bridge = this.nodeOf('bridgeAll');
    return pointInPolygon(bridge.toLocal(location), bridge.getComponent(PolygonCollider)?.points ?? []);
  }

  /** Up there the top bar would press her usual bubble onto her face. */
  override playSaySound(line?: string, speaker?: string): number {
    const isHigh = speaker === 'girlSay' && this.articleNum >= this.articleMax - 1;
    return super.playSaySound(line, isHigh ? 'girlSayAcross' : speaker);
  }

  override actionSpoken(entry: ActionEntry, line: number) {
    const { articleName, removeArticleNameArr = [] } = entry as Step;
    this.lay(articleName);
    for (const name of this.articleExistArr) {
      if (this.isDone(name) || removeArticleNameArr.includes(name)) this.articleExistArr.delete(name);
    }
    this.walk?.stop();
    this.walk = this.play(this.stepUp());
    // The bridge can't reach the far bank any more.
    if (entry.warns) this.show('again');
    if (this.articleExistArr.size) return;
    if (this.articleNum >= this.articleMax) this.after(line, () => this.play(this.gameVictoryTween()));
    else {
      this.decide();
      this.after(line, () => this.play(this.gameWaitFail(this.pounce(), this.isDone('CopperAxe') ? 'addedNoGold' : 'addedNoPipe')));
    }
  }

  /** Each step lies behind the one before, higher and further right. */
  private lay(name: string) {
    const step = this.nodeOf(name);
    const rise = this.articleNum ? (this.addPrevNum + step.height / 2) * this.disScaleY : 0;
    this.addPrevNum = step.height / 2;
    this.currentY += rise;
    this.currentX += rise * this.disScaleX;
    step.setPosition(this.currentX, this.currentY);
    step.zIndex = this.nodeOf('bridgeArticle').children.length - this.articleNum++;
    this.show(step);
  }

  private *stepUp() {
    this.calm('girlAll');
    this.loop('girlSpine', 'animation2');
    this.scaleTo('girlAll', farOff * (1 - 0.015 * this.articleNum), 0.5);
    yield this.moveTo('girlAll', this.currentX + 50, this.currentY - 10, 0.5);
    this.loop('girlSpine', 'animation');
    this.adjustPos('syrupGirl', 'syrup');
  }

  // ---------------------------------------------------------------- what has to be prepared

  stoneEnd(drag: Drag) {
    if (!super.droppedOn(drag, 'crocodileAll1', { x: 60, y: 60 })) return;
    this.playSoundAsync('~knockOut');
    this.swap('stone', 'stars');
    this.isCrocodile = true;
    this.disarm('crocodileAll1');
    this.loop('crocodileSpine', 'animation2');
  }

  crocodileAll1End(drag: Drag) {
    if (!this.droppedOn(drag, 'bridgeAll')) return;
    this.hide('crocodileAll1');
    if (this.isCrocodile) return this.actionFinish('Crocodile');
    this.show('crocodileAll2');
    this.play(this.gameWaitFail(this.maul(), 'addedAwake'));
  }

  /** A tap makes him talk, a long push downwards lays him flat. */
  private listenToMan() {
    const man = this.nodeOf('manAll1');
    const pushed = ({ location, startLocation }: TouchEvent) => {
      if (startLocation.y - location.y <= 100 || !man.active) return;
      this.hush('manSay');
      this.swap(man, 'manAll2');
      this.speak('girlSay', 'level4075.sound15');
    };
    const lifted = ({ location: { x, y }, startLocation: from }: TouchEvent) => {
      if (man.active && Math.hypot(x - from.x, y - from.y) < 10) this.speak('manSay', 'level4075.sound16');
    };
    man.on('touchmove', pushed, this);
    man.on('touchend', lifted, this);
    man.on('touchcancel', (event) => this.carryMan(event), this);
  }

  /** Who has pulled him all the way to the bridge, not just down, has brought him there. */
  private carryMan({ location, startLocation, isInterrupted }: TouchEvent) {
    const isCarried =
      !isInterrupted && Math.hypot(location.x - startLocation.x, location.y - startLocation.y) > 200 && this.isBetweenRopes(location);
    if (!isCarried || this.isDecided || !this.isShown('manAll2')) return;
    this.hide('manAll2');
    this.manAll2Given();
    this.act('Man');
  }

  /** He speaks from where he is about to lie. */
  manAll2Given() {
    this.hush('girlSay');
    this.nodeOf('bridgeMan').setPosition(this.currentX - 70, this.currentY + 70);
  }

  /** Before the pipe is dug up it is a trap. */
  shovelGiven() {
    if (this.isPipeline) return;
    Object.assign(this.actionConfig.Shovel, { warns: true, soundName: 'level4075.addedShovel', removeArticleNameArr: ['Pipeline'] });
  }

  override droppedElsewhere(drag: Drag, action: string) {
    if (action === 'CopperAxe' && this.droppedOn(drag, '#xuanwo')) this.play(this.summon());
    else if (action === 'Shovel' && !this.isPipeline && this.checkInRect(drag.location, 'holeNode')) this.play(this.dig());
    else {
      const line = choppingWith[action];
      // Her bubble would lie over the axes.
      if (line && this.droppedOn(drag, 'treeNode')) this.subtitle(line);
      return false;
    }
    return true;
  }

  private *summon() {
    this.articleExistArr.delete('CopperAxe');
    this.hide('copperAxe');
    this.playSoundAsync('~splash');
    this.playSoundAsync('~transformation');
    yield this.scaleTo('immortalAll', 1, 0.2);
    this.show(['goldAxe', 'silverAxe']);
  }

  private *dig() {
    this.pin('shovel');
    this.nodeOf('shovel').angle = 10;
    this.nodeOf('shovel').setPosition(105, -335);
    for (let spadeful = 0; spadeful < 3; spadeful++) {
      this.playSoundAsync('~dig');
      yield this.moveTo('shovel', 125, -355, 0.2);
      yield this.moveTo('shovel', 105, -335, 0.2);
    }
    const shovel = this.drag('shovel');
    shovel.isDrag = shovel.isBack = true;
    shovel.back();
    this.swap('crack', ['holeNode', 'pipeline']);
    this.isPipeline = true;
    this.disarm('shovel');
  }

  birdNodeEnd(drag: Drag) {
    if (this.droppedOn(drag, 'bridgeAll')) this.play(this.gameWaitFail(this.birdTween2(), 'addedPecked'));
    else if (this.droppedOn(drag, 'treeNode')) this.play(this.fell());
  }

  *birdTween(x: number, y: number) {
    this.pin('birdNode');
    this.nodeOf('birdNode').zIndex = this.drag('birdNode').zIndex;
    this.playSoundAsync(woodpecker);
    this.nodeOf('birdNode').setPosition(x, y);
    this.loop('birdSpine', 'animation');
    yield 2;
    this.hide('birdNode');
    this.stopAudioAsync(woodpecker);
  }

  private *fell() {
    yield* this.birdTween(-325, 10);
    this.swap('treeNode', 'wood');
  }

  // ---------------------------------------------------------------- the far bank

  *gameVictoryTween() {
    yield this.moveTo('girlAll', 190, 220, 0.2);
    this.adjustPos('syrupGirl', 'syrup');
    this.nodeOf('leopardSpine').angle = 0;
    this.speak('girlSayAcross', 'level4075.sound17');
    // Her arm would lie across its mouth.
    this.nodeOf('leopardAll').zIndex = this.nodeOf('girlAll').zIndex + 1;
    yield* this.prowl(60, 160, 2);
    this.show('leopardConnector');
  }

  private *prowl(x: number, y: number, seconds: number) {
    this.loop('leopardSpine', 'animation');
    this.scaleTo('leopardAll', farOff, seconds);
    yield this.moveTo('leopardAll', x, y, seconds);
    this.loop('leopardSpine', 'animation3');
  }

  syrupStart = () => this.liftOff('syrup', 'girlSpine.mz_1');

  syrupEnd(drag: Drag) {
    if (this.droppedOn(drag, 'leopardConnector')) return this.play(this.gameWaitVictory());
    this.putBack('syrup', 'girlSpine.mz_1');
    if (this.isDecided || !this.droppedOn(drag, 'leopardAll')) return;
    this.playSaySound(this.articleNum < this.articleMax ? 'level4075.addedTooNear' : 'level4075.addedWalking', 'girlSay');
  }

  *gameWaitVictory() {
    GameData.pushStepTips(11);
    this.addProgressNumNode(++this.oneNum);
    this.gameVictory(3);
    this.hush('girlSayAcross');
    this.swap('syrup', 'smokeSpine');
    this.playSoundAsync('~transformation');
    this.animate('smokeSpine', 'animation');
    yield 0.5;
    this.swap('leopardAll', 'catAll');
    this.fadeTo('sunburst', 255, 0.4);
    this.playSoundAsync('~catMeow');
    this.loop('girlSpine', 'smitten');
    yield 0.8;
    this.show('queue');
  }

  // ---------------------------------------------------------------- three ways to get wet

  *gameWaitFail(mishap: Story, regret: string) {
    this.decide();
    this.showMask();
    for (const speaker of ['girlSay', 'girlSayAcross']) this.hush(speaker);
    yield* mishap;
    yield this.subtitle(`level4075.${regret}`);
    this.hideMask();
    this.gameFail();
  }

  /** The claws swipe where she stood; she has leapt into the whirlpool. */
  private *maul() {
    this.playSoundAsync('~roar');
    const { x, y } = this.nodeOf('girlAll');
    this.nodeOf('#zhuahen').setPosition(x, y + 130);
    this.walk?.stop();
    this.calm('girlAll');
    this.glide('girlAll', 0.4, { x: 200, y: -40, angle: -150, scaleX: 0.4, scaleY: 0.4 });
    yield this.scaleTo('#zhuahen', 1, 0.5);
    this.swap(['girlAll', '#zhuahen', 'immortalAll'], 'soaked');
    this.playSoundAsync('~splash');
  }

  private *pounce() {
    const { x, y } = this.nodeOf('girlAll');
    yield* this.prowl(x - 179, y + 21, 1);
    this.loop('leopardSpine', 'idle');
    yield* this.maul();
  }

  *birdTween2() {
    // It turns to the rope.
    this.nodeOf('birdSpine').scaleX = -1;
    this.nodeOf('birdSpine').x = -28;
    yield* this.birdTween(150, -20);
    this.playSoundAsync('~splash');
    this.swap('#qiao', ['#qiao1', '#qiao2']);
    this.turnTo('#qiao1', 20, 0.2);
    this.turnTo('#qiao2', -20, 0.2);
    const sunk = { scaleX: 0, scaleY: 0 };
    for (const step of this.nodeOf('bridgeArticle').children) this.glide(step, Math.hypot(step.x, step.y) / 500, { x: 0, y: 0, ...sunk });
    this.glide('girlAll', 0.5, { x: 45, y: -45, angle: -720, ...sunk });
    this.playSoundAsync('~splash');
    yield 0.2;
    yield this.scaleTo('#algaeBloom', 0.5, 0.3) + 0.2;
    this.nodeOf('soaked').setPosition(20, -70);
    this.show('soaked');
    yield this.scaleTo('#algaeBloom', 0, 0.3);
  }
}
