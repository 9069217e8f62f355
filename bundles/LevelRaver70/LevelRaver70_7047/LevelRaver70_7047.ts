/*
 * Runs a level of ten actions, each played as a story, that one wrong drop can lose. Touches go
 * through attempt, items are dropped on ladyConnector, and both end in act, which hides
 * ladyConnector and coatDrag and plays the story through release. Whether ladyConnector is shown
 * is thus the lock that lets one story run at a time. After a story release opens the lock again
 * or, if the level is decided, plays the win; the coat dropped on the man plays the failure.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, type Drag, LevelProgressCounter, level } from 'Script/Game/Level';
import type { Playing, Story } from 'engine';

const sound = (number: number) => `level7047.sound${number}`;
const fart = '~fartShort';
const heartbeat = '~heartbeat';

interface Outlet extends ActionEntry {
  /** She is busy until it ends. */
  story: () => Story;
}

/** Closing time. A villain searches the store, and she passes for a dummy as long as nothing else passes. */
@level('LevelRaver70_7047')
export class LevelRaver70_7047 extends LevelProgressCounter {
  override traps = ['coatDrag'];
  /**
   * The keys are part of node names too: initTouchNode adds Touch to three of them, and inflate
   * makes garbageBagFilling and garbageBagFloating from its stem. Each story is a function, so
   * that its generator is made only when the action is taken.
   */
  override actionConfig: Record<string, Outlet> = {
    potted: { item: 'pottedDrag', tipIndex: 1, story: () => this.poisonPlant() },
    garbageBag: { item: 'garbageBagDrag', still: '#ljd3', tipIndex: 2, story: () => this.inflate('garbageBag', 3, 7) },
    silkStockings: { item: 'silkStockingsDrag', tipIndex: 3, story: () => this.inflate('silkStockings', 5, 5) },
    ballon: { item: 'ballonDrag', tipIndex: 4, story: () => this.inflate('ballon', 7, 9) },
    squat: { tipIndex: 5, hideNodeArr: ['ladyTouch'], story: () => this.squat() },
    button: { tipIndex: 6, hideNodeArr: ['buttonTouch', 'exhaustFan'], showNodeArr: ['buttonClose'], story: () => this.extract() },
    sunhat: { item: 'sunhatDrag', tipIndex: 7, story: () => this.throwHat() },
    perfume: { tipIndex: 8, hideNodeArr: ['perfumeTouch'], story: () => this.spillPerfume() },
    warmPaste: { item: 'warmPasteDrag', tipIndex: 9, story: () => this.soothe() },
    glass: { tipIndex: 10, hideNodeArr: ['glassTouch'], showNodeArr: ['glassBroken'], story: () => this.raiseAlarm() },
  };
  override totalNum = 10;
  private opening: Playing | undefined;
  private readonly dismissed = new Set<string>();

  override startGame() {
    this.orderDrawing();
    this.bindActions('ladyConnector');
    this.initTouchNode();
    this.playSoundAsync(heartbeat, true);
    GameData.pushStepTips(0);
    this.opening = this.play(this.preStory());
  }

  *preStory() {
    yield this.speak('manSay', sound(15)) + 0.5;
    this.speak('ladySay', sound(14));
  }

  /**
   * Stops the opening before her line is due and hushes both speakers, as a line can outlast the
   * story that began it. It has to come before a new line, or it would hush that one as well.
   */
  clearPrestory() {
    this.opening?.stop();
    this.hush('manSay');
    this.hush('ladySay');
  }

  initTouchNode() {
    this.onTapOrPull('ladyTouch', () => this.attempt('squat'));
    for (const action of ['button', 'perfume', 'glass']) this.onTapOrPull(`${action}Touch`, () => this.attempt(action));
    this.onceClick('dummyTouch', () => this.swap('dummyTouch', ['dummyPosture', 'sunhatDrag']));
    this.reveals('curtainTouch', MovingDir.RIGHT, 'curtain', ['buttonTouch', 'drawnCurtain']);
    this.reveals('murdereeTouch', MovingDir.TOP, 'stopper', ['perfumeTouch']);
    this.reveals('bagTouch', MovingDir.TOP, 'handbag', ['bagOpen', 'warmPasteDrag']);
    // The fan points to its switch.
    this.yieldsToTaps('exhaustFan', 'curtain', 44, 0);
    this.onTapOrPull('dummyPosture', () => this.dismiss('addedDress'));
    this.onTapOrPull('guardsCap', () => this.dismiss('addedCap'));
    this.onTapOrPull('dazedGuard', () => this.dismiss('addedGuard'));
  }

  /**
   * Reveals heed no lock, so covers may be pulled away while she is busy. Area and cover vanish
   * together, so each works once. Any direction but RIGHT gets the upward nudge of 14.
   */
  private reveals(area: string, direction: MovingDir, cover: string, found: string[]) {
    this.onSlide(area, direction, () => {
      this.playSoundAsync('~cloth');
      this.swap([area, cover], found);
    });
    const [right, up] = direction === MovingDir.RIGHT ? [16, 0] : [0, 14];
    this.yieldsToTaps(area, cover, right, up);
  }

  // ---------------------------------------------------------------- one at a time

  override dragStartEvent() {
    this.tellToWait();
  }

  /** Sensible, but no use: she says why, once. */
  private dismiss(line: string) {
    // A line is noted as said only when it is really spoken, so one that is refused while she is
    // busy can still be had later.
    if (this.isDecided || this.dismissed.has(line)) return;
    if (!this.isShown('ladyConnector')) return this.tellToWait();
    this.dismissed.add(line);
    this.clearPrestory();
    this.speak('ladySay', `level7047.${line}`);
  }

  private attempt(action: string) {
    if (this.isDone(action) || this.isDecided) return;
    if (this.isShown('ladyConnector')) this.act(action);
    else this.tellToWait();
  }

  /** A right idea that is refused must not be taken for a wrong one. */
  private tellToWait() {
    if (!this.isShown('ladyConnector') && !this.isDecided) this.show('notYet');
  }

  /**
   * Old lines are hushed before the story speaks, and the lock closes before the story starts, so
   * nothing else can be dropped on her meanwhile.
   */
  override act(action: string) {
    this.clearPrestory();
    this.hide(['ladyConnector', 'coatDrag']);
    super.act(action);
    this.play(this.release(this.actionConfig[action]));
  }

  /**
   * Waits out the story, then takes down the notice. After the ninth action of ten there are 4
   * seconds to find the squat before the hint comes, and dismiss keeps it from being told twice.
   */
  private *release({ story }: Outlet) {
    yield* story();
    this.hide('notYet');
    if (this.isDecided) yield* this.winAnim();
    else this.show(['ladyConnector', 'coatDrag']);
    // Nothing else shows that she can bend her knees.
    if (this.speedNum === this.totalNum - 1) this.after(4, () => this.isDone('squat') || this.dismiss('addedGuard'));
  }

  /** The ending waits for the last story, not for a line. */
  override allActionsDone() {}

  // ---------------------------------------------------------------- ten ways out

  private *breakWind(line: number, after: number, { cloud = true, heard = true, move = 'zhan_fangpi5' } = {}) {
    // She strains for 3 seconds, then shows relief. The relief line is not waited for, so the
    // story ends and the lock opens while she is still speaking. A line of 0 means that she
    // strains in silence, as in spillPerfume.
    if (heard) this.playSoundAsync(fart, false, 0.5);
    if (cloud) this.show('cloud');
    this.loop('ladyStandSpine', move);
    if (line) this.speak('ladySay', sound(line));
    yield 3;
    this.hide('cloud');
    this.loop('ladyStandSpine', 'zhan_fangpi3');
    this.speak('ladySay', sound(after));
  }

  private *poisonPlant() {
    this.show('#huap');
    yield* this.breakWind(1, 2);
    this.swap('#huap', 'pottedStatus2');
  }

  private *inflate(stem: string, line: number, secondsAcross: number) {
    this.show(`${stem}Filling`);
    this.scaleTo(`${stem}Filling`, 1.2, 1);
    this.after(1, () => {
      this.hide(`${stem}Filling`);
      this.flyOneAnim(`${stem}Floating`, -20, 20, secondsAcross);
    });
    yield* this.breakWind(line, line + 1, { cloud: false });
  }

  private *soothe() {
    this.show('#nbb');
    yield* this.breakWind(11, 12, { cloud: false, heard: false });
    this.swap('#nbb', 'asleep');
  }

  /**
   * Her speech bubble sinks by 170 with her and must rise by the same, or later lines would hang
   * too low.
   */
  private *squat() {
    this.swap('ladyStandSpine', 'ladyCrouchSpine');
    this.nodeOf('ladySay').y -= 170;
    yield this.speak('ladySay', sound(17)) + 1;
    this.swap('ladyCrouchSpine', ['ladyStandSpine', 'crack']);
    this.nodeOf('ladySay').y += 170;
    this.loop('ladyStandSpine', 'zhan_fangpi3');
    this.speak('ladySay', sound(16));
  }

  private *extract() {
    this.playSoundAsync('~mouseClick');
    this.show(['exhaustFanSpine', 'draught']);
    yield* this.breakWind(21, 18, { move: 'zhan_fangpi2' });
    this.hide('draught');
    this.loop('exhaustFanSpine', 'animation');
    this.playSoundAsync('~clang');
  }

  /**
   * The arm is up 0.3 seconds into zhan_diumaozi; the hat leaves then and flies for 0.7, so it
   * lands as the first second ends. He walks out on a track of his own once his line is over,
   * while this story goes on for 2 and 3 seconds. Line and walk must fit into those 5, or he would
   * be called back before he has gone.
   */
  private *throwHat() {
    this.show(['cloud', 'mzi']);
    this.animate('ladyStandSpine', 'zhan_diumaozi');
    this.playSoundAsync('~whoosh');
    this.after(0.3, () => this.glide('mzi', 0.7, { x: 660, y: 260, angle: -720 }));
    yield 1;
    this.hide('mzi');
    this.after(this.speak('manSay', sound(36)), () => this.play(this.walk(300)));
    yield 2;
    yield* this.breakWind(9, 10);
    this.show('hisNewHat');
    yield* this.walk(-300);
  }

  private *spillPerfume() {
    this.playSoundAsync('~porcelain');
    this.show('perfumeSpine');
    yield 1;
    this.show('smitten');
    yield this.speak('manSay', sound(26));
    this.hide('smitten');
    yield* this.breakWind(0, 19);
  }

  private *raiseAlarm() {
    this.playSoundAsync('~glassBreak');
    this.playSoundAsync('~alarm');
    this.alarmLightAnim();
    yield this.speak('manSay', sound(29));
    yield* this.walk(300);
    yield* this.breakWind(0, 10);
    this.hide('alarmLightOpen');
    yield* this.walk(-300);
  }

  alarmLightAnim() {
    this.show('alarmLightOpen');
    this.toAndFro('#d1', { scaleX: -1 }, { scaleX: 1 }, 0.4);
    this.blink('#d2', 0.2);
  }

  /** Out to the right, or back; he is drawn looking to the left. */
  private *walk(by: number) {
    // Moves are relative, so a walk out needs a walk back of the same length, from 620 to 920 and
    // home again. Only winAnim leaves him out there, and it hides him.
    this.nodeOf('manNode').scaleX = by > 0 ? -1 : 1;
    this.swap('man', 'manSpine');
    if (by > 0) this.playSoundAsync('~steps');
    yield this.moveBy('manNode', by, 0, 0.5);
    this.swap('manSpine', 'man');
  }

  // ---------------------------------------------------------------- the endings

  coatDragStart = () => this.liftOff('coatDrag', 'ladyStandSpine', 'coatless');

  /**
   * The coat goes back on before the squat is tried. The squat swaps the standing figure for the
   * crouching one, and putting the coat back after that would bring up the standing one again.
   */
  coatDragEnd(drag: Drag) {
    if (this.takesActions() && this.droppedOn(drag, 'manConnector')) this.play(this.failAnim());
    else this.putBack('coatDrag', 'ladyStandSpine', 'coatless');
    // Her coat covers most of her, and who taps it means her.
    if (isSlip(drag)) this.attempt('squat');
  }

  /**
   * Deciding comes first, so that no action, line or notice gets in between.
   */
  *failAnim() {
    this.decide();
    this.clearPrestory();
    this.swap('coatDrag', ['bgMask', '#y']);
    yield this.speak('manSay', sound(33)) + 0.5;
    this.stopAudioAsync(heartbeat);
    this.show('blackImg');
    yield this.fadeTo('blackImg', 255, 0.3) + 1;
    this.swap('eyesInTheDark', 'bigMallet');
    yield this.turnTo('bigMallet', 50, 0.5);
    this.show('seeingStars');
    this.playSoundAsync('~boing');
    yield 0.5;
    this.playSoundAsync('~scream');
    this.gameFail(1);
  }

  /**
   * The last story did not wait for her relief line; the first 3 seconds leave room for it. He
   * looks right for half a second and back before he speaks, and is out of the way when the swap
   * removes his whole node.
   */
  *winAnim() {
    const villain = this.nodeOf('manNode');
    yield 3;
    this.show(['bgMask', 'cloud']);
    this.loop('ladyStandSpine', 'holdingOn');
    this.stopAudioAsync(heartbeat);
    yield 1;
    villain.scaleX = -1;
    yield 0.5;
    villain.scaleX = 1;
    yield this.speak('manSay', sound(42)) + 0.5;
    yield* this.walk(300);
    this.swap(['manNode', 'cloud', 'dummyPosture', 'guardOut'], ['blast', 'faintedDummy', 'guardAwake']);
    this.loop('ladyStandSpine', 'zhan_fangpi4');
    this.moveBy('ladyStandSpine', 0, 230, 0.4);
    this.playSoundAsync('~fartLong', false, 0.5);
    this.gameVictory(1.5);
  }
}
