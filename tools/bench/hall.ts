/** What a new player's phone fetches until the hall answers a finger, measured on the finished game in a real browser. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium, type Page, type Route } from 'playwright-core';
import { launching } from '../browser/setup';
import { ownScript } from '../build/page';
import { forPages } from '../build/scripts';
import { scenes } from '../scenes/plugin';
import { built, idleCard, release } from './built';
import type { Figure } from './figure';

/** Any server packs texts. */
const bytesOf = (file: string) => (/\.(webp|woff2)$/.test(file) ? readFileSync(file) : gzipSync(readFileSync(file))).length;

/** What is held back on purpose is not asked for a second time. */
const unhurried = 'window.setInterval = () => 0;';

const frames = (page: Page, count: number) =>
  page.evaluate(`(async () => { for (let i = 0; i < ${count}; i++) await new Promise(requestAnimationFrame); })()`);

const bytesBetweenTaps = 8000;

/**
 * A slow line and an eager finger: the files come one by one as they were asked for, needed or not, while the hall's first
 * card is tapped again and again. Answers with all that came before the hall answered.
 */
async function fetched(browser: Browser, folder: string): Promise<string[]> {
  // Who reads no Chinese fetches two tables of words.
  const page = await browser.newPage({ viewport: { width: 375, height: 667 }, hasTouch: true, locale: 'ja' });
  const sent = ['index.html'];
  const waiting: { file: string; route: Route }[] = [];
  await page.route('**', (route) => {
    const file = new URL(route.request().url()).pathname.slice(1);
    // The browser would have it in its cache.
    if (sent.includes(file)) return route.fulfill({ path: join(folder, file) });
    waiting.push({ file, route });
  });
  await page.addInitScript(`${idleCard}\n${unhurried}`);
  await page.goto('http://localhost/index.html', { waitUntil: 'commit' });
  const isAnswered = () => waiting.some(({ file }) => file.includes('ChapterScene'));
  for (let carried = 0, end = Date.now() + 300_000; !isAnswered(); await frames(page, 20)) {
    if (Date.now() > end) throw new Error('The hall never answered.');
    await page.touchscreen.tap(187, 200);
    carried = waiting.length ? carried + bytesBetweenTaps : 0;
    if (!waiting.length || isAnswered() || carried < bytesOf(join(folder, waiting[0].file))) continue;
    const { file, route } = waiting.shift()!;
    await route.fulfill({ path: join(folder, file) });
    sent.push(file);
    carried = 0;
  }
  return [...new Set(sent)];
}

/** The same game with the whole catalogue, but with no more levels behind it than the first. */
const withOneLevel = () =>
  built('one-level', {
    configFile: false,
    base: './',
    resolve: { tsconfigPaths: true },
    plugins: [scenes((level) => level === 4096), ownScript()],
    build: forPages('Script/main.ts'),
  });

const kilobytes = (bytes: number[]) => bytes.reduce((sum, one) => sum + one, 0) / 1000;
const withoutHash = (file: string) => file.replace(/-[\w-]{8}\.js$/, '');

/** What a build's files of these names weigh. */
function weighIn(folder: string, files: string[]) {
  const wanted = new Set(files.map((file) => withoutHash(join(file))));
  const found = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => wanted.has(withoutHash(file)));
  return kilobytes(found.map((file) => bytesOf(join(folder, file))));
}

export default async (): Promise<Figure[]> => {
  const [whole, least] = [await release(), await withOneLevel()];
  const browser = await chromium.launch(launching());
  const files = await fetched(browser, whole).finally(() => browser.close());
  if (process.env.LIST) for (const file of files) console.log(file, bytesOf(join(whole, file)));
  const growth = weighIn(whole, files) - weighIn(least, files);
  return [
    { name: 'until the hall answers a finger', value: kilobytes(files.map((file) => bytesOf(join(whole, file)))), unit: 'KB', limit: 500 },
    // The names of the packs.
    { name: 'of this, more than with a single level behind the catalogue', value: growth, unit: 'KB', limit: 1.5 },
  ];
};
