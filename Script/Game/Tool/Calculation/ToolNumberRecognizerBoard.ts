/*
 * Joins drawing and recognition through events on one node: when a stroke ends, its points go to
 * the recogniser, whose answer comes back as "recognized", is added to the list and is handed to
 * the owner. `init` has to run before `clear`, since it finds the two components.
 */
import { Component, component, log } from 'engine';
import { handwriting } from './handwriting';
import type { GestureResult } from './ToolNumberGesture';
import { ToolNumberRecognizer } from './ToolNumberRecognizer';
import { ToolTouchGraphics } from './ToolTouchGraphics';

/** A board to write digits on. Its node has a `ToolTouchGraphics` and a `ToolNumberRecognizer` too. */
@component('ToolNumberRecognizerBoard')
export class ToolNumberRecognizerBoard extends Component {
  gesturePointData = handwriting();
  recognizer!: ToolNumberRecognizer;
  touchGraphics!: ToolTouchGraphics;
  /** What has been read since the board was cleared. */
  drawStrArr: string[] = [];
  finishFunc: ((symbols: string[]) => void) | undefined;
  finishSelf: unknown;

  /** After every digit the owner hears all of them. */
  init(finish: (symbols: string[]) => void, owner?: unknown) {
    const recognizer = this.getComponent(ToolNumberRecognizer);
    const touchGraphics = this.getComponent(ToolTouchGraphics);
    if (!recognizer || !touchGraphics) throw new Error(`"${this.node.name}" lacks its ToolNumberRecognizer or its ToolTouchGraphics`);
    this.finishFunc = finish;
    this.finishSelf = owner;
    this.recognizer = recognizer;
    this.touchGraphics = touchGraphics;
    this.node.on('draw-end', () => recognizer.recognize(touchGraphics.getTrailPoints()), this);
    this.node.on('recognized', this.onRecognized, this);
    // These come on top of the recogniser's own plain digits. A second `init` would add them all
    // again.
    for (const { name, strokes } of this.gesturePointData) recognizer.addGesture(name, strokes);
  }

  clear() {
    // A new list, so that one the owner has kept from a callback is not emptied.
    this.drawStrArr = [];
    this.recognizer.clear();
    this.touchGraphics.removeRecord();
    this.node.emit('clear');
  }

  private onRecognized(result: GestureResult) {
    log.log('得出结果：', result);
    // Names other than digits pass too, such as the "x" of the handwriting.
    if (!result.Name) return;
    this.drawStrArr.push(result.Name);
    this.finishFunc?.call(this.finishSelf, this.drawStrArr);
  }
}
