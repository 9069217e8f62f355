import { icon, thing } from 'art';
import { BigButton } from '../resources/elements/big-button';
import { Popup, room } from '../resources/elements/popup';
import { Prize } from '../resources/elements/prize';
import { Ink } from '../resources/elements/words';

const Presents = () => (
  <g>
    {thing('christmasTree', { size: 240 })}
    {icon('gift', { x: -116, y: 64, size: 130, turn: -10 })}
    {thing('openLock', { x: 118, y: 62, size: 116, turn: 12 })}
  </g>
);

export default (
  <Popup
    name="WXLimitedTimeBenefitsPopup"
    title="hosts.benefits.title"
    tone="red"
    mood="laugh"
    closes="cross"
    height={740}
    inside={[
      <Prize y={150} picture={<Presents />} />,
      <Ink name="tips" say="hosts.benefits.gift" at={[0, -48]} size={[room, 104]} fontSize={44} bold />,
      <Ink name="deadline" say="hosts.benefits.deadline" at={[0, -134]} size={[room, 44]} fontSize={30} colour="#c92c49" bold />,
    ]}
  >
    <BigButton name="btnOk" say="hosts.ok" at={[0, -246]} />
  </Popup>
);
