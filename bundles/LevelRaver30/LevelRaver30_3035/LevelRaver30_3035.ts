/*
 * Runs the river level: it takes drops, picks the matching crossing and counts the grannies until
 * all nine sit at the stall. A drop that fits goes to cross(), which settles the granny still
 * walking, dresses the shared figures, moves the pile on and plays journey(). Touches are shielded
 * during the crossing but not during the walk to the stall, so the next granny can set off early.
 * qianNum and moneyNum advance together, and only the ninth granny to sit down brings victory.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, level } from 'Script/Game/Level';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import { type Node, type Playing, type Story, tween } from 'engine';
import { type Crossing, Crossings } from './Crossings';
import { onHerHead, pile, stools } from './places';

/** The figures that are whichever sister's turn it is. */
const doubles = ['standing', 'walk', 'floating', 'gliding', 'riding', 'loaded', 'vaulting'];
/** What has to come to a granny, not she to it. */
const fetched = ['#gui2', '#qiqiu', '#bag', '#yun', 'colaTouchNode', 'bambooTouchNode'];

/** Nine sisters, no bridge, and eggs for free on the other side. No way across works twice. */
@level('LevelRaver30_3035')
export class LevelRaver30_3035 extends Crossings {
  override isMove = true;
  moneyAll!: Node;
  /** The granny on top of the pile. */
  qianNum = 1;
  /** Crossings. */
  moneyNum = 0;
  /**
   * Vertical travel summed over all drags and not reset on release, so the soda can be shaken in
   * several goes.
   */
  colaMoveDistance = 0;
  /** Somebody is across, and on her way to the stall. */
  private walking: { story: Playing; arrive: () => void } | undefined;

  override startGame() {
    // Has to be set before offerTopGranny(), which looks up the drag of this node.
    this.moneyAll = this.nodeOf('oldWomanTouchNode');
    this.orderDrawing();
    this.offerTopGranny();
    this.turtleSwimAnim();
    this.waterAnim();
    this.speak('clerkSay', 'level3035.addedCall');
    this.onSlide('#caocong', MovingDir.ALL, () => this.pushBush());
    bindTryAgain(this);
  }

  /** The axe costs a crossing as long as the balloons hang on that tree. */
  override isTrap(thing: Node): boolean {
    return super.isTrap(thing) || (thing.name === '#fuzi' && this.isShown('#qiqiu'));
  }

  /** The bush also gives way to a tap. */
  protected override fallsShort(area: Node, event: Drag, direction?: MovingDir) {
    if (area.name !== '#caocong' || !isSlip(event)) return super.fallsShort(area, event, direction);
    area.offOwner(area);
    this.pushBush();
  }

  private pushBush() {
    this.playSoundAsync('~rustle');
    this.moveBy('#caocong', 200, 0, 0.5);
  }

  waterAnim = () => this.flap(['#water1', '#water2', '#water3'], 0.1);

  turtleSwimAnim() {
    const turtle = this.nodeOf('#gui2');
    const swim = tween().set({ angle: 0, scaleX: 1 }).to(5, { x: 520, y: 0 }).set({ angle: 30, scaleX: -1 }).to(5, { x: -550, y: -320 });
    // Ends an earlier loop first, because this is called again after a missed drop and two loops
    // would pull at the same turtle.
    this.calm(turtle);
    this.forever(turtle, swim);
  }

  // ---------------------------------------------------------------- the pile

  private offerTopGranny() {
    const tool = this.drag(this.moneyAll);
    const [x, y] = pile[this.qianNum - 1];
    // The touch area stays the whole pile while the node it moves changes: with qianNum 1 that is
    // node '1' at pile[0], (-64, 472).
    tool.moveNode = this.nodeOf(String(this.qianNum));
    tool.initPos = { x, y };
  }

  oldWomanTouchNodeStart({ location }: Drag) {
    const granny = this.drag(this.moneyAll).moving;
    // Above the pile, whose own z-indexes run from 0 to 8.
    granny.zIndex = 20;
    granny.setPosition(this.moneyAll.toLocal(location));
  }

  oldWomanTouchNodeEnd(drag: Drag) {
    // Back to her layer from the scene. This comes before cross(), which raises qianNum and hands
    // the drag to the next granny.
    this.drag(this.moneyAll).moving.zIndex = this.qianNum - 1;
    if (this.droppedOn(drag, 'treeBridgeConnector')) this.cross(1, this.byLog());
    else if (this.droppedOn(drag, 'wirePole1Connector')) this.cross(3, this.byWire());
    else if (this.droppedOn(drag, '#tanliwa')) this.cross(5, this.bySock());
    else if (fetched.some((thing) => this.droppedOn(drag, thing))) this.speak('clerkSay', 'level3035.addedFetch');
  }

  addAndcheckNum(tipIndex: number) {
    GameData.pushStepTips(tipIndex);
    this.hide(String(this.qianNum++));
    // After the first crossing node '1' is hidden, qianNum is 2 and moneyNum 1. The ninth makes
    // moneyNum 9, and the pile has no place left to offer.
    if (++this.moneyNum < pile.length) return this.offerTopGranny();
    this.hide([this.moneyAll, 'oldWomanConnector']);
    this.decide(true);
  }

  // ---------------------------------------------------------------- things that are given to them

  qiqiuEnd = (drag: Drag) => this.give(drag, 0, this.byBalloons());
  bagEnd = (drag: Drag) => this.give(drag, 2, this.byDiving());
  hangerEnd = (drag: Drag) => this.give(drag, 3, this.byWire());
  colaTouchNodeEnd = (drag: Drag) => this.give(drag, 4, this.bySoda());
  tanliwaEnd = (drag: Drag) => this.give(drag, 5, this.bySock());
  yunEnd = (drag: Drag) => this.give(drag, 6, this.byCloud());

  gui2Start() {
    this.calm('#gui2');
    // The turtle is caught in mid-swim, so its starting place is read anew each time.
    this.drag('#gui2').initPos = this.nodeOf('#gui2').position;
  }

  gui2End(drag: Drag) {
    if (this.give(drag, 7, this.byTurtle())) return;
    // Swimming starts again only if nobody has picked the turtle up in the meantime.
    this.after(0.1, () => this.drag('#gui2').isHeld || this.turtleSwimAnim());
  }

  bambooTouchNodeStart = () => this.swap('#zhuzi1', '#zhuzi2');

  bambooTouchNodeEnd(drag: Drag) {
    if (!this.give(drag, 8, this.byBamboo())) this.swap('#zhuzi2', '#zhuzi1');
  }

  private give(drag: Drag, tipIndex: number, crossing: Crossing): boolean {
    // The crossing was already created by the caller, but a generator does nothing until it is
    // iterated, so a miss changes nothing.
    if (!this.droppedOn(drag, 'oldWomanConnector')) return false;
    this.hide(drag.currentTarget);
    this.cross(tipIndex, crossing);
    return true;
  }

  // ---------------------------------------------------------------- things that are made ready

  fuziEnd(drag: Drag) {
    if (this.droppedOn(drag, 'treeConnector')) this.play(this.fell());
  }

  *fell() {
    // Asked before anything else moves. pushToRegame() hides '#qiqiu', which is why the last step
    // looks for 'lostBalloons' instead.
    if (this.isShown('#qiqiu')) this.pushToRegame();
    this.hide(['#fuzi', 'treeConnector']);
    this.playSoundAsync('~woodSmash');
    yield this.glide('#shu', 0.5, { angle: -120, x: -280, y: -135 });
    this.playSoundAsync('~thump');
    this.swap('#shu', ['#muqiao', 'treeBridgeConnector']);
    if (this.isShown('lostBalloons')) this.show('again');
  }

  /** The balloons are off on their own, and one granny will stay behind. */
  pushToRegame() {
    this.swap('#qiqiu', 'lostBalloons');
    this.moveBy('lostBalloons', 160, 1300, 3);
    this.stepTipsError();
  }

  waziEnd(drag: Drag) {
    if (this.droppedOn(drag, 'coupleTreeConnector')) {
      this.swap(['#wazi', 'coupleTreeConnector'], '#tanliwa');
      this.playSoundAsync('~spring');
    } else if (this.droppedOn(drag, 'oldWomanConnector')) this.speak('clerkSay', 'level3035.addedSock');
  }

  colaMoveNodeMove({ delta }: Drag) {
    this.colaMoveDistance += Math.abs(delta.y);
    // Strokes of 150 give 150, 300 and 450, so the third one does it; exactly 400 isn't enough.
    // The finger may keep moving after the swap, and the second check stops it from happening
    // twice.
    if (this.colaMoveDistance <= 400 || !this.isShown('colaMoveNode')) return;
    this.swap('colaMoveNode', 'colaTouchNode');
    this.playSoundAsync('~spray');
  }

  colaMoveNodeEnd(drag: Drag) {
    if (!this.isShown('colaMoveNode')) return;
    if (this.droppedOn(drag, 'oldWomanConnector')) this.speak('clerkSay', 'level3035.addedSoda');
    else this.playSoundAsync('~bubbles');
  }

  // ---------------------------------------------------------------- across

  private cross(tipIndex: number, crossing: Crossing) {
    // Must come first: the one still walking uses the same 'walker' node, and would otherwise
    // change into the next sister on her way.
    this.walking?.arrive();
    // Kept before addAndcheckNum() raises qianNum, so that the right granny sits down later.
    const granny = this.qianNum;
    for (const figure of doubles) this.skeleton(figure).setSkin(`sister${granny}`);
    this.addAndcheckNum(tipIndex);
    this.play(this.journey(crossing, () => this.sitDown(granny, tipIndex)));
  }

  private *journey(crossing: Crossing, sitDown: () => void): Story {
    const letTouch = ShieldingLayer.show();
    const [x, y, seconds = 1] = yield* crossing;
    // Things must not slide away from under a finger.
    yield this.look(0);
    letTouch();
    this.hide('standing');
    this.enter('walker', [x, y]);
    const arrive = () => {
      // Reached at the end of walkOff() or early from cross(). Stopping the story keeps walkOff()
      // from seating her a second time.
      this.walking?.story.stop();
      this.walking = undefined;
      this.calm('walker');
      this.hide('walker');
      sitDown();
    };
    this.walking = { story: this.play(this.walkOff(seconds, arrive)), arrive };
  }

  private *walkOff(seconds: number, arrive: () => void) {
    yield this.moveTo('walker', 800, -400, seconds);
    arrive();
  }

  private sitDown(granny: number, tipIndex: number) {
    this.swap(`egg${granny}`, `seated${granny}`);
    // Souvenirs go by crossing, stools by granny: the third granny, coming by cloud, gets
    // souvenir6 at (-176, -480), 226 above her stool.
    this.enter(`souvenir${tipIndex}`, onHerHead(stools[granny - 1]));
    this.playSoundAsync('~pop');
    if (granny < pile.length) return;
    this.swap('clerk', ['soldOut', 'confetti', 'latecomers']);
    this.glide(this.bg, 0.4, { x: 0, y: Math.min(90, this.room.y) });
    this.playSoundAsync('~yay');
    this.gameVictory(2);
  }
}
