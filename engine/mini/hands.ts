import { engine } from '../clock/clock';
import type { Point } from '../node/geometry';
import { worldPoint } from '../stage/points';
import { Hands } from '../touch/hands';
import { EditBox } from '../view/edit-box';
import type { Fingertip, MiniHost, TouchListener } from './host';

const placeOf = (tip: Fingertip) => worldPoint('clientX' in tip ? tip : { clientX: tip.screenX, clientY: tip.screenY });

const each =
  (deed: (finger: number, at: Point, isFirst: boolean) => void): TouchListener =>
  ({ changedTouches, touches }) => {
    const areAllNew = !!touches && touches.length <= changedTouches.length;
    for (const [place, touch] of Array.from(changedTouches).entries()) deed(touch.identifier, placeOf(touch), areAllNew && place === 0);
  };

export function listenToHands(host: MiniHost) {
  const hands = new Hands();
  const press = each((finger, at, isFirst) => hands.press(finger, at, isFirst));
  host.onTouchStart((touch) => {
    engine.setShown(true);
    press(touch);
  });
  host.onTouchMove(each((finger, at) => hands.move(finger, at)));
  const lift = each((finger, at) => hands.lift(finger, at));
  host.onTouchEnd((touch) => {
    lift(touch);
    // Only in here do WeChat and Douyin let the game ask for messages or a shortcut, so nothing waits for the next frame.
    engine.advance(0);
  });
  host.onTouchCancel(each((finger) => hands.cancel(finger)));
  host.onHide(() => hands.cancelAll());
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
