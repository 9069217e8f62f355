import type { TTApi, TTCollection, TTGameRecorder } from 'Script/Core/Platform/TT/api';
import { CloudDatabase } from './CloudDatabase';
import { MiniRuntime } from './MiniRuntime';

/** Toutiao and the developer tool differ by `systemInfo.appName`. */
export class Douyin extends MiniRuntime<TTApi> {
  readonly globalName = 'tt';
  hasCloud = true;

  readonly api = this.noted<TTApi>({
    ...this.extras(),
    createRewardedVideoAd: (options) => this.video(options),
    getGameRecorderManager: () => {
      const { controls, onStop } = this.recorder();
      const clipVideo = this.answering('recorder.clipVideo', () => ({ videoPath: 'clip.mp4' }));
      return this.noted<TTGameRecorder>({ ...controls, onStop, clipVideo }, 'recorder');
    },
    shareAppMessage: this.answering('shareAppMessage'),
    checkScene: this.answering('checkScene', () => ({ isExist: true })),
    navigateToScene: this.answering('navigateToScene'),
    requestSubscribeMessage: this.answering('requestSubscribeMessage'),
    canIUse: (feature) => this.hasCloud && feature.startsWith('createCloud'),
    createCloud: () => ({
      database: () => this.promise('cloud.database', () => ({ collection: (name: string) => this.collection(name) })),
    }),
  });

  constructor(readonly database = new CloudDatabase()) {
    super();
    this.systemInfo.appName = 'Douyin';
    this.launchOptions = { scene: '021001', query: {}, extra: { mpVersion: '1.0.0' } };
  }

  /** The player comes back through the game's card in the sidebar. */
  showFromSidebar(): void {
    this.show({ launch_from: 'homepage', location: 'sidebar_card' });
  }

  private collection(name: string): TTCollection {
    const doc = (id: string) => ({
      get: () => this.promise('cloud.get', () => ({ data: [this.database.get(name, id) ?? []].flat() })),
      update: (fields: object) => this.promise('cloud.update', () => this.database.update(name, id, fields)),
    });
    const add = (record: object) => this.promise('cloud.add', () => this.database.add(name, record));
    return this.noted({ doc: (id: string) => this.noted(doc(id), 'cloud'), add }, 'cloud');
  }
}
