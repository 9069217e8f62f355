/** The tables that the game looks its texts up in: group, key, text. */

import { type LanguageCode, languages, type Words } from 'languages';
import { borrow } from './borrowed';
import { inLanguage, phrasesOf } from './phrases';
import { allLevelFiles, interfaceTexts, isWords, levelFiles, levelTexts, type Phrases, textsOf, titles } from './sources';

export type Table = { [key: string]: string | Table };

/** All groups in all languages, in the order in which a Chinese sentence is searched. */
function allPhrases(): Record<string, Phrases> {
  const levels = [...levelTexts(allLevelFiles())].map(([id, texts]) => [`level${id}`, phrasesOf(texts)]);
  return { ...interfaceTexts(), ...Object.fromEntries(levels) };
}

const codes = Object.keys(languages) as LanguageCode[];

/** Everything, in every language. */
export function languageTables(): Record<LanguageCode, Table> {
  const phrases = allPhrases();
  return Object.fromEntries(codes.map((code) => [code, tableOf(phrases, code)])) as Record<LanguageCode, Table>;
}

/** What the game needs before a level is entered: the interface, and every level's title. */
export const startTable = (code: LanguageCode): Table => tableOf({ ...interfaceTexts(), ...titles() }, code);

/** What one level adds to that: its own texts, and those that it borrows from others. */
export function levelTable(id: string, code: LanguageCode): Table {
  const texts = textsOf(id);
  const phrases: Record<string, Phrases> = { [`level${id}`]: phrasesOf(texts) };
  for (const key of texts.borrowed ?? []) {
    const [group, name] = key.split('.');
    const { words } = borrow(key);
    if (!words) throw new Error(`${levelFiles().get(id)}: "${key}" is borrowed, but its level has no such text.`);
    phrases[group] = { ...phrases[group], [name]: words };
  }
  return tableOf(phrases, code);
}

const tableOf = (phrases: Phrases, code: LanguageCode): Table =>
  Object.fromEntries(Object.entries(phrases).map(([key, entry]) => [key, isWords(entry) ? inLanguage(entry, code) : tableOf(entry, code)]));

/** Every text of the game with its phrase key. Who searches it for a Chinese text takes the first that fits. */
export const reverseTable = () =>
  flat(allPhrases()).map(([id, words]) => ({ id, ZH_CN: words.zh_cn, ZH_CHT: inLanguage(words, 'zh_cht') }));

export const flat = (phrases: Phrases, path = ''): [key: string, words: Words][] =>
  Object.entries(phrases).flatMap(([key, entry]) => (isWords(entry) ? [[path + key, entry]] : flat(entry, `${path}${key}.`)));
