import { system } from 'engine';
import { Instance } from '../../Data/Instance';
import { Banner } from '../common/Banner';
import { wx } from './api';

export class WXBanner extends Banner {
  static getInstance() {
    return Instance.get(WXBanner);
  }

  protected createAd(options: { adUnitId: string; adIntervals: number }) {
    const { windowWidth, windowHeight } = wx().getSystemInfoSync() ?? {
      windowWidth: system.window.width,
      windowHeight: system.window.height,
    };
    return wx().createBannerAd({ ...options, style: { width: 200, top: windowHeight - 110, left: (windowWidth - 320) / 2 } });
  }
}
