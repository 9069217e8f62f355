import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelDragRules, level, type TouchNodeDo } from 'Script/Game/Level';
import type { Playing, Point } from 'engine';

const keyPose = ['handYaoshi', 'handTouchYaoshi', 'handTouchDown'];
const photoPose = ['handPhoto', 'handTouchDown', 'saomiao'];
/** How much nearer he comes with every gate. */
const stride = 20;

/** Eight gates between him and his bride. Each one, as it opens, frees what opens the next. */
@level('LevelRaver32_3244')
export class LevelRaver32_3244 extends LevelDragRules {
  allTouchNodeDo: Record<string, TouchNodeDo> = {
    key: { tipIndex: 0, item: 'yaoshiDrag', func: () => this.yaoshiDragFunc() },
    notebook: { tipIndex: 1, item: 'bookDrag', still: 'book0', func: () => this.bookDragFunc() },
    shortCut: { tipIndex: 2, item: 'man', to: 'inHouseConnector', func: () => this.manFunc() },
    bag: { tipIndex: 3, item: 'baoDrag', to: 'womanConnector', func: () => this.baoDragFunc() },
    voice: { tipIndex: 4, func: () => this.playMessage() },
    photo: { tipIndex: 5, item: 'photo', func: () => this.photoFunc() },
    veil: { slide: ['womanHeadTouchNode', MovingDir.ALL], uncounted: true, func: () => this.liftVeil() },
    kiss: { tipIndex: 6, func: () => this.kissDragFunc() },
    answer: { tipIndex: 7, func: () => this.answerRightly() },
  };
  override totalNum = 8;
  private firstPlace: Point = { x: 0, y: 0 };
  private opening: Playing | undefined;

  override startGame() {
    this.firstPlace = this.nodeOf('man').position;
    this.allTouchCheck('manConnector');
    this.bindPhone();
    this.onClick('frontLock', () => this.tellWhatItWants());
    this.onTapOrPull('presents', () => this.speak('manSay', 'level3244.addedPresent'), false);
    this.nodeOf('man').on('touchstart', () => this.isTooCold() && this.tellWhatItWants(), this);
    this.onceClick('door8ClickNode', () => this.after(0.1, () => this.openAllXX(0.35)));
    for (const thing of ['bookDrag', 'baoDrag', 'photo']) this.refuseWhile(thing, () => !this.drag(thing).isDrag);
    this.refuseWhile('man', () => !this.drag('man').isDrag && !this.isShown('phoneClickNode') && !this.isTooCold());
    this.refuseWhile('womanConnector', () => this.isShown('gaitou') && !this.isShown('womanHeadTouchNode') && !this.isHerHandDue());
    this.nodeOf('womanConnector').on('touchstart', () => this.isHerHandDue() && this.speak('womanSay', 'level3244.addedHand'), this);
    this.yieldsToTaps('womanHeadTouchNode', 'gaitou', 0, 70);
    this.opening = this.play(this.talk(['manSay', 'level3244.sound8'], ['womanSay', 'level3244.sound7']));
  }

  /** A thing whose turn has not come must not be taken for scenery. */
  private refuseWhile(thing: string, isEarly: () => boolean) {
    const refuse = () => {
      if (!isEarly() || this.isShown('notYet')) return;
      this.show('notYet');
      this.after(1.2, () => this.hide('notYet'));
    };
    this.nodeOf(thing).on('touchstart', refuse, this);
  }

  /** The lock wants her palm, and he has to come for it. */
  private isHerHandDue = () => !this.isShown('door2') && !this.isDone('shortCut');

  /** The thermometer measures him, and she alone can warm him. */
  private isTooCold = () => this.isDone('photo') && !this.isDone('kiss');

  /** These locks don't look like what opens them. */
  private tellWhatItWants() {
    if (this.isShown('door2')) return;
    if (this.isTooCold()) this.speak('manSay', 'level3244.addedHeat');
    else if (this.isHerHandDue()) this.speak('manSay', 'level3244.addedPalm');
    else if (!this.isShown('door3') && !this.isDone('bag')) this.speak('womanSay', 'level3244.addedCode');
    else if (this.isShown('phoneClickNode')) this.speak('manSay', 'level3244.addedVoice');
  }

  manMissed({ location }: Drag) {
    if (this.checkInRect(location, 'frontLock')) this.tellWhatItWants();
  }

  doorOpenAnim(door: number) {
    const [leftDoor, rightDoor, suo] = this.nodeOf(`door${door}`).children;
    this.swap(suo, `beaten${door}`);
    this.glide(leftDoor, 0.5, { x: -100, y: -50, opacity: 0 });
    this.glide(rightDoor, 0.5, { x: 100, y: 50, opacity: 0 });
    this.after(0.5, () => this.hide(`door${door}`));
  }

  override countAction(entry: ActionEntry) {
    super.countAction(entry);
    if (this.speedNum === this.totalNum) return;
    this.moveBy('manSay', -stride, stride, 0.1);
    this.stepUp();
  }

  /** To where the gates that are open have brought him, whatever he did meanwhile. */
  private stepUp() {
    const place = { x: this.firstPlace.x - stride * this.speedNum, y: this.firstPlace.y + stride * this.speedNum };
    this.drag('man').initPos = place;
    if (!this.drag('man').isHeld) this.nodeOf('man').setPosition(place);
  }

  // ---------------------------------------------------------------- key, hairpin, palm print, code

  *yaoshiDragFunc() {
    this.opening?.stop();
    this.swap('handTouchThing', keyPose);
    this.playSoundAsync('~unlock');
    yield* this.jiggle('man', -20, 0, 3);
    this.doorOpenAnim(1);
    this.swap(keyPose, 'handTouchThing');
    this.unpin('bookDrag');
    yield this.speak('manSay', 'level3244.sound10');
  }

  *bookDragFunc() {
    this.swap('phoneInHand', 'bookInHand');
    yield this.speak('manSay', 'level3244.sound12');
    this.swap(['bookInHand', 'handTouchThing'], ['phoneInHand', 'kaisuo']);
    this.nodeOf('man').setPosition(115, -130);
    this.playSoundAsync('~pickLock');
    yield 1;
    this.unpin('man');
    this.swap('kaisuo', 'handTouchThing');
    this.stepUp();
    this.doorOpenAnim(2);
  }

  *manFunc() {
    this.swap('woman', ['manInHouse', 'xinniangSp']);
    this.loop('xinniangSp', 'animation');
    yield this.speak('manInSay', 'level3244.sound16');

    this.swap(['womanHandDown', 'xinniangSp.arm'], 'womanDa');
    this.playSoundAsync('~slap');
    this.loop('manInHouse', 'slapped');
    this.after(this.animate('xinniangSp', 'animation2'), () => this.loop('xinniangSp', 'animation'));
    yield this.speak('womanSay', 'level3244.sound15');

    this.swap(['xinniangSp', 'manInHouse', 'womanDa'], ['woman', 'womanHandDown', 'bazhang', 'man']);
    this.pin('man');
    this.doorOpenAnim(3);
    this.unpin('baoDrag');
    yield this.speak('manSay', 'level3244.sound14');
    this.hide('bazhang');
  }

  *baoDragFunc() {
    this.hush('manSay');
    this.show('herBag');
    yield* this.talk(['womanSay', 'level3244.sound18'], ['manSay', 'level3244.sound17']);
    this.doorOpenAnim(4);
    this.show('phoneClickNode');
  }

  // ---------------------------------------------------------------- her voice, her face

  private bindPhone() {
    this.onTapOrPull('phoneClickNode', () => this.show('phoneDetail'));
    this.onClick('phoneDetail', () => this.isDone('voice') || this.hide('phoneDetail'), false);
    this.onceClick('yuyinClickNode', (event) => {
      event.stopPropagation();
      this.act('voice');
    });
    this.deafAtFirst('phoneDetail');
  }

  *playMessage() {
    this.swap('phoneClickNode', 'yuyin');
    this.blink('yuyin', 0.1);
    this.after(0.95, () => {
      this.calm('yuyin');
      this.nodeOf('yuyin').opacity = 255;
    });
    yield this.subtitle('level3244.sound24');
    this.hide(['yuyin', 'phoneDetail']);
    this.unpin('photo');
    this.doorOpenAnim(5);
    yield this.speak('manSay', 'level3244.sound25');
  }

  *photoFunc() {
    this.hush('manSay');
    this.swap('handTouchThing', photoPose);
    this.playSoundAsync('~scan');
    yield 1;
    this.swap(photoPose, ['handTouchThing', 'womanHeadTouchNode']);
    this.doorOpenAnim(6);
    yield this.speak('manSay', 'level3244.sound19');
  }

  // ---------------------------------------------------------------- a kiss at long range

  liftVeil() {
    this.playSoundAsync('~cloth');
    this.swap(['gaitou', 'womanHeadTouchNode'], 'zuiDrag');
  }

  zuiDragStart(drag: Drag) {
    this.nodeOf('zui').opacity = 255;
    this.hide('puckered');
    this.zuiDragMove(drag);
  }

  zuiDragMove({ location }: Drag) {
    const [zui, root, tip] = ['zui', 'zuiStartPos', 'zuijian'].map((name) => this.nodeOf(name));
    const [band] = zui.children;
    const finger = zui.toLocal(location);
    const [dx, dy] = [finger.x - root.x, finger.y - root.y];
    tip.setPosition(finger);
    band.angle = tip.angle = (Math.atan2(dy, dx) * 180) / Math.PI;
    band.width = Math.hypot(dx, dy);
  }

  zuiDragEnd(drag: Drag) {
    this.nodeOf('zui').opacity = 0;
    if (!this.droppedOn(drag, 'manConnector')) return this.show('puckered');
    this.hide('zuiDrag');
    this.act('kiss');
  }

  *kissDragFunc() {
    this.hush('manSay');
    this.show('redFace');
    this.playSoundAsync('~kiss');
    yield this.speak('womanSay', 'level3244.sound22');
    this.swap('wendu1', 'wendu2');
    this.playSoundAsync('~slideWhistleUp');
    yield 1;
    this.swap('redFace', 'door8ClickNode');
    this.doorOpenAnim(7);
  }

  // ---------------------------------------------------------------- the question

  /** Who taps the gate twice has not read the question yet. Who has answered it wrongly has. */
  openAllXX(minDelay = 0) {
    for (const wrong of ['xx1', 'xx2', 'xx3']) this.onceClick(wrong, () => this.errorClickNode(), true, minDelay);
    this.onceClick('xx4', () => this.isShown('card') && this.act('answer'), true, minDelay);
    this.swap('crossHead', ['card', 'herHead']);
  }

  errorClickNode() {
    if (!this.isShown('card')) return;
    this.swap(['card', 'herHead'], 'crossHead');
    this.playSoundAsync('~wrong');
    this.after(1, () => this.openAllXX());
  }

  *answerRightly() {
    this.swap(['card', 'woman', 'man'], ['finale', 'parents']);
    this.doorOpenAnim(8);
    this.loop('bestMan', 'cheer');
    this.playSoundAsync('~cheering');
    yield this.subtitle('level3244.sound23');
  }
}
