/** What the past and the future make of each thing. */
import type { LevelUseMoney1Connectors, LevelUseMoney1HandleModel } from 'Script/Game/Level/money/LevelUseMoney1';

/**
 * These names serve three times: as the stacks in moneyArr, as the keys of each row's handle, and
 * as the stack that the level's connector methods compare with.
 */
export const past = 'moneyOneTouchNode';
export const future = 'moneyTwoTouchNode';

export interface Handle extends LevelUseMoney1HandleModel {
  /** What it adds to their satisfaction. */
  num: number;
  /** Which way the tower clock runs. */
  turns: 1 | -1;
}

/**
 * A numbered line means a sound: 5 becomes level2110.sound5. A text such as addedFire is used as
 * it is and becomes level2110.addedFire, and with no line soundName is null.
 */
type Change = [showNodes: string[], hideNodes: string[], num: number, line?: number | string, sayNode?: string];

/**
 * Only a gain is right. A change worth 0, such as the one that brings the mice, counts as a
 * mistake although it takes no points by itself.
 */
const handle = ([showNodes, hideNodes, num, line, sayNode]: Change, turns: Handle['turns']): Handle => ({
  showNodes,
  hideNodes,
  num,
  turns,
  sayNode,
  soundName: line ? `level2110.${typeof line === 'number' ? `sound${line}` : line}` : null,
  isRight: num > 0,
});
/**
 * The past comes first and the future second; swapping them would reverse the scores and the
 * clock. answerIndex is the row's step among the tips, apart from its place in the table, and must
 * be unique.
 */
const row = (name: string, answerIndex: number, once: Change, oneDay: Change): LevelUseMoney1Connectors<Handle> => ({
  name,
  answerIndex,
  handle: { [past]: handle(once, -1), [future]: handle(oneDay, 1) },
});

// biome-ignore format: a table
export const connectors = [
  /* mice */     row('connector1', 0, [['#mao'], ['mouseIdle'], 10, 1], [['#yx3'], ['mouseIdle', '#nainai', 'girl'], 0, 'addedMice']),
  /* kettle */   row('connector5', 4, [['#huodui'], ['#rshuih'], -10, 'addedFire'], [['#lutai'], ['#rshuih'], 10, 2]),
  /* Granny */   row('connector3', 3, [['girl'], ['#nainai'], 10, 3, 'girlAll'], [['#yx3'], ['#nainai'], 0, 'addedGranny']),
  /* Grandpa */  row('connector4', 2, [['#yeye'], ['#yeye2'], 10, 4], [['#yx2'], ['#yeye2'], -10, 5]),
  /* daughter */ row('connector6', 5, [['#jhz'], ['#yx1'], 10, 6], [['#yx4'], ['#yx1'], -10, 'addedDaughter']),
  /* window */   row('connector7', 6, [['#chuangzhi'], ['window'], -10, 7], [['#chuangh3'], ['window'], 10]),
  /* buns */     row('connector8', 7, [['#zz1'], ['#zz2'], -10, 8, 'girlAll'], [['desk'], ['#zz2'], 10, 9]),
  /* buckets */  row('connector9', 8, [['$dong'], ['#biand'], -10, 10], [['#xshoc'], ['#biand'], 10, 11]),
  /* phone */    row('connector10', 9, [['#xin'], ['#sj2'], -10, 'addedPigeon'], [['#sj3'], ['#sj2'], 10]),
  /* view */     row('connector11', 10, [['#yhc2'], [], 10, 12], [['smog'], [], -10, 13]),
  /* bed */      row('connector12', 11, [['#chuang1'], ['#chuang2'], 10, 14], [['#chuangjia'], ['#chuang2', 'connector4'], -20, 15]),
  /* wall */     row('connector2', 1,
    [['#qb1', '#chuangzhi'], ['#qb2', 'boards', 'window', '#chuangh3', 'connector7'], 0, 16],
    [['#qb3', 'connector11'], ['#qb2', 'boards'], 10, 17]),
];
