import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { GameUser } from 'Script/Game/Data/GameUser';
import { grantDesktopReward } from 'Script/Game/Reward/hostGifts';
import { HostPopup } from 'Script/Game/UI/HostPopup';
import { component } from 'engine';

const btnAdd = 'content/panel/btnAdd';
const btnOk = 'content/panel/btnOk';

/** Gives the reward once a day to whoever came through the shortcut; the others can add one. */
@component('AddToDesktopIOSPopup')
export class AddToDesktopIOSPopup extends HostPopup {
  override startAfter() {
    const { isDesktopEnter, receiveDesktopEntryRewardTime } = GameUser.getInstance();
    const isTaken = TimeUtils.isSameDay(receiveDesktopEntryRewardTime, TimeUtils.getTime());
    this.at(isDesktopEnter ? btnOk : btnAdd).active = true;
    this.showButton(btnOk, isTaken ? 'hosts.wordYLQ' : 'hosts.wordLQ', isTaken);
    this.closeBeside();
    this.press(btnAdd, () => PlatformManager.getInstance().addShortcut());
    this.press(btnOk, () => (isTaken ? this.toast('hosts.already_taken') : this.claim()));
  }

  private claim() {
    grantDesktopReward();
    this.toast('added.all_new_levels_unlocked');
    this.close();
  }
}
