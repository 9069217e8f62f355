/*
 * Runs the level in which ten things dropped on the ladder become rungs and the novice climbs 45
 * for each of the first nine. The table of actions ties an item to its rung and its line, and the
 * stacking itself is left to the base class. Drops that make no rung go to the handler named after
 * the item. Two rungs have to be earned: waking the monkey frees the cloud, and digging frees both
 * the rake and the box with the toffee fruit. The tenth rung starts the finale over the wall.
 */
import { type Drag, LevelStackClimb, level, type PieceEntry } from 'Script/Game/Level';

interface Rung extends PieceEntry {
  line: string;
}

/** Nine rungs up; the tenth he takes in one leap. */
const highestFoothold = 9 * 45;

/** Soup is being cooked behind the temple's wall. The Master seems deep in meditation, and two sticks of incense are nearly a ladder. */
@level('LevelRaver50_5034')
export class LevelRaver50_5034 extends LevelStackClimb {
  /**
   * Half a second is also the length of one round of the novice's climbing movement.
   */
  stack = { pile: 'tiziNode', climber: 'manSp', seconds: 0.5, drops: true };
  /**
   * The key is what isOpen is asked about, the item is the node that is dragged, and the piece is
   * the rung it turns into. Piece numbers are names, not heights: the things may come in any order
   * that the digging and the monkey allow.
   */
  override actionConfig: Record<string, Rung> = {
    branch: { item: 'sz', piece: '#8', tipIndex: 0, line: 'sound3' },
    peach: { item: 'rsg', piece: '#9', tipIndex: 1, line: 'addedPeach' },
    scroll: { item: 'juanzhou', piece: '#7', tipIndex: 2, line: 'addedScroll' },
    staff: { item: 'jgb', piece: '#6', tipIndex: 3, line: 'addedStaff' },
    toffeeFruit: { item: 'szs', piece: '#5', tipIndex: 4, line: 'addedToffee' },
    rake: { item: 'jcdp', piece: '#3', tipIndex: 5, line: 'addedRake' },
    spade: { item: 'yyc', piece: '#1', tipIndex: 6, line: 'addedLadle' },
    stone: { item: 'shitou', piece: '#4', showNodeArr: ['pickle'], tipIndex: 7, line: 'addedStone' },
    robe: { item: 'yi', still: 'standIn', without: 'scarecrow', piece: '#10', tipIndex: 8, line: 'addedDummy' },
    cloud: { item: 'wkyun2', piece: '#2', tipIndex: 9, line: 'addedCloud' },
  };
  /**
   * Has to match the number of rows in actionConfig.
   */
  override totalNum = 10;
  /** The branch and the spade reach over to the ladder. */
  override leastCarry = 50;
  override subtitleSpeakers = [
    {
      figures: ['sp'],
      lines: ['sound1', 'sound5', 'addedSpade', 'addedBroom', 'addedPickle', 'addedGrumpy'].map((line) => `level5034.${line}`),
    },
  ];
  /** The mound is dug up. */
  baox = false;
  /**
   * Set at the first grumpy remark and not cleared here, so peach and staff share a single one.
   */
  private isExcused = false;

  override startGame() {
    this.orderDrawing();
    this.subtitle('level5034.sound1');
    this.onceClick('wk', () => this.play(this.wakeMonkey()));
    this.giveItemsTo('tiziScope');
    // Both look like one more rung.
    this.onceClick('scarecrow', () => this.isDecided || this.subtitle('level5034.addedBroom'));
    // Once the level is decided, a tap must not talk over the ending.
    this.onceClick('pickle', () => this.isDecided || this.subtitle('level5034.addedPickle'));
  }

  /** For a peach or his staff a monkey wakes up, too, but neither cheers him up. */
  rsgMissed = (drag: Drag) => {
    // Waking him hides wk, after which droppedOn no longer accepts it. The next bribe falls
    // through to checkInRect, which still knows the place, and earns the remark.
    if (this.droppedOn(drag, 'wk')) return this.play(this.wakeMonkey());
    if (this.isExcused || !this.checkInRect(drag.location, 'wk')) return;
    this.isExcused = true;
    this.subtitle('level5034.addedGrumpy');
  };
  /**
   * Fields are set from top to bottom, so this must stay below rsgMissed.
   */
  jgbMissed = this.rsgMissed;

  /**
   * Monkey and cloud rise together, as only the second move is waited for. The cloud goes from 540
   * up to 340, exactly where wkyun2 waits, so the swap does not show. The monkey then drops 240
   * and ends 40 below where he slept.
   */
  *wakeMonkey() {
    this.swap(['wk', 'asleep'], 'monkey');
    this.playSoundAsync('~monkey');
    this.moveBy('#wk', 0, 200, 0.5);
    yield this.moveBy('wkyun', 0, 200, 0.5);
    this.swap('wkyun', 'wkyun2');
    yield this.moveBy('#wk', 0, -240, 0.25);
  }

  // ---------------------------------------------------------------- the mound

  /** The rake has work to do first. */
  override isOpen(action: string) {
    return action !== 'rake' || this.baox;
  }

  /**
   * Once the mound is open the rake has nothing more to say or do here.
   */
  jcdpMissed(drag: Drag) {
    if (this.baox) return;
    if (this.droppedOn(drag, 'tiziScope')) this.subtitle('level5034.sound5');
    if (this.droppedOn(drag, 'tuduiScope')) this.play(this.dig());
  }

  yycMissed(drag: Drag) {
    if (this.droppedOn(drag, 'tuduiScope')) this.subtitle('level5034.addedSpade');
  }

  /**
   * baox is set before anything moves, so a second dig cannot start. The rake itself is away until
   * the last step, while the box comes up alongside.
   */
  *dig() {
    this.baox = true;
    this.swap(['tuduiScope', 'jcdp'], '#jcdp-1');
    this.play(this.unearthBox());
    for (const seconds of [0.4, 0.8, 1.2]) this.after(seconds, () => this.playSoundAsync('~dig'));
    yield 0.3;
    yield* this.turnThrough('#jcdp-1', [60, 0], 0.3, 3);
    this.playSoundAsync('~right');
    this.swap('#jcdp-1', 'jcdp');
  }

  /**
   * The box is shown while still at opacity 0, so nothing is seen of it until the mound has become
   * a pit. It can be opened only after it has risen, two seconds in.
   */
  *unearthBox() {
    this.show('bx');
    yield 1;
    this.swap('mound', 'pit');
    yield this.fadeTo('bx', 255, 0.5);
    yield this.moveBy('bx', 0, 30, 0.5);
    this.onceClick('bx', () => this.swap('bx', ['#bx-1', '#bx-2', 'szs']));
  }

  // ---------------------------------------------------------------- up and over

  override actionSpoken({ line }: Rung) {
    if (!this.isDecided) this.subtitle(`level5034.${line}`);
  }

  override climbs() {
    // Nine rungs give 405. The tenth would give 450 but is held at 405, because meetMaster does
    // the rest.
    this.nextY = Math.min(this.nextY, highestFoothold);
    this.loop('sp', 'animation');
  }

  override climbed() {
    this.loop('sp', 'idle');
  }

  override allActionsDone() {
    this.play(this.meetMaster());
  }

  /**
   * The two glides move sp inside manSp, so they count from the top foothold, and he shrinks as he
   * goes over. The street fades in after the splash, and the Master's catch is announced only when
   * it is fully visible.
   */
  *meetMaster() {
    this.hush('subtitle');
    this.playSoundAsync('~slurp');
    this.hide('smell');
    this.loop('monkey', 'cheer');
    yield 0.4;
    yield this.glide('sp', 0.35, { x: 90, y: 150, angle: -20, scale: 0.85 });
    yield this.glide('sp', 0.25, { x: 192, y: 170, angle: 0, scale: 0.6 });
    this.playSoundAsync('~splash');
    this.swap('sp', '#ts');
    yield this.fadeTo('#ts', 255, 0.5);
    this.speak('man', 'level5034.sound4');
    this.gameVictory(1);
  }
}
