import type { Attribution } from 'Script/Core/Platform/Android/messages';
import type { VideoEnd } from 'Script/Core/Platform/common/api';
import type { System } from 'engine';
import { Runtime } from './Runtime';

/** The apps have no global of their own: their shell tells the engine's `system` what they are. */
const native = { isNative: true, isMobile: true, browser: '', safeArea: { x: 0, y: 68, width: 750, height: 1178 } };

export class IOSApp extends Runtime {
  readonly facts: Partial<System> = { ...native, os: 'iOS' };
}

/** A call is noted by its method's name, with the texts, the class path and the signature as values. */
export class AndroidApp extends Runtime {
  attribution: Attribution = {
    clickId: 'click-1',
    uuid: 'app-uuid',
    android_id: 'device-1',
    gaid: 'gaid-1',
    ad_network: 'organic',
    campaign_id: 'campaign-1',
    campaign_name: 'Spring',
    network_type: { version: '13', device_model: 'T1', brand: 'Tomato' },
    os_version: 'Android 13',
    orientation: 'portrait',
    resolution_width: 1080,
    resolution_height: 1920,
  };

  readonly facts: Partial<System> = {
    ...native,
    os: 'Android',
    callHost: (classPath, name, signature, ...texts) => {
      this.calls.push({ name, values: [texts, classPath, signature] });
      if (name === 'getClickId') void this.promise(name, () => this.send('getClickIdEvent', this.attribution));
    },
  };

  sendText(text: string | null): void {
    (globalThis as unknown as { vornGameSDKCallbacks(text: string | null): void }).vornGameSDKCallbacks(text);
  }

  send(name: string, fields: object = {}): void {
    this.sendText(JSON.stringify({ name, ...fields }));
  }

  closeVideo({ isEnded }: VideoEnd): void {
    this.send('OnRewardedVideoAdShowEvent');
    if (isEnded) this.send('OnRewardedVideoRewardEvent');
    this.send('OnRewardedVideoAdCloseEvent');
  }

  failVideo(): void {
    this.send('OnRewardedVideoAdFailedEvent');
  }
}
