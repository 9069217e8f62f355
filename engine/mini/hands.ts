import { engine } from '../clock/clock';
import type { Point } from '../node/geometry';
import { worldPoint } from '../stage/points';
import { input } from '../touch/input';
import { EditBox } from '../view/edit-box';
import type { MiniHost, TouchListener } from './host';

const each =
  (deed: (finger: number, at: Point) => void): TouchListener =>
  ({ changedTouches }) => {
    for (const touch of Array.from(changedTouches)) deed(touch.identifier, worldPoint(touch));
  };

export function listenToHands(host: MiniHost) {
  const down = new Set<number>();
  const cancel = (finger: number) => down.delete(finger) && input.cancel(finger);
  host.onTouchStart(each((finger, at) => down.add(finger) && input.press(finger, at)));
  host.onTouchMove(each((finger, at) => down.has(finger) && input.move(finger, at)));
  host.onTouchEnd(each((finger, at) => down.delete(finger) && input.lift(finger, at)));
  host.onTouchCancel(each(cancel));
  host.onHide(() => down.forEach(cancel));
}

/** The host's keyboard brings a line of its own to type into. */
export function letPlayersType(host: MiniHost) {
  let open: EditBox | undefined;
  host.onKeyboardComplete?.(({ value }) => {
    const box = open;
    open = undefined;
    engine.post(() => box?.isValid && box.finish(value));
  });
  EditBox.edit = (box) => {
    open = box;
    host.showKeyboard?.({ defaultValue: box.text, maxLength: box.maxLength, multiple: false, confirmHold: false, confirmType: 'done' });
  };
}
