import { EventManager } from 'Script/Core/Event/EventManager';
import { PolyglotManager } from 'Script/Core/I18n/PolyglotManager';
import { t } from 'Script/Core/I18n/translate';
import { GameData } from 'Script/Game/Data/GameData';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import type { Extendable } from './Extendable';

const events = {
  tips: GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_BUTTON,
  skip: GameEvent.EVENT_GAME_LEVEL_SHOW_SKIP_BUTTON,
  target: GameEvent.EVENT_GAME_LEVEL_SHOW_TARGET,
  back: GameEvent.EVENT_GAME_LEVEL_TITLE_BACKBTN,
};

/** Parts of the top bar, wanted or not. Of those that aren't named the bar hears nothing. */
export type Bar = { [Part in keyof typeof events]?: boolean };

/** The top bar of a level that alternates between cut-scenes and play. */
export function withTopBar<Base extends Extendable>(base: Base) {
  abstract class TopBar extends base {
    barAtStart: Bar = { tips: false, skip: false, target: false };
    /** The record's hints, while a stage has put its own in their place. */
    private recordedHints: string[] | undefined;

    initButton() {
      this.tellBar(this.barAtStart);
    }

    showButton() {
      this.tellBar({ tips: true, skip: true, target: true });
    }

    hideButton() {
      this.tellBar({ tips: false, skip: false, target: false });
    }

    tellBar(bar: Bar) {
      for (const [part, isWanted] of Object.entries(bar)) EventManager.getInstance().postEvent(events[part as keyof Bar], isWanted);
    }

    /** A stage with a goal and hints of its own, all given as phrases. None of its hints is done yet. */
    beginStage(target: string, hints: readonly string[]) {
      EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SET_TARGET, t(target));
      GameData.stepTipsHasBeenShown = [];
      GameData.addedStepTips = [];
      GameData.tipsText = null;
      GameData.stepTipsNewAnswer = '';
      GameData.stepTipsError = false;
      const record = this.leveData;
      if (!record) return;
      const texts = hints.map((key) => t(key));
      PolyglotManager.getInstance().setTranslation(`level${record.id}.tipsTextList`, texts.join('#'));
      // Bar and popup count the hints in the record.
      this.recordedHints ??= record.tipsTextList;
      record.tipsTextList = texts;
    }

    override onDestroy() {
      super.onDestroy();
      if (this.leveData && this.recordedHints) this.leveData.tipsTextList = this.recordedHints;
    }
  }
  return TopBar;
}
