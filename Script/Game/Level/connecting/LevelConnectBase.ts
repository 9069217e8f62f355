/*
 * Runs a level in which buttons of two columns are joined in pairs, with equal marks making
 * partners. Setting up counts and shuffles the things, then draws their buttons and listens. Taps
 * and hand-drawn lines both end in tapped, which compares the button with the one in selecting: a
 * partner goes on to mathFinish, another button replaces it. The count of joined buttons picks the
 * pair's colour and decides the win, so it is raised after the pair is drawn.
 */
import { EventManager } from 'Script/Core/Event/EventManager';
import { t } from 'Script/Core/I18n/translate';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { clickSound, isSlip } from 'Script/Core/UI/Base/tap';
import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { RandomUtils } from 'Script/Core/Utils/RandomUtils';
import { type Node, type Point, shuffle, type TouchEvent, tween } from 'engine';
import type { Graphics } from 'engine/drawing';
import { AudioName } from '../../Config/GameConfig';
import { GameEvent } from '../../Event/GameEvent';
import { ToolMate } from '../../Tool/ToolMate';
import { LevelDramaBase } from '../base/LevelDramaBase';
import type { MateTally } from '../matching/LevelMateBase';
import { penOf } from './penOf';

export { level } from '../base/LevelDramaBase';

const white = '#ffffff';
const leftSide = 1;
const rightSide = 2;

/** Two columns of buttons: a tap on one and a tap on its partner, or a line drawn by hand, join them. The scene has `<Pairs>`. */
export class LevelConnectBase extends LevelDramaBase {
  /** Buttons in all, and those that are joined. */
  mateTool = 0;
  mateCount = 0;
  toolMateMap = new Map<string, MateTally>();
  isSortLeftMate = true;
  /** Pairs take them in turn; a selected button takes any. */
  colorTxt = [
    '#aa8888',
    '#88aa88',
    '#8888aa',
    '#aaaa88',
    '#aa88aa',
    '#88aaaa',
    '#ee6666',
    '#66bb66',
    '#6666bb',
    '#bbbb66',
    '#bb66bb',
    '#66bbbb',
  ];
  /**
   * The button that waits for its partner. It is null at the start, after a pair and after a wrong
   * hand-drawn line.
   */
  selecting: ToolMate | null = null;
  _linePen!: Graphics;
  /** For the line that follows the finger. */
  private draftPen!: Graphics;
  /** Stands beside the button whose clip plays. */
  _song: Node | null = null;

  /** A button was selected. */
  onClickToolMate(mate: ToolMate) {
    if (mate.pairIndex === leftSide && mate.soundName) this.showSong(mate);
  }

  /** A pair was joined; this is its right-hand button. */
  onToolMateMatch({ soundName }: ToolMate) {
    if (soundName) this.playSound(soundName);
  }

  override initGame() {
    super.initGame();
    this.initNode();
    this.initMate();
    this.drawButtons();
  }

  override initButton() {
    super.initButton();
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_TIME_BUTTON);
  }

  initNode() {
    this._linePen = penOf(this.nodeOf('linePen'));
    this.draftPen = penOf(this.nodeOf('draftPen'));
    this._song = this.mainLayerNodeMap.song ?? null;
    if (this._song && PlatformUtils.isWechat()) ToastManager.getInstance().show(t('added.unmute'));
  }

  initMate() {
    for (const { mark, node } of this.toolMates) {
      // An unmarked thing is counted under its node's name. Two with the mark "1" leave { count:
      // 0, total: 2 } there and add 2 to mateTool.
      const key = mark || node.name;
      this.toolMateMap.set(key, { count: 0, total: (this.toolMateMap.get(key)?.total ?? 0) + 1 });
      this.mateTool++;
    }
    if (this.isSortLeftMate) this.mateSort(this.nodeOf('leftMate').children);
    this.mateSort(this.nodeOf('rightMate').children);
  }

  /** The things of a column change places, and their buttons go along. */
  mateSort(column: readonly Node[]) {
    const places = column.map(({ position }) => position);
    // Shuffles a copy, as setting siblingIndex reorders the parent's children, the very list that
    // initMate passes in. Place i goes with index i, so the order of the children still follows
    // the places.
    for (const [i, node] of shuffle([...column]).entries()) {
      node.setPosition(places[i]);
      node.siblingIndex = i;
      const mate = node.getComponent(ToolMate);
      if (mate) NodeUtils.setWorldPosAlignNode(this.buttonOf(mate), node);
    }
  }

  drawButtons() {
    for (const mate of this.toolMates) {
      this._drawButton(this.buttonOf(mate));
      this._initClick(mate);
    }
  }

  _drawButton(button: Node, colour = white) {
    const { width, height } = button;
    const pen = penOf(button).clear();
    pen.lineWidth = 10;
    // The colour stays on the pen, and draft reads it there for the line that follows the finger.
    pen.fillColor = colour;
    pen
      .roundRect(-width / 2, -height / 2, width, height, 20)
      .stroke()
      .fill();
  }

  private buttonOf({ mark, pairIndex }: ToolMate): Node {
    return this.nodeOf(`pen${mark}_${pairIndex}`);
  }

  _initClick(mate: ToolMate) {
    this.onClick(mate.node, () => this.tapped(mate));
    this.takesLines(mate);
  }

  /**
   * With nothing selected, or on the same button again, it selects and takes a random colour. A
   * partner leads to mathFinish while selecting still holds the first; any other button turns the
   * first white and takes over.
   */
  private tapped(mate: ToolMate) {
    const first = this.selecting;
    const button = this.buttonOf(mate);
    if (first && first !== mate) {
      if (first.mark === mate.mark) return this.mathFinish(mate, penOf(this.buttonOf(first)), penOf(button));
      this._drawButton(this.buttonOf(first));
    }
    this.selecting = mate;
    this._drawButton(button, this.colorTxt[RandomUtils.randInt(0, this.colorTxt.length - 1)]);
    this.onClickToolMate(mate);
  }

  /** Who draws the line by hand taps both of its ends: the first as the finger leaves it, the other as the finger lifts there. */
  private takesLines(mate: ToolMate) {
    const { node } = mate;
    let isDrawn = false;
    const taps = (end: ToolMate) => {
      clickSound();
      this.tapped(end);
    };
    const draws = (event: TouchEvent) => {
      // Acts once per touch, when the finger has left the button; until then it may still be a
      // plain tap.
      if (isDrawn || isSlip(event) || node.contains(event.location)) return;
      isDrawn = true;
      taps(mate);
    };
    const moves = (event: TouchEvent) => {
      draws(event);
      // If the first tap already joined this button to one selected earlier, selecting is null and
      // no draft is drawn.
      if (isDrawn && this.selecting === mate) this.draft(mate, event.location);
    };
    const clears = () => this.draftPen.clear();
    const lifts = (event: TouchEvent) => {
      clears();
      if (event.isInterrupted || isSlip(event)) return;
      // A quick finger may lift before a move outside was heard, so the first end is tapped here
      // if need be.
      draws(event);
      const end = this.toolMates.find((other) => other !== mate && !other.connector && other.node.contains(event.location));
      if (!isDrawn || !end) return;
      taps(end);
      // A right partner has set selecting to null; an end that is still selected was a wrong one.
      if (this.selecting === end) this.letGoOf(end);
    };
    node.on('touchstart', () => (isDrawn = false), node);
    node.on('touchmove', moves, node);
    // A lift outside this button comes as touchcancel, so that is where the other end is sought;
    // touchend just clears the draft.
    node.on('touchend', clears, node);
    node.on('touchcancel', lifts, node);
  }

  private draft(mate: ToolMate, finger: Point) {
    const pen = this.draftPen.clear();
    pen.strokeColor = penOf(this.buttonOf(mate)).fillColor;
    pen.polyline([this.innerEdgeOf(mate.node, pen.node), pen.node.toLocal(finger)]).stroke();
  }

  /** A wrong line chooses neither of its ends. */
  private letGoOf(mate: ToolMate) {
    this._drawButton(this.buttonOf(mate));
    this.selecting = null;
  }

  /** Joins the selected button and its partner. */
  mathFinish(mate: ToolMate, firstPen: Graphics, pen: Graphics) {
    const first = this.selecting;
    if (!first) return;
    [mate.connector, first.connector] = [first.node, mate.node];
    this.playEffect(AudioName.yes);
    this.mathFinishEvent(mate.node, pen);
    this.mathFinishEvent(first.node, firstPen);
    this._linePen.strokeColor = this.pairColour;
    this._linePen.polyline([this.innerEdgeOf(first.node), this.innerEdgeOf(mate.node)]).stroke();
    this.onToolMateMatch(mate.pairIndex === rightSide ? mate : first);
    // Raised after both buttons and the line took pairColour, which depends on it; raising it
    // sooner would give them the next colour.
    this.mateCount += 2;
    this.selecting = null;
    if (this.mateCount >= this.mateTool) this.gameVictory(1);
  }

  mathFinishEvent(node: Node, pen: Graphics) {
    // Drops the listeners that takesLines put under this owner, so a joined thing starts no new
    // line.
    node.offOwner(node);
    this.scaleNode(node);
    // A button that lies in its thing shrinks with it.
    if (pen.node !== node && !pen.node.isDescendantOf(node)) this.scaleNode(pen.node);
    this._drawButton(pen.node, this.pairColour);
  }

  scaleNode(node: Node) {
    tween(node).to(0.1, { scale: 0.8 }).to(0.1, { scale: 1 }).start();
  }

  private get pairColour() {
    // Two buttons make a pair: at a mateCount of 2 the index is 1, and with twelve colours a count
    // of 24 starts over at 0.
    return this.colorTxt[(this.mateCount / 2) % this.colorTxt.length];
  }

  private innerEdgeOf(node: Node, space = this._linePen.node): Point {
    // Right of the middle of "scene1" it is the left edge that faces the other column, and the
    // other way round; x = 0 counts as right.
    const isRight = CCUtils.convertNodePos(node, this.nodeOf('scene1')).x >= 0;
    return this.beside(node, isRight ? -1 : 1, space);
  }

  /** The middle of a thing's left or right edge, in the space of another node. */
  private beside(node: Node, side: number, space: Node): Point {
    const { x, y } = CCUtils.convertNodePos(node, space);
    // With a width of 100 and the centre at 170, side -1 gives 170 - 50 = 120.
    return { x: x + (side * node.width) / 2, y };
  }

  showSong({ soundName, node }: ToolMate) {
    this.playSound(soundName);
    const song = this._song;
    if (!song?.parent) return;
    const [notes] = song.children;
    // Cancels the hiding still due from an earlier clip, which would else take the notes away
    // during this one.
    song.stopTweens();
    song.setPosition(this.beside(node, 1, song.parent));
    this.show(notes);
    tween(song)
      .delay(this.getDuration(soundName))
      .call(() => this.hide(notes))
      .start();
  }
}
