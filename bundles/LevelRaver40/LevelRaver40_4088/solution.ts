import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide, hearOut }: Player) => {
  const use = async (thing: number) => {
    await drag(`answer1_${thing}`, `1_${thing}Connector`);
    await hearOut();
  };
  await tap('medicineBox');
  await use(5);
  await slide('touchNode', 'down');
  await hearOut();
  for (const thing of [3, 8, 4, 11, 1, 2, 9, 7]) await use(thing);
  await tap('goBtn');
};

export const lose = async ({ drag, tap }: Player) => {
  await tap('medicineBox');
  await drag('answer1_10', '1_10Connector');
};
