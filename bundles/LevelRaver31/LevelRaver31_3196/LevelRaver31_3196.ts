import { type Drag, LevelStackClimb, level, type PieceEntry } from 'Script/Game/Level';
import { ToolShake } from 'Script/Game/Tool/ToolShake';

/** From the bottom of the pile to the top. */
const remarks = [
  'sound4',
  'addedAir',
  'addedTiptoe',
  'addedCounting',
  'addedCardio',
  'addedMoved',
  'addedShaking',
  'addedFees',
  'addedThin',
  'addedFinger',
];

/** It is leg day, and her trainer makes house calls. She has locked herself in the bathroom; the only way out is the vent. */
@level('LevelRaver31_3196')
export class LevelRaver31_3196 extends LevelStackClimb {
  override traps = ['doorDrag'];
  stack = { pile: 'allT', climber: 'womanAll', along: ['womanSay', 'womanLowSay'], drops: true, seconds: 0.2 };
  override actionConfig: Record<string, PieceEntry> = {
    bathtub: { item: 'yugangDrag', piece: 'yugangT', tipIndex: 0, showNodeArr: ['duck'] },
    sofa: { item: 'sofaDrag', still: 'sofa0', piece: 'sofaT', tipIndex: 1, showNodeArr: ['snacks'] },
    plant: { item: 'huapenDrag', piece: 'huapenT', tipIndex: 2 },
    airConditioner: { item: 'kongtiao', piece: 'kongtiaoT', tipIndex: 3 },
    bin: { item: 'lajitongDrag', piece: 'lajitongT', tipIndex: 4 },
    gel: { item: 'xifaluDrag', piece: 'xifaluT', tipIndex: 5, showNodeArr: ['guiziClose', 'cabinetDrag'] },
    cabinet: { item: 'cabinetDrag', still: 'cabinet0', piece: 'guiziT', tipIndex: 6 },
    heater: { item: 'reshuiqiDrag', still: 'reshuiqi0', piece: 'reshuiqiT', tipIndex: 7, showNodeArr: ['steam'] },
    bike: { item: 'jianshenDrag', still: 'jianshen0', piece: 'jianshenT', tipIndex: 8, heave: 'level3196.sound2' },
    stool: { item: 'dengziDrag', still: 'dengzi0', piece: 'dengziT', tipIndex: 9 },
    cat: { item: 'catDrag', piece: 'catT', tipIndex: 10 },
  };
  override totalNum = 11;

  override startGame() {
    this.orderDrawing();
    this.speak('womanSay', 'level3196.sound1');
    this.onceClick('cabinetClickNode', () => this.open({ hide: ['guiziClose', 'cabinetClickNode'], show: 'xifaluDrag' }));
    this.onceClick('windowClickNode', () => this.open({ hide: ['window', 'windowClickNode'], show: ['windowOpen', 'jianshenDrag'] }));
    this.onTapOrPull('toilet', () => this.say('addedToilet'));
    this.onTapOrPull('mirror', () => this.say('addedMirror'));
    this.onTapOrPull('duck', () => this.say('addedDuck'));
    this.onTapOrPull('womanAll', () => this.say('addedHeavy'));
    this.giveItemsTo('womanConnector');
  }

  /** High up, a bubble above her head would hide the vent. */
  private say(line: string): number {
    this.hushHer();
    return this.speak(this.nextY > 350 ? 'womanLowSay' : 'womanSay', `level3196.${line}`);
  }

  private hushHer() {
    this.hush('womanSay');
    this.hush('womanLowSay');
  }

  /** With the door off she may still be quicker than he is. */
  override takesActions() {
    return !this.gameEnd;
  }

  /** Empty it can be carried, and rocks so that somebody notices. */
  xifaluDragGiven = () => this.swing('cabinet0', 2, 0.4);
  catDragGiven = () => this.playSoundAsync('~catMeow');
  jianshenDragGiven = () => this.hushHer();

  override climbs() {
    this.playSoundAsync('~thump');
    this.swap('cowering', 'reaching');
  }

  override countAction(entry: PieceEntry) {
    super.countAction(entry);
    if (this.speedNum < this.totalNum && !this.isShown('cisha')) this.say(remarks[this.speedNum - 1]);
  }

  override allActionsDone() {
    this.play(this.crawlIn());
  }

  *crawlIn() {
    this.hide('womanConnector');
    this.hushHer();
    yield 0.5;
    this.playSoundAsync('~slideWhistleUp');
    this.swap('womanAll', 'leg');
    yield 0.5;
    this.show('hatch');
    // He has never seen her train like this.
    if (this.isShown('man')) this.open({ hide: ['man', 'doorDrag'], show: ['proud', 'sparkles'] });
    yield this.subtitle('level3196.sound5');
    this.gameVictory();
  }

  // ---------------------------------------------------------------- the door

  doorDragEnd(drag: Drag) {
    if (this.isShown('doorDrag') && this.droppedOn(drag, 'womanConnector')) this.play(this.doorEndAnim());
  }

  *doorEndAnim() {
    this.decide();
    this.hide('doorDrag');
    this.addAndSetPos('doorT');
    yield this.say('sound4');
    if (this.isShown('leg')) return;
    this.hushHer();
    this.play(this.barge());
    yield this.subtitle('level3196.sound3');
    this.playSound('~scream');
    yield 1;
    this.gameFail();
  }

  /** The light goes out; when it comes on again she is in the gym, and her nails have left their marks on the way. */
  *barge() {
    this.swap('man', 'cisha');
    yield this.glide('cisha', 0.1, { x: 0, scale: 0.9 });
    this.nodeOf('#shou2').getComponent(ToolShake)?.play();
    yield 0.5;
    yield this.fadeTo('blacoSceen', 255, 0.5);
    this.fillTo('#zhua2', 0.5, { fillStart: 0 });
  }
}
