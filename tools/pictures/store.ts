import { appendFileSync, existsSync, mkdirSync, readFileSync } from 'node:fs';
import { readFile, rename, writeFile } from 'node:fs/promises';
import { dirname, join, resolve } from 'node:path';
import { gunzipSync, gzipSync } from 'node:zlib';
import { hashOf } from './drawing';

/** Whatever is made from content is kept under its key; the folder can be thrown away at any time. */
const folder = resolve('.cache/pictures');

/** Raise this when the same drawing would now give another picture. */
export const version = '4';

const placeOf = (key: string) => join(folder, version, key);

export async function kept(key: string, make: () => Promise<Buffer>): Promise<Buffer> {
  const place = placeOf(key);
  const known = await readFile(place).catch(() => undefined);
  if (known) return known;
  const made = await make();
  await write(place, made);
  return made;
}

/** What was last made for a name, as long as its stamp is the same. Nothing old is left behind. */
export async function keptFor<Data>(name: string, stamp: string, make: () => Promise<Data>): Promise<Data> {
  const place = placeOf(`${hashOf(name)}.json.gz`);
  const known = await readFile(place).catch(() => undefined);
  if (known?.toString('utf8', 0, stamp.length) === stamp) return JSON.parse(gunzipSync(known.subarray(stamp.length)).toString('utf8'));
  const made = await make();
  await write(place, Buffer.concat([Buffer.from(stamp), gzipSync(JSON.stringify(made ?? null), { level: 3 })]));
  return made;
}

/** Several processes may write the same file; it appears whole or not at all. */
async function write(place: string, content: Buffer) {
  mkdirSync(dirname(place), { recursive: true });
  const draft = `${place}.${process.pid}.${Math.random().toString(36).slice(2)}`;
  await writeFile(draft, content);
  await rename(draft, place);
}

/** Small facts by key, one a line in a single file. */
export function notebook<Fact>(name: string) {
  const place = placeOf(`${name}.txt`);
  let facts: Map<string, Fact> | undefined;

  function read() {
    const found = new Map<string, Fact>();
    if (!existsSync(place)) return found;
    for (const line of readFileSync(place, 'utf8').split('\n')) {
      const [key, fact] = line.split('\t');
      // A line that another process is just writing may be torn.
      if (fact?.endsWith(';')) found.set(key, JSON.parse(fact.slice(0, -1)));
    }
    return found;
  }

  return async (key: string, make: () => Promise<Fact>): Promise<Fact> => {
    facts ??= read();
    if (!facts.has(key)) {
      const fact = await make();
      facts.set(key, fact);
      mkdirSync(join(folder, version), { recursive: true });
      appendFileSync(place, `${key}\t${JSON.stringify(fact ?? null)};\n`);
    }
    return facts.get(key)!;
  };
}
