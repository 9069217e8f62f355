/** The built pages of the two apps, with a stand-in for the app around them. */

import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { too_old } from 'languages/added.json';
import { type Browser, chromium, type Page } from 'playwright-core';
import { dot } from 'tools/browser/dot';
import { Show } from 'tools/browser/show';
import { filesIn } from 'tools/build/mini/sizes';
import { type PreviewServer, preview } from 'vite';
import { afterAll, afterEach, beforeAll, expect, inject, it } from 'vitest';
import type { Probe } from '../mini/probe';
import { adminService, buildAll } from './packages';

/** What the page has besides the game. */
declare const probe: Probe;
declare const calls: string[][];
declare const vornGameSDKCallbacks: (text: string) => void;

const folder = '.cache/apps-for-test';
let browser: Browser;
let server: PreviewServer;
let show: Show;

beforeAll(async () => {
  await buildAll(['android', 'ios'], folder);
  server = await preview({ configFile: false, build: { outDir: folder }, preview: { port: 0 } });
  browser = await chromium.connect(inject('browser'));
}, 1_200_000);
afterEach(async () => {
  expect(show?.errors.splice(0) ?? []).toEqual([]);
});
afterAll(() => Promise.all([browser?.close(), server?.close()]));

async function inLevel(app: 'android' | 'ios') {
  await show?.close();
  show = await Show.open(browser, {
    address: `${server.resolvedUrls!.local[0]}${app}/`,
    async prepare(page) {
      await page.addInitScript('window.calls = []; window.TheatreHost = { call: (...call) => calls.push(call) }');
      await page.route(`${adminService}**`, (route) => route.fulfill({ json: { code: 200 } }));
      await page.route('**/pictures/*', (route) => route.fulfill({ contentType: 'image/png', body: dot }));
    },
  });
  await show.advance(3);
  await show.page.evaluate(() => probe.enter(4098));
  await show.advance(3);
}

const isShown = (name: string) => show.page.evaluate((name) => probe.isShown(name), name);
const hasMoreTime = async () => Number.parseInt((await show.page.evaluate(() => probe.text('timeLabel'))) ?? '', 10) > 180;

async function send(text: string) {
  await show.page.evaluate((text) => vornGameSDKCallbacks(text), text);
  await show.advance(1);
}

it.each([
  ['android', 'WEB'],
  ['ios', 'IOS'],
])('%s carries its own key and adapter only', (app, key) => {
  const scripts = [...filesIn(join(folder, app)).keys()].filter((file) => file.endsWith('.js'));
  const code = scripts.map((file) => readFileSync(join(folder, app, file), 'utf8')).join();
  expect([...new Set(code.match(/(?<=secret-)\w+/g))]).toEqual([key]);
  expect([code.includes('getClickId'), code.includes('createRewardedVideoAd')]).toEqual([app === 'android', false]);
});

it('Android: the app is called, and heard', async () => {
  await inLevel('android');
  const warnings: string[] = [];
  show.page.on('console', (line) => warnings.push(line.text()));
  await show.tap('btnAddTime');
  await show.advance(9);
  expect(await isShown('AdLoadingPopup')).toBe(true);
  await show.advance(2);
  expect([await isShown('AdLoadingPopup'), await hasMoreTime()]).toEqual([false, false]);

  await show.tap('btnAddTime');
  await send('{"name":');
  await expect.poll(() => warnings).toContainEqual(expect.stringContaining('Failed to forward event'));
  await send('{"name":"OnRewardedVideoRewardEvent"}');
  expect([await isShown('AdLoadingPopup'), await hasMoreTime()]).toEqual([false, true]);
  const video = ['app/ADS', 'rewardVideoAdShow', '()V', '[]'];
  expect((await show.page.evaluate(() => calls)).slice(0, 4)).toEqual([
    ['app/ATTRIBUTION', 'getClickId', '()V', '[]'],
    ['app/ACTIVITY', 'hideSplash', '()V', '[]'],
    video,
    video,
  ]);
});

it.each<[what: string, age: (page: Page) => Promise<unknown>]>([
  ['has no WebGL', (page) => page.addInitScript('HTMLCanvasElement.prototype.getContext = () => null')],
  [
    'can not read the game',
    (page) => page.route('**/assets/*.js', (route) => route.fulfill({ contentType: 'text/javascript', body: '{' })),
  ],
  [
    "can not read the page's own script",
    (page) =>
      page.route('**/android/', async (route) => {
        const response = await route.fetch();
        await route.fulfill({ response, body: (await response.text()).replace('import(', '@(') });
      }),
  ],
])("Android: the app's own first picture goes for the words to a player whose phone %s", async (_what, age) => {
  const page = await browser.newPage({ locale: 'en' });
  const called: string[] = [];
  await page.exposeFunction('noted', (method: string) => called.push(method));
  await page.addInitScript('window.TheatreHost = { call: (classPath, method) => noted(method) }');
  await age(page);
  await page.goto(`${server.resolvedUrls!.local[0]}android/`);
  await page.getByText(too_old.en).waitFor();
  await expect.poll(() => called).toEqual(['hideSplash']);
  await page.close();
});

it('iOS: a video that never comes leaves the screen usable', async () => {
  await inLevel('ios');
  expect(await show.page.evaluate(() => probe.platformType())).toBe(PlatformType.IOS);
  await show.tap('btnAddTime');
  await show.advance(1);
  await show.tap('btnBack');
  await show.advance(1);
  expect([await isShown('BackPopup'), await hasMoreTime(), await show.page.evaluate(() => calls)]).toEqual([true, false, []]);
});
