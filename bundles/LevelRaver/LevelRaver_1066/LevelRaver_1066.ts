import { MovingDir } from 'Script/Core/Tool/MovingDir';
import type { Drag } from 'Script/Game/Level/base/LevelHands';
import { LevelFindFaultBase, level } from 'Script/Game/Level/finding/LevelFindFaultBase';

/** The spots in which somebody sits; in the others it is something. */
const cooks = ['2', '4', '7', '8', '9'];

/** Every night she sings her secret recipe into the bath brush. Every other cook in town knows that. */
@level('LevelRaver_1066')
export class LevelRaver_1066 extends LevelFindFaultBase {
  override payOff = 2.5;

  override initGame() {
    super.initGame();
    this.answerList = Array.from({ length: 10 }, (_, i) => (i === 5 ? 'level1066.addedPeriscope' : `level1066.sound${i + 1}`));
    this.onceClick('cabinet7ClickNode', () => this.openCabinet());
    this.onDoubleClick('windowClickNode', () => this.knockTwice());
    this.onceClick('curtainClickNode', () => this.openCurtain());
    this.onSlide('lampTouchNode', MovingDir.TOP, () => this.play(this.raiseLamp()));
    // Its weight hangs on the same cord.
    this.onSlide('cordTouchNode', MovingDir.DOWN, () => this.play(this.raiseLamp()));
    this.yieldsToTaps('windowClickNode', 'shadowOutside', 0, -78);
    this.yieldsToTaps('lampTouchNode', 'lampShade', 0, 16);
    this.yieldsToTaps('cordTouchNode', 'cord', 0, -16);
    this.yieldsToTaps('cordTouchNode', 'lampShade', 0, 16);
    this.yieldsToTaps('mirrorConnector', 'glove', 0, 16);
  }

  // ---------------------------------------------------------------- what has to be uncovered

  openCabinet() {
    this.swap('#cabinet7Close', '#cabinet7Open');
    this.playSoundAsync('~doorOpen');
    this.after(0.5, () => this.show('1'));
  }

  knockTwice() {
    this.swap('shadowOutside', '#hand');
    this.playSoundAsync('~slap');
    this.after(0, () => this.show('2'));
  }

  openCurtain() {
    this.swap('#curtainClose', 'curtainOpen');
    this.playSoundAsync('~curtain');
    this.after(0.5, () => this.show('4'));
  }

  *raiseLamp() {
    this.hide(['lampTouchNode', 'cordTouchNode']);
    this.playSoundAsync('~slideWhistleUp');
    this.moveBy('counterweight', 0, -70, 0.2);
    yield this.glide('#lamp', 0.2, { y: 20 });
    yield 0.5;
    this.show('10');
  }

  /** In an honest mirror there is a gap between a finger and its image. */
  finger1End(drag: Drag) {
    if (!this.droppedOn(drag, 'mirrorConnector')) return;
    this.pin('#finger1');
    Object.assign(this.nodeOf('#finger1'), { angle: 0, x: -400, y: 213 });
    this.swap('mirrorConnector', '#finger2');
    this.playSoundAsync('~mouseClick');
    this.fadeTo('silvering', 60, 0.5);
    this.after(0.5, () => this.show('9'));
  }

  // ---------------------------------------------------------------- caught

  override playTargetName(name: string) {
    this.swap(`lurking${name}`, `caught${name}`);
    this.playSoundAsync(cooks.includes(name) ? '~oh' : '~pop');
    const found = this.passAnswers.length;
    if (found === 3) {
      this.hide('song');
      this.loop('herself', 'wary');
    }
    if (found === 7) this.loop('herself', 'cross');
    if (found === this.answerList.length) this.after(0.5, () => this.washUp());
  }

  /** Since they are so keen on her kitchen. */
  washUp() {
    this.hide([...cooks.map((cook) => `caught${cook}`), '#hand', '#finger1', '#finger2', 'herself']);
    this.show(['washersUp', 'plates', 'morePlates', 'boss']);
    this.fadeTo('gloom', 0, 0.4);
    this.playSoundAsync('~dishes');
  }
}
