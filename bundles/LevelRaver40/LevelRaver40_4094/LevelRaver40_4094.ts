import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';
import type { Story } from 'engine';

interface Test extends ActionEntry {
  /** The test's number, and the pose that everybody takes for it. */
  topicIndex: number;
  /** Who fails. */
  manIndexArr: readonly number[];
  /** What is heard while they are at it, and for how long. */
  work?: readonly [noise: string, seconds: number];
}

const manNum = 12;
const manStatrNum = 12;
/** From above the chief's head to the edge of the hall. */
const descent = 420;
const candidates = Array.from({ length: manNum }, (_, i) => i);

/** Twelve want the job, and the chief tests them with whatever her office holds. Every test sends one home. */
@level('LevelRaver40_4094')
export class LevelRaver40_4094 extends LevelActionTable {
  // biome-ignore format: one test a row
  override actionConfig: Record<string, Test> = {
    TestPaper: { topicIndex: 1, manIndexArr: [11], soundName: 'level4094.sound1', tipIndex: 0, work: ['~pencil', 1] },
    Magnifier: { topicIndex: 2, manIndexArr: [0], soundName: 'level4094.sound2', tipIndex: 1 },
    Computer: { topicIndex: 3, manIndexArr: [9], soundName: 'level4094.sound3', tipIndex: 2, work: ['~typing', 1.6] },
    Ruler: { topicIndex: 4, manIndexArr: [3], soundName: 'level4094.sound4', tipIndex: 3 },
    Lock: { topicIndex: 5, manIndexArr: [10], soundName: 'level4094.sound5', tipIndex: 4, work: ['~pickLock', 2], showNodeArr: ['boxTouch', 'safeAjar'] },
    Bullseye: { topicIndex: 6, manIndexArr: [8], soundName: 'level4094.sound6', tipIndex: 5 },
    Girl: { topicIndex: 7, manIndexArr: [4], soundName: 'level4094.sound7', tipIndex: 6 },
    Skirt: { topicIndex: 8, manIndexArr: [1], soundName: 'level4094.sound8', tipIndex: 7 },
    Plate: { topicIndex: 9, manIndexArr: [2], soundName: 'level4094.sound9', tipIndex: 8, work: ['~drink', 1] },
    Gun: { topicIndex: 10, manIndexArr: [5], soundName: 'level4094.sound10', tipIndex: 9 },
    Facepiece: { topicIndex: 11, manIndexArr: [7], soundName: 'level4094.sound11', tipIndex: 10 },
  };
  override actionMax = 11;
  override totalNum = 11;

  /** Tests may overlap; the poses are those of the one that began last. */
  private latest: Test | undefined;

  override startGame() {
    this.orderDrawing();
    for (const test of Object.values(this.actionConfig)) test.sayName = 'girlSay';
    this.speak('girlSay', 'level4094.say1');
    this.onSlide('girlTouch', MovingDir.ALL, () => this.play(this.drawPistol()));
    this.yieldsToTaps('girlTouch', '#qiang-1', 0, 16);
    this.onceClick('boxTouch', () => this.openSafe());
    this.onTapOrPull('redCorner', () => (this.isShown('boxTouch') ? this.openSafe() : this.speak('girlSay', 'level4094.added2')));
    this.onTapOrPull('drawers', () => this.speak('girlSay', 'level4094.added5'), false);
    this.initTween();
  }

  private initTween() {
    for (const i of candidates) {
      const part = (pose: string, name: string) => this.nodeOf(`body_${i}_${pose}`).child(name) ?? name;
      this.toAndFro(part('1_1', '$r2-ks-1'), { angle: 10 }, { angle: 0 }, 0.2);
      this.flap([part('3', '$r2-dn-3'), part('3', '$r2-dn-4')]);
      this.flap([part('5_1', '$r2-qs-1'), part('5_1', '$r2-qs-2')]);
      this.flap([`body_${i}_7_1`, `body_${i}_7_2`], this.actionConfig.Girl.manIndexArr.includes(i) ? 0.1 : 0.2);
    }
    this.shiver('body_2_9_2', -3, 0.1);
    this.toAndFro('#jingxia', { angle: 10 }, { angle: 0 }, 0.2);
    this.flap(['#r1-q-1', '#r1-q-2'], 0.1);
    this.blink('#r1-hqz-1', 0.2);
    for (const mark of ['#X', '#160']) this.pulse(mark, 1.1, 0.2);
  }

  private openSafe() {
    this.open({ show: ['#bxg-kai', 'skirt'], hide: ['boxTouch', 'safeAjar', 'redCorner'] });
  }

  private *drawPistol() {
    this.swap(['#qiang-1', 'girlTouch'], '#q');
    this.playSoundAsync('~whoosh');
    yield this.moveTo('#q', 150, 380, 0.1);
    yield 0.5;
    yield this.glide('#q', 0.2, { x: 0, y: 0, scaleX: -1, scaleY: 1 });
    Object.assign(this.nodeOf('#q'), { scaleX: 1, angle: 0 });
    this.unpin('gun');
  }

  // ---------------------------------------------------------------- what the candidates are given

  testPaperEnd = (drag: Drag) => this.manConnectorEnd(drag, 'TestPaper');
  magnifierEnd = (drag: Drag) => this.manConnectorEnd(drag, 'Magnifier');
  computerEnd = (drag: Drag) => this.manConnectorEnd(drag, 'Computer');
  rulerEnd = (drag: Drag) => this.manConnectorEnd(drag, 'Ruler');
  lockEnd = (drag: Drag) => this.manConnectorEnd(drag, 'Lock');
  bullseyeEnd = (drag: Drag) => this.manConnectorEnd(drag, 'Bullseye');
  plateEnd = (drag: Drag) => this.manConnectorEnd(drag, 'Plate');

  /** Her voice goes down into the hall with her. */
  girlAllEnd(drag: Drag) {
    if (isSlip(drag)) return void (this.isTalking || this.speak('girlSay', 'level4094.added4'));
    this.manConnectorEnd(drag, 'Girl');
    if (this.isDone('Girl')) this.nodeOf('girlSay').y -= descent;
  }

  private manConnectorEnd(drag: Drag, action: string) {
    if (action !== 'Girl' && this.droppedOn(drag, 'girlConnector')) this.speak('girlSay', 'level4094.added3');
    if (!this.droppedOn(drag, 'manConnector')) return;
    this.showMask();
    this.hide(drag.currentTarget);
    this.drag(drag.currentTarget).isDrag = false;
    this.play(this.examine(action, (test) => this.workOn(test)));
  }

  /** Some tests take a moment, and then show their result. */
  private *workOn({ topicIndex, work }: Test) {
    this.changeManStateAll(topicIndex);
    if (!work) return;
    this.playSoundAsync(work[0]);
    yield work[1];
    for (const i of candidates) {
      const pose = `body_${i}_${topicIndex}`;
      // The computer's verdict lies over it; the others replace the work.
      if (topicIndex === this.actionConfig.Computer.topicIndex) this.show(`${pose}_1`);
      else this.swap(`${pose}_1`, `${pose}_2`);
    }
  }

  // ---------------------------------------------------------------- what the chief uses herself

  skirtEnd(drag: Drag) {
    if (!this.isTakenByChief(drag, 'girlNode_3')) return;
    this.playSoundAsync('~sparkle');
    this.play(this.examine('Skirt', (test) => this.workOn(test)));
  }

  gunEnd(drag: Drag) {
    if (this.isTakenByChief(drag, 'girlNode_2')) this.play(this.examine('Gun', (test) => this.squirt(test)));
  }

  facepieceEnd(drag: Drag) {
    if (!this.isTakenByChief(drag, 'girlNode_1')) return;
    this.show('#r1-mj');
    this.playSoundAsync('~howl');
    this.play(this.examine('Facepiece', (test) => this.workOn(test)));
  }

  /** Not while she is down in the hall. */
  private isTakenByChief(drag: Drag, look: string): boolean {
    if (!this.isShown('girlAll')) return false;
    if (this.droppedOn(drag, 'manConnector')) this.speak('girlSay', 'level4094.added1');
    if (!this.droppedOn(drag, 'girlConnector')) return false;
    this.hide(drag.currentTarget);
    this.initGirl(look);
    return true;
  }

  private initGirl(look = 'girlNode_1') {
    this.swap(['girlNode_1', 'girlNode_2', 'girlNode_3', '#r1-mj'], look);
  }

  private *squirt({ topicIndex, manIndexArr }: Test) {
    this.playSoundAsync('~squirt');
    this.play(this.manMoveAll(manIndexArr, 2));
    yield this.scaleTo('waterNode', 2.5, 0.2);
    this.changeManStateAll(topicIndex);
    yield 2;
    this.nodeOf('waterNode').scale = 0;
  }

  /** All but these step aside for so long. */
  private *manMoveAll(staying: readonly number[], seconds: number) {
    const { x } = this.nodeOf(`manAll_${staying[0]}`);
    const nimble = candidates.filter((i) => !staying.includes(i));
    for (const i of nimble) this.moveTo(`stance_${i}`, this.nodeOf(`manAll_${i}`).x >= x ? 135 : -135, 0, 0.2);
    yield 0.2 + seconds;
    for (const i of nimble) this.moveTo(`stance_${i}`, 0, 0, 0.2);
  }

  // ---------------------------------------------------------------- the verdict

  private *examine(action: string, reaction: (test: Test) => Story) {
    const test = this.actionConfig[action];
    this.latest = test;
    this.actionBegin(test);
    yield* reaction(test);
    this.actionFinish(test);
  }

  override actionSpoken(test: Test, seconds: number) {
    for (const i of candidates) {
      if (test.manIndexArr.includes(i)) this.play(this.sendAway(i));
      else this.setMood(i, 'passes');
    }
    this.after(seconds, () => this.standEasy(test));
  }

  private *sendAway(i: number) {
    this.setMood(i, 'fails');
    this.show(`rejected_${i}`);
    yield 1;
    this.show(`leftBehind_${i}`);
    yield this.moveBy(`manAll_${i}`, -900, 0, 1);
    this.hide(`manAll_${i}`);
  }

  private standEasy(test: Test) {
    if (test === this.latest) {
      this.changeManStateAll();
      this.initGirl();
      for (const i of candidates) this.setMood(i, 'idle');
    }
    if (test === this.actionConfig.Girl) {
      this.drag('girlAll').back();
      this.show('girlAll');
      this.speaker('girlSay').hush();
      this.nodeOf('girlSay').y += descent;
    }
    if (this.actionNum < this.actionMax) this.hideMask();
    // Nobody thinks of her when all else is used up, unless she says so.
    if (test === this.latest && this.actionNum === this.actionMax - 1 && !this.isDone('Girl')) this.speak('girlSay', 'level4094.added4');
  }

  private changeManStateAll(pose = 0) {
    for (const i of candidates) for (let k = 0; k < manStatrNum; k++) this.nodeOf(`body_${i}_${k}`).active = k === pose;
    // His trousers go up with the tape measure.
    this.nodeOf('uniform_3').active = pose !== this.actionConfig.Ruler.topicIndex;
  }

  /** Who has failed keeps that face. */
  private setMood(i: number, mood: string) {
    if (!this.isShown(`rejected_${i}`)) this.loop(`head_${i}`, mood);
  }

  override allActionsDone() {
    this.play(this.choose());
  }

  /** Off come the dark glasses: she has slept through it all. */
  private *choose() {
    this.hide('$yj');
    this.after(0.5, () => {
      this.swap(['manAll_6', 'litter'], 'ceremony');
      this.playSoundAsync('~snore');
      this.loop('chief', 'amazed');
    });
    yield this.speak('girlSay', 'level4094.say3');
    this.gameVictory();
  }
}
