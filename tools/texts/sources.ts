/** Reads the text files: the interface's from `languages/`, each built level's from its own folder. */

import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { LevelTexts, Words } from 'languages';
import { checkForm } from './form';

export type Phrases = { [key: string]: Words | Phrases };

export const isWords = (entry: Words | Phrases): entry is Words => typeof entry.zh_cn === 'string';

/** Whatever goes wrong is told by the name of the file, for its writer may be somebody else. */
function blaming<Result>(file: string, work: () => Result): Result {
  try {
    return work();
  } catch (error) {
    throw new Error(`${file}: ${(error as Error).message}`);
  }
}

const read = <T>(...path: string[]): T => blaming(join(...path), () => JSON.parse(readFileSync(join(...path), 'utf8')));

/** In the order in which texts are searched for a Chinese sentence. */
export const interfaceGroups = ['ui', 'game_type', 'common', 'plot', 'Toast', 'added', 'hosts'];

export const interfaceTexts = (): Record<string, Phrases> =>
  Object.fromEntries(interfaceGroups.map((group) => [group, read<Phrases>('languages', `${group}.json`)]));

/** What the texts of levels are held to, besides their form. Keys are whole: "level4096.answer2". */
export interface Schema {
  /** In which the first levels are searched for a Chinese sentence. All others follow by number. */
  order: number[];
  /** Texts that repeat the Chinese of another level's or screen's, since one clip or picture serves both. */
  same: Record<string, string>;
  /** What a text must name: numbers that the script counts to. */
  names: Record<string, string>;
}

export const schema = () => read<Schema>('languages', 'schema.json');

/** Where each built level keeps its texts, by level id. */
export function levelFiles(): Map<string, string> {
  const files = new Map<string, string>();
  for (const bundle of folders('bundles'))
    for (const folder of folders('bundles', bundle)) {
      const [, id] = /^LevelRaver\d*_(\d+)$/.exec(folder) ?? [];
      if (id && existsSync(join('bundles', bundle, folder, 'texts.json'))) files.set(id, join('bundles', bundle, folder, 'texts.json'));
    }
  return files;
}

const folders = (...path: string[]) =>
  readdirSync(join(...path), { withFileTypes: true }).flatMap((entry) => (entry.isDirectory() ? entry.name : []));

const unstaged = join('languages', 'unstaged');

/** Also of the levels that are only written so far. Players load none of those texts but what a built level borrows. */
export function allLevelFiles(): Map<string, string> {
  const written = existsSync(unstaged) ? readdirSync(unstaged).filter((file) => file.endsWith('.json')) : [];
  return new Map([...written.map((file): [string, string] => [file.replace('.json', ''), join(unstaged, file)]), ...levelFiles()]);
}

export function textsOf(id: string): LevelTexts {
  const file = levelFiles().get(id) ?? allLevelFiles().get(id);
  if (!file) throw new Error(`Level ${id} has no texts.json.`);
  return levelIn(file);
}

function levelIn(file: string): LevelTexts {
  const texts = read<LevelTexts>(file);
  blaming(file, () => checkForm(texts));
  return texts;
}

/** For whoever asks about somebody else's level: one whose file is half written has no texts yet. */
export function readableTexts(file: string | undefined): LevelTexts | undefined {
  try {
    return file ? levelIn(file) : undefined;
  } catch {
    return undefined;
  }
}

/** The texts of the levels that can be read, in the order in which texts are searched for a Chinese sentence. */
export function levelTexts(files = levelFiles()): Map<string, LevelTexts> {
  const { order } = schema();
  const place = (id: string) => (order.includes(+id) ? order.indexOf(+id) : order.length);
  const found = new Map<string, LevelTexts>();
  for (const [id, file] of [...files].sort(([a], [b]) => place(a) - place(b) || +a - +b)) {
    const texts = readableTexts(file);
    if (texts) found.set(id, texts);
  }
  return found;
}

/** The levels' titles, by group. */
export const titles = (): Record<string, Phrases> =>
  Object.fromEntries([...levelTexts()].map(([id, { name }]) => [`level${id}`, { name }]));

export const lenderOf = (key: string) => key.split('.')[0].replace('level', '');

/** All that a level's texts are made from. */
export function textFilesOf(id: string): string[] {
  const files = allLevelFiles();
  const lenders = (readableTexts(files.get(id))?.borrowed ?? []).map(lenderOf);
  return [id, ...lenders].flatMap((level) => files.get(level) ?? []);
}
