import { EventManager } from 'Script/Core/Event/EventManager';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { GameManager, type SignInDayConfig } from 'Script/Game/Manager/GameManager';
import { tellGift } from 'Script/Game/Reward/hostGifts';
import { Rewards } from 'Script/Game/Reward/Rewards';
import { openForHours } from 'Script/Game/Reward/unlockWindow';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { component } from 'engine';
import { SignInPopup_DayItem, SignInState } from './SignInPopup_DayItem/SignInPopup_DayItem';

/** A gift a day, better ones towards the end of the week. The week waits for players who miss a day. */
@component('SignInPopup')
export class SignInPopup extends GamePopup {
  dayItemList: SignInPopup_DayItem[] = [];
  isReceived = false;
  /** The day of the week that this popup offers. */
  private day = 0;
  /** How many times today's gift has been paid, by whichever popup. Before this run it was paid in full. */
  private static paid = 3;

  override startAfter() {
    this.dayItemList = this.at('content/panel/layout').getComponentsInChildren(SignInPopup_DayItem);
    this.initData();
    this.initButton();
    this.regisEvent(GameEvent.EVENT_GAME_SIGNED_IN, () => this.showReceived());
    GameData.gameStatus = GameStatus.PAUSE;
  }

  /** Days of this week that are taken. A stored count that no week has begins a new one. */
  private get signInNum() {
    const { signInNum } = GameUser.getInstance();
    return signInNum in this.dayItemList ? signInNum : 0;
  }

  private initData() {
    const { todayDate, lastSignInDate } = GameUser.getInstance();
    const { signInNum } = this;
    this.day = signInNum;
    this.isReceived = todayDate === lastSignInDate;
    this.changeButtonState(this.isReceived);
    // Right after the seventh day the whole week is behind the player.
    const taken = this.isReceived && signInNum === 0 ? this.dayItemList.length : signInNum;
    for (const [day, item] of this.dayItemList.entries()) {
      item.onInit(GameManager.getInstance().signInConfig[day]);
      const isNext = day === taken && !this.isReceived;
      item.changeState(day < taken ? SignInState.Received : isNext ? SignInState.Can_Receive : SignInState.Normal);
    }
  }

  changeButtonState(received: boolean) {
    this.at('content/layout_btn/btnGet').active = !received;
    this.at('content/layout_btn/btnGet3').active = !received;
    this.at('content/layout_btn/btnNoGet').active = received;
  }

  private initButton() {
    const rewards = new Rewards(this);
    this.press('content/layout_btn/btnGet', () => this.getRewards(1));
    // Only a video gives three times as much.
    this.press('content/layout_btn/btnGet3', () => rewards.take({ scene: 'signIn3', grant: () => this.getRewards(3) }, false));
    this.press('content/panel', () => {});
    this.closeBeside();
  }

  getRewards(times: 1 | 3) {
    const user = GameUser.getInstance();
    const isSignedIn = user.todayDate === user.lastSignInDate;
    // Whoever took the gift while the video still loaded gets the rest of the three.
    const due = times - (isSignedIn ? SignInPopup.paid : 0);
    if (due <= 0) return;
    const gift = GameManager.getInstance().signInConfig[this.day];
    SignInPopup.paid = times;
    tellGift(gift.itemName, gift.num * due);
    give(gift, gift.num * due);
    if (isSignedIn) return;
    user.lastSignInDate = user.todayDate;
    user.signInNum = (this.day + 1) % this.dayItemList.length;
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_SIGNED_IN);
  }

  /** The gift may have come by an earlier popup, whose video took its time. */
  private showReceived() {
    this.isReceived = true;
    this.changeButtonState(true);
    this.dayItemList[this.day].changeState(SignInState.Received);
    this.close();
  }
}

function give({ item }: SignInDayConfig, amount: number) {
  if (item === 'time') {
    openForHours(amount);
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_UNLOCK_ALL_BY_TYPE);
    return;
  }
  GameUser.getInstance()[item] += amount;
  EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_UPDATE_UNLOCK_KEY);
}
