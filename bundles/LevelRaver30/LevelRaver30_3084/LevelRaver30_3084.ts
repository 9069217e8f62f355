import { GameData } from 'Script/Game/Data/GameData';
import { LevelHaggleBasePerspectiveMirror, level } from 'Script/Game/Level/finding/LevelHaggleBasePerspectiveMirror';
import type { ToolAnswer } from 'Script/Game/Tool/ToolAnswer';
import type { Point } from 'engine';
import { belongings, debt } from './belongings';

/** Sooner than pay for his son, he has wrapped his whole penthouse in cardboard. */
@level('LevelRaver30_3084')
export class LevelRaver30_3084 extends LevelHaggleBasePerspectiveMirror {
  override subtitleSpeakers = [
    { figures: ['mother'], lines: ['level3084.sound1', 'level3084.sound3', 'level3084.addedCabbage'] },
    { figures: ['pauper', 'tycoon'], lines: ['level3084.sound2'] },
  ];

  override startGame() {
    super.startGame();
    this.price = debt;
    const quarrel = this.play(this.quarrel());
    // Where the magnifier is not, nothing is found, and she says why.
    this.onClick('cardboard', () => {
      if (this.isDecided) return;
      quarrel.stop();
      this.subtitle('level3084.sound3');
    });
  }

  *quarrel() {
    this.subtitle('level3084.sound1');
    yield 4.2;
    this.subtitle('level3084.sound2');
    yield 3.2;
    this.subtitle('level3084.sound3');
  }

  /** The window glitters like a find, and is none. */
  override checkPerspectiveClick(location: Point) {
    super.checkPerspectiveClick(location);
    if (!this.isDecided && this.checkInRect(location, 'goldenWindow')) this.speak('manSay', 'level3084.freeView');
  }

  /** The cardboard comes off, and he has an explanation. */
  override propToBoxSay(answer: ToolAnswer) {
    super.propToBoxSay(answer);
    const { sham, truth, tipIndex } = belongings[answer.node.name];
    this.swap(sham, truth);
    this.playSoundAsync('~rip');
    if (tipIndex === undefined) this.stepTipsError();
    else GameData.pushStepTips(tipIndex);
    // Wider than the glass, it would lie across whatever is looked at next.
    const ring = answer.node.child('circle');
    if (ring) this.after(0.8, () => this.fadeAway(ring, 0.3));
    if (this.price <= 0) this.play(this.payUp());
  }

  /** Only the ending tells. */
  protected override isWinning() {
    return false;
  }

  *payUp() {
    this.secureWin();
    this.hide('perspectiveMirror');
    this.show('penthouse');
    this.playSoundAsync('~thump');
    this.fadeTo('cardboard', 0, 0.6);
    yield this.moveBy('cardboard', 0, -300, 0.6);
    this.swap(['tycoon', 'claimants', 'girlfriend'], ['cleanedOut', 'paid', 'leaving', 'shower']);
    this.playSoundAsync('~coin');
  }

  scene1End() {
    if (this.price <= 0) return this.gameVictory(2.5);
    this.playSoundAsync('~giggle');
    this.hide('perspectiveMirror');
    this.loop(['pauper', 'tycoon'], 'gloat');
    this.gameFail(this.subtitle('level3084.addedCabbage'));
  }
}
