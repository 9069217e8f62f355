/*
 * Runs two stacks of money side by side, each with its own table of targets. Both go the same way:
 * a grasp lifts the top piece, `drop` finds the row and plays out its effects, and `spendFrom`
 * takes the piece and, after the last, reports the end. Nothing here wins or loses; a level does
 * that from the hooks, which are empty by default.
 */
import type { Node } from 'engine';
import { GameData } from '../../Data/GameData';
import type { Drag } from '../base/LevelHands';
import { LevelMoneyBase } from './LevelMoneyBase';
import type { LevelUseMoneyConnectors } from './LevelUseMoney';
import { MoneyStack } from './MoneyStack';

export { level } from '../base/LevelDramaBase';
export type { Drag } from '../base/LevelHands';

/** Two stacks, each with targets of its own. The level decides how it ends. */
export class LevelUseMoney3 extends LevelMoneyBase {
  connectors1: LevelUseMoneyConnectors[] = [];
  connectors2: LevelUseMoneyConnectors[] = [];
  moneyAll!: Node;
  moneyAll2!: Node;
  /** For the level's own use. */
  money1AllIsEnd = false;
  money2AllIsEnd = false;
  private stacks: MoneyStack[] = [];

  /**
   * 0 also before `initNode` has made the stacks; -1 once this one is spent.
   */
  get money1Index() {
    return this.stacks[0]?.index ?? 0;
  }

  get money2Index() {
    return this.stacks[1]?.index ?? 0;
  }

  money1AllUseEnd() {}
  money2AllUseEnd() {}
  gamePass(_row: LevelUseMoneyConnectors) {}

  override onReady() {
    super.onReady();
    this.initNode();
  }

  initNode() {
    this.moneyAll = this.nodeOf('moneyOneTouchNode');
    this.moneyAll2 = this.nodeOf('moneyTwoTouchNode');
    this.stacks = [new MoneyStack(this.moneyAll), new MoneyStack(this.moneyAll2)];
  }

  moneyOneTouchNodeStart(event: Drag) {
    this.stacks[0]?.take(event.location);
  }

  moneyTwoTouchNodeStart(event: Drag) {
    this.stacks[1]?.take(event.location);
  }

  moneyOneTouchNodeEnd(event: Drag) {
    this.drop(event, this.connectors1, (row) => this.addAndCheck(row));
  }

  moneyTwoTouchNodeEnd(event: Drag) {
    this.drop(event, this.connectors2, (row) => this.addAndCheck2(row));
  }

  private drop(event: Drag, rows: LevelUseMoneyConnectors[], spend: (row: LevelUseMoneyConnectors) => void) {
    const row = this.rowUnder(rows, event);
    if (!row) return;
    this.changNodeByName(row.changeNodes);
    this.callTarget(row.name);
    this.sayLine(row, !!row.soundName && !this.checkIsId(row.soundName));
    // Read only now, because the target's own method, called above, may have changed the row.
    if (row.passEvent) return;
    this.hide(row.name);
    if (this.leveData?.tipsTextList) GameData.pushStepTips(row.answerIndex ?? -1);
    spend(row);
  }

  addAndCheck(row: LevelUseMoneyConnectors) {
    this.spendFrom(0, row, () => this.money1AllUseEnd());
  }

  addAndCheck2(row: LevelUseMoneyConnectors) {
    this.spendFrom(1, row, () => this.money2AllUseEnd());
  }

  private spendFrom(index: number, row: LevelUseMoneyConnectors, ended: () => void) {
    const stack = this.stacks[index];
    // `spend` answers true while pieces are left, so only the last one gets past here.
    if (!stack || this.spend(stack)) return;
    stack.node.active = false;
    // The stack is hidden at once, but its end waits for the row's line, or 0 seconds without one.
    // `gamePass` comes after the stack's own hook, once for each stack that runs out.
    this.after(row.soundName ? this.getDuration(row.soundName) : 0, () => {
      ended();
      this.gamePass(row);
    });
  }

  changNodeByName(names: readonly (string | null)[]) {
    this.switchInTurn(names);
  }
}
