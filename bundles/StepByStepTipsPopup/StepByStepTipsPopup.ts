/*
 * Pauses the game while it is open and reads the hints once, at the start. Until the number of
 * shown steps reaches the level's limit, it shows the first step not yet shown; from then on it
 * hides that label and fills the scroll view with the whole list. The cancel button sets the game
 * going again before it closes.
 */
import { t } from 'Script/Core/I18n/translate';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import type { LevelRecord } from 'Script/Game/Data/LevelRecord';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { component, type Label, type Node, stored } from 'engine';

/** One hint at a time, and all of them once a level's limit is reached. The top bar opens `StepByStepTipsPopup2` instead. */
@component('StepByStepTipsPopup')
export class StepByStepTipsPopup extends GamePopup {
  @stored tipsText!: Label;
  @stored answerText!: Label;
  @stored answerScrollViewNode!: Node;
  curLevel: LevelRecord | undefined;

  override startAfter() {
    this.curLevel = LevelManager.getInstance().getCurLevel();
    GameData.gameStatus = GameStatus.PAUSE;
    this.initUI();
    this.press('content/btnCancel', () => {
      GameData.gameStatus = GameStatus.GAMING;
      this.close();
    });
  }

  private initUI() {
    const hints = this.hints();
    const done = GameData.stepTipsHasBeenShown;
    const limit = this.curLevel?.stepTipsMax;
    // A limit that is missing or 0 keeps the single hint, however many steps are done.
    const showsAll = !!limit && done.length >= limit;
    this.tipsText.node.active = !showsAll;
    this.answerScrollViewNode.active = showsAll;
    // With done [0, 2] of three hints, step 1 is shown. When no step is left, the last hint stays.
    this.tipsText.text = hints.find((_, step) => !done.includes(step)) ?? hints[hints.length - 1] ?? '';
    if (!showsAll) return;
    this.answerText.text = hints.join('\n');
    // Read after the text is set, since the height follows from it.
    this.answerText.node.parent!.height = this.answerText.layout.height;
  }

  /** A record only counts its hints; their words are phrases. */
  private hints(): string[] {
    // Matched by position: a missing phrase falls back to the record's own hint, and surplus
    // phrases are dropped.
    const phrases = t(`level${this.curLevel?.id}.tipsTextList`).split('#');
    return [...(this.curLevel?.tipsTextList ?? []).map((hint, step) => phrases[step] ?? hint), ...GameData.addedStepTips];
  }
}
