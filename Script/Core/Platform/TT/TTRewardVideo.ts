import { engine, log } from 'engine';
import { Instance } from '../../Data/Instance';
import type { VideoAd, VideoEnd } from '../common/api';
import { RewardVideo } from '../common/RewardVideo';
import type { MultiRewardOptions, RewardCallback } from '../HostPlatform';
import { tt } from './api';

/** Douyin keeps one video at a time, may bring several rewards with it, and deserves a second try. */
export class TTRewardVideo extends RewardVideo {
  static getInstance() {
    return Instance.get(TTRewardVideo);
  }

  private _currentAdUnitId: string | undefined;

  playVideo(adUnitId: string | undefined, callback: RewardCallback, multiReward?: MultiRewardOptions): void {
    if (this._currentAdUnitId && this._currentAdUnitId !== adUnitId) this.destroy(this._currentAdUnitId);
    this._currentAdUnitId = adUnitId;
    super.playVideo(adUnitId, callback, multiReward);
  }

  protected createAd(adUnitId: string, multiReward?: MultiRewardOptions) {
    return tt().createRewardedVideoAd({ adUnitId, multiton: !!multiReward, ...multiReward });
  }

  protected hidesGame() {
    return tt().getSystemInfoSync()?.platform === 'ios';
  }

  protected pauseGame(): void {
    super.pauseGame();
    engine.pause();
  }

  /** If this fails too, the player hears of it through the runtime's error. */
  protected onRefused(ad: VideoAd): void {
    log.log(' 激励存在异常，尝试2次拉去 ');
    ad.load()
      .then(() => this.show(ad))
      .catch((reason) => log.log(' 激励存在异常', reason));
  }

  protected countOf({ count }: VideoEnd) {
    return count;
  }
}
