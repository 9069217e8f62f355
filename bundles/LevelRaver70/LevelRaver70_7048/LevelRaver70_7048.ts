import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { LevelFindEveryone, level } from 'Script/Game/Level/finding/LevelFindEveryone';

/** Their first notes, by spot; the others tinkle. */
const firstNotes: Record<string, string> = {
  1: '~longOh',
  3: '~clang',
  4: '~boing',
  5: '~drums',
  6: '~drums',
  8: '~boing',
  9: '~fartLong',
  13: '~longOh',
  15: '~clang',
};

/** The conductor raises his baton, and the hall is empty. Some of the instruments are holding their breath. */
@level('LevelRaver70_7048')
export class LevelRaver70_7048 extends LevelFindEveryone {
  foundPrefix = '#people';

  override addProgressNum() {
    super.addProgressNum(15);
  }

  override initUI() {
    super.initUI();
    this.onSlide('cabinetTouchNode', MovingDir.RIGHT, () => {
      this.playSoundAsync('~cabinetOpen');
      this.swap(['cabinetTouchNode', 'cabinetDoor'], ['cabinetOpen', '12']);
    });
    this.onceClick('cakeTouchNode', () => {
      this.playSoundAsync('~pop');
      this.swap('cakeTouchNode', '#15-b');
      // Not within this tap, which would find her unseen.
      this.after(0.01, () => this.show('13'));
    });
    this.onSlide('bagTouchNode', MovingDir.VERTICAL, () => {
      this.playSoundAsync('~zipper');
      this.swap('bagTouchNode', ['bagOpen', '14']);
    });
    this.yieldsToTaps('bagTouchNode', 'zip', 0, 30);
  }

  override playTargetName(name: string) {
    super.playTargetName(name);
    this.playSoundAsync(firstNotes[name] ?? '~jingle');
    if (this.passAnswers.length === 5) this.swap('baffled', 'suspicious');
  }

  allFound() {
    this.swap('suspicious', ['moved', 'party']);
    this.playSoundAsync('~cheering');
  }
}
