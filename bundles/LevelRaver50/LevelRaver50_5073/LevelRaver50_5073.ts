import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { LevelChoiceRounds, level } from 'Script/Game/Level';
import { bonesToDeactivate, lineUps } from './marks';

const girls = ['spGirl1', 'spGirl2', 'spGirl3'];
const buttons = ['answer0', 'answer1', 'answer2'];
const [left, middle, right] = buttons;
/** The ghost's, after each of his right picks. */
const excuses = ['sound12', 'addedPeeked', 'addedCenturies', 'addedDieAgain'];

interface Question {
  problemStr: string;
  right: string;
  /** The hands let him have a peep; it takes a second. */
  uncover(): void;
}

/** A ghost plays "find the lady" with the hero's girlfriend, until she has had enough and crawls under the bed. */
@level('LevelRaver50_5073')
export class LevelRaver50_5073 extends LevelChoiceRounds {
  roundMax = 5;
  override totalNum = 5;
  override isTipOnlyWhenRight = true;
  override subtitleSpeakers = [{ figures: ['hero'], lines: [1, 2, 3, 4, 5].map((clue) => `level5073.sound${clue}`) }];

  data: Question[] = [
    { problemStr: 'level5073.sound1', right, uncover: () => this.moveBy('hand', 0, -40, 1) },
    { problemStr: 'level5073.sound2', right: left, uncover: () => this.moveBy('leftHand', 0, -190, 1) },
    { problemStr: 'level5073.sound3', right, uncover: () => this.showArms() },
    { problemStr: 'level5073.sound4', right: middle, uncover: () => this.moveBy('hand', 0, 100, 1) },
    { problemStr: 'level5073.sound5', right: 'girlWin', uncover: () => this.moveHands(-900) },
  ];

  override startGame() {
    for (const button of buttons) this.toAndFro(button, { scale: 0.85 }, { scale: 0.75 }, 0.4);
    this.onClick('heroTouch', () => {
      if (this.isRoundOpen) this.subtitle(this.data[this.roundNum - 1].problemStr);
    });
    // Who taps the girl herself sees her button hop.
    for (const [i, button] of buttons.entries()) this.yieldsToTaps(`column${i}`, button, 0, 24);
    this.play(this.game());
  }

  *game() {
    yield this.speak('girlSay', 'level5073.sound6');
    for (const [stepID, { problemStr, right, uncover }] of this.data.entries()) {
      yield* this.handFn(stepID + 1);
      yield stepID ? 1 : this.speak('girlSay', 'level5073.sound11') + 0.5;
      const isLast = right === 'girlWin';
      this.subtitle(problemStr);
      yield 2;
      uncover();
      yield 1;

      this.show('askMe');
      if (isLast) this.offerBed();
      else this.show('columns');
      const loses = buttons.filter((button) => button !== right);
      const pick = yield* this.choose({ options: buttons, right, loses, group: 'answers' });
      this.hide(['askMe', 'columns', 'bedScope', 'girlWin']);
      if (pick !== right) return yield* this.wrongGirl(girls[buttons.indexOf(pick)], isLast);
      this.playSoundAsync('~right');
      this.addProgressNumNode(stepID + 1);
      this.loop('hero', 'glad');
      yield* isLast ? this.gameWIN() : this.rightGirl(stepID % 2 ? 'girlSay1' : 'girlSay', excuses[stepID]);
    }
  }

  // ---------------------------------------------------------------- the ghost's hands

  /** Towards each other, or with less than 0 apart. */
  private moveHands(by: number) {
    this.playSoundAsync('~whoosh');
    this.moveBy('leftHand', by, 0, 1);
    return this.moveBy('rightHand', -by, 0, 1);
  }

  private showArms() {
    this.moveBy('rightHand', 0, 130, 1);
    this.moveBy('leftHand', -40, -10, 1);
  }

  /** He covers them, and they change places and looks. */
  *handFn(question: number) {
    yield this.moveHands(900);
    this.playSoundAsync('~steps', false, 1, 1);
    for (const [i, girl] of girls.entries()) {
      const way = [360, 180, -360][i];
      this.after(this.moveBy(girl, way, 0, 0.5), () => this.moveBy(girl, -way, 0, 0.5));
      this.hideSlots(girl, bonesToDeactivate);
      this.showSlots(girl, lineUps[question][i]);
    }
    this.loop('spGirl1', question === 4 ? 'tuidou' : 'huxi');
  }

  // ---------------------------------------------------------------- his picks

  *rightGirl(speaker: string, excuse: string) {
    yield this.moveHands(-900);
    this.nodeOf('hand').y = 0;
    this.nodeOf('leftHand').setPosition(-900, 0);
    this.nodeOf('rightHand').setPosition(900, 0);
    yield this.speak(speaker, `level5073.${excuse}`) + 0.5;
    this.loop('hero', 'idle');
  }

  *wrongGirl(girl: string, areHandsAway: boolean) {
    this.swap(`${girl}.tou-ku`, `${girl}.tou-gui`);
    yield areHandsAway ? 1 : this.moveHands(-900);
    this.swap('ghost', '#shibai');
    this.loop('hero', 'idle');
    this.shiver('hero');
    this.playSoundAsync('~scream');
    yield this.speak('girlFailSay', 'level5073.sound15');
    this.gameFail();
  }

  // ---------------------------------------------------------------- under the bed

  /** Somebody trembles behind the sheet. */
  offerBed() {
    this.show(['bedScope', 'strand']);
    this.toAndFro('rightSheet', { scaleX: 1.025 }, { scaleX: 1 }, 0.12);
    this.onSlide('bedScope', MovingDir.TOP, () => {
      this.playSoundAsync('~tap');
      this.swap(['bedScope', 'rightSheet', 'strand'], ['bedGirl', 'girlWin']);
      this.hide('askMe');
      this.loop('hero', 'glad');
      this.onceClick('girlWin', () => this.pick('girlWin'));
    });
    this.yieldsToTaps('bedScope', 'sheetHem', 0, 18);
  }

  *gameWIN() {
    for (const girl of girls) this.swap(`${girl}.tou-ku`, `${girl}.tou-gui`);
    const line = this.speak('girlSay', 'level5073.sound8');
    this.loop('ghost', 'beaten');
    yield line;
    this.fadeTo('girlMain', 0, 1);
    yield this.moveBy('girlMain', -900, 0, 1);

    this.playSoundAsync('~rooster');
    this.show(['#chenggong-s-bg', 'spGirlEnd']);
    this.fadeTo('#chenggong-s-bg', 255, 1);
    this.fadeTo('#chuang-ren', 0, 1);
    yield this.fadeTo('spGirlEnd', 255, 1);
    this.nodeOf('girlSay').setPosition(170, 14);
    this.speak('girlSay', 'level5073.sound7');
    this.gameVictory(2);
  }
}
