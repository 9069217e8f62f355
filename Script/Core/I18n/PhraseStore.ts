export interface PhraseTree {
  [key: string]: PhraseTree | string;
}

/** What stands for each "%{name}" of a phrase. `smart_count`, or a number by itself, also picks among forms: "a cat |||| cats". */
export type PhraseOptions = number | Record<string, string | number>;

function filled(phrase: string, options: PhraseOptions): string {
  const values = typeof options === 'number' ? { smart_count: options } : options;
  const forms = phrase.split('||||');
  // Of our languages only English has a second form.
  const form = values.smart_count === undefined ? phrase : forms[Number(values.smart_count) === 1 ? 0 : forms.length - 1].trim();
  return form.replace(/%\{(.*?)\}/g, (place, name: string) => (Object.hasOwn(values, name) ? String(values[name]) : place));
}

/** Phrases by dotted path. A key that is missing answers for itself, so that a forgotten text shows. */
export class PhraseStore {
  private phrases = new Map<string, string>();
  /** Keys that came after the table. */
  private added: string[] = [];

  constructor(tree: PhraseTree = {}) {
    this.replace(tree);
  }

  replace(tree: PhraseTree) {
    this.phrases = new Map();
    this.extend(tree);
    this.added = [];
  }

  /** Adds phrases; those of the same key give way. */
  extend(tree: PhraseTree, prefix = '') {
    for (const [key, value] of Object.entries(tree)) {
      if (typeof value === 'string') {
        if (!this.has(prefix + key)) this.added.push(prefix + key);
        this.set(prefix + key, value);
      } else if (value && typeof value === 'object') this.extend(value, `${prefix}${key}.`);
    }
  }

  /** Forgets the phrases that `extend` has added to the table. */
  retract() {
    for (const key of this.added.splice(0)) this.phrases.delete(key);
  }

  set(key: string, phrase: string) {
    this.phrases.set(key, phrase);
  }

  has(key: string) {
    return this.phrases.has(key);
  }

  t(key: string, options?: PhraseOptions): string {
    const phrase = this.phrases.get(key);
    if (phrase === undefined) return key;
    const text = phrase.replaceAll('\\n', '\n');
    return options === undefined ? text : filled(text, options);
  }
}
