import type { KSApi, KSGameRecorder } from 'Script/Core/Platform/KS/api';
import { MiniRuntime } from './MiniRuntime';

export class Kuaishou extends MiniRuntime<KSApi> {
  readonly globalName = 'ks';
  isCommonUse = false;

  readonly api = this.noted<KSApi>({
    ...this.basics(),
    createRewardedVideoAd: (options) => this.video(options),
    getGameRecorder: () => {
      const { controls, on } = this.recorder({ videoID: 'whole' });
      const publishVideo: KSGameRecorder['publishVideo'] = ({ callback }) =>
        void this.promise('recorder.publishVideo').then(() => callback(), callback);
      return this.noted<KSGameRecorder>({ ...controls, on, publishVideo }, 'recorder');
    },
    shareAppMessage() {},
    checkCommonUse: this.answering('checkCommonUse', () => ({ isCommonUse: this.isCommonUse })),
    addCommonUse: this.answering('addCommonUse', () => (this.isCommonUse = true)),
    checkShortcut: this.answering('checkShortcut', () => ({ installed: this.called('addShortcut').length > 0 })),
  });

  constructor() {
    super();
    this.systemInfo.appName = 'Kuaishou';
    this.launchOptions = { scene: 'feed', query: {} };
  }
}
