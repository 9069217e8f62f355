import { type Answers, type FullMiniGameApi, type GameRecorder, hostGlobal, type Recording, type VideoAd } from '../common/api';

export interface WXGameRecorder extends GameRecorder {
  isFrameSupported(): boolean;
  on(event: 'stop', listener: (recording: Recording) => void): void;
}

export interface WXCollection {
  /** Reading fails for a missing document just as for a broken line. */
  doc(id: string): { get(options: Answers<{ data?: object }>): void; update(options: { data: object } & Answers): void };
  add(options: { data: object } & Answers): void;
}

export interface WXShare {
  title?: string;
  imageUrlId?: string;
  imageUrl?: string;
  query?: string;
}

/** What the player has said to each kind of message: "accept" … */
type Choices = Record<string, string | undefined>;

export interface WXApi extends FullMiniGameApi {
  createRewardedVideoAd(options: { adUnitId: string }): VideoAd | undefined;
  getGameRecorder(): WXGameRecorder | undefined;
  operateGameRecorderVideo(options: object): void;
  cloud: { init(options: { env: string }): void; database(): { collection(name: string): WXCollection } };
  shareAppMessage(options: WXShare): void;
  showShareMenu(options: { withShareTicket: boolean; menus: string[] }): void;
  onShareAppMessage(content: () => WXShare): void;
  onShareTimeline(content: () => WXShare): void;
  onAddToFavorites(content: () => WXShare): void;
  getSetting(
    options: { withSubscriptions: true } & Answers<{ subscriptionsSetting?: { mainSwitch: boolean; itemSettings?: Choices } }>,
  ): void;
  requestSubscribeSystemMessage(options: { msgTypeList: string[] } & Answers<Choices>): void;
}

export const wx = () => hostGlobal<WXApi>('wx');
