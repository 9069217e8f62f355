/*
 * Gives the things in the order of their tipIndex, 0 to 7, one awaited drag each.
 */
import type { Player } from 'tools/workbench';

export default async ({ drag }: Player) => {
  await drag('bathrobeDrag', 'ladyConnector1');
  for (const thing of ['radish', 'book', 'shaver', 'hair', 'pearlPowder', 'flower', 'clothes'])
    await drag(`${thing}Drag`, 'ladyConnector2');
};
