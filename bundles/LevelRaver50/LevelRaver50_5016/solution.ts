import type { Player } from 'tools/workbench';

export default async ({ tap, drag, slide }: Player) => {
  const find = async (spot: number, ...covers: string[]) => {
    for (const name of [...covers, String(spot)]) await tap(name);
  };
  await find(1, 'cabinet');
  await find(2, 'wind');
  await drag('hammer', 'fissure');
  await find(3);
  await find(4, 'bed');
  await slide('desk', 'left', 90);
  await find(5);
  await find(6, 'door');
  await find(7, 'hair');
  await find(8, 'trash');
  await find(9, 'iphone2');
  await find(10, 'hand', 'iphone');
};
