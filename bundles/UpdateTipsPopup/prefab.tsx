import { clear, colours, effect, wash } from 'art';
import { Node, Sprite } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Popup, room } from '../resources/elements/popup';
import { Ink } from '../resources/elements/words';

const Shine = () => (
  <g>
    <circle r={150} fill={wash([clear(colours.yellow, 0.9), clear(colours.yellow, 0)], 'out')} />
    {effect('sparkles', { x: 96, y: -70, scale: 0.9 })}
    {effect('sparkles', { x: -104, y: 40, scale: 0.6 })}
  </g>
);

export default (
  <Popup
    name="UpdateTipsPopup"
    title="ui.update_tips_popup.title"
    mood="idea"
    closes="beside"
    height={700}
    inside={[
      <Node name="shine" at={[0, 134]} picture={<Shine />} />,
      <Sprite name="gift" at={[0, 134]} anchor={[0.5, 0.5]} scale={1.9} natural />,
      <Ink name="tips" at={[0, -76]} size={[room, 150]} fontSize={46} rich bold />,
      <BigButton name="btnGo" icon="play" say="ui.update_tips_popup.btn_go" at={[0, -220]} />,
    ]}
  />
);
