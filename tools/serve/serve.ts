import { start as startAdmin } from 'hosts/admin/server';
import { createServer, loadEnv } from 'vite';

/** Unless the settings name an admin service, a stand-in runs beside the game. */
if (!loadEnv('development', process.cwd()).VITE_ADMIN_URL) process.env.VITE_ADMIN_URL = (await startAdmin()).url;

const server = await createServer({ server: { host: process.argv.includes('--host') } });
await server.listen();
console.log('歪招小剧场 is served at:');
server.printUrls();

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, async () => {
    await server.close();
    process.exit();
  });
}
