/*
 * Matches dishes dragged from one pile against a table of targets: rows made by serve count
 * towards ten, while rows made by keep only answer the dish. Some targets are swapped in only once
 * the player opens a hiding place or brings the fire to the burner. A served dish passes through
 * addAndCheck, which leaves a copy on the eater's plate, with moneyIndex picking the dish. One
 * target, huanhuanConnector, loses the game.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import { saidBy } from 'Script/Game/Level/money/saidBy';
import { instantiate } from 'engine';

const serve = saidBy('manSay', 3312);

/** New Year's Eve. The emperor has banned leftovers, and has ten dishes left. His palace has more mouths than he knows. */
@level('LevelRaver33_3312')
export class LevelRaver33_3312 extends LevelUseMoney {
  /**
   * The serve rows end in the numbers 0 to 9 without a repeat, ten in all like totalNum; keep
   * passes -1 instead. Hiding places that are still shut have rows as well, so a dish dropped on
   * the closed screen or window gets a spoken answer.
   */
  override connectors: LevelUseMoneyConnectors[] = [
    serve('dengshenConnector', [], 'sound1', 8),
    serve('people1Connector', ['people1', 'people1Sp'], 'sound2', 0),
    serve('people2Connector', ['people2', 'people2Sp'], 'sound3', 1),
    serve('people3Connector', ['people3', 'people3Sp'], 'sound4', 2),
    serve('catConnecotor', ['cat1', 'cat2'], 'sound5', 3),
    serve('drawConnector', ['', 'draw2'], 'sound6', 4),
    serve('taijianConnector', ['taijian1', 'taijian2'], 'sound7', 5),
    serve('birdConnector', ['bird1', 'bird2'], 'sound8', 6),
    serve('cabinetConnector', ['cabinetAll'], 'sound9', 7),
    serve('people5Connector', ['people5', 'people5Sp'], 'sound10', 9),
    keep('huanhuanConnector', 'sound11', ['huangshangHand1', 'huangshangHand2']),
    keep('emperorConnector', 'sound13'),
    keep('pinfengTouchNode', 'addedScreen'),
    keep('windowClickNode', 'addedWindow'),
    keep('cabinetTouchNode', 'addedCabinet'),
    keep('buTouchNode', 'addedCloth'),
    keep('xiangluConnector', 'addedBurner'),
  ];
  override totalNum = 10;
  override progressNumAll = 10;

  override startGame() {
    this.orderDrawing();
    this.play(this.opening());
    this.initClickNode();
  }

  *opening() {
    this.showMask();
    // The yield holds back the rest until the generator is resumed, so the mask stays up during
    // this line. The woman's line below is not yielded, and the first drag may cut it short.
    yield this.speak('manSay', 'level3312.sound13');
    this.hideMask();
    this.hush('manSay');
    this.speak('womanSay', 'level3312.sound12');
  }

  override dragStartEvent() {
    this.hush('womanSay');
  }

  // ---------------------------------------------------------------- who hides

  initClickNode() {
    this.onSlide('buTouchNode', MovingDir.TOP, () => {
      this.playSoundAsync('~cloth');
      this.swap(['buCloseAll', 'buTouchNode'], ['buOpenAll', 'people5Connector']);
    });
    this.onceClick('pinfengTouchNode', () => {
      this.swap(['pinfengTouchNode', 'lurker'], ['taijianConnector', 'taijian1']);
      this.playSoundAsync('~scrape');
      this.moveBy('pinfeng', 300, 0, 0.5);
      this.fadeTo('pinfeng', 0, 0.5);
    });
    this.onceClick('windowClickNode', () => this.open({ hide: ['windowClose', 'windowClickNode'], show: ['windowOpen', 'birdConnector'] }));
    this.onSlide('cabinetTouchNode', MovingDir.LEFT, () =>
      this.open({ hide: ['cabinetClose', 'cabinetTouchNode'], show: 'cabinetConnector' }),
    );
  }

  fireDragEnd({ location }: Drag) {
    // A release outside the burner's rectangle ends here and leaves the fire, the target and the
    // genie as they were.
    if (!this.checkInRect(location, 'xiangluConnector')) return;
    this.playSoundAsync('~transformation');
    this.swap(['fireDrag', 'hu', 'xiangluConnector'], ['dengshenSp', 'dengshenConnector']);
  }

  // ---------------------------------------------------------------- the dishes

  /** A dish that is carried loses its steam. */
  override moneyOneTouchNodeStart(drag: Drag) {
    super.moneyOneTouchNodeStart(drag);
    this.letSteam(false);
  }

  override moneyOneTouchNodeEnd(drag: Drag) {
    super.moneyOneTouchNodeEnd(drag);
    this.letSteam(true);
  }

  private letSteam(steams: boolean) {
    // When the index points at no dish, the optional chaining gives undefined and nothing is
    // switched.
    const steam = this.moneyAll.children[this.moneyIndex]?.children[0];
    if (steam) steam.active = steams;
  }

  override addAndCheck(row: LevelUseMoneyConnectors) {
    // The copy has to be taken before super runs, while moneyIndex still finds the dish. The
    // plate's name is cut from the row's: people1Connector gives people1Plate, and catConnecotor
    // gives catPlate because the pattern needs no more than Conn.
    this.handOver(row.name.replace(/Conn.*/, 'Plate'));
    super.addAndCheck(row);
    this.addOneNum();
    if (this.oneNum === this.totalNum) this.loop('emperor', 'glad');
  }

  /** The pile destroys what is spent, so the eater gets a copy. */
  private handOver(plate: string) {
    const dish = instantiate(this.moneyAll.children[this.moneyIndex]);
    this.nodeOf(plate).addChild(dish);
    dish.setPosition(0, 0);
  }

  // ---------------------------------------------------------------- who eats

  private burp = () => this.playSoundAsync('~burp');
  /**
   * These fields read burp while the instance is being built, so burp must stay declared above
   * them.
   */
  people1ConnectorEnd = this.burp;
  people2ConnectorEnd = this.burp;
  people3ConnectorEnd = this.burp;
  people5ConnectorEnd = this.burp;
  drawConnectorEnd = this.burp;
  taijianConnectorEnd = this.burp;
  /**
   * Spelled like its row, catConnecotor; rename both or neither.
   */
  catConnecotorEnd = () => this.playSoundAsync('~catMeow');

  dengshenConnectorEnd() {
    this.loop('dengshenSp', 'animation2');
  }

  birdConnectorEnd() {
    this.playSoundAsync('~woodpecker');
    this.after(1.5, () => this.playSoundAsync('~duck'));
  }

  cabinetConnectorEnd() {
    this.show('guoziliSp');
    this.playSoundAsync('~slideWhistleUp');
    const civet = this.nodeOf('guoziliSp');
    // The first animation plays once, and its callback starts piao at the height and tilt where
    // the first one stopped.
    SpineUtils.playCallBack(civet, 'animation', false, () => SpineUtils.play(civet, 'piao'));
  }

  // ---------------------------------------------------------------- the ends

  huanhuanConnectorEnd() {
    // Locked before anything else, so the dish cannot be dragged about during the losing scene.
    this.drag('moneyOneTouchNode').isDrag = false;
    this.decide();
    this.loop('huanhuan', 'sleep');
    this.loop('emperor', 'aghast');
    // Passes the length of sound11, the line that this target's own row names.
    this.gameFail(this.getDuration('level3312.sound11'));
  }

  override gamePass() {
    this.show('endScene');
    this.playSoundAsync('~fireworkBang');
    this.gameVictory(this.speak('manEndSay', 'level3312.sound26'));
  }
}

/** The dish goes back to the pile. */
function keep(name: string, line: string, changeNodes: string[] = []): LevelUseMoneyConnectors {
  return { ...serve(name, changeNodes, line, -1), passEvent: true };
}
