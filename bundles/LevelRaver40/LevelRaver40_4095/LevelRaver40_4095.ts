/*
 * Runs a wedding level where each bride has a test and the groom's notes can be opened for
 * comparison. `startGame` binds the touches and then starts the phone call, whose mask keeps the
 * player waiting until the notes are open. Passing a test sets `isTested` and shows the page's
 * marker, while pages, brides and the verdict come from `Wedding`. The last page goes another way:
 * undressing the groom uncovers his phone, and answering it decides the level and plays the
 * ending.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, level } from 'Script/Game/Level';
import type { Point } from 'engine';
import { Wedding } from './Wedding';

const [heatMin, heatMax] = [26, 30];
/**
 * The parts of his stretched mouth, shown and hidden together so that no piece of it is left on
 * the screen.
 */
const puckered = ['manSpine.l2', 'manSpine.bone36', 'manMouth'];

/** Six brides under six veils, and a groom who must not look. None of them is his. */
@level('LevelRaver40_4095')
export class LevelRaver40_4095 extends Wedding {
  heat = heatMin;
  /** How often his notes have been put away. */
  ipNum = 0;

  /**
   * Handlers are bound before the call starts, since its generator shows nodes that must already
   * answer to a touch when the mask goes. Sequences kept in `talking` are the ones that run as the
   * current talk.
   */
  override startGame() {
    this.orderDrawing();
    this.initBtnOnClick();
    this.initIpTouch();
    this.initAirTouch();
    this.manMouthTouch();
    this.onSlide('snke', MovingDir.DOWN, () => (this.talking = this.play(this.snkeTouch())));
    this.yieldsToTaps('snke', 'snake', 0, -16);
    this.onSlide('manBodyTouch', MovingDir.ALL, () => (this.talking = this.play(this.manBodyTouch())));
    this.yieldsToTaps('manBodyTouch', 'manSpine', 0, 12);
    this.onTapOrPull('moneyTooEarly', () => this.say('manAll', 'level4095.addedAbs'), false);
    this.onceClick('manPhoneTouch', () => this.play(this.manPhoneTouch()));
    this.play(this.phoneCall());
  }

  /**
   * The mask stays up for the whole call. The swap comes 0.2 seconds into the groom's movement, so
   * that the phone changes place while his hand is there.
   */
  *phoneCall() {
    this.showMask();
    yield 0.5;
    yield this.glide('#shouji-2', 0.2, { x: 190, y: 10, scale: 1 });
    yield this.speak('girlSay', 'level4095.sound11');
    this.hush('girlSay');
    yield this.say('manOnPhone', 'level4095.sound10', true);
    this.hide('#shouji-2');
    this.animate('manSpine', 'animation3');
    yield 0.2;
    this.swap('manSpine.sj', ['manSpine.bone34', 'manSpine.bone38']);
    this.playSoundAsync('~rub');
    yield 0.3;
    this.show('ipDetail');
    this.hideMask();
    this.groomDoes('animation2');
  }

  // ---------------------------------------------------------------- his notes on her

  initIpTouch() {
    // Each opening sets the notes back to y -390 and scale 0 first, so the glide starts from the
    // same point however the last one ended.
    this.onClick('ipTouch', () => {
      this.show('ipDetail');
      Object.assign(this.nodeOf('#ip'), { y: -390, scale: 0 });
      this.glide('#ip', 0.2, { y: 0, scale: 1.5 });
    });
    this.onClick('ipDetailClose', () => this.play(this.putNotesAway()));
  }

  /**
   * The close button goes at once, so a second tap during the glide cannot start this again. It
   * returns together with the hiding of its parent, ready for the next opening.
   */
  private *putNotesAway() {
    // `ipNum++` gives the old value, so the bride speaks at the first closing only.
    if (this.ipNum++ === 0) this.say(this.bride, 'level4095.sound12');
    this.hide('ipDetailClose');
    yield this.glide('#ip', 0.2, { y: -390, scale: 0 });
    this.swap('ipDetail', 'ipDetailClose');
  }

  // ---------------------------------------------------------------- the tests

  private foundOut(marker: string) {
    this.isTested = true;
    this.show(marker);
  }

  /**
   * On the pot it passes the test; on the bride it gets an answer but proves nothing; elsewhere
   * nothing happens. Success hides the dragged thing, so it cannot be dropped twice.
   */
  xiangcaiEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'hotPotNode')) {
      if (this.droppedOn(drag, this.bride)) this.say(this.bride, 'level4095.addedHungry');
      return;
    }
    this.playSoundAsync('~right');
    this.swap('xiangcai', ['#huoguo2', 'caihong']);
    this.brideDoes('animation4');
    this.say(this.bride, 'level4095.sound23');
    this.foundOut('turnNode_1');
  }

  initAirTouch() {
    // At 30 the panel no longer opens, so the test cannot be run a second time.
    this.onClick('#kt2', () => this.heat < heatMax && this.show('airDetail'));
    // Closes the panel by way of its first child, so the order of the children in the scene
    // matters.
    this.onClick(this.nodeOf('airDetail').children[0], () => this.hide('airDetail'));
    // Only the lower end needs a limit: 26 - 1 gives 25 and is raised to 26. At the upper end
    // `swelter` takes the panel away.
    this.onClick('#ann2', () => this.setHeat(Math.max(heatMin, this.heat - 1)));
    this.onClick('#ann1', () => this.setHeat(this.heat + 1));
  }

  /**
   * Each degree has two nodes, such as #27 and #27-2. `heat` still holds the old degree during the
   * swap and must be changed after it, or the old number would stay lit.
   */
  private setHeat(heat: number) {
    this.swap([`#${this.heat}`, `#${this.heat}-2`], [`#${heat}`, `#${heat}-2`]);
    this.heat = heat;
    if (heat === heatMax) this.talking = this.play(this.swelter());
  }

  /**
   * The test counts as passed only after she has finished speaking and the veil is off, not at the
   * moment 30 is reached.
   */
  private *swelter() {
    this.hide('airDetail');
    this.playSoundAsync('~right');
    this.brideDoes('animation7');
    yield this.say(this.bride, 'level4095.sound13');
    this.playSoundAsync('~rub');
    this.hide('brideSpine_2.root40');
    this.foundOut('turnNode_2');
  }

  /**
   * End and cancel share one handler, so a broken-off drag also puts the mouth away. An
   * interrupted touch never leads to a kiss, even over her face.
   */
  manMouthTouch() {
    const lips = this.nodeOf('manMouthTouch');
    const letGo = ({ location, isInterrupted }: Drag) => {
      if (!isInterrupted && this.checkInRect(location, 'brideFace')) return void this.play(this.kiss());
      this.hide(puckered);
      this.stretch(0, 0);
    };
    lips.on('touchstart', () => this.show(puckered), lips);
    lips.on('touchmove', ({ location }) => this.reachFor(location), lips);
    lips.on('touchend', letGo, lips);
    lips.on('touchcancel', letGo, lips);
  }

  /**
   * Turns the finger's place, seen from his mouth, into a length and an angle in degrees: 30
   * across and 40 up give 50 and about 53.
   */
  private reachFor(point: Point) {
    const { x, y } = this.nodeOf('manMouthTouch').toLocal(point);
    this.stretch(Math.hypot(x, y), (Math.atan2(y, x) * 180) / Math.PI);
  }

  /**
   * One part is made as wide as the length and the other is moved to its far end, so the two must
   * always get the same number. Zero for both is the mouth at rest.
   */
  private stretch(length: number, angle: number) {
    this.nodeOf('#1-5-2').width = this.nodeOf('#1-5-1').x = length;
    this.nodeOf('manMouth').angle = angle;
  }

  /**
   * Sets `isTested` itself instead of calling `foundOut`, because the marker has to wait until the
   * lips are back. Wherever in her face the finger let go, the mouth is first aimed at the middle.
   * The width and the tip then glide to 0 in the same 0.2 seconds, so they stay joined.
   */
  private *kiss() {
    this.showMask();
    this.isTested = true;
    this.playSoundAsync('~right');
    this.playSoundAsync('~kiss');
    this.reachFor(this.nodeOf('brideFace').toWorld({ x: 0, y: 0 }));
    this.hide('manMouthTouch');
    this.animate('brideSpine_3', 'animation5');
    this.after(0.5, () => this.brideDoes('animation6'));
    yield this.say('manAll', 'level4095.sound15', false);
    this.say(this.bride, 'level4095.sound14');
    this.glide('#1-5-2', 0.2, { width: 0 });
    yield this.glide('#1-5-1', 0.2, { x: 0 });
    this.swap(puckered, 'turnNode_3');
    this.hideMask();
  }

  /**
   * The slide is finished for the player first; what was hidden shows after that, and the test is
   * passed without waiting for her words.
   */
  *snkeTouch() {
    yield this.glide('snke', 0.2, { y: 490 });
    this.show(['#3-2-1', 'brideSpine_4.zj_3']);
    this.toAndFro('#3-2-1', { angle: 10 }, { angle: 0 }, 0.1);
    this.playSoundAsync('~right');
    this.toAndFro('brideNode_4', { scaleY: 1.03 }, { scaleY: 1 }, 0.1);
    this.say(this.bride, 'level4095.sound16');
    this.foundOut('turnNode_4');
  }

  /** It proves nothing. */
  fangdajingEnd(drag: Drag) {
    // Leaves `isTested` alone, so Next is still refused after the veil has burnt. The glass goes
    // as well, which makes this happen once.
    if (!this.droppedOn(drag, 'brideAll_4')) return;
    this.playSoundAsync('~right');
    this.swap(['fangdajing', 'brideSpine_4.root44'], ['turnNode_4_1', 'ashes']);
    this.say('brideAll_4', 'level4095.sound24');
  }

  // ---------------------------------------------------------------- the last one

  *manBodyTouch() {
    // Takes away its own touch zone, so it cannot run twice, and the one that answers to pulling
    // the money too early.
    this.swap(['manSpine.bone17', 'manSpine.bone34', 'manBodyTouch', 'moneyTooEarly'], ['manSpine.yf', 'turnNode_5']);
    this.playSoundAsync('~rub');
    this.playSoundAsync('~right');
    yield this.say('manAll', 'level4095.sound20');
    yield this.say(this.bride, 'level4095.sound19');
    yield this.say('manAll', 'level4095.sound18');
    // Not waited for, unlike the three lines before it, so the phone buzzes while he is still
    // talking. Its touch zone appears only now.
    this.say('manAll', 'level4095.sound17');
    this.swap('manSpine.bone38', ['manSpine.bone39', 'manPhoneTouch']);
    this.playSoundAsync('~buzz');
  }

  /**
   * The verdict is given before anything moves. After the payment has been shown for 3 seconds,
   * `yield*` runs the other woman's entrance to its end before victory is declared.
   */
  *manPhoneTouch() {
    this.decide(true);
    GameData.pushStepTips(this.page);
    this.swap(['manPhoneTouch', 'manSpine.yf', `btnAll_${this.page}`, 'ipTouch'], ['manSpine.bone17', 'manSpine.bone34', 'turnNode_6']);
    this.animate('manSpine', 'animation3');
    yield 0.2;
    this.swap(['manSpine.bone39', 'manSpine.bone34'], 'manSpine.sj');
    yield 0.3;
    this.show(['#1-zhuanzhang', 'money']);
    this.playSoundAsync('~notice');
    this.playSoundAsync('~jingle');
    this.groomDoes('animation1');
    this.comeDown();
    yield 3;
    this.hide('#1-zhuanzhang');
    yield* this.comeIn('girlNode_2');
    this.show('manSpine.bone36');
    this.gameVictory(this.say('girlAll', 'level4095.sound21'));
  }

  /** Money brings down the gallery, and lifts the last veil. */
  private comeDown() {
    // The count follows the page: on page 5 it hides guest_0 to guest_4.
    this.hide(['turnNode_5', ...Array.from({ length: this.page }, (_, i) => `guest_${i}`)]);
    this.show('scramble');
    this.animate(`brideSpine_${this.page}`, 'animation3');
  }
}
