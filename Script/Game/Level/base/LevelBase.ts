import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { t } from 'Script/Core/I18n/translate';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import type { ToolTouch } from 'Script/Core/Tool/ToolTouch';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { SpineUtils } from 'Script/Core/Utils/SpineUtils';
import { type Finger, input, log, type Node, type Tween } from 'engine';
import { GameConfig } from '../../Config/GameConfig';
import { GameData, GameStatus, LevelLoadErrorType } from '../../Data/GameData';
import type { LevelRecord } from '../../Data/LevelRecord';
import { GameEvent } from '../../Event/GameEvent';
import { isShield } from '../../Tool/drawn';
import { lookAround } from '../../Tool/sways';
import { ToolAnswer } from '../../Tool/ToolAnswer';
import { ToolDrag } from '../../Tool/ToolDrag';
import { ToolMate } from '../../Tool/ToolMate';
import { LevelManager } from '../LevelManager';
import { LevelMoves } from './LevelMoves';
import '../../Tool';

/** Seconds until all of the stage is seen. */
const curtainRise = 0.5;

/**
 * The running level. What it can do stands in the classes below it, one thing each: `LevelMoves` what scripts tell their
 * stories with, `LevelMotion` how things move, `LevelHands` drags and drops, `LevelCurtain` scene cuts, `LevelPace` who waits
 * for what, `LevelFinale` the last picture, `LevelVoice` sound and speech, `LevelClock` time and steps, `LevelStage` nodes and
 * pictures, `BaseLevel` the scene itself, `LevelTouches` taps and swipes.
 */
export abstract class LevelBase extends LevelMoves {
  leveData: LevelRecord | undefined;
  /** Taps, pans and zooms on the background, once the level is ready. */
  toolTouch!: ToolTouch;
  toolAnswers: ToolAnswer[] = [];
  toolMates: ToolMate[] = [];
  /** Of what lies beyond the frame, as the level begins. */
  private glimpse: Tween | undefined;

  override onLoad() {
    super.onLoad();
    AudioManager.getInstance().stopMusic();
    this.initGame();
  }

  override update(dt: number) {
    this.toolTouch?.cover();
    this._moveScreenUpdate(dt);
    if (GameConfig.isShowTime && GameData.gameStatus === GameStatus.GAMING && !GameData.covers.size) this._updateTime(dt);
  }

  protected override isPanned(): boolean {
    return this.toolTouch?.canPan() ?? false;
  }

  protected override hasPanned(finger: Finger): boolean {
    return this.toolTouch?.hasMoved(finger) ?? false;
  }

  /** Where the background can't be panned, it hears of drags all the same. */
  protected override isMovable(node: Node): boolean {
    return node !== this.bg && node.getComponent(ToolDrag)?.isDrag !== false && super.isMovable(node);
  }

  protected isPlayable(): boolean {
    const isReached = (node: Node, place = node) => {
      const at = NodeUtils.getWorldMiddle(place);
      return this.mainLayer.contains(at) && input.takers(at).includes(node);
    };
    let isPlayable = (this.asksWhere() || this.isPanned()) && isReached(this.bg, this.mainLayer);
    this.mainLayer.walk((node) => {
      const isThing = node !== this.bg && !isShield(node) && node.hasListener('touchend') && node.getComponent(ToolDrag)?.isDrag !== false;
      isPlayable ||= isThing && node.activeInHierarchy && isReached(node);
    });
    return isPlayable;
  }

  /** Whether the level looks for something where a finger touches the bare stage. */
  protected asksWhere(): boolean {
    return true;
  }

  override onDisable() {
    AudioManager.getInstance().stopAll();
  }

  /** Whatever the level kept from the player's fingers is given back. */
  override onDestroy() {
    super.onDestroy();
    ShieldingLayer.hide();
  }

  // ---------------------------------------------------------------- loading

  initGame() {
    this._initNode();
    this.initClock();
    this._initComponent();
    this._initData();
    this._initLevelRes();
    this.initCCEditorImage();
    this.showCCEditorImage();
    this.addEventListener();
  }

  _initComponent() {
    this.initAnswers();
    this.initDrags();
    const nodes = Object.values(this.mainLayerNodeMap);
    this.toolAnswers = nodes.flatMap((node) => node.getComponent(ToolAnswer) ?? []);
    this.toolMates = nodes.flatMap((node) => node.getComponent(ToolMate) ?? []);
  }

  _initData() {
    this.resetClock();
    this.leveData = LevelManager.getInstance().getCurLevel();
    GameData.gameStatus = GameStatus.GAMING;
    GameData.stepTipsHasBeenShown = [];
    GameData.addedStepTips = [];
    GameData.tipsText = null;
    GameData.stepTipsNewAnswer = '';
    GameData.stepTipsError = false;
    GameData.isLevelDecided = false;
    SpineUtils.initAttatchment();
  }

  addEventListener() {
    this.regisEvent<number>(GameEvent.EVENT_GAME_LEVEL_ADD_TIME, this.onAddTime);
    this.regisEvent<number>(GameEvent.EVENT_GAME_LEVEL_ADD_STEP, this.onAddStep);
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_LOSE, this.onLevelLose);
    this.regisEvent(SysEvent.EVENT_SYS_PLAYER_CLICK, this.onPlayerClick);
  }

  /** The player has refused more time or steps. A last scene that still plays changes nothing any more. */
  onLevelLose() {
    this.gameEnd = true;
    this.decide();
  }

  /** Every picture is there: the curtain of the loading rises, and play begins. */
  onReady() {
    this.handleOnReadyFunc();
    this.displayImage(this.imageList);
    this.onReadyAfter();
    GameData.gameStatus = GameStatus.GAMING;
    const goal = this.leveData && t(`level${this.leveData.id}.target`);
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SET_TARGET, goal);
    this._timeProgressAllTime = this.time;
    PlatformManager.getInstance().recorderStart();
    this.scheduleOnce(() => this.showWidth(), curtainRise);
  }

  /** Nobody guesses that a stage is wider than the screen. */
  private showWidth() {
    if (this.isPanned()) this.glimpse = lookAround(this.bg, this.toolTouch.room());
  }

  override onPlayerClick() {
    this.glimpse?.stop();
    super.onPlayerClick();
  }

  onReadyAfter() {
    LevelManager.getInstance().isLevelSeen = true;
    EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_LEVEL_TEXTURE_READY);
  }

  /** A picture did not come: back to the list, which tells the player why. */
  override timeout(error?: Error) {
    log.log('加载关卡超时');
    LevelManager.getInstance().levelFailed(error ? LevelLoadErrorType.LOAD_FAIL : LevelLoadErrorType.TIME_OUT);
  }

  // ---------------------------------------------------------------- hints

  /** Adds a hint to this run, behind the level's own. */
  addStepTip(key: string) {
    GameData.addedStepTips.push(t(key));
  }

  /** The player walked into the trap: the last hint, which warns of it, is his. */
  stepTipsError() {
    const hints = this.leveData?.tipsTextList;
    if (!hints) return;
    GameData.pushStepTips(hints.length + GameData.addedStepTips.length - 1);
    GameData.stepTipsError = true;
  }

  /** A trap that none of the level's hints warns of: this one is added, and is the player's. */
  addErrorTip(key: string) {
    this.addStepTip(key);
    this.stepTipsError();
  }
}
