/*
 * Drags answers to their zones one after another; order matters, as most zones start hidden.
 */
import type { Player } from 'tools/workbench';

const apply =
  (...order: number[]) =>
  async ({ drag }: Player) => {
    for (const pair of order) await drag(`answer1_${pair}`, `1_${pair}Connector`);
  };

export default apply(1, 8, 12, 3, 5, 2, 11, 6, 9, 10, 7, 4);

export const lose = apply(5);
