import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';

const sounds = (...numbers: number[]) => numbers.map((number) => `level2035.sound${number}`);

/** A farmer plays emperor with a steamer on his head. Twelve gold ingots make it true. */
@level('LevelRaver20_2035')
export class LevelRaver20_2035 extends LevelUseMoney {
  override isMove = true;
  override isScale = true;
  override isMoveScreen = true;
  override connectors: LevelUseMoneyConnectors[] = [
    { name: 'c11Connector', changeNodes: ['#11_1', '#11_2'], soundName: 'level2035.sound1', answerIndex: 7 },
    { name: 'c7Connector', changeNodes: ['#7_1', '#7_2'], sayNode: 'kingSay', soundName: 'level2035.sound3', answerIndex: 3 },
    { name: 'c8Connector', changeNodes: ['8_1', '#8_2'], sayNode: 'queenSay', soundName: 'level2035.sound4', answerIndex: 4 },
    { name: 'c12Connector', changeNodes: ['#12_1', '#12_2'], soundName: 'level2035.sound5', answerIndex: 8 },
    { name: 'c5Connector', changeNodes: ['#5_1', '#5_2'], soundName: 'level2035.sound7', answerIndex: 2 },
    { name: 'c3Connector', changeNodes: ['#3_1', '#3_2'], soundName: 'level2035.sound8', answerIndex: 1 },
    { name: 'c4Connector', changeNodes: ['#4_1', '#4_2'], soundName: 'level2035.sound9', answerIndex: 10 },
    { name: 'c9Connector', changeNodes: ['#9_1', '#9_2'], soundName: 'level2035.sound10', answerIndex: 5 },
    { name: 'c6Connector', changeNodes: [], soundName: 'level2035.sound11', answerIndex: 9 },
    { name: 'c10Connector', changeNodes: ['#10_1', '#10_2_1'], soundName: 'level2035.sound12', answerIndex: 6 },
    // The house stands behind the family, and the ground lies under everything.
    { name: 'c1Connector', changeNodes: ['#1_1', '#1_2'], soundName: 'level2035.sound2', answerIndex: 0 },
    { name: 'c2Connector', changeNodes: ['#2_1', '#2_2'], soundName: 'level2035.sound6', answerIndex: 11 },
  ];
  override subtitleSpeakers = [
    { figures: ['farmer', 'emperor'], lines: [...sounds(2, 5, 8, 9, 12), 'level2035.added4'] },
    { figures: ['wife', 'empress'], lines: sounds(6, 7, 11) },
    { figures: ['boy', 'prince'], lines: [...sounds(1, 10), 'level2035.added3'] },
  ];
  /** The gold lies on the ground, which takes gold. */
  override leastCarry = 100;

  override onReady() {
    super.onReady();
    this.initSlideEvent();
  }

  override startGame() {
    this.orderDrawing();
    this.play(this.holdCourt());
  }

  private *holdCourt() {
    const ingots = this.nodeOf('moneyOneTouchNode').children.length;
    yield this.speak('kingSay', 'level2035.added1');
    if (this.moneyIndex === ingots - 1) this.speak('queenSay', 'level2035.added2');
  }

  // ---------------------------------------------------------------- the outhouse

  initSlideEvent() {
    this.onSlide('#doorClose', MovingDir.LEFT, () => {
      this.playSoundAsync('~cabinetOpen');
      this.swap('#doorClose', ['#doorOpen', '4', 'c4Connector']);
    });
  }

  override moneyOneTouchNodeEnd(drag: Drag) {
    if (!this.isShown('4') && this.checkInRect(drag.location, 'c4Connector')) this.subtitle('level2035.added3');
    else if (this.isShown('#2_2') && this.checkInRect(drag.location, 'ministers')) this.subtitle('level2035.added4');
    else this.pay(drag);
  }

  /** Nobody thinks of paying twice for a garden: gold that is left over and refused is told what it lacks. */
  private pay(drag: Drag) {
    const isLast = this.moneyIndex === 0;
    super.moneyOneTouchNodeEnd(drag);
    if (isLast && this.moneyIndex === 0 && this.isShown('c6Connector')) this.subtitle('level2035.sound7');
  }

  /** If the door has been opened, the inside lies over it. */
  c3ConnectorEnd() {
    this.show(['#doorClose', 'closedLacquer', 'openLacquer']);
  }

  /** With nothing left to buy inside, the whole shed takes the gold and not just its roof. */
  c4ConnectorEnd() {
    this.nodeOf('c3Connector').height += this.nodeOf('c4Connector').height;
  }

  // ---------------------------------------------------------------- the garden

  c5ConnectorEnd() {
    this.show(['#barrier', 'c6Connector']);
  }

  c6ConnectorEnd() {
    this.show('6');
  }

  // ---------------------------------------------------------------- the coronation

  override allSpent() {
    this.swap('tray', ['fireworks', 'chancellor']);
    this.playSoundAsync('~fireworkBang');
    this.loop(['emperor', 'empress', 'prince'], 'party');
  }

  /** As much of the palace as the screen can hold. */
  override stepBack() {
    const { bg } = this;
    const screen = bg.parent ?? bg;
    return this.glide(bg, 0.8, { x: 0, y: 0, scale: Math.max(screen.width / bg.width, screen.height / bg.height) });
  }
}
