import { component } from '../component/registry';
import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import { arranged } from './arrange';
import { Changes } from './changes';
import { ScrollView } from './scroll-view';
import { WheelPushes } from './wheel-pushes';

/** Units a second that turn a page however short the way. */
const flick = 400;

/**
 * Pages side by side. Its node emits "page-turning" when a turn has ended, also one by code, and "scroll-began" when
 * a finger begins to move the pages.
 */
@component('PageView')
export class PageView extends ScrollView {
  private index = 0;
  /** The page that was last told of. */
  private told = 0;
  private readonly changes = new Changes();
  private readonly pushes = new WheelPushes();

  override onLoad() {
    this.arrange();
  }

  override onEnable() {
    super.onEnable();
    arranged.layouts.add(this);
    // A turn that was cut off by switching the view off has ended by now.
    this.hasArrived();
  }

  override onDisable() {
    super.onDisable();
    arranged.layouts.remove(this);
    this.placePages();
  }

  /** Changes at the call, not when the turn ends. */
  get pageIndex(): number {
    return this.index;
  }

  get pages(): readonly Node[] {
    return this.holder?.children ?? [];
  }

  addPage(page: Node): void {
    this.holder?.addChild(page);
    this.arrange();
  }

  /** They are taken out, not destroyed. */
  removeAllPages(): void {
    this.holder?.removeAllChildren(false);
    this.stopScrolling();
    this.index = this.told = 0;
    this.arrange();
  }

  scrollToPage(index: number, seconds = 0.3): void {
    this.arrange();
    // A turn that another one overtakes has ended.
    this.hasArrived();
    this.index = Math.min(Math.max(0, Math.trunc(index) || 0), Math.max(0, this.pages.length - 1));
    this.scrollTo({ x: -this.index * this.pageWidth, y: 0 }, seconds);
  }

  /** Lines the pages up when their number or the window has changed. */
  arrange(): boolean {
    const { holder } = this;
    const window = holder?.parent;
    if (!holder || !window) return false;
    if (!this.changes.note(holder.children.length).note(window.width).note(window.height).note(window.anchorX).any()) return false;
    this.placePages();
    // A turn under way would end where the page was before.
    if (this.isGliding) this.scrollToPage(this.index, 0);
    return true;
  }

  protected override scrolls(axis: 'x' | 'y') {
    return axis === 'x';
  }

  /** One page for one push, and none while a page turns. */
  protected override turnWheel(push: number) {
    if (this.pushes.begins(push, this.isGliding)) this.scrollToPage(this.index - Math.sign(push));
  }

  protected override hasBegun() {
    // A finger that overtakes a turn ends it.
    this.placePages();
    this.hasArrived();
    this.node.emit('scroll-began', this);
  }

  protected override letGo(speed: Point) {
    const at = -this.scrollOffset.x / (this.pageWidth || 1);
    const next = Math.abs(speed.x) > flick ? (speed.x < 0 ? Math.floor(at) + 1 : Math.ceil(at) - 1) : Math.round(at);
    // One page for one movement of the finger.
    this.scrollToPage(Math.min(this.index + 1, Math.max(this.index - 1, next)));
  }

  protected override hasArrived() {
    if (this.told === this.index) return;
    this.told = this.index;
    this.node.emit('page-turning', this);
  }

  /** The first child is what holds the pages, unless the scene says otherwise. */
  private get holder(): Node | null {
    this.content ??= this.node.children[0] ?? null;
    return this.content;
  }

  private get pageWidth(): number {
    return this.holder?.parent?.width ?? 0;
  }

  private placePages() {
    const { holder, pageWidth, pages } = this;
    const window = holder?.parent;
    if (!holder || !window) return;
    this.index = Math.min(this.index, Math.max(0, pages.length - 1));
    holder.anchorX = 0;
    holder.width = pageWidth * pages.length;
    holder.x = -window.anchorX * window.width - this.index * pageWidth;
    const middle = (0.5 - holder.anchorY) * holder.height;
    for (const [index, page] of pages.entries()) {
      page.x = (index + 0.5) * pageWidth + (page.anchorX - 0.5) * page.width * page.scaleX;
      page.y = middle + (page.anchorY - 0.5) * page.height * page.scaleY;
    }
  }
}
