import type { Meant, Player } from 'tools/workbench';

const apply =
  (...order: number[]) =>
  async ({ drag }: Player) => {
    for (const pair of order) await drag(`answer1_${pair}`, `1_${pair}Connector`);
  };

export default apply(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13);

export const lose = apply(1, 2, 4, 5);

export const meant: Meant = { secondPlace: 'dressingRoom' };
