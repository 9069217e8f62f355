/*
 * Pauses the game, then shows the next step in full above a list in which steps not yet shown are
 * masked. The phrases are read afresh on every drawing, so showTips only has to record a step in
 * GameData and draw again. HintBoards does the measuring and shares the panel's height between the
 * two texts. Closing with the button sets the game going again.
 */
import { t } from 'Script/Core/I18n/translate';
import { GameData, GameStatus } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import type { LevelRecord } from 'Script/Game/Data/LevelRecord';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { GamePopup } from 'Script/Game/UI/GamePopup';
import { component, type Label, type Node, stored, tween } from 'engine';
import { HintBoards } from './HintBoards';

/** Full-width, or the width of Latin letters, as the words are. */
const bracketed = (words: string) => (/[\u3040-\u9fff]/.test(words) ? `（${words}）` : `(${words})`);

/** The next step in full, and the list of all steps with those to come covered up. */
@component('StepByStepTipsPopup2')
export class StepByStepTipsPopup2 extends GamePopup {
  @stored answerText: Label | null = null;
  @stored answerOldText: Label | null = null;
  /**
   * The prefab binds neither this nor allAnswerScrollViewNode, so both stay null; the checks for
   * null in initUI matter.
   */
  @stored answerAllText: Label | null = null;
  @stored NewTipNode: Node | null = null;
  @stored oldAnswerScrollViewNode: Node | null = null;
  @stored allAnswerScrollViewNode: Node | null = null;
  @stored btnCancel: Node | null = null;
  @stored btnTip: Node | null = null;
  @stored headTips: Node | null = null;
  @stored promptNumText: Label | null = null;
  @stored videoIcon: Node | null = null;
  curLevel: LevelRecord | undefined;

  override startAfter() {
    this.curLevel = LevelManager.getInstance().getCurLevel();
    GameData.gameStatus = GameStatus.PAUSE;
    this.initUI();
    this.initButton();
    this.updatePrompt();
  }

  /** Uncovers the next step as if it were done. No button does so at present. */
  showTips() {
    const hints = this.phrases();
    const step = hints.findIndex((_, step) => !GameData.stepTipsHasBeenShown.includes(step));
    if (step < 0) return;
    // Stored before the step is recorded and before the redraw, which puts the following step in
    // its place: with step 0 done of one, two, three, this keeps "two" while the popup goes on to
    // "three".
    GameData.stepTipsNewAnswer = hints[step] ?? '';
    GameData.pushStepTips(step);
    this.initUI();
  }

  /** In the player's language: the level's own hints, then those that it has added in this run. */
  private phrases(): (string | undefined)[] {
    // The record's length decides how many steps there are. A phrase that is missing stays
    // undefined here, so that initUI can choose what to put in its place.
    const own = this.curLevel?.tipsTextList ?? [];
    const phrases = t(`level${this.curLevel?.id}.tipsTextList`).split('#');
    return [...own.map((_, step) => phrases[step]), ...GameData.addedStepTips];
  }

  private initUI() {
    this.pulse();
    if (this.NewTipNode) this.NewTipNode.active = true;
    if (this.oldAnswerScrollViewNode) this.oldAnswerScrollViewNode.active = true;
    if (this.allAnswerScrollViewNode) this.allAnswerScrollViewNode.active = false;
    const phrases = this.phrases();
    // The list falls back to the record's own words, and then to an empty row, so that the numbers
    // still match the steps.
    const hints = phrases.map((phrase, step) => phrase ?? this.curLevel?.tipsTextList?.[step] ?? '');
    const last = hints.length - 1;
    const isShown = (step: number) => GameData.stepTipsHasBeenShown.includes(step);
    // After a wrong move the last hint is taken, whatever has been shown. Otherwise it is the
    // first step not shown, or -1 when none is left, which empties the label below.
    const next = GameData.stepTipsError ? last : hints.findIndex((_, step) => !isShown(step));
    const mask = bracketed(t('ui.step_by_step_tips_popup.tips_2'));
    const boards = new HintBoards(this.at('content/panel'));
    // Must come before showList: a long hint takes height from the list, and only what remains can
    // be cut to whole rows.
    if (this.answerText) boards.showNext(this.answerText, next < 0 ? '' : (phrases[next] ?? hints[last]));
    const rows = hints.map((hint, step) => (isShown(step) ? hint : mask));
    if (this.answerOldText) boards.showList(this.answerOldText, rows);
  }

  private pulse() {
    if (!this.headTips) return;
    tween(this.headTips).to(0.2, { scale: 1.2 }).to(0.2, { scale: 1 }).to(0.2, { scale: 1.2 }).to(0.2, { scale: 1 }).start();
  }

  private initButton() {
    this.onClick(this.btnCancel, () => {
      GameData.gameStatus = GameStatus.GAMING;
      this.close();
    });
    this.onClick(this.oldAnswerScrollViewNode?.parent, () => {});
  }

  /**
   * With no tips left the video icon replaces the number; with 2 left the number's parent shows
   * "2" and the icon is hidden.
   */
  private updatePrompt() {
    const { prompt } = GameUser.getInstance();
    if (this.videoIcon) this.videoIcon.active = prompt <= 0;
    if (!this.promptNumText) return;
    this.promptNumText.text = String(prompt);
    if (this.promptNumText.node.parent) this.promptNumText.node.parent.active = prompt > 0;
  }
}
