/*
 * Runs a photo puzzle with twelve corrections, each an entry in actionConfig that says how it is
 * made, what it hides and shows and who comments on it. Taps, the slide and simple gifts need
 * little more than their entry. Tissue, socks and brush judge the drop in their own methods and
 * then call actionFinish with the entry's key. Handlers are named after the item and the moment,
 * such as tissueStart or socksEnd, so rename them together. lipsNode and tissueNum carry what one
 * step must know of an earlier one.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type ActionEntry, type Drag, LevelPhotoFix, level } from 'Script/Game/Level';

/** The hint that is done with, and who comments with which line. */
const fix = (tipIndex: number, sayName: string, line: number): ActionEntry => ({ tipIndex, sayName, soundName: `level4045.sound${line}` });
/**
 * These results are spread into an entry, and a later hideNodeArr or showNodeArr in the same entry
 * replaces the list instead of adding to it.
 */
const turns = (wrong: string, right: string): ActionEntry => ({ hideNodeArr: [wrong], showNodeArr: [right] });
/**
 * The item dragged, the picture of it on its first wearer, where it must land, and the picture
 * shown on the new wearer.
 */
const gives = (item: string, still: string, to: string, worn: string): ActionEntry => ({ item, still, to, showNodeArr: [worn] });

/** How much taller the groom is on his insoles. */
const insoles = 120;

/** A wedding photo in which the groom's mother looks more like the bride than the bride. */
@level('LevelRaver40_4045')
export class LevelRaver40_4045 extends LevelPhotoFix {
  /**
   * The keys are also the names handed to actionBegin and actionFinish below, so keep them in
   * step. Lipstick, tears, socks and dress name no gesture, because their methods finish them. The
   * lipstick entry hides both pairs of lips, as either may be showing, depending on whether he
   * already has his insoles. The shoe print can be tapped away or wiped off.
   */
  override actionConfig: Record<string, ActionEntry> = {
    height: { ...fix(0, 'manSay', 6), item: 'insole', to: 'manFoodConnector', ...turns('manNode1', 'manNode2') },
    sourFace: { ...fix(1, 'girlSay', 1), tap: '#xianqi', ...turns('#xianqi', 'girlHead') },
    lipstick: { ...fix(2, 'girlSay', 7), hideNodeArr: ['lips1', 'lips2'] },
    stare: { ...fix(3, 'womanSay', 2), tap: 'womanHeadTouch', ...turns('#r5-1-2', '#r5-1-1') },
    veil: { ...fix(4, 'womanSay', 9), ...gives('headdress', 'womenHeaddress', 'girlHeaddressConnector', 'girlHeaddress') },
    tears: { ...fix(5, 'bestieSay', 8), ...turns('#r3-1-2', '#r3-1-1') },
    socks: fix(6, 'bestieSay', 10),
    dress: { ...fix(7, 'womanSay', 11), hideNodeArr: ['body2', '#r5-2-2', 'brush'], showNodeArr: ['puddle'] },
    shoePrint: { ...fix(8, 'girlSay', 3), tap: '#m6', hideNodeArr: ['#m6'] },
    fly: { ...fix(9, 'manSay', 5), slide: ['manPantsTouch', MovingDir.TOP], hideNodeArr: ['#m10-1', '#m10-2'] },
    bouquet: { ...fix(10, 'womanSay', 12), ...gives('flower', 'womenFlower', 'girlConnector', 'girlFlower') },
    corsage: { ...fix(11, 'bestieSay', 13), ...gives('chestFlower', 'bestieChestFlower', 'girlConnector', 'girlChestFlower') },
  };
  /**
   * Equals the number of entries above, whose tips run from 0 to 11.
   */
  override totalNum = 12;
  override smilers = ['r5-1-1Face', 'manHead2Face', 'girlHeadFace', 'r3-1-1Face', 'dog'];
  /**
   * The lips on which the tissue is laid; insoleGiven changes it.
   */
  lipsNode = 'lips1';
  /**
   * Faces wiped so far. The shoe print is not counted.
   */
  tissueNum = 0;

  override startGame() {
    super.startGame();
    // The insole appears only when his hair is clicked, so the height cannot be put right before
    // that.
    this.onceClick('manHairTouch', () => this.swap('#r1-1-2', ['#r1-1-1', 'insole']));
    this.playSaySound('level4045.added1', 'girlSay');
  }

  override actionSpoken(entry: ActionEntry) {
    // Compares the object itself, which works as long as the entry is passed on from actionConfig
    // and not copied.
    if (entry === this.actionConfig.fly) this.playSoundAsync('~zipper');
  }

  /** His cheek, his fly and his voice go up with him. */
  insoleGiven() {
    this.lipsNode = 'lips2';
    for (const name of ['manLipConnector', 'manPantsTouch', 'manSay']) this.nodeOf(name).y += insoles;
  }

  /**
   * The entry knows only the headdress itself. The veil is a second node, so it is taken off here,
   * then given back to her on a miss or shown on the bride on success.
   */
  headdressStart() {
    this.liftOff('headdress', ['womenHeaddress', 'womenVeil']);
  }

  headdressMissed = () => this.show('womenVeil');
  headdressGiven = () => this.show('girlVeil');

  /**
   * Offering it to the groom earns a remark from him but makes no correction.
   */
  chestFlowerMissed(drag: Drag) {
    if (this.droppedOn(drag, 'groomConnector')) this.playSaySound('level4045.added2', 'manSay');
  }

  // ---------------------------------------------------------------- one tissue, two faces

  tissueStart = () => this.liftOff('tissue', 'bestieTissue');

  tissueEnd(drag: Drag) {
    // The mud comes off with one wipe, so the faces still have the tissue.
    if (this.droppedOn(drag, '#m6')) {
      this.playSoundAsync('~wipe');
      return this.actionFinish('shoePrint');
    }
    // The zones of both faces are asked for at once; a drop on neither ends here without a wipe.
    const face = this.zoneUnder(drag, ['manLipConnector', 'bestieHeadConnector']);
    if (!face) return;
    // Hidden before the rubbing starts, so the same face cannot be served a second time.
    this.hide(face);
    this.play(face === 'manLipConnector' ? this.tissueTween(this.lipsNode, 'lipstick') : this.tissueTween('tears', 'tears'));
  }

  /**
   * Fixes the tissue on the face, rubs it to and fro and then finishes the action. Each yield
   * waits for one move, so the six of 0.1 seconds take 0.6 in all. The target sits elsewhere in
   * the tree, hence the conversion to the coordinates of bg.
   */
  *tissueTween(target: string, action: string) {
    const tissue = this.nodeOf('tissue');
    this.actionBegin(action);
    this.pin(tissue);
    this.swap('$m4', '#m4-1');
    tissue.setPosition(CCUtils.convertNodePos(this.nodeOf(target), this.bg));
    this.playSoundAsync('~rub', true);
    for (const x of [-15, 15, -15, 15, -15, 15]) yield this.moveTo('#m4-1', x, 0, 0.1);
    this.stopAudioAsync('~rub');
    // Counts first and compares then: after the first face it is 1 and the tissue goes back, after
    // the second it is 2 and tissue and box vanish.
    if (++this.tissueNum < 2) this.handBackTissue();
    else this.hide([tissue, 'tissueBox']);
    this.actionFinish(action);
  }

  /**
   * Shows the first picture of the tissue again and sets both drag flags before sending it back,
   * so that it can be taken for the other face.
   */
  private handBackTissue() {
    const tool = this.drag('tissue');
    this.swap('#m4-1', '$m4');
    tool.isDrag = tool.isBack = true;
    this.putBack('tissue', 'bestieTissue');
    tool.back();
  }

  // ---------------------------------------------------------------- what the mothers wear

  socksStart = () => this.liftOff('socks', '#r3-2-1');

  /**
   * No target is needed, only distance from where the socks began. Up to 50 in a straight line
   * they are put back on; 30 across and 50 down is about 58 and pulls them off. The action
   * finishes at once, while they still spin away for half a second.
   */
  socksEnd() {
    const { x, y } = this.nodeOf('socks');
    const home = this.drag('socks').initPos;
    if (Math.hypot(x - home.x, y - home.y) <= 50) return this.putBack('socks', '#r3-2-1');
    this.pin('socks');
    this.after(this.glide('socks', 0.5, { angle: 720, scaleX: 0, scaleY: 0 }), () => this.hide('socks'));
    this.actionFinish('socks');
  }

  brushEnd(drag: Drag) {
    if (this.droppedOn(drag, 'womanBodyConnector')) this.play(this.paintHer());
  }

  /**
   * Three strokes of 0.2 seconds, each 70 further down and to the other side. The brush is pinned
   * first, so it cannot be dragged away during them.
   */
  *paintHer() {
    this.actionBegin('dress');
    this.pin('brush');
    this.nodeOf('brush').setPosition(-246, 60);
    this.playSoundAsync('~wipe', true);
    // Not yielded, so it runs beside the strokes. Its 0.6 seconds equal the three together; change
    // one and the other must follow.
    this.fadeTo('body2', 0, 0.6);
    yield this.moveTo('brush', -310, -10, 0.2);
    yield this.moveTo('brush', -246, -80, 0.2);
    yield this.moveTo('brush', -310, -150, 0.2);
    this.stopAudioAsync('~wipe');
    this.actionFinish('dress');
  }

  // ---------------------------------------------------------------- the picture

  override sayCheese() {
    super.sayCheese();
    this.show('rosyLight');
    this.playSoundAsync('~sparkle');
  }

  /**
   * The half second leaves the snapshot on view before the victory comes.
   */
  override allActionsDone() {
    this.snap('~cameraShutter');
    this.after(0.5, () => this.gameVictory());
  }
}
