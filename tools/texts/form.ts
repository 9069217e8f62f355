import type { LevelTexts, Words } from 'languages';

/** Throws unless tables can be made of these texts. Whether they are complete and good is for `check.ts` to say. */
export function checkForm(texts: LevelTexts) {
  for (const key of ['name', 'target', 'winText'] as const) checkWords(key, texts?.[key]);
  for (const help of ['hints', 'tip', 'answer'] as const)
    for (const [place, words] of listed(help, texts[help]).entries()) checkWords(`${help} ${place + 1}`, words);
  for (const entries of [texts.lines ?? {}, texts.captions ?? {}])
    for (const key of Object.keys(entries)) checkWords(key, follow(entries, key));
  for (const key of listed('borrowed', texts.borrowed))
    if (!/^level\d+\.\w+$/.test(key)) throw new Error(`"${key}" is borrowed, but is no key like "level4080.answer9".`);
}

function listed<Entry>(key: string, list: Entry[] = []): Entry[] {
  if (!Array.isArray(list)) throw new Error(`${key} must be a list.`);
  return list;
}

function checkWords(key: string, words: Words | undefined) {
  if (typeof words?.zh_cn !== 'string') throw new Error(`${key} has no text in zh_cn.`);
  if (Object.values(words).some((text) => typeof text !== 'string')) throw new Error(`${key} holds something that is no text.`);
}

/** The words of a key, also where another key stands in their place. */
export function follow<Entry extends Words>(entries: Record<string, Entry | string>, key: string, way: string[] = []): Entry {
  const entry = entries[key];
  if (entry === undefined || way.includes(key)) throw new Error(`"${key}" is repeated but stands nowhere.`);
  return typeof entry === 'string' ? follow(entries, entry, [...way, key]) : entry;
}
