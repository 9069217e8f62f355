import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';

/** When the host last said that it is done with a video; it may do so before the cover has loaded. */
export const adFlow = { overAt: Number.NEGATIVE_INFINITY };

EventManager.getInstance().regisEvent(
  SysEvent.EVENT_SYS_AD_OVER,
  () => {
    adFlow.overAt = TimeUtils.getTime();
  },
  adFlow,
);
