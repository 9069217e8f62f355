import { readdirSync, readFileSync } from 'node:fs';
import { parse } from 'acorn';
import { too_old } from 'languages/added.json';
import type { Page } from 'playwright-core';
import { build } from 'vite';
import { afterAll, beforeAll, expect, inject, it, onTestFinished } from 'vitest';
import { type Fate, type Line, serveBadly } from '../browser/bad-line';
import { dot } from '../browser/dot';
import { type Opening, Show } from '../browser/show';
import { policyFor } from './policy';

const outDir = '.cache/built-for-test';
let modules: string[];
let headers: Record<string, string>;
let line: Awaited<ReturnType<typeof serveBadly>>;
let show: Show;
let hasLineGone = false;

/** This build has drawn no pictures. */
const instead = (file: string) => (file.startsWith('pictures/') ? dot : undefined);

async function open(bad: Line = {}, more: Partial<Opening> = {}) {
  const line = await serveBadly(outDir, { headers, instead, ...bad });
  return { line, show: await Show.open(inject('browser'), { address: line.address, ...more }) };
}

// The first time, all scenes have to be read.
beforeAll(async () => {
  const built = await build({ mode: 'test', logLevel: 'error', build: { outDir, emptyOutDir: true } });
  const chunks = [built].flat().flatMap((one) => ('output' in one ? one.output.filter((file) => file.type === 'chunk') : []));
  modules = chunks.flatMap(({ moduleIds }) => moduleIds);
  headers = { 'Content-Security-Policy': policyFor(readFileSync(`${outDir}/index.html`, 'utf8')) };
  ({ line, show } = await open({ fate: () => (hasLineGone ? 'lost' : undefined) }));
  await show.advance(3);
}, 1_200_000);
afterAll(async () => {
  await show?.close();
  line?.close();
});

it('holds no drawing code', () => expect(modules.filter((id) => /[\\/](art|jsx)[\\/]/.test(id))).toEqual([]));

it('holds nothing for which an older phone refuses a whole file', () => {
  const refused = /\\[pP]\{\w|\(\?<[=!]|\bstatic ?\{/;
  const scripts = readdirSync(`${outDir}/assets`).filter((file) => file.endsWith('.js'));
  expect(scripts.filter((file) => refused.test(readFileSync(`${outDir}/assets/${file}`, 'utf8')))).toEqual([]);
});

/** Smaller names, other files, another order of loading: what runs from the sources must run from these as well. */
it('opens under a strict policy, fetches nothing twice, and is taken for no host', async () => {
  expect(headers['Content-Security-Policy']).toMatch(
    /^default-src 'self'; script-src 'self'( 'sha256-\S+'){2}; style-src 'self' 'sha256-\S+'$/,
  );
  const files = line.sent.map(({ file }) => file);
  expect(files.filter((file, i) => files.indexOf(file) < i)).toEqual([]);
  expect(show.errors).toEqual([]);
  expect(await show.page.evaluate(() => ['tt', 'wx', 'ks', 'qq', 'qg', 'hbs'].filter((host) => host in window))).toEqual([]);
});

it('says so when the line has gone, with words that came before', async () => {
  onTestFinished(() => {
    hasLineGone = false;
  });
  hasLineGone = true;
  await show.page.evaluate(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  const said = async () => {
    await show.tap('btnBack');
    await show.advance(0.5);
    return show.page.evaluate(() => window.theatre!.pointOf('Toast'));
  };
  await expect.poll(said).toBeTruthy();
});

/** Three times as impatient as a player's, so that nobody waits long for the test. */
const hurried = 'const wait = setTimeout; window.setTimeout = (then, time, ...rest) => wait(then, time / 3, ...rest);';

it("gets from the start into a level though no file comes at the first request, and speaks the player's language", async () => {
  const fates: Fate[] = ['lost', 'hangs', 'stalls'];
  const asked = new Set<string>();
  const fate = (file: string) =>
    !file || file.startsWith('pictures/') || asked.has(file) ? undefined : fates[asked.add(file).size % fates.length];
  const { line, show } = await open({ fate }, { language: 'ja', prepare: async (page) => void (await page.addInitScript(hurried)) });
  onTestFinished(async () => {
    await show.close();
    line.close();
  });
  await show.advance(3);
  await show.tap('gameItem');
  await show.advance(3);
  await show.tap('levelItem');
  await show.advance(3);
  expect(await show.page.evaluate(() => window.theatre!.pointOf('LevelTopBarDefault'))).toBeTruthy();
  expect(await show.page.evaluate(() => [document.title, document.documentElement.lang])).toEqual(['Trick Theatre', 'ja']);
});

it('the page itself can be read by browsers that are too old for the game', () => {
  const [[, script], [, lastWord]] = readFileSync(`${outDir}/index.html`, 'utf8').matchAll(/<script[^>]*>(.+?)<\/script>/gs);
  // The one newer thing that it needs to bring the game.
  parse(script.replace('import(', 'bring('), { ecmaVersion: 2015 });
  parse(lastWord, { ecmaVersion: 5 });
});

const withoutWebGL = `const { getContext } = HTMLCanvasElement.prototype;
  HTMLCanvasElement.prototype.getContext = function (kind, wishes) { return /webgl/.test(kind) ? null : getContext.call(this, kind, wishes) };`;

it.each<[what: string, age: (page: Page) => Promise<unknown>]>([
  [
    'can not read the game',
    (page) => page.route('**/assets/index-*', (route) => route.fulfill({ contentType: 'text/javascript', body: '{' })),
  ],
  ['has no WebGL', (page) => page.addInitScript(withoutWebGL)],
  ['can not break off a request', (page) => page.addInitScript('delete window.AbortController')],
  [
    "can not read the page's own script",
    (page) =>
      page.route(line.address, async (route) => {
        const response = await route.fetch();
        await route.fulfill({ response, body: (await response.text()).replace('import(', '@(') });
      }),
  ],
])('a browser that %s is told that it is too old, and offered no other try', async (_what, age) => {
  const page = await show.page.context().newPage();
  await age(page);
  await page.goto(line.address);
  await page.getByText(too_old.zh_cn).waitFor();
  expect(await page.getByRole('button').count()).toBe(0);
  await page.close();
});

it('a browser that names no language gets the game in English', async () => {
  const page = await show.page.context().newPage();
  await page.addInitScript("Object.defineProperty(navigator, 'language', { value: undefined })");
  await page.goto(line.address);
  await expect.poll(() => page.locator('#coming').count()).toBe(0);
  expect(await page.title()).toBe('Trick Theatre');
  await page.close();
});

it('a link can not stop the clock', async () => {
  const page = await show.page.context().newPage();
  await page.addInitScript('delete globalThis.hasManualClock');
  await page.goto(`${line.address}?clock=manual`);
  await expect.poll(() => page.locator('#coming').count()).toBe(0);
  await page.close();
});
