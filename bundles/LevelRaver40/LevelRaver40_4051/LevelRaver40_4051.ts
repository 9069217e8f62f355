import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';
import { tween } from 'engine';

interface Article extends ActionEntry {
  /** The length of rope that the thing becomes. */
  articleName: string;
  /** What she says the first time that it is touched, but not brought to her. */
  coaxing?: string;
}

/** What one would like to have or to move, and why it stays. */
const keepers = {
  bucket: 'level4051.added1',
  crock: 'level4051.addedCrock',
  bicycleChain: 'level4051.addedChain',
  catsLunch: 'level4051.addedCat',
  chest: 'level4051.addedChest',
  tallCactus: 'level4051.addedCactus',
  leftCactus: 'level4051.addedCactus',
  rightCactus: 'level4051.addedCactus',
  clerk: 'level4051.addedShirt',
  clerkInShorts: 'level4051.addedShirt',
  fireman: 'level4051.addedUniform',
  leftBalcony: 'level4051.addedGranny',
  awning: 'level4051.addedAwning',
  ponytail: 'level4051.addedHair',
  jet: 'level4051.addedJet',
};

/** Her flat is on fire, the belt of her dressing gown is short. Luckily the whole street is full of rope. */
@level('LevelRaver40_4051')
export class LevelRaver40_4051 extends LevelActionTable {
  override actionConfig: Record<string, Article> = {
    Curtain: { item: 'curtain', articleName: '#1', tipIndex: 0, hideNodeArr: ['bather'], showNodeArr: ['startledBather'] },
    Sheet: { item: 'sheet', articleName: '#2', tipIndex: 1, hideNodeArr: ['clerk'], showNodeArr: ['clerkInShorts'] },
    Coat: { item: 'coat', articleName: '#3', tipIndex: 2, coaxing: 'level4051.addedClothes' },
    Stockings: { item: 'socks', articleName: '#4', tipIndex: 3, coaxing: 'level4051.addedClothes' },
    Wire: { item: 'wire', articleName: '#5', tipIndex: 4 },
    Pipe: { item: 'waterPipes', articleName: '#6', tipIndex: 5 },
    Bag: { item: 'bag', articleName: '#7', tipIndex: 6, showNodeArr: ['shopping'] },
    Leash: { item: 'rope', articleName: '#8', tipIndex: 7 },
    Vine: { item: 'flower', articleName: '#9', tipIndex: 8, showNodeArr: ['bee'] },
    Tap: { item: 'faucet', articleName: '#10', tipIndex: 9, coaxing: 'level4051.addedTap' },
    Chain: { item: 'chain', articleName: '#11', tipIndex: 10 },
    Umbrella: { item: 'umbrella', articleName: '#13', tipIndex: 11 },
    LightningRod: { item: 'lightningRod', articleName: '#12', tipIndex: 12 },
  };
  override actionMax = 13;
  /** The street goes on to the right, but first things first. */
  override isMove = true;
  /** Knots take some of every length. */
  escapeGirlDis = -22;
  /** Where she is climbing to. */
  escapeGirlTargetY: number | undefined;
  private readonly said = new Set<string>();

  override startGame() {
    this.toolTouch.isMove = false;
    this.orderDrawing();
    this.giveItemsTo('girlConnector');
    for (const [thing, line] of Object.entries(keepers)) this.onTapOrPull(thing, () => this.subtitle(line), false);
    this.onTapOrPull('herClothes', () => this.keepOn(), false);
  }

  /** Whether she had not said it before. */
  private sayOnce(line: string): boolean {
    if (this.said.has(line)) return false;
    this.said.add(line);
    this.subtitle(line);
    return true;
  }

  override droppedElsewhere(_drag: Drag, action: string): boolean {
    this.sayOnce(this.actionConfig[action].coaxing ?? 'level4051.addedThat');
    return false;
  }

  /** There may be more that she can do without. */
  private keepOn() {
    const isDressed = this.isShown('coat') || this.isShown('socks');
    if (!isDressed || !this.sayOnce('level4051.addedClothes')) this.subtitle('level4051.addedTop');
  }

  // ---------------------------------------------------------------- the rope

  override actionFinish(action: string) {
    // It was about something else.
    this.hush('subtitle');
    this.escapeGirlTween(this.actionConfig[action].articleName);
    super.actionFinish(action);
    // What is left lies further right, and now comes into sight.
    if (this.actionNum === 11) {
      this.toolTouch.isMove = true;
      this.panBy(-100);
    }
  }

  /** As far as a finger could: a tablet sees more of the street. */
  private panBy(across: number) {
    const { x } = this.bg;
    this.toolTouch.setRestrictPos(across, 0);
    const to = this.bg.x;
    this.bg.x = x;
    this.glide(this.bg, 0.6, { x: to });
  }

  /** One length longer, and down she climbs. */
  private escapeGirlTween(length: string) {
    const [girl, rope] = [this.nodeOf('escapeGirl'), this.nodeOf(length)];
    if (this.escapeGirlTargetY !== undefined) {
      this.calm(girl);
      girl.y = this.escapeGirlTargetY;
    }
    const y = girl.y - (rope.height + this.escapeGirlDis);
    this.escapeGirlTargetY = y;
    rope.zIndex = this.actionNum;
    // To the right and the left in turn, so that each thing is seen.
    rope.scaleX = this.actionNum % 2 ? -1 : 1;
    this.show(rope);
    tween(girl)
      .to(0.5, { y })
      .call(() => this.arrive())
      .start();
  }

  private arrive() {
    this.escapeGirlTargetY = undefined;
    this.adjustPos('coatGirl', 'coat');
    this.adjustPos('socksGirl', 'socks');
  }

  // ---------------------------------------------------------------- what is worn, and what is screwed on

  private wear(isWorn: boolean, thing: string, ...slots: string[]) {
    if (isWorn) this.putBack(thing, []);
    else this.liftOff(thing, []);
    for (const slot of slots) SpineUtils.setSlotColor(this.skeleton('girlSpine'), slot, isWorn);
  }

  coatStart = () => this.wear(false, 'coat', 'yf1', 'yf2');
  coatMissed = () => this.wear(true, 'coat', 'yf1', 'yf2');
  socksStart = () => this.wear(false, 'socks', 'hsi', 'hsi2');
  socksMissed = () => this.wear(true, 'socks', 'hsi', 'hsi2');

  faucetStart = () => this.liftOff('faucet', '#slt2', 'jet');
  faucetMissed = () => {
    this.putBack('faucet', '#slt2', 'jet');
    if (this.isShown('leak')) return;
    // Now it is seen to come off.
    this.show('leak');
    this.turnTo('tapJoint', -28, 0.2);
  };

  /** Off the leash! */
  ropeGiven() {
    this.loop('dogSpine', 'animation2');
  }

  // ---------------------------------------------------------------- the bicycle

  stoneEnd(drag: Drag) {
    if (this.droppedOn(drag, 'car', { width: 80, height: 60 })) this.play(this.smashBicycle());
    else this.sayOnce('level4051.addedStone');
  }

  *smashBicycle() {
    const { x, y } = this.nodeOf('car');
    const home = this.drag('stone').initPos;
    this.pin('stone');
    this.hush('subtitle');
    this.nodeOf('stone').setPosition(x, y + 200);
    this.playSoundAsync('~clang');
    yield this.moveTo('stone', x, y, 0.2);
    this.animate('carSpine', 'animation');
    this.swap('bicycleChain', 'chain');
    // The tyres throw it back where it came from.
    this.playSoundAsync('~spring');
    this.turnTo('stone', 360, 0.6);
    yield this.moveTo('stone', x, home.y + 150, 0.35);
    this.moveTo('stone', home.x, home.y, 0.25);
  }

  // ---------------------------------------------------------------- down

  override allActionsDone() {
    this.toolTouch.isMove = false;
    this.play(this.gmaeFinish());
  }

  *gmaeFinish() {
    yield this.moveTo(this.bg, -64, 0, 0.5);
    yield 0.5;
    this.swap(['escapeGirl', 'brigade'], ['girlAll', 'tooLate']);
    this.loop('cat', 'animation2');
    const seconds = this.speak('girlAll', 'level4051.sound42');
    yield seconds * 0.6;
    // Home? Which home?
    this.loop('savedGirl', 'animation2');
    yield seconds * 0.4;
    this.gameVictory();
  }
}
