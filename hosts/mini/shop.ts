import { readFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build, type Plugin } from 'vite';

const here = (file: string) => fileURLToPath(new URL(file, import.meta.url));

/** Puts the probe into a package. */
export const probing: Plugin = {
  name: 'probing',
  transform: (code, id) =>
    /hosts\/entries\/(mini|app)\.ts$/.test(id) ? `${code}\nimport ${JSON.stringify(here('probe.ts'))};` : undefined,
};

async function workerScript(): Promise<string> {
  const lib = { entry: here('worker.ts'), name: 'worker', formats: ['iife' as const] };
  const built = await build({ configFile: false, logLevel: 'warn', publicDir: false, build: { lib, write: false, minify: false } });
  return [built].flat().flatMap((one) => ('output' in one ? one.output[0].code : []))[0];
}

/** The host's object is known to a script by its name, which the script's own names may hide. */
const wrapped = (script: Buffer) =>
  `this.wrapped = function (require, module, exports, { wx, tt, ks, qg }) { (function () {${script}\n})(); };`;

/** Serves a folder of built packages to handsets, and plays the resource server with its "server" folder. */
export class Shop {
  /** What the resource server does in place of answering, for the files that fit. */
  trouble: { files: RegExp; answer: 'hangs up' | 'rubbish' | 404 } | undefined;

  private constructor(
    readonly folder: string,
    private readonly server: Server,
  ) {}

  get address() {
    return `http://127.0.0.1:${(this.server.address() as AddressInfo).port}`;
  }

  static async open(folder: string): Promise<Shop> {
    const worker = await workerScript();
    const server = createServer(async (request, response) => {
      const { pathname } = new URL(request.url ?? '', 'http://shop');
      // No code from text.
      response.setHeader('Content-Security-Policy', "script-src 'self'");
      // A host knows nothing of origins.
      response.setHeader('Access-Control-Allow-Origin', '*');
      response.setHeader('Content-Type', pathname.endsWith('.js') ? 'text/javascript' : 'text/html');
      if (pathname === '/') return response.end('<link rel="icon" href="data:,">');
      if (pathname === '/worker.js') return response.end(worker);
      const trouble = pathname.startsWith('/server/') && shop.trouble?.files.test(pathname) && shop.trouble.answer;
      if (trouble === 'hangs up') return request.socket.destroy();
      if (trouble === 'rubbish') return response.end('Log in to use this network.');
      const file = trouble ? undefined : await readFile(join(folder, pathname)).catch(() => undefined);
      if (!file) return response.writeHead(404).end('Not found');
      response.end(pathname.endsWith('.js') ? wrapped(file) : file);
    });
    const shop = new Shop(folder, server);
    // A line that is closed just as it is used again would look like a fault of the game.
    server.keepAliveTimeout = 0;
    await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
    return shop;
  }

  close() {
    this.server.close();
    this.server.closeAllConnections();
  }
}
