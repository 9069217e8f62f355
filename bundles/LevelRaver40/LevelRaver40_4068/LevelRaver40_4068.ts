import { t } from 'Script/Core/I18n/translate';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { type ActionEntry, type Drag, LevelActionTable, LevelValueMeter, level } from 'Script/Game/Level';
import { tween } from 'engine';
import { atTheRescue } from './rescue';
import { suitNames } from './wardrobe';

/** Further than this from its place, a thing is off the cliff. */
const overTheEdge = 100;

/** Whatever is thrown lands with the goat, and what lay under it can be taken next. */
const thrown = (item: string, still: string[], next?: string): ActionEntry => ({
  item,
  still,
  showNodeArr: [`${item}Below`, ...(next ? [next] : [])],
});
const friend = (reduceNum: number, line: string, tipIndex = -1) => ({
  reduceNum,
  soundName: `level4068.${line}`,
  sayName: 'bestieSay',
  tipIndex,
});
const heir = (reduceNum: number, line: string, tipIndex = -1) => ({ ...friend(reduceNum, line, tipIndex), sayName: 'manSay' });
const suit = (i: number) =>
  thrown(
    suitNames[i],
    ['body', 'down', 'up'].map((part) => `${suitNames[i]}_${part}`),
    suitNames[i + 1],
  );
const trousers = (n: number) => thrown(`kuzi${n}`, [`kuzi${n}_worn`], n < 5 ? `kuzi${n + 1}` : undefined);

/** She has a man on each arm, and both swear that they packed light. */
@level('LevelRaver40_4068')
export class LevelRaver40_4068 extends LevelActionTable {
  override actionConfig: Record<string, ActionEntry> = {
    shoe: { ...friend(100, 'sound3', 0), tap: 'shoesTouch', hideNodeArr: ['#r1-5'] },
    suit: { ...friend(504, 'sound4', 1), ...thrown('coat', ['coatBestie']) },
    trousersSuit1: { ...friend(100, 'sound25'), ...trousers(1) },
    trousersSuit2: { ...friend(100, 'addedThermals'), ...trousers(2) },
    trousersSuit3: { ...friend(100, 'addedOffice'), ...trousers(3) },
    trousersSuit4: { ...friend(100, 'addedHired'), ...trousers(4) },
    trousersSuit5: { ...friend(100, 'addedLast', 2), ...trousers(5) },
    girlClothes: { ...friend(520, 'sound7', 3), tap: 'bagTouch', showNodeArr: ['bagGoods', 'bag'] },
    bag: { ...friend(200, 'sound8', 4), ...thrown('bag', ['#r1-9']) },
    loveNecklace: { ...friend(100, 'sound9', 5), item: 'necklace', showNodeArr: ['necklaceBelow'] },

    goldNecklace: { ...heir(250, 'sound10', 6), ...thrown('gold', ['goldMan']) },
    sunglasses: {
      ...heir(1000, 'sound11', 7),
      sayName: undefined,
      tap: 'sunglassesTouch',
      showNodeArr: ['sweetHead'],
      hideNodeArr: ['coolHead'],
    },
    overcoat: { ...heir(156, 'sound12', 8), ...thrown('overcoat', ['overcoatMan1', 'overcoatMan2', 'overcoatMan3'], 'doctor') },
    doctor: { ...heir(144, 'sound13', 9), ...thrown('doctor', ['#r3-3'], 'redCloth') },
    redSuit: { ...heir(200, 'sound18'), ...suit(0) },
    orangeSuit: { ...heir(200, 'addedOrange'), ...suit(1) },
    yellowSuit: { ...heir(200, 'addedYellow'), ...suit(2) },
    greenSuit: { ...heir(200, 'addedGreen'), ...suit(3) },
    cyanSuit: { ...heir(200, 'addedCyan'), ...suit(4) },
    blueSuit: { ...heir(200, 'addedBlue'), ...suit(5) },
    purpleSuit: { ...heir(200, 'sound24', 10), ...suit(6) },
    phone: {
      ...heir(86, 'sound14', 11),
      item: 'phone',
      still: 'phoneMan',
      to: 'phoneConnector',
      showNodeArr: ['armNode2'],
      hideNodeArr: ['armNode1'],
    },
    losePhone: { ...heir(43, 'sound15'), warns: true },
  };
  /** All of them together just reach the goal; without the call for help they don't. */
  override actionMax = 22;
  override meter = new LevelValueMeter(this, {
    start: 5200,
    goal: 240,
    label: 'textNumLabel',
    unit: (weight) => weight + t('level4068.sound33'),
  });

  override startGame() {
    this.orderDrawing();
    this.bindActions();
    this.play(this.plead());
    this.onDoubleClick('pocketBestieTouch', () => this.findNecklace());
    this.yieldsToTaps('pocketBestieTouch', 'chainEnd', 0, 14);
    // The end of the chain hangs out, and asks to be pulled.
    const pocket = this.nodeOf('pocketBestieTouch');
    pocket.on('touchcancel', ({ isInterrupted }) => isInterrupted || this.findNecklace(), pocket);
    this.onceClick('pocketManTouch', () => this.showPhoto());
    this.onTapOrPull('photoTouch', () => this.heirSays('addedPhoto'), false);
    this.onTapOrPull('trousersTouch', () => this.heirSays('addedTrousers'), false);
    this.onTapOrPull('heirShoesTouch', () => this.heirSays('addedShoes'), false);
    this.onTapOrPull('socksTouch', () => this.answer('bestieSay', 'addedSocks'), false);
    this.bob('#r2-1', 2, 0.1);
    this.swing('bestieNode', 1, 1);
    this.toAndFro('manNode', { angle: 0 }, { angle: -2 }, 1);
  }

  private *plead() {
    yield this.speak('manSay', 'level4068.sound31');
    if (this.actionNum) return;
    this.hush('manSay');
    this.speak('bestieSay', 'level4068.sound30');
  }

  private findNecklace() {
    if (this.isShown('chainEnd')) this.swap('chainEnd', 'necklace');
  }

  private showPhoto() {
    this.swap('#r3-12', ['photo', 'photoTouch']);
    this.heirSays('sound17');
  }

  private heirSays(line: string) {
    this.answer('manSay', line);
  }

  private answer(speaker: string, line: string) {
    if (this.isDecided) return;
    this.giveWayTo(speaker);
    this.speak(speaker, `level4068.${line}`);
  }

  /** Their bubbles would overlap. */
  private giveWayTo(speaker?: string) {
    for (const man of ['bestieSay', 'manSay']) if (man !== speaker) this.speaker(man).hush();
    if (speaker) this.hide('subtitle');
  }

  // ---------------------------------------------------------------- off the cliff

  override droppedElsewhere(drag: Drag, action: string) {
    const thing = drag.currentTarget;
    const home = this.drag(thing).initPos;
    const isPhone = action === 'phone';
    // Its button asks to be tapped.
    if (isPhone && isSlip(drag)) {
      this.hide(thing);
      this.act(action);
      return true;
    }
    // The phone is only lost downwards: one that misses his ear comes back.
    const distance = isPhone ? home.y - thing.y : Math.hypot(thing.x - home.x, thing.y - home.y);
    if (distance <= overTheEdge) return false;
    const seconds = this.loseTween(thing.name);
    if (isPhone) this.actionFinish('losePhone');
    else {
      this.actionBegin(action);
      this.after(seconds, () => this.actionFinish(action));
    }
    return true;
  }

  private loseTween(thing: string) {
    this.playSoundAsync('~whoosh');
    this.pin(thing);
    this.after(0.5, () => this.hide(thing));
    return this.glide(thing, 0.5, { scale: 0, angle: 720 });
  }

  override actionSpoken(entry: ActionEntry) {
    this.giveWayTo(entry.sayName);
    if (this.actionNum === this.actionMax / 2) this.swap('strainedHead', 'easedHead');
    const { shoe, girlClothes, sunglasses } = this.actionConfig;
    if (entry === shoe) this.dropInsoles();
    if (entry === girlClothes) this.unpack();
    if (entry === sunglasses) this.play(this.dropSunglasses());
  }

  private dropInsoles() {
    this.show('insoleNode');
    for (const [i, insole] of this.nodeOf('insoleNode').children.entries()) {
      tween(insole)
        .delay(0.1 * i)
        .to(0.2, { y: -100 })
        .to(0.4, { y: -260, opacity: 0 })
        .start();
    }
  }

  private unpack() {
    for (const [i, garment] of this.nodeOf('bagGoods').children.entries()) {
      tween(garment)
        .delay(0.3 * i)
        .call(() => this.hide(this.nodeOf('bagGoodsBestie').children[i]))
        .set({ opacity: 255 })
        .to(0.5, { y: -350 })
        .to(0.3, { y: -560, opacity: 0 })
        .start();
    }
  }

  private *dropSunglasses() {
    yield this.moveBy('sunglasses', 0, -100, 0.2);
    yield this.fadeTo('sunglasses', 0, 0.2);
    this.show('sunglassesBelow');
  }

  // ---------------------------------------------------------------- how it ends

  protected override isWinning() {
    return !this.isDone('losePhone');
  }

  override allActionsDone() {
    // Her bubble takes its place.
    this.hide('meter');
    this.play(this.meter.isReached ? this.rescue() : this.letGo());
  }

  private *rescue() {
    this.swap(['girlSpine', 'friendsHead'], ['girlNode', 'relievedHead']);
    for (const [name, [x, y]] of Object.entries(atTheRescue)) this.moveBy(name, x, y, 0.5);
    this.gameVictory(this.speak('girlSay', 'level4068.sound35') + 0.5);
    yield this.glide(this.bg, 0.5, { y: -72 });
    this.playSoundAsync('~helicopter');
    this.nodeOf('helicopter').scale = 0;
    this.show('helicopter');
    this.scaleTo('helicopter', 1, 2);
  }

  private *letGo() {
    this.swap('easedHead', 'strainedHead');
    // The doctor floats down, clear of her bubble.
    this.moveBy('doctorBelow', 0, -130, 0.4);
    yield this.speak('girlSneezes', 'level4068.sound36');
    this.playSoundAsync('~slideWhistleDown');
    for (const man of ['bestieAll', 'manAll']) tween(this.nodeOf(man)).by(0.2, { y: -300 }).to(0.5, { angle: 1080, scale: 0 }).start();
    this.after(0.6, () => this.swap('strainedHead', ['easedHead', 'softLanding']));
    this.gameFail(1);
  }
}
