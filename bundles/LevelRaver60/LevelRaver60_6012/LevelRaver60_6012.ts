import { MovingDir } from 'Script/Core/Tool/MovingDir';
import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { type Drag, LevelUseMoney1, type LevelUseMoney1Connectors, level } from 'Script/Game/Level/money/LevelUseMoney1';

const line = (n: number) => `level6012.sound${n}`;
const door = 10;

/** The n-th place has the n-th hint and, but for the door, the n-th line. */
const place = (n: number, hideNodes: string[], showNodes: string[], sayNode?: string): LevelUseMoney1Connectors => ({
  name: `connector${n}`,
  handle: { fdj: { hideNodes, showNodes, sayNode, soundName: n === door ? undefined : line(n), isRight: true } },
  answerIndex: n - 1,
});

/** His parents think that it builds character to grow up poor. He has ten magnifiers and a suspicion. */
@level('LevelRaver60_6012')
export class LevelRaver60_6012 extends LevelUseMoney1 {
  override moneyArr = ['fdj'];
  override connectors = [
    place(1, ['shu', 'shu2'], ['shouji1', 'shouji2'], 'wowen'),
    place(2, ['#lvche', '#cw1'], ['#cw2'], 'wowen'),
    place(3, ['#r2'], ['nainai']),
    place(4, ['#r4', '#r4-2'], ['suit', '#r4-3']),
    place(5, ['#r3'], ['#r3-1'], 'wowen'),
    place(6, ['#bj', '#fj', '#chuang1', '#shafa'], ['#bj1', '#fj1', '#chuang', '#shafa1'], '#r4'),
    place(7, ['#r4-1-2'], ['#r4-1-1']),
    place(8, ['#pz'], ['#jinzhuan'], '#r4'),
    place(9, ['#zhuo'], ['#zhuo1'], 'wowen'),
    place(door, ['#menkuang', '#men2'], ['#menkuang1', '#men1']),
  ];
  num = 0;
  override totalNum = 10;
  /** The magnifiers lie on the floor, which is one of the places. */
  override leastCarry = 70;
  override subtitleSpeakers = [
    { figures: ['richGranny'], lines: [line(3)] },
    { figures: ['richDad'], lines: [4, 6, 7, 8, 13].map(line) },
  ];

  override startGame() {
    this.play(this.intro());
    this.initClick();
    this.initTween();
    this.rightSlideBaBaArm();
  }

  private *intro() {
    yield this.speak('#r4', line(11));
    this.hide('#wenhao');
    yield this.speak('#r1', line(10));
    this.swap('myClick', '#wenhao');
  }

  initClick() {
    this.onceClick('#chuanghu1', () => this.open({ hide: '#chuanghu1-1', show: ['#chuanghu1-2', '#chuanghu1-3', 'connector2'] }));
  }

  initTween() {
    this.toAndFro('#wenhao', { scale: 1.03, angle: 10 }, { scale: 1, angle: 0 }, 0.2);
    for (const granny of ['#r2', 'nainai']) this.shiver(granny, 2, 0.1);
  }

  rightSlideBaBaArm() {
    this.onSlide('sleeve', MovingDir.RIGHT, () => {
      this.playSoundAsync('~cloth');
      this.swap('#r4-3', '#r4-1');
    });
    this.yieldsToTaps('sleeve', '#r4-3', 10, 0);
  }

  // ---------------------------------------------------------------- looking closely

  /** The watch counts only once the sleeve is up; wall and floor are one place in several pieces. */
  override droppedOn(drag: Drag, zone: Named): boolean {
    const area = this.nodeOf(zone);
    return this.searchAllParent(area) && [area, ...area.children].some((piece) => super.droppedOn(drag, piece));
  }

  override touchEnd(drag: Drag, k: number, stack: string) {
    const found = this.num;
    super.touchEnd(drag, k, stack);
    if (this.num !== found) return;
    if (this.isShown('#chuanghu1-1') && this.droppedOn(drag, '#chuanghu1')) this.speak('wowen', 'level6012.added1');
    else if (this.droppedOn(drag, 'himself')) this.speak('#r1', 'level6012.added2');
  }

  /** Dad's bubble goes with his rags. */
  connector4End() {
    for (const { handle } of this.connectors) if (handle.fdj.sayNode === '#r4') handle.fdj.sayNode = undefined;
  }

  override beforeAddAndCheck() {
    this.addNumAndcheckProgress();
    this.play(this.gape());
  }

  /** He knew it, and still can't believe it. */
  private *gape() {
    this.loop('doubter', 'gape');
    yield 1.2;
    this.loop('doubter', 'idle');
  }

  addNumAndcheckProgress() {
    this.addProgressNumNode(++this.num);
  }

  // ---------------------------------------------------------------- the door

  connector10End() {
    this.decide(this.num === this.totalNum - 1);
    this.show('myClick');
  }

  override afterAddAndCheck({ name }: LevelUseMoney1Connectors) {
    if (name === 'connector10' && this.num !== this.totalNum) this.play(this.gameError());
  }

  override gameMoneyEnd() {
    this.play(this.gameWin());
  }

  *gameWin() {
    this.playSoundAsync('~doorOpen');
    yield 0.2;
    this.openDoor(true);
    this.playSoundAsync('~jingle');
    for (const [i, treasure] of this.nodeOf('riches').children.entries())
      this.keepFalling(treasure, 250, -1600, 1.3 + ((i * 5) % 7) * 0.25);
    yield this.subtitle(line(12));
    this.gameVictory();
  }

  *gameError() {
    this.playSoundAsync('~doorOpen');
    yield 0.2;
    this.openDoor(false);
    const scolding = this.utter(this.isShown('#r4') ? '#r4' : 'subtitle', line(13));
    this.loop('poorDad', 'scold');
    yield scolding;
    this.loop('poorDad', 'idle');
    this.loop('heir', 'cry');
    yield this.speak('#r1-3', line(15));
    this.gameFail();
  }

  openDoor(isWin: boolean) {
    this.swap(['#men1', 'r1'], ['#men1-1', 'r1-1']);
    if (isWin) return this.swap('#r1-3', ['carpet', 'riches']);
    this.hide(['#r1-2', 'heir.crown']);
    this.loop('heir', 'idle');
  }
}
