/*
 * Runs a dialogue level in which the girl slides from storey to storey and a right reply makes the
 * neighbour there leave home. startAnimation plays the opening, and from then on slideDown brings
 * up the next storey and its question. The outcome of a reply reaches react through
 * deductBloodAnim, and react either sends the neighbour off and slides on or starts the attack
 * that loses the level. The last question has no right reply: there the stick must be dragged to
 * the guard, which starts rescue. arrIndex is the shared count that picks mouths, storeys and who
 * leaves.
 */
import { GameData } from 'Script/Game/Data/GameData';
import type { Drag } from 'Script/Game/Level';
import { type DialogueReply, LevelDialogueBase, level, RoleType } from 'Script/Game/Level/dialogue/LevelDialogueBase';
import { tween } from 'engine';

/** The numbers of what she says, and of what the neighbour says to that. */
type Exchange = readonly [text: number, reaction?: number];

const line = (number: number) => `level5010.sound${number}`;
const reply = ([text, reaction]: Exchange, isRight: boolean): DialogueReply => ({
  text: line(text),
  soundName: reaction ? line(reaction) : '',
  isRight,
});
const question = (asked: number, right: Exchange, ...wrong: Exchange[]) => ({
  question: line(asked),
  replies: [reply(right, true), ...wrong.map((one) => reply(one, false))],
});

/** Whose turn it is, counted from 1. */
enum Turn {
  boy = 3,
  tycoon = 4,
  gamer = 6,
  guard = 7,
}

/** A mad barber is on the stairs. She slides down the pipe ahead of him, and nobody would leave home for the mere truth. */
@level('LevelRaver50_5010')
export class LevelRaver50_5010 extends LevelDialogueBase {
  /**
   * The last entry offers the same wrong reply three times, so no words can win there. Texts 13
   * and 6 come back with another reaction, as the same reply given to someone else.
   */
  override questions = [
    question(1, [2, 3], [4, 5], [6, 7]),
    question(8, [9, 10], [11, 12], [13, 14]),
    question(15, [16, 17], [18, 19], [20, 21]),
    question(22, [23, 24], [25, 26], [27, 28]),
    question(29, [30, 31], [32, 33], [13, 35]),
    question(36, [37, 38], [39, 40], [6, 42]),
    { question: line(43), replies: [1, 2, 3].map(() => reply([44], false)) },
  ];
  /** The neighbour's reaction to the reply just chosen. */
  daughterSay = '';
  /** How many neighbours have been answered. */
  arrIndex = 0;
  /** From where the stick leans it isn't far to his hand. */
  override leastCarry = 40;
  /**
   * Indexed by turn, hence the empty slot 0. The guard needs no entry, because his replies are all
   * wrong and sendDown doesn't run for turn 7.
   */
  arrNode = ['', '#jrn1', '#ns2', '#xh33', '#zc2', '#mm', '#fz'];

  /** The first question waits for the opening. */
  override startQuestion() {}

  override startGame() {
    this.shiver('girl', 3, 0.1);
    this.play(this.startAnimation());
  }

  *startAnimation() {
    this.speaker('questioner').sayNode = this.nodeOf('#zui1');
    this.after(0.5, () => this.speak('shaSay', line(47)));
    yield 3;
    yield this.leave('shas1');
    this.sayAnimation('#zui');
    this.speak('answerer', line(48));
    yield 2.5;
    yield* this.slideDown(730);
  }

  *slideDown(by: number) {
    // The distances, 730 from the top storey and 700 after that, must match the places of the
    // storeys in the scene, or a floor would stop above or below her.
    yield this.moveBy('lou', 0, by, 1.5);
    yield 0.5;
    this.showQuestion();
  }

  override afterShowQuestion() {
    if (this.answerIndex === this.questions.length - 1) this.unpin('bang');
  }

  override onClickAnswer(index: number) {
    const { soundName = '', isRight } = this.current.replies[index];
    super.onClickAnswer(index);
    this.daughterSay = soundName;
    this.sayAnimation('#zui');
    if (isRight) GameData.pushStepTips(this.arrIndex);
    else this.decide();
  }

  sayAnimation(mouth: string) {
    const node = this.nodeOf(mouth);
    const once = tween()
      .call(() => this.show(node))
      .delay(0.3)
      .call(() => this.hide(node))
      .delay(0.3);
    // Two rounds of 0.6 seconds. Nobody waits for them, and they leave the mouth hidden.
    tween(this.node).repeat(2, once).start();
  }

  override deductBloodAnim(role: RoleType) {
    this.play(this.react(role === RoleType.QUESTIONER));
  }

  *react(isRight: boolean) {
    const turn = ++this.arrIndex;
    if (isRight && turn === Turn.gamer) this.after(9.5, () => this.thinkAloud());
    // A reply without a reaction, such as those to the guard, costs no waiting.
    const seconds = this.daughterSay ? this.speak('questioner', this.daughterSay) : 0;
    this.speaker('answerer').hush();
    // Set after the reaction has been started, because it names the mouth of whoever is asked
    // next: #zui2 after turn 1.
    this.speaker('questioner').sayNode = this.nodeOf(`#zui${turn + 1}`);
    // A right reply to the tycoon skips the wait here, as sendDown has longer pauses of its own
    // for him.
    if (turn !== Turn.tycoon) yield seconds;
    else if (!isRight) yield 2;
    yield* isRight ? this.sendDown(turn) : this.attack();
  }

  thinkAloud() {
    if (this.isDecided) return;
    this.hush('questioner');
    this.sayAnimation('#zui');
    this.speak('answerer', 'level5010.addedHint');
  }

  *sendDown(turn: number) {
    // The running boy and the desk are separate nodes, so the desk stays behind when he leaves.
    if (turn === Turn.boy) this.swap(['#xh3', '#zui3'], ['#xh33', '#zhuo']);
    if (turn === Turn.tycoon) {
      this.swap('#zc', '#zc2');
      this.play(this.grumble());
    }
    // For the tycoon this makes 3 seconds, 0.6 for leaving and 2 more, so 5.6 in all. Meanwhile
    // grumble sends the housekeeper off after about 4.5, and she is gone before the house slides.
    const extra = turn === Turn.tycoon ? 2 : 0;
    yield extra + 1;
    yield this.leave(this.arrNode[turn]);
    yield extra;
    yield* this.slideDown(700);
  }

  *grumble() {
    yield 3;
    this.speak('wangma', line(50));
    this.sayAnimation('wangmazui');
    yield* this.showFor('#sq', 1);
    yield 0.5;
    this.leave('#bm4');
  }

  leave(who: string) {
    // The fade ends after 0.4 + 0.2 = 0.6 seconds, together with the move.
    this.after(0.4, () => this.fadeTo(who, 0, 0.2));
    return this.moveBy(who, 380, 0, 0.6);
  }

  *barberComes() {
    const barber = this.nodeOf(`${this.arrIndex + 1}L`).child('shas');
    if (barber) {
      this.show(barber);
      this.moveBy(barber, -250, 0, 1);
    }
    yield 1.5;
  }

  *attack() {
    this.speaker('questioner').hush();
    this.speak('shaSay', line(49));
    yield* this.barberComes();
    this.speaker('shaSay').hush();
    this.show(['#shas2', '#hse']);
    this.playSoundAsync('level3177.sound11');
    yield 0.8;
    this.show('#hh');
    this.playSoundAsync('~snip');
    yield this.scaleTo('#hh', 1.3, 0.2);
    // speak returns the seconds its line takes, so gameFail is given the length of the last words.
    this.gameFail(this.speak('shornSay', `level5010.${this.arrIndex === Turn.guard ? 'addedBareHands' : 'addedShorn'}`));
  }

  /** Only the ending tells. */
  protected override isWinning() {
    return false;
  }

  bangStart() {
    this.nodeOf('bang').zIndex = 10;
  }

  bangEnd(drag: Drag) {
    if (!this.isDecided && this.zoneUnder(drag, ['jingcha', 'hisHand'])) this.play(this.rescue());
  }

  *rescue() {
    this.decide(true);
    // After six right replies arrIndex is 6. The tip takes that 6, then the count becomes 7, so
    // that barberComes looks in 8L, where the guard stands.
    GameData.pushStepTips(this.arrIndex++);
    this.hush('questioner');
    this.swap(['answers', '#ban1', 'bang'], '#ban2');
    this.sayAnimation('#zui');
    this.speak('answerer', line(27));
    yield 1.5;
    this.speaker('answerer').hush();
    this.speak('jingchaSay', line(52));
    yield* this.barberComes();
    this.show(['#hse', 'brawl']);
    this.playSoundAsync('~fight');
    yield 1.7;
    this.swap(['#hse', 'brawl', this.bg], 'win');
    this.speak('win', line(53));
    this.gameVictory(2.5);
  }
}
