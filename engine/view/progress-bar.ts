import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Node } from '../node/node';

/** Gives its bar a share of the total length. */
@component('ProgressBar')
export class ProgressBar extends Component {
  private values = { bar: null as Node | null, progress: 0, totalLength: 0, vertical: false };

  @stored
  get bar(): Node | null {
    return this.values.bar;
  }

  set bar(bar: Node | null) {
    this.change({ bar });
  }

  /** Shown from 0 to 1; more stays full. */
  @stored
  get progress(): number {
    return this.values.progress;
  }

  set progress(progress: number) {
    this.change({ progress });
  }

  @stored
  get totalLength(): number {
    return this.values.totalLength;
  }

  set totalLength(totalLength: number) {
    this.change({ totalLength });
  }

  @stored
  get vertical(): boolean {
    return this.values.vertical;
  }

  set vertical(vertical: boolean) {
    this.change({ vertical });
  }

  private change(values: Partial<typeof this.values>) {
    Object.assign(this.values, values);
    const { bar, progress, totalLength, vertical } = this.values;
    if (!bar || totalLength <= 0) return;
    bar[vertical ? 'height' : 'width'] = totalLength * Math.min(1, Math.max(0, progress));
  }
}
