/*
 * Carries the level from the pot to the emperor's visit. The table says what a gift shows, hides
 * and needs; the methods named after an item add what a table cannot hold, such as the shave and
 * the punches, as generators that yield one movement after another. ladyConnector2 ties them
 * together: it is where she takes things, and hiding it keeps new gifts off while she is busy.
 * When the last action is done, gameWin brings in the emperor and ends the level.
 */
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';
import type { Node } from 'engine';

const armpits = ['fatArmpitHair', 'slimArmpitHair'];

/** The general is home from three years at the frontier, and has just got into the pot when the emperor calls. */
@level('LevelRaver70_7032')
export class LevelRaver70_7032 extends LevelActionTable {
  /**
   * Only the bathrobe names its own target; the rest go to ladyConnector2, set in startGame.
   * Powder and hair touch the nodes of both heads, since the book may come before or after them.
   * The shaver shows nothing here because shaveAll does the work itself.
   */
  override actionConfig: Record<string, ActionEntry> = {
    bathrobe: {
      item: 'bathrobeDrag',
      to: 'ladyConnector1',
      tipIndex: 0,
      soundName: 'level7032.sound10',
      showNodeArr: ['ladyNode2', 'ladyConnector2'],
      hideNodeArr: ['ladyNode1'],
    },
    radish: { item: 'radishDrag', tipIndex: 1, showNodeArr: ['#pi', 'slimBody', 'robbedHorse'], hideNodeArr: ['fatBody', 'smugHorse'] },
    book: { item: 'bookDrag', tipIndex: 2, showNodeArr: ['#pengb', 'fistNode'], hideNodeArr: ['ladyConnector2'] },
    shaver: { item: 'shaverDrag', tipIndex: 3 },
    pearlPowder: {
      item: 'pearlPowderDrag',
      tipIndex: 5,
      soundName: 'level7032.sound15',
      showNodeArr: ['#lian2', '#lian1-1'],
      hideNodeArr: ['#lian2-1', '#lian1'],
    },
    hair: {
      item: 'hairDrag',
      tipIndex: 4,
      soundName: 'level7032.sound17',
      showNodeArr: ['evicted'],
      hideNodeArr: ['#jiwotou', '#jiwotou1', 'dryHair'],
    },
    flower: { item: 'flowerDrag', tipIndex: 6, soundName: 'level7032.sound19', showNodeArr: ['#fashi'] },
    clothes: {
      item: 'clothesDrag',
      needs: 'radish',
      tipIndex: 7,
      soundName: 'level7032.sound28',
      showNodeArr: ['#ren2'],
      hideNodeArr: ['#ren1'],
    },
  };
  /**
   * One for each entry of the table, so both numbers change with it.
   */
  override actionMax = 8;
  override totalNum = 8;

  override startGame() {
    this.orderDrawing();
    this.giveItemsTo('ladyConnector2', 'ladySay');
    const { x } = this.nodeOf('foam1');
    this.toAndFro('foam1', { x: x + 50 }, { x }, 0.5);
    this.pulse('foam2', 1.1, 0.5);
    this.speak('ladySay', 'level7032.sound21');
    // Everybody wants to pull out the arrow and the nest first.
    this.onceClick('wetHair', () => this.speak('ladySay', 'level7032.addedRobe'), false);
    this.onceClick('dryHair', () => this.speak('ladySay', 'level7032.addedThatch'), false);
    // Her dress hangs on a spear, and her belly is a balloon.
    this.onTapOrPull('stand', () => this.isDone('bathrobe') && !this.isDone('radish') && this.speak('ladySay', 'level7032.addedSpear'));
  }

  /** She takes nothing else as long as she is in the pot, and says so. */
  override dragEndEvent(drag: Drag) {
    if (!this.isDone('bathrobe') && this.droppedOn(drag, 'ladyConnector1')) this.speak('ladySay', 'level7032.addedRobe');
  }

  /** Her head, or the razor, is busy. */
  override droppedElsewhere(drag: Drag) {
    // The zone is hidden while she is busy, so the place is tested by its rectangle instead; the
    // drop then waits until the zone is shown again.
    const isOnHer = this.isDone('bathrobe') && this.checkInRect(drag.location, 'ladyConnector2');
    if (isOnHer) this.askToWait(drag, () => this.isShown('ladyConnector2'));
    return false;
  }

  bathrobeDragGiven() {
    this.playSoundAsync('~scrape');
    // Node y grows upward: the bubble comes down to the figure that now stands on the rug.
    this.nodeOf('ladySay').y -= 160;
  }

  radishDragGiven = () => this.play(this.breakWind());

  *breakWind() {
    this.playSoundAsync('~fartShort');
    yield this.glide('#pi', 0.5, { opacity: 255, scale: 1 });
    yield this.speak('ladySay', 'level7032.sound23');
    yield this.fadeTo('#pi', 0, 0.5);
    this.hide('#pi');
  }

  bookDragGiven = () => this.play(this.study());

  *study() {
    // Should the book be the last thing, the emperor waits for its punches and its line.
    this.endDelay = 2 + this.getDuration('level7032.sound25');
    // Five rounds of 0.2 and 0.2 seconds make the 2 seconds in endDelay, so a change here has to
    // change that sum.
    for (let punch = 0; punch < 5; punch++) {
      this.playSoundAsync('~punch');
      yield this.scaleTo('#pengb', 1.5, 0.2);
      yield this.scaleTo('#pengb', 1.6, 0.2);
    }
    // The wait is for the book alone; left standing, it would also hold up a later last gift.
    this.endDelay = 0;
    this.swap(['#pengb', 'fistNode', 'fatHead'], ['slimHead', 'ladyConnector2']);
    this.speak('ladySay', 'level7032.sound25');
  }

  /**
   * The hidden head gets the hairdo too, so it is already in place if the book is given later.
   */
  hairDragGiven = () => this.show(this.below(['fatHead', 'slimHead'], '#toufa'));

  clothesDragMissed(drag: Drag) {
    if (this.droppedOn(drag, 'ladyConnector2')) this.speak('ladySay', 'level7032.sound29');
    else this.droppedElsewhere(drag);
  }

  // ---------------------------------------------------------------- the shave

  shaverDragEnd(drag: Drag) {
    if (this.droppedOn(drag, 'ladyConnector2')) this.play(this.shaveAll());
    else this.droppedElsewhere(drag);
  }

  *shaveAll() {
    this.act('shaver');
    this.pin('shaverDrag');
    this.hide('ladyConnector2');
    yield this.bringShaver(this.nodeOf('#huxu'));
    yield this.turnTo('shaverDrag', 65, 0.2);
    yield* this.shave([this.nodeOf('#huxu')]);
    for (const side of ['#yamao1', '#yemao']) {
      // The pair shares a place on two bodies. The razor goes to the one in sight, but both lose
      // their hair, so a radish given later does not bring it back.
      const [fat, slim] = this.below(armpits, side);
      yield this.bringShaver(this.isShown('slimBody') ? slim : fat);
      yield* this.shave([fat, slim]);
    }
    // The clippings first appear here, which is why the hair cannot be given before the shave.
    this.swap('shaverDrag', ['ladyConnector2', 'hairDrag']);
    this.speak('ladySay', 'level7032.sound26');
  }

  private bringShaver(hair: Node) {
    // The hair hangs deep in her figure, so its place is turned into the coordinates of bg before
    // the razor is sent there.
    const { x, y } = CCUtils.convertNodePos(hair, this.bg);
    return this.moveTo('shaverDrag', x, y, 0.3);
  }

  private *shave(hair: Node[]) {
    this.playSoundAsync('~dig');
    this.hide(hair);
    // Each round goes 5, -10 and 5, back to where it began; two of them take 0.8 seconds.
    for (let strokes = 0; strokes < 2; strokes++) {
      yield this.moveBy('shaverDrag', 5, 0, 0.1);
      yield this.moveBy('shaverDrag', -10, 0, 0.2);
      yield this.moveBy('shaverDrag', 5, 0, 0.1);
    }
  }

  /** Both heads, and both bodies, have a part of this name. */
  private below(parents: string[], name: string): Node[] {
    return parents.flatMap((parent) => this.nodeOf(parent).child(name) ?? []);
  }

  // ---------------------------------------------------------------- the emperor

  override actionSpoken() {
    if (this.isDecided) this.show('lanterns');
  }

  override allActionsDone() {
    this.play(this.gameWin());
  }

  *gameWin() {
    this.play(this.sparkle());
    this.playSoundAsync('~doorBang');
    this.swap(['#pingfeng1', '#r3-1', '#lian2', 'horse', 'stand'], ['happyFace', 'manNode', 'bathingHorse']);
    yield this.moveBy('manNode', -350, 0, 0.6);
    // Played rather than yielded, because adore never ends.
    this.play(this.adore());
    this.playSoundAsync('~kiss');
    yield 0.5;
    this.gameVictory(this.speak('manSay', 'level7032.sound30'));
  }

  private *sparkle() {
    this.show('#shan');
    for (let blinks = 0; blinks < 5; blinks++) {
      yield this.fadeTo('#shan', 255, 0.2);
      yield this.fadeTo('#shan', 0, 0.4);
      this.playSoundAsync('~sparkle');
    }
  }

  private *adore() {
    const heart = this.nodeOf('#r3-2');
    // The starting place is read once, before the heart moves; without the reset it would drift 15
    // further left and up each round.
    const { x, y } = heart;
    for (;;) {
      this.calm(heart);
      Object.assign(heart, { x, y, opacity: 0 });
      yield this.glide(heart, 1, { x: x - 15, y: y + 15, opacity: 255 });
    }
  }
}
