import type { LevelUseMoney1Connectors, LevelUseMoney1HandleModel } from './LevelUseMoney1';

type Row = { name: string; answerIndex?: number } & Partial<LevelUseMoney1HandleModel>;

/** The table of a level with one stack, a line a target. What a row leaves out does not happen, and paying is right. */
export const paidFrom = (stack: string, rows: readonly Row[]): LevelUseMoney1Connectors[] =>
  rows.map(({ name, answerIndex = -1, ...handle }) => ({
    name,
    answerIndex,
    handle: { [stack]: { hideNodes: [], showNodes: [], isRight: true, ...handle } },
  }));
