/** From a Chinese text to the key of its phrase, for what a scene or script wrote without one. */

import type { PhraseTree } from './PhraseStore';

let ofInterface = new Map<string, string>();
let ofLevel = new Map<string, string>();

/** Where several phrases say the same, the first counts. */
function keysByText(tree: PhraseTree, prefix = '', keys = new Map<string, string>()) {
  for (const [key, value] of Object.entries(tree)) {
    if (typeof value !== 'string') keysByText(value, `${prefix}${key}.`, keys);
    else if (value && !keys.has(value)) keys.set(value, prefix + key);
  }
  return keys;
}

export function setInterfacePhrases(chinese: PhraseTree) {
  ofInterface = keysByText(chinese);
}

/** The running level's own and borrowed phrases. Other levels have no say: their words may not have arrived. */
export function setLevelPhrases(chinese: PhraseTree = {}) {
  ofLevel = keysByText(chinese);
}

export const phraseKeyOf = (text: string): string | undefined => ofLevel.get(text) ?? ofInterface.get(text);
