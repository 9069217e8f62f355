import { createHash, randomBytes } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { type Fate, serveBadly } from 'tools/browser/bad-line';
import ts from 'typescript';
import { expect, inject, it } from 'vitest';

const picture = randomBytes(200_000);
const digest = createHash('sha256').update(picture).digest('hex');
const script = ts.transpile(readFileSync('engine/web/line.ts', 'utf8'), { module: ts.ModuleKind.ESNext, target: ts.ScriptTarget.ES2022 });
const files: Record<string, Buffer> = { 'index.html': Buffer.from('<p>'), 'line.js': Buffer.from(script), 'picture.webp': picture };

const bring = `(async () => {
  const { bring } = await import('/line.js');
  const digest = await crypto.subtle.digest('SHA-256', await (await bring('picture.webp')).arrayBuffer());
  return [...new Uint8Array(digest)].map((byte) => byte.toString(16).padStart(2, '0')).join('');
})()`;

it.concurrent.each<[what: string, fate: Fate, headers: Record<string, string>, twice: number]>([
  ['that was lost comes with the next try, and then stays', 'lost', {}, 0],
  ['of which nothing comes does so, too', 'hangs', {}, 0],
  // The browser asks for a single byte first.
  ['of which a half came goes on from there', 'stalls', {}, 1],
  ['begins anew where a server sends no halves', 'stalls', { 'Accept-Ranges': 'none' }, picture.length / 2],
])('a picture %s', async (_what, first, headers, twice) => {
  let asked = 0;
  const fate = (file: string) => (file === 'picture.webp' && ++asked === 1 ? first : undefined);
  const line = await serveBadly('nowhere', { headers, fate, instead: (file) => files[file] });
  const browser = await chromium.connect(inject('browser'));
  const page = await browser.newPage();
  await page.goto(line.address);
  expect(await page.evaluate(bring)).toBe(digest);
  expect(await page.evaluate(bring)).toBe(digest);
  expect(line.twice()).toBe(twice);
  await browser.close();
  line.close();
});

it('a picture that gives way twice, the second time before its answer, keeps what had come', async () => {
  // So slow that little is under way when a busy machine reacts late.
  const line = await serveBadly('nowhere', { delay: 300, speed: 50_000, instead: (file) => files[file] });
  const browser = await chromium.connect(inject('browser'));
  const page = await browser.newPage();
  await page.goto(line.address);
  for (const milliseconds of [2300, 100]) {
    await page.evaluate(
      `import('/line.js').then(({ bring }) => bring('picture.webp', { signal: AbortSignal.timeout(${milliseconds}) })).catch(() => {})`,
    );
  }
  expect(await page.evaluate(bring)).toBe(digest);
  expect(line.twice()).toBeLessThan(20_000);
  await browser.close();
  line.close();
});
