/** What a bad line does to a new player, on the finished game in a real browser: seconds, and the bytes that don't depend on how busy the machine is. */
import { statSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { serveBadly } from '../browser/bad-line';
import { askAt, door, withDoor } from '../browser/door';
import { launching } from '../browser/setup';
import { built } from './built';
import type { Figure } from './figure';
import type * as inside from './where';

/** In the page's points. */
const card = { x: 187, y: 200 };
const firstLevel = { x: 105, y: 190 };
/** Seconds that a player looks at the list before he chooses. */
const look = 2;

type Served = Awaited<ReturnType<typeof serveBadly>>;

const seconds = (since: number) => (performance.now() - since) / 1000;

async function stands(page: Page, scene: string, since: number): Promise<number> {
  const ask = askAt<typeof inside>(page, door);
  for (;;) {
    const place = await ask('where').catch(() => undefined);
    if (place?.scene.startsWith(scene) && place.isOpen) return seconds(since);
    if (seconds(since) > 240) throw new Error(`${scene} does not come: ${JSON.stringify(place)}`);
    await page.waitForTimeout(100);
  }
}

async function visit(browser: Browser, { address, sent }: Served) {
  const context = await browser.newContext({ viewport: { width: 375, height: 667 }, hasTouch: true, locale: 'zh-CN' });
  const page = await context.newPage();
  const bytes = () => sent.reduce((sum, one) => sum + one.bytes, 0) / 1000;
  const opened = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForSelector('#coming', { state: 'detached', timeout: 240_000 });
  const hall = await stands(page, 'HallScene', opened);
  await page.touchscreen.tap(card.x, card.y);
  const list = await stands(page, 'ChapterScene', performance.now());
  await page.waitForTimeout(look * 1000);
  const before = bytes();
  const tapped = performance.now();
  const from = sent.length;
  await page.touchscreen.tap(firstLevel.x, firstLevel.y);
  const level = await stands(page, 'LevelRaver', tapped);
  const carried = bytes() - before;
  if (process.env.LIST) for (const { file, bytes } of sent) console.log(file, bytes);
  if (process.env.LIST) console.log({ hall, list, level, carried, from });
  await context.close();
  return { hall, list, level, carried };
}

/** In KB. A picture that stops for something more urgent goes on from where it was. */
function carriedTwice(folder: string, { sent }: Served) {
  const pictures = new Map<string, number>();
  for (const { file, bytes } of sent) if (file.endsWith('.webp')) pictures.set(file, (pictures.get(file) ?? 0) + bytes);
  return [...pictures].reduce((sum, [file, bytes]) => sum + Math.max(0, bytes - statSync(join(folder, file)).size), 0) / 1000;
}

async function over(browser: Browser, folder: string, speed: number) {
  const line = await serveBadly(folder, { delay: 300, speed });
  try {
    return { ...(await visit(browser, line)), twice: carriedTwice(folder, line) };
  } finally {
    line.close();
  }
}

export default async (): Promise<Figure[]> => {
  const folder = await built('line', { plugins: [withDoor('tools/bench/where.ts')] });
  const browser = await chromium.launch(launching());
  try {
    const slow = await over(browser, folder, 50_000);
    const slowest = await over(browser, folder, 25_000);
    return [
      { name: 'until the hall answers, at 50 KB a second', value: slow.hall, unit: 's', limit: 15 },
      { name: 'from the tap until the first level takes a touch', value: slow.level, unit: 's', limit: 20 },
      { name: 'carried between these two', value: slow.carried, unit: 'KB', limit: 800 },
      { name: 'the same level at 25 KB a second', value: slowest.level, unit: 's', limit: 45 },
      { name: 'of pictures carried twice', value: slow.twice + slowest.twice, unit: 'KB', limit: 20 },
    ];
  } finally {
    await browser.close();
  }
};
