/*
 * Supplies what UnlockAll leaves open for the chapter list's popup: the form of the progress, such
 * as 1/3, and an event that has the buttons updated after a reward.
 */
import { EventManager } from 'Script/Core/Event/EventManager';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { UnlockAll } from 'Script/Game/UI/UnlockAll';
import { component } from 'engine';

/** Opens every level; asked for from the chapter list. */
@component('PreUnlockPopup')
export class PrePlayPopup extends UnlockAll {
  protected progressText(watched: number) {
    return `${watched}/3`;
  }

  protected earned() {
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_UPDATE_BUTTON_UPDATE_ALL);
  }
}
