/*
 * Runs a level in which ten hiding places each hold the same sum of money. Swipes, taps and a
 * dropped plunger uncover the notes, and the entries of actionConfig say what is then touched,
 * hidden, shown and said. A find passes through actionSpoken, which times the whistle and the
 * boy's amazement by the spoken line, and through countAction, which shows a candle and a gold
 * strip and ends the level at the full sum. The opening scene runs behind maskNode. The amazed
 * face and the fountain have one timer each, which a newer find restarts.
 */
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelProgressCounter, level } from 'Script/Game/Level';

interface Cache extends ActionEntry {
  /** Where the notes fly up. */
  from: string;
  /** Who starts to whistle. */
  owner?: string;
}

const worth = 1e7;
/**
 * Each of these needs a shades part and an animation called rich, since ownUp asks for both by
 * name.
 */
const grownUps = ['dad', 'mum', 'dama', 'daye', 'sp_nn'];

/** Money that is touched is gone, and the boy has his say unless somebody has an excuse. */
const cache = (tipIndex: number, from: string, line: number, more: Partial<Cache> = {}): Cache => ({
  tipIndex,
  from,
  value: worth,
  tap: more.slide ? undefined : from,
  soundName: `level5053.sound${line}`,
  sayName: 'boySay',
  ...more,
  hideNodeArr: [from, ...(more.hideNodeArr ?? [])],
});

/** Ten years old, and a plain bun again. But why does the front door have a wheel? */
@level('LevelRaver50_5053')
export class LevelRaver50_5053 extends LevelProgressCounter {
  /**
   * The place that was touched is merged in front of the extra nodes to hide, so leg hides #2 and
   * #szhi. Entries with a slide get no tap.
   */
  override actionConfig: Record<string, Cache> = {
    cupboard: cache(0, '#1', 6),
    leg: cache(1, '#2', 7, { sayName: 'damaSay', owner: 'dama', hideNodeArr: ['#szhi'] }),
    wig: cache(2, '#3', 9, { sayName: 'dayeSay', owner: 'daye' }),
    book: cache(3, '#4', 10),
    toilet: cache(4, 'money5', 4, { hideNodeArr: ['sp_mt.q'] }),
    bed: cache(5, '#6', 11, { sayName: 'nainaiSay', owner: 'sp_nn' }),
    sack: cache(6, 'bagScope', 12, { owner: 'dad', hideNodeArr: ['#dzi'], showNodeArr: ['sp_dzi'] }),
    window: cache(7, 'window', 14, { showNodeArr: ['sp_window'] }),
    handbag: cache(8, 'kbScope', 15, { slide: ['kbScope', MovingDir.TOP], owner: 'mum', hideNodeArr: ['#bb'], showNodeArr: ['sp_kb'] }),
    lamp: cache(9, 'lightScope', 16, {
      slide: ['lightScope', MovingDir.DOWN],
      hideNodeArr: ['lamp'],
      showNodeArr: ['chandelier', 'sp_light'],
    }),
  };
  /**
   * Ten entries at 1e7 each. A new hiding place needs this figure, another candle and another gold
   * strip to grow with it.
   */
  override totalNum = 10 * worth;
  private lastSpeaker: string | undefined;

  override startGame() {
    this.orderDrawing();
    this.initNode();
    this.play(this.comeHome());
  }

  initNode() {
    this.bindActions();
    this.onSlide('door1', MovingDir.LEFT, () => {
      this.playSoundAsync('~doorOpen');
      this.swap('door1', '#1');
    });
    this.onSlide('tuiScope', MovingDir.TOP, () => this.uncover(['tuiScope', '#tui'], ['#2', '#szhi', '#tui2']));
    this.onSlide('nainai', MovingDir.TOP, () => this.uncover(['nainai', 'quilt'], ['#6']));
    this.onSlide('hair', MovingDir.TOP, () => this.flickWig());
    this.onceClick('bookScope', () => this.swap(['bookScope', '#shu'], ['#shu2', '#4']));

    this.yieldsToTaps('tuiScope', '#tui', 0, 14);
    this.yieldsToTaps('nainai', 'quilt', 0, 18);
    this.yieldsToTaps('kbScope', '#bb', 0, 14);
    this.yieldsToTaps('mtScope', '#mat', 0, 8);
    this.yieldsToTaps('lightScope', 'lamp', 0, -30);
    // What stays in sight after it was found looks like more.
    for (const money of ['sp_window', 'sp_dzi', 'sp_kb']) this.onceClick(money, () => this.recount());
  }

  *comeHome() {
    this.show('maskNode');
    yield this.speak('startSay', 'level5053.sound3');
    this.open({ hide: '#men2', show: ['#men3', 'baba', 'mali'] });
    this.glide('baba', 1, { x: -189, y: -66.5, scale: 1 });
    yield this.glide('mali', 1, { x: -7, y: -78.5, scale: 1 });
    this.swap('#erzi2', 'whao');
    yield this.speak('boySay', 'level5053.sound1');
    this.swap(['maskNode', 'whao'], '#erzi2');
  }

  // ---------------------------------------------------------------- where it lies

  private uncover(cover: string[], money: string[]) {
    this.playSoundAsync('~tap');
    this.swap(cover, money);
  }

  flickWig() {
    this.playSoundAsync('~whoosh', false, 0.3);
    this.swap('hair', '#3');
    this.calm('#tofa');
    this.moveBy('#tofa', -120, 120, 0.5);
    this.glide('#tofa', 0.5, { angle: 360, scale: 0 });
  }

  pegEnd(drag: Drag) {
    if (this.droppedOn(drag, 'mtScope')) this.play(this.plunge());
  }

  *plunge() {
    this.swap(['peg', '#mat', 'mtScope'], 'sp_mt');
    yield 0.8;
    this.playSoundAsync('~bubbles');
    yield 1.2;
    this.loop('sp_mt', 'animation2');
    // This is what the toilet entry is tapped on, so its money can be found two seconds after the
    // drop.
    this.show('money5');
  }

  // ---------------------------------------------------------------- counting it

  override actionSpoken({ from, owner, sayName }: Cache, seconds: number) {
    // An owner with an excuse speaks it first and whistles afterwards; when the boy talks, the
    // owner whistles at once.
    if (owner) this.after(sayName === 'boySay' ? 0 : seconds, () => this.whistle(owner));
    if (from === 'lightScope') this.play(this.rain());
    else this.spurt(from);
    // A boy's line of 2 seconds keeps him amazed for 2.8; an excuse gets a flat 3.
    this.amaze(sayName === 'boySay' ? seconds + 0.8 : 3);
  }

  /** Whoever finds more in the meantime hears the new line alone. */
  override playSaySound(soundName?: string, sayName?: string): number {
    if (this.lastSpeaker && this.lastSpeaker !== sayName) this.hush(this.lastSpeaker);
    this.lastSpeaker = sayName;
    return super.playSaySound(soundName, sayName);
  }

  private recount() {
    if (!this.isDecided) this.playSaySound('level5053.addedCounted', 'boySay');
  }

  private whistle(owner: string) {
    // A delayed whistle can fall due after the level is decided and must not start then.
    if (!this.isDecided) this.loop(owner, 'caught');
  }

  private amaze(seconds: number) {
    this.swap('#erzi2', 'jingya');
    // Cancels the earlier frown, or the first of two quick finds would end the amazement of the
    // second.
    this.unschedule(this.frown);
    this.after(seconds, this.frown);
  }

  /**
   * An arrow kept in a field is one and the same function each time, which unschedule needs to
   * find the pending call.
   */
  private readonly frown = () => this.swap('jingya', '#erzi2');

  private spurt(from: string) {
    this.adjustPos(from, 'fountain');
    this.show('fountain');
    this.playSoundAsync('~jingle');
    this.unschedule(this.dryUp);
    this.after(this.animate('fountain', 'animation'), this.dryUp);
  }

  private readonly dryUp = () => this.hide('fountain');

  private *rain() {
    yield 2;
    yield this.fadeTo('sp_light', 0, 0.5);
    this.hide('sp_light');
  }

  /** Each find is a candle on the bun, and takes a strip of wallpaper off the gold. */
  override countAction(entry: ActionEntry) {
    super.countAction(entry);
    // Worked out after the super call, so the third find gives 3e7 / 1e7 = 3 and shows candle3 and
    // gold3. Unequal values would break these names.
    const found = this.speedNum / worth;
    this.show([`candle${found}`, `gold${found}`]);
    if (this.speedNum === this.totalNum) this.ownUp();
  }

  ownUp() {
    this.playSoundAsync('~cheering');
    this.swap(['boy', 'table'], 'feast');
    this.moveBy('baba', -100, 0, 0.3);
    this.moveBy('mali', 110, 0, 0.3);
    this.nodeOf('boySay').y += 500;
    for (const name of grownUps) {
      this.show(`${name}.shades`);
      this.loop(name, 'rich');
    }
    this.gameVictory(3);
  }
}
