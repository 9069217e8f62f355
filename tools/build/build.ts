/** The web game in `dist/web/`. With `--host wx` that host's package in `dist/wx/`: see `hosts/README.md`. */
import { parseArgs } from 'node:util';
import { loadEnv } from 'vite';
import { buildPackage, buildWeb } from './package';
import { type Host, hosts, Refusal } from './settings';

const { host, levels, folder } = parseArgs({
  options: { host: { type: 'string' }, levels: { type: 'string' }, folder: { type: 'string', default: 'dist' } },
}).values;
const settings = loadEnv('production', '.');
try {
  if (host === undefined) console.log(await buildWeb(settings, folder));
  else {
    if (!hosts.includes(host as Host)) throw new Refusal(`There is no host "${host}"; there are ${hosts.join(', ')}.`);
    console.log(await buildPackage(host as Host, { settings, folder, levels: levels?.split(',').map(Number) }));
  }
} catch (error) {
  if (!(error instanceof Refusal)) throw error;
  console.error(error.message);
  process.exitCode = 1;
}
