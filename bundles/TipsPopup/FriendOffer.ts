/*
 * Decides when a share button may replace a video button, starts the share and books its result.
 * The counters live on GameUser, so they outlast this object, which knows just its level. The kind
 * of reward travels through SysData: onClickShare writes it, and returned reads it to name the
 * reported scene.
 */
import { ShareRewardType, SysData } from 'Script/Core/Data/SysData';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import { PlatformUtils } from 'Script/Core/Utils/PlatformUtils';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { invitation } from 'Script/Game/UI/levelNews';

/** On WeChat, players who watch many videos may now and then share in place of the next one; once for each level. */
export class FriendOffer {
  constructor(private readonly levelId: number) {}

  /** Makes the offer for today when its time has come. */
  isOpen(): boolean {
    if (!PlatformUtils.isWechat()) return false;
    const user = GameUser.getInstance();
    const { total, adPremise, adInterval } = GameData.shareConfig;
    if (!user.isShowShare) {
      if (user.rewardedVideoAdCount < adPremise) return false;
      user.isShowShare = true;
      // The first offer waits for adPremise videos. Raising the count to adInterval lets the check
      // below pass at once, and later calls skip this block because isShowShare is set.
      user.rewardedVideoAdCount = adInterval;
    }
    const isHelped = user.useTipsByShare.includes(String(this.levelId));
    return user.shareCount < total && user.rewardedVideoAdCount >= adInterval && !isHelped;
  }

  onClickShare(kind: ShareRewardType) {
    Object.assign(SysData.getInstance(), { sharing: true, shareTime: TimeUtils.getTime(), shareRewardType: kind });
    PlatformManager.getInstance().shareAppMessage(invitation());
  }

  returned(ok: boolean) {
    const scene = SysData.getInstance().shareRewardType === ShareRewardType.Tips ? 'tip_share' : 'answer_share';
    PlatformManager.getInstance().sendEvent('share_game', { scene, result: ok ? 'success' : 'fail' });
    // A failed share is reported but costs nothing: the counters and the level's entry stay as
    // they were.
    if (!ok) return;
    const user = GameUser.getInstance();
    user.shareCount++;
    user.useTipsByShare += `,${this.levelId}`;
    user.rewardedVideoAdCount = 0;
  }
}
