import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { EventManager } from 'Script/Core/Event/EventManager';
import { PopupManager } from 'Script/Core/Manager/PopupManager';
import { MathUtils } from 'Script/Core/Utils/MathUtils';
import { Label, log, type Node, ProgressBar, tween } from 'engine';
import { AudioName, GameConfig } from '../../Config/GameConfig';
import { PopupConfig } from '../../Config/PopupConfig';
import { Constant } from '../../Data/Constant';
import { GameData, GameStatus } from '../../Data/GameData';
import { GameEvent } from '../../Event/GameEvent';
import { keepWin } from '../keepWin';
import { LevelStage } from './LevelStage';

const firstTick = 5;

/** The countdown, which begins with the first touch that can do anything, and the steps that some levels count. */
export abstract class LevelClock extends LevelStage {
  isTimeStart = false;
  /** Time has run out; more of it starts the clock again. */
  _isGameOver = false;
  /** Only the ending is left to play. */
  isDecided = false;
  /** The win is the player's, even if he leaves now. */
  isWon = false;
  /** For a level that is not over when its base has counted to the end: a last step of its own follows, and calls `decide`. */
  goesOn = false;
  _timeProgressAllTime = 0;
  _lastTime = -1;
  private _time: number | undefined;
  private _step: number | undefined;
  private _timeLabel: Label | null = null;
  private _stepLabel: Label | null = null;
  private _timeProgressBar: ProgressBar | null = null;

  /** Seconds left. */
  get time() {
    return this._time ?? Constant.LEVEL_TIME;
  }

  set time(seconds: number) {
    this._time = seconds;
    if (this._timeLabel) this._timeLabel.text = String(Math.floor(seconds));
    if (seconds >= firstTick + 1) this.showAlarm(false);
  }

  /** Steps left. With the last one the player is offered more. */
  get step() {
    return this._step ?? Constant.LEVEL_STEP;
  }

  set step(steps: number) {
    this._step = steps;
    if (this._stepLabel) this._stepLabel.text = String(steps);
    const isStuck = () => this.step === 0 && !this.gameEnd && !this.isDecided;
    if (isStuck()) void PopupManager.getInstance().insist({ info: PopupConfig.AddStepPopup }, isStuck);
  }

  get timeLabel() {
    return this._timeLabel;
  }

  get stepLabel() {
    return this._stepLabel;
  }

  protected initClock() {
    const nodes = this.mainLayerNodeMap;
    this._timeLabel = labelOf(nodes[Constant.LEVEL_TIME_LABEL]);
    if (this._timeLabel?.node.parent) this._timeLabel.node.parent.active = GameConfig.isShowTime;
    this._timeProgressBar = nodes[Constant.LEVEL_TIME_PROGRESS_BAR]?.getComponent(ProgressBar) ?? null;
    this._stepLabel = labelOf(nodes[Constant.LEVEL_STEP_LABEL]);
    this.mainLayer.on('touchstart', () => this.onPlayerClick(), this);
  }

  /** What the level itself has chosen stays. */
  protected resetClock() {
    this._isGameOver = false;
    this.time = this._time ?? Constant.LEVEL_TIME;
    this.step = this._step ?? Constant.LEVEL_STEP;
  }

  /**
   * Belongs to the deed that wins or loses, before its ending begins: the clock stops, and neither time, steps, hints nor
   * skipping are sold any more. A deed that wins says so, for players who don't stay until the end.
   */
  decide(isWon = false) {
    if (this.isDecided) return;
    if (isWon) this.secureWin();
    this.isDecided = GameData.isLevelDecided = true;
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_DECIDED);
  }

  /** A base or a pattern has counted its last deed. */
  lastDeed() {
    if (!this.goesOn) this.decide(this.isWinning());
  }

  /** False where the last deed may lose, or where only the ending tells. */
  protected isWinning(): boolean {
    return true;
  }

  /** For an ending that has got to where nothing can go wrong any more. */
  secureWin() {
    if (this.gameEnd) return;
    this.isWon = true;
    keepWin();
  }

  override gameVictory(delay?: number) {
    this.decide();
    this.secureWin();
    super.gameVictory(delay);
  }

  override gameFail(delay?: number) {
    if (this.isWon && !this.gameEnd) log.error(`${this.className} is lost, but its win was kept already.`);
    this.decide();
    super.gameFail(delay);
  }

  setGameOver(flag: boolean) {
    this._isGameOver = flag;
  }

  isGameOver() {
    return this._isGameOver;
  }

  /** Who can only listen yet loses no time. */
  onPlayerClick() {
    this.isTimeStart ||= this.isPlayable();
  }

  /** Whether there is anything to do for a finger now. */
  protected abstract isPlayable(): boolean;

  onAddTime(seconds: number) {
    if (this.isDecided) return;
    this.time += seconds;
    this._timeProgressAllTime = this.time;
    GameData.gameStatus = GameStatus.GAMING;
    this._isGameOver = false;
  }

  onAddStep(steps: number = Constant.ADD_STEP) {
    if (this.isDecided) return;
    this.step += steps;
    GameData.gameStatus = GameStatus.GAMING;
    this._isGameOver = false;
  }

  _updateTime(dt: number) {
    if (this._isGameOver || this.gameEnd || this.isDecided || !this.isTimeStart || !this._timeLabel) return;
    const shown = Math.floor(this.time);
    this.time -= dt;
    this._timeLabel.text = String(shown);
    if (shown <= firstTick && shown !== this._lastTime) {
      this._lastTime = shown;
      AudioManager.getInstance().playSound(AudioName.countDown);
      this.showTick(this._timeLabel.node);
    }
    if (shown <= 0) {
      this._isGameOver = true;
      void PopupManager.getInstance().insist({ info: PopupConfig.AddTimePopup }, () => this._isGameOver && !this.isDecided);
    }
    this.showTimeBar();
  }

  /** The clock turns red, and the number leaps with each tick. */
  private showTick(number: Node) {
    this.showAlarm(true);
    tween(number).by(0.08, { scale: 0.7 }).by(0.4, { scale: -0.7 }).start();
  }

  private showAlarm(isOn: boolean) {
    const alarm = this.mainLayerNodeMap.lastSeconds;
    if (alarm) alarm.active = isOn;
  }

  private showTimeBar() {
    const bar = this._timeProgressBar;
    if (!bar) return;
    bar.progress = MathUtils.clamp(0, 1, this.time / this._timeProgressAllTime);
    const marker = bar.node.children[1];
    if (marker) marker.x = bar.progress * bar.totalLength;
  }
}

const labelOf = (node: Node | undefined) => node?.getComponent(Label) ?? null;
