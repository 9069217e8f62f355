import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { LevelDoorLast } from 'Script/Game/Level/money/LevelDoorLast';
import { type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import { saidBy } from 'Script/Game/Level/money/saidBy';

const mend = saidBy('womanSay', 3199);

/** She is moving out, her husky has eaten the attic, and the landlord has brought his family to count the damage. */
@level('LevelRaver31_3199')
export class LevelRaver31_3199 extends LevelDoorLast {
  override connectors: LevelUseMoneyConnectors[] = [
    mend('chairConnector', ['chair1', 'chair2'], 'sound1', 0),
    mend('wallConnector', ['wall', 'portrait'], 'sound2', 1),
    mend('wcConnector', ['wc1', 'wc2'], 'sound3', 6),
    mend('lightConnector', ['light1', 'light2', '', 'lamplight'], 'sound4', 2),
    mend('mirrorConnector', ['mirror1', 'mirror2'], 'sound5', 7),
    mend('curtainConnector', ['curtain1', 'curtain2', 'rag'], 'sound6', 3),
    mend('cabinetConnector', ['cabinet1', 'cabinet2', '', 'bone'], 'sound7', 4),
    mend('footPointConnector', ['footPoint', 'polish'], 'sound8', 5),
    { name: 'bedConnector', changeNodes: ['bedDown1', 'bedDown2'], answerIndex: 8 },
    { name: 'bigDoorConnector', changeNodes: ['bigDoor1', 'bigDoor2'], answerIndex: 9 },
    refuse('dogConnector', 'addedDog'),
    refuse('doorClickNode', 'addedToiletDoor'),
    refuse('bedTouchNode', 'addedMattress'),
  ];
  knockNum = 0;

  override startGame() {
    this.subtitle('level3199.sound11');
    this.skeleton('dingmenSp').setCompleteListener(() => this.play(this.knock()));
    this.skeleton('qinqiSp').paused = true;
    this.initClickNode();
  }

  *knock() {
    if (this.knockNum < 2) {
      this.playSoundAsync('~pound', false, 2);
      this.knockNum++;
    }
    yield 0.2;
    yield this.scaleTo('bigDoor1', 1.2, 0.1);
    this.scaleTo('bigDoor1', 1, 0.1);
  }

  initClickNode() {
    this.onSlide('bedTouchNode', MovingDir.TOP, () => this.play(this.liftMattress()));
    this.onceClick('doorClickNode', () => this.open({ hide: ['door', 'doorClickNode'], show: ['wcConnector', 'mirrorConnector'] }));
  }

  // ---------------------------------------------------------------- the bed

  *liftMattress() {
    this.playSoundAsync('~scrape');
    this.hide('bedTouchNode');
    this.fadeTo('bed', 0, 0.5);
    yield this.moveBy('bed', 0, 200, 0.5);
    this.show('bedConnector');
  }

  bedConnectorEnd() {
    this.after(this.speak('womanSay', 'level3199.sound15'), () => {
      this.fadeTo('bed', 255, 0.5);
      this.moveBy('bed', 0, -200, 0.5);
    });
  }

  // ---------------------------------------------------------------- the inspection

  bigDoorConnectorEnd() {
    this.letIn(this.inspection());
  }

  *inspection() {
    this.show('halo');
    this.loop('husky', 'innocent');
    yield this.speak('womanSay', 'level3199.sound14');
    this.open({ hide: 'bigDoor2', show: 'bigDoorOpen' });
    yield 0.1;
    this.swap('dingmenSp', 'zhaodengSp');
    yield* this.isWon ? this.repay() : this.charge();
  }

  *charge() {
    this.skeleton('qinqiSp').paused = false;
    this.loop('zhaodengSp', 'gloat');
    this.loop('tenant', 'ruined');
    this.show('bill');
    yield this.subtitle('level3199.sound13');
    this.gameFail();
  }

  /** He looks once more, and then it hurts. The dog is quicker than she is. */
  *repay() {
    const seconds = this.subtitle('level3199.sound12');
    this.show('splendour');
    this.loop('tenant', 'glad');
    yield 1.4;
    this.hide('zhaodengSp.beam');
    this.loop('zhaodengSp', 'weep');
    this.loop('tenant', 'aghast');
    this.loop('husky', 'gobble');
    this.swap(['qinqiSp', 'bone'], ['mourners', 'deposit']);
    this.playSoundAsync('~jingle');
    yield seconds - 1.4;
    this.gameVictory();
  }
}

/** What no spanner helps: she says why, and keeps it. */
function refuse(name: string, line: string): LevelUseMoneyConnectors {
  return { ...mend(name, [], line, -1), passEvent: true };
}
