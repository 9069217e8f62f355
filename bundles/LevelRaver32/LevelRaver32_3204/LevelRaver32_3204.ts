import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, level } from 'Script/Game/Level';
import { fix, LevelSnapshot } from 'Script/Game/Level/patterns/LevelSnapshot';

const { DOWN, LEFT } = MovingDir;

/** Three lifeguards pose for the poster that says how safe their beach is. None of them looks round. */
@level('LevelRaver32_3204')
export class LevelRaver32_3204 extends LevelSnapshot {
  shutter = '~cameraShutter';
  override actionConfig: Record<string, ActionEntry> = {
    finger: { tap: 'rightFingerClickNode', ...fix(0, 'rightSay', 'level3204.sound1', ['#490-r-f-m-ss1'], ['#490-r-f-m-ss']) },
    heart: {
      slide: ['middleHandTouchNode', DOWN],
      ...fix(1, 'middleSay', 'level3204.sound2', ['bixinHandUp'], ['bixinHandDown1', 'bixinHandDown2']),
    },
    lifeJacket: {
      item: 'middleClothDrag',
      to: 'manConnector',
      still: 'middleInCloth',
      without: 'middleNoCloth',
      ...fix(2, 'middleSay', 'level3204.sound10', ['manCloth0'], ['manCloth1']),
    },
    cloud: { tap: 'cloudTouchNode', ...fix(3, 'rightSay', 'level3204.sound3', ['cloudTouchNode', '#490-s-out-wuyun'], ['rainbow']) },
    hairClip: {
      item: 'fajiaDrag',
      to: 'womanFajiaConnector',
      still: 'manFajia',
      ...fix(4, 'leftSay', 'level3204.sound9', ['#490-r-f-m-1', 'manHair2'], ['womanFajia']),
    },
    belly: { tap: 'rightDuziClickNode', ...fix(5, 'rightSay', 'level3204.sound6', ['rightWomanDuzi'], ['melon']) },
    eyes: { slide: ['manFaceTouchNode', LEFT], ...fix(6, 'leftSay', 'level3204.sound4', ['manEye']) },
    necklace: {
      item: 'xianglianDrag',
      to: 'xianglianConnector',
      still: 'xianglian0',
      ...fix(7, 'middleSay', 'level3204.sound8', ['xianglianConnector', 'proudCrab'], ['xianglian1', 'crossCrab']),
    },
    makeUp: {
      item: 'hzpDrag',
      to: 'middleFaceConnector',
      ...fix(8, 'middleSay', 'level3204.sound7', ['middleFaceConnector', 'middleBadFace']),
    },
    leg: { slide: ['manLegTouchNode', LEFT], ...fix(9, 'leftSay', 'level3204.sound5', ['manLeg1'], ['manLeg2']) },
  };
  override smilers = ['manHeadFace', 'middleHeadFace', 'rightHeadFace'];

  override startGame() {
    super.startGame();
    this.reveal('middleHzpTouchNode', 'shutLid', ['openLid', 'hzpDrag']);
    this.toAndFro('fin', { x: 90 }, { x: -50 }, 2.6);
    this.bob('#490-s-out-wuyun', 8, 0.9);
    this.playSaySound('level3204.added1', 'leftSay');
  }

  /** Whoever stands next to him is offered the flower first, on her face or in her hair. */
  fajiaDragMissed({ location }: Drag) {
    if (this.checkInRect(location, 'middleFaceConnector', { x: 0, y: 120 })) this.playSaySound('level3204.added2', 'middleSay');
  }

  /** Somebody else has waited for the camera, and for the end of the last line: it would stand in his face. */
  override allActionsDone() {
    this.swap(['fin', 'rainbow'], 'photobomber');
    this.playSoundAsync('~splash');
    super.allActionsDone();
  }

  *admire() {
    yield 1.5;
  }
}
