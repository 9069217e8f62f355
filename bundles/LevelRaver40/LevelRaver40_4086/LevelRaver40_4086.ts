import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import type { Playing, Story } from 'engine';

interface Treatment extends ActionEntry {
  /** A trap: the hint that it adds. It counts like any other, and the verdict comes with the sixth. */
  tipEndStr?: string;
}

/** Behind and before each of her two faces. */
const hair = (style: number) => ['hair1_1', 'hair1_2', 'hair2_1', 'hair2_2'].map((part) => `${part}_${style}`);
const [white, curly, black] = [1, 2, 3].map(hair);
const spots = ['#n-1-1', '#n-1-3', '#n-1-4', '#n-2-1', '#n-2-3', '#n-2-4', '#n-3-1'];
const faces = ['face1_1Face', 'face1_2Face', 'face2_1Face', 'face2_2Face'];
const features = faces.flatMap((face) => ['eyes', 'brows', 'mouth'].map((slot) => `${face}.${slot}`));
const racing = ['#laodd-1', '#laodd-2', 'heartbeatSpine'];

/** The doctors have given up. She has not: his heart has always done what she wanted. */
@level('LevelRaver40_4086')
export class LevelRaver40_4086 extends LevelActionTable {
  // biome-ignore format: a table
  override actionConfig: Record<string, Treatment> = {
    Iron: { soundName: 'level4086.sound1', hideNodeArr: ['face1_2', 'face2_2'], showNodeArr: ['face1_1', 'face2_1'], tipIndex: 0 },
    Lemonade: { item: 'lemonade', to: 'lemonadeConnector', soundName: 'level4086.sound3', hideNodeArr: spots, showNodeArr: ['lemonEarrings'], tipIndex: 1 },
    Hair: { item: 'hairMove', to: 'hairConnector', soundName: 'level4086.sound2', hideNodeArr: white, showNodeArr: [...black, 'curlyHairStickConnector'], tipIndex: 2 },
    CurlyHairStick: { soundName: 'level4086.sound4', hideNodeArr: black, showNodeArr: curly, tipIndex: 3 },
    Cord: { soundName: 'level4086.sound5', hideNodeArr: ['body1', 'face1'], showNodeArr: ['body2', 'face2', 'quiltConnector'], tipIndex: 4 },
    Quilt: { item: 'quilt', to: 'quiltConnector', soundName: 'level4086.sound6', hideNodeArr: ['body2', '#bz-2'], showNodeArr: ['body3'], tipIndex: 5 },
    Pilatory: { warns: true, soundName: 'level4086.sound7', hideNodeArr: [...white, ...curly, ...black, 'hairConnector'], showNodeArr: ['wetHair'], tipEndStr: 'level4086.sound9' },
    Cosmetic: { warns: true, soundName: 'level4086.sound8', showNodeArr: ['#hb'], tipEndStr: 'level4086.sound10' },
  };
  override actionMax = 6;
  override totalNum = 6;
  /** The actions that have made his heart race. */
  actionTure = 0;
  override endDelay = 1;
  private reaction?: Playing;

  override startGame() {
    this.orderDrawing();
    for (const entry of Object.values(this.actionConfig)) entry.sayName = 'girlSay';
    this.bindActions();
    bindTryAgain(this);
    this.waitsFor(() => this.drag('quilt').isDrag, 'quilt');
    this.onceClick('cabinetNode', () => this.open({ show: ['#guizi-kai', 'curlyHairStick', 'iron', '#yd-2', '#jfb-1'] }));
    this.onceClick('cabinetNode2', () => this.open({ show: ['#guizi-kai-2', 'cord'] }));
    this.onceClick('wetHair', () => this.isDecided || this.playSaySound('level4086.addedLawn', 'girlSay'), false);
    this.onceClick('shins', () => this.isDecided || this.playSaySound('level4086.addedWool', 'girlSay'), false);
  }

  // ---------------------------------------------------------------- her treatments

  /** Dropped on her, it goes to work; the action follows when that is done. */
  private treat(drag: Drag, zone: string, action: string, work: () => Story): boolean {
    if (this.isDecided || !this.droppedOn(drag, zone)) return false;
    this.begin(action, work());
    return true;
  }

  private begin(action: string, work: Story) {
    const { tipEndStr } = this.actionConfig[action];
    if (tipEndStr) this.addStepTip(tipEndStr);
    this.actionBegin(action);
    this.play(this.treatment(action, work));
  }

  /** She says why not. All zones on her are alike, and the iron's is always there. */
  private decline(drag: Drag, excuse: string, zone = 'ironConnector') {
    if (!this.isDecided && this.droppedOn(drag, zone)) this.playSaySound(`level4086.${excuse}`, 'girlSay');
  }

  private *treatment(action: string, work: Story) {
    yield* work;
    this.actionFinish(action);
  }

  /** The thing gives way to a tool that goes to and fro. */
  private *strokes(thing: string, tool: string, noise: string, times: number, ...ends: Record<string, number>[]) {
    this.swap(thing, tool);
    this.playSoundAsync(noise, true, 1, times * 0.4);
    for (let i = 0; i < times; i++) for (const end of ends) yield this.glide(tool, 0.2, end);
    this.hide(tool);
  }

  ironStart = () => this.hide('#yd-2');

  ironEnd(drag: Drag) {
    const smooth = () => this.strokes('iron', 'ironNode', '~spray', 3, { x: 0 }, { x: 30 });
    if (this.treat(drag, 'ironConnector', 'Iron', smooth)) return;
    this.show('#yd-2');
    this.decline(drag, 'addedStar', 'manAll');
  }

  curlyHairStickStart = () => this.hide('#jfb-1');

  curlyHairStickEnd(drag: Drag) {
    const curl = () => this.strokes('curlyHairStick', 'curlyHairStickNode', '~spring', 2, { y: 135 }, { y: 270 });
    if (this.treat(drag, 'curlyHairStickConnector', 'CurlyHairStick', curl)) return;
    this.show('#jfb-1');
    this.decline(drag, this.isShown('wetHair') ? 'addedLawn' : 'addedLimp');
    this.decline(drag, 'addedStar', 'manAll');
  }

  cosmeticsEnd(drag: Drag) {
    this.treat(drag, 'cosmeticConnector', 'Cosmetic', () => this.powder());
  }

  private powder() {
    return this.strokes('cosmetics', 'pen', '~rub', 2, { x: -6, y: 540 }, { x: 25, y: 570 });
  }

  /** No wig fits on a lawn, and so no curls: once all else is done, she takes what still works. */
  private *helpHerself(line: number) {
    yield line + 0.5;
    if (this.isDecided) return;
    yield this.speak('girlSay', 'level4086.addedPowder');
    if (!this.isDecided) this.begin('Cosmetic', this.powder());
  }

  lemonadeGiven = () => this.playSoundAsync('~drink');
  lemonadeMissed = (drag: Drag) => this.decline(drag, 'addedStar', 'manAll');

  hairMoveMissed(drag: Drag) {
    this.decline(drag, 'addedLawn');
  }

  quiltMissed(drag: Drag) {
    this.decline(drag, 'addedWaist');
  }

  needleEnd(drag: Drag) {
    if (!this.isDecided && this.droppedOn(drag, 'manAll')) this.play(this.knit());
    else this.decline(drag, 'addedJumper');
  }

  *knit() {
    this.hide('shins');
    yield* this.strokes('needle', 'needleNode', '~pullOut', 3, { y: -190 }, { y: -130 });
    this.swap(['#tuimao', '#tuimao-1'], ['hairMove', 'smoothLegs']);
    yield this.moveTo('hairMove', -20, -310, 0.2);
    this.unpin('hairMove', { x: -20, y: -310 });
    if (!this.isDecided && !this.isShown('wetHair')) this.playSaySound('level4086.addedWig', 'girlSay');
  }

  cordEnd(drag: Drag) {
    this.treat(drag, 'cordConnector', 'Cord', () => this.lace());
  }

  *lace() {
    this.swap('cord', 'cordSpine');
    this.playSoundAsync('~doorCreak');
    yield this.animate('cordSpine', 'animation', 2);
    this.hide('cordSpine');
  }

  pilatoryEnd(drag: Drag) {
    if (this.treat(drag, 'pilatoryConnector', 'Pilatory', () => this.pour())) return;
    if (this.isShown('#tuimao')) this.decline(drag, 'addedJungle', 'manAll');
  }

  *pour() {
    const tilt = (isTilted: boolean) => {
      this.nodeOf('#sfj-2').opacity = isTilted ? 0 : 255;
      this.nodeOf('#sfj-1').opacity = isTilted ? 255 : 0;
    };
    this.pin('pilatory');
    this.nodeOf('pilatory').setPosition(-170, 260);
    yield 0.5;
    tilt(true);
    this.playSoundAsync('~squeeze');
    yield 0.1;
    this.show('#sfj-3');
    yield this.glide('#sfj-3', 0.2, { scaleX: 1, scaleY: 1, y: -80 });
    this.hide('pilatory');
  }

  // ---------------------------------------------------------------- his heart

  override actionSpoken({ tipEndStr }: Treatment, seconds: number) {
    if (tipEndStr && !this.isDecided) this.show('again');
    if (this.actionNum + 1 === this.actionMax) this.showMask();
    this.reaction?.stop();
    this.reaction = this.play(this.manState(!tipEndStr, seconds));
    const isLastLeft = this.isShown('wetHair') && !this.isDone('Hair') && !this.isDone('Cosmetic');
    if (isLastLeft && this.actionNum + 2 === this.actionMax) this.play(this.helpHerself(seconds));
  }

  *manState(isSmitten: boolean, seconds: number) {
    this.holdQuilt(true);
    this.swap([...racing, '#han', 'manNode2'], 'manNode1');
    this.feel();
    if (isSmitten) this.swoon();
    else this.retch();
    yield seconds;
    this.holdQuilt(false);
    if (this.actionTure === this.actionMax) return;
    this.loop('bgSpine', 'animation2');
    this.feel();
    this.swap([...racing, '#han', 'manNode1'], 'manNode2');
  }

  /** On whichever face she has by now; without a feeling she looks as usual. */
  private feel(feeling?: 'aghast' | 'overjoyed') {
    this.swap(['aghast', 'overjoyed'], features);
    if (feeling) this.swap(features, feeling);
  }

  /** He clings to it, unless a finger has it already. */
  private holdQuilt(clings: boolean) {
    const quilt = this.drag('quilt');
    if (quilt.isHeld) return;
    quilt.isDrag = !clings;
    if (clings) this.showQuilt('#bz-2');
  }

  /** What he has clung to stays in sight until it is grasped: whoever pulled at it meanwhile meant that very thing. */
  quiltStart = () => this.showQuilt('quilt');

  private showQuilt(shown: 'quilt' | '#bz-2') {
    for (const name of ['quilt', '#bz-2']) this.nodeOf(name).opacity = name === shown ? 255 : 0;
  }

  private swoon() {
    this.playSoundAsync('~wow');
    this.playSoundAsync('~racingHeart');
    this.show(racing);
    this.loop('bgSpine', 'animation');
    this.actionTure++;
    if (this.actionTure === 3) this.swap(['#laodd-1-1', '#laod-1-1'], ['#laodd-2-1', '#laod-2-1']);
    if (this.actionTure === 5) this.swap(['#laodd-3', '#laod-1'], ['#laodd-4', '#laodd-2-2', '#laod-2', '#laod-2-2']);
    if (this.actionTure < this.actionMax) return;
    this.swap(['manAll', 'heartbeatSpine'], ['awake', 'romance']);
    this.feel('overjoyed');
  }

  private retch() {
    this.playSoundAsync('~retch');
    this.playSoundAsync('~wrong');
    this.show('#han');
    this.feel('aghast');
  }

  protected override isWinning() {
    return !this.isDone('Pilatory') && !this.isDone('Cosmetic');
  }

  override allActionsDone() {
    this.hideMask();
    if (this.actionTure === this.actionMax) return this.gameVictory(0);
    this.playSoundAsync('~flatline');
    this.loop('bgSpine', 'animation3');
    this.show('soul');
    this.feel('aghast');
    this.after(this.speak('girlSay', 'level4086.addedSoul'), () => this.gameFail());
  }
}
