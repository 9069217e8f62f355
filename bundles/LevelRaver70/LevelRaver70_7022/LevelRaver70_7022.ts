import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type ActionEntry, type Drag, LevelActionTable, LevelValueMeter, level } from 'Script/Game/Level';
import { type Node, type Playing, type Point, random, type Story, tween } from 'engine';

interface Growth extends ActionEntry {
  /** What plays before he says his line. */
  before?: () => Story;
  clip?: string;
  afterRise?: () => void;
}

/** What he may have gained on his head; each pose on the rings has its own. */
const headgear = ['petals', 'sweatband', 'milkMoustache', 'spectacles', 'sprout'];

const child = (parent: Node, name: string) => parent.children.find((node) => node.name === name) as Node;

/** His wife won't open the door to anybody under 1.8 m. She has her reasons: a light bulb has gone. */
@level('LevelRaver70_7022')
export class LevelRaver70_7022 extends LevelActionTable {
  // biome-ignore format: one growth a row
  override actionConfig: Record<string, Growth> = {
    Basketball: { item: 'basketballDrag', value: 10, soundName: 'level7022.sound9', showNodeArr: ['#tieshanbei', 'sweatband'], hideNodeArr: ['body'], afterRise: () => this.swap('#tieshanbei', 'body'), tipIndex: 0 },
    Milk: { item: 'milkDrag', value: 5, soundName: 'level7022.sound11', clip: '~drink', showNodeArr: ['milkMoustache'], tipIndex: 1 },
    Book: { item: 'bookDrag', value: 5, soundName: 'level7022.sound12', showNodeArr: ['spectacles'], tipIndex: 2 },
    Rings: { value: 5, before: () => this.hang(), sayName: 'manSay', soundName: 'level7022.sound13', showNodeArr: ['medal'], tipIndex: 3 },
    Inflator: { item: 'inflatorDrag', value: 5, soundName: 'level7022.sound5', clip: '~pump', showNodeArr: ['inflatorSpine', 'belly'], afterRise: () => this.hide('inflatorSpine'), tipIndex: 4 },
    Watering: { item: 'kettleDrag', value: 5, before: () => this.water(), soundName: 'level7022.sound15', showNodeArr: ['sprout'], tipIndex: 5 },
    Shoes: { item: 'shoeDrag', value: 5, soundName: 'level7022.sound10', tipIndex: 6 },
    Sunlight: { value: 5, before: () => this.shine(), sayName: 'manSay', soundName: 'level7022.sound3', showNodeArr: ['petals'], tipIndex: 7 },
    Window: { value: 10, before: () => this.dropPumpkin(), sayName: 'ladySay', soundName: 'level7022.sound4', tipIndex: 8 },
    Roll: { item: 'bakedRollDrag', still: '#bing-2', value: 5, soundName: 'level7022.sound7', clip: '~chew', showNodeArr: ['snack'], tipIndex: 9 },
  };
  override meter = new LevelValueMeter(this, { start: 120, goal: 180, label: 'heightLabel', unit: ' cm' });
  /** It is heard at the deed, which may be seconds before the line. */
  override praise = '';
  tallerCount = 0;
  taller = 15;
  isUseRings = false;
  isInterruptPreStory = false;
  startPos: Point = { x: 0, y: 0 };

  private isGrowing = false;
  private isOpeningOver = false;
  private lineSeconds = 0;
  private knocking: Playing | undefined;

  override startGame() {
    this.orderDrawing();
    this.startPos = this.nodeOf('manDrag').position;
    this.giveItemsTo('manConnector', 'manSay');
    this.knocking = this.play(this.knock());
    this.play(this.preStory());
    this.waitsFor(() => this.isReady || this.isDone('Rings'), 'manDrag');
    this.waitsFor(() => this.isReady, 'windowNode1', 'windowNode2', 'rings');
  }

  /** For what is more than handing him a thing. */
  private get isReady() {
    return this.isOpeningOver && !this.isGrowing;
  }

  private *knock(): Story {
    while (true) {
      yield this.turnTo('#youshou', 30, 0.2);
      yield this.turnTo('#youshou', 0, 0.2);
      yield this.scaleTo('#m-1', 1.2, 0.1);
      yield this.scaleTo('#m-1', 1, 0.1);
    }
  }

  private *preStory() {
    this.playSoundAsync('~knock');
    const line = this.speak('manSay', 'level7022.sound2');
    this.loop('hisFace', 'plead');
    yield line + 0.5;
    if (!this.isInterruptPreStory) {
      this.loop('hisFace', 'idle');
      this.speak('ladySay', 'level7022.sound1');
    }
    this.isOpeningOver = true;
    this.isShowMask(this.isGrowing);
    this.initTouchNode();
  }

  private initTouchNode() {
    this.onSlide('windowTouchNode1', MovingDir.RIGHT, () => this.act('Sunlight'));
    this.onSlide('basketaTouchNode', MovingDir.TOP, () => this.swap(['#bing-4', 'basketaTouchNode'], 'bakedRollDrag'));
    this.onceClick('windowTouchNode2', () => this.act('Window'));
    // All other things are brought to him, so the rings may be, too.
    this.onSlide('ringsTouchNode', MovingDir.RIGHT, () => this.act('Rings'));
    this.yieldsToTaps('windowTouchNode1', '#chuang-zuo-2', 14, 0);
    this.yieldsToTaps('basketaTouchNode', '#bing-4', 0, 22);
  }

  private interruptPreStory() {
    this.isInterruptPreStory = true;
    this.hush('ladySay');
  }

  /** One growth at a time. */
  private isShowMask(on: boolean) {
    this.isGrowing = on;
    this.changeNodeShowOrHide(['manConnector', 'windowTouchNode1', 'windowTouchNode2', 'ringsTouchNode'], !on);
    this.drag('manDrag').isDrag = this.isReady && !this.isDone('Rings');
  }

  // ---------------------------------------------------------------- growing

  override act(action: string) {
    this.interruptPreStory();
    this.actionBegin(action);
    this.isShowMask(true);
    this.playSoundAsync('~right');
    this.play(this.updateHeight(action));
  }

  /** He still grows. */
  override droppedElsewhere(drag: Drag) {
    if (this.checkInRect(drag.location, 'manConnector')) this.askToWait(drag, () => !this.isGrowing);
    return false;
  }

  override actionSpoken(_entry: ActionEntry, seconds: number) {
    this.lineSeconds = seconds;
  }

  /** The ending waits for his body, which rises after the line. */
  override allActionsDone() {}

  private *updateHeight(action: string) {
    const { before, clip, afterRise } = this.actionConfig[action];
    if (before) yield* before();
    if (clip) this.playSoundAsync(clip);
    this.loop('hisFace', action === 'Window' ? 'dizzy' : 'glad');
    this.actionFinish(action);
    yield* action === 'Window' ? this.duck() : this.rise();
    afterRise?.();
    this.isShowMask(false);
    this.isGamePass();
  }

  private *rise() {
    yield this.lineSeconds + 0.5;
    this.tallerCount++;
    if (this.tallerCount === 4) this.taller = 65;
    if (this.tallerCount === 5) this.taller = 20;
    if (this.tallerCount === 4) this.stepLegs('state1', 'state2');
    if (this.tallerCount === 7) this.stepLegs('state2', 'state3');
    this.playSoundAsync('~slideWhistleUp');
    yield this.moveBy('manbody', 0, this.taller, 0.8);
    this.nodeOf('manSay').y += this.taller;
    this.nodeOf('manDrag').height += this.taller;
    for (const legs of this.allLegs().slice(1)) legs.y -= this.taller;
  }

  /** His own, and as long as they may still be needed those of both poses on the rings. */
  private allLegs(): Node[] {
    const owners = this.isUseRings ? ['manDrag'] : ['manDrag', 'ringsState1', 'ringsState2'];
    return owners.map((owner) => child(this.nodeOf(owner), 'manLeg'));
  }

  private stepLegs(from: string, to: string) {
    for (const legs of this.allLegs()) {
      this.swap(child(legs, from), child(legs, to));
      for (const shin of child(legs, to).children) this.fillTo(shin, 0.8, { fillRange: 1 });
    }
  }

  shoeDragGiven() {
    for (const legs of this.allLegs()) this.swap(child(legs, 'shoes'), child(legs, 'shoeLift'));
  }

  // ---------------------------------------------------------------- the rings

  manDragStart() {
    this.knocking?.stop();
    this.hide('#m-1');
  }

  manDragEnd(drag: Drag) {
    this.show('#m-1');
    this.knocking?.stop();
    this.knocking = this.play(this.knock());
    if (this.droppedOn(drag, 'ringsConnector')) this.act('Rings');
  }

  private *hang() {
    for (const name of headgear) this.changeNodeShowOrHide([`${name}1`, `${name}2`], this.isShown(name));
    this.swap(['manDrag', 'hisShadow', 'ringsConnector'], 'ringsNode');
    for (let pull = 0; pull < 5; pull++) {
      this.swap('ringsState1', 'ringsState2');
      yield 0.3;
      this.swap('ringsState2', 'ringsState1');
      yield 0.3;
    }
    this.isUseRings = true;
    this.nodeOf('manDrag').setPosition(this.startPos);
    this.swap('ringsNode', ['manDrag', 'hisShadow']);
  }

  // ---------------------------------------------------------------- rain, shine and pumpkins

  private get crown(): Point {
    return CCUtils.convertNodePos(this.nodeOf('head'), this.bg);
  }

  private *water() {
    const [x, y] = [this.crown.x - 50, this.crown.y + 100];
    this.pin('kettleDrag');
    this.show('kettleDrag');
    this.nodeOf('waterNode').setPosition(x, y);
    yield this.moveTo('kettleDrag', x, y, 0.2);
    this.swap('kettleDrag', 'waterNode');
    yield this.turnTo('#jiaoshui-1', 0, 0.5);
    this.playSoundAsync('~pour');
    yield this.fillTo('#jiaoshui-2', 0.2, { fillRange: -1 }) + 0.1;
    yield this.fillTo('#jiaoshui-2', 0.2, { fillStart: 0 });
    this.hide('waterNode');
  }

  private *shine() {
    this.show('#guang');
    this.moveTo('#chuang-zuo-2', 100, 0, 0.5);
    yield 0.2;
    yield this.fillTo('#chuang-zuo-2', 0.4, { fillRange: 0.5 });
    this.fillTo('#guang', 0.8, { fillRange: -1 });
    yield this.fadeTo('#guang', 255, 0.8);
    yield this.fadeTo('#guang', 0, 0.5);
    this.hide('#guang');
  }

  /** The knocking has woken the neighbour. */
  private *dropPumpkin() {
    this.open({ show: ['#pjl-jingya', 'open', 'man', '#xmq-1'], hide: ['close', 'lady'] });
    yield this.scaleTo('#xmq-1', 1.5, 0.5);
    this.scaleTo('#xmq-1', 1, 0.5);
    yield this.moveTo('#xmq-1', this.crown.x + 18, this.crown.y + 40, 0.5);
    this.playSoundAsync('~knockOut');
    const heads = ['head', 'ringsState1', 'ringsState2'];
    this.show(heads.map((head) => child(this.nodeOf(head), '#lmz')));
  }

  /** A bump counts, though nothing else of him rises. */
  private *duck() {
    this.moveBy('man', 0, -200, 0.6);
    this.moveBy('#xmq-1', -120, 90, 0.5);
    this.after(this.fillTo('#xmq', 0.5, { fillRange: 0 }), () => this.hide('#xmq-1'));
    yield this.lineSeconds;
    this.swap('#pjl-jingya', 'lady');
    this.loop('hisFace', 'glad');
  }

  // ---------------------------------------------------------------- home at last

  private isGamePass() {
    if (!this.meter.isReached) return;
    this.knocking?.stop();
    this.swap(['manDrag', 'windowTouchNode1', 'windowTouchNode2'], 'manSpine');
    this.play(this.flingDoor());
    this.play(this.walkIn());
  }

  private *flingDoor() {
    yield 0.3;
    const door = this.nodeOf('doorNode');
    const way = (random() * Math.PI) / 2;
    this.playSoundAsync('~whoosh');
    tween(door)
      .repeat(5, tween().to(0.2, { angle: 360 }).set({ angle: 0 }))
      .start();
    yield this.moveBy(door, 4000 * Math.cos(way), 4000 * Math.sin(way), 1);
    this.swap(door, 'anthomaniac');
    this.playSoundAsync('~sparkle');
  }

  private *walkIn() {
    this.loop('manSpine', 'walk');
    this.moveBy('hisShadow', 130, 0, 0.5);
    yield this.moveBy('manSpine', 130, 0, 0.5);
    this.loop('manSpine', 'idle');
    this.gameVictory(this.speak('manSpineSay', 'level7022.sound16'));
  }
}
