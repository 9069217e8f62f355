import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Node } from '../node/node';

/** Gives its bar a share of the total length. */
@component('ProgressBar')
export class ProgressBar extends Component {
  @stored bar: Node | null = null;
  /** Shown from 0 to 1; more stays full. */
  @stored progress = 0;
  @stored totalLength = 0;
  @stored vertical = false;
}
