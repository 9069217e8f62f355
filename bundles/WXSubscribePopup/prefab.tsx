import { icon, thing } from 'art';
import { BigButton } from '../resources/elements/big-button';
import { Popup, room } from '../resources/elements/popup';
import { Prize } from '../resources/elements/prize';
import { Ink } from '../resources/elements/words';

const News = () => (
  <g>
    {icon('ticket', { x: -116, y: 40, size: 140, turn: -20 })}
    {thing('letter', { x: 120, y: 44, size: 120, turn: 14 })}
    {thing('bell', { size: 200, turn: -10 })}
  </g>
);

export default (
  <Popup
    name="WXSubscribePopup"
    title="hosts.news.title"
    tone="green"
    mood="wink"
    closes="cross"
    height={680}
    inside={[
      <Prize y={130} picture={<News />} />,
      <Ink name="tips" say="hosts.news.offer" at={[0, -68]} size={[room, 120]} fontSize={37} bold />,
    ]}
  >
    <BigButton name="btnSubscribe" at={[0, -216]} />
  </Popup>
);
