import { SysEvent } from 'Script/Core/Event/SysEvent';
import { t } from 'Script/Core/I18n/translate';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { BasePopup } from 'Script/Core/UI/Base/BasePopup';
import { adFlow } from 'Script/Game/UI/adFlow';
import { component } from 'engine';

/** Seconds after which the video counts as missing. */
const patience = 10;

/** Keeps every finger off while the host fetches and plays a video. */
@component('AdLoadingPopup')
export class AdLoadingPopup extends BasePopup {
  override loadAfter() {
    this.regisEvent(SysEvent.EVENT_SYS_AD_OVER, this.onAdOver);
  }

  override startAfter() {
    // The host was faster than this cover.
    if (adFlow.overAt >= (this._params?.askedAt ?? Number.POSITIVE_INFINITY)) return this.onAdOver();
    this.scheduleOnce(() => {
      ToastManager.getInstance().show(t('Toast.text6'));
      void this.hide();
    }, patience);
  }

  onAdOver() {
    void this.hide();
  }
}
