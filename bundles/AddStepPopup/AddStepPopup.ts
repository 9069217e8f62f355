import { Constant } from 'Script/Game/Data/Constant';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { SecondChance } from 'Script/Game/UI/SecondChance';
import { component } from 'engine';

@component('AddStepPopup')
export class AddStepPopup extends SecondChance {
  protected readonly offer = {
    amount: Constant.ADD_STEP,
    text: 'ui.add_step_popup.tips_2',
    button: 'content/btnAddStep',
    event: GameEvent.EVENT_GAME_LEVEL_ADD_STEP,
    scene: 'add_step_window',
  };
}
