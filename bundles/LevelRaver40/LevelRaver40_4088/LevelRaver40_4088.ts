import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, withActionTable } from 'Script/Game/Level';
import { type Drag, LevelMate5, level } from 'Script/Game/Level/matching/LevelMate5';
import { mateOf } from 'Script/Game/Level/matching/LevelMateBase';
import { ToolDrag } from 'Script/Game/Tool/ToolDrag';
import { ToolMate } from 'Script/Game/Tool/ToolMate';
import type { Playing, Story } from 'engine';
import { Captive } from './Captive';
import { Treatments } from './Treatments';

interface Step extends ActionEntry {
  /** The number of its thing in the box. */
  index: number;
  /** The things that may be used after it. */
  openApplyMateArr?: string[];
}

const torch = 5;
const lockPick = 7;
const rinse = 3;
const gauze = 8;
const snakeSill = `1_${torch}Connector`;
const shirt = -1;
const things = Array.from({ length: 11 }, (_, i) => i + 1);

/** The hero lies in chains, gravely wounded: the gaoler's kitten has scratched him. */
@level('LevelRaver40_4088')
export class LevelRaver40_4088 extends withActionTable(LevelMate5) {
  override actionConfig: Record<string, Step> = {
    Iron: { index: torch, openApplyMateArr: ['answer1_2', 'answer1_9'], showNodeArr: ['touchNode'], tipIndex: 1 },
    Clothes: { index: shirt, openApplyMateArr: ['answer1_3'], soundName: 'level4088.sound2', tipIndex: 2 },
    Water: { index: rinse, openApplyMateArr: ['answer1_8'], soundName: 'level4088.sound4', showNodeArr: ['shui'], tipIndex: 3 },
    Gauze: { index: gauze, openApplyMateArr: ['answer1_4'], soundName: 'level4088.sound7', hideNodeArr: ['shui'], tipIndex: 4 },
    Iodophor: { index: 4, openApplyMateArr: ['answer1_11'], soundName: 'level4088.sound5', showNodeArr: ['xue'], tipIndex: 5 },
    Hemostatic: { index: 11, openApplyMateArr: ['answer1_1'], soundName: 'level4088.sound10', tipIndex: 6 },
    Bandage: { index: 1, openApplyMateArr: ['answer1_7'], soundName: 'level4088.sound1', showNodeArr: ['shabu'], tipIndex: 7 },
    Plaster: { index: 2, soundName: 'level4088.sound3', tipIndex: 8 },
    LockKey: {
      index: lockPick,
      showNodeArr: ['shoubifangxialai', 'packed'],
      hideNodeArr: ['armsUp', 'mirror', 'comb', 'cellmate'],
      tipIndex: 9,
    },
    Food: { index: 9, soundName: 'level4088.sound8', showNodeArr: ['nibbler'], hideNodeArr: ['mouse'], tipIndex: 10 },
    Alcohol: { index: 6, soundName: 'level4088.sound6', loses: true },
    RealgarWine: { index: 10, soundName: 'level4088.sound9', loses: true },
  };
  override actionMax = 10;
  override traps = ['answer1_6', 'answer1_10'];
  override goesOn = true;
  override isPlayTureSound = false;
  finishIndex: number[] = [];
  private readonly man = new Captive(this);
  private readonly treatments = new Treatments(this, this.man);
  private readonly treating = new Set<Playing>();

  override startGame() {
    this.subtitle('level4088.sound11');
    this.onClick('manTouch', () => this.man.say('level4088.sound12'));
    this.onceClick('medicineBox', () => this.play(this.openBox()));
    this.onSlide('touchNode', MovingDir.DOWN, () => this.treat('Clothes', this.treatments.shirt()));
    this.onceClick('goBtn', () => this.play(this.go()));
    this.onceClick('noGoBtn', () => this.play(this.stay()));
    this.deafAtFirst('noGoBtn');
    this.pulse('medicineBox', 1.1, 1);
    this.bob('pullDown');
    this.flap(['#hb', '#hb-1'], 0.1);
  }

  private *openBox() {
    this.swap('#yx-2', ['#yx-3', 'dragScrollView']);
    this.calm('medicineBox');
    this.nodeOf('medicineBox').scale = 1;
    for (const thing of things) this.play(this.moveTween(`moveActicle_${thing}`, `item_${thing}`));
    GameData.pushStepTips(0);
    yield 1;
    this.playSoundAsync('~right');
  }

  private *moveTween(picture: string, slot: string) {
    const node = this.nodeOf(picture);
    const { x, y } = node;
    node.setPosition(0, 0);
    node.opacity = 255;
    yield this.moveTo(picture, x, y, 0.3) + 0.5;
    yield this.moveTo(picture, x, -220, 0.2);
    this.swap(picture, slot);
  }

  // ---------------------------------------------------------------- first aid

  override dragEndEvent(drag: Drag) {
    super.dragEndEvent(drag);
    const mate = mateOf(drag);
    if (!mate || this.connectorsFor(mate).some((place) => this.droppedOn(drag, place))) return;
    const isSnakeNear = !this.finishIndex.includes(torch);
    if (isSnakeNear && this.droppedOn(drag, snakeSill)) this.man.say('level4088.added2');
    else if ((isSnakeNear || !mate.isApply) && this.droppedOn(drag, 'manTouch')) this.applyFail(mate);
  }

  override applyFail({ pairIndex }: ToolMate) {
    if (!this.finishIndex.includes(torch)) this.man.say('level4088.sound15');
    else if (!this.finishIndex.includes(shirt)) this.man.say('level4088.sound16');
    else if (pairIndex === lockPick) this.man.say('level4088.sound17');
    else if (!this.finishIndex.includes(rinse)) this.man.say('level4088.addedUnwashed');
    else this.man.say(this.finishIndex.includes(gauze) ? 'level4088.sound18' : 'level4088.addedWet');
  }

  override doMatch({ pairIndex }: ToolMate) {
    const action = Object.keys(this.actionConfig).find((key) => this.actionConfig[key].index === pairIndex);
    if (action) this.treat(action, this.treatments.byThing[pairIndex]());
  }

  private treat(action: string, treatment: Story) {
    this.man.keepFace();
    this.actionBegin(action);
    if (this.actionConfig[action].loses) this.closeArtiveMove();
    this.treating.add(this.play(this.finishAfter(treatment, action)));
  }

  private *finishAfter(treatment: Story, action: string) {
    yield* treatment;
    this.actionFinish(action);
  }

  /** After a blunder nothing else is tried, and nothing that was begun counts. */
  private closeArtiveMove() {
    for (const treatment of this.treating) treatment.stop();
    for (const tool of this.nodeOf('dragScrollView').getComponentsInChildren(ToolDrag)) tool.isDrag = false;
    this.hide(['touchNode', 'manTouch']);
  }

  override actionSpoken({ index, openApplyMateArr = [] }: Step, seconds: number) {
    this.man.zuiTween(seconds);
    this.finishIndex.push(index);
    for (const name of openApplyMateArr) {
      const mate = this.nodeOf(name).getComponent(ToolMate);
      if (mate) mate.isApply = true;
    }
  }

  override countAction(entry: ActionEntry) {
    super.countAction(entry);
    if (this.actionNum === this.actionMax) this.hide(['dragScrollView', 'score', 'manTouch']);
  }

  // ---------------------------------------------------------------- the escape

  override allActionsDone() {
    if (!this.isDecided) this.play(this.alarm());
  }

  private *alarm() {
    const { man } = this;
    this.showMask();
    man.look('smug');
    yield man.say('level4088.sound23');
    man.look('agony');
    this.show(['guards', 'badSay', '#3-jingya']);
    this.swing('#3-jingya', 5, 0.2);
    yield this.subtitle('level4088.sound22');
    man.look('plain');
    this.hide(['badSay', '#3-jingya']);
    yield man.say('level4088.sound21');
    this.hideMask();
    this.show(['goBtn', 'noGoBtn']);
  }

  private *go() {
    this.decide(true);
    GameData.pushStepTips(11);
    this.hide(['goBtn', 'noGoBtn']);
    yield* this.changeScene(() => this.show('#jiesuan'));
    yield this.subtitle('level4088.sound14');
    this.gameVictory();
  }

  /** The guards close in. */
  private *stay() {
    this.decide();
    this.hide(['goBtn', 'noGoBtn']);
    this.man.look('agony');
    this.playSoundAsync('~ironDoor');
    this.moveBy('leftGuard', 90, -60, 0.3);
    this.moveBy('rightGuard', -120, 60, 0.3);
    yield this.subtitle('level4088.addedBoth');
    this.gameFail();
  }
}
