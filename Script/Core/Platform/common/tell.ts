/** How a host's news reaches the player and the rest of the game. */

import { SysData } from '../../Data/SysData';
import { EventManager } from '../../Event/EventManager';
import { SysEvent } from '../../Event/SysEvent';
import { t } from '../../I18n/translate';
import { ToastManager } from '../../Manager/ToastManager';
import { TimeUtils } from '../../Utils/TimeUtils';

export const toast = (phrase: string) => ToastManager.getInstance().show(t(phrase));
export const post = (event: string, data?: unknown) => EventManager.getInstance().postEvent(event, data);

/** Where a host doesn't tell how a share or a shortcut went, more than 3 s away from the game count as done. */
export const wasAwayLongEnough = () => TimeUtils.isPassTime(SysData.getInstance().shareTime, 3);

/** When the game is shown again: the share under way, if any, has ended. */
export function endShare(): void {
  const flags = SysData.getInstance();
  if (!flags.sharing) return;
  flags.sharing = false;
  post(SysEvent.EVENT_SYS_GET_TIPS_BY_SHARE, wasAwayLongEnough());
}
