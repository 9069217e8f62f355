/**
 * What a bad line does to a new player, on the finished game in a real browser. Seconds are counted from what came: how long the
 * page then thinks is up to the machine, and measured elsewhere.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { serveBadly } from '../browser/bad-line';
import { askAt, door } from '../browser/door';
import { launching } from '../browser/setup';
import { release } from './built';
import type { Figure } from './figure';
import type * as inside from './where';

/** In the page's points. */
const card = { x: 187, y: 200 };
const firstLevel = { x: 105, y: 190 };
/** Milliseconds that a player looks at hall and list before he chooses. */
const look = 2000;

/** In milliseconds, and how often one has to be waited for: from the page to its script to the hall, and from a pack to a level's pictures. */
const delay = 300;
const rounds = { hall: 9, level: 4 };

type Served = Awaited<ReturnType<typeof serveBadly>>;

/** Where the player is, as soon as he can touch it. */
async function stands(page: Page, wanted: string) {
  const ask = askAt<typeof inside>(page, door);
  for (const end = Date.now() + 240_000; Date.now() < end; await page.waitForTimeout(100)) {
    // Before the game has come there is nobody to ask.
    const place = await ask('where').catch(() => undefined);
    if (place?.scene.startsWith(wanted) && place.isOpen) return;
  }
  throw new Error(`${wanted} does not come.`);
}

/**
 * What came since a request, until the last file that was needed: in KB, and in the seconds that such a line takes at least. Some
 * files are asked for only when another is there, and each such round costs a delay.
 */
function carried({ sent }: Served, folder: string, scene: RegExp, from: number, speed: number, rounds: number) {
  const parts = sent.filter(({ file }) => scene.test(file)).map(({ file }) => readFileSync(join(folder, file), 'utf8'));
  const last = sent.findLastIndex(({ file }) => file.endsWith('.webp') && parts.some((part) => part.includes(file)));
  const kilobytes = sent.slice(from, last + 1).reduce((sum, { bytes }) => sum + bytes, 0) / 1000;
  return { kilobytes, seconds: (kilobytes * 1000) / speed + (rounds * delay) / 1000 };
}

async function visit(browser: Browser, line: Served, folder: string, speed: number) {
  const context = await browser.newContext({ viewport: { width: 375, height: 667 }, hasTouch: true, locale: 'zh-CN' });
  const page = await context.newPage();
  await page.goto(line.address, { waitUntil: 'commit' });
  await page.waitForSelector('#coming', { state: 'detached', timeout: 240_000 });
  await stands(page, 'HallScene');
  const hall = carried(line, folder, /HallScene/, 0, speed, rounds.hall);
  await page.waitForTimeout(look);
  await page.touchscreen.tap(card.x, card.y);
  await stands(page, 'ChapterScene');
  await page.waitForTimeout(look);
  const tapped = line.sent.length;
  await page.touchscreen.tap(firstLevel.x, firstLevel.y);
  await stands(page, 'LevelRaver');
  const level = carried(line, folder, /^scenes\//, tapped, speed, rounds.level);
  await context.close();
  return { hall, level, twice: line.twice() / 1000 };
}

async function over(browser: Browser, folder: string, speed: number) {
  const line = await serveBadly(folder, { delay, speed });
  try {
    return await visit(browser, line, folder, speed);
  } finally {
    line.close();
  }
}

export default async (): Promise<Figure[]> => {
  const folder = await release();
  const browser = await chromium.launch(launching());
  try {
    const [slow, slowest] = await Promise.all([50_000, 25_000].map((speed) => over(browser, folder, speed)));
    return [
      { name: 'until the hall answers, at 50 KB a second', value: slow.hall.seconds, unit: 's', limit: 15 },
      { name: 'from the tap until the first level takes a touch', value: slow.level.seconds, unit: 's', limit: 20 },
      { name: 'what came for it', value: slow.level.kilobytes, unit: 'KB', limit: 900 },
      { name: 'the same level at 25 KB a second', value: slowest.level.seconds, unit: 's', limit: 40 },
      // What is on its way as a download gives way is lost.
      { name: 'of all that came, what was there already', value: slow.twice + slowest.twice, unit: 'KB', limit: 20 },
    ];
  } finally {
    await browser.close();
  }
};
