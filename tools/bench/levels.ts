/** Two levels entered in turn, thirty times, in a real browser: nothing of the ones before may stay. */
import { type CDPSession, chromium, type Page } from 'playwright-core';
import { serveGame } from '../browser/server';
import { launching } from '../browser/setup';
import type { Figure } from './figure';

const levels = [7004, 4096];
const rounds = 30;
const settled = 3;

declare global {
  interface Window {
    textures: number;
  }
}

/** Counts what the graphics card is given and gives back. */
const countTextures = () => {
  window.textures = 0;
  const card = WebGL2RenderingContext.prototype;
  const { createTexture, deleteTexture } = card;
  card.createTexture = function () {
    window.textures++;
    return createTexture.call(this);
  };
  card.deleteTexture = function (texture) {
    if (texture) window.textures--;
    deleteTexture.call(this, texture);
  };
};

/** The more often something has run, the more of it the browser compiles: that is no leak of ours. */
const withoutCompiler = '--js-flags=--no-opt --no-maglev --no-sparkplug';

export default async (): Promise<Figure[]> => {
  const { args, ...launch } = launching();
  const [browser, game] = await Promise.all([chromium.launch({ ...launch, args: [...args, withoutCompiler] }), serveGame()]);
  try {
    const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
    await page.addInitScript(countTextures);
    await page.goto(`${game.address}tools/workbench/page.html?clock=manual`);
    await page.waitForFunction(() => window.workbench);
    const memory = await page.context().newCDPSession(page);
    let before = { heap: 1, textures: 1 };
    for (let round = 1; round <= rounds; round++) {
      for (const level of levels) await show(page, level);
      if (round === settled) before = await measure(page, memory);
    }
    const after = await measure(page, memory);
    const share = (key: 'heap' | 'textures') => (100 * after[key]) / before[key];
    const since = `after ${rounds} rounds of two levels`;
    return [
      { name: `heap ${since}`, value: share('heap'), unit: `% of that after ${settled}`, limit: 105 },
      { name: `textures ${since}`, value: share('textures'), unit: `% of those after ${settled}`, limit: 105 },
    ];
  } finally {
    await Promise.all([browser.close(), game.close()]);
  }
};

const show = (page: Page, level: number) =>
  page.evaluate(async (level) => {
    await window.workbench!.begin(level);
    window.theatre!.draw();
  }, level);

async function measure(page: Page, memory: CDPSession) {
  // What one collection frees lets the next free more.
  for (let i = 0; i < 3; i++) await memory.send('HeapProfiler.collectGarbage');
  const { usedSize } = await memory.send('Runtime.getHeapUsage');
  return { heap: usedSize, textures: await page.evaluate(() => window.textures) };
}
