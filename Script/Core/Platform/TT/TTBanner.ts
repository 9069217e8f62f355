import { system } from 'engine';
import { Instance } from '../../Data/Instance';
import { Banner } from '../common/Banner';
import { isMainApp, tt } from './api';

const width = 208;

export class TTBanner extends Banner {
  static getInstance() {
    return Instance.get(TTBanner);
  }

  protected createAd(options: { adUnitId: string; adIntervals: number }) {
    if (!isMainApp()) return undefined;
    const { windowWidth, windowHeight } = tt().getSystemInfoSync() ?? {
      windowWidth: system.window.width,
      windowHeight: system.window.height,
    };
    return tt().createBannerAd({ ...options, style: { width, top: windowHeight - 200, left: (windowWidth - width) / 2 } });
  }
}
