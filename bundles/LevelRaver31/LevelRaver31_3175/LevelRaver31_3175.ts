import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import type { Playing } from 'engine';

const doors = ['door11', 'door12', 'door21', 'door22'];

/** A bandit is at the door of the bridal chamber. Red packets buy a proper wedding, and a mouse who knows kung fu. */
@level('LevelRaver31_3175')
export class LevelRaver31_3175 extends LevelUseMoney {
  override connectors: LevelUseMoneyConnectors[] = [
    gift('oldWomanConnector', ['oldWoman1Sp', 'oldWoman2Sp'], 'level3175.sound1', 0, 'oldWomanSay'),
    gift('womanConnector', ['woman1Sp', 'woman2Sp'], 'level3175.sound2', 1),
    gift('bedConnector', ['bed1', 'bed2'], 'level3175.sound3', 2),
    gift('doorConnector', ['door11', 'door21', 'door12', 'door22', 'bolt', 'ironBolt'], 'level3175.sound4', 3),
    gift('wanConnector', ['wan1', 'wan2'], 'level3175.sound5', 5),
    gift('mouseConnector', ['laoshuSp', 'laoshuqtSp'], 'level3175.sound6', 4),
    gift('outdoorConnector', ['farGroom'], null, 6),
    gift('twoChildConnector', ['twoChildSp', 'twoChild2'], 'level3175.sound8', 7, 'childSay'),
    gift('tableConnector', ['table1', 'table2'], 'level3175.sound9', 8),
    gift('fireConnector', ['fire1', 'fire2', 'gloom'], 'level3175.sound10', 9),
    gift('bjConnector', ['bj1', 'bj2', 'gongMen1', 'gongMen2', '', '#XQ1'], 'level3175.sound11', 10),
  ];
  /** The bandit is still at the door. */
  tufei = true;
  /** The groom has not been scared away. */
  xinl = true;
  private qiaomen?: Playing;
  private fight?: Playing;

  override startGame() {
    this.orderDrawing();
    this.show('laoshuTufeiSp');
    this.speak('tufeiSay', 'level3175.sound12');
    this.qiaomen = this.play(this.knock());
    bindTryAgain(this);
  }

  private *knock() {
    yield 0;
    for (;;) {
      for (const pause of [0.3, 0.3, 1.4]) {
        this.playSoundAsync('~pound', false, 0.7);
        this.glide('doors', 0.08, { scaleY: 1.03 });
        this.after(0.1, () => this.glide('doors', 0.12, { scaleY: 1 }));
        yield pause;
      }
    }
  }

  /** Iron is hard on the knuckles. */
  doorConnectorEnd() {
    this.skeleton('laoshuTufeiSp').setSkin('m1');
  }

  twoChildConnectorEnd() {
    this.playSoundAsync('level3175.addedChorus');
  }

  /** A wedding gift does not buy him off, and he is not here for a snack. */
  override moneyOneTouchNodeEnd(drag: Drag) {
    if (!this.rowUnder(this.connectors, drag)) this.offerToBandit(drag, 'level3175.addedBribe');
    super.moneyOneTouchNodeEnd(drag);
  }

  private offerToBandit({ location }: Drag, answer: string) {
    if (!this.fight && this.checkInRect(location, 'doorConnector')) this.speak('tufeiSay', answer);
  }

  // ---------------------------------------------------------------- the mouse

  hsDragStart = () => this.liftOff('hsDrag', 'peanuts');

  hsDragEnd(drag: Drag) {
    if (!this.checkInRect(drag.location, 'mouseConnector')) {
      this.offerToBandit(drag, 'level3175.addedSnack');
      return this.putBack('hsDrag', 'peanuts');
    }
    this.swap(['hsDrag', 'eyes', 'mouseTail'], ['mouseConnector', 'laoshuSp']);
    this.playSoundAsync('~mouseSqueak');
    this.speak('womanSay', 'level3175.sound15');
  }

  mouseConnectorEnd() {
    this.qiaomen?.stop();
    this.fight = this.play(this.attack());
    // One round is shorter than the bride's line, so that the mouse may be paid last.
    this.skeleton('laoshuTufeiSp').setAnimation('animation3').onComplete = () => this.play(this.throwOut());
  }

  private *attack() {
    yield 0.6;
    this.playSoundAsync('~whoosh');
    yield this.moveBy('laoshuqtSp', -20, 740, 0.4);
    this.show('brawl');
    yield 1;
    this.playSoundAsync('~punch');
    yield 0.5;
    this.playSoundAsync('~punch');
  }

  private *throwOut() {
    this.tufei = false;
    this.loop('laoshuTufeiSp', 'animation');
    this.hide('brawl');
    this.leapTo('laoshuSp', 'champion');
    this.loop('woman1Sp', 'relieved');
    yield 0.3;
    this.scaleTo('laoshuTufeiSp', 0.4, 0.5);
    yield this.fadeTo('laoshuTufeiSp', 0, 0.5);
    this.playSoundAsync('~doorBang');
    for (const door of doors) this.glide(door, 0.15, { scaleX: Math.sign(this.nodeOf(door).scaleX) });
  }

  private leapTo(place: string, animation: string) {
    const { x, y } = this.nodeOf(place);
    this.calm('laoshuqtSp');
    this.moveTo('laoshuqtSp', x, y, 0.4);
    this.loop('laoshuqtSp', animation);
  }

  // ---------------------------------------------------------------- the groom

  outdoorConnectorEnd() {
    if (this.tufei) return void this.play(this.flee());
    this.show('xinlangEnd');
    this.speak('man2Say', 'level3175.sound14');
  }

  private *flee() {
    this.show('threePeople');
    this.xinl = false;
    this.stepTipsError();
    this.after(1.5, () => this.fadeTo('threePeople', 0, 0.5));
    yield this.speak('man1Say', 'level3175.sound13');
    if (this.isDecided) return;
    this.speak('man1Say', 'level3175.sound19');
    this.show('again');
  }

  // ---------------------------------------------------------------- is there a wedding?

  protected override isWinning() {
    return this.xinl && !this.tufei;
  }

  override lastDeed() {
    super.lastDeed();
    if (!this.xinl) return;
    this.show('confetti');
    this.loop('woman2Sp', 'inLove');
    this.leapTo('topTable', 'champion');
  }

  override gamePass() {
    this.play(this.judge());
  }

  private *judge() {
    yield 1;
    if (this.tufei) {
      this.callOffTheFight();
      this.loop('woman2Sp', 'animation');
      yield this.speak('tufeiSay', 'level3175.sound16');
      this.gameFail();
    } else if (this.xinl) {
      yield this.speak('man2Say', 'level3175.sound18');
      this.gameVictory();
    } else {
      this.loop('woman2Sp', 'animation');
      const complaint = this.speak('oldWomanSay', 'level3175.sound17');
      // She rages instead of talking.
      this.loop('oldWoman2Sp', 'animation2');
      yield complaint;
      this.gameFail();
    }
  }

  private callOffTheFight() {
    this.fight?.stop();
    this.hide(['brawl', 'confetti']);
    this.leapTo('laoshuSp', 'beaten');
    this.loop('laoshuTufeiSp', 'gloat');
  }
}

function gift(name: string, changeNodes: string[], soundName: string | null, answerIndex: number, sayNode = 'womanSay') {
  return { name, changeNodes, soundName, answerIndex, sayNode };
}
