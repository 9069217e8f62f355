/*
 * Runs a level in which 233 people are counted out of twelve places, some of them behind doors or
 * reached with the hammer or the pump. A found person passes through beforePropClick, propToBoxEnd
 * and scene1End, while the inherited price holds the running count. The front desk differs: its
 * answer gains one with each person who steps up behind it, and that queue is counted by its own
 * chain of taps. Whichever addition brings price to 233, in a room or in the queue, leads to
 * release() and victory.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, level } from 'Script/Game/Level';
import { LevelHaggleBase } from 'Script/Game/Level/finding/LevelHaggleBase';
import type { ToolAnswer } from 'Script/Game/Tool/ToolAnswer';
import { type Node, tween } from 'engine';

const everybody = 233;
/**
 * The desk's own answer is the first person, so the chain runs from 2 to 10 and adds nine to
 * price.
 */
const lastInQueue = 10;
/** In the order of the hints. */
const places = ['Blanket', 'Cabinet', 'WC', 'Stand', 'LieDown', 'Computer', 'Phone', 'Photo', 'Window', 'Robot', 'Table', 'Land'];
/**
 * 'answerWC' gives 'WC', the key for the hint index and for the node 'penguinWC'.
 */
const placeOf = ({ node }: ToolAnswer) => node.name.slice('answer'.length);

/** The igloo is infested with tourists. The penguin counts them out, and his relations move in. */
@level('LevelRaver30_3075')
export class LevelRaver30_3075 extends LevelHaggleBase {
  /**
   * Swings so far; the hammer is good for two, one on the ice and one on the table.
   */
  hummerUsenum = 0;
  /** A full strip is not the end while people queue at the front desk. */
  override goesOn = true;

  override startGame() {
    super.startGame();
    this.orderDrawing('scene1');
    this.onceClick('doorClickNode', () => this.openOn('answerWC', '#m5'));
    this.onceClick('cabinetClickNode', () => {
      this.show('open');
      this.openOn('answerCabinet', '#m11-3');
    });
    this.onSlide('curtainTouchNode', MovingDir.HORIZONTAL, () => {
      this.swap('#m7-2', ['#m7-1', 'windowClickNode']);
      this.playSoundAsync('~curtain');
    });
    this.yieldsToTaps('curtainTouchNode', '#m7-2', 14, 0);
    this.yieldsToTaps('#r12-2', '#r12-2', 0, 10);
    this.onceClick('windowClickNode', () => this.openOn('answerWindow', '#m12', 0.02));
  }

  /** Never at once: the tap that opens would find them too. */
  private openOn(guests: string, door: string, seconds = 0) {
    this.open({ hide: door });
    this.after(seconds, () => this.show(guests));
  }

  // ---------------------------------------------------------------- tools

  hammerTouchNodeEnd(drag: Drag) {
    // landConnector is shown once the man lying there is tapped; until then a hammer dropped on
    // that spot comes through to the last branch.
    if (this.droppedOn(drag, 'landConnector')) this.play(this.smash('landConnector', '#m1', ['#m13', 'answerLand'], '~wallSmash'));
    else if (this.droppedOn(drag, 'tableConnector'))
      this.play(this.smash('tableConnector', 'table', ['#m8-1', 'answerTable'], '~woodSmash'));
    else if (this.isShown('answerLieDown') && this.checkInRect(drag.location, 'landConnector')) this.play(this.protest());
  }

  /** Not while he lies there. */
  *protest() {
    this.playSoundAsync('~wrong');
    yield this.moveBy('answerLieDown', 0, 30, 0.1);
    this.moveBy('answerLieDown', 0, -30, 0.15);
  }

  *smash(zone: string, whole: string, broken: string[], sound: string) {
    const { x, y } = this.nodeOf(zone);
    this.pin('hammerTouchNode');
    this.hide(zone);
    this.hummerUsenum++;
    yield* this.hummerAnim(x, y);
    this.swap(whole, broken);
    this.playSoundAsync(sound);
    // The count went up before the swing, so 2 means that both targets are broken and the hammer
    // need not go home.
    if (this.hummerUsenum === 2) return this.hide('hammerTouchNode');
    this.turnTo('lying', 76, 0.1);
    yield* this.sendHome('hammerTouchNode', 0.1);
  }

  *hummerAnim(x: number, y: number) {
    // Not yielded, so the hammer tilts while it flies. The blow itself is a slow backswing to -30
    // and a fast stroke to 50.
    this.turnTo('lying', 20, 0.5);
    yield this.moveTo('hammerTouchNode', x, y, 0.5);
    yield this.turnTo('#m4', -30, 0.5);
    yield this.turnTo('#m4', 50, 0.1) + 0.1;
    this.nodeOf('#m4').angle = 0;
  }

  airTouchNodeEnd(drag: Drag) {
    if (this.droppedOn(drag, 'robotConnector')) this.play(this.inflate());
  }

  *inflate() {
    const { x, y } = this.nodeOf('robotConnector');
    this.pin('airTouchNode');
    this.show('answerRobot');
    yield this.moveTo('airTouchNode', x + 40, y + 40, 0.5);
    this.playSoundAsync('~pump');
    // One stroke takes 0.2 seconds, so seven last 1.4, which is when the pump is hidden. The move
    // is 7 across for 28 up, a slant of about 14 degrees, the tilt of the drawn pump.
    tween(this.nodeOf('#air2'))
      .repeat(7, tween().to(0.1, { x: 75, y: 90 }).to(0.1, { x: 68, y: 62 }))
      .start();
    this.after(1.4, () => this.hide('airTouchNode'));
    yield this.scaleTo('#r12-2', 2, 0.5);
    this.nodeOf('#r12-1').scale = 0.5;
    // The first figure has swollen to 2 when the other replaces it at 0.5 and grows on to 1, so
    // the change happens in mid-movement.
    this.swap('#r12-2', '#r12-1');
    this.scaleTo('#r12-1', 1, 0.5);
  }

  // ---------------------------------------------------------------- the count

  override beforePropClick(answer: ToolAnswer) {
    const place = placeOf(answer);
    GameData.pushStepTips(places.indexOf(place));
    if (place === 'LieDown') this.show('landConnector');
    // price does not hold this answer yet, so its share is added for the test.
    if (this.price + answer.priceNum >= everybody) this.decide(true);
  }

  override propToBoxEnd(answer: ToolAnswer) {
    // At the desk the penguin waits until the last in the queue is counted, see
    // onClickPeopleStanding.
    if (placeOf(answer) !== 'Stand') this.moveIn(placeOf(answer));
    this.tick();
    super.propToBoxEnd(answer);
  }

  private moveIn(place: string) {
    this.show(`penguin${place}`);
    this.playSoundAsync('~duck');
  }

  private tick() {
    // Back to idle after the tick, unless the count is full by then: release() has set him waving,
    // and idle would replace that.
    this.after(this.animate('inspector', 'tick'), () => this.price < everybody && this.loop('inspector', 'idle'));
  }

  answerStandToBox(answer: ToolAnswer) {
    // Slots and passAnswers share their order, so the desk's index in one finds its slot in the
    // other. The desk must already be in passAnswers.
    const slot = (this.sceneProp as Node).children[this.passAnswers.indexOf('answerStand')];
    this.onClickPeopleStanding(slot, answer, 2);
  }

  /** Behind each one at the front desk stands another. */
  onClickPeopleStanding(slot: Node, desk: ToolAnswer, k: number) {
    const person = `#r6-${k}`;
    const counted = () => {
      this.playSoundAsync('~right');
      this.hide(person);
      // The first one may still be on his way to the slot, and writes it when he lands.
      desk.priceNum = k;
      this.writeSlot(slot, desk);
      this.price++;
      this.tick();
      if (k < lastInQueue) this.onClickPeopleStanding(slot, desk, k + 1);
      else this.moveIn('Stand');
      if (this.price >= everybody) this.release();
    };
    this.show(person);
    // For the first half second a tap earns just the subtitle, and not even that while somebody
    // talks; then counted takes over.
    this.onClick(person, () => this.isTalking || this.subtitle('level3075.addedSlower'), false);
    this.after(0.5, () => this.onceClick(person, counted, false, 0));
    this.play(this.ringWhenForgotten(person));
  }

  /** The hints are spent by the time that only the queue is left. */
  private *ringWhenForgotten(person: string) {
    // Ends once the person is hidden, that is, counted. While the strip still lacks an answer it
    // goes on in silent rounds of 5 seconds.
    for (;;) {
      yield 5;
      if (!this.isShown(person)) return;
      if (this.passAnswers.length < places.length) continue;
      this.playSoundAsync('~doorbell');
      yield* this.jiggle(person, 0, 30, 3);
    }
  }

  scene1End(answer: ToolAnswer) {
    // The desk cannot complete the count by itself, as nine more stand behind it.
    if (placeOf(answer) === 'Stand') this.answerStandToBox(answer);
    else if (this.price >= everybody) this.release();
  }

  /** The roof comes off, and there they go. */
  private release() {
    this.show('floe');
    this.moveBy('floe', 70, 0, 2.5);
    this.glide('roof', 0.6, { y: 700, opacity: 0 });
    this.loop('inspector', 'wave');
    this.playSoundAsync('~cheering');
    this.gameVictory(2);
  }
}
