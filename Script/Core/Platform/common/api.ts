/** What the mini-game runtimes have in common, as far as the game calls it. Each host's folder adds its own. */
import { offered } from './offered';

export interface Failure {
  errMsg?: string;
}

/** A runtime answers later, through one of these. */
export interface Answers<Answer = unknown, Refusal = Failure> {
  success?(answer: Answer): void;
  fail?(refusal: Refusal): void;
  complete?(): void;
}

export interface LaunchOptions {
  /** A text on Douyin, a number on WeChat. */
  scene?: string | number;
  query?: Record<string, string | number | undefined>;
  extra?: { mpVersion?: string };
}

export interface SystemInfo {
  /** Of the app around the game: "Douyin", "Toutiao" … */
  appName?: string;
  SDKVersion: string;
  system: string;
  brand: string;
  model: string;
  /** "ios", "android", "devtools" … */
  platform: string;
  windowWidth: number;
  windowHeight: number;
  safeArea?: { top: number };
}

export interface LoginAnswer {
  code: string;
  anonymousCode?: string;
}

export interface VideoEnd {
  isEnded?: boolean;
  /** How many were watched to their end, where several follow each other. */
  count?: number;
}

export interface VideoAd {
  show(): Promise<unknown>;
  load(): Promise<unknown>;
  destroy(): void;
  onError(listener: (error: { errCode?: number }) => void): void;
  onClose(listener: (end?: VideoEnd) => void): void;
}

export interface InterstitialAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  destroy(): void;
  onClose(listener: () => void): void;
  offClose(listener: () => void): void;
}

export interface BannerStyle {
  width: number;
  top: number;
  left: number;
}

export type BannerAd = {
  style: BannerStyle;
  show(): Promise<unknown>;
  hide(): void;
  destroy(): void;
} & Record<`${'on' | 'off'}${'Load' | 'Error' | 'Resize'}`, (listener: (news?: unknown) => void) => void>;

export interface Recording {
  videoPath: string;
  duration?: number;
}

export interface GameRecorder<Start = { duration: number }> {
  start(options: Start): void;
  stop(): void;
  pause(): void;
  resume(): void;
}

export interface UpdateManager {
  onCheckForUpdate(listener: (answer: { hasUpdate: boolean }) => void): void;
  onUpdateReady(listener: () => void): void;
  onUpdateFailed(listener: () => void): void;
  applyUpdate(): void;
}

/** Douyin, WeChat and Kuaishou. */
export interface MiniGameApi {
  getLaunchOptionsSync(): LaunchOptions | undefined;
  getSystemInfoSync(): SystemInfo | undefined;
  getNetworkType(options: Answers<{ networkType: string }>): void;
  checkSession(options: Answers): void;
  login(options: Answers<LoginAnswer>): void;
  onShow(listener: (from?: Record<string, unknown>) => void): void;
  onHide(listener: () => void): void;
  addShortcut(options: Answers): void;
  getStorageSync(key: string): unknown;
  setStorageSync(key: string, value: unknown): void;
}

/** Douyin and WeChat. */
export interface FullMiniGameApi extends MiniGameApi {
  createInterstitialAd(options: { adUnitId: string }): InterstitialAd | undefined;
  createBannerAd(options: { adUnitId: string; adIntervals: number; style: BannerStyle }): BannerAd | undefined;
  showFavoriteGuide(options: unknown): void;
  onFavoriteStateChange(listener: (state: unknown) => void): void;
  getUpdateManager(): UpdateManager | undefined;
  showModal(options: { title: string; content: string } & Answers<{ confirm: boolean }>): void;
}

/** The global object of a host. Only that host's classes ask, so it is there. */
export const hostGlobal = <Api extends object>(name: string) => offered((globalThis as Record<string, unknown>)[name] as Api);
