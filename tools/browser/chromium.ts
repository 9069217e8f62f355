/** Finds a Chromium to test with, or brings one. */
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { delimiter, join, resolve } from 'node:path';

export interface Browser {
  executablePath: string;
  /** What it needs around it, besides what is there. */
  env: Record<string, string>;
}

/** The one without windows first: it starts with a fraction of the work. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'microsoft-edge',
];
const usualPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];

/** Brought packages lie here, beside the other things that can be made again. */
const folder = resolve('.cache/browser');

function findChromium(): string | undefined {
  const { CHROMIUM, PATH = '' } = process.env;
  if (CHROMIUM) {
    if (!existsSync(CHROMIUM)) throw new Error(`The setting CHROMIUM names "${CHROMIUM}", which is not there.`);
    return CHROMIUM;
  }
  const onPath = names.flatMap((name) => PATH.split(delimiter).map((place) => join(place, name)));
  return [...onPath, ...usualPlaces].find((file) => existsSync(file));
}

export function bringBrowser(): Browser {
  const found = findChromium() ?? (isDebianRoot() && installed('chromium') ? findChromium() : undefined);
  const browser = found ? { executablePath: found, env: {} } : fromPackage();
  return { ...browser, env: { ...browser.env, ...fonts() } };
}

const isDebianRoot = () => process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0;

function installed(...packages: string[]): boolean {
  console.log(`Installing ${packages.join(', ')} …`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const run = (...words: string[]) => spawnSync('apt-get', ['-qq', ...words], { env, stdio: ['ignore', 'ignore', 'inherit'] }).status === 0;
  return run('update') && run('install', '-y', '--no-install-recommends', ...packages);
}

function npmPackage(name: string, version: string): string {
  const place = join(folder, 'node_modules', name);
  if (!existsSync(place)) {
    console.log(`Fetching ${name} …`);
    mkdirSync(folder, { recursive: true });
    if (!existsSync(join(folder, 'package.json'))) writeFileSync(join(folder, 'package.json'), '{ "private": true }');
    const npm = ['install', '--no-audit', '--no-fund', '--loglevel=error', `${name}@${version}`];
    execFileSync('npm', npm, { cwd: folder, stdio: 'inherit', shell: process.platform === 'win32' });
  }
  return place;
}

/** A Chromium for Linux that travels inside its package, with the libraries that a bare machine lacks. */
function fromPackage(): Browser {
  if (process.platform !== 'linux')
    throw new Error('The browser tests need Chrome or Chromium. Install one, or name it in the setting CHROMIUM.');
  npmPackage('@sparticuz/chromium', '147.0.0');
  const unpack =
    "import('@sparticuz/chromium').then(async ({ default: chromium }) => console.log(JSON.stringify([await chromium.executablePath(), process.env.LD_LIBRARY_PATH])))";
  // Told that it runs on the bare machine it was made for, it unpacks its libraries too.
  const env = { ...process.env, AWS_EXECUTION_ENV: 'AWS_Lambda_nodejs20.x' };
  const [executablePath, libraries] = JSON.parse(execFileSync(process.execPath, ['-e', unpack], { cwd: folder, env, encoding: 'utf8' }));
  return { executablePath, env: { LD_LIBRARY_PATH: libraries } };
}

/** Chinese, Japanese and Vietnamese letters; other systems have them. */
function fonts(): Record<string, string> {
  const known = (language: string) => spawnSync('fc-list', [`:lang=${language}`, 'family'], { encoding: 'utf8' }).stdout?.trim();
  if (process.platform !== 'linux' || ['zh-cn', 'ja', 'vi'].every(known)) return {};
  if (isDebianRoot() && installed('fontconfig', 'fonts-noto-cjk', 'fonts-dejavu-core')) return {};
  const place = npmPackage('@expo-google-fonts/noto-sans-sc', '0.4.3');
  const file = join(folder, 'fonts.conf');
  const folders = ['/usr/share/fonts', '/usr/local/share/fonts', join(place, '400Regular'), join(place, '700Bold')];
  writeFileSync(
    file,
    `<?xml version="1.0"?><fontconfig>${folders.map((folder) => `<dir>${folder}</dir>`).join('')}<cachedir>${folder}/fonts</cachedir></fontconfig>`,
  );
  return { FONTCONFIG_FILE: file };
}
