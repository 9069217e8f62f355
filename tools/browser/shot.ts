/**
 * A picture of a scene as players see it:
 * `npx tsx tools/browser/shot.ts <scene> out.png [--size 375x667] [--lang en] [--after 2] [--folder tools/demo]`
 */
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { serveGame } from './server';
import { launching } from './setup';
import { Show } from './show';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string', default: '375x667' },
    lang: { type: 'string', default: 'zh-CN' },
    after: { type: 'string', default: '1' },
    folder: { type: 'string', default: '.' },
  },
});
const [scene, file = 'out/shot.png'] = positionals;
const [width, height] = values.size.split('x').map(Number);

const [browser, game] = await Promise.all([chromium.launch(launching()), serveGame(values.folder)]);
try {
  const show = await Show.open(browser, { address: game.address, scene, size: [width, height], language: values.lang });
  await show.advance(Number(values.after));
  await show.screenshot(file);
  for (const error of new Set(show.errors.map((error) => error.split('\n')[0]))) console.error(error);
  console.log(file);
} finally {
  await Promise.all([browser.close(), game.close()]);
}
process.exit();
