import records from 'virtual:texts/all';

export interface I18DataEntry {
  /** The phrase key. */
  id: string;
  ZH_CN: string;
  ZH_CHT: string;
}

/**
 * Every text of the game with its key; who searches for a Chinese text takes the first that fits. It is large, and players
 * never load it: a level asks `phraseKeyOf`, which knows the words that are at hand.
 */
export class i18data {
  static readonly i18data: readonly I18DataEntry[] = records;
}
