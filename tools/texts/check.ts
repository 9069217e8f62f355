/** What is wrong with texts, in plain words, so that their writer can mend it. */

import { type LanguageCode, type LevelTexts, type Line, languages, type Words } from 'languages';
import { apart, isVoice, secondsOf } from 'sound';
import { guessed, spoken } from 'tools/sounds/pinyin';
import { doubts } from './doubts';
import { inLanguage, isUntranslated, linesOf, phrasesOf } from './phrases';
import { interfaceTexts, lenderOf, type Phrases, type Schema, schema, textsOf } from './sources';
import { traditional } from './traditional';

const codes = Object.keys(languages) as LanguageCode[];

/** How many Chinese characters have room. */
const lengths: Record<string, [number, number]> = {
  name: [2, 5],
  target: [4, 16],
  winText: [4, 14],
  tipsText: [7, 62],
  answerText: [6, 290],
  hint: [3, 39],
};

/** Characters that a picture shows may be quoted to readers of Latin letters: “福”. */
const chinese = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}，。！？、：；（）]/u;
const quoted = /“[^”]*”|"[^"]*"/gu;

export function faultsOfWords(key: string, words: Words): string[] {
  // A single blank says that this language needs no word here, as before a number.
  const empty = codes.filter((code) => isUntranslated(words, code) || /^(\s{2,})?$/.test(inLanguage(words, code)));
  const foreign = (['zh_en', 'zh_ve'] as const).filter((code) => chinese.test(words[languages[code]]?.replace(quoted, '')));
  return [
    ...empty.map((code) => `${key} has no text in ${languages[code]}`),
    ...foreign.map((code) => `${key} has Chinese signs in ${languages[code]}`),
    ...(words.zh_cht ? [] : doubts(words.zh_cn)).map(
      (place) => `${key}: Taiwan may write "${place}" otherwise than "${traditional(place)}": settle it in tools/texts/taiwan.ts`,
    ),
  ];
}

/** All that is wrong with the texts of a level. Of other levels only those have a say whose sentences it must repeat. */
export function faultsOfTexts(id: string): string[] {
  const rules = rulesOf(id, schema());
  const lenders = Object.values(rules.same).flatMap((twin) => (twin.startsWith('level') ? lenderOf(twin) : []));
  const others = Object.fromEntries(lenders.map((lender) => [`level${lender}`, phrasesOf(textsOf(lender))]));
  return faultsOfLevel(textsOf(id), rules, { ...interfaceTexts(), ...others });
}

/** By the level's own keys. */
type Rules = Pick<Schema, 'same' | 'names'>;

function rulesOf(id: string, { same, names }: Schema): Rules {
  const group = `level${id}.`;
  const own = (rules: Record<string, string>) =>
    Object.fromEntries(Object.entries(rules).flatMap(([key, rule]) => (key.startsWith(group) ? [[key.slice(group.length), rule]] : [])));
  return { same: own(same), names: own(names) };
}

/** `others` are texts by group: a level must repeat some of them. */
export function faultsOfLevel(texts: LevelTexts, { same, names }: Rules, others: Record<string, Phrases> = {}): string[] {
  const phrases = phrasesOf(texts);
  return [
    ...writtenIn(texts).flatMap(([key, words]) => faultsOfWords(key, words)),
    ...Object.entries(phrases).flatMap(([key, words]) => faultOfLength(key, words)),
    ...(texts.hints ?? []).flatMap((hint) => faultOfLength('hint', hint)),
    ...faultsOfRepeats(phrases, same, others),
    ...faultsOfHints(texts),
    ...faultsOfSteps(texts),
    ...faultsOfNumbers(phrases, names),
    ...faultsOfSound(texts),
    ...faultsOfVoices(texts),
  ];
}

/** Help entry by entry, as it was written: joined, it no longer shows which translation is missing. */
function writtenIn({ hints = [], tip = [], answer = [], ...rest }: LevelTexts): [string, Words][] {
  const numbered = (name: string, list: Words[]) => list.map((words, place): [string, Words] => [`${name} ${place + 1}`, words]);
  return [...Object.entries(phrasesOf(rest)), ...numbered('hint', hints), ...numbered('tip', tip), ...numbered('answer', answer)];
}

function faultOfLength(key: string, { zh_cn }: Words): string[] {
  const [least, most] = lengths[key] ?? [1, Infinity];
  return zh_cn.length < least || zh_cn.length > most ? [`${key} has ${zh_cn.length} characters, not ${least} to ${most}: ${zh_cn}`] : [];
}

function faultsOfRepeats(phrases: Record<string, Words>, same: Rules['same'], others: Record<string, Phrases>): string[] {
  return Object.entries(same).flatMap(([key, twin]) => {
    const [group, name] = twin.split('.');
    const text = others[group]?.[name]?.zh_cn;
    return text === undefined || text === phrases[key]?.zh_cn ? [] : [`${key} must repeat ${twin}: ${text}`];
  });
}

/** 10,000 and 10.000 are 10000 too; and 1.8 metres are 1,8 or 1m8 in Vietnamese. */
const plain = (text: string) => text.replace(/(?<=\d)[,.](?=\d{3})/g, '').replace(/(?<=\d)[,m](?=\d)/g, '.');

function faultsOfNumbers(phrases: Record<string, Words>, names: Rules['names']): string[] {
  const lacks = (words: Words | undefined, number: string) =>
    codes.filter((code) => !words || !plain(inLanguage(words, code)).includes(number));
  return Object.entries(names).flatMap(([key, number]) =>
    lacks(phrases[key], number).map((code) => `${key} must name ${number} in ${languages[code]}`),
  );
}

function faultsOfHints({ hints = [] }: LevelTexts): string[] {
  const isSplit = hints.some((hint) => codes.some((code) => inLanguage(hint, code).includes('#')));
  return isSplit ? ['a hint holds "#", which separates hints'] : [];
}

function faultsOfSteps({ hints = [], tip = [], answer = [] }: LevelTexts): string[] {
  const steps = [...hints, ...tip, ...answer].flatMap((words) => codes.map((code) => inLanguage(words, code) ?? ''));
  return [
    ...steps.filter((step) => step.endsWith('。')).map((step) => `"${step}" ends with a full stop`),
    ...steps.filter((step) => /^\d+[.、．](?![ \d])/.test(step)).map((step) => `"${step}" must begin like "1. "`),
  ];
}

function faultsOfSound(texts: LevelTexts): string[] {
  const speakers = new Map<string, string>();
  return Object.entries(linesOf(texts)).flatMap(([key, line]) => {
    const { zh_cn, voice, mood = 'calm' } = line;
    const speaker = `${voice}, ${mood}`;
    const other = speakers.get(zh_cn) ?? speaker;
    speakers.set(zh_cn, speaker);
    return [
      ...(other === speaker ? [] : [`${key}: the same sentence has two speakers (${other}; ${speaker}) but one clip`]),
      ...faultOfSpeech(key, line),
    ];
  });
}

/** Everybody in a level is known by the voice. */
function faultsOfVoices({ lines = {}, voice: main = 'narrator', voices = {} }: LevelTexts): string[] {
  const names = [...new Set(Object.values(lines).map((line) => (typeof line === 'object' && line.voice) || main))];
  const people = names.map((name) => voices[name] ?? name).filter(isVoice);
  return people.flatMap((one, place) =>
    people.slice(place + 1).flatMap((other) => (apart(one, other) < 1 ? `"${one}" and "${other}" sound alike: give one other looks` : [])),
  );
}

/** For the writer to look at: a character may be read in two ways, and neither its neighbours nor the line say how. */
export const guessesOfVoice = (texts: LevelTexts): string[] =>
  Object.entries(linesOf(texts)).flatMap(([key, { zh_cn, said }]) =>
    guessed(zh_cn, said).map((reading) => `${key} says ${reading}; if that is wrong, its line needs the right one: "said": "${reading}"`),
  );

/** Whom nobody has seen, a mood that there isn't, or a rare character. */
function faultOfSpeech(key: string, { zh_cn, voice, mood, said }: Line): string[] {
  try {
    secondsOf(zh_cn, voice, mood);
    spoken(zh_cn, said);
    return [];
  } catch (error) {
    return [`${key}: ${(error as Error).message}`];
  }
}
