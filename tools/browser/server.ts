import { join } from 'node:path';
import { createServer, type Plugin } from 'vite';

/** No page is loaded anew: neither because somebody saves a file, nor, as Vite's own client would, because the server was slow. */
const still: Plugin = {
  name: 'still',
  // Among the settings, null would count as nothing said.
  config(config) {
    config.server = { ...config.server, watch: null };
  },
  transform: (code, id) => (id.includes('vite/dist/client/') ? code.replaceAll('location.reload()', 'undefined') : undefined),
};

/** Serves the game, or a folder with a page of its own. A picture that nobody drew is an error here. */
export async function serveGame(folder = '.') {
  const own = folder !== '.';
  const server = await createServer({
    // Tests and tools prepare packages differently: in one cache each would throw out the other's while pages load.
    ...(own
      ? { root: folder, configFile: join(folder, 'vite.config.ts') }
      : { cacheDir: `.cache/served-${process.env.NODE_ENV ?? 'by-hand'}` }),
    mode: 'test',
    plugins: [still],
    // All that pages need of packages: one found later would change the others while they load.
    optimizeDeps: { include: ['pixi.js', 'pixi.js/mesh', 'pixi.js/unsafe-eval'], noDiscovery: true },
    logLevel: 'error',
    server: { port: 0, hmr: false },
    clearScreen: false,
  });
  await server.listen();
  return { server, address: server.resolvedUrls!.local[0], close: () => server.close() };
}
