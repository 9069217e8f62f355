import { join } from 'node:path';
import type { Point } from 'engine';
import type { Browser, Page } from 'playwright-core';
import { filesIn } from 'tools/build/mini/sizes';
import type { MiniRuntime } from '../runtimes';
import type { Handset, Setup } from './handset';
import type { Probe } from './probe';
import type { Shop } from './shop';
import type { Question } from './worker';

/** The methods of something in the worker, as they are called from here. */
type Remote<Thing> = {
  [Name in keyof Thing]: Thing[Name] extends (...values: infer Values) => infer Result
    ? (...values: Values) => Promise<Awaited<Result>>
    : never;
};

/** What the page holds while workers come and go. */
interface Holder {
  worker?: Worker;
  ask(message: unknown): Promise<unknown>;
}

/** A built package on a phone, seen from the test. */
export class Phone {
  readonly handset = this.remote<Handset>('handset');
  readonly host = this.remote<MiniRuntime>('runtime');
  readonly game = this.remote<Probe>('probe');
  /** All that the handset was asked since it was installed. */
  readonly deeds: Question[] = [];

  private constructor(
    private readonly page: Page,
    private readonly setup: Setup,
  ) {}

  /** The game is installed, and not yet started. */
  static async open(browser: Browser, shop: Shop, setup: Pick<Setup, 'host' | 'device' | 'domains'>): Promise<Phone> {
    const page = await browser.newPage();
    await page.goto(shop.address, { timeout: 0 });
    const files = [...filesIn(join(shop.folder, setup.host)).keys()];
    const phone = new Phone(page, { ...setup, files, address: `${shop.address}/${setup.host}/` });
    await phone.switchOn();
    return phone;
  }

  async start() {
    await this.handset.start();
    await this.arrives('ChapterScene');
  }

  /** Storage and saved files stay; `stored` changes some values. */
  async restart(stored: Record<string, string> = {}, before = async () => {}) {
    await this.host.hide();
    await this.switchOn(stored);
    await before();
    await this.start();
  }

  async until(what: string, isSo: () => Promise<boolean>, seconds = 10, calm = 1) {
    for (let waited = 0; !(await isSo()); waited += 0.5) {
      if (waited >= seconds) throw new Error(`${what} did not come. ${(await this.handset.faults()).join('\n')}`);
      await this.handset.wait(0.5);
    }
    await this.handset.wait(calm);
  }

  arrives = (scene: string, seconds?: number) => this.until(scene, async () => (await this.game.scene()).endsWith(scene), seconds);
  sees = (node: string) => this.until(node, () => this.game.isShown(node), 20);

  async enter(level: number) {
    await this.game.enter(level);
    await this.begins(level);
  }

  async begins(level: number) {
    await this.arrives(`_${level}`);
    for (const cover of ['TransitionPage', 'ShieldingLayer/main'])
      await this.until(`The end of ${cover}`, async () => !(await this.game.isShown(cover)), 30);
  }

  async tap(node: string) {
    await this.stroke(await this.game.pointOf(node));
  }

  /** Taps it in a level that is wider than the screen. */
  find = async (node: string) => {
    const { width, height } = this.setup.device;
    for (let swipes = 0; swipes < 4; swipes++) {
      const aside = (await this.game.pointOf(node)).x - width / 2;
      if (Math.abs(aside) < width * 0.45) break;
      await this.stroke(...[0.4, 0.2, 0, -0.2].map((share) => ({ x: width * (0.5 + share * Math.sign(aside)), y: height * 0.3 })));
    }
    await this.tap(node);
  };

  private async stroke(...way: Point[]) {
    for (const [step, point] of way.entries()) {
      await this.handset.touch(step ? 'Move' : 'Start', point);
      await this.handset.wait(0.1);
    }
    await this.handset.touch('End', way[way.length - 1]);
    await this.handset.wait(0.5);
  }

  /** What was done to another phone: so a package without the probe is played. */
  async repeat(deeds: Question[]) {
    for (const deed of deeds) await this.ask(deed);
  }

  screenshot = async () => Buffer.from(await this.handset.screenshot());

  close = () => this.page.context().close();

  private switchOn(stored: Record<string, string> = {}) {
    return this.page.evaluate(
      async ([setup, stored]) => {
        const holder = window as unknown as Holder;
        const memory = holder.worker && ((await holder.ask({ of: 'handset', method: 'memory', values: [] })) as Setup['memory']);
        memory?.storage.push(...Object.entries(stored));
        holder.worker?.terminate();
        const worker = (holder.worker = new Worker('/worker.js'));
        holder.ask = (message) =>
          new Promise((answer, fail) => {
            worker.onmessage = ({ data }) => ('error' in data ? fail(new Error(data.error)) : answer(data.result));
            worker.onerror = ({ message }) => fail(new Error(message));
            worker.postMessage(message);
          });
        await holder.ask({ ...setup, memory });
      },
      [this.setup, stored] as const,
    );
  }

  private ask(question: Question) {
    if (question.of === 'handset') this.deeds.push(question);
    return this.page.evaluate((question) => (window as unknown as Holder).ask(question), question);
  }

  private remote<Thing>(of: Question['of']) {
    return new Proxy({} as Remote<Thing>, {
      get:
        (_, method: string) =>
        (...values: unknown[]) =>
          this.ask({ of, method, values }),
    });
  }
}
