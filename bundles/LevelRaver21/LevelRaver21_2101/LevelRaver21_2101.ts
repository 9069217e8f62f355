/*
 * Runs a level in which notes dropped on zones exchange poor things for better ones, while a broom
 * and a carried figure do the two steps that money can't. A dropped note first passes the refusal
 * check, which reads progress from the nodes now shown, and reaches the inherited handling only if
 * nothing refuses. Sweeping hides `#1-1-1` and carrying `man2` to the stone shows `onTheStone`;
 * each of these lifts one refusal.
 */
import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import { thievingMice } from 'Script/Game/Level/money/thievingMice';

const lines = (...keys: string[]) => keys.map((key) => `level2101.${key}`);
const thawed = '差点冻成冰雕';
const tooCold = '爷爷不要钱，爷爷就是有点冷';
const grandpas = ['snowman', 'sweptGrandpa', 'warmGrandpa', 'seatedGrandpa', 'pamperedGrandpa'];
const grannies = ['coldGranny', 'warmGranny'];

/** An old couple winter under a bridge, and he has stood still for too long. Twelve bank notes make it a home. */
@level('LevelRaver21_2101')
export class LevelRaver21_2101 extends LevelUseMoney {
  override isMove = true;
  override isScale = true;
  /**
   * `answerIndex` is the zone's number less one, while the sound follows the place in this list:
   * `connector5` stands eleventh, with index 4 and `sound11`.
   */
  override connectors: LevelUseMoneyConnectors[] = [
    { name: 'connector1', changeNodes: ['1-1', 'man2'], soundName: 'level2101.sound1', answerIndex: 0 },
    { name: 'connector2', changeNodes: ['#1-2', '#2-2'], soundName: 'level2101.sound2', answerIndex: 1 },
    { name: 'connector3', changeNodes: ['#1-3', '#2-3', 'connector3', 'connector4'], soundName: 'level2101.sound3', answerIndex: 2 },
    { name: 'connector4', changeNodes: ['#1-4', '#2-4'], soundName: 'level2101.sound4', answerIndex: 3 },
    { name: 'connector6', changeNodes: ['#1-6', '#2_6change'], soundName: 'level2101.sound5', answerIndex: 5 },
    { name: 'connector7', changeNodes: ['#1-7', '#2-7'], soundName: 'level2101.sound6', answerIndex: 6 },
    { name: 'connector8', changeNodes: ['#1-8', '#2-8'], soundName: 'level2101.sound7', answerIndex: 7 },
    { name: 'connector9', changeNodes: ['#1-9', '#2-9'], soundName: 'level2101.sound8', answerIndex: 8 },
    { name: 'connector10', changeNodes: ['1-10', '#2-10'], soundName: 'level2101.sound9', answerIndex: 9 },
    { name: 'connector11', changeNodes: ['#1-11', '#2-11'], soundName: 'level2101.sound10', answerIndex: 10 },
    { name: 'connector5', changeNodes: ['#1-5', '#2-5', 'sweptSnow'], soundName: 'level2101.sound11', answerIndex: 4 },
    { name: 'connector12', changeNodes: ['#1-12', '#2-12', 'snow'], soundName: 'level2101.sound12', answerIndex: 11 },
  ];
  override subtitleSpeakers = [
    { figures: grandpas, lines: [thawed, tooCold, ...lines('sound1', 'sound5', 'sound6', 'sound8', 'sound9', 'sound11', 'added2')] },
    { figures: grannies, lines: lines('sound2', 'sound3', 'sound4', 'sound7', 'sound10', 'sound12', 'added1', 'added3') },
  ];
  /** The money lies on the ground, which takes money. */
  override leastCarry = 100;

  override startGame() {
    this.orderDrawing();
    this.initAnimation();
    this.subtitle('level2101.added1');
  }

  /**
   * `#2-3` shivers from the start although it is hidden, so Granny is already trembling when a
   * note reveals her.
   */
  initAnimation() {
    this.shiver('1-1', -5, 0.1);
    this.shiver('#1-3', 5, 0.1);
    this.shiver('#2-3', 5, 0.1);
    this.stealAnimation();
  }

  stealAnimation() {
    this.play(thievingMice(this));
  }

  override moneyOneTouchNodeEnd(drag: Drag) {
    const refusal = this.refusalAt(drag);
    if (refusal) this.subtitle(refusal);
    else super.moneyOneTouchNodeEnd(drag);
  }

  /** What can't be bought yet says why. */
  private refusalAt({ location }: Drag) {
    const isOn = (zone: string) => this.checkInRect(location, zone);
    if (isOn('connector1') && this.isShown('#1-1-1')) return tooCold;
    if (isOn('stone') && !this.isShown('onTheStone')) return 'level2101.added2';
    // The two zones overlap, and a note in the shared part counts for `connector3`, so it isn't
    // refused.
    if (isOn('connector4') && !isOn('connector3') && this.isShown('#1-3')) return 'level2101.added3';
    return undefined;
  }

  // ---------------------------------------------------------------- Grandpa

  besomEnd({ location }: Drag) {
    if (this.checkInRect(location, 'connector1')) this.play(this.sweep());
  }

  /**
   * The broom is pinned first, so it can't be dragged again during the second before the swap.
   */
  *sweep() {
    this.pin('besom');
    // Counted from `besideGrandpa` with y upwards: 330 - 188 and 960 - 203 put the broom at 142,
    // 757 on the stage, close to the middle of `connector1`.
    this.nodeOf('besom').setPosition(-188, 203);
    this.shiver('besom', 30, 0.1);
    this.playSoundAsync('~scrub', false, 1, 1);
    this.play(this.snowFlies());
    yield 1;
    this.swap(['besom', '#1-1-1'], ['connector1', '#1-1-2']);
    // If the warm floor was bought before the sweeping, `#1-5` is gone and no heap of snow may
    // appear on it.
    if (this.isShown('#1-5')) this.show('sweptSnow');
    this.subtitle(thawed);
  }

  private *snowFlies() {
    const puff = this.nodeOf('1-snow');
    // The starting x is kept outside the loop, or each puff would begin 30 further right than the
    // last.
    const { x } = puff;
    for (let i = 0; i < 3; i++) {
      Object.assign(puff, { x, opacity: 255, scale: 0.8 });
      yield this.glide(puff, 0.4, { x: x + 30, opacity: 155, scale: 1 });
    }
    this.calm(puff);
    // The glide ends at an opacity of 155, so the puff has to be put out by hand.
    puff.opacity = 0;
  }

  man2End({ location }: Drag) {
    if (!this.checkInRect(location, 'connector10')) return;
    this.swap('man2', ['onTheStone', 'connector10']);
    this.playSoundAsync('~thump');
  }

  // ---------------------------------------------------------------- Granny

  connector4End() {
    // The shivering begun in `initAnimation` ends before Granny gets her fixed place on the bed.
    this.calm('#2-3');
    this.hide('chill');
    this.nodeOf('#2-3').setPosition(258, 34);
    this.loop('warmGranny', 'idle');
  }

  // ---------------------------------------------------------------- house-warming

  override allSpent() {
    this.show('houseWarming');
    this.loop(['pamperedGrandpa', 'warmGranny'], 'party');
  }

  override gamePass() {
    this.after(0.5, () => this.gameVictory());
  }
}
