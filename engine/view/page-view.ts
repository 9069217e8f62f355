import { component } from '../component/registry';
import type { Node } from '../node/node';
import { ScrollView } from './scroll-view';

const later = (): never => {
  throw new Error('not built yet');
};

/**
 * Pages side by side. Its node emits "page-turning" when a turn has ended, also one by code, and "scroll-began" when
 * a finger begins to move the pages.
 */
@component('PageView')
export class PageView extends ScrollView {
  /** Changes at the call, not when the turn ends. */
  get pageIndex(): number {
    return later();
  }

  get pages(): readonly Node[] {
    return later();
  }

  addPage(_page: Node): void {
    later();
  }

  removeAllPages(): void {
    later();
  }

  scrollToPage(_index: number, _seconds = 0.3): void {
    later();
  }
}
