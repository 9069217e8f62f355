/** Hosts differ by version and phone: whatever one of them lacks or breaks, the game starts, and all else works on. */
import { Instance } from 'Script/Core/Data/Instance';
import { ToastManager } from 'Script/Core/Manager/ToastManager';
import type { HostPlatform } from 'Script/Core/Platform/HostPlatform';
import { KS } from 'Script/Core/Platform/KS/KS';
import { OPPO } from 'Script/Core/Platform/OPPO/OPPO';
import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { TT } from 'Script/Core/Platform/TT/TT';
import { WX } from 'Script/Core/Platform/WX/WX';
import { GameConfig } from 'Script/Game/Config/GameConfig';
import { GameUser } from 'Script/Game/Data/GameUser';
import { log, MemoryStorage, system } from 'engine';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Douyin, Kuaishou, type MiniRuntime, Oppo, WeChat } from '../runtimes';
import type { Fault } from '../runtimes/Runtime';

log.print = undefined;

/** Every start finds its advertisements and recorders new. */
const instances = new Map<unknown, unknown>();
const units = { banner: ['banner'], video: ['video'], interstitial: ['interstitial'], gamePortalId: [], custom: [] };
const pause = () => new Promise((done) => setTimeout(done, 1));

beforeEach(() => {
  vi.spyOn(ToastManager.prototype, 'show').mockReturnValue(undefined as never);
  vi.spyOn(Instance, 'get').mockImplementation((type, ...values) => {
    if (!instances.has(type)) instances.set(type, new type(...values));
    return instances.get(type) as never;
  });
  system.storage = new MemoryStorage();
  GameUser._instance = undefined;
  GameConfig.canCreateCloud = true;
  // Douyin has none.
  vi.stubGlobal('Proxy', undefined);
});
afterEach(() => {
  GameConfig.canCreateCloud = false;
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/** Everything the game asks of a host in an evening. */
async function play(host: MiniRuntime, Adapter: new () => HostPlatform) {
  instances.clear();
  host.install();
  const adapter = new Adapter();
  const { platformConfig } = GameConfig;
  for (const type of [PlatformType.TTMiniGame, PlatformType.WXMiniGame, PlatformType.KSMiniGame, PlatformType.OPPO])
    Object.assign(platformConfig[type], { adConfig: units, cloudEnvID: 'cloud', subscribeMessageTmplIdsConfig: { 0: 'news' } });
  Object.assign(GameUser.getInstance(), { openid: 'player', sendLoginEvent: true });
  const [known, paid] = [vi.fn(), vi.fn()];
  adapter.init();
  await pause();
  adapter.checkSession(known);
  for (const act of ['Create', 'Show', 'TempHide', 'TempShow', 'Hide', 'RefreshAD', 'Destroy'] as const) adapter[`banner${act}`](0);
  for (const act of ['Start', 'Pause', 'Resume', 'Stop'] as const) adapter[`recorder${act}`]();
  for (const _ of [1, 2]) adapter.interstitialShow(0);
  await pause();
  host.emit('interstitial.onClose');
  adapter.shareAppMessage({ title: 'Look' });
  adapter.shareAppMessageByVideo(() => {});
  adapter.requestSubscribeMessages([0]);
  adapter.showFavoriteGuide({});
  adapter.onFavoriteStateChange(() => {});
  adapter.addShortcut();
  adapter.checkShortcut?.();
  adapter.addComment?.();
  adapter.navigateToSidebar?.();
  adapter.getNewsSubscription?.(() => {});
  adapter.subscribeToNews?.();
  adapter.setCloudStorageSync(['prompt']);
  host.emit('update.onCheckForUpdate', { hasUpdate: true });
  host.emit('update.onUpdateReady');
  host.emit('update.onUpdateFailed');
  host.hide();
  host.show();
  for (const error of [1004, undefined]) {
    adapter.rewardVideoAdShow(paid, 0);
    await pause();
    if (error) host.failVideo(error);
    else host.closeVideo({ isEnded: true });
  }
  await pause();
  return {
    knowsPlayer: known.mock.calls.length,
    paid: paid.mock.calls.filter(([result]) => result === true).length,
    top: adapter.getSafeAreaY(),
  };
}

describe.each([
  ['Douyin', Douyin, TT],
  ['WeChat', WeChat, WX],
  ['Kuaishou', Kuaishou, KS],
  ['OPPO', Oppo, OPPO],
])('%s', async (_name, Host, Adapter) => {
  it('works on, whichever of its calls is absent or throws', async () => {
    const whole = new Host();
    expect(await play(whole, Adapter)).toMatchObject({ knowsPlayer: 1, paid: 1 });
    const cases = [...whole.offered].flatMap((call) => (['absent', 'throwing'] as Fault[]).map((fault) => ({ call, fault })));
    for (const { call, fault } of cases) {
      const host = new Host().spoil(call, fault);
      const { knowsPlayer, paid, top } = await play(host, Adapter);
      const isPaid = /ideo/.test(call) ? paid <= 1 : paid === 1;
      expect({ call, fault, knowsPlayer, isPaid, top }).toEqual({ call, fault, knowsPlayer: 1, isPaid: true, top: expect.any(Number) });
    }
  });
});
