import { appendFileSync, existsSync, mkdirSync, readFileSync } from 'node:fs';
import { readFile, rename, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';

/** Whatever is made from content is kept under its key; the folder can be thrown away at any time. */
const folder = resolve('.cache/pictures');

/** Raise this when the same drawing would now give another picture. */
export const version = '3';

const placeOf = (key: string) => join(folder, version, key);

export async function kept(key: string, make: () => Promise<Buffer>): Promise<Buffer> {
  const place = placeOf(key);
  const known = await readFile(place).catch(() => undefined);
  if (known) return known;
  const made = await make();
  mkdirSync(join(folder, version), { recursive: true });
  // Several processes may make the same picture; each file appears whole or not at all.
  const draft = `${place}.${process.pid}.${Math.random().toString(36).slice(2)}`;
  await writeFile(draft, made);
  await rename(draft, place);
  return made;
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
