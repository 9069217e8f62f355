import { Node } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Popup } from '../resources/elements/popup';
import { DayItem } from './SignInPopup_DayItem/prefab';

const columns = [-184, 0, 184];

export default (
  <Popup
    name="SignInPopup"
    title="ui.signin_popup.title"
    tone="blue"
    mood="laugh"
    closes="cross"
    closer="background"
    height={900}
    inside={
      <Node name="layout">
        {[248, 4].map((y) => columns.map((x) => <DayItem at={[x, y]} />))}
        <DayItem at={[0, -190]} size={[542, 132]} />
      </Node>
    }
  >
    <Node name="layout_btn" at={[0, -328]}>
      <BigButton name="btnGet" say="ui.signin_popup.btnGet" at={[-156, 0]} size={[230, 112]} fontSize={40} />
      <BigButton name="btnGet3" icon="film" tone="yellow" say="ui.signin_popup.btnGet3" at={[122, 0]} size={[300, 112]} fontSize={40} />
      <BigButton name="btnNoGet" tone="grey" say="ui.signin_popup.btnNoGet" size={[540, 112]} hidden />
    </Node>
  </Popup>
);
