import { GameEvent } from 'Script/Game/Event/GameEvent';
import { grantDesktopReward } from 'Script/Game/Reward/hostGifts';
import { HostPopup } from 'Script/Game/UI/HostPopup';
import { component } from 'engine';

const btnAdd = 'content/panel/btnAdd';
const btnOk = 'content/panel/btnOk';

/** Adds the shortcut, and gives the reward once the host has said that it is there. */
@component('AddToDesktopPopup')
export class AddToDesktopPopup extends HostPopup {
  override startAfter() {
    this.at(btnAdd).active = true;
    this.closeBeside();
    this.press(btnAdd, () => this.askForShortcut());
    this.press(btnOk, () => this.claim());
    this.regisEvent<boolean>(GameEvent.EVENT_GAME_ADD_DESK_TOP, (isAdded) => isAdded && this.offerClaim());
  }

  private offerClaim() {
    this.at(btnAdd).active = false;
    this.at(btnOk).active = true;
    this.showButton(btnOk, 'hosts.wordLQ', false);
  }

  private claim() {
    this.at(btnOk).active = false;
    grantDesktopReward();
    this.toast('hosts.desktop.granted');
    this.close();
  }
}
