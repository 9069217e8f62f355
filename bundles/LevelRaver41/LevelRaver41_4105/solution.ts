/*
 * Chooses one label per question, awaiting each before the next, to win or lose.
 */
import type { Player } from 'tools/workbench';

const paint =
  (labels: number[]) =>
  async ({ choose }: Player) => {
    for (const label of labels) await choose(`label${label}`);
  };

export default paint([1, 4, 6, 9, 12, 15, 18]);

export const lose = paint([3, 21, 7, 11, 13, 17, 19]);
