/** The built packages of the four mini-game hosts: what they hold, and how they do inside the strict stand-in. */

import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { readFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import { parse } from 'acorn';
import { type Browser, chromium } from 'playwright-core';
import sharp from 'sharp';
import { filesIn } from 'tools/build/mini/sizes';
import { winFirstLevel } from 'tools/release/first-level';
import { afterAll, afterEach, beforeAll, describe, expect, inject, test } from 'vitest';
import { type Admin, start as startAdmin } from '../admin/server';
import { Phone } from '../mini/phone';
import { type Device, type HostName, iPhone, menuOn, newPhone, oldPhone, type Profile, profiles } from '../mini/profiles';
import { Shop } from '../mini/shop';
import { adminService, buildAll, pictureServer } from './packages';

const folder = '.cache/mini-games-for-test';

/** `mark` stands only in that host's adapter. */
const hosts = [
  { host: 'wx', type: PlatformType.WXMiniGame, mark: 'onShareTimeline', login: 'wxLogin' },
  { host: 'tt', type: PlatformType.TTMiniGame, mark: 'navigateToScene', login: 'login' },
  { host: 'ks', type: PlatformType.KSMiniGame, mark: 'checkCommonUse', login: 'ksLogin' },
  { host: 'oppo', type: PlatformType.OPPO, mark: 'hasShortcutInstalled' },
] satisfies { host: HostName; type: PlatformType; mark: string; login?: string }[];

let browser: Browser;

// The first time, all pictures and sounds have to be made.
beforeAll(async () => {
  await buildAll(Object.keys(profiles) as HostName[], folder);
  browser = await chromium.connect(inject('browser'));
}, 1_200_000);
afterAll(() => browser?.close());

/** Phones with servers of their own, for tests that follow one another. Several benches work side by side. */
function openBench() {
  const servers = {} as { shop: Shop; admin: Admin };
  const inUse: Phone[] = [];

  beforeAll(async () => {
    [servers.shop, servers.admin] = await Promise.all([Shop.open(folder), startAdmin()]);
  });
  afterEach(async () => {
    servers.shop.trouble = undefined;
    servers.admin.requests = [];
    for (const phone of inUse.splice(0)) expect(await phone.handset.faults().finally(phone.close)).toEqual([]);
  });
  afterAll(() => Promise.all([servers.shop?.close(), servers.admin?.close()]));

  async function installed(host: HostName, device: Device = oldPhone) {
    const { shop, admin } = servers;
    const domains = { [pictureServer]: `${shop.address}/server`, [adminService]: admin.url };
    const phone = await Phone.open(browser, shop, { host, device, domains });
    inUse.push(phone);
    return phone;
  }

  async function started(host: HostName, device?: Device) {
    const phone = await installed(host, device);
    await phone.start();
    return phone;
  }

  return { servers, installed, started };
}

const it = test.sequential;

/** More often than the game ever tries by itself. */
const subpackages = { refused: Array(50).fill({ fail: { errMsg: 'no' } }), silent: Array(50).fill('late') };

const downloads = (phone: Phone) => phone.handset.asked('downloadFile', 'url');

/** Labels on a bare background would not pass. */
const isPainted = async (phone: Phone) => (await sharp(await phone.screenshot()).stats()).entropy > 6;

async function winsAndKeeps(phone: Phone) {
  await phone.enter(4096);
  expect(await isPainted(phone)).toBe(true);
  await winFirstLevel(phone.find);
  await phone.sees('GameWinPopup');
  const suffixes = new Set((await downloads(phone)).map((url) => extname(url)));
  await phone.restart();
  expect(await phone.game.user('completeLevel')).toEqual([4096]);
  return suffixes;
}

describe.concurrent.each(hosts)('$host', ({ host, type, login }) => {
  const { servers, installed, started } = openBench();
  const profile: Profile = profiles[host];
  const read = (file: string) => readFileSync(join(folder, host, file), 'utf8');
  /** Where a host's `require` is not to be trusted, the levels' scripts lie in the main package. */
  const packOf = (level: number) => (profile.isQuickGame ? [] : [`LevelRaver${Math.floor(level / 100)}`]);

  it('holds only what the host takes, and nothing of another host', () => {
    const files = [...filesIn(join(folder, host)).keys()];
    const subpackages: { name: string; root: string }[] = JSON.parse(read(profile.manifest))[profile.subpackagesKey];
    expect(subpackages.map(({ name }) => name)).toEqual(['ui', 'home', 'offers', ...[3192, 4096, 7004].flatMap(packOf)]);
    expect(files).toEqual(expect.arrayContaining([profile.script, ...subpackages.map(({ root }) => root + profile.script)]));
    if (!profile.isQuickGame) expect(JSON.parse(read('project.config.json')).appid).toBe(`id-${host.toUpperCase()}`);
    expect(files.filter((file) => !/^[\w./-]+\.(js|json|png|jpg|mp3|ttf|txt)$/.test(file))).toEqual([]);

    const scripts = files.filter((file) => file.endsWith('.js')).map(read);
    for (const script of scripts) parse(script, { ecmaVersion: 2015 });
    const code = scripts.join('\n');
    // Patterns that the build can't lower become texts, and fail only when they are reached.
    // The fill-ins try one out themselves, to learn what the host can do.
    expect(code.replace('(?<a>b)', '').match(/.{0,30}(\\[pP]\{\w|\(\?<[=!\w]).{0,30}/g)).toBeNull();
    expect(hosts.filter(({ mark }) => code.includes(`.${mark}(`) || code.includes(`.${mark})`)).map((one) => one.host)).toEqual([host]);
    expect([...new Set(code.match(/(?<=secret-|video-)[A-Z]+/g))]).toEqual([host.toUpperCase()]);
    expect(code.includes('LevelRaver40_4077')).toBe(false);
  });

  it('starts on an old phone, where a level is won by touch and stays won', async () => {
    const phone = await started(host);
    expect(await phone.game.platformType()).toBe(type);
    expect(await winsAndKeeps(phone)).not.toContain('.webp');
  });

  it('brings each level with its own subpackage, once, until a new version comes', async () => {
    const phone = await started(host);
    // Douyin's daily tasks are fetched ahead.
    const wanted = host === 'tt' ? ['ui', 'offers'] : ['ui'];
    for (const level of [4098, 3192, 7004]) {
      await phone.enter(level);
      wanted.push(...packOf(level));
      expect(await phone.handset.asked('loadSubpackage', 'name')).toEqual(wanted);
    }
    const first = await downloads(phone);
    expect(first).toEqual([...new Set(first)]);
    await phone.restart();
    await phone.enter(7004);
    expect(await downloads(phone)).toEqual([]);
    await phone.restart({ _lastVersion: '0.0.1' });
    const again = await downloads(phone);
    expect([again.length > 0, again.filter((url) => !first.includes(url))]).toEqual([true, []]);
  });

  it('leads back to the list when a level does not come, and has it with the next try', async () => {
    const phone = await started(host);
    const troubles: [level: number, ...troubles: (Shop['trouble'] | keyof typeof subpackages)[]][] = [
      [3192, ...(profile.isQuickGame ? [{ files: /./, answer: 404 as const }] : (['refused', 'silent'] as const))],
      [7004, { files: /./, answer: 'hangs up' }, { files: /./, answer: 'rubbish' }],
      [4098, { files: /pictures/, answer: 404 }, { files: /pictures/, answer: 'rubbish' }],
    ];
    const isInList = async () => (await phone.game.scene()) === 'ChapterScene' && !(await phone.game.isShown('TransitionPage'));
    for (const [level, ...all] of troubles) {
      for (const trouble of all) {
        if (typeof trouble === 'string') await phone.host.steer('loadSubpackage', ...subpackages[trouble]);
        else servers.shop.trouble = trouble;
        await phone.game.enter(level);
        await phone.handset.wait(0.5);
        await phone.until('The list', isInList, 40);
        // The list's own covers give up, too.
        await phone.handset.wait(3);
        expect(await phone.handset.faults()).not.toEqual([]);
      }
      servers.shop.trouble = undefined;
      await phone.host.steer('loadSubpackage');
      await phone.enter(level);
      await phone.tap('btnBack');
      await phone.sees('BackPopup');
      await phone.tap('BackPopup/btnBack');
      await phone.arrives('ChapterScene');
    }
  });

  it('plays on a phone that has no room left', async () => {
    const phone = await installed(host);
    await phone.handset.limitDisk(0);
    await phone.start();
    await phone.enter(4098);
  });

  it('speaks from files, and stands still out of sight', async () => {
    const phone = await started(host);
    const playing = async () => (await phone.handset.sounds()).playing;
    const music = await playing();
    expect(music).toEqual([expect.stringMatching(/^ui\/sounds\/\w+\.mp3$/)]);
    await phone.host.hide();
    const time = await phone.game.time();
    await phone.handset.wait(2);
    expect([await playing(), await phone.game.time()]).toEqual([[], time]);
    await phone.host.show();
    expect(await playing()).toEqual(music);
    await phone.handset.interruptSound();
    expect(await playing()).toEqual(music);

    await phone.game.enter(4098);
    await phone.until('A line', async () => (await phone.game.heard()).some((name) => /[一-鿿]/.test(name)));
    const lines = (await phone.handset.sounds()).played.filter(({ file }) => file.includes('/downloads/'));
    // An MP3 begins with eleven ones.
    expect(lines.map(({ start }) => [start[0], start[1] >> 5])).toContainEqual([255, 7]);
  });

  it('pays for a whole video only, and reaches its services', async () => {
    const phone = await started(host);
    await phone.enter(4098);
    const { host: runtime } = phone;
    const bought = [];
    for (const end of [
      () => runtime.closeVideo({ isEnded: false }),
      () => runtime.failVideo(1004),
      () => runtime.closeVideo({ isEnded: true }),
    ]) {
      await phone.tap('btnAddTime');
      await end();
      await phone.handset.wait(1);
      bought.push(Math.round(Number.parseInt((await phone.game.text('timeLabel')) ?? '', 10) / 180) - 1);
    }
    expect(bought).toEqual([0, 0, 1]);
    expect([...new Set(servers.admin.requests.map(({ path }) => path))].sort()).toEqual(
      (login ? ['configV3', 'event', login] : ['configV3']).sort(),
    );
  });

  it.each([oldPhone, newPhone])('keeps its buttons clear of the menu and of a notch of $notch', async (device) => {
    const phone = await installed(host, device);
    await phone.handset.start();
    await phone.game.switchOn('isShowHostOffers');
    const menu = menuOn(device);
    const covered = new Set<string>();
    const look = async () => {
      for (const { name, top, right, bottom } of await phone.game.buttons()) {
        const isWholeScreen = bottom - top > device.height * 0.9;
        if (!isWholeScreen && (top < device.notch - 0.5 || (top < menu.bottom - 0.5 && right > menu.left))) covered.add(name);
      }
    };
    await phone.arrives('ChapterScene').then(look);
    for (const scene of ['HallScene', 'StartScene'] as const) {
      await phone.game.goTo(scene);
      await phone.arrives(scene).then(look);
    }
    await phone.enter(4098).then(look);
    await phone.tap('btnBack');
    await phone.sees('BackPopup').then(look);
    expect([...covered]).toEqual([]);
  });
});

describe.concurrent('any of them', () => {
  const { servers, installed, started } = openBench();

  it('takes WebGL 2 and WebP where a phone has them', async () => {
    const suffixes = await winsAndKeeps(await started('wx', newPhone));
    expect([...suffixes].sort()).toEqual(['.json', '.webp']);
  });

  it.each([iPhone, { ...newPhone, webGL2: 'an error' as const }])(
    'is painted on $platform where WebGL 2 brings $webGL2',
    async (device) => {
      const phone = await started('wx', device);
      await phone.enter(4098);
      expect(await isPainted(phone)).toBe(true);
    },
  );

  it('fits the screen though the host tells a wrong size at first', async () => {
    const phone = await installed('wx');
    await phone.host.steer('getSystemInfoSync', { success: { windowWidth: 667, windowHeight: 375 } });
    await phone.start();
    expect(await sharp(await phone.screenshot()).metadata()).toMatchObject({ width: oldPhone.width, height: oldPhone.height });
  });

  it.each([
    ['wx', ['btnBackSubscribe', 'btnSubscribe'], 'requestSubscribeSystemMessage'],
    ['tt', ['btnAddToDesktop'], 'addShortcut'],
  ] as const)('asks %s while it tells of the tap on %s', async (host, buttons, call) => {
    const phone = await installed(host);
    await phone.handset.start();
    await phone.game.switchOn('isShowHostOffers');
    await phone.arrives('ChapterScene');
    for (const button of buttons) {
      await phone.sees(button);
      await phone.tap(button);
    }
    expect(await phone.handset.asked(call, '')).toHaveLength(1);
  });

  it.each(['wx', 'oppo'] as const)('on %s a button keeps its finger when another comes down', async (host) => {
    const phone = await started(host);
    const button = await phone.game.pointOf('btnBack');
    await phone.handset.touch('Start', button);
    await phone.handset.touch('Start', { x: 180, y: 400 }, 1);
    await phone.handset.touch('End', button);
    await phone.arrives('HallScene');
  });

  it('keeps a new player and his files where the host can list neither', async () => {
    const phone = await installed('ks');
    const hide = async () => {
      await phone.host.spoil('getStorageInfoSync', 'throwing');
      await phone.host.steer('readdirSync', { success: undefined });
    };
    await hide();
    await phone.start();
    await phone.enter(4098);
    const player = await phone.game.user('uuid');
    await phone.restart({}, hide);
    await phone.enter(4098);
    expect([await phone.game.user('uuid'), await downloads(phone)]).toEqual([player, []]);
  });

  it('shares a picture that the server has', async () => {
    const phone = await started('wx');
    await phone.enter(4098);
    await phone.tap('btnBack');
    await phone.sees('BackPopup');
    await phone.tap('btnShare');
    const [card] = await phone.handset.asked('shareAppMessage', 'imageUrl');
    const response = await fetch(card.replace(pictureServer, `${servers.shop.address}/server`));
    expect([response.status, (await sharp(await response.arrayBuffer()).metadata()).format]).toEqual([200, 'png']);
  });

  it.each([
    ['refused', 5],
    ['silent', 125],
  ] as const)('offers another try when the subpackage of the screens is %s, and tries at once', async (trouble, seconds) => {
    const phone = await installed('tt');
    await phone.host.steer('loadSubpackage', ...subpackages[trouble]);
    await phone.handset.start();
    await phone.until('Another try', () => phone.game.isShown('retry'), seconds, 0);
    await phone.host.steer('loadSubpackage');
    await phone.tap('again');
    await phone.arrives('ChapterScene');
    expect(await phone.handset.faults()).not.toEqual([]);
  });

  it('waits for a slow line where the host tells nothing on the way, and starts anew when it is asked again', async () => {
    const phone = await installed('ks');
    await phone.handset.slowDown(100);
    await phone.handset.start();
    await phone.arrives('ChapterScene', 110);
    await phone.handset.slowDown(25);
    await phone.game.enter(3192);
    await phone.arrives('_3192', 30);
    const asked = await phone.handset.asked('loadSubpackage', 'name');
    expect(asked).toEqual([...new Set(asked)]);
  });

  it('has what comes late with the next try', async () => {
    const phone = await installed('ks');
    await phone.handset.slowDown(200);
    await phone.handset.start();
    await phone.until('Another try', () => phone.game.isShown('retry'), 125, 85);
    await phone.tap('again');
    await phone.arrives('ChapterScene', 5);
    expect(await phone.handset.faults()).not.toEqual([]);
  });

  it.each([
    ['nothing', 1, 0, { fail: {} }],
    ['no size', 4, 1, { success: {} }],
  ])('starts though the host tells %s of the phone %i times, and offers another try %i times', async (_what, times, offers, answer) => {
    const phone = await installed('ks');
    await phone.host.steer('getSystemInfoSync', ...Array(times).fill(answer));
    await phone.start();
    expect(await phone.handset.asked('showModal', 'confirmText')).toEqual(Array(offers).fill('再试一次'));
  });

  it('keeps what was won though the storage gives nothing for a while', async () => {
    const phone = await started('wx');
    const forget = async () => void (await phone.host.steer('getStorageSync', ...Array(20).fill({ success: '' })));
    await phone.restart({ _completeLevel: '[4096]' }, forget);
    expect(await phone.game.user('completeLevel')).toEqual([4096]);
    await phone.restart();
    expect(await phone.game.user('completeLevel')).toEqual([4096]);
  });

  it('stays in the hall when the home does not come, and has it with the next try', async () => {
    const phone = await started('wx');
    await phone.game.goTo('HallScene');
    await phone.arrives('HallScene');
    await phone.host.steer('loadSubpackage', ...subpackages.refused);
    await phone.tap('btnBack');
    await phone.handset.wait(10);
    expect([await phone.game.scene(), (await phone.handset.faults()).length > 0]).toEqual(['HallScene', true]);
    await phone.host.steer('loadSubpackage');
    await phone.tap('btnBack');
    await phone.arrives('StartScene');
  });

  it('answers a touch though the host has told last that the player is away', async () => {
    const phone = await started('wx');
    await phone.host.show();
    await phone.host.hide();
    await phone.tap('btnBack');
    await phone.arrives('HallScene');
    expect((await phone.handset.sounds()).playing).toHaveLength(1);
  });

  it('wakes from a video whose end is not told when the player comes back, or touches the game', async () => {
    const phone = await started('tt');
    await phone.enter(4098);
    const passes = async () => {
      const time = await phone.game.time();
      await phone.handset.wait(3);
      return (await phone.game.time()) > time;
    };
    await phone.tap('btnAddTime');
    expect(await passes()).toBe(false);
    await phone.host.hide();
    await phone.host.show();
    expect(await passes()).toBe(true);
    await phone.tap('btnAddTime');
    expect(await passes()).toBe(false);
    await phone.tap('btnBack');
    await phone.sees('BackPopup');
  });

  it("takes words from the host's keyboard", async () => {
    const phone = await installed('ks');
    await phone.handset.start();
    await phone.game.switchOn('isShowSearchBar');
    await phone.arrives('ChapterScene');
    await phone.tap('searchBox');
    await phone.host.emit('onKeyboardComplete', { value: '狐' });
    await phone.handset.wait(0.5);
    expect([await phone.handset.asked('showKeyboard', 'defaultValue'), await phone.game.text('searchBox/line')]).toEqual([[''], '狐']);
  });
});
