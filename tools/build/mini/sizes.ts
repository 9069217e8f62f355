import { readdirSync, statSync } from 'node:fs';
import { join, sep } from 'node:path';
import { Refusal } from '../settings';

/** Raw bytes; the least that any of the hosts allows. */
const limits = { 'main package': 4e6, 'all packages': 20e6 };

/** Bytes by path. */
export const filesIn = (folder: string): Map<string, number> =>
  new Map(
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).flatMap((file) => {
      const found = statSync(join(folder, file));
      return found.isFile() ? [[file.replaceAll(sep, '/'), found.size]] : [];
    }),
  );

export const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;

/** Tells the sizes, or refuses a package that a host would. */
export function weigh(files: Map<string, number>, subpackages: string[]): string {
  const sum = (counts: (file: string) => boolean) => [...files].reduce((bytes, [file, size]) => bytes + (counts(file) ? size : 0), 0);
  const sizes = { 'main package': sum((file) => !subpackages.includes(file.split('/')[0])), 'all packages': sum(() => true) };
  const lines = (Object.keys(limits) as (keyof typeof limits)[]).map((what) => {
    const line = `${what}: ${megabytes(sizes[what])} of ${megabytes(limits[what])}`;
    if (sizes[what] > limits[what]) throw new Refusal(`Too large for the host. The ${line}.`);
    return line;
  });
  return lines.join('; ');
}
