import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';

/** She is off to the comic convention as a nine-tailed fox. Her tails lie all over the flat. */
@level('LevelRaver40_4098')
export class LevelRaver40_4098 extends LevelActionTable {
  /** What she makes of each thing: her line, the tail that appears, the hint that is done with. */
  override actionConfig: Record<string, ActionEntry> = {
    Cat: { item: 'cat', soundName: 'level4098.sound3', showNodeArr: ['#w3'], tipIndex: 0 },
    Durian: { item: 'durian', soundName: 'level4098.sound4', showNodeArr: ['#w5'], tipIndex: 1 },
    Flower: { item: 'flower', soundName: 'level4098.sound6', showNodeArr: ['#w2'], tipIndex: 2 },
    TShirt: { item: 'tShirt', soundName: 'level4098.sound1', showNodeArr: ['#w9'], tipIndex: 3 },
    Eggplant: { item: 'eggplant', soundName: 'level4098.sound7', showNodeArr: ['#w6'], tipIndex: 4 },
    Toilet: { item: 'toilet', soundName: 'level4098.sound9', showNodeArr: ['#w7'], tipIndex: 5 },
    Tablecloth: { item: 'tablecloth', soundName: 'level4098.sound8', showNodeArr: ['#W1'], tipIndex: 6 },
    ArmpitHair: { item: 'armpitHair', soundName: 'level4098.sound2', showNodeArr: ['#w8'], tipIndex: 7 },
    Wicker: { item: 'wicker', soundName: 'level4098.sound5', showNodeArr: ['#w4'], tipIndex: 8 },
    Cosmetic: { item: 'cosmetic', soundName: 'level4098.sound10', showNodeArr: ['#zhuang', '#zhuang-1'], tipIndex: 9 },
  };
  override actionMax = 10;
  override totalNum = 11; // the ten things and the dog
  override goesOn = true;

  override startGame() {
    this.orderDrawing();
    // Folded, they leave free what is still to be found.
    this.nodeOf('tails').scaleX = 0.74;
    this.speak('girlSay', 'level4098.sound11');
    this.onceClick('iceboxTouch', () => this.open({ show: ['#m3', 'eggplant'] }));
    this.onceClick('wcDoor', () => this.open({ hide: 'wcDoor' }));
    this.giveItemsTo('girlConnector', 'girlSay');
  }

  /** She has stopped begging, and is proud of the worst ideas. */
  override actionSpoken({ item = '' }: ActionEntry) {
    this.loop('herself', ['tShirt', 'durian', 'toilet', 'armpitHair'].includes(item) ? 'smug' : 'glad');
  }

  /** Only the dog is left to turn to. */
  override allActionsDone() {
    this.show('dogConnector');
  }

  // ---------------------------------------------------------------- the man next door

  // He wears the T-shirt, on the toilet and off it.
  tShirtStart = () => this.liftOff('tShirt', ['manTShirt_1', 'manTShirt_2']);
  tShirtMissed = () => this.putBack('tShirt', ['manTShirt_1', 'manTShirt_2']);

  /** Whoever now pulls at him gets what he sits on. */
  tShirtGiven() {
    this.nodeOf('toilet').height = 220;
  }

  /** He has to stand up, and his shirt goes with him. */
  toiletGiven() {
    this.swap('manAll_1', 'manAll_2');
    this.adjustPos('manTShirt_2', 'tShirt');
  }

  // ---------------------------------------------------------------- beauty

  cosmeticGiven() {
    this.speaker('girlSay').sayNode = this.nodeOf('#zhuang-1');
  }

  scissorsEnd(drag: Drag) {
    if (this.droppedOn(drag, 'scissorsConnector')) this.play(this.shave());
  }

  *shave() {
    this.pin('scissors');
    this.waitsFor(() => this.drag('armpitHair').isDrag, 'armpitHair');
    yield this.moveTo('scissors', -85, 140, 0.1);
    yield this.work('scissorsSpine', '~snip', 2);
    this.fallOff('girlArmpitHair_1', 'armpitHair_1', -10);
    yield this.moveTo('scissors', 10, 140, 0.2);
    yield this.work('scissorsSpine', '~snip', 2);
    this.hide('scissors');
    yield this.fallOff('girlArmpitHair_2', 'armpitHair_2', 10);
    this.drag('armpitHair').isDrag = true;
  }

  private fallOff(worn: string, cut: string, x: number) {
    this.hide(worn);
    this.nodeOf(cut).opacity = 255;
    return this.moveTo(cut, x, 0, 0.2);
  }

  // ---------------------------------------------------------------- the last piece

  dogEnd(drag: Drag) {
    if (this.droppedOn(drag, 'dogConnector')) this.play(this.becomeFox());
    else if (!this.droppedOn(drag, 'girlConnector')) return;
    else if (this.actionNum < this.actionMax) this.speak('girlSay', 'level4098.addedDog');
    else this.askToWait(drag, () => this.isShown('dogConnector'));
  }

  *becomeFox() {
    this.decide(true);
    this.hide('dog');
    GameData.pushStepTips(10);
    this.addProgressNumNode(++this.oneNum);
    this.playSoundAsync('~puppy');
    this.swap('#taishou', 'arm_2');
    this.loop('herself', 'thrilled');
    this.glide('tails', 0.6, { scaleX: 1 });
    this.fadeTo('night', 255, 2);
    yield this.speak('girlSay', 'level4098.sound12');

    this.swap(['#r1', 'arm_2'], 'girlSpine');
    this.playSoundAsync('~transformation');
    this.animate('girlSpine', 'animation');
    yield 1;
    this.animate('girlSpine', 'animation2');
    yield 1;

    this.playSoundAsync('~entrance');
    this.swap('girlSpine', ['#AI', 'magic', 'sparkles']);
    this.gameVictory(4);
  }
}
