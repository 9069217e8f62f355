/** The form of a level's `texts.json`: all its words, the languages side by side. */

/** Traditional Chinese is made from Simplified; `zh_cht` stands only where that would go wrong. */
export interface Words {
  zh_cn: string;
  zh_cht?: string;
  en: string;
  ja: string;
  vi: string;
}

/** Something said aloud. The Simplified Chinese sentence is also the name of its clip. */
export interface Line extends Words {
  /** Who says it, where that isn't the level's main speaker. */
  voice?: string;
  mood?: string;
  /** Puts right what the voice misreads: `"没批假 mei2 pi1 jia4"` is a part of the sentence, and how it is said. */
  said?: string;
}

export interface LevelTexts {
  /** Title in the chapter list. */
  name: Words;
  /** What the player is asked to do, in the top bar. */
  target: Words;
  /** The last laugh, in the win popup. */
  winText: Words;
  /** The main speaker: whoever says the lines that name no voice. */
  voice?: string;
  /** Who they are, by the names that the lines use: `{ "woman": "fat posh woman", "friend": "thin woman" }`. */
  voices?: Record<string, string>;
  /** What is heard, by key: "sound3" is looked up as "level4098.sound3". A key in place of a line repeats that line. */
  lines?: Record<string, Line | string>;
  /** What is only read: names of finds, signs, choices. A key in place of the words repeats them. */
  captions?: Record<string, Words | string>;
  /** Help step by step, … */
  hints?: Words[];
  /** … or one tip and then the answer, line by line. */
  tip?: Words[];
  answer?: Words[];
  /** Texts of other levels that this one uses too, by full key. */
  borrowed?: string[];
}
