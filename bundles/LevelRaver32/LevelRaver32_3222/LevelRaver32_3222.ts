import { isSlip } from 'Script/Core/UI/Base/tap';
import { type Drag, LevelChoiceRounds, level } from 'Script/Game/Level';
import type { Playing } from 'engine';
import { figures, joins, type Look, looksOf, slotOf } from './wardrobe';

const figureRound = 4;
const kiss = 'level3222.addedKiss';

/** The sun has set, the spell is over, and her date has noticed. Six things from the grocer's must make a lady of the toad. */
@level('LevelRaver32_3222')
export class LevelRaver32_3222 extends LevelChoiceRounds {
  roundMax = 6;
  override taker = 'herself';
  hmSayList = ['level3222.sound1', 'level3222.sound2', 'level3222.sound3', 'level3222.sound4', 'level3222.sound5', 'level3222.sound6'];
  /** How he takes each change, and what he says to a wrong one. */
  private readonly reactions = ['rubsEyes', 'squints', 'ponders', 'hopes', 'sniffs', 'squints'];
  private readonly dismay = ['Face', 'Hair', 'Eyes', 'Figure', 'Limbs', 'Smell'];
  faceIsTrue = false;
  private repeating?: Playing;
  /** What he has seen through. */
  private readonly blunders: string[] = [];

  override startGame() {
    this.onTapOrPull('herself', () => this.repeatWish());
    this.onTapOrPull('lips', () => this.repeatWish(kiss));
    this.play(this.date());
  }

  *date() {
    yield* this.sunset();
    for (const request of this.hmSayList) {
      yield* this.wish(request);
      const choice = yield* this.nextChoice();
      this.repeating?.stop();
      this.speaker('womanSay').hush();
      yield* this.wear(choice);
    }
    yield 1;
    if (this.isRight) this.winAnim();
    else this.failAnim();
    yield* this.verdict(['manSay', 'level3222.sound9'], ['manSay', 'level3222.sound10']);
  }

  *sunset() {
    yield this.subtitle('level3222.sound8');
    this.playSoundAsync('~transformation');
    this.show('yan');
    yield this.scaleTo('yan', 12, 0.5);
    this.swap('lady', 'unmasked');
    yield this.fadeTo('yan', 0, 0.5);
    yield this.showBlackNode('', 0.5) + 0.5;
    this.hide(['#bj', 'yan']);
    this.hideBlackNode(1);
    yield this.speak('manSay', 'level3222.sound7');
  }

  // ---------------------------------------------------------------- the rounds

  /** What she wants can be read for as long as one chooses. */
  private *wish(...requests: string[]) {
    for (const request of requests) yield this.speak('womanSay', request);
    this.speaker('womanSay').sayFrame?.stopTweens();
    this.hide(['wideMouth', 'smallMouth']);
  }

  private repeatWish(...before: string[]) {
    if (!this.isRoundOpen) return;
    this.repeating?.stop();
    this.repeating = this.play(this.wish(...before, this.hmSayList[this.roundNum - 1]));
  }

  suitorEnd(drag: Drag) {
    if (this.droppedOn(drag, 'herself')) this.repeatWish(kiss);
  }

  /** Serves the next round on the lily pads, and answers with what the pick does to her, and whether it suits her. */
  *nextChoice() {
    const round = this.roundNum + 1;
    const group = `allClick${round}`;
    if (round === figureRound) {
      const pick = yield* this.choose({ group, options: ['answer123'], right: 'answer123' });
      return { pick, look: figures[pick], suits: pick === 'answer123' };
    }
    const options = [1, 2, 3].map((option) => `clickAnswer${round}_${option}`);
    const pick = yield* this.choose({ group, options, right: options[0], shuffled: true });
    const suits = pick === options[0];
    if (round === 1) {
      this.faceIsTrue = suits;
      this.speaker('womanSay').sayNode = this.nodeOf('smallMouth');
    }
    return { pick, look: looksOf(this.faceIsTrue)[round][options.indexOf(pick)], suits };
  }

  private *wear({ pick, look: { off = [], on = [] }, suits }: { pick: string; look: Look; suits: boolean }) {
    this.hideSlots('hmSp', off.map(slotOf));
    this.showSlots('hmSp', on.map(slotOf));
    this.playSoundAsync(suits ? '~sparkle' : '~wrong');
    this.animate('poof', 'animation');
    this.loop('man1', this.reactions[this.roundNum - 1]);
    if (suits) return;
    this.blunders.push(pick);
    yield this.speak('manSay', `level3222.addedWrong${this.dismay[this.roundNum - 1]}`);
  }

  /** Things of the figure round join where one is dropped on another; one that has hardly moved was tapped. */
  override dragEndEvent(drag: Drag) {
    const thing = drag.currentTarget;
    if (!thing.activeInHierarchy || !figures[thing.name]) return;
    const join = joins.find(({ from, onto, zone }) => from === thing.name && this.isShown(onto) && this.droppedOn(drag, zone));
    if (join) {
      this.swap([thing, join.onto], join.makes);
      this.playSoundAsync('~boing');
    } else if (isSlip(drag)) {
      this.playSoundAsync('~tap');
      this.pick(thing.name);
    } else if (this.droppedOn(drag, 'herself')) this.repeatWish();
  }

  // ---------------------------------------------------------------- he takes a second look

  winAnim() {
    this.showSlots('hmSp', [slotOf(29)]);
    this.swap('man1', ['man2', 'fireflies', 'family', 'snack']);
    this.playSoundAsync('~entrance');
  }

  failAnim() {
    this.swap('man1', 'man3');
    this.nodeOf('manSay').y += 70; // he stands on the bench
    this.animate('poof', 'animation');
    this.loop('hmSp', 'animation');
    this.showBlunders();
  }

  /** They are back on the lily pads, crossed out. More than three stand closer together. */
  private showBlunders() {
    const places = Math.max(3, this.blunders.length);
    this.nodeOf('allClick').scale = 3 / places;
    for (const [i, name] of this.blunders.entries()) {
      const card = this.nodeOf(name);
      this.hide(card.parent!.children);
      this.show([card.parent!, card, card.child('cross')!]);
      card.x = (i + 0.5 - places / 2) * 250;
    }
  }
}
