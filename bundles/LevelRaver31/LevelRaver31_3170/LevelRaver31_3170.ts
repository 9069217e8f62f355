/*
 * Runs the cleaning of a dormitory from a table of actions, in which a row says what is dragged
 * where, what then happens and whether it counts. Longer actions are generators that yield the
 * seconds to wait or hand over to another one. The apron comes first: rows built with chore ask
 * for it, and the handlers of the spray can and the mop check it themselves before they choose a
 * row. Connectors double as state, since a hidden one means that the job is finished or the
 * machine is busy. When all counted actions are done, the lodgers return and the game is won.
 */
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { type Drag, LevelDragRules, level, type TouchNodeDo } from 'Script/Game/Level';
import { ToolShake } from 'Script/Game/Tool/ToolShake';
import type { Story } from 'engine';

const line = (n: number) => `level3170.sound${n}`;

/** Every chore needs the apron. */
const chore = (row: TouchNodeDo): TouchNodeDo => ({ needs: 'apron', ...row });

/**
 * The stops of one dance, half a second each.
 */
const danceSteps = [
  [200, -120],
  [-200, -120],
  [200, -50],
] as const;

/** They like it clean, too. */
const lodgers = ['movingIn', 'backInBed', 'backInTheBowl', 'backOnline', 'growingAgain', 'inTheCan', 'fiveStars'];

/** She is the first one back after the winter break, and the dormitory has come to life. */
@level('LevelRaver31_3170')
export class LevelRaver31_3170 extends LevelDragRules {
  /**
   * The key of a row is the name that act and isDone use. Rows without an item are started from
   * code: fullBin and bothQuilts by counters, cockroaches, mice and floor by the handlers that
   * judge where a tool was dropped. Those rows have no needs of their own, so the check for the
   * apron in the handlers must stay.
   */
  allTouchNodeDo: Record<string, TouchNodeDo> = {
    apron: { item: 'weiqunDrag', to: 'womanConnector', func: () => this.tieApron(), tipIndex: 0 },

    laji1: this.rubbish('laji1Drag', 'laji01'),
    laji2: this.rubbish('laji2Drag', 'laji02'),
    laji3: this.rubbish('laji3Drag', 'laji03'),
    laji4: this.rubbish('laji4Drag', 'laji04'),
    paomian1: this.rubbish('paomian1'),
    paomian2: this.rubbish('paomian2Drag'),
    fullBin: { soundName: line(3), showNodeArr: ['#lajitong3', 'sated'], hideNodeArr: ['lajitongConnector', 'hungry'], tipIndex: 1 },

    cockroaches: { to: 'shachongjiConnector', closes: true, func: () => this.sprayCockroaches(), tipIndex: 2 },
    mice: { to: 'mouseConnector', closes: true, func: () => this.sprayMice(), soundName: 'level3170.added3', tipIndex: 7 },
    floor: { func: () => this.mop(), soundName: line(8), tipIndex: 3 },
    mushrooms: chore({
      item: 'jiandao',
      to: 'moguConnector',
      stays: true,
      func: () => this.cutMushrooms(),
      soundName: line(5),
      tipIndex: 4,
    }),

    lowerQuilt: this.laundry({ item: 'beiziDrag', still: 'beizi1', uncounted: true, func: () => this.washLowerQuilt() }),
    upperQuilt: this.laundry({ item: 'beizi2Drag', still: 'beizi2', uncounted: true, func: () => this.washUpperQuilt() }),
    bothQuilts: { soundName: line(10), tipIndex: 5 },
    socks: this.laundry({ item: 'waziDrag', still: 'wazi1', func: () => this.washSocks(), showNodeArr: ['#waziGan1'], tipIndex: 6 }),

    toilet: chore({ item: 'saizi', to: 'matongConnector', stays: true, closes: true, func: () => this.plunge(), tipIndex: 8 }),
    poo: chore({ item: 'dabianDrag', to: 'matong2Connector', func: () => this.flush(), soundName: line(12), tipIndex: 9 }),
    dust: chore({ item: 'jimao', to: ['womanConnector', 'cobwebs'], func: () => this.dust(), soundName: line(13), tipIndex: 10 }),
  };
  /**
   * The rows without uncounted: nineteen in all, less six pieces of rubbish and two quilts. A new
   * counted row has to raise this, and it also needs the next tipIndex after 0 to 10.
   */
  override progressNumAll = 11;
  /** Some rubbish lies beside the bin, and the plunger stands on the toilet. */
  override leastCarry = 40;
  override subtitleSpeakers = [
    {
      figures: ['renFace', 'woman2Face'],
      lines: [1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 12, 13, 14].map(line).concat('level3170.added1', 'level3170.added2', 'level3170.added3'),
    },
  ];

  /**
   * Pieces in the bin. The row fullBin is due at six.
   */
  lajiNum = 0;
  /**
   * Quilts put into the machine, counted as the wash begins.
   */
  beiziNum = 0;
  /** Uses of the spray. */
  scjNum = 0;
  /** She may be handed the duster while she is still mopping. */
  private dances = 0;

  override startGame() {
    this.label('weightLabel').text = '0';
    this.allTouchCheck();
    this.onClick('doorClickNode', () => this.swingCabinet());
    this.subtitle(line(1));
  }

  // ---------------------------------------------------------------- the apron comes first

  private tieApron() {
    // From here on startConnector is hidden, and dragEndEvent takes that as the sign that the
    // apron is on.
    this.swap(['#ren', 'startConnector'], ['woman2', 'chuanWeiqun']);
    this.after(0.5, () => this.swap('#zuoshou2', '#zuoshuo'));
    this.subtitle(line(2));
  }

  /** Wherever a thing is let go. */
  override dragEndEvent(drag: Drag) {
    // This runs beside the table and only adds words. Before the apron is on, letting go of
    // anything but the apron itself gets the reminder, and the poo gets no answer of its own until
    // then.
    const { name } = drag.currentTarget;
    if (this.isShown('startConnector') && name !== 'weiqunDrag') this.beforeAll();
    else if (name === 'dabianDrag') this.turnAway(drag);
  }

  /**
   * The poo belongs in matong2Connector, which appears once the toilet is unblocked. Dropped on
   * the bin or on the blocked toilet, it gets a reason for each.
   */
  private turnAway(poo: Drag) {
    if (this.checkInRect(poo.location, 'lajitongConnector')) this.subtitle('level3170.added1');
    else if (this.droppedOn(poo, 'matongConnector')) this.subtitle('level3170.added2');
  }

  beforeAll() {
    this.subtitle(line(14));
  }

  // ---------------------------------------------------------------- rubbish

  private rubbish(item: string, still?: string) {
    // Single pieces are uncounted. They add to lajiNum, and the full bin is the deed that counts.
    return chore({ item, still, to: 'lajitongConnector', uncounted: true, func: () => this.lajiAddNum() });
  }

  /**
   * The 6 must equal the number of rubbish rows in the table. Comparing after the increment makes
   * fullBin act once, with the last piece. That row hides lajitongConnector, which is what lets
   * the mop go on to its next condition.
   */
  lajiAddNum() {
    this.playSoundAsync('~right');
    this.show('#lajitong2');
    if (++this.lajiNum === 6) this.act('fullBin');
  }

  // ---------------------------------------------------------------- the lodgers

  private swingCabinet() {
    // The closed door, #men, is the state of the cabinet: shown means shut, so this tap opens it
    // and brings out the can. The other branch shuts it. A can that is busy then is left to
    // addScjNum, which looks at the same door.
    if (this.isShown('#men')) return this.open({ hide: '#men', show: ['#men2', 'shachongji'] });
    this.open({ hide: '#men2', show: '#men' });
    // A can that is out at work is put away when it comes back.
    if (this.drag('shachongji').isDrag) this.hide('shachongji');
  }

  /**
   * One tool with two targets, so the row is chosen here by where the can was dropped. Elsewhere
   * nothing is done.
   */
  shachongjiEnd(drag: Drag) {
    if (!this.isDone('apron')) return;
    if (this.droppedOn(drag, 'shachongjiConnector')) this.act('cockroaches');
    else if (this.droppedOn(drag, 'mouseConnector')) this.act('mice');
  }

  /**
   * The can is pinned so that it cannot be dragged while it moves by itself, and touches are
   * blocked for the whole round. Each of the five takes half a second to reach and half a second
   * to fade, about 5 seconds together.
   */
  private *sprayCockroaches() {
    this.pin('shachongji');
    this.subtitle(line(4));
    const letTouch = ShieldingLayer.show();
    for (const cockroach of ['z1', 'z2', 'z3', 'z4', 'z5']) {
      yield this.moveBeside('shachongji', cockroach, -50, -50);
      yield* this.zhanglangAnim(cockroach);
    }
    // Touches come back before the can has flown home. The way back is played on its own, so the
    // action does not wait for it.
    letTouch();
    this.play(this.addScjNum());
  }

  *zhanglangAnim(cockroach: string) {
    this.spray();
    yield this.fadeTo(cockroach, 0, 0.5);
    this.hide('#penwu');
  }

  /**
   * Unlike the round of the cockroaches, this leaves the player free, so the cabinet may be shut
   * while the can is out. The mice are swapped for dizzy ones half a second after the spray
   * starts, and the mist goes half a second later.
   */
  private *sprayMice() {
    this.pin('shachongji');
    yield this.moveBeside('shachongji', 'mouseConnector', -30, 0);
    this.spray();
    yield 0.5;
    this.swap('shuAll', 'shuZhongdu');
    this.playSoundAsync('~mouseSqueak');
    for (const [i, angle] of [-90, -90, 90].entries()) this.play(this.mouseAnim(`dizzyMouse${i}`, angle));
    yield 0.5;
    this.hide('#penwu');
    this.play(this.addScjNum());
  }

  /**
   * The fade is started but not waited for, so the story is over as soon as the mouse has turned.
   */
  *mouseAnim(mouse: string, angle: number) {
    yield this.turnTo(mouse, angle, 0.5);
    this.fadeTo(mouse, 0, 0.5);
  }

  private spray() {
    this.show('#penwu');
    this.playSoundAsync('~spray');
  }

  /** The can goes back into the cabinet; after its second use it is empty. */
  *addScjNum() {
    // The door is looked at after the can has arrived, not before, since it may have been shut on
    // the way. For example, after a first use with the cabinet shut, scjNum is 1 but #men is
    // shown, and the can is hidden.
    yield* this.sendHome('shachongji');
    if (++this.scjNum === 2 || this.isShown('#men')) this.hide('shachongji');
  }

  private *cutMushrooms() {
    yield this.moveBeside('jiandao', 'moguConnector', 0, 0);
    yield this.snip('jiandao', this.nodeOf('moguConnector').position);
    this.hide(['#mogu', 'jiandao']);
    // The hidden scissors are put back where they started, because moveBackIn shows them again at
    // the end.
    this.nodeOf('jiandao').setPosition(this.drag('jiandao').initPos);
  }

  /**
   * Sends a tool to a point beside a target, with up counted upward, and returns the time for the
   * caller to yield. Without the yield the next step would start while the tool is still on its
   * way.
   */
  private moveBeside(tool: string, target: string, right: number, up: number): number {
    const { x, y } = this.nodeOf(target);
    return this.moveTo(tool, x + right, y + up, 0.5);
  }

  // ---------------------------------------------------------------- the washing, one load at a time

  private laundry(row: TouchNodeDo) {
    // Closing the connector as a load goes in is what keeps the machine to one load. The end of
    // wash shows it again.
    return chore({ ...row, to: 'xiyijiConnector', closes: true });
  }

  /** The machine is still running. */
  override droppedElsewhere(drag: Drag, action: string) {
    // Laundry is recognised by its target in the table, so new laundry is covered without a change
    // here. The place is tested by its rectangle because the connector is hidden while the machine
    // runs. The waiting lasts until the connector is shown again.
    const isLaundry = this.allTouchNodeDo[action].to === 'xiyijiConnector';
    if (isLaundry && this.checkInRect(drag.location, 'xiyijiConnector')) this.askToWait(drag, () => this.isShown('xiyijiConnector'));
    return false;
  }

  /**
   * Taking this quilt away uncovers the mice, so their connector is shown at once, before the wash
   * has run.
   */
  private *washLowerQuilt() {
    this.show('mouseConnector');
    yield* this.washQuilt('beizi2Xi');
    this.swap('#beizi2-1-1', ['#beizi2-2', '#beizi2-2-1']);
  }

  private *washUpperQuilt() {
    yield* this.washQuilt('beiziXi');
    this.show('#beizi1-2');
  }

  /**
   * The quilt is counted before the wash, so bothQuilts acts when the second load goes in and not
   * when it comes out.
   */
  private *washQuilt(load: string) {
    this.addBzNum();
    yield* this.wash(load);
    this.playSoundAsync('~right');
  }

  addBzNum() {
    if (++this.beiziNum === 2) this.act('bothQuilts');
  }

  private *washSocks() {
    this.subtitle(line(11));
    yield* this.wash('waziXi');
  }

  /**
   * The load must have the dirty picture as its first child and the clean one as its second. It
   * fades into the machine in 0.3 seconds, the door is shown again after one second with the clean
   * picture, and half a second later the load is gone.
   */
  private *wash(name: string) {
    const load = this.nodeOf(name);
    const [dirty, clean] = load.children;
    this.nodeOf('xiyiji').getComponent(ToolShake)?.play();
    load.opacity = 255;
    this.fadeTo(load, 0, 0.3);
    this.open({ hide: '#x-2' });
    this.playSoundAsync('~washingMachine');
    yield 1;
    // The fade above left the load at 0, so without this the clean washing would not be seen.
    load.opacity = 255;
    this.open({ hide: dirty, show: ['#x-2', clean] });
    yield 0.5;
    load.opacity = 0;
    // Must come last: this frees the machine for the next load and ends the wait of anyone who was
    // turned away.
    this.show('xiyijiConnector');
  }

  // ---------------------------------------------------------------- the toilet

  private *plunge() {
    yield this.moveBeside('saizi', 'matongConnector', 0, 90);
    // Not waited for, so the water sinks during the same half second in which the plunger is
    // pressed from 90 down to 40.
    this.glide('matongAnim2', 0.5, { scaleY: 0 });
    yield this.moveBeside('saizi', 'matongConnector', 0, 40);
    yield 0.5;
    // From here the poo has a place to go, since matong2Connector is the target of its row.
    this.swap(['matongAnim2', 'saizi'], 'matong2Connector');
  }

  private flush() {
    this.playSoundAsync('~flush');
  }

  // ---------------------------------------------------------------- floor and walls

  tuobaDragEnd(drag: Drag) {
    // Without the apron, or dropped elsewhere, the mop does nothing here. Otherwise the order of
    // the questions is the order of the chores: a bin that is not full comes first, then the
    // cockroaches, then the floor. Both are read from connectors that are still shown.
    if (!this.isDone('apron') || !['womanConnector', 'muddyFloor'].some((zone) => this.droppedOn(drag, zone))) return;
    if (this.isShown('lajitongConnector')) this.subtitle(line(6));
    else if (this.isShown('shachongjiConnector')) this.subtitle(line(7));
    else this.act('floor');
  }

  private *mop() {
    // The duster is hidden as well, because the same dancer may be holding it from a dance that is
    // still going on.
    this.swap(['tuobaDrag', 'womanSp.duster'], 'womanSp.mop');
    yield* this.dance('animation');
    this.hide('#diban');
  }

  private *dust() {
    // Both fades run along with the dance, which lasts longer: 0.5 against 1.5 seconds.
    this.fadeTo('#qiang', 0, 0.5);
    this.fadeTo('#zhuwang', 0, 0.5);
    this.swap(['#matong1', 'womanSp.mop'], ['#matong2', 'womanSp.duster']);
    yield* this.dance('animation3');
  }

  /**
   * Moves the dancer through the three stops with a scrape at each, then back to the first one.
   * The mop and the duster may overlap, so running dances are counted.
   */
  private *dance(animation: string) {
    const dancer = this.nodeOf('womanSpAll');
    this.dances++;
    this.startDancing(animation);
    for (const [x, y] of danceSteps) {
      dancer.setPosition(x, y);
      this.playSoundAsync('~scrape');
      yield 0.5;
    }
    dancer.setPosition(200, -120);
    // The standing woman returns with the last dance to end. If dusting starts during the mopping,
    // dances is 2; the end of the mopping leaves 1, and the dancer stays on for the duster.
    if (--this.dances === 0) this.swap('womanSp', 'woman');
  }

  private startDancing(animation: string) {
    this.swap('woman', 'womanSp');
    this.loop('womanSp', animation);
  }

  override allActionsDone() {
    this.swap(['womanSp.mop', 'womanSp.duster'], 'finale');
    this.startDancing('animation2');
    this.play(this.moveBackIn());
    this.after(this.subtitle(line(15)), () => this.gameVictory());
  }

  private *moveBackIn(): Story {
    // The cabinet is left open, and its door no longer takes taps, so nobody can shut it during
    // the finale. The lodgers then appear 0.2 seconds apart, in the order of their list, which
    // takes 1.4 seconds for seven.
    this.swap(['#men', 'doorClickNode', '#beizi2-2', '#beizi2-2-1'], ['#men2', 'jiandao']);
    for (const lodger of lodgers) {
      this.show(lodger);
      yield 0.2;
    }
  }
}
