/*
 * Runs a day of four claims, in which the player gives a child to an adult or keeps it back. The
 * generator day goes through the people methods in order; each calls hear, which plays the arrival
 * and waits for the decision, and then letGo, refuse or shock acts it out. A mistake with the
 * first three usually just clears choiceRight, and the day goes on to the ending; with the woman
 * it can end at once. Methods return or yield seconds, so a yielded number is a pause.
 */
import { type Drag, LevelChoiceRounds, level, type Round } from 'Script/Game/Level';

const [release, keep] = ['btn01', 'btn02'];
const options = [release, keep];
/** A tap on either opens the record. */
const papers = ['computerClickNode', 'cards'];

/** Who comes, for which child, and where that child waits before and after. */
const claims = [
  { adult: 'mother', child: 'child1', waiting: '#xh01', arrival: 'level3177.sound3' },
  { adult: 'grandpa', child: 'child2', waiting: '#xh2', arrival: 'level3177.sound7' },
  { adult: 'woman', child: 'child3', waiting: '#xh3', arrival: 'level3177.sound10' },
  { adult: 'baba', child: 'child4', waiting: '#xh4', arrival: 'level3177.sound14' },
];

/** Four lost children at the police station, and four grown-ups who say that they are family. */
@level('LevelRaver31_3177')
export class LevelRaver31_3177 extends LevelChoiceRounds {
  roundMax = 4;
  /** No child has gone with an impostor. */
  choiceRight = true;
  /** The father has got his daughter. */
  endChoice = false;
  /** What is noticed when the record is put away for the first time. */
  private afterReading: (() => void) | undefined;

  /**
   * Valid once choose has begun the round, since roundNum then counts from 1. Before that, hear
   * has to work with roundNum + 1.
   */
  private get claim() {
    return claims[this.roundNum - 1];
  }

  override startGame() {
    this.orderDrawing();
    for (const paper of papers) this.onClick(paper, () => this.openRecord());
    this.onClick('outClickNode', () => this.closeRecord());
    // Who taps everything twice opens a close-up with two taps and puts it away with the next two, which decide nothing.
    for (const area of [...papers, 'outClickNode', 'zhongClickNode', 'zhongOutClickNode']) this.deafAtFirst(area);
    this.yieldsToTaps('cabinetClickNode', 'cabinet', 8, 0);
    this.play(this.day());
  }

  *day() {
    yield* this.people1();
    yield* this.people2();
    // False from people3 means the knife was used: daoAnim fails the game, and neither the father
    // nor the next day follows.
    if (!(yield* this.people3())) return yield* this.daoAnim();
    yield* this.people4();
    yield* this.endSceen();
  }

  // ---------------------------------------------------------------- the four

  *people1() {
    // Spoken when the record is put away for the first time; closeRecord clears it, so it is not
    // heard again.
    this.afterReading = () => this.speak('peopleSay', 'level3177.addedMakeUp');
    this.onceClick('moleTouchNode', () => this.rubMole());
    // The mole ends up smeared either way, by rubbing during the round or by the swap here when
    // she is refused.
    if ((yield* this.hear({ options, right: keep }, ['moleTouchNode'])) === keep) {
      this.swap('motherSp.mole', 'motherSp.smear');
      return yield* this.refuse('shengqi', 'level3177.sound2');
    }
    // Stays false for the rest of the day, but the player learns of it just in the verdict.
    this.choiceRight = false;
    yield* this.letGo('level3177.sound1');
  }

  private rubMole() {
    this.hide('moleTouchNode');
    this.swap('motherSp.mole', 'motherSp.smear');
    this.speak('peopleSay', 'level3177.addedMole');
  }

  *people2() {
    const clue = ['child2ClickNode', 'wawaTouchNode'];
    // The child answers while the decision is open; afterwards a late tap must not talk over the
    // officer.
    for (const area of clue) this.onTapOrPull(area, () => this.isRoundOpen && this.speak('child2Say', 'level3177.addedSnacks'));
    this.onceClick('beardTouchNode', () => this.pullBeard());
    const pick = yield* this.hear({ options, right: keep }, [...clue, 'beardTouchNode']);
    // Cuts off the child's line, which may still be running when the button is tapped.
    this.hush('child2Say');
    if (pick === keep) {
      this.swap('grandpaSp.cotton', 'grandpaSp.slipped');
      return yield* this.refuse('grandpaSQ', 'level3177.sound6');
    }
    this.choiceRight = false;
    yield* this.letGo('level3177.sound5');
  }

  private pullBeard() {
    this.hide('beardTouchNode');
    this.swap('grandpaSp.cotton', 'grandpaSp.slipped');
    this.speak('peopleSay', 'level3177.addedBeard');
  }

  /** False when it has come to the knife. */
  *people3() {
    // Passed to judao as well, which changes loses in this same object while hear is waiting.
    // Before the scar is out, btn01 is a mere mistake and she leaves with the child; afterwards
    // loses holds both buttons, and btn01 brings the knife too.
    const round: Round = { options, right: 'jingGun', loses: keep };
    this.onceClick('cabinetClickNode', () => this.open({ show: ['cabinetOpen', 'jingGun', 'jingGun0'] }));
    this.onceClick('hairTouchNode', () => this.judao(round));
    const pick = yield* this.hear(round, ['hairTouchNode']);
    // Done for every outcome, or an unused baton would still lie there when the father comes.
    this.hide(['womanConnector', 'cabinetClickNode', 'cabinetOpen', 'jingGun', 'jingGun0']);

    if (pick === 'jingGun') yield* this.shock();
    else if ([round.loses].flat().includes(pick)) {
      // #shus is still showing if the scar was not found; otherwise judao has drawn the knife
      // already.
      if (this.isShown('#shus')) this.drawKnife();
      yield this.speak('peopleSay', 'level3177.sound9');
      return false;
    } else {
      this.choiceRight = false;
      yield* this.letGo('level3177.sound8');
      yield 1;
    }
    return true;
  }

  /**
   * The buttons and the watch close-up replace each other, so nothing can be decided while the
   * watch is being looked at. The father's result goes to endChoice and leaves choiceRight alone,
   * because the verdict tells the two mistakes apart.
   */
  *people4() {
    const [under, watch] = [
      ['allBtn', 'zhongClickNode'],
      ['#zhong', 'zhongOutClickNode'],
    ];
    this.onClick('zhongClickNode', () => this.swap(under, watch));
    this.onClick('zhongOutClickNode', () => this.swap(watch, under));
    this.endChoice = (yield* this.hear({ options, right: release }, ['zhongClickNode'])) === release;
    if (this.endChoice) return yield* this.letGo('level3177.sound12');
    yield* this.refuse('people4Angry', 'level3177.sound13');
    yield 0.5;
  }

  /**
   * Winning needs both flags. With choiceRight true and endChoice false the father was refused and
   * sound16 is spoken; with choiceRight false it is sound17, whatever happened to the father. The
   * scene is rearranged behind the black screen, before hideBlackNode.
   */
  *endSceen() {
    const isWon = this.choiceRight && this.endChoice;
    yield this.showBlackNode('level3177.addedNextDay');
    for (const name of ['jingcha', 'peopleSay']) this.nodeOf(name).x = 0;
    if (isWon) {
      this.hide(['jcAngry', 'door', 'computer', 'computerOff', ...claims.map(({ waiting }) => waiting)]);
      this.show(['jcSmell', 'deputies', 'exhibits', 'cabinetOpen']);
    }
    this.hideBlackNode();
    yield this.fadeTo('jingcha', 255, 0.5);
    if (isWon) this.show(['tower', 'confetti']);
    yield* this.verdict(['peopleSay', 'level3177.sound15'], ['peopleSay', this.choiceRight ? 'level3177.sound16' : 'level3177.sound17']);
  }

  // ---------------------------------------------------------------- a claim

  /** From the door to the decision. The baton can bring that before she has finished speaking. */
  private *hear(round: Round, clues: string[] = []) {
    const k = this.roundNum + 1;
    // Runs beside choose and is not waited for, so the baton can decide while she is still
    // speaking.
    const arrival = this.play(this.arrive(k, clues));
    const pick = yield* this.choose(round);
    // Without this, an arrival cut short would go on to switch on the computer and open the record
    // of a claim already settled.
    arrival.stop();
    this.playSoundAsync(pick === round.right ? '~right' : '~wrong');
    this.hide(['allBtn', 'outClickNode', `sfzInfo${k}`, `information${k}`, 'sfzOne', ...clues]);
    this.switchOff(k);
    return pick;
  }

  /**
   * The buttons are not shown here: the record opens at the end, and they appear when it is put
   * away. So the record is seen before a button can be used. The woman's target appears earlier,
   * after one second, which is what allows the early baton.
   */
  private *arrive(k: number, clues: string[]) {
    const { adult, child, waiting, arrival } = claims[k - 1];
    this.play(this.doorMoveAnim());
    this.swap(waiting, [`sfz0${k}`, `sfzInfo${k}`, `information${k}`]);
    for (const one of [adult, child]) this.peopleAppear(one);
    yield 1;
    if (adult === 'woman') this.show('womanConnector');
    yield this.speak('peopleSay', arrival);
    this.swap('computerOff', ['computerClickNode', ...clues]);
    this.openRecord();
  }

  private openRecord() {
    // With the computer off there is no record to show, so a tap left over from the last claim
    // does nothing.
    if (!this.isShown('computerOff')) this.swap(['allBtn', ...papers], 'outClickNode');
  }

  private closeRecord() {
    this.swap('outClickNode', ['allBtn', ...papers]);
    this.afterReading?.();
    this.afterReading = undefined;
  }

  private switchOff(k: number) {
    this.swap(['computerClickNode', `sfz0${k}`], 'computerOff');
  }

  private *letGo(line: string) {
    yield this.speak('peopleSay', line);
    for (const one of [this.claim.adult, this.claim.child]) this.peopleDisappear(one);
  }

  /**
   * The child goes back to its waiting place and the officer is made visible again, since leading
   * somebody away leaves him at opacity 0. The anger loops while the line is spoken.
   */
  private *refuse(anger: string, line: string) {
    const { adult, child, waiting } = this.claim;
    this.swap(child, [waiting, anger]);
    this.nodeOf('jingcha').opacity = 255;
    const seconds = this.speak('peopleSay', line);
    this.loop(`${adult}Sp`, 'angry');
    yield seconds;
    yield* this.peopleDaizou(adult);
    // The father is led away as well but not put with the prisoners.
    if (adult !== 'baba') this.lockUp();
  }

  // ---------------------------------------------------------------- the knife and the baton

  /** Her scar is out: from now on no button will do. */
  judao(round: Round) {
    // Comes before the buttons are shown again, so that whichever is tapped next already counts as
    // losing.
    round.loses = options;
    this.playSoundAsync('~right');
    this.swap(['hairTouchNode', '#liuh'], 'allBtn');
    this.switchOff(3);
    this.drawKnife();
    this.speak('peopleSay', 'level3177.addedKnife');
  }

  private drawKnife() {
    this.swap(['#shus', 'womanSweet'], ['#dao2', '#dao3', 'womanFierce']);
    // The baton may strike within this half second. shock then hides #dao3, and the test keeps
    // #dao4 from appearing in the hand of a woman already stunned.
    this.after(0.5, () => this.isShown('#dao3') && this.swap('#dao3', '#dao4'));
  }

  *daoAnim() {
    this.playSoundAsync('~whoosh');
    yield this.scaleTo('#zhuahen', 1, 0.5);
    this.gameFail();
  }

  jingGunStart = () => this.liftOff('jingGun', 'jingGun0');

  jingGunEnd(drag: Drag) {
    // On target, this settles the round as a button would; dropped anywhere else, the baton goes
    // back to its place.
    if (this.droppedOn(drag, 'womanConnector')) this.pick('jingGun');
    else this.putBack('jingGun', 'jingGun0');
  }

  private *shock() {
    // Clears every stage of the knife, as the baton can hit before it is drawn, halfway or after.
    this.swap(['#dao2', '#dao3', '#dao4', '#liuh', 'womanSweet', 'womanFierce', 'child3'], ['#shus', 'dianji', '#xh3']);
    this.playSoundAsync('~zap');
    this.swing('woman', 2, 0.05);
    yield this.speak('peopleSay', 'level3177.sound11') + 1;
    this.hide('woman');
    this.lockUp();
  }

  /** Whoever is caught keeps the oldest piece of lost property company. */
  private lockUp() {
    this.swap('oldest', ['adopted', `prisoner${this.roundNum}`]);
  }

  // ---------------------------------------------------------------- coming and going

  *doorMoveAnim() {
    // The door takes 0.5 to open and the wait is 0.5 + 0.5 = 1, so it stands open for half a
    // second. peopleAppear fades people in from 0.5 to 1, just in that gap.
    yield this.moveBy('door', -100, 0, 0.5) + 0.5;
    this.moveBy('door', 100, 0, 0.5);
  }

  peopleAppear(name: string) {
    // Opacity is set to 0 together with active, or the figure would stand there fully visible
    // until the fade begins.
    Object.assign(this.nodeOf(name), { active: true, opacity: 0 });
    this.after(0.5, () => this.fadeTo(name, 255, 0.5));
  }

  peopleDisappear(name: string) {
    this.fadeAway(name, 0.5);
  }

  /** The officer leads somebody away. */
  *peopleDaizou(name: string) {
    for (const one of [name, 'jingcha']) {
      this.moveBy(one, -100, 0, 0.5);
      this.fadeTo(one, 0, 0.5);
    }
    yield 0.5;
    this.hide(name);
    // The officer slides back while he is invisible, ready for the next claim; without it he would
    // stand 100 further left after each arrest.
    this.moveBy('jingcha', 100, 0, 0.1);
  }
}
