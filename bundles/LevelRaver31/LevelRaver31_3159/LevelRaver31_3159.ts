import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { ActionUtils } from 'Script/Core/Utils/ActionUtils';
import { GameData } from 'Script/Game/Data/GameData';
import { type ActionEntry, type Drag, LevelProgressCounter, level } from 'Script/Game/Level';
import { bindTryAgain } from 'Script/Game/Level/patterns/bindTryAgain';
import type { Point } from 'engine';

/** She has washed her hair with hair remover, and her date is on his way. */
@level('LevelRaver31_3159')
export class LevelRaver31_3159 extends LevelProgressCounter {
  /** Nothing holds on her head before the first of these. */
  override actionConfig: Record<string, ActionEntry> = {
    Base: { item: 'furDrag', soundName: 'level3159.sound6', showNodeArr: ['ren.f1', 'womanConnector'], tipIndex: 0 },
    Noodles: { item: '#m13', soundName: 'level3159.sound7', showNodeArr: ['ren.f2', 'bowl'], tipIndex: 1 },
    DogHair: { item: 'dogfur', soundName: 'level3159.sound9', showNodeArr: ['ren.f3'], tipIndex: 2 },
    Aubergine: { item: 'qiezi', soundName: 'level3159.sound11', showNodeArr: ['ren.f4'], tipIndex: 3 },
    Fish: { item: 'fish', soundName: 'level3159.sound15', showNodeArr: ['ren.f9'], tipIndex: 4 },
    Weed: { item: 'shuicao', soundName: 'level3159.sound17', showNodeArr: ['ren.f8'], tipIndex: 5 },
    Mop: { item: 'tuopa', still: 'tuopa0', soundName: 'level3159.sound19', showNodeArr: ['ren.f6'], tipIndex: 6 },
    Pork: { item: 'beef', soundName: 'level3159.sound13', showNodeArr: ['ren.f7'], tipIndex: 7 },
    Willow: { item: 'liutiao', soundName: 'level3159.sound23', showNodeArr: ['ren.f5'], tipIndex: 8 },
    Envelope: { item: 'hongbao', still: 'hongbao0', soundName: 'level3159.sound21', showNodeArr: ['ren.f10'], tipIndex: 9 },
  };
  override totalNum = 10;
  /** The dryer is still to come. */
  override goesOn = true;
  override praise = '';
  /** The dog has been shorn. */
  dogJian = false;
  /** Pushed aside with all its hair, the dog gets into armour. */
  override traps = ['dogTouchNode'];

  override startGame() {
    this.orderDrawing();
    this.lament('level3159.sound1');
    this.giveItemsTo('womanConnector', 'womansay');
    this.onceClick('outDoorClickNode', () => this.uncover('~doorOpen', ['outDoor', 'liutiao'], 'door'));
    this.onceClick('bingxiang1ClickNode', () => this.uncover('~cabinetOpen', ['#m3', 'qiezi']));
    this.onceClick('bingxiang2ClickNode', () => this.uncover('~cabinetOpen', ['#m2', 'beef']));
    this.onSlide('kongtiaoTouchNode', MovingDir.TOP, () => this.uncover('~cabinetOpen', ['#m6', 'fish'], 'kongtiao'));
    this.onTapOrPull('tuftTouchNode', () => this.lament('level3159.added1'));
    this.onceClick('bottles', () => this.isDecided || this.lament('level3159.added2'));
    this.onSlide('dogTouchNode', MovingDir.RIGHT, () => this.play(this.rollDogAside()));
    this.yieldsToTaps('kongtiaoTouchNode', 'kongtiao', 0, 24);
    bindTryAgain(this);
  }

  private uncover(sound: string, show: string[], hide?: string) {
    this.playSoundAsync(sound);
    this.swap(hide ?? [], show);
  }

  private lament(line: string): number {
    return this.sayWith('wail', line);
  }

  /** Every piece delights her. */
  override utter(_speaker: string, line: string): number {
    return this.sayWith('talk', line);
  }

  private sayWith(movement: string, line: string): number {
    const seconds = this.speak('womansay', line);
    this.loop('ren', movement);
    this.unschedule(this.fallSilent);
    this.after(seconds, this.fallSilent);
    return seconds;
  }

  private readonly fallSilent = () => {
    if (!this.isDecided) this.loop('ren', this.speedNum > 0 ? 'hopeful' : 'worried');
  };

  // ---------------------------------------------------------------- her head

  furDragEnd(drag: Drag) {
    if (!this.checkInRect(drag.location, 'womanConnector')) return;
    this.hide('furDrag');
    this.actionFinish('Base');
  }

  /** Whatever comes before the base slides off. */
  override dragEndEvent({ currentTarget, location }: Drag) {
    const isPiece = Object.values(this.actionConfig).some(({ item }) => item === currentTarget.name);
    if (isPiece && !this.isDone('Base') && this.checkInRect(location, 'womanConnector')) this.lament('level3159.sound8');
  }

  override addProgress() {
    this.fillTo('#jindutiao1', 0.5, { fillRange: this.speedNum / this.totalNum });
  }

  override countAction(entry: ActionEntry) {
    super.countAction(entry);
    if (this.speedNum === 9 && !this.dogJian) this.play(this.oneTuftShort());
  }

  *oneTuftShort() {
    this.decide();
    yield 2;
    yield this.lament('level3159.sound27');
    this.gameFail();
  }

  // ---------------------------------------------------------------- scissors, dog and hammer

  jiandaoEnd(drag: Drag) {
    if (this.droppedOn(drag, 'renConnector')) this.play(this.cutArmpit());
    else if (this.droppedOn(drag, 'dogConnector')) this.play(this.shearDog());
  }

  *cutArmpit() {
    const { x, y } = this.nodeOf('renConnector');
    this.hide(['renConnector', 'tuftTouchNode']);
    yield this.snip('jiandao', { x: x + 70, y });
    this.hideSlots('ren', ['r3', 'r31']);
    yield* this.fallOff('furDrag', { x, y });
  }

  *shearDog() {
    const { position } = this.nodeOf('dogConnector');
    this.hide('dogConnector');
    this.dogJian = true;
    this.traps = [];
    this.yieldsToTaps('dogTouchNode', '#m15', 24, 0);
    yield this.snip('jiandao', position);
    this.playSoundAsync('~puppy');
    this.swap('poodle', ['shornPoodle', 'bareEars', 'boxers']);
    yield* this.fallOff('dogfur', position);
  }

  private *fallOff(hair: string, from: Point) {
    const home = this.nodeOf(hair).position;
    this.show(hair);
    this.nodeOf(hair).setPosition(from);
    this.moveTo(hair, home.x, home.y, 0.5);
    yield* this.sendHome('jiandao');
    this.unpin(hair, home);
  }

  *rollDogAside() {
    if (!this.dogJian) this.stepTipsError();
    this.hide(['dogConnector', 'dogTouchNode']);
    this.playSoundAsync('~whoosh');
    yield this.moveBy('#m15', 200, 0, 0.5);
    this.show('dibanConnector');
    if (this.dogJian) return;
    this.show(['armour', 'again']);
    this.playSoundAsync('~boing');
  }

  chuiziEnd(drag: Drag) {
    if (this.droppedOn(drag, 'dibanConnector')) this.play(this.breakTile());
    else if (this.dogJian && this.isShown('dogTouchNode') && this.checkInRect(drag.location, 'dibanConnector'))
      this.showWay('dogTouchNode', drag);
  }

  /** The tool is no use yet: what is in its way shows how it moves. */
  private showWay(area: string, drag: Drag) {
    this.playSoundAsync('~tap');
    this.fallsShort(this.nodeOf(area), drag);
  }

  *breakTile() {
    const home = this.drag('chuizi').initPos;
    const tile = this.nodeOf('#m10');
    this.pin('chuizi');
    this.moveTo('chuizi', tile.x + 100, tile.y - 20, 0.2);
    ActionUtils.hummerAnimation(this.nodeOf('hammer'), -50, 50, 0, () => {}, 1, false);
    yield 0.6;
    this.swap(['#m10', 'dibanConnector'], ['dibanlie', 'hongbao0', 'hongbao']);
    this.moveTo('chuizi', home.x, home.y, 0.5);
  }

  // ---------------------------------------------------------------- the dryer

  override secondsToEnding() {
    return 3;
  }

  override allActionsDone() {
    this.play(this.askForDryer());
  }

  /** Again and again, until somebody does it. */
  private *askForDryer() {
    do yield this.sayWith(this.isDecided ? 'zhuan' : 'talk', 'level3159.sound28') + 6;
    while (!this.isDecided);
  }

  m14End(drag: Drag) {
    if (this.speedNum >= this.totalNum && this.droppedOn(drag, 'womanConnector')) this.play(this.blowDry());
    else if (this.isShown('kongtiao') && this.droppedOn(drag, 'kongtiaoTouchNode')) this.showWay('kongtiaoTouchNode', drag);
  }

  *blowDry() {
    this.decide(true);
    GameData.pushStepTips(10);
    this.hush('womansay');
    this.swap('#m14', ['blowing', 'ren.m15']);
    this.loop('ren', 'zhuan');
    this.playSoundAsync('~vacuum', true, 1, 2);
    yield 1.5;
    this.show('steam');
    yield this.fadeTo('ren', 0, 0.5);

    this.nodeOf('#womanEnd').opacity = 0;
    this.swap(['ren', 'blowing'], '#womanEnd');
    this.playSoundAsync('~doorbell');
    yield 0.5;
    this.show(['date', 'hearts']);
    this.fadeTo('steam', 0, 0.5);
    this.fadeTo('romance', 255, 0.5);
    yield this.fadeTo('#womanEnd', 255, 0.5);
    yield this.speak('womansay', 'level3159.sound26');
    this.gameVictory();
  }
}
