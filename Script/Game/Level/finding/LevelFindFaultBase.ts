import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { EventManager } from 'Script/Core/Event/EventManager';
import { grouped } from 'Script/Core/I18n/grouped';
import { t } from 'Script/Core/I18n/translate';
import { ImageManager } from 'Script/Core/Manager/ImageManager';
import { ToolTouch } from 'Script/Core/Tool/ToolTouch';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { Canvas, Label, log, Node, type Point, pointInPolygon, ScrollView, Sprite, tween } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { GameRes } from '../../Data/GameRes';
import { GameUser } from '../../Data/GameUser';
import { GameEvent } from '../../Event/GameEvent';
import { ToolAnswerScrollView } from '../../Tool/ToolAnswerScrollView';
import { LevelBase } from '../base/LevelBase';

export { level } from '../base/LevelDramaBase';

const flight = 0.3;

/**
 * One large picture with things to find: the player pans, zooms and taps. The spots are nodes called "1", "2" … on the
 * background; what is found flies into the strip "answers", and with the last one the level is won.
 */
export abstract class LevelFindFaultBase extends LevelBase {
  isScale = true;
  isMove = true;
  scaleMax = 2;
  scaleMin = 0.5;
  /** Phrases: the first names spot "1". */
  answerList: string[] = [];
  /** Names of the spots, in the order in which they were found. */
  passAnswers: string[] = [];
  progressNum = 0;
  oneNumLabel: Label | null = null;
  showAnswerScrollView = true;
  /** Seconds for which the finished picture is seen whole and without its rings, before the level is won. */
  payOff: number | undefined;
  /** A tablet enlarges a narrow picture and cuts it off above and below: this height in it stays where a phone shows it. */
  eyeLevel = 0;
  /** Before the player panned and zoomed. */
  firstView = { x: 0, y: 0, scale: 1 };
  _answerScrollView: ScrollView | null = null;
  _answerToolScrollView: ToolAnswerScrollView | null = null;

  /** A spot was found just now. */
  playTargetName(_name: string) {}

  /** … and lies in the strip. */
  playTargetEnd(_name: string) {
    if (this.passAnswers.length !== this.answerList.length) return;
    if (this.payOff) for (const spot of this.passAnswers) this.fadeTo(spot, 0, 0.5);
    this.gameVictory(this.payOff);
  }

  /** The first view is not that of the scene: the picture fills the screen. */
  override stepBack(): number {
    return this.glide(this.bg, 0.4, this.firstView);
  }

  // ---------------------------------------------------------------- preparing

  override initGame() {
    super.initGame();
    this.addProgressNum();
  }

  override addEventListener() {
    super.addEventListener();
    this.regisEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_POPUP, this.onTipsPopupShow);
  }

  override onReady() {
    super.onReady();
    this.initUI();
    this.initButton();
    this.initTouch();
    this.firstView = { x: this.bg.x, y: this.bg.y, scale: this.bg.scale };
    this.initAnswerScrollView();
  }

  initUI() {
    for (const spot of this.spots()) spot.opacity = 0;
  }

  initButton() {
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON);
    if (this.timeLabel) EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_TIME_BUTTON);
  }

  /** At first the picture is as small as it can be and still fill the screen. */
  initTouch() {
    this.scaleMin = (this.bg.parent?.width ?? this.bg.width) / this.bg.width;
    this.bg.scale = this.scaleMin;
    this.toolTouch = new ToolTouch(this.bg, this.isScale, this.isMove, this.scaleMax, this.scaleMin);
    this.toolTouch.initTouch();
    this.toolTouch.cover();
    if (this.eyeLevel) this.toolTouch.setRestrictPos(0, this.eyeLevel * (Canvas.design.width / this.bg.width - this.scaleMin));
    this.toolTouch.touchEndEvent = (location) => this.touchEndEvent(location);
  }

  initAnswerScrollView() {
    const strip = this.nodeOf('answers');
    strip.active = this.showAnswerScrollView;
    this._answerScrollView = strip.getComponent(ScrollView);
    this._answerToolScrollView = strip.getComponent(ToolAnswerScrollView);
  }

  /** Makes as many slots as there are answers. */
  initCCEditorComponent() {
    const slots = this.mainLayerNodeMap.answersContent;
    const wanted = this.answerList.length;
    if (!slots || !wanted) return;
    for (const surplus of slots.children.slice(wanted)) surplus.destroy();
    while (slots.children.length < wanted) slots.addChild(slots.children[0].clone());
  }

  /** Children of the background whose names begin with a number. */
  private spots() {
    return this.bg.children.filter(({ name }) => Number.parseInt(name, 10));
  }

  // ---------------------------------------------------------------- finding

  /** A tap on the picture. */
  touchEndEvent(location: Point) {
    const isHit = (name: string) => {
      const spot = this.mainLayerNodeMap[name];
      return !!spot?.active && !this.passAnswers.includes(name) && pointInPolygon(location, CCUtils.getPolygon(spot));
    };
    const found = this.answerList.map((_, i) => String(i + 1)).find(isHit);
    if (found) this.pushAnswer(this.mainLayerNodeMap[found]);
  }

  /** Counts a find; the level hears no touches until it has reached the strip. */
  pushAnswer(spot: Node) {
    const { name } = spot;
    this.passAnswers.push(name);
    AudioManager.getInstance().playSound(AudioName.yes);
    this.playTargetName(name);
    this.progressNumAddOne();
    if (this.passAnswers.length === this.answerList.length) {
      this.lastDeed();
      if (this.payOff) this.stepBack();
    }

    this.node.pauseInput();
    const ring = spot.children[0]?.getComponent(Sprite);
    if (ring) GameRes.getInstance().setCircleRed(ring);
    spot.opacity = 255;

    const arrived = () => {
      this.playTargetEnd(name);
      this.node.resumeInput();
    };
    // A strip that was never shown has not loaded either.
    if (!this.showAnswerScrollView) return arrived();
    const index = this.passAnswers.length - 1;
    const slot = this.placeOfSlot(index);
    this._answerScrollView?.stopScrolling();
    void this._answerToolScrollView?.answerScroll(index);
    this.flyInto(slot, spot, () => {
      this._answerToolScrollView?.setAnswerData(index, name, t(this.answerList[Number(name) - 1]));
      arrived();
    });
  }

  /** Where the slot will be when the strip has scrolled to it. */
  private placeOfSlot(index: number): Point {
    const slot = this.mainLayerNodeMap.answersContent?.children[index];
    if (!slot) return { x: 0, y: 0 };
    const { x, y } = CCUtils.convertNodePos(slot, this.node);
    return { x: x + (this._answerToolScrollView?.wayTo(index) ?? 0), y };
  }

  /** A copy of the find, as large as it is seen. */
  private flyInto(slot: Point, spot: Node, done: () => void) {
    const copy = this.nodeOf('picture');
    ImageManager.getInstance().setNetWorkTexture2D(`${this.imageUrlPrefix}${spot.name}.png`, copy);
    const space = copy.parent ?? this.node;
    copy.setPosition(CCUtils.convertNodePos(spot, space));
    copy.opacity = 255;
    copy.scale = this.bg.scale;
    const landed = () => {
      copy.opacity = 0;
      done();
    };
    const target = space.toLocal(this.node.toWorld(slot));
    tween(copy)
      .to(flight, { x: target.x, y: target.y, scale: this.bg.scale / 2 })
      .call(landed)
      .start();
  }

  // ---------------------------------------------------------------- counting

  progressNumAddOne() {
    this.progressNum++;
    if (this.oneNumLabel) this.oneNumLabel.text = String(this.progressNum);
  }

  /** The scene's own counter, or a new one beside the clock, if there is a clock. */
  addProgressNum(total?: number, x = 150) {
    const { progressNum, oneNum, time, answersContent } = this.mainLayerNodeMap;
    if (progressNum) {
      this.oneNumLabel = oneNum?.getComponent(Label) ?? null;
      if (!this.oneNumLabel) log.error('addProgressNum,error:', 'oneNum');
      return;
    }
    if (!time) return;
    const counter = new Node('progressNum');
    counter.setPosition(x, 4);
    counter.addChild(numberNode('allNum', 0, `/${grouped(total ?? answersContent?.children.length ?? 0)}`));
    const found = numberNode('oneNum', 1, '0');
    counter.addChild(found);
    this.oneNumLabel = found.getComponent(Label);
    time.addChild(counter);
  }

  // ---------------------------------------------------------------- the answer

  /** Whoever owns the answer sees every spot; the missing ones are ringed in green. */
  onTipsPopupShow() {
    if (!this.leveData || !GameUser.getInstance().getUnlockAnswerByLevelId(this.leveData.id)) return;
    for (const spot of this.spots()) {
      spot.opacity = 255;
      const ring = spot.children[0]?.getComponent(Sprite);
      if (ring && !this.passAnswers.includes(spot.name)) GameRes.getInstance().setCircleGreen(ring);
    }
  }
}

function numberNode(name: string, anchorX: number, text: string): Node {
  const node = new Node(name);
  node.anchorX = anchorX;
  node.addComponent(Label, { text, size: 34, bold: true, outline: true, outlineWidth: 2 });
  return node;
}
