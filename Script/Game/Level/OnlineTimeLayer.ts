import { EventManager } from 'Script/Core/Event/EventManager';
import { t } from 'Script/Core/I18n/translate';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { Component, component, stage } from 'engine';
import { Constant } from '../Data/Constant';
import { GameUser } from '../Data/GameUser';
import { GameEvent } from '../Event/GameEvent';

/** Five minutes of play open the new levels for a day. The tick is not driven yet. */
@component('OnlineTimeLayer')
export class OnlineTimeLayer extends Component {
  override onLoad() {
    stage.keep(this.node);
  }

  updateDataSecond() {
    const user = GameUser.getInstance();
    const now = TimeUtils.getTime();
    if (now > user.unlockLatestTime) user.unlockLatestLineTime--;
    if (user.unlockLatestLineTime > 0) return;
    user.unlockLatestLineTime = Constant.UNLOCK_LATEST_LINE_TIMES;
    user.unlockLatestTime = now + Constant.UNLOCK_LATEST_TIMES;
    EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_UNLOCK_UPDATE);
    ToastManager.getInstance().show(t('added.all_new_levels_unlocked'));
  }
}
