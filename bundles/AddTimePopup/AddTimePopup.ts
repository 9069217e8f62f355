import { Constant } from 'Script/Game/Data/Constant';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { SecondChance } from 'Script/Game/UI/SecondChance';
import { component } from 'engine';

@component('AddTimePopup')
export class AddTimePopup extends SecondChance {
  protected readonly offer = {
    amount: Constant.ADD_TIMES,
    text: 'ui.add_time_popup.tips_2',
    button: 'content/btnAddTime',
    event: GameEvent.EVENT_GAME_LEVEL_ADD_TIME,
    scene: 'add_time_window',
  };
}
