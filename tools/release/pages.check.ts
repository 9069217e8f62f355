/** The web game and the pages of the two apps, file for file as they are handed in. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { catalogue } from 'bundles/LevelsData/catalogue';
import { adminService, settings } from 'hosts/tests/packages';
import { type Browser, chromium } from 'playwright-core';
import sharp from 'sharp';
import { type PreviewServer, preview } from 'vite';
import { afterAll, beforeAll, describe, expect, it, onTestFinished } from 'vitest';
import { launching } from '../browser/setup';
import { Show } from '../browser/show';
import { hasWebKit, openInWebKit } from '../browser/webkit';
import { filesIn } from '../build/mini/sizes';
import { policyFor } from '../build/policy';
import { readBundles } from '../scenes/folders';
import { winFirstLevel } from './first-level';
import { folder } from './folder';

const allLevels = readBundles('.').flatMap(({ scenes }) => scenes.flatMap(({ level }) => level ?? []));
const listed = catalogue.map(({ id }) => id);

let browser: Browser;
let server: PreviewServer;

beforeAll(async () => {
  const headers = { 'Content-Security-Policy': policyFor(readFileSync(join(folder, 'web/index.html'), 'utf8'), settings) };
  // No "spa": a missing file must not be answered with the page.
  server = await preview({ configFile: false, appType: 'mpa', build: { outDir: folder }, preview: { port: 0, headers } });
  browser = await chromium.launch(launching());
});
afterAll(() => Promise.all([browser?.close(), server?.close()]));

const pointOf = (show: Show, node: string) => show.page.evaluate((node) => window.theatre!.pointOf(node), node);

/** Taps it in a level that is wider than the screen. */
async function find(show: Show, node: string) {
  const width = await show.page.evaluate(() => innerWidth);
  for (let swipes = 0; swipes < 4; swipes++) {
    const aside = (await pointOf(show, node))!.x - width / 2;
    if (Math.abs(aside) < width * 0.45) break;
    await show.drag({ x: 375 + 300 * Math.sign(aside), y: 930 }, { x: 375 - 150 * Math.sign(aside), y: 930 });
    await show.advance(0.5);
  }
  await show.tap(node);
  await show.advance(0.5);
}

/** From the first screen to the win by touch, and back to it. */
async function winAndReturn(show: Show, name: string) {
  const look = async (what: string) => {
    await show.advance(4);
    // Labels on a bare background would not pass.
    expect((await sharp(await show.screenshot(`out/release/${name}-${what}.png`)).stats()).entropy, what).toBeGreaterThan(6);
  };
  await look('first');
  if (await pointOf(show, 'gameItem')) await show.tap('gameItem');
  await look('list');
  await show.tap('levelItem');
  await look('level');
  await winFirstLevel((animal) => find(show, animal));
  await show.advance(10);
  await show.screenshot(`out/release/${name}-won.png`);
  expect(await pointOf(show, 'GameWinPopup')).toBeTruthy();
  await show.reload();
  await show.advance(4);
  expect(await show.page.evaluate(() => localStorage.getItem('_completeLevel'))).toBe('[4096]');
  expect(show.errors).toEqual([]);
}

describe.each([
  ['web', allLevels],
  ['android', listed],
  ['ios', listed],
])('%s', (target, levels) => {
  it(`holds its ${levels.length} levels, and every file that is named`, () => {
    const files = [...filesIn(join(folder, target)).keys()];
    const held = files.flatMap((file) => /^scenes\/\w+?_(\d+)-/.exec(file)?.[1] ?? []);
    expect(held.map(Number).sort()).toEqual(levels.toSorted());
    const texts = files.filter((file) => /\.(js|json)$/.test(file)).map((file) => readFileSync(join(folder, target, file), 'utf8'));
    const named = new Set(texts.flatMap((text) => text.match(/pictures\/\w+\.webp|scenes\/[\w-]+\.json/g) ?? []));
    expect([...named].sort()).toEqual(files.filter((file) => /^(pictures|scenes)\//.test(file)).sort());
  });

  it('leads a new player to the first level, which is won by touch and stays won', async () => {
    const show = await Show.open(browser, {
      address: `${server.resolvedUrls!.local[0]}${target}/`,
      async prepare(page) {
        if (target === 'android') await page.addInitScript('window.TheatreHost = { call() {} }');
        await page.route(`${adminService}**`, (route) => route.fulfill({ json: { code: 200 } }));
      },
    });
    onTestFinished(() => show.close());
    await winAndReturn(show, target);
  });
});

it.skipIf(!hasWebKit())('the iOS release does all that in WebKit, too', async () => {
  const show = await openInWebKit({ address: `${server.resolvedUrls!.local[0]}ios/` });
  onTestFinished(() => show.close());
  await winAndReturn(show, 'ios-webkit');
});
