/*
 * Plays a level in two halves: a search for four clues in the garage, then a chain of ten links
 * that lowers her into the gorge. The search ends in allFound, whose scene on the road leads to
 * secondLevelInit, where the drags are set up. A drop goes through link to addRope, which hangs
 * the piece at ropeY and either counts it or lets her fall; the tenth good link leads to the
 * closing scene. ropeY and selectRope change only for a link that holds, so a revive can rely on
 * them.
 */
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelDramaBase, level } from 'Script/Game/Level';
import { SpeechFrame } from 'Script/Game/Tool/SpeechFrame';
import { ProgressBar, type Story } from 'engine';
import { type FindFlow, type SetDragOptions, withFinds } from '../kit';
import { bubbleBesideHim, bubbleOrigin, overlap } from './chain';

/**
 * Both ends are included: phrases(2, 5) gives sound2 to sound5, four keys.
 */
const phrases = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => `level1203.sound${from + i}`);

const scene1_1 = { x: -365.809, y: 0, scale: 2.389 };
const scene1_2 = { x: -1015.786, y: 0, scale: 4.466 };
const scene1_3 = { x: 0, y: 0, scale: 1 };

const findLines = ['level1203.sound87', 'level1203.sound89', 'level1203.sound91', 'level1203.sound93'];
/** What she says about each link that holds, in the order of their hints; the first hint is for all of them. */
const linkLines: Record<string, string> = {
  '#sz-yaodai': 'level1203.sound45',
  '#sz-shugen': 'level1203.sound47',
  '#sz-anquandai': 'level1203.sound49',
  '#sz-waitao': 'level1203.sound31',
  '#sz-siwa': 'level1203.sound35',
  '#sz-yun': 'level1203.sound33',
  '#sz-feiji': 'level1203.sound43',
  '#sz-weiba': 'level1203.sound37',
  '#sz-qiqiu': 'level1203.sound39',
  hjzzw: 'level1203.sound41',
};
/** What she says to what looks like a link, and isn't one. */
const refusals: Record<string, string> = {
  twig: 'level1203.addedTwig',
  cactus: 'level1203.addedCactus',
  picnic: 'level1203.addedPicnic',
  chopsticks: 'level1203.addedChopsticks',
  qq: 'level1203.addedBalloon',
};

/** Somebody has been at her car. She finds out, drives all the same, and has to be let down a cliff. */
@level('LevelRaver12_1203')
export class LevelRaver12_1203 extends withFinds(LevelDramaBase) {
  /**
   * Dropped as it is, this hangs the piece zzw, which has no entry in linkLines, and so she falls.
   * With the bangle on it, it becomes #bj3-zzw-jin and holds.
   */
  override traps = ['#bj3-zzw'];
  override goesOn = true;
  override findFlow: FindFlow = { mark: 'fading' };
  override dropChain = 'rope';
  /**
   * Has to match the number of entries in linkLines: the closing scene starts when selectRope
   * reaches exactly this length, and the progress bar divides by it.
   */
  override totalNum = 10;
  /** The links that hold, from the top. */
  selectRope: string[] = [];
  /** Where the next link begins, and her height while she hangs on the bumper. */
  private ropeY = 0;
  private topY = 0;
  /**
   * Goes up with a line of hers and with his order on the phone, so a line that ends can tell
   * whether it is still the latest.
   */
  private linesSaid = 0;

  override initButton() {
    this.beginStage('level1203.sound1', phrases(2, 5));
    this.hideButton();
  }

  override startGame() {
    this.flap(['rush1', 'rush2'], 0.35);
    this.play(this.firstStartAnim());
  }

  // ---------------------------------------------------------------- the garage

  *firstStartAnim() {
    this.frameTo('scene1', scene1_1);
    yield* this.tellOrSkip('talkNode1', 'level1203.sound69');
    this.playSoundAsync('~steps');
    this.loop('walker', 'animation');
    // The walk lasts 3 seconds and the scene waits for 1.5 of them, so this swap happens during
    // the camera move that follows.
    this.after(this.moveBy('mqcZhanNode', -300, 0, 3), () => this.swap('mqcZhanNode', 'owner'));
    yield 1.5;

    // Kept before he leans out, because the glide after his line takes him back to exactly this
    // place and angle.
    const { x, angle } = this.nodeOf('aotianNode');
    this.glide('aotianNode', 1.6, { x: x - 100, angle: 0 });
    yield this.frameTo('scene1', scene1_2, 2);
    this.show('shock');
    this.toAndFro('aotianNode', { scaleY: 1.088 }, { scaleY: 1 }, 0.2);
    yield* this.tellOrSkip('talkNode2', 'level1203.sound71');
    this.hide('shock');
    // The swaying has to stop before the glide below, or both would work on scaleY.
    this.calm('aotianNode');
    this.glide('aotianNode', 0.6, { x, angle, scaleY: 1 });
    yield this.frameTo('scene1', scene1_3, 2);

    this.startTalk('talkNode3', 'level1203.sound72');
    this.showButton();
    this.beginSearch(phrases(17, 20), 0.2);
    yield 0.2;
    this.show(['1', '2', '3', '4']);
  }

  private *tellOrSkip(speaker: string, line: string): Story {
    yield* this.unlessTapped(this.startTalk(speaker, line));
    this.hush(speaker);
  }

  /** The pillar trembles. */
  override playTargetName(clue: string) {
    if (clue === '4') this.shiver('aotianNode', 2);
  }

  override sayFind(clue: string) {
    // Clues count from 1 and the array from 0, so clue '3' gets findLines[2], which is sound91.
    return this.startTalk('talkNode3', findLines[Number(clue) - 1]);
  }

  override allFound() {
    this.play(this.firstEndAnim());
  }

  // ---------------------------------------------------------------- the road

  *firstEndAnim() {
    this.hideButton();
    this.beginStage('level1203.sound76', phrases(6, 16));
    this.hide('answers');
    yield* this.tellOrSkip('talkNode3', 'level1203.sound77');

    const car = this.skeleton('carSpine');
    yield* this.cutTo(
      'blackBg',
      () => {
        this.swap('scene1', 'scene2');
        car.setAnimation('animation', false);
        // Held still until the cut is over. It then runs at half speed, so an animation of 1.25
        // seconds, as oncoming has in car.tsx, lasts 2.5, as long as the car's glide.
        car.paused = true;
        this.playSoundAsync('~engine', true);
      },
      0.2,
    );
    yield 0.2;
    Object.assign(car, { paused: false, timeScale: 0.5 });
    // Not yielded, so the cat runs in while the car comes. The brakes follow after 1.2 + 0.5
    // seconds, and the fade of 0.9 ends at 2.6, just after the car has stopped.
    this.glide('car', 2.5, { y: 186.711 });
    yield this.glide('cat', 1.2, { x: -9.973 });
    this.loop('catSpine', 'animation');
    this.playSoundAsync('~catScream');
    yield 0.5;

    this.stopAudioAsync('~engine');
    this.playSoundAsync('~brakes');
    this.swap('carSpine.driver', ['carSpine.mqc-kaiche-jing', 'shock']);
    yield this.fadeTo('blackBg', 255, 0.9);
    this.swap(['scene2', 'shock'], 'scene3');
    this.playSoundAsync('~fall');
    yield 1.2;
    yield this.fadeTo('blackBg', 0, 0.4);
    yield* this.sheSays('level1203.sound85', 'cry', 'idle');
    this.showButton();
    this.secondLevelInit();
  }

  // ---------------------------------------------------------------- the gorge

  secondLevelInit() {
    this.show('progressBar');
    // Measured before the drags exist, since a link lowers this node and heightAt counts from its
    // first height.
    this.topY = this.nodeOf('mqcNode').y;
    GameData.pushStepTips(0);
    // Runs beside the rest and waits for a tap on the phone, so the chain can be built meanwhile.
    this.play(this.orderPlane());
    this.setRopeDrag();
    for (const [thing, line] of Object.entries(refusals)) this.onTapOrPull(thing, () => this.refuse(line));
    this.onTapOrPull('passerBy', () => this.startTalk('talkNode5', 'level1203.addedCatch'));
  }

  setRopeDrag() {
    this.link('#bj3-zzw', 'zzw');
    // This thing and the next come into view later, through the bangle and through burst, but
    // their drags are ready from the start.
    this.link('#bj3-zzw-jin', 'hjzzw');
    this.link('#bj3-qq2', '#sz-qiqiu');
    this.link('#bj3-yaodai', '#sz-yaodai');
    this.link('#bj3-shuzhi', '#sz-shugen', this.scaled('#bj3-shuzhi', 0.6));
    this.link('anquandai3', '#sz-anquandai', this.scaled('anquandai3', 2));
    this.link('#bj3-yun', '#sz-yun', this.scaled('#bj3-yun', 0.7));
    this.link('waitaoArea', '#sz-waitao', this.swapped('gjySpine.gjy-wt', '#gjy-wt'));
    this.link('siwaArea', '#sz-siwa', this.swapped('mqc3Spine.mqc-siwa1', '#mqc-siwa2'));
    this.link('#bj3-lang-wb', '#sz-weiba', {
      startFunc: () => this.liftOff('#bj3-lang-wb', 'langSpine.bj3-lang-wb'),
      fail: () => this.putBack('#bj3-lang-wb', 'langSpine.bj3-lang-wb'),
      success: () => {
        this.swap('lang', 'langGone');
        this.fadeTo('langGone', 0, 1.2);
      },
    });

    this.setDrag('laoying', 'qq', { ...this.swapped('#bj3-y-st2', 'laoyingSpine'), success: () => this.play(this.burst()) });
    this.yieldsToTaps('qq', 'qqSpine', -12, 0);
    this.nodeOf('#mqc-jsz').scale = 1.8;
    this.setDrag('shouhuanArea', '#bj3-zzw', {
      ...this.swapped('mqc3Spine.mqc-jsz1', '#mqc-jsz'),
      success: () => {
        this.swap('#bj3-zzw', '#bj3-zzw-jin');
        this.playSoundAsync('~levelUp');
      },
    });
  }

  /** A thing that becomes a link when it is dropped on her or on the chain. */
  private link(thing: string, piece: string, options: SetDragOptions = {}) {
    // Runs the caller's own success first, which is how the wolf leaves without his tail, and then
    // hangs the piece.
    const success = () => {
      options.success?.();
      this.play(this.addRope(piece));
    };
    // The spread comes first, so the wrapped success replaces the one in options and not the other
    // way round.
    this.setDrag(thing, 'mqcTouchArea', { ...options, endCondition: true, success });
  }

  private scaled(thing: string, scale: number): SetDragOptions {
    return { startFunc: () => this.frameTo(thing, { scale }), fail: () => this.frameTo(thing, { scale: 1 }) };
  }

  /**
   * Changes what is worn for what is carried when the drag starts, and changes it back when the
   * drag fails.
   */
  private swapped(atRest: string, inHand: string): SetDragOptions {
    return { startFunc: () => this.swap(atRest, inHand), fail: () => this.swap(inHand, atRest) };
  }

  private refuse(line: string) {
    if (!this.isDecided) this.play(this.sheSays(line, 'talk', this.mood));
  }

  /**
   * The eagle's drag has the balloon as its target, so a drop on her is answered here.
   */
  override dragEndEvent(drag: Drag) {
    const isEagle = drag.currentTarget.name === 'laoying' && this.isShown('laoying');
    if (isEagle && this.droppedOn(drag, 'mqcTouchArea')) this.refuse('level1203.addedBeak');
  }

  *burst() {
    this.after(0.35, () => this.playSoundAsync('~pop'));
    yield this.animate('qqSpine', 'qiqiu');
    this.swap('qq', '#bj3-qq2');
  }

  *orderPlane() {
    yield* this.tapOn('shoujiArea');
    this.show('ringing');
    this.swing('shoujiArea', 8, 0.08);
    yield this.startSound('level1203.sound22', false);
    this.swap(['shoujiArea', 'gjySpine.pen'], 'gjySpine.mobile');
    yield this.animate('gjySpine', 'animation');
    this.loop('gjySpine', 'animation3');
    // While the phone rings and he picks it up, the chain may have been finished or have given
    // way. Then he gives no order, but the plane still comes.
    if (!this.isDecided) yield this.heOrders();
    this.loop('gjySpine', 'animation2');
    this.swap('gjySpine.mobile', ['gjySpine.pen', '#bj3-fj']);
    this.startSound('level1203.sound24', false);
    yield this.glide('#bj3-fj', 2, { x: -399.5 });
    this.link('#bj3-fj', '#sz-feiji', this.scaled('#bj3-fj', 0.5));
  }

  *addRope(name: string) {
    const piece = this.nodeOf(name);
    const line = linkLines[name];
    // Set for the second in which she sinks, when another drop is refused. A fall leaves it true,
    // and gameLevelResurgence clears it.
    this.isAnim = true;
    Object.assign(piece, { active: true, y: this.ropeY });
    // The first link hangs at 0; with a height of 100 it would end at 0 - 100 + 17 = -83, and the
    // next one would start there.
    const end = this.ropeY - piece.height + overlap;
    // A piece without a line is not counted and does not move ropeY, which therefore still marks
    // the end of the last good link.
    if (line) this.count(name, end);
    else this.decide();
    const isLast = this.selectRope.length === this.totalNum;
    if (isLast) this.decide(true);
    yield this.glide('mqcNode', 1, { y: this.heightAt(end) });
    if (!line) return yield* this.fall();

    // Cleared before she speaks, so the next link need not wait for the end of her line.
    this.isAnim = false;
    yield* this.sheSays(line, 'talk', 'glad');
    if (isLast) yield* this.secondEndAnim();
  }

  private count(name: string, end: number) {
    const count = this.selectRope.push(name);
    this.ropeY = end;
    this.playSoundAsync('~right');
    // Hint 0 is the general one, so '#sz-yun' at index 5 pushes hint 6.
    GameData.pushStepTips(Object.keys(linkLines).indexOf(name) + 1);
    this.label('proLabel').text = `${count}/${this.totalNum}`;
    (this.nodeOf('progressBar').getComponent(ProgressBar) as ProgressBar).progress = count / this.totalNum;
  }

  /** She takes hold a little above the chain's end. */
  private heightAt(end: number) {
    // An end of -83 puts her at topY - 78. With no good link the end is 0 and the && keeps it 0,
    // so a revive after a bad first link hangs her at topY and not 5 above it.
    return this.topY + (end && end + 5);
  }

  private get mood() {
    return this.selectRope.length ? 'glad' : 'idle';
  }

  /** She stops talking to listen. */
  private heOrders() {
    this.linesSaid++;
    this.loop('mqc3Spine', this.mood);
    return this.startTalk('talkNode5', 'level1203.sound23');
  }

  /** A later line takes her face over. */
  private *sheSays(line: string, during: string, afterwards: string) {
    const her = this.skeleton('mqc3Spine');
    const turn = ++this.linesSaid;
    her.setAnimation(during);
    // From the seventh link on, the bubble changes sides. The fall is excepted, because fall()
    // moves belowHer itself.
    this.turnBubble(this.selectRope.length > 6 && during !== 'fall');
    yield this.startTalk('talkNode4', line);
    // If turn is 3 and a later line has made linesSaid 4, that line owns her face and this one
    // leaves it alone.
    if (turn === this.linesSaid) her.setAnimation(afterwards);
  }

  /** Lower down he stands on the other side, and her words would seem to be his. */
  private turnBubble(isLow: boolean) {
    this.frameTo('belowHer', isLow ? bubbleBesideHim : bubbleOrigin);
    const bubble = this.speaker('talkNode4').sayFrame?.getComponent(SpeechFrame);
    if (bubble) bubble.lean = isLow ? -1 : 1;
  }

  *fall() {
    this.play(this.sheSays('level1203.sound29', 'fall', 'fall'));
    yield 0.2;
    this.playSoundAsync('~snap');
    this.turnTo('mqc', -65.482, 0.5);
    this.moveTo('talkNode4', 173.084, 266.52, 0.5);
    // Clear of his face, and above hers.
    this.moveTo('belowHer', 10, -70, 0.5);
    // The four movements run together for the same 0.5 seconds, so waiting for this one is enough.
    yield this.moveTo('mqcNode', -233.764, -481.873, 0.5);
    this.skeleton('mqc3Spine').paused = true;
    this.loop('langSpine', 'dizzy');
    this.gameFail(0.3);
  }

  override gameLevelResurgence() {
    // A shown zzw is the sign that she fell; without it there is nothing to put back.
    if (!this.isShown('zzw')) return;
    // Movements still under way are stopped first, or they could carry the nodes off the places
    // set below.
    for (const node of ['mqc', 'mqcNode', 'talkNode4', 'belowHer']) this.calm(node);
    this.frameTo('mqcNode', { x: -85.5, y: this.heightAt(this.ropeY) });
    this.frameTo('talkNode4', { x: 60.501, y: 379.103 });
    this.frameTo('belowHer', bubbleOrigin);
    this.nodeOf('mqc').angle = 0;
    this.swap('zzw', '#bj3-zzw');
    this.skeleton('mqc3Spine').paused = false;
    this.loop(['mqc3Spine', 'langSpine'], 'idle');
    this.isAnim = false;
  }

  // ---------------------------------------------------------------- on one arm

  *secondEndAnim() {
    this.hideButton();
    this.hide('progressBar');
    this.playSoundAsync('~romance', true);
    yield this.fadeTo('blackBg', 255, 0.3);
    this.swap('scene3', 'animNode');
    // Takes over the heights from the chain as it was built, so the closing picture keeps the
    // order the player chose.
    for (const link of this.selectRope) this.nodeOf(`whole ${link}`).y = this.nodeOf(link).y;
    this.fadeTo('blackBg', 0, 0.3);

    // The + binds before the yield, so the wait is the length of the line plus 0.4 seconds.
    yield this.heSays('level1203.sound58') + 0.4;
    this.loop('liftedSpine', 'wary');
    yield this.moveMouth('liftedSpine.tx1-mqc-zui', this.startTalk('talkNode7', 'level1203.sound60'), 0.2) + 0.4;
    yield this.heSays('level1203.sound62') + 0.4;

    // Scaled to nothing before it is shown, so it grows from 0 and does not flash up at full size.
    this.frameTo('duihuaRoot', { scale: 0 });
    this.show(['duihuaRoot', 'shock']);
    this.scaleTo('duihuaRoot', 1, 0.5);
    this.toAndFro('duihua', { scale: 1.16 }, { scale: 1.062 }, 0.2);
    yield this.startSound('level1203.sound64', false);
    this.hide(['duihuaRoot', 'shock']);
    this.loop('liftedSpine', 'idle');
    this.gameVictory(0.5);
  }

  private heSays(line: string) {
    return this.moveMouth('animSpine.tx1-gjy-zui', this.startTalk('talkNode6', line), 0.2);
  }
}
