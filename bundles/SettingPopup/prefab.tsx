import { type IconName, icon, inked, toggle, tones } from 'art';
import { Node } from 'engine/scene';
import { Board } from '../resources/elements/board';
import { Popup, room } from '../resources/elements/popup';
import { Ink } from '../resources/elements/words';

const State = ({ mark, on }: { mark: IconName; on: boolean }) => (
  <g>
    <circle cx={70 - room / 2} cy={0} r={44} {...inked(on ? tones.blue[1] : tones.grey[1], 5)} />
    {icon(mark, { x: 70 - room / 2, size: 74 })}
    <g transform={`translate(${room / 2 - 172} -40) scale(1.26)`}>{toggle({ on })}</g>
  </g>
);

const Switch = ({ name, mark, say, y }: { name: string; mark: IconName; say: string; y: number }) => (
  <Board name={name} piece="row" size={[room, 130]} at={[0, y]} components={[{ type: 'Button', pressedScale: 0.97 }]}>
    <Node name="icon">
      <Node name="on" picture={<State mark={mark} on />} />
      <Node name="off" picture={<State mark={mark} on={false} />} />
    </Node>
    <Ink name="text" say={say} at={[-24, 0]} size={[190, 90]} fontSize={42} align="left" bold colour="#3b1b20" />
  </Board>
);

export default (
  <Popup
    name="SettingPopup"
    title="ui.setting_popup.title"
    tone="blue"
    mood="wink"
    closes="cross"
    height={462}
    inside={[
      <Switch name="btnSound" mark="sound" say="ui.setting_popup.sound" y={70} />,
      <Switch name="btnMusic" mark="music" say="ui.setting_popup.music" y={-84} />,
    ]}
  />
);
