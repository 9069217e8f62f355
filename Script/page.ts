/** The finished page's own script. The build writes it into the page itself: whatever lies beside it may be lost on the way. */
import { bringGame } from 'engine/web/opening';
import { languages } from 'languages';
import { start_slow, title, too_old } from 'languages/added.json';
import { type Language, languageFor } from './Core/I18n/Language';

const tags: Partial<Record<Language, string>> = { zh_cn: 'zh-CN', zh_cht: 'zh-Hant' };

bringGame((system) => {
  const code = languageFor(system);
  const words = languages[code as keyof typeof languages];
  return { language: tags[code] ?? words, title: title[words], slow: start_slow[words], tooOld: too_old[words] };
});
