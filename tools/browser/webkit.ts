/** The game in WebKit, the engine of Apple's browsers and web views. Debian has it without a screen. */
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { type Opening, patience, Show } from './show';
import type { Contact } from './solver';

const programs = ['WPEWebDriver', 'cog'];
export const packages = 'wpewebkit-driver cog';
export const hasWebKit = () => programs.every((program) => !spawnSync(program, ['--version']).error);

interface Phone {
  address: string;
  width: number;
  height: number;
  language: string;
}

/** Runs in a page around the game's: what a frame's window is given before its first page has come, that page finds there. */
function putUp({ address, width, height, language }: Phone) {
  const phone = document.createElement('iframe');
  phone.style.cssText = `border: 0; width: ${width}px; height: ${height}px`;
  phone.src = address;
  document.body.replaceChildren(phone);
  const page = phone.contentWindow as Window & typeof globalThis;
  const faults: string[] = [];
  const kinds = { touchStart: 'pointerdown', touchMove: 'pointermove', touchEnd: 'pointerup' };
  Object.assign(page, {
    faults,
    hasManualClock: true,
    async touchGlass({ type, touchPoints }: Contact) {
      for (const { id, x, y } of touchPoints) {
        const finger = { pointerId: id + 1, pointerType: 'touch', isPrimary: !id, clientX: x, clientY: y, bubbles: true, cancelable: true };
        page.document.querySelector('canvas')!.dispatchEvent(new page.PointerEvent(kinds[type], finger));
      }
    },
  });
  // The browser knows no finger that only a script has put down.
  page.Element.prototype.setPointerCapture = () => {};
  Object.defineProperty(page.Navigator.prototype, 'language', { value: language });
  page.console.error = (...words) => faults.push(words.map((word) => word?.stack ?? word).join(' '));
  page.addEventListener('error', ({ error, message }) => faults.push(`${message}\n${error?.stack}`));
  page.addEventListener('unhandledrejection', ({ reason }) => {
    // Nor has it a loudspeaker.
    if (reason?.name !== 'InvalidStateError') faults.push(`${reason}\n${reason?.stack}`);
  });
}

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
}

/** A browser of its own for each. */
export async function openInWebKit(opening: Pick<Opening, 'address' | 'level' | 'size' | 'language'>): Promise<Show> {
  const { size: [width, height] = [375, 667], language = 'zh-CN' } = opening;
  const port = await freePort();
  const driver = spawn(programs[0], [`--port=${port}`], { stdio: 'ignore' });
  process.once('exit', () => driver.kill());
  async function ask(method: string, path: string, words?: object) {
    const answer = await fetch(`http://127.0.0.1:${port}${path}`, { method, body: JSON.stringify(words) });
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(`WebKit: ${value.message}`);
    return value;
  }
  for (let tries = 0; tries < 100 && !(await ask('GET', '/status').catch(() => false)); tries++) await pause(100);
  const browser = { binary: '/usr/bin/cog', args: ['--automation', '--platform=headless'] };
  const { sessionId } = await ask('POST', '/session', { capabilities: { alwaysMatch: { 'wpe:browserOptions': browser } } });
  const say = (method: string, path: string, words?: object) => ask(method, `/session/${sessionId}${path}`, words);
  await say('POST', '/timeouts', { script: 2 * patience });

  const errors: string[] = [];
  const phone = { address: '', width, height, language };
  /** What a `Show` asks of Playwright's page. */
  const page = {
    async goto(address: string) {
      phone.address = address;
      await page.reload();
    },
    async reload() {
      await say('POST', '/url', { url: new URL('nothing', phone.address) });
      await say('POST', '/execute/sync', { script: `(${putUp})(arguments[0])`, args: [phone] });
      await say('POST', '/frame', { id: 0 });
    },
    async evaluate(what: unknown, word: unknown = null) {
      const call = typeof what === 'string' ? what : `(${what})(arguments[0])`;
      const answers = "(value) => done([faults.splice(0), value]), (error) => done([faults.splice(0), null, error + '\\n' + error?.stack])";
      const script = `const done = arguments[1]; Promise.resolve().then(() => (${call})).then(${answers})`;
      const [faults, value, error] = await say('POST', '/execute/async', { script, args: [word] });
      errors.push(...faults);
      if (error) throw new Error(error);
      return value;
    },
    /** Of the stage itself: the browser's own picture comes two pictures late. */
    async screenshot({ path }: { path?: string }) {
      const picture: string = await page.evaluate("theatre.draw(), document.querySelector('canvas').toDataURL().split(',')[1]");
      const bytes = Buffer.from(picture, 'base64');
      if (path) writeFileSync(path, bytes);
      return bytes;
    },
    context: () => ({ close: () => say('DELETE', '').finally(() => driver.kill()) }),
  };
  return Show.on(page as unknown as Page, errors, opening);
}
