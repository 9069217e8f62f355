/*
 * Runs a puzzle in which notes of the past and of the future each change one thing in a flat,
 * while a meter climbs from 10 towards 130. A drop goes through touchEnd; changNodeByName then
 * scores it and turns the clock, and the connector methods add what is special to one thing. The
 * ways to lose early meet in loseIn, which decides the level before it fails it, and from then on
 * isDecided shuts out further notes. Once the notes are spent, gameMoneyEnd either loses or starts
 * initWinEvent, after which one more drag leads to winAnimation.
 */
import { RandomUtils } from 'Script/Core/Utils/RandomUtils';
import { GameData } from 'Script/Game/Data/GameData';
import { LevelValueMeter } from 'Script/Game/Level';
import { type Drag, LevelUseMoney1, type LevelUseMoney1Connectors, level } from 'Script/Game/Level/money/LevelUseMoney1';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import { type Node, tween } from 'engine';
import { connectors, future, type Handle, past } from './connectors';

const wind = '~wind';
/**
 * Both ages of both people, so a mood reaches whichever of them is on show. Each of these rigs
 * needs the names idle and aghast.
 */
const couple = ['illGrandpa', 'fitGrandpa', 'oldGranny', 'youngGranny'];
const grandpasLines = [
  'sound1',
  'sound2',
  'sound4',
  'sound6',
  'sound9',
  'sound11',
  'sound12',
  'sound14',
  'sound17',
  'added3',
  'added4',
  'added5',
  'addedDaughter',
  'addedFire',
  'addedPigeon',
  'addedDinner',
];

/** They have kept the tower clock all their lives. Some things in their flat were better once, the others will be. */
@level('LevelRaver21_2110')
export class LevelRaver21_2110 extends LevelUseMoney1 {
  override moneyArr = [past, future];
  override connectors = connectors;
  override rightAwayFail = false;
  override goesOn = true;
  /**
   * There are twelve things and the better choice for each adds 10, so 10 + 12 * 10 = 130 is the
   * most one can get. A single wrong note puts the goal out of reach.
   */
  meter = new LevelValueMeter(this, { start: 10, goal: 130 });
  /**
   * The row of the newest note, by which afterAddAndCheck can tell whether it has been overtaken.
   */
  private latest: LevelUseMoney1Connectors | undefined;
  private isWarnedOfEnd = false;
  override subtitleSpeakers = [
    { figures: ['illGrandpa', 'fitGrandpa'], lines: grandpasLines.map((line) => `level2110.${line}`) },
    { figures: ['daughter'], lines: ['level2110.sound23'] },
    { figures: ['youngGranny'], lines: ['level2110.added2'] },
  ];

  override startGame() {
    this.orderDrawing();
    this.playSound(wind, true);
    this.initAnimation();
    this.subtitle('level2110.added1');
    bindTryAgain(this);
    this.onClick('balconyClickNode', () => {
      // The hint waits for the wall to be opened by the future; before that, and after the
      // decision, a click says nothing.
      if (!this.isDecided && this.isShown('#qb3')) this.subtitle('level2110.added3');
    });
  }

  initAnimation() {
    this.shiver('#nainai', -6, 0.1);
    this.bob('#yeye2', -4, 0.1);
    // One round lasts 1.2 seconds: half a second out, half a second back in, and a short rest at
    // full brightness.
    const glimmer = tween().to(0.5, { opacity: 0, scale: 1 }).to(0.5, { opacity: 255, scale: 1.1 }).delay(0.2);
    this.forever('#yhc2', glimmer);
    // A negative scaleX carries the sash through flat and over to its mirrored side, while 0.8
    // below merely narrows the door a little.
    this.blowAnimation('#chuangh2-1', -0.28);
    this.blowAnimation('#men2-2', 0.8);
    this.bob('courier', 8, 0.7);
  }

  blowAnimation(name: string, scaleX: number) {
    this.toAndFro(name, { scaleX: 1, angle: -4 }, { scaleX, angle: 0 }, 0.4);
  }

  /** A second note for a thing is not meant for the wall behind it. */
  override touchEnd(event: Drag, k: number, stack: string) {
    // While a loss or the win plays out, notes have no effect.
    if (this.isDecided) return;
    const row = this.rowUnder(this.connectors, event);
    // A drop that meets no row counts as the wall too, since a thing that was paid for may have
    // nothing live left under the note.
    const isWall = !row || row.name === 'connector2';
    if (isWall && this.isPaidFor(event)) this.subtitle('level2110.added5');
    else super.touchEnd(event, k, stack);
  }

  private isPaidFor({ location }: Drag) {
    // A hidden connector is taken as a thing already paid for. The wall itself is left out, and so
    // is the view, which is hidden until the wall opens and would pass for paid from the start.
    const things = this.connectors.filter(({ name }) => name !== 'connector2' && name !== 'connector11');
    return things.some(({ name }) => !this.isShown(name) && this.checkInRect(location, name));
  }

  /**
   * Points are added before the connector methods run, so those that set the meter to 0 have the
   * last word. A change worth 0 is not right either and leaves the couple aghast.
   */
  override changNodeByName(handle: Handle) {
    super.changNodeByName(handle);
    this.meter.add(handle.num);
    this.windClock(handle.turns);
    this.loop(couple, handle.isRight ? 'idle' : 'aghast');
  }

  /**
   * Two full turns of the minute hand go with 60 degrees of the hour hand, two hours on a dial.
   * The past has turns -1 and sends both hands the other way.
   */
  private windClock(turns: number) {
    for (const [hand, degrees] of Object.entries({ minuteHand: -720, hourHand: -60 })) {
      tween(this.nodeOf(hand))
        .by(0.8, { angle: degrees * turns }, 'cubicOut')
        .start();
    }
  }

  /** A thing that got the wrong money is done with, too. */
  override beforeAddAndCheck(row: LevelUseMoney1Connectors) {
    GameData.pushStepTips(row.answerIndex);
    this.latest = row;
  }

  /** Every note is needed: after the first mistake, and what was said about it, it is fair to tell. */
  override afterAddAndCheck(row: LevelUseMoney1Connectors) {
    // With no note left, gameMoneyEnd gives the verdict, so a warning here would come on top of
    // it.
    const isPlaying = !this.isDecided && this.moneyIndexArr.some((index) => index >= 0);
    // If another note has been placed meanwhile, row is no longer the latest and the warning is
    // left to the newer one.
    if (this.canPass || this.isWarnedOfEnd || !isPlaying || row !== this.latest) return;
    this.isWarnedOfEnd = true;
    this.addErrorTip('level2110.addedSpoilt');
    this.subtitle('level2110.addedSpoilt');
    this.show('again');
  }

  // ---------------------------------------------------------------- what else a note does

  connector1End(stack: string) {
    if (stack === past) return this.playSoundAsync('~catMeow');
    // Granny vanishes along with the mice's arrival, so her place must stop taking notes.
    this.hide('connector3');
    // The change itself is worth 0 and would leave the meter as it was; this wipes out what had
    // been gathered.
    this.meter.set(0);
    this.play(this.mouseDanceAnimation());
  }

  connector2End(stack: string) {
    if (stack === future) return this.stopWind();
    this.meter.set(0);
    this.loseIn(5);
  }

  /**
   * In both of these rows the future shows one of the figures that checkIsAllDie looks for, so the
   * loss follows 2 seconds later.
   */
  connector3End = (stack: string) => stack === future && this.checkIsAllDie();
  connector4End = (stack: string) => stack === future && this.checkIsAllDie();
  connector7End = () => this.stopWind();
  connector10End = (stack: string) => this.playSoundAsync(stack === future ? '~videoCall' : '~whoosh');

  connector5End(stack: string) {
    if (stack === future) this.playSoundAsync('~bubbles');
  }

  connector6End(stack: string) {
    if (stack === future) this.loseIn(0);
  }

  /** The fireflies blink; their meadow stays. */
  connector11End(stack: string) {
    if (stack === past) this.swap('town', 'meadow');
  }

  connector12End(stack: string) {
    if (stack === future) this.play(this.breakBed());
  }

  stopWind() {
    // Both the opened wall and the new window are needed for silence. Each of the two calls this,
    // so it doesn't matter which is paid for first.
    if (this.isShown('#qb3') && this.isShown('#chuangh3')) this.stopAudio(wind);
  }

  // ---------------------------------------------------------------- too far

  private loseIn(seconds: number) {
    // Decided at once, failed later: the delay leaves time for the scene, and no note can slip in
    // during it.
    this.decide();
    this.after(seconds, () => this.gameFail());
  }

  checkIsAllDie() {
    if (this.isShown('#yx3') || this.isShown('#yx2')) this.loseIn(2);
  }

  *mouseDanceAnimation() {
    // loseIn comes only after the 4.3 seconds below, so without this line notes would still count
    // during the party.
    this.decide();
    this.playSoundAsync('~party');
    this.show('smallMouseContainer');
    yield 4.3;
    for (const hill of this.nodeOf('smallMouseContainer').children) {
      // Started without yield, so the mice come out side by side and not one after another.
      if (hill.name === 'smallMouseAnimation') this.play(this.smallMouseComeOutAnimation(hill));
    }
    this.loseIn(3.6);
  }

  *smallMouseComeOutAnimation(hill: Node) {
    this.show(hill);
    // Relies on the order of the children: mouse, soil, effect. The first child of the mouse node
    // must be the one with the skeleton.
    const [smallMouse, soil, soilEffect] = hill.children;
    const [mouse] = smallMouse.children;
    for (const clod of soil.children) {
      const [x, y] = [-4 * RandomUtils.rand(), 6 * RandomUtils.rand()];
      // The second step undoes the first, so a clod trembles around its place and does not wander
      // off.
      this.forever(clod, tween().by(0.2, { x, y }).by(0.2, { x: -x, y: -y }));
      this.scaleTo(clod, 1.2, 0.7);
    }
    this.scaleTo(soil, 0.8, 0.7);
    // The mouse holds still while it moves and comes to life again when the dust has faded.
    this.skeleton(mouse).paused = true;
    yield 0.3;
    yield this.moveTo(mouse, 0, -80, 0.2);
    yield this.fadeTo(soilEffect, 0, 0.2);
    this.skeleton(mouse).paused = false;
    yield 0.2;
    this.hide(soil);
  }

  *breakBed() {
    this.decide();
    yield 1.5;
    this.swap(['#yeye2', '#yeye', '#chuangjia'], 'bed2');
    this.fling('$beizi3', 200, 200);
    this.fling('$zhento', -120, 220);
    this.playSoundAsync('~woodSmash');
    yield 0.5;
    // Every part of the bed is hidden first and #yx2 shown after that, so it is what remains. The
    // check below then finds it and loses in 2 seconds.
    this.swap(['bed2', ...this.nodeOf('#chuangjia').children], ['#chuangjia', '#yx2']);
    this.checkIsAllDie();
  }

  private fling(name: string, x: number, y: number) {
    tween(this.nodeOf(name)).by(0.6, { x, y, opacity: 150 }, 'cubicOut').start();
  }

  // ---------------------------------------------------------------- the pension

  override gameMoneyEnd() {
    // If the last note has already decided the level, its own ending is under way and nothing is
    // added. Otherwise the time that subtitle returns is the delay, so the line is heard before
    // the loss.
    if (this.meter.isReached) this.play(this.initWinEvent());
    else if (!this.isDecided) this.loseIn(this.subtitle('level2110.sound21'));
  }

  *initWinEvent() {
    this.show('courier');
    // Opening the window hides the node that takes the clicks and uncovers connector13, the place
    // where the last note belongs.
    this.onDoubleClick('balconyClickNode', () => this.open({ hide: ['balconyClickNode', '#menchuang'], show: ['connector13', 'leaves'] }));
    this.playSoundAsync('~knock');
    yield 0.7;
    yield this.subtitle('level2110.sound22');
    this.open({ hide: '#men3-1' });
    Object.assign(this.nodeOf('moneyDrag'), { scale: 0, x: 450, y: 200, active: true });
    yield this.glide('moneyDrag', 0.6, { x: 191, y: -270, scale: 1 });
    this.open({ show: '#men3-1' });
    // Released only after the glide, with the spot where it came to rest.
    this.unpin('moneyDrag', { x: 191, y: -270 });
    // With 130 on the meter it looks like the end.
    yield 6;
    if (!this.isDecided) this.subtitle('level2110.addedDinner');
  }

  moneyDragEnd(drag: Drag) {
    // Before the window is opened a drop lands on the balcony node and earns just a hint.
    if (this.droppedOn(drag, 'connector13')) this.play(this.winAnimation());
    else if (this.droppedOn(drag, 'balconyClickNode')) this.subtitle('level2110.added4');
  }

  /** It is their daughter who has brought the dinner. */
  *winAnimation() {
    this.decide(true);
    // Set before the spoken lines, so victory comes after 7.6 seconds however long they take.
    this.after(7.6, () => this.gameVictory());
    // The rows use the answers 0 to 11, so this last step is 12.
    GameData.pushStepTips(12);
    this.playSoundAsync('~right');
    this.swap(['moneyDrag', '#yhc1', '#zhaozi', 'helmet'], ['foodSmog', 'daughter', 'reunion']);
    // The old pair have no party move. They need none: 130 points can't be had without making both
    // of them young.
    this.loop(['fitGrandpa', 'youngGranny', 'cat'], 'party');
    yield this.subtitle('level2110.sound23');
    yield this.subtitle('level2110.added2');
    this.playSoundAsync('~cheering');
  }
}
