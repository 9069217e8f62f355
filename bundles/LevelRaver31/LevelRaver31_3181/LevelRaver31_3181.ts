/*
 * Runs a puzzle of ten actions between a man on the toilet and a flatmate at the door. An accepted
 * action arrives in actionFinish, which plays the generator treat. That shows blockEvent as a
 * lock, stages the action and goes through count, which hands the action to the base class, waits
 * out the spoken line and lifts the lock. Each staging leads to spray at some point, and once
 * isDecided holds, spray becomes the lift-off. isCloseDeng tells treat that the light must come on
 * first, except for the scare, which needs the dark.
 */
import { isSlip } from 'Script/Core/UI/Base/tap';
import { type ActionEntry, type Drag, LevelProgressCounter, level } from 'Script/Game/Level';

/**
 * The line number picks the recording and says nothing about the order of play: says('leftManSay',
 * 4, 5) yields sound4 with tip 5.
 */
const says = (sayName: string, line: number, tipIndex: number): ActionEntry => ({ sayName, soundName: `level3181.sound${line}`, tipIndex });
/** What he is given, and what is left of it. */
const remedy = (item: string, line: number, tipIndex: number, left: string, still?: string): ActionEntry => ({
  ...says('leftManSay', line, tipIndex),
  item,
  still,
  to: 'manSitConnector',
  showNodeArr: [left],
});
/** In the trousers, and in the sash of the dress. */
const pocketPhones = ['qiaomenSp.qm_11', 'qiaomenSp.qm_6'];
const phone = { to: 'shiyouHandConnector', still: pocketPhones };

/** One man can't go, and the other can't wait. */
@level('LevelRaver31_3181')
export class LevelRaver31_3181 extends LevelProgressCounter {
  override actionConfig: Record<string, ActionEntry> = {
    chicken: remedy('hlsDrag', 5, 0, 'bones', 'hls0'),
    motorbike: remedy('cheDrag', 14, 1, 'skidMarks', 'che0'),
    prunes: remedy('ximeizhi', 9, 2, 'emptyCarton'),
    oil: remedy('rhyDrag', 15, 3, 'puddle', 'rhy0'),
    medicine: remedy('kslDrag', 6, 4, 'emptyBottle', 'ksl0'),
    dress: { ...says('leftManSay', 4, 5), item: 'nvzhuangDrag', still: 'nvzhuang0', to: 'shiyouConnector' },
    phone: { ...says('rightManSay', 16, 6), item: 'phone1Drag', ...phone },
    cheese: { ...remedy('nailao', 8, 7, 'robbedMouse'), hideNodeArr: ['mouse'] },
    console: { ...says('rightManSay', 12, 8), item: 'youxiji', to: 'shiyouConnector', showNodeArr: ['qiaomenSp.console'] },
    scare: { ...says('subtitle', 10, 9), item: 'shiyouDrag', to: 'windowConnector' },
  };
  /**
   * One for each entry of actionConfig, so both change together.
   */
  override totalNum = 10;
  /** The chicken stands at his feet. */
  override leastCarry = 40;
  isCloseDeng = false;
  motuoMax = 3;
  motuoNum = 0;
  private lineSeconds = 0;

  override startGame() {
    this.orderDrawing();
    this.playSaySound('level3181.sound1', 'rightManSay');
    this.playSoundAsync('~knock');
    // The spray is started as a loop, so it is this completion that ends it and puts him back on
    // the seat.
    this.skeleton('pensheSp').setCompleteListener(() => this.swap('pensheSp', 'manSit'));
    this.skeleton('motuoSp').setCompleteListener(() => this.bump());
    this.bindActions();
    // An entry holds one item, so the phone in the sash is bound here to the same action.
    this.bindDrop('phone', { item: 'phone2Drag', ...phone });
    this.initClickNode();
  }

  initClickNode() {
    this.onceClick('dongClickNode', () => {
      this.swap(['dongClickNode', 'mouseEyes'], ['mouse', 'nailao']);
      this.playSoundAsync('~mouseSqueak');
    });
    this.onClick('kgClickNode', () => {
      this.switchLight(false);
      if (this.takesActions()) this.playSaySound('level3181.addedDark', 'rightManSay');
    });
    this.onClick('huasaClickNode', () => this.isDecided || this.shower());
    this.onTapOrPull('flushTouch', () => this.takesActions() && this.moan('level3181.addedFlush'), false);
    this.onTapOrPull('stoolTouch', () => this.takesActions() && this.moan('level3181.addedStool'), false);
  }

  // ---------------------------------------------------------------- one thing at a time

  /** Nor what was taken before, and is let go meanwhile. */
  override takesActions() {
    return super.takesActions() && !this.isShown('blockEvent');
  }

  /**
   * The base version is not called at once; count calls it when the staging has come that far.
   */
  override actionFinish(action: string) {
    this.play(this.treat(action));
  }

  /**
   * Keeps the length of the line for count, which waits that long before it lifts the lock.
   */
  override actionSpoken(_entry: ActionEntry, seconds: number) {
    this.lineSeconds = seconds;
  }

  /** Their bubbles share a place, and in the end his head is there. */
  override playSaySound(soundName?: string, sayName?: string) {
    for (const speaker of ['leftManSay', 'rightManSay']) this.speaker(speaker).hush();
    return super.playSaySound(soundName, this.isShown('rocket') ? 'subtitle' : sayName);
  }

  private moan(line: string) {
    return this.playSaySound(line, 'leftManSay');
  }

  // These are for the man outside.
  nvzhuangDragMissed = (drag: Drag) => this.decline(drag, 'level3181.addedDress');
  youxijiMissed = (drag: Drag) => this.decline(drag, 'level3181.addedGame');
  phone1DragMissed = (drag: Drag) => this.missPhone('phone1Drag', drag);
  phone2DragMissed = (drag: Drag) => this.missPhone('phone2Drag', drag);

  /** What helps the one is the last thing that the other needs. */
  override droppedElsewhere(drag: Drag, action: string) {
    const isRemedy = this.actionConfig[action].to === 'manSitConnector';
    if (action === 'oil' && this.droppedOn(drag, 'cheDrag')) this.playSaySound('level3181.addedBike', 'rightManSay');
    else if (isRemedy && this.droppedOn(drag, 'shiyouConnector')) this.playSaySound('level3181.addedRemedy', 'rightManSay');
    return false;
  }

  private decline(drag: Drag, line: string) {
    if (this.takesActions() && this.droppedOn(drag, 'manSitConnector')) this.moan(line);
  }

  /** Who only taps it wants him to call, too. */
  private missPhone(item: string, drag: Drag) {
    // A tap counts as giving the phone, but only while actions are taken. A real drag goes to
    // decline, which stays silent unless it ended on the man inside.
    if (!isSlip(drag) || !this.takesActions()) return this.decline(drag, 'level3181.addedPhone');
    this.liftOff(item, pocketPhones);
    this.hide(['allPhone', item]);
    this.act('phone');
  }

  *treat(action: string) {
    this.show('blockEvent');
    this.stopShower();
    // Has to leave before the light is put on below, as the haunting needs the dark and ends it
    // itself.
    if (action === 'scare') return yield* this.haunt();
    if (this.isCloseDeng) yield this.isCloseChoice();
    if (action === 'motorbike') yield* this.ride();
    else if (action === 'dress') yield* this.dressUp();
    else if (action === 'phone') yield* this.callForHelp();
    else if (action === 'console') yield* this.threaten();
    else {
      this.spray();
      yield* this.count(action);
    }
  }

  private *count(action: string) {
    super.actionFinish(action);
    yield this.lineSeconds;
    this.hide('blockEvent');
  }

  /** Each time he leaves the seat for a moment. The last time it comes along. */
  private spray() {
    if (this.isDecided) return this.blastOff();
    this.playSoundAsync('~fartShort');
    this.swap('manSit', 'pensheSp');
    this.loop('pensheSp', 'animation');
  }

  private blastOff() {
    this.playSoundAsync('~fartLong');
    this.speaker('leftManSay').hush();
    // The rocket picture has its own toilet and rider, hence the seat nodes and #matong go. With
    // rocket shown, playSaySound sends later lines to the subtitle.
    this.swap(['manSit', 'pensheSp', '#matong', 'desperate'], ['rocket', 'hole', 'launchClouds', 'aghast']);
    this.moveBy('rocket', 0, 290, 0.7);
  }

  // ---------------------------------------------------------------- the motorbike

  cheDragGiven = () => this.playSoundAsync('~motorcycle');

  *ride() {
    // The helmet is also shown on the seated man and in the spray, so he still wears it after the
    // ride.
    this.swap(['manSit', 'pensheSp', '#matong'], ['motuoSp', 'helmet', 'pensheSp.helmet']);
    yield* this.count('motorbike');
    this.playSoundAsync('~fartShort');
  }

  private bump() {
    // Rounds 1, 2 and 3 return and the fourth ends the ride; at half a second a round that is
    // about 2 seconds.
    if (++this.motuoNum <= this.motuoMax) return;
    this.swap('motuoSp', '#matong');
    this.spray();
  }

  // ---------------------------------------------------------------- the flatmate

  *dressUp() {
    this.loop('qiaomenSp', 'animation3');
    // Comes after loop, since animation3 puts a phone in the sash. If allPhone is already hidden,
    // the phone has been given and both pocket phones must go.
    this.changeNodeShowOrHide(pocketPhones, this.isShown('allPhone'));
    this.swap(['phone1TouchNode', 'phone1Drag', '#bianmi'], ['phone2TouchNode', 'cherry', 'aixinAnim', '#liukoushui']);
    yield* this.count('dress');
    this.swap(['aixinAnim', '#liukoushui'], '#bianmi');
    this.spray();
  }

  phone1DragGiven = () => this.hide('allPhone');
  phone2DragGiven = () => this.hide('allPhone');

  *callForHelp() {
    // Read once, so the callback a second later keeps the same clothes: animation goes to
    // animation3 in the dress, animation2 to animation4 without it.
    const isDressed = this.isDone('dress');
    this.spray();
    this.loop('qiaomenSp', isDressed ? 'animation' : 'animation2');
    this.after(1, () => {
      this.loop('qiaomenSp', isDressed ? 'animation3' : 'animation4');
      this.show('phoneInCurls');
    });
    yield* this.count('phone');
    this.moan('level3181.sound13');
  }

  *threaten() {
    yield* this.count('console');
    this.spray();
    this.moan('level3181.sound13');
  }

  // ---------------------------------------------------------------- in the dark

  private switchLight(isOn: boolean) {
    this.isCloseDeng = !isOn;
    // The window target and the draggable flatmate are there only in the dark, the switch only in
    // the light. So the player can't turn the light on again; isCloseChoice and haunt do it.
    this.changeNodeShowOrHide(['#guandeng', 'windowConnector', 'shiyouDrag'], !isOn);
    this.changeNodeShowOrHide(['kgClickNode'], isOn);
  }

  /** He takes nothing in the dark. */
  isCloseChoice() {
    this.switchLight(true);
    return this.moan('level3181.sound3');
  }

  *haunt() {
    this.nodeOf('shiyou').opacity = 0;
    this.show('#zz');
    yield this.fadeTo('#zz', 255, 0.5);
    this.swap('#bianmi', '#jingxia');
    yield* this.count('scare');
    this.switchLight(true);
    // Follows switchLight(true), which has just shown kgClickNode again. Hiding it here, under the
    // tape, keeps the light on for good.
    this.swap(['#zz', '#jingxia', 'kgClickNode'], ['#bianmi', 'tape']);
    this.nodeOf('shiyou').opacity = 255;
    this.spray();
    this.moan('level3181.sound11');
  }

  // ---------------------------------------------------------------- no help at all

  private readonly stopShower = () => {
    this.hide('#shui');
    this.nodeOf('rain').opacity = 0;
    this.stopAudioAsync('~shower');
  };

  private shower() {
    if (!this.isShown('#shui')) this.playSoundAsync('~shower', true, 0.5);
    this.show('#shui');
    this.nodeOf('rain').opacity = 255;
    // A further click drops the pending stop; otherwise the old timer would cut the new shower
    // short.
    this.unschedule(this.stopShower);
    this.after(this.moan('level3181.sound2'), this.stopShower);
  }
}
