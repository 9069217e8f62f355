/** A door into the page of the finished game: one file more than a release has, which the game itself never asks for. */
import type { OutgoingHttpHeaders } from 'node:http';
import { resolve } from 'node:path';
import type { Page } from 'playwright-core';
import { type Plugin, preview } from 'vite';

const fileName = 'inside.js';

/** Where the page has it. */
export const door = `/${fileName}`;

/** `inside` runs in the page, and answers what it is asked. */
export const withDoor = (inside: string): Plugin => ({
  name: 'door',
  buildStart() {
    this.emitFile({ type: 'chunk', id: resolve(inside), fileName, preserveSignature: 'allow-extension' });
  },
});

export async function serveBuilt(outDir: string, headers?: OutgoingHttpHeaders) {
  // No "spa": a missing file must not be answered with the page.
  const server = await preview({ configFile: false, appType: 'mpa', build: { outDir }, preview: { port: 0, headers } });
  return { address: server.resolvedUrls!.local[0], close: () => server.close() };
}

type Answers = Record<string, (...words: never[]) => unknown>;

export type Ask<Inside extends Answers> = <Name extends keyof Inside & string>(
  name: Name,
  ...words: Parameters<Inside[Name]>
) => Promise<Awaited<ReturnType<Inside[Name]>>>;

/** The question travels as text: what runs in the page can't be imported here. */
export const askAt =
  <Inside extends Answers>(page: Page, file: string): Ask<Inside> =>
  (name, ...words) =>
    page.evaluate(`import('${file}').then((inside) => inside.${name}(...${JSON.stringify(words)}))`);
