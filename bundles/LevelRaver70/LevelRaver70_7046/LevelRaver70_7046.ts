import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { LevelFindFaultBase, level } from 'Script/Game/Level/finding/LevelFindFaultBase';
import type { Point } from 'engine';

const gadgets = 12;
const drone = '11';
const fridge = '12';
/** Phone, headphones and guitar: somebody will miss them. */
const inUse = ['1', '2', '4'];
const moonstruck = [1, 2, 3, 4, 5].map((member) => `moonstruck${member}`);

/** A family of long ago has gathered to view the moon, and not one of them looks up. */
@level('LevelRaver70_7046')
export class LevelRaver70_7046 extends LevelFindFaultBase {
  override payOff = 2;

  override initGame() {
    super.initGame();
    this.answerList = Array.from({ length: gadgets }, (_, i) => `level7046.sound${i + 1}`);
    this.answerList[2] = 'level4077.answer12';
    this.initTouchNode();
    this.lightFlickerAnim('light1');
    this.lightFlickerAnim('light2');
  }

  initTouchNode() {
    this.onSlide('treeTouchNode', MovingDir.LEFT, () => this.play(this.flushDrone()));
    this.yieldsToTaps('treeTouchNode', '#wrj', -50, 0);
    this.onSlide('doorTouchNode', MovingDir.RIGHT, () => {
      this.open({ hide: 'door', show: ['doorOpenNode', fridge] });
    });
  }

  lightFlickerAnim(lamp: string) {
    const { opacity } = this.nodeOf(lamp);
    this.toAndFro(lamp, { opacity: opacity - 120 }, { opacity }, 1);
  }

  *flushDrone() {
    this.hide('treeTouchNode');
    this.playSoundAsync('~shaver');
    yield this.moveBy('#wrj', -70, 0, 0.5);
    this.show(drone);
  }

  /** A rotor sticks out of the tree: a tap on it brings out the drone, too. */
  override touchEndEvent(location: Point) {
    if (this.isShown('treeTouchNode') && this.checkInRect(location, 'rotor')) this.play(this.flushDrone());
    super.touchEndEvent(location);
  }

  /** Each gives way to what they had in those days. */
  override playTargetName(name: string) {
    this.swap(`modern${name}`, `ancient${name}`);
    this.playSoundAsync('~pop');
    if (inUse.includes(name)) this.swap(`busy${name}`, `robbed${name}`);
    if (this.passAnswers.length === gadgets) this.lookUp();
  }

  /** There is nothing left to look at but the moon, who comes down to join them. */
  lookUp() {
    this.swap([...inUse.map((name) => `robbed${name}`), 'bothered1', 'bothered2'], moonstruck);
    this.swap('ignored', ['admired', 'skyLanterns']);
    this.moveBy('moon', 0, -342, 1.2);
    this.moveBy('skyLanterns', 0, 70, 3);
    this.playSoundAsync('~wow');
  }
}
