import type { GameConfig } from 'Script/Game/Config/GameConfig';
import type { PlayerFields } from 'Script/Game/Data/PlayerFields';
import type { Storage } from 'engine';
import { afterAll, afterEach, beforeEach, expect, vi } from 'vitest';
import { start } from '../admin/server';
import { type AndroidApp, type IOSApp, MiniRuntime } from '../runtimes';

export type Host = MiniRuntime | AndroidApp | IOSApp;
export type Game = Awaited<ReturnType<typeof launch>>;

export const admin = await start();
/** Douyin's backup address, and WeChat's own. */
export const secondAdmin = await start();

const settings = {
  ADMIN_URL: admin.url,
  BACKUP_ADMIN_URL: secondAdmin.url,
  ...Object.fromEntries(['TT', 'WX', 'KS', 'WEB', 'IOS', 'OPPO'].map((host) => [`${host}_APP_KEY`, `secret-${host}`])),
  ...Object.fromEntries(['TT', 'WX', 'KS', 'OPPO'].map((host) => [`${host}_VIDEO_UNIT`, 'video-0, video-1'])),
  ...Object.fromEntries(
    ['TT', 'WX'].flatMap((host) => ['BANNER_UNIT', 'INTERSTITIAL_UNIT', 'CLOUD_ID'].map((name) => [`${host}_${name}`, name])),
  ),
  WX_ADMIN_URL: '',
  TT_SUBSCRIBE_TEMPLATE: 'updates',
  ANDROID_ACTIVITY_CLASS: 'app/Activity',
  ANDROID_ADS_CLASS: 'app/Ads',
  ANDROID_ATTRIBUTION_CLASS: 'app/Attribution',
};

interface Options {
  /** Of an earlier start; without it the game is newly installed. */
  storage?: Storage;
  user?: Partial<PlayerFields>;
  config?: Partial<typeof GameConfig>;
  settings?: Record<string, string>;
}

const logs: { level: string; text: string }[] = [];

beforeEach(() => {
  for (const service of [admin, secondAdmin]) Object.assign(service, { requests: [], replies: {} });
});
afterEach(() => {
  const lines = logs.splice(0);
  expect(lines.filter(({ level }) => level === 'error')).toEqual([]);
  expect(lines.filter(({ text }) => /secret-|login-code|anonymous-code|gaid-1/.test(text))).toEqual([]);
});
afterAll(() => [admin, secondAdmin].map((service) => service.close()));

/** The events that an admin service has got, by id. */
export const events = (id: string, service = admin) =>
  service.requests.flatMap(({ path, fields }) => (path === 'event' && fields.event_id === id ? [fields] : []));

/** Starts the game inside a host, through the loading screen to its first one. Any error or secret in the log fails the test. */
export async function launch(host: Host, options: Options = {}) {
  vi.resetModules();
  for (const [name, value] of Object.entries({ ...settings, ...options.settings })) vi.stubEnv(`VITE_${name}`, value);
  for (const name of ['tt', 'wx', 'ks', 'qg', 'rewardedVideoRewardCallback']) Reflect.deleteProperty(globalThis, name);
  (await import('engine')).log.print = (line) => logs.push(line);
  const game = await import('./game');
  const { system, stage } = game;
  system.storage = options.storage ?? new game.MemoryStorage();
  // Real time must not run out on a busy machine.
  system.http = (request, answer) => game.webHttp({ ...request, timeout: 120_000 }, answer);
  if (host instanceof MiniRuntime) host.install();
  else Object.assign(system, host.facts);
  Object.assign(game.GameConfig, options.config);
  const player = game.createPlayer();
  const user = Object.assign(game.GameUser.getInstance(), options.user);
  const toasts: string[] = [];
  const toaster = game.ToastManager.getInstance();
  const toast = toaster.show.bind(toaster);
  toaster.show = (text, ...more) => toasts.push(text) && toast(text, ...more);

  /** Lets game time pass, and every request be answered. */
  async function settle(seconds = 0.5) {
    await player.wait(seconds);
    for (let calm = 0; calm < 3; calm = game.openRequests() ? 0 : calm + 1) {
      await new Promise((done) => setTimeout(done, 1));
      game.engine.advance(0);
    }
  }

  await game.begin();
  for (let tries = 0; tries < 20 && ['', 'LoadingScene'].includes(stage.sceneName); tries++) await settle();
  await settle();

  return {
    ...game,
    player,
    user,
    toasts,
    settle,
    storage: system.storage,
    platform: game.PlatformManager.getInstance(),
    async press(name: string) {
      await player.tap(name);
      await settle();
    },
    isShown(name: string) {
      try {
        return player.node(name).activeInHierarchy;
      } catch {
        return false;
      }
    },
    async open(popup: keyof typeof game.PopupConfig) {
      void game.PopupManager.getInstance().showAtOnce({ info: game.PopupConfig[popup] });
      await settle();
    },
    async goTo(scene: keyof typeof game.SceneConfig) {
      // The sign-in would cover the home.
      user.lastSignInDate = user.todayDate;
      game.SceneManager.getInstance().loadScene(game.SceneConfig[scene]);
      await settle();
    },
    async enter(levelId: number) {
      user.curLevelId = levelId;
      game.LevelManager.getInstance().loadSceneToLevel();
      await settle(3);
    },
    /** The player leaves the game for so long. */
    async stayAway(seconds: number, from?: Record<string, unknown>) {
      (host as MiniRuntime).hide();
      await settle(seconds);
      (host as MiniRuntime).show(from);
      await settle();
    },
  };
}
