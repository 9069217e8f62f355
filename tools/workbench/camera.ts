/** A browser that plays levels and brings their frames. */
import { type Browser, chromium, type Page } from 'playwright-core';
import { launching } from '../browser/setup';
import { patience } from '../browser/show';
import type { Film, Wish } from './page';

export interface Phone {
  /** As a browser names it. */
  language: string;
  size: readonly [width: number, height: number];
}

export class Camera {
  private page?: Page;
  private errors: string[] = [];

  private constructor(
    private readonly browser: Browser,
    private readonly address: string,
    private readonly phone: Phone,
  ) {}

  static async open(address: string, phone: Phone): Promise<Camera> {
    const { args, ...launch } = launching();
    // Letters are drawn on canvases of their own, which is much less work without the make-believe graphics card.
    const browser = await chromium.launch({ ...launch, args: [...args, '--disable-accelerated-2d-canvas', '--disable-gpu-compositing'] });
    return new Camera(browser, address, phone);
  }

  /** A level that can't even begin has no frames, and leaves nothing behind for the next. */
  async film(level: number, wish: Wish): Promise<Film> {
    this.errors = [];
    const page = (this.page ??= await this.openPage());
    try {
      const film = await page.evaluate(([level, wish]) => window.workbench!.film(level, wish), [level, wish] as const);
      return { ...film, faults: [...new Set([...film.faults, ...this.errors])] };
    } catch (error) {
      await page.close();
      this.page = undefined;
      const [message] = (error as Error).message.replace(/^page\.evaluate: (Error: )?/, '').split('\n    at ');
      return { frames: [], stills: {}, faults: [message, ...this.errors] };
    }
  }

  close() {
    return this.browser.close();
  }

  private async openPage(): Promise<Page> {
    const [width, height] = this.phone.size;
    const page = await this.browser.newPage({ viewport: { width, height }, deviceScaleFactor: 1, locale: this.phone.language });
    page.setDefaultTimeout(patience);
    page.on('pageerror', ({ message }) => this.errors.push(message));
    const broken = new Promise<string>((tell) => {
      page.once('pageerror', ({ message }) => tell(message));
      page.on('response', (answer) => {
        if (answer.status() >= 400 && answer.request().resourceType() === 'script')
          tell(`${new URL(answer.url()).pathname} can't be read.`);
      });
    });
    await page.addInitScript('globalThis.hasManualClock = true');
    await page.goto(`${this.address}tools/workbench/page.html?clock=manual`);
    const opened = page.waitForFunction(() => !!window.workbench, undefined, { polling: 100 });
    const fault = await Promise.race([broken, opened.then(() => undefined)]);
    if (fault) throw new Error(`The game does not open: ${fault}`);
    return page;
  }
}
