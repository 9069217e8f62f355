import { type DialogueQuestion, type DialogueReply, LevelDuelBase } from './LevelDuelBase';

export { level } from '../base/LevelDramaBase';
export { type DialogueQuestion, type DialogueReply, RoleType } from './LevelDuelBase';

/** The buttons show phrases, and the answerer says them. The first question comes by itself. */
export class LevelDialogueBase extends LevelDuelBase {
  beforeClickAnswer(_reply: DialogueReply) {}

  override onReady() {
    super.onReady();
    this.startQuestion();
  }

  protected ask({ question, i18nText }: DialogueQuestion) {
    return this.speak(this.questioner, question, i18nText);
  }

  protected chosen(reply: DialogueReply) {
    this.beforeClickAnswer(reply);
  }

  protected sayReply({ text, i18nText1 }: DialogueReply) {
    return this.speak(this.answerer, text, i18nText1);
  }
}
