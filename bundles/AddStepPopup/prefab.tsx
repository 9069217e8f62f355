import { icon } from 'art';
import { SecondChance } from '../resources/elements/second-chance';

const Steps = () => (
  <g>
    {icon('steps', { x: -96, y: 34, size: 104, turn: 60 })}
    {icon('steps', { x: 28, y: -8, size: 146, turn: 60 })}
  </g>
);

export default (
  <SecondChance
    name="AddStepPopup"
    group="add_step_popup"
    button={['btnAddStep', 'btn_add_step']}
    mood="dark"
    tone="blue"
    picture={<Steps />}
    warning="ui.add_step_popup.tips_3"
  />
);
