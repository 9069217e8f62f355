import { grouped } from 'Script/Core/I18n/grouped';
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { ActionUtils } from 'Script/Core/Utils/ActionUtils';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';
import type { Node, Playing, Story } from 'engine';

const million = 1_000_000;
const pileTaps = ['lightMoneyClickNode', 'windowMoneyClickNode'];
/** How large the pile is with the money of both. */
const doublePile = 1.4;

/** A tap takes it, and he has his own idea of how it got there. */
const stash = (tipIndex: number, tap: string, money: string[] = [], showNodeArr?: string[]): ActionEntry => ({
  tipIndex,
  tap,
  hideNodeArr: [tap, ...money],
  showNodeArr,
  soundName: `level3224.sound${5 + tipIndex}`,
  sayName: 'manSay',
});

/** Granny hasn't a penny. Only notes. */
@level('LevelRaver32_3224')
export class LevelRaver32_3224 extends LevelActionTable {
  override actionConfig: Record<string, ActionEntry> = {
    dog: stash(0, 'dogMoneyClickNode', ['dogMoney']),
    tv: stash(1, 'tvMoneyClickNode', ['tvMoney']),
    wall: stash(2, 'wallMoneyClickNode', ['wallMoney']),
    quilt: stash(3, 'beiziMoneyClickNode', ['grandmaMoney1', 'grandmaMoney2', 'grandmaMoney3'], ['grandmaClothTouchNode']),
    toilet: stash(4, 'mtMoneyClickNode', ['mtMoney', 'wetNote']),
    cupboard: stash(5, 'cabinetMoneyClickNode', ['cabinetMoney']),
    lamp: stash(6, 'lightMoneyClickNode'),
    window: stash(7, 'windowMoneyClickNode'),
    washing: stash(8, 'xyjMoneyClickNode', ['xiyiji3'], ['xiyiji4']),
    cardigan: stash(9, 'grandmaClothMoneyClickNode', ['grandmaCloth']),
  };
  override actionMax = 10;
  /** His last question is short, and her answer is worth a look. */
  override endDelay = 1;

  /** The money found so far. */
  speedNum = 0;
  private opening: Playing | undefined;

  override startGame() {
    this.orderDrawing();
    this.addNumAnim(0, 0);
    this.opening = this.play(this.talk(['manSay', 'level3224.sound2'], ['womanSay', 'level3224.sound1']));
    this.initClickNode();
  }

  initClickNode() {
    this.bindActions();
    this.reveals('dogTouchNode', () => this.shooDog());
    this.reveals('tvTouchNode', () => this.pushTv());
    this.reveals('beiziTouchNode', () => this.liftQuilt());
    this.reveals('doorTouchNode', () => {
      this.open({ hide: 'door' });
      this.yieldsToTaps('matongConnector', 'matongSai0', 0, 16);
    });
    this.reveals('cabinetClickNode', () => this.open({ hide: 'cabinet', show: ['cabinetOpen', 'cabinetMoneyClickNode'] }));
    this.reveals('lighTouchNode', () => this.tipLamp());
    this.reveals('windowClickNode', () => this.openWindow());
    this.reveals('xyjClickNode', () => this.launder());
    this.onSlide('grandmaClothTouchNode', MovingDir.TOP, () => {
      this.playSoundAsync('~cloth');
      this.swap(['grandmaClothTouchNode', 'cardigan'], ['grandmaCloth', 'grandmaClothMoneyClickNode']);
    });
    this.onTapOrPull('cardigan', () => this.isShown('beiziMoneyClickNode') && this.speak('womanSay', 'level3224.addedBedFirst'), false);
    // Everything else opens by a tap: here the cardigan rides up a little, or the tool stirs.
    this.yieldsToTaps('grandmaClothTouchNode', 'cardigan', 0, 16);
    this.yieldsToTaps('wallConnector', 'swing', 0, 16);
  }

  /** The notes under her hem look as if a tap took them. */
  protected override fallsShort(area: Node, event: Drag, direction?: MovingDir) {
    super.fallsShort(area, event, direction);
    if (area.name === 'grandmaClothTouchNode') this.speak('womanSay', 'level3224.addedCardigan');
  }

  /** One tap; then it is out of the way of the money. */
  private reveals(tap: string, deed: (() => Story) | (() => void)) {
    this.onceClick(tap, () => {
      this.hide(tap);
      const story = deed();
      if (story) this.play(story);
    });
  }

  // ---------------------------------------------------------------- where it lies

  *shooDog() {
    this.playSoundAsync('~puppy');
    yield this.moveBy('dog', 50, 0, 0.2);
    this.show('dogMoneyClickNode');
  }

  *pushTv() {
    this.playSoundAsync('~scrape');
    yield this.moveBy('tv', 80, 0, 0.2);
    this.show('tvMoneyClickNode');
  }

  liftQuilt() {
    this.moveBy('beizi', 0, 50, 0.2);
    this.fadeTo('beizi', 0, 0.2);
    this.show('beiziMoneyClickNode');
  }

  *tipLamp() {
    this.swap('lightTop', 'lightDown');
    this.playSoundAsync('~jingle');
    yield* this.rain('lightMoneyRain', 'lightMoneyClickNode');
  }

  *openWindow() {
    this.open({ show: 'windowOpen', hide: 'windowClose' });
    this.playSoundAsync('~wind');
    yield* this.rain('windowMoneyRain', 'windowMoneyClickNode');
  }

  private *rain(notes: string, moneyTap: string) {
    this.showMask();
    this.show(notes);
    yield 1;
    if (this.isShown('qianDui')) yield this.scaleTo('qianDui', doublePile, 0.5);
    else yield this.fadeIn('qianDui');
    this.hide(notes);
    yield 0.5;
    this.hideMask();
    this.show(moneyTap);
  }

  *launder() {
    this.playSoundAsync('~washingMachine');
    yield* this.turnThrough('xiyiji1', [10, -10], 0.1, 10);
    this.nodeOf('xiyiji1').opacity = 0;
    this.show('xiyiji2');
    yield 0.5;
    this.swap('xiyiji2', ['xiyiji3', 'xyjMoneyClickNode']);
  }

  // ---------------------------------------------------------------- tools

  chuiziEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'wallConnector')) return;
    this.pin('chuizi');
    this.hide('wallConnector');
    const broken = () => this.swap(['chuizi', 'crack'], ['wallMoney', 'wallOpen', 'wallMoneyClickNode']);
    ActionUtils.hummerAnimation(this.nodeOf('chuizi').children[0], -40, 40, 0, broken, 3);
  }

  matongSaiStart = () => this.liftOff('matongSai', 'matongSai0');

  matongSaiEnd(drag: Drag) {
    if (this.droppedOn(drag, 'matongConnector')) this.play(this.plunge());
    else this.putBack('matongSai', 'matongSai0');
  }

  /** A door that is still shut flies open, so that one sees the work. */
  *plunge() {
    this.swap(['matongSai', 'door', 'doorTouchNode'], 'matongSai1');
    this.playSoundAsync('~bubbles', false, 1, 1.5);
    yield* this.jiggle('matongSai1', 0, 50, 3);
    this.swap('matongSai1', ['mtWater', 'mtMoneyClickNode']);
    this.matongWaterAnim();
  }

  matongWaterAnim() {
    this.toAndFro('mtWater', { scaleY: 1.2 }, { scaleY: 1 }, 0.3);
  }

  // ---------------------------------------------------------------- counting it

  /** Each find is another wad of her throne. */
  override countAction(entry: ActionEntry) {
    super.countAction(entry);
    this.opening?.stop();
    this.speaker('womanSay').hush();
    this.addNumAnim(this.speedNum, this.speedNum + 10 * million);
    this.speedNum += 10 * million;
    this.show(`wad${this.actionNum}`);
    // The lamp and the window fill the same pile.
    if (!pileTaps.some((tap) => this.isShown(tap))) this.hide('qianDui');
    else if (pileTaps.includes(entry.tap ?? '')) this.scaleTo('qianDui', 1, 0.2);
    if (this.actionNum < this.actionMax) this.loop('grandmaSp', this.actionNum % 2 ? 'whistling' : 'caught');
    else this.ownUp();
  }

  /** A million at a time. */
  addNumAnim(from: number, to: number) {
    this.rollNumber('oneNum', from / million, to / million, 0.9, (millions) => grouped(millions * million));
  }

  /** It was all for the girl anyway. */
  ownUp() {
    this.loop('grandmaSp', 'rich');
    this.loop('manSp', 'stunned');
    this.swap('girlWaiting', ['girlCheering', 'grandmaSp.shades', 'bling', 'fortune', 'gold', 'lastRain']);
    this.playSoundAsync('~jingle');
  }
}
