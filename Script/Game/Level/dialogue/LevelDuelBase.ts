import { type Node, shuffle } from 'engine';
import { ToolSpeak } from '../../Tool/ToolSpeak';
import { write } from '../../Tool/write';
import { LevelDramaBase } from '../base/LevelDramaBase';

/** Who loses a point. */
export enum RoleType {
  /** The reply was right. */
  QUESTIONER = 0,
  ANSWERER = 1,
}

export interface DialogueReply {
  /** The button's words, as a phrase key or as they are. */
  text: string;
  /** The answerer's words, where they are not the line's. */
  i18nText1?: string;
  isRight: boolean;
  soundName?: string;
}

export interface DialogueQuestion {
  question: string;
  i18nText?: string;
  replies: DialogueReply[];
}

/**
 * A duel of words: one asks, the player picks a reply, the other says it, and one of the two loses a point. The level shows
 * the blow in `deductBloodAnim` and both ends in `winAnim` and `failAnim`.
 */
export abstract class LevelDuelBase<Question extends Pick<DialogueQuestion, 'replies'> = DialogueQuestion> extends LevelDramaBase {
  questions: Question[] = [];
  answerIndex = 0;
  /** The buttons that replies are picked with. */
  answers!: Node;
  questioner!: Node;
  answerer!: Node;
  questionerBlood = 0;
  answererBlood = 0;
  /** The replies can be picked while the question is still being asked. */
  answersShowNow = true;
  protected picked!: DialogueReply;

  beforeShowQuestion() {}
  afterShowQuestion() {}
  failAnim() {}
  winAnim() {}

  deductBloodAnim(_loser: RoleType, _reply: DialogueReply) {
    this.deductBloodAnimComplete();
  }

  override initGame() {
    super.initGame();
    this.questioner = this.nodeOf('questioner');
    this.answerer = this.nodeOf('answerer');
    this.initNode();
    this.deafAtFirst(this.answers, true);
    this.initQuestions();
  }

  initNode() {
    this.answers = this.nodeOf('answers');
    this.answers.active = false;
    for (const [i, button] of this.answers.children.entries()) this.onClick(button, () => this.onClickAnswer(i));
  }

  initQuestions() {
    this.questionerBlood = this.answererBlood = this.questions.length;
    for (const { replies } of this.questions) shuffle(replies);
  }

  startQuestion() {
    this.after(1, () => this.showQuestion());
  }

  protected get current(): Question {
    return this.questions[this.answerIndex];
  }

  /** Asks, and answers with the length of the line. */
  protected abstract ask(question: Question): number;

  showQuestion() {
    this.beforeShowQuestion();
    this.prepareButtons(this.current);
    const seconds = this.ask(this.current);
    this.after(this.answersShowNow ? 0 : seconds, () => {
      this.answers.active = true;
      this.afterShowQuestion();
    });
  }

  protected prepareButtons({ replies }: Question) {
    for (const [i, button] of this.answers.children.entries()) {
      button.active = i < replies.length;
      write(button.children[0], replies[i]?.text ? this.buttonText(replies[i]) : '');
    }
  }

  protected buttonText({ text }: DialogueReply): string {
    return this.shownText(text);
  }

  onClickAnswer(i: number) {
    const reply = this.current.replies[i];
    this.picked = reply;
    if (this.answersShowNow) this.clearQuestionerSayFrame();
    if (this.answerIndex === this.questions.length - 1) this.lastDeed();
    this.hideButtons();
    this.chosen(reply, i);
    this.reply(reply, this.sayReply(reply));
  }

  protected override isWinning() {
    return this.questionerBlood === 1 && this.picked.isRight;
  }

  protected hideButtons() {
    this.answers.active = false;
  }

  protected abstract chosen(reply: DialogueReply, button: number): void;
  /** Answers with the length of the line. */
  protected abstract sayReply(reply: DialogueReply): number;

  /** The reply is being said; what follows waits for it. */
  protected reply(reply: DialogueReply, seconds: number) {
    this.after(seconds, () => {
      this.answerIndex++;
      if (reply.isRight) this.questionerBlood--;
      else this.answererBlood--;
      this.deductBloodAnim(reply.isRight ? RoleType.QUESTIONER : RoleType.ANSWERER, reply);
    });
  }

  deductBloodAnimComplete() {
    if (this.answerIndex < this.questions.length) this.showQuestion();
    else if (this.questionerBlood > 0) this.failAnim();
    else this.winAnim();
  }

  clearQuestionerSayFrame() {
    this.questioner.stopTweens();
    this.questioner.getComponent(ToolSpeak)?.hush();
  }
}
