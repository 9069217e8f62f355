/** Brings the packages that the lock file names. Runs before anything is installed, so it is plain JavaScript. */
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(dirname(fileURLToPath(import.meta.url))));

/** npm notes in a lock file of its own what it has installed. */
function packagesAreThere() {
  const read = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
  const wanted = read('package-lock.json');
  try {
    const found = read('node_modules/.package-lock.json');
    return Object.entries(wanted).every(
      ([path, { version, optional }]) => path === '' || (found[path] ? found[path].version === version : optional),
    );
  } catch {
    return false;
  }
}

export function installPackages() {
  const major = Number(process.versions.node.split('.')[0]);
  if (major < 20) fail(`This needs Node.js 20 or later; here runs ${process.version}.`);
  if (packagesAreThere()) return;
  console.log('Installing packages …');
  const npm = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (npm.status !== 0) fail('npm could not install the packages; its message stands above.');
}

function fail(message) {
  console.error(message);
  process.exit(1);
}
