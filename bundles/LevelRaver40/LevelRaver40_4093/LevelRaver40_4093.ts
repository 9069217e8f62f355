import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { lifted } from 'Script/Core/Tool/ToolTouch';
import { type Drag, level } from 'Script/Game/Level';
import { LevelUseMoney1, type LevelUseMoney1Connectors } from 'Script/Game/Level/money/LevelUseMoney1';
import { paidFrom } from 'Script/Game/Level/money/paidFrom';
import { thingAt } from 'Script/Game/Tool/drawn';

const she = (line: number) => ({ sayNode: 'girlAll', soundName: `level4093.sound${line}` });

/** Banging, looking about, grabbing, caught. */
const family = [
  ['mumDoorSpine', 'brotherDoorSpine'],
  ['mumEyeSpine', 'brotherEyeSpine'],
  ['mumNode_1', 'brotherNode_1'],
  ['mumNode_2', 'brotherNode_2'],
];

/** What they say when just this is left for them. */
const spoils = [
  { left: ['cabinetConnector', 'girlConnector_2'], line: 'level4093.say5', speaker: 'brotherAll' },
  { left: ['cabinetConnector'], line: 'level4093.say6', speaker: 'mumAll' },
  { left: ['girlConnector_2'], line: 'level4093.say7', speaker: 'brotherAll' },
  // Every thing is in a bag, and only the room itself gives her away.
  { left: ['bgConnector', 'girlConnector_2'], line: 'level4093.added3', speaker: 'brotherAll' },
  { left: ['bgConnector'], line: 'level4093.added3', speaker: 'brotherAll' },
];

/** Mother and brother have heard that she is doing well. She has twelve bin bags in which to be poor. */
@level('LevelRaver40_4093')
export class LevelRaver40_4093 extends LevelUseMoney1 {
  override moneyArr = ['moneyOneTouchNode'];
  override connectors = paidFrom('moneyOneTouchNode', [
    { name: 'tableConnector', hideNodes: ['#a8', '#a8-1'], showNodes: ['#a9', '#a9-1'], ...she(1), answerIndex: 6 },
    { name: 'girlConnector', hideNodes: ['girlNode'], showNodes: ['girlSpine'], ...she(2), answerIndex: 2 },
    { name: 'girlConnector_2', hideNodes: ['girlAll'], showNodes: ['sackAll'], ...she(3), sayNode: 'bestieAll', answerIndex: 9 },
    { name: 'sofaConnector', hideNodes: ['#a4'], showNodes: ['#a4-1'], ...she(4), answerIndex: 7 },
    { name: 'bagConnector', hideNodes: ['bagNode'], showNodes: ['baggedBag'], ...she(5), answerIndex: 1 },
    { name: 'cabinetConnector', hideNodes: ['#fcz'], showNodes: ['baggedDeeds'], ...she(6), answerIndex: 8 },
    { name: 'tvConnector', hideNodes: ['#a5', '#a6-dianshi'], showNodes: ['#a5-1'], ...she(7), answerIndex: 3 },
    { name: 'lampConnector', hideNodes: ['#a7-1'], showNodes: ['#a7'], ...she(8), answerIndex: 5 },
    { name: 'photoConnector', hideNodes: ['photo'], showNodes: ['baggedPhoto'], ...she(9) },
    { name: 'wcConnector', hideNodes: ['#m1-mt'], showNodes: ['wcSpine'], ...she(10), answerIndex: 4 },
    { name: 'bgConnector', hideNodes: ['#m1', 'wcDoor_1'], showNodes: ['#m2', 'wcDoor_2'], ...she(11), answerIndex: 0 },
    { name: 'doorConnector', hideNodes: ['#a13-men2'], showNodes: ['#a12-men1'], ...she(12), answerIndex: 10 },
  ]);
  /** What is not in a bag yet. */
  connectorAll = this.connectors.map(({ name }) => name);

  override startGame() {
    this.orderDrawing();
    this.schedule(this.playZaMen, 1.2);
    this.play(this.visit());
    this.play(this.shakeDoor());
    this.onTapOrPull('baggedPhoto', () => this.speak('girlAll', 'level4093.added4'));
    this.bg.on(lifted, this.pulled, this);
    this.onSlide('wcTouch', MovingDir.RIGHT, () => this.open({ hide: ['#csm', '#csm2'], show: ['#csm1', '#csm3', 'wcConnector'] }));
    this.onSlide('cabinetTouch', MovingDir.DOWN, () => {
      this.playSoundAsync('~cabinetOpen');
      this.show(['cabinetOpenNode', 'cabinetConnector']);
    });
  }

  playZaMen = () => this.playSoundAsync('~pound', false, 0.5);

  *visit() {
    this.showMask();
    yield* this.talk(['mumAll', 'level4093.say3'], ['brotherAll', 'level4093.say2']);
    this.speak('girlAll', 'level4093.say1');
    this.hideMask();
  }

  *shakeDoor() {
    while (this.isShown('#a13-men2')) {
      for (const scale of [1.05, 1, 1.05, 1]) yield this.scaleTo('#a13-men2', scale, 0.1);
      yield 1.6;
    }
  }

  // ---------------------------------------------------------------- into the bags

  /** Who pulls a thing to the bags means the same as with a bag pulled to the thing. */
  pulled = (event: Drag) => {
    const { location, startLocation } = event;
    const isSpent = this.moneyIndexArr[0] < 0;
    if (isSpent || this.swiped.has(startLocation) || !this.checkInRect(location, 'moneyOneTouchNode')) return;
    const bagged = { ...event, location: startLocation, startLocation: location };
    // A thing that is done with doesn't stand for the wall behind it.
    const isRoom = this.rowUnder(this.connectors, bagged)?.name === 'bgConnector';
    if (!isRoom || !thingAt(this.bg, startLocation)) this.touchEnd(bagged, 0, 'moneyOneTouchNode');
  };

  /** The room is all but the landing, the drawer and the friend. */
  override droppedOn(drag: Drag, zone: string): boolean {
    const isElsewhere = ['landing', 'cabinetTouch'].some((other) => this.checkInRect(drag.location, other)) || this.isOnFriend(drag);
    if (this.isDecided || (zone === 'bgConnector' && isElsewhere)) return false;
    return super.droppedOn(drag, zone);
  }

  isOnFriend({ location }: Drag): boolean {
    return this.isShown('bestieAll') && this.checkInRect(location, 'friend');
  }

  override touchEnd(drag: Drag, k: number, stack: string) {
    if (this.isOnFriend(drag) && !this.isDecided) this.speak('bestieAll', `level4093.${this.isShown('girlAll') ? 'added5' : 'added7'}`);
    const isShut = !this.isShown('cabinetOpenNode');
    if (isShut && this.droppedOn(drag, 'cabinetTouch')) this.speak(this.isShown('girlAll') ? 'girlAll' : 'sackAll', 'level4093.added1');
    super.touchEnd(drag, k, stack);
  }

  photoEnd(drag: Drag) {
    if (!this.isShown('photo')) return;
    if (!this.droppedOn(drag, 'girlAll')) return void this.speak('girlAll', 'level4093.added2');
    this.swap(['photo', 'photoConnector'], ['girlConnector_2', 'bestieAll']);
    this.speak('bestieAll', 'level4093.say4');
  }

  /** She goes on talking from inside her sack. */
  girlConnector_2End() {
    for (const line of this.connectors.flatMap(({ handle }) => Object.values(handle)))
      if (line.sayNode === 'girlAll') line.sayNode = 'sackAll';
  }

  override beforeAddAndCheck({ name }: LevelUseMoney1Connectors) {
    this.connectorAll = this.connectorAll.filter((other) => other !== name);
    if (name === 'lampConnector') this.play(this.swingLamp());
    if (name === 'photoConnector') this.stepTipsError();
    if (name !== 'doorConnector') return;
    this.decide(this.isConnectorExist(['photoConnector']));
    this.showMask();
  }

  *swingLamp() {
    for (let swing = 0; swing < 2; swing++) {
      yield this.turnTo('#a7', -5, 0.2);
      yield this.turnTo('#a7', 10, 0.4);
      yield this.turnTo('#a7', 0, 0.2);
    }
  }

  override afterAddAndCheck({ name }: LevelUseMoney1Connectors) {
    if (name === 'doorConnector') this.play(this.breakIn());
    if (name === 'photoConnector') this.play(this.addWhenQuiet('girlAll', 'level4093.added4'));
    // The first bag has only dressed her.
    if (name === 'girlConnector' && this.isShown('bestieAll')) this.play(this.addWhenQuiet('bestieAll', 'level4093.added6'));
  }

  *addWhenQuiet(speaker: string, line: string) {
    while (this.isTalking) yield 0.1;
    if (!this.isDecided && this.isShown('girlAll')) this.speak(speaker, line);
  }

  override gameMoneyEnd() {}

  // ---------------------------------------------------------------- the visit

  *breakIn() {
    this.unschedule(this.playZaMen);
    this.playSoundAsync('~wallSmash');
    this.glide('doorNode', 1, { x: 244.5, y: -486, angle: 720, scale: 0 });
    this.glide('#m4-qiang', 1, { x: -557, y: 401.5, angle: 720, scale: 0 });
    this.show('#r1-zhuantou');
    this.mumState(1);
    this.playSoundAsync('~scan');
    yield 2;
    this.mumState(2);
    if (this.isWon) return yield* this.gameVictoryWait();
    // A photo that she has taken down is no longer there for them.
    if (this.isShown('bestieAll')) this.connectorAll = this.connectorAll.filter((name) => name !== 'photoConnector');
    const { line = 'level4093.say8', speaker = 'mumAll' } = spoils.find(({ left }) => this.isConnectorExist(left)) ?? {};
    this.gameFailWait(line, speaker);
  }

  isConnectorExist(names: string[]): boolean {
    return names.length === this.connectorAll.length && names.every((name) => this.connectorAll.includes(name));
  }

  mumState(state = 0) {
    this.swap(family.flat(), family[state]);
    if (state === 2) this.nodeOf('brotherAll').setPosition(-175, -120);
    if (state === 3) this.nodeOf('mumAll').setPosition(-203, -140);
  }

  gameFailWait(line: string, speaker: string) {
    this.gameFail(this.speak(speaker, line) + 0.5);
  }

  *gameVictoryWait() {
    this.swap('bestieNode_1', 'bestieNode_2');
    this.loop(family[2], 'baffled');
    yield this.speak('bestieAll', 'level4093.say9');
    this.playSoundAsync('~siren');
    this.swap('sack', ['policeAll', 'beacons', 'peeping']);
    this.flap(['red', 'blue'], 0.4);
    this.mumState(3);
    this.gameVictory(1);
  }
}
