/** New players, each with every twentieth request lost or hanging: all of them must get into a level by touches alone. */
import { chromium } from 'playwright-core';
import { type Fate, serveBadly } from '../browser/bad-line';
import { askAt, door } from '../browser/door';
import { launching } from '../browser/setup';
import { idleCard, release } from './built';
import type { Figure } from './figure';
import type * as inside from './where';

const each = 20;
/** With so many, each request of a start has its turn; with `STARTS=100 npm run bench -- starts` it also meets each fate. */
const players = Number(process.env.STARTS ?? each);
const atOnce = 5;
const fates: Fate[] = ['lost', 'hangs', 'stalls'];
/** Seconds after which a player has given up. */
const patience = 180;

/** What he touches on each screen, in the page's points. */
const ways = { HallScene: { x: 187, y: 200 }, ChapterScene: { x: 105, y: 190 } };

/** Seconds from the first screen until the first level takes a touch, or what he saw last. */
async function start(folder: string, player: number): Promise<number | string> {
  // Another one of the twenty for each player, so that every file has its turn. The page itself comes, or the browser says so.
  let asked = player;
  const fate = (file: string) =>
    file && !door.endsWith(file) && ++asked % each === 0 ? fates[(asked / each + player) % fates.length] : undefined;
  const line = await serveBadly(folder, { delay: 50, fate });
  const browser = await chromium.launch(launching());
  const context = await browser.newContext({ viewport: { width: 375, height: 667 }, hasTouch: true, locale: 'en' });
  await context.addInitScript(idleCard);
  const page = await context.newPage();
  let pages = 0;
  page.on('framenavigated', () => pages++);
  let seen = 'nothing';
  try {
    await page.goto(line.address, { waitUntil: 'commit' });
    await page.locator('#coming').waitFor({ state: 'detached', timeout: patience * 1000 });
    const ask = askAt<typeof inside>(page, door);
    for (const opened = performance.now(); performance.now() - opened < patience * 1000; await page.waitForTimeout(500)) {
      const { scene, isOpen } = await ask('where');
      seen = scene;
      if (scene.startsWith('LevelRaver') && isOpen) return pages === 1 ? (performance.now() - opened) / 1000 : 'the page twice';
      const way = ways[scene as keyof typeof ways];
      if (way) await page.touchscreen.tap(way.x, way.y);
    }
    return `${seen}; last came ${JSON.stringify(line.sent.slice(-12))}`;
  } catch (error) {
    return `${seen}: ${(error as Error).message}`;
  } finally {
    await browser.close();
    line.close();
  }
}

export default async (): Promise<Figure[]> => {
  const folder = await release();
  const waiting = Array.from({ length: players }, (_, player) => player);
  const times: number[] = [];
  const serve = async () => {
    for (let player = waiting.shift(); player !== undefined; player = waiting.shift()) {
      const result = await start(folder, player);
      if (typeof result === 'number') times.push(result);
      else console.log(`Player ${player} saw ${result}`);
    }
  };
  await Promise.all(Array.from({ length: atOnce }, serve));
  const median = times.sort((a, b) => a - b)[times.length >> 1];
  return [
    {
      name: `of ${players} starts with every twentieth request lost or hanging, reach a level`,
      value: times.length,
      unit: '',
      limit: players,
      atLeast: true,
    },
    { name: 'of these, the middle one after', value: median, unit: 's', limit: 60 },
  ];
};
