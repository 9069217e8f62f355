import type { LevelUseMoneyConnectors } from './LevelUseMoney';

/** Makes the rows of a level in which one speaker (null: the subtitle) comments on all that is paid for; `line` is "sound3". */
export const saidBy =
  (sayNode: string | null, levelId: number) =>
  (name: string, changeNodes: string[], line: string, answerIndex?: number): LevelUseMoneyConnectors => ({
    name,
    changeNodes,
    sayNode,
    soundName: `level${levelId}.${line}`,
    answerIndex,
  });
