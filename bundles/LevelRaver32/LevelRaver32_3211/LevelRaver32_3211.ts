import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelMate7, level } from 'Script/Game/Level/matching/LevelMate7';
import { mateOf } from 'Script/Game/Level/matching/LevelMateBase';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import type { ToolMate } from 'Script/Game/Tool/ToolMate';
import { log, type Node, type Playing, type Story, tween } from 'engine';

interface Step {
  /** What takes time is a story. */
  work(): unknown;
  /** Places of other materials. What is closed before its turn can't be made up for. */
  opens?: string[];
  closes?: string[];
  tip?: number;
  uncounted?: true;
  /** How he takes it, if not with a cheer. */
  reaction?: 'flinches' | 'winces';
}

const allSteps = 12;

/** His phone is at one per cent, and there is no socket in the whole valley. The cow is not going to move. */
@level('LevelRaver32_3211')
export class LevelRaver32_3211 extends LevelMate7 {
  override dragScaleByTouch = 1.3;
  useNum = 0;
  private reacting?: Playing;

  private readonly steps: Record<number, Step> = {
    1: { work: this.putOnHelmet, tip: 0 },
    2: { work: this.dig, tip: 1, reaction: 'flinches' },
    3: { work: this.layTiles, tip: 2, closes: ['1_2Connector'] },
    4: {
      work: this.raiseFrame,
      tip: 4,
      reaction: 'flinches',
      closes: ['1_2Connector'],
      opens: ['1_5Connector', '1_6Connector', '1_9Connector', '1_12Connector'],
    },
    5: { work: this.drill, reaction: 'winces' },
    6: { work: this.layBricks, opens: ['1_7Connector', '1_8Connector'] },
    7: { work: this.renderWalls, tip: 3 },
    8: { work: this.paint, tip: 5, closes: ['1_7Connector'] },
    9: { work: this.lightFurnace, tip: 6 },
    10: { work: this.raisePylon, tip: 7, reaction: 'flinches' },
    11: { work: this.layPipe, tip: 8 },
    12: { work: this.checkUseNum, tip: 9 },
    13: { work: this.mixCement, tip: 9, uncounted: true },
  };

  override startGame() {
    this.speak('manSay', 'level3211.sound1');
    this.onceClick('squatter', () => {
      this.speak('manSay', 'level3211.addedCow');
      this.play(this.startleCow());
    });
    bindTryAgain(this);
  }

  /** It closes a place that still waits for its material. */
  private comesTooEarly({ pairIndex }: ToolMate): boolean {
    return !!this.steps[pairIndex].closes?.some((place) => this.isAwaited(place));
  }

  protected override praise(mate: ToolMate) {
    if (!this.comesTooEarly(mate)) super.praise(mate);
  }

  override doMatch(mate: ToolMate) {
    const { work, opens = [], closes = [], tip, uncounted, reaction = 'cheers' } = this.steps[mate.pairIndex];
    if (tip !== undefined) GameData.pushStepTips(tip);
    if (!uncounted) this.useNum++;
    const isTooEarly = this.comesTooEarly(mate);
    this.swap(closes, opens);
    this.react(isTooEarly ? 'puzzled' : reaction);
    if (isTooEarly) {
      this.speak('manSay', 'level3211.addedSkipped');
      this.show('again');
    }
    const story = work.call(this);
    if (story) this.play(story as Story);
  }

  /** What doesn't fit, here or now, makes him wonder. */
  override checkIsMatch(event: Drag, connector: Node) {
    if (this.isDecided) return false;
    if (super.checkIsMatch(event, connector)) return true;
    this.react('puzzled');
    const pair = mateOf(event)?.pairIndex;
    if (pair === 13) this.speak('manSay', 'level3211.addedPowder');
    else if ((pair === 7 || pair === 8) && !this.isShown('zhuanfang')) this.speak('manSay', 'level3211.addedNoWall');
    return false;
  }

  private react(animation: string) {
    this.reacting?.stop();
    this.reacting = this.play(this.reactAndCalmDown(animation));
  }

  private *reactAndCalmDown(animation: string) {
    yield this.animate('worker', animation, 1.6);
    if (!this.isDecided) this.loop('worker', this.useNum ? 'proud' : 'idle');
  }

  // ---------------------------------------------------------------- the building work

  putOnHelmet() {
    this.show('worker.#toukui-1');
    this.speak('manSay', 'level3211.sound2');
  }

  *dig() {
    this.playSoundAsync('~engine');
    this.show('wajuejiSp');
    this.play(this.disturbMountain(1.5));
    this.glide('wajuejiSp', 2, { x: -400 });
    this.hide('pegs');
    this.fadeIn('zhuang', 0.5);
    this.play(this.startleCow());
    tween(this.nodeOf('cow')).to(0.3, { y: 240 }).delay(0.9).to(0.25, { y: 0 }).start();
    yield 1.3;
    yield this.fadeTo('wajuejiSp', 0, 0.2);
    this.hide('wajuejiSp');
  }

  layTiles() {
    this.playSoundAsync('~wallSmash');
    this.swap('pegs', 'diji');
  }

  /** It goes up with the cow on it. */
  raiseFrame() {
    this.playSoundAsync('~clang');
    this.swap('squatter', 'gangjingAll');
    this.glide('cowsPlace', 0.18, { y: 228 });
    return this.startleCow();
  }

  *drill() {
    this.playSoundAsync('~weld');
    this.show(['dzAll', 'dianzuan']);
    this.play(this.disturbMountain(3.5));
    for (const screw of this.nodeOf('dzAll').children) {
      yield this.moveTo('dianzuan', screw.x, screw.y, 0.25);
      this.show(screw);
      yield 0.625;
    }
    this.swap('dianzuan', 'earmuffs');
  }

  layBricks() {
    this.playSoundAsync('~wallSmash');
    this.show('zhuanfang');
  }

  *mixCement() {
    this.show('shuinifen');
    yield 0.5;
    this.swap('fullSack', 'emptiedSack');
    this.playSoundAsync('~scrape');
    yield this.fadeTo('shuinifen', 0, 0.5);
    yield this.scaleTo('shuini0', 1, 0.5);
    yield this.moveBy('shuini0', 0, -200, 0.5);
    this.nodeOf('shuini0').opacity = 0;
    this.playSoundAsync('~right');
    this.strip.add(this.nodeOf('answer1_7'));
  }

  renderWalls() {
    this.playSoundAsync('~scrape');
    this.swap('gangjingAll', 'shuini');
  }

  *paint() {
    this.fadeIn('youqi', 0.5);
    this.show(['fangwu', 'shua', 'cow.paint']);
    this.play(this.startleCow());
    for (const [x, y] of [
      [-150, -30],
      [-30, -70],
      [0, 0],
      [150, -70],
    ]) {
      this.playSoundAsync('~scrape');
      yield this.moveTo('shua', x, y, 0.5);
    }
    this.fadeTo('shua', 0, 0.5);
  }

  lightFurnace() {
    this.playSoundAsync('~fire');
    this.swap('dream', ['huodian', 'huodian2']);
  }

  /** The sheep stood in the wrong place, too. */
  raisePylon() {
    this.playSoundAsync('~clang');
    this.show('dianta');
    this.moveBy('sheep', 46, 116, 0.18);
  }

  /** A warm shower for the duck. */
  layPipe() {
    this.show(['shuiguan', 'shuiguan4']);
    this.moveBy('swimmer', 104, 0, 0.8);
    this.loop('duck', 'bathes');
    this.playSoundAsync('~duck');
  }

  private *startleCow() {
    this.playSoundAsync('~cow');
    yield this.animate('cow', 'startled', 1.5);
    if (!this.isDecided) this.loop('cow', 'chews');
  }

  private *disturbMountain(seconds: number) {
    yield this.animate('mountainFace', 'peeks', seconds);
    if (!this.isDecided) this.loop('mountainFace', 'snores');
  }

  // ---------------------------------------------------------------- the opening

  checkUseNum() {
    log.info('useNum', this.useNum);
    this.decide(this.useNum >= allSteps);
    this.hush('manSay');
    this.hide(['dragScrollView', 'dianzuan', 'shua']);
    return this.useNum >= allSteps ? this.winAnimation() : this.failAnimation();
  }

  *winAnimation() {
    this.show(['jiancai', 'glory']);
    this.animate('jiancai', 'animation');
    this.moveBy('door1', -35, 0, 0.5);
    this.moveBy('door2', 35, 0, 0.5);
    this.playSoundAsync('~cheering');
    yield 0.4;
    this.swap('worker.dying', ['worker.charging', 'power']);
    this.loop('worker', 'charged');
    this.loop('cow', 'dances');
    this.loop('mountainFace', 'beams');
    this.playSoundAsync('~charge');
    yield 1.6;
    this.gameVictory();
  }

  *failAnimation() {
    this.playSoundAsync('~explosion');
    this.show('baozha');
    yield this.scaleTo('baozha', 7, 0.5);
    this.fadeTo('baozha', 0, 0.5);
    this.swap(['man', 'dianzhanAll', 'shan1', 'shuiguan4', 'swimmer', 'sun', 'sheep'], ['fxAll', 'wushuiAnim', 'shan2']);
    this.fadeIn('he2', 1);
    this.fadeIn('sky2', 1);
    tween(this.nodeOf('shan2'))
      .repeat(10, tween().to(0.1, { scaleY: 1.2 }).to(0.1, { scaleY: 1 }))
      .start();
    yield 1;
    // Only now, or there would be no sky at all while the other fades in.
    this.hide(['he1', 'sky1']);
    yield this.speak('manSay', 'level3211.addedBoom');
    this.gameFail();
  }
}
