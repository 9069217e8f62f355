import { SysEvent } from 'Script/Core/Event/SysEvent';
import { t } from 'Script/Core/I18n/translate';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { isWatched } from 'Script/Core/Platform/HostPlatform';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import type { BaseComponent } from 'Script/Core/UI/Base/BaseComponent';
import type { Sprite } from 'engine';
import { GameData } from '../Data/GameData';
import { GameRes } from '../Data/GameRes';
import type { LevelRecord } from '../Data/LevelRecord';
import { LevelManager } from '../Level/LevelManager';

export interface Offer {
  /** Names the button in the statistics. */
  scene: string;
  grant(): void;
  /** The level it is about; read after the grant. None for a reward that concerns no level. */
  level?(): LevelRecord | undefined;
  /** The video was not watched to its end. */
  refused?(): void;
}

/** How a screen's buttons give something: for a video watched to its end, or for a share where the share plan is on. */
export class Rewards {
  /** What a share under way will give; once. */
  private pending: Offer | undefined;

  /** `otherwise` is what a share brings that was started elsewhere. */
  constructor(
    screen: BaseComponent,
    private readonly otherwise: () => void = () => {},
  ) {
    screen.regisEvent<boolean>(SysEvent.EVENT_SYS_GET_TIPS_BY_SHARE, (ok) => this.onShareReturn(ok), this);
  }

  static get isByShare() {
    return GameData.gamePublisherSharePlan && GameData.receiveRewardsByShare;
  }

  /** The mark on a button that tells what it costs. */
  static showCost(sprite: Sprite | null | undefined) {
    if (!sprite) return;
    if (Rewards.isByShare) GameRes.getInstance().setShare(sprite);
    else GameRes.getInstance().setVideo(sprite);
  }

  take(offer: Offer, byShare = Rewards.isByShare) {
    if (!byShare) return this.byVideo(offer);
    this.pending = offer;
    PlatformManager.getInstance().shareAppMessageByReward(() => this.grantPending());
  }

  private byVideo(offer: Offer) {
    PlatformManager.getInstance().rewardVideoAdShow((result) => {
      if (!isWatched(result)) return offer.refused?.();
      offer.grant();
      const level = offer.level?.();
      PlatformManager.getInstance().sendEvent(SysEvent.EVENT_SYS_VORN_SHOW_REWARDED, {
        scene: offer.scene,
        levelType: LevelManager.getInstance().getSubGameNameById(),
        levelId: level ? String(level.id) : '',
        levelName: level?.name ?? '',
      });
    });
  }

  private grantPending() {
    const offer = this.pending;
    this.pending = undefined;
    offer?.grant();
  }

  private onShareReturn(ok: boolean) {
    if (ok && this.pending) this.grantPending();
    else if (ok) this.otherwise();
    else ToastManager.getInstance().show(t('Toast.text1'));
  }
}
