/** The web game on its own clock: no frame between the start and a level, or on the way back, lies bare, jumps or is seen beside a curtain. */

import { GameConfig } from 'Script/Game/Config/GameConfig';
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Node, Point, stage } from 'engine';
import { type Browser, chromium } from 'playwright-core';
import { afterAll, beforeAll, it } from 'vitest';
import { serveBadly } from '../browser/bad-line';
import { launching } from '../browser/setup';
import { patience } from '../browser/show';
import { folder } from './folder';

interface FrameWatch {
  stage?: typeof stage;
  /** What was wrong, each with the first frame that shows it. */
  faults: Map<string, string>;
  /** Seconds of play since a picture last came, went or moved. */
  calm: number;
  /** Where the page shows the first node of that name or path; none while the curtain is in front. */
  find(path: string): Point | null;
}

declare global {
  var frameWatch: FrameWatch;
}

/** Runs in the page, before the game does. */
function watchFrames() {
  /** Units that nobody sees. */
  const near = 12;
  /** A picture is this wide and high when it is searched for bare ground. */
  const side = 120;
  const sketch = new OffscreenCanvas(side, side).getContext('2d', { willReadFrequently: true })!;
  /** Pictures that have fully appeared, and where. */
  let places = new Map<Node, Point>();
  let scene = '';
  /** Nobody has touched the screen yet, and it is none on which things move by themselves. */
  let isStill = false;
  let isDrawn = false;
  let last = 0;

  // Where nothing stands, the ground gets a green that the game doesn't have.
  const { clear, clearColor } = WebGL2RenderingContext.prototype;
  WebGL2RenderingContext.prototype.clearColor = function (...colour) {
    clearColor.apply(this, colour[3] === 1 ? [0, 1, 0, 1] : colour);
  };
  WebGL2RenderingContext.prototype.clear = function (mask) {
    isDrawn = true;
    clear.call(this, mask);
  };

  const curtain = () => frameWatch.stage?.root.find('kept/ShieldingLayer/TransitionPage');

  function sight() {
    const { visibleSize, margin } = frameWatch.stage!;
    return { left: -margin, right: visibleSize.width + margin, top: visibleSize.height };
  }

  function isInSight({ x, y }: Point) {
    const { left, right, top } = sight();
    return x > left && x < right && y > 0 && y < top;
  }

  function isBare(canvas: HTMLCanvasElement) {
    sketch.drawImage(canvas, 0, 0, side, side);
    const { data } = sketch.getImageData(0, 0, side, side);
    let green = 0;
    for (let i = 0; i < data.length; i += 4) if (data[i] < 60 && data[i + 1] > 200 && data[i + 2] < 60) green++;
    return green > 20;
  }

  function coversAll(cover: Node) {
    const { left, right, top } = sight();
    return [left, right].every((x) => [0, top].every((y) => cover.contains({ x, y })));
  }

  function picturesIn(node: Node, opacity = 255, found = new Map<Node, Point>()) {
    const strength = (opacity * node.opacity) / 255;
    if (!node.active || strength < 240) return found;
    const place = node.worldPosition;
    if (isInSight(place) && node.components.some((one) => 'frame' in one && one.frame)) found.set(node, place);
    for (const child of node.children) picturesIn(child, strength, found);
    return found;
  }

  function* faultsOf(canvas: HTMLCanvasElement, seconds: number) {
    if (isBare(canvas)) yield 'lies bare';
    if (!frameWatch.stage) return;
    const { root, sceneName } = frameWatch.stage;
    const isNew = sceneName !== scene;
    const closed = curtain();
    if (closed?.opacity === 255 && !coversAll(closed.child('bg')!)) yield 'can be seen beside the curtain';
    if (isNew && !closed && /\d$/.test(sceneName)) yield 'comes before its curtain';

    const jumped = [...places.keys()].find((node) => {
      const [from, to] = [places.get(node)!, node.worldPosition];
      return node.isValid && Math.hypot(to.x - from.x, to.y - from.y) > near;
    });
    if (isNew) [scene, isStill] = [sceneName, /HallScene|ChapterScene/.test(sceneName)];
    else if (jumped && isStill) yield `has a "${jumped.name}" that jumps`;
    const now = picturesIn(root);
    frameWatch.calm = isNew || jumped || now.size !== places.size ? 0 : frameWatch.calm + seconds;
    if (!frameWatch.calm) places = now;
  }

  const nextFrame = requestAnimationFrame;
  window.requestAnimationFrame = (play) =>
    nextFrame((time) => {
      isDrawn = false;
      play(time);
      const canvas = document.querySelector('canvas');
      if (!isDrawn || !canvas || canvas.style.visibility === 'hidden') return;
      const { faults, stage } = frameWatch;
      // However long it took, the game plays no more than this in one frame.
      for (const fault of faultsOf(canvas, Math.min(0.1, (time - last) / 1000))) {
        const said = `${stage?.sceneName ?? 'The start'} ${fault}`;
        if (!faults.has(said)) faults.set(said, canvas.toDataURL());
      }
      last = time;
    });
  const touched = () => {
    isStill = false;
  };
  addEventListener('pointerdown', touched, { capture: true });

  globalThis.frameWatch = {
    faults: new Map(),
    calm: 0,
    find(path) {
      const [first, ...rest] = path.split('/');
      let found: Point | undefined;
      const look = (node: Node) => {
        const wanted = found || node.name !== first ? null : rest.length ? node.find(rest.join('/')) : node;
        if (wanted?.activeInHierarchy && isInSight(wanted.worldPosition)) found = wanted.worldPosition;
      };
      if (!curtain()) frameWatch.stage?.root.walk(look);
      const points = innerHeight / (found ? sight().top : 1);
      return found ? { x: (found.x - sight().left) * points, y: innerHeight - found.y * points } : null;
    },
  };
}

/** The first level of the list's second page, which the list has to find. */
const lastPlayed = GameConfig.defaultSortByNew.filter((id) => !GameConfig.defaultBanList.includes(id))[6];

let browser: Browser;
let line: Awaited<ReturnType<typeof serveBadly>>;

beforeAll(async () => {
  mkdirSync('out/release', { recursive: true });
  browser = await chromium.launch(launching());
  // Files take a moment to come, as everywhere but here.
  line = await serveBadly(join(folder, 'web'), { delay: 80 });
});
afterAll(() => Promise.all([browser?.close(), line?.close()]));

it.concurrent.for([
  [375, 667],
  [1366, 768],
])('from the start into a level and back to the list, at %i × %i', async ([width, height], { expect, onTestFinished }) => {
  const context = await browser.newContext({ viewport: { width, height }, hasTouch: true, locale: 'en' });
  onTestFinished(() => context.close());
  const page = await context.newPage();
  await page.addInitScript(watchFrames);
  await page.addInitScript((level) => {
    localStorage.setItem('_unlockLevel', `[${level}]`);
    localStorage.setItem('_curTypeLevelId', `{"0":${level}}`);
  }, lastPlayed);
  await page.goto(line.address);
  // A release has no door, but its largest file hands the stage to all others.
  const game = readdirSync(join(folder, 'web/assets')).find((file) => /^game-.*\.js$/.test(file));
  await page.evaluate(`import('./assets/${game}').then((game) => {
    frameWatch.stage = Object.values(game).find((one) => 'sceneName' in Object(one));
  })`);

  const find = (path: string) => page.evaluate((path) => frameWatch.find(path), path);
  const isThere = (path: string) => async () => !!(await find(path));
  const stands = (path: string) => async () => (await page.evaluate(() => frameWatch.calm)) > 0.8 && !!(await find(path));

  /** Touches it until that has led somewhere: what has only just come may not hear the first time. */
  async function tap(path: string, hasHelped: () => Promise<boolean>) {
    for (let waited = 0; waited < patience; waited += 100) {
      if (await hasHelped()) return;
      const at = waited % 3000 === 0 && (await find(path));
      if (at) await page.touchscreen.tap(at.x, at.y);
      await page.waitForTimeout(100);
    }
    throw new Error(`Nothing comes of "${path}".`);
  }

  await expect.poll(stands('gameItem'), { timeout: 3 * patience }).toBe(true);
  await tap('gameItem', stands('levelItem'));
  await tap('levelItem', isThere('LevelTopBarDefault/btnBack'));
  await tap('LevelTopBarDefault/btnBack', isThere('BackPopup/btnBack'));
  await tap('BackPopup/btnBack', stands('levelItem'));

  const faults = await page.evaluate(() => [...frameWatch.faults]);
  for (const [i, [, picture]] of faults.entries())
    writeFileSync(`out/release/real-time-${width}-${i}.png`, Buffer.from(picture.split(',')[1], 'base64'));
  expect(faults.map(([fault]) => fault)).toEqual([]);
});
