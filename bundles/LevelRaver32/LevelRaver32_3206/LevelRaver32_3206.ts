import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { type Drag, LevelDragRules, level, type TouchNodeDo } from 'Script/Game/Level';
import { tween } from 'engine';
import { degreesAFloor, sinkAFloor, squatDepth, topFloor, windowHeight } from './measures';

/** From one floor to the next. */
const ride = 4;

// What the camera sees too.
const jacket = ['manCloth', 'manInCloth'];
const stocking = ['womanSiwa', 'womanInSiwa'];
const standing = ['womanBie', 'womanInZhan'];
const phoning = ['womanHandPhone', 'womanInHandPhone'];

/** Nine floors alone with the man of her dreams, and her lunch wants a word. */
@level('LevelRaver32_3206')
export class LevelRaver32_3206 extends LevelDragRules {
  allTouchNodeDo: Record<string, TouchNodeDo> = {
    binBag: { item: 'daiDrag', still: 'dai0', tipIndex: 0, func: () => this.fillBag() },
    shoe: { slide: ['manShoeTouchNode', MovingDir.LEFT], tipIndex: 1, func: () => this.blameHisFoot() },
    headphones: { item: 'erjiDrag', still: ['erji0', 'womanInErji'], to: 'manConnector', tipIndex: 2, func: () => this.deafenHim() },
    legs: { tap: 'womanLegClickNode', tipIndex: 3, func: () => this.squat() },
    fan: { tap: 'fengshanClickNode', tipIndex: 4, func: () => this.runFan() },
    hair: {
      item: 'manHairDrag',
      still: ['manHair', 'manInHair'],
      without: ['manNoHair', 'manInNoHair'],
      tipIndex: 5,
      stays: true,
      func: () => this.fillStocking(),
    },
    jacket: { item: 'manClothDrag', still: 'manCloth0', to: 'manHeadConnector', tipIndex: 6, func: () => this.coverHim() },
    phone: { item: 'phone', still: 'womanPhoneOut', tipIndex: 7, func: () => this.blameRingtone() },
    handbag: { slide: ['baoTouchNode', MovingDir.TOP], uncounted: true, func: () => this.openHandbag() },
    bone: { item: 'gutou', to: 'dogConnector', tipIndex: 8, func: () => this.blameDog() },
    perfume: { item: 'xsDrag', still: 'womanFinger', to: 'manConnector', loses: true, func: () => this.spray() },
  };
  override totalNum = topFloor;
  /** The lift's chime is all the praise there is. */
  override praise = '';
  dtNumId = 0;
  private readonly mused = new Set<string>();

  override startGame() {
    this.allTouchCheck('womanConnector');
    this.yieldsToTaps('manShoeTouchNode', 'manShoe', -34, 0);
    this.onceClick('baoOpen', () => this.muse('addedNewBag'));
    this.onceClick('buttons', () => this.muse('addedPressed'));
    this.onTapOrPull('window', () => this.muse('addedWindow'));
    this.onSlide('boneEnd', MovingDir.ALL, () => this.isShown('bao') && this.act('handbag'));
    // The same pull may go on to the dog.
    this.nodeOf('boneEnd').on('touchcancel', (touch: Drag) => {
      if (this.isShown('gutou') && this.droppedOn(touch, 'dogConnector')) this.take('bone');
    });
    this.skeleton('fengshanSp').paused = true;
    this.speak('womanSay', 'level3206.sound1');
    this.yinfuAnim('yinfu1');
    this.yinfuAnim('yinfu2', 1);
  }

  /** Two notes that take turns at drifting off. */
  yinfuAnim(notes: string, direction = -1) {
    for (const [i, note] of this.nodeOf(notes).children.entries()) {
      const { x } = note;
      const drift = tween()
        .set({ x, opacity: 255 })
        .to(0.5, { x: x + 100 * direction, opacity: 0 })
        .delay(0.5);
      tween(note)
        .delay(i * 0.5)
        .repeatForever(drift)
        .start();
    }
  }

  fangpiAnim(stay = false) {
    this.playSoundAsync('~fartShort');
    this.show('qiAll');
    this.calm('qiAll');
    if (stay) this.fadeTo('qiAll', 255, 0.5);
    else tween(this.nodeOf('qiAll')).to(1, { opacity: 255 }).to(1, { opacity: 0 }).start();
  }

  // ---------------------------------------------------------------- one floor

  /** Her excuse, the ride to the next floor, and there `arrived` and her second thoughts. Nothing can be touched meanwhile. */
  private *excuse(line: number, followUp: number, arrived?: () => void) {
    this.show('blockEvent');
    yield this.speak('womanSay', `level3206.sound${line}`);
    this.dtAddOne();
    this.after(ride, () => {
      this.swap(['womanHappyFace', 'blockEvent'], 'strainedFace');
      arrived?.();
      if (this.dtNumId < topFloor) this.speak('womanSay', `level3206.sound${followUp}`);
    });
  }

  dtAddOne() {
    this.dtNumId++;
    this.swap('strainedFace', 'womanHappyFace');
    this.playSoundAsync('~lift');
    const lit = { dtNum1: topFloor - this.dtNumId, dtNum2: topFloor - this.dtNumId, redBtn: this.dtNumId };
    for (const [display, child] of Object.entries(lit)) {
      for (const [i, floor] of this.nodeOf(display).children.entries()) floor.active = i === child;
    }
    this.moveBy('view', 0, -sinkAFloor, ride);
    this.play(this.passStorey());
    this.turnTo('needle', -degreesAFloor * this.dtNumId, ride);
  }

  /** It sinks past the window, and tells why everybody has to wait. */
  private *passStorey() {
    yield this.moveBy('girder', 0, -windowHeight, ride);
    this.nodeOf('girder').y += windowHeight;
  }

  // ---------------------------------------------------------------- her excuses

  /** Her phone is at hand already, so a tap is enough. His hair comes off whichever way it is pulled, and she has a use for it. */
  override droppedElsewhere(drag: Drag, action: string) {
    const isTaken = action === 'phone' || (action === 'hair' && !isSlip(drag));
    if (isTaken) this.take(action);
    return isTaken;
  }

  private take(action: string) {
    const { item = [], still = [] } = this.allTouchNodeDo[action];
    this.hide([item, still].flat());
    this.act(action);
  }

  /** It sits loosely: whoever taps it sees that it comes off. */
  manHairDragMissed() {
    this.play(this.turnThrough('manHair', [-16, 12, -6, 0], 0.1));
    this.muse('addedStretchy');
  }

  /** Neither she nor the camera has to be kept from seeing. */
  manClothDragMissed(drag: Drag) {
    if (['womanConnector', 'monitor'].some((zone) => this.droppedOn(drag, zone))) this.muse('addedNotHim');
  }

  /** A thought for who is on the right track, once. */
  private muse(line: string) {
    if (this.isDecided || this.mused.has(line)) return;
    this.mused.add(line);
    this.speak('womanSay', `level3206.${line}`);
  }

  *runFan() {
    this.hide('fengshanClickNode');
    this.fangpiAnim();
    this.skeleton('fengshanSp').paused = false;
    this.show('gust');
    this.playSoundAsync('~vacuum');
    yield* this.excuse(3, 2);
    this.skeleton('fengshanSp').paused = true;
    this.swap('gust', 'greenFan');
  }

  *blameHisFoot() {
    this.swap('manShoe', 'cq');
    this.fangpiAnim();
    yield* this.excuse(5, 4);
    this.swap('cq', ['manShoe', 'flies']);
  }

  *squat() {
    this.swap('womanBie', 'womanDun');
    this.nodeOf('herTop').y = -squatDepth;
    yield* this.excuse(7, 6);
    this.swap('womanDun', 'womanBie');
    this.nodeOf('herTop').y = 0;
  }

  /** Their lead pulls the phone out of her pocket. */
  *deafenHim() {
    this.show(['manErji', 'manInErji', 'phone', 'womanPhoneOut']);
    this.fangpiAnim();
    yield* this.excuse(10, 9);
  }

  openHandbag() {
    this.playSoundAsync('~zipper');
    this.swap(['bao', 'baoTouchNode'], ['baoOpen', 'gutou']);
  }

  *blameDog() {
    this.swap(['dog1', 'boneEnd'], 'dog2');
    this.playSoundAsync('~dogBark');
    this.fangpiAnim();
    yield* this.excuse(10, 11, () => this.swap('dog2', ['dog1', 'chewedBone']));
  }

  *coverHim() {
    this.swap('holdingArm', [...jacket, 'gropingArm']);
    this.playSoundAsync('~cloth');
    this.fangpiAnim();
    yield* this.excuse(13, 12, () => this.swap([...jacket, 'gropingArm'], ['restingArm', 'hungJacket']));
  }

  *fillStocking() {
    this.show('blockEvent');
    const [{ x, y }, behind] = ['woman', 'womanSiwa'].map((name) => this.nodeOf(name));
    yield this.moveTo('manHairDrag', x + behind.x, y + behind.y, 0.3);
    this.hide('manHairDrag');
    yield* this.inflate(stocking, [15, 14], () => this.flyOneAnim('swFly', 360, 420, 10));
  }

  fillBag = () => this.inflate(['dai1'], [17, 16], () => this.flyOneAnim('daiFly'));

  private *inflate(held: string[], [line, followUp]: [number, number], floatOff: () => void) {
    this.show(held);
    this.scaleTo(held[0], 1.15, 1.2);
    this.playSoundAsync('~fartShort');
    yield* this.excuse(line, followUp, () => {
      this.hide(held);
      floatOff();
    });
  }

  *blameRingtone() {
    this.swap(standing, phoning);
    this.playSoundAsync('~typing');
    yield* this.excuse(19, 18, () => this.swap(phoning, standing));
  }

  // ---------------------------------------------------------------- the endings

  *spray() {
    this.show(['xq', 'blockEvent']);
    this.playSoundAsync('~spray');
    this.fangpiAnim();
    yield this.speak('womanSay', 'level3206.sound21');
    this.hush('womanSay');
    this.swap(['blockEvent', 'hisFace'], 'manTu');
    this.playSoundAsync('~retch');
    yield this.speak('manSay', 'level3206.sound20');
  }

  override allActionsDone() {
    this.play(this.aloneAtLast());
  }

  *aloneAtLast() {
    this.hide('manConnector');
    this.fadeTo('manIn', 0, 0.5);
    yield this.fadeTo('man', 0, 0.5);
    yield* this.showFor('farewell', ride);
    this.shiver('woman');
    yield this.speak('womanSay', 'level3206.sound8');
    this.hush('womanSay');
    this.fangpiAnim(true);
    this.playSoundAsync('~fartLong');
    this.swap([...standing, 'woman', 'herShadow', 'xsDrag', 'dog1'], ['womanFp', 'womanInFp', 'fog']);
    yield this.turnTo('needle', -900, 1.5);
    this.gameVictory();
  }
}
