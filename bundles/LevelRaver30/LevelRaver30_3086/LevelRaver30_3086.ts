/*
 * Runs a level in which bank notes dropped on thirteen spots turn a snowed-in cottage into a
 * beach. The connectors table says which nodes change at a spot, and the methods ending in End add
 * what the table does not hold, such as stopping the wind. Two spots open late: sliding the door
 * lets the man in, and sliding the cabinet uncovers the bill. The bill has to be read before it
 * takes a note; if one was already held out to it, payBill settles the row without a further drop.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';

const wind = '~wind';

/** The snow is up to the eaves, and Granny hides a prescription for sunshine. Thirteen bank notes fetch the beach indoors. */
@level('LevelRaver30_3086')
export class LevelRaver30_3086 extends LevelUseMoney {
  /**
   * The answer indexes 0 to 12 occur once each, one for each note. They are not in the order of
   * the rows: the wall, which is last, has 4. Granny's own row has none, because money given to
   * her is no answer.
   */
  override connectors: LevelUseMoneyConnectors[] = [
    { name: 'grandpaConnector', changeNodes: ['#grandpa1', '#grandpa2'], answerIndex: 0 },
    { name: 'childConnector', changeNodes: ['child1', '#child2'], answerIndex: 1 },
    { name: 'grandmaConnector', changeNodes: [], sayNode: 'grandma', soundName: 'level3086.sound1', passEvent: true },
    { name: 'bedConnector', changeNodes: ['#bed1', '#bed2'], answerIndex: 2 },
    { name: 'hotPotConnector', changeNodes: ['hotPot1', '#hotPot2'], answerIndex: 3 },
    { name: 'windowConnector', changeNodes: ['window1', '#window2'], answerIndex: 5 },
    { name: 'doorConnector', changeNodes: ['door1', 'door2'], answerIndex: 6 },
    { name: 'manConnector', changeNodes: ['man'], answerIndex: 7 },
    { name: 'cabinetConnector', changeNodes: ['#paper', 'grandma2', 'grandma', '', 'grandma1'], answerIndex: 8 },
    { name: 'phoneConnector', changeNodes: ['#phone1', '#phone2'], answerIndex: 9 },
    { name: 'tableConnector', changeNodes: ['#table1', '#table2'], answerIndex: 10 },
    { name: 'fanConnector', changeNodes: ['#fan1', '#fan2'], answerIndex: 11 },
    { name: 'photoConnector', changeNodes: ['#photo1', 'woman'], sayNode: 'woman', soundName: 'level3086.sound2', answerIndex: 12 },
    { name: 'wallConnector', changeNodes: ['#wall1', '#wall2', 'snowAll'], answerIndex: 4 },
  ];
  override closingLine = { sayNode: 'grandpaSay', soundName: 'level3086.added3' };
  override isMove = true;
  /** How many of door and window are mended. */
  stopWindCount = 0;

  override startGame() {
    this.orderDrawing();
    this.playSound(wind, true, 0.4);
    this.speak('grandpaSay', 'level3086.added1');
  }

  override onReady() {
    super.onReady();
    this.startAnim();
    this.initDoorTouch();
    this.initCabinetTouch();
  }

  startAnim() {
    for (const name of ['grandma1', '#grandpa1', '#child1']) this.swing(name, 1, 0.1);
    for (const name of ['#door1', '#windowLeft', '#windowRight']) this.toAndFro(name, { scaleX: 0.9 }, { scaleX: 1 }, 0.2);
    this.keepTurning('blades', 0.4);
    this.keepFalling('snow1', 700, 220);
    // A quarter of a second's delay keeps the two layers of snow from falling in step.
    this.after(0.25, () => this.keepFalling('snow2', 700, 220));
  }

  /**
   * The first match wins, and what matches none of the four goes on to the base class. The check
   * at the end stands outside that chain and runs after it. It depends on cabinetConnector, which
   * is shown when the bill has been read and hidden when it is paid.
   */
  override moneyOneTouchNodeEnd(drag: Drag) {
    if (this.droppedOn(drag, 'cabinetTouchNode')) this.play(this.rattleDrawer());
    else if (this.droppedOn(drag, 'paperClickNode')) this.openPapaeClick(true);
    else if (this.droppedOn(drag, 'snowMum')) this.speak('grandpaSay', 'level3086.added2');
    else if (this.isShown('#wall1') && this.droppedOn(drag, 'roof')) this.speak('grandpaSay', 'level3086.added4');
    else super.moneyOneTouchNodeEnd(drag);
    // She still denies it; the bill that has been read does not.
    if (this.isShown('cabinetConnector') && this.droppedOn(drag, 'grandmaConnector')) this.play(this.jiggle('#paper', 0, 26, 3));
  }

  /**
   * payBill comes through here as well, so the bill sparkles like the other spots.
   */
  override addAndCheck(row: LevelUseMoneyConnectors) {
    super.addAndCheck(row);
    this.playSoundAsync('~sparkle');
  }

  override allSpent() {
    this.playSoundAsync('~sea');
    this.swap('coldFox', ['summer', 'sunbathers']);
    this.loop(['beachGrandpa', 'beachGrandma', 'beachChild', 'daughter'], 'party');
  }

  photoConnectorEnd = () => this.swap('snowMum', ['homecoming', 'newPhoto']);

  // ---------------------------------------------------------------- the wind, and who waits in it

  windowConnectorEnd() {
    this.hide(['windAnim1', 'windAnim2']);
    this.stopWindAudioEvent();
  }

  doorConnectorEnd() {
    this.swap('windAnim3', 'doorTouchNode');
    this.stopWindAudioEvent();
    // The door can be slid open within these 0.8 seconds, so the knock is heard only if it is
    // still closed.
    this.after(0.8, () => this.isShown('#door2Close') && this.playSoundAsync('~knock'));
  }

  stopWindAudioEvent() {
    this.playSoundAsync('~doorBang');
    // Window and door can be mended in either order. The first brings the count to 1 and the wind
    // blows on; the second stops it.
    if (++this.stopWindCount === 2) this.stopAudio(wind);
  }

  initDoorTouch() {
    this.onSlide('doorTouchNode', MovingDir.LEFT, () => this.play(this.letCollectorIn()));
  }

  *letCollectorIn() {
    this.open({ hide: ['#door2Close', 'doorTouchNode'], show: ['#door2Open', 'manConnector', 'man'] });
    yield this.fadeTo('man', 255, 0.5);
    // His connector is already shown during the half-second fade, so he may have been paid and be
    // gone by now.
    if (this.isShown('man')) this.speak('manSay', 'level3086.sound4');
  }

  /** It is warmer here than at his office. */
  manConnectorEnd() {
    this.hush('manSay');
    this.show('waiter');
  }

  // ---------------------------------------------------------------- Granny's secret

  initCabinetTouch() {
    this.onSlide('cabinetTouchNode', MovingDir.LEFT, () => {
      this.open({ hide: ['#cabinetClose', 'cabinetTouchNode'], show: ['#cabinetOpen', '#paper', 'paperClickNode'] });
      this.onceClick('paperClickNode', () => this.openPapaeClick());
    });
  }

  /** Money does not open it, but shows which way it goes. */
  private *rattleDrawer() {
    this.playSoundAsync('~knock');
    // Four moves of 0.12 seconds, the last of them back to 0, so the drawer ends where it began.
    for (const x of [-40, 0, -40, 0]) yield this.moveTo('#cabinetClose', x, 0, 0.12);
  }

  /** Money that was held out to it, small or large, pays it as soon as it has been read. */
  private openPapaeClick(isOffered = false) {
    this.onceClick('paperDetailNode', (event) => {
      this.swap('paperDetailNode', 'cabinetConnector');
      // While the bill lies open, a drag from the stack to the bill arrives here as a touch on the
      // open paper. Where it started and where it ended tell it from a plain tap.
      const isBrought = this.checkInRect(event.startLocation, 'moneyOneTouchNode') && this.checkInRect(event.location, 'bill');
      if (isOffered || isBrought) this.payBill();
    });
    this.deafAtFirst('paperDetailNode');
    this.swap('paperClickNode', 'paperDetailNode');
  }

  /**
   * Does by hand what a drop on the connector would otherwise set off: change the nodes, run the
   * End method, hide the connector, record the step, then count the note. The row is found by
   * name, so renaming cabinetConnector in the table breaks this.
   */
  private payBill() {
    const bill = this.connectors.find(({ name }) => name === 'cabinetConnector')!;
    this.changNodeByName(bill.changeNodes);
    this.cabinetConnectorEnd();
    this.hide(bill.name);
    GameData.pushStepTips(bill.answerIndex!);
    this.addAndCheck(bill);
  }

  /**
   * Granny's connector goes too, so from here on she is no longer a target for money.
   */
  cabinetConnectorEnd() {
    this.swap('grandmaConnector', 'medicine');
  }
}
