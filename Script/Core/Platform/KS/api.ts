import { type Answers, type GameRecorder, hostGlobal, type MiniGameApi, type VideoAd } from '../common/api';

export interface KSFailure {
  code?: number;
  msg?: string;
}

export interface KSGameRecorder extends GameRecorder {
  /** Without an id nothing was recorded. */
  on(event: 'stop', listener: (recording?: { videoID?: string }) => void): void;
  publishVideo(options: { video: string; callback(error?: unknown): void }): void;
}

export interface KSApi extends MiniGameApi {
  createRewardedVideoAd(options: { adUnitId: string }): VideoAd | undefined;
  getGameRecorder(): KSGameRecorder | undefined;
  shareAppMessage(options: object): void;
  checkCommonUse(options: Answers<{ isCommonUse: boolean }, KSFailure>): void;
  addCommonUse(options: Answers<unknown, KSFailure>): void;
  checkShortcut(options: Answers<{ installed: boolean }, KSFailure>): void;
}

export const ks = () => hostGlobal<KSApi>('ks');
