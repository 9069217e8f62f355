/*
 * Runs a level in which coins dropped on zones swap shabby things for splendid ones, until the
 * coin on the gate brings the verdict. The connector rows say what each coin changes, and methods
 * named after a zone or item add what a plain swap cannot do. Longer scenes are generators that
 * yield the seconds to wait. The gate's coin starts judgement, which goes on to rescue or
 * disgrace. A revive takes the disgrace back step by step, so whatever showDisgrace and
 * doorConnectorEnd change must stay reversible.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { LevelDoorLast } from 'Script/Game/Level/money/LevelDoorLast';
import { type Drag, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import { saidBy } from 'Script/Game/Level/money/saidBy';
import { shake } from 'Script/Game/Tool/sways';
import { instantiate, type Point, type Story } from 'engine';
import { withStory } from '../kit';

/**
 * The rows built with it carry the numbers 1 to 10 once each, and the gate's row completes them
 * with answerIndex 11.
 */
const buy = saidBy('manSay', 1207);

/** What the rescuers' figure shows of the old gate. */
const oldGate = ['1-my3', '1-mt5', '1-mut'];
/** By so much the podium lifts Aotian's head. */
const podium = 200;

/** The ransom. Help is at the gate, but she will not be seen rescued from such a dump. */
@level('LevelRaver12_1207')
export class LevelRaver12_1207 extends withStory(LevelDoorLast) {
  /** What is seen in or before something else comes first: the television before its house, and all before the ground. */
  override connectors: LevelUseMoneyConnectors[] = [
    buy('longaotianConnector', ['longaotian1', 'longaotian2', 'longaotianStand1', 'longaotianStand2', 'gloats1', 'gloats2'], 'sound1', 1),
    buy('womanConnector', ['woman1', 'woman2'], 'sound2', 3),
    buy('jinqiConnector', ['jinqi1', 'jinqi2'], 'sound3', 6),
    buy('tvConnector', ['tv1-1', 'tv1-2', 'tv2-1', 'tv2-2'], 'sound8', 10),
    buy('houseConnector', ['house1', 'house2'], 'sound4', 4),
    buy('tianConnector', ['tian1', 'tian2'], 'sound5', 5),
    buy('dogConnector', ['dog1', 'dog2'], 'sound6', 8),
    buy('eggConnector', ['egg1', 'egg2'], 'sound7', 9),
    buy('phoneConnector', ['phone1', 'sheying'], 'sound9', 7),
    buy('landConnector', ['land1', 'land2'], 'sound10', 2),
    { name: 'doorConnector', changeNodes: ['wall1All', 'wall2All'], answerIndex: 11 },
  ];
  override barAtStart = {};
  /** The coins lie on the ground. */
  override leastCarry = 80;
  /** Where in the pile the last coin lay. */
  onePos: Point = { x: 0, y: 0 };
  /**
   * True once the podium is bought and the bubble raised for good, so that showDisgrace does not
   * raise it a second time.
   */
  manSayIsMove = false;

  override startGame() {
    this.playSoundAsync('~main', true, 0.5);
    GameData.pushStepTips(0);
    this.orderDrawing('yard');
    // The rain picture repeats every 200 units, so a fall of exactly 200 can start over without a
    // visible jump.
    this.keepFalling('drizzle', 0, -200, 0.35);
    let blows = 0;
    this.skeleton('timenSp').setCompleteListener(() => {
      // The ram's loop lasts 1.2 seconds over seven keys, and the impact shows at the second,
      // about 0.2 seconds in; the delay puts the sound there. After four blows the pounding falls
      // silent.
      if (++blows <= 4) this.after(0.2, () => this.playSoundAsync('~poundThrice'));
    });
    // Both houses have a window, and either may be standing when the player slides. Opening the
    // two together keeps the television reachable whether the house is bought before or after.
    this.onSlide('windowTouchNode', MovingDir.LEFT, () =>
      this.open({ hide: ['window1Close', 'window2Close'], show: ['window1Open', 'window2Open', 'tvConnector'] }),
    );
    for (const shutter of ['window1Close', 'window2Close']) this.yieldsToTaps('windowTouchNode', shutter, -14, 0);
    this.onTapOrPull('curl', () => this.speak('curlSay', 'level1207.addedScandal'));
    this.play(this.opening());
  }

  *opening() {
    this.showMask();
    this.tellBar({ target: false });
    const seconds = this.speak('womanSay', 'level1207.sound18');
    yield this.frameTo('scene1', { x: 0 }, 0.5);
    // The speech began before the pan, yet its full length is waited out after it, which leaves a
    // short pause before the men talk.
    yield seconds;
    this.frameTo('scene1', { x: -171 }, 0.5);
    yield* this.talk(['manSay', 'level1207.sound17'], ['manSay', 'level1207.sound16']);
    this.hideMask();
    this.tellBar({ target: true });
  }

  // ---------------------------------------------------------------- coins

  override moneyOneTouchNodeStart(drag: Drag) {
    super.moneyOneTouchNodeStart(drag);
    this.onePos = this.drag('moneyOneTouchNode').initPos;
  }

  /** Hen and dog want something else first. */
  override moneyOneTouchNodeEnd(drag: Drag) {
    // A refusal must come before super, because super is what spends the coin. The fence's zone
    // overlaps the woman's: about their centres they span 595 to 725 and 675 to 1105 in height. A
    // drop in the shared strip therefore counts as hers.
    if (this.isShown('chicken') && this.droppedOn(drag, 'chickenConnector')) this.speak('manSay', 'level1207.addedHen');
    else if (this.isShown('dog1-1') && this.isOnDog(drag)) this.speak('manSay', 'level1207.addedDog');
    else if (this.droppedOn(drag, 'fence') && !this.droppedOn(drag, 'womanConnector')) this.speak('manSay', 'level1207.addedFence');
    else super.moneyOneTouchNodeEnd(drag);
  }

  /** Even the weather can be bought. */
  override addAndCheck(row: LevelUseMoneyConnectors) {
    super.addAndCheck(row);
    // Eight coins make full sunshine, and the rain is gone after four. At index 9, done is 1/8:
    // sunshine about 32, rain about 191. At index 6, sunshine is about 128 and rain 0. The cap
    // holds for the coins after the eighth.
    const done = Math.min(1, (10 - this.moneyIndex) / 8);
    this.fadeTo('sunshine', 255 * done, 1);
    this.fadeTo('rain', 255 * Math.max(0, 1 - 2 * done), 1);
  }

  longaotianConnectorEnd() {
    this.nodeOf('manSay').y += podium;
    this.manSayIsMove = true;
    this.playSoundAsync('~party');
  }

  /** She sits down, and the caterpillar with her. */
  womanConnectorEnd() {
    const home = { x: 486, y: 62 };
    // The position moves it now, and unpin gives the same point as its home, to which it returns
    // after a drop that misses the hen.
    this.nodeOf('chong').setPosition(home);
    this.unpin('chong', home);
  }

  dogConnectorEnd() {
    this.playSoundAsync('~party');
  }

  // ---------------------------------------------------------------- the animals

  chongEnd(drag: Drag) {
    if (this.droppedOn(drag, 'chickenConnector')) this.play(this.feedHen());
  }

  /**
   * Both women change their faces, since the second may be bought later and must then smile
   * already. The egg's zone appears last, so no coin can reach the egg before the hen has walked
   * off.
   */
  *feedHen() {
    this.swap(['chong', 'chicken', 'woman1BadFace', 'woman2BadFaceAll'], ['chickenSpNode', 'woman1Smile', 'woman2Smile']);
    this.playSoundAsync('~rooster');
    yield 1;
    this.loop('chickenSp', 'zou');
    this.fadeTo('chickenSpNode', 0, 0.5);
    yield this.moveBy('chickenSpNode', -100, 0, 0.5);
    this.show('eggConnector');
  }

  wanDragStart() {
    // The bowl exists twice: wan0 lies on the roof and wanDrag is the one carried. putBack undoes
    // this when the dog is missed.
    this.liftOff('wanDrag', 'wan0');
  }

  wanDragEnd(drag: Drag) {
    if (!this.isOnDog(drag)) return this.putBack('wanDrag', 'wan0');
    this.swap(['wanDrag', 'dog1-1'], ['dogConnector', 'dog1-2']);
    this.playSoundAsync('~chew');
  }

  private isOnDog({ location }: Drag) {
    // A plain test of the rectangle, because this zone stays hidden until the dog has eaten and is
    // needed before that.
    return this.checkInRect(location, 'dogConnector');
  }

  // ---------------------------------------------------------------- the gate

  doorConnectorEnd() {
    // Leaf, padlock and impact belong to the rescuers' figure, not to wall1All, so the swap of the
    // walls does not remove them.
    this.hideSlots('timenSp', oldGate);
    this.letIn(this.judgement());
  }

  *judgement() {
    yield 1;
    this.open({ hide: 'door2Close', show: 'door2Open' });
    yield* this.isWon ? this.rescue() : this.disgrace();
  }

  *rescue(): Story {
    this.loop('timenSp', 'zou');
    this.moveBy('timenSpNode', 100, 0, 1);
    yield this.showBlackNode();
    // The change of place happens behind the black screen. The pool's node and its first two
    // groups are hidden separately, so all three must be named.
    this.swap('yard', ['texie', 'womanGuiSpNode2', 'zhuaSpNode']);
    this.moveBy('zhuaSpNode', -100, 0, 5);
    this.hideBlackNode();
    this.tellBar({ back: false, target: false });
    yield this.speak('manEndSay', 'level1207.sound33');

    this.showBlackNode('level1207.sound20');
    this.after(1.5, () => this.playSoundAsync('~kick'));
    yield this.startSound('level1207.sound20', false);
    this.hideBlackNode();
    this.swap('zhuaSpNode', 'guixia2SpNode');
    this.playSoundAsync('~thump');
    // Played as a story of its own, so that the zoom runs while the next line is spoken.
    this.play(this.crashZoom());
    yield this.speak('manEndSay', 'level1207.sound31');

    this.hush('manEndSay');
    this.swap('guixia2SpNode', 'tuozouSpNode');
    for (const noise of ['~sob', '~scrape']) this.playSoundAsync(noise);
    this.stopAudioAsync('~main');
    this.playSoundAsync('~romance');
    this.fadeTo('tuozouSpNode', 0, 0.5);
    yield this.moveBy('tuozouSpNode', 200, 0, 0.5);
    yield* this.phoneCall();
  }

  *crashZoom() {
    // Read before the zoom, so that the way back ends exactly where it began: from (-171, 0) it
    // goes to (-371, 100) and returns.
    const { x, y } = this.nodeOf('scene1');
    yield this.frameTo('scene1', { x: x - 200, y: y + 100, scale: 1.5 }, 1);
    yield 1;
    // Both at once, or the edge of the picture would show.
    this.frameTo('scene1', { x, y, scale: 1 }, 1);
  }

  *phoneCall() {
    this.swap('womanGuiSpNode2', 'tx2SpNode');
    this.flap(['bliss1', 'bliss2'], 0.35);
    yield this.animate('tx2Sp', 'animation');
    this.loop('tx2Sp', 'animation2');
    this.playSoundAsync('~buzz');
    yield 1;

    this.swap('tx2SpNode', 'tx3SpNode');
    yield this.speak('womanEnd2Say', 'level1207.sound30');
    const seconds = this.speak('fatherEnd2Say', 'level1207.sound29');
    // She is stunned while her father still speaks: in a speech of 5 seconds, after 3.
    this.after(seconds * 0.6, () => this.loop('tx3Sp', 'stunned'));
    yield seconds;
    this.stopAudioAsync('~romance');
    this.playSoundAsync('~thunder');
    this.show('fury');
    this.flap(['fury1', 'fury2'], 0.35);
    this.loop('eavesdropper', 'caught');
    const verdict = this.speak('womanEnd2Say', 'level1207.sound28');
    this.loop('tx3Sp', 'icy');
    yield verdict;

    this.animate('tx3Sp', 'shouji');
    this.gameVictory(3);
    yield 0.5;
    this.playSoundAsync('~crunch');
    this.swap('tx3Sp.phone', ['tx3Sp.crushed', 'splinters']);
    this.loop('father', 'deafened');
  }

  /** Ruyan has been waiting for this with her camera. */
  *disgrace(): Story {
    this.showDisgrace(true);
    this.playSoundAsync('~cameraShutter');
    // Four shakes, half a second apart, run on beside the speech that follows.
    for (const moment of [0, 0.5, 1, 1.5]) this.after(moment, () => this.shakeEyesores());
    yield this.speak('womanSay', 'level1207.sound34');
    this.gameFail();
  }

  /** One sees what was forgotten: all that no coin has done up yet, and what still hides it. */
  private shakeEyesores() {
    // The first node of a row is its old look, so one that is still shown has had no coin. With
    // only house and gate bought, land1 and jinqi1 shake, but house1 does not.
    const old = this.connectors.map(({ changeNodes }) => changeNodes[0]);
    for (const name of [...old, 'chicken', 'window1Close', 'window2Close']) if (name && this.isShown(name)) shake(this.nodeOf(name));
  }

  private showDisgrace(isSeen: boolean) {
    const seen = ['woman1GoodFaceAll', 'woman2GoodFaceAll', 'longaotianFailAll', 'womanGuiSpNode', 'aghast'];
    // The caterpillar is shown until the hen gets it, so it tells which face the seated woman
    // wore. The same test serves both directions, and the way back restores the face that was
    // hidden.
    const her = this.isShown('chong') ? 'woman2BadFaceAll' : 'woman2Smile';
    const unseen = ['woman1BadFaceAll', her, 'longaotianStartAll', 'timenSpNode', 'curl'];
    if (isSeen) this.swap(unseen, seen);
    else this.swap(seen, unseen);
    // Without the podium the bubble goes up 200 for the disgrace and down 200 on a revive, which
    // leaves it where it was.
    if (!this.manSayIsMove) this.nodeOf('manSay').y += isSeen ? podium : -podium;
  }

  override gameLevelResurgence() {
    // The paparazza's node is shown during the disgrace and at no other time, so without it there
    // is nothing to take back and no coin to return.
    if (!this.isShown('womanGuiSpNode')) return;
    this.showSlots('timenSp', oldGate);
    this.swap(['door2Open', 'wall2All'], ['door2Close', 'wall1All', 'doorConnector']);
    this.showDisgrace(false);
    // A copy of the spare coin in the hidden moneyNode takes the place of the one spent on the
    // gate. It must be in the pile before initNode counts, or the index would stay one too low.
    const coin = instantiate(this.nodeOf('moneyNode').children[0]);
    coin.setPosition(this.onePos);
    this.moneyAll.addChild(coin);
    // The pile is counted anew.
    this.initNode();
    this.drag(this.moneyAll).isDrag = true;
  }
}
