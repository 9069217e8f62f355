import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  await drag('sunglass', 'girlScope');
  await slide('umbrellaScope', 'down');
  await tap('pumpScope');
  await drag('eagle', 'murdererScope');
  await drag('yun', 'girlScope');
  await drag('sun', 'murdererScope');
  await tap('iphoneScope');
  await drag('iphone', 'murdererScope');
  await drag('pepper', 'hydraulicScope');
  await drag('hydraulic', 'murdererScope');
  await drag('cup', 'water2');
  await drag('cup', 'mushroomScope');
  await drag('mushroom', 'murdererScope');
};

export const lose = async ({ drag }: Player) => {
  await drag('ring', 'water2');
};
