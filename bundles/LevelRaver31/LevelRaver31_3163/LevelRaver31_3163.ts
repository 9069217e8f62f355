import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { type ActionEntry, type Drag, LevelProgressCounter, level } from 'Script/Game/Level';
import type { Size } from 'engine';

const guard = ['quantouLeft1_1', 'quantouRight1_1'];
const leftPunch = ['quantouLeft1_2', 'quantouRight1_1'];
const rightPunch = ['quantouLeft1_1', 'quantouRight1_2'];
const stains = ['black1', 'black2', 'blackFace', 'blackCloth2', 'inkPrints'];
/** What can cost the level isn't taken beside her. */
const closer = { width: -130, height: -70 };
const lifebelt = ['whiteDuzirou1', 'whiteDuzirou2'];

/** The Fishmonger of the Year gets her prize tonight. She is still in her woollies, inky, smelly and stuck in a lifebelt. */
@level('LevelRaver31_3163')
export class LevelRaver31_3163 extends LevelProgressCounter {
  override actionConfig: Record<string, ActionEntry> = {
    Boxing: { tipIndex: 0 },
    Filter: { tipIndex: 1, soundName: 'level3163.sound4', showNodeArr: ['goodFace1', 'goodFace2'], hideNodeArr: ['woman2'] },
    Cat: { tipIndex: 2 },
    Wool: { tipIndex: 3, soundName: 'level3163.sound7', showNodeArr: ['hair1'], hideNodeArr: ['bodyHair'] },
    Curls: { tipIndex: 4, item: 'juanfa', needs: 'Wool', soundName: 'level3163.sound8', showNodeArr: ['hairJuan'] },
    Powder: { tipIndex: 5, item: 'piaobaifen', soundName: 'level3163.sound9', showNodeArr: ['suds'], hideNodeArr: stains },
    Corset: { tipIndex: 6, item: 'shuyao', soundName: 'level3163.sound10', showNodeArr: ['laced2', 'spareBelt'], hideNodeArr: lifebelt },
    Dress: { tipIndex: 7, showNodeArr: ['bodyCloth2'] },
  };
  override totalNum = 8;
  override traps = ['tvOpenClickNode', 'dress', 'huazhuang'];
  quantaoOnHand = false;
  /** These two are set when the work is finished, not when it begins. */
  isHuazhuang = false;
  catIsWash = false;
  private isLost = false;
  private letTouch = () => {};

  override startGame() {
    this.orderDrawing();
    for (const entry of Object.values(this.actionConfig)) entry.sayName = 'womanSay';
    this.speak('womanSay', 'level3163.sound1');
    this.initClickNode();
    this.giveItemsTo('womanConnector');
    this.play(this.catAnim());
  }

  initClickNode() {
    this.onceClick('cabinetClickNode', () => this.open({ show: ['#m1', 'piaobaifen'] }));
    this.onClick('sd1', () => this.quantaoOnHand && this.takesActions() && this.box());
    this.onceClick('tvOpenClickNode', () => this.takesActions() && this.play(this.watchTelevision()));
    this.nodeOf('tugNode').on('touchstart', this.refuseTug, this);
    this.onTapOrPull('fishNode', () => this.isShown('bodyHair') && this.callCat(), false);
    for (const whiff of this.nodeOf('whiffs').children) this.onTapOrPull(whiff, () => this.callCat(), false);
  }

  /** Fish and smell can't be carried to the cat: it has to come to them. */
  private callCat() {
    if (this.takesActions() && !this.isDone('Cat')) this.speak('womanSay', 'level3163.addedFresh');
  }

  /** Whoever would undress her by hand learns what keeps her in her things. */
  private refuseTug() {
    if (!this.takesActions() || this.isDone('Dress')) return;
    if (!this.isDone('Boxing')) this.speak('womanSay', 'level3163.addedCold');
    else if (this.isShown('body2') && !this.isDone('Corset')) this.speak('womanSay', 'level3163.addedStuck');
  }

  private given(drag: Drag, extra?: Size): boolean {
    return this.takesActions() && this.droppedOn(drag, 'womanConnector', extra);
  }

  /** The first thing that works cheers her up. */
  override actionSpoken() {
    this.swap(['worried', 'cheered'], this.isHuazhuang ? [] : 'cheered');
  }

  *yanAnim(x: number, y: number, scale = 3) {
    this.calm('#peng');
    Object.assign(this.nodeOf('#peng'), { x, y, scale: 0, opacity: 255, active: true });
    yield this.scaleTo('#peng', scale, 0.5);
    this.fadeTo('#peng', 0, 0.5);
  }

  // ---------------------------------------------------------------- boxing

  quantaoEnd(drag: Drag) {
    const isOnBag = this.takesActions() && this.droppedOn(drag, 'sd1');
    if (!isOnBag && !this.given(drag)) return;
    this.playSoundAsync('~pullOut');
    this.swap(['quantao', 'whiteHand1'], guard);
    this.quantaoOnHand = true;
  }

  sd1End(drag: Drag) {
    if (!this.given(drag)) return;
    if (this.quantaoOnHand) this.box();
    else this.speak('womanSay', 'level3163.addedBare');
  }

  private box() {
    if (this.isDone('Boxing')) return;
    this.actionBegin('Boxing');
    this.swap('sd1', 'sd2');
    this.play(this.heatAnim());
    this.speak('womanSay', 'level3163.sound5');
    this.after(2, () => this.actionFinish('Boxing'));
  }

  *heatAnim() {
    for (let punch = 0; punch < 12; punch++) {
      this.swap([...leftPunch, ...rightPunch], punch % 2 ? rightPunch : leftPunch);
      this.playSoundAsync('~punch');
      yield 0.2;
    }
    this.swap([...rightPunch, 'sd2'], 'whiteHand1');
    this.shedWoollies();
    yield* this.yanAnim(110, -20, 5);
  }

  private shedWoollies() {
    this.swap(['body1', 'scarf', 'laced1'], 'body2');
  }

  // ---------------------------------------------------------------- face, hair and clothes

  phoneEnd(drag: Drag) {
    if (!this.given(drag)) return;
    this.swap('phone', 'phoneDetail');
    this.onceClick('phoneDetail', () => this.play(this.applyFilter()));
  }

  *applyFilter() {
    this.actionBegin('Filter');
    this.swap('phoneDetail', 'woman2');
    this.nodeOf('woman2').opacity = 0;
    yield this.fadeTo('woman2', 255, 1) + 1;
    if (this.isLost) return;
    this.isHuazhuang = true;
    this.playSoundAsync('~wow');
    this.actionFinish('Filter');
    yield* this.yanAnim(110, 250);
  }

  maoxianEnd(drag: Drag) {
    if (this.given(drag)) this.play(this.knit());
  }

  *knit() {
    this.pin('maoxian');
    this.actionFinish('Wool');
    yield this.moveTo('maoxian', 110, 350, 0.5);
    this.swing('zhen', 16, 0.08);
    yield 1;
    this.hide('maoxian');
  }

  juanfaMissed(drag: Drag) {
    if (this.given(drag)) this.speak('womanSay', 'level3163.addedShort');
  }

  piaobaifenGiven() {
    this.playSoundAsync('~foam');
    this.fadeTo('suds', 0, 1.5);
  }

  shuyaoGiven() {
    this.playSoundAsync('~boing');
    if (this.isShown('body1')) this.show('laced1');
  }

  // ---------------------------------------------------------------- the cat

  /** It can't make out where the smell comes from. */
  *catAnim() {
    for (;;) {
      yield 1;
      this.nodeOf('catzhuan').scaleX *= -1;
    }
  }

  cat1End(drag: Drag) {
    if (this.given(drag)) this.play(this.lickClean());
  }

  *lickClean() {
    this.actionBegin('Cat');
    this.swap('cat1', 'catWash');
    this.playSoundAsync('~catMeow');
    this.speak('womanSay', 'level3163.sound6');
    this.fadeTo('chouqi', 0, 4);
    yield* this.lick(-100);
    const cat = this.nodeOf('catWash');
    cat.x += 200;
    cat.scaleX = -1;
    yield* this.lick(100);
    this.swap('catWash', 'cat1');
    this.pin('cat1');
    this.loop('catzhuan', 'full');
    if (this.isLost) return;
    this.catIsWash = true;
    this.actionFinish('Cat');
  }

  private *lick(up: number) {
    for (const way of [up, -up]) {
      yield 0.5;
      this.playSoundAsync('~lick');
      yield this.moveBy('catWash', 0, way, 0.5);
    }
  }

  // ---------------------------------------------------------------- the dress

  dressEnd(drag: Drag) {
    const regret = this.tooEarly();
    // The gloves hang half before her.
    if (!this.given(drag, regret ? closer : undefined) || this.droppedOn(drag, 'quantao')) return;
    this.hide('dress');
    if (!this.isDone('Boxing')) return this.play(this.tear(['bodyCloth1'], 'level3163.sound11'));
    this.shedWoollies();
    if (regret) this.play(this.tear(['bodyCloth2', 'cloth2Open'], regret));
    else this.actionFinish('Dress');
  }

  /** Why the dress would not last yet. */
  private tooEarly(): string | undefined {
    if (!this.isDone('Boxing') || !this.isDone('Corset')) return 'level3163.sound11';
    if (!this.catIsWash) return 'level3163.sound12';
    return this.isHuazhuang ? undefined : 'level3163.sound13';
  }

  override secondsToEnding() {
    return 0;
  }

  override allActionsDone() {
    this.play(this.gala());
  }

  *gala() {
    this.playSoundAsync('~romance');
    yield this.showBlackNode();
    this.playSoundAsync('~wow');
    this.playSoundAsync('~sparkle');
    this.swap(['woman', 'womanSay'], 'gameEnd');
    this.hideBlackNode();
    this.toAndFro('#a2', { opacity: 0 }, { opacity: 255 }, 0.2);
    yield 3;
    this.gameVictory();
  }

  // ---------------------------------------------------------------- three ways to miss the gala

  private doom() {
    this.isLost = true;
    this.decide();
    this.hide('phoneDetail');
    this.letTouch = ShieldingLayer.show();
  }

  private *loseWith(line: string) {
    yield this.speak('womanSay', line);
    this.letTouch();
    this.gameFail();
  }

  *tear(rags: string[], line: string) {
    this.doom();
    this.playSoundAsync('~rip');
    this.swap(['faces', 'laced1'], [...rags, 'cry']);
    yield* this.loseWith(line);
  }

  huazhuangEnd(drag: Drag) {
    if (this.given(drag, closer)) this.play(this.paintFace());
  }

  *paintFace() {
    this.doom();
    this.swap('huazhuang', 'shuazi');
    this.playSoundAsync('~scrub');
    yield 0.5;
    this.hide('shuazi');
    yield* this.yanAnim(110, 250);
    this.swap(['faces', 'goodFace2'], ['badFace1', 'badFace2']);
    yield 1;
    yield* this.loseWith('level3163.sound14');
  }

  *watchTelevision() {
    this.doom();
    this.show('tvOpen');
    this.manAnim();
    yield 1;
    this.swap('faces', 'loveEye');
    yield this.subtitle('level3163.sound3');
    yield* this.loseWith('level3163.sound2');
  }

  manAnim() {
    this.show('allMan');
    for (const [i, man] of this.nodeOf('allMan').children.entries()) {
      man.opacity = 0;
      this.after(i * 0.5, () => this.fadeTo(man, 255, 0.5));
    }
  }
}
