/** Once for a whole run of browser tests: a browser, and a server with the game. */
import { chromium } from 'playwright-core';
import type { TestProject } from 'vitest/node';
import { bringBrowser } from './chromium';
import { serveGame } from './server';

declare module 'vitest' {
  export interface ProvidedContext {
    browser: string;
    game: string;
  }
}

export default async function setup({ provide }: TestProject) {
  const [browser, game] = await Promise.all([chromium.launchServer(launching()), serveGame()]);
  provide('browser', browser.wsEndpoint());
  provide('game', game.address);
  return () => Promise.all([browser.close(), game.close()]);
}

/** Without a graphics card the browser draws by itself; the flags keep it from calling home. */
export function launching() {
  const { executablePath, env } = bringBrowser();
  const args = [
    '--use-angle=swiftshader',
    '--enable-unsafe-swiftshader',
    // Putting the page together on a make-believe card costs five times what the game's own drawing does.
    '--disable-gpu-compositing',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--disable-quic',
  ];
  return { executablePath, env: { ...process.env, ...env } as Record<string, string>, args };
}
