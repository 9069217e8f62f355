/** Every bundle of the game, made from the folders in `bundles/`. */
declare module 'virtual:bundles' {
  const bundles: import('engine').BundleTable;
  export default bundles;
}

/** The words that the game needs before a level is entered, by language code; a level brings its own. */
declare module 'virtual:texts' {
  type Texts = import('jsx').Texts;
  export const startTexts: Record<'zh_cn' | 'zh_cht' | 'zh_en' | 'zh_jp' | 'zh_ve', () => Promise<Texts>>;
}

/** Every text of the game with its phrase key. */
declare module 'virtual:texts/all' {
  const records: import('Script/Core/Data/i18Data').I18DataEntry[];
  export default records;
}

/** How levels help their players, by number. */
declare module 'virtual:levels' {
  export type LevelHelp = import('./help').LevelHelp;
  export const help: Record<number, LevelHelp | undefined>;
}
