import type { Player } from 'tools/workbench';

export default async ({ drag, tap, slide }: Player) => {
  const lay = async (...things: string[]) => {
    for (const thing of things) await drag(thing, 'bridgeAll');
  };
  await drag('stone', 'crocodileAll1');
  await lay('crocodileAll1', 'pole', 'box');
  await tap('#c2');
  await lay('noodle');
  await drag('copperAxe', '#xuanwo');
  await lay('goldAxe', 'silverAxe');
  await slide('manAll1', 'down', 130);
  await lay('manAll2', 'dogAll');
  await drag('birdNode', 'treeNode');
  await lay('wood', 'shipNode');
  await drag('shovel', 'crack');
  await lay('pipeline', 'shovel');
  await drag('syrup', 'leopardConnector');
};

export const lose = async ({ drag }: Player) => {
  await drag('box', 'bridgeAll');
  await drag('birdNode', 'bridgeAll');
};
