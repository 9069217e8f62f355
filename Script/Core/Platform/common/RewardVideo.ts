import { GameData } from 'Script/Game/Data/GameData';
import { engine, log } from 'engine';
import { AudioManager } from '../../Audio/AudioManager';
import { SysData } from '../../Data/SysData';
import { EventManager } from '../../Event/EventManager';
import { SysEvent } from '../../Event/SysEvent';
import { ShieldingLayer } from '../../UI/ShieldingLayer';
import { TimeUtils } from '../../Utils/TimeUtils';
import type { MultiRewardOptions, RewardCallback } from '../HostPlatform';
import type { VideoAd, VideoEnd } from './api';
import { offered } from './offered';
import { toast } from './tell';

/** Seconds in which a second tap belongs to the first. */
const doubleTap = 0.5;
/** Seconds that a video may take to come up: until then a touch still reaches the game, and means nothing. */
const rising = 5;

/** Rewarded videos: one object of the runtime for each unit, whose end only the latest caller hears. */
export abstract class RewardVideo {
  private readonly _rewardVideoAd = new Map<string, VideoAd | undefined>();
  private readonly _rewardComplete = new Map<string, RewardCallback>();
  /** Counts closes and errors. */
  private endings = 0;
  private askedAt = 0;
  /** The player has touched the game since. */
  private hasGoneOn = false;
  private begunAt = 0;
  /** Error codes that mean: no video came, and it is no fault of the player. Douyin counts fewer. */
  protected readonly noVideo: readonly number[] = [1000, 1003, 1004, 1005, 1006, 1007, 1008];

  constructor() {
    EventManager.getInstance().regisEvent(SysEvent.EVENT_SYS_PLAYER_CLICK, this.onTouch, this);
  }

  protected abstract createAd(adUnitId: string, multiReward?: MultiRewardOptions): VideoAd | undefined;
  /** On iOS a video hides the game. */
  protected abstract hidesGame(): boolean;

  /** Made ahead, it has loaded by the time it is asked for. */
  create(adUnitId: string | undefined, callback: RewardCallback = () => {}, multiReward?: MultiRewardOptions): VideoAd | undefined {
    if (!adUnitId) return undefined;
    this._rewardComplete.set(adUnitId, callback);
    if (this._rewardVideoAd.has(adUnitId)) return this._rewardVideoAd.get(adUnitId);
    const made = this.createAd(adUnitId, multiReward);
    const ad = made && offered(made);
    this._rewardVideoAd.set(adUnitId, ad);
    if (!ad) log.warn('创建激励视频组件失败');
    ad?.onError((error) => this.onError(adUnitId, error?.errCode));
    ad?.onClose((end) => this.onClose(adUnitId, end));
    return ad;
  }

  playVideo(adUnitId: string | undefined, callback: RewardCallback, multiReward?: MultiRewardOptions) {
    const ad = this.create(adUnitId, callback, multiReward);
    if (!ad || !adUnitId) return this.tellFailure();
    if (this.isSecondTap()) return;
    const asked = (this.askedAt = TimeUtils.getTime());
    this.hasGoneOn = false;
    void this.bring(ad, () => asked === this.askedAt && this._rewardComplete.has(adUnitId));
  }

  /** Hosts refuse to show a second video over the first, as if they had none. The clock may have been set back. */
  protected isSecondTap() {
    return Math.abs(TimeUtils.getTime() - this.askedAt) < doubleTap * 1000;
  }

  /** A host fetches videos by itself. After one that didn't come it refuses to show any, until it is asked to load. */
  private async bring(ad: VideoAd, isAwaited: () => boolean) {
    const { endings } = this;
    try {
      await this.show(ad).catch(async (reason) => {
        log.log(' 激励存在异常', reason);
        log.log(' 激励存在异常，尝试2次拉去 ');
        if (this.hasGoneOn) throw reason;
        if (isAwaited()) await this.load(ad);
        // Meanwhile the player may have asked anew, seen another to its end, or been told that none comes.
        if (isAwaited()) await this.show(ad);
      });
    } catch (reason) {
      log.log(' 激励存在异常', reason);
      // An error that the host has reported is told already.
      if (isAwaited() && endings === this.endings) this.onRefused();
    }
  }

  /** Nobody touches the game meanwhile. When it takes too long, the player is told that no video comes, and then none does. */
  private async load(ad: VideoAd) {
    ShieldingLayer.loadBegins();
    GameData.covers.add(ad);
    const free = () => GameData.covers.delete(ad) && ShieldingLayer.loadEnds();
    const timer = engine.setTimer(() => {
      free();
      this.askedAt = 0;
      this.tellFailure();
    }, rising * 1000);
    try {
      await ad.load();
    } finally {
      engine.clearTimer(timer);
      free();
    }
  }

  destroy(adUnitId: string): void {
    this._rewardVideoAd.get(adUnitId)?.destroy();
    this._rewardVideoAd.delete(adUnitId);
    this._rewardComplete.delete(adUnitId);
  }

  private async show(ad: VideoAd): Promise<void> {
    const { endings } = this;
    await ad.show();
    log.log(' 激励视频展示成功 ');
    // Word of the start may come after the end; nothing would wake the game then.
    if (endings === this.endings) this.pauseGame();
  }

  protected pauseGame(): void {
    this.begunAt = TimeUtils.getTime();
    GameData.covers.add(this);
    if (this.hidesGame()) SysData.getInstance().playRewardVideoAd = true;
    AudioManager.getInstance().pauseAll();
  }

  protected onRefused(): void {
    this.tellFailure();
  }

  protected tellFailure(): void {
    toast('Toast.text6');
  }

  protected tellError(code: number | undefined): void {
    toast(this.noVideo.includes(Number(code)) ? 'Toast.text6' : 'Toast.text7');
  }

  protected tellCutShort(): void {}

  /** The caller is kept: a second try may still bring the video. */
  private onError(adUnitId: string, code: number | undefined) {
    log.log('广告拉取失败 ', code);
    this.resumeGame();
    this.tellError(code);
    // To callers 1 means "watched".
    this._rewardComplete.get(adUnitId)?.(typeof code === 'number' && code !== 1 ? code : false);
  }

  private onClose(adUnitId: string, end: VideoEnd | undefined) {
    log.log(end?.isEnded ? '视频播放完毕' : '中途退出');
    this.resumeGame();
    const callback = this._rewardComplete.get(adUnitId);
    this._rewardComplete.delete(adUnitId);
    const count = end && this.countOf(end);
    // Of several in a row the last may have been cut short; those before it are earned.
    if (end?.isEnded || count) return callback?.(true, count);
    callback?.(false);
    this.tellCutShort();
  }

  protected countOf(_end: VideoEnd): number | undefined {
    return undefined;
  }

  /** Whoever can touch the game sees no video any more, though the host keeps silent. Told later, its end still pays. */
  private onTouch() {
    if (!this.isSecondTap()) this.hasGoneOn = true;
    if (GameData.covers.has(this) && TimeUtils.isPassTime(this.begunAt, rising)) this.resumeGame();
  }

  private resumeGame() {
    this.endings++;
    GameData.covers.delete(this);
    engine.resume();
    AudioManager.getInstance().resumeAll();
  }
}
