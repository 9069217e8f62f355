/*
 * Runs a search for twelve clues between a scripted opening and a scripted ending. The opening
 * plays to its end before it starts the search and attaches the touch handlers. Most handlers here
 * lead to a close-up, after which the stage is changed and the clue pushed; some need a first
 * touch to uncover the thing. When all are found, the ending waits for two taps, one for the slap
 * and one for the kick, and then plays the finale. The scenes are generators: what they yield is
 * the time or the story they wait for.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { LevelDramaBase, level } from 'Script/Game/Level';
import type { Names } from 'Script/Game/Level/base/LevelMoves';
import type { Node, Playing, Story, TouchEvent } from 'engine';
import { type FindFlow, withFinds } from '../kit';
import { scene1, scene2 } from './framings';

/** What the strip calls the clues, from clue 1 on. */
const answerList = [
  'level1208.sound16',
  'level1208.sound17',
  'level1208.sound18',
  'level1202.sound4',
  'level1208.sound20',
  'level1208.sound21',
  'level1208.sound22',
  'level1208.sound23',
  'level1208.sound24',
  'level1208.sound25',
  'level1208.sound26',
  'level1208.sound27',
];
/** What she says to each. */
const lines = [
  'level1208.sound60',
  'level1208.sound62',
  'level1208.sound64',
  'level1208.sound66',
  'level1208.sound67',
  'level1208.sound70',
  'level1208.sound72',
  'level1208.sound74',
  'level1208.sound76',
  'level1208.sound78',
  'level1208.sound80',
  'level1208.sound82',
];

/** The wedding. She lets it go ahead, and gathers twelve proofs on the way to the altar. */
@level('LevelRaver12_1208')
export class LevelRaver12_1208 extends withFinds(LevelDramaBase) {
  override goesOn = true;
  override isAnim = true;
  override findFlow: FindFlow = { mark: 'drawn' };
  override barAtStart = { tips: false, skip: true, target: false };
  /**
   * The peep that is now running, kept so that it can be stopped before its second half tucks the
   * paper away again.
   */
  private hop: Playing | undefined;

  override startGame() {
    this.blink('#dian', 1);
    this.play(this.startAnim());
  }

  /**
   * Handlers are attached and isAnim is cleared in the last lines, after every speech, so the
   * areas do not answer during the vows. Each talk gives back its length, which the yield waits
   * out.
   */
  *startAnim() {
    this.animate('animSpine1', 'animation');
    yield this.startTalk('talkNode2', 'level1208.sound39');
    this.hush('talkNode2');
    this.loop('animSpine1', 'vow');
    yield this.startTalk('talkNode5', 'level1204.sound53');
    this.hush('talkNode5');

    this.show(['maoci', 'peeking']);
    // The endless swaying starts only after the growing to 1 is over, as both work on the same
    // scale.
    this.after(this.scaleTo('maoci', 1, 0.4), () => this.toAndFro('maoci', { scale: 0.8 }, { scale: 1 }, 0.4));
    this.loop('animSpine1', 'animation2');
    yield this.startSound('level1208.sound41', false) + 0.3;
    this.hide(['maoci', 'peeking']);
    yield this.startTalk('talkNode3', 'level1208.sound42');

    yield* this.cutTo('blackBg', () => {
      this.hide('animNode1');
      this.bob('wurjNode', -30, 1.5);
    });
    yield this.startTalk('talkNode4', 'level1208.sound43');
    this.beginSearch(answerList);
    this.initEvent();
    this.showButton();
    this.isAnim = false;
  }

  // ---------------------------------------------------------------- the search

  initEvent() {
    this.onceClick('liefengArea', () => this.examine('zhaopianNode', '2', { noise: '~rip', show: ['2', 'tornPhoto'] }));
    this.onceClick('jipArea', () => this.examine('#jip1', '6', { hide: 'tickets' }));
    this.onceClick('#wurj', () => this.examine('#shex', '8', { noise: '~mouseClick', hide: '#dian', show: 'blindfold' }));
    // The second handler is attached inside the first, so the envelope must be torn open before a
    // tap can bring up what is in it.
    this.onceClick('xinfengArea', () => {
      this.swap('#jcd', '#jcd2');
      this.playSoundAsync('~rip');
      this.onceTap('xinfengArea', () => this.examine('#hunq', '7', { hide: '#jcd2' }));
    });
    // This only uncovers clue 9 and pushes nothing. The clue appears 0.1 seconds later, so it is
    // not there yet while this click is being handled.
    this.onceClick('mingpaiArea', () => {
      this.hide('#huanp');
      this.after(0.1, () => this.show('9'));
    });

    this.onceSlide('gaizi', MovingDir.RIGHT, () => {
      this.calm('#pzi2');
      this.moveBy('#pzi2', 150, 0, 0.25);
      this.fadeTo('#pzi2', 0, 0.25);
      this.onceTap('#pzi1', () => this.examine('#shij2', '10', { noise: '~notice', show: '10' }));
    });
    // The hop is stopped first: its pending swap would otherwise hide the paper that has just been
    // pulled out for good.
    this.onceSlide('koudaiArea', MovingDir.TOP, () => {
      this.hop?.stop();
      this.swap('jiehunSpine.tucked', 'jiehunSpine.zhi');
      this.onceTap('koudaiArea', () => this.examine('#hunq2', '11', { hide: 'jiehunSpine.zhi' }));
    });
    this.onceSlide('yanjiangArea', MovingDir.DOWN, () => {
      this.swap('zhuchiSpine.zhi3', 'zhuchiSpine.bq');
      this.onceTap('yanjiangArea', () => this.examine('#yit', '12'));
    });
    // The two numbers follow the slide of each area: 16 to the right, 14 up, -14 down, with y
    // growing upwards on the stage.
    this.yieldsToTaps('gaizi', '#pzi2', 16, 0);
    this.yieldsToTaps('koudaiArea', 'jiehunSpine', 0, 14);
    this.yieldsToTaps('yanjiangArea', 'zhuchiSpine', 0, -14);
  }

  /**
   * The pocket alone gives a hint of its own. An earlier hop is stopped before the new one starts,
   * or its late swap would cut the new one short.
   */
  protected override fallsShort(area: Node, event: TouchEvent, direction?: MovingDir) {
    super.fallsShort(area, event, direction);
    if (area.name !== 'koudaiArea') return;
    this.hop?.stop();
    this.hop = this.play(this.hopInPocket());
  }

  private *hopInPocket() {
    this.swap('jiehunSpine.tucked', 'jiehunSpine.zhi');
    yield 0.45;
    this.swap('jiehunSpine.zhi', 'jiehunSpine.tucked');
  }

  /** The finger that is lifted after a swipe has not tapped. */
  private onceTap(area: string, then: () => void) {
    // The click is used up even if it was really a swipe, so the handler attaches itself again. A
    // finger that moved 30 and 20 has gone about 36 and counts as a tap; 30 and 30 makes about 42
    // and does not.
    this.onceClick(area, ({ location, startLocation }) => {
      if (Math.hypot(location.x - startLocation.x, location.y - startLocation.y) < 40) then();
      else this.onceTap(area, then);
    });
  }

  private onceSlide(area: string, direction: MovingDir, then: () => void) {
    this.onSlide(area, direction, () => {
      this.playSoundAsync('~right');
      then();
    });
  }

  /** A close-up; when it is put away its clue is found, and the stage shows that it was. */
  private examine(picture: string, clue: string, { noise = '', show = [] as Names, hide = [] as Names } = {}) {
    if (noise) this.playSoundAsync(noise);
    // The remark on the previous clue is cut off here, so that it does not stay up over the
    // close-up.
    this.hush('talkNode1');
    this.play(this.pocketing(picture, clue, () => this.swap(hide, show)));
  }

  /**
   * The change waits until the close-up is done and comes before the push, so the stage is already
   * altered when the clue counts.
   */
  private *pocketing(picture: string, clue: string, change: () => void): Story {
    yield* this.closeUp(picture);
    change();
    this.pushAnswer(clue);
  }

  /** His smile does not last. */
  override playTargetName(clue: string) {
    // With 0 to 3 clues in passAnswers he stays calm, from 4 to 8 he is uneasy, and from 9 on he
    // sweats.
    const found = this.passAnswers.length;
    this.loop('jiehunSpine', found < 4 ? 'animation' : found < 9 ? 'uneasy' : 'sweating');
    if (clue === '6') this.onTapOrPull('jipArea', () => this.startTalk('talkNode1', 'level1208.addedSuitcase'));
    if (clue !== '3') return;
    this.swap('nrNode', 'nrSpine');
    this.after(this.startSound('~sob', false), () => this.swap('nrSpine', 'nrNode'));
  }

  /**
   * Clues count from 1 and the list from 0, so clue 12 takes lines[11]. The length of the talk is
   * handed back to the caller.
   */
  override sayFind(clue: string) {
    return this.startTalk('talkNode1', lines[Number(clue) - 1]);
  }

  override allFound() {
    this.play(this.endAnim());
  }

  // ---------------------------------------------------------------- the reckoning

  *endAnim() {
    this.hideButton();
    this.hide(['answers', ...this.passAnswers]);
    yield* this.cutTo('blackBg', () => {
      this.swap(['#xhuan55', 'wurjNode', 'jiehunSpine'], 'animSpine11');
      this.frameTo('bgRoot', scene1);
      this.play(this.reckoning());
    });
  }

  *reckoning() {
    yield* this.slap();
    yield* this.kick();
    yield* this.cutTo('blackBg', () => this.play(this.finale()));
  }

  private offer(limb: string) {
    this.show(limb);
    this.toAndFro(limb, { scale: 0.4701 }, { scale: 0.3701 }, 0.2);
  }

  /**
   * Nothing moves on until the hand is tapped. The mouth is given the length of the speech, so
   * both end together, and the second bubble stays up until the kick removes it.
   */
  *slap() {
    this.offer('handNode');
    yield* this.tapOn('handNode');
    this.swap('handNode', 'animNode2');
    this.flap(['slapLines1', 'slapLines2'], 0.35);
    this.animate('animSpine2', 'animation');
    this.after(0.5, () => this.fadeTo('slapPuff', 0, 0.3));
    yield this.startSound('~slap', false) + 1;

    this.frameTo('bgRoot', scene2);
    this.swap('animNode2', 'animSpine11.flour');
    this.loop('animSpine11', 'animation3');
    yield 0.4;
    const seconds = this.startTalk('talkNode21', 'level1208.sound46');
    yield this.moveMouth('animSpine11.zui', seconds, 0.15);
    this.hush('talkNode21');
    yield this.startTalk('talkNode22', 'level1208.sound47');
  }

  /** In slow motion, into his own wedding cake. */
  *kick() {
    this.offer('feetNode');
    yield* this.tapOn('feetNode');
    // The result is settled at this tap, while gameVictory follows only when the animation of the
    // finale has ended.
    this.decide(true);
    this.hush('talkNode22');
    this.swap('feetNode', 'animNode3');
    this.flap(['kickLines1', 'kickLines2'], 0.35);
    this.animate('animSpine3', 'animation');
    // Slow motion sets in after 0.1 seconds, so the kick itself starts at full speed and the
    // flight that follows runs at 0.45.
    this.after(0.1, () => {
      for (const noise of ['~kick', '~howl']) this.playSoundAsync(noise);
      this.skeleton('animSpine3').timeScale = 0.45;
    });
    this.after(2.6, () => this.playSoundAsync('~boing'));
    yield this.startTalk('talkNode31', 'level1208.sound50') + 0.4;
    yield this.startTalk('talkNode32', 'level1202.sound40');
  }

  /** The recipe comes out of her bun, and she walks down Dashou's knitting into the chair. */
  *finale() {
    this.playSoundAsync('~party', true, 0.6);
    this.swap(['animNode3', 'bgRoot'], 'animNode4');
    // Victory hangs on the length of this animation and not on the yields below, so changing those
    // pauses does not move it.
    this.after(this.animate('animSpine4', 'animation'), () => this.gameVictory(0));
    this.moveMouth('animSpine4.zui33', this.startTalk('talkNode41', 'level1208.sound54'), 0.1);
    yield 1.4;
    this.playSoundAsync('~sparkle');
    this.show(['animSpine4.recipe', 'glory']);
    yield 2.8;
    this.playSoundAsync('~heels');
    yield this.glide('stride', 1.8, { y: -500, scale: 0.96 });

    this.playSoundAsync('~cheering');
    this.swap('stride', ['enthroned', 'fireworks', 'confetti']);
    // Each rocket gets a beat 0.1 longer than the one before, 0.4, 0.5, 0.6 and so on, so that
    // they do not pulse in step.
    for (const [i, rocket] of this.nodeOf('fireworks').children.entries()) this.pulse(rocket, 1.15, 0.4 + i / 10);
    this.keepFalling('confetti', 0, -400, 2.4);
    this.subtitle('level1208.addedEnd');
  }
}
