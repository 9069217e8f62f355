import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, level } from 'Script/Game/Level';
import { type DragMode, LevelStepEngine } from 'Script/Game/Level/patterns/LevelStepEngine';
import type { StepConfig } from 'Script/Game/Level/patterns/StepConfig';
import { type Load, loads } from './steps';

const goal = 100;
const moveDownDistanceStandard = 50;
const speakers = ['womenSay', 'dayeSay', 'dayeGlad'];

/** Granny hangs from a pine by one hand, with two people on her. What they shed goes to the octopus below. */
@level('LevelRaver60_6035')
export class LevelRaver60_6035 extends LevelStepEngine {
  actionConfig = loads(() => this.play(this.fall()));
  override num = 1300;
  override totalNum = 1300;
  override traps = ['yaodai'];
  override subtitleSpeakers = [{ figures: ['damaSP'], lines: ['level6035.sound24', 'level6035.sound31', 'level6035.addedDiet'] }];
  /** What has been far enough down in this stroke; it may come up again. */
  private pulled = new Set<string>();

  override startGame() {
    GameData.pushStepTips(0);
    this.orderDrawing();
    this.addProgressNumNode(this.num);
    this.initBtnClick();
  }

  protected override initAnswers() {
    super.initAnswers();
    this.waitsFor(() => !this.lock, 'clickHair', 'kutuiClick', 'koudai');
  }

  /** A new line takes the last one away. */
  override utter(speaker: string, line: string) {
    this.hide('subtitle');
    for (const other of speakers) this.hush(other);
    return super.utter(speaker, line);
  }

  // ---------------------------------------------------------------- what is hidden

  private initBtnClick() {
    this.onTapOrPull('clickHair', () => this.lock || this.play(this.locked(this.boast())));
    this.onTapOrPull('kutuiClick', () => this.lock || this.play(this.locked(this.rollUpTrousers())));
    this.onSlide('koudai', MovingDir.ALL, () => this.lock || this.pickPocket(), 50, false);
    this.touchAnswers.addPart(this.nodeOf('koudai'), this.nodeOf('paperCorner'), { x: 0, y: 16 });
    this.onTapOrPull('qiantiao', () => this.lock || this.finishByTap('qiantiao'));
  }

  private *boast() {
    this.swap('clickHair', 'fengshanMove');
    yield this.utter('dayeGlad', 'level6035.sound30');
    this.swap('fengshanMove', 'fengshan');
  }

  private *rollUpTrousers() {
    this.swap(['kutuiClick', 'damaSP.bulge'], ['damaSP.jrt', 'damaSP.gling', 'gangling']);
    yield this.utter('subtitle', 'level6035.sound31');
  }

  private pickPocket() {
    this.playSoundAsync('~right');
    this.swap('koudai', 'qiantiao');
  }

  // ---------------------------------------------------------------- pulling

  /** Granny has her weight in mind. */
  hongshuEnd(drag: Drag) {
    if (this.droppedOn(drag, 'grannysMouth')) this.utter('subtitle', 'level6035.addedDiet');
  }

  override dragMoveEvent(drag: Drag) {
    super.dragMoveEvent(drag);
    const { location, startLocation, currentTarget } = drag;
    if (startLocation.y - location.y >= moveDownDistanceStandard || location.y < 0) this.pulled.add(currentTarget.name);
  }

  override dragEndEvent(drag: Drag) {
    super.dragEndEvent(drag);
    this.pulled.delete(drag.currentTarget.name);
  }

  override allDragAction(mode: DragMode) {
    super.allDragAction(mode);
    this.pulled.clear();
  }

  override levelCheckInRect(part: Load, drag: Drag) {
    if (part.isPublic) return this.pulled.has(part.dragName);
    // The fan stands beside his wig: who switches it on means the same as who brings it to him.
    return super.levelCheckInRect(part, drag) || (part.dragName === 'fengshan' && isSlip(drag));
  }

  protected override praise(part: Load) {
    if (part.dragName !== 'yaodai') super.praise(part);
  }

  /** Every stocking counts, not only the last. */
  override judgeProgress(step: StepConfig) {
    if (step.levelStep.some(({ finish }) => !finish)) this.addNumAndcheckProgress();
    else super.judgeProgress(step);
  }

  override addNumAndcheckProgress() {
    this.num -= 100;
    this.addProgressNumNode(this.num);
    this.fillTo('#jdt', 0.5, { fillRange: this.num / this.totalNum });
    if (this.num <= goal) this.decide(true);
    if (this.num === 700) this.loop('damaSP', 'easy');
  }

  override needPreHideOrShowNode(_step: StepConfig, { dragName }: Load) {
    if (dragName === 'yaodai') this.decide();
    else if (dragName === 'hongshu') this.after(0.8, () => this.show('jet'));
    else this.play(this.dropToOctopus(dragName === 'fengshan' ? 'wig' : dragName));
  }

  private *dropToOctopus(thing: string) {
    if (!['wig', 'qiantiao'].includes(thing)) this.pin(thing);
    this.show(thing);
    const { x } = this.nodeOf(thing);
    yield this.glide(thing, 0.7, { x: x * 0.6, y: -520, angle: 300 });
    this.swap(thing, `octopus.${thing}`);
    if (thing === 'gangling') this.hide('octopus.fork');
    if (thing === 'qiantiao') this.hide('octopus.spoon');
    if (this.num <= 700) this.loop('octopus', 'pleased');
  }

  // ---------------------------------------------------------------- the two ends

  override dragSuccessStatus(step: StepConfig) {
    if (step.stepIndex === -1) this.gameFail(0);
    else if (this.num <= goal) this.play(this.levelWin());
    else super.dragSuccessStatus(step);
  }

  private *fall() {
    this.hide(['koudai', 'qiantiao']);
    yield 1;
    this.hush('dayeSay');
    this.moveBy('daye', 0, -600, 1);
    yield this.turnTo('daye', 1800, 1);
    this.playSoundAsync('~splash');
    this.swap('daye', 'caught');
  }

  private *levelWin() {
    while (speakers.some((name) => this.speaker(name).sayFrame?.active) || this.isShown('subtitle')) yield 0.1;
    this.show('damaSP.qi');
    this.playSoundAsync('~spring');
    this.moveBy('hanging', 0, 1200, 0.6);
    this.hide('fanAtWork');
    yield this.moveBy('cliff', 0, -760, 0.6);
    this.swap('hanging', 'saved');
    this.playSoundAsync('~entrance');
    this.nodeOf('subtitle').y = 400;
    yield this.subtitle('level6035.sound33');
    this.gameVictory(0);
  }
}
