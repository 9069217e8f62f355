import { log, type Node, PageView } from 'engine';

type FillPage<Config> = (page: Node, config: Config, index: number) => void;

/** Fills a long row of pages only around the one that is seen. */
export class ToolPageView<Config> {
  private _finishLoadPageCallback: (() => void) | null = null;

  /** The first page is the pattern for all others. */
  constructor(
    readonly pageView: Node,
    readonly configs: readonly Config[],
    readonly callback: FillPage<Config>,
  ) {}

  set finishLoadPageCallback(callback: () => void) {
    this._finishLoadPageCallback = callback;
  }

  /** One page for each entry; the new ones are blank. */
  startLoadPage() {
    const view = this.pageView.getComponent(PageView)!;
    while (view.pages.length < this.configs.length) {
      const page = view.pages[0].clone();
      page.active = true;
      blank(page);
      view.addPage(page);
    }
    this._finishLoadPageCallback?.();
  }

  /** Its owner says when a page has been reached: the one in sight and its neighbours are filled, those beyond go blank. */
  triggerTurning() {
    const view = this.pageView.getComponent(PageView)!;
    const current = view.pageIndex;
    log.log('ToolPageView >>>>>>>> 触发页面滚动');
    log.log('ToolPageView >>>>>>>> 当前页面: ', current);
    for (let index = Math.max(0, current - 3); index < Math.min(this.configs.length, current + 3); index++) {
      if (Math.abs(current - index) <= 1) this.triggerPageInit(view, view.pages, index);
      else blank(view.pages[index]);
    }
  }

  triggerPageInit(_view: PageView, pages: readonly Node[], index: number) {
    log.info('ToolPageView >>>>>>>> 触发页面初始化  ', index);
    this.callback(pages[index], this.configs[index], index);
  }
}

function blank(page: Node) {
  for (const child of page.children) child.opacity = 0;
}
