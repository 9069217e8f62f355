import { type ActionEntry, type Drag, LevelActionTable, level } from 'Script/Game/Level';
import { ToolShake } from 'Script/Game/Tool/ToolShake';
import { type Node, type Playing, tween } from 'engine';
import { distant, type FlightName, flights, step } from './flights';

interface Escape extends ActionEntry {
  flight: FlightName;
  /** Said out in the open, by the passenger unless there is a `speaker`. */
  line: string;
  speaker?: string;
  /** What is heard, and how many seconds after the deed. */
  noises?: readonly (readonly [sound: string, delay: number, volume?: number])[];
}

const thunder = '~thunder';
const flump = '~cloth';
const whoosh = '~whoosh';

/** A plane going down in a storm, eight passengers, one parachute. The rest will have to make do. */
@level('LevelRaver50_5047')
export class LevelRaver50_5047 extends LevelActionTable {
  // biome-ignore format: one way out a line
  override actionConfig: Record<string, Escape> = {
    Pack: { item: 'pack', flight: 'sp_pack', line: 'level5047.sound16', noises: [[flump, 0.5]], tipIndex: 0 },
    Extinguisher: { item: 'extinguisher', flight: 'sp_extinguisher', line: 'level5047.sound13', noises: [['~spray', 0]], tipIndex: 1 },
    Wing: { item: 'wing', flight: 'sp_wing', line: 'level5047.sound20', noises: [[whoosh, 0.5]], tipIndex: 2 },
    Silk: { item: 'silk', flight: 'sp_silk', line: 'level5047.sound15', tipIndex: 3 },
    Stewardess: { flight: 'sp_stewardess', speaker: 'girlSay', line: 'level5047.sound8', noises: [[whoosh, 0.5]], hideNodeArr: ['stewardessScope', 'girlNode'], tipIndex: 4 },
    Chair: { flight: 'sp_chair', speaker: 'chairSay', line: 'level5047.sound5', noises: [['~boing', 0.2], [flump, 0.7]], hideNodeArr: ['chairScope', '#yz'], showNodeArr: ['spring'], tipIndex: 5 },
    Bird: { item: 'bird', flight: 'sp_bird', speaker: 'birdSay', line: 'level5047.sound11', noises: [['~rustle', 0, 2]], tipIndex: 6 },
    Sword: { item: 'sword', flight: 'sp_sword', line: 'level5047.sound19', noises: [[whoosh, 0.5]], tipIndex: 7 },
  };
  override actionMax = 8;
  override totalNum = 8;
  /** The stewardess stands right beside the head of the queue. */
  override leastCarry = 50;

  /** Who is still on board; the last is the head of the queue. */
  private queue: Node[] = [];
  private crash: Playing | undefined;

  override startGame() {
    this.orderDrawing();
    this.queue = [...this.nodeOf('waitTeam').children];
    this.giveItemsTo('waitTeamScope');
    this.onceClick('trunk', () => this.openTrunk());
    this.onClick('m-niao', () => this.animate('sulkingParrot', 'animation'));
    this.yieldsToTaps('seat', 'seat', 0, -16);
    this.comesToPassenger('seat', 'Chair');
    this.comesToPassenger('girlNode', 'Stewardess');
    this.onTapOrPull('girlNode', () => this.isDone('Stewardess') || this.speak('girlSay', this.whatIsLeft()));
    // Whoever looks for more in the hold hears of it, too.
    for (const junk of ['trolley', '#m-xinglixiang3'])
      this.onTapOrPull(junk, () => this.offersMore() && this.speak('girlSay', this.whatIsLeft()));
    // It takes the fingers from the queue, but is no shield: there is nothing to wait for.
    this.nodeOf('maskScope').on('touchstart', () => {}, this);
    this.show('maskNode');
    this.after(this.speak('girlSay', 'level5047.sound1'), () => this.hide('maskNode'));
    this.storm();
  }

  /** She offers what she has: the parachute, then her tights, then herself. */
  private whatIsLeft() {
    if (this.isDone('Silk')) return 'level5047.addedLift';
    return this.isDone('Pack') ? 'level5047.addedTights' : 'level5047.sound1';
  }

  private offersMore() {
    return this.isDone('Pack') && !this.isDone('Stewardess') && !this.isDecided;
  }

  private storm() {
    this.forever('rain1', tween().by(0.2, { x: -300, y: -300 }).set({ x: 0, y: 0 }));
    this.forever('cloud', tween().by(2, { x: -750 }).set({ x: 0 }));
    this.forever('gameBody', tween().delay(14.6).by(0.2, { x: -20, y: 20 }).by(0.2, { x: 20 }).by(0.2, { y: -20 }));
    this.playSoundAsync('~rain', true, 0.1);
    this.play(this.thunderclaps());
  }

  private *thunderclaps() {
    for (let volume = 1; this.actionNum < this.actionMax; volume = 0.7) {
      this.playSoundAsync(thunder, false, volume);
      this.nodeOf('lightning').opacity = 255;
      this.fadeTo('lightning', 0, 0.9);
      yield 15;
    }
  }

  // ---------------------------------------------------------------- in the hold

  private openTrunk() {
    this.playSoundAsync('~right');
    this.swap(['trunk', '#m-xinglixiang', '#m-xinglixiang2'], ['#m-xinglixiang3', 'sword']);
  }

  extinguisherMissed(drag: Drag) {
    if (this.droppedOn(drag, 'engine', { x: 90, y: 90 }) && !this.isDone('Stewardess')) this.speak('girlSay', 'level5047.addedFire');
  }

  riceEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'birdScope')) return;
    this.playSoundAsync('~right');
    this.swap(['rice', 'm-niao'], ['bird', 'emptyBowl']);
  }

  // ---------------------------------------------------------------- the striped tights, which she wears over her plain ones

  silkStart = () => this.dressHer(false);
  silkMissed = () => this.dressHer(true);

  private dressHer(isStriped: boolean) {
    this.nodeOf('silk').opacity = isStriped ? 0 : 255;
    for (const her of ['r-konjie', 'sp_stewardess1']) this.skeleton(her).setSkin(isStriped ? 'striped' : 'plain');
  }

  // ---------------------------------------------------------------- the queue

  /** Any passenger can be put into the seat, or into the stewardess's hands. */
  override dragEndEvent(drag: Drag) {
    const passenger = drag.currentTarget;
    if (!this.queue.includes(passenger) || !this.takesActions()) return;
    const zone = this.zoneUnder(drag, ['chairScope', 'stewardessScope']);
    if (!zone) return;
    this.serve(zone === 'chairScope' ? 'Chair' : 'Stewardess', passenger);
    if (zone === 'stewardessScope' && !this.isDone('Silk')) this.tightsFlyOff();
  }

  /** Neither can be carried, but who pulls one of them to the head of the queue means the same as the other way round. */
  private comesToPassenger(thing: string, action: string) {
    const node = this.nodeOf(thing);
    const letGo = (event: Drag) => {
      // She keeps her feet on the ground until her tights are given away: that mistake is the player's own.
      const isDue = !event.isInterrupted && (action === 'Chair' || this.isDone('Silk'));
      if (isDue && this.takesActions() && !this.isDone(action) && this.droppedOn(event, 'waitTeamScope')) this.act(action);
    };
    for (const kind of ['touchend', 'touchcancel']) node.on(kind, letGo, this);
  }

  override act(action: string) {
    this.serve(action, this.queue[this.queue.length - 1]);
  }

  private serve(action: string, passenger: Node) {
    const row = this.actionConfig[action];
    const ahead = this.queue.slice(this.queue.indexOf(passenger) + 1);
    this.queue = this.queue.filter((other) => other !== passenger);
    this.play(this.takeOff(row, passenger));
    for (const [sound, delay, volume] of row.noises ?? []) this.after(delay, () => this.playSoundAsync(sound, false, volume));
    this.actionFinish(action);
    this.play(this.next(ahead));
    // The captain would rather not meet his passengers.
    if (this.actionNum === 1) this.moveBy('captain', 520, 0, 2);
    if (this.actionNum === 7 && !this.isDone('Silk')) this.crash = this.play(this.blowUp());
  }

  private *takeOff({ flight, line, speaker = 'manSay' }: Escape, passenger: Node) {
    const { rides, beside, words } = flights[flight];
    const [figure] = passenger.children;
    figure.parent = this.nodeOf(`${flight}Seat`);
    this.loop(figure, rides);
    this.swap(passenger, flight);
    this.hushAll();
    // The last one joins the fly-past, where there is no room for a bubble.
    if (!this.queue.length) return void this.subtitle(line);
    yield 0.3;
    this.scaleTo(flight, distant, 0.45);
    yield this.moveTo(flight, ...beside, 0.45);
    this.nodeOf(speaker).setPosition(...words);
    this.speak(speaker, line);
  }

  private hushAll() {
    for (const speaker of ['manSay', 'girlSay', 'chairSay', 'birdSay']) this.hush(speaker);
  }

  /** The queue moves up. Those `ahead` of the gap stay where they stand. */
  private *next(ahead: readonly Node[]) {
    this.show('maskNode');
    yield 2;
    this.waitTeamDrag();
    for (const passenger of ahead) {
      const tool = this.drag(passenger);
      tool.initPos = { x: tool.initPos.x - step.x, y: tool.initPos.y - step.y };
      this.moveTo(passenger, tool.initPos.x, tool.initPos.y, 0.5);
    }
    yield this.moveBy('waitTeam', step.x, step.y, 0.5);
    this.hide('maskNode');
  }

  /** There is nowhere left to drag a passenger to. */
  waitTeamDrag() {
    if (this.isDone('Chair') && this.isDone('Stewardess')) this.show('maskScope');
  }

  // ---------------------------------------------------------------- endings

  /** She has taken them along. Whoever looks closely can still pull them off her out there. */
  private tightsFlyOff() {
    this.addErrorTip('level5047.sound10');
    this.after(1.5, () => this.adjustPos('herLegs', 'silk'));
  }

  private *blowUp() {
    const [last] = this.queue;
    const shake = this.nodeOf('gameBody').getComponent(ToolShake);
    shake?.play();
    yield 3;
    this.hushAll();
    this.nodeOf('manSay').setPosition(25, 180);
    this.loop(last.children[0], 'talk');
    yield this.speak('manSay', 'level5047.sound25');

    this.decide();
    this.show(['sp_boom', 'maskNode']);
    this.playSoundAsync('~explosion');
    this.after(0.5, () => this.playSoundAsync('~scream'));
    yield 0.4;
    this.turnTo(last, 720, 1);
    yield this.moveBy(last, -1000, 1000, 1);
    this.gameFail();
    yield 1;
    shake?.stop();
  }

  override secondsToEnding = () => 0;

  /** The plane falls behind, the storm with it, and the eight have the sky to themselves. */
  override allActionsDone() {
    this.crash?.stop();
    this.stopAudioAsync(thunder);
    this.stopAudioAsync('~rain');
    this.gameVictory(3);
    this.calm('gameBody');
    this.moveBy('gameBody', -1150, -300, 1);
    this.fadeTo('rain1', 0, 0.6);
    this.fadeTo('cloud', 0, 0.8);
    this.fadeTo('fairWeather', 255, 0.8);
    for (const [flight, { parade }] of Object.entries(flights)) {
      this.moveTo(flight, ...parade, 0.9);
      this.scaleTo(flight, 0.92, 0.9);
    }
  }
}
