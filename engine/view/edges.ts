import { Component } from '../component/component';
import { component, stored } from '../component/registry';

/** Keeps a distance from its parent's edges, in units; two opposite ones stretch the node. Follows every change of size. */
@component('Edges')
export class Edges extends Component {
  @stored left: number | null = null;
  @stored right: number | null = null;
  @stored top: number | null = null;
  @stored bottom: number | null = null;

  updateAlignment(): void {
    throw new Error('not built yet');
  }
}
