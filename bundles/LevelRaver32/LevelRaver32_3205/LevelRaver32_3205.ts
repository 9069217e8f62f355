import { isSlip } from 'Script/Core/UI/Base/tap';
import { type ActionEntry, level } from 'Script/Game/Level';
import { fix, LevelSnapshot } from 'Script/Game/Level/patterns/LevelSnapshot';
import type { TouchEvent } from 'engine';

const line = (number: number) => `level3205.sound${number}`;

/** Two couples who married on the same day are back in the tulips, fifty years later. They got dressed in the dark. */
@level('LevelRaver32_3205')
export class LevelRaver32_3205 extends LevelSnapshot {
  shutter = '~cameraShutter';
  override actionConfig: Record<string, ActionEntry> = {
    skirt: {
      item: 'dressDrag',
      to: 'leftDressConnector',
      still: 'wornDress',
      ...fix(0, 'rightManSay', line(9), ['leftWomanLeg1', 'rightManLeg1'], ['leftWomanLeg2', 'rightManLeg2']),
    },
    staring: {
      tap: 'leftManFaceClickNode',
      ...fix(
        1,
        'rightManSay',
        line(1),
        ['leftManFace', 'rightManHead1', '#r2-12', 'sparks', 'capClickNode', 'leftManGrip'],
        ['leftManHead', 'rightManHead2', '#r2-12-1'],
      ),
    },
    jumper: {
      item: 'whiteClothDrag',
      to: 'rightWomanClothConnector',
      still: 'leftWomanWhiteCloth',
      ...fix(
        2,
        'leftWomanSay',
        line(10),
        ['rightWomanRedClothAll', 'rightWomanHand2', 'redJumperClickNode', 'menClickNode'],
        ['rightWomanWhiteClothAll', 'rightWomanHand1', 'leftWomanRedCloth', 'redSleeve1', 'redSleeve2'],
      ),
    },
    kiss: { tap: 'leftKissClickNode', ...fix(3, 'rightWomanSay', line(2), ['leftKiss']) },
    ears: { tap: 'earsClickNode', ...fix(4, 'rightWomanSay', line(3), ['leftWomanEars1'], ['leftWomanEars2']) },
    finger: { tap: 'leftWomanFingerClickNode', ...fix(5, 'leftWomanSay', line(4), ['leftWomanFinger1'], ['leftWomanFinger2']) },
    teeth: { tap: 'rightWomanFaceClickNode', ...fix(6, 'rightWomanSay', line(5), ['rightWomanFace'], ['rightWomanHead']) },
    heart: {
      tap: 'leftManFingerClickNode',
      ...fix(7, 'leftManSay', line(6), ['leftManBixin', 'rightManHandUp', 'heart'], ['leftManHandDown', 'rightManHandDown']),
    },
    thumb: {
      tap: 'rightWomanFingerClickNode',
      ...fix(
        8,
        'rightWomanSay',
        line(7),
        ['rightWomanHandAll', 'rightWomanRedHandDown', 'rightWomanWhiteHandDown'],
        ['rightWomanRedHandTop', 'rightWomanWhiteHandTop'],
      ),
    },
    tea: {
      item: 'cup',
      to: 'leftWomanFaceConnector',
      ...fix(9, 'leftWomanSay', line(8), ['leftWomanFace1', 'biscuitClickNode'], ['leftWomanHead', 'emptyCup']),
    },
  };
  override smilers = ['leftManHeadFace', 'rightManHead2Face', 'leftWomanHeadFace', 'rightWomanHeadFace'];

  override startGame() {
    super.startGame();
    this.blink('sparks', 0.2);
    this.pulse('heart');
    this.playSaySound('level3205.added1', 'leftManSay');
    // Whoever straightens the cap has calmed them, too, or pushes one up to the other.
    this.onceClick('capClickNode', () => this.act('staring'));
    this.onTapOrPull('leftManGrip', (touch) => this.makesPeace(touch), false);
    // Only the other one wears a blouse underneath.
    this.onTapOrPull('redJumperClickNode', () => this.playSaySound('level3205.added2', 'rightWomanSay'));
    this.onTapOrPull('menClickNode', (touch) => this.makesPeace(touch) || this.playSaySound('level3205.added3', 'leftManSay'));
    this.onTapOrPull('biscuitClickNode', () => this.playSaySound('level3205.added4', 'leftWomanSay'));
  }

  /** Up to each other is sideways; who pulls down wants a jumper. */
  private makesPeace(touch: TouchEvent) {
    const { location: to, startLocation: from } = touch;
    if (isSlip(touch) || this.isDone('staring') || Math.abs(to.x - from.x) < Math.abs(to.y - from.y)) return false;
    this.act('staring');
    return true;
  }

  cupGiven = () => this.playSoundAsync('~drink');

  /** The camera sees them as they see each other. */
  *admire() {
    const print = this.nodeOf('#zp');
    const { x, y } = print;
    print.opacity = 0;
    print.setPosition(x - 100, y + 100);
    this.show(print);
    yield this.glide(print, 0.5, { x, y, opacity: 255 });
    yield 1.5;
  }
}
