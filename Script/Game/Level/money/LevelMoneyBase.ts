import { t } from 'Script/Core/I18n/translate';
import type { Node } from 'engine';
import { AudioName } from '../../Config/GameConfig';
import { LevelDramaBase } from '../base/LevelDramaBase';
import type { Drag } from '../base/LevelHands';
import { isMoney, type MoneyStack } from './MoneyStack';

/** A line as the tables of money levels tell it. */
export interface MoneyLine {
  /** Who says it; nobody: it is a subtitle. */
  sayNode?: string | null;
  soundName?: string | null;
  /** The text is the level's "sound" of that number, and `soundName` the clip's own name. */
  id?: number;
}

/** What all levels share in which money is dropped on things. */
export abstract class LevelMoneyBase extends LevelDramaBase {
  /** The level has warned of what the money was just dropped on. */
  private isWarned = false;

  override stepTipsError() {
    super.stepTipsError();
    this.isWarned = true;
  }

  /** What is spent on the wrong thing can't be had back. */
  override isTrap(thing: Node): boolean {
    return super.isTrap(thing) || isMoney(thing);
  }

  /** Takes the top piece. Nobody is cheered for walking into a trap, or for the deed that loses. */
  protected spend(stack: MoneyStack): boolean {
    const isInVain = this.isWarned || (this.isDecided && !this.isWon);
    return stack.spend(isInVain ? AudioName.nudge : AudioName.yes);
  }

  /** A name that the scene lacks leaves a gap: it keeps its place in the list and does nothing. */
  protected switchNode(name: string | null | undefined, active: boolean) {
    const node = name ? this.mainLayerNodeMap[name] : undefined;
    if (node) node.active = active;
    return node;
  }

  /** In turn: hide this, show that. */
  protected switchInTurn(names: readonly (string | null)[]) {
    for (const [place, name] of names.entries()) this.switchNode(name, place % 2 === 1);
  }

  /** The first row whose target is shown and lies under the finger. */
  protected rowUnder<Row extends { name: string }>(rows: readonly Row[], event: Drag, fits: (row: Row) => boolean = () => true) {
    this.isWarned = false;
    return rows.find((row) => fits(row) && this.droppedOn(event, row.name));
  }

  /** What the level itself does when something was dropped on this target. */
  protected callTarget(name: string, ...words: unknown[]) {
    const hook = (this as unknown as Record<string, unknown>)[`${name}End`];
    if (typeof hook === 'function') hook.apply(this, words);
  }

  /** `named`: the clip bears `soundName` itself, and the level's own phrase is shown. */
  protected sayLine({ sayNode, soundName, id }: MoneyLine, named: boolean): number {
    if (!soundName) return 0;
    const text = named ? t(`level${this._levelId}.sound${id}`) : undefined;
    const speaker = sayNode ? this.mainLayerNodeMap[sayNode] : undefined;
    return speaker ? this.speak(speaker, soundName, text) : this.subtitle(soundName, text);
  }
}
