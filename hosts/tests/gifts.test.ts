/** The hosts' popups, reached as a player reaches them. */
import { describe, expect, it } from 'vitest';
import { AndroidApp, Douyin, Kuaishou, Oppo, WeChat } from '../runtimes';
import { events, type Game, type Host, launch } from './launch';

const everything = { config: { isShowDailyTasks: true, isShowHostOffers: true } };
const paramsOf = (id: string) => events(id).map(({ event_param }) => event_param);
const areAllOpen = ({ user }: Game) => user.checkLevelUnlockStatus(7004);

function douyin(info: object) {
  const host = new Douyin();
  Object.assign(host.systemInfo, info);
  return host;
}

it.each<[string, Host, object, string[]]>([
  ['Douyin', new Douyin(), {}, ['btnAddToDesktop']],
  ['Douyin, with all offers', new Douyin().without('checkScene'), everything, ['btnAddToDesktop', 'btnTTDailyTasks', 'btnCollection']],
  ['Toutiao', douyin({ appName: 'Toutiao' }), everything, ['btnTTDailyTasks']],
  ['WeChat', new WeChat(), {}, []],
  ['WeChat, with all offers', new WeChat(), everything, ['btnBackSubscribe', 'btnWxCollection']],
  ['Kuaishou', new Kuaishou(), everything, ['btnTTDailyTasks']],
  ['OPPO', new Oppo(), everything, []],
  ['Android', new AndroidApp(), everything, []],
])('%s has its buttons beside the list', async (_name, host, options, shown) => {
  const { isShown } = await launch(host, options);
  const all = ['btnAddToDesktop', 'btnTTDailyTasks', 'btnCollection', 'btnBackSubscribe', 'btnWxCollection', 'btnWXLimitedTimeBenefits'];
  expect(all.filter(isShown)).toEqual(shown);
});

describe('Douyin', () => {
  it.each([
    ['452', 'TTLimitedTimeRecallRewardsPopup', 'btnOk', ['获得提示 * 3'], false],
    ['531', 'TTLimitedTimeSignInRewardsPopup', 'btnCross', [], true],
  ])('tells once what the card %s has brought', async (scene, popup, button, toasts, opensAll) => {
    const game = await launch(Object.assign(new Douyin(), { launchOptions: { scene: '103040', query: { card_id: scene } } }));
    await game.press(`${popup}/content/${button}`);
    await game.goTo('HallScene');
    await game.goTo('ChapterScene');
    expect([game.isShown(popup), game.toasts, areAllOpen(game)]).toEqual([false, toasts, opensAll]);
    expect(paramsOf('feed_card')).toEqual(['claim', 'close'].map((result) => ({ scene, result })));
  });

  it.each([
    ['HallScene', 'btnReceiveEntry'],
    ['StartScene', 'btnEntranceReward'],
  ] as const)('gives one tip for the way through the sidebar, from %s', async (scene, button) => {
    const host = new Douyin();
    const game = await launch(host);
    await game.goTo(scene);
    await game.press(button);
    await game.press('btnOk');
    expect([host.called('navigateToScene').length, game.user.prompt]).toEqual([1, 0]);
    host.showFromSidebar();
    expect(game.player.text('btnOk')).toBe('领取');
    await game.press('btnOk');
    await game.press('btnOk');
    expect([game.user.prompt, game.player.text('btnOk'), game.toasts]).toEqual([1, '已领取', ['获得提示 * 1', '今天的福利已经领取！']]);
    await game.press('btnCross');
    expect(paramsOf('sidebar_gift')).toEqual(['claim', 'claim', 'claim', 'close'].map((result) => ({ result })));
  });

  it('opens every level for a shortcut on an iPhone, for a day from the last claim', async () => {
    const game = await launch(douyin({ platform: 'ios' }).steer('addShortcut', { fail: {} }));
    await game.press('btnAddToDesktop');
    await game.press('btnAdd');
    expect([game.isShown('btnOk'), game.toasts]).toEqual([false, ['加桌面失败，请稍后再试！']]);
    for (const button of ['btnAdd', 'btnOk', 'btnAddToDesktop', 'btnAdd', 'btnOk']) await game.press(button);
    expect([areAllOpen(game), game.user.unlockLevelAll[99]]).toEqual([true, { time: game.user.receiveDesktopEntryRewardTime, count: 3 }]);
  });

  it('gives a day to who came through the shortcut, once a day, and shortens no longer window', async () => {
    const longer = { time: Date.now(), count: 3, duration: 30 };
    const game = await launch(new Douyin(), { user: { isDesktopEnter: true, unlockLevelAll: { 99: longer } } });
    for (const _ of [1, 2]) {
      await game.open('AddToDesktopIOSPopup');
      await game.press('btnOk');
    }
    expect([game.toasts, game.user.unlockLevelAll[99]]).toEqual([['恭喜你获得24小时解锁全部新关奖励', '奖励已经领取！'], longer]);
  });

  it('points a new player to the daily tasks, where five levels bring one key', async () => {
    const game = await launch(new Douyin(), everything);
    expect(game.isShown('dailyTasksGuide/step1')).toBe(true);
    await game.press('btnTTDailyTasks');
    await game.press('btnReceive1');
    expect([game.isShown('TTDailyTasksPopup'), game.isShown('dailyTasksGuide/step2'), game.user.unlockKey]).toEqual([false, true, 0]);

    game.user.passLevelByDailyTasks = [1, 2, 3, 4, 5, 6, 7];
    await game.goTo('StartScene');
    for (const button of ['btnTTDailyTasks', 'btnReceive1', 'btnReceive1']) await game.press(button);
    expect([game.player.text('progressBarText1'), game.player.text('keyNum'), game.toasts]).toEqual([
      '5/5',
      '1',
      ['获得解锁道具 * 1', '今天的奖励已经领取！'],
    ]);
    await game.goTo('ChapterScene');
    expect(['dailyTasksGuide', 'btnTTDailyTasks/redPoint'].filter(game.isShown)).toEqual([]);
  });

  it("pays for the day's first shared recording, and counts each level once", async () => {
    const host = new Douyin().steer('shareAppMessage', { fail: { errMsg: 'shareAppMessage:cancel' } }, 'late');
    const game = await launch(host);
    await game.enter(4098);
    game.platform.recorderStop();
    const beside = { x: 20, y: 40 };
    await game.open('TTShareMomentsPopup');
    await game.press('sharePanel/btnShare');
    await game.press('sharePanel/coverMask');
    await game.player.tap(beside);
    host.release('shareAppMessage');
    await game.settle();
    expect([game.isShown('awardPanel'), game.player.text('progressText')]).toEqual([true, '1/3']);
    await game.player.tap(beside);
    await game.settle();
    await game.open('TTShareMomentsPopup');
    await game.press('sharePanel/btnShare');
    expect([game.user.prompt, game.user.shareScreenRecordingLevel, game.toasts]).toEqual([1, [4098], ['分享视频失败']]);
    expect(paramsOf('shareGame')).toEqual(['fail', 'success', 'success'].map((result) => ({ scene: 'daily_tasks_share', result })));
  });
});

describe('Kuaishou', () => {
  it('pays the shortcut and common use once each', async () => {
    const host = new Kuaishou();
    host.systemInfo.platform = 'ios';
    const game = await launch(host, everything);
    for (const button of ['btnTTDailyTasks', 'btnReceive2', 'btnReceive2']) await game.press(button);
    // On an iPhone the return tells of the shortcut a second time.
    await game.stayAway(4);
    expect([areAllOpen(game), game.player.text('btnReceive2')]).toEqual([true, '已领取']);
    await game.press('btnReceive3');
    expect([game.user.prompt, game.player.text('btnReceive3')]).toEqual([1, '领取']);
    for (const button of ['btnReceive3', 'btnReceive3']) await game.press(button);
    expect([game.user.prompt, game.toasts.at(-1)]).toEqual([1, '奖励已经领取！']);
  });

  it('gives its tip at the tap, and offers it again when the game is not in common use', async () => {
    const first = await launch(new Kuaishou().steer('addCommonUse', { fail: { code: -10005 } }));
    await first.goTo('StartScene');
    await first.press('btnEntranceReward');
    expect([first.user.prompt, first.isShown('btnEntranceReward')]).toEqual([1, false]);
    expect((await launch(new Kuaishou(), { storage: first.storage })).user.wxCollectionRewardStatus).toBe(false);
  });

  it('keeps the settings below its menu, and clear of the hints', async () => {
    const game = await launch(new Kuaishou());
    await game.enter(4098);
    const [settings, tips] = ['btnSetting', 'btnTips'].map((name) => game.player.node(name));
    expect(settings.parent!.height / 2 - settings.y - settings.height / 2).toBeCloseTo(160);
    expect(settings.x - tips.x).toBeGreaterThanOrEqual(100);
  });
});

describe('WeChat', () => {
  it('gives one key for the favourites', async () => {
    const host = new WeChat();
    const game = await launch(host);
    await game.goTo('StartScene');
    for (const button of ['btnEntranceReward', 'btnReceive']) await game.press(button);
    host.emit('onAddToFavorites');
    for (const button of ['btnReceive', 'btnReceive']) await game.press(button);
    expect(game.toasts).toEqual(['任务未完成', '获得解锁道具 * 1', '收藏奖励已领取！']);
    expect([game.user.unlockKey, game.player.text('keyNum'), game.isShown('btnEntranceReward')]).toEqual([1, '1', false]);
  });

  it('opens every level until the deadline, however the gift is closed', async () => {
    const game = await launch(new WeChat(), everything);
    game.GameData.limitedTimeBenefitsDeadline = '2099-12-28 23:59:59';
    await game.goTo('HallScene');
    await game.goTo('ChapterScene');
    for (const button of ['btnWXLimitedTimeBenefits', 'btnCross']) await game.press(button);
    const time = new Date(2099, 11, 27, 23, 59, 59).getTime();
    expect([game.user.unlockLevelAll[99], game.isShown('btnWXLimitedTimeBenefits')]).toEqual([{ time, count: 3 }, false]);
  });

  const setting = (subscriptionsSetting: object) => new WeChat().steer('getSetting', { success: { subscriptionsSetting } });
  const rejected = { success: { SYS_MSG_TYPE_WHATS_NEW: 'reject' } };
  it.each([
    ['accepts', new WeChat(), 1, '已订阅', 0],
    ['declines', new WeChat().steer('requestSubscribeSystemMessage', rejected, rejected), 2, '订阅', 2],
    ['has accepted', setting({ mainSwitch: true, itemSettings: { SYS_MSG_TYPE_WHATS_NEW: 'accept' } }), 0, '已订阅', 0],
    ['has switched all messages off', setting({ mainSwitch: false }), 0, '订阅', 2],
    ['is not known yet', new WeChat().steer('getSetting', 'late'), 0, '订阅', 0],
  ])('news, tapped twice by a player who %s', async (_who, host, asked, word, toasts) => {
    const game = await launch(host, everything);
    for (const button of ['btnBackSubscribe', 'btnSubscribe', 'btnSubscribe']) await game.press(button);
    expect([host.called('requestSubscribeSystemMessage').length, game.player.text('btnSubscribe'), game.toasts.length]).toEqual([
      asked,
      word,
      toasts,
    ]);
  });
});
