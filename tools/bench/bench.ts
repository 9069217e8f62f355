/**
 * `npm run bench [-- sound engine]`: measures, and fails where a limit is missed. Each file here whose default export
 * measures something is run in a process of its own: first all at once that only count, then those that take the time.
 */
import { fork } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { forgetBuilds } from './built';
import type { Figure } from './figure';

/** These have the machine for themselves. */
const timed = ['art', 'engine', 'frames', 'line', 'sound'];

const folder = fileURLToPath(new URL('.', import.meta.url));
const self = fileURLToPath(import.meta.url);

async function measureHere(file: string) {
  const { default: measure }: { default: () => Promise<Figure[]> } = await import(pathToFileURL(file).href);
  const figures = await measure();
  process.send!(figures, () => process.exit());
}

function measured(file: string): Promise<Figure[]> {
  return new Promise((done, failed) => {
    const child = fork(self, ['--measure', file], { execArgv: ['--import', 'tsx'] });
    child.on('message', (figures) => done(figures as Figure[]));
    child.on('exit', (code) => failed(new Error(`${basename(file)} ended with ${code} and no figures.`)));
  });
}

const rounded = (value: number) => (value < 100 ? +value.toPrecision(3) : Math.round(value));

async function measureAll(wanted: string[]) {
  const files = readdirSync(folder)
    .filter((file) => file.endsWith('.ts') && (!wanted.length || wanted.includes(basename(file, '.ts'))))
    .map((file) => join(folder, file))
    .filter((file) => /^export default async/m.test(readFileSync(file, 'utf8')));
  const isTimed = (file: string) => timed.includes(basename(file, '.ts'));
  let missed = 0;
  async function tell(file: string) {
    const figures = await measured(file).catch((error: Error) => {
      console.error(error.message);
      missed++;
      return [];
    });
    for (const { name, value, unit, limit, atLeast } of figures) {
      const good = atLeast ? value >= limit : value <= limit;
      if (!good) missed++;
      console.log(`${good ? '✓' : '✗'} ${name}: ${rounded(value)} ${unit} (at ${atLeast ? 'least' : 'most'} ${limit})`);
    }
  }
  forgetBuilds();
  await Promise.all(files.filter((file) => !isTimed(file)).map(tell));
  for (const file of files.filter(isTimed)) await tell(file);
  console.log(missed ? `${missed} missed` : 'All within their limits.');
  process.exit(missed ? 1 : 0);
}

const [first, ...rest] = process.argv.slice(2);
if (first === '--measure') await measureHere(rest[0]);
else await measureAll(first ? [first, ...rest] : []);
