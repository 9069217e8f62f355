/** The tables that the game looks its texts up in: group, key, text. */

import { type LanguageCode, languages, type Words } from 'languages';
import { inLanguage, phrasesOf } from './phrases';
import { borrowedTexts, interfaceTexts, isWords, levelTexts, type Phrases, textsOf } from './sources';

export type Table = { [key: string]: string | Table };

/** All groups in all languages, in the order in which a Chinese sentence is searched. */
export function allPhrases(): Record<string, Phrases> {
  const levels = [...levelTexts()].map(([id, texts]) => [`level${id}`, phrasesOf(texts)]);
  return { ...interfaceTexts(), ...borrowedTexts(), ...Object.fromEntries(levels) };
}

const codes = Object.keys(languages) as LanguageCode[];

/** Everything, in every language. */
export function languageTables(): Record<LanguageCode, Table> {
  const phrases = allPhrases();
  return Object.fromEntries(codes.map((code) => [code, tableOf(phrases, code)])) as Record<LanguageCode, Table>;
}

/** What the game needs before a level is entered: the interface, and every level's title and goal. */
export function startTable(code: LanguageCode): Table {
  const levels = [...levelTexts()].map(([id, { name, target }]) => [`level${id}`, { name, target }]);
  return tableOf({ ...interfaceTexts(), ...Object.fromEntries(levels) }, code);
}

/** What one level adds to that: its own texts, and those that it borrows from others. */
export function levelTable(id: string, code: LanguageCode): Table {
  const texts = textsOf(id);
  const phrases: Record<string, Phrases> = { [`level${id}`]: phrasesOf(texts) };
  for (const key of texts.borrowed ?? []) {
    const [group, name] = key.split('.');
    phrases[group] = { ...phrases[group], [name]: phraseOf(key) };
  }
  return tableOf(phrases, code);
}

function phraseOf(key: string): Words {
  const [group, name] = key.split('.');
  const words = allPhrases()[group]?.[name];
  if (!words || !isWords(words)) throw new Error(`There is no text "${key}".`);
  return words;
}

const tableOf = (phrases: Phrases, code: LanguageCode): Table =>
  Object.fromEntries(Object.entries(phrases).map(([key, entry]) => [key, isWords(entry) ? inLanguage(entry, code) : tableOf(entry, code)]));

/** From a Chinese text to its phrase key, for labels that were written without one. The first that fits counts. */
export function reverseTable(): { id: string; ZH_CN: string; ZH_CHT: string }[] {
  const list = (phrases: Phrases, path: string): ReturnType<typeof reverseTable> =>
    Object.entries(phrases).flatMap(([key, entry]) =>
      isWords(entry)
        ? { id: path + key, ZH_CN: inLanguage(entry, 'zh_cn'), ZH_CHT: inLanguage(entry, 'zh_cht') }
        : list(entry, `${path}${key}.`),
    );
  return list(allPhrases(), '');
}
