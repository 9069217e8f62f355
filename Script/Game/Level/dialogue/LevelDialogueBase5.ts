import { EventManager } from 'Script/Core/Event/EventManager';
import { type Node, shuffle, stopTweensByTag } from 'engine';
import { GameData } from '../../Data/GameData';
import { GameEvent } from '../../Event/GameEvent';
import { ToolSpeak } from '../../Tool/ToolSpeak';
import { RoleType } from './LevelDuelBase';
import { LevelSpeechChain, SpeechTweenTag, type Talk } from './LevelSpeechChain';

export { level } from '../base/LevelDramaBase';
export { RoleType } from './LevelDuelBase';

export interface LevelDialogueRepliesModel extends Talk {
  /** On the button; without it the first phrase stands there. */
  text?: string;
  isRight: boolean;
}

export interface LevelDialogueQuestionModel {
  question: string[];
  replies: LevelDialogueRepliesModel[];
  /** 1 once it is answered. */
  isAnswer?: -1 | 1;
  /** The hint that is done with then. */
  tipIndex?: number;
}

export interface LevelDialogueModel {
  peopleName: string;
  /** Who says the person's lines; without one they are subtitles. */
  peopleSayName?: string;
  questions: LevelDialogueQuestionModel[];
}

/**
 * Several people, each with questions. The level picks who is next (`peopleIndex`, `initPeopleNode`), what is asked
 * (`showQuestionStart`), and when it is over (`questionOver`).
 */
export class LevelDialogueBase5 extends LevelSpeechChain {
  dialogueConfig: LevelDialogueModel[] = [];
  peopleIndex = 0;
  /** The person whose turn it is. */
  dialogueMsg!: LevelDialogueModel;
  questioner!: Node;
  questionerSay: Node | null = null;
  peopleAnswerIndex = -1;
  answers!: Node;
  replyMsg!: LevelDialogueRepliesModel;
  /** One count for each person. */
  questionerBlood: number[] = [];
  answererBlood: number[] = [];
  answersShowNow = true;
  /** Whose lines are under way. */
  isAsk = false;
  isReply = false;

  beforeShowQuestion() {}
  afterShowQuestion() {}
  beforeClickAnswer(_reply: LevelDialogueRepliesModel) {}

  deductBloodAnim(_loser: RoleType, _reply: LevelDialogueRepliesModel) {
    this.deductBloodAnimComplete();
  }

  override initGame() {
    super.initGame();
    this.initNode();
    this.initQuestions();
  }

  override initButton() {
    super.initButton();
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_SKIP_BUTTON);
  }

  initNode() {
    this.answers = this.bindButtons((i) => this.onClickAnswer(i));
  }

  initQuestions() {
    for (const { questions } of this.dialogueConfig) {
      this.questionerBlood.push(questions.length);
      this.answererBlood.push(questions.length);
      for (const { replies } of questions) shuffle(replies);
    }
  }

  initPeopleNode() {
    this.dialogueMsg = this.dialogueConfig[this.peopleIndex];
    const { peopleName, peopleSayName } = this.dialogueMsg;
    this.questioner = this.nodeOf(peopleName);
    this.questionerSay = peopleSayName ? this.nodeOf(peopleSayName) : null;
  }

  /** A reply that is still being said is cut short, and counts at once. */
  showQuestionStart(index: number) {
    if (this.isReply) {
      stopTweensByTag(SpeechTweenTag.teplyTag);
      this.replyAnswerEnd();
    }
    this.beforeShowQuestion();
    this.peopleAnswerIndex = index;
    const asked = this.dialogueMsg.questions[index];
    if (!asked) return;
    // Two questions would be said through each other.
    stopTweensByTag(SpeechTweenTag.askTag);
    this.isAsk = true;
    const sayName = asked.question.map(() => this.questionerSay?.name);
    this.sayChain({ soundName: asked.question, sayName }, SpeechTweenTag.askTag, () => this.showQuestionEnd());
    this.labelButtons(
      this.answers,
      asked.replies.map(({ text, soundName }) => text || (soundName?.[0] ?? '')),
    );
    if (this.answersShowNow) this.show(this.answers);
  }

  showQuestionEnd() {
    this.isAsk = false;
    this.show(this.answers);
    this.afterShowQuestion();
  }

  onClickAnswer(i: number) {
    if (this.isAsk) {
      stopTweensByTag(SpeechTweenTag.askTag);
      this.showQuestionEnd();
    }
    const asked = this.dialogueMsg.questions[this.peopleAnswerIndex];
    this.replyMsg = asked.replies[i];
    asked.isAnswer = 1;
    if (this.answersShowNow) this.clearQuestionerSayFrame();
    this.hide(this.answers);
    this.beforeClickAnswer(this.replyMsg);
    GameData.pushStepTips(asked.tipIndex ?? -1);
    this.isReply = true;
    this.sayChain(this.replyMsg, SpeechTweenTag.teplyTag, () => this.replyAnswerEnd());
  }

  replyAnswerEnd() {
    const { isRight } = this.replyMsg;
    this.isReply = false;
    (isRight ? this.questionerBlood : this.answererBlood)[this.peopleIndex]--;
    this.deductBloodAnim(isRight ? RoleType.QUESTIONER : RoleType.ANSWERER, this.replyMsg);
  }

  /** Whether the person has no question left. */
  deductBloodAnimComplete(): boolean {
    return this.dialogueMsg.questions.every(({ isAnswer }) => isAnswer === 1);
  }

  questionOver() {
    this.lastDeed();
    if (this.questionerBlood.some((blood) => blood > 0)) this.failAnim();
    else this.winAnim();
  }

  clearQuestionerSayFrame() {
    (this.questionerSay ?? this.questioner).getComponent(ToolSpeak)?.hush();
  }
}
