import type { OPPOApi, OPPOGameRecorder } from 'Script/Core/Platform/OPPO/api';
import { MiniRuntime } from './MiniRuntime';

export class Oppo extends MiniRuntime<OPPOApi> {
  readonly globalName = 'qg';
  hasShortcut = false;
  protected override readonly fetchesVideos = false;

  readonly api = this.noted<OPPOApi>({
    setLoadingProgress() {},
    createRewardedVideoAd: (options) => this.video(options),
    onShow: this.listening('onShow'),
    hasShortcutInstalled: this.answering('hasShortcutInstalled', () => this.hasShortcut),
    installShortcut: this.answering('installShortcut', () => (this.hasShortcut = true)),
    getSystemInfoSync: () => this.atOnce('getSystemInfoSync', () => ({ ...this.systemInfo })),
    getGameRecorderManager: () => {
      const { controls, onStop } = this.recorder();
      return this.noted<OPPOGameRecorder>({ ...controls, onStop }, 'recorder');
    },
  });
}
