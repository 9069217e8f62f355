import type { WXApi, WXCollection, WXGameRecorder } from 'Script/Core/Platform/WX/api';
import { CloudDatabase } from './CloudDatabase';
import { MiniRuntime } from './MiniRuntime';

export class WeChat extends MiniRuntime<WXApi> {
  readonly globalName = 'wx';
  canRecord = true;

  readonly api = this.noted<WXApi>({
    ...this.extras(),
    createRewardedVideoAd: (options) => this.video(options),
    getGameRecorder: () => {
      const { controls, on } = this.recorder();
      return this.noted<WXGameRecorder>({ ...controls, on, isFrameSupported: () => this.canRecord }, 'recorder');
    },
    operateGameRecorderVideo() {},
    cloud: this.noted({ init() {}, database: () => ({ collection: (name: string) => this.collection(name) }) }, 'cloud'),
    shareAppMessage() {},
    showShareMenu() {},
    onShareAppMessage: this.listening('onShareAppMessage'),
    onShareTimeline: this.listening('onShareTimeline'),
    onAddToFavorites: this.listening('onAddToFavorites'),
    getSetting: this.answering('getSetting', () => ({ subscriptionsSetting: { mainSwitch: true } })),
    requestSubscribeSystemMessage: this.answering('requestSubscribeSystemMessage', () => ({ SYS_MSG_TYPE_WHATS_NEW: 'accept' })),
  });

  constructor(readonly database = new CloudDatabase()) {
    super();
    this.systemInfo = { ...this.systemInfo, appName: 'WeChat', safeArea: { top: 44 } };
    this.launchOptions = { scene: 1001, query: {} };
  }

  private collection(name: string): WXCollection {
    const doc = (id: string) => ({
      get: this.answering('cloud.get', () => {
        const data = this.database.get(name, id);
        if (!data) throw { errMsg: `document.get:fail document with _id ${id} does not exist` };
        return { data };
      }),
      update: this.answering('cloud.update', ({ data }: { data: object }) => this.database.update(name, id, data)),
    });
    const add = this.answering('cloud.add', ({ data }: { data: object }) => this.database.add(name, data));
    return this.noted({ doc: (id: string) => this.noted(doc(id), 'cloud'), add }, 'cloud');
  }
}
