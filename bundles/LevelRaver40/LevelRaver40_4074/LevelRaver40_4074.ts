import { t } from 'Script/Core/I18n/translate';
import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { type ActionEntry, type Drag, LevelActionTable, LevelValueMeter, level, ScrollingBackdrop } from 'Script/Game/Level';
import { snapBlades } from 'Script/Game/Level/patterns/snapBlades';
import { type Playing, type Story, tween } from 'engine';

interface Upgrade extends ActionEntry {
  /** Seconds until it takes effect. */
  delay?: number;
}

/** Seconds for a lap of the backdrop. */
const overtaking = 1;
const cruising = 5;

const wheels = ['wheelNode1', 'wheelNode2'];
const everydayClothes = ['#r1-1', '#r1-2', '#r1-3', '#r1-10', '#r1-11'];
const racingSuit = ['#r1-4', '#r1-5', '#r1-6', '#r1-12', '#r1-13'];

/** A driving instructor has entered a grand prix in the school's car. Every upgrade takes him past one rival. */
@level('LevelRaver40_4074')
export class LevelRaver40_4074 extends LevelActionTable {
  // biome-ignore format: one upgrade a row
  override actionConfig: Record<string, Upgrade> = {
    Inflator1: { soundName: 'level4074.sound1', showNodeArr: ['wheelComplete1'], hideNodeArr: ['wheelDeflate1'], tipIndex: 0 },
    Inflator2: { soundName: 'level4074.sound1', showNodeArr: ['wheelComplete2'], hideNodeArr: ['wheelDeflate2'], tipIndex: 0 },
    LubricatingOil1: { soundName: 'level4074.sound3', showNodeArr: ['#c1-2', '#c1-6'], hideNodeArr: ['#c1-8', '#c1-4'], tipIndex: 1 },
    LubricatingOil2: { soundName: 'level4074.sound3', showNodeArr: ['#c1-1', '#c1-7'], hideNodeArr: ['#c1-9', '#c1-5'], tipIndex: 1 },
    RobotCar: { item: 'toyCar', to: 'toyCarConnector', soundName: 'level4074.sound5', showNodeArr: ['robotCarNode', 'consoleTouch'], tipIndex: 2, delay: 1 },
    BullBeverage: { item: 'bullBeverage', to: 'manConnector', soundName: 'level4074.sound6', showNodeArr: ['#r1-7'], tipIndex: 3, delay: 1 },
    RacingSuit: { item: 'posterCloth', to: 'manAll', soundName: 'level4074.sound7', showNodeArr: racingSuit, hideNodeArr: everydayClothes, tipIndex: 4 },
    Helmet: { soundName: 'level4074.sound8', tipIndex: 5 },
    Console: { soundName: 'level4074.sound9', tipIndex: 6 },
    Propeller: { item: 'propeller', still: 'aircraftSpine.rotor', to: 'carNode', soundName: 'level4074.sound10', showNodeArr: ['propellerSpine'], tipIndex: 7 },
    FemaleCommentator: { item: 'girl', to: 'carNode', soundName: 'level4074.sound11', showNodeArr: ['girlAll', '#c1-10', '#c1-11'], hideNodeArr: ['openDoorNode'], tipIndex: 8 },
  };
  override actionMax = 9;
  override traps = ['helmet'];
  speedNum = 10;
  barNum = 0;
  isHelmetComplete = false;
  // biome-ignore format: wheel 1, wheel 2
  inflatorPosArr = [[240, -110], [-200, -110]] as const;
  // biome-ignore format: wheel 1, wheel 2
  oilDrumPosArr = [[268, -80], [-175, -80]] as const;
  /** The suit is cut out right beside him. */
  override leastCarry = 40;

  private readonly track = new ScrollingBackdrop(this, ['bgImg'], { seconds: [this.speedNum] });
  private readonly rank = new LevelValueMeter(this, {
    start: 10,
    goal: 1,
    label: 'totalNumberLabel',
    unit: (rank) => `${t('level4074.text1')}${rank}${t('level4074.text2')}`,
  });
  /** Upgrades that keep the input blocked until their overtaking is over. */
  private pending = 0;
  private isOvertaking = false;
  private isBlinded = false;
  private opening: Playing | undefined;

  override startGame() {
    this.orderDrawing();
    this.showRivalCarNum(9);
    this.wheelTween(this.speedNum);
    this.carTween();
    this.playSound('~helicopter', true, 0.4);
    this.opening = this.play(this.commentate());

    this.bindActions();
    this.onceClick('doorTouch', () =>
      this.open({ hide: ['#c1-10', '#c1-11', 'hose', 'doorTouch'], show: ['openDoorNode', 'InflatorCar', 'inflator'] }),
    );
    for (const box of ['redToolbox', 'greenToolbox']) this.onClick(box, () => this.subtitle('level4074.added1'));
    this.onClick('consoleTouch', () => this.show('consoleDetail'));
    this.onClick(this.nodeOf('consoleDetail').children[0], () => this.hide('consoleDetail'));
    for (const bar of ['barNode1', 'barNode2', 'barNode3', 'barNode4']) this.onSlide(bar, MovingDir.TOP, () => this.play(this.pushUp(bar)));
  }

  private *commentate() {
    yield* this.talk(['subtitle', 'level4074.sound14'], ['subtitle', 'level4074.sound13']);
    this.skeleton('carSpine').timeScale = 1;
    this.glide('carSpine', 1.5, { x: 750 });
    yield this.subtitle('level4074.sound12');
  }

  // ---------------------------------------------------------------- the race

  private reduceSpeed(lap: number) {
    this.track.loopIn(lap);
    this.wheelTween(lap);
    this.nodeOf('slipstream').active = lap === overtaking;
  }

  private wheelTween(lap: number) {
    const turn = tween()
      .set({ angle: 0 })
      .to(lap / 5, { angle: -360 });
    for (const wheel of wheels) {
      this.calm(wheel);
      this.forever(wheel, turn);
    }
  }

  private carTween() {
    const hiccup = tween().to(0.2, { angle: 2 }).to(0.2, { angle: 0 }).delay(3);
    this.forever('carNode', hiccup);
  }

  private showRivalCarNum(number: number) {
    for (let rival = 1; rival <= 9; rival++) this.changeNodeShowOrHide([`carSpine.${rival}`], rival === number);
  }

  /** An upgrade is seen at once; praise, line and count come with its overtaking. */
  override actionFinish(action: string) {
    this.apply(action);
    this.play(this.overtake(action));
  }

  private apply(action: string) {
    const { showNodeArr = [], hideNodeArr = [] } = this.actionConfig[action];
    this.swap(hideNodeArr, showNodeArr);
  }

  private *overtake(action: string) {
    this.block();
    yield this.actionConfig[action].delay ?? 0;
    // The pump may finish while he passes somebody else: one rival at a time.
    while (this.isOvertaking) yield;
    if (this.isBlinded) return this.unblock();
    this.isOvertaking = true;
    this.opening?.stop();
    super.actionFinish(action);
    this.reduceSpeed(overtaking);
    this.playSoundAsync('~engine', false, 0.6, 1.5);
    this.loop('coachHead', 'thrilled');

    this.calm('carSpine');
    this.skeleton('carSpine').timeScale = 1;
    this.show('carSpine.jingya');
    yield this.glide('carSpine', 0.75, { x: 0 });
    this.rank.add(-1);
    yield this.glide('carSpine', 0.75, { x: -750 });
    this.calm('carSpine');
    this.nodeOf('carSpine').x = 750;

    this.isOvertaking = false;
    this.unblock();
    this.showRivalCarNum(this.actionMax - this.actionNum);
    if (this.actionNum >= this.actionMax) return;
    this.reduceSpeed(cruising);
    if (!this.isBlinded) this.loop('coachHead', 'keen');
    if (this.actionNum === this.actionMax - 1) this.show(['girl', 'hitching']);
  }

  private block() {
    this.pending++;
    this.showMask();
  }

  private unblock() {
    if (--this.pending === 0) this.hideMask();
  }

  /** The end of the ninth overtaking, however long its line is. */
  override secondsToEnding = () => 1.5;

  override allActionsDone() {
    this.glide('#tiao', 2, { x: -750 });
    this.show('victory');
    this.playSoundAsync('~cheering');
    this.gameVictory(3);
  }

  // ---------------------------------------------------------------- both wheels

  inflatorStart = () => this.liftOff('inflator', 'InflatorCar');
  oilDrumStart = () => this.liftOff('oilDrum', '#c2-2');

  inflatorEnd(drag: Drag) {
    const wheel = this.zoneUnder(drag, wheels);
    if (!wheel) return this.putBack('inflator', 'InflatorCar');
    this.play(this.serviceWheels('inflator', 'Inflator', this.inflatorPosArr, wheels.indexOf(wheel), () => this.pump()));
  }

  oilDrumEnd(drag: Drag) {
    const wheel = this.zoneUnder(drag, wheels);
    if (!wheel) return this.putBack('oilDrum', '#c2-2');
    this.play(this.serviceWheels('oilDrum', 'LubricatingOil', this.oilDrumPosArr, wheels.indexOf(wheel), () => this.oil()));
  }

  /** Only the second wheel counts. */
  private *serviceWheels(tool: string, upgrade: string, places: readonly (readonly [number, number])[], first: number, work: () => Story) {
    const second = 1 - first;
    this.pin(tool);
    this.actionBegin(upgrade + (second + 1));
    this.nodeOf(tool).setPosition(...places[first]);
    yield* work();
    this.apply(upgrade + (first + 1));
    this.block();
    yield this.moveTo(tool, ...places[second], 0.5);
    yield* work();
    this.hide(tool);
    this.actionFinish(upgrade + (second + 1));
    this.unblock();
  }

  private *pump() {
    this.playSoundAsync('~pump');
    yield this.animate('inflatorSpine', 'animation', 2);
    this.loop('inflatorSpine', 'idle');
  }

  private *oil() {
    yield this.turnTo('oilDrum', 45, 0.2);
    this.playSoundAsync('~bubbles', false, 1, 0.8);
    yield* this.showFor('oilDrops', 0.8);
    this.nodeOf('oilDrum').angle = 0;
  }

  // ---------------------------------------------------------------- the instructor

  bullBeverageGiven = () => this.playSoundAsync('~drink');

  scissorsEnd(drag: Drag) {
    if (this.droppedOn(drag, 'posterNode')) this.play(this.scissorsAnim());
  }

  private *scissorsAnim() {
    yield* snapBlades(this, -70, 100);
    this.swap(['scissors', '#c2-4'], 'posterCloth');
    yield this.moveTo('posterCloth', -25, -35, 0.5);
    this.unpin('posterCloth', { x: -25, y: -35 });
  }

  tapeEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'helmet')) return;
    this.swap('tape', ['tapeMan', 'tapeHelmet']);
    this.isHelmetComplete = true;
  }

  helmetEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'manConnector')) return;
    this.swap('helmet', '#r1-8');
    if (!this.isHelmetComplete) return void this.play(this.driveBlind());
    this.actionBegin('Helmet');
    this.actionFinish('Helmet');
  }

  /** The cracked helmet gives way and slips over his eyes. */
  private *driveBlind() {
    this.decide();
    this.isBlinded = true;
    this.opening?.stop();
    this.block();
    this.swap(['leftArmNode', 'rightArmNode'], 'headArmNode');
    this.loop('coachHead', 'blind');
    this.glide('#r1-8', 0.2, { y: 22, scaleX: 1.2, scaleY: 1.3, angle: -10 });
    this.calm('carNode');
    this.swing('carNode', 4, 0.2);
    yield this.subtitle('level4074.sound15');
    this.unblock();
    this.gameFail();
  }

  // ---------------------------------------------------------------- the car

  toyCarGiven = () => this.playSoundAsync('~spray');

  private *pushUp(bar: string) {
    yield this.glide(bar, 0.2, { y: 111 });
    if (++this.barNum < 4) return;
    this.hide('consoleDetail');
    const dashboard = this.nodeOf('consoleTouch');
    dashboard.offOwner(dashboard);
    this.swap(['consoleLamp', 'slidersDown'], 'slidersUp');
    this.actionBegin('Console');
    this.actionFinish('Console');
    this.loop('fireNode', 'animation2');
  }

  /** The helicopter comes down without it; the commentator has an umbrella. */
  propellerGiven() {
    this.stopAudio('~helicopter');
    this.playSoundAsync('~slideWhistleDown');
    this.loop('aircraftSpine', 'animation2');
    this.play(this.comeDown());
  }

  private *comeDown() {
    this.show('#m2');
    yield this.turnTo('#m2', -70, 0.1);
    yield this.glide('#m2', 0.2, { y: -50 });
    this.nodeOf('#m2').angle = 0;
    yield this.glide('#m2', 0.5, { x: -750 });
    this.hide('#m2');
  }

  girlStart = () => this.liftOff('girl', ['aircraftSpine', 'hitching']);
}
