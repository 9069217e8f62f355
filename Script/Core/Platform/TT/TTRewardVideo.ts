import { engine } from 'engine';
import { Instance } from '../../Data/Instance';
import type { VideoEnd } from '../common/api';
import { RewardVideo } from '../common/RewardVideo';
import type { MultiRewardOptions, RewardCallback } from '../HostPlatform';
import { tt } from './api';

/** Douyin keeps one video at a time, and may bring several rewards with it. */
export class TTRewardVideo extends RewardVideo {
  static getInstance() {
    return Instance.get(TTRewardVideo);
  }

  protected override readonly noVideo = [1004, 1005, 1006, 1007];
  private _currentAdUnitId: string | undefined;

  override playVideo(adUnitId: string | undefined, callback: RewardCallback, multiReward?: MultiRewardOptions): void {
    if (this._currentAdUnitId && this._currentAdUnitId !== adUnitId) {
      if (this.isSecondTap()) return;
      this.destroy(this._currentAdUnitId);
    }
    this._currentAdUnitId = adUnitId;
    super.playVideo(adUnitId, callback, multiReward);
  }

  protected createAd(adUnitId: string, multiReward?: MultiRewardOptions) {
    return tt().createRewardedVideoAd({ adUnitId, multiton: !!multiReward, ...multiReward });
  }

  protected hidesGame() {
    return tt().getSystemInfoSync()?.platform === 'ios';
  }

  protected override pauseGame(): void {
    super.pauseGame();
    engine.pause();
  }

  /** The player hears of it through the runtime's error. */
  protected override onRefused(): void {}

  protected override countOf({ count }: VideoEnd) {
    return count;
  }
}
