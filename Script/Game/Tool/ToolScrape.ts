import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { Component, component, type Node, type Point, stored, type TouchEvent } from 'engine';
import { DrawnMask } from 'engine/drawing';
import { AudioName } from '../Config/GameConfig';

/**
 * A scratch card. The cover lies in `maskNode`, which has an inverted `DrawnMask`; the finger rubs holes into it, and when
 * little is left of its middle, all of it goes.
 */
@component('ToolScrape')
export class ToolScrape extends Component {
  /** Its size is the card's. */
  @stored maseSizeNode!: Node;
  @stored maskNode!: Node;
  /** Of a hole, and the side of the cells that are counted. */
  @stored scratchradiuY = 20;
  /** It is done when less than this share of the cells is covered. */
  @stored factor = 0.2;
  /** Cells by column and row: those still covered, and those rubbed. */
  hidePoints: Point[] = [];
  showPoints: Point[] = [];
  hidePointsNum = 0;
  finishFunc: (() => void) | undefined;
  parentSelf: unknown;

  override onLoad() {
    this.node.on('touchstart', this.scratch, this);
    this.node.on('touchmove', this.scratch, this);
    this.node.on('touchend', this.lift, this);
    this.node.on('touchcancel', hush, this);
  }

  removeTouchFun() {
    this.node.offOwner(this);
  }

  /** Before this, rubbing never comes to an end. */
  initMaskPoints(finish: () => void, owner?: unknown) {
    this.finishFunc = finish;
    this.parentSelf = owner;
    const cellsAlong = (length: number) => {
      const reach = Math.ceil(Math.floor(length / (2 * this.scratchradiuY)) / 2);
      return Array.from({ length: 2 * reach + 1 }, (_, i) => i - reach);
    };
    const { width, height } = this.maseSizeNode;
    this.hidePoints = cellsAlong(height).flatMap((y) => cellsAlong(width).map((x) => ({ x, y })));
    this.hidePointsNum = this.hidePoints.length;
  }

  /** Draws the rubbed cells again. */
  showGraphics() {
    for (const { x, y } of this.showPoints) this.addCircle({ x: x * this.scratchradiuY, y: y * this.scratchradiuY });
  }

  scratch({ location }: TouchEvent) {
    AudioManager.getInstance().playBGM(AudioName.wipe);
    const point = this.maskNode.toLocal(location);
    this.addCircle(point);
    this.calcScratchArea(point);
  }

  private lift(event: TouchEvent) {
    this.scratch(event);
    hush();
  }

  addCircle({ x, y }: Point) {
    const pen = this.maskNode.getComponent(DrawnMask)?.graphics;
    if (!pen) return;
    pen.lineWidth = 2;
    pen.fillColor = '#000000';
    pen.circle(x, y, this.scratchradiuY).fill();
  }

  calcScratchArea(point: Point) {
    const [column, row] = [point.x, point.y].map((along) => Math.floor(along / this.scratchradiuY));
    const index = this.hidePoints.findIndex(({ x, y }) => x === column && y === row);
    if (index < 0) return;
    this.showPoints.push(...this.hidePoints.splice(index, 1));
    if (this.hidePoints.length / this.hidePointsNum >= this.factor) return;
    this.removeTouchFun();
    this.maskNode.active = false;
    this.finishFunc?.call(this.parentSelf);
    hush();
  }
}

const hush = () => AudioManager.getInstance().stopMusic();
