import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  const stack = async (...cans: string[]) => {
    for (const can of cans) await drag(can, 'cokeScope');
  };
  await stack('coke1', 'coke2', 'coke3', 'coke4', 'coke5');
  await slide('cabinet', 'right');
  await slide('icebox', 'left', 100);
  await drag('hammer', 'fissureScope');
  await tap('iphone');
  await tap('buy');
  await stack('coke6', 'coke7', 'coke77', 'coke8', 'coke9');
};
