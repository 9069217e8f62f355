export type { LevelTexts, Line, Words } from './level-texts';

/** The game's code for each language, and where its words stand in the text files. */
export const languages = { zh_cn: 'zh_cn', zh_cht: 'zh_cht', zh_en: 'en', zh_jp: 'ja', zh_ve: 'vi' } as const;

export type LanguageCode = keyof typeof languages;
