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

function phrasesOf(tree: PhraseTree, phrases = new Map<string, string>(), prefix = '') {
  for (const [key, value] of Object.entries(tree)) {
    if (typeof value === 'string') phrases.set(prefix + key, value);
    else if (value && typeof value === 'object') phrasesOf(value, phrases, `${prefix}${key}.`);
  }
  return phrases;
}

/** Phrases by dotted path. A key that is missing answers for itself, so that a forgotten text shows. */
export class PhraseStore {
  private table = new Map<string, string>();
  /** Those that came after the table, and go before it. */
  private added = new Map<string, string>();

  constructor(tree: PhraseTree = {}) {
    this.replace(tree);
  }

  replace(tree: PhraseTree) {
    this.table = phrasesOf(tree);
    this.retract();
  }

  /** Adds phrases; those of the same key give way. */
  extend(tree: PhraseTree) {
    phrasesOf(tree, this.added);
  }

  /** Forgets the phrases that `extend` has added to the table. */
  retract() {
    this.added = new Map();
  }

  set(key: string, phrase: string) {
    (this.added.has(key) ? this.added : this.table).set(key, phrase);
  }

  has(key: string) {
    return this.added.has(key) || this.table.has(key);
  }

  t(key: string, options?: PhraseOptions): string {
    const phrase = this.added.get(key) ?? this.table.get(key);
    if (phrase === undefined) return key;
    const text = phrase.replaceAll('\\n', '\n');
    return options === undefined ? text : filled(text, options);
  }
}
