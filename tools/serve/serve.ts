import { type ChildProcess, spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createServer } from 'vite';

const server = await createServer({ server: { host: process.argv.includes('--host') } });
await server.listen();
console.log('歪招小剧场 is served at:');
server.printUrls();

/** The stand-in for the admin service runs beside the game. */
const beside: ChildProcess[] = [];
if (existsSync('hosts/admin/server.ts'))
  beside.push(spawn(process.execPath, ['--import', 'tsx', 'hosts/admin/server.ts'], { stdio: 'inherit' }));

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, async () => {
    for (const process of beside) process.kill();
    await server.close();
    process.exit();
  });
}
