/** The web game in `dist/web/`. With `--host wx` that host's package in `dist/wx/`: see `hosts/README.md`. */
import { parseArgs } from 'node:util';
import { build, loadEnv } from 'vite';
import { buildPackage } from './package';
import { carrying, type Host, hosts, Refusal, settingsOf } from './settings';

const { host, levels } = parseArgs({ options: { host: { type: 'string' }, levels: { type: 'string' } } }).values;
const settings = loadEnv('production', '.');
try {
  if (host === undefined) await build(carrying(settingsOf('web', settings)));
  else {
    if (!hosts.includes(host as Host)) throw new Refusal(`There is no host "${host}"; there are ${hosts.join(', ')}.`);
    console.log(await buildPackage(host as Host, { settings, folder: 'dist', levels: levels?.split(',').map(Number) }));
  }
} catch (error) {
  if (!(error instanceof Refusal)) throw error;
  console.error(error.message);
  process.exitCode = 1;
}
