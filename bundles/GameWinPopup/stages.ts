import type { PlotStageConfig } from 'Script/Game/Manager/GameManager';

type Conditions = readonly Pick<PlotStageConfig, 'id' | 'upgradeConditions'>[];
export type Three<T> = [T, T, T];

/** Where the three stages of a window lie on the bar. */
export const stops = { start: 0, one: 0.15, two: 0.5, three: 0.85, end: 1 };

/** Three neighbouring stages of the home that the bar shows together; each window begins with the last stage of the one before. */
export interface StageWindow<Stage> {
  stages: Three<Stage>;
  isLast: boolean;
}

export function windowsOf<Stage>(stages: readonly Stage[]): StageWindow<Stage>[] {
  const starts: number[] = [];
  for (let start = 0; start + 3 <= stages.length; start += 2) starts.push(start);
  // An even number would leave one alone at the end.
  if (stages.length > 3 && stages.length % 2 === 0) starts.push(stages.length - 3);
  return starts.map((start, i) => ({ stages: stages.slice(start, start + 3) as Three<Stage>, isLast: i === starts.length - 1 }));
}

const conditionsOf = ({ stages }: StageWindow<Conditions[number]>) => stages.map((stage) => stage.upgradeConditions);

/** The window in which a player with so many levels is. */
export function placeOf<Stage extends Conditions[number]>(stages: readonly Stage[], levels: number): number {
  const found = windowsOf(stages).findIndex((window) => {
    const [first, , last] = conditionsOf(window);
    return first <= levels && levels < last;
  });
  return Math.max(0, found);
}

/** How far the bar is with so many levels. */
export function shareOf(window: StageWindow<Conditions[number]>, levels: number): number {
  const [first, second, third] = conditionsOf(window);
  const between = (from: number, to: number, start: number, end: number) => start + ((end - start) * (levels - from)) / (to - from);
  if (levels < first) return stops.start;
  if (levels < second) return between(first, second, stops.one, stops.two);
  if (levels < third) return between(second, third, stops.two, stops.three);
  return window.isLast ? stops.end : stops.three;
}
