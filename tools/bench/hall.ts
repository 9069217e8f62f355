/** What a phone has to fetch before the first screen answers a finger. */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { build } from 'vite';
import { launching } from '../browser/setup';
import type { Figure } from './figure';

const types: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.webp': 'image/webp', '.svg': 'image/svg+xml' };

/** Fetched early and needed later, with the pictures that only they show. The game has to come up without them. */
const background = /\/(LevelScript|TransitionPage|LevelTopBar|PreUnlockPopup|StepByStepTipsPopup2|TipsPopup|BackPopup|keys)\w*-/;

/** Serves the finished game and writes down what each answer weighs. */
async function serve(folder: string) {
  const sent = new Map<string, number>();
  const shown = new Set<string>();
  const server = createServer(({ url = '/' }, response) => {
    const path = url.split('?')[0];
    const file = path === '/' ? '/index.html' : path;
    const isPicture = extname(file) === '.webp';
    if (background.test(file) || (isPicture && !shown.has(file))) {
      response.writeHead(404).end();
      return;
    }
    const content = readFileSync(join(folder, file));
    if (file.endsWith('.js') && !file.includes('resources')) {
      for (const [picture] of content.toString().matchAll(/pictures\/\w+\.webp/g)) shown.add(`/${picture}`);
    }
    sent.set(file, isPicture ? content.length : gzipSync(content).length);
    response.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream');
    response.end(content);
  });
  await new Promise<void>((done) => server.listen(0, done));
  return { server, sent, address: `http://localhost:${(server.address() as AddressInfo).port}/` };
}

export default async (): Promise<Figure[]> => {
  const folder = mkdtempSync(join(tmpdir(), 'hall-'));
  await build({ logLevel: 'error', build: { outDir: folder, emptyOutDir: true } });
  const { server, sent, address } = await serve(folder);
  const browser = await chromium.launch(launching());
  try {
    const page = await browser.newPage({ viewport: { width: 375, height: 667 }, hasTouch: true, locale: 'zh-CN' });
    await page.goto(address);
    // The first card leads to its levels as soon as it can be tapped.
    const isAnswered = () => [...sent.keys()].some((file) => file.includes('ChapterScene'));
    for (const end = Date.now() + 60_000; !isAnswered(); ) {
      if (Date.now() > end) throw new Error('The hall never answered.');
      await page.touchscreen.tap(187, 200);
      await page.waitForTimeout(50);
    }
  } finally {
    await browser.close();
    server.close();
    server.closeAllConnections();
    rmSync(folder, { recursive: true });
  }
  const all = [...sent];
  const needed = all.slice(
    0,
    all.findIndex(([file]) => file.includes('ChapterScene')),
  );
  const weigh = (files: typeof needed) => files.reduce((sum, [, bytes]) => sum + bytes, 0) / 1000;
  if (process.env.LIST) for (const [file, bytes] of needed) console.log(file, bytes);
  return [
    { name: 'until the hall answers a finger', value: weigh(needed), unit: 'KB', limit: 600 },
    { name: 'of this, code', value: weigh(needed.filter(([file]) => file.endsWith('.js'))), unit: 'KB', limit: 260 },
  ];
};
