/*
 * Fits the shared push card notice to the sign-in card, with the card's id and the flag to clear
 * once it has been shown.
 */
import { Constant } from 'Script/Game/Data/Constant';
import { GameData } from 'Script/Game/Data/GameData';
import { PushCardNotice } from 'Script/Game/UI/PushCardNotice';
import { component } from 'engine';

/** Every level is open, for good. */
@component('TTLimitedTimeSignInRewardsPopup')
export class TTLimitedTimeSignInRewardsPopup extends PushCardNotice {
  protected readonly cardId = Constant.TT_PUSH_CARD_SIGN;

  protected markAsShown() {
    GameData.showTTPushCardSign = false;
  }
}
