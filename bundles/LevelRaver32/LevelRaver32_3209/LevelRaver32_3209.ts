import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { LevelDoorLast } from 'Script/Game/Level/money/LevelDoorLast';
import { type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import { saidBy } from 'Script/Game/Level/money/saidBy';

const haunt = saidBy('womanSay', 3209);

/** She has parked her wagon in a graveyard, and the underworld's bailiff is at the door. He only takes the living. */
@level('LevelRaver32_3209')
export class LevelRaver32_3209 extends LevelDoorLast {
  override connectors: LevelUseMoneyConnectors[] = [
    haunt('womanConnector', ['woman1', 'woman2', 'hair1', 'hair2'], 'sound1', 6),
    haunt('womanMouthConnector', ['zuiOpen', 'shetou'], 'sound2', 8),
    haunt('saobaConnector', ['saoba1', 'saoba2'], 'sound3', 2),
    haunt('bookConnector', ['book1', 'book2', 'table1', 'table2'], 'sound4', 0),
    haunt('womanFaceConnector', ['rosyFace', 'womanFace'], 'sound5', 7),
    haunt('windowConnector', ['window1', 'window2'], 'sound6', 3),
    haunt('dengConnector', ['deng1', 'deng2'], 'sound7', 4),
    haunt('bedConnector', ['bed1', 'bed2'], 'sound8', 5),
    haunt('fireConnector', ['fire1', 'fire2'], 'sound9', 9),
    { name: 'doorConnector', changeNodes: ['door1', 'door2'], answerIndex: 10 },
    haunt('wallConnector', ['wall1', 'wall2', '', 'land2'], 'sound11', 1),
    keepsIt('womanMouthTouchNode', 'addedMouth'),
    keepsIt('kuangTouchNode', 'addedStove'),
    // All around it is haunted, and it is still red.
    keepsIt('teapot', 'addedTeapot'),
    keepsIt('bailiffs', 'addedBailiffs'),
  ];

  override startGame() {
    this.speak('womanSay', 'level3209.sound12');
    this.skeleton('hwcSp').setCompleteListener(() => this.play(this.knock()));
    this.initClickNode();
  }

  *knock() {
    yield 0.5;
    if (!this.isShown('hwcSp')) return;
    this.playSoundAsync('~pound', false, 2);
    yield this.moveBy('door', 7, 0, 0.06);
    this.moveBy('door', -7, 0, 0.12);
  }

  initClickNode() {
    this.onSlide('kuangTouchNode', MovingDir.LEFT, () => {
      this.swap(['closeKuang', 'kuangTouchNode'], ['openKuang', 'fireConnector']);
      this.playSoundAsync('~ironDoor');
    });
    this.onSlide('womanMouthTouchNode', MovingDir.DOWN, () => this.swap('womanMouthTouchNode', ['zuiOpen', 'womanMouthConnector']));
  }

  // ---------------------------------------------------------------- the visit

  doorConnectorEnd() {
    this.letIn(this.visit());
  }

  *visit() {
    yield 1;
    this.open({ hide: 'door2', show: 'doorOpen' });
    yield 0.1;
    this.swap('hwcSp', ['#zz', 'leftWuchang']);
    this.playSoundAsync('~entrance');
    yield this.moveBy('leftWuchang', 200, 0, 1);
    yield* this.isWon ? this.hire() : this.arrest();
  }

  *hire() {
    yield* this.flash(() => {
      this.swap(['leftWuchang', 'clerk', 'womanFace.mouth'], ['#js', 'tallHat']);
      this.loop('ghostBody', 'dance');
      this.loop('womanFace', 'cheer');
    });
    yield this.subtitle('level3209.sound13');
    this.gameVictory();
  }

  *arrest() {
    const tongueIsMissed = this.moneyIndex < 2 && !this.isShown('shetou');
    yield* this.flash(() => this.swap(['moneyOneTouchNode', 'leftWuchang', 'girl', 'clerk'], '#1'));
    yield this.subtitle('level3209.sound14');
    if (tongueIsMissed) yield this.subtitle('level3209.addedTongue');
    this.gameFail();
  }

  private *flash(change: () => void) {
    yield this.fadeTo('#b', 255, 0.5);
    this.hush('womanSay');
    change();
    yield this.fadeTo('#b', 0, 0.5);
    yield 0.5;
  }
}

/** She keeps the sticker, and says why. */
function keepsIt(name: string, line: string): LevelUseMoneyConnectors {
  return { ...haunt(name, [], line, -1), passEvent: true };
}
