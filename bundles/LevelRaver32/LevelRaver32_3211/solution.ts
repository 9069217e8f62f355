import type { Player } from 'tools/workbench';

const build =
  (...order: number[]) =>
  async ({ drag }: Player) => {
    for (const pair of order) await drag(`answer1_${pair}`, `1_${pair}Connector`);
  };

export default build(1, 2, 3, 4, 5, 6, 13, 7, 8, 9, 10, 11, 12);

export const lose = build(4, 12);
