import { t } from 'Script/Core/I18n/translate';
import { LevelMusicWord, level } from 'Script/Game/Level/quiz/LevelMusicWord';
import type { Point } from 'engine';
import { dealOut, sayings } from './sayings';

/** Mum has fourteen things to say, the same as every day. */
@level('LevelRaver50_5006')
export class LevelRaver50_5006 extends LevelMusicWord {
  override answerConfigs = sayings.map(({ text }) => text);
  override subtitleSpeakers = [
    { lines: [...sayings.map(({ line }) => line), ...[1, 2, 3].map((i) => `level5006.added${i}`)], figures: ['mum'] },
    { lines: ['level5006.added4'], figures: ['listening'] },
  ];
  heap: Point[] = [];

  override onReady() {
    this.time = 180;
    super.onReady();
  }

  /** The keys go on spelling Chinese, but show the player's own language. */
  override startGame() {
    super.startGame();
    this.heap = sayings.map((_, i) => this.nodeOf(`topic${i + 1}`).position);
    for (const { line, keys } of sayings) {
      for (const [i, word] of dealOut(t(line), keys.length).entries()) {
        const label = this.label(this.nodeOf(keys[i]).children[0]);
        label.text = word;
        if (word.length > 1 || /[a-z]/i.test(word)) label.size = 28;
      }
    }
  }

  override dragEndEvent() {
    const before = this.passAnswers.length;
    const swiped = this.keyDownArr.map(({ word }) => word).join('');
    super.dragEndEvent();
    if (this.passAnswers.length === before) return this.insistOnTheRest(swiped);
    const found = this.answerConfigs.indexOf(this.passAnswers[before]);
    const seconds = this.subtitle(sayings[found].line);
    // Whoever she has it from has the last word.
    if (this.passAnswers.length === sayings.length) this.after(seconds, () => this.subtitle('level5006.added4'));
    this.play(this.heapUp(`topic${found + 1}`, this.heap[before]));
    if (this.passAnswers.length === sayings.length - 2) this.letGrannyIn();
  }

  /** Some sayings make sense long before they end, without their beginning, or with a word more. */
  private insistOnTheRest(swiped: string) {
    if (swiped.length > 1 && this.answerConfigs.some((saying) => saying.startsWith(swiped))) this.subtitle('level5006.added1');
    else if (swiped.length > 2 && this.answerConfigs.some((saying) => saying.includes(swiped))) this.subtitle('level5006.added2');
    else if (this.answerConfigs.some((saying) => swiped.includes(saying))) this.subtitle('level5006.added3');
  }

  /** It shows itself above the subtitle, then drops on the next free place: the heap grows from below in any order. */
  *heapUp(topic: string, { x, y }: Point) {
    this.nodeOf(topic).setPosition(this.heap[this.heap.length - 1]);
    this.show(topic);
    yield 1.2;
    yield this.moveTo(topic, x, y, 0.25);
  }

  override gamePass() {
    super.gamePass();
    this.loop(['son', 'mum'], 'dizzy');
  }

  /** She has heard enough. */
  private letGrannyIn() {
    this.show('granny');
    this.moveBy('mum', 100, 0, 0.2);
  }
}
