/*
 * Runs a search for ten cans and the balancing act that they feed. Slides, taps and the hammer
 * bring hidden cans into reach; a can dropped on her goes through actionSpoken, which reveals the
 * next node under cokeNode, moves it to the free place nearest the drop and answers with a remark.
 * cokeNum ties this together: it picks the node and sets off the swaying at three cans, the
 * strained face at five and the burst at ten.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, type Drag, LevelProgressCounter, level } from 'Script/Game/Level';
import { ToolShake } from 'Script/Game/Tool/ToolShake';
import { type Node, Sprite } from 'engine';

const shop = ['#744-ui-pop', 'iphoneInterface', 'buy'];
const aboveCan = 36;
/** From a can on her, that another one is meant for its plate. */
const near = 90;
/** From the first can to the last but one. */
const remarks = ['sound5', 'addedTwo', 'addedFloor', 'addedItch', 'addedTired', 'addedFizz', 'addedLaugh', 'addedLeg', 'addedFamous'];

/** Ten cans of fizzy pop, on one leg. Nobody has told her what rocking does to them. */
@level('LevelRaver50_5046')
export class LevelRaver50_5046 extends LevelProgressCounter {
  override actionConfig: Record<string, ActionEntry> = {
    skateboard: { item: 'coke1', tipIndex: 0 },
    fishTank: { item: 'coke2', tipIndex: 1 },
    picture: { item: 'coke3', tipIndex: 2 },
    cactus: { item: 'coke4', tipIndex: 3 },
    crack: { item: 'coke5', tipIndex: 4, showNodeArr: ['fissureScope'] },
    cupboard: { item: 'coke6', tipIndex: 5 },
    fridgeLeft: { item: 'coke7' },
    fridgeRight: { item: 'coke77' },
    hole: { item: 'coke8', tipIndex: 7 },
    courier: { item: 'coke9', tipIndex: 8 },
  };
  /**
   * Has to match the entries above and the children of cokeNode: one child is used up per can, and
   * the last can sets off the burst.
   */
  override totalNum = 10;
  /** Cans on her, and how many of them came from the fridge. */
  cokeNum = 0;
  cokeIce = 0;
  /**
   * The line about a full plate is said once; later cans meant for a full plate get the remark for
   * their number.
   */
  private isToldFull = false;

  override startGame() {
    this.orderDrawing();
    this.speak('girlSay', 'level5046.sound1');
    this.play(this.swim());
    this.initTouchNode();
    for (const can of Object.values(this.actionConfig)) can.to = ['cokeScope', 'cokeScope1'];
    this.bindActions();
  }

  /**
   * Endless, but it pauses at each yield. The fish goes 110 right, is mirrored, and comes the same
   * 110 back, so it never drifts out of the tank.
   */
  *swim() {
    for (let way = 1; ; way = -way) {
      yield this.moveBy('#744-r-a-yu', 110 * way, 0, 1);
      yield this.glide('#744-r-a-yu', 0.1, { scaleX: -way });
    }
  }

  // ---------------------------------------------------------------- the search

  initTouchNode() {
    this.onSlide('icebox', MovingDir.LEFT, () =>
      this.open({ hide: ['fridge', 'fridgeHandle'], show: ['#744-g-jj-bingxiang-open', 'coke7', 'coke77'] }),
    );
    this.onSlide('cabinet', MovingDir.RIGHT, () => this.open({ hide: 'cupboardDoor', show: ['#744-g-jj-guizi-open', 'coke6'] }));
    this.onClick('iphone', () => this.show(shop));
    this.onClick('#744-g-jj-men', () => {
      if (this.isShown('iphone')) this.speak('girlSay', 'level5046.addedNobody');
    });
    this.onClick('iphoneInterface', () => this.hide(shop));
    // Otherwise the second tap of a double tap on the phone would land here and close the shop at
    // once.
    this.deafAtFirst('iphoneInterface');
    this.onClick('buy', () => this.play(this.order()));
  }

  /**
   * The button goes first, so that the order cannot be placed twice; the door opens 1.5 s later.
   */
  *order() {
    this.hide([...shop, 'iphone']);
    this.playSoundAsync('~right');
    yield 0.5;
    this.playSoundAsync('~doorbell');
    yield 1;
    this.swap('#744-g-jj-men', ['#744-g-jj-men-open', 'coke9']);
    this.playSoundAsync('~doorOpen');
  }

  /**
   * fissureScope is hidden until coke5 has left the floor, see its showNodeArr. Until then a drop
   * inside that rectangle gets a remark and breaks nothing.
   */
  hammerEnd(drag: Drag) {
    if (this.droppedOn(drag, 'fissureScope')) this.play(this.breakFloor());
    else if (this.checkInRect(drag.location, 'fissureScope')) this.speak('girlSay', 'level5046.addedMind');
  }

  /**
   * The draggable hammer is traded away before the first blow, so a second run cannot start during
   * this one. It lasts 0.2 + 3 × 0.4 = 1.4 s.
   */
  *breakFloor() {
    this.swap('hammer', 'hammer2');
    yield 0.2;
    for (let blow = 0; blow < 3; blow++) {
      yield this.turnTo('hammer2', 60, 0.2);
      this.playSoundAsync('~hammer');
      yield this.turnTo('hammer2', 0, 0.2);
    }
    this.swap(['hammer2', 'crack'], ['#744-s-in-dong', 'coke8', '#744-g-d-qishui']);
  }

  /**
   * coke8 has no picture of its own. The tilted can in the hole stands for it until it is picked
   * up, then dugUp does; a miss trades them back.
   */
  coke8Start = () => this.swap('#744-g-d-qishui', 'dugUp');
  coke8Missed = () => this.swap('dugUp', '#744-g-d-qishui');

  // One hint is for both.
  coke7Given = () => this.countFridgeCan();
  coke77Given = () => this.countFridgeCan();

  private countFridgeCan() {
    if (++this.cokeIce === 2) GameData.pushStepTips(6);
  }

  // ---------------------------------------------------------------- the act

  override actionSpoken({ item = '' }: ActionEntry) {
    // The index is read before the count goes up: the first can takes child 0 and leaves cokeNum
    // at 1. takePlace and the remarks count on the raised number.
    const stacked = this.nodeOf('cokeNode').children[this.cokeNum++];
    // Cans come in any order, the nodes in a fixed one: coke4 given second lands in stacked1,
    // drawn red in the scene, which must turn pink.
    const [to, from] = [stacked, this.nodeOf(item).children[0]].map((node) => node.getComponent(Sprite));
    if (to && from) to.frame = from.frame;
    const isRefused = this.takePlace(stacked, this.nodeOf(item));
    this.show(stacked);
    // Her words stay above the tower on her head.
    const voice = this.nodeOf('girlSay');
    // cokeNode lies at the origin of act, so this sum is in the coordinates of girlSay. The
    // maximum keeps her words from sinking when a later can goes on a lower plate.
    voice.y = Math.max(voice.y, this.nodeOf('act').y + stacked.y + aboveCan);

    if (this.cokeNum === 3) for (const part of ['cokeNode', 'girl']) this.nodeOf(part).getComponent(ToolShake)?.play();
    if (this.cokeNum === 5) this.swap('cocky', 'straining');
    if (this.cokeNum === this.totalNum) this.play(this.burst());
    else if (isRefused && !this.isToldFull) {
      this.isToldFull = true;
      this.speak('girlSay', 'level5046.addedFull');
    } else this.speak('girlSay', `level5046.${remarks[this.cokeNum - 1]}`);
  }

  /** The free place next to where the can was let go; each tower grows from below. Tells whether it was meant for a full plate. */
  private takePlace(stacked: Node, dropped: Node): boolean {
    const taken = stacked.parent!.children.slice(0, this.cokeNum - 1);
    // Includes stacked itself, so it is not empty and the reduce below needs no start value.
    const free = stacked.parent!.children.slice(this.cokeNum - 1);
    // Places on one plate share the very same x, so only the lowest free one of each plate is left
    // and no can hangs in the air.
    const open = free.filter(({ x, y }) => !free.some((other) => other.x === x && other.y < y));
    const at = stacked.parent!.toLocal(dropped.toWorld({ x: 0, y: 0 }));
    const way = ({ x, y }: Node) => Math.hypot(x - at.x, y - at.y);
    const nearest = open.reduce((best, other) => (way(other) < way(best) ? other : best));
    const { x, y } = nearest;
    // The two nodes trade places, so none is lost: if stacked1 goes to the foot, stacked3 keeps
    // the left hand's place for later. x and y are read beforehand because this overwrites them.
    nearest.setPosition(stacked.x, stacked.y);
    stacked.setPosition(x, y);
    // Asked after the trade, while stacked still counts as free: a can that has just filled a
    // plate finds its own x there and is not taken for a refused one.
    return taken.some((can) => way(can) < near && !free.some((other) => other.x === can.x));
  }

  *burst() {
    this.hush('girlSay');
    this.speak('girlShout', 'level5046.sound6');
    yield 0.6;
    this.playSoundAsync('~spray');
    this.swap('straining', ['soaked', 'fountains', 'puddles']);
    this.loop('courier', 'amazed');
  }

  override secondsToEnding() {
    return this.getDuration('level5046.sound6');
  }

  override allActionsDone() {
    this.gameVictory(0.5);
  }
}
