import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { AudioName } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import {
  type DialogueQuestion,
  type DialogueReply,
  LevelDialogueBase,
  level,
  type RoleType,
} from 'Script/Game/Level/dialogue/LevelDialogueBase';
import { wobble } from 'Script/Game/Tool/sways';
import type { ToolSpeak } from 'Script/Game/Tool/ToolSpeak';
import { engine, type Node, type Point, type TouchEvent, tween } from 'engine';

const doctor = { speaker: 'doctorNode', figure: 'doctor', temper: 'angryFace2', outburst: 'level7005.sound25' };
const courtier = { speaker: 'questioner', figure: 'courtier', temper: 'angryFace1', outburst: 'level7005.sound26' };
type Asker = typeof doctor;

interface Reply extends DialogueReply {
  angers?: Asker;
}

/** The courtier's question, and the three lines after it as its replies. */
const question = (asked: number): DialogueQuestion => ({
  question: `level7005.sound${asked}`,
  replies: [undefined, doctor, courtier].map((angers, i): Reply => ({ text: `level7005.sound${asked + 1 + i}`, isRight: !angers, angers })),
});

/** What each right reply brings him. With the last, she joins the court, and his minister takes his own temperature. */
const understood = ['proof_0', 'proof_1', 'proof_2', 'proof_3', 'proof_4', ['doctor.courtHat', 'courtier.fever']];

/** The doctor takes him for a patient, the courtier for the emperor. He would hate to disappoint either. */
@level('LevelRaver70_7005')
export class LevelRaver70_7005 extends LevelDialogueBase {
  override questions = [1, 5, 9, 13, 17, 21].map(question);
  override goesOn = true;
  /** One of the two last buttons has been tapped. */
  isTouch = false;
  /** A tap has ended the question: that will do. */
  private isHeard = false;

  override initNode() {
    super.initNode();
    this.deafAtFirst('lastAnswers', true);
    for (const [i, button] of this.nodeOf('lastAnswers').children.entries()) {
      this.onClick(button, () => this.onClickLastAnswer(i));
      button.on('touchcancel', (event) => this.pullLastAnswer(button, event), this);
    }
  }

  override showQuestion() {
    this.prepareButtons(this.current);
    this.play(this.bothAsk(`level7005.doctorQuestion${this.answerIndex + 1}`, this.current.question, () => this.offer('answers')));
  }

  /** The buttons need the whole blanket. */
  offer(buttons: string) {
    this.show(buttons);
    this.fadeTo('onTheBlanket', 0, 0.2);
  }

  takeBack(buttons: string) {
    this.hide(buttons);
    this.fadeTo('onTheBlanket', 255, 0.2);
  }

  *bothAsk(doctorsLine: string, courtiersLine: string, then: () => void) {
    yield* this.askAndWait(doctor, doctorsLine);
    yield 0.5;
    yield* this.askAndWait(courtier, courtiersLine);
    then();
  }

  /** The words stay up: the reply has to fit both. */
  *askAndWait({ speaker, figure }: Asker, line: string) {
    const end = engine.time + this.speak(speaker, line);
    this.speaker(speaker).sayFrame?.stopTweens();
    this.isHeard = false;
    while (engine.time < end && !this.isHeard) yield 0.05;
    if (this.isHeard) this.audioComponent.stopCurrentAudio();
    this.loop(figure, 'idle');
  }

  /** Where the buttons come up, the next tap would pick one. */
  override touchEndEvent(at: Point) {
    this.isHeard ||= !this.nodeOf('blanket').contains(at);
  }

  /** Also when a tap has ended their line. */
  protected override cutShort(tool: ToolSpeak) {
    tool.makeWay();
  }

  clearQuestions() {
    for (const { speaker, temper } of [doctor, courtier]) if (!this.isShown(temper)) this.speaker(speaker).hush();
  }

  override beforeClickAnswer({ isRight }: Reply) {
    this.clearQuestions();
    this.takeBack('answers');
    GameData.pushStepTips(this.answerIndex);
    if (!isRight) this.decide();
  }

  override deductBloodAnim(_loser: RoleType, { angers }: Reply) {
    if (angers) return this.angryAnim(angers);
    this.show(understood[this.answerIndex - 1]);
    this.after(1.5, () => (this.answerIndex < this.questions.length ? this.showQuestion() : this.showLastQuestion()));
  }

  angryAnim({ speaker, figure, temper, outburst }: Asker) {
    if (this.gameEnd) return;
    this.speaker('answerer').hush();
    this.show(temper);
    this.angryFaceAnim(temper);
    const seconds = this.speak(speaker, outburst);
    this.loop(figure, 'cross');
    this.after(seconds, () => this.gameFail());
  }

  angryFaceAnim(temper: string) {
    for (const [i, mark] of this.nodeOf(temper).children.entries()) {
      const throb = i < 4 ? tween().to(0.2, { scale: 1.2 }) : tween().delay(0.1).to(0.2, { scale: 0.8 });
      this.forever(mark, throb.to(0.2, { scale: 1 }));
    }
  }

  // ---------------------------------------------------------------- home, or the throne?

  showLastQuestion() {
    this.answerIndex++;
    this.play(this.bothAsk('level7005.sound27', 'level7005.sound28', () => this.initTouchNode()));
  }

  initTouchNode() {
    this.offer('lastAnswers');
    this.show(['manLeftTouchNode', 'manRightTouchNode']);
    this.onSlide('manLeftTouchNode', MovingDir.LEFT, () => this.goWith(doctor, ['#r1-L', '#r-1-2', 'proof_0_0'], '#b1'));
    this.onSlide('manRightTouchNode', MovingDir.RIGHT, () => this.goWith(courtier, ['#r1-R', '#r-1-1', 'proof_0_1'], '#b2'));
    this.yieldsToTaps('manLeftTouchNode', '#r-1-2', -14, 0);
    this.yieldsToTaps('manRightTouchNode', '#r-1-1', 14, 0);
  }

  goWith({ figure, temper }: Asker, half: string[], whole: string) {
    if (this.gameEnd) return;
    this.swap(half, whole);
    // The open mouth belongs to both halves.
    this.nodeOf('sayNode').opacity = 0;
    this.clearQuestions();
    this.speak('leaver', 'level7005.addedComing');
    if (!this.isShown(temper)) this.loop(figure, 'glad');
    if (!this.isShown('#b1') || !this.isShown('#b2')) return;
    this.takeBack('lastAnswers');
    GameData.pushStepTips(6);
    this.play(this.fillBed());
    this.gameVictory(2.4);
  }

  /** Whoever has seen an emperor come apart needs a doctor himself. */
  *fillBed() {
    yield 0.5;
    this.speaker(courtier.speaker).hush();
    this.swap(['courtierFeet', courtier.temper], 'nextPatient');
    this.moveBy('#b2', 100, 0, 0.3);
  }

  /** Making one reply of the two is half the idea, and so is giving one to whom it suits. */
  private pullLastAnswer(button: Node, event: TouchEvent) {
    if (event.isInterrupted || isSlip(event)) return;
    wobble(button);
    const isOn = (node: Node) => node !== button && node.contains(event.location);
    const isOnOther = this.nodeOf('lastAnswers').children.some(isOn);
    const isGiven = ['doctorFeet', 'courtierFeet'].some((asker) => isOn(this.nodeOf(asker)));
    if (!(isOnOther || isGiven) || this.isShown('#b1') || this.isShown('#b2')) return this.playEffect(AudioName.nudge);
    this.clearQuestions();
    this.speak('answerer', isOnOther ? 'level7005.addedBoth' : 'level7005.addedTorn');
  }

  /** Either is wrong; but until the outburst is over he can still be pulled in two. */
  onClickLastAnswer(index: number) {
    if (this.isTouch) return;
    this.isTouch = true;
    this.clearQuestions();
    this.takeBack('lastAnswers');
    const seconds = this.speak('answerer', index === 0 ? 'level7005.lastAnswer1' : 'level7005.lastAnswer2');
    this.after(seconds, () => this.angryAnim(index === 0 ? courtier : doctor));
  }
}
