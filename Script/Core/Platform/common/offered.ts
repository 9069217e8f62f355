import { log } from 'engine';
import type { KSApi, KSGameRecorder } from '../KS/api';
import type { OPPOApi, OPPOGameRecorder } from '../OPPO/api';
import type { TTApi, TTGameRecorder } from '../TT/api';
import type { WXApi, WXGameRecorder } from '../WX/api';
import type { BannerAd, InterstitialAd, UpdateManager, VideoAd } from './api';

type Ads = BannerAd & InterstitialAd & VideoAd;
type Recorders = KSGameRecorder & OPPOGameRecorder & TTGameRecorder & WXGameRecorder;
type Member = keyof (KSApi & OPPOApi & TTApi & WXApi & Ads & Recorders & UpdateManager);

/** All that hosts hand out, with a 1 for what answers with a promise. Douyin has no `Proxy`, which could do without the list. */
// biome-ignore format: a list
const members: Record<Member, 0 | 1> = {
  addCommonUse: 0, addShortcut: 0, applyUpdate: 0, canIUse: 0, checkCommonUse: 0, checkScene: 0, checkSession: 0, checkShortcut: 0,
  clipVideo: 0, cloud: 0, createBannerAd: 0, createCloud: 0, createInterstitialAd: 0, createRewardedVideoAd: 0, destroy: 0,
  getGameRecorder: 0, getGameRecorderManager: 0, getLaunchOptionsSync: 0, getNetworkType: 0, getSetting: 0, getStorageSync: 0,
  getSystemInfoSync: 0, getUpdateManager: 0, hasShortcutInstalled: 0, hide: 0, installShortcut: 0, isFrameSupported: 0, load: 1,
  login: 0, navigateToScene: 0, offClose: 0, offError: 0, offLoad: 0, offResize: 0, on: 0, onAddToFavorites: 0, onCheckForUpdate: 0,
  onClose: 0, onError: 0, onFavoriteStateChange: 0, onHide: 0, onLoad: 0, onResize: 0, onShareAppMessage: 0, onShareTimeline: 0,
  onShow: 0, onStop: 0, onUpdateFailed: 0, onUpdateReady: 0, operateGameRecorderVideo: 0, pause: 0, publishVideo: 0,
  requestSubscribeMessage: 0, requestSubscribeSystemMessage: 0, resume: 0, setLoadingProgress: 0, setStorageSync: 0,
  shareAppMessage: 0, show: 1, showFavoriteGuide: 0, showModal: 0, showShareMenu: 0, start: 0, stop: 0, style: 0,
};

/** A host's object. A call that it lacks, or that throws, counts as refused, whatever the host's documentation says. */
export function offered<Api extends object>(host: Api): Api {
  const offer = {};
  for (const name of Object.keys(members) as Member[]) {
    const member = (): unknown => Reflect.get(host, name);
    const call = (...values: unknown[]) => {
      try {
        return (member() as (...values: unknown[]) => unknown).apply(host, values);
      } catch (error) {
        return refuse(name, error, values[0] as Wishes | undefined);
      }
    };
    Object.defineProperty(offer, name, {
      get: () => (['function', 'undefined'].includes(typeof member()) ? call : member()),
      set: (value) => Reflect.set(host, name, value),
    });
  }
  return offer as Api;
}

interface Wishes {
  fail?(refusal: { errMsg: string }): void;
}

function refuse(name: Member, error: unknown, wishes?: Wishes) {
  log.warn(`The host has no "${name}":`, error);
  wishes?.fail?.({ errMsg: `${name}:fail ${error}` });
  return members[name] ? Promise.reject(error) : undefined;
}
