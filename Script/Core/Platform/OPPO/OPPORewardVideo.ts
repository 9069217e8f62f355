import { Instance } from '../../Data/Instance';
import { ToastManager } from '../../Manager/ToastManager';
import { offered } from '../common/offered';
import { RewardVideo } from '../common/RewardVideo';
import { qg } from './api';
import { OPPOVideo } from './OPPOVideo';

/** Speaks up when a video is cut short, too; and in Chinese, whatever the player reads. */
export class OPPORewardVideo extends RewardVideo {
  static getInstance() {
    return Instance.get(OPPORewardVideo);
  }

  protected createAd(adUnitId: string) {
    const made = qg().createRewardedVideoAd({ adUnitId });
    return made && new OPPOVideo(offered(made));
  }

  protected hidesGame() {
    return false;
  }

  protected override tellFailure(): void {
    ToastManager.getInstance().show('获取广告失败！');
  }

  protected override tellError(): void {
    this.tellFailure();
  }

  protected override tellCutShort(): void {
    ToastManager.getInstance().show('观看完整广告才可以获得奖励！');
  }
}
