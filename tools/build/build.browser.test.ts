import { build, preview } from 'vite';
import { expect, inject, it } from 'vitest';
import { Show } from '../browser/show';

/** Smaller names, other files, another order of loading: what runs from the sources must run from these as well. */
it('the built game opens', async () => {
  const outDir = '.cache/built-for-test';
  const built = await build({ mode: 'test', logLevel: 'error', build: { outDir, emptyOutDir: true } });
  const chunks = [built].flat().flatMap((one) => ('output' in one ? one.output.filter((file) => file.type === 'chunk') : []));
  expect(chunks.flatMap(({ moduleIds }) => moduleIds.filter((id) => /[\\/](art|jsx)[\\/]/.test(id)))).toEqual([]);
  const pictures = {
    name: 'no-pictures',
    configurePreviewServer: (server: Awaited<ReturnType<typeof preview>>) => {
      server.middlewares.use('/pictures', (_request, response) => {
        response.setHeader('Content-Type', 'image/svg+xml');
        response.end('<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"/>');
      });
    },
  };
  const server = await preview({ configFile: false, plugins: [pictures], build: { outDir }, preview: { port: 0 } });
  const show = await Show.open(inject('browser'), { address: server.resolvedUrls!.local[0] });
  await show.advance(3);
  expect(show.errors).toEqual([]);
  expect(await show.page.evaluate(() => ['tt', 'wx', 'ks', 'qq', 'qg', 'hbs'].filter((host) => host in window))).toEqual([]);
  await show.close();
  await server.close();
});
