import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { LevelDoorLast } from 'Script/Game/Level/money/LevelDoorLast';
import type { MoneyLine } from 'Script/Game/Level/money/LevelMoneyBase';
import { type Drag, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import { saidBy } from 'Script/Game/Level/money/saidBy';
import type { Playing } from 'engine';

const adorn = saidBy('womanSay', 3234);

/** What lights up the bride's face while she talks. */
const radiance = ['zuiba', 'yan1', 'yan2', 'x1', 'x2', 'x3', 'x4', 'x5'].map((slot) => `woman2Sp.${slot}`);
const party = ['zouluSp1', 'zouluSp2', 'zouluSp3'];

/** His friends are knocking on the door with the groom. She thought that it was next week. */
@level('LevelRaver32_3234')
export class LevelRaver32_3234 extends LevelDoorLast {
  override connectors: LevelUseMoneyConnectors[] = [
    adorn('womanConnector', ['woman1', 'woman2'], 'sound1'),
    adorn('bedConnector', ['bed1', 'bed2'], 'sound2'),
    adorn('landConnector', ['snacks', 'qiqiu'], 'sound3'),
    adorn('photoConnector', ['photo1', 'photo2'], 'sound4'),
    adorn('windowConnector', ['', 'curtain2'], 'sound5'),
    adorn('cabinetConnector', ['socks', 'xi2', '', 'xi1'], 'sound3'),
    adorn('heConnector', ['hezi1', 'hezi2'], 'sound7'),
    { name: 'doorConnector', changeNodes: ['', 'x3'] },
    { ...adorn('cabinetTouchNode', [], 'addedWardrobe'), passEvent: true },
    { ...adorn('phoneClickNode', [], 'addedPhone'), passEvent: true },
    { ...adorn('readPhone', [], 'addedBuzzing'), passEvent: true },
  ];
  override totalNum = 10;
  override progressNumAll = 10;
  private opening: Playing | undefined;
  private beaming: Playing | undefined;

  override startGame() {
    this.orderDrawing();
    this.opening = this.play(this.talk(['manSay', 'level3234.sound9'], ['womanSay', 'level3234.sound8']));
    this.onSlide('cabinetTouchNode', MovingDir.RIGHT, () =>
      this.open({ hide: ['cabinetDoor', 'cabinetTouchNode'], show: ['heConnector', 'heziAll', 'gaitou'] }),
    );
    this.onceClick('phoneClickNode', () => this.readMessage());
    this.onTapOrPull('hezi1', () => this.womanSayFunc('womanSay', 'level3234.addedBox'));
    this.onTapOrPull('hezi2', () => this.womanSayFunc('womanSay', 'level3234.addedJewels'));
    this.onTapOrPull('doorConnector', () => this.womanSayFunc('womanSay', `level3234.${this.isDoorLeft ? 'addedDoor' : 'sound12'}`));
    this.scaleAnim();
  }

  scaleAnim() {
    this.pulse('shengqi', 1.2, 0.2);
  }

  override addAndCheck(row: LevelUseMoneyConnectors) {
    super.addAndCheck(row);
    this.addOneNum();
  }

  // ---------------------------------------------------------------- the bride

  protected override sayLine({ soundName }: MoneyLine) {
    return soundName ? this.womanSayFunc('womanSay', soundName) : 0;
  }

  womanSayFunc(bubble: string, key: string) {
    this.opening?.stop();
    this.beaming?.stop();
    const seconds = this.speak(bubble, key);
    this.beaming = this.play(this.beam(seconds));
    return seconds;
  }

  private *beam(seconds: number) {
    this.swap('woman2Sp.eyes', radiance);
    yield seconds;
    this.swap(radiance, 'woman2Sp.eyes');
  }

  womanConnectorEnd() {
    this.speaker('womanSay').sayNode = this.nodeOf('womanMouth2');
  }

  gaitouEnd({ location }: Drag) {
    if (!this.checkInRect(location, 'womanConnector')) return;
    if (!this.isShown('woman2')) {
      this.womanSayFunc('womanSay', 'level3234.addedVeil');
      return;
    }
    this.swap('gaitou', 'gaitou0');
    this.playSoundAsync('~right');
    this.speak('womanSay', 'level3234.sound13');
    this.addOneNum();
  }

  // ---------------------------------------------------------------- her boss

  readMessage() {
    this.hide(['phoneClickNode', 'buzz']);
    this.after(0.1, () => this.show('phoneDetail'));
    this.womanSayFunc('womanSay', 'level3234.sound14');
    this.onceClick('phoneDetail', () => {
      this.swap('phoneDetail', ['phoneThrowConnector', 'readPhone', 'buzz']);
      this.unpin('phone');
      // Her first remark may have been over before the message was read.
      this.womanSayFunc('womanSay', 'level3234.addedBuzzing');
    });
    this.deafAtFirst('phoneDetail');
  }

  phoneEnd(drag: Drag) {
    if (this.droppedOn(drag, 'phoneThrowConnector')) this.play(this.throwPhone());
  }

  *throwPhone() {
    this.pin('phone');
    this.hide(['readPhone', 'buzz']);
    this.playSoundAsync('~slideWhistleDown');
    yield this.glide('phone', 0.5, { angle: 360, opacity: 0, scaleX: 0.4, scaleY: 0.4 });
    this.swap('phone', 'magpie');
    this.addOneNum();
  }

  // ---------------------------------------------------------------- the groom

  doorConnectorEnd() {
    this.opening?.stop();
    this.show('zhuangSp.fu');
    this.letIn(this.fetchBride());
  }

  /** Veil and phone need no knot: they still count until he has had a look. */
  *fetchBride() {
    yield this.isDoorLeft ? 1 : this.speak('womanSay', 'level3234.sound12');
    this.open({ hide: 'doorClose', show: ['doorOpen', '#qiang1', '#qiang2'] });
    yield 0.1;
    this.swap('zhuangSp', 'zouluAllSp');
    this.moveBy('manSay', 170, 50, 1);
    this.moveBy('her', 20, 0, 1);
    yield this.moveBy('zouluAllSp', 200, 0, 1);
    this.loop(party, 'animation');
    this.hide('phoneDetail');
    this.showMask();
    yield* this.oneNum >= this.totalNum ? this.marry() : this.doubt();
  }

  override get isDoorLeft() {
    return this.oneNum >= this.totalNum - 1;
  }

  *marry() {
    this.secureWin();
    this.show(['redGlow', 'bliss']);
    this.playSoundAsync('~cheering');
    this.loop('woman2Sp', 'glad');
    yield this.speak('manSay', 'level3234.sound10');
    this.hideMask();
    this.gameVictory();
  }

  *doubt() {
    this.swap(['#qiang1', '#qiang2'], 'failEnd');
    this.nodeOf('zouluAllSp').opacity = 0;
    yield this.speak('manSay', 'level3234.sound11');
    this.hideMask();
    this.gameFail();
  }
}
