import { LevelFindFaultBase, level } from 'Script/Game/Level/finding/LevelFindFaultBase';

const cats = 19;
/** At this scale the picture of the party is as wide as a phone. */
const albumFits = 0.83;
/** How many cats it takes to change the mouse's mood, from one to the next. */
const frights: Record<number, [string, string]> = { 4: ['carefree', 'uneasy'], 11: ['uneasy', 'petrified'] };

/** A mouse walks into a bakery, and everything in it holds its breath. */
@level('LevelRaver70_7006')
export class LevelRaver70_7006 extends LevelFindFaultBase {
  override initGame() {
    super.initGame();
    this.answerList = Array.from({ length: cats }, () => 'level7006.answer1');
    this.answerList[9] = 'level7006.answer2';
    this.answerList[10] = 'level7006.answer3';
  }

  override playTargetName(name: string) {
    const found = this.passAnswers.length;
    this.swap(`before${name}`, `#cat${name}`);
    this.playSoundAsync('~catMeow');
    if (found in frights) {
      this.swap(...frights[found]);
      this.playSoundAsync('~mouseSqueak');
    }
    if (found === cats) this.stepBack();
  }

  /** They all leave their posts: surprise! */
  override playTargetEnd() {
    if (this.passAnswers.length < this.answerList.length) return;
    this.hide([...this.passAnswers.flatMap((name) => [name, `#cat${name}`]), 'petrified']);
    this.nodeOf('album').scale = Math.min(1, albumFits / this.firstView.scale);
    this.show('#beijing');
    this.playSoundAsync('~cheering');
    this.gameVictory(1);
  }
}
