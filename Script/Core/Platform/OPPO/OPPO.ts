import { GameConfig } from 'Script/Game/Config/GameConfig';
import { log } from 'engine';
import { BareHost } from '../common/BareHost';
import { endShare } from '../common/tell';
import type { RewardCallback } from '../HostPlatform';
import { PlatformType } from '../PlatformConfig';
import { qg } from './api';
import { OPPORewardVideo } from './OPPORewardVideo';

const ignore = () => {};

/** OPPO's quick games: videos and a shortcut, no login and no statistics. */
export class OPPO extends BareHost {
  private readonly platformConfig = GameConfig.platformConfig[PlatformType.OPPO];
  private readonly videos = OPPORewardVideo.getInstance();

  override init(): void {
    log.log('OPPO小游戏 init');
    this.videos.create(this.platformConfig.adConfig.video[0]);
    qg().onShow(endShare);
  }

  getSafeAreaY(): number {
    return 30;
  }

  override checkSession(callback: (ok: boolean) => void): void {
    callback(true);
  }

  override rewardVideoAdShow(callback: RewardCallback, index = 0): void {
    this.videos.playVideo(this.platformConfig.adConfig.video[index], callback);
  }

  override addShortcut(): void {
    qg().hasShortcutInstalled({
      success: (isInstalled) => isInstalled || qg().installShortcut({ success: ignore, fail: ignore, complete: ignore }),
    });
  }
}
