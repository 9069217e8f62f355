import { type DialogueQuestion, type DialogueReply, LevelDialogueBase6, level } from 'Script/Game/Level/dialogue/LevelDialogueBase6';

interface Question extends DialogueQuestion {
  replies: (DialogueReply & { showNode: string[] })[];
  /** How far above the hand the brush has to reach for this part of her. */
  reach: number;
}

/** Three things to paint, of which the first is right. */
const question = (number: number, reach: number, ...offers: string[][]): Question => ({
  question: `level4105.question${number}`,
  reach,
  replies: offers.map((showNode, i) => ({ text: '', isRight: i === 0, showNode })),
});

/** He has met the love of his life, while asleep. The player has the brush. */
@level('LevelRaver41_4105')
export class LevelRaver41_4105 extends LevelDialogueBase6 {
  override taker = 'easel';
  override questions = [
    question(1, 310, ['image_0_0'], ['image_0_1'], ['image_0_2']),
    question(2, 330, ['image_1_0'], ['image_1_1'], ['image_1_2']),
    question(3, 285, ['image_2_0'], ['image_2_1'], ['image_2_2']),
    question(4, 420, ['image_3_0'], ['image_3_1', 'image_3_1_1'], ['image_3_2', 'image_3_2_1']),
    question(5, 230, ['image_4_0'], ['image_4_1'], ['image_4_2']),
    question(6, 270, ['image_5_0'], ['image_5_1'], ['image_5_2']),
    question(7, 90, ['image_6_0'], ['image_6_1'], ['image_6_2']),
  ];

  override startGame() {
    this.pulse('#469-r-m-m-brother-3', 1.2, 0.1);
    this.after(this.speak('questioner', 'level4105.sound1'), () => this.showQuestion());
  }

  override beforeShowQuestion() {
    this.swap('manHopeful', ['xin', 'manLecherous']);
  }

  /** His words stay up for as long as the player chooses. */
  override afterShowQuestion() {
    this.swap(['xin', 'manLecherous'], 'manHopeful');
    this.loop('manHopeful', 'animation');
    this.speaker('questioner').sayFrame?.stopTweens();
  }

  override beforeClickAnswer(reply: number) {
    this.hush('questioner');
    this.play(this.paint(this.questions[this.answerIndex], reply));
  }

  /** The painting goes on to the next question, right or wrong. */
  override deductBloodAnim() {}

  *paint({ replies, reach }: Question, reply: number) {
    const { showNode, isRight } = replies[reply];
    const rest = this.nodeOf('brush').position;
    this.moveTo('brush', 0, reach, 0.5);
    yield this.glide('handNode', 0.5, { x: 50 });
    this.playSound('~pencil', true);
    for (let stroke = 0; stroke < 7; stroke++) {
      yield stroke % 2 ? this.moveBy('handNode', -150, -30, 0.2) : this.moveBy('handNode', 150, 0, 0.2);
    }
    this.stopAudio('~pencil');
    this.show(showNode);
    this.playSoundAsync(isRight ? '~right' : '~wrong');
    if (!isRight) this.swap('manHopeful', 'manAngry');
    this.moveTo('brush', rest.x, rest.y, 0.5);
    yield this.moveTo('handNode', 236, -245, 0.5);
    if (!isRight) yield* this.shudder();
    this.deductBloodAnimComplete();
  }

  /** One doesn't interrupt an artist. His face does. */
  private *shudder() {
    yield 0.7;
    this.swap('manAngry', 'manHopeful');
  }

  /** What he never dreamt flickers in the portrait. */
  override failAnim() {
    for (const { showNode } of this.questions.flatMap(({ replies }) => replies.slice(1)))
      for (const part of showNode) if (this.isShown(part)) this.blink(part);
    this.swap(['manHopeful', '#469-r-m-m-brother-3'], 'manAngry');
    this.moveBy('brush', 400, -200, 0.5);
    this.gameFail(this.speak('questioner', 'level4105.sound2'));
  }

  override winAnim() {
    this.swap('manHopeful', ['xin', 'manLecherous', 'masterpiece', 'wink']);
    this.moveBy('brush', 400, -200, 0.5);
    this.gameVictory(this.speak('questioner', 'level4105.sound3'));
  }
}
