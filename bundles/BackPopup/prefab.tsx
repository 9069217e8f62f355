import { Node } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Popup, room } from '../resources/elements/popup';
import { RoundButton } from '../resources/elements/round-button';
import { Ink } from '../resources/elements/words';

export default (
  <Popup
    name="BackPopup"
    title="ui.back_popup.title"
    mood="sleep"
    light="#8CA8FF"
    height={684}
    inside={<Ink name="tips" say="ui.back_popup.tips" at={[0, 196]} size={[room + 10, 100]} fontSize={30} bold />}
    beside={<RoundButton name="btnBack" icon="back" say="ui.game_win_popup.btn_back" edges={{ left: 28, top: 80 }} room={132} face={100} />}
  >
    <BigButton name="btnContinueGame" icon="play" say="ui.back_popup.continue_game" at={[0, 72]} />
    <Node name="btns">
      <BigButton name="btnRefresh" icon="replay" tone="yellow" say="ui.back_popup.replay" at={[0, -60]} />
      <BigButton name="btnShare" icon="share" tone="red" say="ui.back_popup.ask_for_help" at={[0, -192]} />
    </Node>
  </Popup>
);
