import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelProgressCounter, level } from 'Script/Game/Level';

const tie = 'manSp.lingdai0';

/** What it becomes in the bouquet, and what he says to that. */
const blooms = (flower: string, line: string): ActionEntry => ({ showNodeArr: [flower], soundName: `level3223.${line}` });

/** She is at the door, and all he has is wrapping paper. */
@level('LevelRaver32_3223')
export class LevelRaver32_3223 extends LevelProgressCounter {
  override actionConfig: Record<string, ActionEntry> = {
    photo: { ...blooms('flower7', 'addedPhoto'), item: 'photoDrag' },
    redFlower: { ...blooms('flower3', 'addedPocket'), item: 'redFlowerDrag', still: 'redFlower0' },
    beauty: { ...blooms('flower1', 'sound5'), item: 'xiaohuaDrag', still: 'xiaohua0' },
    plant: { ...blooms('flower9', 'addedPlant'), item: 'penzai' },
    petals: { ...blooms('flower10', 'addedPetals'), item: 'huaban' },
    blossom: { ...blooms('flower2', 'addedBlossom'), item: 'outFlower' },
    teddy: { ...blooms('flower6', 'sound9'), item: 'xiong' },
    scrunchie: { ...blooms('flower8', 'addedScrunchie'), item: 'faquan' },
    cotton: { ...blooms('flower5', 'addedCotton'), item: 'mianhua' },
    egg: { ...blooms('flower11', 'sound12'), item: 'egg2' },
    phone: { ...blooms('flower4', 'addedPhone'), item: 'phoneFlower', hideNodeArr: ['phoneAll', 'zanting'] },
  };
  /** Eleven flowers and the tie. */
  override totalNum = 12;

  override startGame() {
    this.orderDrawing();
    this.giveItemsTo('flowerConnector', 'manSay');
    this.initClickNode();
    this.doorAnim();
    this.play(this.opening());
  }

  *opening() {
    this.playSoundAsync('~knock');
    yield* this.talk(['womanSay', 'level3223.sound2'], ['manSay', 'level3223.sound1']);
    this.hide('noEvent');
  }

  doorAnim() {
    this.pulse('door', 1.2, 0.3);
  }

  // ---------------------------------------------------------------- what has to be found first

  initClickNode() {
    this.onceClick('clothTouchNode', () => this.swap('bud', ['redFlower0', 'redFlowerDrag']));
    this.onceClick('cabinetTouchNode', () => this.open({ show: ['cabinetOpen', 'xiaohuaDrag'] }));
    this.onceClick('wcDoorTouchNode', () => this.open({ hide: ['wcDoor', 'wcDoorTouchNode'], show: ['huaban', 'curtainTouchNode'] }));
    this.onSlide('curtainTouchNode', MovingDir.LEFT, () => {
      this.playSoundAsync('~curtain');
      this.swap(['curtain1', 'curtainTouchNode'], ['curtain2', 'outFlower']);
    });
    this.onceClick('eggClickNode', () => {
      this.playSoundAsync('~sizzle', false, 1, 1);
      this.swap('egg1', 'egg2');
    });
    this.onceClick('phoneClickNode', () => {
      this.swap('phoneOnTable', ['phoneAll', 'phoneFlower', 'zanting']);
      this.unpin('phoneFlower');
    });
  }

  jiandaoEnd(drag: Drag) {
    if (this.droppedOn(drag, 'sofaConnector')) this.play(this.gutTheSofa());
  }

  *gutTheSofa() {
    yield this.snip('jiandao', this.nodeOf('sofaConnector').position, 2);
    this.swap('jiandao', ['sofaOpen', 'mianhua']);
  }

  // ---------------------------------------------------------------- the tie

  /** The last flower, not counted yet, leaves only the question of the string. */
  override actionSpoken(_flower: ActionEntry, seconds: number) {
    if (this.speedNum === this.totalNum - 2) this.after(seconds, () => this.isDecided || this.speak('manSay', 'level3223.added1'));
  }

  tieDragStart = () => this.liftOff('tieDrag', tie);

  tieDragEnd(drag: Drag) {
    const isOnBouquet = this.droppedOn(drag, 'flowerConnector');
    if (isOnBouquet && this.speedNum >= 11) return void this.play(this.checkAll());
    this.putBack('tieDrag', tie);
    if (isOnBouquet) this.subtitle('level3223.sound16');
  }

  /** Not a second too soon. */
  *checkAll() {
    this.decide(true);
    this.hush('manSay');
    this.swap('tieDrag', ['lingdai1', 'lingdai2']);
    this.addProgressNumNode(++this.speedNum);
    this.open({ hide: ['door', 'womanQiaomen'], show: ['doorOpen', 'timen'] });
    this.playSoundAsync('~pound');
    yield 1;
    this.swap('womanOut', 'womanIn');
    yield* this.winAnim();
  }

  *winAnim() {
    this.swap('womanAngry', ['womanHappy', 'romance', 'hearts']);
    this.fadeTo('romance', 255, 0.6);
    this.loop('manSp', 'saved');
    yield this.speak('woman2Say', 'level3223.sound15');
    this.gameVictory();
  }
}
