import { icon, littleHouse, put } from 'art';
import { type DetailedPicture, Node, Sprite } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { moving } from '../resources/elements/movement';
import { Popup, room } from '../resources/elements/popup';
import { Ink } from '../resources/elements/words';

const ring: DetailedPicture = {
  art: <rect x={4} y={4} width={82} height={82} rx={34} fill="none" stroke="#FFC42E" stroke-width={8} />,
  insets: [42, 42, 42, 42],
  name: 'ring',
};

export default (
  <Popup
    name="UpgradePopup"
    title="ui.upgrade_popup.title"
    mood="idea"
    height={760}
    inside={[
      <Node name="house" at={[0, 90]} picture={put(littleHouse, { scale: 0.7 })} />,
      <Ink name="tips1" say="ui.upgrade_popup.tips_1" at={[0, 20]} size={[room, 96]} fontSize={34} bold />,
      <Ink name="tips2" say="ui.upgrade_popup.tips_2" at={[0, -66]} size={[room, 64]} fontSize={44} colour="#eb3f49" bold />,
      <Ink name="tips3" say="ui.upgrade_popup.tips_3" at={[0, -136]} size={[room, 50]} fontSize={34} bold />,
    ]}
    beside={
      <Node name="dailyTasksGuide" hidden>
        <Node name="step">
          <Sprite name="mask" size={[90, 90]} scale={1.2} anchor={[0.5, 0.5]} picture={ring} sliced />
          <Node
            name="guide"
            at={[70, -96]}
            picture={icon('hand', { size: 118 })}
            components={[moving(0.8, { y: '0 -96, .4 -120, .8 -96' })]}
            hidden
          />
        </Node>
      </Node>
    }
  >
    <BigButton name="btnCancel" tone="grey" say="ui.upgrade_popup.btn_cancel" at={[-140, -256]} size={[240, 100]} />
    <BigButton name="btnGoNow" say="ui.upgrade_popup.btn_go_now" at={[130, -256]} size={[256, 100]} />
  </Popup>
);
