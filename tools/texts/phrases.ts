/** A level's texts by phrase key, each in one language or in all. */

import { type LanguageCode, type LevelTexts, type Line, languages, type Words } from 'languages';
import { follow } from './form';
import { traditional } from './traditional';

/** Whether `inLanguage` has only Chinese to give, where a translation should stand. */
export const isUntranslated = (words: Words, code: LanguageCode): boolean => code !== 'zh_cht' && words[languages[code]] === undefined;

/** A level can be played before it is translated. */
export const inLanguage = (words: Words, code: LanguageCode): string => words[languages[code]] ?? traditional(words.zh_cn);

/** Every language at once, and several lines or hints as one text. */
function joined(list: Words[], sign: string): Words {
  const all = (code: LanguageCode) => list.map((words) => inLanguage(words, code)).join(sign);
  return { zh_cn: all('zh_cn'), zh_cht: all('zh_cht'), en: all('zh_en'), ja: all('zh_jp'), vi: all('zh_ve') };
}

export function phrasesOf(texts: LevelTexts): Record<string, Words> {
  const { name, target, winText, hints, tip, answer, captions = {} } = texts;
  return {
    name,
    target,
    winText,
    ...(hints && { tipsTextList: joined(hints, '#') }),
    ...(tip && { tipsText: joined(tip, '\n') }),
    ...(answer && { answerText: joined(answer, '\n') }),
    ...followed(captions),
    ...linesOf(texts),
  };
}

/** The spoken lines, each with the voice of its speaker. */
export function linesOf({ lines = {}, voice: main = 'narrator', voices = {} }: LevelTexts): Record<string, Line> {
  const spoken = Object.entries(followed(lines));
  return Object.fromEntries(spoken.map(([key, { voice = main, ...line }]) => [key, { ...line, voice: voices[voice] ?? voice }]));
}

/** Puts the words in place of a key that repeats them. */
const followed = <Entry extends Words>(entries: Record<string, Entry | string>): Record<string, Entry> =>
  Object.fromEntries(Object.keys(entries).map((key) => [key, follow(entries, key)]));
