import { Component } from '../component/component';
import { component, stored } from '../component/registry';

/** Puts the shown children into a row, a column or a grid, in their order; closes up when one hides. */
@component('Layout')
export class Layout extends Component {
  @stored direction: 'row' | 'column' | 'grid' = 'row';
  @stored gapX = 0;
  @stored gapY = 0;
  @stored padding: { left: number; right: number; top: number; bottom: number } = { left: 0, right: 0, top: 0, bottom: 0 };
  /** Gives the node the size its children need. */
  @stored resize = false;

  /** At once, instead of at the end of the frame. */
  updateLayout(): void {
    throw new Error('not built yet');
  }
}
