import { type Node, shuffle, stopTweensByTag } from 'engine';
import { GameData } from '../../Data/GameData';
import { RoleType } from './LevelDuelBase';
import { LevelSpeechChain, SpeechTweenTag, type Talk } from './LevelSpeechChain';

export { level } from '../base/LevelDramaBase';
export { RoleType } from './LevelDuelBase';

export enum DialogueQuitMode {
  /** The first wrong line ends it. */
  failQuit = 0,
  /** Every turn is played. */
  endQuit = 1,
}

/** The other side's answer. Both functions are called on the level. */
export interface LevelDialogueRepliesModel7 extends Talk {
  startFunc?: () => void;
  endFunc?: () => void;
}

/** A line that the player may say. */
export interface LevelDialogueQuestionModel7 extends Talk {
  text: string;
  replies: LevelDialogueRepliesModel7;
  isRight: boolean;
}

/** One turn. */
export interface LevelDialogueModel7 {
  questions: LevelDialogueQuestionModel7[];
  isAnswer?: boolean;
  /** The hint that is done with once the turn is. */
  tipIndex?: number;
}

/** Turn by turn the player picks what to say, and is answered. The level calls the first `showQuestion`. */
export class LevelDialogueBase7 extends LevelSpeechChain {
  dialogueConfig: LevelDialogueModel7[] = [];
  dialogueMode = DialogueQuitMode.failQuit;
  questionsIndex = 0;
  /** The turn that is on. */
  dialogueMsg!: LevelDialogueModel7;
  questionsNode!: Node;
  questionerBlood = 0;
  answererBlood = 0;
  isReply = false;
  /** The next turn is offered as soon as the answer begins. Then `winAnim` or `failAnim` comes both before and after the last. */
  answersShowNow = false;

  beforeShowQuestion() {}
  beforeClickAnswer(_line: LevelDialogueQuestionModel7) {}
  beforeShowReply(_line: LevelDialogueQuestionModel7) {}

  override initGame() {
    super.initGame();
    this.initNode();
    this.initQuestions();
  }

  initNode() {
    this.questionsNode = this.bindButtons((i) => this.onClickQuestions(i));
  }

  initQuestions() {
    this.questionerBlood = this.answererBlood = this.dialogueConfig.length;
    for (const { questions } of this.dialogueConfig) shuffle(questions);
  }

  showQuestion() {
    this.dialogueMsg = this.dialogueConfig[this.questionsIndex];
    this.beforeShowQuestion();
    this.labelButtons(
      this.questionsNode,
      this.dialogueMsg.questions.map(({ text }) => text),
    );
    this.show(this.questionsNode);
  }

  onClickQuestions(i: number) {
    const turn = this.dialogueMsg;
    const line = turn.questions[i];
    if (this.isReply) stopTweensByTag(SpeechTweenTag.teplyTag);
    this.isReply = false;
    if (this.endsWith(line, this.questionsIndex + 1)) this.lastDeed();
    this.hide(this.questionsNode);
    turn.isAnswer = true;
    this.beforeClickAnswer(line);
    GameData.pushStepTips(turn.tipIndex ?? -1);
    this.sayChain(line, SpeechTweenTag.askTag, () => {
      if (line.isRight) this.questionerBlood--;
      else this.answererBlood--;
      this.deductBloodAnim(line.isRight ? RoleType.QUESTIONER : RoleType.ANSWERER, line);
    });
  }

  /** Plays the answer. */
  deductBloodAnim(_loser: RoleType, line: LevelDialogueQuestionModel7) {
    const answer = line.replies;
    this.isReply = true;
    this.beforeShowReply(line);
    answer.startFunc?.call(this);
    if (this.answersShowNow) this.nextQuestions(line);
    this.sayChain(answer, SpeechTweenTag.teplyTag, () => {
      this.isReply = false;
      answer.endFunc?.call(this);
      this.nextQuestions(line);
    });
  }

  nextQuestions(line: LevelDialogueQuestionModel7) {
    if (this.questionsNode.active) return;
    this.questionsIndex++;
    if (this.endsWith(line, this.questionsIndex)) this.questionOver();
    else this.showQuestion();
  }

  private endsWith({ isRight }: LevelDialogueQuestionModel7, turns: number) {
    return turns >= this.dialogueConfig.length || (!isRight && this.dialogueMode === DialogueQuitMode.failQuit);
  }

  questionOver() {
    if (this.questionerBlood > 0) this.failAnim();
    else this.winAnim();
  }
}
