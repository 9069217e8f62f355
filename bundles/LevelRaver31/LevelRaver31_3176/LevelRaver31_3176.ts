import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelProgressCounter, level } from 'Script/Game/Level';
import { ToolShake } from 'Script/Game/Tool/ToolShake';
import { engine, type Point } from 'engine';

interface Hideout extends ActionEntry {
  /** Who is found there, and what they say as they go. */
  guest?: string;
  parting?: string;
  /** What the hideout sounds like as it opens. */
  noise?: string;
}

/** The wedding is over, but the guests have only pretended to leave. */
@level('LevelRaver31_3176')
export class LevelRaver31_3176 extends LevelProgressCounter {
  // biome-ignore format: a table
  override actionConfig: Record<string, Hideout> = {
    Curtain: { tipIndex: 0, tap: 'curtainClickNode', soundName: 'level3176.sound2', guest: '#r', parting: 'sound3',
      noise: '~curtain', hideNodeArr: ['#chuanglian2'], showNodeArr: ['#chuanglian'] },
    Door: { tipIndex: 1, slide: ['doorTouchNode', MovingDir.LEFT], soundName: 'level3176.sound4', guest: '#r3', parting: 'sound16',
      noise: '~doorOpen', hideNodeArr: ['door'], showNodeArr: ['#men'] },
    Photo: { tipIndex: 2, soundName: 'level3176.sound11', guest: '#quanjiafu-2', parting: 'addedMum',
      hideNodeArr: ['weddingPhoto'], showNodeArr: ['#quanjiafu'] },
    Wardrobe: { tipIndex: 3, tap: 'cabinetClickNode', soundName: 'level3176.sound5', guest: '#r1', parting: 'addedBoss',
      noise: '~doorOpen', hideNodeArr: ['wardrobe'], showNodeArr: ['#guizikai'] },
    AirConditioner: { tipIndex: 4, tap: 'kongtiaoClickNode', soundName: 'level3176.sound6', guest: '#r7', parting: 'addedSneeze',
      noise: '~doorOpen', hideNodeArr: ['airConditioner'], showNodeArr: ['#kongtiao'] },
    MouseHole: { tipIndex: 5, tap: 'holeTouchNode', soundName: 'level3176.sound7', guest: '#r2', parting: 'addedMouse',
      noise: '~doorOpen', hideNodeArr: ['#dong', 'holeTouchNode'], showNodeArr: ['#dong-2'] },
    Balloons: { tipIndex: 6, soundName: 'level3176.sound14', guest: '#r6', parting: 'addedOvertime',
      hideNodeArr: ['#qiqiudui', 'chuiziDrag', 'qiqiuClickNode'] },
    UnderTheBed: { tipIndex: 7, soundName: 'level3176.sound8', guest: '#r4', parting: 'addedBridesmaid' },
    Quilt: { tipIndex: 8, slide: ['beiziTouchNode', MovingDir.TOP], soundName: 'level3176.sound9', guest: '#r5', parting: 'addedGrandpa',
      noise: '~scrape', hideNodeArr: ['#beizi'], showNodeArr: ['#beizi-2'] },
    Chandelier: { tipIndex: 9, soundName: 'level3176.sound10', guest: '#D2', parting: 'addedLamp' },
    Groom: { tipIndex: 10, soundName: 'level3176.sound12',
      hideNodeArr: ['#xinlang-2'], showNodeArr: ['xinlangAll', '#hb-1', 'hongbaoDrag'] },
    Scuffle: { tipIndex: 11, item: 'hongbaoDrag', still: '#hb-1', to: 'qhbConnector', soundName: 'level3176.sound13',
      guest: 'qianghongbao2', parting: 'addedThanks', hideNodeArr: ['qhbConnector', 'qianghongbaoSp'] },
  };
  override totalNum = 12;
  /** The scissors are good for two cuts. */
  jiandaoNum = 0;
  /** Nobody's parting words cut off what the bride says of a tool that was tried in vain. */
  private advisesUntil = 0;
  /** Places at the window, the lowest last. */
  private places: Point[] = [];

  override startGame() {
    this.orderDrawing();
    for (const hideout of Object.values(this.actionConfig)) hideout.sayName = 'womanSay';
    this.places = this.nodeOf('outside').children.map(({ position }) => position);
    this.initClickNode();
    this.speak('womanSay', 'level3176.sound1');
  }

  initClickNode() {
    this.bindActions();
    this.onSlide('handTouchNode', MovingDir.LEFT, () => this.play(this.pullOut('UnderTheBed', '#r4', -80, 0)));
    this.onSlide('dengTouchNode', MovingDir.DOWN, () => this.pullChandelier());
    this.yieldsToTaps('dengTouchNode', 'legs', 0, -16);
    this.onClick('qhbConnector', () => this.advise('level3176.added1'));
    for (let i = 1; i <= 9; i++) this.onceClick(`#q${i}`, () => this.pop(`#q${i}`));
    this.onClick('qiqiuClickNode', ({ location }) => this.burst(this.bg.toLocal(location)));
  }

  // ---------------------------------------------------------------- found

  override actionSpoken({ guest, parting, noise }: Hideout, seconds: number) {
    if (noise) this.playSoundAsync(noise);
    if (guest) this.play(this.showOut(guest, seconds));
    if (parting) this.after(seconds, () => engine.time < this.advisesUntil || this.subtitle(`level3176.${parting}`));
  }

  /** They stay for the bride's line, and get no further than the window. */
  *showOut(guest: string, seconds: number) {
    this.show(guest);
    yield seconds;
    yield this.fadeTo(guest, 0, 0.5);
    const onlooker = this.nodeOf(`outside${guest}`);
    onlooker.setPosition(this.places.pop() ?? onlooker.position);
    onlooker.zIndex = this.places.length;
    this.swap(guest, onlooker);
  }

  override allActionsDone() {
    this.swap('xinniang', ['#xinniang-2', 'takings', 'hearts']);
    this.loop('xinlangAll', 'glad');
    this.fadeTo('candlelight', 255, 1);
    this.playSoundAsync('~jingle');
    this.after(this.speak('womanSay', 'level3176.sound15'), () => this.gameVictory());
  }

  // ---------------------------------------------------------------- by hand

  *pullOut(action: string, guest: string, x: number, y: number) {
    this.actionBegin(action);
    this.playSoundAsync('~scrape');
    yield this.moveBy(guest, x, y, 0.5);
    this.actionFinish(action);
  }

  private pullChandelier() {
    this.nodeOf('#D').getComponent(ToolShake)?.stop();
    this.swap('legs', '#D2');
    this.play(this.pullOut('Chandelier', '#D2', 0, -50));
  }

  // ---------------------------------------------------------------- with tools

  jiandaoEnd(drag: Drag) {
    if (this.droppedOn(drag, 'photoConnector')) this.play(this.cutOpen('Photo', 'photoConnector', 0));
    else if (this.droppedOn(drag, 'xinlangConnector')) this.play(this.cutOpen('Groom', 'xinlangConnector', 100));
    else if (this.droppedOn(drag, 'qiqiuduiConnector')) this.popOne(drag);
    else this.threaten(drag);
  }

  *cutOpen(action: string, zone: string, below: number) {
    const { x, y } = this.nodeOf(zone);
    this.actionBegin(action);
    this.jiandaoNum++;
    this.hide(zone);
    yield this.snip('jiandao', { x, y: y - below });
    this.actionFinish(action);
    if (this.jiandaoNum < 2) yield* this.sendHome('jiandao');
    else this.hide('jiandao');
  }

  private popOne({ location }: Drag) {
    this.burst(this.bg.toLocal(location));
    this.advise('level3176.added2');
  }

  chuiziDragEnd(drag: Drag) {
    if (this.droppedOn(drag, 'qiqiuduiConnector')) this.play(this.smashPile());
    else this.threaten(drag);
  }

  /** No tool parts the two who fight over the envelope. */
  private threaten(drag: Drag) {
    if (this.droppedOn(drag, 'qhbConnector')) this.advise('level3176.added1');
  }

  private advise(line: string) {
    this.advisesUntil = engine.time + this.speak('womanSay', line);
  }

  *smashPile() {
    const { x, y } = this.nodeOf('qiqiuduiConnector');
    this.actionBegin('Balloons');
    this.hide('qiqiuduiConnector');
    this.pin('chuiziDrag');
    yield this.moveTo('chuiziDrag', x + 100, y - 50, 0.5);
    for (let stroke = 0; stroke < 3; stroke++) {
      yield this.turnTo('#chuizi', -120, 0.2);
      yield this.turnTo('#chuizi', -70, 0.1);
      this.playSoundAsync('~pop');
      yield this.scaleTo('zhaChui', 1, 0.1);
      yield this.scaleTo('zhaChui', 0, 0.1) + 0.2;
    }
    this.actionFinish('Balloons');
  }

  // ---------------------------------------------------------------- just for fun

  private pop(balloon: string) {
    this.hide(balloon);
    this.burst(this.nodeOf(balloon).position);
  }

  private burst(at: Point) {
    const flash = this.nodeOf('zhalie');
    flash.setPosition(at);
    flash.opacity = 255;
    this.playSoundAsync('~pop');
    this.unschedule(this.endFlash);
    this.after(0.1, this.endFlash);
  }

  private readonly endFlash = () => {
    this.nodeOf('zhalie').opacity = 0;
  };
}
