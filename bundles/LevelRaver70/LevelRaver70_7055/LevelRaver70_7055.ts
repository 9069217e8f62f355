import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { LevelFindEveryone, level } from 'Script/Game/Level/finding/LevelFindEveryone';

/** The teacher read one label to the end, and when she turned round the museum had twenty new exhibits. */
@level('LevelRaver70_7055')
export class LevelRaver70_7055 extends LevelFindEveryone {
  foundPrefix = '#';

  override initGame() {
    super.initGame();
    this.onSlide('#chuang', MovingDir.LEFT, () => this.drawCurtain('#chuang', '10'));
    this.onSlide('#chuang1', MovingDir.RIGHT, () => this.drawCurtain('#chuang1', '11'));
    // Somebody is in there, but not one of hers.
    this.yieldsToTaps('egg', 'egg', 0, 26);
  }

  private drawCurtain(curtain: string, spot: string) {
    this.swap(curtain, spot);
    this.playSoundAsync('~curtain');
  }

  override playTargetName(name: string) {
    super.playTargetName(name);
    this.playSoundAsync('~giggle');
    if (this.passAnswers.length === 10) this.swap('frantic', 'counting');
  }

  /** The egg beside her was real. */
  allFound() {
    this.swap(['counting', 'egg'], ['relieved', 'newPupil']);
    this.playSoundAsync('~pop');
    this.playSoundAsync('~cheering');
  }
}
