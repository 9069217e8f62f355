import { LevelFindFaultBase, level } from 'Script/Game/Level/finding/LevelFindFaultBase';

const faces = 10;

/** He has walked for three days to see no faces at all. */
@level('LevelRaver32_3207')
export class LevelRaver32_3207 extends LevelFindFaultBase {
  // There are eleven faces to look at.
  override payOff = 4;
  override eyeLevel = -450;

  override initGame() {
    super.initGame();
    this.time = 90;
    this.answerList = Array.from({ length: faces }, (_, i) => `level3207.answer${i + 1}`);
  }

  /** The face wakes up and looks at him; little by little he notices. */
  override playTargetName(name: string) {
    const found = this.passAnswers.length;
    this.show(`awake${name}`);
    this.playSoundAsync(found === faces ? '~scream' : '~oh');
    if (found === 3) this.swap('atPeace', 'uneasy');
    if (found === 7) this.swap('uneasy', 'scared');
    if (found === faces) this.swap('scared', 'startled');
  }
}
