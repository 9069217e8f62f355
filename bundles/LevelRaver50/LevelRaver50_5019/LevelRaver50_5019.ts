import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { LevelDramaBase, level } from 'Script/Game/Level';
import { type Node, Sprite } from 'engine';

interface Crab {
  area: Node;
  /** What it looks like once it is found. */
  mark: Node;
  /** Rings it for whoever owns the answer. */
  ring: Node;
}

/** Those that hide on people and in the basket, with their marks and rings. */
const special = [
  ['crab2', '#545-g-f2.1', 'circle2'],
  ['crab3', '#545-g-o2', 'circle3'],
  ['crab4', '#545-r-a', 'circle4'],
  ['crab5', '#545-r-f-c1.3', 'circle5'],
];

/** The cook turned his back for a moment, and tonight's dinner has blended in. */
@level('LevelRaver50_5019')
export class LevelRaver50_5019 extends LevelDramaBase {
  override totalNum = 99;
  num = 0;
  isTip = false;
  /** The ring of a crab that is found. */
  circle: Sprite | null = null;
  private crabs: Crab[] = [];

  override startGame() {
    this.crabNode();
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_POPUP, this.onTipsPopupShow);
    this.circle = this.nodeOf('#2').getComponent(Sprite);
  }

  crabNode() {
    const plain = Array.from({ length: 95 }, (_, i) => {
      const area = this.nodeOf(String(i + 1));
      return [area, area.child('#545-g-f1.1') as Node, area.child('circle') as Node];
    });
    const others = special.map((names) => names.map((name) => this.nodeOf(name)));
    this.crabs = [...plain, ...others].map(([area, mark, ring]) => ({ area, mark, ring }));
    for (const crab of this.crabs) this.onceClick(crab.area, () => this.catchCrab(crab));

    this.onSlide('fruits', MovingDir.LEFT, () => {
      this.playSoundAsync('~pop');
      this.swap(['fruits', '#545-g-o1.2'], ['crab4', 'spiltFruit']);
    });
    this.onSlide('mouth', MovingDir.DOWN, () => {
      this.playSoundAsync('~pop');
      this.swap(['mouth', 'fullCheeks'], ['#545-r-f-c1.2', 'crab5']);
    });
    this.yieldsToTaps('fruits', '#545-g-o1.2', -44, 0);
    this.yieldsToTaps('mouth', 'fullCheeks', 0, -10);
  }

  private catchCrab(crab: Crab) {
    this.swap(crab.area.child('disguise') ?? [], crab.mark);
    this.addNumAndcheckProgress();
    if (this.isTip) this.tick(crab);
  }

  addNumAndcheckProgress() {
    this.addProgressNumNode(++this.num);
    this.playSoundAsync('~yep');
    if (this.num === 20) this.swap('aghast', 'hungry');
    if (this.num === 70) this.swap('hungry', 'outnumbered');
    if (this.num === this.totalNum) this.turnTheTables();
  }

  /** Together again, they notice how many they are. */
  private turnTheTables() {
    this.playSoundAsync('~howl');
    this.swap(['cook', 'pot', '#545-g-o2', 'dozing', 'circleTip'], ['dishOfTheDay', 'delighted']);
    for (const [i, { area, ring }] of this.crabs.entries()) {
      this.hide(ring);
      this.swing(area, i % 2 ? 14 : -14, 0.18);
    }
    this.gameVictory(1);
  }

  // ---------------------------------------------------------------- the answer

  onTipsPopupShow() {
    if (!this.leveData || !GameUser.getInstance().getUnlockAnswerByLevelId(this.leveData.id)) return;
    this.isTip = true;
    this.show('circleTip');
    for (const crab of this.crabs) {
      this.show(crab.ring);
      if (crab.mark.active) this.tick(crab);
    }
  }

  private tick({ ring }: Crab) {
    const sprite = ring.getComponent(Sprite);
    if (sprite && this.circle) sprite.frame = this.circle.frame;
  }
}
