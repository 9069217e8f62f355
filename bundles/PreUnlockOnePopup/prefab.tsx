/*
 * Describes the popup for a single locked level: its cover under a shade, a frame and a lock, then
 * four lines of text and two buttons. PreUnlockOnePopup reaches the cover, the key, the film and
 * the key count by their paths, so renaming or nesting these nodes differently breaks it.
 */
import { icon, thing } from 'art';
import { Label, Node, Sprite } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Board } from '../resources/elements/board';
import { moving } from '../resources/elements/movement';
import { Popup, room } from '../resources/elements/popup';
import { Ink } from '../resources/elements/words';

/**
 * The plain rectangles repeat this size by hand as 420 by 266 around the centre, from -210 and
 * -133. The frame is 36 wider and 40 higher, so it reaches past the picture on every side.
 */
const cover = [420, 266] as const;

/**
 * The order of the inner nodes is their order of drawing. The cover has no picture of its own
 * until init fetches one, and until then "behind" fills the frame. On the first button, film and
 * key share one place, and the component shows one of them at a time. The lock hangs still for 1.5
 * seconds, shakes for half a second and rests before the next round.
 */
export default (
  <Popup
    name="PreUnlockOnePopup"
    title="ui.pre_unlock_one_popup.title"
    mood="wink"
    closes="cross"
    height={880}
    inside={[
      <Node name="behind" at={[0, 214]} picture={<rect x={-210} y={-133} width={420} height={266} fill="#6A4BA3" />} />,
      <Sprite name="cover" at={[0, 214]} size={cover} anchor={[0.5, 0.5]} />,
      <Node name="shade" at={[0, 214]} picture={<rect x={-210} y={-133} width={420} height={266} fill="#3A2478" fill-opacity={0.45} />} />,
      <Board name="frame" piece="frame" at={[0, 212]} size={[cover[0] + 36, cover[1] + 40]} />,
      <Node
        name="lock"
        at={[112, 182]}
        picture={icon('lock', { size: 150 })}
        components={[moving(2.2, { angle: '0 8, 1.5 8, 1.6 -6, 1.7 14, 1.8 -2, 1.9 12, 2 8, 2.2 8' })]}
      />,
      <Ink name="text1" say="ui.pre_unlock_one_popup.text1" at={[0, -96]} size={[room, 40]} fontSize={32} bold />,
      <Ink name="text2" say="ui.pre_unlock_one_popup.text2" at={[0, -136]} size={[room, 44]} fontSize={36} colour="#eb3f49" bold />,
      <Ink name="text3" say="ui.pre_unlock_one_popup.text3" at={[0, -176]} size={[room, 40]} fontSize={32} bold />,
      <Ink name="text4" say="ui.pre_unlock_one_popup.text4" at={[0, -226]} size={[room, 60]} fontSize={24} colour="#a8672e" bold />,
    ]}
  >
    <BigButton
      name="btnUnlock"
      say="ui.pre_unlock_one_popup.btnUnlock"
      at={[0, -10]}
      marks={[
        <Sprite name="video" at={[0, 4]} anchor={[0.5, 0.5]} picture={icon('film', { size: 72 })} natural />,
        <Node name="unlockKey" at={[0, 4]} anchor={[0.5, 0.5]} picture={thing('oldKey', { size: 84, turn: -8 })} hidden>
          <Board name="redPoint" piece="badge" at={[40, 32]} size={[44, 40]}>
            <Label name="keyNum" size={[36, 34]} fontSize={25} colour="#ffffff" bold />
          </Board>
        </Node>,
      ]}
    />
    <BigButton
      name="btnUnlockAll"
      iconName="video"
      icon="film"
      tone="yellow"
      say="ui.pre_unlock_one_popup.btnUnlockAll"
      note="times"
      at={[0, -326]}
    />
  </Popup>
);
