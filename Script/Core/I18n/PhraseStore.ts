export interface PhraseTree {
  [key: string]: PhraseTree | string;
}

/** Phrases by dotted path. A key that is missing answers for itself, so that a forgotten text shows. */
export class PhraseStore {
  private phrases = new Map<string, string>();

  constructor(tree: PhraseTree = {}) {
    this.replace(tree);
  }

  replace(tree: PhraseTree) {
    this.phrases = new Map();
    this.extend(tree);
  }

  /** Adds phrases; those of the same key give way. */
  extend(tree: PhraseTree, prefix = '') {
    for (const [key, value] of Object.entries(tree)) {
      if (typeof value === 'string') this.phrases.set(prefix + key, value);
      else if (value && typeof value === 'object') this.extend(value, `${prefix}${key}.`);
    }
  }

  set(key: string, phrase: string) {
    this.phrases.set(key, phrase);
  }

  has(key: string) {
    return this.phrases.has(key);
  }

  t(key: string): string {
    const phrase = this.phrases.get(key);
    return phrase === undefined ? key : phrase.replaceAll('\\n', '\n');
  }
}
