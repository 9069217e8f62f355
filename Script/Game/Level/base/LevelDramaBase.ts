import { EventManager } from 'Script/Core/Event/EventManager';
import { ToolTouch } from 'Script/Core/Tool/ToolTouch';
import { Label, type Node, type Point, ScrollView, Sprite, tween } from 'engine';
import { Constant } from '../../Data/Constant';
import { GameEvent } from '../../Event/GameEvent';
import { ToolAnswerScrollView } from '../../Tool/ToolAnswerScrollView';
import { LevelBase } from './LevelBase';

export { component as level } from 'engine';
export type { Drag } from './LevelHands';

export enum PropType {
  /** Its slots receive found things. */
  PROP = 0,
  /** Holds things to drag. */
  DRAG_PROP = 1,
}

/** The base of most levels: a background that can be touched, scenes on it, and `startGame`, where the story begins. */
export abstract class LevelDramaBase extends LevelBase {
  scenes: Node[] = [];
  /** Two fingers and the wheel zoom the background; panning must be on for it. */
  isScale = false;
  isMove = false;
  scaleMax = 2;
  scaleMin = 0.5;
  curScene: string | undefined;
  sceneProp: Node | null = null;
  sceneDragProp: Node | null = null;
  /** Things in the prop panel so far, and its slots. */
  answerCount = 0;
  answerNum = 0;
  /** What fills the bar; 0 is no bar. */
  progressNumAll = 0;
  /** The counter's goal; 0 is no counter. */
  totalNum = 0;
  numProgressLabel: Label | null = null;

  startGame() {}
  onTouchStart(_location: Point) {}
  /** A tap on the background. */
  touchEndEvent(_location: Point) {}

  override onReady() {
    super.onReady();
    this.initTouch();
    this.initButton();
    this.initScenes();
  }

  initTouch() {
    this.toolTouch = new ToolTouch(this.bg, this.isScale, this.isMove, this.scaleMax, this.scaleMin);
    this.toolTouch.initTouch();
    this.toolTouch.touchStartEvent = (location) => this.onTouchStart(location);
    this.toolTouch.touchEndEvent = (location) => this.touchEndEvent(location);
  }

  initButton() {
    const bus = EventManager.getInstance();
    bus.postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON);
    if (this.timeLabel) bus.postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_TIME_BUTTON);
    if (this.stepLabel) bus.postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_STEP_BUTTON);
  }

  initScenes() {
    this.scenes.push(...this.bg.children.filter(({ name }) => name.startsWith(Constant.LEVEL_SCENE_PREFIX)));
    for (const [i, scene] of this.scenes.entries()) scene.active = i === 0;
    if (this.totalNum > 0) this.initTotalNum();
    this.startGame();
  }

  protected override asksWhere(): boolean {
    const { touchEndEvent, onTouchStart } = LevelDramaBase.prototype;
    return this.touchEndEvent !== touchEndEvent || this.onTouchStart !== onTouchStart;
  }

  // ---------------------------------------------------------------- scenes and their panels

  /** Scenes count from 1. */
  toScene(number: number, type = PropType.PROP) {
    this.initScene(number);
    if (type === PropType.PROP) this.initSceneProp();
    else this.initSceneDragProp();
  }

  initScene(number: number) {
    for (const [i, scene] of this.scenes.entries()) scene.active = i === number - 1;
    this.curScene = this.scenes[number - 1]?.name ?? this.curScene;
  }

  initSceneProp() {
    this.answerCount = 0;
    this.answerNum = 0;
    this._initProp(PropType.PROP);
  }

  initSceneDragProp() {
    this._initProp(PropType.DRAG_PROP);
  }

  _initProp(type: PropType) {
    const wanted = `${this.curScene}${type === PropType.PROP ? 'Prop' : 'DragProp'}`;
    this.resetBg();
    this.sceneProp = null;
    this.sceneDragProp = null;
    const panels = this.findNode('prop')?.children ?? [];
    for (const panel of panels) panel.active = panel.name === wanted;
    const panel = panels.find(({ name }) => name === wanted);
    if (!panel) return;
    if (type === PropType.DRAG_PROP) {
      this.sceneDragProp = panel;
      return;
    }
    const strip = panel.getComponent(ToolAnswerScrollView) && panel.getComponent(ScrollView)?.content;
    this.sceneProp = strip || panel;
    this.answerNum = this.sceneProp.children.length;
  }

  // ---------------------------------------------------------------- how far one has come

  /** Fills the bar, in half a second. */
  addProgress(value: number) {
    const bar = this.mainLayerNodeMap.satisfactionProgress1?.getComponent(Sprite);
    if (!this.progressNumAll || !bar) return;
    tween(bar)
      .to(0.5, { fillRange: value / this.progressNumAll })
      .start();
  }

  initTotalNum() {
    const { oneNum, totalNum } = this.mainLayerNodeMap;
    const total = totalNum?.getComponent(Label);
    if (!oneNum || !total) return;
    this.numProgressLabel = oneNum.getComponent(Label);
    total.text = `/${this.totalNum}`;
  }

  addProgressNumNode(value: number) {
    if (this.totalNum > 0 && this.mainLayerNodeMap.numProgress && this.numProgressLabel) this.numProgressLabel.text = String(value);
  }
}
