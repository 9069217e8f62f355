import { MovingDir } from 'Script/Core/Tool/MovingDir';
import type { Story } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import type { ActionEntry } from './ActionEntry';
import { LevelPhotoFix } from './LevelPhotoFix';

/** A row of a snapshot's table: the hint that is done with, who says what, what goes and what comes. */
export const fix = (tipIndex: number, sayName: string, soundName: string, gone: string[], come: string[] = []): ActionEntry => ({
  value: 10,
  tipIndex,
  sayName,
  soundName,
  hideNodeArr: gone,
  showNodeArr: come,
});

/** A photo of a day out with ten faults. Its scene has `<Satisfaction>` in front, and a `<Viewfinder>` and a `<Flash>` on top. */
export abstract class LevelSnapshot extends LevelPhotoFix {
  override totalNum = 100;
  override fillsAtOnce = false;
  override endDelay = 1;

  /** The noise of the camera: '~cameraShutter'. */
  abstract shutter: string;

  /** From the shutter to the victory. */
  abstract admire(): Story;

  /** A swipe upwards opens a lid and shows what was under it. A mere tap lifts it a little, to give the idea. */
  reveal(area: string, lid: string, shown: readonly string[]) {
    this.onSlide(area, MovingDir.TOP, () => {
      this.playEffect(AudioName.openClothes);
      this.swap([area, lid], shown);
    });
    this.yieldsToTaps(area, lid, 0, 16);
  }

  override allActionsDone() {
    this.play(this.takePhoto());
  }

  private *takePhoto() {
    this.show('#m3');
    yield this.scaleTo('#m3', 1.2, 0.5);
    yield this.scaleTo('#m3', 1, 0.5);
    this.hide('#m3');
    this.snap(this.shutter, 2);
    yield* this.admire();
    this.gameVictory();
  }
}
