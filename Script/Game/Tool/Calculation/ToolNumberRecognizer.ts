import { Component, component } from 'engine';
import { plainDigits } from './digits';
import { type GesturePoint, type GestureResult, ToolNumberGesture } from './ToolNumberGesture';

const hasTwoStrokes = (name: string) => name === '4' || name === '5';

/** Makes digits of strokes, and emits each as "recognized" on its node once it is complete: after one stroke or after two. */
@component('ToolNumberRecognizer')
export class ToolNumberRecognizer extends Component {
  numberGestureData = plainDigits();
  /** A score below it is a sure match. */
  threshold = 5;
  /** One judges a first stroke, the other two together. They are there before it loads: its level may load first. */
  _pdrOne = new ToolNumberGesture();
  _pdrTwo = new ToolNumberGesture();
  /** Of the digit under way. */
  _strokes: GesturePoint[][] = [];
  /** First strokes of a 4 or 5, which wait for the second however long it takes. */
  _multiResult: GestureResult[] = [];
  /** A doubtful stroke, which waits a second. */
  _result: GestureResult | null = null;

  constructor() {
    super();
    for (const { name, points } of this.numberGestureData) this.addGesture(name, points);
  }

  addGesture(name: string, points: readonly GesturePoint[]) {
    if (hasTwoStrokes(name)) this._pdrTwo.AddGesture(name, [...points]);
    this._pdrOne.AddGesture(name, [...points]);
  }

  recognize(stroke: readonly GesturePoint[]) {
    if (stroke.length < 2) return;
    const ID = this._strokes.length;
    this._strokes.push(stroke.map(({ x, y }) => ({ x, y, ID })));
    this.unschedule(this.emitWaiting);
    const isFirst = ID === 0;
    const result = (isFirst ? this._pdrOne : this._pdrTwo).Recognize(this._strokes.flat());
    if (isFirst && hasTwoStrokes(result.Name)) {
      this._multiResult.push(result);
      return;
    }
    const sure = [...this._multiResult, result].find(({ Score }) => Score < this.threshold);
    if (sure || !isFirst) return this.emitResult(sure ?? result);
    this._result = result;
    this.scheduleOnce(this.emitWaiting, 1);
  }

  clear() {
    this.unschedule(this.emitWaiting);
    this._strokes = [];
    this._multiResult = [];
    this._result = null;
  }

  private readonly emitWaiting = () => {
    if (this._result) this.emitResult(this._result);
  };

  private emitResult(result: GestureResult) {
    this.clear();
    this.node.emit('recognized', result);
  }
}
