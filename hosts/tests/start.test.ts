/** Who the host is, who the player is, and what the admin service hears of it. */
import { describe, expect, it } from 'vitest';
import { AndroidApp, Douyin, IOSApp, Kuaishou, Oppo, WeChat } from '../runtimes';
import { admin, events, launch, secondAdmin } from './launch';

const moment = expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
const heard = () => admin.requests.filter(({ path }) => path !== 'configV3').map(({ path, fields }) => fields.event_id ?? path);

it.each([
  ['TT', Douyin, 0, 80, 'secret-TT', true],
  ['WX', WeChat, 1, 44, 'secret-WX', true],
  ['KS', Kuaishou, 3, 80, 'secret-KS', true],
  ['Android', AndroidApp, 4, 68, 'secret-WEB', true],
  ['IOS', IOSApp, 5, 68, 'secret-IOS', false],
  ['OPPO', Oppo, 6, 30, 'secret-OPPO', false],
])('%s is chosen in its host, and the list of levels opens', async (name, Host, type, safeArea, appkey, reports) => {
  const { platform, stage } = await launch(new Host());
  expect([platform.platform?.constructor.name, platform.platformType, platform.getSafeAreaY()]).toEqual([name, type, safeArea]);
  expect(stage.sceneName).toBe('ChapterScene');
  expect(admin.requests.find(({ path }) => path === 'configV3')?.fields.appkey).toBe(appkey);
  expect(events('_vorn_app_open')).toHaveLength(reports ? 1 : 0);
});

it.each([
  ['Douyin', Douyin],
  ['WeChat', WeChat],
  ['Kuaishou', Kuaishou],
  ['OPPO', Oppo],
])('%s may refuse everything, and the list of levels opens', async (_name, Host) => {
  const host = new Host();
  for (const call of host.offered) if (call !== 'setLoadingProgress') host.spoil(call, 'throwing');
  expect((await launch(host)).stage.sceneName).toBe('ChapterScene');
});

const query = { clickid: 'c', projectid: 'p', promotionid: 'm' };
const anonymous = { anonymous_code: 'anonymous-code' };

describe.each([
  { Host: Douyin, key: 'TT', path: 'login', channel: 'douyin', scene: '021001', query, body: anonymous, own: { app_version: '2.0' } },
  { Host: WeChat, key: 'WX', path: 'wxLogin', channel: 'weixin', scene: 1001, query, body: anonymous, own: {} },
  {
    Host: Kuaishou,
    key: 'KS',
    path: 'ksLogin',
    channel: 'kuaishou',
    scene: 'feed',
    query: { callback: 'c', aid: 'p', cid: 'm' },
    body: {},
    own: {},
  },
])('$channel', ({ Host, key, path, channel, scene, query, body, own }) => {
  it('logs a new player in once, and keeps where he first came from', async () => {
    const host = new Host();
    host.launchOptions = { scene, query, extra: { mpVersion: '2.0' } };
    const { user, storage } = await launch(host);
    expect(admin.requests.find((request) => request.path === path)?.fields).toEqual({
      appkey: `secret-${key}`,
      code: 'login-code',
      ...body,
    });
    expect(heard().sort()).toEqual(['_vorn_app_login', '_vorn_app_open', path]);
    expect(events('_vorn_app_open')[0]).toEqual({
      appkey: `secret-${key}`,
      uuid: user.uuid,
      app_channel: channel,
      app_init_channel: channel,
      host_app_name: host.systemInfo.appName,
      sdk_version: '3.0.0',
      os_version: 'Android 13',
      brand: 'Tomato',
      device_model: 'T1',
      network_type: 'wifi',
      os_type: 'android',
      event_time: moment,
      install_time: moment,
      event_id: '_vorn_app_open',
      openid: 'open-login-code',
      unionid: 'union-login-code',
      clickid: 'c',
      projectid: 'p',
      promotionid: 'm',
      scene_id: scene,
      scene_id_2: scene,
      ...own,
    });

    admin.requests.length = 0;
    const later = new Host().steer('getNetworkType', 'late');
    later.launchOptions = { scene: 7, query: Object.fromEntries(Object.keys(query).map((name) => [name, 'other'])) };
    await launch(later, { storage });
    expect(heard()).toEqual(['_vorn_app_open']);
    expect(events('_vorn_app_open')[0]).toMatchObject({ clickid: 'c', scene_id: String(scene), scene_id_2: 7, network_type: null });
  });

  it('opens without a login, and does not call a failed one good', async () => {
    const host = new Host().steer('login', { fail: {} });
    const { platform, settle, user } = await launch(host);
    expect(heard()).toEqual(['_vorn_app_open']);
    const answers: boolean[] = [];
    for (const reply of [500, { code: 200 }, undefined]) {
      admin.replies = reply ? { [path]: reply } : {};
      host.hasSession = false;
      platform.platform?.checkSession((ok) => answers.push(ok));
      await settle();
    }
    expect([answers, user.openid, events('_vorn_app_login').length]).toEqual([[false, false, true], 'open-login-code', 3]);
  });

  it('with a valid session but no id logs in, except on Kuaishou', async () => {
    await launch(Object.assign(new Host(), { hasSession: true }));
    expect(heard().includes(path)).toBe(key !== 'KS');
  });

  it('reports the time in front, in which a video on iOS counts', async () => {
    const host = new Host();
    host.systemInfo.platform = 'ios';
    const { platform, settle, stayAway } = await launch(host);
    await stayAway(1);
    platform.rewardVideoAdShow(() => {});
    await settle(1);
    await stayAway(3.4);
    host.closeVideo({ isEnded: true });
    await stayAway(0.2);
    expect(events('_vorn_app_duration')).toEqual([expect.objectContaining({ event_param: null, duration: 5 })]);
    platform.sendEvent('timed', { time: 37 }, 5);
    platform.sendEvent('untimed', { time: 0 }, 5);
    await settle();
    expect([events('timed')[0].duration, events('untimed')[0].duration]).toEqual([37, 5]);
  });

  it('runs without any setting, calls nobody and gives nothing away', async () => {
    const host = new Host();
    host.launchOptions = undefined;
    const game = await launch(host, { settings: { ADMIN_URL: '', [`${key}_VIDEO_UNIT`]: '' } });
    game.platform.rewardVideoAdShow(() => expect.unreachable());
    expect([admin.requests, host.called('createRewardedVideoAd'), game.toasts]).toEqual([[], [], ['获取广告失败！']]);
  });
});

it('Douyin stays with the backup address after one failure', async () => {
  admin.replies.event = { code: 500 };
  const { platform, settle } = await launch(new Douyin());
  for (const id of ['one', 'two']) {
    platform.sendEvent(id);
    await settle();
  }
  expect(secondAdmin.requests.map(({ fields }) => fields.event_id)).toEqual(['one', 'two']);
});

it('WeChat has its own address for everything, and its advertisements are known by their scene', async () => {
  const host = new WeChat();
  host.launchOptions = { scene: 1200, query };
  await launch(host, { settings: { WX_ADMIN_URL: secondAdmin.url } });
  expect([admin.requests, new Set(secondAdmin.requests.map(({ path }) => path))]).toEqual([[], new Set(['configV3', 'wxLogin', 'event'])]);
  expect(events('_vorn_app_open', secondAdmin)[0]).toMatchObject({ clickid: 1200, projectid: 'p' });
});

it.each([
  ['023010', undefined, 'HallScene', 0, 0],
  ['103001', undefined, 'ChapterScene', 11, 0],
  ['021001', 452, 'ChapterScene', 0, 0],
  ['023040', 452, 'ChapterScene', 0, 3],
])('Douyin from scene %s with card %s opens %s', async (scene, card_id, screen, type, tips) => {
  const { stage, user } = await launch(Object.assign(new Douyin(), { launchOptions: { scene, query: { card_id } } }));
  expect([stage.sceneName, user.curLevelTypeId, user.prompt]).toEqual([screen, type, tips]);
});

describe('Android', () => {
  it('asks who brought the player, and reports with what it was told', async () => {
    const app = new AndroidApp().steer('getClickId', 'late');
    const { platform, settle } = await launch(app);
    expect(app.calls).toEqual([
      { name: 'getClickId', values: [[], 'app/Attribution', '()V'] },
      { name: 'hideSplash', values: [[], 'app/Activity', '()V'] },
    ]);
    platform.sendEvent('early');
    app.release('getClickId');
    await settle();
    const { clickId: _, ...told } = app.attribution;
    expect(events('_vorn_app_open')).toEqual([
      {
        ...told,
        ...told.network_type,
        appkey: 'secret-WEB',
        idfa: null,
        idfv: null,
        site_id: 'Spring',
        referrer: null,
        ua: '',
        event_id: '_vorn_app_open',
        event_param: null,
        os_type: 'android',
        install_time: moment,
        event_time: moment,
      },
    ]);
    expect(Object.keys(events('early')[0])).toEqual(Object.keys(events('_vorn_app_open')[0]));
  });

  it('hands milestones to the app, and takes only the messages that it knows', async () => {
    const app = new AndroidApp();
    const { platform, settle, user, log } = await launch(app);
    for (const text of [null, '', '{', 'null', '[]']) app.sendText(text);
    expect(log.texts('warn').filter((text) => text.startsWith('Failed to forward'))).toHaveLength(5);
    platform.rewardVideoAdShow(() => expect.unreachable());
    for (const name of ['constructor', '__proto__', 'videoReward', 'rewardedVideoRewardCallback', 'onRewardedVideoRewardEvent'])
      app.send(name);
    app.send('OnAdRevenuePaid', { revenue: 'much' });
    app.send('OnAdRevenuePaid', { revenue: '0.01', format: 'video', networkName: 'net' });
    platform.sendEvent('level_pass_24h_2');
    await settle();
    const sum = '{"value":0.01,"currency":"USD"}';
    expect([user.revenue, app.called('send')]).toEqual([
      0.01,
      [
        ['Total_Ads_Revenue', sum],
        ['ad_rev_24h_0d01 ', sum],
        ['level_pass_24h_2', 'null'],
      ],
    ]);
    expect(events('Ad_Impression_Revenue')[0].event_param).toEqual({ value: '0.01', currency: 'USD', adNetwork: 'net', adFormat: 'video' });
  });
});
