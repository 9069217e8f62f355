/** Whoever has a package can read what is in it, so each carries only the settings of its own host. */
import type { InlineConfig } from 'vite';

/** By their names in `.env.sample`. */
export type Settings = Record<string, string | undefined>;

/** Something that the one who builds can put right; told in a sentence. */
export class Refusal extends Error {}

const common = ['ADMIN_URL', 'BACKUP_ADMIN_URL', 'PICTURE_URL', 'SHARE_PICTURE', 'STORE_PAGE'];

/** `own`: how the names of those begin that it has besides the common ones. `needed`: it would not work without. */
const targets = {
  web: { own: ['WEB_'], needed: [] },
  wx: { own: ['WX_'], needed: ['PICTURE_URL', 'WX_APP_ID', 'WX_VIDEO_UNIT'] },
  tt: { own: ['TT_'], needed: ['PICTURE_URL', 'TT_APP_ID', 'TT_VIDEO_UNIT'] },
  ks: {
    own: ['KS_', 'RIGHTS_HOLDER', 'REGISTRATION'],
    needed: ['PICTURE_URL', 'KS_APP_ID', 'KS_VIDEO_UNIT', 'RIGHTS_HOLDER', 'REGISTRATION'],
  },
  oppo: { own: ['OPPO_'], needed: ['PICTURE_URL', 'OPPO_PACKAGE', 'OPPO_VIDEO_UNIT'] },
  android: {
    own: ['ANDROID_', 'NATIVE_', 'WEB_APP_KEY'],
    needed: ['ANDROID_ACTIVITY_CLASS', 'ANDROID_ADS_CLASS', 'ANDROID_ATTRIBUTION_CLASS'],
  },
  ios: { own: ['IOS_', 'NATIVE_'], needed: [] },
};

export type Target = keyof typeof targets;
export type Host = Exclude<Target, 'web'>;
export const hosts = Object.keys(targets).filter((target) => target !== 'web') as Host[];

export function settingsOf(target: Target, all: Settings): Settings {
  const { own, needed } = targets[target];
  const missing = needed.map((name) => `VITE_${name}`).filter((name) => !all[name]);
  if (missing.length) throw new Refusal(`The package for "${target}" needs ${missing.join(', ')}: see .env.sample.`);
  const isOwn = (name: string) => [...common, ...own].some((start) => name.startsWith(`VITE_${start}`));
  const chosen = Object.fromEntries(Object.entries(all).filter(([name, value]) => value && isOwn(name)));
  const server = chosen.VITE_PICTURE_URL?.replace(/\/+$/, '');
  if (server && !/^https?:\/\//.test(server)) throw new Refusal(`VITE_PICTURE_URL is no address: "${server}" should begin with https://.`);
  return server ? { ...chosen, VITE_PICTURE_URL: server } : chosen;
}

/** These, and none of those that Vite would find by itself. */
export const carrying = (settings: Settings): InlineConfig => ({
  envPrefix: 'NO_SETTING_',
  define: Object.fromEntries(Object.entries(settings).map(([name, value]) => [`import.meta.env.${name}`, JSON.stringify(value)])),
});
