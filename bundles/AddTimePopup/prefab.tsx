import { effect, icon } from 'art';
import { SecondChance } from '../resources/elements/second-chance';

const Clock = () => (
  <g>
    {effect('speed', { x: -96, scale: 0.8, colour: '#F3B46B' })}
    {icon('clock', { size: 178, turn: -10 })}
  </g>
);

export default (
  <SecondChance name="AddTimePopup" group="add_time_popup" button={['btnAddTime', 'btn_add_time']} mood="shock" picture={<Clock />} />
);
