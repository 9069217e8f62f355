/** The finished web game for all that measure it: each kind is built once in a run of the bench. */
import { existsSync, renameSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { build, type InlineConfig, type Plugin, preview } from 'vite';
import { launching } from '../browser/setup';
import { carrying } from '../build/settings';
import type * as inside from './inside';

const folder = '.cache/bench';
const door = 'inside.js';

export const forgetBuilds = () => rmSync(folder, { recursive: true, force: true });

/** Answers with its folder. */
export async function built(name: string, more: InlineConfig = {}): Promise<string> {
  const [outDir, draft] = [`${folder}/${name}`, `${folder}/${name}-draft`];
  if (existsSync(outDir)) return outDir;
  const own = { ...more.build, outDir: draft, emptyOutDir: true, reportCompressedSize: false };
  await build({ ...carrying({}), logLevel: 'error', ...more, build: own });
  renameSync(draft, outDir);
  return outDir;
}

/** A file more than a release has, which the game never asks for. */
const withDoor: Plugin = {
  name: 'door',
  buildStart() {
    this.emitFile({ type: 'chunk', id: resolve('tools/bench/inside.ts'), fileName: door, preserveSignature: 'allow-extension' });
  },
};

/** Only a page that keeps to itself is told the time to some microseconds. */
const isolated = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' };

/** The graphics card here is the processor, and nobody looks: it answers questions, and takes all orders without a stroke. */
export const idleCard = `
  for (const [name, { value }] of Object.entries(Object.getOwnPropertyDescriptors(WebGL2RenderingContext.prototype))) {
    const isNeeded = /^(constructor|get|is|create|delete)|Shader|shaderSource|linkProgram/.test(name);
    if (typeof value === 'function' && !isNeeded) WebGL2RenderingContext.prototype[name] = () => {};
  }`;

/** Serves the game with `inside.ts` in it, for as long as the work takes. */
export async function withGame<Result>(flags: string[], work: (open: (script: string) => Promise<Seat>) => Promise<Result>) {
  const outDir = await built('with-door', { plugins: [withDoor] });
  const server = await preview({ configFile: false, appType: 'mpa', build: { outDir }, preview: { port: 0, headers: isolated } });
  const { args, ...launch } = launching();
  const browser = await chromium.launch({ ...launch, args: [...args, '--disable-accelerated-2d-canvas', ...flags] });
  try {
    return await work((script) => seatIn(browser, server.resolvedUrls!.local[0], script));
  } finally {
    await Promise.all([browser.close(), server.close()]);
  }
}

export type Seat = Awaited<ReturnType<typeof seatIn>>;
type Inside = typeof inside;

/** Between two frames the driver would wait for a timer, and so for four milliseconds. */
const quickTurns = 'window.setImmediate = (then) => scheduler.postTask(then);';

/** A new player in the hall. `script` runs before the game. */
async function seatIn(browser: Browser, address: string, script: string) {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 }, deviceScaleFactor: 2, locale: 'zh-CN' });
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  await page.addInitScript([quickTurns, idleCard, script].join('\n'));
  await page.goto(`${address}?clock=manual`);
  // `waitForFunction` would leave a large script in the page's heap.
  for (const end = Date.now() + 120_000; !(await page.evaluate('!!window.theatre')); await page.waitForTimeout(50))
    if (Date.now() > end) throw new Error(`The game did not open. ${errors.join('\n')}`);
  await page.evaluate('theatre.advance(3)');

  /** A game that went wrong is not measured. */
  async function ask<Name extends keyof Inside>(name: Name, ...words: Parameters<Inside[Name]>) {
    const question = `import('/${door}').then((inside) => inside.${name}(...${JSON.stringify(words)}))`;
    const answer = await page.evaluate<Awaited<ReturnType<Inside[Name]>>>(question).catch((error: Error) => {
      throw new Error(`${name}(${words}): ${[error.message, ...errors].join('\n')}`);
    });
    if (errors.length) throw new Error(`${name}(${words}): ${errors.splice(0).join('\n')}`);
    return answer;
  }
  return { page, ask };
}
