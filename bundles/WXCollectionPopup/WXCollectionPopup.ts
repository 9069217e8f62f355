import { SysEvent } from 'Script/Core/Event/SysEvent';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { grantOne } from 'Script/Game/Reward/hostGifts';
import { HostPopup } from 'Script/Game/UI/HostPopup';
import { component } from 'engine';

const btnReceive = 'content/btnReceive';

/** One key for adding the game to WeChat's favourites, which the player does in WeChat's own menu. */
@component('WXCollectionPopup')
export class WXCollectionPopup extends HostPopup {
  private readonly user = GameUser.getInstance();

  override startAfter() {
    this.regisEvent(SysEvent.EVENT_SYS_WX_COLLECTION_AWARD, this.refresh);
    this.closeBeside();
    this.press(btnReceive, () => this.receive());
    this.refresh();
  }

  private refresh() {
    const isTaken = this.user.wxCollectionRewardStatus;
    this.showButton(btnReceive, isTaken ? 'hosts.wordYLQ' : 'hosts.favourites.receive', isTaken || !GameData.showWXCollectionReward);
  }

  private receive() {
    if (this.user.wxCollectionRewardStatus) return this.toast('hosts.favourites.taken');
    if (!GameData.showWXCollectionReward) return this.toast('hosts.not_done');
    this.user.wxCollectionRewardStatus = true;
    grantOne('unlockKey');
    this.toast('hosts.got_key');
    this.refresh();
  }
}
