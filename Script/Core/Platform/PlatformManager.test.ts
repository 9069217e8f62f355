import { GameConfig } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import { log, MemoryStorage, system } from 'engine';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { SysData } from '../Data/SysData';
import { PlatformType } from './PlatformConfig';
import { PlatformManager } from './PlatformManager';
import { Web } from './Web/Web';

log.print = undefined;

const { answerVideo, answerShare } = Web;
let manager: PlatformManager;

beforeEach(() => {
  system.storage = new MemoryStorage();
  GameUser._instance = undefined;
  manager = new PlatformManager();
});
afterEach(() => {
  Object.assign(Web, { answerVideo, answerShare });
  GameConfig.isShowAD = true;
  PlatformManager.platforms.delete(PlatformType.WXMiniGame);
  vi.unstubAllGlobals();
});

const counts = () => [GameUser.getInstance().rewardedVideoAdCount, GameUser.getInstance().rewardedVideoAdResidentCount];

describe('the place it runs in', () => {
  it('is a page, once', () => {
    manager.init();
    const { platform, platformType } = manager;
    manager.init();
    expect(platform).toBeInstanceOf(Web);
    expect([platformType, manager.platform === platform, manager.getSafeAreaY()]).toEqual([PlatformType.WebMobile, true, 220]);
  });

  it('is the host whose class the build brings, before any page', () => {
    vi.stubGlobal('wx', {});
    system.browser = 'wechat';
    class WX extends Web {}
    PlatformManager.platforms.set(PlatformType.WXMiniGame, WX);
    const inHost = new PlatformManager();
    inHost.init();
    expect([inHost.platformType, inHost.platform instanceof WX]).toEqual([PlatformType.WXMiniGame, true]);
    system.browser = '';
  });

  it.each([
    ['tt', {}],
    ['wx', {}],
    ['ks', {}],
    ['qg', { setLoadingProgress() {} }],
  ])('gives nothing away in "%s" when the build lacks its class', (name, api) => {
    vi.stubGlobal(name, api);
    system.browser = 'chrome';
    manager.init();
    system.browser = '';
    manager.rewardVideoAdShow(() => expect.unreachable());
    expect(manager.platform).toBeUndefined();
  });

  it('may be unknown: then nothing happens', () => {
    manager.sendEvent('level');
    manager.rewardVideoAdShow(() => expect.unreachable());
    expect([manager.getSafeAreaY(), manager.getStorageSync('key')]).toEqual([0, undefined]);
  });
});

describe('a video', () => {
  it.each([
    ['watched', true, [1, 1]],
    ['watched, as a number', 1, [1, 1]],
    ['closed early', false, [0, 0]],
    ['that failed', 1004, [0, 0]],
  ])('%s is counted as such and reported as it was', (_how, result, counted) => {
    Web.answerVideo = (callback) => callback(result, 2);
    manager.init();
    const callback = vi.fn();
    manager.rewardVideoAdShow(callback);
    expect([callback.mock.calls, counts()]).toEqual([[[result, 2]], counted]);
  });

  it('is not needed without advertisements', () => {
    GameConfig.isShowAD = false;
    const callback = vi.fn();
    manager.rewardVideoAdShow(callback);
    expect([callback.mock.calls, counts()]).toEqual([[[true]], [1, 1]]);
  });
});

it('under the share plan videos and shares take turns', () => {
  Object.assign(GameData, { gamePublisherSharePlan: true, gamePublisherVideoCount: 0, gamePublisherShareCount: 0 });
  GameData.gamePublisherConfig.share = 2;
  manager.init();
  const rewarded = vi.fn();
  const turns = [
    () => manager.rewardVideoAdShow(rewarded),
    () => manager.shareAppMessageByReward(rewarded),
    () => manager.shareAppMessageByReward(rewarded),
  ].map((take) => {
    take();
    return GameData.receiveRewardsByShare;
  });
  expect(turns).toEqual([true, true, false]);
  expect(rewarded).toHaveBeenCalledTimes(3);
  expect(SysData.getInstance().sharing).toBe(true);
  GameData.gamePublisherSharePlan = false;
});
