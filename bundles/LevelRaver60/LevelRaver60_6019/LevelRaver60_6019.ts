import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { isSlip } from 'Script/Core/UI/Base/tap';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type Drag, level } from 'Script/Game/Level';
import { DragMode, LevelStepEngine } from 'Script/Game/Level/patterns/LevelStepEngine';
import type { StepConfig, StepDrag } from 'Script/Game/Level/patterns/StepConfig';

interface Lure extends StepConfig {
  /** Whoever falls for it becomes this figure, and does `spName`. */
  figure: string;
  spName: string;
  soundName: string;
  /** Said first, by the lure itself. */
  preSound?: string;
  noise: string;
}

const lure = (dragName: string, more: Omit<Lure, 'levelStep'>, worn?: string[]): Lure => ({
  levelStep: [{ dragName, connector: 'connectors', worn }],
  ...more,
});

/** Grandpa has carried his ten grandsons for thirty years. Each thing in the lane lures the topmost one into a job. */
@level('LevelRaver60_6019')
export class LevelRaver60_6019 extends LevelStepEngine {
  // biome-ignore format: one lure a line
  actionConfig: Lure[] = [
    lure('cunzhe', { figure: 'clerk', spName: 'cunzhe', noise: '~jingle', soundName: 'level6019.sound1', stepIndex: 0 }),
    lure('shouban', { figure: 'collector', spName: 'aixin', noise: '~kiss', soundName: 'level6019.sound2', stepIndex: 1 }),
    lure('shouji', { figure: 'caller', spName: 'shouji', noise: '~charge', soundName: 'level6019.sound3', stepIndex: 8 }),
    lure('dianping', { figure: 'courier', spName: 'dp', noise: '~motorcycle', soundName: 'level6019.sound4', stepIndex: 2, hideNode: ['scooter'] }),
    lure('jiege', { figure: 'jiegeSP', spName: 'jiege3', noise: '~thump', preSound: 'level6019.sound5', soundName: 'level6019.sound6', stepIndex: 3, showNode: ['boss'] }),
    lure('lanqiu', { figure: 'dalanqiuSP', spName: 'animation2', noise: '~spring', soundName: 'level6019.sound7', stepIndex: 4 }, ['heSP.lanqiu']),
    lure('bianshenqi', { figure: 'hero', spName: 'dijia', noise: '~transformation', soundName: 'level6019.sound8', stepIndex: 6 }),
    lure('zhuqingting', { figure: 'flyer', spName: 'zhuqingting', noise: '~helicopter', soundName: 'level6019.sound9', stepIndex: 7 }),
    lure('bianfuxia', { figure: 'bat', spName: 'chaoren', noise: '~whoosh', soundName: 'level6019.sound10', stepIndex: 9 }),
    lure('hulu', { figure: 'lodger', spName: 'huluxi', noise: '~pullOut', preSound: 'level6019.sound11', soundName: 'level6019.sound12', stepIndex: 5 }, ['heSP.hulu']),
  ];
  override totalNum = 10;
  /** The phone's step, while its screen waits for the tap. */
  currentStep: Lure | undefined;

  override startGame() {
    this.orderDrawing();
    this.play(this.locked(this.talk(['laorenSay', 'level6019.sound13'])));
    this.onClick('btnClick', () => this.topUp());
    this.onSlide('#shitou', MovingDir.RIGHT, () => this.lock || this.pushStone(), 50, false);
    this.touchAnswers.addPart(this.nodeOf('#shitou'), this.nodeOf('stone'), { x: 16, y: 0 });
    this.waitsFor(() => !this.lock, '#shitou');
  }

  private pushStone() {
    this.playSoundAsync('~scrape');
    this.swap('#shitou', ['bianfuxia', 'stoneAside']);
  }

  /** The scooter is right beside it. */
  dianpingEnd(drag: Drag) {
    if (!isSlip(drag) && this.checkInRect(drag.location, 'scooter')) this.speak('laorenSay', 'level6019.addedScooter');
  }

  override actionFinishJudge(step: Lure, { dragName }: StepDrag) {
    this.pin(dragName);
    if (step.spName !== 'shouji') return this.npcStatus(step);
    this.currentStep = step;
    this.show('fullScreen');
  }

  private topUp() {
    this.hide('fullScreen');
    this.playSoundAsync('~right');
    if (this.currentStep) this.npcStatus(this.currentStep);
  }

  private npcStatus(step: Lure) {
    const topmost = `npc${this.totalNum - this.num}`;
    this.judgeProgress(step);
    if (this.num === this.totalNum) this.decide(true);
    this.play(this.npcTween(step, topmost));
  }

  private *npcTween(step: Lure, npc: string) {
    const { figure, spName, preSound, soundName } = step;
    const isGourd = spName === 'huluxi';
    yield* this.snatch(step.levelStep[0].dragName, npc);
    if (isGourd) yield* this.specialProcess(npc, preSound);

    const job = this.nodeOf(figure);
    const workplace = job.position;
    this.placeAt(figure, npc);
    job.scale = 1.4;
    this.swap([npc, ...(step.hideNode ?? [])], [figure, ...(step.showNode ?? [])]);
    this.playSoundAsync(step.noise, false, 1, 1.5);
    const seconds = this.animate(figure, spName);
    if (preSound && !isGourd) yield this.subtitle(preSound);
    this.subtitle(soundName);
    yield seconds - 0.6;
    yield this.glide(figure, 0.6, { ...workplace, scaleX: 1, scaleY: 1 });
    this.loop(figure, 'idle');
    if (!isGourd) yield 0.5;

    this.computeSurplusHeight();
    if (this.num < this.totalNum) this.allDragAction(DragMode.Unlock);
    else yield* this.gameWin();
  }

  /** It may have been held out to a brother below him. */
  private *snatch(lure: string, npc: string) {
    const { x, y } = CCUtils.convertNodePos(this.nodeOf(npc), this.bg);
    this.show(lure);
    this.glide(npc, 0.2, { scaleY: 1.25 });
    yield this.moveTo(lure, x, y + 70, 0.45);
    this.hide(lure);
  }

  /** The gourd has a room to let. It comes from outside, past nobody's face. */
  private *specialProcess(npc: string, offer = '') {
    const { x, y } = CCUtils.convertNodePos(this.nodeOf(npc), this.bg);
    const gourd = this.nodeOf('gourdAt');
    gourd.setPosition(x, y);
    gourd.scaleX = x > 0 ? -1 : 1;
    this.show('huluTween');
    this.play(this.rockGourd());
    yield this.subtitle(offer);
    this.hide('huluTween');
  }

  private *rockGourd() {
    yield* this.turnThrough('huluTween', [-90, -105], 0.2, 3);
  }

  /** In the middle of his bunk, and low enough to be clear of the top bar. */
  private placeAt(name: string, npc: string) {
    const { x, y } = CCUtils.convertNodePos(this.nodeOf(npc), this.bg);
    this.nodeOf(name).setPosition(x, Math.min(y, 130));
  }

  /** Every second one leaves a bunk empty: off it goes, and there is less to aim at. */
  private computeSurplusHeight() {
    if (this.num % 2) return;
    const zone = this.nodeOf('connectors');
    zone.width -= 80;
    zone.height -= 60;
    zone.setPosition(0, zone.y + 30);
    this.playSoundAsync('~whoosh');
    this.glide(`bunk${6 - this.num / 2}`, 0.6, { y: 1500, angle: 140, opacity: 0 });
    this.loop('laorenSP', this.num < 6 ? 'strained' : 'hopeful');
  }

  private *gameWin() {
    yield 1;
    yield this.showBlackNode();
    this.swap(['laorenSP', '#guaizhang', '#guaizhang1', 'stoneAside'], '#yeye');
    this.hideBlackNode();
    this.playSoundAsync('~entrance');
    yield this.speak('yeyeSay', 'level6019.sound18');
    this.gameVictory();
  }
}
