import { GameData } from '../../Data/GameData';
import type { Drag } from '../base/LevelHands';
import type { MoneyLine } from './LevelMoneyBase';
import { LevelUseMoney1, type LevelUseMoney1Connectors } from './LevelUseMoney1';

/** Lists of names, one for each drop on the target. */
export interface LevelUseMoney2HandleModel extends MoneyLine {
  hideNodes: string[][];
  showNodes: string[][];
}

export interface LevelUseMoney2Connectors extends LevelUseMoney1Connectors<LevelUseMoney2HandleModel> {
  /** Drops so far, and after how many the target closes. */
  operateNum: number;
  operateNumMax: number;
}

/** Targets take several pieces, each with a change of its own. There is no wrong piece. */
export class LevelUseMoney2 extends LevelUseMoney1 {
  connectors_2: LevelUseMoney2Connectors[] = [];

  override touchEnd(event: Drag, k: number, stack: string) {
    const row = this.rowUnder(this.connectors_2, event, ({ handle }) => stack in handle);
    if (!row) return;
    const handle = row.handle[stack];
    this.changNodeByName_2(row.operateNum, handle);
    row.operateNum++;
    const closes = row.operateNum === row.operateNumMax;
    if (closes) this.hide(row.name);
    this.callTarget(row.name, stack, row.operateNum, closes);
    const seconds = this.sayLine(handle, false);
    if (this.leveData?.tipsTextList) GameData.pushStepTips(row.answerIndex);
    this.addAndCheck(this.stacks[k].node, k, row as unknown as LevelUseMoney1Connectors, seconds, stack);
  }

  changNodeByName_2(stage: number, { hideNodes, showNodes }: LevelUseMoney2HandleModel) {
    for (const name of hideNodes[stage] ?? []) this.switchNode(name, false);
    for (const name of showNodes[stage] ?? []) this.switchNode(name, true);
  }
}
