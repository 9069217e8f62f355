import { t } from 'Script/Core/I18n/translate';
import { type ActionEntry, type Drag, LevelActionTable, LevelValueMeter, level, ScrollingBackdrop } from 'Script/Game/Level';
import { InputBlocker, type Playing, type Point, type Story, tween } from 'engine';

interface SpeedUp extends ActionEntry {
  /** How large the thing is in the hand. */
  heldAt?: number;
  /** For the two seconds of the overtaking the crew rows faster, and may look it. */
  spurt?: 'plain' | 'shocked' | 'angry';
}

/** Seconds for a lap of the backdrop. */
const dawdling = 10;
const cruising = 8;
const overtaking = 1;

const crew = (figure: string, ...slots: string[]) =>
  [1, 2, 3].flatMap((seat) => (slots.length ? slots.map((slot) => `${figure}${seat}.${slot}`) : figure + seat));

/** The noodle shop has entered the regatta without paddles, on a dragon that is asleep. Every speed-up passes one rival. */
@level('LevelRaver70_7010')
export class LevelRaver70_7010 extends LevelActionTable {
  override traps = ['peopleDrag'];
  // biome-ignore format: one speed-up a row
  override actionConfig: Record<string, SpeedUp> = {
    Propeller: { item: 'copterPropellerDrag', still: 'rotor', soundName: 'level7010.sound6', showNodeArr: ['lady', 'radishDrag', 'oarDrag', 'dragonBoat1.root14'], hideNodeArr: ['copter'], tipIndex: 0 },
    Powder: { item: 'albumenPowderDrag', still: 'dragonBoat1.langhua_38', heldAt: 1.5, soundName: 'level7010.sound7', hideNodeArr: ['dragonBoat1.tub', 'dragonBoat1.tubRope'], tipIndex: 1 },
    Drumstick: { item: 'drumstickDrag', still: 'dragonBoat2.langhua_22', heldAt: 1.5, sayName: 'dragonSay', soundName: 'level7010.sound4', showNodeArr: ['dragonBoat1.root10', 'dragonBoat1.root7', 'dragonBoat1.gladDrummer'], hideNodeArr: ['drumTouchNode', 'capTouchNode', 'dragonBoat1.langhua_23', 'dragonBoat2.nightcap', 'dragonBoat2.snore'], tipIndex: 2 },
    Cushion: { item: 'cattailDrag', still: 'dragonBoat1.langhua_21', heldAt: 1.5, spurt: 'shocked', soundName: 'level7010.sound5', showNodeArr: ['dragonBoat2.pins'], tipIndex: 3 },
    Phone: { soundName: 'level7010.sound1', showNodeArr: ['dragonBoat1.langhua_25'], hideNodeArr: ['phonePopNode', 'phoneMask', 'player2.langhua_0'], tipIndex: 4 },
    Radish: { item: 'radishDrag', still: '#548-luobo', heldAt: 2, soundName: 'level7010.sound8', showNodeArr: ['dragonBoat1.langhua_28'], tipIndex: 5 },
    Oar: { item: 'oarDrag', still: '#548-g-gjhj-1', spurt: 'plain', soundName: 'level7010.sound9', showNodeArr: crew('paddle', 'langhua_13'), hideNodeArr: crew('paddle', 'makeshift'), tipIndex: 6 },
    Shark: { item: 'sharkDrag', spurt: 'shocked', soundName: 'level7010.sound10', showNodeArr: ['#548-r-a-Shark-2', 'dragonBoat2.bite'], tipIndex: 7 },
    Drink: { item: 'energyDrinkDrag', still: 'dragonBoat1.langhua_37', heldAt: 2, spurt: 'angry', soundName: 'level7010.sound11', showNodeArr: ['dragonBoat2.blaze'], hideNodeArr: ['dragonBoat1.buoy', 'dragonBoat1.buoyRope'], tipIndex: 8 },
  };
  override actionMax = 9;
  isStrong = false;
  sharkLocation: Point = { x: 0, y: 0 };
  override meter = new LevelValueMeter(this, {
    start: 10,
    goal: 1,
    label: 'totalNumberLabel',
    unit: (rank) => `${rank}${t('level4074.text2')}`,
  });

  private opening: Playing | undefined;
  private reporting: Playing | undefined;
  private readonly river = new ScrollingBackdrop(this, ['backgroundNode'], { seconds: [dawdling] });

  override startGame() {
    this.orderDrawing();
    this.bindActions('dragonBoatConnector');
    this.onClick('drumTouchNode', () => this.speak('rowerSay', 'level7010.added1'));
    this.onTapOrPull('capTouchNode', () => this.speak('rowerSay', 'level7010.addedCap'));
    this.onTapOrPull('phoneTouchNode', () => this.play(this.openPhone()));
    this.deafAtFirst('phoneMask');
    this.onTapOrPull('phoneMask', ({ startLocation }) => {
      if (this.checkInRect(startLocation, 'screen')) this.touchAnswers.nod(this.nodeOf('speedSelection'));
      else this.closePhone();
    });
    this.onClick('speedTouchNode', () => this.show(['#548-ui-pop-1', 'doubleSpeedTouchNode']));
    this.onceClick('doubleSpeedTouchNode', () => this.play(this.doubleSpeed()));
    this.toAndFro('rotor', { scaleX: 0.55 }, { scaleX: 1 }, 0.12);
    this.drag('sharkDrag').isBack = false;
    this.play(this.sharkAnim());
    this.opening = this.play(this.beforeGameBegin());
    this.nodeOf('bgMask').on('touchstart', this.cutOpening, this);
    this.letThrough(true);
  }

  private *beforeGameBegin() {
    this.show('bgMask');
    yield this.speak('rivalSay', 'level7010.sound2') + 0.5;
    this.ShockFace('player', true);
    yield this.glide('dragonBoatNPC', 4, { x: 750 });
    this.ShockFace('player', false);
    yield this.speak('rowerSay', 'level7010.sound3');
    this.beginRace();
  }

  /** Whoever can't wait sends the rivals off at once, and still hears what is wrong aboard. */
  private cutOpening() {
    if (!this.opening) return;
    this.opening.stop();
    this.beginRace();
    if (this.speaker('rowerSay').sayFrame?.active) return;
    this.hush('rivalSay');
    this.ShockFace('player', false);
    this.calm('dragonBoatNPC');
    this.glide('dragonBoatNPC', 0.4, { x: 750 });
    this.speak('rowerSay', 'level7010.sound3');
  }

  private beginRace() {
    this.opening = undefined;
    this.hide('bgMask');
    this.letThrough(false);
  }

  /** The touch that ends the opening takes hold of what lies under it, too. */
  private letThrough(on: boolean) {
    const mask = this.nodeOf('bgMask');
    mask.swallowTouches = !on;
    mask.getComponent(InputBlocker)!.enabled = !on;
  }

  // ---------------------------------------------------------------- the crews

  private ShockFace(prefix: 'player' | 'NPC', on: boolean) {
    this.changeNodeShowOrHide(crew(prefix, 'langhua_5'), !on);
    this.changeNodeShowOrHide(crew(prefix, 'langhua_7', 'langhua_6', 'langhua_8'), on);
  }

  private AngryFace(on: boolean) {
    this.changeNodeShowOrHide(crew('player', 'redFire_01', 'langhua_2'), on);
  }

  private paddleSpeed(timeScale = 1) {
    for (const figure of [...crew('player'), ...crew('paddle')]) this.skeleton(figure).timeScale = timeScale;
  }

  private setSpurt(spurt?: SpeedUp['spurt']) {
    this.paddleSpeed(spurt ? 1.5 : 1);
    this.ShockFace('player', spurt === 'shocked');
    this.AngryFace(spurt === 'angry');
  }

  // ---------------------------------------------------------------- the race

  override act(action: string) {
    this.show('bgMask');
    for (const speaker of ['dragonSay', 'rowerSay']) this.hush(speaker);
    this.actionBegin(action);
    if (action === 'Radish') this.play(this.tailwind());
    else this.actionFinish(action);
  }

  override countAction(entry: SpeedUp) {
    super.countAction({ reduceNum: 1 });
    this.play(this.overtake(entry));
  }

  /** The subtitles are the reporter's. */
  override actionSpoken(entry: SpeedUp, seconds: number) {
    if (entry.sayName || !this.isShown('lady')) return;
    this.reporting?.stop();
    this.reporting = this.play(this.report(entry === this.actionConfig.Propeller ? 'scold' : 'talk', seconds));
  }

  private *report(manner: string, seconds: number) {
    this.loop('reporter', manner);
    yield seconds;
    this.loop('reporter', this.isDecided ? 'glad' : 'idle');
  }

  /** The finish comes into sight with the last speed-up, however long its line is. */
  override secondsToEnding = () => 0;

  private *overtake({ spurt }: SpeedUp) {
    this.setSpurt(spurt);
    this.river.loopIn(overtaking);
    this.show('wake');
    this.ShockFace('NPC', true);
    yield this.glide('dragonBoatNPC', 1.6, { x: -800 });
    this.calm('dragonBoatNPC');
    this.nodeOf('dragonBoatNPC').x = 750;
    this.ShockFace('NPC', false);
    yield 0.4;
    this.playSoundAsync('~rowing');
    this.river.loopIn(cruising);
    this.setSpurt();
    if (this.isDecided) return this.takeOff();
    this.hide(['bgMask', 'wake']);
  }

  override allActionsDone() {
    this.play(this.finish());
  }

  /** The dragon is wide awake at last, and remembers what dragons can do. */
  private takeOff() {
    this.swap(
      ['peopleDrag', 'dragonBoat2.foam', ...crew('player', 'langhua_5')],
      ['wings', 'player1', 'paddle1', ...crew('player', 'glad')],
    );
    this.loop('dragonBoat2', 'glad');
    this.playSoundAsync('~transformation');
    this.glide('dragonBoatPlayer', 1, { y: this.nodeOf('dragonBoatPlayer').y + 110, angle: 7 });
    this.calm('lady');
    this.glide('lady', 1, { x: 262, y: 330, scale: 0.68 });
    this.fadeTo('wake', 0, 0.8);
    this.chaseRivals();
  }

  /** The coach bites whoever is last, and that is no longer us. */
  private chaseRivals() {
    this.nodeOf('dragonBoatNPC').setPosition(-700, -550);
    this.show('coach');
    this.ShockFace('NPC', true);
    this.glide('dragonBoatNPC', 2, { x: 100 });
  }

  private *finish() {
    yield this.glide('#548-s-zd', 5, { x: -750 });
    this.show(['salvoNode', 'dragonBoat2.medal']);
    this.playSound('~cheering');
    this.gameVictory(2);
  }

  // ---------------------------------------------------------------- the things

  override dragStartEvent({ currentTarget }: Drag) {
    currentTarget.scale = Object.values(this.actionConfig).find(({ item }) => item === currentTarget.name)?.heldAt ?? currentTarget.scale;
  }

  override dragEndEvent({ currentTarget }: Drag) {
    if (!currentTarget.opacity) currentTarget.scale = 1;
  }

  drumstickDragGiven() {
    this.playSoundAsync('~drums');
    this.loop('dragonBoat2', 'awake');
  }

  albumenPowderDragGiven() {
    this.isStrong = true;
    this.swap('bodyNormal', ['bodyStrong', ...crew('player', 'langhua_14'), ...crew('paddle', 'langhua_16')]);
  }

  copterPropellerDragGiven() {
    this.play(this.ditch());
    this.forever('lady', tween().by(0.5, { x: 25, y: 25 }).by(0.5, { x: -25, y: -25 }));
  }

  private *ditch() {
    this.show('#548-g-fj');
    yield this.turnTo('#548-g-fj', -70, 0.1);
    yield this.glide('#548-g-fj', 0.2, { y: -50 });
    this.nodeOf('#548-g-fj').angle = 0;
    this.playSoundAsync('~splash');
    yield this.glide('#548-g-fj', 0.5, { x: -750 });
    this.hide('#548-g-fj');
  }

  private *tailwind() {
    this.show('#548-pi');
    yield this.fadeTo('#548-pi', 255, 0.5);
    this.playSoundAsync('~fartShort');
    this.actionFinish('Radish');
    yield this.fadeTo('#548-pi', 0, 1);
    this.hide('#548-pi');
  }

  private *openPhone() {
    this.swap('phoneTouchNode', ['phonePopNode', 'phoneMask']);
    yield this.fadeTo('phonePopNode', 255, 0.5);
    this.show('speedTouchNode');
  }

  private closePhone() {
    this.calm('phonePopNode');
    this.nodeOf('phonePopNode').opacity = 0;
    this.swap(['phonePopNode', 'phoneMask'], 'phoneTouchNode');
  }

  private *doubleSpeed() {
    this.swap('speedSelection', ['#548-ui-pop-2', 'bgMask']);
    this.actionBegin('Phone');
    yield 0.5;
    this.actionFinish('Phone');
  }

  // ---------------------------------------------------------------- the shark

  /** To and fro, 400 in 3 seconds; in the hand it waits. */
  private *sharkAnim(): Story {
    const shark = this.nodeOf('sharkDrag');
    const left = shark.x;
    const step = 400 / 3 / 30;
    while (shark.active) {
      yield 1 / 30;
      if (this.drag(shark).isHeld) continue;
      shark.x += step * shark.scaleX;
      if (shark.x >= left + 400) shark.scaleX = -1;
      if (shark.x <= left) shark.scaleX = 1;
    }
  }

  sharkDragStart() {
    this.sharkLocation = this.nodeOf('sharkDrag').position;
  }

  sharkDragMissed = () => this.nodeOf('sharkDrag').setPosition(this.sharkLocation);
  sharkDragGiven = () => this.play(this.snap());

  private *snap() {
    for (let bite = 0; bite < 3; bite++) {
      yield this.scaleTo('#548-r-a-Shark-2', 1.2, 0.25);
      yield this.scaleTo('#548-r-a-Shark-2', 1, 0.25);
    }
    yield this.moveBy('#548-r-a-Shark-2', -300, 0, 0.5);
    this.hide('#548-r-a-Shark-2');
  }

  // ---------------------------------------------------------------- man overboard

  /** Once he has been picked up he rows no more. */
  peopleDragStart = () => this.liftOff('peopleDrag', ['player1', 'paddle1']);

  peopleDragEnd(drag: Drag) {
    if (this.takesActions() && !this.isShown('bgMask') && this.droppedOn(drag, 'waterConnector')) this.play(this.capsize(drag));
  }

  private *capsize({ location }: Drag) {
    this.decide();
    this.swap(['peopleDrag', 'aboard'], ['bgMask', 'splash', 'overboard']);
    for (const name of ['splash', 'overboard']) this.nodeOf(name).x = this.bg.toLocal(location).x;
    this.playSoundAsync('~splash');
    this.subtitle('level7010.sound12');
    this.ShockFace('player', true);
    this.fadeTo('splash', 0, 1.5);
    yield* this.turnThrough('dragonBoatPlayer', [20, 0], 0.5, 3);
    yield this.glide('dragonBoatPlayer', 3, { x: -920 });
    this.nodeOf('dragonBoatNPC').x = -920;
    this.playSoundAsync('~rowing');
    this.glide('dragonBoatNPC', 3, { x: 750 });
    // They have all gone without him.
    this.glide('overboard', 5, { x: 0, y: -300, scale: 1.6 });
    yield this.glide('#548-s-zd', 5, { x: -750 });
    this.playSound('~boo');
    this.hide('bgMask');
    this.gameFail(1);
  }
}
