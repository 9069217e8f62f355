/*
 * Runs a queue of seven ladies, one question each. The opening leads into move, which walks the
 * next lady up and asks; a reply then leads to slap and back to move, or to fall and the end of
 * the game. The seventh question has no right reply, and the way to win there is to drag the glass
 * onto her, which plays drench and then the closing scene. The turn comes from answerIndex, while
 * isSpeak and the shown bigMask keep taps out at the wrong moment.
 */
import { GameData } from 'Script/Game/Data/GameData';
import {
  type DialogueQuestion,
  type DialogueReply,
  LevelDialogueBase3,
  level,
  type RoleType,
} from 'Script/Game/Level/dialogue/LevelDialogueBase3';
import { type SetDragOptions, withStory } from '../kit';

const line = (number: number) => `level1205.sound${number}`;

/** A sneer and its replies, each as its button's words and what she says then. The first is the one that hits home. */
const sneer = (question: number, replies: [text: number, said: number][], hasAnswer = true) => ({
  question: line(question),
  replies: replies.map(([text, said], i) => ({ text: line(text), soundName: line(said), isRight: hasAnswer && i === 0 })),
});

/**
 * Counted from 1 like the person and spine names, and matching the last row of questions, the one
 * without a right reply.
 */
const ruyan = 7;
/** A challenger stops so far from "unionNode". */
const distance = 450;
/** Units a second. Ruyan takes her time, and is met halfway. */
const pace = { lady: 540, ruyan: 240, hall: 120 };

/** The ball. Six ladies queue to sneer at her divorce; for the seventh no words will do. */
@level('LevelRaver12_1205')
export class LevelRaver12_1205 extends withStory(LevelDialogueBase3) {
  // biome-ignore format: a table
  override questions = [
    sneer(1, [[2, 3], [4, 5], [6, 7]]),
    sneer(8, [[9, 10], [11, 12], [13, 14]]),
    sneer(15, [[16, 16], [18, 19], [20, 20]]),
    sneer(22, [[23, 23], [25, 26], [27, 27]]),
    sneer(29, [[30, 31], [32, 33], [34, 35]]),
    sneer(36, [[37, 38], [39, 39], [41, 41]]),
    sneer(43, [[44, 44], [46, 46], [48, 49]], false),
  ];
  /** She has answered: the question is not repeated any more. */
  isSpeak = false;
  /**
   * Counts the askings, so that a timer left from an earlier one can tell it is out of date.
   */
  private sneers = 0;

  /**
   * The glass in her hand and the loose one are swapped, so one is seen at a time, and a miss
   * swaps them back. Arrival at the seventh lady sets endCondition on this object and an answer
   * clears it.
   */
  private readonly glass: SetDragOptions = {
    startFunc: () => this.swap(['mqcSpine.jb', 'glint'], '#jb'),
    fail: () => this.swap('#jb', 'mqcSpine.jb'),
    success: () => this.play(this.drench()),
  };

  /** Whose turn it is, from 1. */
  private get turn() {
    return this.answerIndex + 1;
  }

  /**
   * The hint is added here and not in move, so a revive, which calls move again, does not add it
   * twice.
   */
  override startGame() {
    this.addStepTip('level1205.addedGlassTip');
    this.play(this.opening());
  }

  /**
   * A yield waits, for a number of seconds or for the length a call gives back; calls without one
   * run alongside. His walk lasts 8 seconds, but the lurkers rise after 1.8 of them and the scene
   * goes on.
   */
  *opening() {
    yield this.moveMouth('gjySpine.zui', this.startTalk('talkNode1', line(50)), 0.2);
    this.loop('gjySpine', 'animation');
    this.loop('mqcSpine', 'pines');
    this.playSoundAsync('~steps');
    this.moveBy('gjyNode', 4000, 0, 8);
    // No sooner is he gone than the orange trees have eyes.
    yield 1.8;
    this.moveBy('lurkers', 0, 96, 0.5);
    yield 1.7;

    this.show('maoci');
    this.nodeOf('mqcNode').scaleX *= -1;
    this.loop('mqcSpine', 'startled');
    this.moveBy('lurkers', 0, -96, 0.2);
    // The button waits for the end of this line, whatever the steps below have reached by then.
    this.startSound(line(51), false, () => {
      this.hide('maoci');
      this.showButton();
    });
    // The pan takes 2.5 seconds and only 2 are waited for, so the first lady sets out during its
    // last half second.
    for (const name of ['#cj', 'unionNode']) this.moveBy(name, -250, 0, 2.5);
    yield 2;
    this.initEvent();
    yield* this.move();
  }

  initEvent() {
    // All seven get their handler at once; askAgain sorts out whose turn it is.
    for (let n = 1; n <= ruyan; n++) this.onClick(`person${n}`, () => this.askAgain(n), false);
  }

  private askAgain(n: number) {
    // A tap counts only for the lady whose turn it is, before an answer has been given, and not
    // while she is still walking up.
    if (n !== this.turn || this.isSpeak || this.isShown('bigMask')) return;
    this.playSoundAsync('~tap');
    this.clearQuestionerSayFrame();
    this.showQuestion();
  }

  /** The sneer can be read as long as it can be answered, though she has shut her mouth. */
  protected override ask(question: DialogueQuestion) {
    const seconds = super.ask(question);
    // If she is tapped while talking, the count goes from 1 to 2. The first timer still holds 1
    // and does nothing, so it cannot shut her mouth in the middle of the repeat. The check on
    // isSpeak keeps it from overwriting her reaction to an answer.
    const sneer = ++this.sneers;
    this.keepLine(this.questioner);
    this.after(seconds, () => {
      if (sneer === this.sneers && !this.isSpeak) this.loop(`spine${this.turn}`, 'idle');
    });
    return seconds;
  }

  // ---------------------------------------------------------------- the next, please

  *move() {
    const n = this.turn;
    const person = this.nodeOf(`person${n}`);
    // The mask stays up until she has arrived, and both answers and repeats are refused while it
    // is shown.
    this.show([person, 'bigMask']);
    this.loop(`spine${n}`, 'zou2');
    this.stopAudioAsync('~heels');
    this.playSoundAsync('~heels');
    // The opening's pan may still be under way: what counts is where it ends.
    const way = person.x - this.nodeOf('panEnd').x - distance;
    // Say she stands 1260 from the pan's end: 1260 - 450 leaves 810, which takes an ordinary lady
    // 1.5 seconds and Ruyan 3.375. In that time strideOut shifts the hall by 120 * 3.375 = 405.
    const seconds = way / (n === ruyan ? pace.ruyan : pace.lady);
    if (n === ruyan) this.strideOut(seconds);
    yield this.moveBy(person, -way, 0, seconds);

    // Must be cleared before the question is put, or no reply to it would be accepted.
    this.isSpeak = false;
    this.loop([`spine${n}`, 'mqcSpine', 'dashou'], 'idle');
    this.stopAudioAsync('~heels');
    yield 0.2;
    this.hide('bigMask');
    this.showQuestion();
    if (n !== ruyan) return;
    this.show(['jbArea', 'glint']);
    // Each answer so far has set this to false, so it has to be set again before the drag is
    // offered.
    this.glass.endCondition = true;
    this.setDrag('jbArea', 'person7', this.glass);
  }

  private strideOut(seconds: number) {
    this.loop(['mqcSpine', 'dashou'], 'strides');
    this.moveBy('#cj', -pace.hall * seconds, 0, seconds);
  }

  // ---------------------------------------------------------------- her answer

  override onClickAnswer(i: number) {
    if (this.isShown('bigMask') || this.isSpeak) return;
    // Set at once, so a second tap on a reply finds the guard above closed.
    this.isSpeak = true;
    const { isRight } = this.current.replies[i];
    // The index still counts from 0 here, so the first right reply records step 0. A wrong one
    // settles the level now, before the fall is played.
    if (isRight) GameData.pushStepTips(this.answerIndex);
    else this.decide();
    // Who has begun to talk has missed the moment for the glass.
    this.glass.endCondition = false;
    this.hide(['jbArea', 'glint']);
    this.loop('mqcSpine', isRight ? 'retorts' : 'falters');
    super.onClickAnswer(i);
    this.loop(`spine${this.turn}`, isRight ? 'stung' : 'gloats');
  }

  protected override sayReply(reply: DialogueReply) {
    return this.moveMouth('mqcSpine.zui', super.sayReply(reply), 0.2);
  }

  override deductBloodAnim(_loser: RoleType, { isRight }: DialogueReply) {
    // By now answerIndex has moved on by one, which makes it the number, counted from 1, of the
    // lady just answered: 1 after the first reply, hence person1.
    const n = this.answerIndex;
    this.after(0.1, () => this.play(isRight ? this.slap(n) : this.fall(n)));
  }

  *slap(n: number) {
    this.after(this.animate('mqcSpine', 'pai'), () => this.loop('mqcSpine', 'idle'));
    this.playSoundAsync('~slap');
    // Her departure runs alongside, so the next lady can set out as soon as the slap has sounded.
    this.play(this.sendOff(n));
    yield this.getDuration('~slap');
    // The turn is already the next lady's, so this holds after the sixth has been slapped and
    // darkens the hall before the seventh comes.
    if (this.turn === ruyan) {
      this.playSoundAsync('~heels');
      this.fadeTo('gloom', 255, 2);
      yield 2;
    }
    yield* this.move();
  }

  private *sendOff(n: number) {
    const reels = this.animate(`spine${n}`, 'aida');
    // The blow lands 0.1 into her reeling, and that 0.1 is taken off the later wait, so she runs
    // just as the animation ends.
    yield 0.1;
    this.swap(`spine${n}.pride`, ['puff', `spine${n}.flour`]);
    this.after(0.35, () => this.hide('puff'));
    this.play(this.handToDashou(`trophy${n}`));
    yield reels - 0.1;
    this.loop(`spine${n}`, 'zou');
    this.playSoundAsync('~sob');
    this.nodeOf(`person${n}`).scaleX *= -1;
    yield this.moveBy(`person${n}`, 2000, 0, 2.5);
    this.hide(`person${n}`);
  }

  /** What she was so proud of sails through the hall. He wears it without a word. */
  private *handToDashou(trophy: string) {
    // The trophy's place in the scene is where it ends up on him, so it must be read before the
    // next line overwrites it. It then flies in two legs and finishes at a full 360, upright and
    // at scale 1.
    const { x, y } = this.nodeOf(trophy);
    Object.assign(this.nodeOf(trophy), { x: 170, y: 200, scale: 1.6, active: true });
    yield this.glide(trophy, 0.3, { x: 70, y: 540, angle: 200 });
    yield this.glide(trophy, 0.35, { x, y, angle: 360, scale: 1 });
  }

  *fall(n: number) {
    this.playSoundAsync('~wrong');
    this.after(this.animate(`spine${n}`, 'tui'), () => this.loop(`spine${n}`, 'gloats'));
    yield 0.15;
    this.glide('bgRoot', 0.5, { x: 250 });
    this.moveBy(`person${n}`, -230, 0, 0.5);
    this.loop('dashou', 'aghast');
    // Lying down comes only when the fall has played out; the revive relies on floored being
    // shown.
    this.after(this.animate('mqcSpine', 'beitui'), () => this.swap('mqcSpine', 'floored'));
    this.playSoundAsync('~scream');
    this.after(0.3, () => this.playSoundAsync('~thump'));
    this.playSoundAsync('~sob');
    // Waits for 70 per cent of the sob but at least 1.5 seconds: a 3 second sob gives 2.1, a 2
    // second one would give 1.4 and so waits 1.5.
    yield Math.max(1.5, 0.7 * this.getDuration('~sob'));
    this.gameFail(0);
  }

  override gameLevelResurgence() {
    if (!this.isShown('floored')) return;
    // Takes back the step the wrong reply made, so move brings up the same question. It also
    // clears isSpeak once the lady has arrived.
    this.answerIndex--;
    this.swap('floored', 'mqcSpine');
    this.nodeOf('bgRoot').x = 0;
    this.play(this.move());
  }

  // ---------------------------------------------------------------- the vinegar

  *drench() {
    // The win is settled and isSpeak set before anything is played, so no tap can bring the
    // question back during the scene.
    this.decide(true);
    this.isSpeak = true;
    this.clearQuestionerSayFrame();
    this.hideButtons();
    this.playSoundAsync('~right');
    this.playSoundAsync('~splash');
    this.show('jiuSpine');
    this.loop('mqcSpine', 'toasts');
    this.loop('spine7', 'stung');
    // The empty glass appears in her hand only when the pouring is over.
    this.after(this.animate('jiuSpine', 'animation'), () => this.swap('jiuSpine', 'mqcSpine.emptyGlass'));
    yield 0.4;
    this.showSlots('spine7', ['7/ku', '7/jiu']);
    this.show('puddle');
    this.loop('spine7', 'zou');
    this.fadeTo('gloom', 0, 0.5);
    yield this.moveMouth('mqcSpine.zui', this.speak('answerer', line(55)), 0.2);
    // Comes after her last line has been waited for. The closing scene is started from the cut's
    // callback.
    yield* this.cutTo('blackBg', () => this.play(this.endAnim()), 0.4, 0.2);
  }

  /**
   * The ball is swapped for the closing scene after her speech is hushed, and victory is declared
   * only once the suitor's line has been spoken.
   */
  *endAnim() {
    this.hideButton();
    this.hush('answerer');
    this.playSoundAsync('~racingHeart', true);
    this.playSoundAsync('~romance', true, 0.75);
    this.swap('bgRoot', 'animNode');
    this.pulse('animRoot', 1.08, 0.7);
    yield 1.3;
    this.show('notes');
    this.loop('suitor', 'peeks');
    yield this.moveMouth('suitor.animZui', this.startTalk('talkNode2', line(72)), 0.2);
    this.gameVictory(0.2);
  }
}
