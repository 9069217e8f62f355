import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, level } from 'Script/Game/Level';
import { LevelUseMoney1 } from 'Script/Game/Level/money/LevelUseMoney1';
import { paidFrom } from 'Script/Game/Level/money/paidFrom';
import { snapBlades } from 'Script/Game/Level/patterns/snapBlades';
import { ToolBreathe } from 'Script/Game/Tool/ToolBreathe';

const he = (line: number) => ({ sayNode: 'manSay', soundName: `level4041.sound${line}` });
const she = (line: number) => ({ sayNode: 'girlSay', soundName: `level4041.sound${line}` });

/** He promised a table with a sea view. His savings came along, but the key to the pig did not. */
@level('LevelRaver40_4041')
export class LevelRaver40_4041 extends LevelUseMoney1 {
  override moneyArr = ['moneyTouch'];
  override connectors = paidFrom('moneyTouch', [
    { name: '#m10-2', showNodes: ['#m10-2-1'], ...he(1), answerIndex: 8 },
    { name: 'sisterConnector', showNodes: ['sisterNode2'], hideNodes: ['sisterNode1'], ...she(2), sayNode: 'sisterSay', answerIndex: 2 },
    { name: 'manConnector', showNodes: ['body2'], hideNodes: ['body1'], ...he(3), answerIndex: 7 },
    {
      name: 'girlHeadConnector2',
      showNodes: ['#r1-8', 'delighted'],
      hideNodes: ['#r1-7', '#r1-2', 'doubtful', 'pleased'],
      ...she(4),
      answerIndex: 12,
    },
    { name: 'stoolConnector', showNodes: ['#m6-2'], hideNodes: ['#m6-1'], ...he(5), answerIndex: 4 },
    {
      name: 'pengConnector',
      showNodes: ['#m5-2', 'roof', 'boards', '#r2-3', 'wallConnector', 'windowConnector', 'stoolConnector'],
      hideNodes: ['#m3-3', '#r2-4', 'pengSpine'],
      ...she(6),
      answerIndex: 3,
    },
    { name: 'windowConnector', showNodes: ['window', 'cloudsConnector'], hideNodes: ['boards'], ...she(7), answerIndex: 6 },
    { name: 'wallConnector', showNodes: ['#m7_1', '#m7-1-1'], hideNodes: ['#m5-2'], ...he(8), answerIndex: 5 },
    { name: 'girlHandConnector', showNodes: ['#r1-5'], hideNodes: ['#r1-4'], ...he(9), answerIndex: 9 },
    { name: '#m12-1', showNodes: ['#pz'], ...he(10), answerIndex: 10 },
    { name: 'sandConnector', showNodes: ['#m3-2', 'sandcastle', 'girlHeadConnector'], hideNodes: ['#m3_4'], ...she(11), answerIndex: 1 },
    { name: 'cloudsConnector', ...he(12), answerIndex: 11 },
  ]);

  override startGame() {
    this.orderDrawing();
    this.playSound('~rain', true);
    this.speak('girlSay', 'level4041.sound14');
    this.onTapOrPull('eager', () => this.speak('sisterSay', 'level4041.addedLobster'), false);
    this.onTapOrPull('#m8-2-2', () => this.isShown('boards') || this.speak('manSay', 'level4041.addedCloud'), false);
    this.rainTween();
  }

  rainTween() {
    this.flap(['#m14-1-2', '#m14-1-1'], 0.1);
  }

  // ---------------------------------------------------------------- her hair was all that held the awning shut

  scissorsEnd(drag: Drag) {
    if (this.droppedOn(drag, 'hairConnector')) this.play(this.cutFree());
  }

  *cutFree() {
    GameData.pushStepTips(0);
    yield* this.scissorsAnim();
    this.swap(['#r1-6', 'scissors', '#r2-3', '#zzw', 'furious'], ['#r1-7', '#r2-4', 'pengSpine.w1', 'doubtful']);
    this.breathe(1.05, 0.1);
    yield* this.boneTween();
    yield* this.pengAnimation();
  }

  *scissorsAnim() {
    yield* snapBlades(this, 128, 250);
  }

  /** A padlock in a thunderstorm. */
  *boneTween() {
    this.playSoundAsync('~thunder');
    for (const name of ['#lightning', '#lightning2', '#lightning', '#lightning2']) {
      const flash = this.nodeOf(name);
      flash.opacity = 255;
      yield 0.2;
      flash.opacity = 0;
    }
  }

  *pengAnimation() {
    Object.assign(this.nodeOf('#peng'), { opacity: 255, scale: 0 });
    this.playSoundAsync('~porcelain');
    yield this.scaleTo('#peng', 1.5, 0.2);
    yield this.scaleTo('#peng', 2, 0.3);
    this.swap(['#m13-1', '#m13-2-1'], ['#m13_2_2', 'moneyTouch']);
    this.glide('#peng', 0.3, { scale: 2.1, opacity: 0 });
  }

  private breathe(depth: number, seconds: number) {
    this.nodeOf('manNode1').getComponent(ToolBreathe)?.changeAction(depth, seconds);
  }

  // ---------------------------------------------------------------- what money does besides

  override touchEnd(drag: Drag, stack: number, name: string) {
    const [left] = this.moneyIndexArr;
    super.touchEnd(drag, stack, name);
    if (this.moneyIndexArr[0] === left && this.droppedOn(drag, 'girlConnector')) this.speak('girlSay', 'level4041.added1');
  }

  /** Half way through the money she begins to enjoy herself. */
  override beforeAddAndCheck() {
    if (this.moneyIndexArr[0] <= 6 && this.isShown('doubtful')) this.swap('doubtful', 'pleased');
  }

  sisterConnectorEnd = () => this.show('towel');
  pengConnectorEnd = () => this.breathe(1.02, 1.7);
  cloudsConnectorEnd = () => this.play(this.clearUp());

  /** What is left of the rain makes a rainbow. */
  *clearUp() {
    yield this.glide('#m8-2-2', 0.5, { x: -1000 });
    this.swap('#m8-2-3', ['#m8-2-4', 'sun']);
    this.fadeTo('rain', 70, 0.5);
  }

  override lastDeed() {
    super.lastDeed();
    this.swap('#m13_2_2', ['romance', 'patient']);
    this.loop('hopeful', 'cheer');
    this.playSoundAsync('~sparkle');
  }

  // ---------------------------------------------------------------- the towel

  towelStart = () => this.liftOff('towel', '#r3-2');

  towelEnd(drag: Drag) {
    if (this.droppedOn(drag, 'girlHeadConnector')) return this.play(this.dryHair());
    if (this.droppedOn(drag, 'girlConnector')) this.speak('girlSay', 'level4041.added2');
    else if (this.zoneUnder(drag, ['#r2-3', '#r2-4', 'body1', 'body2'])) this.speak('manSay', 'level4041.addedTowel');
    this.putBack('towel', '#r3-2');
  }

  *dryHair() {
    this.pin('towel');
    this.hide('girlConnector');
    this.nodeOf('towel').setPosition(133, 145);
    this.playSoundAsync('~rub');
    for (let rub = 0; rub < 3; rub++) {
      yield this.moveTo('towel', 165, 145, 0.2);
      yield this.moveTo('towel', 133, 145, 0.2);
    }
    this.swap(['#r1-9', '#r1-1', 'towel'], ['#r1-2', 'girlHeadConnector2']);
  }
}
