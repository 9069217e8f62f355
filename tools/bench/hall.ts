/** What a new player's phone fetches until the hall answers a finger, measured on the finished game in a real browser. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium, type Page } from 'playwright-core';
import { launching } from '../browser/setup';
import { forPages } from '../build/scripts';
import { scenes } from '../scenes/plugin';
import { built, idleCard } from './built';
import type { Figure } from './figure';

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
};

/** Serves the finished game as any server would, texts with gzip, but answers only when it is told to. */
async function serve(folder: string) {
  const sent: [file: string, bytes: number][] = [];
  const waiting: { bytes: number; answer(): void }[] = [];
  const server = createServer(({ url = '/' }, response) => {
    const file = join(folder, url.split('?')[0].replace(/\/$/, '/index.html'));
    if (!existsSync(file)) return void response.writeHead(404).end();
    const type = types[extname(file)];
    const content = type ? gzipSync(readFileSync(file)) : readFileSync(file);
    const answer = () => {
      sent.push([url, content.length]);
      response.writeHead(200, { 'Cache-Control': 'max-age=3600', ...(type && { 'Content-Type': type, 'Content-Encoding': 'gzip' }) });
      response.end(content);
    };
    if (url === '/') answer();
    else waiting.push({ bytes: content.length, answer });
  });
  await new Promise<void>((done) => server.listen(0, done));
  return { server, sent, waiting, address: `http://localhost:${(server.address() as AddressInfo).port}/` };
}

/** What is held back on purpose is not asked for a second time. */
const unhurried = 'window.setInterval = () => 0;';

const frames = (page: Page, count: number) =>
  page.evaluate(`(async () => { for (let i = 0; i < ${count}; i++) await new Promise(requestAnimationFrame); })()`);

const bytesBetweenTaps = 8000;

/**
 * A slow line and an eager finger: the files come one by one as they were asked for, needed or not, while the
 * hall's first card is tapped again and again. All counts that came before it answered.
 */
async function fetched(browser: Browser, folder: string) {
  const { server, sent, waiting, address } = await serve(folder);
  // Who reads no Chinese fetches two tables of words, and the Japanese one is the longest.
  const page = await browser.newPage({ viewport: { width: 375, height: 667 }, hasTouch: true, locale: 'ja' });
  let [isAnswered, carried] = [false, 0];
  page.on('request', (request) => {
    isAnswered ||= request.url().includes('ChapterScene');
  });
  try {
    await page.addInitScript(`${idleCard}\n${unhurried}`);
    await page.goto(address, { waitUntil: 'commit' });
    for (const end = Date.now() + 300_000; !isAnswered; await frames(page, 20)) {
      if (Date.now() > end) throw new Error('The hall never answered.');
      await page.touchscreen.tap(187, 200);
      carried = waiting.length ? carried + bytesBetweenTaps : 0;
      if (!waiting.length || carried < waiting[0].bytes) continue;
      waiting.shift()!.answer();
      carried = 0;
    }
    return [...sent];
  } finally {
    await page.close();
    server.close();
    server.closeAllConnections();
  }
}

/** The same game with the whole catalogue, but with no more levels behind it than the first. */
const withOneLevel = () =>
  built('one-level', {
    configFile: false,
    base: './',
    resolve: { tsconfigPaths: true },
    plugins: [scenes((level) => level === 4096)],
    build: forPages('Script/main.ts'),
  });

const kilobytes = (bytes: number[]) => bytes.reduce((sum, one) => sum + one, 0) / 1000;
const withoutHash = (file: string) => file.replace(/-[\w-]{8}\.js$/, '');

/** What a build's files of these names weigh. */
function weighIn(folder: string, files: string[]) {
  const wanted = new Set(files.map((file) => withoutHash(join('.', file))));
  const found = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => wanted.has(withoutHash(file)));
  return kilobytes(found.map((file) => gzipSync(readFileSync(join(folder, file))).length));
}

export default async (): Promise<Figure[]> => {
  const [whole, least] = [await built('release'), await withOneLevel()];
  const browser = await chromium.launch(launching());
  const sent = await fetched(browser, whole).finally(() => browser.close());
  if (process.env.LIST) for (const [file, bytes] of sent) console.log(file, bytes);
  const files = sent.map(([file]) => file);
  const growth = weighIn(whole, files) - weighIn(least, files);
  return [
    { name: 'until the hall answers a finger', value: kilobytes(sent.map(([, bytes]) => bytes)), unit: 'KB', limit: 500 },
    // The names of the packs.
    { name: 'of this, more than with a single level behind the catalogue', value: growth, unit: 'KB', limit: 1.5 },
  ];
};
