import { instantiate, type Node, PageView } from 'engine';

export class PageViewUtils {
  /** A page for each item, one after the other, so that no frame has to make them all. The first page is the template. */
  static loadFrame<Item>(node: Node, items: readonly Item[], fill: (page: Node, item: Item, index: number) => void, interval = 1 / 30) {
    const view = node.getComponent(PageView);
    const template = view?.pages[0];
    view?.unscheduleAll();
    if (!view || !template || items.length === 0) return;
    let next = 0;
    const addPage = () => {
      const index = next++;
      const page = index === 0 ? template : instantiate(template);
      if (index > 0) {
        page.active = true;
        view.addPage(page);
      }
      fill(page, items[index], index);
    };
    view.schedule(addPage, interval, items.length);
  }
}
