import { inLanguage, phrasesOf } from './phrases';
import { levelTexts } from './sources';

/** A level's words in the catalogue: Simplified Chinese, whatever the player reads. */
export interface LevelWords {
  name: string;
  target: string;
  winText: string;
  tipsText?: string;
  answerText?: string;
  tipsTextList?: string[];
}

/** By level id. */
export function catalogueWords(): Record<string, LevelWords> {
  const words = [...levelTexts()].map(([id, texts]) => {
    const { name, target, winText, tipsText, answerText } = phrasesOf(texts);
    return [
      id,
      {
        name: name.zh_cn,
        target: target.zh_cn,
        winText: winText.zh_cn,
        ...(tipsText && { tipsText: tipsText.zh_cn }),
        ...(answerText && { answerText: answerText.zh_cn }),
        ...(texts.hints && { tipsTextList: texts.hints.map((hint) => inLanguage(hint, 'zh_cn')) }),
      },
    ];
  });
  return Object.fromEntries(words);
}
