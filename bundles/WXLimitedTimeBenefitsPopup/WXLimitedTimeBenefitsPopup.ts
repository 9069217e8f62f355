import { EventManager } from 'Script/Core/Event/EventManager';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { openUntil, timeOf } from 'Script/Game/Reward/hostGifts';
import { HostPopup } from 'Script/Game/UI/HostPopup';
import { component } from 'engine';

/** Every level is open until a fixed day. Whoever closes the popup has the gift, too. */
@component('WXLimitedTimeBenefitsPopup')
export class WXLimitedTimeBenefitsPopup extends HostPopup {
  override loadAfter() {
    this.closeBeside(() => this.closeEvent());
    this.press('content/btnOk', () => this.closeEvent());
  }

  private closeEvent() {
    openUntil(timeOf(GameData.limitedTimeBenefitsDeadline));
    PlatformManager.getInstance().setCloudStorageSync(['unlockLevelAll']);
    GameUser.getInstance().wxLimitedTimeBenefitsReceiveStatus = true;
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_UPDATE_BTN_LIMITED_TIME_BENEFITS);
    this.close();
  }
}
