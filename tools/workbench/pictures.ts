/** Pictures of a level as players see it: at the start, half-way and at the end. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { launching } from '../browser/setup';

export interface Wanted {
  level: number;
  /** As a browser names them. */
  languages: string[];
  /** Names and touch areas over each picture. */
  outlined: boolean;
  size: readonly [width: number, height: number];
  folder: string;
}

/** Answers with the files, and with what went wrong in the browser. */
export async function takePictures(address: string, { level, languages, outlined, size: [width, height], folder }: Wanted) {
  mkdirSync(folder, { recursive: true });
  const browser = await chromium.launch(launching());
  const files: string[] = [];
  const faults: string[] = [];
  try {
    for (const locale of languages) {
      const context = await browser.newContext({ viewport: { width, height }, deviceScaleFactor: 1, locale });
      const page = await context.newPage();
      page.on('pageerror', ({ message }) => faults.push(message));
      await page.goto(`${address}tools/workbench/page.html?clock=manual`);
      await page
        .waitForFunction(() => window.workbench)
        .catch(() => {
          throw new Error(`The page does not open: ${faults.join('; ') || 'something takes too long'}`);
        });
      const shoot = async (name: string) => {
        const file = join(folder, `${level}-${name}-${locale}.png`);
        await page.evaluate((outlined) => {
          window.theatre?.draw();
          window.workbench?.outline(outlined);
        }, outlined);
        await page.screenshot({ path: file });
        files.push(file);
      };
      const playTo = (moment: 'start' | 'end' | number) =>
        page.evaluate(([level, moment]) => window.workbench!.playTo(level, moment), [level, moment] as const);

      const { moves, faults: found } = await playTo('end');
      faults.push(...found);
      await shoot('end');
      await playTo('start');
      await shoot('start');
      await playTo(Math.max(1, Math.ceil(moves / 2)));
      await shoot('half');
      await context.close();
    }
  } finally {
    await browser.close();
  }
  return { files, faults: [...new Set(faults)] };
}
