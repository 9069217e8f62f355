/*
 * Runs a quiz of wishes in which wrong picks cost blood but the outcome waits for the last wish.
 * `showQuestion` has the wish said and the pictures shown, then opens the tap areas; a tap goes to
 * `onClickAnswer`, which has the reply said, moves on and calls `deductBloodAnim`. That leads to
 * `deductBloodAnimComplete`, which asks the next wish or ends the game.
 */
import { type Node, shuffle } from 'engine';
import { LevelDramaBase } from '../base/LevelDramaBase';
import { RoleType } from './LevelDuelBase';

export { level } from '../base/LevelDramaBase';
export { RoleType } from './LevelDuelBase';

export interface DialogueWishReply {
  /** Shown with the wish. */
  apearNode: string;
  soundName?: string;
  isRight: boolean;
}

export interface DialogueWish {
  wish: string;
  replies: [DialogueWishReply, DialogueWishReply, DialogueWishReply];
}

/** Somebody makes wishes, and for each the player picks one of three. Three wrong picks lose. The level calls `showQuestion`. */
export class LevelDialogueBase4 extends LevelDramaBase {
  wishes: DialogueWish[] = [];
  choiceIndex = 0;
  /** Its children take the taps, one for each reply, in other places each time. */
  allClick!: Node;
  clickPosX = [-250, 0, 250];
  contentItem1!: Node;
  contentItem2!: Node;
  contentItem3!: Node;
  wishPeople!: Node;
  answerer!: Node;
  /** Says the replies, where the level names one. */
  answerSay: Node | null = null;
  blood = 3;
  answersShowNow = false;

  beforeShowQuestion() {}
  afterShowQuestion() {}
  beforeClickAnswer() {}
  failAnim() {}
  winAnim() {}

  /**
   * An override must itself call `deductBloodAnimComplete` when its animation is done, or the game
   * stops here. By now `choiceIndex` already points past the wish that was answered.
   */
  deductBloodAnim(_loser: RoleType, _reply: DialogueWishReply) {
    this.deductBloodAnimComplete();
  }

  override initGame() {
    super.initGame();
    this.initStartNode();
    this.initChoice();
  }

  initStartNode() {
    this.wishPeople = this.nodeOf('peopleSay');
    this.answerer = this.nodeOf('godSay');
  }

  initChoice() {
    this.allClick = this.nodeOf('allClick');
    this.hide(this.allClick);
    // Otherwise the pictures have been there for as long as the wish took.
    if (this.answersShowNow) this.deafAtFirst(this.allClick, true);
    for (const [i, area] of this.allClick.children.entries()) this.onClick(area, () => this.onClickAnswer(i));
  }

  /**
   * Just the areas move; area i goes on standing for reply i. With the places shuffled to [250,
   * -250, 0], the first reply is picked at x 250.
   */
  randChoicePos() {
    shuffle(this.clickPosX);
    for (const [i, area] of this.allClick.children.entries()) area.x = this.clickPosX[i];
  }

  showQuestion() {
    const { wish, replies } = this.wishes[this.choiceIndex];
    const seconds = this.speak(this.wishPeople, wish);
    // Runs before `contentItem1` to `contentItem3` are set, so an override still sees those of the
    // wish before.
    this.beforeShowQuestion();
    const contents = replies.map(({ apearNode }) => this.nodeOf(apearNode));
    [this.contentItem1, this.contentItem2, this.contentItem3] = contents;
    this.show(contents);
    this.after(this.answersShowNow ? 0 : seconds, () => {
      this.randChoicePos();
      this.show(this.allClick);
      this.afterShowQuestion();
    });
  }

  onClickAnswer(i: number) {
    const reply = this.wishes[this.choiceIndex].replies[i];
    if (this.answersShowNow) this.clearQuestionerSayFrame();
    if (this.choiceIndex === this.wishes.length - 1) this.lastDeed();
    this.hide([this.allClick, this.contentItem1, this.contentItem2, this.contentItem3]);
    this.beforeClickAnswer();
    this.after(reply.soundName && this.answerSay ? this.speak(this.answerSay, reply.soundName) : 0, () => {
      this.choiceIndex++;
      if (!reply.isRight) this.blood--;
      this.deductBloodAnim(reply.isRight ? RoleType.QUESTIONER : RoleType.ANSWERER, reply);
    });
  }

  /**
   * From 3 blood, two wrong picks leave 1 and win, three leave 0 and lose, whatever their order.
   */
  deductBloodAnimComplete() {
    if (this.choiceIndex < this.wishes.length) this.showQuestion();
    else if (this.blood > 0) this.winAnim();
    else this.failAnim();
  }

  clearQuestionerSayFrame() {
    this.wishPeople.stopTweens();
    this.speaker(this.wishPeople).hush();
  }
}
