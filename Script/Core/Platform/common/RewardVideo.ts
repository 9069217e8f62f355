import { GameData } from 'Script/Game/Data/GameData';
import { engine, log } from 'engine';
import { AudioManager } from '../../Audio/AudioManager';
import { SysData } from '../../Data/SysData';
import type { MultiRewardOptions, RewardCallback } from '../HostPlatform';
import { offered } from '../offered';
import type { VideoAd, VideoEnd } from './api';
import { toast } from './tell';

/** Error codes that mean: there is no video to be had. */
const noVideo = [1004, 1005, 1006, 1007];

/** Rewarded videos: one object of the runtime for each unit, whose end only the latest caller hears. */
export abstract class RewardVideo {
  private readonly _rewardVideoAd = new Map<string, VideoAd | undefined>();
  private readonly _rewardComplete = new Map<string, RewardCallback>();
  /** Counts closes and errors. */
  private endings = 0;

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
    if (!ad) return this.tellFailure();
    this.show(ad).catch((reason) => this.onRefused(ad, reason));
  }

  destroy(adUnitId: string): void {
    this._rewardVideoAd.get(adUnitId)?.destroy();
    this._rewardVideoAd.delete(adUnitId);
    this._rewardComplete.delete(adUnitId);
  }

  protected async show(ad: VideoAd): Promise<void> {
    const { endings } = this;
    await ad.show();
    log.log(' 激励视频展示成功 ');
    // Word of the start may come after the end; nothing would wake the game then.
    if (endings === this.endings) this.pauseGame();
  }

  protected pauseGame(): void {
    GameData.covers.add(this);
    if (this.hidesGame()) SysData.getInstance().playRewardVideoAd = true;
    AudioManager.getInstance().pauseAll();
  }

  protected onRefused(_ad: VideoAd, reason: unknown): void {
    log.log(' 激励存在异常', reason);
    this.tellFailure();
  }

  protected tellFailure(): void {
    toast('Toast.text6');
  }

  protected tellError(code: number | undefined): void {
    toast(noVideo.includes(Number(code)) ? 'Toast.text6' : 'Toast.text7');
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
    if (end?.isEnded) return callback?.(true, this.countOf(end));
    callback?.(false);
    this.tellCutShort();
  }

  protected countOf(_end: VideoEnd): number | undefined {
    return undefined;
  }

  private resumeGame() {
    this.endings++;
    GameData.covers.delete(this);
    engine.resume();
    AudioManager.getInstance().resumeAll();
  }
}
