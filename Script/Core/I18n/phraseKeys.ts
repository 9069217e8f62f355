/** From a Chinese text to the key of its phrase; where several say the same, the first. Filled with the texts that have arrived. */
const keys = new Map<string, string>();

export interface PhraseRecord {
  id: string;
  ZH_CN: string;
}

export function addPhraseKeys(records: readonly PhraseRecord[]) {
  for (const { id, ZH_CN } of records) if (ZH_CN && !keys.has(ZH_CN)) keys.set(ZH_CN, id);
}

export const phraseKeyOf = (text: string): string | undefined => keys.get(text);
