/** Begins a level with the four files that the guide shows. */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { bundleOf } from 'bundles/LevelsData/packs';

const guide = 'bundles/README.md';
/** A file's name in bold, and the next block of code. */
const shown = /^\*\*`([\w.]+)`\*\*[\s\S]*?^```\w+\n([\s\S]*?)^```/gm;

/** Answers with the files that it has written below `root`. */
export function beginLevel(level: number, root = '.'): string[] {
  if (!/^\d{4}$/.test(String(level))) throw new Error('A level has four digits.');
  const scene = `${bundleOf(level)}_${level}`;
  const folder = join(root, 'bundles', bundleOf(level), scene);
  if (existsSync(folder)) throw new Error(`${folder} is there already.`);
  mkdirSync(folder, { recursive: true });
  const renumbered = (text: string) => text.replaceAll('LevelRaver70_7099', scene).replaceAll('level7099', `level${level}`);
  return [...readFileSync(guide, 'utf8').matchAll(shown)].map(([, name, text]) => {
    const file = join(folder, renumbered(name));
    writeFileSync(file, renumbered(text));
    return file;
  });
}
