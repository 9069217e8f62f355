import { EventManager } from 'Script/Core/Event/EventManager';
import { RandomUtils } from 'Script/Core/Utils/RandomUtils';
import { type Node, tween } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameEvent } from '../../Event/GameEvent';
import { ToolNumberRecognizerBoard } from '../../Tool/Calculation/ToolNumberRecognizerBoard';
import { write } from '../../Tool/write';
import { LevelDramaBase } from '../base/LevelDramaBase';

export { level } from '../base/LevelDramaBase';

/** x times y is z. */
export interface Subject {
  x: number;
  y: number;
  z: string;
}

const stock = 1000;
const rowHeight = 150;

/** Times tables, answered in handwriting. The rows of "subjectAll" lie 150 apart, the first at 0, and are used again and again. */
export class LevelCalculation extends LevelDramaBase {
  recognizerBoard!: ToolNumberRecognizerBoard;
  subjectConfig: Subject[] = [];
  /** The question that is asked, and so the number of right answers. */
  subjectIndex = 0;
  subjectScore = 2;
  subjectMax = 50;
  /** Rows that have left at the top. A quick hand is answers ahead of them. */
  private scrolled = 0;

  override initGame() {
    super.initGame();
    this.initNode();
    this.initSubject();
    this.onClick('rubberBtn', () => this.recognizerBoard.clear());
  }

  initNode() {
    const board = this.nodeOf('recognizerBoard').getComponent(ToolNumberRecognizerBoard);
    if (!board) throw new Error(`${this.className}: "recognizerBoard" has no board`);
    this.recognizerBoard = board;
    board.init(this.recognizedFinish, this);
  }

  /** There is nothing to hint at. */
  override initButton() {
    const bus = EventManager.getInstance();
    if (this.timeLabel) bus.postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_TIME_BUTTON);
    if (this.stepLabel) bus.postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_STEP_BUTTON);
  }

  private get rows() {
    return this.nodeOf('subjectAll').children;
  }

  /** No answer comes twice in a row. */
  initSubject() {
    while (this.subjectConfig.length < stock) {
      const [x, y] = [RandomUtils.randInt(0, 9), RandomUtils.randInt(0, 9)];
      const z = String(x * y);
      if (z !== this.subjectConfig.at(-1)?.z) this.subjectConfig.push({ x, y, z });
    }
    for (const [i, row] of this.rows.entries()) this.subjectUpdate(i, row);
  }

  subjectUpdate(index: number, row: Node) {
    const subject = this.subjectConfig[index];
    this.hide(row.child('answerNode') ?? []);
    if (!subject) return this.hide(row);
    write(row.child('subjectLabel'), `${subject.x} X ${subject.y} =`);
    write(row.find('answerNode/answerLabel'), subject.z);
  }

  recognizedFinish(symbols: readonly string[]) {
    if (this.gameEnd || symbols.length > 2 || symbols.join('') !== this.subjectConfig[this.subjectIndex]?.z) return;
    this.showAnswer();
    this.after(0.5, () => this.subjectMove());
  }

  override showAnswer() {
    this.show(this.rows[this.subjectIndex % this.rows.length].child('answerNode') ?? []);
    this.recognizerBoard.clear();
    this.subjectIndex++;
    write(this.nodeOf('score').child('label'), String(this.subjectIndex * this.subjectScore));
    this.playEffect(AudioName.yes);
    if (this.subjectIndex >= this.subjectMax) this.gameWin();
  }

  /** All rows rise by one; the one that was answered goes to the bottom with the next question. */
  subjectMove() {
    const { rows } = this;
    const answered = this.scrolled++;
    for (const row of rows) this.moveBy(row, 0, rowHeight, 0.1);
    const top = rows[answered % rows.length];
    const reuse = () => {
      this.subjectUpdate(answered + rows.length, top);
      top.y -= rows.length * rowHeight;
    };
    tween(top).delay(0.1).call(reuse).start();
  }

  gameWin() {
    this.gameVictory();
  }
}
