import { readdirSync, readFileSync } from 'node:fs';
import { build, type PreviewServer, preview } from 'vite';
import { afterAll, beforeAll, expect, inject, it } from 'vitest';
import { Show } from '../browser/show';

const outDir = '.cache/built-for-test';
let modules: string[];
let server: PreviewServer;
let show: Show;

// The first time, all scenes have to be read.
beforeAll(async () => {
  const built = await build({ mode: 'test', logLevel: 'error', build: { outDir, emptyOutDir: true } });
  const chunks = [built].flat().flatMap((one) => ('output' in one ? one.output.filter((file) => file.type === 'chunk') : []));
  modules = chunks.flatMap(({ moduleIds }) => moduleIds);
  const pictures = {
    name: 'no-pictures',
    configurePreviewServer: ({ middlewares }: PreviewServer) => {
      middlewares.use('/pictures', (_request, response) => {
        response.setHeader('Content-Type', 'image/svg+xml');
        response.end('<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"/>');
      });
    },
  };
  server = await preview({ configFile: false, plugins: [pictures], build: { outDir }, preview: { port: 0 } });
  show = await Show.open(inject('browser'), { address: server.resolvedUrls!.local[0] });
  await show.advance(3);
}, 1_200_000);
afterAll(async () => {
  await show?.close();
  await server?.close();
});

it('holds no drawing code', () => expect(modules.filter((id) => /[\\/](art|jsx)[\\/]/.test(id))).toEqual([]));

it('holds nothing for which an older phone refuses a whole file', () => {
  const refused = /\\[pP]\{\w|\(\?<[=!]|\bstatic ?\{/;
  const scripts = readdirSync(`${outDir}/assets`).filter((file) => file.endsWith('.js'));
  expect(scripts.filter((file) => refused.test(readFileSync(`${outDir}/assets/${file}`, 'utf8')))).toEqual([]);
});

/** Smaller names, other files, another order of loading: what runs from the sources must run from these as well. */
it('opens, and is taken for no host', async () => {
  expect(show.errors).toEqual([]);
  expect(await show.page.evaluate(() => ['tt', 'wx', 'ks', 'qq', 'qg', 'hbs'].filter((host) => host in window))).toEqual([]);
});

it('gets a file under another address where the browser has given up on the first', async () => {
  await show.page.route(/\/StartScene-[^?]*$/, (route) => route.abort());
  await show.tap('btnBack');
  await show.advance(1);
  expect(await show.page.evaluate(() => window.theatre!.pointOf('plot'))).toBeTruthy();
});
