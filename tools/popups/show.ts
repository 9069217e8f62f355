/**
 * Pictures of popups as players see them, side by side:
 * `npx tsx tools/popups/show.ts [SettingPopup …] [--lang vi] [--size 375x667] [--out out/popups]`
 */
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { serveGame } from '../browser/server';
import { launching } from '../browser/setup';
import { Show } from '../browser/show';
import { cases } from './cases';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string', default: '375x667' },
    lang: { type: 'string', default: 'zh-CN' },
    out: { type: 'string', default: 'out/popups' },
    row: { type: 'string', default: '4' },
  },
});
const wanted = positionals.length ? positionals : Object.keys(cases);
const [width, height] = values.size.split('x').map(Number);
mkdirSync(values.out, { recursive: true });

const [browser, game] = await Promise.all([chromium.launch(launching()), serveGame()]);
const shots: Buffer[] = [];
try {
  for (const name of wanted) {
    const address = `${game.address}tools/popups/`;
    const show = await Show.open(browser, { address, scene: name, size: [width, height], language: values.lang });
    for (let tries = 0; tries < 200 && !(await show.page.evaluate(() => document.body.dataset.open)); tries++) await show.advance(0.05);
    await show.advance(cases[name].wait ?? 1);
    if (cases[name].tap) await show.tap(cases[name].tap);
    await show.advance(0.5);
    shots.push(await show.screenshot(`${values.out}/${name}.png`));
    for (const error of new Set(show.errors)) console.error(name, error.split('\n').slice(0, 3).join(' '));
    await show.close();
  }
} finally {
  await Promise.all([browser.close(), game.close()]);
}

const perRow = Number(values.row);
const gap = 6;
for (let sheet = 0; sheet * perRow < shots.length; sheet++) {
  const row = shots.slice(sheet * perRow, (sheet + 1) * perRow);
  await sharp({ create: { width: row.length * (width + gap), height, channels: 3, background: '#fff' } })
    .composite(row.map((input, i) => ({ input, left: i * (width + gap), top: 0 })))
    .png()
    .toFile(`${values.out}/sheet-${sheet + 1}.png`);
}
console.log(`${values.out}: ${wanted.join(', ')}`);
process.exit();
