import type { NewsSubscription } from 'Script/Core/Platform/HostPlatform';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { HostPopup } from 'Script/Game/UI/HostPopup';
import { component } from 'engine';

const btnSubscribe = 'content/btnSubscribe';

/** Asks whether WeChat may tell the player of new versions. */
@component('WXSubscribePopup')
export class WXSubscribePopup extends HostPopup {
  /** Until WeChat has told it, the button does nothing. */
  private state: NewsSubscription | undefined;

  override startAfter() {
    this.closeBeside();
    this.press(btnSubscribe, () => this.subscribe());
    this.showState(undefined);
    PlatformManager.getInstance().getNewsSubscription((state) => this.showState(state));
  }

  private showState(state: NewsSubscription | undefined) {
    this.state = state;
    const isAccepted = !!state?.isAccepted;
    if (this.isValid) this.showButton(btnSubscribe, isAccepted ? 'hosts.news.wordYDY' : 'hosts.news.subscribe', isAccepted);
  }

  private subscribe() {
    if (!this.state) return;
    if (!this.state.mainSwitch) return this.toast('hosts.news.switched_off');
    if (this.state.isAccepted) return;
    PlatformManager.getInstance().subscribeToNews((isAccepted) => {
      if (isAccepted) this.showState({ mainSwitch: true, isAccepted });
      else this.toast('hosts.news.switched_off');
    });
  }
}
