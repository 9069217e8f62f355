import { EventManager } from 'Script/Core/Event/EventManager';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { component } from 'engine';

/** A warning before a frightening level. Only its two buttons close it. */
@component('TerrorPopup')
export class TerrorPopup extends GamePopup {
  override startAfter() {
    this.press('content/panel', () => {});
    this.press('content/btnCancel', () => this.close());
    this.press('content/btnEnterGame', () => {
      this.close();
      EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_ENTER_GAME);
    });
  }
}
