import { describe, expect, it, vi } from 'vitest';
import { AndroidApp, Douyin, IOSApp, Kuaishou, MiniRuntime, Oppo, WeChat } from '../runtimes';
import { type Game, type Host, launch } from './launch';

const [noVideo, watchAll] = ['获取广告失败！', '观看完整广告才可以获得奖励！'];
const refused = { fail: { errMsg: 'no' } };
const lost = { fail: { errCode: 1003 } };

/** In a level with a clock, where a video buys more time. */
async function inLevel(host: Host) {
  const game = await launch(host);
  await game.enter(4098);
  // A level begins in silence.
  game.AudioManager.getInstance().playBGM('bgm');
  const seconds = () => Number.parseInt(game.player.text('timeLabel'), 10);
  return { ...game, bought: () => Math.round((seconds() - 180) / 180) };
}

const runs = ({ GameData, GameStatus, engine, audio }: Game) => ({
  level: GameData.gameStatus === GameStatus.GAMING,
  frames: !engine.isPaused,
  music: audio.isMusicPlaying,
});
const all = { level: true, frames: true, music: true };
const touchLevel = (game: Game) => game.player.tap({ x: 375, y: 1290 });

/** As soon as a touch can mean that the video has been given up. */
async function playOn(game: Game) {
  await game.settle(5.2);
  await touchLevel(game);
}

it.each([
  ['Douyin', Douyin, [noVideo, watchAll]],
  ['WeChat', WeChat, [noVideo, watchAll]],
  ['Kuaishou', Kuaishou, [noVideo, watchAll]],
  ['OPPO', Oppo, [watchAll, noVideo, noVideo]],
  ['Android', AndroidApp, [noVideo, noVideo]],
])('%s: only a video watched to its end pays, once, and the game goes on after any', async (name, Host, toasts) => {
  const host = new Host();
  const game = await inLevel(host);
  const endings = [
    () => host.closeVideo({ isEnded: false }),
    () => host.failVideo(1004),
    () => host.failVideo(1),
    () => host.closeVideo({ isEnded: true }),
  ];
  const paid = [];
  for (const end of endings) {
    await game.press('btnAddTime');
    expect(runs(game)).toEqual({ level: false, frames: name !== 'Douyin', music: name === 'Android' });
    end();
    await game.settle();
    // The app doesn't tell the one who asked that there is no reward.
    if (name === 'Android') await playOn(game);
    expect([runs(game), game.isShown('AdLoadingPopup')]).toEqual([all, false]);
    paid.push(game.bought());
  }
  if (host instanceof MiniRuntime) host.closeVideo({ isEnded: true });
  await game.settle();
  expect([paid.map(Math.abs), game.bought(), game.user.rewardedVideoAdCount, game.toasts]).toEqual([[0, 0, 0, 1], 1, 1, toasts]);
});

it.each<[string, () => Host, string[]]>([
  ['Douyin refuses twice', () => new Douyin().steer('video.show', refused, refused), []],
  ['Douyin keeps silent', () => new Douyin().steer('video.show', 'late'), []],
  ['WeChat refuses twice', () => new WeChat().steer('video.show', refused, refused), [noVideo]],
  ['WeChat keeps silent', () => new WeChat().steer('video.show', 'late'), []],
  ['Kuaishou refuses, and can load none', () => new Kuaishou().steer('video.show', refused).steer('video.load', lost), [noVideo]],
  ['Kuaishou has no videos', () => Object.assign(new Kuaishou(), { hasVideos: false }), [noVideo]],
  ['OPPO refuses twice', () => new Oppo().steer('video.show', refused, refused), [noVideo]],
  ['OPPO has no videos', () => Object.assign(new Oppo(), { hasVideos: false }), [noVideo]],
  ['Android keeps silent', () => new AndroidApp(), [noVideo]],
  ['iOS keeps silent', () => new IOSApp(), []],
])('%s: nothing is paid, and the player plays on', async (_what, make, toasts) => {
  const host = make();
  const game = await inLevel(host);
  await game.press('btnAddTime');
  if (host instanceof AndroidApp) await game.settle(5.5);
  await playOn(game);
  expect([runs(game), Math.abs(game.bought()), game.toasts, game.isShown('AdLoadingPopup')]).toEqual([all, 0, toasts, false]);
});

describe.each([
  ['Douyin', Douyin],
  ['WeChat', WeChat],
  ['Kuaishou', Kuaishou],
  ['OPPO', Oppo],
])('%s', (_name, Host) => {
  it('brings its videos, each for one reward, after some could not be fetched', async () => {
    const host = new Host().steer('video.fetch', lost, lost);
    const game = await inLevel(host);
    const bought = [];
    for (const _ of [1, 2]) {
      await game.press('btnAddTime');
      host.closeVideo({ isEnded: true });
      await game.settle();
      bought.push(game.bought());
    }
    expect([bought, game.user.rewardedVideoAdCount, runs(game)]).toEqual([[1, 2], 2, all]);
  });

  it('is not stopped by word of a start that comes after the end', async () => {
    const host = new Host().steer('video.show', refused, 'late');
    const game = await inLevel(host);
    await game.press('btnAddTime');
    host.closeVideo({ isEnded: true });
    host.release('video.show');
    await game.settle();
    expect([host.videosShown, game.bought(), runs(game)]).toEqual([1, 1, all]);
  });

  it('is played on by a touch when the end of a video is not told; told later, it pays', async () => {
    const host = new Host();
    const game = await inLevel(host);
    await game.press('btnAddTime');
    // The shell says so with each touch.
    game.engine.setShown(true);
    // One that comes up slowly is not over yet.
    await game.settle(3);
    await touchLevel(game);
    expect(runs(game)).toMatchObject({ level: false, music: false });
    await playOn(game);
    expect([runs(game), game.GameData.covers.size]).toEqual([all, 0]);
    host.closeVideo({ isEnded: true });
    await game.settle();
    expect([game.bought(), game.user.rewardedVideoAdCount]).toEqual([1, 1]);
  });

  it('takes a double tap for one wish: to show a second video over the first is refused', async () => {
    const host = new Host().steer('video.show', 'late', refused, refused);
    const game = await inLevel(host);
    await game.player.doubleTap('btnAddTime');
    await game.settle();
    host.release('video.show');
    await game.settle();
    host.closeVideo({ isEnded: true });
    await game.settle();
    expect([host.called('video.show').length, game.toasts, game.bought()]).toEqual([1, [], 1]);
  });

  it.each([
    ['shows it', 0, { isWaiting: true, told: [], shown: 1 }],
    ['not once the player has been told that none comes', 1.2, { isWaiting: false, told: [noVideo], shown: 0 }],
  ])('loads a video anew under a sign that keeps fingers off, and %s', async (_what, more, expected) => {
    const host = new Host().steer('video.fetch', lost).steer('video.load', 'late');
    const game = await inLevel(host);
    await game.press('btnAddTime');
    const [clock, before] = [game.player.text('timeLabel'), game.toasts.length];
    await game.settle(4);
    expect(game.player.text('timeLabel')).toBe(clock);
    await touchLevel(game);
    await game.settle(more);
    const [isWaiting, told] = [game.isShown('Waiting'), game.toasts.slice(before)];
    host.release('video.load');
    await game.settle();
    expect({ isWaiting, told, shown: host.videosShown }).toEqual(expected);
  });

  it('loads none for whoever has gone on before the first was refused', async () => {
    const host = new Host().steer('video.show', 'late');
    const game = await inLevel(host);
    host.calls.length = 0;
    await game.press('btnAddTime');
    await game.settle(1);
    await touchLevel(game);
    host.release('video.show', refused);
    await game.settle();
    expect([host.called('video.load').length, host.called('video.show').length]).toEqual([0, 1]);
  });

  it('shows the next video to whoever taps as soon as one has ended', async () => {
    const host = new Host();
    const game = await inLevel(host);
    for (const _ of [1, 2]) {
      await game.player.tap('btnAddTime');
      await game.player.wait(15);
      host.closeVideo({ isEnded: true });
    }
    expect([host.called('video.show').length, game.bought()]).toEqual([2, 2]);
  });

  it('shows one video to whoever asks twice while it loads', async () => {
    const host = new Host().steer('video.fetch', lost).steer('video.load', 'late');
    const { platform, settle } = await launch(host);
    const callbacks = [vi.fn(), vi.fn()];
    for (const callback of callbacks) {
      platform.rewardVideoAdShow(callback);
      await settle();
    }
    host.release('video.load');
    await settle();
    host.closeVideo({ isEnded: true });
    const paid = callbacks.map(({ mock }) => mock.calls.filter(([result]) => result === true).length);
    expect([host.videosShown, paid]).toEqual([1, [0, 1]]);
  });
});

describe('more time, whatever comes first', () => {
  /** A level that is lost without it, and a video that the host still loads. */
  async function buying(where: 'btnAddTime' | 'AddTimePopup/content/btnAddTime') {
    const host = new WeChat().steer('video.show', 'late');
    const game = await inLevel(host);
    const level = game.stage.canvas!.node.getComponent(game.LevelBase)!;
    level.onPlayerClick();
    const runOut = async () => {
      level.time = 0.5;
      await game.settle(2);
    };
    if (where !== 'btnAddTime') await runOut();
    await game.press(where);
    const watch = async () => {
      host.release('video.show');
      await game.settle();
      host.closeVideo({ isEnded: true });
      await game.settle();
    };
    return { ...game, host, level, runOut, watch };
  }

  it('arrives when time is up already, and takes the offer of more away', async () => {
    const game = await buying('btnAddTime');
    const { time } = game.level;
    await touchLevel(game);
    await game.settle(4);
    expect(game.level.time).toBe(time);
    await playOn(game);
    await game.runOut();
    expect(game.isShown('AddTimePopup')).toBe(true);
    await game.watch();
    expect([game.isShown('AddTimePopup'), runs(game)]).toEqual([false, all]);
    expect(game.level.time).toBeGreaterThan(170);
  });

  it('was asked for, so the refusal pressed with it does not lose the level', async () => {
    const game = await buying('AddTimePopup/content/btnAddTime');
    await game.press('AddTimePopup/content/btnCancel');
    await game.watch();
    expect([game.isShown('GameOverPopup'), game.isShown('AddTimePopup'), runs(game)]).toEqual([false, false, all]);
  });

  it('comes after the player has given it up: a hint takes its place', async () => {
    const game = await buying('AddTimePopup/content/btnAddTime');
    await game.settle(5.2);
    await game.press('AddTimePopup/content/btnCancel');
    const { prompt } = game.user;
    await game.watch();
    expect([game.isShown('GameOverPopup'), game.user.prompt - prompt, game.toasts.at(-1)]).toEqual([true, 1, '恭喜你获得免费提示*1']);
  });

  it('is not needed under popups: the clock stands until the last has gone', async () => {
    const game = await inLevel(new WeChat());
    const level = game.stage.canvas!.node.getComponent(game.LevelBase)!;
    level.onPlayerClick();
    for (const popup of ['BackPopup', 'SettingPopup'] as const) await game.open(popup);
    await game.player.tap({ x: 375, y: 40 });
    await game.settle();
    expect(game.isShown('SettingPopup')).toBe(false);
    const { time } = level;
    await game.settle(3);
    expect(level.time).toBe(time);
    await game.press('BackPopup/content/btnContinueGame');
    await game.settle(1);
    expect(level.time).toBeLessThan(time);
  });
});

describe('Douyin', () => {
  it('shows the first of two different videos that are asked for at once', async () => {
    const host = new Douyin();
    const { platform, settle } = await launch(host);
    const callbacks = [vi.fn(), vi.fn()];
    for (const [unit, callback] of callbacks.entries()) platform.rewardVideoAdShow(callback, unit);
    await settle();
    host.closeVideo({ isEnded: true });
    expect([host.called('video.show').length, callbacks.map(({ mock }) => mock.calls.length)]).toEqual([1, [1, 0]]);
  });

  it('opens every level with one video of three rewards, from its second unit', async () => {
    const host = new Douyin();
    const game = await launch(host);
    game.platform.rewardVideoAdShow(() => {});
    await game.settle();
    host.closeVideo({});
    await game.press('btnUnlockAll');
    await game.press('PreUnlockPopup/content/btnUnlockAll');
    host.closeVideo({ isEnded: true, count: 3 });
    expect(host.called('createRewardedVideoAd')).toEqual([
      { adUnitId: 'video-0', multiton: false },
      { adUnitId: 'video-1', multiton: true, multitonRewardMsg: ['解锁所有关卡'], multitonRewardTimes: 2, progressTip: true },
    ]);
    expect([host.called('video.destroy').length, game.user.unlockKey, game.user.checkLevelUnlockStatus(7004)]).toEqual([1, 3, true]);
  });

  it('pays for each video that was watched, though the next one was cut short', async () => {
    const host = new Douyin();
    const game = await launch(host);
    await game.press('btnUnlockAll');
    const paid = [];
    for (const count of [0, 2]) {
      await game.press('PreUnlockPopup/content/btnUnlockAll');
      host.closeVideo({ isEnded: false, count });
      paid.push([game.user.unlockKey, game.user.unlockLevelAll[99].count]);
    }
    expect(paid).toEqual([
      [0, 0],
      [2, 2],
    ]);
  });
});

describe('OPPO', () => {
  it('fetches the next video ahead, and says nothing when none comes', async () => {
    const host = new Oppo().steer('video.fetch', { success: {} }, lost);
    const game = await inLevel(host);
    await game.press('btnAddTime');
    host.closeVideo({ isEnded: true });
    await game.settle();
    expect([host.called('video.load').length, host.called('video.show').length, game.toasts]).toEqual([2, 1, []]);
  });

  it.each([
    ['sees it', undefined, 1, []],
    ['is told once that none comes', lost, 0, [noVideo]],
  ])('whoever wants the video that is on its way waits for it, and %s', async (_what, refusal, shown, toasts) => {
    const host = new Oppo().steer('video.fetch', 'late');
    const game = await inLevel(host);
    await game.press('btnAddTime');
    await game.settle(2);
    expect(game.isShown('Waiting')).toBe(true);
    host.release('video.fetch', refusal);
    await game.settle();
    expect([host.called('video.load').length, host.videosShown, game.toasts, game.isShown('Waiting')]).toEqual([1, shown, toasts, false]);
  });

  it.each([
    ['comes slowly', (host: Oppo) => host.release('video.fetch')],
    ['it says nothing of', () => {}],
  ])('is asked to show a video that %s to whoever taps again', async (_what, goOn) => {
    const host = new Oppo().steer('video.fetch', { success: {} }, 'late');
    const game = await inLevel(host);
    await game.press('btnAddTime');
    host.closeVideo({ isEnded: true });
    await game.press('btnAddTime');
    await game.settle(5.2);
    expect(game.toasts).toEqual([noVideo]);
    await game.press('btnAddTime');
    goOn(host);
    await game.settle(5);
    expect([host.called('video.load').length, host.called('video.show').length]).toEqual([2, 2]);
  });
});

it.each([
  ['WeChat', WeChat],
  ['Kuaishou', Kuaishou],
])('%s: nobody is told to watch to its end what never came', async (_name, Host) => {
  const host = new Host();
  const { toasts } = await launch(host);
  for (const code of [1000, 1003, 1008]) host.failVideo(code);
  expect(toasts).toEqual([noVideo, noVideo, noVideo]);
});

it.each([
  ['WeChat', WeChat],
  ['OPPO', Oppo],
])('%s: of two who ask only the later hears, and an error before anybody asked is told', async (_name, Host) => {
  const host = new Host();
  const { platform, toasts } = await launch(host);
  host.failVideo(1005);
  const [first, second] = [vi.fn(), vi.fn()];
  for (const callback of [first, second]) platform.rewardVideoAdShow(callback);
  host.closeVideo({ isEnded: true });
  expect([toasts, first.mock.calls.length, second.mock.calls.length, host.called('createRewardedVideoAd').length]).toEqual([
    [noVideo],
    0,
    1,
    1,
  ]);
});

it('Android pays for each reward message', async () => {
  const app = new AndroidApp();
  const { platform } = await launch(app);
  app.send('OnRewardedVideoRewardEvent');
  const callback = vi.fn();
  platform.rewardVideoAdShow(callback);
  app.closeVideo({ isEnded: true });
  app.send('OnRewardedVideoRewardEvent');
  platform.interstitialShow(3);
  expect([callback.mock.calls.length, app.called('interstitialAdShow')]).toEqual([2, [[]]]);
});

it.each([
  ['Douyin', Douyin, { width: 208, top: 467, left: 83.5 }],
  ['WeChat', WeChat, { width: 200, top: 557, left: 27.5 }],
])('%s shows interstitials and banners, and leaves none behind', async (_name, Host, style) => {
  const host = new Host().steer('interstitial.load', refused);
  const { platform, settle } = await launch(host);
  const done = async (...steps: (() => void)[]) => {
    host.calls.length = 0;
    for (const step of steps) step();
    await settle(0.1);
    return host.calls.flatMap(({ name }) => /\.(show|hide|destroy)$/.exec(name)?.[1] ?? []);
  };
  expect(await done(platform.interstitialShow)).toEqual(['destroy']);
  expect(await done(platform.interstitialShow, platform.interstitialShow)).toEqual(['destroy', 'show']);
  expect(await done(() => host.emit('interstitial.onClose'))).toEqual(['destroy']);

  const { bannerShow, bannerTempHide, bannerTempShow, bannerHide, bannerRefreshAD } = platform;
  expect(await done(bannerShow, bannerShow, bannerTempHide, bannerTempShow)).toEqual(['show', 'hide', 'show']);
  expect(host.called('createBannerAd')).toEqual([{ adUnitId: 'BANNER_UNIT', adIntervals: 30, style }]);
  expect(await done(bannerHide, bannerTempShow, bannerRefreshAD)).toEqual(['hide', 'destroy', 'show']);
});

it('moves a banner that is there already when it is made again, and shows it once', async () => {
  const host = new WeChat();
  await launch(host);
  const banners = (await import('Script/Core/Platform/WX/WXBanner')).WXBanner.getInstance();
  const style = { width: 300, top: 0, left: 10 };
  const ad = banners.create('BANNER_UNIT');
  banners.createAndShow('BANNER_UNIT', style);
  banners.createAndShow('BANNER_UNIT');
  expect([ad?.style, host.called('createBannerAd').length, host.called('banner.show').length]).toEqual([style, 1, 1]);
});
