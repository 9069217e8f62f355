import { type ActionEntry, type Drag, LevelPhotoFix, level } from 'Script/Game/Level';

const says = (sayName: string, line: number): ActionEntry => ({ sayName, soundName: `level3241.sound${line}` });
const turns = (hideNodeArr: string[], showNodeArr: string[]): ActionEntry => ({ hideNodeArr, showNodeArr });

/** From one seat on the bed to the next. */
const seat = 180;
const brideFaces = ['tangledFace', 'combedFace'];

/** The groom is at the door, and the bride and her three friends have only just got up. */
@level('LevelRaver32_3241')
export class LevelRaver32_3241 extends LevelPhotoFix {
  override actionConfig: Record<string, ActionEntry> = {
    shoes: { item: 'shoeDrag', sayName: 'downSay', soundName: 'level3244.sound1', ...turns(['bareFeet'], ['xinniangShoe']) },
    dress: { item: 'qipaoDrag', to: 'leftWomanConnector', ...says('leftSay', 2), ...turns(['leftCloth1'], ['leftCloth2']) },
    sleeper: { tap: 'leftWomanFaceClickNode', ...says('leftSay', 6), ...turns(['shuijiao'], ['awake']) },
    middle: { item: 'xinniangDrag', to: 'leftWomanConnector', ...says('leftSay', 10), ...turns(['tooEarly'], ['topWomanHandTouchNode']) },
    hair: {
      item: 'huanDrag',
      still: ['toushen1', 'toushen2'],
      ...says('downSay', 3),
      ...turns(['xinniangHead1'], ['xinniangHead2']),
    },
    hand: {
      tap: 'topWomanHandTouchNode',
      needs: 'middle',
      ...says('topSay', 9),
      ...turns(['topHandUp'], ['topHandDown', 'rightTopFinger', 'leftTopFinger', 'droppedGlove']),
    },
    headdress: { item: 'toushiDrag', still: 'toushi0', ...says('rightSay', 4), showNodeArr: ['fengguang'] },
    decoration: { tap: 'xiClickNode', ...says('downSay', 7) },
    stockings: {
      item: 'siwaDrag',
      still: 'siwa0',
      to: 'rightWomanConnector',
      ...says('rightSay', 5),
      ...turns(['tuimao1', 'tuimao2', 'tuimao3'], ['stocking1', 'stocking2', 'stocking3']),
    },
    leg: { tap: 'rightLegTouchNode', ...says('rightSay', 8), ...turns(['rightLeg1'], ['rightLeg2']) },
  };
  override totalNum = 10;
  override fillsAtOnce = false;
  override smilers = [...brideFaces, 'awakeFace', 'rightHeadFace', 'topHeadFace'];

  override startGame() {
    this.orderDrawing();
    this.giveItemsTo('xinniangConnector');
    this.waitsForTheBride();
    this.nodeOf('stuckComb').on('touchstart', () => this.playSaySound('level3241.added3', 'downSay'), this);
  }

  /** Two ties, and two buns right there: everybody tries it. */
  huanDragMissed(drag: Drag) {
    if (this.droppedOn(drag, 'otherBuns')) this.playSaySound('level3241.added2', 'topSay');
  }

  /** She is barefoot, but others need them more. */
  siwaDragMissed(drag: Drag) {
    if (this.droppedOn(drag, 'xinniangConnector')) this.playSaySound('level3241.added4', 'downSay');
  }

  /** She says so as often as she is asked. */
  private waitsForTheBride() {
    this.onceClick('tooEarly', () => {
      this.after(this.playSaySound('level3241.added1', 'topSay'), () => this.waitsForTheBride());
    });
  }

  /** The two change places, and their voices with them. */
  xinniangDragGiven() {
    this.pin('xinniangDrag');
    this.nodeOf('xinniang').setPosition(0, -150);
    this.nodeOf('leftWoman').x = -seat;
    this.nodeOf('leftSay').x -= seat;
    this.nodeOf('downSay').x += seat;
  }

  override actionSpoken(entry: ActionEntry) {
    if (entry === this.actionConfig.decoration) this.turnTo('xi', 0, 0.15);
    // With a finger in each cheek she has no choice.
    if (this.isDone('hand')) this.loop(brideFaces, 'cheer');
  }

  override sayCheese() {
    super.sayCheese();
    this.playSoundAsync('~sparkle');
  }

  override allActionsDone() {
    this.play(this.takePhoto());
  }

  *takePhoto() {
    this.show('xiangji');
    yield this.scaleTo('xiangji', 1.5, 0.5);
    yield this.scaleTo('xiangji', 1, 0.5);
    this.snap('~cameraShutter');
    this.show('photo');
    yield this.fadeTo('photo', 255, 0.5);
    yield 1.2;
    this.gameVictory();
  }
}
