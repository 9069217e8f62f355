/*
 * Lays out the sign-in notice from top to bottom: a picture, the name of the gift, a line about
 * the levels and one button to confirm.
 */
import { icon, thing } from 'art';
import { BigButton } from '../resources/elements/big-button';
import { Popup, room } from '../resources/elements/popup';
import { Prize, PrizeName } from '../resources/elements/prize';
import { Ink } from '../resources/elements/words';

/**
 * The lock is painted last and so lies over the inner edges of the ticket and the key, which lean
 * outwards at either side.
 */
const OpenHouse = () => (
  <g>
    {icon('ticket', { x: -112, y: 34, size: 160, turn: -22 })}
    {icon('key', { x: 122, y: 34, size: 140, turn: 16 })}
    {thing('openLock', { size: 200 })}
  </g>
);

export default (
  <Popup
    name="TTLimitedTimeSignInRewardsPopup"
    title="hosts.sign_in.title"
    tone="blue"
    mood="proud"
    closes="cross"
    height={700}
    inside={[
      <Prize y={140} picture={<OpenHouse />} />,
      <PrizeName say="hosts.sign_in.for_good" at={[0, -36]} />,
      <Ink name="tips" say="hosts.sign_in.all_levels" at={[0, -110]} size={[room, 52]} fontSize={38} bold />,
    ]}
  >
    <BigButton name="btnOk" say="hosts.ok" at={[0, -226]} />
  </Popup>
);
