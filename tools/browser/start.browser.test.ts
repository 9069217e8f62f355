import { chromium } from 'playwright-core';
import { expect, inject, it } from 'vitest';
import { patience } from './show';

it.each(['virtual:texts/zh_cn', 'LoadingScene/scene.tsx'])('a start that fails for want of %s can be tried again', async (missing) => {
  const browser = await chromium.connect(inject('browser'));
  const page = await browser.newPage({ locale: 'zh-CN' });
  page.setDefaultTimeout(patience);
  const isMissing = (url: URL) => decodeURIComponent(url.pathname).endsWith(missing);
  await page.route(isMissing, (route) => route.abort());
  await page.goto(inject('game'));
  const sign = page.getByText('↻');
  await sign.waitFor();
  await page.unroute(isMissing);
  await sign.click();
  const opened = `import('/engine/index.ts').then(({ stage }) => !!stage.canvas)`;
  await expect.poll(() => page.evaluate(opened).catch(() => false)).toBe(true);
  expect(await sign.count()).toBe(0);
  await browser.close();
});
