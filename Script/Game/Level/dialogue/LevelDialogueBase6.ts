import { EventManager } from 'Script/Core/Event/EventManager';
import { type Node, random } from 'engine';
import { GameData } from '../../Data/GameData';
import { GameEvent } from '../../Event/GameEvent';
import { type DialogueQuestion, type DialogueReply, LevelDuelBase } from './LevelDuelBase';

export { level } from '../base/LevelDramaBase';
export { type DialogueQuestion, type DialogueReply, RoleType } from './LevelDuelBase';

/** Each question has picture buttons of its own, and each of them works once. The level calls `startQuestion`. */
export class LevelDialogueBase6 extends LevelDuelBase {
  override answersShowNow = false;
  /** Where the pictures belong: one can be taken there as well as tapped. */
  taker = 'answerer';

  /** A group of buttons for each question. */
  get answersAll(): Node {
    return this.answers;
  }

  beforeClickAnswer(_button: number) {}

  override initNode() {
    this.answers = this.nodeOf('answersAll');
    this.answers.active = false;
    for (const group of this.answers.children) this.onChoice(group.children, (i) => this.onClickAnswer(i), this.taker);
  }

  /** The buttons change places, the replies keep their buttons. */
  override initQuestions() {
    this.questionerBlood = this.answererBlood = this.questions.length;
    for (const group of this.answers.children) for (const button of group.children) button.zIndex = 1000 * random();
  }

  override initButton() {
    super.initButton();
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_SKIP_BUTTON);
  }

  protected ask({ question, i18nText }: DialogueQuestion) {
    return this.speak(this.questioner, question, i18nText);
  }

  protected override prepareButtons() {
    this.answers.children[this.answerIndex].active = true;
  }

  protected override hideButtons() {
    this.hide([this.answers, this.answers.children[this.answerIndex]]);
  }

  protected chosen(_reply: DialogueReply, button: number) {
    this.beforeClickAnswer(button);
  }

  /** The hint of the question is done with, whatever the reply. */
  protected sayReply({ soundName, i18nText1 }: DialogueReply) {
    GameData.pushStepTips(this.answerIndex);
    return soundName ? this.speak(this.answerer, soundName, i18nText1) : 0;
  }
}
