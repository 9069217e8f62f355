/*
 * Opens two pages on a served throwaway project, rewrites its files and reads from the titles
 * which page has loaded anew. The steps of the test build on each other, since the number of loads
 * in a title keeps growing.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, expect, inject, it } from 'vitest';
import { scenes } from './plugin';

const root = resolve(`.cache/reloaded-${process.pid}`);

/**
 * Makes the folder as well, so a new bundle such as Shop begins with its first file.
 */
function write(file: string, text: string) {
  mkdirSync(dirname(join(root, file)), { recursive: true });
  writeFileSync(join(root, file), text);
}

const script = (name: string, text: string) => write(`bundles/${name}/${name}.ts`, text);
const scene = (name: string, node: string) => write(`bundles/${name}/scene.tsx`, `export default { name: '${node}' };`);

/** Tells in its title what it has got of the scene in its address, and how often it was loaded. */
const main = `import bundles from 'virtual:bundles';
  const name = location.search.slice(1);
  const loads = (sessionStorage.loads = Number(sessionStorage.loads ?? 0) + 1);
  const data = await bundles[name]().then(({ scenes }) => scenes[name]()).catch(() => undefined);
  document.title = [data?.nodes[0].name ?? 'broken', window.said, loads].join(' ');`;

let server: ViteDevServer;
let browser: Browser;
const pages: Page[] = [];
/**
 * Asking for a title can fail while a page is loading anew; the empty text lets the polling go on.
 */
const titles = () => Promise.all(pages.map((page) => page.title().catch(() => '')));

beforeAll(async () => {
  write('index.html', '<script type="module" src="./main.ts"></script>');
  write('main.ts', main);
  for (const name of ['Hall', 'Home']) {
    scene(name, 'old');
    script(name, "window.said = 'hello';");
  }
  // Vite's cache lies inside the root, so it is removed together with it.
  const cacheDir = join(root, '.vite');
  server = await createServer({ root, cacheDir, configFile: false, plugins: [scenes()], server: { port: 0 }, logLevel: 'silent' });
  await server.listen();
  // Connects to a browser that already runs, so closing it at the end only gives up this
  // connection and its pages.
  browser = await chromium.connect(inject('browser'));
  for (const name of ['Hall', 'Home']) {
    const page = await browser.newPage();
    await page.goto(`${server.resolvedUrls!.local[0]}?${name}`);
    pages.push(page);
  }
});

afterAll(async () => {
  await browser.close();
  await server.close();
  rmSync(root, { recursive: true });
});

it('a page loads anew for the files that it uses, and for no others', async () => {
  await expect.poll(titles).toEqual(['old hello 1', 'old hello 1']);
  scene('Hall', 'new');
  await expect.poll(titles).toEqual(['new hello 2', 'old hello 1']);
  scene('Shop', 'begun');
  script('Home', "window.said = 'cut o");
  // The text that is cut off keeps the script from running, so `window.said` is missing. The title
  // then has two spaces in a row, which the browser shrinks to one. The count of 2 also shows that
  // the new Shop made no page load.
  await expect.poll(titles).toEqual(['new hello 2', 'broken 2']);
  script('Home', "window.said = 'mended';");
  await expect.poll(titles).toEqual(['new hello 2', 'old mended 3']);
  // Both pages use this file, so one more line break must raise both counts by one.
  write('main.ts', `${main}\n`);
  await expect.poll(titles).toEqual(['new hello 3', 'old mended 4']);
});
