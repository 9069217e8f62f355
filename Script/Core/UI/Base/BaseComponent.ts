import { Component, log, type Node, registeredName, type TouchEvent } from 'engine';
import { AudioManager } from '../../Audio/AudioManager';
import { type EventCallback, EventManager } from '../../Event/EventManager';
import { NodeUtils } from '../../Utils/NodeUtils';
import { TimeUtils } from '../../Utils/TimeUtils';

export interface EventRecord {
  event: string;
  func: EventCallback;
  target: unknown;
}

/** Hears of every screen, popup and overlay that opens; the game counts its page views here. */
export const pageViews = { opened: (_className: string, _node: Node) => {} };

/** What screens, popups and overlays share: hooks in a fixed order, events that end with them, taps with a sound. */
export abstract class BaseComponent extends Component {
  nodeMap: Record<string, Node> = Object.create(null);
  eventList: EventRecord[] = [];
  /** Known once `onLoad` has ended. */
  className = '';

  onLoad() {
    this.loadBefore();
    this.load();
    this.loadAfter();
    this.className = registeredName(this);
  }

  start() {
    this.startBefore();
    this.start_();
    this.startAfter();
    pageViews.opened(this.className, this.node);
  }

  update(dt: number) {
    this.updateData(dt);
    this.updateUI(dt);
  }

  onDestroy() {
    this.destroyEvent();
  }

  loadBefore() {}
  load() {}
  loadAfter() {}
  startBefore() {}
  start_() {}
  startAfter() {}
  updateData(_dt: number) {}
  updateUI(_dt: number) {}

  regisEvent<T>(event: string, func: EventCallback<T>, target: unknown = this) {
    EventManager.getInstance().regisEvent(event, func, target);
    this.eventList.push({ event, func: func as EventCallback, target });
  }

  removeEvent<T>(event: string, func: EventCallback<T>, target: unknown = this) {
    EventManager.getInstance().removeEvent(event, func, target);
  }

  destroyEvent() {
    for (const { event, func, target } of this.eventList) this.removeEvent(event, func, target);
  }

  /** A tap counts when it lasted longer than `minPress` seconds. Binding again replaces the earlier tap. */
  onClick(node: Node | null | undefined, callback: (event: TouchEvent) => void, minPress = 0, playClick = true) {
    if (!node) return log.error('onClick node == null');
    let pressed = Number.POSITIVE_INFINITY;
    node.offOwner(node);
    node.on('touchstart', () => (pressed = TimeUtils.getTime()), node);
    const lifted = (event: TouchEvent) => {
      if (!TimeUtils.isPassTime(pressed, minPress)) return;
      if (playClick) AudioManager.getInstance().playSound('click');
      callback(event);
    };
    node.on('touchend', lifted, node);
  }

  autoSeek(root = this.node) {
    NodeUtils.searchChildrenAndSaveInMap(root, this.nodeMap);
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
