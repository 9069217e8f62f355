import type { Story } from 'engine';
import type { ActionEntry } from './ActionEntry';
import { LevelProgressCounter } from './LevelProgressCounter';

/** A row of a table, with a scene of its own between the deed and its count. */
export interface TouchNodeDo extends ActionEntry {
  /** Plays from the deed on. The row's nodes, line and count follow when its story has ended. */
  func?: (() => Story) | (() => void);
  /** … or so many seconds after the deed, while the story goes on. */
  scheduleTime?: number;
  /** The thing does not vanish: it stays where it was dropped, pinned, for `func` to move. */
  stays?: boolean;
  /** Its zone takes nothing more until it is shown again. */
  closes?: boolean;
  /** Only a step on the way, a lid that comes off: `func` is all that happens. */
  uncounted?: boolean;
}

/**
 * A counter whose deeds take their time: a sip, a stroke of the ladle, a door that opens. The hint is marked and the last
 * deed stops the clock at once; others may be done meanwhile, unless the level closes its zones.
 */
export abstract class LevelDragRules extends LevelProgressCounter {
  abstract allTouchNodeDo: Record<string, TouchNodeDo>;
  override endDelay = 0;

  /** Every row listens; `zone` is where things go that name none. */
  allTouchCheck(zone?: string) {
    for (const row of Object.values(this.allTouchNodeDo)) if (row.item) row.to ??= zone;
    this.actionConfig = this.allTouchNodeDo;
    this.orderDrawing();
    this.bindActions();
  }

  get connectorList(): string[] {
    return [...new Set(Object.values(this.allTouchNodeDo).flatMap(({ to = [] }) => to))];
  }

  hideAllConnector() {
    this.hide(this.connectorList);
  }

  showAllConnector() {
    this.show(this.connectorList);
  }

  override act(action: string) {
    const row = this.allTouchNodeDo[action];
    if (row.stays && row.item) {
      this.show(row.item);
      this.pin(row.item);
    }
    if (row.closes) this.hide(row.to ?? []);
    if (!row.uncounted) this.actionBegin(row);
    this.play(this.perform(row));
  }

  private *perform(row: TouchNodeDo): Story {
    const story = row.func?.();
    if (story && row.scheduleTime === undefined) yield* story;
    else if (story) this.play(story);
    if (row.scheduleTime) yield row.scheduleTime;
    if (!row.uncounted) this.actionFinish(row);
  }
}
