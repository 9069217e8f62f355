import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { type Drag, LevelProgressCounter, level } from 'Script/Game/Level';
import type { Story } from 'engine';

const line = (n: number) => `level6007.sound${n}`;
const needsFoam = 'level6007.added1';
const handItOver = 'level6007.added2';

/** A kung fu master goes out cleaning, and has met her match: a flat whose owner is somewhere under the dust. */
@level('LevelRaver60_6007')
export class LevelRaver60_6007 extends LevelProgressCounter {
  override traps = ['fruit1', 'fruit2', 'fruit3'];
  override progressNumAll = 8;
  /** Her head is before the sink, and the spray stands before the window. */
  override leastCarry = 50;
  override subtitleSpeakers = [{ figures: ['master'], lines: [...[1, 6, 8, 11, 12, 13].map(line), needsFoam, handItOver] }];

  /** The apron is on. */
  firstTweenOk = false;
  /** The window is sprayed, and there is foam in the sink too. */
  task3_1 = false;
  /** The dishes are still to be done. */
  firstClean = true;
  rubbishNum = 0;
  fruitNum = 0;
  /** She is so fast that an afterimage finishes one chore while she is at the next. */
  private readonly atWork = new Set<string>();

  get startMopping() {
    return this.speedNum >= 7;
  }

  override startGame() {
    this.orderDrawing();
    this.subtitle(line(1));
    this.onSlide('door', MovingDir.LEFT, () => this.open({ hide: ['#men1', 'door'], show: ['#men2', 'tuoba'] }));
  }

  /** Counts a chore; answers with the length of its line. */
  addProgressNum(tipIndex: number, sound: number): number {
    this.addSpeedNum(1, tipIndex, line(sound));
    return this.getDuration(line(sound));
  }

  // ---------------------------------------------------------------- the apron comes first

  weiqunEnd(drag: Drag) {
    if (!this.droppedOn(drag, 'woman')) return;
    this.swap('weiqun', 'master.buc');
    this.firstTweenOk = true;
    this.addProgressNum(0, 11);
  }

  /** Without her apron she says so. */
  private isWilling(): boolean {
    if (!this.firstTweenOk) this.beforeAll();
    return this.firstTweenOk && !this.isDecided;
  }

  beforeAll() {
    this.subtitle(line(13));
  }

  /** While she is away at a chore she takes things there, and at her empty place too. */
  private givenToHer(drag: Drag): boolean {
    if (this.isShown('woman')) return this.droppedOn(drag, 'woman');
    return this.checkInRect(drag.location, 'woman') || !!this.zoneUnder(drag, ['cch', 'xw', 'scj']);
  }

  /** Whoever goes at the dirt with her tools is told whose job that is. */
  private isHandedOver(drag: Drag): boolean {
    const hers = this.givenToHer(drag);
    if (!hers) this.refuse(handItOver);
    return hers;
  }

  private refuse(reason: string) {
    this.playSoundAsync('~wrong');
    this.subtitle(reason);
  }

  /** She is back in her place when the last of her moves is over. */
  private *away(figure: string, move: Story): Story {
    for (const afterimage of this.atWork) this.fadeTo(afterimage, 110, 0.2);
    this.atWork.add(figure);
    this.swap('woman', figure);
    yield* move;
    this.hide(figure);
    this.atWork.delete(figure);
    if (!this.atWork.size && !this.isDecided) this.show('woman');
  }

  private leap(figure: string, x: number, y: number, scaleX: 1 | -1): number {
    this.nodeOf(figure).scaleX = scaleX;
    return this.moveTo(figure, x, y, 0.15);
  }

  // ---------------------------------------------------------------- rubbish, and what isn't

  rubbish1End = (drag: Drag) => this.rubbishAddNum(drag);
  rubbish2End = (drag: Drag) => this.rubbishAddNum(drag);
  rubbish3End = (drag: Drag) => this.rubbishAddNum(drag);

  rubbishAddNum(drag: Drag) {
    if (!this.isWilling() || !this.droppedOn(drag, 'dustbin')) return;
    this.swap(drag.currentTarget, ['#ljt3', '#ljt4', '#ljt5'][this.rubbishNum++]);
    if (this.rubbishNum === 3) this.addProgressNum(1, 12);
    else this.playSoundAsync('~right');
  }

  fruit1End = (drag: Drag) => this.fruitDropped(drag, '#sg1');
  fruit2End = (drag: Drag) => this.fruitDropped(drag, '#sg2');
  fruit3End = (drag: Drag) => this.fruitDropped(drag, '#sg3');

  private fruitDropped(drag: Drag, served: string) {
    const zone = this.isWilling() && this.zoneUnder(drag, ['#pzi', 'dustbin']);
    if (!zone) return;
    this.hide(drag.currentTarget);
    if (zone === 'dustbin') this.play(this.womanError());
    else this.fruitAddNum(served);
  }

  fruitAddNum(served: string) {
    this.show(served);
    if (++this.fruitNum === 3) this.addProgressNum(3, 6);
    else this.playSoundAsync('~right');
  }

  /** For this the owner gets up. */
  *womanError() {
    this.decide();
    this.showMask();
    this.playSoundAsync('~wrong');
    this.swap(['woman', 'moves', '#zc1', 'fruit1'], ['woman2', 'gzAngle', 'gj']);
    this.toAndFro('sweat', { scale: 1.2 }, { scale: 0.8 }, 0.5);
    yield this.subtitle(line(5));
    this.gameFail();
  }

  // ---------------------------------------------------------------- window and sink

  cleanwindowstoolEnd(drag: Drag) {
    if (!this.isWilling()) return;
    if (this.droppedOn(drag, '#chuangh3')) this.play(this.away('qjj', this.spray()));
    else if (this.givenToHer(drag)) this.refuse(needsFoam);
  }

  private *spray() {
    this.task3_1 = true;
    this.hide('cleanwindowstool');
    this.playSoundAsync('~spray', true, 1, 1.2);
    const letTouch = ShieldingLayer.show();
    yield 0.5;
    this.leap('qjj', 310, -155, -1);
    yield 0.7;
    this.show(['#pmo1', '#pmo2']);
    letTouch();
  }

  clothEnd(drag: Drag) {
    if (!this.isWilling()) return;
    if (!this.task3_1) this.refuse(needsFoam);
    else if (this.isHandedOver(drag)) this.play(this.away('cch', this.wipeWindow()));
  }

  private *wipeWindow() {
    this.hide('cloth');
    yield this.addProgressNum(2, 7);
    this.swap(['#pmo1', 'gloom'], ['#chuangh1', '#chuangh2', 'sunlight']);
  }

  womanEnd(drag: Drag) {
    if (!this.isWilling()) return;
    const isAtSink = this.droppedOn(drag, '#sst');
    if (!this.task3_1) {
      this.playSoundAsync('~wrong');
      if (isAtSink) this.subtitle(needsFoam);
    } else if (isAtSink) this.startWashingUp();
  }

  /** The dishes may come to her, as she to them. */
  wan1End(drag: Drag) {
    if (!this.isWilling() || !(this.givenToHer(drag) || this.droppedOn(drag, '#sst'))) return;
    if (this.task3_1) this.startWashingUp();
    else this.refuse(needsFoam);
  }

  private startWashingUp() {
    if (this.firstClean) this.play(this.away('xw', this.washUp()));
  }

  private *washUp() {
    this.firstClean = false;
    this.playSoundAsync('~dishes');
    yield this.addProgressNum(5, 3) + 1.5;
    this.swap(['#wan1', '#pmo2'], '#wan2');
  }

  // ---------------------------------------------------------------- those who live here

  jmcleantoolEnd(drag: Drag) {
    if (this.isWilling() && this.isHandedOver(drag)) this.play(this.away('jmdz', this.dust()));
  }

  private *dust() {
    this.hide('jmcleantool');
    this.addProgressNum(4, 4);
    this.fadeTo('dustyWall', 0, 2);
    const letTouch = ShieldingLayer.show();
    yield 0.5;
    this.leap('jmdz', 110, -266, 1);
    yield 0.5;
    this.leap('jmdz', 290, -266, -1);
    yield 1;
    this.swap(['#shaf2', 'dustHeap'], ['#shaf1', 'owner']);
    letTouch();
  }

  killbugEnd(drag: Drag) {
    if (this.isWilling() && this.isHandedOver(drag)) this.play(this.away('scj', this.evict()));
  }

  private *evict() {
    this.hide('killbug');
    this.playSoundAsync('~spray');
    this.shiver('lodger');
    yield this.addProgressNum(6, 2);
    this.swap('#zl', 'evicted');
    this.after(this.moveBy('evicted', 600, 0, 3), () => this.hide('evicted'));
  }

  // ---------------------------------------------------------------- the finishing move

  tuobaEnd(drag: Drag) {
    if (!this.isWilling()) return;
    if (!this.startMopping) this.subtitle(line(8));
    else if (this.isHandedOver(drag)) this.play(this.away('td', this.mop()));
  }

  private *mop() {
    this.hide('tuoba');
    this.addProgressNum(7, 10);
    this.fadeTo('#db1', 0, 4.5);
    const letTouch = ShieldingLayer.show();
    yield this.moveBy('td', -110, 0, 1.5);
    yield this.leap('td', -280, -190, 1);
    yield this.moveBy('td', 190, -30, 1.35);
    yield this.leap('td', 58, -430, -1);
    yield this.moveBy('td', -130, 30, 1.35);
    letTouch();
    this.play(this.shine());
  }

  private *shine() {
    this.swap(['#db1', 'moves'], ['floor', 'ch']);
    this.playSoundAsync('~sparkle');
    this.loop('owner', 'cheer');
    yield this.subtitle(line(9));
    this.gameVictory();
  }

  /** The mop's own story ends the level. */
  override allActionsDone() {}
}
