import type { Node } from 'engine';
import { GameData } from '../../Data/GameData';
import type { Drag } from '../base/LevelHands';
import { LevelMoneyBase, type MoneyLine } from './LevelMoneyBase';
import { MoneyStack } from './MoneyStack';

export { level } from '../base/LevelDramaBase';
export type { Drag } from '../base/LevelHands';

/** A thing that takes money. */
export interface LevelUseMoneyConnectors extends MoneyLine {
  /** Where to drop it; hidden when it has been taken. */
  name: string;
  /** In turn: hide this, show that. '' or null skips a turn. */
  changeNodes: readonly (string | null)[];
  /** The hint that is done with. */
  answerIndex?: number;
  /** Changes the picture and speaks, but takes no money, as often as one tries. */
  passEvent?: boolean;
}

/** One stack of money. When it is spent, and the last line spoken, the level is won. */
export class LevelUseMoney extends LevelMoneyBase {
  connectors: LevelUseMoneyConnectors[] = [];
  /** The stack, from `onReady` on: `startGame` comes before it. */
  moneyAll!: Node;
  /** Above 0: `failEvent` is told whenever no more pieces than this are left. */
  errorCount = -1;
  /** Said if the last piece goes to a row without a line: the pay-off needs its time before the win. */
  closingLine: MoneyLine = {};
  /** What `addOneNum` has counted. */
  oneNum = 0;
  private stack: MoneyStack | undefined;

  /** Of the top piece; -1 when all are spent. */
  get moneyIndex() {
    return this.stack?.index ?? 0;
  }

  /** The last piece has just been dropped: the pay-off begins. */
  allSpent() {}

  /** The last piece is spent, and the last line spoken. */
  gamePass(_row: LevelUseMoneyConnectors) {
    this.gameVictory();
  }

  failEvent(_row: LevelUseMoneyConnectors) {}

  override onReady() {
    super.onReady();
    this.initNode();
  }

  initNode() {
    this.moneyAll = this.nodeOf('moneyOneTouchNode');
    this.stack = new MoneyStack(this.moneyAll);
  }

  moneyOneTouchNodeStart(event: Drag) {
    this.stack?.take(event.location);
  }

  moneyOneTouchNodeEnd(event: Drag) {
    const row = this.rowUnder(this.connectors, event);
    if (!row) return;
    this.changNodeByName(row.changeNodes);
    this.callTarget(row.name);
    this.sayLine(row, !!row.id);
    // The target's own method may have changed its mind.
    if (row.passEvent) return;
    this.hide(row.name);
    if (this.leveData?.tipsTextList) GameData.pushStepTips(row.answerIndex ?? -1);
    this.addAndCheck(row);
  }

  addAndCheck(row: LevelUseMoneyConnectors) {
    if (!this.stack || !this.spend(this.stack)) {
      const seconds = row.soundName ? this.getDuration(row.soundName) : this.sayLine(this.closingLine, false);
      this.moneyAll.active = false;
      this.lastDeed();
      if (this.isMove) this.stepBack();
      this.allSpent();
      this.after(seconds, () => this.gamePass(row));
    }
    if (this.errorCount > 0 && this.moneyIndex < this.errorCount) this.failEvent(row);
  }

  /** For a level with a counter and a bar: one more is done. */
  addOneNum() {
    this.addProgress(++this.oneNum);
    this.addProgressNumNode(this.oneNum);
  }

  changNodeByName(names: readonly (string | null)[]) {
    this.switchInTurn(names);
  }

  changNode(nodes: readonly (Node | null)[]) {
    for (const [place, node] of nodes.entries()) if (node) node.active = place % 2 === 1;
  }

  /** The player can't win any more; the last hint says why. */
  pushAll() {
    this.stepTipsError();
  }
}
