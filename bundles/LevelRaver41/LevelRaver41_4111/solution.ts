import type { Player } from 'tools/workbench';

export default async ({ drag, tap }: Player) => {
  for (const thing of ['bicycle', 'houseNum', 'tree', 'waterPipes', 'trashcan']) await drag(thing, 'girlConnector');
  await tap('#484-s-bg-3-3');
  for (const thing of ['air', 'door', 'dog', 'hanger', 'barbell']) await drag(thing, 'girlConnector');
};

export const lose = async ({ drag, until }: Player) => {
  await drag('door', 'girlConnector');
  await drag('branch', 'girlConnector');
  await until('blackImg');
};
