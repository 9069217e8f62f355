/*
 * Runs a level in which ten numbered spots are found by touch while a couple quarrels.
 * `touchStartEvent` compares a touch with the spots that are open and hands each hit to the
 * inherited `pushAnswer`; `playTargetName` and `playTargetEnd` hold what follows a find. A spot is
 * open while it is active and its scale is above 0: uncovering a thing shows its spot, and an open
 * close-up holds spots 9 and 10 at scale 0. The last find starts `gamewin`.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import type { Named } from 'Script/Core/UI/Base/LevelTouches';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { LevelFindExcuses, level } from 'Script/Game/Level/finding/LevelFindExcuses';
import { type Point, pointInPolygon, type TouchEvent } from 'engine';

const own = (line: number) => `level5083.sound${line}`;
/** The spots that lie on a close-up, and those that lie under one. */
const closeUps: Record<string, readonly [closeUp: string, thing: string]> = { 4: ['#chuandan', '#chuandan1'], 8: ['#sj', 'iphone'] };
const covered = ['9', '10'];
const coveredThings = ['#ggx', 'grandDuck'];

/** He has been in the bathroom for three hours, all by himself. */
@level('LevelRaver50_5083')
export class LevelRaver50_5083 extends LevelFindExcuses {
  couple = { him: 'manSay', her: 'girlSay' };
  excuses = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map(own);
  override eyeLevel = -600;
  fighting = false;

  override initGame() {
    super.initGame();
    // Ten lines for ten spots: the entry at index 0 belongs to the node named '1', and
    // `touchStartEvent` takes the names of the spots from these indices.
    this.answerList = [...[11, 12, 13, 14, 15, 16, 17].map(own), 'level7046.sound1', 'level5016.sound1', own(20)];
    this.initNode();
    this.play(this.startAnime());
  }

  *startAnime() {
    yield this.sheSays('level5016.sound3') + 0.5;
    this.heSays(own(21));
    this.hide('maskNode');
  }

  // ---------------------------------------------------------------- a finger counts as soon as it comes down

  override initTouch() {
    super.initTouch();
    // Without this a spot could count again when the finger lifts. Both handlers are set after
    // `super`, so that these are the ones that stay.
    this.toolTouch.touchEndEvent = undefined;
    this.toolTouch.touchStartEvent = (point) => this.touchStartEvent(point);
  }

  touchStartEvent(point: Point) {
    const found = this.passAnswers.length;
    // There is no early exit, so one touch finds every open spot it lies in, even two that
    // overlap.
    for (const i of this.answerList.keys()) {
      const spot = this.nodeOf(String(i + 1));
      const isOpen = spot.active && spot.scale > 0 && !this.passAnswers.includes(spot.name);
      if (isOpen && pointInPolygon(point, CCUtils.getPolygon(spot))) this.pushAnswer(spot);
    }
    if (this.passAnswers.length === found) this.play(this.remindOfCloseUp(point));
  }

  /** While one is open, other things can't be found: it says that its turn has come. */
  private *remindOfCloseUp(point: Point) {
    // A close-up counts as open once its spot has a scale, which `lookAt` gives it after 0.5 s;
    // until then a miss brings no bounce. She speaks only if the touch was on a covered thing, but
    // any miss makes the close-up swell to 1.08 and back.
    const open = Object.keys(closeUps).filter((spot) => this.nodeOf(spot).scale > 0 && !this.passAnswers.includes(spot));
    const isRight = coveredThings.some((thing) => this.isShown(thing) && this.checkInRect(point, thing));
    if (open.length && isRight) this.sheSays('level5083.addedThisFirst');
    for (const scale of [1.08, 1]) {
      for (const spot of open) this.scaleTo(closeUps[spot][0], scale, 0.12);
      yield 0.12;
    }
  }

  override onceClick(named: Named, callback: (event: TouchEvent) => void, playClick = true) {
    const node = this.nodeOf(named);
    // The node is its own owner here, so this clears an earlier registration of the same kind, and
    // the same call inside `touched` makes the callback run once only.
    node.offOwner(node);
    const touched = (event: TouchEvent) => {
      node.offOwner(node);
      if (playClick) this.playSoundAsync('~tap');
      callback(event);
    };
    node.on('touchstart', touched, node);
  }

  // ---------------------------------------------------------------- uncovering

  initNode() {
    this.onSlide('gai', MovingDir.TOP, () => this.play(this.gush()));
    this.onceClick('scubaGirl', () => this.play(this.surface()), false);
    this.onSlide('#guan', MovingDir.RIGHT, () => {
      this.playSoundAsync('~cabinetClose');
      this.swap('#guan', ['#kai', '#ggx']);
      // Spot 9 has two locks: it is inactive until the cupboard has been open for 0.5 s, and its
      // scale is 0 while a close-up is open.
      this.after(0.5, () => this.show('9'));
    });
    this.yieldsToTaps('gai', '#mt-guan', 0, 14);
    for (const [spot, [closeUp, thing]] of Object.entries(closeUps)) this.onceClick(thing, () => this.lookAt(closeUp, spot));
  }

  *gush() {
    this.swap('#mt-guan', ['#mt-kai', 'spSpray']);
    this.animate('spSpray', 'animation');
    this.playSoundAsync('~squirt');
    this.after(0.5, () => this.loop('spSpray', 'animation2'));
    this.moveBy('#siwa', 0, 50, 0.3);
    yield this.scaleTo('#siwa', 1, 0.3);
    this.show('1');
    // Never ends, so nothing may wait for `gush` to finish. Each round moves the silk 30 down and
    // 30 back, so it doesn't drift.
    for (;;) {
      yield 0.1;
      yield this.moveBy('silk', 0, -30, 0.3);
      yield this.moveBy('silk', 0, 30, 0.3);
    }
  }

  *surface() {
    this.animate('spGirl1', 'qilai');
    this.playSoundAsync('~pour');
    yield 0.5;
    this.loop('spGirl1', 'qilai2');
    this.show('5');
  }

  private lookAt(closeUp: string, spot: string) {
    this.playSoundAsync('~tap');
    this.scaleTo(closeUp, 1, 0.15);
    // The covered spots close at once, but the close-up's own spot opens after 0.5 s, so the touch
    // that opens the picture can't find it too. `playTargetName` undoes this.
    this.resize(covered, 0);
    this.nodeOf('#guan').pauseInput();
    this.after(0.5, () => this.resize([spot], 1));
  }

  private resize(spots: readonly string[], scale: number) {
    for (const spot of spots) this.nodeOf(spot).scale = scale;
  }

  // ---------------------------------------------------------------- finding

  override playTargetName(name: string) {
    super.playTargetName(name);
    if (name === '7') this.loop('statue', 'giggles');
    if (!closeUps[name]) return;
    this.playSoundAsync('~tap');
    this.hide(closeUps[name][0]);
    this.nodeOf('#guan').resumeInput();
    // The loop in `touchStartEvent` reaches 10 after 4 and 8, so giving the scale back at once
    // could let the same touch find the duck as well.
    this.after(0.4, () => this.resize(covered, 1));
  }

  /**
   * The close-up is gone by now, so the ring moves to the thing it showed. If 2 and 3 complete the
   * list together, both calls see everything found, but only '3' is last in `passAnswers`, so the
   * ending starts once.
   */
  override playTargetEnd(name: string) {
    if (closeUps[name]) this.moveRing(name, closeUps[name][1]);
    // One touch may find the last two.
    if (this.isAllFound && name === this.passAnswers.at(-1)) this.play(this.gamewin());
  }

  /** Nor does she cut short what she wants explained first. */
  override retort(line: string) {
    return this.speaker('girlSay').isTalking ? 0 : super.retort(line);
  }

  *fight() {
    if (!this.fighting) this.play(this.slap());
    // 0.6 s is the length of `slap`, 0.2 + 0.4, and the least to wait even when `retort` gives 0.
    // If another slap is running by then, the idle poses are left to that later call.
    yield Math.max(0.6, this.retort('level5016.sound1'));
    if (this.fighting) return;
    this.loop('spGirl', 'ilde');
    this.loop('spMan', 'idle');
  }

  /** Twice, and quickly. */
  private *slap() {
    const [her, him] = [this.skeleton('spGirl'), this.skeleton('spMan')];
    this.fighting = true;
    her.setAnimation('da');
    him.setAnimation('beida_2');
    her.timeScale = him.timeScale = 2.3;
    yield 0.2;
    this.playSoundAsync('~slap', false, 3);
    yield 0.4;
    this.playSoundAsync('~slap', false, 3);
    this.fighting = false;
    // Otherwise the idle loops would go on at 2.3 times their speed.
    her.timeScale = him.timeScale = 1;
  }

  /** The jury gives its marks, and he goes where his excuses belong. */
  *gamewin() {
    this.stepBack();
    for (const spot of this.passAnswers) this.fadeTo(spot, 0, 0.5);
    yield 3.5;
    this.show('marks');
    this.fadeTo('spMan', 0, 0.5);
    this.hide(['#siwa', 'spSpray', 'mop']);
    yield this.fadeTo('spManEnd', 255, 0.5);
    this.swap('spGirl', 'rid');
    this.playSoundAsync('~sob', false, 3);
    yield this.sheSays(own(29));
    this.gameVictory();
  }
}
