/** Shares, recordings, shortcuts, messages and updates. */
import { describe, expect, it, vi } from 'vitest';
import { AndroidApp, Douyin, Kuaishou, Oppo, WeChat } from '../runtimes';
import { events, launch } from './launch';

it.each([
  ['Douyin', Douyin, 'shareAppMessage', { title: 'T', desc: 'D', channel: 'invite' }, 1],
  ['WeChat', WeChat, 'shareAppMessage', { title: 'T', imageUrlId: 'I' }, 0],
  ['Kuaishou', Kuaishou, 'shareAppMessage', {}, 0],
  ['Android', AndroidApp, 'share', ['T', 'D'], 0],
])('%s is given what it knows of a share', async (_name, Host, call, given, answers) => {
  const host = new Host();
  const { platform, settle } = await launch(host);
  const success = vi.fn();
  platform.shareAppMessage({ title: 'T', desc: 'D', channel: 'invite', templateId: 'I', imageUrl: '', success });
  await settle();
  expect([JSON.parse(JSON.stringify(host.called(call))), success.mock.calls.length]).toEqual([[given], answers]);
});

it.each([
  ['WeChat', WeChat],
  ['Kuaishou', Kuaishou],
  ['OPPO', Oppo],
])('%s pays for a share that took more than three seconds', async (_name, Host) => {
  const game = await launch(new Host());
  Object.assign(game.GameData, { gamePublisherSharePlan: true, receiveRewardsByShare: true });
  await game.press('btnUnlockAll');
  const keys = [];
  for (const seconds of [2, 4]) {
    await game.press('PreUnlockPopup/content/btnUnlockAll');
    await game.stayAway(seconds);
    keys.push(game.user.unlockKey);
  }
  await game.stayAway(4);
  expect([keys, game.user.unlockKey, game.toasts[0]]).toEqual([[0, 1], 1, expect.stringContaining('分享失败')]);
});

it.each([
  ['Douyin', Douyin, 'shareAppMessage', { channel: 'video', extra: { videoPath: 'clip.mp4', withVideoId: true } }],
  ['WeChat', WeChat, 'operateGameRecorderVideo', {}],
  ['Kuaishou', Kuaishou, 'recorder.publishVideo', { video: 'whole' }],
])('%s records a level until it is won, but not in its developer tool', async (_name, Host, call, given) => {
  const host = new Host();
  const game = await launch(host);
  await game.enter(4098);
  await game.open('GameWinPopup');
  const shared = vi.fn();
  game.platform.shareAppMessageByVideo(shared);
  await game.settle();
  expect([host.called('recorder.start'), host.called(call), shared.mock.calls]).toMatchObject([[{ duration: 280 }], [given], [[true]]]);

  const tool = new Host();
  Object.assign(tool.systemInfo, { appName: 'devtools', platform: 'devtools' });
  (await launch(tool)).platform.recorderStart();
  expect(tool.called('recorder.start')).toEqual([]);
});

describe('the third win of a day asks for messages', () => {
  async function winTwice(host: Douyin | WeChat) {
    const game = await launch(host);
    game.user.passLevelByDailyTasks = [1, 2];
    for (const _ of [1, 2]) {
      await game.enter(4098);
      await game.open('GameWinPopup');
      await game.settle(2);
      await game.press('plotWinPanel/btnBack');
    }
  }

  it('on Douyin once, on Toutiao never', async () => {
    await winTwice(new Douyin());
    const toutiao = new Douyin();
    toutiao.systemInfo.appName = 'Toutiao';
    await winTwice(toutiao);
    expect(events('reqSubMsg').map(({ event_param }) => event_param)).toEqual([{ tmplIds: ['updates'], result: 'success' }]);
  });

  it("on WeChat for WeChat's own", async () => {
    const host = new WeChat();
    await winTwice(host);
    expect(host.called('requestSubscribeSystemMessage')[0].msgTypeList).toEqual(['SYS_MSG_TYPE_WHATS_NEW']);
  });
});

it('Douyin applies an update when the player agrees', async () => {
  const host = new Douyin().steer('showModal', { success: { confirm: false } });
  const { settle } = await launch(host);
  host.emit('update.onCheckForUpdate', { hasUpdate: true });
  for (const applied of [0, 1]) {
    host.emit('update.onUpdateReady');
    await settle(0.1);
    expect(host.called('update.applyUpdate')).toHaveLength(applied);
  }
  expect(host.called('showModal')[0]).toMatchObject({ title: '更新提示', content: '新版本已经准备好，是否重启应用？' });
});

it('an old Douyin starts and plays without what it lacks', async () => {
  const host = new Douyin().without('checkScene', 'getUpdateManager', 'shareAppMessage', 'requestSubscribeMessage', 'showFavoriteGuide');
  host.hasCloud = false;
  const { platform, GameData } = await launch(host);
  platform.shareAppMessage({});
  platform.requestSubscribeMessages([0]);
  platform.showFavoriteGuide({});
  expect([GameData.isTTSidebarCardScene, host.called('createCloud')]).toEqual([false, []]);
});

it("WeChat's menu shares the game's own card", async () => {
  const host = new WeChat();
  await launch(host, { settings: { WX_SHARE_TEMPLATE: 'card', WX_SHARE_PICTURE: 'card.png' } });
  const card = { title: '脑洞这么大！这游戏有点意思...', imageUrlId: 'card', imageUrl: 'card.png' };
  expect([...host.emit('onShareAppMessage'), ...host.emit('onShareTimeline')]).toEqual([card, card]);
});

it('OPPO adds its shortcut only once', async () => {
  const host = new Oppo();
  const { platform, settle } = await launch(host);
  for (const _ of [1, 2]) {
    platform.addShortcut();
    await settle(0.1);
  }
  expect(host.called('installShortcut')).toHaveLength(1);
});
