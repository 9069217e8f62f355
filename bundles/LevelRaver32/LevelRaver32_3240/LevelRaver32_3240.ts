import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { type Drag, LevelDragRules, level, type TouchNodeDo } from 'Script/Game/Level';
import { type Node, type Point, Skeleton, type Story } from 'engine';

/** A test for ghosts. */
interface ShowAndHideDo {
  /** The brides who pass it, and may go home. */
  peopleId: readonly number[];
  /** The priest's verdict. */
  soundName: string;
  beforeFunc: (suspects: Node[], cleared: Node[]) => void;
  endFunc?: () => void;
}

const partOf = (bride: Node, name: string) => bride.children.find((child) => child.name === name)!;
const figureOf = (bride: Node, name = 'womanSp') => partOf(bride, name).getComponent(Skeleton)!;
const hands = ['ap_19', 'ap_20'];
const blush = ['ap_1', 'ap_2'];

/** Twelve brides, one groom out cold with claw marks on his back. Whoever takes a test like a human may leave. */
@level('LevelRaver32_3240')
export class LevelRaver32_3240 extends LevelDragRules {
  allShowAndHideDo = {
    jianDrag: { peopleId: [4], soundName: 'level3240.sound1', beforeFunc: this.jianDragFunc },
    zhua: { peopleId: [2], soundName: 'level3240.sound2', beforeFunc: this.zhuaFunc },
    luopanDrag: { peopleId: [7], soundName: 'level3240.sound3', beforeFunc: this.luopanBeforeFunc, endFunc: this.luopanEndFunc },
    yanDrag: { peopleId: [1, 11], soundName: 'level3240.sound4', beforeFunc: this.yanFunc },
    waziDrag: { peopleId: [12], soundName: 'level3240.sound5', beforeFunc: this.waziDragFunc },
    manCloth: { peopleId: [9], soundName: 'level3240.sound6', beforeFunc: this.manClothFunc },
    womanLeg: { peopleId: [5, 8], soundName: 'level3240.sound7', beforeFunc: this.womanLegFunc },
    yanAll: { peopleId: [3, 10], soundName: 'level3240.sound8', beforeFunc: this.yanAll0Func, endFunc: this.yanAllFunc },
  } satisfies Record<string, ShowAndHideDo>;

  allTouchNodeDo: Record<string, TouchNodeDo> = {
    sword: { tipIndex: 0, item: 'jianDrag', still: 'jian0', func: () => this.checkAllParam('jianDrag'), showNodeArr: ['stuckSword'] },
    mirror: { tipIndex: 1, item: 'luopanDrag', still: 'handLuopan', func: () => this.checkAllParam('luopanDrag') },
    salt: { tipIndex: 2, item: 'yanDrag', func: () => this.checkAllParam('yanDrag') },
    scratches: { tipIndex: 3, tap: 'zhuaClickNode', func: () => this.checkAllParam('zhua') },
    robe: { tipIndex: 4, slide: ['manClothTouchNode', MovingDir.DOWN], func: () => this.checkAllParam('manCloth') },
    hems: { tipIndex: 5, slide: ['womanLegTouchNode', MovingDir.TOP], func: () => this.checkAllParam('womanLeg') },
    shoe: { tap: 'shoeTouchNode', uncounted: true, func: () => this.pullShoeOff() },
    sock: { tipIndex: 6, item: 'waziDrag', still: 'wazi0', func: () => this.checkAllParam('waziDrag') },
    board: { tipIndex: 7, slide: ['paiTouchNode', MovingDir.RIGHT], func: () => this.pushBoardAside() },
  };
  override totalNum = 8;
  private suspects: Node[] = [];
  /** What he said last, unless it was a verdict. */
  private remarked: string | undefined;
  /** What he will say after his verdict. */
  private next: string | undefined;

  override startGame() {
    this.suspects = [...this.nodeOf('womanAll').children];
    this.allTouchCheck('womanConnector');
    // Fire against ghosts is a fair idea, whether it is tapped or carried over.
    this.onTapOrPull('candle', () => this.remark('added3'));
    this.onTapOrPull('otherShoe', () => this.remark('addedShoe'));
    this.onTapOrPull('groomsHead', () => this.remark('addedGroom'));
    this.onTapOrPull('priestsHead', () => this.remark(this.isDone('robe') ? 'addedHems' : 'added2'), false);
    this.speak('manSay', 'level3240.sound9');
  }

  /** The first idea is to point at one of them. */
  override touchEndEvent(location: Point) {
    if (!this.isJudging() && this.checkInRect(location, 'womanConnector')) this.remark('added1');
  }

  /** Whatever is tried on his robe, he warns of what a pull would do. */
  protected override fallsShort(area: Node, event: Drag, direction?: MovingDir) {
    super.fallsShort(area, event, direction);
    if (area.name === 'manClothTouchNode') this.remark('added2');
  }

  private isJudging() {
    return this.isTalking && !this.remarked;
  }

  /** One remark cuts off another, but waits for a verdict to end. */
  private remark(line: string) {
    if (this.isJudging()) {
      this.next = line;
      this.after(0.3, () => this.next === line && this.remark(line));
      return;
    }
    this.next = undefined;
    const isStale = line === 'addedHems' && this.isDone('hems');
    if (this.isDecided || isStale || (this.isTalking && this.remarked === line)) return;
    this.remarked = line;
    this.speak('manSay', `level3240.${line}`);
  }

  pullShoeOff() {
    this.playSoundAsync('~cloth');
    this.swap('shoe', ['wazi0', 'waziDrag']);
  }

  *pushBoardAside() {
    yield this.glide('yizhuang', 0.5, { x: 200, opacity: 0 });
    this.playSoundAsync('~sparkle');
    yield* this.checkAllParam('yanAll');
  }

  /** Another test may begin meanwhile: those whom this one has cleared take no part in it. */
  *checkAllParam(key: keyof typeof this.allShowAndHideDo): Story {
    const { peopleId, soundName, beforeFunc, endFunc }: ShowAndHideDo = this.allShowAndHideDo[key];
    const cleared = peopleId.map((id) => this.nodeOf(`woman${id}`));
    this.suspects = this.suspects.filter((bride) => !cleared.includes(bride));
    for (const bride of cleared) {
      figureOf(bride).setAnimation('human');
      this.show(partOf(bride, 'human'));
    }
    beforeFunc.call(this, this.suspects, cleared);
    this.remarked = undefined;
    yield this.speak('manSay', soundName);
    for (const id of peopleId) this.play(this.womanMoveOut(id));
    endFunc?.call(this);
    // Nothing shows that their hems can be lifted.
    if (this.suspects.length === 3) this.remark('addedHems');
  }

  *womanMoveOut(id: number) {
    this.show(`bouquet${id}`);
    yield this.moveBy(`woman${id}`, -800, 0, 0.5);
    this.hide(`woman${id}`);
  }

  // ---------------------------------------------------------------- how they take it

  /** For three seconds, unless something else has come over them by then. */
  private react(brides: Node[], animation: string) {
    const figures = brides.map((bride) => figureOf(bride));
    for (const figure of figures) figure.setAnimation(animation);
    this.after(3, () => {
      for (const figure of figures) if (figure.animation === animation) figure.setAnimation('animation');
    });
  }

  /** For good, or for so many seconds. */
  private womanChange(brides: Node[], gone: readonly string[], come: readonly string[], seconds?: number) {
    for (const bride of brides) {
      for (const bone of [...gone, ...come]) SpineUtils.setBoneColor(figureOf(bride), bone, come.includes(bone));
    }
    if (seconds) this.after(seconds, () => this.womanChange(brides, come, gone));
  }

  /** A figure over each of their heads, for three seconds. */
  private hover(brides: Node[], name: string) {
    const figures = brides.map((bride) => partOf(bride, name));
    this.show(figures);
    for (const bride of brides) figureOf(bride, name).setAnimation('animation');
    this.after(3, () => this.hide(figures));
  }

  jianDragFunc(suspects: Node[]) {
    this.playSoundAsync('~whoosh');
    this.react(suspects, 'trembles');
    this.hover(suspects, 'jianSp');
    this.after(1, () => {
      for (const bride of suspects) figureOf(bride, 'jianSp').setAnimation('animation2');
    });
  }

  zhuaFunc(suspects: Node[], cleared: Node[]) {
    this.show('zhuaClircle');
    this.womanChange(suspects, hands, ['ap_15', 'ap_16'], 2);
    this.womanChange(cleared, hands, ['ap_17', 'ap_18'], 2);
  }

  luopanBeforeFunc() {
    this.show('luopanAll');
    this.after(0.3, () => this.react(this.suspects, 'animation3'));
  }

  luopanEndFunc() {
    this.swap('luopanAll', 'crackedMirror');
  }

  yanFunc(suspects: Node[]) {
    this.show('spilledSalt');
    this.nodeOf('grains').opacity = 255;
    this.glide('grains', 2, { y: -20, opacity: 0 });
    this.react(suspects, 'animation2');
  }

  waziDragFunc(suspects: Node[]) {
    this.show('hungSock');
    this.react(suspects, 'animation4');
  }

  manClothFunc(suspects: Node[]) {
    this.swap('manCloth', 'manNoCloth');
    this.playSoundAsync('~wow');
    this.react(suspects, 'animation5');
    this.womanChange(suspects, ['ap_4'], blush);
    this.hover(suspects, 'loveSp');
  }

  womanLegFunc(suspects: Node[], cleared: Node[]) {
    this.womanChange(suspects, ['ap_24'], ['ap_22'], 3);
    this.womanChange(cleared, ['ap_24'], ['ap_23'], 3);
  }

  yanAll0Func(suspects: Node[]) {
    this.show('sunshine');
    this.react(suspects, 'animation6');
    this.womanChange(suspects, blush, ['ap_4']);
  }

  yanAllFunc() {
    this.hide('sunshine');
    this.glide('yizhuang', 0.5, { x: 0, opacity: 255 });
  }

  // ---------------------------------------------------------------- the one who is left

  override allActionsDone() {
    this.play(this.unmask());
  }

  *unmask() {
    this.moveBy('woman6', 60, 60, 1.5);
    this.scaleTo('woman6', 1.5, 1.5);
    yield this.speak('manSay', 'level3240.sound14');
    yield* this.changeScene(() => this.show('sceen2'));
    this.gameVictory(this.speak('womanSay', 'level3240.sound13'));
  }
}
