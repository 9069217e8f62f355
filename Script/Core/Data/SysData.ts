import { Instance } from './Instance';

/** What a share or video opened from the tips popup pays for. */
export enum ShareRewardType {
  Tips = 0,
  Answer = 1,
}

/** Flags of the running game that hosts, popups and levels share. Nothing here is stored. */
export class SysData {
  static getInstance() {
    return Instance.get(SysData);
  }

  /** While a video plays, hiding and showing the game is no leave-taking. */
  playRewardVideoAd = false;
  /** From the start of a share until the game is shown again. */
  sharing = false;
  /** When that share started, in ms; it counts when the player stayed away for more than 3 s. */
  shareTime = 0;
  shareRewardType = ShareRewardType.Tips;
  /** A level could not be loaded and the player has not been told yet. */
  loadLevelError = false;
  /** When the running level's scene loaded, in ms. */
  levelStartTime = 0;
  /** Analytics go to the backup address from now on. */
  startBackupAdmin = false;
}
