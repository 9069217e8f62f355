import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, type Drag, LevelDragRules, level, type TouchNodeDo } from 'Script/Game/Level';

const fart = '~fartShort';
const rumbling = '~hungry';
const eating = ['r-nanchi1', 'r-nanchi2'];

/** The hint that is done with, and her excuse. */
const excuse = (tipIndex: number, line: number): TouchNodeDo => ({
  tipIndex,
  soundName: `level3291.sound${line}`,
  sayName: 'womanSay',
  closes: true,
});

/** The coach is stretching her, and she had beans. */
@level('LevelRaver32_3291')
export class LevelRaver32_3291 extends LevelDragRules {
  allTouchNodeDo: Record<string, TouchNodeDo> = {
    plant: { ...excuse(1, 4), item: 'flower1', func: () => this.flower1Func(), showNodeArr: ['flower2'] },
    gasMask: {
      ...excuse(2, 6),
      item: 'faceMaskDrag',
      still: 'faceMask0',
      to: 'jiaolianConnector',
      func: () => this.faceMaskDragFunc(),
      scheduleTime: 0,
    },
    socks: { ...excuse(3, 22), item: 'waziDrag', to: ['twoPeopleConnector', 'offHisFeet'], func: () => this.waziDragFunc() },
    ball: { ...excuse(4, 9), item: 'ball1', func: () => this.ball1Func() },
    bucket: { ...excuse(5, 11), item: 'water1', func: () => this.water1Func(), showNodeArr: ['water2'] },
    vacuum: {
      ...excuse(6, 14),
      item: 'xichenqiDrag',
      still: ['xichenqi0', 'xichenqiYy'],
      func: () => this.xichenqiDragFunc(),
      showNodeArr: ['fullVacuum', 'xichenqiYy'],
    },
    knife: { item: 'daoDrag', to: 'liulianConnector', closes: true, uncounted: true, func: () => this.daoDragFunc() },
    durian: {
      ...excuse(7, 18),
      item: 'liulianDrag',
      still: 'flesh',
      to: 'jiaolianConnector',
      func: () => this.liulianDragFunc(),
      scheduleTime: 0,
    },
    cupboard: {
      slide: ['cabinetTouchNode', MovingDir.TOP],
      uncounted: true,
      func: () => this.open({ show: ['cabinetOpen', 'saiziDrag'] }),
    },
    plunger: { ...excuse(8, 20), item: 'saiziDrag', still: 'saizi0', func: () => this.saiziDragFunc(), showNodeArr: ['stuckPlunger'] },
    banana: {
      item: 'banana',
      to: 'beansConnector',
      stays: true,
      closes: true,
      loses: true,
      func: () => this.bananaFunc(),
      soundName: 'level3291.addedBanana',
      sayName: 'womanSay',
    },
  };
  override totalNum = 8;
  private lastExcuse: ActionEntry | undefined;

  override startGame() {
    this.allTouchCheck('twoPeopleConnector');
    this.playSoundAsync(rumbling, true);
    GameData.pushStepTips(0);
    this.speak('womanSay', 'level3291.sound28');
    this.onTapOrPull('gymWindow', () => this.objectTo('addedWindow'));
  }

  override dragStartEvent() {
    this.stopAudioAsync(rumbling);
  }

  /** Her part of the pair is closed whenever the pair is, and so are his feet. */
  override act(action: string) {
    super.act(action);
    if (!this.isShown('twoPeopleConnector')) this.hide(['beansConnector', 'offHisFeet']);
  }

  /** A right thing that slides back must not be taken for a wrong one. */
  override droppedElsewhere(drag: Drag, action: string) {
    this.askToWait(drag, () => this.isShown('twoPeopleConnector'));
    const isForHim = this.actionConfig[action].to === 'jiaolianConnector';
    if (isForHim && this.droppedOn(drag, 'twoPeopleConnector')) this.speak('womanSay', 'level3291.added2');
    return false;
  }

  /** Either would be heard, and neither helps against what is smelt. */
  blenderEnd = () => this.objectTo('addedBlender');
  whistleStart = () => this.liftOff('whistle', 'twoPeopleSp.whistle');
  whistleEnd() {
    this.putBack('whistle', 'twoPeopleSp.whistle');
    this.objectTo('addedWhistle');
  }

  private objectTo(line: string) {
    if (!this.isTalking && !this.isDecided) this.speak('womanSay', `level3291.${line}`);
  }

  /** The smell begins where they come off, or under his nose, if they are held there. */
  waziDragGiven(drag: Drag) {
    const { x, y } = drag.currentTarget;
    if (this.zoneUnder(drag, ['jiaolianConnector', 'offHisFeet'])) this.nodeOf('waziSp').setPosition(x, y + 40);
  }

  /** In his mouth or under his feet: all there is of the pair besides her is him. */
  bananaMissed(drag: Drag) {
    if (this.droppedOn(drag, 'twoPeopleConnector', { width: 0, height: 100 })) this.objectTo('addedShared');
  }

  faceMaskDragMissed(drag: Drag) {
    if (this.droppedOn(drag, 'onTheSill')) this.objectTo('addedCat');
  }

  ball1Start = () => this.hide('ball1Yy');
  ball1Missed = () => this.show('ball1Yy');

  /** Nothing is taken until her latest excuse has been heard out. */
  override actionSpoken(entry: ActionEntry, seconds: number) {
    this.lastExcuse = entry;
    this.hideAllConnector();
    this.after(seconds, () => this.lastExcuse === entry && this.showAllConnector());
  }

  // ---------------------------------------------------------------- what covers it up

  /** A figure that is seen for as long as it moves. */
  private *shows(figure: string, animation = 'animation', linger = 0) {
    this.show(figure);
    yield this.animate(figure, animation) + linger;
    this.hide(figure);
  }

  fangpiDo() {
    this.playSoundAsync(fart);
    this.play(this.shows('fangpiSp', 'fangpi'));
  }

  *flower1Func() {
    this.fangpiDo();
    yield* this.shows('flowerSp');
  }

  /** Afterwards the cat asks for it. */
  *faceMaskDragFunc() {
    this.show('twoPeopleSp.r-mianju');
    this.fangpiDo();
    yield this.getDuration('level3291.sound6');
    this.swap('twoPeopleSp.r-mianju', 'catMask');
  }

  *waziDragFunc() {
    this.playSoundAsync(fart);
    yield* this.shows('waziSp');
    this.flyOneAnim('waziFly');
  }

  *ball1Func() {
    this.show('ballSp');
    this.playSoundAsync(fart);
    yield this.animate('ballSp', 'yujiaqiu');
    this.nodeOf('ballSp').setPosition(163, -431);
    this.loop('ballSp', 'yujiaqiu2');
  }

  *water1Func() {
    this.show(['waterIn1', 'waterIn2']);
    this.playSoundAsync(fart);
    this.fadeTo('waterIn1', 0, 0.5);
    yield this.fadeTo('waterIn2', 255, 0.5);
    this.hide(['waterIn1', 'waterIn2']);
  }

  *xichenqiDragFunc() {
    this.playSoundAsync(fart);
    this.playSoundAsync('~vacuum');
    yield* this.shows('xichenqiSp');
  }

  *daoDragFunc() {
    this.show('daoAnim');
    yield this.turnTo('blade', -90, 0.5);
    this.playSoundAsync('~woodSmash');
    yield this.turnTo('blade', 50, 0.1);
    this.swap('liulian', ['liulianOpen', 'liulianDrag']);
    yield 0.1;
    this.hide('daoAnim');
  }

  *liulianDragFunc() {
    this.fangpiDo();
    this.playSoundAsync('~chew');
    this.hide('twoPeopleSp.akimbo');
    this.showSlots('twoPeopleSp', eating);
    yield 3;
    this.hideSlots('twoPeopleSp', eating);
    this.show('twoPeopleSp.akimbo');
  }

  *saiziDragFunc() {
    this.fangpiDo();
    yield* this.shows('saiziSp', 'saizi', 0.5);
  }

  // ---------------------------------------------------------------- the endings

  *bananaFunc() {
    yield this.moveTo('banana', 161, -45, 0.4);
    this.playSoundAsync('~chew');
    yield this.scaleTo('banana', 0, 0.4);
    this.show(['failSp', 'twoPeopleSp.nanhei']);
    this.playSoundAsync(fart, true);
    this.playSoundAsync('~howl');
  }

  override allActionsDone() {
    this.play(this.afterTheLesson());
  }

  *afterTheLesson() {
    yield* this.changeScene(() => {
      this.swap(['satisfactionProgress2', 'waziFly'], 'endSceen');
      this.playSoundAsync('~entrance');
    });
    this.playSoundAsync('~fartLong');
    this.gameVictory(this.speak('manEndSay', 'level3291.sound26'));
    yield this.animate('coachAlone', 'hiss');
    this.loop('coachAlone', 'empty');
    this.show('leaving');
  }
}
