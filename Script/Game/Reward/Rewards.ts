import { SysEvent } from 'Script/Core/Event/SysEvent';
import { t } from 'Script/Core/I18n/translate';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import { isWatched, type MultiRewardOptions, type RewardCallback } from 'Script/Core/Platform/HostPlatform';
import { PlatformManager } from 'Script/Core/Platform/PlatformManager';
import type { BaseComponent } from 'Script/Core/UI/Base/BaseComponent';
import { TimeUtils } from 'Script/Core/Utils/TimeUtils';
import type { Sprite } from 'engine';
import { GameData } from '../Data/GameData';
import { GameRes } from '../Data/GameRes';
import type { LevelRecord } from '../Data/LevelRecord';
import { LevelManager } from '../Level/LevelManager';
import { grantHintInstead } from './hostGifts';

export interface Offer {
  /** Names the button in the statistics. */
  scene: string;
  /** A video may bring several rewards at once. */
  grant(count: number): void;
  /** The level it is about; read after the grant. None for a reward that concerns no level. */
  level?(): LevelRecord | undefined;
  /** False when it comes too late to be of use: the player gets a hint in its place. */
  isWanted?(): boolean;
  /** The video was not watched to its end, or the player plays on without an answer. A reward may still follow. */
  refused?(): void;
  /** Which advertisement unit shows the video, and how many rewards it may bring; read when it starts. */
  video?(): [unit: number, several?: MultiRewardOptions];
}

/** Seconds that a video may take to begin. */
const loading = 5;

function give({ isWanted, grant }: Offer, count: number) {
  if (isWanted?.() ?? true) return grant(count);
  grantHintInstead();
}

/** How a screen's buttons give something: for a video watched to its end, or for a share where the share plan is on. */
export class Rewards {
  /** What a share under way will give; once. */
  private pending: Offer | undefined;
  /** Hosts keep silent about many a video that didn't come, and about shares given up. There is one video at a time. */
  private static unanswered: Offer | undefined;
  private static askedAt = 0;

  /** `elsewhere` hears of shares that were not started here. */
  constructor(
    screen: BaseComponent,
    private readonly elsewhere: (ok: boolean) => void = () => {},
  ) {
    screen.regisEvent<boolean>(SysEvent.EVENT_SYS_GET_TIPS_BY_SHARE, (ok) => this.getRewardsByShare(ok), this);
    // Nobody touches the game while a video covers it.
    screen.regisEvent(SysEvent.EVENT_SYS_PLAYER_CLICK, this.onTouch, this);
  }

  /** What the player has asked for may still come. */
  static get isAwaited() {
    return !!Rewards.unanswered;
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
    Rewards.unanswered = offer;
    Rewards.askedAt = TimeUtils.getTime();
    if (!byShare) return this.byVideo(offer);
    this.pending = offer;
    PlatformManager.getInstance().shareAppMessageByReward(() => this.grantPending());
  }

  private stopWaiting() {
    const offer = Rewards.unanswered;
    Rewards.unanswered = undefined;
    return offer;
  }

  /** Whoever touches the game while a video still loads has not given it up. */
  private onTouch() {
    if (TimeUtils.isPassTime(Rewards.askedAt, loading)) this.stopWaiting()?.refused?.();
  }

  private byVideo(offer: Offer) {
    const [unit, several] = offer.video?.() ?? [0];
    const ended: RewardCallback = (result, count = 1) => {
      const waiting = this.stopWaiting();
      if (!isWatched(result)) return waiting?.refused?.();
      give(offer, count);
      const level = offer.level?.();
      PlatformManager.getInstance().sendEvent(SysEvent.EVENT_SYS_VORN_SHOW_REWARDED, {
        scene: offer.scene,
        levelType: LevelManager.getInstance().getSubGameNameById(),
        levelId: level ? String(level.id) : '',
        levelName: level?.name ?? '',
      });
    };
    PlatformManager.getInstance().rewardVideoAdShow(ended, unit, several);
  }

  private grantPending() {
    const offer = this.pending;
    this.pending = undefined;
    this.stopWaiting();
    if (offer) give(offer, 1);
  }

  private getRewardsByShare(ok: boolean) {
    if (ok && this.pending) return this.grantPending();
    this.elsewhere(ok);
    if (!ok) this.stopWaiting()?.refused?.();
    if (!ok) ToastManager.getInstance().show(t('Toast.text1'));
  }
}
