import { Component } from 'engine';
import { type EventCallback, EventManager } from '../../Event/EventManager';

export interface EventRecord {
  event: string;
  func: EventCallback;
  target: unknown;
}

/** Listens to the event bus for as long as it lives. */
export abstract class EventComponent extends Component {
  eventList: EventRecord[] = [];

  override onDestroy() {
    this.destroyEvent();
  }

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
}
