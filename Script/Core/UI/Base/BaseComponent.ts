import { InputBlocker, log, Node, registeredName, type Size, type TouchEvent } from 'engine';
import { NodeUtils } from '../../Utils/NodeUtils';
import { EventComponent } from './EventComponent';
import { onButtonLift, onTap } from './tap';

/** Hears of every screen, popup and overlay that opens; the game counts its page views here. */
export const pageViews = { opened: (_className: string, _node: Node) => {} };

/** What screens, popups and overlays share: hooks in a fixed order, events that end with them, taps with a sound. */
export abstract class BaseComponent extends EventComponent {
  nodeMap: Record<string, Node> = Object.create(null);
  /** Known once `onLoad` has ended. */
  className = '';
  _blocker: Node | undefined;

  override onLoad() {
    this.loadBefore();
    this.load();
    this.loadAfter();
    this.className = registeredName(this);
  }

  override start() {
    this.startBefore();
    this.start_();
    this.startAfter();
    pageViews.opened(this.className, this.node);
  }

  override update(dt: number) {
    this.updateData(dt);
    this.updateUI(dt);
  }

  loadBefore() {}
  load() {}
  loadAfter() {}
  startBefore() {}
  start_() {}
  startAfter() {}
  updateData(_dt: number) {}
  updateUI(_dt: number) {}

  /** A tap counts when it lasted longer than `minPress` seconds. Binding again replaces the earlier tap. */
  onClick(node: Node | null | undefined, callback: (event: TouchEvent) => void, minPress = 0, playClick = true) {
    if (node) onTap(node, callback, minPress, playClick, onButtonLift);
    else log.error('onClick node == null');
  }

  autoSeek(root = this.node) {
    NodeUtils.searchChildrenAndSaveInMap(root, this.nodeMap);
  }

  /** What has just come to lie under the thumb is not for the second tap of two. */
  protected skipSecondTap() {
    this.blockTouches();
    this.scheduleOnce(() => this.freeTouches(), 0.3);
  }

  protected blockTouches({ width, height }: Size = this.node) {
    if (!this._blocker) {
      this._blocker = new Node('blocker');
      this._blocker.addComponent(InputBlocker);
      this.node.addChild(this._blocker, Node.MAX_Z_INDEX);
    }
    this._blocker.setContentSize(width, height);
    this._blocker.active = true;
  }

  protected freeTouches() {
    if (this._blocker) this._blocker.active = false;
  }

  pauseSelf() {
    this.pauseSchedules();
  }

  resumeSelf() {
    this.resumeSchedules();
  }

  removeSelf() {
    this.node.destroy();
  }
}
