import { t } from 'Script/Core/I18n/translate';

/** "1 level", "4 levels". */
export const levelsInWords = (count: number): string => `${count}${t(count === 1 ? 'added.one_level' : 'ui.game_win_popup.text1')}`;
