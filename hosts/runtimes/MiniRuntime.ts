import type {
  BannerAd,
  BannerStyle,
  FullMiniGameApi,
  InterstitialAd,
  LaunchOptions,
  MiniGameApi,
  SystemInfo,
  VideoAd,
  VideoEnd,
} from 'Script/Core/Platform/common/api';
import { type Fault, Runtime } from './Runtime';

const nothing = () => {};

/** What the four mini-game runtimes share. The fields are set before the game starts. */
export abstract class MiniRuntime<Api extends object = object> extends Runtime {
  abstract readonly globalName: string;
  /** What the game finds under that name. */
  abstract readonly api: Api;

  launchOptions: LaunchOptions | undefined;
  systemInfo: SystemInfo = {
    SDKVersion: '3.0.0',
    system: 'Android 13',
    brand: 'Tomato',
    model: 'T1',
    platform: 'android',
    windowWidth: 375,
    windowHeight: 667,
  };
  hasSession = false;
  /** Without them `createRewardedVideoAd` gives nothing. */
  hasVideos = true;
  /** By itself, and `show` waits for the one that is on its way. Others refuse to show it before it has come. */
  protected readonly fetchesVideos: boolean = true;
  /** Videos that have come up. */
  videosShown = 0;
  readonly storage = new Map<string, unknown>();

  /** The unit of the video last shown, or else made. */
  private videoUnit = '';
  private isRecording = false;

  install(target: object = globalThis): void {
    Object.assign(target, { [this.globalName]: this.api });
  }

  /** As an older version of the host would be. */
  without(...operations: (keyof Api)[]): this {
    for (const name of operations) delete this.api[name];
    return this;
  }

  /** Any call that was ever `offered`. */
  spoil(name: string, fault: Fault): this {
    this.faults.set(name, fault);
    // What the host hands out later lacks it by itself.
    const [member, owner] = name.split('.').reverse();
    const holder = owner ? Object(this.api)[owner] : this.api;
    if (holder && fault === 'absent') delete holder[member];
    return this;
  }

  // ---------------------------------------------------------------- what the player does

  hide(): void {
    this.emit('onHide');
  }

  show(from: Record<string, unknown> = {}): void {
    this.emit('onShow', from);
  }

  closeVideo(end: VideoEnd): void {
    this.emit(`video.onClose ${this.videoUnit}`, end);
  }

  failVideo(errCode: number): void {
    this.emit(`video.onError ${this.videoUnit}`, { errCode });
  }

  // ---------------------------------------------------------------- parts of the hosts' objects

  protected basics(): MiniGameApi {
    return {
      getLaunchOptionsSync: () => this.launchOptions,
      getSystemInfoSync: () => this.atOnce('getSystemInfoSync', () => ({ ...this.systemInfo })),
      getNetworkType: this.answering('getNetworkType', () => ({ networkType: 'wifi' })),
      checkSession: this.answering('checkSession', () => {
        if (!this.hasSession) throw { errMsg: 'checkSession:fail' };
      }),
      login: this.answering('login', () => {
        this.hasSession = true;
        return { code: 'login-code', anonymousCode: 'anonymous-code' };
      }),
      onShow: this.listening('onShow'),
      onHide: this.listening('onHide'),
      addShortcut: this.answering('addShortcut'),
      getStorageSync: (key) => this.atOnce('getStorageSync', () => this.storage.get(key) ?? ''),
      setStorageSync: (key, value) => void this.storage.set(key, value),
    };
  }

  /** Of Douyin and WeChat. */
  protected extras(): FullMiniGameApi {
    const updates = {
      onCheckForUpdate: this.listening('update.onCheckForUpdate'),
      onUpdateReady: this.listening('update.onUpdateReady'),
      onUpdateFailed: this.listening('update.onUpdateFailed'),
      applyUpdate: nothing,
    };
    return {
      ...this.basics(),
      createInterstitialAd: () => this.interstitial(),
      createBannerAd: ({ style }) => this.banner(style),
      showFavoriteGuide: this.answering('showFavoriteGuide', () => ({ isFavorited: true })) as (options: unknown) => void,
      onFavoriteStateChange: this.listening('onFavoriteStateChange'),
      getUpdateManager: () => this.noted(updates, 'update'),
      showModal: this.answering('showModal', () => ({ confirm: true })),
    };
  }

  protected video({ adUnitId }: { adUnitId: string }): VideoAd | undefined {
    if (!this.hasVideos) return undefined;
    this.videoUnit = adUnitId;
    const [closes, errors] = [`video.onClose ${adUnitId}`, `video.onError ${adUnitId}`];
    const refuse = (refusal: unknown): never => {
      this.emit(errors, refusal);
      throw refusal;
    };
    let coming: Promise<unknown> | undefined;
    let isHere = false;
    const fetch = () => {
      coming = this.promise(coming ? 'video.load' : 'video.fetch').then(() => (isHere = true), refuse);
      coming.catch(nothing);
      return coming;
    };
    // At first, and after each end. When the next one doesn't come, the host shows nothing until it is told to `load`.
    const begin = () => {
      isHere = false;
      coming = undefined;
      if (this.fetchesVideos) fetch();
    };
    begin();
    this.listening(closes)(begin);
    const ad: VideoAd = {
      show: async () => {
        this.videoUnit = adUnitId;
        if (this.fetchesVideos) await coming;
        else if (!isHere) refuse({ errCode: 1003 });
        return this.promise('video.show', () => this.videosShown++);
      },
      load: fetch,
      destroy: () => [closes, errors].map((name) => this.forgetting(name)()),
      onClose: this.listening(closes),
      onError: this.listening(errors),
    };
    return this.noted(ad, 'video');
  }

  private interstitial(): InterstitialAd {
    const ad: InterstitialAd = {
      load: () => this.promise('interstitial.load'),
      show: () => this.promise('interstitial.show'),
      destroy: nothing,
      onClose: this.listening('interstitial.onClose'),
      offClose: this.forgetting('interstitial.onClose'),
    };
    return this.noted(ad, 'interstitial');
  }

  private banner(style: BannerStyle): BannerAd {
    const news = ['Load', 'Error', 'Resize'].flatMap((kind) => [
      [`on${kind}`, this.listening(`banner.on${kind}`)],
      [`off${kind}`, this.forgetting(`banner.on${kind}`)],
    ]);
    return this.noted(
      { style, show: () => this.promise('banner.show'), hide: nothing, destroy: nothing, ...Object.fromEntries(news) },
      'banner',
    );
  }

  /** With both ways in which hosts let the game hear of a stop. */
  protected recorder(recording: object = { videoPath: 'whole.mp4', duration: 42 }) {
    const onStop = this.listening('recorder.onStop');
    const stop = () => {
      if (this.isRecording) void this.promise('recorder.stop', () => this.emit('recorder.onStop', recording));
      this.isRecording = false;
    };
    return {
      controls: { start: () => void (this.isRecording = true), stop, pause: nothing, resume: nothing },
      onStop,
      on: (_event: 'stop', listener: Parameters<typeof onStop>[0]) => onStop(listener),
    };
  }
}
