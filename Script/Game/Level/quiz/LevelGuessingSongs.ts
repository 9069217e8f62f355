import { t } from 'Script/Core/I18n/translate';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { log, type Node, shuffle, tween } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameData } from '../../Data/GameData';
import { write } from '../../Tool/write';
import { LevelDramaBase } from '../base/LevelDramaBase';

export { level } from '../base/LevelDramaBase';

export interface SongQuestion {
  /** The right card: 2 is the one that holds "answer2". */
  songId: number;
  /** The phrase that is sung. */
  songTxt: string;
  /** Stands on the card of this entry's number, and is said after the right pick. */
  songAnswer: string;
  questionNode: string;
  answerNode: string;
}

const playButtons = ['playClick', 'leftClick', 'rightClick'];
const solved = '#87ffff';

/** One sings a few bars, the player picks the song's card, and the other names it. A wrong card costs one of three steps. */
export class LevelGuessingSongs extends LevelDramaBase {
  allSongAndAnswer: SongQuestion[] = [];
  /** How high each card lies. */
  answerList: number[] = [];
  singIndex = -1;
  sayItem: SongQuestion | undefined;
  isSay = false;
  /** The song was listened to, so cards may be picked. */
  isOpenAll = false;
  private readonly usedCards = new Set<Node>();

  winAnim() {
    this.gameVictory();
  }

  override initGame() {
    super.initGame();
    this.startSay();
    this.step = 3;
  }

  startSay() {
    this.setAllButtonTxt();
    this.pushToSayItem();
    this.openSongClick();
    this.openAllClick();
    this.after(0.5, () => log.log(this.answerList));
  }

  private get cards() {
    return this.nodeOf('content').children;
  }

  setAllButtonTxt() {
    for (const i of this.cards.keys()) {
      const answer = this.allSongAndAnswer[i]?.songAnswer;
      write(this.nodeOf(`answer${i + 1}`).child('txt'), answer ? this.shownText(answer) : '');
    }
    this.randAnswerList();
  }

  randAnswerList() {
    this.answerList = shuffle(this.cards.map(({ y }) => y));
    for (const [i, card] of this.cards.entries()) card.y = this.answerList[i];
  }

  // ---------------------------------------------------------------- listening

  openSongClick() {
    for (const button of playButtons) this.onClick(button, () => this.sing());
  }

  closeSongClick() {
    unbind(this.nodeOf('playClick'));
  }

  private sing() {
    const song = this.sayItem;
    if (this.isSay || !song) return;
    this.isOpenAll = true;
    this.silence(song.answerNode);
    this.showSinging(true);
    tween(this.nodeOf(song.questionNode))
      .delay(this.questionSay())
      .call(() => this.showSinging(false))
      .start();
  }

  /** Answers with the seconds that it takes. */
  questionSay(): number {
    return this.sayItem ? this.speak(this.sayItem.questionNode, this.sayItem.songTxt) : 0;
  }

  private showSinging(isOn: boolean) {
    this.isSay = isOn;
    this.nodeOf('songTxt').opacity = isOn ? 0 : 255;
    this.nodeOf('songAll').active = isOn;
  }

  private silence(speaker: string) {
    this.calm(speaker);
    this.speaker(speaker).hush();
  }

  // ---------------------------------------------------------------- picking

  openAllClick() {
    for (const card of this.cards) if (!this.usedCards.has(card)) this.onClick(card, () => this.pickCard(card));
  }

  closeAllClick() {
    this.isOpenAll = false;
  }

  offAllClick() {
    this.cards.forEach(unbind);
  }

  private pickCard(card: Node) {
    const song = this.sayItem;
    if (!this.isOpenAll || !song) return ToastManager.getInstance().show(t('added.listen_first'));
    if (card.children[0].name !== `answer${song.songId}`) {
      this.step--;
      this.playEffect(AudioName.error);
      return;
    }
    this.silence(song.questionNode);
    this.showSinging(false);
    unbind(card);
    this.usedCards.add(card);
    this.closeAllClick();
    this.rightClick();
  }

  rightClick() {
    const song = this.sayItem;
    if (!song) return;
    if (this.singIndex === this.allSongAndAnswer.length - 1) this.lastDeed();
    this.playEffect(AudioName.yes);
    const face = this.nodeOf(`answer${song.songId}`).children[0]?.children[0];
    if (face) face.color = solved;
    const seconds = this.speak(song.answerNode, song.songAnswer);
    this.closeSongClick();
    this.after(0.5, () => {
      this.pushToSayItem(seconds);
      this.openSongClick();
    });
  }

  /** On to the next song; after the last the level is won, so many seconds later. */
  pushToSayItem(delay = 0) {
    GameData.pushStepTips(this.singIndex);
    this.singIndex++;
    if (this.singIndex >= this.allSongAndAnswer.length) this.after(delay, () => this.winAnim());
    this.sayItem = this.allSongAndAnswer[this.singIndex];
  }
}

const unbind = (node: Node) => node.offOwner(node);
