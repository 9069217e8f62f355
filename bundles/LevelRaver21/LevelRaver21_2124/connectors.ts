/** Thirteen ways to go faster. */
import type { LevelUseMoney1Connectors, LevelUseMoney1HandleModel } from 'Script/Game/Level/money/LevelUseMoney1';

export const money = 'moneyOneTouchNode';
export const time = 'moneyTwoTouchNode';

export interface Handle extends LevelUseMoney1HandleModel {
  /** In km/h. */
  num: number;
}

/**
 * `takes` becomes the only key of the handle, so a row answers to one kind of thing and nothing
 * else.
 */
function row(
  name: string,
  takes: string,
  showNodes: string[],
  hideNodes: string[],
  num: number,
  line?: number,
): LevelUseMoney1Connectors<Handle> {
  const soundName = line ? `level2124.sound${line}` : null;
  return { name, answerIndex: -1, handle: { [takes]: { showNodes, hideNodes, num, soundName, isRight: true } } };
}

/**
 * Three rows take money and three take time. Their speeds add up to 308 and those of `connectors2`
 * to 353; from a start of 5 that makes 666, or 566 without the bear's 100. As 566 is the goal, no
 * other row can be left out, and changing one `num` shifts the moment the bear is freed.
 */
export const connectors = [
  row('connector2', money, ['#o6(1)'], ['#o3'], 50, 1),
  row('connector3', money, ['#o6-2(1)', '#o3-3'], ['oldRunners'], 25, 2),
  row('connector4', time, ['dogm'], ['dogs'], 50, 3),
  row('connector5', money, ['fan1', 'fan2'], ['#o1'], 50, 3),
  row('connector8', time, ['#m2-3', 'mountain2', '#m2-2', 'moonlight'], ['#m1-5', 'mountain', '#m1-2'], 83, 5),
  row('connector1', time, ['road2'], ['road1'], 50, 6),
];

/** What takes a thing instead of money or time. */
export const connectors2 = [
  row('connector7', 'rocket', ['#o7'], [], 50, 7),
  row('connector6', 'rod', ['#o6'], ['rod'], 50, 8),
  row('connector10_1', 'book', ['yeyepao'], ['#r2'], 50, 16),
  row('connector10_2', 'book', ['nainaipao'], ['#r1'], 50, 16),
  row('connector12', 'bear', ['bearEnd', 'wolfAboard'], ['bear', 'dogl', 'vacancy'], 100, 9),
  row('connector11_1', 'radish', ['paFart'], [], 26, 10),
  row('connector11_2', 'radish', ['maFart'], [], 27, 10),
];
