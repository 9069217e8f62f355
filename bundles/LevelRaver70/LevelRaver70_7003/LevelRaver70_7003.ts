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

/** She has eight rare diseases, and he has a squeaky hammer. Whoever is wrong gets it. */
@level('LevelRaver70_7003')
export class LevelRaver70_7003 extends LevelDialogueBase {
  questions = [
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

  /** Her complaint stays up for as long as the player thinks. */
  protected ask(question: DialogueQuestion) {
    const seconds = super.ask(question);
    const { sayFrame } = this.speaker('questioner');
    if (sayFrame) {
      sayFrame.stopTweens();
      const fallSilent = () => this.loop('patient', 'idle');
      tween(sayFrame).delay(seconds).call(fallSilent).start();
    }
    return seconds;
  }

  beforeClickAnswer({ isRight }: DialogueReply) {
    if (!isRight && this.hp === 1) this.decide();
  }

  deductBloodAnim(loser: RoleType) {
    if (loser === RoleType.QUESTIONER) {
      this.play(this.strike(this.answerer, this.questioner, '#529-r-m-m-hand2-2', '#529-r-m-m-hand2-1'));
    } else {
      this.play(this.strike(this.questioner, this.answerer, '#529-r-f-m-hand2-1', '#529-r-f-m-hand2-2'));
      this.deductHp();
    }
  }

  *strike(winner: Node, loser: Node, raised: string, striking: string) {
    // The hammer comes down in front of whoever gets it.
    winner.zIndex = loser.zIndex + 1;
    this.hide('#529-g-cz');
    this.pose(winner, Pose.swinging);
    yield 0.2;
    this.swap(raised, striking);
    this.playSoundAsync('砸晕');
    this.playSound('偷笑');
    this.pose(loser, Pose.knocked);
    yield 1.8;
    this.pose(winner, Pose.standing);
    this.pose(loser, Pose.standing);
    this.swap(striking, [raised, '#529-g-cz']);
    if (this.hp > 0) this.deductBloodAnimComplete();
  }

  pose({ children }: Node, pose: Pose) {
    for (const one of [Pose.standing, Pose.swinging, Pose.knocked]) children[one].active = one === pose;
  }

  deductHp() {
    const [, full] = this.nodeOf('hpNode').children[--this.hp].children;
    this.after(0.2, () => this.hide(full));
    if (this.hp === 0) this.gameFail();
  }

  /** A wrong reply or two are forgiven. */
  failAnim() {
    if (this.hp > 0) this.winAnim();
    else this.gameFail();
  }

  winAnim() {
    this.loop(['doctor', 'patient'], 'glad');
    this.gameVictory(1);
  }
}
