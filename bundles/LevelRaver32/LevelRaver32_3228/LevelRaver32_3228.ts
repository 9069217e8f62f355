import { type Drag, LevelMate7, level } from 'Script/Game/Level/matching/LevelMate7';
import { mateOf } from 'Script/Game/Level/matching/LevelMateBase';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import type { ToolMate } from 'Script/Game/Tool/ToolMate';
import { type Node, type Story, tween } from 'engine';

interface Step {
  work(): Story;
  /** Other cosmetics, by their number. What is closed before its turn can't be made up for. */
  opens?: number[];
  closes?: number[];
}

const faceMask = 6;
const dress = 14;
/** What has caught in her hair. */
const leftovers = ['spoon', 'fishbone', 'noodles'];
/** Too late to wash her hair or her face. */
const washing = [1, 3];
const zones = (pairs: number[] = []) => pairs.map((pair) => `1_${pair}Connector`);

/** Ten years of scrubbing pots, and he takes somebody else to the ball. Today she polishes herself. */
@level('LevelRaver32_3228')
export class LevelRaver32_3228 extends LevelMate7 {
  override traps = ['answer1_5'];
  override dragScaleByTouch = 1.3;
  useNum = 0;
  /** How many of the five things before the face mask are done. */
  mianmoNum = 0;
  /** She uses one thing after the other; the next may be brought while she is busy. */
  private readonly brought: Story[] = [];

  private readonly steps: Record<number, Step> = {
    1: { work: this.shampoo, opens: [2] },
    2: { work: this.hairBand, opens: [3], closes: [1] },
    3: { work: this.cleanser, closes: [1] },
    4: { work: this.needle, opens: [5], closes: washing },
    5: { work: this.clamp, closes: [1, 2, 3] },
    // By now the washing is done, and the make-up may come in any order.
    6: { work: this.faceMask, opens: [7, 8, 9, 10, 11, 12, 13] },
    7: { work: this.lenses },
    8: { work: this.foundation },
    9: { work: this.browPencil },
    10: { work: this.curler },
    11: { work: this.eyeShadow },
    12: { work: this.lipstick },
    13: { work: this.blush },
  };

  override startGame() {
    for (const leftover of leftovers) this.onceClick(leftover, () => this.play(this.pickOut(leftover)));
    bindTryAgain(this);
    this.play(this.quarrel());
  }

  /** Everybody begins with these. It is no step, but it feels like one. */
  private *pickOut(leftover: string) {
    this.hide(`${leftover}3`);
    this.playSoundAsync('~pullOut');
    yield this.moveBy(leftover, 0, 40, 0.15);
    this.turnTo(leftover, 200, 0.6);
    yield this.moveBy(leftover, 0, -900, 0.6);
    this.hide(leftover);
  }

  *quarrel() {
    yield* this.talk(['manSay', 'level3228.sound4'], ['woman2Say', 'level3228.sound3'], ['manSay', 'level3228.sound2']);
    this.show('loveSp');
    yield this.speak('womanSay', 'level3228.sound1');
    yield* this.changeScene(() => this.swap('sceen1', ['sceen2', 'dragScrollView']));
  }

  /** It ends the washing, which isn't done. */
  private comesTooEarly({ pairIndex }: ToolMate): boolean {
    return zones(this.steps[pairIndex]?.closes).some((place) => this.isAwaited(place));
  }

  protected override praise(mate: ToolMate) {
    if (!this.comesTooEarly(mate)) super.praise(mate);
  }

  override doMatch(mate: ToolMate) {
    const { pairIndex } = mate;
    if (pairIndex === dress) return this.show('dressReady');
    const step = this.steps[pairIndex];
    const isTooEarly = this.comesTooEarly(mate);
    if (isTooEarly) this.show('again');
    this.swap(zones(step.closes), zones(step.opens));
    this.useNum++;
    if (pairIndex < faceMask) this.first5AddNum();
    if (!this.checkAllConnector()) {
      // Only the dress is still to come.
      this.decide(this.useNum + 1 >= dress);
      this.show('blockEvent');
    }
    if (this.brought.push(this.treat(step, isTooEarly)) === 1) this.play(this.useAll());
  }

  /** What doesn't fit, here or now, makes her wonder. */
  override checkIsMatch(event: Drag, connector: Node) {
    if (super.checkIsMatch(event, connector)) return true;
    this.playSoundAsync('~oh');
    this.play(this.showFor('doubt', 1.5));
    const objection = this.objectionTo(mateOf(event)?.pairIndex ?? 0);
    const isOnHer = !this.isShown(connector) && this.checkInRect(event.location, connector);
    if (objection && isOnHer && !this.isShown('again')) this.subtitle(`level3228.${objection}`);
    return false;
  }

  /** What has to come first. */
  private objectionTo(pair: number) {
    if (pair === 2 || pair === 3) return this.isAwaited('1_1Connector') ? 'addedNest' : 'addedHair';
    return pair >= faceMask ? 'addedSkin' : undefined;
  }

  first5AddNum() {
    if (++this.mianmoNum >= 5) this.show(zones([faceMask]));
  }

  /** Whether any cosmetic on the strip can still be used. */
  checkAllConnector() {
    return Object.keys(this.steps).some((pair) => this.nodeOf(`answer1_${pair}`).parent?.active && this.isShown(`1_${pair}Connector`));
  }

  private *useAll() {
    for (; this.brought.length; this.brought.shift()) yield* this.brought[0];
    if (this.isDecided) yield* this.checkUseNum();
  }

  private *treat({ work }: Step, isTooEarly: boolean) {
    yield* work.call(this);
    this.loop('lids', 'blinks');
    if (isTooEarly) yield* this.regret();
    else this.play(this.showFor('twinkle', 0.8));
  }

  private *regret() {
    this.show('doubt');
    yield this.subtitle('level3228.addedTooLate');
    this.hide('doubt');
  }

  // ---------------------------------------------------------------- washing

  *shampoo() {
    this.loop('lids', 'enjoys');
    // The sparrow moves out, to her shoulder.
    this.moveTo('sparrow', -226, -336, 0.6);
    yield* this.scaleAnim('xifashui1');
    yield* this.scaleAnim('xifashui2');
    this.playSound('~foam');
    this.show('paomo');
    yield 0.5;
    yield this.fadeTo('paomo', 0, 1);
    this.swap(['toufa1', 'toufa3'], ['toufa2', 'tou3']);
  }

  /** One squirt from the bottle. */
  private *scaleAnim(name: string) {
    const [bottle, pressed, drop] = this.nodeOf(name).children;
    drop.scale = 0;
    this.show([name, drop]);
    yield 0.5;
    [bottle.opacity, pressed.opacity] = [0, 255];
    this.playSoundAsync('~squeeze');
    yield this.scaleTo(drop, 1, 0.5);
    [bottle.opacity, pressed.opacity] = [255, 0];
    yield 0.5;
    this.hide(name);
  }

  *hairBand() {
    yield* this.dab('faku', [0, 60], 1);
    this.swap('toufa2', 'fajiaD');
  }

  *cleanser() {
    this.loop('lids', 'enjoys');
    yield* this.showFor('paopaoSp', 1);
    this.swap(['face1', 'zang3', 'sulk'], 'smile');
    this.playSound('~foam');
  }

  // ---------------------------------------------------------------- her skin

  *needle() {
    this.swap('dd1', 'dd2');
    this.loop('lids', 'winces');
    for (const [i, spot] of this.nodeOf('ddBai').children.entries()) {
      this.play(this.prick(`fenciSp${i + 1}`, spot));
      yield 0.5;
    }
  }

  private *prick(needle: string, spot: Node) {
    this.playSound('~pop');
    yield* this.useOnce(needle);
    spot.opacity = 255;
  }

  *clamp() {
    this.loop('lids', 'winces');
    for (const [i, spot] of this.nodeOf('ddBai').children.entries()) {
      this.hide(spot);
      this.playSound('~pullOut');
      this.play(this.useOnce(`xbjSp${i + 1}`));
      yield 1.5;
    }
    yield 0.5;
  }

  *faceMask() {
    this.show('mianmo0');
    yield this.moveTo('mianmo0', -100, 100, 0.5);
    yield this.moveTo('mianmo0', 110, -120, 0.5);
    this.hide('mianmo0');
    yield* this.showFor('mianmoD', 1);
    this.hide(['dd2', 'dd3']);
  }

  // ---------------------------------------------------------------- make-up

  *lenses() {
    this.show('meitong');
    this.playSound('~sparkle');
    yield this.scaleTo('meitong', 1.2, 0.2);
    yield this.scaleTo('meitong', 0.8, 0.2);
    yield this.fadeTo('meitong', 0, 0.5);
    this.swap('meitong3', 'meitongD');
  }

  *foundation() {
    this.show('jingzi');
    this.playSound('~rub');
    this.loop('lids', 'enjoys');
    yield* this.dab('qidian', [-100, 0], 3);
    this.swap(['jingzi', 'tou1', 'face3-1'], 'tou2');
  }

  *browPencil() {
    for (const pencil of this.nodeOf('meibiAll').children) yield* this.dab(pencil, [60, 0], 3, '~pencil');
    this.swap(['meimao1', 'meimao3-1'], ['meimao', 'meimao3-2']);
  }

  *curler() {
    for (const curler of this.nodeOf('jiemaojiaAll').children) yield* this.putOn(curler, 0.5, '~scissors');
    this.show('jiemao');
  }

  *eyeShadow() {
    this.loop('lids', 'enjoys');
    yield* this.putOn('huayanying', 1, '~wipe');
    this.show('yanying');
  }

  *lipstick() {
    yield* this.showFor('kouhong', 1);
    this.swap('zui1', 'kouhongD');
    this.speaker('womanSay').sayNode = this.nodeOf('kouhong3-2');
  }

  *blush() {
    this.show('saihongzhuang');
    for (const brush of ['shb1', 'shb2']) yield* this.putOn(brush, 0.5, '~wipe');
    this.swap('saihongzhuang', ['saihong', 'saihong3']);
  }

  // ---------------------------------------------------------------- how tools move

  private *putOn(tool: string | Node, seconds: number, sound: string) {
    this.playSoundAsync(sound);
    yield* this.showFor(tool, seconds);
  }

  private *useOnce(figure: string) {
    this.show(figure);
    yield this.animate(figure, 'animation');
    this.hide(figure);
  }

  private *dab(tool: string | Node, [x, y]: readonly [number, number], times: number, sound?: string) {
    this.show(tool);
    for (let i = 0; i < times; i++) {
      yield this.moveBy(tool, x, y, 0.2);
      if (sound) this.playSound(sound);
      yield this.moveBy(tool, -x, -y, 0.2);
    }
    this.hide(tool);
  }

  // ---------------------------------------------------------------- back in the kitchen

  /** The dress comes last, however far she has got. */
  checkUseNum() {
    this.swap(['cloth1', 'dressReady'], 'cloth2');
    this.playSoundAsync('~right');
    return ++this.useNum >= dress ? this.winAnimation() : this.failAnimation();
  }

  private backToTheKitchen(change: () => void) {
    return this.changeScene(() => {
      this.swap(['sceen2', 'dragScrollView', 'blockEvent', 'woman1'], 'sceen1');
      change();
    });
  }

  *winAnimation() {
    this.loop('sparrow', 'cheers');
    yield* this.backToTheKitchen(() => this.show(['pinru', 'limelight', 'glitter']));
    const husband = this.skeleton('zhuan');
    // He stands as if struck, at the first moment of his twirl.
    const twirl = this.animate('zhuan', 'animation2');
    husband.paused = true;
    this.show('zhuan.zui');
    this.loop('partner', 'gapes');
    yield this.speak('manSay', 'level3228.sound6');

    this.after(this.speak('womanSay', 'level3228.sound5'), () => this.gameVictory(1));
    this.after(this.animate('pinru', 'animation3'), () => this.loop('pinru', 'animation2'));
    yield 0.5;
    this.hide('loveSp');
    husband.paused = false;
    this.playSoundAsync('~whoosh');
    yield twirl;
    this.swap('zhuan', 'dishwasher');
    this.playSoundAsync('~scrub');
  }

  *failAnimation() {
    yield* this.backToTheKitchen(() => {
      // Her head shows how far she has got.
      this.nodeOf('herHead').parent = this.nodeOf('halfDone');
      this.show('woman2');
    });
    this.after(this.animate('zhuan', 'animation3'), () => this.loop('zhuan', 'animation'));
    this.playSoundAsync('~sneeze');
    tween(this.nodeOf('woman2'))
      .repeat(10, tween().by(0.2, { angle: 360 }))
      .start();
    this.moveBy('woman2', -1000, 300, 1);
    yield this.speak('manSay', 'level3228.sound7');
    this.gameFail();
  }
}
