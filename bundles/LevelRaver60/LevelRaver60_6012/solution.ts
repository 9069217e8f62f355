import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await drag('fdj', 'connector1');
  await tap('#chuanghu1');
  for (const place of [2, 3, 4, 5, 6]) await drag('fdj', `connector${place}`);
  await slide('sleeve', 'right');
  for (const place of [7, 8, 9, 10]) await drag('fdj', `connector${place}`);
};

export const lose = async ({ drag }: Player) => {
  await drag('fdj', 'connector8');
  await drag('fdj', 'connector10');
};
