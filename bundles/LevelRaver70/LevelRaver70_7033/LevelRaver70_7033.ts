/*
 * Runs a level in which ten things are dragged to 'neckConnector' and stack up into a neck.
 * actionConfig ties a drag item to its joint node and its line; act places that joint by speedNum,
 * lifts the head and then hands over to super.act. The nest and the flask first have to be brought
 * out through uncover. Once isDecided holds, bite plays the ending on the stage, while
 * allActionsDone speaks the closing line and reports the victory.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, LevelProgressCounter, level } from 'Script/Game/Level';
import type { Playing } from 'engine';
import { joint, spotIn } from './joint';

/**
 * The stem must match the scene's node names: 'cloud' gives cloudDrag and cloudJoint. still names
 * a slot of a figure, such as 'girl.hotDog'.
 */
const piece = (stem: string, tipIndex: number, line: string, still?: string): ActionEntry => ({
  item: `${stem}Drag`,
  still,
  tipIndex,
  showNodeArr: [`${stem}Joint`],
  soundName: `level7033.${line}`,
});

/** The safari's only giraffe came without a neck, and the apple hangs where it always has. */
@level('LevelRaver70_7033')
export class LevelRaver70_7033 extends LevelProgressCounter {
  override actionConfig: Record<string, ActionEntry> = {
    cloud: piece('cloud', 0, 'addedCloud'),
    stone: piece('stone', 1, 'addedStone'),
    flower: piece('flower', 2, 'sound5'),
    spiling: piece('spiling', 3, 'addedPost'),
    hotDog: piece('hotDog', 4, 'addedHotDog', 'girl.hotDog'),
    lamp: piece('lamp', 5, 'addedLight'),
    umbrella: piece('umbrella', 6, 'addedUmbrella', 'lady.parasol'),
    hat: piece('hat', 7, 'addedHat', 'boy.#mzi2'),
    nest: piece('nest', 8, 'addedNest'),
    thermalMug: piece('thermalMug', 9, 'addedFlask'),
  };
  /**
   * Has to equal the entries in actionConfig; the whole neck and the end photo are also measured
   * for ten joints.
   */
  override totalNum = 10;
  override endDelay = 0;
  private preStory: Playing | undefined;

  override startGame() {
    this.orderDrawing();
    this.giveItemsTo('neckConnector', 'manSay');
    this.initTouchNode();
    this.preStory = this.play(this.complain());
  }

  private *complain() {
    yield this.speak('girlSay', 'level7033.sound2') + 0.5;
    this.speak('boySay', 'level7033.sound1');
  }

  /** The family shares one place for its bubbles. */
  clearPreStorySayFrame() {
    // Stopped before the hushing, since complain may still be waiting to let the boy speak.
    this.preStory?.stop();
    for (const speaker of ['girlSay', 'boySay', 'ladySay', 'manSay']) this.hush(speaker);
  }

  initTouchNode() {
    // The apple stays on its branch until the neck is long enough.
    this.onTapOrPull('#pg', () => {
      this.clearPreStorySayFrame();
      this.speak('manSay', 'level7033.addedApple');
    });
    this.onceClick('leafTouchNode', () => {
      this.playSoundAsync('~rustle');
      this.uncover(['leafTouchNode', '#shuye'], ['nestDrag'], 'level7033.sound3');
    });
    this.onSlide('bagTouchNode', MovingDir.TOP, () => {
      this.playSoundAsync('~cloth');
      this.uncover(['bagTouchNode', 'bag'], ['bagOpenNode', 'thermalMugDrag'], 'level7033.sound4');
    });
  }

  private uncover(gone: string[], come: string[], line: string) {
    this.clearPreStorySayFrame();
    this.swap(gone, come);
    this.speak('ladySay', line);
  }

  // Whoever is robbed shows it.
  hotDogDragGiven = () => this.loop('girl', 'robbed');
  umbrellaDragGiven = () => this.loop('lady', 'robbed');
  hatDragGiven = () => this.loop('boy', 'robbed');

  /** Each thing goes on top of the last, and the head on top of that. */
  override act(action: string) {
    // Uses speedNum as it stands before super.act. At 3, height is 156, the joint's middle goes to
    // 182 and the head rises to 208.
    const height = this.speedNum * joint;
    this.clearPreStorySayFrame();
    this.nodeOf('neckConnector').height += 30;
    this.nodeOf(`${action}Joint`).y = height + joint / 2;
    this.nodeOf(`${action}Joint`).zIndex = this.speedNum;
    // The whole neck is still hidden; its spots are set now so that bite can show them in the
    // player's order.
    this.nodeOf(`${action}Spot`).setPosition(...spotIn(this.speedNum));
    this.calm('to');
    this.moveTo('to', 0, height + joint, 0.15);
    this.playSoundAsync('~boing');
    this.loop('head', 'hopeful');
    super.act(action);
    if (this.isDecided) this.play(this.bite());
  }

  private *bite() {
    this.swap('neck', ['#bzi', 'sparkles']);
    this.playSoundAsync('~chew');
    this.loop(['girl', 'boy', 'lady'], 'cheer');
    // From 366, 312 the apple goes 40 left and 54 down to 326, 366. After ten joints the head's
    // origin is at 240, 392, which puts the mouth just there.
    this.after(this.moveBy('#pg', -40, -54, 0.25), () => this.loop('head', 'chew'));
    yield this.fadeTo('#pg', 0, 0.5);
    this.show('lump');
    this.moveBy('lump', 0, -40, 4);
  }

  override allActionsDone() {
    this.hush('manSay');
    this.loop('man', 'cheer');
    this.gameVictory(this.speak('ladySay', 'level7033.sound6'));
  }
}
