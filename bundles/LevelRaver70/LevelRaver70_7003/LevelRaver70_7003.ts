import { AudioName } from 'Script/Game/Config/GameConfig';
import {
  type DialogueQuestion,
  type DialogueReply,
  LevelDialogueBase,
  level,
  RoleType,
} from 'Script/Game/Level/dialogue/LevelDialogueBase';
import { type Node, tween } from 'engine';

/** A complaint, and the three lines after it as its replies. */
const question = (asked: number, right: number): DialogueQuestion => ({
  question: `level7003.sound${asked}`,
  replies: [1, 2, 3].map((i) => ({ text: `level7003.sound${asked + i}`, isRight: asked + i === right })),
});

/** The children of doctor and patient. */
enum Pose {
  standing,
  swinging,
  knocked,
}

/** The complaint of one short leg. */
const limping = 4;

/** She has eight rare diseases, and he has a squeaky hammer. Whoever is wrong gets it. */
@level('LevelRaver70_7003')
export class LevelRaver70_7003 extends LevelDialogueBase {
  override questions = [
    question(1, 4),
    question(5, 8),
    question(9, 10),
    question(13, 15),
    question(17, 19),
    question(21, 23),
    question(25, 26),
    question(29, 31),
  ];
  hp = 3;

  /** What she complains of can be seen on her. The buttons need the room of those who wait. */
  override beforeShowQuestion() {
    const i = this.answerIndex;
    if (i > 0) this.swap([`complaint_${i - 1}`, `cause_${i - 1}`], [`complaint_${i}`, `cause_${i}`]);
    this.nodeOf('patientStands').angle = i === limping ? 5 : 0;
    this.moveTo('queue', 0, -640, 0.2);
  }

  /** Her complaint stays up for as long as the player thinks. */
  protected override ask(question: DialogueQuestion) {
    const seconds = super.ask(question);
    const { sayFrame } = this.speaker('questioner');
    if (sayFrame) {
      sayFrame.stopTweens();
      const fallSilent = () => this.loop('patientFace', 'idle');
      tween(sayFrame).delay(seconds).call(fallSilent).start();
    }
    return seconds;
  }

  override beforeClickAnswer({ isRight }: DialogueReply) {
    if (!isRight && this.hp === 1) this.decide();
    this.moveTo('queue', 0, 0, 0.2);
  }

  override deductBloodAnim(loser: RoleType) {
    if (loser === RoleType.QUESTIONER) {
      this.play(this.praise());
      this.play(this.strike(this.answerer, this.questioner, '#529-r-m-m-hand2-2', '#529-r-m-m-hand2-1'));
    } else {
      this.play(this.strike(this.questioner, this.answerer, '#529-r-f-m-hand2-1', '#529-r-f-m-hand2-2'));
      this.deductHp();
    }
  }

  /** There is a blow either way: the hearts rejoice that it was not his. */
  *praise() {
    this.playEffect(AudioName.yes);
    for (const scale of [1.2, 1]) yield this.scaleTo('hpNode', scale, 0.2);
  }

  *strike(winner: Node, loser: Node, raised: string, striking: string) {
    // The hammer comes down in front of whoever gets it.
    winner.zIndex = loser.zIndex + 1;
    this.hide('#529-g-cz');
    this.pose(winner, Pose.swinging);
    yield 0.2;
    this.swap(raised, striking);
    this.playSoundAsync('~knockOut');
    if (this.hp > 0) this.playSound('~giggle');
    else this.gameFail(this.speak('questioner', 'level7003.addedMyTurn'));
    this.pose(loser, Pose.knocked);
    this.swap('waiting', this.hp > 0 && this.answerIndex === this.questions.length ? 'cured' : 'wincing');
    yield 1.8;
    this.pose(winner, Pose.standing);
    this.pose(loser, Pose.standing);
    this.swap([striking, 'wincing'], [raised, '#529-g-cz', ...(this.isShown('cured') ? [] : ['waiting'])]);
    this.show(this.plasters(loser));
    if (this.hp > 0) this.deductBloodAnimComplete();
  }

  /** One for each blow, in all poses. */
  private plasters(loser: Node) {
    const isPatient = loser === this.questioner;
    const blow = this.questions.length - (isPatient ? this.questionerBlood : this.answererBlood) - 1;
    return ['', 'Swings', 'Knocked'].map((pose) => `${isPatient ? 'patient' : 'doctor'}${pose}Plaster${blow}`);
  }

  pose({ children }: Node, pose: Pose) {
    for (const one of [Pose.standing, Pose.swinging, Pose.knocked]) children[one].active = one === pose;
  }

  deductHp() {
    const [, full] = this.nodeOf('hpNode').children[--this.hp].children;
    this.after(0.2, () => this.hide(full));
  }

  /** A wrong reply or two are forgiven. */
  protected override isWinning() {
    return this.hp > 1 || this.picked.isRight;
  }

  override failAnim() {
    if (this.hp > 0) this.winAnim();
    else this.gameFail();
  }

  override winAnim() {
    this.loop('doctorFace', 'cheer');
    this.swap('patient', 'dazed');
    this.gameVictory(1);
  }
}
