/*
 * Runs a sled chase in which every accepted drop adds speed, and the speed decides when the bear
 * can be dragged. Money and time come in through `touchEnd` and the parent class, things such as
 * the rocket through `dragEndEvent`. On both ways a row of the connector tables says what to show,
 * what to hide and how much speed to add, and `changNodeByName` applies it. The methods ending in
 * `End` do what a row can't express. At the goal `initWinEvent` unlocks the bear, and dropping him
 * in front starts `winAnimation`.
 */
import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { LevelValueMeter, ScrollingBackdrop } from 'Script/Game/Level';
import { type Drag, LevelUseMoney1, level } from 'Script/Game/Level/money/LevelUseMoney1';
import { tween } from 'engine';
import { connectors, connectors2, type Handle, money, time } from './connectors';

/**
 * Seconds for the scrolling backdrop, from slow to fast. `scenery.next()` is called once per row,
 * thirteen times at most, and the list has fifteen entries.
 */
const moveDurationArr = [1.5, 1.4, 1.35, 1.3, 1.25, 1.1, 1, 0.95, 0.85, 0.8, 0.75, 0.7, 0.65, 0.55, 0.5];
/** These follow Grandpa and Granny from their seats to the road. */
const couple = ['connector11_1', 'connector11_2'];
const lines = (...names: string[]) => names.map((name) => `level2124.${name}`);

/** A bear has laid the table, and his dinner is getting away at five kilometres an hour. */
@level('LevelRaver21_2124')
export class LevelRaver21_2124 extends LevelUseMoney1 {
  override moneyArr = [money, time];
  override connectors = connectors;
  override goesOn = true;
  /** At its goal the bear is tired out. */
  speed = new LevelValueMeter(this, { start: 5, goal: 566, rolls: true });
  scenery = new ScrollingBackdrop(this, ['mountain', 'mountain2', 'road1', 'road2'], { seconds: moveDurationArr });
  override subtitleSpeakers = [
    { figures: ['grandpa', 'flyingGrandpa'], lines: lines('sound1', 'sound2', 'sound6', 'sound7', 'sound8') },
    { figures: ['granny'], lines: lines('sound3', 'addedAge') },
  ];

  override startGame() {
    this.orderDrawing();
    this.subtitle('level2124.sound12');
    this.initAnimation();
    this.onClick('bearTouch', () => this.subtitle('level2124.added2'));
    // It catches the wind, so one wants to shut it.
    this.onceClick('#o1', () => this.subtitle('level2124.addedUmbrella'), false);
  }

  /**
   * Starts the endless movements at once, also for nodes that are still hidden, so that a row
   * needs only to show them.
   */
  initAnimation() {
    // The scene nests a blade in a ring in a fan, and both fans use the same names inside, so the
    // blade is reached by position.
    for (const fan of ['fan1', 'fan2']) this.keepTurning(this.nodeOf(fan).children[0].children[0], 0.3, -360);
    this.toAndFro('#o6-2', { angle: 3 }, { angle: 0 }, 0.1);
    this.toAndFro('#a2', { angle: 40 }, { angle: -22 }, 0.3);
    this.toAndFro('#o7', { scale: 1.5 }, { scale: 1 }, 0.1);
    for (const cloud of ['paFart', 'maFart']) {
      const puff = tween().set({ scale: 0.5, opacity: 255 }).to(0.3, { scale: 1, opacity: 180 }).to(0.1, { scale: 1.5, opacity: 0 });
      this.forever(cloud, puff);
    }
    this.bob('sled', 3, 0.12);
  }

  override changNodeByName(handle: Handle) {
    super.changNodeByName(handle);
    this.speed.add(handle.num);
    this.scenery.next();
    if (this.speed.value > 250) this.show('streaks');
    // `initWinEvent` hides `bearTouch` first, so the bear's own 100, which also passes through
    // here, can't start the ending a second time.
    if (this.speed.isReached && this.isShown('bearTouch')) this.play(this.initWinEvent(handle));
  }

  // ---------------------------------------------------------------- money and time

  override touchEnd(drag: Drag, k: number, stack: string) {
    const refusal = this.refusal(drag, stack);
    if (refusal) this.subtitle(`level2124.${refusal}`);
    else super.touchEnd(drag, k, stack);
  }

  /**
   * Gives the name of a line to speak, or false to let the drop through. It goes by place and not
   * by whether a zone is shown: `connector8` is still hidden when time dropped on the sun has to
   * be answered.
   */
  private refusal({ location }: Drag, stack: string) {
    const isOn = (zone: string) => this.checkInRect(location, zone);
    if (stack === time) {
      if (this.isShown('dogs') && isOn('connector8')) return 'added3';
      // Running, the two are on the road, which may still need it.
      const isOnRoad = this.isShown('connector1') && isOn('connector1');
      return !isOnRoad && couple.some(isOn) && 'addedAge';
    }
    if (this.isShown('dogs') && isOn('connector4')) return 'added4';
    return ['tortoiseStall', 'foxStall'].some((stall) => this.isShown(stall) && isOn(stall)) && 'added5';
  }

  /** Empty pockets decide nothing. */
  override gameMoneyEnd() {}

  connector2End() {
    this.settle('radish', -111.5, 30.8);
    this.settle('book', -181.8, 25);
  }

  /**
   * Changes where a thing belongs and sends it there, unless it is in the player's hand, from
   * which it must not be pulled.
   */
  private settle(thing: string, x: number, y: number) {
    const tool = this.drag(thing);
    tool.initPos = { x, y };
    if (!tool.isHeld) tool.back();
  }

  /**
   * The small dogs have just been replaced, so the sun may take time from now on, and it pulses to
   * show that.
   */
  connector4End() {
    this.show('connector8');
    this.toAndFro('#m1-5', { scale: 0.8 }, { scale: 1 }, 0.2);
  }

  connector8End = () => this.play(this.dogBeWolfAnimation());

  *dogBeWolfAnimation() {
    const [dog, wolf] = [this.nodeOf('dogm'), this.nodeOf('dogl')];
    for (const scaleX of [-1, 1, -1]) {
      dog.opacity = 0;
      yield 0.05;
      Object.assign(dog, { opacity: 255, scaleX });
      yield 0.05;
    }
    this.hide(dog);
    yield 0.05;
    this.playSoundAsync('~wolfHowl');
    // The bear may already have taken this place, and his row hides `dogl`; then the wolf must
    // stay hidden.
    Object.assign(wolf, { active: this.isShown('bear'), scaleX: -1 });
    for (let turn = 0; turn < 3; turn++) {
      yield this.glide(wolf, 0.1, { scaleX: 1 });
      wolf.opacity = 100;
      yield 0.05;
      yield this.glide(wolf, 0.1, { scaleX: -1 });
      wolf.opacity = 255;
    }
    this.calm(wolf);
    wolf.scale = 1.15;
  }

  // ---------------------------------------------------------------- things

  override dragEndEvent(drag: Drag) {
    const thing = drag.currentTarget.name;
    // Zones can share a place: `connector10_1` and `connector11_1` start on the same seat, so a
    // row counts only if its handle knows this thing.
    const row = this.rowUnder(connectors2, drag, ({ handle }) => thing in handle);
    if (!row) {
      if (thing === 'book' && this.droppedOn(drag, 'connector12')) this.subtitle('level2124.addedBook');
      return;
    }
    this.playSoundAsync('~right');
    // Hidden first, so that a row can't be used twice. `changNodeByName` must run before
    // `callTarget`, as `checkIsPaAndMaOk` and `checkIsRadishOk` ask which nodes are already shown.
    this.hide(row.name);
    this.changNodeByName(row.handle[thing]);
    this.callTarget(row.name);
    this.sayLine(row.handle[thing], false);
  }

  connector7End() {
    const rocket = this.nodeOf('rocket');
    this.pin(rocket);
    // From here on the rocket rides along, so the position below counts from the sled's middle and
    // no longer from the screen.
    NodeUtils.setParent(rocket, this.nodeOf('sled'));
    Object.assign(rocket, { x: -87, y: -69, scale: 1, angle: 0 });
    this.playSoundAsync('~fireworkStart');
    this.leaveBehind('tortoise');
  }

  connector6End = () => this.leaveBehind('fox');

  private leaveBehind(animal: string) {
    this.hide(`${animal}Stall`);
    this.loop(animal, 'robbed');
    // Moving 950 to the left takes either of them out of the picture: the fox goes from 570 to
    // -380.
    this.after(this.moveBy(animal, -950, 0, 2), () => this.hide(animal));
  }

  connector10_1End() {
    this.checkIsPaAndMaOk();
    this.nodeOf('paFart').setPosition(-35.7, -180.2);
    // The place to feed him follows from the seat to the road: 450 for `hisPlace` plus 38 puts its
    // middle at 488, next to the runner at 486.
    Object.assign(this.nodeOf('connector11_1'), { width: 188, x: 38, y: -179 });
  }

  connector10_2End() {
    this.checkIsPaAndMaOk();
    this.nodeOf('maFart').setPosition(4.8, -149.6);
    Object.assign(this.nodeOf('connector11_2'), { width: 142, x: 143, y: -175 });
  }

  checkIsPaAndMaOk() {
    // One book serves both, so it goes only when both are running, in whichever order that
    // happens.
    if (this.isShown('yeyepao') && this.isShown('nainaipao')) this.hide('book');
  }

  connector11_1End = () => this.checkIsRadishOk();
  connector11_2End = () => this.checkIsRadishOk();

  checkIsRadishOk() {
    this.playSoundAsync('~fartLong');
    if (this.isShown('maFart') && this.isShown('paFart')) this.hide('radish');
  }

  // ---------------------------------------------------------------- the bear

  *initWinEvent({ soundName }: Handle) {
    this.swap('bearTouch', 'vacancy');
    this.unpin('bear');
    this.loop('diner', 'tired');
    // Lets the line of the last row finish before the hint. By then the bear may already be in
    // front, and the hint is dropped.
    yield soundName ? this.getDuration(soundName) : 0;
    if (this.isShown('bear')) this.subtitle('level2124.added1');
  }

  connector12End = () => this.play(this.winAnimation());

  *winAnimation() {
    this.decide(true);
    this.glide('car', 0.5, { x: -119, scale: 0.9 });
    this.glide('#o6', 0.5, { scaleX: 1.6, scaleY: 1.45 });
    yield 1.5;
    yield* this.jumpAboard();
    const seconds = this.subtitle('level2124.sound1');
    this.playSoundAsync('~party');
    this.scenery.loopIn(0.4);
    // `play` lets the take-off run alongside the spoken line, whereas `yield*` above waits for the
    // jump to end.
    this.play(this.takeOff());
    yield seconds;
    yield this.moveBy('car', -100, 0, 0.3);
    this.glide('car', 0.5, { x: -66, y: -30, scale: 0.74, angle: 20 });
    yield 0.3;
    this.gameVictory();
  }

  /** Takes half a second. The radish goes on working at the back of the sled. */
  private *jumpAboard() {
    for (const [cloud, y] of Object.entries({ paFart: 70, maFart: 10 })) {
      // Without this the clouds would stay behind on the road when the car lifts off.
      NodeUtils.setParent(this.nodeOf(cloud), this.nodeOf('car'));
      this.moveTo(cloud, -250, y, 0.5);
    }
    this.moveTo('nainaipao', -120, -63, 0.35);
    yield this.moveTo('yeyepao', -10, -63, 0.35);
    this.moveBy('nainaipao', 0, -60, 0.15);
    yield this.moveBy('yeyepao', 0, -60, 0.15);
    this.swap(['nainaipao', 'yeyepao'], ['flyers', 'hats']);
  }

  /** The ground sinks away, the moon comes near, and the two who were robbed get a hat each. */
  private *takeOff() {
    this.playSoundAsync('~slideWhistleUp');
    this.swap(['#m2-3', 'sledShadow'], ['nearMoon', 'tortoise', 'fox']);
    this.glide('nearMoon', 1.2, { x: 0, y: 47, scale: 1 });
    this.glide('car', 1.2, { x: -85, y: -83, scale: 0.86, angle: 13 });
    for (const ground of ['mountain2', 'road2', 'moonlight']) this.moveBy(ground, 0, -340, 1.2);
    this.moveTo('tortoise', -155, -590, 1);
    this.moveTo('fox', 145, -590, 1);
    this.glide('beanie', 1.2, { x: -85, y: -470, angle: 360 });
    yield this.glide('furHat', 1.2, { x: 181, y: -450, angle: -360 });
    // The worn hats appear as the loose ones vanish, after 1.2 seconds of falling. Tortoise and
    // fox need only 1 second to arrive, so the heads are there first.
    this.swap('hats', ['tortoise.hat', 'fox.hat']);
    this.loop(['tortoise', 'fox'], 'run');
  }
}
