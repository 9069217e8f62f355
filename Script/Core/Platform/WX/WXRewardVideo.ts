import { Instance } from '../../Data/Instance';
import { RewardVideo } from '../common/RewardVideo';
import { wx } from './api';

export class WXRewardVideo extends RewardVideo {
  static getInstance() {
    return Instance.get(WXRewardVideo);
  }

  protected createAd(adUnitId: string) {
    return wx().createRewardedVideoAd({ adUnitId });
  }

  protected hidesGame() {
    return wx().getSystemInfoSync()?.platform === 'ios';
  }
}
