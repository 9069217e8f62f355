import { type Answers, type FullMiniGameApi, type GameRecorder, hostGlobal, type Recording, type VideoAd } from '../common/api';
import type { MultiRewardOptions } from '../HostPlatform';

export interface TTGameRecorder extends GameRecorder {
  onStop(listener: (recording: Recording) => void): void;
  /** `timeRange` counts seconds back from the end. */
  clipVideo(options: { path: string; timeRange: [number, number] } & Answers<Recording>): void;
}

export interface TTCollection {
  doc(id: string): { get(): Promise<{ data: object[] }>; update(fields: object): Promise<unknown> };
  add(record: object): Promise<unknown>;
}

export interface TTShare extends Answers {
  channel?: string;
  query?: string;
  title?: string;
  desc?: string;
  imageUrl?: string;
  extra?: { videoPath: string; videoTopics: string[]; withVideoId: boolean };
}

export interface TTApi extends FullMiniGameApi {
  createRewardedVideoAd(options: { adUnitId: string; multiton: boolean } & Partial<MultiRewardOptions>): VideoAd | undefined;
  getGameRecorderManager(): TTGameRecorder | undefined;
  shareAppMessage(options: TTShare): void;
  checkScene(options: { scene: string } & Answers<{ isExist: boolean }>): void;
  navigateToScene(options: { scene: string } & Answers): void;
  requestSubscribeMessage(options: { tmplIds: string[] } & Answers): void;
  canIUse(feature: string): boolean;
  createCloud(options: { envID: string }): { database(): Promise<{ collection(name: string): TTCollection }> };
}

export const tt = () => hostGlobal<TTApi>('tt');

/** Older versions lack some calls. */
export const hasCall = (name: keyof TTApi) => name in (globalThis as unknown as { tt: object }).tt;

/** Smaller apps run the same games, without interstitials and banners. */
export const isMainApp = () => ['Douyin', 'Toutiao'].includes(tt().getSystemInfoSync()?.appName ?? '');
