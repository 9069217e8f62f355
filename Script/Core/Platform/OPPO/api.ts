import { type Answers, type GameRecorder, hostGlobal, type Recording, type VideoAd } from '../common/api';

export interface OPPOGameRecorder extends GameRecorder<number> {
  onStop(listener: (recording: Recording) => void): void;
}

export interface OPPOApi {
  /** Never called; vivo's runtime has the same name and lacks this. */
  setLoadingProgress: unknown;
  createRewardedVideoAd(options: { adUnitId: string }): VideoAd | undefined;
  onShow(listener: () => void): void;
  hasShortcutInstalled(options: Answers<boolean>): void;
  installShortcut(options: Answers): void;
  getSystemInfoSync(): { appName?: string } | undefined;
  getGameRecorderManager(): OPPOGameRecorder | undefined;
}

export const qg = () => hostGlobal<OPPOApi>('qg');
