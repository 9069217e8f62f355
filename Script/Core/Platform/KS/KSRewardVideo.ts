import { Instance } from '../../Data/Instance';
import { RewardVideo } from '../common/RewardVideo';
import { ks } from './api';

export class KSRewardVideo extends RewardVideo {
  static getInstance() {
    return Instance.get(KSRewardVideo);
  }

  protected createAd(adUnitId: string) {
    return ks().createRewardedVideoAd({ adUnitId });
  }

  protected hidesGame() {
    return ks().getSystemInfoSync()?.platform === 'ios';
  }
}
