import { type DialogueQuestion, type DialogueReply, LevelDuelBase } from './LevelDuelBase';

export { level } from '../base/LevelDramaBase';
export { type DialogueQuestion, type DialogueReply, RoleType } from './LevelDuelBase';

/** The buttons show their words as they are, and the answerer has lines of his own. The level calls `startQuestion`. */
export class LevelDialogueBase3 extends LevelDuelBase {
  beforeClickAnswer() {}

  protected ask({ question }: DialogueQuestion) {
    return this.speak(this.questioner, question);
  }

  protected chosen() {
    this.beforeClickAnswer();
  }

  protected sayReply({ soundName }: DialogueReply) {
    return soundName ? this.speak(this.answerer, soundName) : 0;
  }
}
