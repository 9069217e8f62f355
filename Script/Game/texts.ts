import { Language, languageFor } from 'Script/Core/I18n/Language';
import { i18n } from 'Script/Core/I18n/PolyglotManager';
import { setInterfacePhrases } from 'Script/Core/I18n/phraseKeys';
import { startTexts } from 'virtual:texts';
import { assets, system } from 'engine';

/** Fetches what the game says before a level is entered, in the player's language and in Chinese; a level brings its own words. */
export async function loadStartTexts() {
  const code = languageFor(system.language) as keyof typeof startTexts;
  const [texts, chinese] = await Promise.all([patiently(startTexts[code]), patiently(startTexts.zh_cn)]);
  i18n.languages[code] = texts;
  i18n.languages[Language.ZH_CN] = chinese;
  setInterfacePhrases(Object.fromEntries(Object.entries(chinese).filter(([group]) => !/^level\d/.test(group))));
}

/** The game's own letters. It goes on without them when they don't come soon. */
export const loadLetters = () => new Promise<void>((done) => assets.bundle('resources')?.load('Font/default', 'font', () => done()));

/** Without words there is nothing to show, so a short gap in the line is waited for. */
async function patiently<Result>(load: () => Promise<Result>): Promise<Result> {
  for (const pause of [300, 1000, 3000]) {
    try {
      return await load();
    } catch {
      await new Promise((done) => setTimeout(done, pause));
    }
  }
  return load();
}
