import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import {
  type Drag,
  LevelUseMoney1,
  type LevelUseMoney1Connectors,
  type LevelUseMoney1HandleModel,
  level,
} from 'Script/Game/Level/money/LevelUseMoney1';
import { tween } from 'engine';

const stack = 'moneyOneTouchNode';

interface Wish extends LevelUseMoney1Connectors {
  /** The noise that comes with it. */
  displayName?: string;
}

/** The line is the row's own too: the last one is said twice. */
function wish(
  name: string,
  answerIndex: number,
  line: number,
  showNodes: string[],
  hideNodes: string[],
  { displayName, ...other }: Partial<LevelUseMoney1HandleModel> & { displayName?: string } = {},
): Wish {
  const handle = { sayNode: 'manSay', soundName: `level5096.sound${line}`, showNodes, hideNodes, isRight: true, ...other };
  return {
    name,
    answerIndex,
    displayName,
    soundName: handle.soundName ?? undefined,
    sayNode: handle.sayNode ?? undefined,
    handle: { [stack]: handle },
  };
}

/** He dreams that he is rich, and whatever the money touches is traded for a better one. Mind the child. */
@level('LevelRaver50_5096')
export class LevelRaver50_5096 extends LevelUseMoney1 {
  override moneyArr = [stack];
  override connectors = [
    wish('bankbook', 12, 1, ['#cunzhe-ye2', 'bankbookClick'], ['#cunzhe-ye1'], { sayNode: null }),
    wish('cockroach', 1, 2, ['#zhanglangche'], ['#zhanglang'], { displayName: '~engine' }),
    wish('dog', 2, 4, ['spDog'], ['#zhihegou'], { displayName: '~dogBark' }),
    wish('fly', 4, 6, ['#r-guanjia'], ['#cangying']),
    wish('trash', 3, 7, ['#zhuozi'], ['#lajitong']),
    wish('urinal', 5, 8, ['spToilet'], ['#yehu']),
    wish(
      'man',
      10,
      9,
      ['spMan1', 'bubble1', 'bankbookNodeSide1', 'bankbookNodeClick1'],
      ['spMan', 'bubble', 'bankbookNodeSide', 'bankbookNodeClick'],
    ),
    wish('floor', 8, 10, ['#diban2'], ['#diban1']),
    wish('box', 7, 11, ['#shafa'], ['#zhixiang']),
    wish('kid', 12, 12, ['spGirl1'], ['spGirl'], { sayNode: 'girlSay', isRight: false }),
    wish('kid1', 12, 12, ['ladyCrying'], ['lady'], { sayNode: 'girl1Say', isRight: false }),
    wish('girl', 9, 14, ['#r-nv-zhan', 'kid1'], ['spGirl', 'kid']),
    wish('wall', 6, 15, ['#qiangbi2', 'wallChest', 'drawerSide'], ['#qiangb', '#laji', 'spSnow']),
    wish('drawer', 11, 16, ['#chouti-sp'], []),
  ];
  num = 0;
  override totalNum = 12;
  /** Once only, whichever pocket it came from. */
  private isBookOpened = false;
  private hasScoffed = false;

  override startGame() {
    this.orderDrawing();
    this.initNode1();
    GameData.pushStepTips(0);
    this.speak('manSay', 'level5096.sound17');
  }

  initNode1() {
    const loop = tween().by(0.4, { x: -40, y: -40 }).by(0.4, { x: 20 }).by(0.4, { x: 20, y: 40 });
    this.forever('#cangying', loop);

    this.bindPocket('', -75);
    this.bindPocket('1', -115);
    this.onceClick('bankbookClick', () => this.hide(['#cunzhe-ye1', '#cunzhe-ye2', '#cunzhe', 'bankbook']));
    this.onSlide('drawerSide', MovingDir.DOWN, () => {
      this.playSoundAsync('~tap');
      this.swap('drawerSide', ['drawer', '#chouti']);
    });
    this.yieldsToTaps('drawerSide', 'drawerFront', 0, -14);
    this.onTapOrPull('floorHole', () => this.scoffAtMending('plank'));
    this.onTapOrPull('wallHole', () => this.scoffAtMending('#laji'));
  }

  /** The rich buy new. */
  private scoffAtMending(loose: string) {
    this.touchAnswers.nod(this.nodeOf(loose));
    if (this.hasScoffed || this.speaker('manSay').isTalking) return;
    this.hasScoffed = true;
    this.speak('manSay', 'level5096.added1');
  }

  /** He has one before his change, and one after. */
  private bindPocket(which: '' | '1', x: number) {
    this.onSlide(`bankbookNodeSide${which}`, MovingDir.TOP, () => {
      if (this.isBookOpened) return;
      this.playSoundAsync('~tap');
      this.calm(`book${which}`);
      this.moveTo(`book${which}`, 16, 44, 0.15);
      this.swing(`book${which}`, 10, 0.3);
      this.nodeOf(`bankbookNodeClick${which}`).x = x;
    });
    this.yieldsToTaps(`bankbookNodeSide${which}`, `book${which}`, 0, 16);
    this.onceClick(`bankbookNodeClick${which}`, () => {
      this.isBookOpened = true;
      this.swap(['book', 'book1'], ['#cunzhe-ye1', 'bankbook', '#cunzhe']);
    });
  }

  // ---------------------------------------------------------------- what the money does

  /** A shut bankbook takes none. */
  override touchEnd(drag: Drag, k: number, name: string) {
    if (this.isShown('spMan1') && this.droppedOn(drag, 'book1')) this.speak('manSay', 'level5096.added2');
    else super.touchEnd(drag, k, name);
  }

  override beforeAddAndCheck({ name, displayName }: Wish) {
    if (displayName) this.playSoundAsync(displayName);
    this.addProgressNumNode(++this.num);
    if (name === 'cockroach') this.play(this.driveOff());
    if (name === 'man') this.standUp();
    if ((name === 'urinal' || name === 'wall') && this.isShown('#qiangbi2')) this.raiseToilet();
    if (this.num === this.totalNum) this.hitJackpot();
  }

  *driveOff() {
    yield this.scaleTo('#zhanglangche', 0.6, 0.5);
    yield this.moveBy('#zhanglangche', -400, -400, 1);
    yield this.fadeTo('#zhanglangche', 0, 0.3);
  }

  standUp() {
    const money = this.nodeOf(stack);
    money.setPosition(money.x - 70, money.y + 240);
    if (this.num < this.totalNum) this.show('pedestal');
    this.after(0.7, () => this.loop('spMan1', 'xin2'));
    this.nodeOf('manSay').setPosition(100, 355);
  }

  private raiseToilet() {
    this.nodeOf('spToilet').y = 80;
    if (this.isShown('spToilet')) this.show('dais');
  }

  /** The piggy bank is full at last, and the cockroach is back for the party. */
  hitJackpot() {
    this.playSoundAsync('~jingle');
    this.show('jackpot');
    this.loop(['lady', 'child'], 'laughing');
    this.after(1.8, () => this.swap(['#cunzhe', 'pedestal'], 'parked'));
  }

  override gameMoneyFail(seconds: number) {
    this.show('maskNode');
    this.loop('child', 'crying');
    this.gameFail(seconds);
  }
}
