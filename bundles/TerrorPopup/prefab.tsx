/*
 * Builds the warning's tree, with a haunted picture over its text and a ghost behind the board;
 * the popup's script binds its presses to the names of the two buttons.
 */
import { animal, picture, shot } from 'art';
import { Node } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Popup, room } from '../resources/elements/popup';
import { Ink } from '../resources/elements/words';

/**
 * The buttons are 252 wide and centred at -134 and 134, so 16 remain free between them.
 */
export default (
  <Popup
    name="TerrorPopup"
    title="ui.terror_popup.title"
    tone="violet"
    mood="shock"
    light="#9A7CFF"
    height={764}
    behind={<Node name="ghost" at={[-196, 322]} picture={animal('ghost', { scale: 1.2, face: 'laugh' })} />}
    inside={[
      <Node name="picture" at={[0, 268]} picture={picture(shot('haunted'), { width: 480, height: 230, curtain: false })} />,
      <Ink name="tips" say="ui.terror_popup.tips" at={[0, -82]} size={[room, 176]} fontSize={36} rich bold />,
    ]}
  >
    <BigButton name="btnCancel" tone="grey" say="ui.terror_popup.btn_cancel" at={[-134, -252]} size={[252, 116]} />
    <BigButton name="btnEnterGame" tone="red" say="ui.terror_popup.btn_enter_game" at={[134, -252]} size={[252, 116]} />
  </Popup>
);
