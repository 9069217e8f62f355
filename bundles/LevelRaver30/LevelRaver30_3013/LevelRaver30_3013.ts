/*
 * Runs the level in which the player mends a wedding photo. A table maps actions to the tap, slide
 * or drop that sets them off, their score and the nodes they hide and show; the shaver, the
 * exchange of corsages and the change of sides need more steps and have code of their own. Those
 * that take time are generators handed to play, with actionBegin before the first step and
 * actionFinish after the last. The bride's drag stays off until the hand that holds her is gone.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type ActionEntry, type Drag, LevelPhotoFix, level } from 'Script/Game/Level';
import type { Node } from 'engine';

const says = (who: string, line: number): ActionEntry => ({ sayName: `${who}Say`, soundName: `level3013.sound${line}` });
const fix = (tipIndex: number, value: number, gone: string[] = [], come: string[] = []): ActionEntry => ({
  tipIndex,
  value,
  hideNodeArr: gone,
  showNodeArr: come,
});

/** A wedding photo in which nothing is right. That the four are made of sugar comes out when the camera steps back. */
@level('LevelRaver30_3013')
export class LevelRaver30_3013 extends LevelPhotoFix {
  /**
   * The values add up to totalNum: eight actions of 10 and four of 5 make 100, so a new action
   * means sharing the points out anew. Hints run from 0 to 10, with 2 left out here because act
   * puts it in.
   */
  override actionConfig: Record<string, ActionEntry> = {
    releaseHand: { tap: 'man2handClickNode', ...fix(0, 10, ['man2handClickNode', '#shobi1'], ['#shobi2']), ...says('man2', 1) },
    corsageExchange: { ...fix(1, 5, [], ['groomsRosette', 'bestMansDaisy']), ...says('man2', 6) },
    bestMansHand: { tap: 'bestMansHand', ...fix(-1, 5, ['bestMansHand', '#banlangsho'], ['#banlangsho2']) },
    maidsHand: { tap: 'maidsHand', ...fix(-1, 5, ['maidsHand', '#banliasho4'], ['#banliasho3']) },
    beard: { ...fix(3, 10, ['beard']), ...says('man1', 4) },
    bouquet: {
      item: 'handFlowerTouchNode',
      to: 'handFlowerConnector',
      ...fix(4, 10, ['emptyHands'], ['$hua', 'fullHands']),
      ...says('woman2', 7),
    },
    legs: fix(5, 10),
    hair: { item: 'womanLegFurTouchNode', to: 'man1HeadConnector', ...fix(6, 10, [], ['#xinlang2']), ...says('man1', 8) },
    veil: {
      item: 'bridesmaidTouSha',
      still: ['maidsVeil', 'maidsVeilBehind'],
      to: 'headDressConnector',
      ...fix(7, 10, [], ['$tosha', 'veilBehind']),
      ...says('woman2', 9),
    },
    eyes: { slide: ['man1EyeClickNode', MovingDir.LEFT], ...fix(8, 10, ['man1EyeClickNode', 'glancing'], ['ahead']), ...says('man1', 2) },
    yawn: { tap: 'woman1Mouth', ...fix(9, 10, ['woman1Mouth', 'yawn', 'yawning'], ['awake']), ...says('woman1', 3) },
    sides: fix(10, 5, [], ['love']),
  };
  override totalNum = 100;
  override smilers = ['bestManFace', 'awakeFace', 'aheadFace', 'maidFace'];
  /** The groom stands partly in the bride's zone. */
  override leastCarry = 40;
  handCount = 0;
  shaverTouchNum = 0;

  override startGame() {
    super.startGame();
    this.exchange(
      'corsageExchange',
      { item: 'groomIsCorsage', still: '$xionghua3', to: 'bestMansChest' },
      { item: 'bestManCorsage', still: '$xionghua1', to: 'groomsChest' },
    );
    this.yieldsToTaps('man1EyeClickNode', 'glancing', -12, 0);
    for (const arm of ['#banlangsho', '#banliasho4']) this.swing(arm, 1, 0.4);
    for (const tag of ['tag2', 'tag3']) this.defend(tag);
    // The best man's hand holds her back; nothing that moves may lie under it, or it could not be pulled away.
    this.drag('woman1All').removeEvent();
    // While her drag is off, a cancelled touch on her is what leads to bringTogether and its
    // refusal. Passing this as owner lets offOwner remove the listener later.
    this.nodeOf('woman1All').on('touchcancel', this.woman1AllEnd, this);
    this.playSaySound('level3013.added1', 'woman1Say');
  }

  /** The two raised hands share a hint: it is done with the second. */
  override act(action: string) {
    const isHand = action === 'bestMansHand' || action === 'maidsHand';
    // Set before super.act, so that the table already holds the hint when the action runs. The
    // first hand keeps its -1, whichever it is.
    if (isHand && ++this.handCount === 2) this.actionConfig[action].tipIndex = 2;
    super.act(action);
  }

  /** His eyes also turn at a tap. */
  protected override fallsShort(area: Node, event: Drag, direction?: MovingDir) {
    const isHisEyes = area.name === 'man1EyeClickNode';
    // A slip counts as a tap and does the action; a longer move that falls short goes on to the
    // spoken hint.
    if (isHisEyes && isSlip(event)) return this.act('eyes');
    super.fallsShort(area, event, direction);
    if (isHisEyes) this.playSaySound('level3013.addedWrongWay', 'man1Say');
  }

  /** Whoever would rather change the names than the people. */
  private defend(tag: string) {
    // onceClick answers a single click, so the handler signs up again each time; once the sides
    // are right it does not, and the tag falls silent.
    this.onceClick(tag, () => {
      if (this.isDone('sides')) return;
      this.playSaySound('level3013.added3', 'man1Say');
      this.defend(tag);
    });
  }

  // ---------------------------------------------------------------- the shaver

  tixudaoEnd(drag: Drag) {
    const zone = this.zoneUnder(drag, ['man1BeardConnector', 'womanLegConnector']);
    if (!zone) return;
    // Hidden before the shave starts, so that one spot is not shaved twice and the count does not
    // reach 2 too early.
    this.hide(zone);
    this.play(zone === 'womanLegConnector' ? this.shaveLegs() : this.shaveBeard());
  }

  *shaveBeard() {
    this.actionBegin('beard');
    yield* this.shave('man1BeardConnector', -40, [10, 0]);
    this.actionFinish('beard');
  }

  *shaveLegs() {
    this.actionBegin('legs');
    this.playSaySound('level3013.sound5', 'woman1Say');
    yield* this.shave('womanLegConnector', 0, [0, 100]);
    // The hair from her legs becomes an item here, and the hair action needs it: his head cannot
    // be covered before her legs are shaved.
    this.swap('womanLeg', 'womanLegFurTouchNode');
    yield 1.2;
    this.actionFinish('legs');
  }

  private *shave(zone: string, up: number, [x, y]: readonly [number, number]) {
    // The zone belongs to a person and the shaver to the stage, so the place is converted; this
    // also holds after the couple have changed sides.
    const middle = CCUtils.convertNodePos(this.nodeOf(zone), this.nodeOf('stage'));
    this.pin('tixudao');
    this.playSoundAsync('~shaver', false, 1, 0.6);
    yield this.moveTo('tixudao', middle.x, middle.y + up, 0.1);
    for (const way of [1, -1, 1, -1]) yield this.moveBy('tixudao', x * way, y * way, 0.1);
    if (++this.shaverTouchNum === 2) this.hide('tixudao');
    else this.play(this.sendHome('tixudao', 0.1));
  }

  /** His belly and her open mouth both seem to ask for it. */
  strawberryEnd(drag: Drag) {
    // The strawberry solves nothing: a drop on him or, until she has stopped yawning, on her only
    // draws a remark.
    if (!this.takesActions()) return;
    if (this.droppedOn(drag, 'man1All')) this.playSaySound('level3013.addedLooking', 'man1Say');
    else if (!this.isDone('yawn') && this.droppedOn(drag, 'woman1All')) this.playSaySound('level3013.addedSleepy', 'woman1Say');
  }

  // ---------------------------------------------------------------- the right sides

  man2handClickNodeGiven() {
    // With both the listener and the drag in place, one release could call woman1AllEnd twice.
    this.nodeOf('woman1All').offOwner(this);
    this.drag('woman1All').addEvent();
  }

  man1AllEnd = (drag: Drag) => this.bringTogether(drag, 'woman1All');
  woman1AllEnd = (drag: Drag) => this.bringTogether(drag, 'man1All');

  private bringTogether(drag: Drag, other: string) {
    if (!this.droppedOn(drag, other)) return;
    if (this.isDone('releaseHand')) this.play(this.changeSides());
    else this.playSaySound('level3013.added2', 'man2Say');
  }

  *changeSides() {
    this.actionBegin('sides');
    // Start places, not present ones, since one of the two has just been dragged away. His x is 85
    // and hers -89, so he goes to -69 and she to 85.
    const [his, hers] = ['man1All', 'woman1All'].map((who) => this.drag(who).initPos);
    const hisNewX = hers.x + 20;
    this.pin('man1All');
    this.pin('woman1All');
    this.nodeOf('man1Say').x = hisNewX;
    this.nodeOf('woman1Say').x = his.x;
    // Not yielded, so both walk at once; the yield on her equally long move waits for the two.
    this.moveTo('man1All', hisNewX, his.y, 0.5);
    yield this.moveTo('woman1All', his.x, hers.y, 0.5);
    // The eye zone and the corsage are the stage's children and do not move with him, so they are
    // brought to markers that do, once he has arrived.
    this.adjustPos('hisEyes', 'man1EyeClickNode');
    this.adjustPos('hisLapel', 'groomIsCorsage');
    this.actionFinish('sides');
  }

  // ---------------------------------------------------------------- the camera steps back

  override sayCheese() {
    super.sayCheese();
    this.snap('~cameraShutter');
    this.playSoundAsync('~cheering');
    this.show('fountains');
    const [cake, far] = [this.nodeOf('cake'), 0.58];
    this.scaleTo(cake, far, 0.6);
    // Bubbles go along, but keep their size.
    for (const who of ['man1Say', 'man2Say', 'woman1Say', 'woman2Say']) {
      const { x, y } = this.nodeOf(who);
      // The same shrinking about the cake's 0, 0, done by hand; x needs no offset because the
      // cake's own x is 0. For man1Say y 257 becomes -323 + 580 * 0.58, about 13.
      this.moveTo(who, x * far, cake.y + (y - cake.y) * far, 0.6);
    }
  }

  override secondsToEnding() {
    return 2;
  }
}
