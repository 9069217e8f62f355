/*
 * Gathers what differs from host to host: keys, ids, advertisement units, share cards and message
 * templates. The values come from the settings and are read once, when the module loads. `host`
 * fills in whatever a platform does not give, so readers find every field present; a setting that
 * is not given yields an empty text or an empty list, not an error.
 */
import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { setting } from './settings';

/** What one host knows the game by. */
export interface PlatformSettings {
  /** The game's key at the admin service. */
  appKey: string;
  /** The game's id at the host. */
  appId: string;
  /** Ids of the advertisement units, by kind. */
  adConfig: Record<'banner' | 'video' | 'gamePortalId' | 'custom' | 'interstitial', string[]>;
  shareConfig: { title?: string; templateId?: string; imageUrl?: string }[];
  cloudEnvID: string;
  /** Message templates by `SubscribeType`. */
  subscribeMessageTmplIdsConfig: Record<number, string>;
}

type Units = Partial<PlatformSettings['adConfig']>;

/** Several stand in one setting, with commas between them. */
const ids = (name: string): string[] => setting(name).match(/[^,\s]+/g) ?? [];

/**
 * `units` is merged kind by kind, but `more` replaces whole fields: a `shareConfig` given there
 * takes the place of the default list and is not added to it.
 */
const host = (appKey: string, appId: string, units: Units, more: Partial<PlatformSettings> = {}): PlatformSettings => ({
  appKey: setting(appKey),
  appId: setting(appId),
  adConfig: { banner: [], video: [], gamePortalId: [], custom: [], interstitial: [], ...units },
  shareConfig: [{ imageUrl: '' }],
  cloudEnvID: '',
  subscribeMessageTmplIdsConfig: {},
  ...more,
});

/**
 * The key 0 is `SubscribeType.GAME_UPDATE` and must stay equal to it. Two platforms below share
 * this one object.
 */
const gameUpdates = { 0: setting('TT_SUBSCRIBE_TEMPLATE') };

/**
 * The type demands an entry for every platform. Android shares its app key setting with the web,
 * and its id and video units with iOS.
 */
export const platformConfig: Record<PlatformType, PlatformSettings> = {
  [PlatformType.TTMiniGame]: host(
    'TT_APP_KEY',
    'TT_APP_ID',
    { banner: ids('TT_BANNER_UNIT'), video: ids('TT_VIDEO_UNIT'), interstitial: ids('TT_INTERSTITIAL_UNIT') },
    {
      shareConfig: [{ templateId: setting('TT_SHARE_TEMPLATE') }],
      cloudEnvID: setting('TT_CLOUD_ID'),
      subscribeMessageTmplIdsConfig: gameUpdates,
    },
  ),
  [PlatformType.WXMiniGame]: host(
    'WX_APP_KEY',
    'WX_APP_ID',
    { banner: ids('WX_BANNER_UNIT'), video: ids('WX_VIDEO_UNIT'), interstitial: ids('WX_INTERSTITIAL_UNIT') },
    {
      shareConfig: [
        { title: '脑洞这么大！这游戏有点意思...', templateId: setting('WX_SHARE_TEMPLATE'), imageUrl: setting('WX_SHARE_PICTURE') },
      ],
      cloudEnvID: setting('WX_CLOUD_ID'),
    },
  ),
  [PlatformType.WebMobile]: host('WEB_APP_KEY', 'WEB_APP_ID', {}),
  [PlatformType.KSMiniGame]: host('KS_APP_KEY', 'KS_APP_ID', { video: ids('KS_VIDEO_UNIT') }),
  [PlatformType.Android]: host('WEB_APP_KEY', 'NATIVE_APP_ID', { video: ids('NATIVE_VIDEO_UNIT') }),
  [PlatformType.IOS]: host('IOS_APP_KEY', 'NATIVE_APP_ID', { video: ids('NATIVE_VIDEO_UNIT') }),
  [PlatformType.OPPO]: host(
    'OPPO_APP_KEY',
    'OPPO_APP_ID',
    { video: ids('OPPO_VIDEO_UNIT'), custom: ids('OPPO_CUSTOM_UNIT') },
    { shareConfig: [{ templateId: '' }], subscribeMessageTmplIdsConfig: gameUpdates },
  ),
};
