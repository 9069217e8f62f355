import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';

const line = (n: number) => `level6001.sound${n}`;
/** The n-th line goes with the n-th hint. */
const mend = (n: number, wrong?: string, right?: string): ActionEntry => ({
  value: 10,
  soundName: line(n),
  tipIndex: n - 1,
  hideNodeArr: wrong ? [wrong] : [],
  showNodeArr: right ? [right] : [],
});

/** All three have parts of the same names, so their tap areas are found by the way to them. */
const taps = {
  girl1hair: 'girl1/hair/click',
  girl1belly: 'girl1/g1-belly/click',
  girl2love: 'girl2/hand/click',
  girl2leg: 'girl2/leg/click',
  girl3cap: 'girl3/head/click1',
  girl3head: 'girl3/head/click2',
  girl3leg: 'girl3/leg/click',
  girl3body: 'girl3/loin/click',
};

/** Three melon farmers have come straight from the field to their first show. */
@level('LevelRaver60_6001')
export class LevelRaver60_6001 extends LevelActionTable {
  override actionConfig: Record<string, ActionEntry> = {
    girl1hair: mend(1, 'g1h-err', 'g1h-right'),
    girl1belly: mend(2, 'g1-belly'),
    girl1pants: { ...mend(3, 'g1p-err', 'g1p-right'), item: 'skirt', to: 'g1p-err' },
    girl2love: mend(4, 'g2h-err', 'g2h-right'),
    girl2body: mend(5, 'g2b-err', 'g2b-right'),
    girl2leg: mend(6, 'g2l-err', 'g2l-right'),
    girl2hair: { ...mend(7, 'g3hair', '#r8'), item: 'movehair', to: 'g3hair' },
    girl3cap: mend(8),
    girl3head: mend(9, 'g3h-err', 'g3h-right'),
    girl3leg: mend(10, 'g3l-err', 'g3l-right'),
    girl3body: mend(11, 'g3b-err'),
    girl1toward: mend(12),
  };
  override satisfiedMax = 120;
  override subtitleSpeakers = [
    { figures: ['head1Face'], lines: [1, 2, 3, 12].map(line) },
    { figures: ['head2Face'], lines: [...[4, 5, 6, 7].map(line), 'level6001.added1'] },
    { figures: ['wryFace', 'head3Face'], lines: [8, 9, 10, 11].map(line) },
  ];

  /** What is seen of a mend besides the exchange of two pictures. */
  private readonly shows: Record<string, () => void> = {
    girl1belly: () => this.play(this.deliver()),
    girl2leg: () => this.play(this.hopOut()),
    girl3cap: () => this.changeCaps(),
    girl3head: () => this.straighten(),
  };

  override startGame() {
    this.orderDrawing();
    this.bindActions();
    for (const [action, path] of Object.entries(taps)) {
      this.onceClick(this.bg.find(path) ?? path, () => this.putRight(action));
    }
    // A melon is also pulled out from below.
    this.onSlide('g1-belly', MovingDir.DOWN, () => this.putRight('girl1belly'));
    this.onSlide('movegirl1', MovingDir.RIGHT, () => this.play(this.turnRound()));
    this.yieldsToTaps('movegirl1', 'body1', 14, 0);
    this.subtitle('level6001.added1');
  }

  private putRight(action: string) {
    this.act(action);
    this.shows[action]?.();
  }

  // ---------------------------------------------------------------- on the left

  /** The melon drops out of her top and bounces to the audience. */
  private *deliver() {
    this.show('newborn');
    this.turnTo('newborn', -380, 0.75);
    yield this.moveBy('newborn', 20, -170, 0.25);
    this.playSoundAsync('~boing');
    yield this.moveBy('newborn', 60, 50, 0.2);
    yield this.moveBy('newborn', 64, -262, 0.3);
  }

  private *turnRound() {
    this.actionBegin('girl1toward');
    yield this.moveBy('girl1', 20, 0, 0.5);
    this.nodeOf('girl1').scaleX *= -1;
    this.actionFinish('girl1toward');
  }

  // ---------------------------------------------------------------- in the middle

  brushEnd(drag: Drag) {
    if (this.droppedOn(drag, 'g2b-err')) this.play(this.paint());
  }

  private *paint() {
    const brush = '#475-g-o-brush';
    this.actionBegin('girl2body');
    this.swap('brush', brush);
    this.playSoundAsync('~rub');
    yield this.moveBy(brush, -50, 0, 0.8);
    yield this.moveBy(brush, 100, 0, 0.8);
    this.hide(brush);
    this.actionFinish('girl2body');
  }

  /** The frog from her welly stays on as a backing singer. */
  private *hopOut() {
    this.show('frog');
    this.playSoundAsync('~spring');
    yield this.moveBy('frog', 20, 70, 0.2);
    yield this.moveBy('frog', 35, -312, 0.35);
  }

  // ---------------------------------------------------------------- on the right

  /** Both her heads change hats, so that it doesn't matter whether the neck comes first. */
  private changeCaps() {
    for (const { children } of ['g3h-err', 'g3h-right'].map((head) => this.nodeOf(head))) {
      this.hide(children.filter(({ name }) => name === '#r24'));
      this.show(children.filter(({ name }) => name === '#r22'));
    }
  }

  private straighten() {
    this.playSoundAsync('~snap');
    this.nodeOf('leftOfHead').angle = 0;
  }

  // ---------------------------------------------------------------- the show

  override actionSpoken() {
    if (!this.isDecided) return;
    this.swap('pig', 'fan');
    this.show(['jiancai', 'note']);
  }

  override allActionsDone() {
    this.swap(['girl1', 'girl2', 'girl3'], ['sp1', 'sp2', 'sp3']);
    this.pulse('sound', 1.08, 0.8);
    const { y } = this.nodeOf('note');
    this.toAndFro('note', { y: y + 20 }, { y: y - 20 }, 0.8);
    this.playSound('~party');
    this.after(2, () => this.gameVictory());
  }
}
