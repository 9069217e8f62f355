import { chromium } from 'playwright-core';
import { expect, inject, it } from 'vitest';
import { patience } from './show';

const [words, screen] = ['virtual:texts/zh_cn', 'LoadingScene/scene.tsx'];

it.each([
  ['fails for want of its words can be tried again', words, false],
  ['fails for want of its first screen can be tried again', screen, false],
  ['loses its line tries again by itself when the line is back', screen, true],
])('a start that %s', async (_what, missing, isLineGone) => {
  const browser = await chromium.connect(inject('browser'));
  const page = await browser.newPage({ locale: 'zh-CN' });
  page.setDefaultTimeout(patience);
  let hasFailed = false;
  await page.route('**', (route) => {
    const isMissing = decodeURIComponent(new URL(route.request().url()).pathname).endsWith(missing);
    hasFailed ||= isMissing;
    return isMissing || (isLineGone && hasFailed) ? route.abort() : route.continue();
  });
  // Only a page that has once asked for its line in vain loads anew by itself.
  const refusal = isLineGone && page.waitForEvent('requestfailed', (request) => request.method() === 'HEAD');
  await page.goto(inject('game'));
  const sign = page.getByText('↻');
  await sign.waitFor();
  await refusal;
  await page.unroute('**');
  if (!isLineGone) await sign.click();
  const opened = `import('/engine/index.ts').then(({ stage }) => !!stage.canvas)`;
  await expect.poll(() => page.evaluate(opened).catch(() => false)).toBe(true);
  expect(await sign.count()).toBe(0);
  await browser.close();
});
