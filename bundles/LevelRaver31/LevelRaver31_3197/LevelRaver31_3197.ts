import { LevelDoorLast } from 'Script/Game/Level/money/LevelDoorLast';
import { type Drag, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import { saidBy } from 'Script/Game/Level/money/saidBy';

const buy = saidBy('womanSay', 3197);

/** Her ex has come to see how badly she is doing. He can wait outside until she has spent her savings. */
@level('LevelRaver31_3197')
export class LevelRaver31_3197 extends LevelDoorLast {
  /** What lies in or before something else comes first: the scrap before its cabinet, and everything before floor and wall. */
  override connectors: LevelUseMoneyConnectors[] = [
    buy('womanConnector', ['woman1', 'woman2'], 'sound1', 0),
    buy('sofaConnector', ['sofa1', 'sofa2'], 'sound2', 1),
    buy('foodConnector', ['food1', 'food2', 'table1', 'table2'], 'sound3', 2),
    buy('windowConnector', ['window1', 'window2'], 'sound6', 5),
    buy('carConnector', ['car1', 'car2', 'out1', 'out2', 'doorway', 'gardenDoorway'], 'sound7', 6),
    buy('wcConnector', ['wc1', 'wc2'], 'sound8', 7),
    buy('tongConnector', ['tong1', 'tong2'], 'sound9', 8),
    buy('feipingConnector', ['feiping1', 'feiping2'], 'sound11', 10),
    buy('cabinetConnector', ['cabinet1', 'cabinet3', 'tv1', 'tv2'], 'sound10', 9),
    { name: 'doorConnector', changeNodes: ['door1', 'door2'], answerIndex: 11 },
    buy('landConnector', ['land1', 'land2'], 'sound4', 3),
    buy('wallConnector', ['wall1', 'wall2'], 'sound5', 4),
    // His photo is the last old thing in the house, and stays a dartboard.
    { ...buy('photoConnector', [], 'addedPhoto', -1), passEvent: true },
  ];
  /** The money lies on the floor. */
  override leastCarry = 80;
  /** His blows are heard once she has had her say. */
  private isRamming = false;

  override startGame() {
    this.skeleton('doorSp1').setCompleteListener(() => {
      if (this.isRamming) this.playSoundAsync('~pound', false, 0.7);
    });
    this.after(this.subtitle('level3197.addedOpening'), () => this.beforeAll());
  }

  beforeAll() {
    if (this.isDecided) return;
    this.speak('manSay', 'level3197.sound13');
    this.isRamming = true;
    this.initClickNode();
  }

  initClickNode() {
    this.onceClick('cabinetTouchNode', () => this.openCabinet());
  }

  openCabinet() {
    this.open({
      hide: ['cabinetTouchNode', 'cabinet1Close', 'cabinet3Close'],
      show: ['cabinet1Open', 'cabinet3Open', 'feipingConnector', 'feiping1'],
    });
  }

  /** Money for a new cabinet that is shut opens it: the junk inside is what still wants some. */
  override moneyOneTouchNodeEnd(drag: Drag) {
    const isNew = !this.nodeOf('cabinetConnector').active;
    if (isNew && this.droppedOn(drag, 'cabinetTouchNode')) this.openCabinet();
    else super.moneyOneTouchNodeEnd(drag);
  }

  womanConnectorEnd() {
    this.speaker('womanSay').sayNode = this.nodeOf('woman2Mouth');
  }

  // ---------------------------------------------------------------- the visit

  doorConnectorEnd() {
    this.letIn(this.visit());
  }

  *visit() {
    // Gold does not give way.
    this.loop('manSp', 'animation');
    this.playSoundAsync('~clang');
    yield this.speak('womanSay', 'level3197.sound17');

    this.open({ hide: ['door2', 'manZhuang', 'outWomanSp'], show: ['openDoor2', 'outWomanStop', 'manSmell'] });
    this.nodeOf('manSmell').x -= 200;
    yield this.moveBy('manSmell', 200, 0, 0.5);
    yield* this.isWon ? this.beg() : this.mock();
  }

  *mock() {
    this.hide('scent');
    this.loop('sniffer', 'mock');
    yield this.speak('man3Say', 'level3197.sound14');
    this.gameFail();
  }

  *beg() {
    this.swap('manSmell', ['manCry', 'glory']);
    this.playSoundAsync('~thump');
    this.loop('outWomanStop', 'smitten');
    yield this.speak('man2Say', 'level3197.sound16');

    // His bubble would hide the beginning of her answer.
    this.hush('man2Say');
    const seconds = this.speak('womanSay', 'level3197.sound15');
    this.after(0.6, () => {
      this.playSoundAsync('~scrape');
      this.moveBy('manCry', -200, 36, 0.6);
    });
    yield seconds;
    this.open({ hide: 'openDoor2', show: 'door2' });
    this.gameVictory();
  }
}
