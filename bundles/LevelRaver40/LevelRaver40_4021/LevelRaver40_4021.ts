/*
 * Runs a level in which ten brakes take a sliding man from 233 down to 0. The table in
 * actionConfig says what is dragged or tapped, where it goes and how much speed it takes, and the
 * base class drives it. Each finished brake passes through actionSpoken for the voice and face,
 * and through countAction for the slope and speed lines. The sun has neither item nor tap, so thaw
 * reports its own beginning and end. When the meter reaches its goal the crossing slides in, and
 * gameFinish closes the level once all actions are done.
 */
import { type ActionEntry, type Drag, LevelActionTable, LevelValueMeter, level, ScrollingBackdrop } from 'Script/Game/Level';
import type { Playing } from 'engine';

/**
 * Three zones in a row along him. They lie 220 and 210 apart and are 240 to 260 wide, so they
 * overlap and leave no gap to drop into.
 */
const body = ['manConnector2', 'manConnector2_1', 'manConnector2_2'];
/**
 * Equals the sum of every reduceNum: 20 + 20 + 30 + 10 + 10 + 50 + 50 + 20 + 10 + 13. Change one
 * brake and this has to change too, or the meter will not end on 0 with the last of them.
 */
const topSpeed = 233;

interface Brake extends ActionEntry {
  /** How he takes it, and what it sounds like. */
  face?: string;
  noise?: string;
}

/** He has lost his skis and goes on without them, on his belly. Everything on the slope can be a brake. */
@level('LevelRaver40_4021')
export class LevelRaver40_4021 extends LevelActionTable {
  // biome-ignore format: one brake a row
  override actionConfig: Record<string, Brake> = {
    stone: { item: 'stoneNode', to: 'stoneConnector', reduceNum: 20, soundName: 'level4021.sound1', showNodeArr: ['manStone'], face: 'dazed', noise: '~knockOut' },
    scarf: { item: 'scarfMove', still: 'manScarf', to: body, reduceNum: 20, soundName: 'level4021.sound2', showNodeArr: ['#r2_4'], face: 'glad' },
    magazine: { item: 'bookNode', to: body, reduceNum: 30, soundName: 'level4021.sound3', sayName: 'manSay2', showNodeArr: ['#a1'], face: 'reading' },
    rod: { item: 'rod', still: 'girlRod', to: 'manConnector', reduceNum: 10, soundName: 'level4021.sound4', showNodeArr: ['#r4_2_2'] },
    clothing: { item: 'clothing', still: 'manClothing', without: 'coldFriend', to: 'manWaistConnector2', reduceNum: 10, soundName: 'level4021.sound5', showNodeArr: ['umbrella'], noise: '~whoosh' },
    popo: { item: 'popoNode', to: body, reduceNum: 50, soundName: 'level4021.sound6', showNodeArr: ['manPopoNode'], face: 'wailing', noise: '~boing' },
    sun: { reduceNum: 50, soundName: 'level4021.sound7', face: 'glad', noise: '~pour' },
    girl: { item: 'girlMoveNode', still: 'girlNode1', to: body, reduceNum: 20, soundName: 'level4021.sound8', sayName: 'girlSay', showNodeArr: ['girlNode2'], face: 'dazed', noise: '~boing' },
    man: { tap: 'manTouch2', reduceNum: 10, soundName: 'level4021.sound9', showNodeArr: ['#r1_3', '#r1_2'], hideNodeArr: ['#r1_1', 'idleArm'], face: 'glad', noise: '~brakes' },
    dog: { item: 'dogNode', still: '#r4_6', to: body, reduceNum: 13, soundName: 'level4021.sound10', showNodeArr: ['manDogNode'], face: 'wailing', noise: '~dogBark' },
  };
  override meter = new LevelValueMeter(this, {
    start: topSpeed,
    goal: 0,
    label: 'totalNumberLabel',
    unit: (speed) => (speed === topSpeed ? `${speed} km/s` : `${speed}  km/s`),
  });
  /** Of the slope: it goes by the number of brakes, whichever they are. */
  speedNumArr = [1500, 1200, 1000, 850, 700, 550, 400, 300, 200, 100, 0];
  /** The bag rides on his back with her. */
  override leastCarry = 50;

  /**
   * Has to stay below speedNumArr, because fields are initialised in the order they are written.
   */
  private readonly slope = new ScrollingBackdrop(this, ['bgImg'], { speeds: this.speedNumArr });
  private reaction: Playing | undefined;

  override startGame() {
    this.orderDrawing();
    this.playSound('~party', true, 0.5);
    this.play(this.slideIn());
    // Has to be filled in because actionSpoken hushes every bubble but sayName; left undefined,
    // the bubble now speaking would be hushed as well.
    for (const entry of Object.values(this.actionConfig)) entry.sayName ??= 'manSay';
    this.bindActions();
    // The magazine peeps out of three bags: the one she wears, the one carried with her and the
    // one on his back. All three go at once, so it cannot be seen again after she moves.
    this.onceClick('bagTouch', () => this.swap(['girlMagazine1', 'girlMagazineMove', 'girlMagazine2', 'bagTouch'], 'bookNode'));
    this.onceClick('#sun', () => this.play(this.thaw()));
    this.onTapOrPull('skis', () => this.speak('manSay', 'level4021.addedSkis'), false);
    this.onTapOrPull('emptyBag', () => this.speak('girlSay', 'level4021.addedBag'), false);
    this.flashSpeedLines();
    // Each of these holds two pictures, the second transparent in the scene, for flap to
    // alternate.
    for (const pair of ['manScarf', 'friction', 'friction2', 'stoneSpray', 'stoneStars', 'dogSpray', 'sprintSpray', 'canopy']) {
      this.flap(this.nodeOf(pair).children);
    }
  }

  /**
   * The end points must equal boysAt and girlAt in the scene, since everything inside the two
   * groups is placed relative to them. The mask stays until his line is over; hers is not waited
   * for.
   */
  private *slideIn() {
    this.showMask();
    this.nodeOf('manAll').setPosition(-1350, 176);
    this.nodeOf('girlAll').setPosition(-1200, 25);
    this.after(0.2, () => this.moveTo('girlAll', -280, -500, 0.5));
    yield this.moveTo('manAll', -150, -176, 0.5);
    yield this.speak('manSay', 'level4021.sound12');
    this.speak('girlSay', 'level4021.sound11');
    this.hideMask();
  }

  // ---------------------------------------------------------------- the brakes

  stoneNodeStart = () => this.freeze('stoneSpine', true);
  popoNodeStart = () => this.freeze('popoSpine', true);
  popoNodeMissed = () => this.freeze('popoSpine', false);

  private freeze(figure: string, isHeld: boolean) {
    this.skeleton(figure).paused = isHeld;
  }

  /**
   * The stone counts only at his head. Let go over the rest of his body, it rolls on and he says a
   * hint; let go elsewhere, it just rolls on.
   */
  stoneNodeMissed(drag: Drag) {
    this.freeze('stoneSpine', false);
    if (this.zoneUnder(drag, body)) this.speak('manSay', 'level4021.added2');
  }

  rodMissed(drag: Drag) {
    if (this.zoneUnder(drag, body)) this.speak('manSay', 'level4021.added1');
  }

  /** His words have to get past the stone. */
  stoneNodeGiven() {
    this.nodeOf('manSay').y += 90;
  }

  /** Her voice and her bag go with her. */
  girlMoveNodeGiven() {
    this.nodeOf('girlSay').setPosition(20, 126);
    this.adjustPos('girlBag2', 'bagTouch');
    this.adjustPos('girlBag2', 'bookNode');
  }

  private *thaw() {
    this.actionBegin('sun');
    this.swap('drowsySun', 'blazingSun');
    yield this.scaleTo('#sun', 2, 0.5);
    this.scaleTo('#water', 1, 0.5);
    this.actionFinish('sun');
  }

  override actionSpoken({ face, noise, sayName }: Brake, seconds: number) {
    // Bubbles that have lost their voice would cover the picture.
    for (const other of ['manSay', 'manSay2', 'girlSay']) if (other !== sayName) this.speaker(other).hush();
    if (noise) this.playSoundAsync(noise);
    // An earlier face still waiting for its time to run out would otherwise put the head back to
    // idle in the middle of this one.
    this.reaction?.stop();
    this.reaction = this.play(this.pullFace(face ?? 'talk', seconds));
  }

  private *pullFace(face: string, seconds: number) {
    yield this.animate('manHead', face, seconds);
    this.loop('manHead', 'idle');
  }

  /**
   * The base class counts first, because the meter and actionNum are read right after it.
   */
  override countAction(entry: ActionEntry) {
    super.countAction(entry);
    this.slope.next();
    if (this.meter.isReached) this.halt();
    else this.flashSpeedLines();
  }

  /** The slower he gets, the lazier they blink. */
  private flashSpeedLines() {
    this.calm('#a4');
    // Speed 1500 gives -0.4, which is held at 0.05; 850 gives 0.25 and 100 gives 1.
    this.blink('#a4', Math.max(0.05, (1100 - this.speedNumArr[this.actionNum]) / 1000));
  }

  // ---------------------------------------------------------------- just in time

  private halt() {
    this.swap(['#a4', 'friction', 'friction2', 'dogSpray'], 'crossing');
    // Nobody has told her skis.
    this.moveBy('girlAll', 1100, -175, 0.5);
    // Set 500 to the right first, so that the move by -500 ends at the place the scene gives it.
    this.nodeOf('crossing').x += 500;
    this.moveBy('crossing', -500, 0, 0.4);
    this.playSoundAsync('~brakes');
  }

  override allActionsDone() {
    this.play(this.gameFinish());
  }

  /** Both say it at once. */
  private *gameFinish() {
    // Keeps the last brake's face from returning to idle over the glad loop below.
    this.reaction?.stop();
    const seconds = this.speak('manSay', 'level4021.sound13');
    this.playSoundAsync('level4021.sound14');
    this.nodeOf('manSay').x += 60;
    this.speaker('girlSay').speak(this.shownText('level4021.sound13'), seconds);
    this.show(['#r2_6', '#r4_3']);
    this.loop(['manHead', 'friendHead', 'riderHead'], 'glad');
    yield seconds;
    this.gameVictory();
  }
}
