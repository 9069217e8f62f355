/*
 * Lays out the recall notice: the picture of the gift, its name below and one button to confirm.
 */
import { icon } from 'art';
import { BigButton } from '../resources/elements/big-button';
import { Popup } from '../resources/elements/popup';
import { Prize, PrizeName } from '../resources/elements/prize';

/**
 * Later pictures are painted over earlier ones, so the large bulb comes last and stands before the
 * two tilted ones.
 */
const Tips = () => (
  <g>
    {icon('bulb', { x: -118, y: 26, size: 150, turn: -20 })}
    {icon('bulb', { x: 118, y: 26, size: 150, turn: 20 })}
    {icon('bulb', { size: 210 })}
  </g>
);

export default (
  <Popup
    name="TTLimitedTimeRecallRewardsPopup"
    title="hosts.recall.title"
    mood="laugh"
    closes="cross"
    height={640}
    inside={[<Prize y={110} picture={<Tips />} />, <PrizeName say="hosts.recall.gift" at={[0, -66]} />]}
  >
    <BigButton name="btnOk" say="hosts.ok" at={[0, -196]} />
  </Popup>
);
