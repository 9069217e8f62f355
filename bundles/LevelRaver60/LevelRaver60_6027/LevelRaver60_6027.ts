import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { GameData } from 'Script/Game/Data/GameData';
import { type Drag, level } from 'Script/Game/Level';
import { LevelStepEngine } from 'Script/Game/Level/patterns/LevelStepEngine';
import type { StepConfig, StepDrag } from 'Script/Game/Level/patterns/StepConfig';
import { chores, wrench } from './steps';

/** He needs her loo, and it has turned into a swamp. His key must come last. */
@level('LevelRaver60_6027')
export class LevelRaver60_6027 extends LevelStepEngine {
  actionConfig = chores(() => this.play(this.needSpecialProgress()));
  override totalNum = 13;
  override traps = ['yaoshi'];
  override stepSpeaker = 'girlSay';
  override figuresComeAndGo = true;

  override startGame() {
    this.orderDrawing();
    this.play(this.knock());
    this.play(this.stink());
    this.play(this.locked(this.prologue()));
    this.initBtnClick();
  }

  private *prologue() {
    yield this.speak('nanSay', 'level6027.sound31');
    this.hush('nanSay');
    yield this.speak('girlSay', 'level6027.sound30');
  }

  private *knock() {
    for (let i = 0; i < 6 && !this.isShown('#men2'); i++) {
      this.playSoundAsync('~knock');
      yield 1.2;
    }
  }

  private *stink() {
    while (this.isShown('#qit')) {
      this.nodeOf('#qit').setPosition(-280, -142);
      yield this.glide('#qit', 0.5, { opacity: 255, y: -115 });
      yield this.fadeTo('#qit', 0, 0.5);
    }
  }

  // ---------------------------------------------------------------- taps and the swipe

  private initBtnClick() {
    const unlocked = (deed: () => void) => () => this.lock || deed();
    const slideOpen = () => this.open({ show: ['chuanglian', 'mabu', 'mabu2', '#gmen2'], hide: '#guim' });
    const excuseFrog = () => void this.speak('girlSay', 'level6027.addedFrog');
    const taps = {
      frog: excuseFrog,
      movedFrog: excuseFrog,
      xianClick: () => this.play(this.locked(this.startFan())),
      '#xmen': () => this.open({ show: ['banshou', 'dengpao', 'xiaomen'], hide: '#xmen' }),
      koudai: () => this.reachIntoPocket(),
      xs: () => this.finishByTap('xs'),
    };
    for (const [name, deed] of Object.entries(taps)) this.onTapOrPull(name, unlocked(deed));
    this.onSlide('#guim', MovingDir.LEFT, unlocked(slideOpen), 50, false);
    this.waitsFor(() => !this.lock, '#guim', ...Object.keys(taps));
  }

  private *startFan() {
    this.playSoundAsync('~right');
    this.swap(['#xian1', 'xianClick'], '#xian2');
    this.keepTurning('#paif2', 1.2);
    this.playSoundAsync('~vacuum');
    GameData.pushStepTips(3);
    this.addNumAndcheckProgress();
    yield this.speak('girlSay', 'level6027.sound33');
  }

  /** The perfume comes when only it and the key are left. */
  private reachIntoPocket() {
    if (this.num !== 11) return void this.speak('girlSay', 'level6027.addedPerfume');
    this.playSoundAsync('~right');
    this.swap(['koudai', 'herself.atomiser'], 'xs');
    this.speak('girlSay', 'level6027.addedSpray');
  }

  // ---------------------------------------------------------------- chores

  override needFinishPreConditionTips(index: number) {
    this.speak('girlSay', index === wrench ? 'level6027.sound37' : 'level6027.sound40');
  }

  /** The tap runs again, but the can is still empty. */
  shEnd(drag: Drag) {
    const [, part] = this.findActionConfigStep('sh');
    const isTapMended = this.actionConfig[wrench].levelStep[0].finish;
    if (isTapMended && part?.connector === 'connector9-1' && this.droppedOn(drag, 'connector9-2')) {
      this.speak('girlSay', 'level6027.addedEmpty');
    }
  }

  /** Where she is seen at work she can't stand about as well. */
  override needPreHideOrShowNode(_step: StepConfig, { dragName, spMsg }: StepDrag) {
    if (dragName === 'lj') this.play(this.shakeBin());
    if (dragName === 'yaoshi') return this.decide();
    if (!spMsg || spMsg[0].animationName === 'jieshui') return;
    this.hush('girlSay');
    this.hide('girl');
  }

  private *shakeBin() {
    yield* this.turnThrough('ljtong', [-4, 4], 0.08, 6);
    this.turnTo('ljtong', 0, 0.08);
  }

  /** The vacuum cleaner takes her round the room. */
  private *needSpecialProgress() {
    const cleaner = this.nodeOf('dasaoSP');
    yield 0.8;
    cleaner.scaleX = -1;
    cleaner.setPosition(-83, -288);
    yield 0.8;
    cleaner.setPosition(-80, -454);
  }

  /** His key deserves it only as the last of all. */
  protected override praise(part: StepDrag) {
    if (!this.traps.includes(part.dragName)) super.praise(part);
  }

  /** The swamp gives way to the room, slowly at first. */
  override addNumAndcheckProgress() {
    super.addNumAndcheckProgress();
    // Now the key is right.
    if (this.num === this.totalNum - 1) this.traps = [];
    this.fadeTo('swamp', 255 * (1 - Math.min(1, this.num / 12) ** 1.6), 2);
  }

  override dragSuccessStatus(step: StepConfig) {
    if (step.levelStep[0].dragName === 'yaoshi') return void this.play(this.verdict());
    this.loop('herself', 'glad');
    super.dragSuccessStatus(step);
  }

  // ---------------------------------------------------------------- the door opens

  private *verdict() {
    const isClean = this.num === this.totalNum;
    if (isClean) this.secureWin();
    this.hush('girlSay');
    this.loop('nanSP', isClean ? 'aixin' : 'aixin2');
    this.loop('herself', isClean ? 'proud' : 'ashamed');
    if (isClean) this.swap(['evictedFrog', '#gmen2', 'xiaomen'], ['redCarpet', 'regalia', '#guim', '#xmen']);
    else this.show('whiff');
    this.playSoundAsync(isClean ? '~entrance' : '~retch');
    yield this.speak('nanVerdict', isClean ? 'level6027.sound35' : 'level6027.sound34');
    if (isClean) this.gameVictory(0);
    else this.gameFail(0.2);
  }
}
