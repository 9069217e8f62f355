/** The game in a real browser, on a clock that only the test moves. */
import { mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import type { Contact } from './solver';

/** Milliseconds after which something is taken never to come. A slow machine is no fault. */
export const patience = 120_000;

export interface Opening {
  /** Where the game is served. */
  address: string;
  /** A scene to begin with, instead of the game's own beginning. */
  scene?: string;
  /** The scene of a level that no list offers, entered as a person would. */
  level?: string;
  /** In the page's points. */
  size?: readonly [width: number, height: number];
  /** Pixels for one of them. */
  ratio?: number;
  /** As a browser names it: "zh-CN", "en" … */
  language?: string;
  /** What the page's storage holds at first. */
  storage?: Record<string, string>;
  /** Before the game is opened. */
  prepare?(page: Page): Promise<void>;
}

/** A node's name or path, or a place in the world: from the lower left corner of the screen, 750 units wide. */
export type Spot = string | { x: number; y: number };

export class Show {
  private constructor(
    readonly page: Page,
    /** What went wrong in the page so far: exceptions, and errors in the log. */
    readonly errors: string[],
  ) {}

  static async open(browser: Browser | string, opening: Opening): Promise<Show> {
    const { size: [width, height] = [375, 667], ratio = 1, language = 'zh-CN', storage = {}, prepare } = opening;
    const connected = typeof browser === 'string' ? await chromium.connect(browser) : browser;
    const context = await connected.newContext({ viewport: { width, height }, deviceScaleFactor: ratio, locale: language, hasTouch: true });
    await context.addInitScript((entries) => {
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
    }, storage);
    await context.addInitScript('globalThis.hasManualClock = true');
    context.setDefaultTimeout(patience);
    const page = await context.newPage();
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    const glass = await context.newCDPSession(page);
    await page.exposeFunction('touchGlass', (contact: Contact) => glass.send('Input.dispatchTouchEvent', contact));
    await prepare?.(page);
    return Show.on(page, errors, opening);
  }

  /** On a page that is ready for it: the clock is manual, and it has a `touchGlass`. */
  static async on(page: Page, errors: string[], { address, scene, level }: Opening): Promise<Show> {
    const show = new Show(page, errors);
    await page.goto(`${address}?${new URLSearchParams({ clock: 'manual', ...(scene && { scene }), ...(level && { level }) })}`);
    await show.begin();
    return show;
  }

  /** As if the player had closed the page and come back. */
  async reload() {
    await this.page.reload();
    await this.begin();
  }

  /** Until the first scene stands. After an error there may be none, and it is not worth waiting long. */
  private async begin() {
    const isOpen = async () => {
      if (!window.theatre) await new Promise((done) => setTimeout(done, 30));
      await window.theatre?.advance(1 / 60);
      return !!window.theatre?.pointOf('Canvas');
    };
    const began = Date.now();
    while (Date.now() - began < (this.errors.length ? patience / 4 : patience))
      if (await this.page.evaluate(isOpen)) return this.advance(0.1);
    throw new Error(`The game did not open. ${this.errors.join('\n')}`);
  }

  advance(seconds: number): Promise<void> {
    return this.page.evaluate((seconds) => window.theatre!.advance(seconds), seconds);
  }

  /** A PNG of the stage as it is now, also written to a file when one is named. */
  async screenshot(path?: string): Promise<Buffer> {
    if (path) mkdirSync(dirname(resolve(path)), { recursive: true });
    await this.page.evaluate(() => window.theatre!.draw());
    return this.page.screenshot({ path });
  }

  async tap(spot: Spot) {
    const at = await this.pointOf(spot);
    await this.finger('touchStart', at);
    await this.advance(0.05);
    await this.finger('touchEnd', at);
    await this.advance(0.05);
  }

  async drag(thing: Spot, to: Spot, seconds = 0.3) {
    const [from, end] = [await this.pointOf(thing), await this.pointOf(to)];
    await this.finger('touchStart', from);
    const steps = Math.max(2, Math.round(seconds * 30));
    for (let step = 1; step <= steps; step++) {
      const share = step / steps;
      await this.finger('touchMove', { x: from.x + (end.x - from.x) * share, y: from.y + (end.y - from.y) * share });
      await this.advance(seconds / steps);
    }
    await this.finger('touchEnd', end);
    await this.advance(0.05);
  }

  private finger(type: Contact['type'], at: { x: number; y: number }) {
    return this.page.evaluate((contact) => window.touchGlass(contact), { type, touchPoints: [{ id: 0, ...at }] });
  }

  /** In the page. */
  private async pointOf(spot: Spot): Promise<{ x: number; y: number }> {
    const point = await this.page.evaluate((spot) => window.theatre!.pointOf(spot), spot);
    if (!point) throw new Error(`No node is called "${spot}".`);
    return point;
  }

  close() {
    return this.page.context().close();
  }
}
