import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { LevelFindFaultBase, level } from 'Script/Game/Level/finding/LevelFindFaultBase';

const bathers = 19;
const inTheTub = '18';
const inTheSauna = '19';

/** The owner has rung for closing time, and at once the baths look empty. */
@level('LevelRaver60_6034')
export class LevelRaver60_6034 extends LevelFindFaultBase {
  override payOff = 2.5;

  override initGame() {
    super.initGame();
    this.answerList = Array.from({ length: bathers }, () => '');
    this.onceClick('#men-guan', () => this.play(this.openSauna()));
    this.onSlide('#gaizi', MovingDir.TOP, () => this.liftLid());
  }

  override initTouch() {
    super.initTouch();
    this.bg.scale = 1;
  }

  /** The tap that opens the door reaches the picture too, and must not find him yet. */
  *openSauna() {
    this.open({ hide: '#men-guan' });
    yield 0.2;
    this.show(inTheSauna);
  }

  liftLid() {
    this.playSoundAsync('~right');
    this.swap('#gaizi', ['#gaizi1', `before${inTheTub}`, inTheTub]);
  }

  /** Whoever is found goes on bathing in the open. */
  override playTargetName(name: string) {
    const found = this.passAnswers.length;
    this.swap(`before${name}`, `#r${name}`);
    this.playSoundAsync('~bubbles');
    if (found === 10) this.swap('ringing', 'fuming');
    if (found === bathers) this.play(this.everybodyIn());
  }

  /** Nineteen to one: they all dive back into the pool, and the owner gives in. */
  *everybodyIn() {
    // Until the whole picture is in view again.
    yield 0.4;
    for (const name of this.passAnswers) {
      const guest = this.nodeOf(`guest${name}`);
      const { x, y } = guest;
      guest.setPosition(this.nodeOf(`before${name}`));
      this.swap(`#r${name}`, guest.name);
      this.moveTo(guest, x, y, 0.35);
    }
    yield 0.35;
    this.swap('fuming', ['afloat', 'leftBehind', 'lather', 'overflow', 'leak']);
    this.playSoundAsync('~splash');
    this.playSoundAsync('~cheering');
  }
}
