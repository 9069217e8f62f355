import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import { saidBy } from 'Script/Game/Level/money/saidBy';

const improve = saidBy(null, 7004);

/** An old couple freezes in a run-down care home. Twelve bank notes make it the best address in town. */
@level('LevelRaver70_7004')
export class LevelRaver70_7004 extends LevelUseMoney {
  override connectors: LevelUseMoneyConnectors[] = [
    improve('staffConnector', ['#534-g-t-gz', '#534-g-t-wheelchair'], 'sound1', 5),
    improve('grandmaConnector', ['oldgrandma', '#534-r-r-o-grandma-2'], 'sound2', 10),
    improve('kidConnector', ['#534-g-qjf', '#534-r-kid', '#534-g-qjf-1'], 'sound3', 11),
    improve('bed1Connector', ['oldbed', 'newbed', '#534-g-jj-bed-1-1'], 'sound4', 1),
    improve('bed2Connector', ['oldbed', 'newbed', '#534-g-jj-bed-1-1'], 'sound4', 1),
    improve('windowConnector', ['oldwindow', '#534-s-in-window'], 'sound6', 0),
    improve('nightstandConnector', ['#534-g-guizi-1', '#534-g-guizi-2'], 'sound7', 6),
    improve('heatConnector', ['#534-g-o-fire', '#534-g-jd-heater'], 'sound8', 7),
    improve('petConnector', ['#534-r-a-mouse', 'newpet'], 'sound9', 3),
    improve('grandpaConnector', ['oldgrandpa', '#534-r-m-o-grandpa-2'], 'sound10', 9),
    improve('caregiverConnector', ['#534-r-m-m-nhg', '#534-r-r-m-nurse'], 'sound11', 4),
    improve('foodConnector', ['#534-g-table', '#534-g-table-2'], 'sound12', 8),
    improve('backgroundConnector', ['#534-s-in-bj', '#534-s-in-bj-2'], 'sound13', 2),
  ];

  /** All that money buys here is right. */
  override isTrap() {
    return false;
  }

  override startGame() {
    this.initPillowTouchNode();
    this.initAnimation();
    this.play(this.complain());
  }

  *complain() {
    const letTouch = ShieldingLayer.show();
    yield 1;
    this.subtitle('level7004.sound14');
    yield 4;
    letTouch();
  }

  // ---------------------------------------------------------------- cold and wind

  initAnimation() {
    for (const shivering of ['oldgrandma', 'oldgrandpa']) this.play(this.shiverAnimation(shivering));
    for (const wing of ['#534-s-in-window-1', '#534-s-in-window-2']) this.windowAnimation(wing);
  }

  /** The fire and the window each take away half of the cold. */
  *shiverAnimation(name: string) {
    while (this.isShown(name)) {
      const warmth = ['heatConnector', 'windowConnector'].filter((zone) => !this.isShown(zone)).length;
      const by = [-8, -3, 0][warmth];
      if (!by) return this.hide([this.nodeOf('oldgrandma').children[1], this.nodeOf('oldgrandpa').children[1]]);
      yield this.moveBy(name, by, 0, 0.1);
      yield this.moveBy(name, -by, 0, 0.1);
    }
  }

  windowAnimation(name: string) {
    this.toAndFro(name, { scaleX: 1 }, { scaleX: 0.7 }, 0.2);
  }

  // ---------------------------------------------------------------- what lies under the pillow

  initPillowTouchNode() {
    // Who sees the corner of the photo pulls at it.
    this.onTapOrPull('pillowTouchNode', () => this.play(this.liftPillow()));
  }

  *liftPillow() {
    this.hide('pillowTouchNode');
    const isNew = this.isShown('newbed');
    const pillow = isNew ? 'newpillow' : 'oldpillow';
    this.uncover(pillow);
    yield this.moveBy(this.nodeOf(pillow).children[0], 45, 0, 0.5);
    if (!isNew) this.uncover('newpillow');
    this.show('kidConnector');
  }

  /** Money alone doesn't get it out. */
  private *peek() {
    this.subtitle('level7004.addedPillow');
    const pillow = this.nodeOf(this.isShown('newbed') ? 'newpillow' : 'oldpillow');
    const corner = pillow.children[1];
    yield this.moveBy(corner, 0, 16, 0.15);
    yield this.moveBy(corner, 0, -16, 0.15);
  }

  /** From the corner of a photo to the whole of it. */
  private uncover(pillow: string) {
    const [, corner, photo] = this.nodeOf(pillow).children;
    this.swap(corner, photo);
  }

  // ---------------------------------------------------------------- money

  // One bed, to be hit at both ends.
  bed1ConnectorEnd = () => this.hide('bed2Connector');
  bed2ConnectorEnd = () => this.hide('bed1Connector');

  override moneyOneTouchNodeEnd(event: Drag) {
    if (!this.rowUnder(this.connectors, event) && this.droppedOn(event, 'pillowTouchNode')) this.play(this.peek());
    super.moneyOneTouchNodeEnd(event);
    this.after(0, () => {
      this.nodeOf('#534-g-qjf-1').x = this.nodeOf('#534-g-qjf').x;
    });
  }

  override lastDeed() {
    super.lastDeed();
    this.show('confetti');
  }
}
