/** The finished web game for all that measure it: each kind is built once in a run of the bench. */
import { existsSync, mkdirSync, renameSync, rmSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import { type Browser, chromium } from 'playwright-core';
import { build, type InlineConfig } from 'vite';
import { askAt, door, serveBuilt, withDoor } from '../browser/door';
import { launching } from '../browser/setup';
import { Show } from '../browser/show';
import { carrying } from '../build/settings';
import type * as inside from './inside';

const folder = '.cache/bench';

export const forgetBuilds = () => rmSync(folder, { recursive: true, force: true });

/** Answers with its folder. Of several processes that want it one makes it. */
export async function built(name: string, more: InlineConfig): Promise<string> {
  const [outDir, draft] = [`${folder}/${name}`, `${folder}/${name}-draft`];
  for (; !existsSync(outDir); await pause(100)) {
    const isFirst = mkdirSync(draft, { recursive: true });
    if (!isFirst) continue;
    const own = { ...more.build, outDir: draft, emptyOutDir: true, reportCompressedSize: false };
    try {
      await build({ ...carrying({}), logLevel: 'error', ...more, build: own });
      renameSync(draft, outDir);
    } finally {
      rmSync(draft, { recursive: true, force: true });
    }
  }
  return outDir;
}

/** As players get it, and with a door through which one sees where they are. */
export const release = () => built('release', { plugins: [withDoor('tools/bench/where.ts')] });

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
  const server = await serveBuilt(await built('with-door', { plugins: [withDoor('tools/bench/inside.ts')] }), isolated);
  const { args, ...launch } = launching();
  const browser = await chromium.launch({ ...launch, args: [...args, '--disable-accelerated-2d-canvas', ...flags] });
  try {
    return await work((script) => seatIn(browser, server.address, script));
  } finally {
    await Promise.all([browser.close(), server.close()]);
  }
}

export type Seat = Awaited<ReturnType<typeof seatIn>>;

/** Between two frames the driver would wait for a timer, and so for four milliseconds. */
const quickTurns = 'window.setImmediate = (then) => scheduler.postTask(then);';

/** A new player in the hall. `script` runs before the game. */
async function seatIn(browser: Browser, address: string, script: string) {
  const show = await Show.open(browser, {
    address,
    ratio: 2,
    async prepare(page) {
      await page.addInitScript([quickTurns, idleCard, script].join('\n'));
    },
  });
  await show.advance(3);
  const question = askAt<typeof inside>(show.page, door);
  /** A game that went wrong is not measured. */
  const ask: typeof question = (name, ...words) =>
    question(name, ...words).finally(() => {
      if (show.errors.length) throw new Error(`${name}(${words}): ${show.errors.splice(0).join('\n')}`);
    });
  return { page: show.page, ask };
}
