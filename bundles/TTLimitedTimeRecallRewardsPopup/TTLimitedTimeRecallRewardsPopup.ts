/*
 * Fits the shared push card notice to the recall card: it supplies the card's id, the flag to
 * clear once shown, and a message for when it is read.
 */
import { Constant } from 'Script/Game/Data/Constant';
import { GameData } from 'Script/Game/Data/GameData';
import { PushCardNotice } from 'Script/Game/UI/PushCardNotice';
import { component } from 'engine';

/** Three tips for coming back. */
@component('TTLimitedTimeRecallRewardsPopup')
export class TTLimitedTimeRecallRewardsPopup extends PushCardNotice {
  protected readonly cardId = Constant.TT_PUSH_CARD_RECALL;

  protected markAsShown() {
    GameData.showTTPushCardRecall = false;
  }

  protected override onRead() {
    this.toast('hosts.recall.got_tips');
  }
}
