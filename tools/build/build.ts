/** `npm run build`: the web game in `dist/`. With `-- --host wx` that host's package in `dist/wx/`: see `hosts/README.md`. */
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { carrying, type Host, hosts, Refusal, settingsOf } from './settings';

// Pictures are drawn on threads of this size, which is fixed when the first one starts.
process.env.UV_THREADPOOL_SIZE = String(availableParallelism());
const { build, loadEnv } = await import('vite');

const { host, levels } = parseArgs({ options: { host: { type: 'string' }, levels: { type: 'string' } } }).values;
const settings = loadEnv('production', '.');
try {
  if (host === undefined) await build(carrying(settingsOf('web', settings)));
  else {
    if (!hosts.includes(host as Host)) throw new Refusal(`There is no host "${host}"; there are ${hosts.join(', ')}.`);
    const { buildPackage } = await import('./package');
    console.log(await buildPackage(host as Host, { settings, folder: 'dist', levels: levels?.split(',').map(Number) }));
  }
} catch (error) {
  if (!(error instanceof Refusal)) throw error;
  console.error(error.message);
  process.exitCode = 1;
}
