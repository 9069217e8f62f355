import { join } from 'node:path';
import { createServer } from 'vite';

/** Serves the game, or a folder with a page of its own. A picture that nobody drew is an error here. */
export async function serveGame(folder = '.') {
  const own = folder !== '.';
  const server = await createServer({
    ...(own && { root: folder, configFile: join(folder, 'vite.config.ts') }),
    mode: 'test',
    logLevel: 'error',
    server: { port: 0, hmr: false, watch: null },
    clearScreen: false,
  });
  await server.listen();
  return { server, address: server.resolvedUrls!.local[0], close: () => server.close() };
}
