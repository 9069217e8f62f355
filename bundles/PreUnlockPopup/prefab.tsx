/*
 * Describes the popup that opens every level: a picture of an open lock and an alarm clock, a tip
 * and one button. The button and its note have the same names as in the popup for one level,
 * because the code shared by both looks for them.
 */
import { clear, colours, effect, thing, wash } from 'art';
import { Node } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Popup, room } from '../resources/elements/popup';
import { Ink } from '../resources/elements/words';

/** Every door is open for a day. */
const AllDay = () => (
  <g>
    <circle r={170} fill={wash([clear(colours.yellow, 0.9), clear(colours.yellow, 0)], 'out')} />
    {thing('openLock', { x: -84, y: 10, size: 150, turn: -10 })}
    {thing('alarmClock', { x: 84, size: 160, turn: 8 })}
    {effect('sparkles', { x: 150, y: -90, scale: 0.7 })}
  </g>
);

/**
 * The note "times" shows the progress, or the time left while a window is open.
 */
export default (
  <Popup
    name="PreUnlockPopup"
    title="ui.pre_unlock_popup.title"
    mood="wink"
    closes="cross"
    height={690}
    inside={[
      <Node name="picture" at={[0, 150]} picture={<AllDay />} />,
      <Ink name="tips" say="ui.pre_unlock_popup.tips" at={[0, -50]} size={[room, 150]} fontSize={40} rich bold />,
    ]}
  >
    <BigButton
      name="btnUnlockAll"
      iconName="video"
      icon="film"
      tone="yellow"
      say="ui.pre_unlock_popup.btn_unlock_all"
      note="times"
      at={[0, -210]}
    />
  </Popup>
);
