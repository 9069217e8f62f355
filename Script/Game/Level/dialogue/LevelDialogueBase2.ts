import { tween } from 'engine';
import { type DialogueReply, LevelDuelBase } from './LevelDuelBase';

export { level } from '../base/LevelDramaBase';
export { type DialogueReply, RoleType } from './LevelDuelBase';

export type DialogueQuestion2 = { replies: DialogueReply[] } & (
  | { question: string; sayNode?: 'subtitle'; sayDuration?: number }
  /** Several people ask: who says each line, and after how many seconds the next one begins. */
  | { question: string[]; sayNode: string[]; sayDuration: number[] }
);

/** A duel whose questions may be subtitles, or come from several people. The first one comes by itself. */
export class LevelDialogueBase2 extends LevelDuelBase<DialogueQuestion2> {
  override onReady() {
    super.onReady();
    this.startQuestion();
  }

  /** A question that names its seconds is always waited for. */
  override showQuestion() {
    const { current } = this;
    this.prepareButtons(current);
    const seconds = this.ask(current);
    this.after(this.answersShowNow && !current.sayDuration ? 0 : seconds, () => this.show(this.answers));
  }

  protected ask(asked: DialogueQuestion2): number {
    if (isChorus(asked)) return this.askTogether(asked);
    const { question, sayNode, sayDuration = 0 } = asked;
    if (sayNode !== 'subtitle') return this.speak(this.questioner, question);
    if (this.audioComponent.getClipByName(this.changeCNorId(question))) return this.subtitle(question);
    this.speaker('subtitle').subtitle(this.shownText(question), sayDuration);
    tween(this.nodeOf('subtitle'))
      .delay(sayDuration)
      .call(() => this.hide('subtitle'))
      .start();
    return sayDuration;
  }

  private askTogether({ question, sayNode, sayDuration }: Chorus): number {
    let seconds = 0;
    for (const [i, line] of question.entries()) {
      this.after(seconds, () => this.speak(sayNode[i], line));
      seconds += sayDuration[i];
    }
    return seconds;
  }

  protected chosen() {}

  protected sayReply({ text }: DialogueReply) {
    return this.speak(this.answerer, text);
  }
}

type Chorus = Extract<DialogueQuestion2, { question: string[] }>;
const isChorus = (asked: DialogueQuestion2): asked is Chorus => Array.isArray(asked.question);
